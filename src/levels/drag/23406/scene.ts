import {
  actor,
  lastScene,
  pileScene,
  screenSpot,
  sprite,
  standing,
  thing,
  type XY,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** On the floor of the barn, and outside in the sun. */
const floor = (column: number, row: number): XY => [(column - 3) * 138, -40 - row * 118];
const out = (column: number, row: number): XY => [
  (column - 3) * 112 + (row > 1 ? 14 : 0),
  304 - row * 112 + (row > 1 ? (column % 2) * -26 + 12 : Math.abs(column - 3) * 9 - 12),
];

export default pileScene({
  id: -23406,
  level,
  texts,
  outlines: true,
  scenery: [thing('cloud', [0, 384], { scale: 0.36 }), thing('shadow', [0, 276]), thing('horn', [-268, 330])],
  innocent: [thing('vat', [-312, -52]), thing('duck', [14, 290]), thing('cape', [338, 180])],
  pieces: {
    3: { at: floor(3, 1), from: out(3, 1) },
    5: { at: floor(5, 1), from: out(5, 1) },
    6: { at: floor(1, 2), from: out(1, 1) },
    8: { at: floor(3, 2), from: out(4, 1) },
    10: { at: floor(5, 2), from: out(2, 1) },
    1: { at: floor(1, 1), from: out(1, 2) },
    4: { at: floor(4, 1), from: out(2, 2) },
    9: { at: floor(4, 2), from: out(3, 2) },
    12: { at: [-164, -394], from: out(4, 2) },
    13: { at: [-40, -394], from: out(5, 2) },
    2: { at: floor(2, 1), from: [-226, -34] },
    7: { at: floor(2, 2), from: [-34, -36] },
    11: { at: [-288, -394], from: [-126, -30] },
    14: { at: [70, -394], from: [50, -34] },
    15: { at: [224, -398], from: [196, -34] },
  },
  above: [
    lastScene(
      'yard',
      standing('stuffed', screenSpot(608, 1232), { scale: 0.93 }),
      standing('roof', screenSpot(608, 1232), { scale: 0.93 }),
      sprite('horn=speaks', { at: screenSpot(790, 506) }),
      actor('child', screenSpot(226, 1304), { scale: 1.16 }),
      thing('drop', screenSpot(322, 1030)),
    ),
  ],
});
