/** Writes sounds as MP3, which every browser reads. */
import { createMp3Encoder } from 'wasm-media-encoders';
import { rate } from './filters.ts';

let encoder: ReturnType<typeof createMp3Encoder> | undefined;

/** One channel or two, at `bitrate` kbit/s. */
export async function encodeMp3(channels: readonly Float32Array[], bitrate: 64 | 96): Promise<Buffer> {
  encoder ??= createMp3Encoder();
  const lame = await encoder;
  lame.configure({ channels: channels.length === 2 ? 2 : 1, sampleRate: rate, bitrate });
  // the encoder reuses its memory, so each piece is copied before the next call
  return Buffer.concat([Buffer.from(lame.encode([...channels])), Buffer.from(lame.finalize())]);
}
