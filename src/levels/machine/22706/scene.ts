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
      return [sprite(`fog=fog${i}`, { at }), sprite(`seen${i}=seen${i}`, { at, active: false })];
    }),
  ],
  last: [
    lastScene(
      'found',
      actor('left', screenSpot(250, 1110), { scale: 0.8 }),
      actor('right', screenSpot(762, 1100), { scale: 0.8 }),
      actor('pig', screenSpot(650, 1262)),
      sprite('glasses=glasses', { at: screenSpot(596, 1092) }),
      actor('uncle', screenSpot(372, 1266), { scale: 1.04 }),
    ),
  ],
});
