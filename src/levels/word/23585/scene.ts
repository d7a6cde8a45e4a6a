import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const stands = (picture: string, x: number, y: number, scale = 1) =>
  sprite(picture, { at: screenSpot(x, y), ownOrigin: true, scale });

export default duelScene({
  id: -23585,
  level,
  texts,
  things: [
    ...(
      [
        [566, 466],
        [452, 373],
        [570, 373],
        [786, 373],
      ] as const
    ).map(([x, y], i) => standing(`eyes${i + 1}`, spot(x, y), { scale: 0.6, active: i === 0 })),
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`hour${i + 1}=hour${i + 1}`, { at: spot(500, 188), active: i === 0 }),
    ),
  ],
  people: {
    man: { at: spot(340, 800), scale: 1 },
    girl: { at: spot(684, 784), scale: 1 },
    girl2: { at: spot(684, 784), scale: 1, active: false },
  },
  front: [
    standing('nearWall', spot(0, 648)),
    ...Array.from({ length: 8 }, (_, i) =>
      sprite(`note${i + 1}=note${i + 1}`, { at: spot(272 + i * 65, 746 + (i % 2) * 3), active: false }),
    ),
    ...Array.from({ length: 9 }, (_, i) => standing(`favour${i + 1}`, spot(490, 562), { active: false })),
  ],
  innocent: [
    actor('cat', spot(694, 374), { scale: 0.8 }),
    standing('capped', spot(562, 638), { scale: 0.9 }),
    standing('cactus', spot(562, 638), { scale: 0.9, active: false }),
  ],
  above: [
    lastScene(
      'ownDesk',
      actor('waiter', screenSpot(206, 1060)),
      actor('feeder', screenSpot(528, 1008)),
      actor('clerk', screenSpot(786, 1062)),
      stands('ownWall=ownWall', 0, 890),
      actor('taken', screenSpot(780, 1376), { scale: 1.25 }),
      stands('desk=desk', 400, 1150),
      actor('giver', screenSpot(300, 1326), { scale: 1.2 }),
      actor('mother', screenSpot(190, 1338)),
      stands('cake=cake', 572, 1152, 0.82),
    ),
  ],
});
