import { WaterSortLevel } from '../../../common/machine/index.ts';
import type { SpeechOptions } from '../../../common/telling/Speech.ts';

/** Storm and thunder, by delivery: whatever they meet, nobody keeps still on a bottle, or in it. */
const STARTLING = ['2-1+3', '2-2+3', '2-3+5', '3-1+5', '3-2+5', '3-3+5', '3-4+5'];
/** Its kind in the last delivery. */
const THUNDER = 5;
/** He stands where the bottle is missing, so far from the corner in which he works. */
const ASIDE = 208;
/** Seconds in which one sees how frightened he is, before he climbs down. */
const TREMBLES = 1.5;
/** Where nobody holds the cloth, it hangs over the pail's rim. */
const HANGS = { x: -34, y: -34 };

/** Whoever tries to mix two kinds sees in the window what the customer would get. */
export class WeatherHall extends WaterSortLevel {
  private hasRefused = false;
  private readonly shrugged = new Set<string>();
  /** A mixture has just got its own answer. */
  private isMixed = false;

  override onLevelReady(): void {
    super.onLevelReady();
    this.dict.brave?.on('end', () => {
      if (!this.phase.isOpen) return;
      if (this.hasRefused) this.say('afraid');
      else this.say('trainee');
    });
  }

  /** On the last missing bottle stands somebody who is afraid of nothing but thunder. */
  protected override deal(): void {
    super.deal();
    if (this.spare?.by !== 'trainee') return;
    this.pose('brave');
    // Thunder needs no more than a touch.
    for (const [i, bottle] of (this.dict.bottles?.children ?? []).entries())
      bottle.on('end', () => {
        if (this.phase.isOpen && this.dict.brave?.active) this.scare(this.contents[i]?.find((kind) => kind > 0) ?? 0);
      });
  }
  /** Once he has told what he is afraid of, he says of each other weather, once, why it is not that. */
  private scare(kind: number): void {
    const line = ['', 'snowy', 'foggy', 'cloudy', 'rosy'][kind];
    if (kind === THUNDER) this.say('thunder');
    else if (line && this.hasRefused && !this.isMixed && !this.shrugged.has(line)) {
      this.shrugged.add(line);
      this.say(line);
    }
  }
  private pose(name?: 'brave' | 'afraid'): void {
    const { brave, afraid, trainee, sponge } = this.dict;
    const way = name === 'brave' ? -1 : name ? 0 : 1;
    if (trainee) trainee.x += way * ASIDE;
    // The cloth stays in its corner.
    if (sponge) {
      sponge.x -= way * HANGS.x;
      sponge.y -= way * HANGS.y;
    }
    if (brave) brave.active = name === 'brave';
    if (afraid) afraid.active = name === 'afraid';
    if (trainee) trainee.opacity = name ? 0 : 255;
  }

  override say(line: string, bubble?: string, options?: SpeechOptions): number {
    const mixture = this.find('mixtures')?.child(line);
    if (mixture) {
      this.isMixed = true;
      this.node.after(0.1, () => {
        this.isMixed = false;
      });
      mixture.stopTweens();
      mixture.active = true;
      mixture.opacity = 0;
      mixture.siblingIndex = 99;
      mixture.tween().to(0.2, { opacity: 255 }).delay(2.2).to(0.4, { opacity: 0 }).start();
    }
    if (line === 'trainee') this.hasRefused = true;
    if (STARTLING.includes(line) || line === 'afraid' || line === 'thunder') this.rouse();
    if (line === 'stool') {
      this.pose();
      // First one reads what has frightened him.
      const { left } = this.speech;
      if (left) {
        this.node.after(left + 0.02, () => void (this.speech.left || super.say(line)));
        return 0;
      }
    }
    return super.say(line, bubble, options);
  }

  /** Whoever hides the missing bottle jumps, and one sees it. */
  private rouse(): void {
    const { spare } = this;
    if (!spare) return;
    this.playSound('startle');
    if (spare.by === 'trainee') this.frighten();
    const holder = this.dict[this.dict.afraid?.active ? 'afraid' : spare.by];
    if (!holder) return;
    const jump = holder.tween().by(0.16, { y: 64 }, { ease: 'quadOut' }).by(0.2, { y: -64 }, { ease: 'quadIn' });
    holder.tween().delay(0.2).repeat(jump, 3).start();
  }

  /** One sees the flash, and then he would rather stand on the floor. */
  private frighten(): void {
    if (!this.dict.brave?.active) return;
    this.pose('afraid');
    const { bolt } = this.dict;
    if (bolt) {
      bolt.active = true;
      bolt.opacity = 255;
      bolt.tween().delay(0.5).to(0.3, { opacity: 0 }).start();
    }
    this.node.after(TREMBLES, () => this.climbDown());
  }

  /** As soon as nothing flows. */
  private climbDown(): void {
    if (!this.dict.afraid?.active) return;
    if (this.phase.isOpen) this.stepDown();
    else this.node.after(0.1, () => this.climbDown());
  }
}
