/** What the game asks for while one level is played: made when it is asked for, and nothing of other levels. */
import path from 'node:path';
import { listFolder } from '../kit/bake/bake.ts';
import { CARD } from '../kit/ui/cardGround.ts';
import type { PictureList } from '../src/engine/art.ts';
import type { HeadlessOptions } from '../src/testing/HeadlessHost.ts';
import { type LevelFolder, rowOf, textsOf } from '../src/testing/levels.ts';
import { makeFile } from './makeAssets.ts';
import { themeTables } from './themeTables.ts';

/** A host whose stage list holds this level alone. */
export async function levelHost(folder: LevelFolder): Promise<HeadlessOptions> {
  const texts = await textsOf(folder);
  const row = await rowOf(folder);
  if (!texts || !row) throw new Error('it lacks its texts or its row');
  const tables = Object.entries(themeTables([{ stageID: folder.id, family: folder.family, row, texts }]));
  return {
    json: {
      ...Object.fromEntries(tables.map(([name, table]) => [`config/${name}.json`, table])),
      'banner/pictures.json': cardOf(folder),
    },
    prepare: (file) => (file.endsWith('/pictures.json') ? listFolder(path.dirname(file)) : makeFile(file)),
  };
}

/** The stage list shows one card. */
function cardOf({ id }: LevelFolder): PictureList {
  const card = { page: 0, x: 0, y: 0, w: CARD.width, h: CARD.height, ...CARD };
  return { folder: 'banner', pages: ['card.webp'], pictures: { [Math.abs(id)]: card }, figures: {} };
}
