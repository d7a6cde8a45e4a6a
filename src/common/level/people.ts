/** Who may speak in a level, and with which voice. */
import type { Speaker } from '../../engine/audio/speaker.ts';
import { type SpeakerKind, speakerOf, speakers, speakersOf } from '../../engine/audio/speakers.ts';
import { type PersonName, VOICES } from '../../framework/constant/people.ts';

/** Who speaks: somebody of the house, a kind of voice, or a guest with a kind of voice: '王姨:woman'. */
export type SpeakerName = PersonName | SpeakerKind | `${string}:${SpeakerKind}`;

/** A kind of voice, and nobody's name. */
export const isVoice = (name: string): name is SpeakerKind => Object.hasOwn(speakers, name);

const isPerson = (name: string): name is PersonName => Object.hasOwn(VOICES, name);

/** What a speaker is called, without the kind of voice: under this name figures are found. */
export const nameOf = (speaker: string): string => speaker.split(':')[0] ?? speaker;

/** The voice of a speaker; each name has its own. */
export const voiceOf = (speaker: string): Speaker => speakerOf(...kindAndName(speaker));

/** The voices of all who speak in a level: guests keep clear of the people of the house, and of each other. */
export function voicesOf(speakers: readonly string[]): ReadonlyMap<string, Speaker> {
  const all = [...new Set(speakers)].sort((a, b) => Number(isPerson(b)) - Number(isPerson(a)));
  const voices = speakersOf(all.map(kindAndName));
  return new Map(all.map((speaker, i) => [speaker, voices[i] ?? voiceOf(speaker)]));
}

function kindAndName(speaker: string): [kind: SpeakerKind, name: string] {
  const [name = '', kind = isPerson(name) ? VOICES[name] : name] = speaker.split(':');
  return [kind as SpeakerKind, name];
}
