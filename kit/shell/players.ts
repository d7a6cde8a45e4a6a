/** The people and the cat that wait on the hill of the loading view and the theme menu. */
import { LOOKS } from '../cast/index.ts';
import { onFeet } from '../draw/compose.ts';
import { prop } from '../draw/icon.ts';
import { rig, rigOf } from '../figures/index.ts';
import type { PictureRecipe } from '../recipes.ts';

export const players: Record<string, PictureRecipe> = {
  playerWoman: rig({ ...LOOKS.xuKe, mood: 'angry', look: 1 }, { idle: 'scold' }),
  playerMan: rig({ ...LOOKS.chengNuo, mood: 'shock' }, { idle: 'idle' }),
  playerOld: rig({ ...LOOKS.boss, mood: 'laugh', look: -1 }, { idle: 'laugh' }),
  playerCat: rigOf(onFeet(prop('cat', 92, { flip: true })), { idle: 'breathe' }),
};
