/** Short effects that pop up where something happened; each copy is used again. */
import type { Point } from '../../engine/core/geometry.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { cloneNode } from '../../engine/scene/prefab.ts';
import { playOnce } from '../telling/Actor.ts';

export class Bursts {
  private readonly free: Node[] = [];

  constructor(
    private readonly template: Node | undefined,
    private readonly layer: Node | undefined,
  ) {}

  /** At a point of the screen. */
  show(at: Point): void {
    const { template, layer } = this;
    if (!template || !layer) return;
    const effect = this.free.pop() ?? layer.addChild(cloneNode(template));
    const place = layer.toLocal(at);
    effect.setPosition(place.x, place.y);
    effect.siblingIndex = 999;
    effect.active = true;
    playOnce(effect, 'animation', () => {
      effect.active = false;
      this.free.push(effect);
    });
  }
}
