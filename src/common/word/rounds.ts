/** The words of a duel, round by round, as its texts need them. */
import type { LevelTexts, SpeakerName } from '../contract.ts';

/** What is asked, then button and spoken reply of each answer, the right one first. */
export type Round = readonly [asks: string, ...replies: (readonly [button: string, says: string])[]];

const LETTERS = 'abcdef';

/** Lines '3' (asked), '3a' (the right reply), '3b', '3c', and the buttons under the same names. */
export function rounds(
  asker: SpeakerName,
  answerer: SpeakerName,
  all: readonly Round[],
): Required<Pick<LevelTexts, 'buttons' | 'lines'>> {
  const replies = all.flatMap(([, ...some], i) =>
    some.map(([button, says], k) => ({ key: `${i + 1}${LETTERS[k]}`, button, says })),
  );
  return {
    buttons: Object.fromEntries(replies.map(({ key, button }) => [key, button])),
    lines: {
      ...Object.fromEntries(all.map(([asks], i) => [i + 1, [asker, asks] as const])),
      ...Object.fromEntries(replies.map(({ key, says }) => [key, [answerer, says] as const])),
    },
  };
}
