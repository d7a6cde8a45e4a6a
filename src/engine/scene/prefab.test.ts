/** Prefabs become nodes, references find their nodes, and copies stand on their own. */
import { expect, test } from 'vitest';
import { button, figure } from '../parts/prefabs.ts';
import { Skeleton } from '../parts/Skeleton.ts';
import { Sprite } from '../parts/Sprite.ts';
import { testStage } from '../testStage.ts';
import { Component } from './Component.ts';
import type { Node } from './Node.ts';
import { cloneNode, has, instantiate, label, node, place, ref, sprite } from './prefab.ts';

/**
 * The fields stand for what a copy must treat differently: nodes to find again, a record to
 * duplicate, a function to share, and an arrow function tied to its own instance.
 */
class Holder extends Component {
  target: Node | undefined;
  all: readonly Node[] = [];
  home = { x: 1, y: 2 };
  says: (() => string) | undefined;
  readonly own = () => this;
}

/**
 * The reference stays plain data until `instantiate`, so the prefab can be placed twice and each
 * placing finds its own 'text'.
 */
const item = node('item', {}, [has(Holder, { target: ref('text') })], label('text', 'hi'));

test('references find the nearest node: placed prefabs their own parts, others what stands around them', () => {
  const top = instantiate(
    node(
      'top',
      {},
      [has(Holder, { target: ref('b/text'), all: [ref('a'), ref('b')] })],
      place(item, 'a'),
      place(item, 'b', { at: [5, 5] }),
      node('inner', {}, [has(Holder, { target: ref('pic') })]),
      sprite('28=pic'),
    ),
  );
  const of = (name: string) => top.child(name)?.get(Holder)?.target;
  expect(top.get(Holder)?.target).toBe(top.child('b/text'));
  expect(top.get(Holder)?.all).toEqual([top.child('a'), top.child('b')]);
  // The search starts at the component's node and climbs: 'a' and 'b' find 'text' below
  // themselves, while 'inner' has no 'pic' below it and finds it one level up, in 'top'.
  expect([of('a'), of('b'), of('inner')]).toEqual([top.child('a/text'), top.child('b/text'), top.child('pic')]);
  // 'gone' is sought around 'x', then around 'top', where the climb ends; the error names the
  // node's path and the field.
  const dead = node('top', {}, node('x', {}, [has(Holder, { target: ref('gone') })]));
  expect(() => instantiate(dead)).toThrow("top/x.target refers to 'gone', which is not in the prefab");
});

test('a copy has its own nodes, parts and small records, and none of the handlers, timers and marks', () => {
  const game = testStage();
  const outside = game.put(node('outside'));
  const boy = {
    width: 1,
    height: 1,
    bones: [],
    slots: [],
    moves: { idle: { seconds: 1 }, run: { seconds: 1 } },
    first: 'idle',
  };
  let clicks = 0;
  const source = game.put(
    node(
      'cell',
      { size: [100, 100], at: [3, 4], z: 5, opacity: 99 },
      [has(Holder, { target: ref('text'), all: [ref('text')], says: () => 'shared' })],
      label('text', 'hi'),
      button('b', { size: [50, 50], onClick: () => void clicks++ }),
      figure('boy', { figure: boy }),
    ),
  );
  const holder = source.get(Holder) as Holder;
  // This node lies beyond the copied tree, so the copy must keep pointing at it, while 'text' is
  // swapped for its own.
  holder.all = [...holder.all, outside];
  source.data.mark = 1;
  source.on('start', () => {});
  source.after(1, () => {});
  // 'run' is not the figure's first move, so a copy that took over the playing animation would
  // show below.
  source.child('boy')?.get(Skeleton)?.play('run', true);
  const copy = cloneNode(source);
  const twin = copy.get(Holder) as Holder;
  expect([copy.parent, copy.x, copy.zIndex, copy.opacity, copy.data]).toEqual([undefined, 3, 5, 99, {}]);
  expect([copy.listeners.size, copy.timers.length]).toEqual([0, 0]);
  expect(twin.target).toBe(copy.child('text'));
  expect(twin.all).toEqual([copy.child('text'), outside]);
  // `own` must come from the twin's own construction; taken over from the source it would return
  // `holder`.
  expect([twin.own(), twin.says?.()]).toEqual([twin, 'shared']);
  twin.home.x = 9;
  expect(holder.home.x).toBe(1);
  game.stage.root.addChild(copy);
  // With the source gone, the tap can reach just the copy's button, whose handler still counts in
  // the same `clicks`.
  source.destroy();
  game.swipe([3, 4], [3, 4], 1);
  expect(clicks).toBe(1);
  expect(copy.child('boy')?.get(Skeleton)?.move).toBe('idle');
  expect(game.faults).toEqual([]);
});

test('a node keeps its place on the screen under another parent', () => {
  const game = testStage();
  const top = game.put(
    node('top', { at: [40, 7], scale: [-2, 2], angle: 30 }, node('thing', { at: [5, 6], angle: 10, size: [20, 10] })),
  );
  const thing = top.child('thing') as Node;
  const before = thing.worldCorners();
  // Each move starts from the result of the one before, and all are measured against the first
  // corners, so errors would add up and show.
  for (const parent of [game.put(node('other', { at: [9, 9], scale: 0.5, angle: -45 })), top, game.stage.root]) {
    thing.setParent(parent, { keepPlace: true });
    thing.worldCorners().forEach((corner, i) => {
      expect(corner.x).toBeCloseTo(before[i]?.x ?? 0);
      expect(corner.y).toBeCloseTo(before[i]?.y ?? 0);
    });
  }
});

test('a sprite given a picture by hand keeps it, whatever still loads', async () => {
  const game = testStage();
  const own = game.put(sprite('s', { picture: 'f1/a' })).get(Sprite) as Sprite;
  const picture = { width: 30, height: 40, png: async () => new Uint8Array(), release: () => {}, shownBy: () => {} };
  // Setting the picture by hand empties `source`, and the node, given no size, takes the picture's
  // width of 30.
  own.picture = picture;
  expect([own.picture, own.source, own.node.width]).toEqual([picture, '', 30]);
});
