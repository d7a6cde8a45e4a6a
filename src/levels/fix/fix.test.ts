/** What the photo's solution cannot show: pulled pins, things on their way home, traps. */
import { expect, test } from 'vitest';
import type { LevelTexts } from '../../common/contract.ts';
import { bump, type FixSceneLevel, photoScene, sprite } from '../../common/fix/index.ts';
import { inTurn, pull, swipe } from '../../common/level/moves.ts';
import { Label } from '../../engine/parts/Label.ts';
import { instantiate } from '../../engine/scene/prefab.ts';
import { Res } from '../../framework/services.ts';
import { openGame, openLevel } from '../../testing/play.ts';

/**
 * Runs the stage for 2.5 seconds before a test gets hold of it. The cast to `FixSceneLevel` is not
 * checked, so the number has to be that of a photo level.
 */
async function openPhoto(stage = -22138) {
  const { g, component } = await openLevel(stage);
  await g.run(2.5);
  return { g, photo: component as FixSceneLevel };
}

test('what is dropped in the wrong place goes home, and nothing else can be touched meanwhile', async () => {
  const { g, photo } = await openPhoto();
  const home = g.find('riband')?.x ?? 0;
  await g.drag('riband', 'lotus');
  await g.run(0.2);
  // Only 0.2 seconds after the drop the riband is still travelling, so this tap must score
  // nothing. The same tap brings 20 once the riband is home, which shows that the wait, not the
  // target, was the reason.
  await g.tap('snake_forehead');
  expect(photo.curScore).toBe(0);
  await g.run(0.6);
  expect(g.find('riband')?.x).toBeCloseTo(home);
  await g.tap('snake_forehead');
  expect(photo.curScore).toBe(20);
});

test('where people are patient, only the thing itself is out of reach on its way home', async () => {
  const { g } = await openPhoto(-22364);
  await g.drag('movebbt', 'moneyBox');
  await g.run(0.1);
  // This second drag begins while `movebbt` is still going home and must change nothing. The tap
  // on `yxBox` right after it does count, which shows in `notes` being hidden.
  await g.drag('movebbt', 'child');
  expect(g.find('movebbt')?.visible).toBe(true);
  await g.tap('yxBox');
  await g.run(0.4);
  expect(g.find('notes')?.visible).toBe(false);
});

test('the hairpin is pulled out to the left, carried in the same go, and sits in the hair again', async () => {
  const { g, photo } = await openPhoto();
  await g.drag('rabbit', 'lotus');
  await g.run(4);
  // A plain drag does not pull the pin out, so the score stays at the 20 it had from the rabbit.
  await g.drag('snake_goldhairpin', 'rabbit_fur_box');
  expect(photo.curScore).toBe(20);
  const pin = photo.dict.snake_goldhairpin;
  const fur = photo.dict.rabbit_fur_box;
  const people = photo.dict.people;
  if (!pin || !fur || !people) throw new Error('somebody has lost something');
  // The path below is given in the coordinates of `people`, so each position goes through world
  // coordinates into that node's own.
  const place = (node: typeof pin): [number, number] => {
    const { x, y } = people.toLocal(node.toWorld());
    return [x, y];
  };
  // Read before the pin is touched: it is both the start of the path and the place to compare with
  // at the end.
  const [x, y] = place(pin);
  // One gesture with two legs: 40 to the left to free the pin, then on to the fur without letting
  // go.
  await g.play([{ do: 'path', on: 'people', through: [[x, y], [x - 40, y], place(fur)], seconds: 0.6 }]);
  expect(fur.active).toBe(false);
  expect(photo.curScore).toBe(30);
  await g.run(1);
  expect(place(pin)[0]).toBeCloseTo(x);
});

