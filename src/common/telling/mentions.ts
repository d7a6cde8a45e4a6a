/** Everything that a level's options name: its nodes, lines, sounds and moves. */
import type { Mention, Step } from './Cue.ts';

/** Fields that hold names of nodes, or lists of them. */
const NODES = ['on', 'onto', 'under', 'who', 'bubble', 'flies', 'figure', 'label', 'anger', 'chooses', 'critic'];
/** Fields that hold names of lines. */
const LINES = ['card', 'line', 'task'];
/** Fields whose own keys are nodes. */
const BY_NODE = ['clues', 'choices', 'also'];

/** Walks through options, rules and steps; a name may come more than once. */
export function mentionsIn(data: unknown): Mention[] {
  if (typeof data === 'function') return [...((data as Step).mentions ?? [])];
  if (Array.isArray(data)) return data.flatMap(mentionsIn);
  // Parts of the running game are no data.
  if (typeof data !== 'object' || data === null || Object.getPrototypeOf(data) !== Object.prototype) return [];
  return Object.entries(data).flatMap(([key, value]): Mention[] => {
    const named = [value].flat().filter((one): one is string => typeof one === 'string');
    if (NODES.includes(key)) return named.map((name) => ({ kind: 'node', name }));
    if (LINES.includes(key)) return named.map((name) => ({ kind: 'line', name }));
    // Another verdict that holds is called `also`, too.
    const isTable = typeof value === 'object' && value !== null && !('answers' in value);
    const keys = BY_NODE.includes(key) && isTable ? Object.keys(value) : [];
    return [...keys.map((name): Mention => ({ kind: 'node', name })), ...mentionsIn(value)];
  });
}
