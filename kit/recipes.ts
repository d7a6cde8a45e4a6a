/** How a folder of pictures or sounds is written down: one file a folder, the keys are the names the game asks for. */
import type { Borders, FigureData } from '../src/engine/art.ts';
import type { Drawing } from './draw/drawing.ts';
import type { SoundRecipe } from './sound/recipe.ts';

/** A picture that stretches in nine parts. */
export interface NineSliced {
  drawing: Drawing;
  borders: Borders;
}

/** A figure: its cut-out parts, and its joints, slots and moves. The parts' pictures are baked as `<key>/<part>`. */
export interface Rig {
  parts: Record<string, Drawing>;
  figure: FigureData;
}

export type PictureRecipe = Drawing | NineSliced | Rig;

export interface PictureRecipes {
  folder: string;
  pictures: Record<string, PictureRecipe>;
}

/** The pictures of one folder of the asset depository: 'f21768', 'common', 'shell'. */
export function pictures(folder: string, recipes: Record<string, PictureRecipe>): PictureRecipes {
  return { folder, pictures: recipes };
}

export interface SoundRecipes {
  folder: string;
  sounds: Record<string, SoundRecipe>;
}

/** The sounds of one folder of the asset depository. */
export function sounds(folder: string, recipes: Record<string, SoundRecipe>): SoundRecipes {
  return { folder, sounds: recipes };
}
