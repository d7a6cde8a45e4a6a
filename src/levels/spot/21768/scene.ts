import { talkBubble } from '../../../common/duelScene.ts';
import { closeUp, spot } from '../../../common/findScene.ts';
import { hiddenScene } from '../../../common/hiddenScene.ts';
import { thing } from '../../../common/storyScene.ts';
import { sprite } from '../../../engine/scene/prefab.ts';
import Level from './index.ts';
import texts from './texts.ts';

const HIM = spot(604, 640);
const FEET = { at: spot(604, 628) } as const;

export default hiddenScene({
  id: -21768,
  type: Level,
  texts,
  finds: ['69', '25', '22', '31', '24', '30', '26', '29', '27', '28', '42', '43', '23'],
  things: [
    thing('树上的鞋子', spot(392, 196), 'tree'),
    thing('窗外的货船', spot(296, 232), 'boat'),
    thing('窗', spot(340, 190), 'curtain'),
    thing('鞋子墙', spot(696, 214), 'hole', { active: false }),
    thing('brick', spot(696, 214), 'brick'),
    thing('盆栽', spot(566, 252), 'plant'),
    thing('吊灯', spot(500, 120), 'lamp'),
    thing('床垫下物品', spot(330, 520), 'flat'),
    thing('床垫下', spot(264, 500), 'mattress'),
    thing('柜子鞋子', spot(806, 424), 'opened', { active: false }),
    thing('柜子', spot(806, 424), 'closed'),
    sprite('girl=girl', { at: spot(452, 640), ownOrigin: true }),
    thing('手机里的未到货', spot(500, 412), [90, 90]),
    sprite('man=spineMan', { at: HIM, ownOrigin: true }),
    thing('鞋3', spot(604, 628), 'feet3', { ...FEET, active: false }),
    thing('鞋2', spot(604, 628), 'feet2', { ...FEET, active: false }),
    thing('鞋1', spot(604, 628), 'feet1', FEET),
    sprite('buried=spMan', { at: HIM, ownOrigin: true, active: false }),
    thing('manshoe', spot(604, 560), 'heap', { active: false }),
    thing('锅里', spot(752, 594), 'pot'),
    thing('potShoe', spot(752, 552), 'boot', { active: false }),
    thing('锅盖', spot(752, 560), 'lid'),
    thing('pillowShoes', spot(244, 646), 'pillow2', { active: false }),
    thing('抱枕破损', spot(244, 646), 'pillow'),
    thing('剪刀', spot(356, 660), 'scissors', { z: 5 }),
    thing('锤子', spot(676, 664), 'hammer', { z: 5 }),
    talkBubble('girlTalk', spot(400, 284), -20, [350, 96]),
    talkBubble('manTalk', spot(600, 284), 20, [350, 96]),
  ],
  above: [closeUp('手机放大', sprite('phone=phone'), thing('phoneShoes', [0, 30], 'cart'))],
});
