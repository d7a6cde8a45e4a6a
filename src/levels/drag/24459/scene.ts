import { placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where the famous ones stand, and how large. */
const SEATS: Record<number, readonly [x: number, y: number, scale: number]> = {
  101: [410, 706, 0.42],
  102: [574, 710, 0.42],
  103: [790, 710, 0.42],
  104: [244, 706, 0.42],
  106: [336, 600, 0.35],
  107: [690, 606, 0.36],
  108: [570, 600, 0.35],
  110: [548, 506, 0.3],
  111: [806, 594, 0.35],
  112: [238, 510, 0.32],
};
const OTHERS = [
  [56, 512, 0.3],
  [136, 508, 0.3],
  [322, 512, 0.3],
  [396, 510, 0.3],
  [470, 512, 0.3],
  [636, 510, 0.3],
  [714, 512, 0.3],
  [792, 508, 0.3],
  [868, 512, 0.3],
  [940, 508, 0.3],
  [56, 608, 0.35],
  [150, 606, 0.35],
  [462, 608, 0.35],
  [904, 608, 0.35],
  [76, 714, 0.42],
  [674, 716, 0.4],
  [904, 714, 0.42],
  [974, 704, 0.4],
] as const;

export default placeScene({
  id: -24459,
  level,
  texts,
  places: Object.fromEntries(
    Object.entries(SEATS).map(([id, [x, y, scale]]) => [
      id,
      { at: [x, y, y] as const, was: `now${id}`, as: `old${id}`, acts: true, scale },
    ]),
  ),
  scenery: OTHERS.map(([x, y, scale], i) =>
    sprite(`ren${i + 1}=ren${i + 1}`, { at: spot(x, y), z: y, scale, ownOrigin: true }),
  ),
});
