/** What draws one kind of part: made when a node first shows it, updated when the part changed. */
import type { Container } from 'pixi.js';
import type { Node } from '../../engine/scene/Node.ts';
import type { Lettering } from '../Lettering.ts';
import type { Pages } from '../Pages.ts';

export interface Paint {
  /** Painted around the node's origin, with y down. Place, turn and scale are not its own. */
  readonly object: Container;
  /** How much larger it has to show, because pictures have more pixels than the scene has units. */
  readonly stretchX: number;
  readonly stretchY: number;
  update(node: Node): void;
  destroy(): void;
}

/** What all paints draw with. */
export interface Studio {
  readonly pages: Pages;
  readonly lettering: Lettering;
  /** The renderer cuts masks with paths and cannot turn them inside out by itself. */
  readonly cutsPaths: boolean;
}

export type PaintClass = new (studio: Studio) => Paint;
