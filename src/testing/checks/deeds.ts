/** Steps that have to be done before others, by their names: each is done by something. */
import type { SceneLevel } from '../../common/level/SceneLevel.ts';
import { nodesNamed, optionsOf } from './names.ts';

/** Fields that name what has to be done before, or must not have been. */
const ASKS = ['needs', 'unless', 'parts', 'after'];
/** Fields that name what a row does, and tables of things that count as done by their ids. */
const DOES = ['done', 'find', 'id', 'partOf'];
const TABLES = ['items', 'clues', 'choices', 'people', 'scenes'];
/** Ending of a touch area: what is found there has the name before it. */
const TOUCH = /_touchShowNode2?$/;
/** Parts of pages, changed things and pieces count as done, too; of two gongs the second is '51b', of a couple he is '24l'. */
const NUMBERED = /^(area_)?\d+[blr]?$/;

interface Named {
  field: string;
  name: string;
}

/** Names that rows wait for in vain. */
export function idleDeeds(level: SceneLevel): string[] {
  const all = namedIn(optionsOf(level));
  const done = new Set<string>();
  level.node.walk(({ key }) => {
    if (TOUCH.test(key) || NUMBERED.test(key)) done.add(key.replace(TOUCH, ''));
  });
  for (const { field, name } of all) if (DOES.includes(field) || TABLES.includes(field)) done.add(name);
  const asked = all.filter(({ field }) => ASKS.includes(field));
  const faults = asked
    // 'room/radio' was done in a scene before.
    .filter(({ name }) => !name.split('/').every((one) => done.has(one)))
    .map(({ field, name }) => `'${field}' waits for '${name}', which nothing does`);
  const unseen = all
    .filter(({ field, name }) => field === 'seen' && !nodesNamed(level.node, name).length)
    .map(({ name }) => `'seen' names '${name}', and there is no such node`);
  return [...new Set([...faults, ...unseen])];
}

/** Rows of repairs that are given a name, and nobody asks for it. */
export function unaskedDeeds(level: SceneLevel): string[] {
  const { fixes = [] } = (optionsOf(level) ?? {}) as { fixes?: readonly { done?: string; partOf?: string }[] };
  const asked = new Set(namedIn(fixes).flatMap(({ field, name }) => (ASKS.includes(field) ? name : [])));
  // The gestures of one repair are told apart by their names.
  const idle = fixes.flatMap(({ done, partOf }) => (done && !partOf && !asked.has(done) ? done : []));
  return [...new Set(idle)].map((name) => `the step '${name}' has a name under 'done' that nobody asks for`);
}

/** Every name under a field that matters here. */
function namedIn(data: unknown): Named[] {
  if (Array.isArray(data)) return data.flatMap(namedIn);
  if (typeof data !== 'object' || data === null || Object.getPrototypeOf(data) !== Object.prototype) return [];
  return Object.entries(data).flatMap(([field, value]): Named[] => {
    const named = (names: readonly unknown[]): Named[] =>
      names.flatMap((name) => (typeof name === 'string' ? { field, name } : []));
    const table = typeof value === 'object' && value !== null && !Array.isArray(value) ? value : {};
    if (DOES.includes(field)) return named([value]);
    // By the ids of things, or one list.
    if (ASKS.includes(field) || field === 'seen') return named([value, ...Object.values(table)].flat());
    return [...(TABLES.includes(field) ? named(Object.keys(table)) : []), ...namedIn(value)];
  });
}
