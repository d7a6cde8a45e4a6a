import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23686,
  level,
  texts,
  things: [sprite('spring=spring', { at: spot(1000, 390) })],
  people: {
    panguan: { at: spot(510, 600), scale: 0.66 },
    laotou: { at: spot(300, 716), scale: 0.84 },
    nv: { at: spot(710, 716), tall: 380 },
  },
  front: [
    // Where he does not look: on his hat, on his shoulder, between his boots.
    sprite('sign1=sign1', { at: spot(268, 412), active: false }),
    sprite('sign2=sign2', { at: spot(500, 690), active: false }),
    sprite('sign3=sign3', { at: spot(604, 610), active: false }),
    sprite('sign4=sign4', { at: spot(358, 516), active: false }),
    sprite('sign5=sign5', { at: spot(424, 590), active: false }),
    sprite('sign6=sign6', { at: spot(670, 350), active: false }),
    sprite('sign7=sign7', { at: spot(380, 712), active: false }),
    sprite('sign8=sign8', { at: spot(590, 708), active: false }),
    sprite('sign9=sign9', { at: spot(246, 560), active: false }),
    sprite('buds=buds', { at: spot(330, 690), active: false }),
    sprite('stamp=stamp', { active: false }),
  ],
});
