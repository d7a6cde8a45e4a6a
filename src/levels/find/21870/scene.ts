/*
 * Places the room's pieces and tap areas and joins them to the level's rules by name. The opened
 * wardrobe, the loose dumpling and fed start inactive and find 14 starts hidden, until the rules
 * bring them out. The last group sets up the closing picture.
 */
import { actor, findScene, node, spot, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Closet and opened must share one spot, since one lies within the other. The touch area of 14
 * covers y 200 to 560, nearly the whole lit half of the wardrobe. The curtain starts at x 228 over
 * the cactus, and its slide of 100 takes it to 328, clear of find 8.
 */
export default findScene({
  id: -21870,
  level,
  texts,
  scenery: [
    actor('yanLi', spot(500, 612), { scale: 1.08 }),
    standing('barrier', spot(494, 446)),
    standing('closet', spot(736, 600)),
    standing('whiff', spot(740, 420)),
    standing('opened', spot(736, 600), { active: false }),
    standing('chest', spot(256, 622)),
  ],
  innocent: [
    node('locks', { at: spot(494, 484), size: [220, 60] }),
    node('sign', { at: spot(494, 548), size: [160, 70] }),
    node('mum', { at: spot(500, 322), size: [190, 264] }),
    node('box', { at: spot(256, 652), size: [180, 80] }),
    thing('clock', spot(312, 578)),
  ],
  finds: {
    3: spot(258, 484),
    4: { at: spot(684, 268), z: 0 },
    5: spot(206, 560),
    6: { at: spot(372, 336), z: 2 },
    7: spot(736, 116),
    8: spot(228, 234),
    9: { at: spot(654, 640), z: 1 },
    10: spot(494, 118),
    11: spot(460, 668),
    12: { at: spot(258, 386), angle: 8 },
    13: spot(780, 656),
    // All of her is the proof.
    14: { at: spot(780, 430), touch: spot(780, 380), size: [120, 360], hidden: true },
  },
  taps: [node('foot', { at: spot(434, 600), size: [72, 44] })],
  things: {
    '101_touchShowNode': { picture: 'curtain', at: spot(228, 190) },
    dumpling: { picture: 'dumpling', at: spot(802, 430), active: false },
  },
  front: [thing('fed', spot(594, 680), { active: false, z: 3 })],
  last: [
    standing('kitchen', spot(700, 700)),
    actor('mother', spot(706, 650), { scale: 1.1 }),
    standing('stove', spot(700, 700)),
    actor('caught', spot(430, 724), { scale: 0.9 }),
  ],
});
