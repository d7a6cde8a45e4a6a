import {
  actor,
  bubbleOf,
  findScene,
  node,
  type Prefab,
  spot,
  sprite,
  standing,
  thing,
  type XY,
} from '../../../common/find/index.ts';
import { bill } from './bill.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where each thing is on his side, and where it lands on hers. */
const GOODS: Readonly<Record<number, readonly [from: XY, to: XY]>> = {
  1: [spot(560, 500), spot(420, 440)],
  2: [spot(588, 212), spot(460, 484)],
  3: [spot(636, 504), spot(394, 400)],
  4: [spot(792, 202), spot(196, 470)],
  5: [spot(574, 332), spot(386, 490)],
  6: [spot(718, 476), spot(190, 560)],
  7: [spot(792, 366), spot(206, 350)],
  8: [spot(792, 506), spot(200, 410)],
  9: [spot(690, 300), spot(288, 290)],
  10: [spot(770, 650), spot(450, 380)],
};
const LIST = Object.entries(GOODS);

/** What she has taken is hers: the ring is drawn around her. */
const TAKEN = { at: spot(288, 440), size: [190, 330] as XY };

const heaped = ([id, [, at]]: (typeof LIST)[number]): Prefab => sprite(`${id}=heap${id}`, { at, active: false });

export default findScene({
  id: -19913,
  level,
  texts,
  scenery: [
    sprite('glass=glassBox', { at: spot(692, 190) }),
    actor('debtor', spot(690, 646), { scale: 0.92 }),
    actor('creditor', spot(288, 690), { scale: 0.92 }),
    standing('desk', spot(500, 540)),
    ...LIST.map(heaped),
    bill(spot(288, 600)),
  ],
  innocent: [
    node('duster', { at: spot(346, 182), size: [70, 40] }),
    node('carving', { at: spot(572, 614), size: [120, 60] }),
  ],
  finds: Object.fromEntries(LIST.map(([id, [at]]) => [id, { at, painted: true, mark: TAKEN }])),
  things: Object.fromEntries(LIST.map(([id, [at]]) => [`goods${id}`, { picture: `goods${id}`, at }])),
  front: [
    thing('eraser', spot(692, 190), { active: false }),
    sprite('hammer=node_hammer', { at: spot(600, 210), active: false }),
    bubbleOf('纪璋:woman', spot(340, 262), { name: 'node_woman_talk_top', size: [340, 80] }),
    bubbleOf('莫欢:youngMan', spot(650, 190), { name: 'node_man_talk', size: [340, 80] }),
  ],
  last: [
    thing('light', spot(668, 450)),
    standing('heap', spot(404, 530)),
    actor('she', spot(592, 690), { scale: 0.92 }),
    actor('he', spot(744, 690), { scale: 0.92 }),
    thing('whole', spot(668, 500)),
    standing('newBill', spot(520, 500)),
  ],
});
