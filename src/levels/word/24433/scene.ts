/*
 * Builds the duel scene by joining the level's rules and texts to placed actors and sprites.
 * Sprite names such as lit1 and copy1 must match those the rules swap, shake and dress.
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
import { COPYING } from './street.ts';
import texts from './texts.ts';

/** One lantern for each choice, along the string. */
const lanterns = Array.from({ length: 6 }, (_, i) => {
  const x = 210 + i * 116;
  // Follows the same curve as the garland in the backdrop, which hangs from 108 there too: x 210
  // gives about 128, x 442 about 138.
  const at = spot(x, 108 + (120 * x * (1000 - x)) / 1_000_000);
  return [
    sprite(`waiting=waiting${i + 1}`, { at, ownOrigin: true }),
    sprite(`lit=lit${i + 1}`, { at, ownOrigin: true, active: false }),
    sprite(`blownOut=out${i + 1}`, { at, ownOrigin: true, active: false }),
  ];
}).flat();

/**
 * Copies are reversed, so the farthest comes first and the nearest last.
 */
export default duelScene({
  id: -24433,
  level,
  texts,
  replies: 2,
  pictured: 6,
  things: [...lanterns, ...COPYING.map(([x, y, scale], i) => actor(`copy${i + 1}`, spot(x, y), { scale })).reverse()],
  people: { nvSk: { at: spot(344, 716) }, granny: { at: spot(500, 712), scale: 0.84 } },
  innocent: [standing('snowman', spot(236, 610))],
  front: [sprite('smoke=smoke', { at: spot(344, 560), active: false })],
  above: [
    lastScene(
      'street',
      actor('slips', screenSpot(364, 1310), { scale: 1.1 }),
      thing('gleam', on('slips', 'rightFoot')),
      actor('writes', screenSpot(786, 1316), { scale: 0.9 }),
    ),
  ],
});
