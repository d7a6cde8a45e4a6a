import { actor, label, lastScene, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const score = (name: string, x: number) =>
  label(name, '0', { at: [x, -72], fontSize: 44, weight: 900, colour: '#FFFFFF' });

export default tokenScene({
  id: -24345,
  level,
  texts,
  token: ['old', 'new'],
  scenery: [],
  innocent: [sprite('board=board', { at: [-4, -206], ownOrigin: true }), sprite('dog=dog', { at: [-236, -190], z: 1 })],
  front: [
    score('scoreOld', -43),
    score('scoreNew', 37),
    sprite('seat=seat', { at: [-142, -214], ownOrigin: true, scale: 0.62 }),
    actor('ye', [-142, -200], { scale: 0.56 }),
    actor('girl', [130, -236], { scale: 0.66 }),
  ],
  things: {
    1: { at: [0, -490], z: -2 },
    2: { at: [-320, -96], scale: 0.84 },
    3: { at: [-220, 62], scale: 0.96 },
    4: { at: [318, -60], scale: 1.1 },
    5: { at: [248, -184], scale: 0.6, z: 1 },
    6: { at: [-206, 246], scale: 0.96 },
    7: { at: [176, 20], scale: 1 },
    8: { at: [24, 82], scale: 1.2 },
    9: { at: [-210, -62], scale: 0.9 },
    10: { at: [232, 250], scale: 1.06 },
  },
  figures: ['5', '5old'],
  above: [
    lastScene(
      'end',
      sprite('10new=endMill', { at: screenSpot(730, 664), ownOrigin: true, scale: 1.1 }),
      sprite('4old=endTree', { at: screenSpot(768, 1110), ownOrigin: true, scale: 1.2 }),
      sprite('result=result', { at: screenSpot(270, 1140), ownOrigin: true }),
      sprite('1old=endBrook', { at: screenSpot(500, 1386), ownOrigin: true }),
      sprite('dog=endDog', { at: screenSpot(190, 1096) }),
      actor('flier', screenSpot(344, 966), { scale: 1.04, angle: -6 }),
      actor('wader', screenSpot(630, 1306), { scale: 1.36 }),
    ),
  ],
});
