import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { RotateRopeSave } from '../../../common/machine/physics/RotateRopeSave.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** The round in which the dog has something to chew. */
const STOLEN = 1;

/** The round in which each sleeper holds the rope of the one below, and their colours from the top. */
const HUGGING = 2;
const FROM_THE_TOP = ['#3DB4F2', '#FFCB3D', '#FF5C6A'];

/** In the second round the wheel lies in the kennel, and its owner has to be asked. */
export class BalloonHall extends RotateRopeSave {
  override onLevelReady(): void {
    super.onLevelReady();
    LevelUtil.touchEvent(this.dict.dog, { sFunc: () => this.fetch() });
    for (const name of ['held1', 'held2'])
      LevelUtil.touchEvent(this.dict[name], { sFunc: () => void (this.phase.isOpen && this.tug(name)) });
  }

  /** Nobody's rope moves while somebody else sleeps on it. */
  private tug(name: string): void {
    const arm = this.dict[name === 'held1' ? 'arm1' : 'arm2'];
    this.say('held');
    arm?.tween().by(0.1, { x: 8 }).by(0.16, { x: -16 }).by(0.1, { x: 8 }).start();
  }

  override onLevelUpdate(): void {
    super.onLevelUpdate();
    if (!this.dict.arms?.active) return;
    const [next] = this.nextHandle ?? [];
    for (const i of [1, 2]) {
      const above = this.dict.thornRoot?.child(`thorn${i - 1}`)?.child('net');
      const [arm, cover] = [this.dict[`arm${i}`], this.dict[`held${i}`]];
      // Whoever is quick may pull as soon as the upper rope is on its wheel.
      if (cover && (next?.name === `handle${i}` || !above?.active)) cover.active = false;
      if (arm && !above?.active) arm.active = false;
    }
  }

  protected override deal(): void {
    const { arms, held } = this.dict;
    const isHugging = this.round === HUGGING;
    for (const node of [arms, held]) if (node) node.active = isHugging;
    if (isHugging) this.options = { ...this.options, colours: FROM_THE_TOP };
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
