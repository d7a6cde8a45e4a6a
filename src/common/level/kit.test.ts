/** The kit's own rules: zoom and taps, spoken lines, sounds, marks, and the small components of level prefabs. */
import { expect, test, vi } from 'vitest';
import { Label } from '../../engine/parts/Label.ts';
import { Node } from '../../engine/scene/Node.ts';
import { has, instantiate, label, node } from '../../engine/scene/prefab.ts';
import { openGame, openLevel } from '../../testing/play.ts';
import { doubleFingerScaleCtl } from '../hands/doubleFingerScaleCtl.ts';
import { kelta_vok_TouchDragger } from '../hands/kelta_vok_TouchDragger.ts';
import type { Performer } from '../telling/Cue.ts';
import { InWindow } from '../telling/InWindow.ts';
import { Speech } from '../telling/Speech.ts';
import type { BrainLevelBase } from './BrainLevelBase.ts';
import { BrainLevelBase_setLevelSize } from './BrainLevelBase_setLevelSize.ts';
import { ClickLock } from './LevelUtil.ts';
import { bubbleOf, levelScene } from './levelScene.ts';
import { drive, ride } from './ride.ts';
import { SceneLevel } from './SceneLevel.ts';
import { slotRow } from './window.ts';

/** A window of 700 × 700 on a picture, with a thing in it that keeps its touches. */
async function zoomed() {
  const g = openGame();
  const frame = new Node('frame');
  const map = new Node('map');
  const thing = new Node('thing');
  frame.setSize(700, 700);
  map.setSize(1000, 780);
  thing.setSize(80, 80);
  thing.x = 200;
  // Touches that begin on the thing stay with it; the test with two fingers relies on this.
  thing.blocksTouch = true;
  map.addChild(thing);
  frame.addChild(map);
  const zoom = frame.add(doubleFingerScaleCtl, { map });
  g.game.stage.root.addChild(frame);
  await g.run(0.05);
  const heard: string[] = [];
  // The three callbacks write into one list, so tests can check the order of events as well as
  // their number.
  zoom.singleTouchCb = () => void heard.push('tap');
  zoom.touchMoveCb = () => void heard.push('pan');
  zoom.imgScaleStopByWheelCb = () => void heard.push('wheel rests');
  const finger = async (id: number, phase: 'start' | 'move' | 'end', x: number, y = 0) => {
    g.game.stage.touch.push({ id, phase, x, y });
    // Each phase gets frames of its own, so the component sees the steps of a gesture one after
    // another.
    await g.run(0.02);
  };
  return { g, zoom, map, heard, finger };
}

test('a picture that glides to something covers its window, even one that grows meanwhile', async () => {
  const { g, zoom, map } = await zoomed();
  const [thing] = map.children;
  thing?.setPosition(0, -340);
  zoom.reveal(thing ?? []);
  // The window grows after the glide has begun. At a scale of 1.1 the map is 858 high and may
  // shift by 79 in a window of 700, but only by 19 in one of 820; a limit taken at the start would
  // leave a gap.
  map.parent?.setSize(700, 820);
  await g.run(0.6);
  // Half of what the map is higher than its window is the furthest it can shift without showing an
  // edge.
  expect(Math.abs(map.y)).toBeLessThanOrEqual((map.height * map.scaleY - 820) / 2 + 0.01);
  // The thing lies low on the map, so the map must have moved up to bring it into view.
  expect(map.y).toBeGreaterThan(0);
});

test('a finger taps within its tolerance and pans beyond it; a pinch is never a tap', async () => {
  const { g, map, heard, finger } = await zoomed();
  await finger(1, 'start', 0);
  // The tolerance lies between 2 and 3: a shift of 2 is still a tap, one of 3 is a pan and gives
  // no tap when the finger lifts.
  await finger(1, 'move', 2);
  await finger(1, 'end', 2);
  expect(heard).toEqual(['tap']);
  await finger(1, 'start', 0);
  await finger(1, 'move', 3);
  await finger(1, 'end', 3);
  expect(heard).toEqual(['tap', 'pan']);
  // The fingers spread from 120 to 150 apart, which enlarges the map beyond its first scale of
  // 1.1. Neither of them may count as a tap or a pan when it lifts.
  await finger(1, 'start', -60);
  await finger(2, 'start', 60);
  await finger(2, 'move', 90);
  await finger(1, 'end', -60);
  await finger(2, 'end', 90);
  expect(heard).toEqual(['tap', 'pan']);
  expect(map.scaleX).toBeGreaterThan(1.1);
  // Far more turning than needed, to reach the largest scale, which is 3.
  for (let i = 0; i < 5; i++) {
    g.game.stage.touch.push({ id: 9, phase: 'wheel', x: 0, y: 0, scroll: 90_000 });
    await g.run(0.1);
  }
  expect(map.scaleX).toBe(3);
  await g.run(0.2);
  // Five turns 0.1 seconds apart count as one movement, so the callback comes once, after the
  // wheel has rested.
  expect(heard).toEqual(['tap', 'pan', 'wheel rests']);
});

