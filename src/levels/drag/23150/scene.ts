import { actor, lastScene, rankScene, screenSpot, sprite, standing, thing, tiers } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default rankScene({
  board: [sprite('wall=wall')],
  innocent: [thing('dowager', [318, 206], { scale: 0.92 }), thing('pen', [196, 578])],
  front: [
    ...Array.from({ length: 10 }, (_, i) => sprite(`rail${i}=rail${i}`, { at: [0, 554 - i * 136], ownOrigin: true })),
    sprite('clerk=clerk', { at: [306, 612] }),
  ],
  above: [
    lastScene(
      'slit',
      actor('last', screenSpot(656, 1000), { scale: 1.3, by: 'mouth' }),
      standing('counter', screenSpot(500, 1010)),
      standing('stool', screenSpot(826, 1012), { scale: 0.8 }),
      actor('sister', screenSpot(300, 1420), { scale: 1.6 }),
    ),
  ],
  placed: 'done',
  id: -23150,
  level,
  texts,
  size: [116, 131],
  pitch: [140, 131],
  places: tiers(10, 136, 66),
  waves: [
    [1, 2, 3, 4, 5],
    [6, 7, 8, 9, 10],
  ],
  start: -330,
});
