/** Tiles that make characters, things that go in threes, bottles, ropes, and papers that open at two taps. */
import { expect, test, vi } from 'vitest';
import { type Bottle, surfaceOf } from '../../common/machine/Bottle.ts';
import type { Main_poly_piecewise } from '../../common/machine/physics/Main_poly_piecewise.ts';
import { solvePouring } from '../../common/machine/pouring.ts';
import type { RadicalLevel } from '../../common/machine/RadicalLevel.ts';
import type { RingPairsLevel } from '../../common/machine/RingPairsLevel.ts';
import type { RoundsLevel } from '../../common/machine/RoundsLevel.ts';
import { radicalSolution } from '../../common/machine/radicalSolution.ts';
import { type CharacterRow, lacking, poolInOrder } from '../../common/machine/radicals.ts';
import { reachFor, tighten } from '../../common/machine/rope.ts';
import type { StretchArmLevel } from '../../common/machine/StretchArmLevel.ts';
import { seeded } from '../../engine/core/random.ts';
import { Label } from '../../engine/parts/Label.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { XY } from '../../engine/scene/prefab.ts';
import { openLevel, type Played } from '../../testing/play.ts';
import { watchEnding } from '../../testing/weak/ending.ts';
import { SPELLING } from './22703/texts.ts';
import call from './22706/solution.ts';
import gears from './30008/solution.ts';
import weathers from './30010/index.ts';
import mountains from './30013/index.ts';
import mountain from './30013/solution.ts';

/** Left halves of characters: no two of them make anything. */
const LEFT = new Set(SPELLING.rows.filter(({ c2 }) => c2 !== null).map(({ c1 }) => String(c1)));

/**
 * Taps `count` tiles out of the pile, each of them a left half, so that what is taken can never
 * complete a character. The pile must still be able to bring up such a tile: the inner loop
 * shuffles until one is there and has no limit of its own.
 */
async function takeUseless(g: Played, root: Node, level: RadicalLevel, count: number): Promise<void> {
  for (let taken = 0; taken < count; taken++) {
    // Looked up anew on each call, because a shuffle changes which tiles in `Group` bear a name
    // from `LEFT`.
    const useless = () => root.find('Group')?.children.find(({ name }) => LEFT.has(name));
    while (!useless()) level.func_Shuffle();
    const tile = useless();
    if (tile) await g.tap('Group', { at: [tile.x, tile.y] });
    // Gives the tapped tile time to leave before the next search starts.
    await g.run(0.4);
  }
}

test('the tools of the radical level: tiles wait on the shelf, one more slot, new parts on the same pile', async () => {
  const { g, level: root, component } = await openLevel(-22703);
  const level = component as RadicalLevel;
  // Rounded, so that the exact comparisons below don't hang on fractions left over from a
  // movement.
  const xs = (name: string) => root.find(name)?.children.map((tile) => Math.round(tile.x));
  await g.run(0.5);
  expect(level.func_checkputout()).toBe(false);

  // With two tiles in the tray, the tool moves both to the shelf, 120 apart, and leaves the tray
  // empty.
  await takeUseless(g, root, level, 2);
  level.func_putout();
  await g.run(0.3);
  expect(xs('Staging')).toEqual([-120, 0]);
  expect(xs('Collection')).toEqual([]);

  // A tile on the shelf goes back into the tray when it is tapped. The other one stays at 0, so
  // the shelf doesn't close its gaps.
  await g.tap('Staging', { at: [-120, 0] });
  await g.run(0.3);
  expect(xs('Staging')).toEqual([0]);
  expect(xs('Collection')).toEqual([-262]);

  // The extra slot can be had once: the check turns false as soon as it is used. The tray is laid
  // out anew for it, which moves its first place from -262 to -267.
  expect(level.func_checkaddSlot()).toBe(true);
  level.func_addSlot();
  await g.run(0.3);
  expect(level.func_checkaddSlot()).toBe(false);
  expect(xs('Collection')).toEqual([-267]);

  // Only the positions are compared, for a shuffle may change what lies on them. The highlight is
  // set just before it to prove that no tile stays enlarged afterwards.
  const places = xs('Group');
  level.func_highlight();
  level.func_Shuffle();
  await g.run(0.3);
  expect(xs('Group')).toEqual(places);
  expect(root.find('Group')?.children.every(({ scale }) => scale === 1)).toBe(true);
});

