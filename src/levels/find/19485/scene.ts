/*
 * Places the office for findScene: scenery, two innocents, ten finds and the covers that lie over
 * some of them. Names such as push, eyeNode and the long ones are the same that the level's rules
 * act on, so renaming one here breaks its rule. Pieces with active false wait until a rule shows
 * them.
 */
import { actor, findScene, node, spot, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The desk is placed at y 640, so the usual 632 sets a thing slightly behind its front edge; dirty
 * passes 628 and stands a little farther back.
 */
const onDesk = (x: number, y = 632) => ({ at: spot(x, y), ownOrigin: true }) as const;

/**
 * The board and its rolled picture both stand at 530,530, so swapping them causes no jump.
 * Likewise push has the spot and size of find 6, whose area it takes over later.
 */
export default findScene({
  id: -19485,
  level,
  texts,
  scenery: [
    standing('frame', spot(246, 196)),
    standing('atWork', spot(530, 538)),
    thing('hand', spot(440, 490), { active: false }),
    standing('board=rolled', spot(530, 530), { active: false }),
    standing('armchair', spot(82, 690)),
    actor('chengNuo', spot(768, 690), { scale: 0.78 }),
    standing('desk', spot(390, 640)),
    node('thing10', { active: false }),
  ],
  innocent: [thing('oneLine', spot(790, 524), [110, 90], { z: 1 }), actor('boss', spot(236, 740), { scale: 0.85 })],
  finds: {
    1: { at: spot(700, 590), hidden: true },
    2: spot(776, 236),
    3: spot(556, 592),
    4: spot(958, 470),
    5: { at: spot(82, 570), hidden: true },
    6: { at: spot(530, 290), size: [360, 310], hidden: true, painted: true },
    7: { at: spot(446, 590), hidden: true },
    8: spot(340, 650),
    9: { at: spot(900, 600), hidden: true },
    10: { at: spot(530, 400), size: [280, 330], hidden: true, painted: true },
  },
  things: {
    '15_touchShowNodelong': { picture: 'board', at: spot(530, 530), ownOrigin: true },
    '14_touchShowNodelong': { picture: 'folder', ...onDesk(700) },
    '13_touchShowNodelong': { picture: 'ledger', ...onDesk(912) },
    push: { at: spot(530, 290), size: [360, 310], active: false },
    dirty: { picture: 'dirty', ...onDesk(430, 628) },
    eyeNode: { picture: 'jacket', at: spot(82, 560), ownOrigin: true },
  },
  last: [
    standing('honoured', spot(334, 226)),
    standing('chair', spot(552, 640), { scale: 1.2 }),
    actor('worker', spot(552, 484), { by: 'lap' }),
    standing('table', spot(552, 640), { scale: 1.2 }),
    actor('fanner', spot(776, 670)),
    standing('swag', spot(650, 730), { scale: 1.1 }),
    actor('offers', spot(326, 736), { scale: 1.04 }),
  ],
});
