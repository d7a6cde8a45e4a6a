/** The voices of the game, and how each person's differs from the others of the kind. */
import type { Speaker } from './speaker.ts';

const speakers = {
  man: { f0: 125, scale: 1, syllable: 0.15, range: 5, breath: 0.1, growl: 0 },
  youngMan: { f0: 145, scale: 1.04, syllable: 0.14, range: 6, breath: 0.1, growl: 0 },
  woman: { f0: 225, scale: 1.17, syllable: 0.14, range: 6, breath: 0.14, growl: 0 },
  girl: { f0: 310, scale: 1.32, syllable: 0.13, range: 7, breath: 0.12, growl: 0 },
  boy: { f0: 280, scale: 1.28, syllable: 0.13, range: 7, breath: 0.12, growl: 0 },
  grandpa: { f0: 112, scale: 0.97, syllable: 0.185, range: 5, breath: 0.25, growl: 0.35, tremble: 0.4 },
  grandma: { f0: 200, scale: 1.12, syllable: 0.18, range: 6, breath: 0.25, growl: 0.2, tremble: 0.4 },
  boss: { f0: 92, scale: 0.9, syllable: 0.165, range: 4, breath: 0.08, growl: 0.3 },
  baby: { f0: 390, scale: 1.5, syllable: 0.18, range: 8, breath: 0.12, growl: 0 },
  ghost: { f0: 170, scale: 1.1, syllable: 0.26, range: 3, breath: 0.9, growl: 0, tremble: 0.4 },
  robot: { f0: 150, scale: 1, syllable: 0.14, range: 0, breath: 0, growl: 0 },
  cat: { f0: 470, scale: 1.55, syllable: 0.34, range: 5, breath: 0, growl: 0 },
} satisfies Record<string, Speaker>;

export type SpeakerKind = keyof typeof speakers;

/** The voice of a person: up to two semitones beside the kind's, always the same for the same name. Unknown kinds speak like a man. */
export function speakerOf(kind: SpeakerKind, name: string = kind): Speaker {
  const speaker: Speaker = Object.hasOwn(speakers, kind) ? speakers[kind] : speakers.man;
  const semitones = name === kind ? 0 : shiftOf(name);
  return { ...speaker, f0: speaker.f0 * 2 ** (semitones / 12) };
}

/** -2 to 2 in steps of a half, from the letters of a name. With this factor all who share a kind of voice in the house differ. */
function shiftOf(name: string): number {
  let hash = 0;
  for (const letter of name) hash = (Math.imul(hash, 825) + (letter.codePointAt(0) ?? 0)) >>> 0;
  return (hash % 9) / 2 - 2;
}