test('a full tray is lost only when no tool can help any more', async () => {
  const { g, level: root, component } = await openLevel(-22703);
  const level = component as RadicalLevel;
  await g.run(0.5);
  // Seven are asked for and six arrive: the last tap meets a full tray, and the player gets the
  // tip instead of a defeat, since both tools are still unused.
  await takeUseless(g, root, level, 7);
  expect(root.find('Collection')?.children).toHaveLength(6);
  expect(g.find('TipsEffect/text')?.text).toBe('放不下了，点加一格或移出');
  level.func_putout();
  level.func_addSlot();
  // After both tools there is room for three more tiles without a defeat. The fourth, below, fills
  // the last place when no tool is left.
  await takeUseless(g, root, level, 3);
  // A defeat is announced with some delay, so its absence proves something only after a wait. The
  // same five seconds are given to the real defeat below.
  await g.run(5);
  expect(g.events('lost')).toHaveLength(0);
  await takeUseless(g, root, level, 1);
  await g.run(5);
  expect(g.events('lost')).toHaveLength(1);
});

test('a rule comes true as soon as it is whole again, and not before', async () => {
  const { g, level: root } = await openLevel(-22703);
  // The second of them: 洗好碗，
  const isWhole = () =>
    root
      .find('List')
      ?.children.slice(4, 7)
      .every(({ data }) => data.finish);
  // Only the first two entries of the solution are used, one move and the rest after it. They are
  // played as a pair again and again until the rule is whole.
  const [move, rest] = radicalSolution(1).win;
  // The limit of 60 rounds turns a rule that never becomes whole into a failed expectation at the
  // end instead of an endless loop.
  for (let step = 0; step < 60 && !isWhole(); step++) {
    // Checked before each further move, so a picture that turns clean too early fails at the very
    // step where it does.
    expect(root.find('clean')?.active).toBe(false);
    if (move && rest) await g.play([move, rest], () => root);
  }
  await g.run(0.5);
  expect([root.find('dirty')?.active, root.find('clean')?.active]).toEqual([false, true]);
});

test('what fits into a gap and is not meant is answered and falls off, and what is meant stays', async () => {
  const { g, level: root, component } = await openLevel(-22703);
  const level = component as RadicalLevel;
  // Tiles are named by the place of their part in `SPELLING.radicals`, counted from one: the part
  // at index 0 is the tile '1'. The part has to be in that list, or the search would shuffle for
  // ever.
  const take = async (part: string) => {
    const name = String(SPELLING.radicals.indexOf(part) + 1);
    const tile = () => root.find('Group')?.children.find((one) => one.name === name);
    while (!tile()) level.func_Shuffle();
    await g.tap('Group', { at: [tile()?.x ?? 0, tile()?.y ?? 0] });
    await g.run(0.4);
  };
  const place = () => root.find('List')?.children.find(({ name }) => name === '你');
  // Three things seen from outside: the text in the place, whether its gap is still open, and
  // whether it counts as finished. A wrong character fills the gap without finishing it.
  const state = () => [place()?.get(Label)?.text, place()?.child('gap') !== undefined, Boolean(place()?.data.finish)];
  await g.run(0.5);
  expect(state()).toEqual(['', true, false]);
  // These two make 他, a real character, but 你 is asked for. After one second it is still on show;
  // three seconds later the gap is open again.
  await take('亻');
  await take('也');
  await g.run(1);
  expect(state()).toEqual(['他', false, false]);
  await g.run(3);
  expect(state()).toEqual(['', true, false]);
  // The same place is filled a second time, which proves that the wrong answer has left nothing
  // behind in it.
  await take('亻');
  await take('尔');
  await g.run(4);
  expect(state()).toEqual(['你', false, true]);
});

test('parts are dealt in order by blocks, and those that a wrong count leaves out are found missing', () => {
  // Character number i needs the single part i + 1, so a part's number tells directly where in the
  // order its character stands.
  const rows: CharacterRow[] = Array.from({ length: 40 }, (_, i) => ({ id: i, c1: i + 1, c2: null, w: `${i}`, t: 1 }));
  const characters = rows.map(({ w }) => w);
  const pool = poolInOrder(rows, characters, seeded(3));
  // The first 30 parts are 1 to 30 in some order: parts are mixed within a block but don't cross
  // into the next. The comparing function is needed because a plain sort would put 10 before 2.
  expect(pool.slice(0, 30).sort((a, b) => a - b)).toEqual(rows.slice(0, 30).map(({ c1 }) => c1));
  expect(pool.slice(30).every((part) => part > 30)).toBe(true);

  // Both halves of 林 are the same part, so two of them need four pieces of 7. The pool has three,
  // and the one still owed is reported.
  const double: CharacterRow[] = [{ id: 1, c1: 7, c2: 7, w: '林', t: 1 }];
  expect(lacking(double, ['林', '林'], [7, 7, 7])).toEqual([7]);
});

