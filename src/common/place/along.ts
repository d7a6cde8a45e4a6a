import type { Step } from '../telling/Cue.ts';
import type { PagedOptions } from './PagedPlaceListLevel.ts';
import { settleAt } from './PlaceListLevel.ts';

/** Its card is gone from the lists, as if somebody had taken it. */
const leaves = (id: number): Step => {
  return (performer, _scope, next) => {
    for (const list of ['list1', 'list2']) {
      for (const card of performer.find(list)?.find('content')?.children ?? []) {
        if (card.find('imgIcon')?.data.targetId === String(id)) card.active = false;
      }
    }
    next();
  };
};

const arrives = (page: string, id: number): Step => {
  return (performer, _scope, next) => {
    const part = performer.find(page)?.find(`img_${id}`);
    if (part && !part.active) settleAt(part, performer.find(page)?.find(`raw_${id}`));
    next();
  };
};

/**
 * What needs no thinking comes along with the first thing that its page is given: `along({ page0: [[11, 12], [9, 10]] })` are
 * the things to be found out, and those that follow.
 */
export const along = (
  pages: Readonly<Record<string, readonly [found: readonly number[], follow: readonly number[]]>>,
): NonNullable<PagedOptions['does']> =>
  Object.fromEntries(
    Object.entries(pages).flatMap(([page, [found, follow]]) => {
      const steps = follow.flatMap((id) => [leaves(id), arrives(page, id)]);
      return [...found, ...follow].map((id) => [id, steps] as const);
    }),
  );
