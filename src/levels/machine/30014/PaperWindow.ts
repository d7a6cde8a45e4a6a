import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { imaginationPuzzle } from '../../../common/machine/index.ts';
import { distance } from '../../../engine/core/geometry.ts';

/** Let go so near to it, a paper was meant for this place. */
const NEAR = 72;

/** Whoever brings a paper to somebody else's place is told what is wrong with it: the line 'fish@plate'. */
export class PaperWindow extends imaginationPuzzle {
  get refusals(): readonly string[] {
    return this.linesLike(/@/);
  }

  override onLevelReady(): void {
    super.onLevelReady();
    for (const line of this.refusals) {
      const [paper, place] = line.split('@').map((name) => this.dict[name]);
      if (!paper || !place) this.report(`the line '${line}' needs both of them`);
      else
        LevelUtil.touchEvent(paper, {
          eFunc: () => {
            if (this.phase.isOpen && distance(paper.toWorld(), place.toWorld()) < NEAR) this.say(line);
          },
        });
    }
  }
}
