import { actor, lastScene, rankScene, screenSpot, sprite, standing, tiers } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default rankScene({
  id: -23152,
  level,
  texts,
  size: [114, 128],
  pitch: [128, 128],
  places: tiers(7, 134, -20),
  vacant: 'nobody',
  ticks: true,
  start: -130,
  front: [
    sprite('fronts=fronts'),
    standing('ladder', [286, 0]),
    actor('duanAn', [286, -54], { scale: 0.84 }),
    standing('pocketful', [263, 56], { scale: 0.73 }),
  ],
  innocent: [
    standing('greedy', [282, -214], { scale: 1.06, z: 5 }),
    standing('toy', [286, -400], { scale: 0.62 }),
    standing('bowl', [286, 352]),
  ],
  above: [
    lastScene(
      'confessed',
      actor('duanAn=writer', screenSpot(640, 1320), { scale: 1.75 }),
      standing('pocketful=evidence', screenSpot(600, 1052), { scale: 1.3 }),
      actor('accuser', screenSpot(330, 1316), { scale: 1.5 }),
    ),
  ],
});
