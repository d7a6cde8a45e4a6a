import { WaterSortLevel } from '../../../common/machine/index.ts';
import type { SpeechOptions } from '../../../common/telling/Speech.ts';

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
    return super.say(line, bubble, options);
  }
}
