/** Finds or brings the browser that tests, pictures and measurements run in. Nothing has to be installed for it. */
import { execFile } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';
import { type Browser, type BrowserContextOptions, chromium, type LaunchOptions } from 'playwright-core';
import { takeTurn } from './browserQueue.ts';
import { CACHE, ROOT } from './paths.ts';

/** Software WebGL, so that pictures look the same on every machine; sound without a tap; no sandbox for root. */
const ARGS = [
  '--use-gl=angle',
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--ignore-gpu-blocklist',
  '--autoplay-policy=no-user-gesture-required',
  '--font-render-hinting=none',
];

export const NO_BROWSER =
  'no browser found: install Chrome, Edge or Chromium, or name one in CHROMIUM_PATH, to run what needs a browser';

let found: Promise<LaunchOptions | undefined> | undefined;

/** How a browser is started here; nothing when there is none. Searched once. */
export function findBrowser(): Promise<LaunchOptions | undefined> {
  found ??= search();
  return found;
}

/** A headless browser, as soon as it is its turn on this machine; `NO_BROWSER` is thrown where none can be had. */
export async function launchBrowser(): Promise<Browser> {
  const options = await findBrowser();
  if (!options) throw new Error(NO_BROWSER);
  const leave = await takeTurn();
  try {
    const browser = await chromium.launch(options);
    browser.once('disconnected', leave);
    return browser;
  } catch (error) {
    leave();
    throw error;
  }
}

/** A player's phone in mainland China: headless browsers answer en-US by themselves, and the game follows the system. */
export const PHONE: BrowserContextOptions = {
  locale: 'zh-CN',
  timezoneId: 'Asia/Shanghai',
  hasTouch: true,
  viewport: { width: 375, height: 667 },
  deviceScaleFactor: 2,
};

async function search(): Promise<LaunchOptions | undefined> {
  const root = process.getuid?.() === 0;
  const options: LaunchOptions = { args: root ? [...ARGS, '--no-sandbox'] : ARGS };
  const named = process.env.CHROMIUM_PATH;
  if (named) return { ...options, executablePath: named };
  if (process.platform === 'linux' && process.arch === 'x64') {
    const folder = await unpack();
    // Its own libraries serve on systems that have none for browsers.
    const libraries = [path.join(folder, 'al2023/lib'), process.env.LD_LIBRARY_PATH].filter(Boolean).join(':');
    return {
      args: [...ARGS, '--no-sandbox'],
      executablePath: path.join(folder, 'chromium'),
      env: { ...definedEnvironment(), LD_LIBRARY_PATH: libraries },
    };
  }
  return installed(options);
}

/** The browser that an npm package brings, unpacked once. */
async function unpack(): Promise<string> {
  const about = fs.readFileSync(path.join(ROOT, 'node_modules/@sparticuz/chromium/package.json'), 'utf8');
  const { version } = JSON.parse(about) as { version: string };
  const folder = path.join(CACHE, `chromium-${version}`);
  if (fs.existsSync(folder)) return folder;
  // The package writes to the shared temporary folder and takes a half-written file for a finished one,
  // so it works in a folder of its own, which gets its name when everything is there.
  fs.mkdirSync(CACHE, { recursive: true });
  const work = fs.mkdtempSync(path.join(CACHE, 'chromium-unpacking-'));
  try {
    const code = "await (await import('@sparticuz/chromium')).default.executablePath()";
    // The second variable makes it unpack its libraries too.
    const env = { ...process.env, TMPDIR: work, AWS_EXECUTION_ENV: 'AWS_Lambda_nodejs20.x' };
    await promisify(execFile)(process.execPath, ['--input-type=module', '-e', code], { cwd: ROOT, env });
    fs.renameSync(work, folder);
  } catch (error) {
    fs.rmSync(work, { recursive: true, force: true });
    // Somebody else may have been faster.
    if (!fs.existsSync(folder)) throw error;
  }
  return folder;
}

async function installed(options: LaunchOptions): Promise<LaunchOptions | undefined> {
  for (const channel of ['chrome', 'msedge', 'chromium']) {
    const candidate = { ...options, channel };
    if (await starts(candidate)) return candidate;
  }
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'microsoft-edge'];
  for (const folder of (process.env.PATH ?? '').split(path.delimiter)) {
    for (const name of names) {
      const candidate = { ...options, executablePath: path.join(folder, name) };
      if (fs.existsSync(candidate.executablePath) && (await starts(candidate))) return candidate;
    }
  }
  return undefined;
}

async function starts(options: LaunchOptions): Promise<boolean> {
  try {
    await (await chromium.launch(options)).close();
    return true;
  } catch {
    return false;
  }
}

function definedEnvironment(): Record<string, string> {
  return Object.fromEntries(
    Object.entries(process.env).flatMap(([name, value]) => (value === undefined ? [] : [[name, value]])),
  );
}
