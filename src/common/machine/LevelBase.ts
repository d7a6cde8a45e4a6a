/** The same services for levels of ropes and wheels, and how their parts lie to each other. */
import { boxesMeet, distance } from '../../engine/core/geometry.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { kelta_level_base } from './kelta_level_base.ts';

export const LevelState = { Play: 0, Over: 1 } as const;

export class LevelBase extends kelta_level_base {
  get currentState(): number {
    return this.level.ending.isOver ? LevelState.Over : LevelState.Play;
  }

  /** The error mark; with `isEnding` the level is lost. */
  fail(target?: Node, delay = 0, isEnding = false, words = 'lost'): void {
    this.showWrong(target, delay, isEnding, words);
  }
  suc(stars = 1): void {
    this.gameRight(stars);
  }

  /** How far apart two nodes are. */
  mag(a: Node, b: Node): number {
    return distance(a.toWorld(), b.toWorld());
  }
  intersects(a: Node, b: Node): boolean {
    return boxesMeet(a.worldBox(), b.worldBox());
  }

  /** Whoever was hit falls, blinks and is gone; then `done`. */
  die(node: Node, done: () => void): void {
    const blink = node.tween().to(0.15, { opacity: 0 }).to(0.15, { opacity: 255 });
    const falls = node.x > 0 ? -86 : 86;
    node
      .tween()
      .to(0.25, { angle: falls }, { ease: 'quadIn' })
      .delay(0.25)
      .call(() =>
        node
          .tween()
          .repeat(blink, 2)
          .call(() => {
            node.active = false;
            done();
          })
          .start(),
      )
      .start();
  }

  playClickAudio(): void {
    this.level.playClickSound();
  }
  playXiuAudio(): void {
    this.level.playEffect('swoosh');
  }
}
