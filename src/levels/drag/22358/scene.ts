import { basketScene, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default basketScene({
  id: -22358,
  level,
  texts,
  goods: [20, 13, 11, 24, 16, 21, 14, 22, 10, 18, 25, 12, 19, 26, 15, 23, 17, 27],
  scenery: [sprite('call=call', { at: [-286, 360] })],
});
