/** Bodies fall the same way however frames come, pass through each other when told to, and leave with their nodes. */
import { expect, test } from 'vitest';
import { Node } from '../scene/Node.ts';
import { Stage } from '../scene/Stage.ts';
import { type Contact, World } from './World.ts';

/**
 * Everything hangs under `home`, the world's own node, so node positions and simulation places
 * differ only by the pixel-to-metre scale.
 */
function hall() {
  const faults: unknown[] = [];
  const stage = new Stage((error) => faults.push(error));
  const home = stage.root.addChild(new Node('home'));
  const world = new World(home);
  const thing = (name: string, x: number, y: number, [width, height] = [40, 40]) => {
    const node = home.addChild(new Node(name));
    node.setPosition(x, y);
    node.setSize(width ?? 0, height ?? 0);
    return node;
  };
  // Its top lies at y -190 (-200 plus half of 20), so a 40 pixel thing comes to rest with its
  // centre near -170.
  const floor = world.add(thing('floor', 0, -200, [600, 20]), { kind: 'static', tag: 10 });
  return { stage, home, world, thing, floor, faults };
}

test('the same fall in every run, in many short frames or in few long ones', () => {
  const fall = (dt: number) => {
    const { stage, world, thing } = hall();
    const ball = thing('ball', 3, 200);
    world.add(ball, { shapes: [{ circle: 20 }], bounce: 0.4 });
    // Stopping half a frame short keeps rounding in the summed time from adding a tick: 120 at
    // 1/60, 60 at 1/30.
    for (let time = 0; time < 2 - dt / 2; time += dt) stage.tick(dt);
    return [ball.x, ball.y, ball.angle];
  };
  expect(fall(1 / 60)).toEqual(fall(1 / 60));
  // Exact equality holds because `World.step` splits a 1/30 frame into two fixed steps, so both
  // runs simulate 120.
  expect(fall(1 / 30)).toEqual(fall(1 / 60));
  expect(fall(1 / 60)[1]).toBeGreaterThan(-171);
});

test('a contact that is switched off lets both pass; what is asked for in a contact happens after the step', () => {
  const { stage, home, world, thing, faults } = hall();
  const shelf = world.add(thing('shelf', 0, 0, [200, 10]), { kind: 'static', tag: 2 });
  const box = world.add(thing('box', 0, 100), { tag: 1 });
  const met: number[] = [];
  box.onBeginContact = (contact: Contact) => {
    met.push(contact.other.tag);
    // The world remembers this contact and disables it again before each solve until it ends.
    if (contact.other === shelf) contact.disabled = true;
    else box.kind = 'static';
  };
  for (let i = 0; i < 150; i++) stage.tick(1 / 60);
  expect(met).toEqual([2, 10]);
  expect(box.kind).toBe('static');
  // Stopped by the shelf, the centre would stay near 25.
  expect(box.node.y).toBeLessThan(-160);
  home.destroy();
  stage.tick(1 / 60);
  stage.tick(1 / 60);
  expect([stage.census().parts, faults]).toEqual([0, []]);
});

test('a hinge holds until it is removed; a node that is moved takes its body along', () => {
  const { stage, world, thing } = hall();
  const nail = world.add(thing('nail', 0, 100, [10, 10]), { kind: 'static', sensor: true });
  const board = world.add(thing('board', 60, 100, [160, 20]));
  const hinge = world.hinge(nail, board, { x: 0, y: 100 });
  for (let i = 0; i < 240; i++) stage.tick(1 / 60);
  // The board's centre hangs 60 pixels from the hinge, so its lowest point is 40; the rest is
  // slack.
  expect(board.node.y).toBeGreaterThan(30);
  hinge.remove();
  // A second removal finds no matching joint and does nothing.
  hinge.remove();
  // The next step's `pull` notices the moved node and carries the body there, but its speed
  // remains, hence the loose check on x.
  board.node.setPosition(200, 100);
  stage.tick(1 / 60);
  expect(Math.round(board.node.x)).toBeGreaterThan(190);
  for (let i = 0; i < 200; i++) stage.tick(1 / 60);
  expect(board.node.y).toBeLessThan(-150);
});
