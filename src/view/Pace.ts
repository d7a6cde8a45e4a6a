/** Turns the uneven frames of a screen into whole ticks of a sixtieth of a second. */

/** Seconds that one tick of the game takes. */
export const TICK = 1 / 60;

const STEP = 1000 / 60;
/** A frame this near to one tick is one: screens tell the time with a little noise, which would double or drop ticks. */
const NOISE = 2;
/** After a longer break the game goes on where it was instead of catching up. */
const MOST = 4;

export class Pace {
  private last: number | undefined;
  /** Milliseconds that the game lies behind; below 0 it is ahead. */
  private owed = 0;

  /** Ticks due in the frame shown at this moment, in milliseconds. */
  ticksAt(now: number): number {
    const passed = now - (this.last ?? now - STEP);
    this.last = now;
    this.owed += Math.abs(passed - STEP) < NOISE ? STEP : Math.max(passed, 0);
    const due = Math.max(Math.floor(this.owed / STEP + 1e-6), 0);
    this.owed = due > MOST ? 0 : this.owed - due * STEP;
    return Math.min(due, MOST);
  }

  /** One tick is taken before its time; false when the game is ahead already. */
  takeAhead(): boolean {
    if (this.owed < 0) return false;
    this.owed -= STEP;
    return true;
  }

  /** The time until the next frame does not count. */
  rest(): void {
    this.last = undefined;
    this.owed = 0;
  }
}
