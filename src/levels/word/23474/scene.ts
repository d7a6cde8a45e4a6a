import { actor, matchScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts, { KEYS, PAIRS } from './texts.ts';

export default matchScene({
  id: -23474,
  level,
  texts,
  questions: PAIRS.map(([says]) => says),
  picture: '8',
  faces: KEYS.filter((key) => key !== '108'),
  gallery: [
    actor('mum', spot(130, 650), { scale: 0.92 }),
    actor('nuo', spot(870, 650), { scale: 0.92 }),
    sprite('table=table', { at: spot(500, 500) }),
    ...KEYS.map((_, i) =>
      sprite(`gift${i + 1}=gift${i + 1}`, {
        at: spot(250 + i * 50, 462 - (i % 2) * 22),
        z: i % 2 ? 0 : 1,
        active: false,
      }),
    ),
  ],
});
