import { spot, type XY } from '../../../common/find/index.ts';

/** What is buried, and where. */
export const HOLES: Readonly<Record<string, XY>> = {
  1: spot(260, 640),
  2: spot(400, 690),
  4: spot(640, 690),
  6: spot(760, 640),
  7: spot(110, 690),
  12: spot(890, 690),
};
/** Where the shovel lies. */
export const SHOVEL = spot(570, 590);
