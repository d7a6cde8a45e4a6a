/** Counts right and wrong replies, shows who is ahead, and knows who has won. */
import { Label } from '../../engine/parts/Label.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { hop } from '../telling/Cue.ts';

/** What decides a war of words. */
export type Score =
  /** Two bars; whoever loses a round loses a notch. A tie is lost. */
  | {
      kind: 'tug';
      right?: string;
      wrong?: string;
      /** The last round alone decides. */
      last?: boolean;
      /** Hearts are counted on both bars, from 100 down, in labels of these names. */
      counts?: readonly [left: string, right: string];
    }
  /** Every reply has to be right, and only the end tells. */
  | { kind: 'all' }
  /** One bar that has to be full in the end. */
  | { kind: 'fill'; need: number; caption: string }
  /** So many wrong replies lose at once. */
  | {
      kind: 'hearts';
      hearts: number /** The last reply has to be right: until it is, it is asked again. */;
      endsWell?: boolean;
    };

/** Right replies that fill the bar, and what it measures. */
export const fill = (need: number, caption: string): Score => ({ kind: 'fill', need, caption });
export const hearts = (count: number, endsWell = false): Score => ({ kind: 'hearts', hearts: count, endsWell });
/** The opponent stands on the right: right replies take from the right bar. */
export const MIRRORED = { kind: 'tug', right: 'progress2', wrong: 'progress1' } as const satisfies Score;

/** Way of a bar that was taken notch by notch, and of one that fills. */
export const BAR = 246;
export const FILL = 510;

export class Tally {
  rights = 0;
  wrongs = 0;
  private wasRight = false;

  constructor(
    readonly score: Score,
    /** Rounds. */
    private readonly total: number,
    private readonly find: (name: string) => Node | undefined,
  ) {}

  count(isRight: boolean): void {
    this.wasRight = isRight;
    if (isRight) this.rights++;
    else this.wrongs++;
  }

  show(): void {
    const { score, rights, wrongs, total } = this;
    if (score.kind === 'tug') {
      this.slide(score.right ?? 'progress1', (rights / total) * -BAR);
      this.slide(score.wrong ?? 'progress2', (wrongs / total) * -BAR);
      score.counts?.forEach((name, i) => {
        const lost = (score.right ?? 'progress1') === `progress${i + 1}` ? rights : wrongs;
        const label = this.find(name)?.get(Label);
        if (label) label.text = String(Math.round(100 * (1 - lost / total)));
      });
    } else if (score.kind === 'all') return;
    else if (score.kind === 'fill') this.slide('progress1', (Math.max(score.need - rights, 0) / score.need) * -FILL);
    else
      this.find('hp')?.children.forEach((heart, i) => {
        const isKept = i < score.hearts - wrongs;
        const [kept, lost] = heart.children;
        if (kept) kept.active = isKept;
        if (lost) lost.active = !isKept;
      });
  }

  /** Nothing can be won any more. */
  get isSpent(): boolean {
    return this.score.kind === 'hearts' && this.wrongs >= this.score.hearts;
  }

  get isWon(): boolean {
    const { score, rights, wrongs } = this;
    if (score.kind === 'fill') return rights >= score.need;
    if (score.kind === 'all') return wrongs === 0;
    if (score.kind === 'hearts') return !this.isSpent;
    return score.last ? this.wasRight : rights > wrongs;
  }

  private slide(bar: string, x: number): void {
    const moved = this.find(bar);
    const face = this.find(`${bar}Head`);
    if (face && moved && Math.abs(moved.x - x) > 1) hop(face, 1.3);
    moved?.tween().to(0.3, { x }, { ease: 'quadOut' }).start();
  }
}
