/*
 * Stages a duel seen through a window, with the yard and its listeners beyond and the sill in
 * front. ROUND gives a spot and scale for each fan by position, so its order must follow the
 * numbering of the `fan` pictures.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where they sit round him. */
const ROUND = [
  [420, 420, 0.5],
  [744, 420, 0.5],
  [466, 330, 0.42],
  [620, 250, 0.5],
  [740, 300, 0.4],
] as const;

/**
 * The fans start inactive and are shown by the level's `right` moves. Both wings and the sill
 * share the spot (500, 652) because they are drawn around one centre; moving one alone would pull
 * the window apart.
 */
export default duelScene({
  id: -23250,
  level,
  texts,
  things: [
    ...ROUND.map(([x, y, scale], i) => standing(`fan${i + 1}`, spot(x, y), { scale, active: false })),
    standing('leftWing', spot(500, 652)),
  ],
  people: {
    spectators: { at: spot(746, 540), scale: 0.5 },
    boy: { at: spot(610, 640), scale: 0.84, tall: 480 },
    girl: { at: spot(270, 860), scale: 1.3 },
  },
  front: [
    standing('seat', spot(500, 648), { scale: 0.8, active: false }),
    standing('rightWing', spot(500, 652)),
    standing('sill', spot(500, 652)),
    standing('home', spot(500, 822)),
    sprite('slipper=slipper', { active: false }),
  ],
  innocent: [actor('cat', spot(722, 668), { scale: 0.62 }), standing('soup', spot(392, 680))],
  above: [
    lastScene(
      'court',
      standing('audience', screenSpot(500, 1290)),
      actor('sits', screenSpot(610, 1316), { scale: 1.1 }),
      actor('kneels', screenSpot(270, 1330), { scale: 0.98 }),
    ),
  ],
});
