/** Things that fly between a counter and the button that was pressed, above every popup. */
import type { Point } from '../../../engine/core/geometry.ts';
import { Particles } from '../../../engine/parts/Particles.ts';
import { Node } from '../../../engine/scene/Node.ts';
import { instantiate, type Prefab } from '../../../engine/scene/prefab.ts';
import { tween } from '../../../engine/scene/Tween.ts';
import { game } from '../../../framework/services.ts';
import { Above } from '../../../framework/utils/layers.ts';

/** Drawing order between popups and the cover of a screen change. */
export const ABOVE_POPUPS = Above.cover / 2;
/** How far the way bends, as a share of its length. */
const BEND = 0.25;

export interface Flight {
  from: Point;
  to: Point;
  seconds: number;
  /** Seconds before it sets out. */
  delay?: number;
  /** Scale at the start and at the end. */
  scale: readonly [from: number, to: number];
  arrived: () => void;
}

/** Lets a picture fly in a curve. */
export function fly(picture: Prefab, { from, to, seconds, delay = 0, scale, arrived }: Flight): void {
  const flyer = instantiate(picture);
  flyer.zIndex = ABOVE_POPUPS + 1;
  flyer.opacity = 0;
  game.stage.root.addChild(flyer);
  const [across, up] = [to.x - from.x, to.y - from.y];
  const place = (share: number) => {
    const side = 4 * share * (1 - share) * BEND;
    flyer.setPosition(from.x + across * share - up * side, from.y + up * share + across * side);
    flyer.scale = scale[0] + (scale[1] - scale[0]) * share;
  };
  place(0);
  const way = { share: 0 };
  tween(way, flyer)
    .delay(delay)
    .call(() => {
      flyer.opacity = 255;
    })
    .to(seconds, { share: 1 }, { ease: 'quadIn', onStep: () => place(way.share) })
    .call(() => {
      flyer.destroy();
      arrived();
    })
    .start();
}

/** Eight yellow strokes around something that was just paid for. */
export function sparkle({ x, y }: Point): void {
  const burst = new Node('sparkle');
  burst.setPosition(x, y);
  burst.zIndex = ABOVE_POPUPS + 1;
  const strokes = { count: 8, size: 22, speed: 420, seconds: 0.2, spread: 0 };
  burst.add(Particles, { ...strokes, way: 'burst', shape: 'stroke', colours: ['#FFC93C'], playOnLoad: true });
  game.stage.root.addChild(burst);
  burst.after(strokes.seconds + 0.05, () => burst.destroy());
}
