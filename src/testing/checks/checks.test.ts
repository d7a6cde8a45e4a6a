/** The checks find what they are there for: each case breaks a level in one way. */
import { expect, test } from 'vitest';
import type { LevelTexts } from '../../common/contract.ts';
import type { SceneLevel } from '../../common/level/SceneLevel.ts';
import { show } from '../../common/telling/Cue.ts';
import type { Standing } from '../../common/word/ReplyDuelLevel.ts';
import { Node } from '../../engine/scene/Node.ts';
import { instantiate, node, sprite } from '../../engine/scene/prefab.ts';
import { openLevel } from '../play.ts';
import { idleDeeds, unaskedDeeds } from './deeds.ts';
import { roomFor, tooSmall } from './fingers.ts';
import { idleTips, unknownNames, watchNames } from './names.ts';
import { strangeWords } from './options.ts';
import { emptyPictures, Sight } from './sight.ts';
import { textFaults, wordless } from './texts.ts';
import { tooEarly } from './tips.ts';
import { playWildly } from './wild.ts';

/**
 * Tests change the nodes, options and texts of these levels, so each one opens its own and no
 * break reaches the next test.
 */
const LEVEL = -21870;
const DUEL = -24406;

/**
 * A node that lies above its siblings and listens for touches, so that it takes them away from
 * what is below. The listener has nothing to do; that it is there is what matters.
 */
function block(width: number, height: number): Node {
  const node = new Node('cover');
  node.setSize(width, height);
  node.zIndex = 999;
  node.on('start', () => {});
  return node;
}

test('a thing that is covered but for a narrow strip has no room for a finger', async () => {
  const { g, level } = await openLevel(LEVEL);
  const thing = level.find('5_touchShowNode') as Node;
  expect(roomFor(thing, thing.toWorld())).toBe(60);
  const cover = block(thing.width, thing.height);
  thing.parent?.addChild(cover);
  // Cover and thing are equally large, so a shift of 30 leaves a strip 30 wide at the left edge.
  // The point measured next lies 10 inside that strip: it can be touched, but has less room than
  // the 60 of the free thing.
  cover.setPosition(thing.x + 30, thing.y);
  await g.run(0.1);
  expect(roomFor(thing, thing.toWorld(-thing.width / 2 + 10, 0))).toBeLessThan(60);
  expect(tooSmall(level)).toEqual([]);
  // Only now is the cover itself at fault. At full size it hid the thing but was large enough to
  // tap, so `tooSmall` had nothing to tell.
  cover.setSize(30, 90);
  expect(tooSmall(level).join()).toMatch(/^cover is too small to tap: \d+ × \d+$/);
});

test('names that nothing bears are told, and names that two nodes share when somebody looks for them', async () => {
  let doubles = () => [] as string[];
  // The nodes are added before the watch begins, so that lookups from then on meet both bearers of
  // 'imgParentNode'. The extra 'shelf' goes unmentioned.
  const { component, g } = await openLevel(LEVEL, {}, (level) => {
    level.child('game')?.addChild(new Node('imgParentNode'));
    level.child('game')?.addChild(new Node('shelf'));
    doubles = watchNames(level);
  });
  expect(doubles()).toEqual(["several nodes are called 'imgParentNode', and somebody looks for one"]);
  const level = component as SceneLevel & { options: unknown };
  // One wrong name stands as the trigger of a rule and one in a cue of the opening, so both places
  // have to be searched. 'bg' exists and stays unmentioned.
  level.options = { rules: [{ on: 'teapot', runs: [show('bg')] }], opening: [show('spout')] };
  expect(await unknownNames(level, g.host.sound)).toEqual(["there is no node 'teapot'", "there is no node 'spout'"]);
});

