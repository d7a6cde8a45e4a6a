/** Who has lost what, and in which order they come. */

/** The thing and its owner, by find. */
export const LOST: Readonly<Record<string, readonly [thing: string, owner: string]>> = {
  1: ['bowl', 'jobless'],
  2: ['masks', 'faceless'],
  3: ['digits', 'counts'],
  4: ['compass', 'turned'],
  5: ['diary', 'forgets'],
  6: ['half', 'halved'],
  7: ['horn', 'mute'],
  8: ['car', 'racer'],
  9: ['cap', 'awake'],
  10: ['scales', 'floats'],
  11: ['rose', 'waits'],
};

/** Left and right of the girl with the shoelace; what is far to a side is wanted there. */
export const QUEUES: readonly (readonly string[])[] = [
  ['faceless', 'jobless', 'turned', 'awake', 'forgets'],
  ['halved', 'floats', 'mute', 'racer', 'waits', 'counts'],
];
