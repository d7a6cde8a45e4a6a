import { change, cutTo, effect, type Step, say, type TokenOptions } from '../../../common/drag/index.ts';
import { Label } from '../../../engine/parts/Label.ts';

/** One more for the past, or for the future. */
const scores = (side: 'Old' | 'New'): Step =>
  change(`score${side}`, (node) => {
    const label = node.get(Label);
    if (label) label.text = String(Number(label.text) + 1);
  });

export default {
  wants: { 1: 'old', 2: 'old', 3: 'old', 4: 'old', 5: 'old', 6: 'new', 7: 'new', 8: 'new', 9: 'new', 10: 'new' },
  /** Each side needs the other: water comes from the past, power from the future. */
  needs: { 2: [1], 3: [10], 4: [1], 5: [4], 6: [10], 7: [10], 9: [2] },
  closing: [cutTo('end'), effect('splash'), say('fly')],
  runs: {
    1: [scores('Old'), effect('splash')],
    2: [scores('Old'), effect('splash')],
    3: [scores('Old'), effect('crowd')],
    4: [scores('Old'), effect('breeze')],
    5: [scores('Old'), effect('eat')],
    6: [scores('New'), effect('horn')],
    7: [scores('New'), effect('engine')],
    8: [scores('New'), effect('magic')],
    9: [scores('New'), effect('jasmine')],
    10: [scores('New'), effect('wind')],
  },
} satisfies TokenOptions;
