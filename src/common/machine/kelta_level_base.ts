/** What the mechanisms ask of their level: short sounds, marks for right and wrong, and its one ending. */
import type { Point } from '../../engine/core/geometry.ts';
import { Component } from '../../engine/scene/Component.ts';
import { Node } from '../../engine/scene/Node.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import type { SceneLevel } from '../level/SceneLevel.ts';

/** Seconds that a mark stands when the game goes on. */
const SHOWN = 0.6;

export class kelta_level_base extends Component {
  protected get level(): SceneLevel {
    return this.node.components[0] as SceneLevel;
  }

  gameRight(_stars = 1): void {
    this.level.conclude('won');
  }

  /** The wrong mark over a node, or at a point of the screen; with `isEnding` the level is lost, and `words` say why. */
  showWrong(target?: Node | Point, delay = 0, isEnding = false, words = 'lost'): void {
    const { level } = this;
    if (level.ending.isOver) return;
    const place = target instanceof Node ? target.toWorld() : target;
    const at = place && this.node.addChild(new Node('wrongPlace'));
    if (at && place) {
      const { x, y } = this.node.toLocal(place);
      at.setPosition(x, y);
    }
    void level.playRemoteSound(LevelConstant.AUDIO_URL.ERROR);
    // The mark of a lost level stays, and is not shown a second time.
    level.ending.mark(level.cwNode, at, isEnding ? undefined : Math.max(delay, SHOWN));
    at?.destroy();
    if (isEnding) level.conclude('lost', { before: delay, wordsAfter: 0, words, quiet: true });
  }

  /** Speaks a line of the level, if there is one of that name. */
  say(line: string): void {
    this.level.say(line);
  }
  playClickSound(): void {
    this.level.playClickSound();
  }
  onClickSound(): void {
    this.level.playClickSound();
  }
  playRightStarSound(): void {
    this.level.playEffect('star');
  }
}
