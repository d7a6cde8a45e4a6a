/** Layouts, scrolling lists and pages: places, gliding, and who gets the finger. */
import { beforeEach, expect, test } from 'vitest';
import type { Node } from '../scene/Node.ts';
import { instantiate, type NodeOptions, node, type Prefab } from '../scene/prefab.ts';
import { type TestStage, testStage } from '../testStage.ts';
import { Layout } from './Layout.ts';
import { PageView } from './PageView.ts';
import { button, column, grid, pages, row, scroll } from './prefabs.ts';
import { ScrollView } from './ScrollView.ts';

/**
 * Checks where layouts, lists and pages put their children, and how they share a finger with the
 * cells or buttons beneath. Helpers build a list or a book on a stage made new for each test; its
 * callbacks write into the shared log. Layouts are read after a tick, as changes to children show
 * only once a frame has passed, and glides after a run long enough to let them end.
 */
let game: TestStage;
let log: string[];

beforeEach(() => {
  game = testStage();
  log = [];
});

const cell = (name: string, width = 100, options: NodeOptions = {}): Prefab =>
  node(name, { size: [width, 50], ...options });
const places = (top: Node) => Object.fromEntries(top.children.map((one) => [one.key, [one.x, one.y]]));

// In the first row 100 + 20 + 60 makes 180, so it begins at -90 and the middles are -40 and 60. In
// the second, the higher z puts a after b, and b stands with its anchor on the left end, -100,
// still taking its unscaled 100. In the grid a third cell would need 320 of 250, so it starts a
// new line, 60 lower.
test.each<[string, Prefab, Record<string, [number, number]>]>([
  [
    'a row in the middle, other heights stay',
    row('r', { spacing: 20 }, cell('a'), cell('b', 60, { at: [0, 7] })),
    { a: [-40, 0], b: [60, 7] },
  ],
  [
    'drawing order decides, hidden ones leave no gap, anchors and scales do not matter',
    row(
      'r',
      { spacing: 0 },
      cell('a', 100, { z: 2 }),
      cell('off', 100, { active: false }),
      cell('b', 100, { anchor: [0, 0.5], scale: 0.5 }),
    ),
    { a: [50, 0], off: [0, 0], b: [-100, 0] },
  ],
  [
    'overlapping, from the left edge',
    row('r', { size: [400, 50], align: 'start', padding: 10, spacing: -30 }, cell('a'), cell('b')),
    { a: [-140, 0], b: [-70, 0] },
  ],
  [
    'a column runs down',
    column('c', { size: [100, 300], align: 'start', spacing: 10 }, cell('a'), cell('b')),
    { a: [0, 125], b: [0, 65] },
  ],
  [
    'a grid breaks where the row is full',
    grid('g', { size: [250, 200], align: 'start', spacing: 10 }, cell('a'), cell('b'), cell('c')),
    { a: [-75, 75], b: [35, 75], c: [-75, 15] },
  ],
])('layout: %s', (_, prefab, expected) => {
  const top = game.put(prefab);
  game.tick();
  expect(places(top)).toEqual(expected);
});

test('a layout closes gaps, rests while switched off, and is laid out again when switched on', () => {
  const top = game.put(row('r', {}, cell('a'), cell('b'), cell('c')));
  const layout = top.get(Layout) as Layout;
  game.tick();
  top.child('a')?.destroy();
  game.tick();
  expect(places(top)).toEqual({ b: [-50, 0], c: [50, 0] });
  layout.enabled = false;
  top.child('b')?.setSize(300, 50);
  top.child('c')?.setPosition(7, 7);
  game.tick();
  // Switched off, the layout leaves both the new width of b and the new place of c alone.
  expect(places(top)).toEqual({ b: [-50, 0], c: [7, 7] });
  layout.enabled = true;
  game.tick();
  // Now 300 + 100 are centred: b from -200 to 100, c from 100 to 200. Only x is set by a row, so
  // the 7 in y stays.
  expect(places(top)).toEqual({ b: [-50, 0], c: [150, 7] });
  layout.align = 'start';
  top.width = 600;
  game.tick();
  expect(places(top)).toEqual({ b: [-150, 0], c: [50, 7] });
});