test('a trap pleases by ten points and never wins; all are cross after its line', async () => {
  const { g, photo } = await openPhoto();
  // Ten short of the full 120, so the trap's ten points fill the bar. If points alone decided,
  // this would be a win.
  photo.curScore = 110;
  await g.drag('powderCase', 'fox_face');
  expect(g.find('labProgress')?.text).toBe('120/120');
  expect(g.find('fox_anger')?.visible).toBe(false);
  // The anger is hidden right after the drop and has to be there 2.5 seconds later, when the line
  // is over.
  await g.run(2.5);
  expect(g.find('fox_anger')?.visible).toBe(true);
  await g.run(3);
  expect([g.events('won').length, g.events('lost').length]).toEqual([0, 1]);
});

test('without the shell the photo has a countdown of its own', async () => {
  const g = openGame();
  const prefab = Res.load('kelta_vok/prefab/level/kelta_vok_level-22138');
  await g.run(0.1);
  const level = instantiate(await prefab);
  g.game.stage.root.addChild(level);
  const photo = level.components[0] as FixSceneLevel;
  // This test puts the level on the stage itself instead of using `openLevel`, so it also has to
  // give the signal to start.
  photo.shellReady();
  await g.until(() => g.find('lblTime')?.text === '时间:119');
  // The label has just reached 119, so another 119 seconds use up the countdown. The losing line
  // is shown first, and the `lost` event is looked for only after six more seconds.
  await g.run(119);
  expect(g.find('msg')?.text).toBe(photo.texts?.lines?.lost?.[1]);
  await g.run(6);
  expect(g.events('lost')).toHaveLength(1);
});

test('nothing can be touched while a line stands, and the points come after it', async () => {
  const { g, photo } = await openPhoto(-19289);
  await g.play(inTurn(pull('wrench', 'vent', 'scrollView')), () => photo.node);
  // Dropped while the wrench's line still stands: after half a second there are no points and the
  // rose is still to be seen. The 10 that arrive later belong to the wrench, and only the second
  // drag of the rose makes it 20.
  await g.drag('rose', 'ledge');
  await g.run(0.5);
  expect([photo.curScore, g.find('rose')?.visible]).toEqual([0, true]);
  await g.run(3);
  expect(photo.curScore).toBe(10);
  await g.drag('rose', 'ledge');
  await g.run(3.5);
  expect([photo.curScore, g.find('rose')?.visible]).toEqual([20, false]);
});

test('tools stay in their list; what they do depends on what is seen, and pleases once', async () => {
  const { g, photo } = await openPhoto(-19289);
  // Waits until the phase is open again, because a tool used while somebody speaks would be
  // ignored.
  const use = async (tool: string, onto: string) => {
    await g.play(inTurn(pull(tool, onto, 'scrollView')), () => photo.node);
    await g.until(() => photo.phase.isOpen);
  };
  // Gives the visible signs in a fixed order, so that the comparisons below can be exact.
  const warnings = () => ['hot', 'cold'].filter((name) => g.find(name)?.visible);
  await use('match', 'oven');
  expect([photo.curScore, warnings()]).toEqual([10, ['hot']]);
  // The bucket takes the `hot` sign away but earns nothing: the score stays at 10.
  await use('bucket', 'oven');
  expect([photo.curScore, warnings()]).toEqual([10, []]);
  await g.tap('tapOff');
  await g.until(() => photo.phase.isOpen);
  expect([photo.curScore, warnings()]).toEqual([20, ['cold']]);
  await use('match', 'oven');
  // There is still a draught.
  expect([photo.curScore, warnings()]).toEqual([20, ['cold']]);
  // The plank ends the `cold` that the match could not, and brings the third ten.
  await use('plank', 'hole');
  expect([photo.curScore, warnings()]).toEqual([30, []]);
  // Twelve quiet seconds with no sign left must not lose the level.
  await g.run(12);
  expect(g.events('lost')).toHaveLength(0);
});

