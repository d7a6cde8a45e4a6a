import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { imaginationPuzzle } from '../../../common/machine/index.ts';
import { distance } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** Let go so near to it, a paper was meant for this place. */
const NEAR = 72;

/** Somebody comes through the snow: where he is in each round, and how large. In the last one he is at the window. */
const WAY = [
  [-250, 82, 0.19],
  [-96, 98, 0.3],
  [92, 110, 0.42],
] as const;

/** On each pane but the first there is one place more than papers. */
const TEMPTING = ['pan', 'tree', 'home'];

/** Seconds after which a touch of a folded paper was no quick double tap. */
const SLOW = 0.5;

/** Whoever brings a paper to somebody else's place is told what is wrong with it: the line 'fish@plate'. */
export class PaperWindow extends imaginationPuzzle {
  private cancelHint = () => {};

  get refusals(): readonly string[] {
    return this.linesLike(/@/);
  }

  /** A pane thaws when its turn has come. */
  protected override deal(): void {
    super.deal();
    this.options.pieces.forEach((names, round) => {
      for (const name of names) {
        const outline = this.dict[`${name}_in`];
        if (outline) outline.active = round <= this.round;
      }
    });
    TEMPTING.forEach((name, round) => {
      const wish = this.dict[name];
      if (wish) wish.active = round + 1 === this.round;
    });
    const { comes } = this.dict;
    const [x, y, scale] = WAY[this.round] ?? [];
    if (!comes) return;
    comes.active = scale !== undefined;
    if (scale === undefined) this.playEffect('knock');
    else {
      comes.setPosition(x ?? 0, y ?? 0);
      comes.scale = scale;
    }
  }

  /** Who taps too slowly, or carries a paper off as it is, hears how it opens. */
  private explain(fold: Node): void {
    this.cancelHint();
    this.cancelHint = this.node.after(SLOW, () => {
      if (this.phase.isOpen && fold.activeInTree) this.say('slow');
    });
  }

  override onLevelReady(): void {
    super.onLevelReady();
    for (const [name, fold] of Object.entries(this.dict))
      if (fold && /^fold\d$/.test(name)) LevelUtil.touchEvent(fold, { eFunc: () => this.explain(fold) });
    for (const line of this.refusals) {
      const [paper, place] = line.split('@').map((name) => this.dict[name]);
      if (!paper || !place) this.report(`the line '${line}' needs both of them`);
      else
        LevelUtil.touchEvent(paper, {
          eFunc: () => {
            const isNear = (one = place) => distance(paper.toWorld(), one.toWorld()) < NEAR;
            // Where it is right, the neighbour has nothing to say.
            if (this.phase.isOpen && isNear() && !isNear(this.dict[`${paper.key}_in`])) this.say(line);
          },
        });
    }
  }
}
