/** Where the mark of a win comes. */
import { expect, test } from 'vitest';
import { Sprite } from '../../engine/parts/Sprite.ts';
import { has, instantiate, node, type XY } from '../../engine/scene/prefab.ts';
import { openGame } from '../../testing/play.ts';
import { freePlace } from './freePlace.ts';

/** A level in which things stand there, and its mark. */
function placeBeside(isOpen: boolean, ...boxes: { at: XY; size: XY }[]) {
  // `freePlace` passes over nodes that draw nothing, so each box gets a Sprite.
  const things = boxes.map((options, i) => node(`n${i}`, options, [has(Sprite)]));
  const level = instantiate(node('level', {}, ...things, node('dg', { size: [200, 160] })));
  openGame().game.stage.root.addChild(level);
  const mark = level.child('dg');
  if (!mark) throw new Error('no mark');
  return freePlace(mark, level, isOpen);
}

test('the mark comes where the picture is empty: above, beside what hangs there, or on the floor', () => {
  expect(placeBeside(true)).toEqual({ x: 0, y: 350 });
  // This box spans x from -210 to 90. The mark is 200 wide, so at 125 it would still overlap by
  // 65, while at 190 it just clears the box.
  const beside = placeBeside(true, { at: [-60, 350], size: [300, 200] });
  expect(beside.y).toBe(350);
  expect(beside.x).toBeGreaterThan(100);
  // The wall covers y from 40 to 460. The upper row then costs 1 for full cover, the floor only
  // its own 0.8; without a floor the upper row wins over 1.5 for the middle one.
  const wall = { at: [0, 250], size: [700, 420] } as { at: XY; size: XY };
  expect(placeBeside(true, wall).y).toBeLessThan(0);
  expect(placeBeside(false, wall).y).toBeGreaterThan(0);
});
