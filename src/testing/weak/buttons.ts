/** Duels that are won without reading: by the shortest reply, the longest, the politest, the one that says "you". */
import type { ReplyDuelLevel } from '../../common/word/ReplyDuelLevel.ts';
import { Tally } from '../../common/word/Tally.ts';
import { seeded, shuffle } from '../../engine/core/random.ts';
import type { Weakness } from './weakness.ts';

/** How often each way is tried; replies lie in another order each time. */
const DEALS = 100;
/** Share of wins from which the look of a reply counts for more than its words. */
const OFTEN = 0.5;
const POLITE = /[您请谢]|麻烦|辛苦|对不起|抱歉|不好意思|劳驾|慢走/g;

/** The reply with the most of this is taken; of equal ones the first that was dealt. */
const WAYS: Readonly<Record<string, (reply: string) => number>> = {
  'the shortest reply': (reply) => -[...reply].length,
  'the longest reply': (reply) => [...reply].length,
  'the politest reply': (reply) => reply.match(POLITE)?.length ?? 0,
  'the reply with 你': (reply) => Number(reply.includes('你')),
};

export function readableButtons({ texts, options, totalNum }: ReplyDuelLevel): Weakness[] {
  const { buttons = {} } = texts ?? {};
  const { acts = {}, score = { kind: 'tug' } } = options;
  const rounds = Array.from({ length: totalNum }, (_, i) => ({
    isActed: i + 1 in acts,
    replies: Object.entries(buttons).flatMap(([key, text]) =>
      key.slice(0, -1) === String(i + 1) ? { text, isRight: key.endsWith('a') } : [],
    ),
  }));
  const chance = seeded(1);
  const found = Object.entries(WAYS).map(([name, worth]) => {
    let [wins, rights] = [0, 0];
    for (let deal = 0; deal < DEALS; deal++) {
      const tally = new Tally(score, totalNum, () => undefined);
      for (const { isActed, replies } of rounds) {
        const dealt = shuffle([...replies], chance);
        const best = Math.max(...dealt.map(({ text }) => worth(text)));
        if (!tally.isSpent) tally.count(!isActed && dealt.find(({ text }) => worth(text) === best)?.isRight === true);
      }
      if (tally.isWon) wins++;
      rights += tally.rights;
    }
    return { name, wins: wins / DEALS, rights: rights / DEALS };
  });
  const easiest = found.sort((a, b) => b.wins - a.wins || b.rights - a.rights)[0];
  if (!easiest || easiest.wins < OFTEN) return [];
  const { name, wins, rights } = easiest;
  const text = `${name} is right in ${Math.round(rights)} of ${totalNum} rounds, and wins ${Math.round(wins * 10)} of 10 times`;
  return [{ kind: 'buttons', size: rights / totalNum, text }];
}
