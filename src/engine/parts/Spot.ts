/** A place on a figure: its node lies on the part of that name, and is as large as that part unless it has a size of its own. */
import type { FigureData } from '../art.ts';
import { Component } from '../scene/Component.ts';

/** Of places that are only a point, in design units. */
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
    const [x, y, width = SIZE, height = SIZE] = place;
    this.node.setPosition(x, y);
    if (!this.node.width && !this.node.height) this.node.setSize(Math.max(width, SIZE), Math.max(height, SIZE));
  }
}
