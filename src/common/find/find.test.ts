/** What a search does with its finds: they fly into their places, change the picture, and everything else says why it is none. */
import { expect, test } from 'vitest';
import { Label } from '../../engine/parts/Label.ts';
import { instantiate, sprite } from '../../engine/scene/prefab.ts';
import { levelOf } from '../../gameScript/screen/Game/LevelHost.ts';
import { openGame } from '../../testing/play.ts';
import type { FindLevel } from './FindLevel.ts';
import { closeUp, type FindOptions, findScene, hide, looksInto, pause, remark, show, spot } from './index.ts';

/**
 * An inactive box starts hidden and needs a `show` step. What follows `=` is the node's name, so
 * `common/card=sun` is tapped as `sun`.
 */
const box = (name: string, x: number, y: number, active = true) =>
  sprite(name, { at: spot(x, y), size: [90, 90], picture: 'common/card', active });

/** A room with three things to find, a sun that is innocent, and an angler who holds the first thing. */
async function openRoom(options: FindOptions) {
  const g = openGame();
  // Only find 1 has a name in the texts, so a place that reads 杯子 can hold no other find. All
  // three finds are bare places without a size.
  const room = findScene({
    id: -21870,
    level: options,
    texts: {
      title: '',
      task: '',
      tips: [],
      answer: '',
      names: { 1: '杯子' },
      lines: {
        sun: ['严丽', '我每天都来'],
        'rug@angler': ['严丽', '他不冷'],
        1: ['严丽', '杯子'],
        won: ['严丽', '走'],
      },
    },
    scenery: [box('angler', 400, 300), box('wet', 700, 300, false), box('torn', 500, 200, false)],
    innocent: [box('common/card=sun', 600, 200)],
    things: { rug: { at: spot(250, 500), size: [90, 90], picture: 'common/card' } },
    finds: { 1: spot(400, 500), 2: spot(550, 500), 3: spot(700, 500) },
    above: [closeUp('near', box('common/card=letter', 300, 300, false), box('common/card=stamp', 700, 300, false))],
  });
  const root = instantiate(room);
  g.game.stage.root.addChild(root);
  const level = levelOf(root) as FindLevel;
  await g.run(0.05);
  level.shellReady();
  // A touch area without a size takes that of its thing when the level begins, so the tests tap
  // only after this wait.
  await g.until(() => level.isReady === true);
  await g.run(0.1);
  // A hidden parent counts too, so a part of a close-up is seen only while the close-up is open.
  // An unknown name gives undefined, which does not pass for false.
  const isSeen = (name: string) => level.find(name)?.activeInTree;
  // This is the first place in the row, filled by whichever find comes first and not by find 1 as
  // such.
  const [place] = level.dict.answerLayoutNode?.children ?? [];
  // Gives false while the label is inactive, undefined when it is missing, and its text once it is
  // active.
  const shown = (name: string) => place?.find(name)?.active && place.find(name)?.get(Label)?.text;
  return { g, level, isSeen, shown };
}

test('what is taken leaves the picture and shows its name and price in its place; all else stays', async () => {
  const { g, level, isSeen, shown } = await openRoom({
    takes: [1],
    price: { caption: '还欠', from: 90, prices: { 1: 60, 2: 30 }, spare: 1 },
  });
  await g.tap('1_touchShowNode');
  // Straight after the tap nothing is counted yet; the price comes off when the find has reached
  // its place: 90 - 60 = 30.
  expect([shown('lbl_name'), level._curRentCount]).toEqual([false, 90]);
  await g.run(1.2);
  expect([shown('lbl_name'), shown('lbl_price'), level._curRentCount]).toEqual(['杯子', '60', 30]);
  // Find 3 is not among `takes`, so it is found and yet its picture stays.
  await g.tap('3_touchShowNode');
  await g.run(1.2);
  expect([isSeen('thing1'), isSeen('thing2'), isSeen('thing3')]).toEqual([false, true, true]);
});

test('a bad gift puts its price on, a late one counts after its steps, and all good ones win all the same', async () => {
  const { g, level, shown } = await openRoom({
    price: { caption: '气', from: 50, prices: { 1: 20, 2: 30, 3: -10 }, spare: 1 },
    rules: [{ on: '2_touchShowNode', late: true, find: '2', runs: [pause(2)] }],
  });
  await g.tap('3_touchShowNode');
  await g.run(1.2);
  // A negative price is subtracted like the others: 50 - (-10) = 60.
  expect([shown('lbl_price'), level._curRentCount]).toEqual(['-10', 60]);
  await g.tap('2_touchShowNode');
  await g.run(1.5);
  // The rule is `late`, so its pause of 2 seconds runs before the find counts. After 1.5 seconds
  // the phase is still closed and the sum still 60; later it is 60 - 30 = 30.
  expect([level.phase.isOpen, level._curRentCount]).toEqual([false, 60]);
  await g.run(2);
  expect([level.phase.isOpen, level._curRentCount]).toEqual([true, 30]);
  // The last good gift leaves 30 - 20 = 10 on the counter, and the level is won although the sum
  // never reaches zero.
  await g.tap('1_touchShowNode');
  await g.run(8);
  expect([g.events('won').length, g.events('lost').length]).toEqual([1, 0]);
});

