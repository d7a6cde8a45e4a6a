/** Hidden things that are counted. */
import { expect, test } from 'vitest';
import type { HiddenCountLevel } from '../../common/spot/HiddenCountLevel.ts';
import { openLevel } from '../../testing/play.ts';

test('one find at a time flies into the list, and only what lies open is found', async () => {
  const { g, component } = await openLevel(-21768);
  const level = component as HiddenCountLevel;
  await g.tap('抱枕');
  await g.tap('盆栽');
  await g.tap('吊灯');
  await g.run(2);
  expect(level.curNum).toBe(2);
  await g.tap('吊灯');
  await g.run(2);
  expect([level.curNum, g.find('labTopNumInfo')?.text]).toEqual([8, '8/3000']);
});

test('the shoes on his feet are out of reach while he lies under the others', async () => {
  const { g, component } = await openLevel(-21768);
  const level = component as HiddenCountLevel;
  await g.tap('柜子');
  expect(g.find('鞋1')?.visible).toBe(false);
  await g.tap('柜子鞋子');
  await g.run(2);
  await g.tap('鞋1');
  await g.run(2);
  expect(level.curNum).toBe(702);
});

test('a hammer that misses stays where it is, scissors go home', async () => {
  const { g } = await openLevel(-21768);
  const places = () => ['锤子', '剪刀'].map((tool) => g.node(tool)?.position);
  const [hammer, scissors] = places();
  await g.drag('锤子', 'girl');
  await g.drag('剪刀', 'girl');
  await g.run(1);
  expect(places()[0]).not.toEqual(hammer);
  expect(places()[1]).toEqual(scissors);
});

test('everything is seen in one last picture before the win is told', async () => {
  const { g, component } = await openLevel(-21768);
  (component as HiddenCountLevel).curNum = 2998;
  await g.tap('盆栽');
  await g.run(1);
  expect(g.find('finale')?.visible).toBe(false);
  await g.run(2.2);
  expect([g.find('finale')?.visible, g.events('won').length]).toEqual([true, 0]);
  await g.run(2);
  expect(g.events('won').length).toBe(1);
});
