/** All texts of a strip from its pieces. */
import type { LevelTexts, SpeakerName } from '../contract.ts';
import { isVoice } from '../level/people.ts';
import { type Sits, sitterName, sittersLast } from './Sitters.ts';

/**
 * Id, name, who speaks when the piece is placed, the words, and the tip. A kind of voice stands for the piece itself,
 * nothing for somebody of the house.
 */
export type StripPiece = readonly [id: string | number, name: string, who: SpeakerName | '', says: string, tip: string];

export interface StripWords extends Pick<LevelTexts, 'title' | 'task' | 'lines'> {
  pieces: readonly StripPiece[];
  /** Who sits in a wrong place at the start, as in the options: their tips come last. */
  sits?: Sits;
  /** By piece, what they say to a tap as long as they sit there. */
  excuses?: Readonly<Record<string, string>>;
  /** Names of pieces that are there from the start. */
  names?: Readonly<Record<string, string>>;
  /** Tips for whole places, 'place3', in place of those of the pieces. */
  places?: readonly (readonly [place: string | number, tip: string])[];
  /** Comes before the names of all pieces in their order; or the whole answer. */
  answer: string;
  won: readonly [SpeakerName, string];
  lost?: readonly [SpeakerName, string];
}

export function stripTexts({
  title,
  task,
  pieces,
  places,
  sits,
  excuses = {},
  names,
  answer,
  won,
  lost,
  lines,
}: StripWords): LevelTexts {
  const speaker = (name: string, who: SpeakerName | ''): SpeakerName =>
    who === '' ? (name as SpeakerName) : isVoice(who) ? `${name}:${who}` : who;
  return {
    title,
    task,
    tips: places
      ? places.map(([place, tips]) => ({ id: `place${place}`, tips }))
      : sittersLast(pieces, sits, ([id]) => id).map(([id, , , , tips]) => ({ id: String(id), tips })),
    answer: answer.endsWith('：') ? answer + pieces.map(([, name]) => name).join('、') : answer,
    names: { ...names, ...Object.fromEntries(pieces.map(([id, name]) => [id, name] as const)) },
    lines: {
      ...Object.fromEntries(
        pieces.flatMap(([id, name, who, says]) => (says ? [[id, [speaker(name, who), says]] as const] : [])),
      ),
      ...Object.fromEntries(
        pieces.flatMap(([id, name, who]) => {
          const excuse = excuses[id];
          return excuse ? [[sitterName(id), [speaker(name, who), excuse]] as const] : [];
        }),
      ),
      won,
      ...(lost && { lost }),
      ...lines,
    },
  };
}
