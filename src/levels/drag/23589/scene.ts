import { rankScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default rankScene({
  id: -23589,
  level,
  texts,
  size: [104, 117],
  pitch: [108, 116],
  places: {
    1: { at: [-184, 110], size: [352, 440], seats: [-184, 152], rows: 2 },
    2: { at: [184, 110], size: [352, 440], seats: [184, 152], rows: 2 },
  },
});
