/** Folders of pictures: loaded once, kept while something shows them, freed later, asked for again after a failure. */
import { expect, test } from 'vitest';
import type { PictureList } from '../art.ts';
import { Lost, type Snapshot } from '../host.ts';
import { Sprite } from '../parts/Sprite.ts';
import { cloneNode, sprite } from '../scene/prefab.ts';
import { testStage } from '../testStage.ts';
import { Assets } from './Assets.ts';

/**
 * The picture takes one pixel on its page but reports 12 by 34, so a test can tell its own size
 * from the size of its place on the page.
 */
const listOf = (folder: string): PictureList => ({
  folder,
  pages: [],
  pictures: { a: { page: 0, x: 0, y: 0, w: 1, h: 1, width: 12, height: 34 } },
  figures: {},
});

test('folders live as long as something shows them, and a little longer', async () => {
  const game = testStage();
  const log: string[] = [];
  // Read on each load, so flipping it later lets the next request for a folder succeed.
  let online = false;
  // The source hands out whatever promise stands here when it is asked; replacing it holds back
  // later page loads only.
  let pages = Promise.resolve();
  game.stage.assets = new Assets(
    {
      pictures: async (folder) => {
        log.push(`load ${folder}`);
        if (!online) throw new Error('offline');
        return listOf(folder);
      },
      pages: () => pages,
      release: (list) => void log.push(`free ${list.folder}`),
      json: async () => ({}),
    },
    game.stage,
    (text) => log.push(text),
  );
  // Each `setImmediate` lets pending promises run before the tick; several rounds are needed
  // because list and pages arrive one after the other.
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
  // Empties the log as it returns it, so each expectation sees only what happened since the last
  // call.
  const news = () => log.splice(0);

  const failed = await put('f1/a');
  expect(failed.drawn).toMatchObject({ missing: true, picture: undefined });
  expect(news()).toEqual(['load f1', "no picture folder 'f1'", "no picture 'f1/a', asked for by root/s"]);
  online = true;
  const one = await put('f1/a');
  const two = await put('f1/a');
  expect([one.width, one.height, news()]).toEqual([12, 34, ['load f1']]);
  // `two` still shows f1, so even after five seconds only the load of f2 may appear in the log.
  one.destroy();
  game.run(5);
  await put('f2/a');
  expect(news()).toEqual(['load f2']);
  // One tick without a viewer is too short to free f1: `again` finds it without another load.
  two.destroy();
  game.tick();
  const again = await put('f1/a');
  expect(news()).toEqual([]);
  // Now f1 goes, though `failed` was never destroyed: a sprite whose picture did not load does not
  // keep the folder.
  again.destroy();
  game.run(5);
  await put('f3/a');
  expect(news()).toEqual(['free f1', 'load f3']);

  // What somebody waits for is not freed, however long it takes.
  const left = await put('f4/a');
  left.destroy();
  game.tick();
  let arrive = () => {};
  pages = new Promise((resolve) => {
    arrive = resolve;
  });
  // Put directly, since the helper would settle first; the pages must still be pending while the
  // five seconds pass.
  const late = game.put(sprite('s', { picture: 'f4/a' }));
  game.run(5);
  news();
  // Not awaited: the load is logged during the call itself. A 'free f4' beside it would mean that
  // the folder was dropped under `late`.
  void game.stage.assets.folder('f5');
  expect(news()).toEqual(['load f5']);
  arrive();
  await settle();
  expect(late.drawn).toMatchObject({ picture: { folder: 'f4' } });
});

test('what was lost on the way is asked for again as long as somebody shows it', async () => {
  const game = testStage();
  const asked: string[] = [];
  let losses = 2;
  const ask = async (what: string) => {
    asked.push(what);
    // Counts down from 2: the calls see 2, 1 and 0, so two are lost and the third gets through,
    // which makes three entries in `asked`.
    if (losses-- > 0) throw new Lost('no answer');
  };
  game.stage.assets = new Assets(
    {
      pictures: async (folder) => {
        await ask('list');
        // Reached only once the list got through, so the pages then fail twice on their own
        // account.
        losses = 2;
        return listOf(folder);
      },
      pages: () => ask('page'),
      release: () => {},
      json: async () => ({}),
    },
    game.stage,
    () => {},
  );
  // Game time moves in tenths of a second with a turn of the event loop after each, so that an
  // answer can arrive before the next step.
  const wait = async (seconds: number) => {
    for (let i = 0; i < seconds * 10; i++) {
      game.run(0.1);
      await new Promise((resolve) => setImmediate(resolve));
    }
  };
  const shown = game.put(sprite('s', { picture: 'f1/a' }));
  await wait(9);
  expect(asked).toEqual(['list', 'list', 'list', 'page', 'page', 'page']);
  expect(shown.drawn).toMatchObject({ missing: false, picture: { name: 'a' } });
  // Enough losses that f2 never arrives; asking can then end only because nobody shows it.
  losses = 99;
  const left = game.put(sprite('s', { picture: 'f2/a' }));
  await wait(3);
  left.destroy();
  await wait(3);
  // Cleared in place, as `ask` pushes to this same array; requests made before this point do not
  // count.
  asked.length = 0;
  await wait(5);
  expect(asked).toEqual([]);
});

test('a picture taken of the scene is told who shows it', () => {
  const game = testStage();
  const shows = { first: 0, second: 0 };
  const taken = (name: keyof typeof shows): Snapshot => ({
    width: 10,
    height: 10,
    png: async () => new Uint8Array(),
    release: () => {},
    // Sums the changes, so each number is how many sprites show that picture at the moment.
    shownBy: (change) => {
      shows[name] += change;
    },
  });
  const shown = game.put(sprite('s')).get(Sprite) as Sprite;
  shown.picture = taken('first');
  const copy = cloneNode(shown.node);
  game.stage.root.addChild(copy);
  expect(shows).toEqual({ first: 2, second: 0 });
  // Moves one viewer from first to second, leaving 1 and 1; destroying the copy takes first to 0.
  shown.picture = taken('second');
  copy.destroy();
  game.tick();
  expect(shows).toEqual({ first: 0, second: 1 });
});

test('whoever reads traditional characters gets the pages that have them', async () => {
  const game = testStage();
  const asked: string[][] = [];
  // Keys are page numbers: page 0 has a replacement, page 1 has none and keeps its file.
  const list = { ...listOf('f1'), pages: ['sign.webp', 'plain.webp'], traditional: { 0: 'sign-tc.webp' } };
  const source = {
    pictures: async () => list,
    // Copies the names, so a later change to the list cannot alter what was recorded.
    pages: async ({ pages }: PictureList) => void asked.push([...pages]),
    release: () => {},
    json: async () => ({}),
  };
  game.stage.assets = new Assets(source, game.stage, () => {});
  // The same folder both times: pages fetched for one script must not stand in for the other.
  for (const isTraditional of [false, true]) {
    game.stage.assets.isTraditional = isTraditional;
    void game.stage.assets.preload('f1');
    for (let i = 0; i < 4; i++) await new Promise((resolve) => setImmediate(resolve));
  }
  expect(asked).toEqual([
    ['sign.webp', 'plain.webp'],
    ['sign-tc.webp', 'plain.webp'],
  ]);
});
