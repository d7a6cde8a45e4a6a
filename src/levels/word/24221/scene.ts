/*
 * Builds the duel on the moon: three people around it, the clues waiting unseen in front, and a
 * closing scene in space. The bed starts where onMoon puts it, and index.ts moves it on from
 * there.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing, thing } from '../../../common/word/index.ts';
import level, { onMoon } from './index.ts';
import texts from './texts.ts';

/** Places where something is told: the washing hangs on the tree, calendar and sign stand on the ground. */
const CLUES = { 1: [500, 596], 2: [500, 396], 3: [500, 418], 4: [548, 366], 6: [500, 528] } as const;

/**
 * Angles run against the clock, as in onMoon, so nan at the left has 38 and nv at the right -38.
 * The bed starts at 108 degrees, which is the number index.ts subtracts from; change both
 * together.
 */
export default duelScene({
  id: -24221,
  level,
  texts,
  people: {
    nan: { at: spot(276, 382), by: 'face', angle: 38, scale: 0.64, tall: 130 },
    nv: { at: spot(724, 382), by: 'face', angle: -38, scale: 0.64, tall: 130 },
    panguan: { at: spot(372, 772), angle: 12, scale: 0.46 },
  },
  front: [
    ...Object.entries(CLUES).map(([n, [x, y]]) => standing(`clue${n}`, spot(x, y), { active: false })),
    sprite('pillow=pillow', { active: false }),
  ],
  innocent: [sprite('bed=bed', { ...onMoon(108), ownOrigin: true, scale: 0.62 }), thing('earth', spot(776, 262))],
  above: [
    lastScene(
      'space',
      standing('muffled', screenSpot(236, 504), { scale: 0.68 }),
      standing('moon', screenSpot(500, 1200)),
      actor('she', screenSpot(562, 1056), { angle: -28 }),
      standing('tree', screenSpot(396, 960), { scale: 1.05 }),
      actor('he', screenSpot(284, 1048), { angle: 20, scale: 0.64 }),
      standing('snore', screenSpot(722, 748)),
      actor('hears', screenSpot(500, 1345), { scale: 0.66 }),
    ),
  ],
});
