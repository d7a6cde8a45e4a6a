/*
 * Lays out a board shared by two owners, north on the left and south on the right, and hands it to
 * placeScene as one description. A numbered card gets its spot in places, except 38, 47, 45 and
 * 40, which come in through what the owners wear. The solution begins by offering north the 45
 * that south has on. The small local helper builds both temperature boards, so they differ only in
 * name, x, text and colour.
 */
import {
  actor,
  label,
  lastScene,
  node,
  placeScene,
  screenSpot,
  spot,
  sprite,
  standing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** How warm it is, outside and in. */
const sign = (side: string, x: number, degrees: string, colour: string) =>
  node(
    `sign${side}`,
    { at: spot(x, 110), z: 6 },
    sprite('sign=board', { ownOrigin: true }),
    label(`degrees${side}`, degrees, { size: [244, 56], fontSize: 38, weight: 900, colour }),
  );

/**
 * The third number of a spot is its depth. The order of the keys cannot serve for that, since
 * JavaScript runs through whole-number keys in ascending order, however they are written. The two
 * side ranges stop at 499 and start at 501, so they never overlap.
 */
export default placeScene({
  id: -24334,
  level,
  texts,
  places: {
    46: { at: [322, 226, 0], as: 'frost46' },
    43: [380, 584, 4],
    41: { at: [216, 396, 2], as: 'curtain41' },
    53: [318, 540, 0],
    51: { at: [430, 670, 5], scale: 0.9 },
    48: { at: [232, 570, 4], scale: 0.85 },
    52: { at: [424, 478, 1], scale: 0.9 },
    36: { at: [308, 684, 5], scale: 0.9 },
    49: { at: [548, 214, 3], scale: 1.1 },
    42: [782, 190, 3],
    50: { at: [674, 540, 2], was: 'table50' },
    37: { at: [576, 520, 0], scale: 0.72 },
    44: [620, 482, 3],
    39: [712, 484, 3],
    34: [640, 664, 5],
    35: [806, 620, 5],
  },
  owners: {
    north: { at: [320, 590], scale: 0.88, wears: [38, 47], side: [0, 499], bubble: 391 },
    south: { at: [676, 590], scale: 0.88, wears: [45, 40], side: [501, 1000], bubble: 397 },
  },
  innocent: [
    sprite('fridge=fridge', { at: spot(784, 580), ownOrigin: true }),
    sprite('snowman=snowman', { at: spot(204, 662), z: 5 }),
    sprite('parcel=parcel1', { at: spot(232, 600), ownOrigin: true, z: 5, scale: 0.78 }),
    sprite('parcel=parcel2', { at: spot(776, 394), ownOrigin: true, scale: 0.68 }),
  ],
  front: [
    sign('North', 328, '外-20° 里26°', '#D9353F'),
    sign('South', 672, '外5° 里5°', '#2F6FA8'),
    sprite('sill=sill', { at: spot(328, 600), ownOrigin: true, z: 3 }),
    sprite('step=step', { at: spot(672, 602), ownOrigin: true, z: 3 }),
  ],
  above: [
    lastScene(
      'dark',
      actor('lost1', screenSpot(244, 1316), { scale: 1.3 }),
      actor('lost2', screenSpot(756, 1316), { scale: 1.3 }),
      sprite('parcel=brought1', { at: screenSpot(420, 1330), ownOrigin: true }),
      sprite('parcel=brought2', { at: screenSpot(590, 1330), ownOrigin: true }),
      sprite('sweat=sweat', { at: screenSpot(244, 770) }),
      standing('gloom', screenSpot(0, 0)),
    ),
  ],
});
