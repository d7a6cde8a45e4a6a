/** The core of the drawing kit in one import. */
export type { Box } from './box.ts';
export * from './colour.ts';
export * from './compose.ts';
export type { Drawing } from './drawing.ts';
export { type PropOptions, prop, type SignOptions, sign, standing } from './icon.ts';
export * from './lettering.ts';
export * from './shape.ts';
export { fit, small } from './small.ts';

export {
  capped,
  crayoned,
  dyed,
  graded,
  onSurface,
  rimmed,
  type SurfaceOptions,
  silhouette,
  traced,
  whereSolid,
  withPlaces,
} from './surface.ts';
