import {
  change,
  cutTo,
  effect,
  hide,
  remark,
  type Step,
  say,
  show,
  type TokenOptions,
  TokenSwapLevel,
} from '../../../common/drag/index.ts';
import { Label } from '../../../engine/parts/Label.ts';

/** One more for the past, or for the future. */
const scores = (side: 'Old' | 'New'): Step =>
  change(`score${side}`, (node) => {
    const label = node.get(Label);
    if (label) label.text = String(Number(label.text) + 1);
  });

const ALL = Array.from({ length: 10 }, (_, i) => `area_${i + 1}`);
const swapped = { needs: ALL, done: 'swap', runs: [effect('tada')] } as const;
const options = {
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
  // A draw: now each of them has to try the other one's clock.
  rules: [
    { on: 'his', do: 'drop', onto: 'girl', ...swapped },
    { on: 'hers', do: 'drop', onto: 'ye', ...swapped },
  ],
} satisfies TokenOptions;

/** They take the clocks back, each their own. */
const DRAW = [hide(['gold', 'purse'], 0.2), show(['his', 'hers'], 0.2), remark('draw')];
/** Seconds in which the last change can be read. */
const READ = 2.6;

/** When it stands five to five, somebody has to say so. */
export default class Level24345 extends TokenSwapLevel {
  override options: TokenOptions = options;

  protected override change(thing: number, look: string): void {
    super.change(thing, look);
    if (this.changed.size === ALL.length) this.node.after(READ, () => this.run(DRAW));
  }
}
