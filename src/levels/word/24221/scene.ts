import { actor, duelScene, lastScene, screenSpot, spot, sprite } from '../../../common/word/index.ts';
import level, { onMoon } from './index.ts';
import texts from './texts.ts';

/** Places where something is told: washing and calendar hang on the tree, the sign stands on the ground. */
const CLUES = { 1: [500, 400], 2: [500, 396], 3: [500, 418], 4: [548, 366], 6: [500, 528] } as const;

export default duelScene({
  id: -24221,
  level,
  texts,
  people: {
    nan: { at: spot(276, 382), by: 'face', angle: 38, scale: 0.64, tall: 130 },
    nv: { at: spot(724, 382), by: 'face', angle: -38, scale: 0.64, tall: 130 },
    panguan: { ...onMoon(-97), scale: 0.37 },
  },
  front: [
    ...Object.entries(CLUES).map(([n, [x, y]]) =>
      sprite(`clue${n}=clue${n}`, { at: spot(x, y), ownOrigin: true, active: false }),
    ),
    sprite('pillow=pillow', { active: false }),
  ],
  innocent: [sprite('bed=bed', { ...onMoon(108), ownOrigin: true, scale: 0.62 })],
  above: [
    lastScene(
      'space',
      sprite('muffled=muffled', { at: screenSpot(236, 504), ownOrigin: true, scale: 0.68 }),
      actor('she', screenSpot(612, 1020), { angle: -28 }),
      sprite('moon=moon', { at: screenSpot(500, 1200), ownOrigin: true }),
      sprite('tree=tree', { at: screenSpot(396, 960), ownOrigin: true, scale: 1.05 }),
      actor('he', screenSpot(284, 1048), { angle: 20, scale: 0.64 }),
      sprite('snore=snore', { at: screenSpot(722, 748), ownOrigin: true }),
      actor('hears', screenSpot(500, 1345), { scale: 0.66 }),
    ),
  ],
});
