/** All common sounds by name. Every level may use them; a level's own go into its `sounds.ts`. */
import { ambience } from './effects/ambience.ts';
import { animals } from './effects/animals.ts';
import { interfaceSounds } from './effects/interface.ts';
import { machines } from './effects/machines.ts';
import { nature } from './effects/nature.ts';
import { people } from './effects/people.ts';
import { quotes } from './effects/quotes.ts';
import { rewards } from './effects/rewards.ts';
import { slapstick } from './effects/slapstick.ts';
import { things } from './effects/things.ts';
import type { LayeredSound } from './recipe.ts';

export const effects: Readonly<Record<string, LayeredSound>> = {
  ...interfaceSounds,
  ...rewards,
  ...slapstick,
  ...people,
  ...animals,
  ...things,
  ...nature,
  ...ambience,
  ...machines,
  ...quotes,
};
