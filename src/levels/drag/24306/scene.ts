import { actor, sprite, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24306,
  level,
  texts,
  token: 'token',
  scenery: [
    standing('props', [0, 0]),
    ...[2, 1, 0, -1, -2].map((way, i) =>
      sprite(`smear=smear${i + 1}`, { at: [0, -640], angle: way * 8.6, ownOrigin: true }),
    ),
  ],
  innocent: [
    actor('fang', [10, -282], { scale: 0.62 }),
    thing('route', [-250, 396], { z: 9 }),
    thing('mirror', [64, 392], { z: 9 }),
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
    standing('cabin', [-500, 875]),
    thing('mirror2', [64, 392], { z: 9, active: false }),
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
