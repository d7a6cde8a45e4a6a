/** Every level is won by its own solution, played with real touches on the simulated clock. */
import { expect, test } from 'vitest';
import type { Solution } from '../common/contract.ts';
import { openLevel } from '../testing/play.ts';

const solutions = import.meta.glob<{ default: Solution }>('./*/*/solution.ts');

for (const [file, load] of Object.entries(solutions)) {
  const folder = file.split('/')[2] ?? '';
  test(folder, async () => {
    const { default: solution } = await load();
    const { g, levels } = await openLevel(-Number(folder));
    await g.play(solution.win, () => levels.level);
    await g.run(20);
    expect(g.errors).toEqual([]);
    expect(g.events('won')).toHaveLength(1);
    expect(g.events('winShown')).toHaveLength(1);
    expect(g.events('lost')).toHaveLength(0);
  });
}