test('a tip circles the tool that it speaks of, until that has been used', async () => {
  const { g, photo } = await openPhoto(-22096);
  await g.until(() => photo.phase.isOpen);
  // A function and not a value, since the tip helper moves on as things are used.
  const next = () => photo.tipHelper?.next;
  // The order inside the array matters: asking for the tip comes first, and only then is it read
  // which thing the tip points at.
  expect([photo.func_getTips(), next()]).toEqual([photo.texts?.tips[0]?.tips, photo.dict.move_1]);
  expect(g.find('green')?.visible).toBe(true);
  await g.drag('move_1', 'item_head');
  await g.run(0.5);
  expect(next()).toBe(photo.dict.move_2);
  // The helper already points at `move_2`, yet no circle may be lit until a tip is asked for
  // again.
  expect(photo.tipHelper?.greens.some(({ node }) => node.active)).toBe(false);
});

test('gestures of one repair go in any order; the last of them speaks and pleases', async () => {
  const { g, photo } = await openPhoto(-21975);
  await g.drag('cake', 'gown');
  await g.run(1);
  // Half of the repair is silent: neither points nor a bubble after the cake alone. The sweets
  // bring the bubble within half a second, and the ten points follow when the line is over.
  expect([photo.curScore, g.find('伴娘:woman说')?.visible]).toEqual([0, false]);
  await g.drag('sweets', 'gown');
  await g.run(0.5);
  expect(g.find('伴娘:woman说')?.visible).toBe(true);
  await g.run(3);
  expect(photo.curScore).toBe(10);
});

test('a judge names the first thing that is missing, and the level is lost', async () => {
  const { g, photo } = await openPhoto(-21975);
  const lines = photo.texts?.lines;
  await g.play([swipe('month', -90, 0)], () => photo.node);
  await g.run(4);
  await g.tap('item_12');
  await g.run(0.5);
  await g.tap('touch_5');
  await g.run(4);
  expect(photo.curScore).toBe(20);
  // Calls for the verdict with only 20 points. The line has to be `lost7`, the one for the first
  // thing missing, and the loss comes after it has been spoken.
  await g.tap('touch1');
  await g.until(() => g.find('老板娘:woman说')?.visible === true);
  expect(g.find('老板娘:woman说/text')?.text).toBe(lines?.lost7?.[1]);
  await g.run(6);
  expect([g.events('won').length, g.events('lost').length]).toEqual([0, 1]);
});

test('ten things put away are enough for the judge, whichever is left', async () => {
  const { g, photo } = await openPhoto(-21975);
  // Set by hand, so that no particular thing counts as put away and the verdict can rest on the
  // number alone.
  photo.curScore = 100;
  await g.tap('touch1');
  await g.run(12);
  expect([g.events('won').length, g.events('lost').length]).toEqual([1, 0]);
});

test('the seconds of a repair begin with the first touch and stand while somebody speaks', async () => {
  const { g } = await openPhoto(-24287);
  // Half a minute without a touch, three times the ten seconds allowed, and the label has not
  // moved.
  await g.run(30);
  expect(g.find('labProgress')?.text).toBe('10秒');
  await g.drag('move1', 'area1');
  await g.run(1.5);
  expect(g.find('labProgress')?.text).toBe('10秒');
  // Long enough for the rest of the line and for all ten seconds after it.
  await g.run(20);
  expect(g.events('lost')).toHaveLength(1);
});

test('a clock that is part of the rules waits for no words, and neither has the player to', async () => {
  const { g, photo } = await openPhoto(-22038);
  await g.until(() => photo.resultTime < 120);
  const left = photo.resultTime;
  await g.drag('cd8', 'tree');
  // Follows at once, with no pause for a line to end; both drops must have counted by the next
  // check.
  await g.drag('cd9', 'toilet');
  expect(photo.curScore).toBe(20);
  await g.run(3);
  // Three seconds of play have to take at least three from the clock, whatever is being said
  // meanwhile.
  expect(photo.resultTime).toBeLessThanOrEqual(left - 3);
});

