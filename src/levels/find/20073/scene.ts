/*
 * Lays the level out as data for findScene: everything gets a spot and sits in a group such as
 * scenery, finds, taps or things. The solution's moves address what stands here by name, and for
 * `cloth=cover` that name is the part after the equals sign. Entries with `active: false` are
 * placed but start switched off.
 */
import {
  actor,
  bubbleOf,
  closeUp,
  findScene,
  node,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Builds the longer form of a find, so that hidden ones can stand in the same record as bare
 * spots.
 */
const hidden = (x: number, y: number) => ({ at: spot(x, y), hidden: true });

/**
 * Several hidden finds share a place with something else: 3 with the bucket at 226,656, 6 with the
 * fan at 560,640 and 4 with the pc at 750,640. Move both together. The numbering skips 13.
 */
export default findScene({
  id: -20073,
  level,
  texts,
  scenery: [
    standing('shadow', spot(808, 420), { scale: 1.3 }),
    standing('body', spot(0, 0)),
    actor('knight=113_touchShowNode', spot(704, 556), { scale: 0.62, active: false }),
    standing('table', spot(644, 428)),
    thing('shield', spot(614, 400), { active: false }),
    actor('dragon', spot(300, 384), { scale: 0.88 }),
    thing('pail', spot(372, 84), { angle: -8, active: false }),
    standing('signs', spot(294, 470), { active: false }),
    thing('onFloor', spot(462, 694), { active: false }),
  ],
  innocent: [
    node('visitor', { at: spot(806, 320), size: [80, 190] }),
    thing('tap', spot(964, 300)),
    thing('tea', spot(318, 478)),
    thing('fossil', spot(70, 180)),
    thing('fruit', spot(44, 584)),
  ],
  finds: {
    1: spot(440, 478),
    2: spot(956, 170),
    3: hidden(226, 656),
    4: hidden(750, 640),
    5: hidden(646, 366),
    6: hidden(560, 640),
    7: spot(920, 404),
    8: hidden(340, 620),
    9: spot(874, 516),
    10: hidden(700, 482),
    11: spot(930, 690),
    12: spot(962, 560),
    14: spot(78, 350),
    15: spot(60, 690),
    16: hidden(426, 626),
  },
  taps: [
    thing('tv', spot(646, 340)),
    thing('pc', spot(750, 640)),
    sprite('cloth=cover', { at: spot(750, 646), size: [170, 126] }),
  ],
  things: {
    cloth: { picture: 'cloth', at: spot(376, 632) },
    bucket: { picture: '3', at: spot(226, 656) },
    fan: { picture: '6', at: spot(560, 640) },
    cake: { picture: 'cake', at: spot(700, 486) },
    candle: { picture: 'candle', at: spot(136, 660) },
    hammer: { picture: 'hammer', at: spot(560, 486) },
  },
  front: [
    node('everybody', { at: spot(474, 420), size: [650, 400] }),
    bubbleOf('火龙:grandma', spot(618, 114), { name: 'nodeTalk', tail: -146, size: [350, 80] }),
  ],
  above: [
    closeUp('tvNode', sprite('tvBig=tvBig')),
    closeUp('pcNode', sprite('pcBig=pcBig')),
    closeUp('dayNode', sprite('day=day'), node('lastPage', { size: [360, 420] })),
  ],
});
