/** Pages told as acts: what the next two of them need lies in front in the lists. */

import { PageView } from '../../engine/parts/PageView.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { PagedPlaceListLevel } from './PagedPlaceListLevel.ts';

/** Acts whose things lie mixed with each other. */
const TOGETHER = 2;

export class ActsLevel extends PagedPlaceListLevel {
  override onLevelReady(): void {
    super.onLevelReady();
    const pages = this.dict.pageView?.get(PageView)?.pages ?? [];
    const turnOf = (card: Node) => {
      const id = String(card.find('imgIcon')?.data.targetId);
      if (this.comesLate(id)) return -1;
      return Math.floor(pages.findIndex((page) => page.find(`img_${id}`)) / TOGETHER);
    };
    for (const list of [this.dict.list1, this.dict.list2]) {
      const cards = [...(list?.find('content')?.children ?? [])].sort((a, b) => turnOf(a) - turnOf(b));
      for (const [i, card] of cards.entries()) card.siblingIndex = i;
    }
  }
}