test('names that only some rounds of a duel use are looked up as well', async () => {
  const { component, g } = await openLevel(DUEL);
  const level = component as SceneLevel & { options: object };
  // The cues come from a function of the standing: up to two wrong answers it shows 'bg', and from
  // the third on 'dish3', 'dish4' and so forth. Trying it with the first standing alone would find
  // nothing. Only the first fault is compared, as more may follow.
  level.options = { ...level.options, wrong: ({ wrongs }: Standing) => [show(wrongs < 3 ? 'bg' : `dish${wrongs}`)] };
  expect((await unknownNames(level, g.host.sound))[0]).toBe("there is no node 'dish3'");
});

test('steps that wait for something that nothing does are told, and steps that nobody asks for', async () => {
  const level = (await openLevel(LEVEL)).component as SceneLevel & { options: unknown };
  const row = { on: 'bg', runs: [] };
  // 'swept' is done by the first row. '3' is done by no row here and passes only because a node of
  // the level bears that number. The misspelt names have neither.
  const rules = [
    { ...row, done: 'swept' },
    { ...row, needs: ['swept', '3'] },
    { ...row, unless: ['swpet'], seen: ['spout'] },
  ];
  // Needs can also be a table by id, whose lists are searched like those of a row. 'seen' is
  // measured against the nodes and not against deeds, and its faults come last.
  level.options = { rules, needs: { 8: ['curtian'] } };
  expect(idleDeeds(level)).toEqual([
    "'unless' waits for 'swpet', which nothing does",
    "'needs' waits for 'curtian', which nothing does",
    "'seen' names 'spout', and there is no such node",
  ]);
  // 'washed' is asked for by the middle row although it is done only in the last, so the order of
  // rows does not matter. '1' stands under `id`, and only names under `done` have to be asked for.
  level.options = {
    fixes: [
      { ...row, done: 'swept' },
      { ...row, id: '1', needs: ['washed'] },
      { ...row, done: 'washed' },
    ],
  };
  expect(unaskedDeeds(level)).toEqual(["the step 'swept' has a name under 'done' that nobody asks for"]);
});

test('misspelt options are told where rows are made in a loop', () => {
  // The rows exist only once the code runs, so the words are read from the source text. 'why:' in
  // the remark and the key 'lid' must not be told, though neither is among the known words.
  const files = new Map([
    ['index.ts', "// why: so\nrules: POTS.map((on) => ({ on, need: ['lid'], runs: [] })),\nclues: { lid: '1' }"],
    ['scene.ts', "finds: Object.fromEntries(ids.map((id) => [id, { at, tinny: true }])), sprite('lid=lid')"],
  ]);
  expect(strangeWords(files, new Set(['rules', 'runs', 'clues', 'finds', 'at']))).toEqual([
    "'need' in index.ts is no option of anything",
    "'tinny' in scene.ts is no option of anything",
  ]);
});

test('pictures that are named but not shown are told, and things that nobody can bring into the window', async () => {
  // 'hook' has a name but no picture, and a name alone shows nothing; 'cup' names its picture and
  // passes.
  const shelf = node('shelf', {}, sprite('hook', {}), sprite('cup', { picture: 'common/done' }));
  expect(emptyPictures(instantiate(shelf))).toEqual([
    "'hook' shows nothing: the picture 'hook' is shown by 'hook=hook'",
  ]);
  const { level, g } = await openLevel(LEVEL);
  const sight = level.add(Sight);
  const [near, far] = ['near', 'far'].map((name) => instantiate(sprite(name, { picture: 'common/done' })));
  for (const [thing, x] of [
    [near, 480],
    [far, 900],
  ] as const) {
    if (thing) level.find('map')?.addChild(thing);
    thing?.setPosition(x, 0);
  }
  // Places are judged while the game runs, so time has to pass before the faults are read. Both
  // things show the same picture and differ only in x: 480 is within reach of the window, 900 is
  // not.
  await g.run(1);
  expect(sight.faults()).toEqual(["'far' lies outside the picture, where nobody can see it"]);
});

