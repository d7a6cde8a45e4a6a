/** Things that come out of a pile or lie about: where they may be put, what they share, and whoever asks for them. */

import { expect, test } from 'vitest';
import { layPieces } from '../../common/drag/pileSolution.ts';
import type { SceneLevel } from '../../common/level/SceneLevel.ts';
import type { XY } from '../../engine/scene/prefab.ts';
import { openLevel, type Played } from '../../testing/play.ts';

/** Presses the pile and waits until the piece has come up. */
const deal = async (g: Played): Promise<void> => {
  await g.tap('btn');
  // A press that comes sooner may deal nothing, so whoever needs the next piece has to wait this
  // long.
  await g.run(0.7);
};
const isFilled = (g: Played, place: string): boolean => g.node(`root0/${place}/picture`)?.active === true;

test('a press deals one piece, however hasty, and an empty pile nothing', async () => {
  const { g } = await openLevel(-22204);
  // Counts the active pieces among the siblings of piece 10; those still in the pile are there
  // too, but inactive.
  const out = () => g.node('bg/10')?.parent?.children.filter((piece) => piece.active).length;
  const open = out() ?? 0;
  await g.tap('btn');
  await g.tap('btn');
  // Two presses without a pause in between bring one piece.
  expect(out()).toBe(open + 1);
  // Thirteen more presses are more than the pile can answer: the count stops at 12.
  for (let i = 1; i < 14; i++) await deal(g);
  expect(out()).toBe(12);
});

// The two distances lie on either side of 60, one unit away from it each.
test.each([
  [59, true],
  [61, false],
])('let go %d away from its place, a piece is there: %s', async (away, isThere) => {
  const { g } = await openLevel(-22634);
  await deal(g);
  await g.drag('bg/1', 'root0/1', { at: [away, 0] });
  await g.run(0.3);
  expect(isFilled(g, '1')).toBe(isThere);
  if (isThere) return;
  // It waits where it was let go, and can be taken up again.
  await g.drag('bg/1', 'root0/1');
  await g.run(0.3);
  expect(isFilled(g, '1')).toBe(true);
});

test('equal pieces go to any of their places, and to each of them once', async () => {
  const { g } = await openLevel(-22754);
  // These pieces carry the same key, the list of their three places, so a path would not tell them
  // apart. They are picked out as nodes instead.
  const [one, two] = (g.node('bg/1')?.parent?.children ?? []).filter(({ key }) => key === '51,52,53');
  const bring = async (piece: typeof one, to: string) => {
    const from = piece?.parent;
    const end = g.node(to)?.toWorld() ?? { x: 0, y: 0 };
    // The move is given in the coordinates of the piece's parent, so the place goes from its own
    // frame to the world and from there into that one.
    const there = from?.toLocal(end) ?? end;
    const through: XY[] = [
      [piece?.x ?? 0, piece?.y ?? 0],
      [there.x, there.y],
    ];
    await g.move({ do: 'path', on: 'bg', through });
    await g.run(0.3);
  };
  await bring(one, 'root0/52');
  // Place 52 is taken by now. The second piece must neither fill 51 or 53 from there nor be used
  // up, for it is brought to 53 next.
  await bring(two, 'root0/52');
  expect(['51', '52', '53'].map((place) => isFilled(g, place))).toEqual([false, true, false]);
  await bring(two, 'root0/53');
  expect(['51', '52', '53'].map((place) => isFilled(g, place))).toEqual([false, true, true]);
});

test('in a house where all sleep in wrong beds, a bed refuses strangers, and whoever comes home drives out who is there', async () => {
  const { g } = await openLevel(-22754);
  const home = g.node('bg/10')?.position;
  // Bed 3 is not that of sleeper 10, who has to be back exactly where he lay.
  await g.drag('bg/10', 'root0/3');
  await g.run(0.5);
  expect([isFilled(g, '3'), g.node('bg/10')?.position]).toEqual([false, home]);
  await g.drag('bg/10', 'root0/10');
  await g.run(1);
  expect(isFilled(g, '10')).toBe(true);
  // Somebody lay there.
  expect(g.node('bg/5')?.y).toBe(-404);
  // The one driven out can be taken up like any other and finds his own bed.
  await g.drag('bg/5', 'root0/5');
  await g.run(0.5);
  expect(isFilled(g, '5')).toBe(true);
});

test('a wide picture moves under loose pieces, and only as far as it reaches', async () => {
  const { g } = await openLevel(-22956);
  await deal(g);
  const before = g.node('bg/24')?.toWorld();
  // Four presses ask for more than the picture has to give; it stops at -375.
  for (let i = 0; i < 4; i++) {
    await g.tap('east');
    await g.run(0.4);
  }
  expect(g.node('ro')?.x).toBe(-375);
  // Compared in world coordinates, as the loose piece must stay put on the screen while the
  // picture slides below it.
  expect(g.node('bg/24')?.toWorld()).toEqual(before);
});

test('whoever asks takes one thing at a time: a wrong one costs the request, the shelf keeps all of them', async () => {
  const { g } = await openLevel(-23588);
  // Reads one kind of mark, tick or cross, for slot 1 and slot 2 in that order.
  const marks = (kind: string) => [1, 2].map((i) => g.node(`slot${i}/${kind}`)?.active);
  await g.drag('bg/10', 'lan_box');
  // Straight after the drop no tick is there yet, hence the pauses before the next one.
  expect(marks('tick')).toEqual([false, false]);
  await g.run(1);
  await g.drag('bg/10', 'lan_box');
  await g.run(1);
  await g.drag('bg/10', 'lan_box');
  await g.run(0.5);
  expect([marks('tick'), marks('cross')]).toEqual([
    [true, false],
    [false, true],
  ]);
  // After three offers the thing is still on its shelf.
  expect(g.node('bg/10')?.active).toBe(true);
});

test('pairs do not talk across each other: what one had still to say goes when the next is together', async () => {
  const { g, component, levels } = await openLevel(-22421);
  const { lines = {} } = (component as SceneLevel).texts ?? {};
  // The moves follow each other without a pause, so the next pair is together before the last one
  // has finished talking.
  for (const move of layPieces(12)) await g.move(move, () => levels.level);
  await g.run(12);
  // Translates the sounds played back into the names of their lines, in the order heard. Sounds
  // that belong to no line drop out.
  const said = g.host.sound.history.flatMap(({ name }) =>
    Object.keys(lines).filter((line) => lines[line]?.[1] === name),
  );
  // the answers '3b', '4b' and '9b' came too late
  expect(said).toEqual(['1', '1b', '7', '3', '9', '4', '8', '8b', 'won']);
});
