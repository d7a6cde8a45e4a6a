/** The buttons of the tools that a level brings, beside those of the bar. */
import type { ItemTool } from '../../../common/contract.ts';
import { Button } from '../../../engine/parts/Button.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { instantiate } from '../../../engine/scene/prefab.ts';
import { Audio, TipManager, User } from '../../../framework/services.ts';
import { toolButton } from '../../item/barButtons.ts';
import type { VideoDesk } from '../../VideoDesk.ts';
import { ButtonRow } from './ButtonRow.ts';
import { actionOf, ITEM_TOOLS } from './itemTools.ts';
import { levelOf } from './LevelHost.ts';

/** More tools than these stand close together. */
const MOST_WIDE = 3;

/**
 * Every tool button takes the same path: a tap passes the guard given to bring(), use() looks up
 * what the level can do at that moment, and then a video is asked for, with the tool's action as
 * what follows it. The row itself belongs to the bar; this class adds its buttons to it and takes
 * them out again.
 */
export class LevelTools {
  constructor(
    private readonly row: Node,
    private readonly videos: VideoDesk,
  ) {}

  clear(): void {
    // Walks a copy of the children, so that one leaving the row during the loop cannot make it
    // skip its neighbour.
    for (const child of [...this.row.children]) if (child.name === 'normalBtn') child.destroy();
    this.row.opacity = 255;
    this.setDense(false);
  }

  /** `guarded` keeps a tap from counting when it must not. */
  bring(items: readonly ItemTool[], guarded: (action: () => void) => () => void): void {
    items.forEach((item, place) => {
      const node = instantiate(toolButton(ITEM_TOOLS[item].text, place));
      this.row.addChild(node);
      const button = node.get(Button);
      const use = guarded(() => this.use(item, node));
      if (!button) return;
      button.onClick = () => {
        Audio.playEffect('click');
        use();
      };
    });
    // Three tools keep the wide spacing, a fourth makes the row dense.
    this.setDense(items.length > MOST_WIDE);
  }

  setDense(isDense: boolean): void {
    const row = this.row.get(ButtonRow);
    if (row) row.isDense = isDense;
  }

  private use(item: ItemTool, button: Node): void {
    const { scene, refusal, once } = ITEM_TOOLS[item];
    // Looked up at the tap and before the video, so a tool that cannot act costs the player no
    // video, just the refusal toast.
    const act = actionOf(item, levelOf(User.getTempData('levelContent')));
    if (!act) {
      TipManager.show(refusal);
      return;
    }
    const watched = () => {
      act();
      // AddOne is the tool marked `once`; its button goes after the action has run, not at the
      // tap.
      if (once) button.destroy();
    };
    this.videos.ask({ scene, watched });
  }
}
