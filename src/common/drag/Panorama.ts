/** A picture wider than the screen: it follows a finger that holds nothing, and the arrows at its sides. */
import { clamp } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Button } from '../../engine/parts/Button.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { Hands } from '../hands/Hands.ts';
import type { SceneLevel } from '../level/SceneLevel.ts';

/** How far the picture can be moved to either side. */
export const PANORAMA = 375;
const STEP = 250;
const SECONDS = 0.25;

export class Panorama {
  private readonly picture: Node | undefined;

  constructor(level: SceneLevel, hands: Hands) {
    const { ro, game, west, east } = level.dict;
    this.picture = ro;
    if (!ro) return;
    game?.on('move', (event: TouchEvent) => {
      if (hands.holding) return;
      ro.stopTweens();
      ro.x = clamp(ro.x + event.dx, -PANORAMA, PANORAMA);
    });
    for (const [arrow, way] of [
      [west, STEP],
      [east, -STEP],
    ] as const) {
      const button = arrow?.get(Button);
      if (button) button.onClick = () => this.moveTo(ro.x + way);
    }
  }

  /** Brings a place to the middle of the screen, as far as the picture reaches. */
  reveal(place: Node): void {
    if (this.picture) this.moveTo(this.picture.x - place.toWorld().x);
  }

  private moveTo(x: number): void {
    const { picture } = this;
    if (!picture) return;
    picture.stopTweens();
    picture
      .tween()
      .to(SECONDS, { x: clamp(x, -PANORAMA, PANORAMA) }, { ease: 'quadOut' })
      .start();
  }
}
