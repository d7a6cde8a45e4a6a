/** A level's hints: tips as texts, or as green circles that pulse over the targets. */
import { centreOf } from '../../engine/core/geometry.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import { Component } from '../../engine/scene/Component.ts';
import { Node } from '../../engine/scene/Node.ts';
import { game } from '../../framework/services.ts';
import type { TipService, TipText } from '../contract.ts';
import { LevelUtil } from '../level/LevelUtil.ts';

export const ZcTipType = { word: '文字提示', green: '绿圈提示' } as const;

/** A green circle over a target. */
interface Circle {
  node: Node;
  target: Node;
  text: string | undefined;
}

export class ZcTipHelper extends Component implements TipService {
  type: string = ZcTipType.word;
  isRandom = false;
  /** Ids still to offer, in the order of offering; a level may move one to the front. */
  idList: string[] = [];
  delete_ids: string[] = [];
  /** Key under which a target node carries its tip. */
  readonly tipKey = 'mTips';
  greens: Circle[] = [];
  data: readonly TipText[] = [];

  override onEnable(): void {
    game.globals.ZcTipsHelper = this;
  }

  /** Clears the global only when it names this helper: the next level's may be there already. */
  override onDisable(): void {
    if (game.globals.ZcTipsHelper === this) game.globals.ZcTipsHelper = undefined;
  }

  /** Offers texts. Entries with an empty text are never offered, but `getData` knows them. */
  initWordTip(tips: readonly TipText[], shuffled = false): void {
    this.type = ZcTipType.word;
    this.isRandom = shuffled;
    this.data = tips;
    this.delete_ids = [];
    this.idList = tips.filter((tip) => tip.tips !== '').map((tip) => String(tip.id));
    if (shuffled) LevelUtil.fisherYatesShuffle(this.idList, game.host.random);
  }

  /** Lays a hidden circle over each target that shows a picture (or whose first child does). */
  initGreenCircle(targets: readonly Node[], parent?: Node, shuffled = false): void {
    if (!targets.length) return;
    this.type = ZcTipType.green;
    this.isRandom = shuffled;
    for (const circle of this.greens) circle.node.destroy();
    this.greens = targets.flatMap((target) => this.circleFor(target, parent));
    if (shuffled) LevelUtil.fisherYatesShuffle(this.greens, game.host.random);
  }

  /** The next tips that are not withdrawn, joined by line breaks; the same ones until something is withdrawn. */
  show(count: number): string | undefined {
    const texts =
      this.type === ZcTipType.green
        ? this.greens.slice(0, count).map((circle) => {
            circle.node.active = true;
            return circle.text;
          })
        : this.idList.slice(0, count).map((id) => this.getData(id)?.tips);
    return texts.filter(Boolean).join('\n') || undefined;
  }

  /** What the next tip speaks of: its target's node, or the name of one. */
  get next(): Node | string | undefined {
    return this.type === ZcTipType.green ? this.greens[0]?.target : this.idList[0];
  }

  /** What can be done now comes first, in the old order. */
  prefer(ids: readonly string[]): void {
    const isNow = (id: string) => ids.includes(id);
    this.idList = [...this.idList.filter(isNow), ...this.idList.filter((id) => !isNow(id))];
  }

  /** Withdraws the tip of a target: it was found. */
  delete(target: string | number | Node): void {
    const id = target instanceof Node ? target.key : String(target);
    if (this.type === ZcTipType.green) {
      const circle = this.greens.find((c) => c.target === target || c.target.key === id);
      if (!circle) return;
      this.greens.splice(this.greens.indexOf(circle), 1);
      circle.node.destroy();
      return;
    }
    const at = this.idList.indexOf(id);
    if (at < 0) return;
    this.idList.splice(at, 1);
    this.delete_ids.push(id);
  }

  /** The entry of that id, also after it was withdrawn. */
  getData(id: string | number): TipText | undefined {
    return this.data.find((tip) => String(tip.id) === String(id));
  }

  hasTips(): boolean {
    return this.type === ZcTipType.green ? this.greens.length > 0 : this.data.length > 0;
  }

  getGreenTip(node: Node): string | undefined {
    const text = node.data[this.tipKey];
    return typeof text === 'string' && text !== '' && text !== 'undefined' ? text : undefined;
  }

  hide(): void {
    for (const circle of this.greens) circle.node.active = false;
  }

  private circleFor(target: Node, parent: Node | undefined): Circle[] {
    const shown = target.drawn || !target.children[0]?.drawn ? target : target.children[0];
    const home = parent ?? shown?.parent;
    if (!shown || !home) return [];
    const node = new Node('green');
    node.setSize(Math.max(shown.width, 100), Math.max(shown.height, 100));
    node.add(Sprite, { source: 'common/dg2' });
    home.addChild(node);
    // People are placed by their feet.
    const place = home.toLocal(centreOf(shown.worldBox()));
    node.setPosition(place.x, place.y);
    node.scaleX = shown.scaleX;
    node.scaleY = shown.scaleY;
    node.zIndex = 999;
    node.active = false;
    this.greenTween(node);
    return [{ node, target, text: this.getGreenTip(target) }];
  }

  /** The endless pulse of a circle. */
  greenTween(node: Node): void {
    const { scaleX, scaleY } = node;
    const pulse = node
      .tween()
      .to(0.45, { scaleX: scaleX * 1.12, scaleY: scaleY * 1.12 }, { ease: 'sineInOut' })
      .to(0.45, { scaleX, scaleY }, { ease: 'sineInOut' });
    node.tween().repeat(pulse).start();
  }
}
