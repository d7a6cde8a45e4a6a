/*
 * Builds the tank scene from one description, joining the sibling rules and texts to positions for
 * scenery, innocent things, finds and covers. Tail, water and sand stand at 0,0 because their
 * pictures are drawn in scene coordinates already.
 */
import { actor, findScene, label, node, spot, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Covers and what they cover share a spot: weed 101 and sign 105 both stand at 90,590 over the
 * hidden find 5. Castle 108 and its inactive back share 250,556 and the scale 0.82, so the swap
 * does not jump.
 */
export default findScene({
  id: -21877,
  level,
  texts,
  scenery: [
    actor('chengNuo', spot(322, 740), { scale: 1.3, active: false }),
    actor('boss', spot(692, 740), { scale: 1.3, active: false }),
    actor('xuKe', spot(508, 720), { scale: 1.3, active: false }),
    actor('cat', spot(786, 640), { scale: 1.35 }),
    standing('tail', spot(0, 0)),
    standing('water', spot(0, 0)),
    label('tally', '', { at: spot(720, 130), size: [200, 70], fontSize: 64, weight: 900, colour: '#6A4A8C' }),
    standing('sand', spot(0, 0)),
    actor('fish', spot(556, 510), { scale: 1.3 }),
    standing('castleBack=thing10', spot(250, 556), { scale: 0.82, active: false }),
    node('body', { at: spot(590, 500), size: [230, 130] }),
  ],
  innocent: [
    thing('price', spot(920, 340)),
    thing('manual', spot(60, 470)),
    actor('wife', spot(398, 622), { scale: 0.5 }),
  ],
  finds: {
    1: spot(476, 664),
    2: spot(594, 656),
    3: spot(262, 220),
    4: spot(66, 240),
    5: { at: spot(90, 590), hidden: true },
    6: spot(452, 246),
    7: spot(930, 150),
    8: spot(646, 266),
    9: spot(724, 660),
    10: { at: spot(250, 586), size: [180, 150], hidden: true, painted: true },
  },
  things: {
    tailTip: { picture: 'tailTip', at: spot(576, 240), z: 2 },
    105: { picture: 'signBack', at: spot(90, 590) },
    101: { picture: 'weed', at: spot(90, 590), z: 1 },
    108: { picture: 'castle', at: spot(250, 556), ownOrigin: true, scale: 0.82 },
  },
});
