/** Figures whose parts change: every state of them shows one head, two arms and one suit of clothes, and nothing that has no picture. */
import { expect, it } from 'vitest';
import { poseOf } from '../../src/engine/parts/pose.ts';
import { crowd, pairOf, repaired } from '../cast/index.ts';
import { prop } from '../draw/index.ts';
import { person } from '../people/index.ts';
import type { Rig } from '../recipes.ts';

const shown = ({ parts, figure }: Rig, looks: Record<string, number>): string[] =>
  poseOf(figure, 'idle', 0, looks).flatMap(({ key }) => {
    if (key) expect(parts[key]?.svg).toBeTruthy();
    return key ?? [];
  });

it('shows one head and the clothes of the moment, whatever has been put right', () => {
  const nuo = repaired(
    'chengNuo',
    {},
    { head: ['left', 'happy'], leftArm: ['cheer'], body: ['pyjamas'] },
    { leaf: ['hair', prop('fallen-leaf', 40)] },
  );
  expect([nuo.figure.who, nuo.figure.looks]).toEqual(['程诺', { body: 2, head: 2, leftArm: 2, leaf: 2 }]);
  const at = (looks: Record<string, number>) => shown(nuo, looks);
  const heads = [at({}), at({ head: 1 })].map((keys) => keys.filter((key) => key.startsWith('head')));
  expect(heads).toEqual([['head-own'], ['head2-own']]);
  expect(at({ leaf: 1 })).toHaveLength(at({}).length - 1);
  // Clothes change on trunk, arms and legs alike.
  expect(at({ body: 1 }).filter((key) => key.startsWith('trunk') && at({}).includes(key))).toEqual([]);
});

it('changes skin, face and arms at once, and keeps what is the same', () => {
  const grandpa = pairOf('grandpa', 'cold', 'warm');
  const [cold, warm] = [shown(grandpa, {}), shown(grandpa, { whole: 1 })];
  const kept = warm.filter((key) => cold.includes(key));
  expect(kept).toContain('shadow');
  expect(kept.filter((key) => key.startsWith('head'))).toEqual([]);
  expect([cold, warm].map((keys) => keys.filter((key) => key.startsWith('head')).length)).toEqual([1, 1]);
  expect(warm.length - kept.length).toBeGreaterThan(1);
});

it('draws a crowd of whom no two look alike, each with the mark', () => {
  const people = crowd(50, 2, { wears: ['scarf'] });
  expect(new Set(people.map((look) => person(look).svg)).size).toBe(50);
  expect(people.every(({ wears }) => wears?.includes('scarf'))).toBe(true);
});
