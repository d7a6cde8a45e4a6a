/** The voice of the game: babble with the melody of the real language, made from a line's text and its speaker. */
import type { SpeechOptions } from '../host.ts';
import { type Beat, phrase } from './phrasing.ts';
import { type Pronunciation, pronounce, type Tone, type VoiceTable } from './pronunciation.ts';
import { type Score, setToMusic } from './singing.ts';
import type { Speaker } from './speaker.ts';
import { type Syllable, type Throat, utter } from './throat.ts';

/** Samples a second of all speech. */
export const speechRate = 22050;

/** So much of a rough voice is left in a song: more would be out of tune. */
const HUM = 0.25;

export interface Utterance {
  samples: Float32Array<ArrayBuffer>;
  seconds: number;
}

/** Seconds that a line takes; the same with and without the table. */
export function speechSeconds(text: string, speaker: Speaker, options: SpeechOptions = {}): number {
  return options.melody ? score(text, speaker, options).seconds : phrase(text, speaker, options.hold).seconds;
}

/** Makes a line heard: spoken, or sung when it has a melody. */
export function speak(text: string, speaker: Speaker, options: SpeechOptions = {}, table?: VoiceTable): Utterance {
  const singing = options.melody !== undefined && options.melody !== '';
  const { syllables, seconds } = singing ? sung(text, speaker, options, table) : spoken(text, speaker, options, table);
  const growl = singing ? speaker.growl * HUM : speaker.growl;
  const throat: Throat = { scale: speaker.scale, breath: speaker.breath, growl };
  if (singing) throat.vibrato = [5.5, 0.3];
  else if (speaker.tremble) throat.vibrato = [5, speaker.tremble];
  return { samples: utter(syllables, seconds, throat, speechRate), seconds };
}

interface Spoken {
  syllables: Syllable[];
  seconds: number;
}

function spoken(text: string, speaker: Speaker, options: SpeechOptions, table?: VoiceTable): Spoken {
  const { beats, seconds } = phrase(text, speaker, options.hold);
  const syllables = beats.map((beat) => {
    const sound = pronounce(beat.character, table);
    const loudness = beat.light ? 0.7 : beat.share === 1 && beat.mood !== 'shout' ? 0.85 : 1;
    // syllables run into each other a little
    return {
      ...bodyOf(sound),
      at: beat.at,
      seconds: beat.seconds * 1.06,
      pitch: pitchOf(beat, sound.tone, speaker),
      loudness,
    };
  });
  return { syllables, seconds };
}

/** Pitch points of each tone, as shares of the speaker's range. */
const tones: Record<Tone, readonly number[]> = {
  1: [0.45, 0.45],
  2: [-0.25, 0.5],
  3: [-0.3, -0.6, -0.25],
  4: [0.6, -0.5],
  5: [0, -0.15],
};

/** A sentence falls from its start to its end; a question rises at last, a shout is higher altogether. */
function pitchOf(beat: Beat, tone: Tone, speaker: Speaker): number[] {
  const rise = beat.mood === 'ask' ? 5 * Math.max(0, (beat.share - 0.6) / 0.4) : 0;
  // whoever has no range speaks on one note
  const line = (1 - 3.5 * beat.share + rise + (beat.mood === 'shout' ? 2 : 0)) * Math.min(1, speaker.range / 3);
  return tones[beat.light ? 5 : tone].map((point) => speaker.f0 * 2 ** ((line + point * speaker.range) / 12));
}

function sung(text: string, speaker: Speaker, options: SpeechOptions, table?: VoiceTable): Spoken {
  const { notes, seconds } = score(text, speaker, options);
  const syllables = notes.map(({ character, hertz, at, seconds: length }) => ({
    ...bodyOf(pronounce(character, table)),
    at,
    seconds: length * 0.95,
    pitch: [hertz * 0.97, hertz, hertz],
  }));
  return { syllables, seconds };
}

const score = (text: string, speaker: Speaker, { melody = '', bpm = 120 }: SpeechOptions): Score =>
  setToMusic(text, melody, bpm, speaker.f0);

const bodyOf = ({ onset, vowels }: Pronunciation) => ({ onset, vowels });
