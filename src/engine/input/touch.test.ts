/** The touch rules that every level relies on. */
import { beforeEach, expect, test } from 'vitest';
import { Mask } from '../parts/Mask.ts';
import type { Node } from '../scene/Node.ts';
import { mask, node, type Prefab } from '../scene/prefab.ts';
import { type TestStage, testStage } from '../testStage.ts';
import type { TouchKind } from './touch.ts';

/**
 * Handlers look this variable up when they run, so a test may assign a new empty array halfway
 * through and later events land there.
 */
let game: TestStage;
let heard: string[];

beforeEach(() => {
  game = testStage();
  heard = [];
});

/**
 * 'wheel' is left out, so listeners set up from this list never record it.
 */
const KINDS: readonly TouchKind[] = ['start', 'move', 'end', 'cancel'];

/** Puts a scene on the stage; the named nodes write down what they hear. */
function scene(prefab: Prefab, ...listening: string[]): (name: string) => Node {
  const top = game.put(prefab);
  // An unknown name throws, since a misspelt one would otherwise leave the log short with no hint
  // of the reason.
  const get = (name: string): Node => {
    const found = top.key === name ? top : top.find(name);
    if (!found) throw new Error(`no ${name}`);
    return found;
  };
  // Listening is also what makes a node touchable, so a node not named here is passed over unless
  // it blocks touches. These handlers are registered before those a test adds itself, so a node's
  // entry is written before such a handler hides or destroys it.
  for (const name of listening) for (const kind of KINDS) get(name).on(kind, () => heard.push(`${name} ${kind}`));
  return get;
}

/**
 * Without a place it lies at the origin, where `tap` goes by default, so two of them overlap there
 * and compete for the touch.
 */
const box = (name: string, at: readonly [number, number] = [0, 0], ...more: Prefab[]) =>
  node(name, { at, size: [100, 100] }, ...more);

const hide = (one: Node) => {
  one.active = false;
};

const tap = (x = 0, y = 0) => {
  game.touch('start', x, y);
  game.touch('end', x, y);
};

// Each row gives a title, a scene, the listening nodes and the expected log of a tap at the
// origin. Where 'b' wins, the other node must miss that point. The window spans x from 250 to 350,
// while its child lands at 0. The bar of 200 by 10 at x = 60 would reach from -40 to 160 if
// unturned, but at 90 degrees covers only 55 to 65. The polygon starts at 20, though the square
// around it holds the origin.
test.each<[string, Prefab, string[], string[]]>([
  ['the one drawn last takes it', node('top', {}, box('a'), box('b')), ['a', 'b'], ['b start', 'b end']],
  [
    'drawing order counts before the order of children',
    node('top', {}, node('a', { size: [100, 100], z: 1 }), box('b')),
    ['a', 'b'],
    ['a start', 'a end'],
  ],
  [
    'it rises to the ancestors',
    node('top', {}, box('a', [0, 0], box('b'))),
    ['top', 'a', 'b'],
    ['b start', 'a start', 'top start', 'b end', 'a end', 'top end'],
  ],
  [
    'a blocker takes it and keeps it from its ancestors',
    node('top', {}, box('a', [0, 0], node('b', { size: [100, 100], blocks: true }))),
    ['a'],
    [],
  ],
  [
    'unseen nodes take touches',
    node('top', {}, node('a', { size: [100, 100], opacity: 0 })),
    ['a'],
    ['a start', 'a end'],
  ],
  [
    'hidden nodes do not',
    node('top', {}, box('b'), node('a', { size: [100, 100], active: false })),
    ['a', 'b'],
    ['b start', 'b end'],
  ],
  ['nor do nodes that only lie there', node('top', {}, box('b'), box('a')), ['b'], ['b start', 'b end']],
  [
    'nor what lies outside its mask',
    node('top', {}, box('b'), mask('window', { at: [300, 0], size: [100, 100] }, box('a', [-300, 0]))),
    ['a', 'b'],
    ['b start', 'b end'],
  ],
  [
    'a node turned and mirrored is hit where it is seen',
    node('top', {}, node('a', { at: [60, 0], size: [200, 10], angle: 90, scale: [-1, 1] }), box('b')),
    ['a', 'b'],
    ['b start', 'b end'],
  ],
  [
    'a polygon takes the place of the rectangle',
    node(
      'top',
      {},
      box('b'),
      node('a', {
        size: [100, 100],
        touchArea: [
          { x: 20, y: 20 },
          { x: 50, y: 20 },
          { x: 50, y: 50 },
        ],
      }),
    ),
    ['a', 'b'],
    ['b start', 'b end'],
  ],
])('a tap: %s', (_, prefab, listening, expected) => {
  scene(prefab, ...listening);
  tap();
  expect(heard).toEqual(expected);
});

