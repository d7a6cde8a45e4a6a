import { rankScene, sprite, tiers } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default rankScene({
  front: [sprite('duanAn=duanAn', { at: [306, -402] })],
  over: [sprite('runner=runner', { at: [-470, -176] })],
  vacant: 'nobody',
  id: -23152,
  level,
  texts,
  size: [114, 128],
  pitch: [134, 128],
  places: tiers(7, 134, 40),
  ticks: true,
  start: -130,
});
