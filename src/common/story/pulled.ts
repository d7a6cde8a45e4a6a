/** What does not belong to somebody: a first tap only says how real it is. */
import type { Rule } from '../hands/Rules.ts';
import { remark, type Step } from '../telling/Cue.ts';

/** It comes off when it is pulled, or at the second tap. */
export const pulled = (on: string, id: string, ...runs: Step[]): Rule[] => [
  { on, do: 'pull', way: 30, find: on, runs },
  { on, nth: 2, find: on, runs },
  { on, again: true, unless: [on], runs: [remark(`${id}?`)] },
];
