import { actor, lastScene, radicalScene, screenSpot, sprite, standing, thing } from '../../../common/machine/index.ts';
import level from './index.ts';
import texts, { SPELLING } from './texts.ts';

export default radicalScene({
  id: -22706,
  level,
  texts,
  spelling: SPELLING,
  orderRandom: true,
  people: [
    thing('pole', [-326, 96]),
    standing('wall', [0, 4]),
    ...[1, 2, 3, 4, 5, 6].flatMap((i) => [
      standing(`fog${i}`, [130, 14], { scale: 1.42, active: i === 1 }),
      standing(`seen${i}`, [130, 14], { scale: 1.42, active: false }),
    ]),
  ],
  last: [
    lastScene(
      'found',
      standing('village', screenSpot(0, 0)),
      sprite('pole=post', { at: screenSpot(190, 930), scale: [1.2, 1.9] }),
      actor('uncle', screenSpot(494, 1270), { scale: 1.08, angle: 38 }),
      standing('vest', screenSpot(476, 1152)),
      actor('pig', screenSpot(705, 1308), { scale: 0.66 }),
    ),
  ],
});
