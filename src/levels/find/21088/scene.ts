/*
 * Builds the square from one table of places, with each person as a pile of sprites on the same
 * spot: shadow, perhaps a trace or an honest shadow, then the owner. Rules from the level file
 * switch those layers by name, and its two lists decide who gets which.
 */
import {
  actor,
  findScene,
  lastScene,
  painted,
  screenSpot,
  spot,
  sprite,
  standing,
} from '../../../common/find/index.ts';
import level, { DUTIFUL, GONE } from './index.ts';
import texts from './texts.ts';

/** Where they stand, and how near: the boss in the middle, everybody else around him. */
const PLACES: Readonly<Record<string, readonly [x: number, y: number, scale: number]>> = {
  1: [44, 262, 0.86],
  2: [226, 284, 0.86],
  6: [690, 270, 0.86],
  4: [866, 292, 0.86],
  3: [26, 462, 1],
  5: [212, 482, 1],
  9: [748, 474, 0.94],
  10: [912, 470, 1],
  11: [30, 694, 1.1],
  8: [212, 684, 1.04],
  12: [404, 698, 1],
  xuKe: [776, 694, 1.06],
  7: [900, 700, 1.08],
};
/**
 * Whole-number keys come out in rising order and xuKe last, however the table is sorted.
 */
const placed = Object.entries(PLACES).map(([id, [x, y, scale]]) => ({ id, x, y, scale }));
/**
 * Has no shadow to find, so is kept out of scenery and finds.
 */
const isInnocent = (id: string) => id === 'xuKe';
/**
 * Their real shadow starts inactive until a turn of the long hand shows it.
 */
const waits = (id: string) => [...GONE, ...DUTIFUL].some((one) => one === id);
/**
 * Shared by all layers of a person, so they coincide.
 */
const feet = ({ x, y, scale }: (typeof placed)[number]) => ({ at: spot(x, y), scale, ownOrigin: true });

/**
 * A find covers shadow and owner: number 3, at 26,462 and scale 1, gets 180 by 190 around 70,378.
 * `minuteOn` starts at angle 6, where the rule leaves `minute`.
 */
export default findScene({
  id: -21088,
  tall: true,
  level,
  texts,
  scenery: placed
    .filter(({ id }) => !isInnocent(id))
    .flatMap((one) => [
      sprite(`shadow${one.id}=shadow${one.id}`, { ...feet(one), active: !waits(one.id) }),
      ...(GONE.some((id) => id === one.id) ? [sprite(`trace${one.id}=trace${one.id}`, feet(one))] : []),
      ...(DUTIFUL.some((id) => id === one.id) ? [sprite(`honest${one.id}=honest${one.id}`, feet(one))] : []),
      sprite(`who${one.id}=owner${one.id}`, feet(one)),
    ]),
  innocent: placed.filter(({ id }) => isInnocent(id)).map((one) => sprite(`${one.id}=${one.id}`, feet(one))),
  finds: Object.fromEntries(
    placed
      .filter(({ id }) => !isInnocent(id))
      .map(({ id, x, y, scale }) => [
        id,
        id === '12'
          ? painted(spot(x + 84, y - 176), [310, 340])
          : painted(spot(x + 44 * scale, y - 84 * scale), [180 * scale, 190 * scale]),
      ]),
  ),
  things: {
    minute: { picture: 'minute', at: spot(500, 178), ownOrigin: true },
    minuteOn: { picture: 'minute', at: spot(500, 178), ownOrigin: true, angle: 6, active: false },
    parasol: { picture: 'parasol', at: spot(232, 626) },
  },
  above: [
    lastScene(
      'evening',
      actor('others', screenSpot(500, 984)),
      actor('ahead', screenSpot(680, 1320), { scale: 0.98 }),
      actor('late', screenSpot(246, 1290), { angle: -16 }),
      standing('tie', screenSpot(374, 1116)),
    ),
  ],
});
