import { devClient } from '../backend/devClient';
import { device, expect, openHome, signIn, test } from './veza';

test('who joins a running challenge is told where it stands, and catches up from its calendar', async ({ page, backend }) => {
  test.setTimeout(120_000);
  await devClient(backend.url).setChallenge({ phase: 'running' });
  await signIn(page, backend.url, 'first@veza.test');
  await openHome(page);
  await device.openLink(page, 'veza://explore');
  await page.getByRole('button', { name: 'Join the fun' }).click();
  await page.getByRole('button', { name: 'Get started' }).click({ timeout: 20_000 });
  await expect(page.getByText('day 3 out of 10.')).toBeVisible();
  await page.getByRole('button', { name: 'Got it' }).last().click();

  await expect(page.getByText("Today's Workout!")).toBeVisible();
  await page.getByRole('button', { name: 'Workouts completed: 0/7' }).click();
  const picture = page.waitForEvent('download', { timeout: 30_000 });
  await expect(page.getByText('Time left')).toBeVisible({ timeout: 20_000 });
  await page.getByRole('button', { name: 'Share' }).click();
  expect((await picture).suggestedFilename()).toBe('Share your challenge completion.png');

  // A day that lies ahead stays closed.
  await expect(page.getByRole('button', { name: '5: Day of Arms' })).toBeDisabled();
  await page.getByRole('button', { name: '1: Day of Legs' }).click();
  await expect(page.getByRole('button', { name: 'Start workout' })).toBeVisible({ timeout: 20_000 });
});