test('a picture that shows its sides waits for a tap and goes on; a finger that moves it ends that', async () => {
  const { g, zoom, map, finger } = await zoomed();
  zoom.glance();
  await g.run(0.9);
  await finger(1, 'start', 0);
  const { x } = map;
  // The map must be away from its middle here, or standing still would prove nothing.
  expect(x).not.toBe(0);
  await g.run(0.3);
  expect(map.x).toBe(x);
  // Lifting the finger without moving it lets the glance go on, and that ends back at 0.
  await finger(1, 'end', 0);
  await g.run(2);
  expect(map.x).toBe(0);

  zoom.glance();
  await g.run(0.3);
  await finger(1, 'start', 0);
  // A shift of 50 is well beyond the tolerance, so this is a pan; the glance must not pull the map
  // back afterwards.
  await finger(1, 'move', -50);
  const moved = map.x;
  await finger(1, 'end', -50);
  await g.run(2);
  expect(map.x).toBe(moved);
});

test('a scene knows its things by their names, and not what helpers are made of', () => {
  const folder = { id: -1, level: SceneLevel, texts: { title: '', task: '', tips: [], answer: '' } };
  const scene = instantiate(levelScene(folder, node('tail'), bubbleOf('许可', [0, 0]), slotRow(3)));
  const names = scene.named().map(({ key }) => key);
  // The list holds the scene's own nodes and what was passed in, in tree order. The parts inside
  // the bubble and the row of slots are left out, so they cannot clash with a level's names.
  expect(names).toEqual(['game', 'tail', '许可说', 'answerLayoutNode', 'msg', 'dg', 'cw']);
});

test('a bubble stays in the window, and returns when its speaker does', async () => {
  const g = openGame();
  const frame = new Node('imgParentNode');
  const map = new Node('map');
  const bubble = new Node('bubble');
  frame.setSize(700, 700);
  map.setSize(1000, 780);
  bubble.setSize(400, 100);
  bubble.setPosition(300, 0);
  frame.addChild(map);
  map.addChild(bubble);
  bubble.add(InWindow);
  g.game.stage.root.addChild(frame);
  await g.run(0.05);
  // The bubble is 400 wide and would reach from 100 to 500, while the window ends at 350; adding
  // the width to `x` gives its right edge.
  expect(bubble.worldBox().x + 400).toBeLessThan(350);
  map.x = -200;
  await g.run(0.05);
  // With the map at -200 the bubble fits at its own place, from -100 to 300 in the window, so it
  // goes back to 300 on the map instead of keeping the corrected position.
  expect(bubble.x).toBeCloseTo(300);
});

test('a finger that holds a thing takes no part in zooming', async () => {
  const { map, heard, finger } = await zoomed();
  // At a scale of 1.1 the thing reaches from 176 to 264, so this finger holds it. The second one
  // is then alone on the map: its way of 20 is a pan, not a pinch.
  await finger(1, 'start', 210);
  await finger(2, 'start', 0);
  await finger(2, 'move', 20);
  await finger(2, 'end', 20);
  await finger(1, 'end', 210);
  expect(map.scaleX).toBe(1.1);
  await finger(2, 'start', 0);
  await finger(2, 'end', 0);
  // Letting go of the thing adds nothing to the list; the tap comes from the second finger's later
  // touch.
  expect(heard).toEqual(['pan', 'tap']);
});

test('what hangs on a line that another one cuts comes after that one', async () => {
  const { g, component } = await openLevel(-21870);
  const level = component as BrainLevelBase;
  const bubble = instantiate(node('bubble', {}, label('text', '')));
  level.node.addChild(bubble);
  const speech = new Speech(level.sounds, level.node, bubble);
  const heard: string[] = [];
  // `done` writes the text down, so `heard` shows whose follow-up ran and in which order.
  const line = (text: string, always = false) =>
    speech.say(text, { hold: 1, always, done: () => void heard.push(text) });
  line('一', true);
  await g.run(0.5);
  line('二');
  await g.run(0.5);
  line('三', true);
  expect(bubble.getBelow(Label)?.text).toBe('三');
  // The first line was cut, but its follow-up has not run yet; it waits for the line that took its
  // place.
  expect(heard).toEqual([]);
  await g.run(1.4);
  // The second line was said without `always` and its `done` is not called, while the first one's
  // still comes, ahead of the third's.
  expect(heard).toEqual(['一', '三']);
  await g.run(0.1);
  expect(bubble.active).toBe(false);
});

test('a sound stopped on its way never starts, and one that does not exist says so', async () => {
  const { g, component } = await openLevel(-21886);
  const level = component as BrainLevelBase;
  const stopped = [level.playLevelSound('music'), level.playLevelSound('music')];
  // Called without waiting for either sound, so both are still on their way; each promise then
  // gives -1 instead of an id.
  level.stopLevelSound('music');
  expect(await Promise.all(stopped)).toEqual([-1, -1]);
  expect(await level.playLevelSound('no such sound')).toBe(-1);
  const playing = await level.playLevelSound('music', true);
  await g.run(60);
  // After 60 seconds the sound is still kept, and exactly once, so that it can be stopped.
  expect(level.audioCaches.filter((sound) => sound.id === playing)).toHaveLength(1);
  level.stopLevelAllSound();
  expect(level.audioCaches).toHaveLength(0);
});