test('layouts within layouts are right in the frame that shows them', () => {
  const wrap = (name: string, ...more: Prefab[]) => row(name, { resize: true, padding: 10, size: [0, 50] }, ...more);
  const top = game.put(row('top', {}, cell('a'), wrap('w1', wrap('w2', wrap('w3', wrap('w4', cell('x')))))));
  game.tick();
  // Each wrap adds 10 on both sides, so 100 grows to 120, 140, 160 and 180. With a that is 280,
  // from -140 on. One tick has to be enough, so inner rows must have their size before the outer
  // ones are placed.
  expect(places(top)).toEqual({ a: [-90, 0], w1: [50, 0] });
});

/** A window of 300 onto ten cells of 100. */
function list(options: { way: 'horizontal' | 'vertical'; strip?: boolean }): { view: ScrollView; content: Node } {
  const cells = Array.from({ length: 10 }, (_, i) => node(`c${i}`, { size: [100, 100] }));
  const top = game.put(scroll('list', { size: [300, 300], scroll: options }, ...cells));
  // The content has its full length of 1000 only after this tick; less the window of 300, the list
  // can scroll by 700.
  game.tick();
  const view = top.get(ScrollView) as ScrollView;
  const content = view.content as Node;
  for (const one of content.children) {
    for (const kind of ['start', 'move', 'end', 'cancel'] as const) one.on(kind, () => log.push(`${one.key} ${kind}`));
  }
  return { view, content };
}

test('a list starts at its start, follows the finger, glides and stays within its ends', () => {
  for (const way of ['horizontal', 'vertical'] as const) {
    const { view, content } = list({ way });
    // The edge where the list begins: left when it lies, top when it stands. It moves out of the
    // window as the offset grows, left or up, which is the sign in out.
    const edge = () => (way === 'horizontal' ? content.x - content.width / 2 : content.y + content.height / 2);
    const out = way === 'horizontal' ? -1 : 1;
    // Turns a distance along the list into a finger's place, so that a growing number pulls onward
    // in both directions. Its parameter hides the loop's way, hence the look at the content's
    // width.
    const at = (way: number): [number, number] => (content.width > 300 ? [-way, 0] : [0, way]);
    expect([edge(), view.share]).toEqual([150 * out, 0]);
    game.swipe(at(-50), at(60), 10);
    const swiped = view.offset;
    expect(swiped).toBeGreaterThan(80);
    game.run(2);
    expect(view.offset).toBeGreaterThan(swiped + 50);
    view.scrollTo(1);
    game.swipe(at(0), at(90));
    // Under the finger the list may be pulled past its end; released, it comes back to exactly
    // 700.
    expect(view.offset).toBeGreaterThan(view.limit);
    game.run(2);
    expect([view.offset, edge()]).toEqual([700, (150 + 700) * out]);
    // Clears the stage for the other direction, and shows that a destroyed list leaves nothing
    // running.
    game.stage.root.destroyChildren();
    game.tick();
    expect(game.stage.animated.size).toBe(0);
  }
});

test('a clear pull takes the finger from the cell beneath, a tap and a pull across do not', () => {
  list({ way: 'horizontal' });
  game.swipe([0, 0], [8, 0]);
  expect(log.at(-1)).toBe('c1 end');
  log = [];
  game.swipe([0, 0], [30, 40]);
  // The pull is steeper than it is wide, so a horizontal list leaves its moves to the cell.
  expect(log.filter((one) => one.includes('move'))).toHaveLength(6);
  log = [];
  game.swipe([0, 0], [-60, 0]);
  // The cell hears a start and one move before the pull is clear, then a cancel in place of an
  // end, so it can't take the pull for a tap.
  expect(log).toEqual(['c1 start', 'c1 move', 'c1 cancel']);
});

test('a strip leaves the finger to its cells; switched off and on under the finger it neither jumps nor glides', () => {
  const { view } = list({ way: 'horizontal', strip: true });
  game.touch('start', 0, 0);
  game.touch('move', -20, 0);
  game.touch('move', -40, 0);
  // The first 20 are spent on making the pull clear and only the next 20 scroll. The cell has
  // heard the start and both moves, as a strip does not take the finger away.
  expect([view.offset, log.length]).toEqual([20, 3]);
  view.enabled = false;
  game.touch('move', -100, 50);
  view.enabled = true;
  game.touch('move', -140, 50);
  game.touch('end', -140, 50);
  game.run(1);
  // The finger went on by 100 since the offset was 20, and none of it counts: a drag that was
  // broken off is not resumed, and gives no speed to glide with.
  expect(view.offset).toBe(20);
  expect(log.at(-1)).toBe('c1 cancel');
  game.swipe([0, 0], [-40, 0]);
  expect(view.offset).toBeGreaterThan(40);
});

