/*
 * Sets out who and what is on stage in every scene, while the rules in index.ts decide what
 * happens to it. The two meet by name: a rule that hides window1 or shakes door2 finds it by the
 * name given here, and in a name like door=door2 the picture comes first and the name second.
 * Whatever covers something is listed after it, as the shutters after the grave and the door after
 * what was fired.
 */
import {
  actor,
  choice,
  closeUp,
  highlight,
  node,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import { has } from '../../../engine/scene/prefab.ts';
import level from './index.ts';
import { Rag } from './Rag.ts';
import texts from './texts.ts';

/**
 * One and the same prefab stands in the three shops and in the choice, so moving him here moves
 * him in all four. The buyer in the last scene is a separate actor.
 */
const he = actor('he', spot(262, 752), { scale: 0.98 });

/** What was chosen stands in the kiln, behind its door. */
const kiln = (i: number, inside: string) => [
  sprite(`${inside}=fired${i}`, { at: spot(500, 610) }),
  sprite(`door=door${i}`, { at: spot(500, 560) }),
];

/**
 * Clues behind a cover start inactive and are shown by the rule that removes it. The cloth and
 * plaque2 must stay side by side in page2, because Rag looks for the sign among the children of
 * its own parent. In the choice the pages are centred at 0, 1000 and 2000; the leaf, 3000 wide
 * around 1000, spans them all and is listed before the buttons, which lie over it. Each potter
 * stands at 560 of his own page: the second at 2 * 1000 - 440 = 1560.
 */
export default storyScene({
  id: -21928,
  level,
  texts,
  backs: { choice: 'page0', kiln2: 'kiln1', kiln3: 'kiln1' },
  innocent: { page0: [node('diner', { at: spot(536, 522), size: [116, 84] })] },
  scenes: {
    page0: [
      thing('touch_graveView', spot(260, 230), [170, 150], { active: false }, highlight(190, 170)),
      thing('window1', spot(260, 230), 'window1'),
      actor('man1', spot(620, 676), { scale: 0.94 }),
      thing('touch_hand', spot(508, 398), [110, 100], {}, highlight(120)),
      standing('pig', spot(620, 566)),
      thing('touch_crib', spot(620, 628), '39', { scale: 2 }, highlight(190, 90)),
      thing('touch_mouse', spot(764, 528), '37', { scale: 1.2 }, highlight(100)),
      he,
      thing('shard0', spot(366, 676), 'shard'),
    ],
    page1: [
      thing('touch_hold', spot(480, 90), '41', {}, highlight(150, 90)),
      thing('touch_view', spot(720, 250), '43', { active: false }, highlight(200, 260)),
      thing('paperNode', spot(720, 250), 'paper'),
      thing('touch_glue', spot(362, 420), '40', {}, highlight(100)),
      thing('touch_bucket', spot(742, 606), '42', { scale: 1.7 }, highlight(110)),
      actor('man2', spot(574, 716), { scale: 0.94 }),
      he,
      thing('shard1', spot(366, 676), 'shard'),
    ],
    page2: [
      sprite('46=plaque1', { at: spot(500, 110) }),
      thing('touch_plaque', spot(500, 110), '46', { active: false }, highlight(290, 100)),
      thing('plaque2', spot(500, 110), 'plaque2'),
      actor('man3', spot(500, 640), { scale: 0.84 }),
      thing('touch_smallPhone', spot(640, 440), 'mobile'),
      node(
        'cloth',
        { at: spot(744, 440), size: [100, 70], z: 5 },
        [has(Rag, { over: 'plaque2' })],
        sprite('cloth=rag'),
      ),
      thing('touch_electricWire', spot(790, 600), '45', {}, highlight(170, 110)),
      thing('touch_rabbish', spot(640, 680), '47', {}, highlight(150, 100)),
      he,
      thing('shard2', spot(366, 676), 'shard'),
    ],
    choice: [
      node(
        'pages',
        {},
        ...[1, 2, 3].map((i) => sprite(`bgpage${i - 1}=page${i}`, { at: [(i - 1) * 1000, 0], size: [1000, 780] })),
        node('leaf', { at: [1000, 0], size: [3000, 780] }),
        ...[1, 2, 3].flatMap((i) => [
          actor(`man${i}=stall${i}`, spot(i * 1000 - 440, 716), { scale: 0.88 }),
          choice(`touch_button${i}`, spot(i * 1000 - 440, 250), '选它', [190, 92]),
        ]),
      ),
      he,
      sprite('shard=kept', { at: spot(366, 676), scale: 1.2 }),
    ],
    kiln1: kiln(1, 'trough'),
    // Who has waited beside it is seen at once.
    kiln2: [actor('lady=waits', spot(500, 712), { scale: 0.62, opacity: 215 }), ...kiln(2, 'fine')],
    kiln3: kiln(3, 'parcel'),
    trough: [],
    parcels: [],
    cup: [
      actor('lady', spot(500, 690), { scale: 1.3, opacity: 215 }),
      actor('buyer', spot(262, 770), { scale: 0.96 }),
      actor('mender', spot(690, 770), { scale: 0.96 }),
      standing('mended', spot(478, 650), { angle: -20, scale: 0.86 }),
    ],
  },
  above: [closeUp('touch_bigPhone', sprite('screen=screen'))],
});
