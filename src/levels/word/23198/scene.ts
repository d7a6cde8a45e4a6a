import { actor, duelScene, lastScene, screenSpot, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const locks = Array.from({ length: 10 }, (_, i) =>
  sprite(`lock=lock${i + 1}`, {
    at: spot(330 + ((i * 137) % 420), 680 + ((i * 23) % 40)),
    angle: i * 67,
    active: false,
  }),
);

export default duelScene({
  id: -23198,
  level,
  texts,
  people: {
    girl: { at: spot(492, 690), tall: 330 },
    boy: { at: spot(730, 704) },
  },
  front: [...locks, sprite('scissors=scissors', { active: false })],
  above: [
    lastScene(
      'museum',
      actor('barber', screenSpot(286, 1296), { scale: 0.92 }),
      actor('teacher', screenSpot(724, 1296), { scale: 0.92 }),
      sprite('visitors=visitors', { at: screenSpot(500, 1392), ownOrigin: true }),
    ),
  ],
});
