import { actor, bubbleOf, lastScene, screenSpot, sprite, standing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24223,
  level,
  texts,
  token: ['old', 'new'],
  innocent: [
    sprite('face=clock', { at: [0, 323] }),
    sprite('balloons=balloons', { at: [318, 130], z: -1 }),
    actor('keeper', [334, -216], { scale: 0.64 }),
  ],
  front: [
    bubbleOf('爸爸:man', [178, 202], { name: 'calm', size: [292, 106], tail: -62 }),
    sprite('hands=hands', { at: [0, 323] }),
    sprite('four=four', { at: [0, 323], ownOrigin: true, active: false }),
    actor('girl', [212, -232], { scale: 0.68 }),
  ],
  things: {
    1: { at: [-322, -338], z: 2 },
    2: { at: [-190, -326], scale: 0.66, z: 2 },
    3: { at: [-48, -338], z: 2 },
    4: { at: [-30, 42], scale: 0.44, to: [-196, -214], z: -2 },
    5: { at: [250, 36], scale: 0.74, z: -3 },
    6: { at: [-300, -212], scale: 0.72 },
    7: { at: [0, -222], scale: 0.92 },
    8: { at: [-236, 36], z: -2 },
    9: { at: [264, -92], scale: 0.8, z: 2 },
    10: { at: [262, -214], scale: 0.86, z: 1 },
    11: { at: [150, -336], z: 2 },
  },
  figures: ['2', '2new', '2old', '4', '4new', '4old', '6', '6new', '6old'],
  above: [
    lastScene(
      'closed',
      sprite('sheet=sheet1', { at: screenSpot(210, 1100), ownOrigin: true }),
      standing('hole', screenSpot(318, 1108)),
      actor('rides', screenSpot(366, 1100), { scale: 1.08 }),
      actor('pullers', screenSpot(672, 1132), { scale: 0.8 }),
      actor('sleeps', screenSpot(590, 1310), { scale: 0.8 }),
    ),
  ],
});
