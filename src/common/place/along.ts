import type { Step } from '../telling/Cue.ts';
import { type PagedOptions, PagedPlaceListLevel } from './PagedPlaceListLevel.ts';

const comes =
  (id: number): Step =>
  (performer, _scope, next) => {
    if (performer instanceof PagedPlaceListLevel) performer.receive(String(id));
    next();
  };

/**
 * What needs no thinking comes along with the first thing that its page is given: `along({ page0: [[11, 12], [9, 10]] })` are
 * the things to be found out, and those that follow.
 */
export const along = (
  pages: Readonly<Record<string, readonly [found: readonly number[], follow: readonly number[]]>>,
): NonNullable<PagedOptions['does']> =>
  Object.fromEntries(
    Object.values(pages).flatMap(([found, follow]) => {
      const steps = follow.map(comes);
      return [...found, ...follow].map((id) => [id, steps] as const);
    }),
  );