test('a release on the node is an end, elsewhere a cancel, wherever the node has gone', () => {
  // Owners are chosen at the start alone, so 'b' hears nothing when the finger arrives over it at
  // 300.
  const get = scene(node('top', {}, box('a'), box('b', [300, 0])), 'a', 'b');
  game.touch('start', 0, 0);
  game.touch('move', 300, 0);
  game.touch('end', 300, 0);
  expect(heard).toEqual(['a start', 'a move', 'a cancel']);
  heard = [];
  game.touch('start', 0, 0);
  // The way up is read from the parents anew for each event, so 'b' hears the move as soon as it
  // holds 'a'. Whether a release is an end depends on the touched node: 'a' now lies at -100 under
  // the finger, and 'b' gets the same 'end' although the finger is far from it.
  get('a').setParent(get('b'), { keepPlace: true });
  get('a').x -= 100;
  game.touch('move', -100, 0);
  game.touch('end', -100, 0);
  expect(heard).toEqual(['a start', 'a move', 'b move', 'a end', 'b end']);
});

test('a start that is let through reaches the nodes behind, and what lies above both hears it once', () => {
  const get = scene(node('top', {}, box('back'), box('front')), 'back', 'front', 'top');
  // `swallow` is read after the start has been sent, so a handler can still let this very touch
  // through. 'top' is then skipped for 'back', because both sends share one record of who has
  // heard.
  get('front').on('start', () => {
    get('front').swallow = false;
  });
  game.touch('start', 0, 0);
  game.touch('move', 5, 0);
  expect(heard).toEqual(['front start', 'top start', 'back start', 'front move', 'top move', 'back move']);
});

test('handlers on the way down come first and can keep a touch from the rest', () => {
  const get = scene(node('top', {}, box('a')), 'a');
  const stop = (event: { stop(): void }) => {
    heard.push('top first');
    event.stop();
  };
  get('top').on('start', stop, { capture: true });
  // Registering the same handler again for the same phase adds nothing, hence a single 'top
  // first'.
  get('top').on('start', stop, { capture: true });
  tap();
  // The stopped start never reaches the handlers of 'a', yet 'a' became an owner before it was
  // sent and so still hears the end.
  expect(heard).toEqual(['top first', 'a end']);
  // Removal goes by kind and handler, so it needs no capture option.
  get('top').off('start', stop);
  heard = [];
  tap();
  expect(heard).toEqual(['a start', 'a end']);
});

test('taking a finger over cancels it for the others and brings what follows to the new owner', () => {
  // The size matters: the release at 20 must lie on 'top', or its new owner would hear a cancel in
  // place of the end.
  const get = scene(node('top', { size: [750, 600] }, box('a')), 'a');
  // Capture runs before 'a' is reached. Taking over sends 'a' its cancel at once, and the move
  // then stops short of it, so no 'a move' appears.
  get('top').on('move', (event) => event.takeOver(get('top')), { capture: true, once: true });
  get('top').on('end', (event) => heard.push(`end for ${event.target.key}`));
  game.touch('start', 0, 0);
  game.touch('move', 20, 0);
  game.touch('end', 20, 0);
  expect(heard).toEqual(['a start', 'a cancel', 'end for top']);
});

