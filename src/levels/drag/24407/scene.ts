/*
 * Builds the level's playing field as one value and hands it to `tokenScene`, which joins the
 * rules from `level` with the words from `texts` and the places given here. The numbers under
 * `things` are the same sixteen that the solution spends, so renumbering one means changing both.
 * The closing picture `igloo` is passed separately, as a layer above the rest.
 */
import { actor, lastScene, node, on, screenSpot, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * `mild` and `warm` share one spot and start inactive. In the closing picture the fans stand 272
 * to either side of the middle: 500 - 272 = 228 and 500 + 272 = 772. Two pieces are placed by
 * `on('cool', ...)`, so renaming `cool` means renaming it there too.
 */
export default tokenScene({
  id: -24407,
  level,
  texts,
  token: ['coal', 'wool'],
  scenery: ['mild', 'warm'].map((air) => thing(air, [0, 0], { active: false })),
  front: [thing('wind', [208, -40], { z: 1 })],
  innocent: [
    node('scroll', { at: [262, 212], size: [116, 230], z: -6 }),
    standing('snowman', [-316, -270]),
    standing('puddle', [-310, -284], { active: false }),
    thing('dumplings', [-140, 138]),
    thing('egg', [216, -166]),
  ],
  things: {
    1: { at: [10, -170], z: -3 },
    2: { at: [12, -78], z: 5, scale: 1.33, to: [12, -74] },
    3: { at: [188, -194], z: 2, scale: 1.2 },
    4: { at: [126, -78], z: -1, scale: 0.86 },
    5: { at: [-258, -130], scale: 1.06 },
    6: { at: [-212, -192], scale: 1.4 },
    7: { at: [-128, -70], z: 1 },
    8: { at: [318, -100], z: -4, scale: 1.6 },
    9: { at: [96, -336], z: 1, scale: 0.86 },
    10: { at: [318, -134], z: -2 },
    11: { at: [-170, 190], scale: 0.5, to: [-100, -150] },
    12: { at: [-64, -300], scale: 0.96 },
    13: { at: [-176, -330], z: 1 },
    14: { at: [60, 280], z: -4, scale: 1.4 },
    15: { at: [10, -180], z: 3, scale: 1.2 },
    16: { at: [312, -326], z: 2, scale: 1.12 },
  },
  figures: ['15', '15new'],
  above: [
    lastScene(
      'igloo',
      standing('fansLeft', screenSpot(228, 1120), { scale: 1.24 }),
      standing('fansRight', screenSpot(772, 1120), { scale: 1.24 }),
      standing('pool', screenSpot(500, 1200)),
      actor('cool', screenSpot(500, 1500), { scale: 1.76 }),
      standing('frozenAgain', on('cool', 'mouth'), { scale: 1.7 }),
      standing('onHead', on('cool', 'hair'), { scale: 1.2 }),
      standing('shallows', screenSpot(500, 1200)),
    ),
  ],
});
