/** Tools from a list, as often as one likes, on things that change: whatever is tried has an answer, and what is seen decides which. */
import type { Node } from '../../engine/scene/Node.ts';
import { hit } from '../hands/hit.ts';
import { dealCard, Tray } from '../hands/Tray.ts';
import { type Fix, FixSceneLevel } from './FixSceneLevel.ts';

/** What comes of using a tool or a thing on another one: any number of times, the first row that fits. */
export const used = (on: string, onto: string, { runs = [], ...more }: Partial<Omit<Fix, 'do'>>): Fix => ({
  on,
  do: 'drop',
  onto,
  again: true,
  hit: hit.shown(hit.anchor),
  runs,
  ...more,
});

export class ToolsLevel extends FixSceneLevel {
  override onLevelReady(): void {
    super.onLevelReady();
    const { scrollView, pre_listItem, itemImageList, moveLayer } = this.dict;
    const content = scrollView?.find('content');
    if (!content || !pre_listItem) return;
    for (const tool of itemImageList?.children ?? [])
      dealCard(pre_listItem, content, tool, this.texts?.names?.[tool.key]);
    new Tray({
      lists: [scrollView as Node],
      layer: moveLayer ?? this.node,
      phase: this.phase,
      pieceOf: (card) => card.find('imgIcon'),
      copy: true,
      grown: 1.5,
      // A tool is never used up.
      onDrop: (piece, _card, finger) => {
        this.reach.use(String(piece.data.targetId), piece, finger);
        return false;
      },
    });
  }
}