test('a list goes to a share, to a cell and by the wheel, and closes up when cells go', () => {
  const { view, content } = list({ way: 'vertical' });
  // Half of 700, reached over a tenth of a second; without a time the list jumps, and a share of 7
  // counts as 1.
  view.scrollTo(0.5, 0.1);
  game.run(0.2);
  expect(view.offset).toBe(350);
  view.scrollTo(7);
  expect(view.offset).toBe(700);
  view.reveal(content.child('c1') as Node);
  expect(view.offset).toBe(100);
  game.stage.touch.push({ id: 0, phase: 'wheel', x: 0, y: 0, scroll: -1000 });
  game.run(0.3);
  expect(view.offset).toBe(200);
  content.addChild(instantiate(node('new', { size: [100, 100] })));
  view.scrollTo(1);
  // No tick lies between adding the cell and scrolling, so the new length of 1100 must be measured
  // right here to reach 800.
  expect(view.offset).toBe(800);
  for (const one of content.children.slice(0, 6)) one.destroy();
  game.run(2);
  // Five cells are left, 500 long, so the limit falls to 200 and the list comes back from 800 by
  // itself.
  expect([view.offset, content.y + content.height / 2]).toEqual([200, 350]);
});

function book(): { view: PageView; turned: number[] } {
  const page = (name: string) =>
    node(name, { size: [1000, 780] }, button('b', { size: [200, 200], onClick: () => log.push(name) }));
  // The pages are wider than the view, and each turn moves the content by a page's 1000, not by
  // the view's 750.
  const top = game.put(pages('pageView', { size: [750, 700] }, page('p0'), page('p1'), page('p2')));
  const view = top.get(PageView) as PageView;
  const turned: number[] = [];
  view.onTurn = (index) => turned.push(index);
  game.tick();
  return { view, turned };
}

test.each<[string, [number, number], number]>([
  ['a long drag turns one page', [-500, 0], 1],
  ['a short slow one goes back', [-100, 0], 0],
  ['over the end nothing comes', [400, 0], 0],
  ['up and down is not for it', [-60, 300], 0],
])('pages: %s', (_, to, expected) => {
  const { view, turned } = book();
  game.swipe([0, 0], to, 40);
  game.run(0.5);
  // Turning is told once, and not at all when the page springs back.
  expect([view.page, turned]).toEqual([expected, expected ? [1] : []]);
  expect(view.content?.x).toBeCloseTo(-1000 * expected);
  // Each drag begins on the page's button, yet none may click it; the tap afterwards does, and its
  // name proves which page is in the middle.
  expect(log).toEqual([]);
  game.swipe([0, 0], [0, 0], 1);
  expect(log).toEqual([`p${expected}`]);
});

test('locked pages turn by code alone; locking holds for the finger that is down, and locking twice is once', () => {
  const { view, turned } = book();
  game.touch('start', 0, 0);
  game.touch('move', -100, 0);
  game.touch('move', -400, 0);
  view.lock();
  view.lock();
  game.touch('move', -500, 0);
  game.touch('end', -500, 0);
  game.run(0.5);
  // Released after 500 this drag would turn the page, as in the table above, but the lock sends it
  // back to 0.
  expect(view.page).toBe(0);
  expect(view.content?.x).toBeCloseTo(0);
  view.setCurrentPageIndex(2);
  expect(view.page).toBe(2);
  // The index changes at once, while onTurn waits until the page has arrived.
  expect(turned).toEqual([]);
  game.run(0.5);
  view.setCurrentPageIndex(-1);
  view.setCurrentPageIndex(3);
  // Indexes outside 0 to 2 are ignored, not drawn to the nearest page.
  expect([view.page, turned]).toEqual([2, [2]]);
  view.unlock();
  view.unlock();
  game.swipe([0, 0], [300, 0]);
  game.run(0.5);
  expect([view.page, turned]).toEqual([1, [2, 1]]);
});

test('a page that a finger turns back on its way tells so', () => {
  const { view, turned } = book();
  view.setCurrentPageIndex(1);
  game.run(0.1);
  game.swipe([0, 0], [300, 0]);
  game.run(0.5);
  // Page 1 was never reached, so it is not told; 0 is, although the book began there.
  expect([view.page, turned]).toEqual([0, [0]]);
});
