/** How a level says good-bye: every win in one rhythm, and every loss at once. */
import { asksPlayer, type Step } from '../telling/Cue.ts';
import type { SceneLevel } from './SceneLevel.ts';

export interface LastWords {
  /** What is still to be seen before the last words. */
  closing?: readonly Step[] | undefined;
  /** The line's name; 'won' or 'lost' when left out. */
  words?: string;
  bubble?: string | undefined;
  /** Without mark and sound. */
  quiet?: boolean;
  /** Of a loss: seconds from the decision until the mark shows, and until the words begin; the same when left out. */
  before?: number;
  wordsAfter?: number;
}

/** Seconds in which one sees what the last move has done, when nobody says anything to it. */
const SEEN = 0.3;
/** Seconds in which one sees that everything is in its place. */
const DONE = 0.6;
/** Seconds that the mark of a win stands. */
const MARK = 0.5;

export class Farewell {
  private hasBegun = false;

  constructor(
    private readonly level: SceneLevel,
    /** Told when the next part of it begins. */
    private readonly onPart: () => void,
  ) {}

  /** The last move's line is read, the closing steps run, the last words are said over the picture alone, then comes the mark. */
  win({ closing = [], words = 'won', bubble, quiet }: LastWords): void {
    const { level } = this;
    if (this.hasBegun || level.ending.isOver || level.ending.expected === 'lost') return;
    this.hasBegun = true;
    level.phase.hold();
    // What the player is still asked for comes before the win is certain.
    const asked = closing.findLastIndex(asksPlayer) + 1;
    const end = (...before: readonly Step[]) => {
      const steps = [...before, ...closing.slice(asked), this.heard(), this.lastLine(words, bubble)];
      level.node.after(level.speech.left > 0 ? DONE : 0, () => level.bare());
      level.ending.win({ first: (next) => level.run(steps, next), delay: quiet ? 0 : MARK, quiet });
    };
    if (asked) level.run([this.heard(SEEN), ...closing.slice(0, asked)], () => end());
    else end(this.heard(SEEN));
  }

  /** The words do not wait for anything, and the level ends when they are said. */
  lose({ before = 1, wordsAfter = before, words = 'lost', bubble, quiet }: LastWords): void {
    const { level } = this;
    if (this.hasBegun || level.ending.isOver) return;
    level.node.after(wordsAfter, () => level.say(words, bubble));
    level.ending.lose({ before, delay: Math.max(1, wordsAfter + level.secondsOf(words) - before), quiet });
  }

  /** Waits until everything has been read, and at least so many seconds. */
  private heard(least = 0): Step {
    return (_performer, scope, next) => {
      const wait = (seconds: number): void => {
        // An answer begins with the end of the line before it.
        if (seconds > 0) scope.after(seconds + 0.02, () => wait(this.level.speech.left));
        else {
          this.onPart();
          next();
        }
      };
      wait(Math.max(this.level.speech.left, least));
    };
  }

  private lastLine(words: string, bubble?: string): Step {
    return (_performer, scope, next) => {
      const seconds = this.level.say(words, bubble);
      if (seconds) scope.after(seconds, next);
      else next();
    };
  }
}
