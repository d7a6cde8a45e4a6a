/*
 * Lays out the detective's office from the level, its texts and its pictures. The wall carries the
 * backs of the drawers, the cats are ranked in seven tiers, and the fronts go over them. The
 * confession is held ready until the closing cuts to it.
 */
import { actor, lastScene, rankScene, screenSpot, sprite, standing, tiers } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The 7 and the 134 in tiers repeat the number and spacing of the drawers in pictures.ts and must
 * follow them.
 */
export default rankScene({
  id: -23152,
  level,
  texts,
  size: [106, 119],
  pitch: [110, 128],
  places: tiers(7, 134, -68),
  vacant: 'nobody',
  ticks: true,
  start: -130,
  front: [
    sprite('fronts=fronts'),
    standing('ladder', [268, 0]),
    actor('duanAn', [256, -190], { scale: 1.24 }),
    standing('pocketful', [222, -26], { scale: 1.2 }),
  ],
  innocent: [
    standing('greedy', [262, -350], { scale: 0.9, z: 5 }),
    standing('toy', [268, -464], { scale: 0.62 }),
    standing('bowl', [268, 352]),
  ],
  above: [
    lastScene(
      'confessed',
      actor('duanAn=writer', screenSpot(640, 1320), { scale: 1.75 }),
      standing('evidence', screenSpot(600, 1096), { scale: 1.5 }),
      actor('accuser', screenSpot(350, 1300), { scale: 1.6 }),
    ),
  ],
});
