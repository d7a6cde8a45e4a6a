import {
  actor,
  FollowLevel,
  firstPicture,
  lastPicture,
  missing,
  node,
  sprite,
  standing,
  stripScene,
  thing,
  type XY,
} from '../../../common/drag/index.ts';
import level, { COUPLES, families, marriedOf, membersOf, WAVES } from './index.ts';
import texts from './texts.ts';

/** Terraces from the top; the seventh is kept for great-grandmother. */
const STEP = 214;
const heightOf = (family: number): number => (6.5 - (family < 7 ? family - 1 : family)) * STEP;

/** A family stands in two rows beside what it lives by; whoever is married, at the end next to that. */
const stand = (family: number): [number, XY][] => {
  const side = family % 2 ? 1 : -1;
  const married = marriedOf(family);
  const all = membersOf(family).filter((id) => id !== married);
  const [back, front] = [all.slice(0, 4), [...all.slice(4), ...(married ? [married] : [])]];
  const y = heightOf(family);
  const row = (ids: number[], height: number, shift = 0) =>
    ids.map((id, k): [number, XY] => [id, [side * ((k - (ids.length - 1) / 2) * 92 + shift - 96), height]]);
  return [...row(back, y + 58, front.length === 4 ? -46 : 0), ...row(front, y - 14)];
};

export default stripScene({
  kind: FollowLevel,
  frame: 'nobody',
  plates: false,
  id: -23787,
  level,
  texts,
  size: [114, 129],
  spots: families.flatMap(stand),
  // A red ribbon from one terrace to the next: either of the two seats will do.
  links: Object.fromEntries(
    Object.values(COUPLES).flatMap((both) => {
      const [one = 0, other = 0] = both.map((family) => marriedOf(family) ?? 0);
      return [[one, { to: other, picture: 'ribbon', width: 22 }]];
    }),
  ),
  board: [
    sprite('slopes=slopes', { size: [4400, 3000] }),
    sprite('wall=wall'),
    thing('west', [-880, 0], { scale: 3.4 }),
    thing('east', [880, 0], { scale: 3.4 }),
    standing('kodak', [70, 128]),
    node('chair', { at: [70, 120], size: [110, 140] }),
    actor('seated', [70, 53], { active: false, scale: 0.5 }),
    // Until he is meant, a finger there moves the hill.
    standing('master=posing', [250, 40]),
    standing('master', [250, 40], { active: false }),
    standing('ewe', [250, 40], { active: false }),
    // Where a married one sits, the terrace says so.
    ...families
      .flatMap(stand)
      .flatMap(([id, [x, y]]) =>
        Object.values(COUPLES).some((both) => both.some((family) => marriedOf(family) === id))
          ? [sprite(`wedding=wedding${id}`, { at: [x, y - 66] })]
          : [],
      ),
    ...families.map((family) =>
      standing(`bloom${family % 4}=ripe${family}`, [0, heightOf(family) - 84], { active: false }),
    ),
  ],
  waves: WAVES,
  chart: [1000, 3000],
  zoom: [1.03, 0.76],
  over: [missing(), firstPicture('empty')],
  above: [lastPicture('print', -20)],
});
