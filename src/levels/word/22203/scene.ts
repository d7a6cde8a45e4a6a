import { actor, chainScene, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default chainScene({
  id: -22203,
  level,
  texts,
  things: [actor('rider', [0, -196]), sprite('sweater=sweater', { at: [0, -130], ownOrigin: true })],
});
