import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -22759,
  level,
  texts,
  people: { nv1: { at: spot(236, 720) }, nv2: { at: spot(764, 720) } },
  front: [
    sprite('rail=rail1', { at: spot(200, 680) }),
    sprite('rail=rail2', { at: spot(800, 680) }),
    sprite('sock=sock', { at: spot(430, 470) }),
    sprite('sock=sock2', { at: spot(350, 500), active: false, angle: 20 }),
    sprite('peg=peg', { active: false }),
  ],
});
