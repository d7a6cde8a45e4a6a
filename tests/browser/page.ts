/** Opens the built page in a browser as a player has it, and notes what goes wrong there. */
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { afterAll, beforeAll, inject } from 'vitest';
import { launchBrowser, PHONE } from '../../scripts/chromium.ts';

export interface OpenPage extends Page {
  /** Errors thrown or logged in the page so far. */
  readonly errors: string[];
}

/** For tests that only play: without a graphics card each pixel costs time, and nobody looks at these. */
export const COARSE: BrowserContextOptions = { deviceScaleFactor: 0.25 };

/** `before` is run by the page before the game: a host that the game is to find. */
type Open = (search?: string, options?: BrowserContextOptions, before?: string) => Promise<OpenPage>;

/** For a test file: a browser for all its tests, and a way to open the game in a fresh profile. */
export function useBrowser(): Open {
  let browser: Browser;
  // It may have to wait for its turn, however long that takes.
  beforeAll(async () => {
    browser = await launchBrowser();
  }, 0);
  afterAll(() => browser?.close());
  return async (search = '', options = {}, before = '') => {
    const context = await browser.newContext({ ...PHONE, ...options });
    await context.addInitScript(before);
    const page = await context.newPage();
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    page.on('console', (message) => {
      // what the graphics card refuses to draw is only a warning to the browser
      if (message.type() === 'error' || message.text().includes('GL_INVALID')) errors.push(message.text());
    });
    // Only a busy machine takes so long.
    await page.goto(inject('page') + search, { timeout: 120_000 });
    return Object.assign(page, { errors });
  };
}