test('three that do not belong together all go back; three that do are gone, and one tip with them', async () => {
  const { g, level: root, component } = await openLevel(-22422);
  // Slots stay in the layer when their thing has gone, so only those with something in them are
  // counted.
  const things = () => (root.find('creatLayer')?.children ?? []).filter((slot) => slot.children.length);
  const byGroup = new Map<unknown, Node[]>();
  for (const slot of things()) {
    const group = slot.children[0]?.data.colorId;
    byGroup.set(group, [...(byGroup.get(group) ?? []), slot]);
  }
  const [first = [], second = []] = [byGroup.get(1), byGroup.get(2)];
  // Drags the slots into the bar one after another. A slot and `touchLayer` have different
  // parents, so the position goes through world coordinates before it can serve as a grip.
  const intoBar = async (slots: readonly (Node | undefined)[]) => {
    for (const slot of slots) {
      const layer = root.find('touchLayer');
      const place = slot && layer?.toLocal(slot.toWorld());
      if (place) await g.drag('touchLayer', 'groups', { grip: [place.x, place.y] });
      await g.run(0.25);
    }
  };
  // Two of group 1 and one of group 2 fill the bar without matching, and all 27 things must be
  // back in their slots.
  await intoBar([first[0], first[1], second[0]]);
  await g.run(0.25);
  expect(things()).toHaveLength(27);

  // Merges are counted by their sound, which the host keeps in its history.
  const merges = () => g.host.sound.history.filter(({ name }) => name === 'hecheng').length;
  const tip = component.func_getTips?.();
  const note = () => g.find('note')?.text;
  const asked = note();
  // The merge doesn't happen the moment the third thing lands: none has been heard yet here, and
  // after 1.5 seconds there is exactly one, with 27 - 3 = 24 things left.
  await intoBar(first);
  expect(merges()).toBe(0);
  await g.run(1.5);
  expect([things().length, merges()]).toEqual([24, 1]);
  expect(component.func_getTips?.()).not.toBe(tip);
  expect(note()).not.toBe(asked);

  // Nothing more is moved, so the clock has to run out and end the game.
  await g.until(() => g.events('lost').length > 0, 160);
  expect(g.find('lbTime')?.text).toBe('倒计时：0');
});

test('a riddle asks for a couple before either is picked, and again until both are found', async () => {
  const { g, level: root, component } = await openLevel(-22758);
  // The spy has to be in place before time runs, or the first riddle would go by unheard.
  const said = vi.spyOn(component as RingPairsLevel, 'say');
  // The latest line that begins with 'feud', or an empty string if there has been none since the
  // spy was last cleared.
  const riddle = () => said.mock.calls.map(([line]) => line).findLast((line) => line.startsWith('feud')) ?? '';
  await g.run(13);
  const first = riddle();
  const seats = () =>
    (root.find('creatLayer')?.children ?? []).filter((tile) => tile.child('img') && tile.zIndex === 1);
  // The number behind 'feud' is the `colorId` of the couple that is meant, and exactly two tiles
  // must bear it.
  const asked = seats().filter(({ data }) => `feud${data.colorId}` === first);
  expect(asked).toHaveLength(2);
  // Forgets the first riddle, so that an empty answer in the loop means that nothing new was asked
  // before the couple was complete.
  said.mockClear();
  for (const { x, y } of asked) {
    expect(riddle()).toBe('');
    await g.tap('touchLayer', { at: [x, y] });
    await g.run(0.4);
  }
  await g.run(5);
  expect(riddle()).toMatch(/^feud\d+$/);
  expect(riddle()).not.toBe(first);
});

