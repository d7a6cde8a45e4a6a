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
      'base',
      actor('nuo', screenSpot(214, 1270), { scale: 0.96 }),
      actor('hero', screenSpot(500, 1042), { scale: 1.42, by: 'lap' }),
      actor('nai2', screenSpot(800, 1270), { scale: 0.96 }),
      sprite('tub=tub', { at: screenSpot(490, 1228), ownOrigin: true }),
    ),
  ],
});
