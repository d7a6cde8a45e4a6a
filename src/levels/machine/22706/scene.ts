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
    ...[1, 2, 3, 4].flatMap((i) => {
      const at = [[-92, 44, 168, 292][i - 1] ?? 0, 18] as const;
      return [standing(`fog${i}`, at), standing(`seen${i}`, at, { active: false })];
    }),
  ],
  last: [
    lastScene(
      'found',
      sprite('pole=post', { at: screenSpot(176, 800) }),
      standing('village', screenSpot(0, 0)),
      standing('cable', screenSpot(26, 0)),
      actor('pig', screenSpot(664, 1312), { scale: 0.92 }),
      actor('uncle', screenSpot(322, 1264), { scale: 1.04, angle: 14 }),
      standing('vest', screenSpot(398, 1130)),
    ),
  ],
});
