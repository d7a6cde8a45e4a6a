/** Papers, boxes and letters that open at two quick taps, and show what they stand for. */
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { game } from '../../framework/services.ts';
import { kelta_level_base } from './kelta_level_base.ts';

/** Milliseconds of a quick press, and of the window in which presses are counted. */
const QUICK = 200;

abstract class Reveal extends Component {
  gameBase: kelta_level_base | undefined;
  private _beginTime: number | undefined;
  private _clickTime = 0;
  private tapped: Node | undefined;

  protected abstract readonly clicks: readonly Node[];
  protected abstract gotoShowNodes(tapped: Node): void;

  override onLoad(): void {
    for (let at = this.node.parent; at && !this.gameBase; at = at.parent) this.gameBase = at.get(kelta_level_base);
    this.initTouch();
  }

  initTouch(): void {
    for (const node of this.clicks) {
      node.on('start', () => this.onTouchStart());
      for (const kind of ['end', 'cancel'] as const) node.on(kind, () => this.onTouchEnd(node));
    }
  }

  onTouchStart(): void {
    this.gameBase?.playClickSound();
    this._beginTime = this.now;
  }

  /** Two quick presses open; a third one in the same window takes it back. */
  onTouchEnd(node: Node): void {
    const began = this._beginTime;
    this._beginTime = undefined;
    if (began === undefined || this.now - began >= QUICK) return;
    this.tapped = node;
    this._clickTime++;
    this.node.after(QUICK / 1000, () => {
      const isDouble = this._clickTime === 2;
      this._clickTime = 0;
      if (!isDouble || !this.tapped?.isValid) return;
      this.gotoShowNodes(this.tapped);
      this.gameBase?.say(this.tapped.key);
    });
  }

  override onDisable(): void {
    this.unscheduleAll();
  }

  private get now(): number {
    return (this.node.stage?.time ?? game.stage.time) * 1000;
  }
}

/** One paper that opens into several things. */
export class imaginationPuzzle_touchShow extends Reveal {
  clickNode: Node | undefined;
  showNodes: Node[] = [];

  protected get clicks(): readonly Node[] {
    return this.clickNode ? [this.clickNode] : [];
  }

  protected gotoShowNodes(tapped: Node): void {
    tapped.active = false;
    for (const node of this.showNodes) node.active = true;
  }
}

/** One paper in mirror writing; what it holds waits in the node 'touchNode'. */
export class imaginationPuzzle_touchShow_scale extends Reveal {
  clickNode: Node | undefined;

  protected get clicks(): readonly Node[] {
    return this.clickNode ? [this.clickNode] : [];
  }

  override onLoad(): void {
    for (const node of this.clicks) mirror(node);
    super.onLoad();
  }

  protected gotoShowNodes(tapped: Node): void {
    for (const node of this.node.find('touchNode')?.children ?? []) node.active = true;
    tapped.active = false;
  }
}

/** Several papers in mirror writing, each of which opens into the thing of its own place in the list. */
export class imaginationPuzzle_touchShow_scale2 extends Reveal {
  clickNodes: Node[] = [];
  showNodes: Node[] = [];

  protected get clicks(): readonly Node[] {
    return this.showNodes.length ? this.clickNodes : [];
  }

  override onLoad(): void {
    for (const node of this.clicks) mirror(node);
    if (this.clicks.length) for (const node of this.showNodes) node.active = false;
    super.onLoad();
  }

  protected gotoShowNodes(tapped: Node): void {
    tapped.active = false;
    const shown = this.showNodes[this.clickNodes.indexOf(tapped)];
    if (shown) shown.active = true;
  }
}

/** The same, for a last round of its own. */
export class imaginationPuzzle_touchShow_scale_three extends imaginationPuzzle_touchShow_scale2 {}

function mirror(node: Node): void {
  node.scaleX = -Math.abs(node.scaleX);
}
