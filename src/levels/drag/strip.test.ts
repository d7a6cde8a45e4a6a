/** Strips whose pieces change places, share a place, are worn, or are placed after notes. */
import { expect, test } from 'vitest';
import { pullPiece } from '../../common/drag/stripSolution.ts';
import { tap } from '../../common/level/moves.ts';
import type { SceneLevel } from '../../common/level/SceneLevel.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import { openLevel } from '../../testing/play.ts';

/**
 * Opens a level under the shell and adds the questions that these tests share. `isShown` asks
 * whether a node is active, `isLeft` whether a strip cell still exists: a piece that has been used
 * up takes its cell with it, a refused one does not.
 */
async function open(id: number) {
  const { g, component, levels } = await openLevel(id);
  const level = component as SceneLevel;
  const isShown = (path: string) => level.find(path)?.active === true;
  const isLeft = (cell: string) => level.find(cell)?.isValid === true;
  // Without further words a piece goes to the spot of its own number in `bg`; the other arguments
  // send it elsewhere. The pause lets it settle before anything is asked.
  const pull = async (piece: string, spots = 'bg', spot = piece) => {
    await g.move(pullPiece(piece, spots, spot), () => levels.level);
    await g.run(0.4);
  };
  return { g, levels, level, isLeft, isShown, pull };
}

test('two words may change places: each gap shows the word that lies in it, and both are used up', async () => {
  const { g, isLeft, isShown, pull } = await open(-23042);
  await pull('1');
  // Word 10 goes into gap 11, and it is the gap that lights up, not the word's own number. The
  // other way round follows below.
  await pull('10', 'bg', '11');
  expect([isShown('bg/10'), isShown('bg/11')]).toEqual([false, true]);
  await pull('11', 'bg', '10');
  expect([isShown('bg/10'), isLeft('cell10'), isLeft('cell11')]).toEqual([true, false, false]);
  // Neither of the two crossed words may count as a miss.
  expect(g.events('lost')).toEqual([]);
});

test('a piece brings about what the level has planned for it, and a refused one nothing', async () => {
  const { level, pull } = await open(-22219);
  const size = () => level.find('bg/18')?.scaleX;
  // Piece 1 is refused at 2, so picture 18 keeps its size of 1; in its own place the same piece
  // makes it grow.
  await pull('1', 'bg', '2');
  expect(size()).toBe(1);
  await pull('1');
  expect(size()).toBeGreaterThan(1);
});

test('wrong places are answered by one line after the other', async () => {
  const { g, level, pull } = await open(-23471);
  // The second entry of a line is the name of its sound, by which it can be found in what was
  // played.
  const refusals = ['no1', 'no2', 'no3'].map((name) => level.texts?.lines?.[name]?.[1]);
  const spoken = () => g.host.sound.history.filter(({ name }) => refusals.includes(name)).map(({ name }) => name);
  // Four misses for three lines: the fourth has to begin again with the first.
  for (let i = 0; i < 4; i++) await pull('1', 'bg', '2');
  expect(spoken()).toEqual([...refusals, refusals[0]]);
});

test('a boat takes nobody where it would lean too far, until somebody sits on the other side', async () => {
  const { isShown, pull } = await open(-23471);
  await pull('1');
  // With 1 on board, 2 is refused. Once 3 has sat down, the same pull succeeds, so a refusal must
  // not use the piece up.
  await pull('2');
  expect([isShown('bg/1'), isShown('bg/2')]).toEqual([true, false]);
  await pull('3');
  await pull('2');
  expect([isShown('bg/3'), isShown('bg/2')]).toEqual([true, true]);
});

test('a place takes all its pieces and no others; whatever is refused goes home', async () => {
  const { isLeft, isShown, pull } = await open(-22506);
  await pull('9', 'areaLayer', '3');
  await pull('10', 'areaLayer', '3');
  // The seats fill from the first on, whichever of the three pieces comes; the third stays free
  // for the one still missing.
  expect([isShown('bg/3/seat1'), isShown('bg/3/seat2'), isShown('bg/3/seat3')]).toEqual([true, true, false]);
  await pull('4', 'areaLayer', '3');
  // Piece 4 does not belong here although a seat is free, and its cell is still in the strip.
  expect([isShown('bg/3/seat3'), isLeft('cell4')]).toEqual([false, true]);
});

