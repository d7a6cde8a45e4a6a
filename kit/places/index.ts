/** Places, furniture and scenes in one import. */
export * from './furniture/index.ts';
export * from './outdoors.ts';
export { type Place, type PlaceOptions, type PlaceSize, place, put, scene, spots } from './place.ts';
export type { PlaceName } from './plans/index.ts';
export { type DayTime, glow, inLight } from './time.ts';