// Only destruction keeps the node itself from hearing a cancel; its parent is told in all four
// cases.
test.each<[string, (a: Node) => void, string[]]>([
  ['hidden', hide, ['a start', 'top start', 'a cancel', 'top cancel']],
  ['hidden with its parent', (a) => a.parent && hide(a.parent), ['a start', 'top start', 'a cancel', 'top cancel']],
  ['taken out', (a) => a.remove(), ['a start', 'top start', 'a cancel', 'top cancel']],
  ['destroyed', (a) => a.destroy(), ['a start', 'top start', 'top cancel']],
])('a node that is %s under the finger', (_, change, expected) => {
  const get = scene(node('top', {}, box('a')), 'a', 'top');
  game.touch('start', 0, 0);
  change(get('a'));
  game.touch('move', 5, 0);
  game.touch('end', 5, 0);
  expect(heard).toEqual(expected);
  // The finger stays live without owners until its end arrives, which must still clear it.
  expect(game.stage.touch.touches).toHaveLength(0);
});

// During a start the node loses the finger, so 'top' gets a cancel and never the start. During an
// end the touch is already marked as over: no cancel follows, and the end goes on up to 'top'.
test.each<[TouchKind, (a: Node) => void, string[]]>([
  ['start', hide, ['a start', 'a cancel', 'top cancel']],
  ['start', (a) => a.destroy(), ['a start', 'top cancel']],
  ['end', hide, ['a start', 'top start', 'a end', 'top end']],
  ['end', (a) => a.destroy(), ['a start', 'top start', 'a end', 'top end']],
])('a node that goes in its own %s handler leaves nobody waiting, and nobody told twice', (kind, change, expected) => {
  const get = scene(node('top', {}, box('a')), 'a', 'top');
  get('a').on(kind, () => change(get('a')));
  tap();
  expect(heard).toEqual(expected);
});

test('two fingers: an event tells of all that are down on the node or below it, the lifted one included', () => {
  const get = scene(node('top', { size: [750, 600] }, box('a')));
  const counts: string[] = [];
  // An empty handler is enough to make 'a' the owner of finger 1, so the counts cover a finger
  // below 'top' as well as one on it.
  get('a').on('start', () => {});
  for (const kind of KINDS) get('top').on(kind, (event) => counts.push(`${kind} ${event.touches.length}`));
  game.touch('start', 0, 0, 1);
  game.touch('start', 200, 0, 2);
  game.touch('move', 220, 0, 2);
  game.touch('end', 0, 0, 1);
  game.touch('end', 220, 0, 2);
  // A lifted finger is removed only after its end has been sent, so the first end still counts 2
  // and the second 1.
  expect(counts).toEqual(['start 1', 'start 2', 'move 2', 'end 2', 'end 1']);
});

test('a mask that is switched on or off while hidden counts when it is shown', () => {
  const get = scene(
    node(
      'top',
      {},
      mask('window', { at: [300, 0], size: [100, 100], enabled: false, active: false }, box('a', [-300, 0])),
    ),
    'a',
  );
  // The window is away from the origin, so 'a' can be hit there only while the mask is off.
  get('window').active = true;
  tap();
  expect(heard).toEqual(['a start', 'a end']);
  const own = get('window').get(Mask);
  // If the mask were not found, the second tap would add two entries and the length below would be
  // 4.
  if (own) own.enabled = true;
  tap();
  expect(heard).toHaveLength(2);
});

test('while the game is paused no touch begins, and one that was down still ends', () => {
  scene(node('top', {}, box('a')), 'a');
  game.touch('start', 0, 0);
  game.stage.paused = true;
  game.touch('end', 0, 0);
  // The start of this tap is dropped during the pause, but its end is queued behind the earlier
  // one. After the pause the first end finishes the touch and the second finds no finger, so 'a
  // end' appears once.
  tap();
  expect(heard).toEqual(['a start']);
  game.stage.paused = false;
  game.tick();
  expect(heard).toEqual(['a start', 'a end']);
});