test('a clock that is part of the rules stands once everything is hidden', async () => {
  const { g, photo } = await openPhoto(-22038);
  photo.curScore = 90;
  await g.until(() => photo.resultTime <= 5, 130);
  await g.drag('cd8', 'tree');
  // At most five seconds were left, so a clock that still ran would lose the level within these
  // fifteen.
  await g.run(15);
  expect([g.events('won').length, g.events('lost').length]).toEqual([1, 0]);
});

test('whoever is made to jump in a jump is no larger afterwards', async () => {
  const { g, photo } = await openPhoto(-22139);
  const size = photo.dict.bridegroom?.scaleX ?? 0;
  for (let i = 0; i < 3; i++) {
    // Each jump starts 0.05 seconds after the one before, while that is still under way. If a jump
    // took the size of the moment as its resting size, the figure would end up larger with every
    // round.
    photo.run([bump('bridegroom')]);
    await g.run(0.05);
  }
  expect(photo.dict.bridegroom?.scaleX).toBeGreaterThan(size);
  await g.run(0.6);
  expect(photo.dict.bridegroom?.scaleX).toBeCloseTo(size);
});

test('two who change places do so from either side, and their bubbles go with them', async () => {
  const ends: unknown[] = [];
  for (const [on, onto] of [
    ['bridegroom', 'bride'],
    ['bride', 'bridegroom'],
  ] as const) {
    // A fresh photo for each direction, since the first exchange leaves the two in each other's
    // places.
    const { g, photo } = await openPhoto(-22139);
    const x = (name: string) => Math.round(photo.find(name)?.x ?? 0);
    const [groom, bride] = [x('bridegroom'), x('bride')];
    await g.play([{ do: 'drag', on, to: onto, grip: [0, 60], at: [0, 60] }]);
    await g.run(1);
    // The places are already exchanged after one second while the score is still 0; the points
    // come with the wait below.
    expect([photo.curScore === 0, x('bridegroom'), x('bride')]).toEqual([true, bride, groom]);
    const bubble = photo.find('老鼠新郎:youngMan说');
    // After the exchange the groom stands to the left of the bride, so the tail of his bubble has
    // to be left of her too.
    expect(bubble?.toWorld(bubble.child('tail')?.x).x).toBeLessThan(photo.find('bride')?.toWorld().x ?? 0);
    await g.run(3);
    ends.push(photo.curScore);
  }
  expect(ends).toEqual([10, 10]);
});

test('a step on a clock begins with its sign, and what it needs does nothing before', async () => {
  const { g, photo } = await openPhoto(-24113);
  const urged: (string | undefined)[] = [];
  // Replaces the real reminder with a recorder that keeps the key of what should have been done
  // first.
  photo.urge = (first) => void urged.push(first?.key);
  await g.tap('click2');
  await g.until(() => photo.phase.isOpen);
  await g.drag('move2', 'area2');
  await g.drag('move4', 'area4');
  // Both early drags name `move1`, score nothing and leave the sign `creak` hidden. Once `move1`
  // is done the sign appears, and the same drag of `move2` counts.
  expect([photo.curScore, g.find('creak')?.visible, urged]).toEqual([0, false, ['move1', 'move1']]);
  await g.drag('move1', 'area1');
  await g.until(() => photo.curScore === 10);
  await g.until(() => photo.phase.isOpen);
  expect(g.find('creak')?.visible).toBe(true);
  await g.drag('move2', 'area2');
  await g.until(() => photo.curScore === 20);
});

test('cream goes where the finger has been; enough of it counts once', async () => {
  const { g, photo } = await openPhoto(-22518);
  const rub = (...through: [number, number][]) => g.play([{ do: 'path', on: 'maskFace', through, seconds: 0.8 }]);
  // A single stroke covers too little. The longer path with two strokes passes the mark, and
  // rubbing again afterwards must leave the score at 10.
  await rub([-50, 30], [50, 30]);
  await g.run(3);
  expect(photo.curScore).toBe(0);
  await rub([-50, -20], [50, -20], [50, 5], [-50, 5]);
  await g.run(4);
  expect(photo.curScore).toBe(10);
  await rub([-50, -20], [50, -20]);
  await g.run(4);
  expect(photo.curScore).toBe(10);
});

