import { matchScene } from '../../../common/word/index.ts';
import level from './index.ts';
import texts, { KEYS, PAIRS } from './texts.ts';

export default matchScene({
  id: -23474,
  level,
  texts,
  questions: PAIRS.map(([says]) => says),
  picture: '8',
  faces: KEYS.filter((key) => key !== '108'),
});
