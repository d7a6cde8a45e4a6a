/** Things of a picture that look as if they mattered answer taps; the line of their name says why they do not. */
import type { TouchEvent } from '../../engine/input/touch.ts';
import { checkInnocent } from '../hands/innocent.ts';
import type { SceneLevel } from '../level/SceneLevel.ts';

/** A finger that has moved further has dragged the picture. */
const STILL = 10;
const FINGER = 66;

export function answerTaps(level: SceneLevel, names: readonly string[]): void {
  checkInnocent(level, names);
  for (const name of names) {
    const thing = level.find(name);
    if (!thing) continue;
    thing.leastTouch = Math.max(thing.leastTouch, FINGER);
    thing.on('end', ({ x, y, startX, startY }: TouchEvent) => {
      if (level.phase.isOpen && Math.hypot(x - startX, y - startY) < STILL) level.say(name);
    });
  }
}
