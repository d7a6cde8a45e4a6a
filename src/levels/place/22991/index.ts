import {
  cutTo,
  hide,
  type Placed,
  PlaceListLevel,
  type PlaceListOptions,
  show,
  wear,
} from '../../../common/place/index.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';

/** Seconds between two looks at what is in hand, and how much larger it is there. */
const LOOKS = 0.05;
const NEAR = 1.5;

const day = (...needs: string[]): Placed => ({ who: 'node_1', needs });
const night = (...needs: string[]): Placed => ({ who: 'node_2', needs });

/** One bed in two shifts, and the sun shines into the face of the first. Washing waits for the rack, clues wait for the board. */
export const options: PlaceListOptions = {
  items: {
    12: day(),
    13: day('16'),
    14: day('16'),
    15: day(),
    16: day(),
    17: day(),
    18: day(),
    19: day(),
    20: { ...day(), runs: [hide('sunbeam'), show('dim'), wear('shou', 'asleep', 1)] },
    21: day('16'),
    33: night('37'),
    34: night('37'),
    35: night('37'),
    36: night(),
    37: night(),
    38: night(),
    39: night(),
    40: night(),
    41: night(),
    42: night('37'),
  },
  closing: [cutTo('noon')],
};

/** On their cards seven things look like the other man's; who takes one up sees its back. */
export default class Level22991 extends PlaceListLevel {
  static readonly items = options.items;
  override options = options;

  override onLevelReady(): void {
    super.onLevelReady();
    this.turnOver();
  }

  private turnOver(): void {
    for (const piece of this.dict.moveLayer?.children ?? []) {
      const back = this.dict[`back${piece.data.targetId}`];
      const seen = back?.get(Sprite);
      if (!back || !seen || piece.data.isTurned) continue;
      piece.data.isTurned = true;
      piece.get(Sprite)?.show(seen);
      const share = (NEAR * piece.width) / Math.max(back.width, back.height, 1);
      piece.setSize(back.width * share, back.height * share);
    }
    this.node.after(LOOKS, () => this.turnOver());
  }
}