test('what is innocent says so, to a finger as to what is dropped on it; only the finger loses time', async () => {
  const { g, level } = await openRoom({ rules: [{ on: 'rug', do: 'drop', onto: 'angler' }] });
  // A spoken line is recorded under its own words, and the history keeps growing, so each check
  // expects the running total.
  const said = () => g.host.sound.history.filter(({ name }) => name === '我每天都来').length;
  await g.tap('sun');
  expect([said(), level._curTime]).toEqual([1, 5]);
  await g.drag('rug', 'sun');
  expect([said(), level._curTime]).toEqual([2, 5]);
});

test('a thing dropped on a wrong one is answered by the line of both, whichever was carried, and a tap there is not', async () => {
  // Each of the two can be dropped, but its right target is a find, so putting one on the other is
  // wrong in both directions. The texts hold the pair only as `rug@angler`.
  const { g } = await openRoom({
    rules: [
      { on: 'rug', do: 'drop', onto: '2_touchShowNode', find: '2' },
      { on: 'angler', do: 'drop', onto: '3_touchShowNode' },
    ],
  });
  const said = () => g.host.sound.history.filter(({ name }) => name === '他不冷').length;
  await g.tap('angler');
  expect(said()).toBe(0);
  await g.drag('rug', 'angler');
  expect(said()).toBe(1);
  await g.run(0.3);
  await g.drag('angler', 'rug');
  expect(said()).toBe(2);
});

test('whoever holds a thing counts for it, finds change the picture alone and together, and the end waits for that', async () => {
  // A tap on the angler counts as find 1 and so runs its `does`. The key `1+3` runs once both are
  // found.
  const { g, isSeen } = await openRoom({
    also: { angler: 1 },
    does: { 1: [show('wet')], '1+3': [hide('wet'), pause(9), show('torn')] },
  });
  await g.tap('angler');
  expect(isSeen('wet')).toBe(true);
  await g.tap('3_touchShowNode');
  expect(isSeen('wet')).toBe(false);
  await g.tap('2_touchShowNode');
  // All three are found by now, but the pause of 9 seconds that began with find 3 is still
  // running, so after 8 seconds there is neither a win nor `torn`.
  await g.run(8);
  expect([g.events('won').length, isSeen('torn')]).toEqual([0, false]);
  await g.run(8);
  expect([g.events('won').length, isSeen('torn')]).toEqual([1, true]);
});

test('two finds share one close-up: a tap beside puts it away, the next one opens alone, and is found in it', async () => {
  const { g, isSeen } = await openRoom({
    rules: [...looksInto(1, 'near', 'letter'), ...looksInto(2, 'near', 'stamp')],
  });
  const seen = () => ['near', 'letter', 'stamp'].filter(isSeen);
  await g.tap('1_touchShowNode');
  await g.run(0.5);
  expect(seen()).toEqual(['near', 'letter']);
  await g.tap('near');
  await g.run(0.5);
  expect(seen()).toEqual([]);
  await g.tap('2_touchShowNode');
  await g.run(0.5);
  // The letter must have been hidden itself when the close-up was put away, or it would come back
  // here together with the stamp.
  expect(seen()).toEqual(['near', 'stamp']);
  await g.tap('stamp');
  // The close-up stays for 0.8 seconds after the find before it is hidden, so the check has to
  // come later than that.
  await g.run(3);
  expect(seen()).toEqual([]);
  await g.tap('2_touchShowNode');
  await g.run(0.5);
  // Found, it does not open again.
  expect(seen()).toEqual([]);
});

test('the riddle for the first of the turns stands until that one is found', async () => {
  const { g } = await openRoom({ opening: [remark('sun')], turns: [1, 3] });
  const stands = () => {
    let isSeen = false;
    // Searches the whole stage for the words, wherever they are written. A label may keep its text
    // while hidden, so only one that is active in the tree counts.
    g.game.stage.root.walk((node) => {
      if (node.get(Label)?.text === '我每天都来') isSeen ||= node.activeInTree;
    });
    return isSeen;
  };
  await g.run(12);
  expect(stands()).toBe(true);
  await g.tap('1_touchShowNode');
  await g.run(12);
  expect(stands()).toBe(false);
});

test('finds with turns wait for the one before them, which does not give itself away', async () => {
  const { g, level, shown } = await openRoom({ turns: [3, 1] });
  await g.tap('1_touchShowNode');
  // Looks early, while a shake of thing 3 would still be under way; an angle of 0 means the tap
  // out of turn has not pointed to it.
  await g.run(0.07);
  expect(level.find('thing3')?.angle).toBe(0);
  await g.run(1.2);
  expect(shown('lbl_name')).toBeFalsy();
  await g.tap('3_touchShowNode');
  await g.tap('1_touchShowNode');
  await g.run(1.5);
  // Find 3 took the first place, so find 1 is in the second. Its earlier tap was not kept and had
  // to be made again.
  expect(level.dict.answerLayoutNode?.children[1]?.find('lbl_name')?.get(Label)?.text).toBe('杯子');
});
