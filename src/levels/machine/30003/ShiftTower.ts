import { BeeDogSpider } from '../../../common/machine/line/index.ts';
import { distance, type Point } from '../../../engine/core/geometry.ts';

/** How near to those in sunglasses a moon is meant for them. */
const MEANT = 210;

/** How near to the middle a moon is meant for both sides. */
const BETWEEN = 130;

/** Not every moth is on duty: whoever wears sunglasses at night has no use for a moon. */
export class ShiftTower extends BeeDogSpider {
  protected override doubt(line: readonly Point[]): string | undefined {
    const doubt = super.doubt(line);
    const { dayShift, flock3 } = this.dict;
    if (doubt !== 'far') return doubt;
    const middle = line.reduce((sum, { x }) => sum + x, 0) / line.length;
    if (flock3?.activeInTree && Math.abs(middle) < BETWEEN) return 'between';
    if (!dayShift?.activeInTree) return doubt;
    const at = this.here(dayShift.toWorld());
    return line.some((p) => distance(p, at) < MEANT) ? 'dayShift' : doubt;
  }
}
