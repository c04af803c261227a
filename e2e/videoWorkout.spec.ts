import type { Page } from '@playwright/test';

import { devClient } from '../backend/devClient';
import { countWorkouts, device, expect, signIn, storeSettings, test } from './veza';

const CLASS = { id: 'happy-hips', seconds: 480 };
const APPEARS = { timeout: 30_000 };

/** Opens the class from a link and begins it on its overview. */
async function beginClass(page: Page, url: string) {
  const { accessToken } = await signIn(page, url, 'lina@veza.test');
  await storeSettings(page, { shouldDisplayRotationOverlay: false });
  await page.goto('/');
  await expect(page.getByTestId('tab-homepage')).toBeVisible(APPEARS);
  await device.openLink(page, `veza://workouts/${CLASS.id}`);
  await page.getByRole('button', { name: 'Begin', exact: true }).click(APPEARS);
  await expect(page.getByText('remaining')).toBeVisible(APPEARS);
  return accessToken;
}

/** Takes the class on the phone to about this second. */
async function slideTo(page: Page, seconds: number) {
  await page.getByTestId('video-controls').click({ position: { x: 20, y: 200 } });
  const slider = page.getByRole('slider', { name: 'Position' });
  const box = (await slider.boundingBox())!;
  await slider.click({ position: { x: (box.width * seconds) / CLASS.seconds, y: box.height / 2 } });
}

const phonePosition = (page: Page) =>
  page.getByRole('slider', { name: 'Position' }).getAttribute('aria-valuenow').then((value) => Number(value) / 1000);
const televisionPosition = async (page: Page) => (await page.evaluate(() => window.device!.watchTelevision()))?.position ?? 0;

const histories = async (url: string) =>
  (await devClient(url).receivedRequests({ operation: 'CreateWorkoutHistory' })).map(({ variables }) => (variables as { input: { duration: number } }).input);

test('a class moves to the television and back without losing its place, and its end records it once', async ({ page, backend }) => {
  await beginClass(page, backend.url);
  await slideTo(page, 300);
  await expect.poll(() => phonePosition(page)).toBeGreaterThan(290);

  const before = await phonePosition(page);
  const began = Date.now();
  await page.getByRole('button', { name: 'Cast your workout' }).click();
  await page.getByRole('button', { name: 'Living room, connect' }).click();
  await expect(page.getByRole('button', { name: 'Stop casting' })).toBeVisible(APPEARS);
  await expect.poll(() => televisionPosition(page)).toBeGreaterThan(before);
  // What passed on the way is all that may lie between them.
  expect(await televisionPosition(page)).toBeLessThan(before + (Date.now() - began) / 1000 + 1);

  await page.getByRole('button', { name: '10 seconds ahead' }).click();
  await expect.poll(() => televisionPosition(page)).toBeGreaterThan(before + 10);
  const left = await televisionPosition(page);
  await page.getByRole('button', { name: 'Stop casting' }).click();
  await expect.poll(() => phonePosition(page), APPEARS).toBeGreaterThan(left - 1);
  expect(await phonePosition(page)).toBeLessThan(left + 15);

  await slideTo(page, CLASS.seconds - 6);
  await expect(page.getByText("You've completed").last()).toBeVisible(APPEARS);
  expect((await histories(backend.url)).map(({ duration }) => duration)).toEqual([CLASS.seconds - 1]);
});

test('the end card on the television completes the class, and the phone plays nothing more', async ({ page, backend }) => {
  await beginClass(page, backend.url);
  await slideTo(page, CLASS.seconds - 12);
  await page.getByRole('button', { name: 'Cast your workout' }).click();
  await page.getByRole('button', { name: 'Living room, connect' }).click();
  await expect(page.getByText("You've completed").last()).toBeVisible(APPEARS);
  expect(await histories(backend.url)).toMatchObject([{ duration: CLASS.seconds }]);
  expect(await page.evaluate(() => window.device!.watchTelevision())).toBeUndefined();
});

test('on a flaky evening a class is completed by hand, and recorded once when the connection is back', async ({ page, backend, context }) => {
  const dev = devClient(backend.url);
  const accessToken = await beginClass(page, backend.url);
  const doneBefore = await countWorkouts(backend.url, accessToken);
  await slideTo(page, 400);
  await context.setOffline(true);
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await page.getByRole('button', { name: 'Complete', exact: true }).last().click();
  await expect(page.getByText("You've completed").last()).toBeVisible(APPEARS);
  expect(await histories(backend.url)).toEqual([]);

  // The backend records it, but the answer gets lost.
  await dev.dropNext({ operation: 'CreateWorkoutHistory', lose: 'answer' });
  await context.setOffline(false);
  const queued = () => page.evaluate(() => JSON.parse(localStorage.getItem('queryQueueStorage')!).state.queries.length);
  await expect.poll(queued, { timeout: 60_000 }).toBe(0);
  // Its survey belongs to the page that waited for it.
  await expect(page.getByText('About your experience').last()).toBeVisible();
  expect(await countWorkouts(backend.url, accessToken)).toBe(doneBefore + 1);
});
