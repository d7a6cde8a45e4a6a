/*
 * Places the pictures and hands them to `duelScene` with the rules and texts. Cargo, cord, plug
 * and the two large pictures start inactive and space starts at opacity 0; the rules bring them in
 * by the names given here, so both files must agree on these.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What has been packed is piled up at the stern, behind the captain. */
const cargo = Array.from({ length: 11 }, (_, i) =>
  sprite(`${i + 2}a=cargo${i + 2}`, {
    at: spot(262 + (i % 4) * 50 + (i > 7 ? 27 : 0), 526 - (i % 4) * 12 - Math.floor(i / 4) * 40),
    scale: 0.68,
    active: false,
  }),
);

/**
 * Cargo covers steps 2 to 12. For i = 10 picture 12a becomes cargo12 at 389,422: two columns
 * along, two rows up.
 */
export default duelScene({
  id: -24286,
  level,
  texts,
  replies: 4,
  pictured: 13,
  things: [sprite('space=space', { at: spot(500, 390), opacity: 0 })],
  people: {
    role: { at: spot(470, 634), tall: 300, scale: 1.04 },
    boy: { at: spot(654, 596), tall: 300, scale: 0.96 },
  },
  innocent: [sprite('tv=tv', { at: spot(776, 712), ownOrigin: true, scale: 0.8, z: 2 })],
  front: [
    ...cargo,
    sprite('ship=ship', { at: spot(490, 572), ownOrigin: true, scale: 0.84 }),
    sprite('cord=cord', { at: spot(0, 0), ownOrigin: true, active: false, z: 3 }),
    sprite('plug=plug', { active: false }),
    // What the captain asks about, large, before the stern.
    ...['dashboard', 'stars'].map((name) =>
      sprite(`${name}=${name}`, { at: spot(276, 408), scale: 0.76, active: false, z: 4 }),
    ),
  ],
  above: [lastScene('flight', actor('mum', screenSpot(724, 1326), { scale: 0.86 }))],
});
