import { spot, type XY } from '../../../common/find/index.ts';

/** Branch by branch, then the stall and the roots. The last couple is in the hollow, behind the lantern. */
export const COUPLES: Readonly<Record<string, XY>> = {
  2: spot(660, 140),
  5: spot(916, 122),
  7: spot(264, 158),
  11: spot(72, 132),
  4: spot(690, 312),
  6: spot(916, 312),
  1: spot(258, 284),
  10: spot(76, 302),
  3: spot(78, 690),
  9: spot(482, 646),
  8: spot(668, 556),
  12: spot(455, 498),
};
