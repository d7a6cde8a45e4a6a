/** The voices of the game, and how each person's differs from the others of the kind. */
import type { Speaker } from './speaker.ts';

export const speakers = {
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

/**
 * Each kind of voice comes in nine tempers: three pitches, three lengths of throat. Any two of them can be told apart.
 * The fifth is the kind's own.
 */
const tempers = voicesWith([-6, 0, 6], [-1.75, 0, 1.75]);
const plain = 4;
/** Where more than nine of a kind meet, some are higher, deeper, smaller or larger than that. */
const rare = voicesWith([-12, -6, 0, 6, 12], [-3.5, -1.75, 0, 1.75, 3.5, -5.25, 5.25]).filter(
  ({ throat, semitones }) => Math.abs(throat) > 6 || Math.abs(semitones) > 2,
);

interface Temper {
  throat: number;
  semitones: number;
}

/** The voice of a person: a temper and a pace of their own, always the same for the same name. Unknown kinds speak like a man. */
export const speakerOf = (kind: SpeakerKind, name: string = kind): Speaker =>
  withTemper(kind, name, tempers[temperOf(kind, name)]);

/** The voices of people who meet: who would sound like one named before takes the next temper that does not. */
export function speakersOf(people: readonly (readonly [kind: SpeakerKind, name: string])[]): Speaker[] {
  const voices: Speaker[] = [];
  for (const [kind, name] of people) {
    const usual = temperOf(kind, name);
    const choice = [...tempers.slice(usual), ...tempers.slice(0, usual), ...rare];
    const own = choice
      .map((temper) => withTemper(kind, name, temper))
      .find((voice) => voices.every((other) => differ(voice, other)));
    voices.push(own ?? speakerOf(kind, name));
  }
  return voices;
}

/** Two voices are told apart by one and a half semitones, by a throat that is six hundredths longer, or by a ghost's breath. */
export const differ = (one: Speaker, other: Speaker): boolean =>
  Math.abs(12 * Math.log2(one.f0 / other.f0)) >= 1.5 ||
  Math.abs(one.scale / other.scale - 1) >= 0.055 ||
  Math.abs(one.breath - other.breath) >= 0.3;

function voicesWith(throats: readonly number[], pitches: readonly number[]): Temper[] {
  return throats.flatMap((throat) => pitches.map((semitones) => ({ throat, semitones })));
}

function withTemper(kind: SpeakerKind, name: string, temper: Temper | undefined): Speaker {
  const speaker: Speaker = Object.hasOwn(speakers, kind) ? speakers[kind] : speakers.man;
  const { throat, semitones } = temper ?? { throat: 0, semitones: 0 };
  const pace = name === kind ? 0 : ((numberOf(name) >>> 8) % 5) * 0.05 - 0.1;
  return {
    ...speaker,
    f0: speaker.f0 * 2 ** (semitones / 12),
    scale: speaker.scale * (1 + throat / 100),
    syllable: speaker.syllable * (1 + pace),
  };
}

const temperOf = (kind: SpeakerKind, name: string): number => (name === kind ? plain : numberOf(name) % tempers.length);

/** A number from the letters of a name. With this factor all who share a kind of voice in the house differ. */
function numberOf(name: string): number {
  let number = 0;
  for (const letter of name) number = (Math.imul(number, 996) + (letter.codePointAt(0) ?? 0)) >>> 0;
  return number;
}
