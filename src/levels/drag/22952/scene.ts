import { lastPicture, rankScene, sprite, tiers } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default rankScene({
  front: [sprite('judge=judge', { at: [300, 622] })],
  over: [lastPicture('medal', 60)],
  vacant: 'nobody',
  id: -22952,
  level,
  texts,
  size: [116, 131],
  pitch: [140, 131],
  places: tiers(10, 136, 56),
  waves: [
    [1, 2, 3, 4, 5],
    [6, 7, 8, 9, 10],
  ],
  ticks: true,
  start: -330,
});
