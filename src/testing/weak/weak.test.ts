/** What weakens levels is measured: each case makes a level weak in one way, and lets a good one pass. */
import { expect, test } from 'vitest';
import type { FindLevel } from '../../common/find/FindLevel.ts';
import { type FindOptions, findScene, spot } from '../../common/find/index.ts';
import type { SceneLevel } from '../../common/level/SceneLevel.ts';
import type { ReplyDuelLevel } from '../../common/word/ReplyDuelLevel.ts';
import { figure } from '../../engine/parts/prefabs.ts';
import { instantiate } from '../../engine/scene/prefab.ts';
import { levelOf } from '../../gameScript/screen/Game/LevelHost.ts';
import { openGame, openLevel } from '../play.ts';
import { blindTaps } from './blind.ts';
import { readableButtons } from './buttons.ts';
import { watchEnding } from './ending.ts';
import { peopleInLine } from './people.ts';

const SEARCH = -21870;
const DUEL = -24406;

test('a duel whose right replies are all the shortest is won without reading', async () => {
  const duel = (await openLevel(DUEL)).component as ReplyDuelLevel;
  // The last letter of a key marks the reply and the rest its round: only replies under a key
  // ending in "a" count as right.
  const rounds = (right: string) =>
    Array.from({ length: duel.totalNum }, (_, i) => [
      [`${i + 1}a`, right],
      [`${i + 1}b`, '他说他不来'],
      [`${i + 1}c`, '好的'],
    ]).flat();
  const played = (right: string) => {
    // The texts are read anew at each measurement, so one opened level serves both cases.
    if (duel.texts)
      duel.texts = { ...duel.texts, buttons: Object.fromEntries(rounds(right)) as Record<string, string> };
    return readableButtons(duel).map(({ text }) => text);
  };
  const all = duel.totalNum;
  expect(played('来')).toEqual([`the shortest reply is right in ${all} of ${all} rounds, and wins 10 of 10 times`]);
  // Four characters lie between the two of "c" and the five of "b", so neither length finds the
  // right reply. The other two ways score 0 for all three and take whichever was dealt first,
  // which wins too seldom to be reported.
  expect(played('他在路上')).toEqual([]);
});

test('a popup that comes late, or over the last words, is measured', async () => {
  const played = await openLevel(SEARCH);
  // Has to come before the tap and the spoken line, as it wraps `touch.push` and `speech.say` and
  // notices only later calls.
  const ending = watchEnding(played);
  const level = played.component as SceneLevel;
  await played.g.tap('3_touchShowNode');
  // The win is settled within a second of the tap, so the text below gets no second half about
  // when the level was decided.
  level.ending.expect('won');
  await played.g.run(9);
  // The line lasts 2.1 s and the popup comes after 1 s: 1.1 s are lacking, more than the 0.4 s
  // allowed. The wait is 9 + 1 = 10 s, above the patience of 6.
  level.speech.say('这句话还没有说完，下一关就来了');
  level.ending.win({ delay: 1 });
  await played.g.run(2);
  expect(ending().map(({ kind, text }) => [kind, text])).toEqual([
    ['late', 'the popup comes 10.0 s after the last move'],
    ['cut', 'the popup leaves 1.0 of 2.1 s for the last words'],
  ]);
});

test('three people stand on one line until one of them comes nearer', async () => {
  const { level, g } = await openLevel(SEARCH);
  const join = (name: string, x: number) => {
    const one = instantiate(figure(name, { source: 'f21870/yanLi' }));
    level.find('map')?.addChild(one);
    one.setPosition(x, level.find('yanLi')?.y ?? 0);
    return one;
  };
  join('second', -200);
  const third = join('third', 200);
  await g.run(0.1);
  expect(peopleInLine(level).map(({ text }) => text)).toEqual(['3 people stand within 0 units of height']);
  // One person 60 units off stretches the row beyond the 30 units that still pass as a line.
  third.y -= 60;
  expect(peopleInLine(level)).toEqual([]);
});

test('a search in which every find takes a plain tap is won blindly, while there is time', async () => {
  const texts = { title: '', task: '', tips: [], answer: '', lines: { won: ['严丽', '走'] as const } };
  const blind = async (clock: number, level: FindOptions = {}) => {
    const g = openGame();
    const root = instantiate(
      findScene({ id: SEARCH, level, texts, finds: { 1: spot(105, 105), 2: spot(315, 105), 3: spot(525, 105) } }),
    );
    g.game.stage.root.addChild(root);
    const component = levelOf(root) as FindLevel;
    await g.run(0.05);
    // No `LevelHost` opens this level, so the test makes this call itself before waiting for
    // `isReady`.
    component.shellReady();
    await g.until(() => component.isReady === true);
    return (await blindTaps({ g, component }, clock)).map(({ text }) => text);
  };
  expect((await blind(180)).join()).toMatch(/^taps on a grid find everything in \d+ of 180 s$/);
  // At 0.35 s a tap, 5 s end after about 15 places, before the grid has reached every find.
  expect(await blind(5)).toEqual([]);
  // Find 2 now hangs on an "up", which a touch that starts and ends in one place does not give.
  expect(await blind(180, { rules: [{ on: '2_touchShowNode', do: 'up', find: '2' }] })).toEqual([]);
});
