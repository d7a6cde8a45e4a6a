/** Tells what is written or said, for looking at pictures alone. */
import { InWindow } from '../../src/common/telling/InWindow.ts';
import { Label } from '../../src/engine/parts/Label.ts';
import type { Node } from '../../src/engine/scene/Node.ts';
import type { Layer } from './layers.ts';

/** Texts of the game, bubbles, and the strip of spoken lines; what is painted on signs belongs to the picture. */
export function isWords({ node }: Layer): boolean {
  if (node.drawn instanceof Label) return true;
  for (let at: Node | undefined = node; at; at = at.parent) if (at.key === 'msg' || at.get(InWindow)) return true;
  return false;
}
