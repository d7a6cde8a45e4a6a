/** The checks find what they are there for: each case breaks a level in one way. */
import { expect, test } from 'vitest';
import type { SceneLevel } from '../../common/level/SceneLevel.ts';
import { show } from '../../common/telling/Cue.ts';
import { Node } from '../../engine/scene/Node.ts';
import { openLevel } from '../play.ts';
import { roomFor, tooSmall } from './fingers.ts';
import { idleTips, unknownNames, watchNames } from './names.ts';
import { textFaults } from './texts.ts';
import { tooEarly } from './tips.ts';
import { playWildly } from './wild.ts';

const LEVEL = -21870;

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
  cover.setPosition(thing.x + 30, thing.y);
  await g.run(0.1);
  expect(roomFor(thing, thing.toWorld(-thing.width / 2 + 10, 0))).toBeLessThan(60);
  expect(tooSmall(level)).toEqual([]);
  cover.setSize(30, 90);
  expect(tooSmall(level).join()).toMatch(/^cover is too small to tap: \d+ × \d+$/);
});

test('names that nothing bears are told, and names that two nodes share when somebody looks for them', async () => {
  let doubles = () => [] as string[];
  const { component, g } = await openLevel(LEVEL, {}, (level) => {
    level.child('game')?.addChild(new Node('imgParentNode'));
    level.child('game')?.addChild(new Node('shelf'));
    doubles = watchNames(level);
  });
  expect(doubles()).toEqual(["several nodes are called 'imgParentNode', and somebody looks for one"]);
  const level = component as SceneLevel & { options: unknown };
  level.options = { rules: [{ on: 'teapot', runs: [show('bg')] }], opening: [show('spout')] };
  expect(await unknownNames(level, g.host.sound)).toEqual(["there is no node 'teapot'", "there is no node 'spout'"]);
});

test('a tip that nothing bears the id of is told once the level is won', async () => {
  const { component } = await openLevel(LEVEL);
  const level = component as SceneLevel;
  level.tipHelper?.initWordTip(['3', 'teapot'].map((id) => ({ id, tips: 'x' })));
  expect(idleTips(level)).toEqual(["the tip for 'teapot' speaks of nothing"]);
});

test('a tip comes after those that it needs', () => {
  const tips = ['1', '2', '3', '4'].map((id) => ({ id, tips: 'x' }));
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
  expect(textFaults({ ...texts, answer: '点锅、月饼' })).toEqual([]);
  expect(textFaults({ ...texts, answer: '点开锅盖' })).toEqual([
    'the answer does not name 2: 窗外挂着月饼，点它',
    'the answer names 1 of 2 steps',
  ]);
});

test('a level that wild play leaves without a way to win is told', async () => {
  const played = await openLevel(LEVEL);
  played.level.find('5_touchShowNode')?.destroy();
  expect(await playWildly(played, [{ do: 'tap', on: '5_touchShowNode' }], 0)).toEqual([
    "cannot be won any more: tap 5_touchShowNode: there is no '5_touchShowNode'",
  ]);
});
