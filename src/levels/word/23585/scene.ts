import { actor, duelScene, lastScene, screenSpot, spot, sprite } from '../../../common/word/index.ts';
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
    ).map(([x, y], i) =>
      sprite(`eyes${i + 1}=eyes${i + 1}`, { at: spot(x, y), ownOrigin: true, scale: 0.6, active: i === 0 }),
    ),
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`hour${i + 1}=hour${i + 1}`, { at: spot(500, 188), active: i === 0 }),
    ),
  ],
  people: {
    man: { at: spot(340, 800), scale: 1 },
    girl: { at: spot(684, 850), scale: 1 },
    girl2: { at: spot(684, 800), scale: 1, active: false },
  },
  front: [
    sprite('nearWall=nearWall', { at: spot(0, 610), ownOrigin: true }),
    ...Array.from({ length: 8 }, (_, i) =>
      sprite(`note${i + 1}=note${i + 1}`, { at: spot(272 + i * 65, 728 + (i % 2) * 4), active: false }),
    ),
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`favour${i + 1}=favour${i + 1}`, { at: spot(490, 562), ownOrigin: true, active: false }),
    ),
  ],
  innocent: [
    actor('cat', spot(694, 374), { scale: 0.8 }),
    sprite('cactus=cactus', { at: spot(588, 600), ownOrigin: true, scale: 0.8 }),
  ],
  above: [
    lastScene(
      'ownDesk',
      actor('taken', screenSpot(500, 1166), { scale: 1.05 }),
      actor('giver', screenSpot(246, 1220), { scale: 1.05 }),
      sprite('desk=desk', { at: screenSpot(500, 1120), ownOrigin: true }),
      stands('parcel=parcel', 770, 1250),
      actor('mother', screenSpot(770, 1106), { by: 'lap', scale: 0.95 }),
      stands('cake=cake', 500, 1190),
      stands('bowl=bowl', 196, 1280),
      stands('coffee=coffee', 318, 1276),
      stands('reports=reports', 440, 1280),
      stands('hen=hen', 580, 1286),
    ),
  ],
});
