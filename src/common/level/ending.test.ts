/** How levels begin and end: the rhythm of a win, what is seen meanwhile, and taps that bring what comes next. */
import { expect, test } from 'vitest';
import type { Node } from '../../engine/scene/Node.ts';
import { levelFolders, solutionOf } from '../../testing/levels.ts';
import { openLevel } from '../../testing/play.ts';
import type { SceneLevel } from './SceneLevel.ts';

/** A level whose last move has just been made, and what is said from then on, with its seconds. */
async function solved(id: number) {
  const folder = levelFolders.find((one) => one.id === id);
  if (!folder) throw new Error(`no level ${id}`);
  const { g, levels, component } = await openLevel(id);
  const level = component as SceneLevel;
  const said: { text: string; until: number }[] = [];
  // The original method is bound before it is replaced, so the wrapper below can call it with the
  // right `this` and without calling itself.
  const say = level.speech.say.bind(level.speech);
  level.speech.say = (text, options) => {
    const seconds = say(text, options);
    // Kept as the moment on the stage's clock at which the line ends, so that tests can compare it
    // with `stage.time` later. The wrapper passes the seconds on, because callers may time their
    // next step by them.
    said.push({ text, until: g.game.stage.time + seconds });
    return seconds;
  };
  // The wrapper is in place before the moves are played, so lines said during those moves are
  // recorded as well.
  await g.play((await solutionOf(folder)).win, () => levels.level);
  const ended = () => g.events('winShown').length > 0;
  return { g, level, said, ended };
}

/**
 * The entry at index 1 of the `won` line, or an empty string for a level without one.
 */
const last = (level: SceneLevel): string => level.texts?.lines?.won?.[1] ?? '';
const tap = async (g: Awaited<ReturnType<typeof solved>>['g'], x = 0, y = 0) => {
  // Start and end go into separate runs of 0.02 seconds, so a whole tap costs about 0.04 seconds
  // of the stage's time.
  for (const phase of ['start', 'end'] as const) {
    g.game.stage.touch.push({ id: 99, phase, x, y });
    await g.run(0.02);
  }
};
/**
 * A missing node counts as unseen, and so does one that is active but fully faded out.
 */
const seen = (node: Node | undefined): boolean => Boolean(node?.activeInTree && node.opacity > 0);

test.each([
  ['a picture that was searched', -21886, 'answerLayoutNode', 'imgParentNode'],
  ['a board that was filled', -22783, 'scrollViewUI', 'imgParentNode'],
  ['a room that was furnished', -22991, 'nodeList', 'imgParentNode'],
  ['pages', -21842, 'list1', 'pageView'],
  ['a duel', -22912, 'progress1Frame', 'duelWindow'],
])('the last words are heard out over %s alone, which takes the whole window', async (_, id, tray, window) => {
  const { g, level, said, ended } = await solved(id);
  const isMarked = () => level.dgNode?.active === true;
  await g.until(() => said.at(-1)?.text === last(level), 20, 'the last words');
  // Everything before them was read.
  for (const line of said.slice(0, -1)) expect(line.until).toBeLessThanOrEqual(g.game.stage.time + 0.05);
  // Half a second for the tray to go and the window to take its room.
  await g.run(0.5);
  expect(seen(level.dict[tray])).toBe(false);
  // `y` is the lower edge of the box. The fallback of 0 fails the next check, so a window that is
  // missing cannot pass unnoticed.
  const { y } = level.dict[window]?.worldBox() ?? { y: 0 };
  expect(y).toBeLessThan(-460);
  expect(isMarked()).toBe(false);
  await g.until(isMarked, 10, 'the mark');
  // The mark has to wait for the end of the last line; 0.05 seconds are allowed for the length of
  // a frame.
  expect(g.game.stage.time).toBeGreaterThanOrEqual((said.at(-1)?.until ?? 0) - 0.05);
  await g.until(ended, 0.6, 'the popup');
});

test('taps bring the end at once, and all of it happens', async () => {
  const { g, level, said, ended } = await solved(-22269);
  const begin = g.game.stage.time;
  let taps = 0;
  // The limit of 8 ends the loop even if the popup never comes; `taps` is then 8 and the next
  // check fails.
  for (; !ended() && taps < 8; taps++) await tap(g);
  expect(taps).toBeLessThanOrEqual(5);
  expect(said.at(-1)?.text).toBe(last(level));
  expect(seen(level.dict.trainee)).toBe(true);
  // Hurrying must not report the win twice: each event comes exactly once.
  expect([g.events('won').length, g.events('winShown').length]).toEqual([1, 1]);
  // What flew by was the level's time, and nobody else's.
  expect(g.game.stage.time - begin).toBeGreaterThan(2);
});

test('openings and questions can be tapped through: the replies are there at once, and none is taken', async () => {
  const { g, component } = await openLevel(-22912);
  const level = component as SceneLevel;
  const replies = () => seen(level.dict.chooseLayer);
  let taps = 0;
  for (; !replies() && taps < 8; taps++) await tap(g, 0, 100);
  expect(taps).toBeLessThanOrEqual(3);
  // A tap right after the replies appear must not choose one, since it may have been meant for the
  // talk before. After 0.3 seconds the same tap counts and closes the layer.
  await g.tap('chooseLayer/choose');
  expect(replies()).toBe(true);
  await g.run(0.3);
  await g.tap('chooseLayer/choose');
  expect(replies()).toBe(false);
});

test('a tap that is meant for the game hurries nothing', async () => {
  const { g, component } = await openLevel(-21886);
  const level = component as SceneLevel;
  await g.until(() => level.phase.isOpen, 20, 'the first move');
  const before = g.game.stage.time;
  await g.tap('1_touchShowNode');
  await tap(g, 0, 300);
  // The tap alone takes about 0.04 seconds, so a larger jump of the clock would mean that the talk
  // had been skipped.
  expect(g.game.stage.time - before).toBeLessThan(0.3);
  // The line that the move brought is still being said, with more than a second to go.
  expect(level.speech.left).toBeGreaterThan(1);
});

test('what is said before the first move leaves the task in its place', async () => {
  const { g, component } = await openLevel(-21886);
  const level = component as SceneLevel;
  level.say('won');
  // Before the first move a spoken line sends `false` and the task stays below 430; after the move
  // the event is `true` and the task stands at 508.
  expect(g.events('speech').at(-1)).toEqual([false]);
  expect(level.dict.msg?.y).toBeLessThan(430);
  await g.tap('1_touchShowNode');
  await g.run(0.1);
  expect(g.events('speech').at(-1)).toEqual([true]);
  expect(level.dict.msg?.y).toBe(508);
});

test('where the picture fills the screen, the task leaves it, in whose bubble ever the last words stand', async () => {
  const { g, ended } = await solved(-22139);
  await g.until(ended, 20);
  expect(g.events('speech').at(-1)).toEqual([true]);
});
