import { duelScene, on, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -22759,
  level,
  texts,
  // Two windows at two heights: hers is the upper one.
  people: { nv1: { at: spot(290, 690) }, nv2: { at: spot(712, 776) } },
  front: [
    sprite('sock=sock1', { at: spot(236, 404), active: false }),
    sprite('scarf=sock2', { at: on('nv1', 'neck'), active: false }),
    sprite('sill1=sill1', { at: spot(262, 600), ownOrigin: true }),
    sprite('sill2=sill2', { at: spot(738, 680), ownOrigin: true }),
    sprite('pole=pole', { at: spot(498, 560), ownOrigin: true, active: false }),
    sprite('peg=peg', { active: false }),
  ],
});
