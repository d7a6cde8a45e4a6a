import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: 3055,
  level,
  texts,
  things: [sprite('street=street', { at: spot(930, 380) })],
  people: { node_mon: { at: spot(280, 700), tall: 370 }, node_girl: { at: spot(680, 706) } },
  front: [
    sprite('packet=packet', { at: spot(440, 520), active: false }),
    sprite('arrow=move_node', { at: spot(700, 560), active: false }),
    sprite('potato=potato', { active: false }),
  ],
});