test('liquid keeps its amount and its level in a tilted glass; a busy bottle takes nothing more', async () => {
  // The shoelace formula: cross products of neighbouring corners, halved. Their sum is negative
  // for one direction of travel, hence the absolute value.
  const area = (corners: readonly { x: number; y: number }[]) =>
    Math.abs(
      corners.reduce((sum, p, i) => {
        // The remainder leads from the last corner back to the first and so closes the outline.
        const next = corners[(i + 1) % corners.length] ?? p;
        return sum + p.x * next.y - next.x * p.y;
      }, 0) / 2,
    );
  // Upright, the liquid is 60 high and 132 wide, which makes 7920. Each tilt, to either side, has
  // to give the same area.
  for (const tilt of [0, 20, -20, 42, 43, -60, 70]) expect(Math.round(area(surfaceOf(60, 132, 470, tilt)))).toBe(7920);
  // Tilted, the surface falls by 66 · tan(tilt) from the middle to the wall. At 42 degrees that is
  // 59.4, less than the depth of 60, and four corners remain; at 43 it is 61.5, the bottom falls
  // dry on one side, and a triangle is left.
  expect(surfaceOf(60, 132, 470, 43)).toHaveLength(3);
  expect(surfaceOf(60, 132, 470, 42)).toHaveLength(4);

  const { g, component } = await openLevel(-30010);
  const bottle = component.node.find('bottles')?.children[2]?.components[0] as Bottle;
  expect([bottle.getPourOutWaterArr(), bottle.getEmptyPosNum(), bottle.getFinishColorType()]).toEqual([[], 4, 0]);
  expect(bottle.addWater([0, 0, 2, 2])).toBe(true);
  // Refused because the filling from the line before is still running, not because of the pair:
  // index 3 does hold colour 2.
  expect(bottle.reduceWater([[3, 2]])).toBe(false);
  await g.run(1.2);
  expect(bottle.bottleTypeList).toEqual([0, 0, 2, 2]);
  // A pair is an index in `bottleTypeList` and the colour there. Once the entry at index 2 has
  // gone, the one at index 3 is next to be poured.
  expect(bottle.reduceWater([[2, 2]])).toBe(true);
  await g.run(0.7);
  expect(bottle.getPourOutWaterArr()).toEqual([[3, 2]]);
});

test('an arm bends round what is in its way, and is no longer than it has to be', () => {
  // The corner is at 0, 0, so the chair covers x from 0 to 100 and y from 0 to 200, and the arm
  // starts to the left of it.
  const chair = { x: 0, y: 0, width: 100, height: 200 };
  const start = { x: -50, y: 100 };
  let arm = [start, { ...start, x: start.x + 1 }];
  for (const goal of [
    { x: -50, y: 260 },
    { x: 160, y: 260 },
    { x: 160, y: 100 },
  ])
    for (let step = 0; step < 60; step++)
      arm = tighten([...arm, reachFor(arm.at(-1) ?? start, goal, 12, [chair], 16)], [chair], 14);
  expect(arm.at(-1)).toMatchObject({ x: 160, y: 100 });
  // Start, one bend at each of the two corners at y = 200, and the hand. Without the tightening,
  // the points of all 180 steps would still be there.
  expect(arm).toHaveLength(4);
  // Straight at the chair it gets no further than its edge.
  const stopped = reachFor({ x: -60, y: 100 }, { x: 160, y: 100 }, 400, [chair], 16);
  // The goal is 220 away and the reach is 400, so only the chair can stop the hand, and it has to
  // keep its margin of 16 before the edge at x = 0.
  expect(Math.round(stopped.x)).toBeLessThanOrEqual(-16);
});

test('a cat keeps its place before the window until it is lured away, and is no noise', async () => {
  const { g, level, component } = await openLevel(-30009);
  const arm = component as StretchArmLevel;
  const lead = (through: readonly XY[]) => g.move({ do: 'path', on: 'game', through, seconds: 1.6 }, () => level);
  await lead(arm.way);
  await g.until(() => arm.round === 1);
  await g.run(1.2);
  // Kept for later, because the same way is tried twice: in vain while the cat sits there, and
  // with success once it has been lured off.
  const toWindow = arm.now?.way ?? [];
  // Repeated pushes must neither finish the round nor end the game.
  for (let push = 0; push < 3; push++) {
    await lead(toWindow);
    await g.run(1.4);
  }
  expect([arm.round, arm.isEnd]).toEqual([1, false]);
  await lead(arm.way);
  await g.run(1.4);
  await lead(toWindow);
  await g.until(() => arm.round === 2);
});

