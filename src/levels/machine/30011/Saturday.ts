import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { ColorBallConnectionCable } from '../../../common/machine/index.ts';
import { boxContains } from '../../../engine/core/geometry.ts';

/** Seconds in which the next round is laid out while the last words still stand. */
const LAST = 0.9;
const LARGE = 1.5;
/** Whoever brings supper may pass a hungry potter. */
const COURIER = 'blue';

export class Saturday extends ColorBallConnectionCable {
  private told = '';

  override onLevelReady(): void {
    super.onLevelReady();
    LevelUtil.touchEvent(this.dict.touchNode, {
      sFunc: ({ location }) => {
        const isCourier = this.couriers.some((ball) => boxContains(ball.worldBox(), location));
        if (isCourier && this.dict.hungry?.active) this.watch(false);
      },
      eFunc: () => {
        if (this.dict.hungry?.active) this.watch(true);
      },
    });
  }

  /** On the first board there is room to see what they have behind their backs. */
  protected override deal(): void {
    super.deal();
    if (this.round) return;
    for (const ball of this.dict.ballLayer?.children ?? []) if (!ball.data.isDoor) ball.scale = LARGE;
  }

  /** He stands at one end of his way, his door at the other. */
  private get couriers() {
    return this.dict.ballLayer?.children.filter(({ name }) => name === COURIER) ?? [];
  }
  private watch(isOn: boolean): void {
    for (const gaze of [this.dict.gaze, this.dict.behind]) if (gaze) gaze.active = isOn;
  }

  /** As soon as there is soup, she has no eyes for the streets. */
  override onLevelUpdate(): void {
    super.onLevelUpdate();
    const { hungry, fed } = this.dict;
    if (!hungry?.active || !fed || !this.couriers.some(({ data }) => data.isDraw)) return;
    hungry.active = false;
    fed.active = true;
    this.watch(false);
    this.say('fed');
  }

  /** Nobody is called to the next round before one has read what was said about this one. */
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
