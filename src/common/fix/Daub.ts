/** Something that is rubbed off with a finger, piece by piece. */
import { distance } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Component } from '../../engine/scene/Component.ts';

/** The node's children are what covers it; each goes when the finger comes near. */
export class Daub extends Component {
  /** Of the finger, in the node's own units. */
  raduis = 32;
  isFinish = false;
  /** Whether rubbing counts at the moment. */
  mayDraw: () => boolean = () => true;
  /** Told once, when everything is off. */
  onDaubCallBack: () => void = () => {};

  override start(): void {
    const { node } = this;
    node.blocksTouch = true;
    node.on('start', this.rub);
    node.on('move', this.rub);
  }

  override onDestroy(): void {
    this.node.off('start', this.rub);
    this.node.off('move', this.rub);
  }

  private readonly rub = ({ location }: TouchEvent): void => {
    if (this.isFinish || !this.mayDraw()) return;
    const { node } = this;
    const finger = node.toLocal(location);
    for (const piece of node.children) if (distance(piece, finger) < this.raduis) piece.active = false;
    if (node.children.some(({ active }) => active)) return;
    this.isFinish = true;
    node.blocksTouch = false;
    this.onDaubCallBack();
  };
}
