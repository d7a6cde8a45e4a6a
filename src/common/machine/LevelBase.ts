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

  playClickAudio(): void {
    this.level.playClickSound();
  }
  playXiuAudio(): void {
    this.level.playEffect('swoosh');
  }
}
