/*
 * Lays out a packing level for pileScene: the bag, the open boot with its boxes, the onlookers,
 * and the spots where the pieces belong. Names bind it to the other modules, since the keys of the
 * pieces are also keys of pictures, and the level code finds the boxes, the sign and the bumper by
 * theirs.
 */
import { actor, lastScene, pileScene, screenSpot, sprite, standing, thing } from '../../../common/drag/index.ts';
import { button } from '../../../engine/parts/prefabs.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The piece h1 has no spot of its own, because the level hangs the lid on h2 and counts that as
 * its place. The active flag of the child named lid tells the level whether box 9 or 12 is shut.
 * The eggs lie 48 apart, at -72, -24, 24 and 72 from the middle of their box at x -36, exactly on
 * the lines drawn in it.
 */
export default pileScene({
  id: -22517,
  level,
  texts,
  outlines: true,
  equal: [['y1', 'y2', 'y3', 'y4']],
  pile: [0, -386],
  scenery: [
    standing('tyres', [0, -176]),
    standing('bumper', [0, -62]),
    standing('boot=che', [0, 0]),
    standing('nest', [210, 316]),
    button('9', { at: [-36, 25], size: [250, 92], press: 'none' }, sprite('eggBox=inside'), sprite('eggLid=lid')),
    button('12', { at: [264, 35], size: [106, 104], press: 'none' }, sprite('pouch=inside'), sprite('pouchShut=lid')),
    sprite('full=24', { at: [300, 428], angle: -8, active: false }),
  ],
  innocent: [
    standing('spare', [-190, -376]),
    thing('suitcase', [-290, -326]),
    actor('chengNuo', [196, -448], { scale: 0.6 }),
    actor('yanLi', [300, -452], { scale: 0.62 }),
  ],
  above: [
    lastScene(
      'road',
      actor('stays', screenSpot(520, 1332), { scale: 0.94 }),
      actor('bedtime', screenSpot(742, 1336), { scale: 0.96 }),
    ),
  ],
  pieces: {
    16: [-294, 150],
    18: [22, 141],
    19: { at: [-122, 282], z: 1 },
    20: [-204, 35],
    21: [-292, 30],
    25: [220, 151],
    27: [-196, 144],
    30: { at: [-210, 338], z: 2 },
    31: [0, 418],
    32: [304, 147],
    33: [148, 14],
    34: { at: [210, 358], z: 2 },
    35: [118, 147],
    h1: {},
    h2: [-84, 131],
    c15: { at: [0, 248], turns: true },
    c23: { at: [-210, 268], turns: true },
    c26: { at: [0, 298], turns: true },
    y1: { at: [-108, 36], z: 3 },
    y2: { at: [-60, 36], z: 3 },
    y3: { at: [-12, 36], z: 3 },
    y4: { at: [36, 36], z: 3 },
    s1: { at: [242, 41], z: 3 },
    s2: { at: [284, 41], z: 3 },
  },
});
