/*
 * Sets the hall under the office window: wall, desk, the pushing crowd and the rope as the board,
 * ten benches as places, and the last one's stool at closing.
 */
import { actor, lastScene, rankScene, screenSpot, sprite, standing, thing, tiers } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Above the benches there is the window that all have come to. */
const DOWN = 190;
/**
 * Takes 190 off each y, which lowers the bench, as y counts upwards. Seats fall back to the
 * bench's own spot before both are moved.
 */
const benches = Object.entries(tiers(10, 136, 66)).map(([id, { at, seats = at, ...place }]) => [
  id,
  { ...place, at: [at[0], at[1] - DOWN], seats: [seats[0], seats[1] - DOWN] },
]);

/**
 * The rope is listed after the crowd. Rails start at 364, 58 below the first row's middle at 422,
 * and go down by the same 136.
 */
export default rankScene({
  board: [
    sprite('wall=wall'),
    sprite('desk=desk', { at: [0, 0], ownOrigin: true }),
    ...[-290, -146, 0, 146, 290].map((x, i) => sprite(`push${i}=push${i}`, { at: [x, 492], ownOrigin: true })),
    sprite('rope=rope', { at: [0, 492], ownOrigin: true }),
  ],
  innocent: [actor('clerk', [0, 548], { scale: 0.65 }), thing('dowager', [296, 572], { scale: 1.16 })],
  front: Array.from({ length: 10 }, (_, i) =>
    sprite(`rail${i}=rail${i}`, { at: [0, 554 - DOWN - i * 136], ownOrigin: true }),
  ),
  above: [
    lastScene(
      'slit',
      actor('sister', screenSpot(690, 1270), { scale: 1.7 }),
      standing('counter', screenSpot(520, 1010)),
      standing('stool', screenSpot(282, 1336), { scale: 1.3 }),
      actor('last', screenSpot(282, 1206), { scale: 1.45, by: 'lap' }),
    ),
  ],
  placed: 'done',
  sitting: 'sits',
  id: -23150,
  level,
  texts,
  size: [116, 131],
  pitch: [140, 131],
  places: Object.fromEntries(benches),
  waves: [
    [1, 2, 3],
    [4, 5, 6, 7],
    [8, 9, 10],
  ],
  start: -424,
});
