import { placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where the famous ones stand, and how large: on the gallery, below it, and in front. */
const SEATS: Record<number, readonly [x: number, y: number, scale: number]> = {
  110: [244, 306, 0.5],
  102: [382, 306, 0.54],
  106: [572, 306, 0.5],
  107: [756, 306, 0.48],
  108: [388, 530, 0.48],
  112: [622, 530, 0.48],
  111: [770, 530, 0.5],
  101: [286, 704, 0.54],
  104: [532, 704, 0.54],
  103: [760, 704, 0.54],
};
/** Everybody else waits along the wall. */
const OTHERS = Array.from({ length: 18 }, (_, i) => [28 + i * 55.5, 476 + (i % 2) * 10, 0.28] as const);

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
  scenery: [
    sprite('push=push', { at: spot(342, 622), ownOrigin: true, active: false, z: 703 }),
    sprite('gallery=gallery', { at: spot(500, 306), z: 400, ownOrigin: true }),
    ...OTHERS.map(([x, y, scale], i) =>
      sprite(`ren${i + 1}=ren${i + 1}`, { at: spot(x, y), z: y, scale, ownOrigin: true }),
    ),
  ],
});
