/** Takes pictures of the game as a player sees it: of stages, screens, popups, and boards of the art kit. */
import fs from 'node:fs';
import path from 'node:path';
import type { Browser, BrowserContextOptions, Page, Request } from 'playwright-core';
import sharp from 'sharp';
import { stageOf } from '../src/common/contract.ts';
import { launchBrowser, PHONE } from './chromium.ts';
import { CACHE, ROOT } from './paths.ts';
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

const USAGE = `usage: npm run shot -- <what…> [--steps] [--lang <language>]
  21870          a stage at its start, solved and won, and its card
  21870@2+1.9    the stage after two moves of its solution and 1.9 s
  21870 --steps  every move on one sheet
  StageSelect    a screen or popup in four windows
  --lang zh-TW   all of it in another language
  kit            boards of the art kit`;

/** A stage, its moves, and the seconds after them. */
const STAGE = /^-?(\d+)(?:@(\d+))?(?:\+([\d.]+))?$/;

type Open = (window?: BrowserContextOptions) => Promise<Page>;

export async function main(args: string[]): Promise<number> {
  const said = args.indexOf('--lang');
  const locale = said < 0 ? undefined : args[said + 1];
  const wanted = args.filter((what) => !what.startsWith('--') && what !== locale);
  if (!wanted.length) {
    console.error(USAGE);
    return 2;
  }
  fs.mkdirSync(SHOTS, { recursive: true });
  let code = wanted.includes('kit') ? await drawBoards() : 0;
  const inGame = wanted.filter((what) => what !== 'kit');
  if (!inGame.length) return code;

  const server = await serveSources();
  let browser = await launchBrowser();
  try {
    const open: Open = async (window = PHONE) => {
      if (!browser.isConnected()) browser = await launchBrowser();
      return openPage(browser, server.address, locale ? { ...window, locale } : window);
    };
    for (const what of inGame) {
      const take = () =>
        STAGE.test(what) ? showStage(what, args.includes('--steps'), open) : showInWindows(what, open);
      // A busy machine loses a page now and then.
      await take()
        .catch(take)
        .catch((error: Error) => {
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

/** The game at its first screen. Only what the page says ends the waiting, never the clock on the wall. */
async function openPage(browser: Browser, address: string, window: BrowserContextOptions): Promise<Page> {
  const page = await browser.newPage({ ...PHONE, ...window });
  page.setDefaultTimeout(0);
  page.on('pageerror', (error) => console.error(error.message));
  // What the game complains about, and not the graphics card.
  page.on('console', (line) => {
    const [text = ''] = line.text().split('\n');
    if (/error|warn/.test(line.type()) && !/GL|GPU/.test(text)) console.error(text);
  });
  const open = new Set<Request>();
  page.on('request', (request) => open.add(request));
  page.on('requestfinished', (request) => open.delete(request));
  page.on('requestfailed', (request) => open.delete(request));
  await page.exposeFunction('isLoading', () => open.size > 0);
  await page.goto(`${address}?driver`);
  await inPage(page, 'start');
  return page;
}

/** Calls a function of `showInPage.ts` there. */
function inPage(page: Page, name: keyof typeof import('./showInPage.ts'), ...args: unknown[]): Promise<unknown> {
  const call = `import('/scripts/showInPage.ts').then((show) => show.${name}(...${JSON.stringify(args)}))`;
  return page.evaluate(call);
}

async function showStage(what: string, hasSteps: boolean, open: Open): Promise<void> {
  const [, number = '', moves, seconds] = STAGE.exec(what) ?? [];
  const stage = stageOf(number);
  const page = await open();
  try {
    await inPage(page, 'openLevel', stage);
    if (hasSteps) return await saveSteps(page, stage);
    if (moves !== undefined || seconds !== undefined) {
      await inPage(page, 'playMoves', stage, 0, Number(moves ?? 0), Number(seconds ?? ANSWERED));
      return await save(page, what.replace(/^-?\d+/, String(stage)));
    }
    await save(page, `${stage}-start`);
    await inPage(page, 'solveLevel', stage);
    await save(page, `${stage}-solved`);
    await inPage(page, 'showWin');
    await save(page, `${stage}-won`);
  } finally {
    await page.close();
  }
  await saveCard(stage);
}

/** Seconds after a move in which most answers stand. */
const ANSWERED = 0.6;
const STEP = { width: 250, height: 445, columns: 6 };

/** The start and every move, side by side. */
async function saveSteps(page: Page, stage: number): Promise<void> {
  const pictures: Buffer[] = [];
  const take = async () => {
    await drawn(page);
    const picture = sharp(await page.screenshot());
    pictures.push(await picture.resize(STEP.width - 6, STEP.height - 6, { fit: 'fill' }).toBuffer());
  };
  await take();
  for (let move = 0, left = 1; left > 0; move++) {
    left = Number(await inPage(page, 'playMoves', stage, move, move + 1, ANSWERED));
    await take();
  }
  const columns = Math.min(STEP.columns, pictures.length);
  const target = path.join(SHOTS, `${stage}-steps.png`);
  const [width, height] = [columns * STEP.width, Math.ceil(pictures.length / columns) * STEP.height];
  await sharp({ create: { width, height, channels: 3, background: '#FFFFFF' } })
    .composite(
      pictures.map((input, i) => ({
        input,
        left: (i % columns) * STEP.width,
        top: Math.floor(i / columns) * STEP.height,
      })),
    )
    .png()
    .toFile(target);
  console.log(target);
}

/** The picture on the stage's card, as the page has just asked for it or would. */
async function saveCard(stage: number): Promise<void> {
  const { bakeFile, listFolder } = await import('../kit/bake/bake.ts');
  const { pages } = await listFolder('banner');
  const page = pages.find((name) => name.startsWith(`${Math.abs(stage)}-`));
  const file = page && (await bakeFile(`banner/${page}`));
  if (!file) throw new Error('it has no picture for its card');
  const target = path.join(SHOTS, `${stage}-card.png`);
  await sharp(file).png().toFile(target);
  console.log(target);
}

async function showInWindows(name: string, open: Open): Promise<void> {
  const shots = Object.entries(WINDOWS).map(async ([kind, window]) => {
    const page = await open(window);
    await inPage(page, 'openByName', name);
    await save(page, `${name}-${kind}`);
    await page.close();
  });
  await Promise.all(shots);
}

/** The page draws what has changed in its next frame. */
const drawn = (page: Page) =>
  page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))));

async function save(page: Page, name: string): Promise<void> {
  await drawn(page);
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
