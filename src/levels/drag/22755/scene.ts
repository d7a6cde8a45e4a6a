/*
 * Places fifteen pieces, with `at` for the mark and `from` for the waiting spot, and hands them
 * over with the level's rules and texts. The rules reach `rock`, `nap`, `cat`, `awake` and `after`
 * by name, so a renaming here has to be repeated there.
 */
import { actor, label, node, pileScene, sprite, standing, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The rock lies almost exactly over the mark of 29, which is why that one needs `rolled`. `awake`
 * shares the spot of `cat` and stays inactive until 11 is laid. `after` waits for the closing, and
 * its z of 30 lifts it above the pieces, whose highest is 2.
 */
export default pileScene({
  id: -22755,
  level,
  texts,
  outlines: true,
  alive: true,
  equal: [[29, 30, 31]],
  front: [
    // On the stage's edge stands who is in the hand.
    sprite(
      'pieceName',
      { picture: 'common/plate', at: [76, -58], size: [180, 50], active: false, z: 1 },
      label('text', '', { size: [170, 46], fontSize: 32, weight: 900, inner: true }),
    ),
    thing('rock', [288, -134]),
    node('nap', { at: [322, 144], size: [104, 84] }),
    actor('cat', [322, 124], { scale: 0.5 }),
    actor('awake', [322, 124], { scale: 0.5, active: false }),
    node(
      'after',
      { active: false, z: 30 },
      thing('empty', [0, 0], { size: [1000, 1750] }),
      standing('cheers', [0, 150]),
      actor('grandpa', [-262, -216], { scale: 0.92 }),
      actor('yanLi', [262, -216], { scale: 0.92 }),
      standing('lastStone', [0, -330]),
      actor('grandma', [-196, -400], { scale: 0.86 }),
      standing('crate', [206, -410]),
      actor('chengNuo', [198, -318], { scale: 0.86, angle: 8, by: 'lap' }),
    ),
  ],
  // They wait as children do: in no row.
  pieces: {
    1: { at: [-182, 30], z: 0, from: [-96, -396] },
    2: { at: [-76, 26], z: 0, from: [46, -256] },
    3: { at: [60, 24], z: 0, from: [104, -394] },
    4: { at: [154, 30], z: 0, from: [-326, -272] },
    5: { at: [246, 30], z: 0, from: [314, -268] },
    6: { at: [164, 240], from: [-196, -396] },
    7: { at: [116, -134], z: 2, from: [-296, -404] },
    8: { at: [-330, 126], from: [204, -390] },
    9: { at: [-190, 290], from: [139, -258] },
    10: { at: [-328, -96], z: 1, from: [-140, -282] },
    11: { at: [318, 252], from: [232, -292] },
    12: { at: [334, 116], from: [-47, -262] },
    29: { at: [282, -144], z: 2, from: [-233, -258] },
    30: { at: [-46, -146], z: 2, from: [4, -400] },
    31: { at: [-222, -144], z: 2, from: [304, -406] },
  },
});
