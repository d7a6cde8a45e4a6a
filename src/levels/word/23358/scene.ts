/*
 * Lays out the matching level: ten marked calls, a gallery with the doctor and the rider, and a
 * last screen above. The gallery is listed from back to front, so the doctor has to stay between
 * `hospital` and `sill`. Noises and companions start inactive, and the level shows them by name.
 */
import {
  actor,
  lastScene,
  matchScene,
  questionsOf,
  screenSpot,
  spot,
  sprite,
  standing,
} from '../../../common/word/index.ts';
import level, { TAKEN } from './index.ts';
import texts from './texts.ts';

/** Where each of them rides, and how large. */
const SEATS: Readonly<Record<number, readonly [x: number, y: number, scale: number]>> = {
  1: [-200, 168, 1.5],
  3: [-140, 232, 0.9],
  6: [-262, 84, 0.9],
};
const taken = (call: number) => {
  // A call in TAKEN without a seat lands on the rider's own origin at full size.
  const [x, y, scale] = SEATS[call] ?? [0, 0, 1];
  // Reuses the answer's picture under a second name: 1b appears here as seen1.
  return sprite(`${call}b=seen${call}`, { at: [x, y], scale, active: false });
};

export default matchScene({
  id: -23358,
  level,
  texts,
  questions: questionsOf(texts),
  marks: level.answers.map((_, i) => `call${i + 1}`),
  gallery: [
    standing('sky', spot(0, 0)),
    standing('hospital', spot(0, 0)),
    actor('doctor', spot(852, 640), { scale: 1.24 }),
    standing('sill', spot(0, 0)),
    sprite('craves=craves', { at: spot(586, 150), scale: 1.5 }),
    sprite('promise=promise', { at: spot(430, 372), scale: 1.36 }),
    ...level.answers.map((_, i) =>
      sprite(`noise${i + 1}=noise${i + 1}`, { at: spot(480, 170), scale: 1.9, active: false }),
    ),
    actor('rider', spot(430, 684), { scale: 1.7 }, ...TAKEN.map(taken)),
  ],
  above: [
    lastScene(
      'visit',
      actor('comes', screenSpot(640, 1250), { scale: 1.4 }),
      sprite('duck=duck', { at: screenSpot(496, 650), scale: 1.3 }),
      actor('examines', screenSpot(272, 1270), { scale: 1.16 }),
      actor('patient', screenSpot(456, 1326), { scale: 1.3 }),
      sprite('lead=lead', { at: screenSpot(0, 0), ownOrigin: true }),
    ),
  ],
});
