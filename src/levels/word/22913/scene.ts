/*
 * Places the schoolroom, the yard in front of it and the sleeping class at the end. Proofs wait
 * inactive on the spot or body part where index.ts will reveal them.
 */
import {
  actor,
  duelScene,
  lastScene,
  on,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * All five sit on the same hair, and only the first is active; index.ts swaps each for the next in
 * rounds 2, 3, 5 and 8.
 */
const NESTS = [1, 2, 3, 4, 5].map((n) => standing(`nest${n}`, on('oldMan', 'hair'), { active: n === 1 }));

/**
 * book and proof2 share one spot, sheet and proof8 another, because one replaces the other; move
 * them together.
 */
export default duelScene({
  id: -22913,
  level,
  texts,
  people: {
    oldMan: { at: spot(492, 846), tall: 430, scale: 1.18 },
    girl: { at: spot(706, 706), tall: 330, scale: 0.92 },
    boy: { at: spot(278, 690), tall: 330, scale: 0.94, z: 2 },
  },
  innocent: [standing('rule', spot(244, 124), { scale: 0.76 })],
  front: [
    standing('yard', spot(0, 0)),
    actor('cat', spot(600, 712), { scale: 0.8, z: 3 }),
    ...NESTS,
    standing('book', spot(470, 588)),
    standing('proof2', spot(470, 588), { active: false }),
    standing('proof5', on('girl', 'hair'), { active: false }),
    standing('sheet', spot(690, 600)),
    standing('proof8', spot(690, 600), { active: false }),
    standing('broom', spot(222, 690), { z: 1 }),
    standing('proof4', on('boy', 'face'), { active: false, z: 3 }),
    standing('sock', on('boy', 'rightFoot'), { active: false, z: 3 }),
    thing('proof6', spot(400, 690), { active: false }),
    sprite('ruler=ruler', { active: false, z: 4 }),
  ],
  above: [
    lastScene(
      'sleeping',
      actor('page', screenSpot(246, 1340), { scale: 1.3 }),
      actor('awake', screenSpot(764, 1340), { scale: 1.3 }),
      actor('master', screenSpot(500, 1570), { scale: 2 }),
      standing('chicks', on('master', 'hair')),
      standing('bench', screenSpot(500, 1180)),
    ),
  ],
});
