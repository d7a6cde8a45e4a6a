/** A rag in somebody's hand: what it is rubbed over wears off, and stays as worn as it is. */

import { hit } from '../../../common/hands/hit.ts';
import { Component } from '../../../engine/scene/Component.ts';

/** Opacity that goes with every move of the finger. */
const WEAR = 2;

export class Rag extends Component {
  /** Name of the thing beside it that wears off. */
  over = '';

  override start(): void {
    this.node.on('move', this.rub);
  }

  override onDestroy(): void {
    this.node.off('move', this.rub);
  }

  private readonly rub = (): void => {
    const { node } = this;
    const worn = node.parent?.child(this.over);
    if (worn && hit.boxes(node, worn, node.toWorld())) worn.opacity = Math.max(worn.opacity - WEAR, 0);
  };
}
