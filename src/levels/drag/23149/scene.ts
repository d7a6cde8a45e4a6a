import { rankScene, tiers } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default rankScene({
  vacant: 'nobody',
  id: -23149,
  level,
  texts,
  size: [118, 133],
  pitch: [138, 133],
  places: tiers(10, 140, 66),
  ticks: true,
  start: -350,
});
