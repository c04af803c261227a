import { device, expect, expectScreen, signIn, test } from './veza';

const settled = { timeout: 15_000 };

test('from the dashboard she reads her coach’s words, looks back at feedback on her films and at an earlier week', async ({
  page,
  backend,
}) => {
  await signIn(page, backend.url, 'renewal@veza.test');
  await page.goto('/');
  await page.getByText('Access Full dashboard').click();
  await page
    .getByRole('button', { name: /^Weekly Task/ })
    .first()
    .click();
  await expect(page.getByRole('heading', { name: 'Week 25 Tasks' })).toBeVisible(settled);

  // The coach's film is rendered only while this tab is open.
  const film = page.frameLocator('iframe').locator('video');
  await expect(film).toBeVisible(settled);
  const link = page.getByRole('link', { name: 'sore or hurt' });
  await expect(link).not.toBeInViewport();
  await page.getByText('Read more').click();
  await expect(link).toBeInViewport({ ratio: 1 });
  const tasks = page.getByTestId('exercise-form-task');
  await expect(tasks.filter({ hasText: 'Reverse Lunge' })).toContainText('To-do');
  await expect(tasks.filter({ hasText: 'Goblet Squat' }).getByTestId('unread')).toBeAttached();

  await page.getByRole('tab', { name: 'History' }).click();
  await expect(page.locator('iframe')).toHaveCount(0);
  // This tab lists the exercises of all earlier weeks. The app loads even the oldest ones by itself, without scrolling.
  await page.getByRole('tab', { name: 'View by Exercise' }).click();
  const answered = page.getByRole('button', { name: /Feedback from coach/ }).filter({ visible: true });
  await expect(answered).toHaveText([/Bent-Over Row/, /Reverse Lunge/, /Romanian Deadlift/, /Goblet Squat/], settled);
  // The Bent-Over Row comes first, because its feedback is unread. The unread feedback on the Goblet Squat, seen above, is from
  // this week, which isn't part of the history.
  const unread = answered.filter({ has: page.getByTestId('unread') });
  await expect(unread).toHaveText([/Bent-Over Row/]);
  await unread.click();
  await expect(page.getByText("Coach's Feedback").first()).toBeVisible(settled);
  await device.pressBack(page);
  await expect(unread).toHaveCount(0, settled);

  await page.getByRole('tab', { name: 'View by Time' }).click();
  await page.getByRole('button', { name: /^Week 20/ }).click();
  await expect(page.getByRole('heading', { name: 'Week 20 Tasks' })).toBeVisible(settled);
  await expect(tasks.filter({ hasText: 'Push-Up' })).toContainText('Overdue');
  // A press on an overdue task does nothing, so the back button then leads from week 20 to the history, on the screen
  // "WeeklyTask". If the task had opened, the button would lead to week 20. `force` presses the task although it is disabled.
  await tasks.filter({ hasText: 'Push-Up' }).click({ force: true });
  await device.pressBack(page);
  await expectScreen(backend.url, 'WeeklyTask');
});
