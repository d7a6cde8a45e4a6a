import { actor, lastScene, screenSpot, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -22707,
  level,
  texts,
  token: 'token',
  innocent: [actor('boy', [96, -338], { scale: 0.46 }), thing('pigeon', [14, -84])],
  things: {
    1: { at: [144, 214], scale: 0.46 },
    2: { at: [250, -340], scale: 0.54 },
    3: { at: [-84, -34], scale: 0.48 },
    5: { at: [90, 0], scale: 0.44 },
    7: { at: [-98, 204], scale: 0.44, to: [-76, 204] },
    14: { at: [20, 234], scale: 0.46 },
    15: { at: [290, 254], scale: 0.46 },
    16: { at: [-60, -340], scale: 0.52 },
    17: { at: [304, -34], scale: 0.48 },
    18: [-268, -304],
  },
  figures: ['1new', '14new'],
  above: [
    lastScene(
      'still',
      standing('basinBack', screenSpot(500, 1070), { scale: 1.16 }),
      actor('real', screenSpot(500, 1152), { scale: 1.72 }),
      standing('ripples', screenSpot(500, 1172), { scale: 1.3 }),
      standing('basinFront', screenSpot(500, 1070), { scale: 1.16 }),
      standing('nearest', screenSpot(0, 0)),
      standing('plinth', screenSpot(500, 1236)),
    ),
  ],
});
