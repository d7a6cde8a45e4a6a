import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const waters = (side: string, x: number) =>
  Array.from({ length: 9 }, (_, i) => sprite(`water=water${side}${i + 1}`, { at: spot(x + i * 30, 700) }));

export default duelScene({
  id: 3056,
  level,
  texts,
  people: {
    node_bf: { at: spot(500, 660), scale: 0.84 },
    node_lvcha: { at: spot(284, 690) },
    node_gf: { at: spot(716, 690) },
  },
  front: [...waters('L', 136), ...waters('R', 624), sprite('cap=cap', { active: false })],
});
