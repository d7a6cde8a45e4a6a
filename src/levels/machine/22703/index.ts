import {
  bump,
  hide,
  moveTo,
  pause,
  RadicalLevel,
  type Step,
  shake,
  show,
  swap,
  together,
  wear,
} from '../../../common/machine/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** A tap that follows within these seconds was aimed before the column came down. */
const SEEN = 0.1;
const AIMED = 0.38;

/** A rule that says something else comes true as well, for as long as one reads it. */
const forAMoment = (name: string, step: Step): readonly Step[] => [show(name), step, pause(1.8), hide(name)];

/** Each rule that is whole again comes true; the fifth one is the player's, who would rather read another name there. */
export default class Level22703 extends RadicalLevel {
  protected override readonly comesTrue = {
    1: [wear('guo', 'whole', 1), swap('sweets', 'greens')],
    2: [wear('nuo', 'whole', 1), swap('dirty', 'clean')],
    3: [swap('quarrel', 'thanks')],
    4: [wear('mum', 'whole', 1)],
    5: [swap('broom', 'present')],
    6: [swap('cat', 'asleep')],
  };
  protected override readonly mistakes = {
    谎: forAMoment('nose', bump('guo')),
    叹: forAMoment('sigh', bump('mum')),
    他: [bump('nuo'), moveTo('broom', { x: -230 }, 0.3), pause(1.6), moveTo('broom', { x: 336 }, 0.3)],
    糖: forAMoment('candies', bump('guo')),
    扰: forAMoment('drum', together(shake('nuo'), shake('mum'), shake('cat'), shake('guo'))),
    腥: forAMoment('fish', bump('cat')),
    澡: forAMoment('bath', bump('nuo')),
  };
  protected override readonly flying = 2.2;
  protected override readonly closing = [
    hide(['present', 'thanks', 'guo', 'greens', 'clean']),
    show(['mess', 'giver', 'label']),
    bump('giver'),
  ];

  /** Where a tile was taken and the ones above it came down a moment ago. */
  private cameDown: { gx: unknown; gy: number } | undefined;

  /** Quick fingers get the tile that they saw, not the one that has just come to its place. */
  protected override touchGroupItem(tile: Node): void {
    const meant = this.meantBy(tile);
    if (!meant) return;
    const { gx, gy } = meant.data;
    super.touchGroupItem(meant);
    if (meant.parent === this.dict.Group) return;
    const place = { gx, gy: Number(gy) };
    this.cameDown = undefined;
    this.node.after(SEEN, () => {
      this.cameDown = place;
    });
    this.node.after(AIMED, () => {
      if (this.cameDown === place) this.cameDown = undefined;
    });
  }

  private meantBy(tile: Node): Node | undefined {
    const { gx, gy } = tile.data;
    const from = this.cameDown;
    if (!from || from.gx !== gx || Number(gy) > from.gy) return tile;
    // The second tap on one and the same place is a slip.
    if (Number(gy) === from.gy) return undefined;
    return this.dict.Group?.children.find(({ data }) => data.gx === gx && data.gy === Number(gy) + 1);
  }
}
