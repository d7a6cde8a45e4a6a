import { spot, type XY } from '../../../common/find/index.ts';

/** What is buried, and where. */
export const HOLES: Readonly<Record<string, XY>> = {
  1: spot(352, 640),
  2: spot(340, 416),
  4: spot(660, 416),
  6: spot(640, 540),
  7: spot(232, 520),
  12: spot(768, 648),
};
/** Where the shovel stands in the snow, against the trunk. */
export const SHOVEL = spot(390, 240);
/** Somebody lives there: he is rung up, or woken. */
export const LIVED_IN = ['1', '7'];
