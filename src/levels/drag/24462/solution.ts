import { depends, drag, type Solution, wait } from '../../../common/contract.ts';
import { PileLevel } from '../../../common/drag/PileLevel.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** Whether somebody else has to be in bed before. */
const isEarly = (level: Node, dish: string): boolean => {
  const [pile] = level.components;
  const bed = level.find(`root0/${dish}`);
  return pile instanceof PileLevel && bed !== undefined && pile.lackedBy(bed).length > 0;
};
/** Tries one that is not yet to sleep. */
const early = depends((level) => {
  const dish = level.find('bg')?.children.find(({ key, x }) => Math.abs(x) < 340 && isEarly(level, key));
  return dish ? [drag(`bg/${dish.key}`, `root0/${dish.key}`), wait(1.2)] : [];
});
/** Takes the dish that is nearest to the middle. */
const adopt = depends((level) => {
  const [dish] = (level.find('bg')?.children ?? [])
    .filter(({ data, x, key }) => !data.place && Math.abs(x) < 340 && !isEarly(level, key))
    .sort((a, b) => Math.abs(a.x) - Math.abs(b.x));
  return dish ? [drag(`bg/${dish.key}`, `root0/${dish.key}`), wait(1.2)] : [wait(1)];
});

export default { win: [wait(0.5), early, ...Array.from({ length: 26 }, () => adopt)] } satisfies Solution;
