import { actor, guessScene, spot } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default guessScene({ id: -24271, level, texts, things: [actor('shiShou', spot(420, 660), { scale: 0.9 })] });
