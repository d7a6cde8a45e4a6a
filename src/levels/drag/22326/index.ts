import { cutTo, hide, type PileOptions, type Step, writeNext } from '../../../common/drag/index.ts';

/** A stroke for each number, as far as he comes: thirty-seven. */
const FIVE = '正';
const tally = (count: number): string => {
  const full = Math.floor(count / 5);
  return `${FIVE.repeat(Math.min(full, 4))}\n${FIVE.repeat(Math.max(full - 4, 0))}${['', '一', '丅', '下', '止'][count % 5]}`;
};
const counts: Step = writeNext(
  'tally',
  Array.from({ length: 15 }, (_, i) => tally(Math.round(((i + 1) * 37) / 15))),
);

/** A colour leaves two places open, and what somebody does for a living decides; under a bench one is only hidden when somebody sits on it. The yellow sheet has a hole, but somebody else wears yellow: the seeker. He falls asleep at thirty-seven, and the umbrella tiptoes over to him. */
export default {
  again: true,
  needs: { 4: [5] },
  runs: {
    ...Object.fromEntries(Array.from({ length: 15 }, (_, i) => [i + 1, [counts]])),
    12: [counts, hide('parasol')],
  },
  closing: [cutTo('nap')],
} satisfies PileOptions;
