/** Makes spoken lines beside the game, so that no frame waits for them. */
import { readVoiceTable, type VoiceTable } from '../../engine/audio/pronunciation.ts';
import type { Speaker } from '../../engine/audio/speaker.ts';
import { speak } from '../../engine/audio/voice.ts';
import type { SpeechOptions } from '../../engine/host.ts';

/** The table of the voice, or a line to be made. */
export type SpeechOrder =
  { table: Readonly<Record<string, string>> } | { id: number; text: string; speaker: Speaker; options: SpeechOptions };

export interface SpokenLine {
  id: number;
  samples: Float32Array<ArrayBuffer>;
}

let table: VoiceTable | undefined;

addEventListener('message', ({ data }: MessageEvent<SpeechOrder>) => {
  if ('table' in data) {
    table = readVoiceTable(data.table);
    return;
  }
  const { samples } = speak(data.text, data.speaker, data.options, table);
  postMessage({ id: data.id, samples } satisfies SpokenLine, { transfer: [samples.buffer] });
});
