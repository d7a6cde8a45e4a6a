import { actor, sprite, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where the glass is still wet at the start. */
const MIST: readonly [x: number, y: number][] = [
  [-290, 330],
  [0, 360],
  [290, 320],
  [-310, -40],
  [316, -60],
];

export default tokenScene({
  id: -24306,
  level,
  texts,
  token: 'token',
  scenery: [standing('props', [0, 0])],
  innocent: [
    actor('fang', [10, -282], { scale: 0.62 }),
    thing('route', [-250, 396], { z: 9 }),
    standing('wiper', [352, -334], { z: 9 }),
  ],
  front: [
    standing('openGate', [0, -130], { active: false }),
    actor('climber', [-56, -160], { scale: 0.7, active: false }),
    standing('threshold', [0, -166], { active: false }),
    actor('nai', [-224, -250]),
    thing('cap', [-224, 8], { active: false }),
    thing('ticket', [-160, -112], { active: false }),
    actor('lost', [84, -330], { scale: 0.86, active: false }),
    ...MIST.map((at, i) => sprite(`mist=mist${i + 1}`, { at })),
    standing('cabin', [-500, 875]),
  ],
  things: {
    1: { at: [0, -130], z: -4 },
    2: [-300, -340],
    3: { at: [0, 120], z: -2 },
    4: { at: [-310, -130], z: -5 },
    5: [256, -340],
    6: [-150, -340],
    7: [60, -340],
    8: { at: [224, -250], z: 3 },
    9: { at: [96, -150], z: -3, to: [0, -166] },
    10: { at: [296, 50], z: -1, to: [0, 10] },
  },
  figures: ['8', '8new'],
});
