import { actor, lastScene, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** From the floor to the summit, which is the bathroom. */
const [BASE, FIRST, SECOND, THIRD, TOP] = [-300, -176, -48, 76, 196];

export default tokenScene({
  id: -24112,
  level,
  texts,
  token: 'token',
  scenery: [actor('ye', [-302, BASE], { scale: 0.8 })],
  innocent: [
    actor('nai', [-16, THIRD], { scale: 0.42 }),
    sprite('toilet=toilet', { at: [232, SECOND], ownOrigin: true }),
  ],
  things: {
    1: [-156, FIRST],
    2: [-130, BASE],
    3: [56, BASE],
    4: [-84, SECOND],
    5: [186, FIRST],
    6: [20, FIRST],
    7: [46, SECOND],
    8: [118, THIRD],
    9: [-104, TOP],
    10: [292, BASE],
  },
  above: [
    lastScene(
      'home',
      actor('nuo', screenSpot(224, 1170), { scale: 0.86 }),
      actor('nai2', screenSpot(776, 1170), { scale: 0.86 }),
      actor('hero', screenSpot(500, 1270), { scale: 1.34 }),
      sprite('feet=feet', { at: screenSpot(500, 1290), ownOrigin: true }),
    ),
  ],
});
