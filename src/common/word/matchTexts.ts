/** All texts of lines to be drawn, from their pairs. */
import type { LevelTexts, SpeakerName } from '../contract.ts';

export interface MatchWords extends Pick<LevelTexts, 'title' | 'task'> {
  /** Reads the questions aloud; without anybody they have sounds of their own. */
  reads?: SpeakerName;
  /** Question, its answer, and who says what once they are joined. */
  pairs: readonly (readonly [question: string, answer: string, who: SpeakerName, says: string])[];
  tip: string;
  /** Answers to wrong lines: '3+5' to the third question with the fifth answer, 'not5' to any other with it. */
  wrong?: LevelTexts['lines'];
  won: readonly [SpeakerName, string];
  lost: readonly [SpeakerName, string];
}

/** Questions are '1', '2' …, their answers '1b', '2b' … */
export function matchTexts({ title, task, reads, pairs, tip, wrong, won, lost }: MatchWords): LevelTexts {
  const numbered = pairs.map((pair, i) => [i + 1, ...pair] as const);
  return {
    title,
    task,
    tips: [{ id: '1', tips: tip }],
    answer: numbered.map(([, question, answer]) => `${question.slice(0, 4)}—${answer.slice(0, 4)}`).join('；'),
    buttons: Object.fromEntries(
      numbered.flatMap(([i, question, answer]) => [
        [String(i), question],
        [`${i}b`, answer],
      ]),
    ),
    lines: {
      ...(reads && Object.fromEntries(numbered.map(([i, question]) => [i, [reads, question] as const]))),
      ...Object.fromEntries(numbered.map(([i, , , who, says]) => [`${i}b`, [who, says] as const])),
      ...wrong,
      won,
      lost,
    },
  };
}

/** The names of so many questions, of their answers, and which belong together. */
export const numberedPairs = (count: number) => {
  const questions = Array.from({ length: count }, (_, i) => String(i + 1));
  return {
    questions,
    answers: questions.map((question) => `${question}b`),
    partner: (question: string) => `${question}b`,
    speaksWhenPicked: true,
    replays: true,
  };
};

/** What stands on the questions. */
export const questionsOf = ({ buttons = {} }: LevelTexts): string[] =>
  Object.keys(buttons)
    .filter((key) => !key.endsWith('b'))
    .map((key) => buttons[key] ?? '');
