/*
 * Lays out a clothes-sorting board from the tables in clothes.ts. The numbers of the cells are
 * flattened into one run: the position inside a cell fixes where a piece belongs, and the position
 * in the run fixes where it starts on the floor.
 */
import { actor, lastScene, pileScene, screenSpot, sprite, type XY } from '../../../common/drag/index.ts';
import { inCell, NUMBERS, PLACES, SHARED } from './clothes.ts';
import level, { OUTFITS } from './index.ts';
import texts from './texts.ts';

/** Everything lies beside him, none of it on him. */
const onFloor = (i: number): XY => {
  const row = Math.floor(i / 11);
  // Odd rows shift by half a step. Piece 12 is in row 1, column 1, so x is -338 + 1.5 * 47 =
  // -267.5 and y is -283.
  return [-338 + ((i % 11) + (row % 2) / 2) * 47, -238 - row * 45];
};

/**
 * Areas are keyed from 1 although PLACES counts from 0. The inner i restarts in each cell and sets
 * z, while the later i runs on across cells, so reordering NUMBERS also moves pieces on the floor.
 */
export default pileScene({
  id: -22581,
  level,
  texts,
  deals: 'all',
  outlines: true,
  rows: 4,
  equal: [SHARED],
  areas: Object.fromEntries(
    PLACES.map(({ x, y, width, height }, cell) => [
      cell + 1,
      { at: [x, y], size: [width, height], counts: true } as const,
    ]),
  ),
  scenery: OUTFITS.map(([cell]) =>
    sprite(`mirror${cell}=mirror${cell}`, { at: [298, 90], ownOrigin: true, active: false }),
  ),
  innocent: [sprite('note=note', { at: [302, 284], angle: 5, scale: 0.9 }), actor('jiaHao', [276, -492])],
  pieces: Object.fromEntries(
    NUMBERS.flatMap((ids, cell) => ids.map((id, i) => [id, { at: inCell(cell, i, ids.length), z: i }] as const)).map(
      ([id, piece], i) => [id, { ...piece, from: onFloor(i) }],
    ),
  ),
  above: [
    lastScene(
      'door',
      actor('maShang', screenSpot(650, 1278), { scale: 1.42 }),
      actor('dressed', screenSpot(330, 1318), { scale: 1.42 }),
      sprite('bears=hisBears', { at: screenSpot(650, 1290), ownOrigin: true }),
      sprite('bears=myBears', { at: screenSpot(330, 1332), ownOrigin: true }),
    ),
  ],
});