test('who sits in a wrong place has an excuse, and goes to the strip when the right one comes', async () => {
  const { g, level, levels, pull, isShown } = await open(-22911);
  // Looks through the whole history, so it tells that a line was spoken at some time, not when.
  const heard = (line: string) => g.host.sound.history.some(({ name }) => name === level.texts?.lines?.[line]?.[1]);
  // While he sits in the wrong place, his cell in the strip is hidden; the two are never shown
  // together in this test.
  expect([isShown('sits30'), isShown('cell30')]).toEqual([true, false]);
  await g.move(tap('sits30'), () => levels.level);
  await pull('20', 'areaLayer', '2');
  // Neither the tap nor piece 20 moves him: both are answered with words alone.
  expect([heard('sits30'), heard('20@2'), isShown('cell30')]).toEqual([true, true, false]);
  // Piece 27 belongs where he sits. It sends him off, and his cell appears in the strip.
  await pull('27', 'areaLayer', '1');
  await g.run(1);
  expect([isShown('sits30'), isShown('cell30')]).toEqual([false, true]);
  // Nobody takes him home but the player.
  await pull('17', 'areaLayer', '11');
  await g.run(3);
  // Piece 17 sits down at 11, where he belongs too. Three seconds later his seat there must still
  // be empty.
  expect(isShown('bg/11/seat2')).toBe(false);
  await pull('30', 'areaLayer', '11');
  expect(isShown('bg/11/seat2')).toBe(true);
});

test('whoever takes a seat is seen there, also when a place bears the same number', async () => {
  const { level, pull } = await open(-23152);
  const pictureOf = (path: string) => level.find(path)?.getBelow(Sprite)?.picture;
  // Noted while the piece is still in the strip, as its cell may be gone after the pull.
  const own = pictureOf('cell2/piece');
  await pull('3', 'areaLayer', '1');
  // Piece 12 sits in place 2 before piece 2 goes to place 7. A level that looked for the picture
  // under the number 2 could now find the wrong one.
  await pull('12', 'areaLayer', '2');
  await pull('2', 'areaLayer', '7');
  // Without this, two missing pictures would count as equal and the test would pass on nothing.
  expect(own).toBeDefined();
  expect(pictureOf('bg/7/seat1')).toBe(own);
});

test('two who change places are seen there as themselves', async () => {
  const { level, pull } = await open(-23471);
  const pictureOf = (spot: string) => level.find(`bg/${spot}/photo`)?.getBelow(Sprite)?.picture;
  // Both pictures are read before the change, when each place still has the one of its own number.
  // Afterwards they have to be found crosswise.
  const [one, other] = [pictureOf('1'), pictureOf('11')];
  await pull('1', 'bg', '11');
  await pull('11', 'bg', '1');
  expect(one).toBeDefined();
  expect([pictureOf('11'), pictureOf('1')]).toEqual([one, other]);
});

test('three misses lose; a note that comes true gives the hearts back', async () => {
  const { g, isShown, pull } = await open(-24009);
  // Counts the hearts whose full picture is still active.
  const whole = () => [1, 2, 3].filter((heart) => isShown(`loveValueRoot/${heart}/love1`)).length;
  await pull('1', 'bg', '6');
  await pull('1', 'bg', '6');
  // Two misses leave one heart of three. The right place then brings back both, not just one.
  expect(whole()).toBe(1);
  await pull('1');
  expect(whole()).toBe(3);
  // Three misses in a row from full hearts. Had the earlier two still counted, the level would
  // have been lost sooner.
  for (let i = 0; i < 3; i++) await pull('4', 'bg', '6');
  await g.run(6);
  expect([whole(), g.events('lost').length, g.events('won').length]).toEqual([0, 1, 0]);
});

test('what is innocent says so, to a tap as to whoever is put there, and does not refuse him besides', async () => {
  const { g, level, pull, isLeft } = await open(-23126);
  const said = () =>
    g.host.sound.history.map(({ name }) => name).filter((name) => name === level.texts?.lines?.ladder?.[1]);
  await g.tap('ladder');
  expect(said()).toHaveLength(1);
  // Lets the first answer come to its end before the second is asked for.
  await g.run(4);
  const board = level.find('bg')?.parent;
  // The ladder lies beside `bg` and not in it, so the piece is sent to a spot below their common
  // parent.
  await pull('1', board?.key ?? '', 'ladder');
  // The ladder has spoken twice in all, and piece 1 was not used up by being put there.
  expect([said().length, isLeft('cell1')]).toEqual([2, true]);
});

test('two fingers bring the faces of a chart nearer', async () => {
  const { g, level } = await open(-24009);
  const map = level.find('map');
  // The fingers are laid out around a seat, which is certain to lie on the chart.
  const at = level.find('seat')?.toWorld() ?? { x: 0, y: 0 };
  const finger = (id: number, phase: 'start' | 'move' | 'end', x: number) =>
    g.game.stage.touch.push({ id, phase, x: at.x + x, y: at.y });
  finger(1, 'start', -60);
  finger(2, 'start', 60);
  await g.run(0.05);
  finger(2, 'move', 120);
  await g.run(0.05);
  // The fingers start 120 apart and end 180 apart, a ratio of 1.5. The test asks for more than 1.2
  // and so leaves some room.
  expect(map?.scaleX).toBeGreaterThan(1.2);
});

