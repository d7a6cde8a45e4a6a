import { ColorBallConnectionCable } from '../../../common/machine/index.ts';

/** Seconds in which the next round is laid out while the last words still stand. */
const LAST = 0.9;

/** Nobody is called to the next round before one has read what was said about this one. */
export class Saturday extends ColorBallConnectionCable {
  private told = '';

  protected override roundWon(): void {
    const line = `round${this.round + 1}`;
    if (this.isBetween || this.told === line) return;
    const seconds = this.say(line);
    this.told = line;
    const free = this.phase.hold();
    this.node.after(Math.max(seconds - LAST, 0), () => {
      free();
      super.roundWon();
    });
  }

  override say(...[line, ...more]: Parameters<ColorBallConnectionCable['say']>): number {
    return line === this.told ? 0 : super.say(line, ...more);
  }
}
