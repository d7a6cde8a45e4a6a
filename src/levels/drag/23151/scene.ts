/*
 * Builds the board of the bell tower from the level's places, its texts and its pictures.
 * Positions come from the same eave measures that draw the tower, with floorOf negated because the
 * scene counts y upwards. The roost waits under above until the level's closing cuts to it.
 */
import { actor, lastScene, node, rankScene, screenSpot, sprite, standing, tiers } from '../../../common/drag/index.ts';
import { EAVES, floorOf, halfOf, PITCH } from './eaves.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The foe nodes lie over guards painted into the wall: foe2 on eave 1 gets x = 66 - 214 = -148 and
 * y = 44 + 268 = 312. The two waves together name each of the eight eaves once.
 */
export default rankScene({
  id: -23151,
  level,
  texts,
  board: [sprite('sky=sky'), sprite('ears=ears', { at: [260, 226], ownOrigin: true }), sprite('wall=wall')],
  innocent: [
    ...Array.from({ length: EAVES - 1 }, (_, i) =>
      node(`foe${i + 2}`, { at: [66 - halfOf(i + 1), 44 - floorOf(i + 1)], size: [108, 92] }),
    ),
    standing('beast', [halfOf(4) - 46, -floorOf(4) - 4]),
    standing('fish', [halfOf(5) - 14, -floorOf(5) - 20]),
  ],
  vacant: 'nobody',
  size: [112, 126],
  pitch: [122, 126],
  places: tiers(EAVES, PITCH, 34),
  waves: [
    [1, 2, 3, 4, 5],
    [6, 7, 8],
  ],
  ticks: true,
  start: -190,
  above: [
    lastScene(
      'roost',
      standing('bed', screenSpot(384, 886)),
      actor('kitten', screenSpot(384, 886), { scale: 0.9 }),
      standing('rim', screenSpot(384, 886)),
      actor('dog', screenSpot(664, 916)),
      standing('paws', screenSpot(664, 926)),
      standing('beaten', screenSpot(500, 1136)),
    ),
  ],
});
