/** A row of stars: all up to the tapped one shine. */
import { Component } from '../../../engine/scene/Component.ts';

export class Stars extends Component {
  /** Stars given; 0 before the first tap. */
  count = 0;
  onChoose: (() => void) | undefined;

  override onLoad(): void {
    this.node.children.forEach((star, i) => {
      star.on('end', () => this.choose(i + 1));
    });
  }

  private choose(count: number): void {
    this.count = count;
    this.node.children.forEach((star, i) => {
      const shine = star.children[0];
      if (!shine) return;
      shine.stopTweens();
      shine.active = i < count;
      shine.scale = 1.15;
      shine
        .tween()
        .delay(0.05 * i)
        .to(0.15, { scale: 1 })
        .start();
    });
    this.onChoose?.();
  }
}
