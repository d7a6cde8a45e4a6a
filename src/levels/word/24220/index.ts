import { bump, type LineMatchOptions, land, numberedPairs, show, wear } from '../../../common/word/index.ts';

/** Twelve whispers, and the whole house hears them. Whoever has heard one gets a bowl, and the last one comes for it. */
export default {
  ...numberedPairs(12),
  found: (_, count) => [
    land(`soup${count}`),
    wear('granny', 'head', count === 12 ? 3 : count % 3),
    ...(count === 12 ? [show('pa', 0.3), bump('pa')] : []),
  ],
} satisfies LineMatchOptions;
