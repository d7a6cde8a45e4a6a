/** Shows a share from 0 to 1 by the width of its bar, by how much of a picture is filled, or by how far a bar has slid. */
import { clamp } from '../core/geometry.ts';
import { Component } from '../scene/Component.ts';
import type { Node } from '../scene/Node.ts';
import { Sprite } from './Sprite.ts';

export class ProgressBar extends Component {
  /** 'width': the bar's left edge stays; 'fill': its sprite is filled; 'slide': it comes in from the left under a mask. */
  by: 'width' | 'fill' | 'slide' = 'width';
  /** What shows the share; the first child when left out, without children the node itself. */
  bar: Node | undefined;

  private _share = 1;
  private full: { width: number; x: number } | undefined;

  get share(): number {
    return this._share;
  }
  set share(value: number) {
    this._share = clamp(value, 0, 1);
    this.show();
  }

  override onLoad(): void {
    this.bar ??= this.node.children[0] ?? this.node;
    this.show();
  }

  private show(): void {
    const { bar, _share: share } = this;
    if (!bar) return;
    if (this.by === 'fill') {
      const sprite = bar.get(Sprite);
      if (sprite) sprite.fillShare = share;
      return;
    }
    this.full ??= { width: bar.width, x: bar.x };
    const { width, x } = this.full;
    if (this.by === 'slide') bar.x = x - width * (1 - share);
    else {
      bar.width = width * share;
      bar.x = x - bar.anchorX * width * (1 - share);
    }
  }
}
