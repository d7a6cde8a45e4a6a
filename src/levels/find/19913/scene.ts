import { actor, bubbleOf, findScene, spot, sprite, type XY } from '../../../common/find/index.ts';
import { bill } from './bill.ts';
import level from './index.ts';
import texts from './texts.ts';

const GOODS: Readonly<Record<number, XY>> = {
  1: spot(408, 566),
  2: spot(784, 644),
  3: spot(514, 556),
  4: spot(80, 520),
  5: spot(612, 552),
  6: spot(656, 654),
  7: spot(700, 170),
  8: spot(726, 562),
  9: spot(574, 298),
  10: spot(90, 660),
};

/** What she has taken is hers: the ring is drawn around her. */
const TAKEN = { at: spot(250, 500), size: [170, 330] as XY };

export default findScene({
  id: -19913,
  level,
  texts,
  scenery: [
    sprite('glass=glassBox', { at: spot(780, 340) }),
    actor('debtor', spot(570, 670), { scale: 0.9 }),
    sprite('stall=stall', { at: spot(590, 740), ownOrigin: true }),
    actor('creditor', spot(250, 706), { scale: 0.9 }),
    bill(spot(250, 612)),
  ],
  finds: Object.fromEntries(Object.entries(GOODS).map(([id, at]) => [id, { at, painted: true, mark: TAKEN }])),
  things: Object.fromEntries(
    Object.entries(GOODS).map(([id, at]) => [
      `goods${id}`,
      { picture: id, at, tag: String(level.price.prices[Number(id)]) },
    ]),
  ),
  front: [
    sprite('eraser=eraser', { at: spot(780, 330), active: false }),
    sprite('hammer=node_hammer', { at: spot(690, 470), active: false }),
    bubbleOf('纪璋:woman', spot(380, 118), { name: 'node_woman_talk_top', tail: -110, size: [400, 80] }),
    bubbleOf('莫欢:youngMan', spot(560, 206), { name: 'node_man_talk', tail: 20, size: [380, 80] }),
  ],
});
