/** From a recipe to the file that is played. */
import type { LayeredSound } from '../recipe.ts';
import { fadeSeconds, loopSeconds, soundSeconds } from '../seconds.ts';
import type { Tune } from '../tune.ts';
import { renderLayers } from './layers.ts';
import { masterBed, masterOnce } from './master.ts';
import { encodeMp3 } from './mp3.ts';
import { renderTune } from './music.ts';

/** What is baked into one file. */
export type Baked = LayeredSound | Tune;

export const isTune = (recipe: Baked): recipe is Tune => 'tracks' in recipe;

/** Samples of a sound, ready to be played: one channel, or two for music. */
export async function renderSound(recipe: Baked, name: string): Promise<Float32Array[]> {
  if (isTune(recipe)) return renderTune(recipe);
  const [kind, ...layers] = recipe;
  const mix = await renderLayers(layers, name);
  if (kind === 'ui' || kind === 'fx' || kind === 'win')
    return [masterOnce(mix, kind, soundSeconds(recipe), fadeSeconds(recipe))];
  return [masterBed(mix, loopSeconds(kind) ?? 0)];
}

export const encodeSound = (channels: readonly Float32Array[]): Promise<Buffer> =>
  encodeMp3(channels, channels.length === 2 ? 96 : 64);