test('what follows the last person follows once, also when two notes come true at once', async () => {
  const { g, level, pull } = await open(-23294);
  const farewell = level.texts?.lines?.won?.[1];
  // Pieces 1 to 14 go to their own spots one after the other; the tap on the coat comes last.
  for (let i = 1; i <= 14; i++) await pull(String(i));
  await g.tap('coat');
  await g.run(12);
  // Two notes that came true together could each set off the ending, so the farewell and the win
  // are counted and not just looked for.
  expect(g.host.sound.history.filter(({ name }) => name === farewell)).toHaveLength(1);
  expect(g.events('won')).toHaveLength(1);
});

test.each([
  ['8', '11'],
  ['11', '8'],
])('hat and glasses are one look, whichever comes first: %s, %s', async (first, second) => {
  const { isShown, pull } = await open(-23590);
  // Three layers stand for two pieces: 8 is piece 8 alone, 12 is piece 11 alone, and 11 is both
  // together.
  const seen = () => ['8', '11', '12'].filter((layer) => isShown(`bg/${layer}`));
  const partOf = (piece: string) => (piece === '8' ? 'faceNow' : 'hairNow');
  // No hat before what is pulled over the head.
  await pull('11', 'areaLayer', 'hairNow');
  expect(seen()).toEqual([]);
  // Piece 3 is what the hat has to wait for. Before it, the same pull to the hair showed nothing.
  await pull('3', 'areaLayer', 'chestNow');
  // Not on the chest.
  await pull(first, 'areaLayer', 'chestNow');
  expect(seen()).toEqual([]);
  await pull(first, 'areaLayer', partOf(first));
  // With 11 first, layer 12 is seen; once 8 follows, it gives way to layer 11. With 8 first, layer
  // 8 gives way in the same manner.
  expect(seen()).toEqual([first === '8' ? '8' : '12']);
  await pull(second, 'areaLayer', partOf(second));
  expect(seen()).toEqual(['11']);
});

test('what comes first: a crown waits for the shoes, says why, and costs nothing', async () => {
  const { g, level, isShown, pull } = await open(-23591);
  const said = (line: string) =>
    g.host.sound.history.filter(({ name }) => name === level.texts?.lines?.[line]?.[1]).length;
  for (const [piece, part] of [
    ['15', 'body'],
    ['1', 'face'],
    ['12', 'hair'],
    ['7', 'hair'],
  ] as const)
    await pull(piece, 'areaLayer', part);
  // Piece 12 is accepted on the hair and 7 is not: it waits for 17 and has said so once.
  expect([isShown('bg/12'), isShown('bg/7'), said('?17')]).toEqual([true, false, 1]);
  await pull('17', 'areaLayer', 'feet');
  await pull('7', 'areaLayer', 'hair');
  // The same pull now succeeds, and the count stays at one, so the reason is not given again when
  // nothing is in the way.
  expect([isShown('bg/7'), said('?17')]).toEqual([true, 1]);
});

test('whoever waits for everybody else has one line for all of them', async () => {
  const { g, level, isShown, pull } = await open(-22296);
  await pull('58');
  // One of the others is in place by the second try. The line is the same as before, and 58 is
  // still refused.
  await pull('11');
  await pull('58');
  const line = level.texts?.lines?.['58?']?.[1];
  expect(g.host.sound.history.filter(({ name }) => name === line)).toHaveLength(2);
  expect([isShown('bg/11'), isShown('bg/58')]).toEqual([true, false]);
});

test('a team is washed when all five are there, and not before', async () => {
  const { level, isShown, pull } = await open(-22783);
  const pictureOf = (path: string) => level.find(path)?.getBelow(Sprite)?.picture;
  const seats = [1, 2, 3, 4, 5].map((seat) => `bg/${seat}`);
  // Two of them have to be driven out of other teams first.
  for (const piece of ['51', '42']) await pull(piece);
  // Nobody cooks before the fire is there.
  await pull('3');
  // Team mates may stand in for each other.
  await pull('4', 'bg', '2');
  await pull('2', 'bg', '4');
  await pull('1');
  // Taken with four of five in place, just before the last one comes, so the change below can be
  // due to nothing but the full team.
  const muddy = pictureOf('bg/1/photo');
  await pull('5');
  expect(seats.every(isShown)).toBe(true);
  expect(pictureOf('bg/1/photo')).not.toBe(muddy);
  // Five different pictures on five seats: 2 and 4, who sit in each other's place, must not turn
  // into the same person when they are washed.
  expect(new Set(seats.map((seat) => pictureOf(`${seat}/photo`))).size).toBe(5);
});