test('what is innocent in a photo says so, to a finger as to what is dropped on it, and pleases nobody', async () => {
  const g = openGame();
  // A little level made for this test: its only repair is the cup on the table, so any point
  // scored with the gull would be a fault.
  const box = (name: string, x: number) => sprite(name, { at: [x, -200], size: [90, 90], picture: 'common/card' });
  const texts = { title: '', task: '', tips: [], answer: '', lines: { gull: ['严丽', '它自己来的'] as const } };
  const scene = photoScene({
    id: -21831,
    level: { total: 10, fixes: [{ on: 'cup', do: 'drop', onto: 'table', id: '1' }] },
    texts: texts as unknown as LevelTexts,
    innocent: [box('gull', 0)],
    people: [box('cup', -250), box('table', 250)],
  });
  const root = instantiate(scene);
  g.game.stage.root.addChild(root);
  const photo = root.components[0] as FixSceneLevel;
  photo.shellReady();
  await g.until(() => photo.isReady && photo.phase.isOpen);
  const said: string[] = [];
  // Collects the keys of the lines instead of having them spoken. The tap gives one `gull` and the
  // dropped cup the other.
  photo.say = (line) => said.push(line);
  await g.tap('gull');
  await g.drag('cup', 'gull');
  await g.run(1);
  expect([said, photo.curScore]).toEqual([['gull', 'gull'], 0]);
});

test('a bar that counts down reaches its end before it leaves', async () => {
  const { g, photo } = await openPhoto(-23252);
  await g.run(6);
  photo.curScore = 300;
  await g.play([swipe('maozi_top_box', -60, 0)]);
  await g.run(1.2);
  // Both are asked at the same moment: the bar is still to be seen and its label already reads
  // zero. A bar that left early would fail here.
  expect([photo.curScore, g.find('bar')?.visible, photo.dict.labProgress?.get(Label)?.text]).toEqual([
    300,
    true,
    '0公里',
  ]);
});

test('a wrong idea is answered as often as somebody has it, costs nothing, and the thing goes home', async () => {
  const { g, photo } = await openPhoto(-22518);
  const home = g.find('glass')?.x ?? 0;
  for (const time of [1, 2]) {
    await g.drag('glass', 'r_cap1');
    await g.run(0.3);
    // Lines for a wrong idea are kept under thing@place, and their second entry is also the name
    // of the sound. The history holds one such sound after the first round and two after the
    // second.
    expect(g.host.sound.history.filter(({ name }) => name === photo.texts?.lines?.['glass@r_cap1']?.[1])).toHaveLength(
      time,
    );
    await g.run(6);
    expect(photo.curScore).toBe(0);
    expect(g.find('glass')?.x).toBeCloseTo(home);
  }
  await g.drag('glass', 'r_foot1');
  await g.run(6);
  expect(photo.curScore).toBe(10);
});

test('in a riddle a word tells why it is too early, and nothing trembles that would give it away', async () => {
  const { g, photo } = await openPhoto(-23629);
  const coat = photo.dict.gl_cloth;
  for (const riddle of [true, false]) {
    // The same swipe is tried with and without `riddle`. The coat must hang straight in the first
    // round and be tilted in the second, 0.1 seconds after the swipe, while a tremble can still be
    // caught.
    photo.options = { ...photo.options, riddle };
    await g.play([swipe('gm_face', 50, 0)]);
    await g.run(0.1);
    expect([photo.curScore, coat?.angle === 0]).toEqual([0, riddle]);
    await g.run(4);
  }
  // The tremble of the second round has to die away completely.
  expect(coat?.angle).toBe(0);
});
