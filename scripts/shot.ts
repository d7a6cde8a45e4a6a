/** Takes pictures of the game as a player sees it: of stages, screens, popups, and boards of the art kit. */
import fs from 'node:fs';
import path from 'node:path';
import type { BrowserContextOptions, Page } from 'playwright-core';
import sharp from 'sharp';
import { launchBrowser, PHONE } from './chromium.ts';
import { ASSETS, CACHE, ROOT } from './paths.ts';
import { runFile } from './runFile.ts';
import { serveSources } from './sourceServer.ts';

const SHOTS = path.join(CACHE, 'shots');
const BOARDS = ['kit/people/board.ts', 'kit/places/board.ts', 'kit/bake/board.ts'];

/** Windows that a screen has to fit, with the scale at which their pictures are easy to look at. */
const WINDOWS: Record<string, BrowserContextOptions> = {
  phone: PHONE,
  tall: { viewport: { width: 360, height: 800 }, deviceScaleFactor: 1.5 },
  tablet: { viewport: { width: 768, height: 1024 }, deviceScaleFactor: 1 },
  desktop: { viewport: { width: 1920, height: 1080 }, deviceScaleFactor: 0.7 },
};

const USAGE = `usage: npm run shot -- <what…>
  -21870       a stage at its start, solved and won, and its card
  StageSelect  a screen or popup in four windows
  kit          boards of the art kit`;

export async function main(wanted: string[]): Promise<number> {
  if (!wanted.length) {
    console.error(USAGE);
    return 2;
  }
  fs.mkdirSync(SHOTS, { recursive: true });
  let code = wanted.includes('kit') ? await drawBoards() : 0;
  const inGame = wanted.filter((what) => what !== 'kit');
  if (!inGame.length) return code;

  const server = await serveSources();
  const browser = await launchBrowser();
  try {
    const open = async (window: BrowserContextOptions = PHONE) => {
      const page = await browser.newPage({ ...PHONE, ...window });
      page.on('pageerror', (error) => console.error(error.message));
      await page.goto(`${server.address}?driver`);
      await inPage(page, 'start');
      return page;
    };
    for (const what of inGame) {
      const show = /^-?\d+$/.test(what) ? showStage(Number(what), await open()) : showInWindows(what, open);
      await show.catch((error: Error) => {
        const [reason = ''] = error.message.replace(/^page.evaluate: (Error: )?/, '').split('\n');
        console.error(`${what}: ${reason}`);
        code = 1;
      });
    }
  } finally {
    await browser.close();
    await server.close();
  }
  return code;
}

/** Calls a function of `showInPage.ts` there. */
function inPage(page: Page, name: keyof typeof import('./showInPage.ts'), ...args: unknown[]): Promise<unknown> {
  const call = `import('/scripts/showInPage.ts').then((show) => show.${name}(...${JSON.stringify(args)}))`;
  return page.evaluate(call);
}

async function showStage(stage: number, page: Page): Promise<void> {
  await inPage(page, 'openLevel', stage);
  await save(page, `${stage}-start`);
  await inPage(page, 'solveLevel', stage);
  await save(page, `${stage}-solved`);
  await inPage(page, 'showWin');
  await save(page, `${stage}-won`);
  await page.close();
  await saveCard(stage);
}

/** The picture on the stage's card, as the page has just asked for it or would. */
async function saveCard(stage: number): Promise<void> {
  await runFile('kit/bake/main.ts', ['banner', '--alone']);
  const folder = path.join(ASSETS, 'banner');
  const file = fs.readdirSync(folder).find((name) => name.startsWith(`${Math.abs(stage)}-`));
  if (!file) throw new Error('it has no picture for its card');
  const target = path.join(SHOTS, `${stage}-card.png`);
  await sharp(path.join(folder, file)).png().toFile(target);
  console.log(target);
}

async function showInWindows(name: string, open: (window: BrowserContextOptions) => Promise<Page>): Promise<void> {
  const shots = Object.entries(WINDOWS).map(async ([kind, window]) => {
    const page = await open(window);
    await inPage(page, 'openByName', name);
    await save(page, `${name}-${kind}`);
    await page.close();
  });
  await Promise.all(shots);
}

async function save(page: Page, name: string): Promise<void> {
  // The page draws what has changed in its next frame.
  await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))));
  const target = path.join(SHOTS, `${name}.png`);
  await page.screenshot({ path: target });
  console.log(target);
}

/** Each board prints or writes its own files. */
async function drawBoards(): Promise<number> {
  const done = await Promise.all(
    BOARDS.filter((file) => fs.existsSync(path.join(ROOT, file))).map((file) => runFile(file)),
  );
  for (const { text } of done) if (text) console.log(text.trim());
  return Math.max(0, ...done.map(({ code }) => code));
}
