/** The same game with other visitors: moths at a lamp, a queen who looks for a home, a class that brings presents. */
import type { Node } from '../../../engine/scene/Node.ts';
import { BeeGame, BeeThornDogTag } from './BeeGame.ts';
import { BeeItem, BeeKingItem } from './BeeItem.ts';
import { BrokenStoneItem } from './props.ts';

/** Pixels a second of a blow that counts. */
const HARD = 150;

/** Whoever arrives sits on the lamp and takes a third of its light. */
export class BeeDogSpider extends BeeGame {
  protected override deal(): void {
    super.deal();
    this.shine(0);
  }
  protected override hurt(role: Node, worth: number): void {
    super.hurt(role, worth);
    this.shine(this.thornAmount[0] ?? 0);
  }

  private shine(covered: number): void {
    const { light, dark } = this.dict;
    light
      ?.tween()
      .to(0.3, { opacity: 255 - covered * 80 })
      .start();
    dark
      ?.tween()
      .to(0.3, { opacity: covered * 70 })
      .start();
  }
}

/** Each time the queen rams the line, whatever it leans on gets a blow as well. */
export class BeeKingThornDog extends BeeGame {
  override send(bee: Node): void {
    super.send(bee);
    if (!(bee.get(BeeItem) instanceof BeeKingItem)) return;
    this.hear(bee, (_, own, other) => {
      if (other.tag !== BeeThornDogTag.line || Math.hypot(own.velocity.x, own.velocity.y) < HARD) return;
      this.playSound('ram');
      this.scene?.walk((one) => {
        if (this.isNearLine(one.toWorld())) one.get(BrokenStoneItem)?.blow();
      });
    });
  }
}

/** Presents, which nobody may accept. */
export class BeeSpecialThornDog extends BeeGame {}
