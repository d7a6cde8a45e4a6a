/** The moves that give everything away, from the level's own data. */
import { type Move, type Solution, wait } from '../contract.ts';
import { pull } from '../level/moves.ts';
import type { Placed, PlaceListOptions } from './PlaceListLevel.ts';

const pulled = (id: string, { onto, who }: Placed): Move =>
  onto || !who ? pull(id, onto) : pull(id, who, 'nodeList', [0, 100]);

/** Gives these things in this order, whatever they need: ways to lose. */
export const giving = ({ items }: PlaceListOptions, ...ids: readonly (number | string)[]): Move[] =>
  ids.flatMap((id) => [pulled(String(id), items[id] ?? {}), wait(0.4)]);

/** Each thing after those that it needs. `acts` are the moves of gestures, by their names under `done`. */
export function placeSolution(
  { items, rules = [], before = [], closing = [] }: PlaceListOptions,
  acts: Readonly<Record<string, readonly Move[]>> = {},
): Solution {
  const moves: Move[] = [];
  const done = new Set<string>();
  const give = (id: string): void => {
    if (done.has(id)) return;
    done.add(id);
    const item = items[id];
    const needs = item?.needs ?? rules.find((rule) => rule.done === id)?.needs ?? [];
    for (const other of needs) give(other);
    if (!item) moves.push(...(acts[id] ?? []), wait(1));
    else moves.push(pulled(id, item), wait(item.first ? 3 : 0.4));
  };
  for (const id of [...before.flat(), ...Object.keys(items), ...rules.flatMap((rule) => rule.done ?? [])]) give(id);
  return { win: [...moves, wait(closing.length ? 2 : 1)] };
}
