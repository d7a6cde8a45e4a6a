/** How each character sounds in the babble: a table made from the real language, and a guess for what it lacks. */
import type { Onset, VowelCode } from './throat.ts';

/** Tone of a character: 1 high, 2 rising, 3 low, 4 falling, 5 light. */
export type Tone = 1 | 2 | 3 | 4 | 5;

export interface Pronunciation {
  onset?: Onset;
  vowels: readonly VowelCode[];
  tone: Tone;
}

/** The table by character. */
export type VoiceTable = ReadonlyMap<string, Pronunciation>;

/** Reads the table file: code ('siEm4': onset, vowels, tone) to all characters that sound so. */
export function readVoiceTable(file: Readonly<Record<string, string>>): VoiceTable {
  const table = new Map<string, Pronunciation>();
  for (const [code, characters] of Object.entries(file)) {
    const [, onset, vowels = 'a', tone] = /^([kshn]?)([aoeiuvEm]+)([1-5])$/.exec(code) ?? [];
    const sound = {
      onset: (onset || undefined) as Onset | undefined,
      vowels: [...vowels] as VowelCode[],
      tone: Number(tone ?? 1) as Tone,
    };
    for (const character of characters) table.set(character, sound);
  }
  return table;
}

const guessedOnsets: readonly (Onset | undefined)[] = ['k', 's', 'n', undefined, 's', 'h', 'k'];
const guessedVowels = ['a', 'au', 'i', 'uo', 'iEm', 'ai', 'u', 'em', 'ou', 'am', 'e'].map((v) => [...v] as VowelCode[]);
const mumble: Pronunciation = { vowels: ['e'], tone: 5 };

/** The sound of a character. What the table lacks gets a likely one, always the same; letters and digits are mumbled. */
export function pronounce(character: string, table?: VoiceTable): Pronunciation {
  const known = table?.get(character);
  if (known) return known;
  const code = character.codePointAt(0) ?? 0;
  if (code < 0x2e80) return mumble;
  return {
    onset: guessedOnsets[code % guessedOnsets.length],
    vowels: guessedVowels[code % guessedVowels.length] ?? mumble.vowels,
    tone: ((code % 4) + 1) as Tone,
  };
}

/** Small words that are always short and soft. Part of the rhythm, so it does not come from the table. */
export const isLight = (character: string): boolean => '的了着吗呢吧啊呀嘛么们啦'.includes(character);
