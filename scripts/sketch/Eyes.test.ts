/*
 * Opens a level and expects no fault for a touch target, then lays a filled ellipse over it and
 * expects a fault with its name. Each check uses new Eyes, because one instance looks at a node
 * only once and keeps its earlier glances.
 */
import { expect, test } from 'vitest';
import { Graphics } from '../../src/engine/parts/Graphics.ts';
import { Node } from '../../src/engine/scene/Node.ts';
import { openLevel } from '../../src/testing/play.ts';
import { Eyes } from './Eyes.ts';

test('a thing that lies under another picture cannot be seen', async () => {
  const { g, level } = await openLevel(-21870);
  const cola = level.find('5_touchShowNode');
  if (!cola) throw new Error('there is no cola');
  const look = async () => {
    const eyes = new Eyes();
    eyes.look(cola);
    return eyes.faults();
  };
  expect(await look()).toEqual([]);
  const blot = new Node('blot');
  blot.add(Graphics).ellipse(0, 0, 150, 150).fill('#43304A');
  blot.setPosition(cola.x, cola.y);
  blot.zIndex = cola.zIndex + 1;
  cola.parent?.addChild(blot);
  await g.run(0.1);
  expect(await look()).toEqual(['5_touchShowNode cannot be seen when it is needed']);
});
