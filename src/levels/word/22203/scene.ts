import { actor, chainScene } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default chainScene({ id: -22203, level, texts, things: [actor('rider', [0, 24])] });
