/*
 * Lays the two evenings side by side and connects pictures to the rules in index.ts. The nodes
 * 'left' and 'right' are the targets named by onto there, and node_1 to node_4 are its owners. An
 * id either has a place in the room, drawn with its whole picture, or is listed under its owner's
 * wears. The closing 'call' scene matches the cutTo in index.ts.
 */
import { actor, lastScene, node, placeScene, screenSpot, spot, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Positions follow the painted background: 19, 22 and 15 at y 256 belong to the shelf at 292, so
 * move them together. The two nodes span x 1 to 499 and 501 to 999 and never overlap. The frame
 * sits at 0, 0 because its path already uses the call screen's coordinates.
 */
export default placeScene({
  id: -23709,
  level,
  texts,
  places: {
    18: { at: [222, 122, 1], as: 'whole18' },
    20: { at: [204, 279, 1], as: 'whole20' },
    19: { at: [276, 256, 1], as: 'whole19' },
    22: { at: [344, 256, 1], as: 'whole22' },
    15: { at: [420, 256, 1], as: 'whole15' },
    23: { at: [420, 584, 3], scale: 0.8, as: 'whole23' },
    14: { at: [356, 626, 4], as: 'whole14' },
    16: { at: [424, 622, 4], as: 'whole16' },
    24: { at: [252, 690, 3], as: 'whole24' },
    7: { at: [604, 250, 1], scale: 1.2, as: 'whole7' },
    1: { at: [786, 490, 1], scale: 0.9, as: 'whole1' },
    3: { at: [564, 520, 1], scale: 0.9, as: 'whole3' },
    2: { at: [748, 296, 1], as: 'whole2' },
    4: { at: [806, 296, 1], as: 'whole4' },
    5: { at: [590, 676, 4], scale: 0.9, as: 'whole5' },
    8: { at: [716, 676, 4], as: 'whole8' },
    10: { at: [790, 640, 4], scale: 1, as: 'whole10' },
    11: { at: [660, 676, 5], as: 'whole11' },
  },
  owners: {
    node_1: { figure: 'baba', at: [240, 640], scale: 0.74, bubble: 440, wears: [17] },
    node_2: { figure: 'nver', at: [426, 640], scale: 0.74, bubble: 440, wears: [21] },
    node_3: { figure: 'baba2', at: [612, 650], scale: 0.74, bubble: 450, wears: [12] },
    node_4: { figure: 'nver2', at: [728, 566], scale: 0.74, bubble: 366, wears: [6] },
  },
  innocent: [thing('photo', spot(544, 390)), thing('cat', spot(500, 478), { scale: 0.62, z: 2 })],
  scenery: [
    node('left', { at: spot(250, 390), size: [498, 780] }),
    node('right', { at: spot(750, 390), size: [498, 780] }),
    actor('mum', spot(334, 618), { scale: 0.76 }),
    standing('couch', spot(324, 622)),
  ],
  above: [
    lastScene(
      'call',
      actor('dad3', screenSpot(416, 1130), { scale: 0.96 }),
      actor('girl3', screenSpot(560, 1130), { scale: 0.96 }),
      standing('left=leftPile', screenSpot(214, 1326)),
      standing('right=rightPile', screenSpot(776, 1326)),
      standing('frame', screenSpot(0, 0)),
      standing('lens', screenSpot(500, 1326)),
    ),
  ],
});
