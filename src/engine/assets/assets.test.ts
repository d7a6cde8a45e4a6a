/** Folders of pictures: loaded once, kept while something shows them, freed later, asked for again after a failure. */
import { expect, test } from 'vitest';
import type { PictureList } from '../art.ts';
import { sprite } from '../scene/prefab.ts';
import { testStage } from '../testStage.ts';
import { Assets } from './Assets.ts';

const listOf = (folder: string): PictureList => ({
  folder,
  pages: [],
  pictures: { a: { page: 0, x: 0, y: 0, w: 1, h: 1, width: 12, height: 34 } },
  figures: {},
});

test('folders live as long as something shows them, and a little longer', async () => {
  const game = testStage();
  const log: string[] = [];
  let online = false;
  game.stage.assets = new Assets(
    {
      pictures: async (folder) => {
        log.push(`load ${folder}`);
        if (!online) throw new Error('offline');
        return listOf(folder);
      },
      pages: async () => {},
      release: (list) => void log.push(`free ${list.folder}`),
      json: async () => ({}),
    },
    game.stage,
    (text) => log.push(text),
  );
  const settle = async () => {
    for (let i = 0; i < 4; i++) {
      await new Promise((resolve) => setImmediate(resolve));
      game.tick();
    }
  };
  const put = async (picture: string) => {
    const made = game.put(sprite('s', { picture }));
    await settle();
    return made;
  };
  const news = () => log.splice(0);

  const failed = await put('f1/a');
  expect(failed.drawn).toMatchObject({ missing: true, picture: undefined });
  expect(news()).toEqual(['load f1', "no picture folder 'f1'", "no picture 'f1/a', asked for by root/s"]);
  online = true;
  const one = await put('f1/a');
  const two = await put('f1/a');
  expect([one.width, one.height, news()]).toEqual([12, 34, ['load f1']]);
  one.destroy();
  game.run(5);
  await put('f2/a');
  expect(news()).toEqual(['load f2']);
  two.destroy();
  game.tick();
  const again = await put('f1/a');
  expect(news()).toEqual([]);
  again.destroy();
  game.run(5);
  await put('f3/a');
  expect(news()).toEqual(['free f1', 'load f3']);
});
