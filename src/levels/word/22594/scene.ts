/*
 * Sets the stage for the duel: a stall with thirteen boards piled on it, a lamp and prices on top,
 * and a person at either side. Things that come in later start inactive, and the closing screen
 * has its own people and desk.
 */
import {
  actor,
  duelScene,
  lastScene,
  node,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** One board for each reply; the lamp stands on the topmost that is left. */
const planks = Array.from({ length: 13 }, (_, i) => standing(`plank${13 - i}=board${13 - i}`, spot(500, 652 - i * 14)));
/**
 * There is one price more than there are boards: price0 shows at the start, which leaves one for
 * each of the thirteen.
 */
const prices = Array.from({ length: 14 }, (_, i) => sprite(`p${i}=price${i}`, { at: [6, -8], active: i === 0 }));

/**
 * The highest board lies at 652 - 12 * 14 = 484 and the lamp's node just above it at 471, so a
 * change to the pile must move that node too.
 */
export default duelScene({
  id: -22594,
  level,
  texts,
  things: [
    standing('stall', spot(500, 644)),
    ...planks,
    node('top', { at: spot(500, 471) }, sprite('lamp=lamp', { ownOrigin: true }), ...prices),
  ],
  people: { boy: { at: spot(262, 700) }, girl: { at: spot(700, 706), scale: 0.96 } },
  front: [thing('magnet', spot(474, 466), { active: false }), sprite('abacus=abacus', { active: false })],
  above: [
    lastScene(
      'taken',
      actor('boss', screenSpot(510, 1330), { scale: 1.36 }),
      standing('desk', screenSpot(510, 1124)),
      actor('pupil', screenSpot(232, 1320), { scale: 1.16 }),
    ),
  ],
});
