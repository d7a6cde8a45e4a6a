/*
 * Sets the stage for the quarrel at the door: the cat in the middle, an opponent on either side,
 * prints between them and a closing street scene above it all. Two tables of positions become
 * numbered sprites; the old prints are visible from the start, while the fresh shoe marks, the paw
 * marks on both people and the seal begin inactive and wait to be called by name.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Nine prints in the wet cement lead up to the judge. None leads away. */
const PRINTS = [
  [404, 696, 0.9],
  [560, 702, 1],
  [436, 664, 0.81],
  [490, 676, 0.92],
  [406, 632, 0.72],
  [556, 644, 0.84],
  [430, 602, 0.63],
  [496, 614, 0.76],
  [548, 586, 0.68],
] as const;
/** Where the quarrel itself leaves new ones. */
const FRESH = [
  [606, 740],
  [614, 690],
  [440, 760],
  [600, 640],
  [444, 700],
  [590, 590],
  [400, 580],
  [620, 560],
  [450, 650],
] as const;

/**
 * Names count from 1 though the index starts at 0. A fresh mark shrinks with its distance: y 740
 * gives a scale of 0.95, y 560 only 0.72. The angle falls by 35 degrees from one to the next, 60,
 * 25, -10, so that no two neighbours point the same way.
 */
export default duelScene({
  id: -23685,
  level,
  texts,
  things: [
    sprite('number=number', { at: spot(674, 252) }),
    sprite('flower=flower', { at: spot(620, 634), scale: 0.8 }),
    // He has been sitting on it all the time.
    sprite('print=sat', { at: spot(500, 556), scale: 0.9 }),
    ...PRINTS.map(([x, y, scale], i) => sprite(`print=print${i + 1}`, { at: spot(x, y), scale })),
    ...FRESH.map(([x, y], i) =>
      sprite(`shoe=fresh${i + 1}`, { at: spot(x, y), scale: y / 780, angle: 60 - i * 35, active: false }),
    ),
  ],
  people: {
    panguan: { at: spot(500, 566), tall: 210, scale: 1.1 },
    nan: { at: spot(276, 706) },
    nv: { at: spot(722, 706) },
  },
  front: [
    sprite('mark=nan_pa', { at: spot(266, 386), angle: -14, active: false }),
    sprite('mark=nv_pa', { at: spot(740, 392), angle: 14, active: false }),
    sprite('paw=paw', { active: false }),
  ],
  innocent: [thing('sign', spot(620, 508)), thing('noodles', spot(354, 636), { scale: 0.8 })],
  above: [
    lastScene(
      'street',
      actor('lifted', screenSpot(500, 1290), { scale: 1.16 }),
      actor('ma', screenSpot(200, 1300), { scale: 1.1 }),
      actor('song', screenSpot(806, 1300), { scale: 1.1 }),
      sprite('mark=mark1', { at: screenSpot(298, 902), angle: 10, scale: 0.8 }),
      sprite('mark=mark2', { at: screenSpot(712, 896), angle: -14, scale: 0.7 }),
    ),
  ],
});
