/*
 * Builds the tree of nodes that GuestsLevel plays on and hands it the rules and texts. Names tie
 * the parts together: the rules address things by theirs, and the level looks up layers such as
 * 'targets', 'tipsy' and 'busy'. One list of places yields both the guests and the key hooks, so
 * each guest who leaves finds a hook still without its key.
 */
import {
  actor,
  lastScene,
  levelScene,
  node,
  pictureWindow,
  screenSpot,
  spot,
  sprite,
  talkBubble,
  thing,
  type XY,
} from '../../../common/story/index.ts';
import { GuestsLevel } from './GuestsLevel.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The softest bed of the house is the landlord. */
const GUESTS: readonly XY[] = [
  spot(204, 630),
  spot(440, 410),
  spot(290, 636),
  spot(546, 366),
  spot(362, 508),
  spot(676, 430),
  spot(776, 494),
  spot(664, 246),
];

/**
 * 'tipsy', 'targets' and 'busy' have no place of their own. Guests move between them, and the
 * level steers by plain x and y towards 'way' or another guest, so shifting one layer would send
 * them astray. Things that start inactive wait for a rule to show them: 103 and 105 are inside 2
 * and 3, 110 follows the print in the frame, and 109 follows the landlord's meal. 'looks' only
 * stores the reactions until a guest takes one over. The hooks run from -294 to 294, centred for
 * eight; another number of guests needs another middle than 3.5.
 */
export default levelScene(
  {
    id: -22015,
    type: GuestsLevel,
    level,
    texts,
    above: [lastScene('tip', actor('thanks', screenSpot(600, 1070)))],
  },
  ...pictureWindow(
    node(
      'imgNode',
      { size: [1000, 780] },
      sprite('bg=bg', { size: [1000, 780] }),
      sprite(
        'shut=1_touchShowNode',
        { at: spot(794, 548), ownOrigin: true },
        sprite('open=open', { ownOrigin: true, active: false }),
      ),
      node('way', { at: spot(794, 480) }),
      sprite('pc=2_touchShowNode', { at: spot(222, 392) }, sprite('pcOpen=open', { active: false })),
      node(
        '3_touchShowNode',
        { at: spot(286, 500), size: [80, 100] },
        sprite('out=open', { at: [0, 18], scale: 0.8, active: false }),
      ),
      node('frame', { at: spot(300, 204), size: [130, 124] }),
      thing('110_touchShowNode', spot(300, 204), 'granny', { active: false, z: 4 }),
      thing('106_touchShowNode', spot(436, 250), 'print', { z: 4 }),
      thing('108_touchShowNode', spot(212, 300), 'sweet', { z: 4 }),
      thing('107_touchShowNode', spot(812, 640), 'light', { z: 4 }),
      thing('104_touchShowNode', spot(318, 402), 'soda', { z: 4 }),
      thing('101_touchShowNode', spot(550, 136), 'disco', { z: 4 }),
      sprite('counter=counter2', { at: spot(560, 696), ownOrigin: true }),
      actor('landlord', spot(546, 696), { scale: 1.4 }),
      node('tipsy'),
      node('targets', {}, ...GUESTS.map((at, i) => node(`guest${i + 1}`, { at }, sprite(`g${i + 1}=own`)))),
      node('busy'),
      thing('102_touchShowNode', spot(420, 684), 'sole', { z: 4 }),
      thing('103_touchShowNode', spot(222, 380), 'pistol', { active: false, z: 4 }),
      thing('105_touchShowNode', spot(286, 496), 'pills', { active: false, z: 4 }),
      thing('109_touchShowNode', spot(690, 570), 'air', { active: false, z: 4 }),
      sprite('ball=ball', { at: spot(794, 480), active: false, z: 8 }),
      node('talker', { z: 20 }, talkBubble('reply', [0, 150], 50, [430, 100])),
      sprite('blast=blast', { at: spot(700, 440), active: false, z: 8 }),
      node('looks', {}, ...Array.from({ length: 10 }, (_, i) => sprite(`as${i + 1}=as${i + 1}`, { active: false }))),
    ),
  ),
  node(
    'keys',
    { at: [0, -352] },
    ...GUESTS.map((_, i) =>
      node(`key${i + 1}`, { at: [(i - 3.5) * 84, 0] }, sprite('hook=hook'), sprite('key=key', { active: false })),
    ),
  ),
);
