/** Places, furniture and scenes in one import. */

export { on } from '../../src/engine/tops.ts';
export {
  cottage,
  fence,
  lantern,
  shopHouse,
  signpost,
  streetLamp,
  tiledRoof,
  trafficLight,
  washingLine,
  well,
} from './buildings.ts';
export { type Decade, inDecade } from './decades.ts';
export * from './furniture/index.ts';
export * from './outdoors.ts';
export { type Place, type PlaceOptions, type PlaceSize, place } from './place.ts';
export type { Layout, Look, PlaceName, Plan } from './plans/index.ts';
export { hung, onFloor, onTop } from './plans/plan.ts';
export { type RanksOptions, ranks, wallShadow } from './ranks.ts';
export { cutAcross, ownScene, ownScreen, type Put, put, scene, sideBySide, spots } from './scene.ts';
export { lampsBurn, type Setting, setting, type View, type Weather, within } from './setting.ts';
export * from './surfaces.ts';
export { type DayTime, inLight, lamplight, skyNow } from './time.ts';
export { underWay } from './underWay.ts';
export { landscape } from './views.ts';
export * from './walls.ts';
export { luckySign, paperCut, specks } from './weather.ts';
