import { type LineMatchOptions, land, numberedPairs, wear } from '../../../common/word/index.ts';

/** Twelve whispers, and the whole house hears them. Whoever has heard one gets a bowl. */
export default {
  ...numberedPairs(12),
  found: (_, count) => [land(`soup${count}`), wear('granny', 'head', count === 12 ? 3 : count % 3)],
} satisfies LineMatchOptions;
