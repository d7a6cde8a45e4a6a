import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { RotateRopeSave } from '../../../common/machine/physics/RotateRopeSave.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** The round in which the dog has something to chew. */
const STOLEN = 1;

/** In the second round the wheel lies in the kennel, and its owner has to be asked. */
export class BalloonHall extends RotateRopeSave {
  override onLevelReady(): void {
    super.onLevelReady();
    LevelUtil.touchEvent(this.dict.dog, { sFunc: () => this.fetch() });
  }

  protected override deal(): void {
    super.deal();
    if (this.dict.stolen) this.dict.stolen.active = this.round === STOLEN;
  }

  /** Before anything can be wound up, the dog comes first. */
  override get nextHandle(): readonly [handle: Node, wheel: Node] | undefined {
    const { stolen, dog } = this.dict;
    return stolen?.active && dog ? [dog, stolen] : super.nextHandle;
  }

  private fetch(): void {
    const { stolen, empty, right } = this.dict;
    if (!this.phase.isOpen || !stolen?.active || !empty || !right) return;
    stolen.active = false;
    empty.active = false;
    right.active = true;
    this.playEffect('dog');
    this.say('fetch');
    const { x, y } = right;
    right.setPosition(stolen.x, stolen.y);
    right.tween().to(0.5, { x, y }, { ease: 'backOut' }).start();
  }
}
