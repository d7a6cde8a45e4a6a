/** The people and the cat that wait on the hill of the loading view and the theme menu: one picture each, so that they load fast. */
import { cast } from '../cast/index.ts';
import { onFeet } from '../draw/compose.ts';
import { prop } from '../draw/icon.ts';
import { rigOf } from '../figures/index.ts';
import type { PictureRecipe } from '../recipes.ts';

export const players: Record<string, PictureRecipe> = {
  playerWoman: rigOf(cast('xuKe', { mood: 'angry', pose: 'scold', look: 1 }), { idle: 'breathe' }),
  playerMan: rigOf(cast('chengNuo', { mood: 'shock', pose: 'shrug' }), { idle: 'breathe' }),
  playerOld: rigOf(cast('boss', { mood: 'laugh', pose: 'hips', look: -1 }), { idle: 'breathe' }),
  playerCat: rigOf(onFeet(prop('cat', 92, { flip: true })), { idle: 'breathe' }),
};
