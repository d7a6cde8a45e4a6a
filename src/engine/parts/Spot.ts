/** A place on a figure: its node lies on the part of that name, and is as large as that part unless it has a size of its own. */
import type { FigureData } from '../art.ts';
import { Component } from '../scene/Component.ts';

/** Of places that are only a point, in design units, however small the figure is drawn. */
const SIZE = 84;

export class Spot extends Component {
  /** 'head', 'leftHand', 'pocket' … */
  part = '';

  /** Called by the figure that the node belongs to, once it is known. */
  fit({ places = {} }: FigureData): void {
    const place = places[this.part];
    if (!place) {
      const known = Object.keys(places).join(', ');
      this.node.stage?.missing(`no place '${this.part}' on the figure of ${this.node.path}; there are: ${known}`);
      return;
    }
    const [x, y, width = 0, height = 0] = place;
    const { scaleX = 1, scaleY = 1 } = this.node.parent ?? {};
    const [wide, high] = [scaleX, scaleY].map((scale) => SIZE / Math.min(Math.abs(scale) || 1, 1)) as [number, number];
    this.node.setPosition(x, y);
    if (!this.node.width && !this.node.height) this.node.setSize(Math.max(width, wide), Math.max(height, high));
  }
}
