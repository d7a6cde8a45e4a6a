import { depends, drag, type Solution, wait } from '../../../common/contract.ts';

/** Takes the dish that is nearest to the middle. */
const adopt = depends((level) => {
  const [dish] = (level.find('bg')?.children ?? [])
    .filter(({ data, x }) => !data.place && Math.abs(x) < 340)
    .sort((a, b) => Math.abs(a.x) - Math.abs(b.x));
  return dish ? [drag(`bg/${dish.key}`, `root0/${dish.key}`), wait(1.2)] : [wait(1)];
});

export default { win: [wait(0.5), ...Array.from({ length: 30 }, () => adopt)] } satisfies Solution;
