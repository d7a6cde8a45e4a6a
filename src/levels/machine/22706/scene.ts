import { actor, lastScene, radicalScene, screenSpot, sprite } from '../../../common/machine/index.ts';
import level from './index.ts';
import texts, { SPELLING } from './texts.ts';

export default radicalScene({
  id: -22706,
  level,
  texts,
  spelling: SPELLING,
  orderRandom: true,
  people: [
    sprite('pole=pole', { at: [-326, 96] }),
    ...[1, 2, 3, 4].flatMap((i) => {
      const at = [-352 + i * 148, i % 2 ? 148 : 112] as const;
      return [sprite(`fog${i}=fog${i}`, { at }), sprite(`seen${i}=seen${i}`, { at, active: false })];
    }),
  ],
  last: [
    lastScene(
      'found',
      sprite('pole=post', { at: screenSpot(176, 800) }),
      sprite('village=village', { at: screenSpot(0, 0), ownOrigin: true }),
      sprite('cable=cable', { at: screenSpot(26, 0), ownOrigin: true }),
      actor('pig', screenSpot(664, 1312), { scale: 0.92 }),
      actor('uncle', screenSpot(326, 1300), { scale: 1.04, angle: 12 }),
      sprite('vest=vest', { at: screenSpot(398, 1140), ownOrigin: true }),
    ),
  ],
});
