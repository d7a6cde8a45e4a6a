/** Piles as puzzles: places have their turn, and a wrong idea is answered. */
import { expect, test } from 'vitest';
import { instantiate, sprite } from '../../engine/scene/prefab.ts';
import { levelOf } from '../../gameScript/screen/Game/LevelHost.ts';
import { openGame, openLevel } from '../../testing/play.ts';
import { drag, tap } from '../level/moves.ts';
import { type PileOptions, pileScene } from './index.ts';
import type { PileLevel } from './PileLevel.ts';

/**
 * Builds a small board of its own: three places at height 100, each piece 400 below its place, and
 * a dog that is no place. The line keys tell the cases apart: '1@dog' is piece 1 on the dog,
 * 'not2' a wrong piece on place 2, '2?' place 2 before its turn, and '2' place 2 filled.
 */
async function openAttic(options: PileOptions) {
  const g = openGame();
  const root = instantiate(
    pileScene({
      id: -22276,
      level: options,
      deals: options.deals,
      texts: {
        title: '',
        task: '',
        tips: [],
        answer: '',
        lines: {
          dog: ['严丽', '狗不收东西'],
          '1@dog': ['严丽', '狗戴帽子热'],
          not2: ['严丽', '这里放鞋'],
          '3@2': ['严丽', '雨伞不是鞋'],
          '2?': ['严丽', '先戴帽子'],
          2: ['严丽', '鞋穿好了'],
        },
      },
      pieces: {
        1: { at: [-200, 100], from: [-200, -300] },
        2: { at: [0, 100], from: [0, -300] },
        3: { at: [200, 100], from: [200, -300] },
      },
      innocent: [sprite('common/card=dog', { at: [0, 300], size: [90, 90] })],
    }),
  );
  g.game.stage.root.addChild(root);
  const level = levelOf(root) as PileLevel;
  // The order counts: the scene is on the stage and has run briefly before it hears that the shell
  // is ready, and no piece is dragged until the level says it is ready too.
  await g.run(0.05);
  level.shellReady();
  await g.until(() => level.isReady === true);
  await g.run(0.1);
  const said = (text: string) => g.host.sound.history.filter(({ name }) => name === text).length;
  // Gives the rounded position after the piece has had time to settle, so a refused piece shows
  // its starting point.
  const bring = async (piece: number, there: string) => {
    await g.drag(`bg/${piece}`, there);
    await g.run(0.5);
    const node = level.find(`bg/${piece}`);
    return node && [node.x, node.y].map(Math.round);
  };
  return { level, said, bring };
}

test('a place waits for another one, and a wrong idea has an answer of its own or that of the place', async () => {
  const { level, said, bring } = await openAttic({ deals: 'open', needs: { 2: [1] } });
  // Piece 2 is at its own place, but place 2 needs piece 1 first, so it goes back to [0, -300].
  expect([await bring(2, 'root0/2'), said('先戴帽子')]).toEqual([[0, -300], 1]);
  // '3@2' exists and is said; piece 1 has no '1@2', so in the next step 'not2' answers for the
  // place.
  expect([await bring(3, 'root0/2'), said('雨伞不是鞋')]).toEqual([[200, -300], 1]);
  expect([await bring(1, 'root0/2'), said('这里放鞋')]).toEqual([[-200, -300], 1]);
  // Here the piece stays on the dog at [0, 300], and its own line replaces the dog's general one,
  // which is counted as 0.
  expect([await bring(1, 'dog'), said('狗戴帽子热'), said('狗不收东西')]).toEqual([[0, 300], 1, 0]);
  await bring(1, 'root0/1');
  await bring(2, 'root0/2');
  expect([said('鞋穿好了'), level.find('root0/2')?.data.isFilled]).toEqual([1, true]);
});

test('what is alike follows the first one home, and nothing else does', async () => {
  // Group 7 holds pieces 1 and 2 and is told to follow, so bringing piece 1 alone must fill place
  // 2 as well.
  const { level, bring } = await openAttic({ deals: 'open', groups: { 7: [1, 2] }, follow: [7] });
  await bring(1, 'root0/1');
  expect([1, 2, 3].map((place) => Boolean(level.find(`root0/${place}`)?.data.isFilled))).toEqual([true, true, false]);
});

test('what is not in the pile stands in the room from the start', async () => {
  // No way of dealing is given, so the scene falls back to 'one': pieces 1 and 2 are hidden in the
  // pile, and only 3 is out.
  const { level } = await openAttic({ around: [3] });
  expect([1, 2, 3].map((piece) => level.find(`bg/${piece}`)?.active)).toEqual([false, false, true]);
});

test('half a picture hangs on any pegs, its other half only beside it, and a colour proves nothing', async () => {
  const { g, levels, component } = await openLevel(-22421);
  const level = () => levels.level;
  const fetch = async () => {
    await g.move(tap('btn'), level);
    await g.run(0.9);
  };
  const hang = async (sock: string, there: string) => {
    await g.move(drag(`bg/${sock}`, there), level);
    await g.run(0.6);
    // Looks at the place named after the sock, not at the one it was dropped on: '11' let go at
    // 'root0/91' must count as filled under 'root0/11'.
    return Boolean((component as PileLevel).find(`root0/${sock}`)?.data.isFilled);
  };
  await fetch();
  expect(await hang('11', 'root0/91')).toBe(true);
  await fetch();
  // With 11 hanging, 72 is refused at 12, the place of the other half, but accepted at the free
  // pegs of 31.
  expect([await hang('72', 'root0/12'), await hang('72', 'root0/31')]).toEqual([false, true]);
  // Sock 12 is still in the pile and has to be dealt before it can be dragged.
  for (let i = 0; i < 3; i++) await fetch();
  expect([await hang('12', 'root0/41'), await hang('12', 'root0/12')]).toEqual([false, true]);
});
