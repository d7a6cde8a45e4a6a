/** Makes a loop of a sound that was written to be heard once. */
import type { SoundEntry } from '../../engine/art.ts';
import type { Decoded } from './SoundFiles.ts';

/** All parts of the sound in one buffer that is exactly as long as the sound. */
export function oneRound({ parts, seconds }: SoundEntry, files: readonly Decoded[]): Promise<AudioBuffer> {
  const { sampleRate = 44100, numberOfChannels = 1 } = files[0]?.buffer ?? {};
  const context = new OfflineAudioContext(numberOfChannels, Math.round(seconds * sampleRate), sampleRate);
  for (const [i, { rate = 1, at = 0 }] of parts.entries()) {
    const file = files[i];
    if (!file) continue;
    const source = new AudioBufferSourceNode(context, { buffer: file.buffer, playbackRate: rate });
    source.connect(context.destination);
    source.start(at, file.start);
  }
  return context.startRendering();
}
