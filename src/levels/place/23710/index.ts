import {
  cutTo,
  effect,
  hide,
  moveBy,
  type PagedOptions,
  PagedPlaceListLevel,
  type Rule,
  say,
  show,
} from '../../../common/place/index.ts';
import type { SpeechOptions } from '../../../common/telling/Speech.ts';

/** What each page lacks, in the order in which it is asked for. */
const PARTS: readonly (readonly number[])[] = [
  [44, 60, 50, 51],
  [43, 45, 46],
  [47, 48, 49],
  [53, 54, 52],
  [56, 58, 61],
  [55, 57, 59],
];

const options: PagedOptions = {
  exact: true,
  // Hands are free once she has changed, and nobody knits what they cannot see.
  needs: { 60: ['44'], 57: ['55'] },
  // She has everything, and he still has his flower in the pocket.
  does: {
    '56+58+61': [say('rose')],
    '57+59': [hide('page5/person', 0), show('seated', 0), say('sew')],
  },
  rules: [
    ...([{ do: 'pull', way: 30 }, { do: 'tap' }] as const).map(
      (gesture): Rule => ({
        on: 'flowerNode',
        ...gesture,
        needs: ['56', '58', '61'],
        unless: ['13'],
        done: '13',
        runs: [moveBy('flowerNode', { x: -26, y: 40 }, 0.3)],
      }),
    ),
    // On all other pages it stays where it sits.
    ...[1, 2, 3, 4, 5].map(
      (year): Rule => ({
        on: `bear${year}`,
        do: 'drop',
        again: true,
        runs: [say(`bear${year}`, `page${year - 1}/dialog`)],
      }),
    ),
    // Everybody wants to put it in at once.
    { on: 'button', do: 'drop', onto: 'bear', again: true, runs: [say('sew')] },
    { on: 'button', again: true, runs: [say('sew')] },
    // To her who holds it, or to him who sews.
    ...['lap', 'dad6'].map(
      (onto): Rule => ({
        on: 'bear',
        do: 'drop',
        onto,
        needs: ['57', '59'],
        uses: true,
        done: '6',
        runs: [hide('bear', 0.2)],
      }),
    ),
  ],
  closing: [cutTo('sewn'), effect('magic')],
};

/** For sixty years he means to do it tomorrow; then he does it. */
export default class Level23710 extends PagedPlaceListLevel {
  override options = options;

  override get refusals(): string[] {
    return [...super.refusals, ...this.linesLike(/^lacks/)];
  }

  /** Who has got something names only what is still missing. */
  override say(line: string, bubble?: string, more?: SpeechOptions): number {
    const [, page] = /^not@page(\d)$/.exec(line) ?? [];
    const parts = PARTS[Number(page)] ?? [];
    const missing = parts.filter((id) => !this.dict[`page${page}`]?.find(`img_${id}`)?.active);
    const [next] = missing;
    return super.say(next && missing.length < parts.length ? `lacks${next}` : line, bubble, more);
  }
}
