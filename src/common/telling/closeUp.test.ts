/** What is looked at from near. */
import { expect, test } from 'vitest';
import { instantiate, node } from '../../engine/scene/prefab.ts';
import { openGame } from '../../testing/play.ts';
import { closeUp } from '../level/window.ts';
import { isGrowing } from './CloseUp.ts';

test('a close-up grows, is gone at once when it is put away, and leaves nothing behind', async () => {
  const g = openGame();
  const root = instantiate(node('level', {}, closeUp('paper', node('name', { size: [90, 90] }))));
  g.game.stage.root.addChild(root);
  const [paper, name] = [root.find('paper'), root.find('name')];
  if (!paper || !name) throw new Error('no paper');
  paper.active = true;
  // 0.05 seconds falls within the growth, so the width is still below 90; by 0.45 it has ended.
  await g.run(0.05);
  expect(isGrowing(name)).toBe(true);
  expect(name.worldBox().width).toBeLessThan(90);
  await g.run(0.4);
  expect(isGrowing(name)).toBe(false);
  expect(name.worldBox().width).toBe(90);
  paper.active = false;
  await g.run(0.05);
  // Its shadow shrinks, and nobody can touch that.
  expect(root.children.map((one) => [one.active, one.blocksTouch])).toEqual([
    [false, true],
    [true, false],
  ]);
  // The shrinking node must have removed itself by now, 0.45 seconds after the closing.
  await g.run(0.4);
  expect(root.children).toEqual([paper]);
  // A second opening has to reach the full 90 again, so no scale may be left over from the first
  // round.
  paper.active = true;
  await g.run(0.4);
  expect(name.worldBox().width).toBe(90);
  // Who goes with the whole level leaves no shadow.
  root.active = false;
  // Paper itself is still active here, only its parent is off; after the same 0.05 seconds the
  // earlier closing still showed a second child.
  await g.run(0.05);
  expect(root.children).toEqual([paper]);
});
