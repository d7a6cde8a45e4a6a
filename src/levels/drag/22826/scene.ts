/*
 * Places the gym's fifteen pieces and its people, and builds the ending on top. Three pictures of
 * the coach take turns: the later two start inactive, and the runs in index.ts swap them in. The
 * puzzle is placed around the middle with y growing upwards, while the ending goes through
 * screenSpot and can use the numbers of the drawn room.
 */
import { actor, lastScene, pileScene, screenSpot, sprite, standing } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The astonished coach stands exactly where the angry one stood; move both together. The landlady
 * is placed by her lap, so her spot belongs to the chair below it. In names such as "3new=hung"
 * the part before the sign is the key in pictures.ts.
 */
export default pileScene({
  id: -22826,
  level,
  texts,
  outlines: true,
  scenery: [standing('rack', [268, 166]), standing('chair', [292, -76])],
  innocent: [
    actor('landlady', [292, 0], { scale: 0.5, by: 'lap' }),
    actor('coach', [6, -122], { scale: 0.74 }),
    actor('hanging', [42, 398], { scale: 0.74, active: false, by: 'rightHand' }),
    actor('amazed', [6, -122], { scale: 0.7, active: false }),
  ],
  pieces: {
    3: { at: [-290, 362], turns: true },
    10: { at: [-44, 398], turns: true },
    13: { at: [150, 330], turns: true },
    9: { at: [286, 384], turns: true },
    4: { at: [-318, 160], turns: true },
    7: { at: [-146, 140], turns: true },
    12: { at: [146, 140], turns: true },
    2: { at: [268, 204], turns: true },
    6: { at: [-262, -50], turns: true },
    5: { at: [6, -84], turns: true },
    8: { at: [160, -80], turns: true },
    15: { at: [292, -104], turns: true },
    14: { at: [-140, -140], turns: true },
    11: { at: [262, -166], turns: true, z: 1 },
    1: { at: [0, -214], turns: true, z: 5 },
  },
  above: [
    lastScene(
      'open',
      sprite('3new=hung', { at: screenSpot(214, 520) }),
      sprite('10new=drawn', { at: screenSpot(456, 478) }),
      sprite('4new=beaten', { at: screenSpot(196, 770), scale: 1.16 }),
      standing('menu', screenSpot(712, 548)),
      sprite('7new=pedals', { at: screenSpot(664, 742), scale: 0.96 }),
      standing('chair=seat', screenSpot(744, 1210), { scale: 1.3 }),
      actor('eater', screenSpot(744, 1110), { scale: 0.84, by: 'lap' }),
      standing('belt', screenSpot(400, 1270)),
      actor('kneader', screenSpot(470, 1200), { scale: 1.02 }),
      standing('feast', screenSpot(742, 1300)),
    ),
  ],
});
