import { bump, cutTo, type LineMatchOptions, numberedPairs, show } from '../../../common/word/index.ts';

/** Twelve whispers; whoever has heard one grows out of the sofa's back, and at the end all have brought a bowl. */
export default {
  ...numberedPairs(12),
  found: (whisper, count) => [
    show(`ear${whisper}`, 0.1),
    bump(`ear${whisper}`),
    ...(count === 12 ? [cutTo('supper')] : []),
  ],
} satisfies LineMatchOptions;
