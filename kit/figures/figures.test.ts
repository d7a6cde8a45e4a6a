/** Figures whose parts change: every state of them shows one head, two arms and one suit of clothes, and nothing that has no picture. */
import { expect, it } from 'vitest';
import { poseOf } from '../../src/engine/parts/pose.ts';
import { crowd, pairOf, repaired } from '../cast/index.ts';
import { prop } from '../draw/index.ts';
import { anchors, type PersonOptions, person } from '../people/index.ts';
import type { Rig } from '../recipes.ts';

/**
 * Picture keys at the very start of 'idle', where heads wear their own face and not the blink. The
 * check inside runs for every state that a test asks for.
 */
const shown = ({ parts, figure }: Rig, looks: Record<string, number>): string[] =>
  poseOf(figure, 'idle', 0, looks).flatMap(({ key }) => {
    if (key) expect(parts[key]?.svg).toBeTruthy();
    // The empty array vanishes in flatMap, so slots that show nothing do not count in the lengths
    // compared below.
    return key ?? [];
  });

it('shows one head and the clothes of the moment, whatever has been put right', () => {
  const nuo = repaired(
    'chengNuo',
    {},
    { head: ['left', 'happy'], leftArm: ['cheer'], body: ['pyjamas'] },
    { leaf: ['hair', prop('fallen-leaf', 40)] },
  );
  // A single look is followed by the person's own, hence 2 for leftArm and body; head names two
  // looks itself, and a thing counts 2 even when nothing comes after it.
  expect([nuo.figure.who, nuo.figure.looks]).toEqual(['程诺', { body: 2, head: 2, leftArm: 2, leaf: 2 }]);
  const at = (looks: Record<string, number>) => shown(nuo, looks);
  const heads = [at({}), at({ head: 1 })].map((keys) => keys.filter((key) => key.startsWith('head')));
  expect(heads).toEqual([['head-own'], ['head2-own']]);
  // The leaf has no second drawing, so its look 1 removes exactly one picture.
  expect(at({ leaf: 1 })).toHaveLength(at({}).length - 1);
  // Clothes change on trunk, arms and legs alike.
  expect(at({ body: 1 }).filter((key) => key.startsWith('trunk') && at({}).includes(key))).toEqual([]);
});

it('changes skin, face and arms at once, and keeps what is the same', () => {
  const grandpa = pairOf('grandpa', 'cold', 'warm');
  const [cold, warm] = [shown(grandpa, {}), shown(grandpa, { whole: 1 })];
  const kept = warm.filter((key) => cold.includes(key));
  expect(kept).toContain('shadow');
  // Every whole look has head slots of its own, even if the drawings were equal, so no head key
  // may be in both states.
  expect(kept.filter((key) => key.startsWith('head'))).toEqual([]);
  expect([cold, warm].map((keys) => keys.filter((key) => key.startsWith('head')).length)).toEqual([1, 1]);
  // The head accounts for one new picture; more than one means that something else changed with
  // it.
  expect(warm.length - kept.length).toBeGreaterThan(1);
});

it('draws a crowd of whom no two look alike, each with the mark', () => {
  const people = crowd(50, 2, { wears: ['scarf'] });
  expect(new Set(people.map((look) => person(look).svg)).size).toBe(50);
  expect(people.every(({ wears }) => wears?.includes('scarf'))).toBe(true);
});

it('puts hands where they should be, and lets the body lean for what is too far', () => {
  const cases: [PersonOptions, number, number][] = [
    [{}, 100, 236],
    [{}, 165, 240],
    [{ pose: 'sit' }, 120, 230],
    [{ side: 'left' }, -130, 210],
    [{ sex: 'f', age: 'child' }, 10, 190],
  ];
  // The hand may miss its target by less than two units, measured in a straight line.
  for (const [look, x, y] of cases) {
    const [hx, hy] = anchors({ ...look, armsDo: [undefined, { to: [x, y] }] }).rightHand;
    expect(Math.hypot(hx - x, hy - y)).toBeLessThan(2);
  }
  // A target at 600 is out of reach even with leaning: the hand has to stay below 230.
  const [x] = anchors({ armsDo: [undefined, { to: [600, 200] }] }).rightHand;
  expect(x).toBeLessThan(230);
});

it('takes the whole body along when an arm reaches far, and back when it is mended', () => {
  const ma = repaired(
    'rider',
    {},
    { rightArm: [{ to: [180, 240] }] },
    { rose: ['rightHand', prop('rose', 50), false] },
  );
  // The reaching arm is look 0, and the person's own arm follows as look 1.
  const [far, back] = [shown(ma, {}), shown(ma, { rightArm: 1 })];
  for (const keys of [far, back]) expect(keys.filter((key) => key.startsWith('head'))).toHaveLength(1);
  // Leaning moves every piece on the body, so each state has its own slots. The shadow is drawn
  // once and belongs to both.
  expect(far.filter((key) => back.includes(key))).toEqual(['shadow']);
  expect(shown(ma, { rose: 1 })).toHaveLength(far.length - 1);
});
