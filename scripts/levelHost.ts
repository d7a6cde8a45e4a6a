/** What the game asks for while one level is played: made when it is asked for, and nothing of other levels. */
import path from 'node:path';
import { listFolder } from '../kit/bake/bake.ts';
import type { LevelRow } from '../src/common/contract.ts';
import type { HeadlessOptions } from '../src/testing/HeadlessHost.ts';
import { type LevelFolder, textsOf } from '../src/testing/levels.ts';
import { makeFile } from './makeAssets.ts';
import { themeTables } from './themeTables.ts';

const rows = import.meta.glob<{ default: LevelRow }>('../src/levels/*/*/row.ts');

/** A host whose stage list holds this level alone. */
export async function levelHost(folder: LevelFolder): Promise<HeadlessOptions> {
  const texts = await textsOf(folder);
  const row = (await rows[`../src/levels/${folder.family}/${Math.abs(folder.id)}/row.ts`]?.())?.default;
  if (!texts || !row) throw new Error('it lacks its texts or its row');
  const tables = Object.entries(themeTables([{ stageID: folder.id, family: folder.family, row, texts }]));
  return {
    json: Object.fromEntries(tables.map(([name, table]) => [`config/${name}.json`, table])),
    prepare: (file) => (file.endsWith('/pictures.json') ? listFolder(path.dirname(file)) : makeFile(file)),
  };
}
