/** Renders a sound's layers and brings them together. */
import { type Chance, seeded } from '../../../src/engine/core/random.ts';
import type { Layer } from '../recipe.ts';
import { layerEnd } from '../seconds.ts';
import { middleOf, mixInto, rate } from './filters.ts';
import { gainFor, levelOf } from './loudness.ts';
import { playNotes, reverberate } from './orchestra.ts';
import { renderRecording } from './recordings.ts';
import { renderHiss, renderTone, renderVox } from './synth.ts';

/** Every layer is brought to this level first, so that `vol` is its true share whatever makes it. */
const common = -20;
/** A trace of a room. */
const reverb = 10;

/** All layers together. The name seeds the noise, so that a sound is the same in every build. */
export async function renderLayers(layers: readonly Layer[], name: string): Promise<Float32Array> {
  const chance = seeded([...name].reduce((hash, c) => Math.imul(hash ^ (c.codePointAt(0) ?? 0), 16777619), 2166136261));
  const seconds = Math.max(...layers.map(layerEnd));
  const sum = new Float32Array(Math.ceil(seconds * rate));
  const sent = new Float32Array(sum.length);
  const played = new Map<string, Rendered>();
  for (const layer of layers) {
    const { at = 0, vol = 1 } = layer;
    const rendered = await renderLayer(layer, seconds - at, chance, played);
    const gain = vol * gainFor(common - levelOf(rendered.samples));
    const start = Math.round(at * rate);
    mixInto(sum, rendered.samples, gain, start);
    if (rendered.sent) mixInto(sent, rendered.sent, gain, start);
  }
  if (played.size) for (const side of reverberate(sent)) mixInto(sum, side, 0.5);
  return sum;
}

interface Rendered {
  samples: Float32Array;
  /** What the room hears of it. */
  sent?: Float32Array;
}

async function renderLayer(
  layer: Layer,
  seconds: number,
  chance: Chance,
  played: Map<string, Rendered>,
): Promise<Rendered> {
  if (layer.kind === 'tone') return { samples: renderTone(layer) };
  if (layer.kind === 'hiss') return { samples: renderHiss(layer, chance) };
  if (layer.kind === 'vox') return { samples: renderVox(layer) };
  if (layer.kind === 'recording') return { samples: await renderRecording(layer) };
  // repeated notes are played once; the first one rings longest
  const key = JSON.stringify({ ...layer, at: 0 });
  const known = played.get(key);
  if (known && known.samples.length >= seconds * rate) return known;
  const take = await playNotes(layer.instrument, layer.notes, seconds, reverb);
  const rendered = { samples: middleOf(take.left, take.right), sent: take.sent };
  played.set(key, rendered);
  return rendered;
}
