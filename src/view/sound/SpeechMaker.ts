/** Has spoken lines made by a worker, or in place where there is none. */
import { readVoiceTable, type VoiceTable } from '../../engine/audio/pronunciation.ts';
import type { Speaker } from '../../engine/audio/speaker.ts';
import { speak } from '../../engine/audio/voice.ts';
import type { SpeechOptions } from '../../engine/host.ts';
import type { SpeechOrder, SpokenLine } from './speechWorker.ts';

/**
 * Speech is computed by a worker that gets numbered orders; each order waits in a map until an
 * answer with its number settles the promise. Where no worker can be made, or once it reports an
 * error, lines are computed in place, those still waiting included. The table is kept here as well
 * as sent on, so both ways can speak with it.
 */
type Samples = Float32Array<ArrayBuffer>;

export class SpeechMaker {
  private worker: Worker | undefined;
  private table: VoiceTable | undefined;
  private readonly waiting = new Map<number, { order: SpeechOrder; done(samples: Samples): void }>();
  private lastId = 0;

  constructor() {
    try {
      this.worker = new Worker(new URL('./speechWorker.ts', import.meta.url), { type: 'module' });
    } catch {
      // Without a worker the field stays undefined, which is how the other methods know to work in
      // place.
      return;
    }
    this.worker.addEventListener('message', ({ data }: MessageEvent<SpokenLine>) => {
      this.waiting.get(data.id)?.done(data.samples);
      this.waiting.delete(data.id);
    });
    this.worker.addEventListener('error', () => this.goOnAlone());
  }

  /** Teaches the real sound of the characters; before that they are guessed. */
  learn(table: Readonly<Record<string, string>>): void {
    this.table = readVoiceTable(table);
    this.worker?.postMessage({ table } satisfies SpeechOrder);
  }

  make(text: string, speaker: Speaker, options: SpeechOptions): Promise<Samples> {
    if (!this.worker) return Promise.resolve(speak(text, speaker, options, this.table).samples);
    const order = { id: ++this.lastId, text, speaker, options };
    return new Promise((done) => {
      this.waiting.set(order.id, { order, done });
      this.worker?.postMessage(order satisfies SpeechOrder);
    });
  }

  /** The worker could not start: its lines are made here. */
  private goOnAlone(): void {
    this.worker?.terminate();
    // Unset before the waiting lines are made, so later calls no longer post to the ended worker.
    this.worker = undefined;
    for (const { order, done } of this.waiting.values())
      if ('text' in order) done(speak(order.text, order.speaker, order.options, this.table).samples);
    this.waiting.clear();
  }
}