test('a find without a name or a line is told', async () => {
  const level = (await openLevel(LEVEL)).component as SceneLevel;
  const { names = {}, lines = {}, ...texts } = level.texts as LevelTexts;
  const without = <T>(all: Readonly<Record<string, T>>, id: string) =>
    Object.fromEntries(Object.entries(all).filter(([key]) => key !== id));
  // Each table loses a different id, so a check that looked at only one of them would miss a
  // fault.
  level.texts = { ...texts, names: without(names, '3'), lines: without(lines, '4') };
  expect(wordless(level)).toEqual(["'3' has no text under 'names'", "'4' has no text under 'lines'"]);
});

test('a tip that nothing bears the id of is told once the level is won', async () => {
  const { component } = await openLevel(LEVEL);
  const level = component as SceneLevel;
  // Puts two tips in place of the level's own. '3' belongs to something in the level, and 'teapot'
  // to nothing.
  level.tipHelper?.initWordTip(['3', 'teapot'].map((id) => ({ id, tips: 'x' })));
  expect(idleTips(level)).toEqual(["the tip for 'teapot' speaks of nothing"]);
});

test('a tip comes after those that it needs', () => {
  const tips = ['1', '2', '3', '4'].map((id) => ({ id, tips: 'x' }));
  // The first tip depends on the third by a detour: '1' needs 'key', 'key' is done at the mat, and
  // the mat needs '3'. The second depends on the fourth directly, through the table of needs.
  const rules = [
    { on: 'lock', find: '1', needs: ['key'] },
    { on: 'mat', done: 'key', needs: ['3'] },
  ];
  expect(tooEarly({ rules, needs: { 2: ['4'] } }, tips)).toEqual([
    "the tip for '1' is offered before that for '3', which has to be done first",
    "the tip for '2' is offered before that for '4', which has to be done first",
  ]);
});

test('an answer that leaves out a step is told', () => {
  const tips = [
    { id: '1', tips: '锅里有猫，点锅' },
    { id: '2', tips: '窗外挂着月饼，点它' },
  ];
  const texts = { title: '厨房', task: '找出2处怪事', tips };
  // The answer need not repeat a tip; a word of it is enough: 锅 stands for the first step and 月饼
  // for the second. The other answer has only 锅, so the second step is named as left out and the
  // count is 1 of 2.
  expect(textFaults({ ...texts, answer: '点锅、月饼' })).toEqual([]);
  expect(textFaults({ ...texts, answer: '点开锅盖' })).toEqual([
    'the answer does not name 2: 窗外挂着月饼，点它',
    'the answer names 1 of 2 steps',
  ]);
});

test('rows in which line and tip have changed places are told', () => {
  // Each row holds the line first and the tip second. `textsOf(0)` puts them where they belong,
  // and `textsOf(1)` swaps them.
  const rows = { 1: ['我还没醒', '闹钟在响，点它'], 2: ['批准，您先请', '门开着，点门'] };
  const textsOf = (line: 0 | 1) => ({
    title: '早上',
    task: '叫醒2个人',
    answer: '点闹钟和门；我、您',
    tips: Object.entries(rows).map(([id, row]) => ({ id, tips: row[1 - line] ?? '' })),
    lines: Object.fromEntries(Object.entries(rows).map(([id, row]) => [id, ['许可', row[line] ?? ''] as const])),
  });
  expect(textFaults(textsOf(0))).toEqual([]);
  expect(textFaults(textsOf(1))).toEqual(['tips sound like lines, and lines like tips: 1, 2']);
});

test('a level that wild play leaves without a way to win is told', async () => {
  const played = await openLevel(LEVEL);
  // Takes away the one thing that the solution taps, as wild play might have done. With 0 moves
  // made beforehand, the whole solution is still to come, and its first tap finds nothing.
  played.level.find('5_touchShowNode')?.destroy();
  expect(await playWildly(played, [{ do: 'tap', on: '5_touchShowNode' }], 0)).toEqual([
    "cannot be won any more: tap 5_touchShowNode: there is no '5_touchShowNode'",
  ]);
});
