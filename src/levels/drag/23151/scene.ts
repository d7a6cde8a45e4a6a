import { rankScene, sprite, tiers } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default rankScene({
  over: [sprite('dog=dog', { at: [312, 380] })],
  vacant: 'nobody',
  id: -23151,
  level,
  texts,
  size: [112, 126],
  pitch: [128, 126],
  places: tiers(8, 132, 60),
  waves: [
    [1, 2, 3, 4, 5],
    [6, 7, 8],
  ],
  ticks: true,
  start: -190,
});
