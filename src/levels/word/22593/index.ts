/** An answer sheet for parents: marks may change until it is handed in, then it is marked line by line. */

import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { SceneLevel } from '../../../common/level/SceneLevel.ts';
import { show } from '../../../common/word/index.ts';
import { Label } from '../../../engine/parts/Label.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { game } from '../../../framework/services.ts';

export default class Level22593 extends SceneLevel {
  /** The marked answer of each group. */
  private readonly marked = new Map<Node, Node>();

  override onLevelReady(): void {
    this.groups.forEach((group, i) => {
      const letters = LevelUtil.fisherYatesShuffle([...'abcd'], game.host.random);
      itemsOf(group).forEach((item, k) => {
        const label = item.getBelow(Label);
        if (label) label.text = this.texts?.buttons?.[`${i + 1}${letters[k]}`] ?? '';
        item.data.type = letters[k] === 'a' ? 1 : 0;
        item.on('end', () => this.mark(group, item, i + 1));
      });
    });
    this.dict.btn_push?.on('end', () => this.push());
    this.useWordTips();
    this.begin();
  }

  private get groups(): readonly Node[] {
    return this.dict.groups?.children ?? [];
  }

  private mark(group: Node, item: Node, id: number): void {
    if (!this.phase.isOpen) return;
    this.playClickSound();
    this.tipHelper?.delete(id);
    for (const other of itemsOf(group)) other.tint = other === item ? 0xffe38a : 0xffffff;
    this.marked.set(group, item);
  }

  private push(): void {
    if (!this.phase.isOpen) return;
    this.phase.hold();
    this.playClickSound();
    const isRight = (group: Node) => this.marked.get(group)?.data.type === 1;
    this.groups.forEach((group, i) => {
      this.node.after(i, () => {
        void this.playRemoteSound(isRight(group) ? 'audio/common/coin' : 'audio/common/pop');
        const item = this.marked.get(group);
        if (item) item.tint = isRight(group) ? 0xa8e890 : 0xff9b94;
      });
    });
    const isWon = this.groups.every(isRight);
    this.node.after(this.groups.length - 0.4, () => this.run([show(isWon ? 'passed' : 'failed', 0.1)]));
    this.node.after(this.groups.length + 0.5, () => this.conclude(isWon ? 'won' : 'lost'));
  }
}

const itemsOf = (group: Node): readonly Node[] => group.children.filter(({ key }) => key === 'pre_chooseItem');
