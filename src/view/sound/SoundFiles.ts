/** Fetches and decodes sound files when they are first wanted, and forgets the ones not heard for longest. */
import { ask } from '../ask.ts';

/** A file ready to be played. */
export interface Decoded {
  buffer: AudioBuffer;
  /** Seconds of silence that the decoder left before the sound. */
  start: number;
}

/** A file on its way. */
interface Loading {
  ready: Promise<Decoded>;
  abort: AbortController;
  /** How many wait for it. */
  wanted: number;
}

/** Bytes of decoded sound kept in memory: three tunes and all the effects of a level. */
const most = 48e6;

export class SoundFiles {
  private readonly decoded = new Map<string, Decoded>();
  private readonly loading = new Map<string, Loading>();

  constructor(
    private readonly root: string,
    private readonly context: BaseAudioContext,
  ) {}

  /** The file if it is here already. */
  get(file: string): Decoded | undefined {
    const found = this.decoded.get(file);
    if (!found) return undefined;
    // to the end of the line of those that may be forgotten
    this.decoded.delete(file);
    this.decoded.set(file, found);
    return found;
  }

  /** The file; rejects when it cannot be had. Asking again tries again. */
  load(file: string): Promise<Decoded> {
    const found = this.get(file);
    if (found) return Promise.resolve(found);
    const known = this.loading.get(file);
    if (known) {
      known.wanted++;
      return known.ready;
    }
    const abort = new AbortController();
    const ready = this.fetch(file, abort.signal).finally(() => {
      if (this.loading.get(file)?.abort === abort) this.loading.delete(file);
    });
    this.loading.set(file, { ready, abort, wanted: 1 });
    return ready;
  }

  /** One that waited for the file no longer does. When nobody is left, the line is free for what is wanted now. */
  giveUp(file: string): void {
    const loading = this.loading.get(file);
    if (!loading || --loading.wanted > 0) return;
    this.loading.delete(file);
    loading.abort.abort();
  }

  private async fetch(file: string, signal: AbortSignal): Promise<Decoded> {
    const { bytes } = await ask(this.root + file, { signal });
    const buffer = await this.context.decodeAudioData(bytes.buffer);
    const decoded = { buffer, start: silenceBefore(buffer) };
    this.decoded.set(file, decoded);
    this.forget();
    return decoded;
  }

  private forget(): void {
    let bytes = 0;
    for (const [file, { buffer }] of [...this.decoded].reverse()) {
      bytes += buffer.length * buffer.numberOfChannels * 4;
      if (bytes > most) this.decoded.delete(file);
    }
  }
}

/**
 * Decoders leave some 25 ms of silence before an MP3, each its own; with it every tap would be answered late. Before a
 * stroke the encoder leaves a trace of it, which is no start yet.
 */
export function silenceBefore(buffer: AudioBuffer): number {
  const samples = buffer.getChannelData(0).subarray(0, Math.round(buffer.sampleRate * 0.06));
  const loudest = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  const first = samples.findIndex((sample) => Math.abs(sample) > Math.max(0.002, loudest / 8));
  return Math.max(0, first / buffer.sampleRate - 0.001);
}
