/** Where people stand: in depth, or all on one line as on a shelf. */
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { Weakness } from './weakness.ts';

/** Two always stand on a line. */
const ROW = 3;
/** Height in which their feet are for that. */
const HEIGHT = 30;

/** People whom one sees at the start. */
export function peopleInLine(level: Node): Weakness[] {
  const feet: number[] = [];
  const half = (level.stage?.width ?? 0) / 2;
  level.walk((node) => {
    const { x, y } = node.toWorld();
    if (node.activeInTree && node.get(Skeleton)?.figure?.who && Math.abs(x) < half) feet.push(y);
  });
  const height = Math.round(Math.max(...feet) - Math.min(...feet));
  if (feet.length < ROW || height > HEIGHT) return [];
  return [{ kind: 'line', size: feet.length, text: `${feet.length} people stand within ${height} units of height` }];
}
