import { bump, effect, type FindOptions, hide, show, swap, wear, writeNext } from '../../../common/find/index.ts';

/** The cat keeps count of what the fish has been given, as one does on walls. */
const tally = writeNext('tally', ['一', '丁', '下', '止', '正', '正一', '正丁', '正下', '正止', '正正']);
const fed = (stage: number, who: string) => [show(who, 0.3), effect('bubbles'), wear('fish', 'whole', stage)];

/** One note stands behind the weed, one on the back of the castle. Whatever is read brings more to eat. */
export default {
  rules: [
    { on: '101', do: 'slide', along: 'up', way: 90, done: 'weed', runs: [effect('bubbles'), hide('101')] },
    { on: '105', needs: ['weed'], uses: true, bares: 5, runs: [effect('knock'), hide('105')] },
    { on: '108', nth: 1, runs: [effect('knock'), bump('108')] },
    { on: '108', nth: 2, uses: true, bares: 10, runs: [effect('bubbles'), swap('108', 'thing10'), bump('thing10')] },
  ],
  does: {
    ...Object.fromEntries(Array.from({ length: 10 }, (_, i) => [i + 1, [tally]])),
    '2+1': fed(1, 'chengNuo'),
    '2+1+6+3': fed(2, 'boss'),
    '1+2+3+4+5+6+7+8+9+10': fed(3, 'xuKe'),
  },
  // What is read on the glass is wiped off, so that nothing stands before the three faces.
  takes: [3, 6, 8],
} satisfies FindOptions;
