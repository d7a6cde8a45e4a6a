import { lastPicture, swapScene } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default swapScene({ id: -22016, level, texts, drawn: true, above: [lastPicture('approved', 30)] });
