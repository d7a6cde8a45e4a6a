import { WaterSortLevel } from '../../../common/machine/index.ts';
import type { SpeechOptions } from '../../../common/telling/Speech.ts';

/** Storm and thunder, by delivery: whatever they meet, nobody keeps still on a bottle, or in it. */
const STARTLING = ['2-1+3', '2-2+3', '2-3+5', '3-1+5', '3-2+5', '3-3+5', '3-4+5'];

/** Whoever tries to mix two kinds sees in the window what the customer would get. */
export class WeatherHall extends WaterSortLevel {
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
    return super.say(line, bubble, options);
  }

  /** Whoever hides the missing bottle jumps, and one sees it. */
  private rouse(): void {
    const holder = this.spare && this.dict[this.spare.by];
    if (!holder) return;
    this.playSound('startle');
    const jump = holder.tween().by(0.16, { y: 64 }, { ease: 'quadOut' }).by(0.2, { y: -64 }, { ease: 'quadIn' });
    holder.tween().delay(0.2).repeat(jump, 3).start();
  }
}