test('a mark that was shown over a node returns to the upper edge', async () => {
  const { g, component } = await openLevel(-21870);
  const level = component as BrainLevelBase;
  const home = level.dgNode?.position.y;
  level.playRightOnce(level.dict['3_touchShowNode'], 0.3);
  expect(level.dgNode?.position.y).not.toBe(home);
  await g.run(0.6);
  expect(level.dgNode?.active).toBe(false);
  // Without a node the mark must go to its usual place, not stay where the call before had put it.
  level.playRight(undefined, 3);
  expect(level.dgNode?.position.y).toBe(home);
  await g.run(2.9);
  // The win is reported before the 3 seconds are over, the popup only after them: nothing at 2.9,
  // one event at 3.1.
  expect([g.events('won').length, g.events('winShown').length]).toEqual([1, 0]);
  await g.run(0.2);
  expect(g.events('winShown')).toHaveLength(1);
});

// Two widths on either side of the border: one unit more than 640 changes the place of both the
// list and the title.
test.each([
  [640, -370.075, 4.249],
  [641, -384.564, 0],
])('a list %i wide moves to %d', async (width, y, title) => {
  const g = openGame();
  const ui = node('node_ui', {}, node('first'), node('lblTitle'), node('lblTime'));
  const root = instantiate(
    node(
      'level',
      {},
      [has(BrainLevelBase_setLevelSize)],
      node('game', {}, node('answerLayoutNode', { size: [width, 90] }), ui),
    ),
  );
  g.game.stage.root.addChild(root);
  // The component does its work once the stage runs, so the places are read after a few frames.
  await g.run(0.05);
  expect(root.find('answerLayoutNode')?.y).toBe(y);
  expect(root.find('lblTitle')?.y).toBe(title);
  expect(root.find('lblTime')?.active).toBe(false);
});

test('a dragger that went too far is set back and misses that step', async () => {
  const g = openGame();
  const thing = new Node('thing');
  thing.setSize(100, 100);
  // The thing starts 15 below the lowest place it may have, which is -400.
  thing.y = -415;
  const dragger = thing.add(kelta_vok_TouchDragger);
  g.game.stage.root.addChild(thing);
  const move = async (phase: 'start' | 'move', x: number) => {
    g.game.stage.touch.push({ id: 1, phase, x, y: -415 });
    await g.run(0.02);
  };
  await move('start', 0);
  await move('move', 10);
  // The first step only corrects `y`; its 10 to the side are lost. The next step counts again, so
  // the thing is at 10 while the finger is at 20.
  expect(thing.position).toEqual({ x: 0, y: -400 });
  await move('move', 20);
  expect(thing.position).toEqual({ x: 10, y: -400 });
  dragger.stopMove();
  await move('move', 30);
  expect(thing.x).toBe(10);
});

test('a locked call runs again only after its time', () => {
  const run = vi.fn();
  let now = 0;
  const locked = ClickLock(0.5, () => now, run);
  // The loop assigns the outer `now`, which the clock reads. The calls at 0, 0.6 and 1.2 run. The
  // one at 0.3 is dropped and must not renew the lock, or the call at 0.6 would be dropped too and
  // only two would run.
  for (now of [0, 0.3, 0.6, 1.2]) locked();
  expect(run).toHaveBeenCalledTimes(3);
});

test('land glides by behind the windows, comes round again, stands while its level stands, and brakes', async () => {
  const g = openGame();
  const scene = instantiate(node('scene', {}, ride('bg', { speed: 100 })));
  g.game.stage.root.addChild(scene);
  const way = scene.child('bgView')?.child('bgWay');
  if (!way) throw new Error('no way');
  await g.run(1);
  // A second at speed 100 makes about 100; the check leaves some room.
  expect(way.x).toBeLessThan(-80);
  scene.standsStill = true;
  const { x } = way;
  await g.run(1);
  expect(way.x).toBe(x);
  scene.standsStill = false;
  // Twelve seconds cover about 1200, more than the 1050 between the two ends, so the way has to
  // come round at least once and still stay between -1050 and 0.
  for (let i = 0; i < 12; i++) {
    await g.run(1);
    expect(Math.abs(way.x + 525)).toBeLessThanOrEqual(525);
  }
  // The step is called by hand. It gets a performer that can only find the way, and the scene as
  // its scope.
  drive(0)({ find: () => way } as unknown as Performer, scene, () => {});
  // Braking takes time, so the test waits before it checks that the way no longer moves.
  await g.run(6);
  const stop = way.x;
  await g.run(1);
  expect(way.x).toBe(stop);
});
