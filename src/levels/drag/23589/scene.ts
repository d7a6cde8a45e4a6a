import { rankScene, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default rankScene({
  id: -23589,
  level,
  texts,
  size: [150, 169],
  pitch: [152, 100],
  front: [
    sprite('quiet=quiet', { at: [0, 0], ownOrigin: true }),
    sprite('both=both', { at: [0, 0], ownOrigin: true, active: false }),
  ],
  places: {
    1: { at: [-184, 110], size: [352, 440], seats: [-184, 174], rows: 3 },
    2: { at: [184, 110], size: [352, 440], seats: [184, 174], rows: 3 },
  },
});
