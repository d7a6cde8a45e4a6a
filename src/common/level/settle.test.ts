/** Where things stand that are put onto others. */
import { expect, test, vi } from 'vitest';
import { place, prop, put, scene } from '../../../kit/index.ts';
import type { Picture } from '../../engine/assets/Assets.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import { instantiate, node, sprite } from '../../engine/scene/prefab.ts';
import { on, type Tops } from '../../engine/tops.ts';
import { openGame } from '../../testing/play.ts';
import type { Performer, Step } from '../telling/Cue.ts';
import { cutTo, lastScene } from './lastScene.ts';
import { putOn, settle } from './settle.ts';

/**
 * `settle` reads only the drawn width and height and the tops from an entry; the other numbers
 * just fill the type.
 */
const picture = (width: number, height: number, tops?: Tops) =>
  ({ folder: '', entry: { page: 0, x: 0, y: 0, w: 1, h: 1, width, height, ...(tops && { tops }) } }) as Picture;

test('things stand on painted boards and on each other, and their touch areas go with them', () => {
  // Cup and touch area share one `at`, since `settle` groups nodes by the identity of that rest:
  // the cup, which shows a picture, stands, and the bare area is centred on it.
  const [at, onCup] = [on('shelf', 0.5, 1), on('cup')];
  const root = instantiate(
    node(
      'map',
      {},
      sprite('room', { size: [1000, 780] }),
      node('areas', { at: [30, 0], scale: 2 }, node('touch', { at, size: [90, 90] })),
      sprite('fly', { at: onCup }),
      sprite('cup', { at, scale: 0.5 }),
    ),
  );
  const show = (name: string, shown: Picture) => {
    const one = root.find(name)?.get(Sprite);
    if (one) one.picture = shown;
  };
  const boards = { shelf: [[100, 200, 200] as const, [100, 300, 200] as const] };
  // Pictures come before `settle`, which works out boards and feet from their sizes.
  show('room', picture(1000, 780, boards));
  show('cup', picture(80, 100));
  show('fly', picture(20, 20));
  settle(root);
  const box = (name: string) => root.find(name)?.worldBox() ?? { x: 0, y: 0, width: 0, height: 0 };
  const [cup, touch, fly] = [box('cup'), box('touch'), box('fly')];
  // Halfway along the board is 100 + 0.5 * 200 = 200 of 1000 from the left, so -300 from the
  // middle.
  expect(cup.x + cup.width / 2).toBeCloseTo(-300);
  // The second board lies 300 below the top of 780, so at 390 - 300 = 90; the foot sinks 5 below
  // it.
  expect(cup.y).toBeCloseTo(90 - 5);
  expect(touch.x + touch.width / 2).toBeCloseTo(-300);
  // Holds although the area's parent is shifted and doubled, because the middle is passed on in
  // world space.
  expect(touch.y + touch.height / 2).toBeCloseTo(cup.y + cup.height / 2);
  // A picture without tops gets an edge slightly below its upper rim, so the fly's foot overlaps
  // the cup.
  expect(fly.y).toBeGreaterThan(cup.y + cup.height - 10);
  expect(fly.y).toBeLessThan(cup.y + cup.height);
});

test('a thing jumps onto another; the last scene leaves nothing of the game to be seen', async () => {
  const g = openGame();
  const root = instantiate(
    node(
      'level',
      {},
      node('game', {}, node('table', { size: [200, 100] }), node('cat', { at: [300, 0], size: [40, 40] })),
      lastScene('ride', node('cat2')),
    ),
  );
  g.game.stage.root.addChild(root);
  const level = { find: (name: string) => root.find(name) } as unknown as Performer;
  const run = async (step: Step) => {
    const next = vi.fn();
    step(level, root, next);
    // Outlasts the 0.35 seconds of a jump, after which `next` is due.
    await g.run(0.5);
    expect(next).toHaveBeenCalledOnce();
  };
  await run(putOn('cat', on('table', 0)));
  // The edge of a plain node starts 6% in: 0.06 * 200 - 100 = -88.
  expect(root.find('cat')?.x).toBeCloseTo(-88);
  expect(root.find('cat')?.y).toBeGreaterThan(50);
  // It goes along with the table, until it is moved itself.
  const [cat, table] = [root.find('cat'), root.find('table')];
  if (!cat || !table) throw new Error('no cat');
  table.x += 100;
  await g.run(0.05);
  expect(cat.x).toBeCloseTo(12);
  // A position set from elsewhere ends the bond at the next `lateUpdate`.
  cat.x = 300;
  await g.run(0.05);
  table.x += 100;
  await g.run(0.05);
  expect(cat.x).toBe(300);
  await run(cutTo('ride'));
  expect([root.find('cat')?.activeInTree, root.find('cat2')?.activeInTree]).toEqual([false, true]);
  expect(root.find('ride')?.scale).toBe(1);
});

test('a picture names the furniture on which something can be put', () => {
  const kitchen = place('kitchen');
  const { tops = {} } = scene(kitchen);
  // Without a table the defaults leave a width of 0, which fails below.
  const [[x = 0, y = 0, width = 0] = []] = tops.table ?? [];
  expect(width).toBeGreaterThan(200);
  // As nodes count: the table stands in the picture's lower half.
  expect(y).toBeGreaterThan(0);
  expect(Math.abs(x + width / 2)).toBeLessThan(200);
  // The misspelt name is deliberate: an unknown piece of furniture has to throw.
  expect(() => scene(kitchen, put(prop('cat', 90), on('tabel')))).toThrow('floor');
});
