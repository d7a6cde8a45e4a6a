/*
 * Runs recipes through the real renderer and encoder and checks the samples that come out, not the
 * steps between. Sounds played once are checked for length, level and peak. Endless ones are
 * compared with themselves one loop later, since players jump between those two places.
 */
import { describe, expect, it } from 'vitest';
import { effects } from '../effects.ts';
import { type LayeredSound, tone } from '../recipe.ts';
import { soundSeconds } from '../seconds.ts';
import { type Tune, track, tuneSeconds } from '../tune.ts';
import { peakOf, rate } from './filters.ts';
import { levelOf, loudness } from './loudness.ts';
import { complaintsAbout, measure } from './measures.ts';
import { encodeSound, renderSound } from './render.ts';

const render = async (recipe: LayeredSound | Tune): Promise<Float32Array> => {
  // Music has two channels, of which only the first is looked at here.
  const [samples] = await renderSound(recipe, 'test');
  return samples ?? new Float32Array();
};

/** Largest difference between two stretches of the sound that should be the same. */
function difference(samples: Float32Array, one: number, other: number, seconds: number): number {
  let most = 0;
  for (let i = 0; i < seconds * rate; i++) {
    // Missing samples count as 0, so both stretches must lie inside the sound for the result to
    // mean anything.
    const [a = 0, b = 0] = [samples[Math.round(one * rate) + i], samples[Math.round(other * rate) + i]];
    most = Math.max(most, Math.abs(a - b));
  }
  return most;
}

describe('baked sounds', () => {
  it('last as long as their recipes tell, at the level of their class', async () => {
    const levels = { ui: -19, fx: -17, win: -15 } as const;
    for (const name of ['click', 'knock', 'cat', 'door', 'right']) {
      const recipe = effects[name];
      if (!recipe) throw new Error(name);
      const samples = await render(recipe);
      expect(samples.length).toBe(Math.round(soundSeconds(recipe) * rate));
      // Zero digits means that the level may be off by less than 0.5.
      expect(levelOf(samples)).toBeCloseTo(levels[recipe[0] as keyof typeof levels], 0);
      expect(complaintsAbout(measure(samples), recipe[0]), name).toEqual([]);
    }
  });

  it('are limited, not clipped, however loud the layers', async () => {
    // A long low tone under a 4 ms high one makes a short peak on top of a loud sound.
    const loud = await render(['win', tone({ f: [60, 50], t: 0.3 }), tone({ f: [3000, 3000], t: 0.004 })]);
    expect(peakOf(loud)).toBeLessThanOrEqual(0.75);
  });

  it('join themselves when they are endless', async () => {
    const bed = await render(['bed:0.5', tone({ f: [300, 400], t: 0.7 })]);
    expect(bed.length).toBe(Math.round(0.7 * rate));
    // The 0.2 s from the start must equal the 0.2 s from 0.5, which is the rest of the 0.7 s file;
    // 0 allows no rounding error.
    expect(difference(bed, 0, 0.5, 0.2)).toBe(0);
    const tune: Tune = { bpm: 240, chords: 'C G', tracks: [track('marimba', 'C5 E5 G5 x', { role: 'lead' })] };
    const samples = await render(tune);
    expect(difference(samples, 0, tuneSeconds(tune), 0.19)).toBe(0);
    expect(peakOf(samples)).toBeGreaterThan(0.05);
  });

  it('are written as MP3', async () => {
    const file = await encodeSound(await renderSound(['ui', tone({ f: [900, 500], t: 0.2 })], 'test'));
    expect(file.length).toBeGreaterThan(1000);
    // An MP3 frame begins with eleven set bits, which the mask picks out.
    expect(file.readUInt16BE(0) & 0xffe0).toBe(0xffe0);
    expect(loudness([new Float32Array(rate)])).toBeLessThan(-100);
  });
});