test('the last weathers cannot be sorted without the bottle that somebody stands on', () => {
  // If no delivery had a spare bottle, the defaults would let the code run on to the next line,
  // which then fails plainly.
  const { layers = [], spare } = weathers.deliveries.find((one) => 'spare' in one) ?? {};
  expect(spare).toBeDefined();
  // The spare bottle is the last layer. Left out, there is no solution; with it there is one, so
  // it is this bottle that decides.
  expect(solvePouring(layers.slice(0, -1))).toBeUndefined();
  expect(solvePouring(layers)).toBeDefined();
});

test('two quick taps open a paper; one, three or slow ones do not', async () => {
  const { g, level } = await openLevel(-30014);
  const isOpen = () => level.find('a1')?.active;
  // The pauses of half a second keep the taps of one try from being counted together with those of
  // the next.
  await g.tap('fold1');
  await g.run(0.5);
  await g.tap('fold1', { times: 3 });
  await g.run(0.5);
  // Two taps are the right number, but each is held for a quarter of a second, which is too slow.
  await g.tap('fold1', { hold: 0.25, times: 2 });
  await g.run(0.5);
  expect(isOpen()).toBe(false);
  await g.tap('fold1', { times: 2 });
  await g.run(0.5);
  expect(isOpen()).toBe(true);
});

test('a stone of an earlier round holds no ball up in the next', async () => {
  const { g, component, levels } = await openLevel(-30013);
  const level = component as Main_poly_piecewise;
  // `stones` can't be reached through the type, so it is read by name. The map is fetched once and
  // looked at after the moves, which relies on the level changing this same map from round to
  // round.
  const bodies = Reflect.get(level, 'stones') as ReadonlyMap<string, unknown>;
  for (const move of mountain.win) {
    // Stops as the round with the sausage begins, before any of its own moves is played.
    if (level.now?.stones?.includes('sausage')) break;
    await g.play([move], () => levels.level);
  }
  // Exactly the stones of the present round: one left over from before would appear here as a
  // third key.
  expect([...bodies.keys()].sort()).toEqual(['date', 'sausage']);
});

/** A level whose later round is laid out first. */
const inRound = (stage: number, round: number) =>
  openLevel(stage, {}, ({ components: [level] }) => Object.assign(level as RoundsLevel, { round }));

test('an egg is turned over and back, and what is in its bowl stays there', async () => {
  const { g, level } = await inRound(-30013, 1);
  const ball = level.find('ballRoot')?.children[0];
  const [x = 0, y = 0] = mountains.rounds[1]?.bowls[0] ?? [];
  // Dropped from 60 above the bowl and given a second to come to rest, so the turning starts with
  // a ball that lies still.
  ball?.setPosition(x, y + 60);
  await g.run(1);
  for (const angle of [26, -26, 26]) {
    await g.tap('node_dirty', { at: [-70, -120] });
    await g.run(0.5);
    expect(level.find('egg')?.angle).toBe(angle);
    // Compared exactly, 8 above the point of the bowl: the ball may not drift even a little from
    // one turn to the next.
    expect([ball?.isValid, ball?.x, ball?.y]).toEqual([true, x, y + 8]);
  }
});

test('whoever stands on the last bottle comes down at the second tap, or for thunder alone', async () => {
  // Two separate games from the same round, so that what is tapped in one can't help the other.
  const asked = await inRound(-30010, 2);
  const thunder = await inRound(-30010, 2);
  const bottles = ({ level }: typeof asked) => level.find('bottles')?.children.length;
  // One tap isn't enough, even after three seconds: the bottle still doesn't count among the
  // others.
  await asked.g.tap('brave');
  await asked.g.run(3);
  expect(bottles(asked)).toBe(6);
  await asked.g.tap('brave');
  await asked.g.run(2);
  expect(bottles(asked)).toBe(7);

  // Nobody taps `brave` in this game. Pouring from one bottle to the other has to bring the
  // seventh down.
  for (const name of ['b1', 'b2']) {
    await thunder.g.tap(`bottles/${name}`);
    await thunder.g.run(0.3);
  }
  await thunder.g.run(2);
  expect(bottles(thunder)).toBe(7);
});

test.each([
  [-30008, gears],
  [-22706, call],
])('whoever wins %i does not wait long for the popup', async (stage, { win }) => {
  const played = await openLevel(stage);
  const { g, levels } = played;
  // The watch starts before the first move and is asked only after the popup has been shown, so it
  // covers the whole ending.
  const ending = watchEnding(played);
  await g.play(win, () => levels.level);
  await g.until(() => g.events('winShown').length > 0);
  expect(ending()).toEqual([]);
});
