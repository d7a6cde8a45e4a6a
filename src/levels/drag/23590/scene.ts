/*
 * Sets up a stage on which two figures, mother on the left and daughter on the right, are dressed
 * from one shared strip. THEN and NOW feed the layers, the faces and the areas alike, so moving a
 * figure means changing its one point here. The strip takes its pieces in turn from the left and
 * the right figure, beginning with 14 and 6.
 */
import {
  actor,
  DressLevel,
  lastScene,
  node,
  screenSpot,
  standing,
  stripScene,
  thing,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Boxes 360 wide around -184 and 184, counted from their middles, leave a gap of 8 between the
 * figures.
 */
const [THEN, NOW] = [
  [-184, -8],
  [184, -8],
] as const;
/** From the skin outward. */
const layers = (ids: readonly number[], at: readonly [number, number]) => ids.map((id) => [id, at] as const);

/** One face after the other, as mother gets younger. */
const faces = (who: string, at: readonly [number, number]) =>
  node(who, { at }, ...[0, 1, 2, 3].map((i) => standing(`${who}${i}`, [0, 0], { active: !i, inner: true })));

/** Where each thing belongs: hair, face and chest, one below the other. */
const parts = (when: string, x: number) => [
  node(`hair${when}`, { at: [x, 140], size: [360, 200] }),
  node(`face${when}`, { at: [x, -26], size: [360, 170] }),
  node(`chest${when}`, { at: [x, -190], size: [360, 190] }),
];

/**
 * No id stands in both lists of spots, so each piece belongs to one figure. 19, 21 and 12 have a
 * spot but no place on the strip.
 */
export default stripScene({
  id: -23590,
  level,
  texts,
  kind: DressLevel,
  placed: 'on',
  size: [420, 470],
  plates: false,
  strip: [14, 6, 15, 8, 22, 7, 16, 11, 23, 4, 17, 2, 20, 5, 18, 3, 24, 1],
  spots: [
    ...layers([19, 22, 17, 23, 14, 24, 18, 16, 21, 20, 15], THEN),
    ...layers([3, 6, 4, 5, 1, 7, 8, 12, 11, 2], NOW),
  ],
  board: [standing('wall', [0, 0]), faces('mother', THEN), faces('daughter', NOW)],
  innocent: [thing('mirror', [0, 250])],
  front: [
    standing('ledge', [0, 0]),
    standing('shoots', [0, -476], { scale: 0.76 }),
    node('areaLayer', {}, ...parts('Then', THEN[0]), ...parts('Now', NOW[0])),
  ],
  above: [
    lastScene(
      'younger',
      actor('heeds', screenSpot(276, 1400), { scale: 1.5 }),
      standing('deck', screenSpot(626, 1196), { angle: 6 }),
      actor('skates', screenSpot(664, 1230), { scale: 1.7, angle: 10 }),
    ),
  ],
});
