/*
 * Lays out the hen house and joins the pictures with the rules and texts of the level. The rules
 * address what stands here by name, so a renamed node has to be renamed in index.ts as well.
 * Whatever starts inactive waits for a show there, after a repair or in the closing.
 */
import { actor, bubbleOf, findScene, node, spot, sprite, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * A name such as 2=mended puts picture 2 on stage as mended. The repairs share the spots of hole
 * and door, and hatched shares that of the nest, so each swap happens in place. Finds 2, 5 and 10
 * are hidden areas with a size of their own.
 */
export default findScene({
  id: -19649,
  level,
  texts,
  scenery: [
    thing('hole', spot(880, 370)),
    thing('door', spot(596, 488)),
    // Behind whoever lives there.
    sprite('2=mended', { at: spot(880, 370), active: false }),
    sprite('10=hung', { at: spot(596, 488), active: false }),
    standing('sledge', spot(0, 0)),
    actor('hen', spot(742, 600), { scale: 0.86 }),
    actor('mother', spot(742, 610), { scale: 0.9, active: false }),
    actor('onHead', spot(742, 290), { active: false }),
    standing('nest', spot(742, 548)),
    standing('hatched', spot(742, 548), { active: false }),
    actor('inShell', spot(742, 590), { scale: 0.9, active: false }),
    actor('fox', spot(462, 716), { scale: 0.86 }),
    actor('exile', spot(470, 716), { scale: 0.86, active: false }),
  ],
  finds: {
    1: spot(160, 600),
    2: { at: spot(880, 370), size: [140, 110], hidden: true, painted: true },
    3: spot(250, 478),
    4: spot(280, 604),
    5: { at: spot(742, 540), size: [330, 150], hidden: true, painted: true },
    6: spot(346, 362),
    7: spot(208, 330),
    8: spot(160, 480),
    9: spot(282, 306),
    10: { at: spot(596, 488), size: [110, 200], hidden: true, painted: true },
    11: spot(250, 200),
    12: spot(70, 470),
    13: spot(350, 478),
    14: spot(138, 362),
    15: spot(236, 680),
    16: spot(316, 682),
  },
  things: { 200: { picture: 'planks', at: spot(850, 672) }, 201: { picture: 'cotton', at: spot(644, 676) } },
  innocent: [thing('rentBook', spot(820, 540)), node('beam', { at: spot(740, 170), size: [80, 110] })],
  front: [
    bubbleOf('母鸡:woman', spot(640, 190), { name: 'henTalk', tail: 10, size: [400, 100] }),
    bubbleOf('狐狸:youngMan', spot(440, 320), { name: 'foxTalk', tail: -10, size: [400, 100] }),
  ],
});
