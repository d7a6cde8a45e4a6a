/** Makes the finished game in dist/: every picture, sound, font and table, and the page; any web server can hand it out. */
import fs from 'node:fs/promises';
import path from 'node:path';
import { folders } from '../kit/bake/folders.ts';
import { soundFolders } from '../kit/sound/bake/bake.ts';
import { EPlatform } from '../src/framework/constant/editionOptions.ts';
import { buildPage } from './buildPage.ts';
import { ASSETS, DIST, ROOT } from './paths.ts';
import { runFile } from './runFile.ts';
import { tableOf } from './table.ts';

/** What is made side by side, each on as many cores as it can use. */
const MAKERS = {
  pictures: 'kit/bake/main.ts',
  sounds: 'kit/sound/main.ts',
  fonts: 'kit/fonts/bake.ts',
  tables: 'scripts/tables.ts',
};

/** `--edition WX` builds for one host; without it the page finds out by itself where it runs. */
export async function main(args: string[]): Promise<number> {
  const edition = args.includes('--edition') ? (args[args.indexOf('--edition') + 1] ?? '') : undefined;
  if (edition !== undefined && !Object.hasOwn(EPlatform, edition)) {
    console.error(`there is no edition '${edition}': ${Object.keys(EPlatform).join(' ')}`);
    return 2;
  }
  const begin = performance.now();
  const seconds = () => `${((performance.now() - begin) / 1000).toFixed(1)} s`;
  const made = Object.entries(MAKERS).map(async ([what, file]) => {
    const { code, text } = await runFile(file);
    console.log(code === 0 ? `${what} are ready after ${seconds()}` : `${what} FAILED\n${text.trim()}`);
    return code;
  });
  const codes = await Promise.all(made);
  if (codes.some((code) => code !== 0)) return 1;

  await buildPage(DIST, edition);
  await copyAssets();
  // A server of plain files answers the operator's settings too.
  await fs.mkdir(path.join(DIST, 'common/config'), { recursive: true });
  await fs.copyFile(path.join(ROOT, 'config/remote.json'), path.join(DIST, 'common/config/info'));
  await fs.copyFile(path.join(ROOT, 'CREDITS.md'), path.join(DIST, 'CREDITS.md'));
  console.log(`dist/ is ready after ${seconds()}\n${await sizes()}`);
  return 0;
}

/** Only what the game has now: earlier recipes may have left folders behind. */
async function copyAssets(): Promise<void> {
  const sounds = soundFolders().map((folder) => `audio/${folder}`);
  for (const name of [...folders(), ...sounds, 'audio/voice.json', 'fonts', 'config'])
    await fs.cp(path.join(ASSETS, name), path.join(DIST, 'assets', name), { recursive: true });
}

async function sizes(): Promise<string> {
  const found = new Map<string, { files: number; bytes: number }>();
  for (const entry of await fs.readdir(DIST, { recursive: true, withFileTypes: true })) {
    if (!entry.isFile()) continue;
    const kind = path.extname(entry.name) || 'others';
    const { files, bytes } = found.get(kind) ?? { files: 0, bytes: 0 };
    const { size } = await fs.stat(path.join(entry.parentPath, entry.name));
    found.set(kind, { files: files + 1, bytes: bytes + size });
  }
  const rows = [...found].sort(([, a], [, b]) => b.bytes - a.bytes);
  return tableOf(
    ['kind', 'files', 'KB'],
    rows.map(([kind, { files, bytes }]) => [kind, String(files), String(Math.ceil(bytes / 1024))]),
  );
}
