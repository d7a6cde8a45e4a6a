/*
 * Lets a touch turn the egg over in a digging level. The touch handlers tell a tap from a dig by
 * how far the finger has moved, and a tap on the egg flips one flag. That flag decides which stone
 * the current round names, so the round is dealt again after each turn.
 */
import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { type DigRound, Main_poly_piecewise } from '../../../common/machine/physics/Main_poly_piecewise.ts';
import { distance, type Point } from '../../../engine/core/geometry.ts';

/** A finger that has moved less than that has touched, and not dug. */
const STILL = 14;

/** The fried egg slopes to the wrong side until somebody turns it over; all the rice falls back then. */
export class FriedEgg extends Main_poly_piecewise {
  private isTurned = false;
  private from: Point | undefined;

  /**
   * Returns a changed copy and leaves the round's own data alone; turned then replaces the whole
   * list of stones, not just the egg.
   */
  override get now(): DigRound | undefined {
    const round = super.now;
    if (!this.isTurned || !round?.stones?.includes('egg')) return round;
    return { ...round, stones: ['turned'] };
  }

  override onLevelReady(): void {
    super.onLevelReady();
    LevelUtil.touchEvent(this.dict.node_dirty, {
      sFunc: ({ location }) => {
        this.from = location;
      },
      mFunc: ({ location }) => {
        // Once beyond 14 the start is forgotten, so a finger that digs and comes back to where it
        // began turns nothing.
        if (this.from && distance(this.from, location) > STILL) this.from = undefined;
      },
      eFunc: ({ location }) => {
        if (this.from && this.phase.isOpen) this.turn(location);
        this.from = undefined;
      },
    });
  }

  private turn(finger: Point): void {
    const egg = this.dict[this.isTurned ? 'turned' : 'egg'];
    if (!egg?.active) return;
    const { x, y } = egg.toLocal(finger);
    // The box is 10 wider and 26 higher on each side than the egg: at a width of 200, x counts
    // from -110 to 110.
    if (Math.abs(x) > egg.width / 2 + 10 || Math.abs(y) > egg.height / 2 + 26) return;
    // The flag changes before the deal, so that now already names the other stone while dealing.
    this.isTurned = !this.isTurned;
    this.deal();
    this.playEffect('boing');
    this.say(this.isTurned ? 'turned' : 'egg');
    // Only the picture inside drops from 90 above; the stone itself stays in place.
    const other = this.dict[this.isTurned ? 'turned' : 'egg']?.children[0];
    other?.stopTweens();
    if (!other) return;
    other.setPosition(0, 90);
    other.tween().to(0.35, { x: 0, y: 0 }, { ease: 'bounceOut' }).start();
  }
}
