/** The moves that give things their tokens. */
import { depends, drag, type Move, wait } from '../contract.ts';

/** Gives each of these things a token, in this order: one of the kind that it wants. */
export const spend = (...things: readonly number[]): Move[] =>
  things.flatMap((thing) => [
    depends((level) => {
      const wanted = level.find(`area_${thing}`)?.data.wants;
      const all = level.find('gold')?.children.filter(({ active }) => active) ?? [];
      // In a heap the last one lies on top.
      const token = all.findLast(({ name }) => !wanted || name.startsWith(`${wanted}=`));
      return token ? [drag(token.key, `area_${thing}`)] : [];
    }),
    wait(0.5),
  ]);

/** Takes one of several tokens that come back to each of these things: `bring('old', 1, 4)`. */
export const bring = (token: string, ...things: readonly number[]): Move[] =>
  things.flatMap((thing) => [drag(token, `area_${thing}`), wait(0.5)]);
