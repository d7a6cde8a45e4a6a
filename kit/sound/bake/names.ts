/** Reads the short way of writing sounds: `cat@1.3`, `slap+scream`, `tune:folk+drizzle`, `knock, creak`, `none`. */
import type { SoundClass, SoundEntry, SoundPart } from '../../../src/engine/art.ts';

/** Looks a common sound up by its plain name. */
export type Lookup = (name: string) => SoundEntry | undefined;

/** The entry of common sounds joined by their names. Throws for what does not exist or cannot be joined. */
export function joinSounds(text: string, common: Lookup): SoundEntry {
  if (text === 'none') return { class: 'fx', parts: [], seconds: 0 };
  const groups = text.split(',').map((group) => group.split('+').map((word) => readWord(word.trim(), common)));
  const members = groups.flat();
  const [only] = members;
  if (only && members.length === 1) return only;
  const [first, ...others] = members;
  if (first?.loop && groups.length === 1 && others.every(({ loop }) => loop))
    return { ...first, parts: [...first.parts, ...others.flatMap(under)] };
  if (members.some(({ loop }) => loop))
    throw new Error(`'${text}' joins an endless sound: play that one beside the others`);
  const parts: SoundPart[] = [];
  let seconds = 0;
  for (const group of groups) {
    const start = seconds;
    for (const member of group) {
      parts.push(...member.parts.map((part) => (start ? { ...part, at: start } : part)));
      seconds = Math.max(seconds, start + member.seconds);
    }
  }
  return { class: classOf(members), parts, seconds };
}

/** Loudness of an endless sound under another one. */
const softly = 0.5;

const under = ({ parts, loop }: SoundEntry): SoundPart[] => parts.map((part) => ({ ...part, volume: softly, loop }));

function readWord(word: string, common: Lookup): SoundEntry {
  const [name = '', speed] = word.split('@');
  const entry = common(name);
  if (!entry) throw new Error(`there is no common sound '${name}'`);
  if (speed === undefined) return entry;
  const rate = Number(speed);
  if (!(rate > 0)) throw new Error(`'${word}' has no speed`);
  return { ...entry, parts: entry.parts.map((part) => ({ ...part, rate })), seconds: entry.seconds / rate };
}

/** The most important of them sets how the whole is mixed. */
function classOf(members: readonly SoundEntry[]): SoundClass {
  const classes = members.map((member) => member.class);
  if (classes.includes('win')) return 'win';
  return classes.every((name) => name === 'ui') ? 'ui' : 'fx';
}
