import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: 3055,
  level,
  texts,
  things: [sprite('street=street', { at: spot(930, 380) })],
  people: { node_mon: { at: spot(322, 700), tall: 370 }, node_girl: { at: spot(650, 706) } },
  front: [
    sprite('packet=packet', { at: spot(476, 520), active: false }),
    sprite('arrow=move_node', { at: spot(676, 560), active: false }),
    sprite('potato=potato', { active: false }),
  ],
});
