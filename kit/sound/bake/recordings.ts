/** The few real recordings (CC0), read from their package. */
import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import path from 'node:path';
import { FLACDecoder } from '@wasm-audio-decoders/flac';
import type { Layer, Recording } from '../recipe.ts';
import { rate } from './filters.ts';

/**
 * Resolves the package's own `package.json` because its directory is what is wanted; the
 * recordings lie in `samples` below it.
 */
const folder = path.dirname(createRequire(import.meta.url).resolve('supersonic-scsynth-samples/package.json'));
/**
 * Keeps promises, not finished samples, so layers that ask for one recording while it is still
 * being decoded share that work.
 */
const decoded = new Map<Recording, Promise<Float32Array>>();

export async function renderRecording(layer: Extract<Layer, { kind: 'recording' }>): Promise<Float32Array> {
  const { name, t, rate: speed = 1, fade = 0.03 } = layer;
  let reading = decoded.get(name);
  if (!reading) {
    reading = decode(name);
    decoded.set(name, reading);
  }
  const source = await reading;
  // At speed 2, 1001 samples give at most 500, however long `t` is, so a short recording shortens
  // the layer.
  const length = Math.min(Math.ceil(t * rate), Math.floor((source.length - 1) / speed));
  return Float32Array.from({ length }, (_, i) => {
    const place = i * speed;
    const index = Math.floor(place);
    const from = source[index] ?? 0;
    // Place 2.25 gives sample 2 plus a quarter of the way to sample 3.
    const sample = from + ((source[index + 1] ?? 0) - from) * (place - index);
    // The last `fade` seconds sink evenly towards zero, so a recording cut short does not click.
    return sample * Math.min(1, (length - i) / rate / fade);
  });
}

async function decode(name: Recording): Promise<Float32Array> {
  const decoder = new FLACDecoder();
  await decoder.ready;
  const { channelData, sampleRate } = await decoder.decodeFile(
    await readFile(path.join(folder, 'samples', `${name}.flac`)),
  );
  decoder.free();
  const [samples] = channelData;
  // Nothing here resamples, so another rate would play at the wrong pitch.
  if (!samples || sampleRate !== rate) throw new Error(`recording ${name} is not ${rate} Hz`);
  return samples;
}
