/*
 * Lays out the yard: it gives the pictures their spots and passes them, with the rules and the
 * texts, to findScene. What starts inactive or hidden waits for play to bring it out, and the view
 * of the sea lies above everything as the last scene.
 */
import { actor, findScene, lastScene, on, screenSpot, spot, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Things that give way to each other share a spot, such as both boxes at 910, 664 and the window
 * with find 11 at 786, 400; move them together. The nuts carry picture '4' at the very spot of
 * find 4, which is hidden and painted, so these two must also stay aligned.
 */
export default findScene({
  id: -22375,
  tall: true,
  level,
  texts,
  scenery: [
    thing('men', spot(186, 420)),
    standing('athome', spot(190, 506), { scale: 0.6, active: false }),
    thing('box', spot(910, 664), { active: false }),
    thing('boxTouchNode', spot(910, 664)),
    thing('daiziNode1', spot(910, 614), { active: false }),
    thing('chuangPoTouchNode', spot(786, 400)),
    standing('knoll', spot(650, 246)),
  ],
  innocent: [
    standing('hoe', spot(690, 650), { scale: 0.92, angle: -4, z: 1 }),
    actor('girl', spot(566, 640), { scale: 0.86 }),
    standing('vat', spot(576, 566), { scale: 0.86 }),
    thing('boat', spot(588, 560)),
    standing('muji', spot(780, 700), { scale: 0.9 }),
    actor('grandma', spot(404, 724), { scale: 0.94 }),
  ],
  finds: {
    1: on('bench', 0.2),
    2: on('bench', 0.78),
    3: { at: spot(704, 692), hidden: true },
    4: { at: spot(280, 680), hidden: true, painted: true, size: [120, 90] },
    5: spot(92, 570),
    6: spot(110, 680),
    7: { at: spot(910, 610), hidden: true },
    8: spot(496, 590),
    9: spot(246, 570),
    10: { at: spot(664, 530), hidden: true, z: 1 },
    11: { at: spot(786, 400), hidden: true },
    12: { at: spot(196, 500), hidden: true },
  },
  things: {
    nuts: { picture: '4', at: spot(280, 680) },
    yumi: { picture: 'yumi', at: spot(652, 430) },
    baba: { picture: 'baba', at: spot(650, 198), size: [80, 100] },
  },
  front: [
    thing('diqiTouchNode', spot(664, 572), { active: false, z: 1 }),
    thing('bee', on('thing2', 0.3)),
    thing('left', on('thing1', 0.5), { active: false }),
  ],
  above: [lastScene('sea', actor('beholds', screenSpot(386, 1330), { scale: 1.26 }))],
});
