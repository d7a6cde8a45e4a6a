/** Things of a picture that look as if they mattered answer a finger; the line of their name says why they do not. */
import { Hands } from '../hands/Hands.ts';
import { checkInnocent } from '../hands/innocent.ts';
import type { SceneLevel } from '../level/SceneLevel.ts';

export function answerTaps(level: SceneLevel, names: readonly string[]): void {
  checkInnocent(level, names);
  const hands = new Hands({ phase: level.phase, onGesture: ({ key }) => level.say(key) > 0 });
  for (const name of names) {
    const thing = level.find(name);
    if (thing) hands.bind(thing);
  }
}
