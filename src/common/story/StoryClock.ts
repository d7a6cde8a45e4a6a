/** The clock that hangs in a story: its label counts down, its last seconds are heard. */
import { Label } from '../../engine/parts/Label.ts';
import { LevelClock } from '../level/LevelClock.ts';
import type { SceneLevel } from '../level/SceneLevel.ts';
import type { Step } from '../telling/Cue.ts';

/** Numbers from which on the clock is heard. */
const LAST = 6;

export interface StoryClockOptions {
  seconds: number;
  /** Name of the node with the label. */
  label: string;
  beep: string;
  /** What happens when time is up. */
  over: readonly Step[];
  /** Seconds from then until the loss is reported. */
  hold: number;
}

/** Its first number and its zero stand for a second each before it runs out. */
export function startStoryClock(level: SceneLevel, options: StoryClockOptions, onEnd: () => void): LevelClock {
  const { seconds, label, beep, over, hold } = options;
  const clock = new LevelClock(level, seconds + 2, {
    onTick: (left) => {
      const shown = Math.min(left - 1, seconds);
      if (shown < 0) return;
      const text = level.find(label)?.getBelow(Label);
      if (text) text.text = String(shown);
      if (shown <= LAST) level.playSound(beep);
    },
    onEnd: () => {
      onEnd();
      level.ending.lose({ before: hold });
      level.run(over);
    },
  });
  clock.start();
  return clock;
}
