import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const days = Array.from({ length: 10 }, (_, i) =>
  sprite(`day=day${i + 1}`, {
    at: spot(430 + (i % 2) * 70, 700 - Math.floor(i / 2) * 24),
    angle: ((i * 37) % 16) - 8,
    active: false,
  }),
);

export default duelScene({
  id: -22990,
  level,
  texts,
  people: { girl: { at: spot(270, 716), tall: 330 }, man: { at: spot(730, 716), tall: 330 } },
  front: [...days, sprite('ticket=ticket', { active: false })],
});
