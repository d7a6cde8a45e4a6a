/** The moves that give everything away, from the level's own data. */
import { type LevelTexts, type Move, type Solution, wait } from '../contract.ts';
import { pull } from '../hands/pull.ts';
import type { Placed, PlaceListOptions } from './PlaceListLevel.ts';

/** Above the feet: these may lie below the window. */
const CHEST = 200;

const pulled = (id: string, { onto, who }: Placed): Move =>
  onto || !who ? pull(id, onto) : pull(id, who, 'nodeList', [0, CHEST]);

/** A tool works for a while. */
const restAfter = (item?: Placed): number => (item?.first ? 3 : 0.6);

/** Gives these things in this order, whatever they need: ways to lose. */
export const giving = ({ items }: PlaceListOptions, ...ids: readonly (number | string)[]): Move[] =>
  ids.flatMap((id) => [pulled(String(id), items[id] ?? {}), wait(restAfter(items[id]))]);

/** Each thing after those that it needs, or in the order of the tips. `acts` are the moves of gestures, by their names under `done`. */
export function placeSolution(
  { items, rules = [], before = [], closing = [] }: PlaceListOptions,
  acts: Readonly<Record<string, readonly Move[]>> = {},
  { tips = [] }: Partial<Pick<LevelTexts, 'tips'>> = {},
): Solution {
  const moves: Move[] = [];
  const done = new Set<string>();
  const give = (id: string): void => {
    if (done.has(id)) return;
    done.add(id);
    const item = items[id];
    const needs = item?.needs ?? rules.find((rule) => rule.done === id)?.needs ?? [];
    const judged = item?.judges?.flatMap(([steps]) => steps.flatMap((step) => step.split('|'))) ?? [];
    for (const other of [...needs, ...judged]) give(other);
    if (!item) moves.push(...(acts[id] ?? []), wait(1));
    else moves.push(pulled(id, item), wait(restAfter(item)));
  };
  const told = tips.flatMap(({ id }) => id.split('+')).filter((id) => items[id]);
  for (const id of [...told, ...before.flat(), ...Object.keys(items), ...rules.flatMap((rule) => rule.done ?? [])])
    give(id);
  return { win: [...moves, wait(closing.length ? 2 : 1)] };
}
