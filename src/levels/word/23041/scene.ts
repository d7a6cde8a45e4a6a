import { actor, duelScene, lastScene, type Prefab, screenSpot, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What he wishes for moves in behind him, one by one. */
const WISHES: readonly (readonly [x: number, y: number, scale?: number])[] = [
  [250, 590],
  [388, 600, 0.8],
  [430, 250],
  [750, 610],
  [610, 130],
  [500, 150],
  [330, 590, 1],
  [450, 620],
  [800, 620],
  [610, 610],
];
const wishes = WISHES.map(
  ([x, y, scale = 1], i): Prefab =>
    sprite(`wish${i + 1}=wish${i + 1}`, { at: spot(x, y), scale, ownOrigin: true, active: false }),
);

/** All of it is seen out of her own eyes, which are hardly open. */
export default duelScene({
  id: -23041,
  level,
  texts,
  things: wishes,
  people: {
    girl: { at: spot(276, 760), scale: 0.94 },
    boy: { at: spot(652, 756), scale: 1.02 },
    nvyou: { at: spot(444, 694), scale: 0.92, tall: 560 },
  },
  front: [
    sprite('message=message', { at: spot(250, 640), ownOrigin: true, active: false }),
    sprite('stamp=stamp', { active: false }),
    sprite('lidTop=lidTop', { at: spot(500, 190), ownOrigin: true }),
    sprite('lidFoot=lidFoot', { at: spot(500, 730), ownOrigin: true }),
  ],
  above: [lastScene('ward', actor('refused', screenSpot(740, 1316), { scale: 1.35 }))],
});
