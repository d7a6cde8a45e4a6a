import { actor, duelScene, lastScene, screenSpot, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const locks = Array.from({ length: 10 }, (_, i) =>
  sprite(`lock=lock${i + 1}`, {
    at: spot(250 + ((i * 137) % 480), 666 + ((i * 23) % 40)),
    angle: i * 67,
    active: false,
  }),
);

export default duelScene({
  id: -23198,
  level,
  texts,
  things: [
    sprite('bench=bench', { at: spot(262, 560), ownOrigin: true, scale: 0.5 }),
    sprite('stool=stool', { at: spot(545, 560), ownOrigin: true, scale: 0.5 }),
  ],
  people: {
    boy: { at: spot(664, 780), scale: 1.06 },
    girl: { at: spot(396, 830), scale: 1.2 },
  },
  front: [
    sprite('frame=frame', { at: spot(0, 0), ownOrigin: true }),
    sprite('table=table', { at: spot(0, 0), ownOrigin: true }),
    ...locks,
    sprite('scissors=scissors', { active: false }),
  ],
  above: [
    lastScene(
      'museum',
      actor('barber', screenSpot(250, 1200), { scale: 0.95 }),
      actor('teacher', screenSpot(772, 1130), { scale: 0.95 }),
      sprite('visitors=visitors', { at: screenSpot(500, 1580), ownOrigin: true }),
    ),
  ],
});
