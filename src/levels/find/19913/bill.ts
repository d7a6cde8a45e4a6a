/** The bill hangs down to the floor; each payment tears the last strip off. */

import { change, mask, type Prefab, type Step, sprite, type XY } from '../../../common/find/index.ts';
import { Mask } from '../../../engine/parts/Mask.ts';

export const BILL: XY = [136, 262];
export const STRIP = 21;
const TEETH = 8;

/** What is drawn on its mask is cut out of it. */
export const bill = (at: XY): Prefab =>
  mask('maskNode', { at, size: BILL, shape: 'polygon', inverted: true }, sprite('bill=bill'));

export const tear: Step = change('maskNode', (node) => {
  const paper = node.get(Mask);
  if (!paper) return;
  const [width, height] = BILL;
  const gone = paper.polygons.length + 1;
  const edge = Array.from({ length: TEETH * 2 + 1 }, (_, i) => ({
    x: (i / TEETH / 2 - 0.5) * (width + 20),
    y: gone * STRIP - height / 2 + (i % 2 ? 5 : -4),
  }));
  const below = -height;
  paper.polygons = [...paper.polygons, [{ x: -width, y: below }, ...edge, { x: width, y: below }]];
});
