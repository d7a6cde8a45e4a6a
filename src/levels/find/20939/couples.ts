import { spot, type XY } from '../../../common/find/index.ts';

/** Few on the branches over his head, then the stall and the roots. The last couple is in the hollow, behind the lantern. */
export const COUPLES: Readonly<Record<string, XY>> = {
  2: spot(660, 140),
  5: spot(916, 122),
  7: spot(262, 150),
  11: spot(72, 132),
  4: spot(690, 312),
  6: spot(916, 312),
  1: spot(254, 634),
  10: spot(76, 302),
  3: spot(78, 690),
  9: spot(562, 648),
  8: spot(682, 556),
  12: spot(548, 498),
};
