/*
 * Turns the measures in offices.ts into covers, drop places and seats, so the board agrees with
 * pictures.ts, which draws from the same numbers. Heights change sign on the way, because offices
 * count downwards and the scene upwards. `owner` and `pin` start inactive; the run `place1` in
 * index.ts shows them.
 */
import { actor, lastScene, rankScene, screenSpot, sprite, standing } from '../../../common/drag/index.ts';
import level from './index.ts';
import { OFFICES, REACH, STOREY } from './offices.ts';
import texts from './texts.ts';

/**
 * The foot of the tower is at -530, so this is 530 in the scene's upward count.
 */
const TERRACE = -(OFFICES[0]?.foot ?? 0);

/**
 * For office 2 the place is centred at 85 + 360 = 445, midway between 360 and 530. Seats are
 * shifted to the middle of the desk, 92 in the tower and 46 elsewhere.
 */
export default rankScene({
  id: -22911,
  level,
  texts,
  size: [104, 117],
  pitch: [97, 117],
  board: [
    sprite('wall=wall'),
    ...OFFICES.slice(1).map(({ id, left, right, foot }) =>
      sprite(`closed${id}=closed${id}`, { at: [(left + right) / 2, -foot], ownOrigin: true }),
    ),
  ],
  innocent: [
    actor('fairy', [-310, TERRACE + 8], { scale: 0.4 }),
    actor('painter', [300, TERRACE + 8], { scale: 0.4 }),
    standing('paint', [346, TERRACE + 6]),
  ],
  // With his key in his hair he comes first, and is the last one to be helped.
  strip: [21],
  front: [
    sprite('desks=desks'),
    actor('owner', [-132, TERRACE + 8], { scale: 0.37, active: false }),
    standing('pin', [-132, TERRACE + 150], { active: false }),
  ],
  vacant: 'chair',
  placed: 'done',
  places: Object.fromEntries(
    OFFICES.map(({ id, left, right, foot }) => [
      id,
      {
        at: [(left + right) / 2, STOREY / 2 - foot] as const,
        size: [right - left - 6, STOREY - 6] as const,
        seats: [(left + right) / 2 + (id === 1 ? 92 : 46), 98 - foot] as const,
      },
    ]),
  ),
  start: 350 - REACH,
  waves: [
    [1, 2, 3, 4, 5],
    [6, 7, 8, 9],
    [10, 11, 12, 13],
    [14, 15, 16],
  ],
  above: [
    lastScene(
      'keyhole',
      actor('thunder', screenSpot(336, 1076), { scale: 0.58 }),
      actor('pointing', screenSpot(330, 770), { scale: 0.52 }),
      sprite('cloud=cloud', { at: screenSpot(324, 762) }),
      standing('ground', screenSpot(500, 1150)),
      actor('keeper', screenSpot(478, 1424), { scale: 1.5 }),
      standing('hairpin', screenSpot(478, 790)),
      sprite('door=door', { at: [0, 0], size: [1000, 1750] }),
    ),
  ],
});
