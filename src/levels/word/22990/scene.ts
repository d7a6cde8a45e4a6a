/*
 * Sets up a duel between `girl` and `man`, from the level and the texts in the neighbouring
 * modules. The ten `days` sprites swing from side to side as they go down: the first is at 495,
 * 330 with an angle of -3, the last at 505, 663 with 3. They start inactive, as do the cord, the
 * pen, the night and the light.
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
import texts from './texts.ts';

/** One below the other, out of his hand and through the hole in the floor. */
const days = Array.from({ length: 10 }, (_, i) =>
  sprite(`day=day${i + 1}`, { at: spot(500 + (i % 2 ? 5 : -5), 330 + i * 37), angle: i % 2 ? 3 : -3, active: false }),
);

/**
 * Spread into `front` after `earPen`, the days keep their order; `night`, `lit` and `lamp` carry z
 * 1, 2 and 3.
 */
export default duelScene({
  id: -22990,
  level,
  texts,
  people: { girl: { at: spot(320, 664), scale: 0.9, tall: 400 }, man: { at: spot(680, 664), scale: 0.9, tall: 400 } },
  things: [
    sprite('next1=next1', { at: spot(158, 420), ownOrigin: true }),
    sprite('next2=next2', { at: spot(842, 470), ownOrigin: true }),
    sprite('cord=cord', { at: spot(500, 318), ownOrigin: true, active: false }),
  ],
  front: [
    standing('earPen', on('man', 'face')),
    ...days,
    sprite('pen=pen', { active: false }),
    sprite('night=night', { active: false, z: 1 }),
    sprite('lit=lit', { at: spot(610, 336), ownOrigin: true, active: false, z: 2 }),
    sprite('lamp=lamp', { at: spot(610, 276), ownOrigin: true, scale: 0.84, z: 3 }),
  ],
  innocent: [thing('dove', spot(404, 346))],
  above: [
    lastScene(
      'ground',
      sprite('rail=rail', { at: screenSpot(570, 1036), ownOrigin: true }),
      actor('free', screenSpot(570, 940), { by: 'lap', scale: 1.3 }),
      actor('below', screenSpot(274, 1330), { scale: 1.1 }),
    ),
  ],
});
