import { basketScene, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default basketScene({
  id: -23588,
  level,
  texts,
  goods: [18, 13, 19, 25, 10, 22, 14, 20, 11, 24, 17, 21, 26, 15, 23, 12, 27, 16],
  scenery: [
    sprite('window=window', { at: [-302, 356] }),
    sprite('rope=rope', { at: [0, -204] }),
    sprite('bowl=bowl', { at: [190, -262], active: false }),
  ],
});
