import { radicalScene } from '../../../common/machine/index.ts';
import level from './index.ts';
import texts, { SPELLING } from './texts.ts';

export default radicalScene({ id: -22703, level, texts, spelling: SPELLING });
