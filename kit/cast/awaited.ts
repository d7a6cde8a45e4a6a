/** People whom the player puts into a picture. */
import { centred, onFeet, silhouette } from '../draw/index.ts';
import { alive } from '../figures/index.ts';
import { bust, type PersonOptions, person } from '../people/index.ts';
import type { PictureRecipe } from '../recipes.ts';

/** Somebody under a name: as they stand there, as the silhouette that waits for them, and as the portrait that is carried. */
export function awaited(name: string, who: string, look: PersonOptions): Record<string, PictureRecipe> {
  const { parts, figure } = alive(look);
  return {
    [name]: { parts, figure: { ...figure, who } },
    [`${name}Shadow`]: silhouette(person({ ...look, shadow: false }), '#4A3A6B'),
    [`${name}Icon`]: centred(onFeet(bust({ ...look, pose: 'stand', side: undefined, back: false }, 60))),
  };
}
