import { actor, lastScene, screenSpot, sprite, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const painted = (name: string) => sprite(`${name}=${name}`, { at: [0, 0], ownOrigin: true });

export default tokenScene({
  id: -23683,
  level,
  texts,
  token: 'token',
  scenery: [painted('post'), painted('boards')],
  innocent: [
    actor('guo', [66, -180], { scale: 0.62 }),
    sprite('stool=stool', { at: [168, -176], ownOrigin: true }),
    thing('calendar', [-140, 250]),
  ],
  above: [
    lastScene(
      'home',
      standing('topMark', screenSpot(566, 566)),
      actor('eldest', screenSpot(566, 1080), { scale: 1.2 }),
      actor('3new=smallLi', screenSpot(316, 1100), { scale: 1.1 }),
      actor('rider', screenSpot(724, 1300), { scale: 1.25 }),
      actor('kitten', screenSpot(624, 1182)),
      actor('2new=smallBao', screenSpot(482, 1256), { scale: 1.1 }),
      actor('4new=smallNuo', screenSpot(270, 1322), { scale: 1.2 }),
    ),
  ],
  things: {
    1: { at: [-296, -112], scale: 0.76, to: [-284, -96] },
    2: { at: [-46, -164], scale: 0.72, to: [-76, -246] },
    3: { at: [-130, -104], scale: 0.72, to: [-122, -88] },
    4: { at: [-206, -206], scale: 0.84, to: [-244, -238] },
    5: { at: [-96, -344], scale: 1.12 },
    6: { at: [-270, -326], scale: 1.15 },
    7: { at: [168, -78], scale: 0.9 },
    8: [196, 182],
    9: [316, 182],
    10: [92, -330],
    11: [196, 42],
    12: [316, 42],
    13: [258, -300],
  },
  figures: ['1', '1new', '2', '2new', '3', '3new', '4', '4new', '5', '5new'],
});
