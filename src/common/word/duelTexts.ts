/** All texts of a war of words from its rounds: buttons, lines, tips and the answer. */
import type { LevelTexts, Song, SpeakerName } from '../contract.ts';

/**
 * What is asked, then the right reply and the others: what stands on the button, after a bar what is said, and after
 * another one what the asker has to say to that.
 * A question of somebody else comes with its speaker.
 */
export type Round = readonly [ask: string | readonly [SpeakerName, string], ...replies: string[]];

export interface DuelWords extends Pick<LevelTexts, 'title' | 'task' | 'lines'> {
  asker: SpeakerName;
  /** One for all rounds, or one for each. */
  answerer: SpeakerName | readonly SpeakerName[];
  rounds: readonly Round[];
  /** Questions, or replies, that are sung. */
  sung?: { asks?: Song; replies?: Song };
  /** Where to look, round by round: the tips begin with it. */
  where?: readonly string[];
  /** Tips of rounds that no reply answers. */
  hints?: Readonly<Record<number, string>>;
  /** The right replies, shortened, when left out. */
  answer?: string;
  won: readonly [SpeakerName, string];
  lost: readonly [SpeakerName, string];
}

const LETTERS = 'abcdefgh';

export function duelTexts({
  title,
  task,
  asker,
  answerer,
  rounds,
  sung: { asks, replies: answers } = {},
  where = [],
  hints = {},
  answer,
  won,
  lost,
  lines,
}: DuelWords): LevelTexts {
  const replies = rounds.flatMap(([ask, ...all], i) =>
    all.map((reply, k) => {
      const [button = '', says = '', back = ''] = reply.split('|');
      const who = typeof answerer === 'string' ? answerer : (answerer[i] ?? asker);
      const whose = typeof ask === 'string' ? asker : ask[0];
      return { key: `${i + 1}${LETTERS[k]}`, button, who, says: says || button, whose, back, isRight: k === 0 };
    }),
  );
  const songs = {
    ...(asks && Object.fromEntries(rounds.map((_, i) => [i + 1, asks]))),
    ...(answers && Object.fromEntries(replies.map(({ key }) => [key, answers]))),
  };
  const right = replies.filter(({ isRight }) => isRight).map(({ button }) => button);
  return {
    title,
    task,
    tips: right.map((button, i) => ({
      id: String(i + 1),
      tips: hints[i + 1] ?? `${where[i] ? `${where[i]}，` : ''}选“${button}”`,
    })),
    answer: answer ?? `依次选：${right.map(begin).join('；')}`,
    buttons: Object.fromEntries(replies.map(({ key, button }) => [key, button])),
    lines: {
      ...Object.fromEntries(
        rounds.map(([ask], i) => [i + 1, typeof ask === 'string' ? ([asker, ask] as const) : ask] as const),
      ),
      ...Object.fromEntries(replies.map(({ key, who, says }) => [key, [who, says] as const])),
      ...Object.fromEntries(replies.flatMap(({ key, whose, back }) => (back ? [[`${key}2`, [whose, back]]] : []))),
      won,
      lost,
      ...lines,
    },
    songs,
  };
}

/** As much of a reply as tells it from the others. */
function begin(button: string): string {
  const [first = button] = button.split(/[，？！]/);
  return (first.length > 2 ? first : button).slice(0, 8);
}
