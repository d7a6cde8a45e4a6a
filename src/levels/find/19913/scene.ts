import { actor, bubbleOf, findScene, spot, sprite, type XY } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const GOODS: Readonly<Record<number, XY>> = {
  1: spot(225, 556),
  2: spot(225, 640),
  3: spot(352, 556),
  4: spot(490, 552),
  5: spot(350, 636),
  6: spot(490, 634),
  7: spot(775, 170),
  8: spot(630, 556),
  9: spot(640, 636),
  10: spot(780, 610),
};

/** What she has taken is hers: the ring is drawn around her. */
const TAKEN = { at: spot(330, 390), size: [130, 230] as XY };

export default findScene({
  id: -19913,
  level,
  texts,
  scenery: [
    actor('creditor', spot(330, 500), { scale: 0.66 }),
    actor('debtor', spot(560, 500), { scale: 0.66 }),
    sprite('eraser=eraser', { at: spot(780, 330), active: false }),
    sprite('glass=glassBox', { at: spot(780, 340) }),
  ],
  finds: Object.fromEntries(Object.entries(GOODS).map(([id, at]) => [id, { at, painted: true, mark: TAKEN }])),
  things: Object.fromEntries(Object.entries(GOODS).map(([id, at]) => [`goods${id}`, { picture: id, at }])),
  front: [
    sprite('hammer=node_hammer', { at: spot(690, 470), active: false }),
    bubbleOf('纪璋:woman', spot(380, 118), { name: 'node_woman_talk_top', tail: -50, size: [400, 80] }),
    bubbleOf('莫欢:youngMan', spot(560, 206), { name: 'node_man_talk', tail: 20, size: [380, 80] }),
  ],
});
