import { test as base, type Page } from '@playwright/test';

import { startBackend } from '../backend/server';

type Backend = Awaited<ReturnType<typeof startBackend>>;

interface Fixtures {
  /** A freshly seeded backend of this scenario's own; it serves the app too. */
  backend: Backend;
}

export const test = base.extend<Fixtures>({
  backend: async ({}, use) => {
    // A development server in place of the exported build saves the build while a scenario is being written.
    const app = process.env.VEZA_METRO ? { metroUrl: process.env.VEZA_METRO } : { appFolder: '.veza/web' };
    const backend = await startBackend({ port: 0, quiet: true, ...app });
    await use(backend);
    await backend.stop();
  },
  baseURL: async ({ backend }, use) => use(backend.url),
});

export { expect } from '@playwright/test';

/** Does to the phone's body what a hand would do. */
export const device = {
  openLink: (page: Page, url: string) => page.evaluate((link) => window.device!.openLink(link), url),
  pressBack: (page: Page) => page.evaluate(() => window.device!.pressBack()),
  leave: (page: Page) => page.evaluate(() => window.device!.leave()),
  comeBack: (page: Page) => page.evaluate(() => window.device!.comeBack()),
  turn: (page: Page, orientation: 'portrait' | 'landscape') =>
    page.evaluate((value) => window.device!.turn(value), orientation),
};
