import { WaterSortLevel } from '../../../common/machine/index.ts';
import type { SpeechOptions } from '../../../common/telling/Speech.ts';

/** Storm and thunder, by delivery: whatever they meet, nobody keeps still on a bottle, or in it. */
const STARTLING = ['2-1+3', '2-2+3', '2-3+5', '3-1+5', '3-2+5', '3-3+5', '3-4+5'];
/** He stands where the bottle is missing, so far from the corner in which he works. */
const ASIDE = 208;
/** Asked so often, he comes down without any thunder. */
const PATIENCE = 4;

/** Whoever tries to mix two kinds sees in the window what the customer would get. */
export class WeatherHall extends WaterSortLevel {
  private asked = 0;

  override onLevelReady(): void {
    super.onLevelReady();
    this.dict.brave?.on('end', () => {
      if (!this.phase.isOpen) return;
      if (++this.asked < PATIENCE) this.say('trainee');
      else this.frighten();
    });
  }

  /** On the last missing bottle stands somebody who is afraid of nothing but thunder. */
  protected override deal(): void {
    super.deal();
    if (this.spare?.by === 'trainee') this.pose('brave');
  }
  private pose(name?: 'brave' | 'afraid'): void {
    const { brave, afraid, trainee, sponge } = this.dict;
    const way = name === 'brave' ? -ASIDE : name ? 0 : ASIDE;
    for (const node of [trainee, sponge]) if (node) node.x += way;
    if (brave) brave.active = name === 'brave';
    if (afraid) afraid.active = name === 'afraid';
    if (trainee) trainee.opacity = name ? 0 : 255;
  }

  override say(line: string, bubble?: string, options?: SpeechOptions): number {
    const mixture = this.find('mixtures')?.child(line);
    if (mixture) {
      mixture.stopTweens();
      mixture.active = true;
      mixture.opacity = 0;
      mixture.siblingIndex = 99;
      mixture.tween().to(0.2, { opacity: 255 }).delay(2.2).to(0.4, { opacity: 0 }).start();
    }
    if (STARTLING.includes(line)) this.rouse();
    if (line === 'stool' && this.dict.afraid?.active) this.pose();
    const isAfraid = line === 'trainee' && this.dict.afraid?.active;
    return super.say(isAfraid ? 'afraid' : line, bubble, options);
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

  /** Now he would like to come down, if somebody took his hand. */
  private frighten(): void {
    if (!this.dict.brave?.active) return;
    this.pose('afraid');
    const { bolt } = this.dict;
    if (bolt) {
      bolt.active = true;
      bolt.opacity = 255;
      bolt.tween().delay(0.5).to(0.3, { opacity: 0 }).start();
    }
    this.node.after(2.6, () => {
      if (this.dict.afraid?.active) this.say('afraid');
    });
  }
}
