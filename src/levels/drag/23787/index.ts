import {
  call,
  change,
  effect,
  type FollowOptions,
  hide,
  moveTo,
  remark,
  type Step,
  say,
  sequence,
  show,
  unveil,
} from '../../../common/drag/index.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';

/** Thirteen families of eight or nine, from the top; great-grandmother sits already. */
const FAMILIES = 13;
/** Families that are one since a wedding; each couple is a group of its own. */
export const COUPLES: Readonly<Record<number, readonly [upper: number, lower: number]>> = {
  14: [7, 8],
  15: [9, 10],
  16: [12, 13],
  17: [3, 4],
  18: [1, 2],
};
const [AUNT, UNCLE] = [5, 4];

/** How each family is heard, from the top. */
const HEARD = [
  ...['saw', 'bee', 'slap', 'horn', 'ode', 'cut', 'page', 'hammer'],
  ...['sheep', 'pour', 'breeze', 'eat', 'snore'],
] as const;

/** Families and couples that are in sight together, in the order in which they are called: from the middle down, then up. */
export const WAVES = [
  [6, 7, 8, 14],
  [9, 10, 11, 15],
  [12, 13, 16],
  [3, 4, 5, 17],
  [1, 2, 18],
] as const;

export const families = Array.from({ length: FAMILIES }, (_, i) => i + 1);
/** All of a family, by age; the married ones, too. */
export const membersOf = (family: number): number[] =>
  Array.from({ length: family < 7 ? 9 : 8 }, (_, k) => 1 + (family - 1) * 9 - Math.max(0, family - 7) + k);
/** Whoever of a family is married to somebody of the next one. */
export const marriedOf = (family: number): number | undefined => {
  const couple = Object.values(COUPLES).find((both) => both.includes(family));
  return couple && membersOf(family)[couple[0] === family ? AUNT : UNCLE];
};

/** The flowers of a terrace open from the left, as far as its family has come. */
const blooms = (family: number): Step =>
  call((performer) => {
    const seats = membersOf(family).flatMap((id) => performer.find(`bg/${id}`) ?? []);
    const flowers = performer.find(`ripe${family}`)?.get(Sprite);
    if (!flowers) return;
    flowers.node.active = true;
    flowers.fill = { way: 'right', share: seats.filter((seat) => seat.active).length / seats.length };
  });

/** When nobody waits below any more, there is still a chair. */
const asks: Step = (performer, scope, next) => {
  const isFull = families.flatMap(membersOf).every((id) => performer.find(`bg/${id}`)?.active);
  if (!isFull) return next();
  sequence(
    change('map', (map) => map.stopTweens()),
    moveTo('map', { x: 0, y: -90, scale: 1 }, 0.7),
    hide('posing', 0),
    show('master', 0),
    say('gap'),
  )(performer, scope, next);
};

/** From far away the whole village is one picture. Then one sees it. */
const closing: readonly Step[] = [
  change('map', (map) => map.stopTweens()),
  moveTo('map', { x: 0, y: 0, scale: 0.32 }, 0.5),
  effect('camera'),
  unveil('print'),
];

/** A family comes after whoever of it is there first; those who are married have two families, and ask the player. */
const after = Object.fromEntries(
  families.flatMap((family) => {
    const all = membersOf(family).filter((id) => id !== marriedOf(family));
    return all.map((id) => [id, all.filter((other) => other !== id)]);
  }),
);

/** Tea and noodles want a fire, and who keeps herbs somebody who writes on the drawers. */
const FIRST: Readonly<Record<number, number>> = { 10: 8, 11: 7, 12: 8 };
const needs = Object.fromEntries(
  Object.entries(FIRST).flatMap(([family, first]) => {
    const all = membersOf(Number(family)).filter((id) => id !== marriedOf(Number(family)));
    return all.map((id) => [id, membersOf(first).slice(0, 1)]);
  }),
);
export const SMITH = membersOf(8)[0];
export const TEACHER = membersOf(7)[0];

/** The whole village is there, and one is on none of the pictures: who takes them. */
export default {
  after,
  needs,
  rules: [
    // He is met as himself only when everybody else is there.
    {
      on: 'master',
      do: 'drop',
      onto: 'chair',
      uses: true,
      done: 'sits',
      runs: [hide(['master', 'kodak']), show(['seated', 'ewe']), effect('sheep'), remark('sits')],
    },
    { on: 'master', again: true, runs: [remark('busy')] },
  ],
  runs: {
    ...Object.fromEntries(families.flatMap((family) => membersOf(family).map((id) => [id, [blooms(family), asks]]))),
    ...Object.fromEntries(HEARD.map((sound, i) => [`place${i + 1}`, [effect(sound)]])),
    ...Object.fromEntries([14, 15, 16, 17].map((couple) => [`place${couple}`, [say(`both${couple}`)]])),
  },
  groups: {
    ...Object.fromEntries(
      families.map((family) => [family, membersOf(family).filter((id) => id !== marriedOf(family))]),
    ),
    ...Object.fromEntries(
      Object.entries(COUPLES).map(([name, both]) => [name, both.flatMap((family) => marriedOf(family) ?? [])]),
    ),
  } as Record<string, number[]>,
  counts: [100, 85, 70, 55, 40, 25, 10, 1],
  closing,
  grows: true,
  deductTime: 0,
} satisfies FollowOptions;
