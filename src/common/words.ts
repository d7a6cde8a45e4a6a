/** The words that every level is written with: steps, drop tests, nodes, people and places of a scene. */

export { figure, pages, scroll } from '../engine/parts/prefabs.ts';
export {
  has,
  label,
  mask,
  type NodeOptions,
  node,
  type Prefab,
  ref,
  shape,
  sprite,
  type XY,
} from '../engine/scene/prefab.ts';
export { on } from '../engine/tops.ts';
export { hit } from './hands/hit.ts';
export { glance, look } from './hands/look.ts';
export type { Rule } from './hands/Rules.ts';
export * from './level/cards.ts';
export * from './level/lastPicture.ts';
export * from './level/lastScene.ts';
export * from './level/levelScene.ts';
export * from './level/ride.ts';
export { putOn } from './level/settle.ts';
export * from './level/window.ts';
export * from './telling/Cue.ts';
