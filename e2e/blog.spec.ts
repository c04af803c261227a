import { devClient } from '../backend/devClient';
import { device, expect, signIn, test } from './veza';

test('a member filters and searches the blog, reads an article and keeps it', async ({ page, backend }) => {
  await signIn(page, backend.url, 'lina@veza.test');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Blog' }).click();

  await test.step('a category narrows the list; a press on "1 Active filter" shows all articles again', async () => {
    // The example content has 26 articles, 6 of them about rest.
    await expect(page.getByText(/^26 results$/i)).toBeVisible();
    await page.getByRole('button', { name: 'Filter', exact: true }).first().click();
    await page.getByRole('checkbox', { name: 'Rest', exact: true }).click();
    // The open filter sheet counts the matching articles: "6 Blogs". The number is a text of its own.
    await expect(page.getByTestId('modal-container').getByText(' Blogs', { exact: true })).toBeVisible();
    await page.getByText('Confirm').click();
    await expect(page.getByText(/^6 results$/i)).toBeVisible();
    await page.getByText('1 Active filter').click();
    await expect(page.getByText(/^26 results$/i)).toBeVisible();
  });

  await test.step('a search finds the article; a heart on it brings it to her favourites', async () => {
    // Only titles are searched. This word stands in an article's text.
    await page.getByLabel('Search content...').fill('NOTEBOOK');
    await expect(page.getByText('Oops... There are no results!')).toBeVisible();
    // With a blank at its end, as keyboards add it after a suggested word.
    await page.getByLabel('Search content...').fill('Trainers’ ROOM ');
    await expect(page.getByText(/^1 result$/i)).toBeVisible();
    await page.getByText('Notes From the Trainers’ Room').filter({ visible: true }).last().click();
    await expect(page.getByText('Choose two days, not five.')).toBeVisible();
    // The caption of a picture lies over it, that of a table stands below.
    const lastCell = await page.getByText('Nobody. Bring a book.').boundingBox();
    const caption = await page.getByText('Our plan for the mornings').boundingBox();
    expect(caption!.y).toBeGreaterThanOrEqual(lastCell!.y + lastCell!.height);
    await page.getByTestId('favorite-article-notes-from-the-trainers-room').last().click();
    await expect.poll(() => devClient(backend.url).receivedRequests({ operation: 'AddFavoriteArticle' })).toHaveLength(1);

    await device.openLink(page, 'veza://blog/favorites');
    // This article and the five favourites of the example account.
    await expect(page.getByText(/^6 results$/i)).toBeVisible();
    await page.getByRole('checkbox', { name: 'Favorite: Notes From the Trainers’ Room' }).last().click();
    await expect(page.getByText(/^5 results$/i)).toBeVisible();
    await page.getByRole('button', { name: 'Filter', exact: true }).last().click();
    await page.getByRole('checkbox', { name: 'Rest', exact: true }).click();
    await page.getByText('Confirm').click();
    // The filter leaves some of the five favourites.
    await expect(page.getByText(/^[1-4] results?$/i)).toBeVisible();
  });
});
