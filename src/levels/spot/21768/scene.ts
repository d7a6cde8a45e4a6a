/*
 * Places the room's pictures under the node names that the rules in index.ts refer to, so a
 * renamed node loses its rules. Things that appear in the course of play, such as the hole in the
 * wall or the man under the shoes, stand ready but inactive until a rule shows them or swaps them
 * in. The phone lies above the room as a close-up with its own labels.
 */
import {
  actor,
  closeUp,
  figure,
  hiddenScene,
  label,
  looks,
  node,
  spot,
  sprite,
  standing,
  talkBubble,
  thing,
  tool,
} from '../../../common/spot/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Shared by the man and his buried picture, so that the swap between them does not move him.
 */
const HIM = spot(618, 656);
/** One pair over the other: the next one shows when a pair is gone. */
const pair = (i: number, id: string) =>
  looks(`鞋${i}`, { at: [0, 12], size: [130, 70], active: i === 1 }, [`feet${i}`], id);

/**
 * Node positions count y upwards, while drawings count it downwards. The phone's first panel runs
 * from -216 to -74 in pictures.ts, with its middle at -145, so its label stands at 145 here; the
 * next two follow at -9 and -163. Three parcels of 33 make the 99 of the sum, which is also the
 * count of find 31. The things under the mattress have a place of their own, so they stay where
 * they are when it slides away.
 */
export default hiddenScene({
  id: -21768,
  level,
  texts,
  finale: [sprite('end=end', { size: [1000, 780] }), actor('owner', spot(500, 436), { scale: 0.84 })],
  innocent: [standing('crate', spot(776, 256)), standing('cat', spot(776, 180)), thing('plain', spot(676, 126))],
  things: [
    node(
      '树上的鞋子',
      { at: spot(396, 214), size: [104, 120] },
      sprite('tree=tree'),
      sprite('treeShoes=shoe'),
      sprite('treeShoes=img', { active: false }),
    ),
    node(
      '窗外的货船',
      { at: spot(288, 232), size: [104, 100] },
      sprite('boat=ship'),
      sprite('28=img', { active: false }),
    ),
    thing('窗', spot(340, 190), 'curtain'),
    // It stands before the ship, and a finger on it means the fish.
    standing('fishbowl', spot(248, 306), { z: 3 }),
    looks('鞋子墙', { at: spot(668, 204), size: [130, 100], active: false }, ['hole', 'hole2'], '28'),
    thing('hammerPos', spot(668, 204), 'brick'),
    sprite('plant=盆栽', { at: spot(566, 294), ownOrigin: true }),
    looks('吊灯', { at: spot(500, 120), size: [130, 110] }, ['lamp', 'lamp2'], '29'),
    looks('床垫下物品', { at: spot(330, 520), size: [190, 70] }, ['flat', 'flat2'], 'flat'),
    thing('床垫下', spot(264, 500), 'mattress'),
    looks('柜子', { at: spot(806, 424), size: [160, 330] }, ['closed', 'opened']),
    thing('closetBoots', spot(806, 606)),
    standing('podium', spot(440, 684)),
    figure('girl=girl', { at: spot(440, 610), scale: 0.86 }),
    node('herShoes', { at: spot(440, 592), size: [110, 60] }),
    node('herBox', { at: spot(430, 452), size: [130, 110] }),
    thing('手机里的未到货', spot(507, 395), [90, 90]),
    node('spineMan', { at: HIM }, figure('man=figure', { scale: 0.8 }), pair(3, '23'), pair(2, '43'), pair(1, '42')),
    standing('buried=spMan', HIM, { active: false }),
    thing('manshoe', spot(604, 560), 'heap', { active: false }),
    thing('柜子鞋子', spot(604, 560), [260, 190], { active: false }),
    looks('锅里', { at: spot(752, 586), size: [110, 120] }, ['pot', 'pot2', 'pot3'], 'boot'),
    looks('抱枕', { at: spot(244, 646), size: [160, 104] }, ['pillow', 'pillow2', 'pillow3'], 'heel'),
    thing('抱枕破损', spot(244, 646), 'patch'),
    tool('剪刀', spot(356, 660), 'scissors'),
    tool('锤子', spot(676, 664), 'hammer'),
    talkBubble('girlTalk', spot(400, 176), -20, [350, 96]),
    talkBubble('manTalk', spot(660, 270), 20, [350, 96]),
  ],
  above: [
    closeUp(
      '手机放大',
      sprite('phone=phone'),
      thing('cart', [-74, 4]),
      label('heading', '还在路上的', { at: [0, 274], fontSize: 36, weight: 900, colour: '#FFFFFF' }),
      ...['已发货\n33双', '派送中\n33双', '到楼下了\n33双'].map((text, i) =>
        label('parcel', text, { at: [72, 145 - i * 154], fontSize: 30 }),
      ),
      label('sum', '共99双', { at: [0, -276], fontSize: 32, weight: 900 }),
    ),
  ],
});
