/** The bill has a field for each of ten years; what is paid is punched out of it. */

import { change, mask, type Prefab, type Step, sprite, type XY } from '../../../common/find/index.ts';
import { Mask } from '../../../engine/parts/Mask.ts';

export const BILL: XY = [150, 176];
const HOLE = 13;
const CORNERS = 14;

/** Middle of a year's field, from 1, y up. */
export const fieldOf = (year: number): XY => [year % 2 ? -35 : 35, 52 - Math.floor((year - 1) / 2) * 31];

/** What is drawn on its mask is cut out of it. */
export const bill = (at: XY): Prefab =>
  mask('maskNode', { at, size: BILL, shape: 'polygon', inverted: true }, sprite('bill=bill'));

/** One sees through the bill where this year was. */
export const punch = (year: number): Step =>
  change('maskNode', (node) => {
    const paper = node.get(Mask);
    const [x, y] = fieldOf(year);
    const hole = Array.from({ length: CORNERS }, (_, i) => {
      const angle = (i / CORNERS) * 2 * Math.PI;
      return { x: x + Math.cos(angle) * HOLE * 1.7, y: y + Math.sin(angle) * HOLE };
    });
    if (paper) paper.polygons = [...paper.polygons, hole];
  });
