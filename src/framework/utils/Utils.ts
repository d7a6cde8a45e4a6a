/** Small helpers of the shell. */
import type { Snapshot } from '../../engine/host.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { game } from '../services.ts';

export const Utils = {
  /** A picture of the node as it looks now, for `Sprite.picture`; nothing where nothing is drawn. Whoever takes it releases it. */
  async nodeShot(node: Node, without: readonly Node[] = []): Promise<Snapshot | undefined> {
    const [width, height] = [node.width || game.stage.width, node.height || game.stage.height];
    return game.host.view.snapshot(
      node.id,
      width,
      height,
      without.map(({ id }) => id),
    );
  },

  /** A whole number from `min` to `max`, both included, all equally likely. */
  randomNum(min: number, max: number): number {
    return min + Math.floor(game.host.random() * (max - min + 1));
  },
};

/** Keeps a handler from running again within so many seconds of game time. */
export function LimitRepeat<Args extends unknown[]>(seconds: number, run: (...args: Args) => void) {
  let last = Number.NEGATIVE_INFINITY;
  return function (this: unknown, ...args: Args): void {
    const now = game.stage.time;
    if (now - last < seconds) return;
    last = now;
    run.apply(this, args);
  };
}
