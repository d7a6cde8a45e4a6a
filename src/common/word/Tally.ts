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
      /** The last round alone decides: the loser's bar runs out with it. */
      last?: boolean;
      /** What the bars measure. */
      captions?: readonly [left: string, right: string];
      /** Hearts are counted on both bars, from 100 down, in labels of these names; in the end the loser's breaks. */
      counts?: readonly [left: string, right: string];
      /** No bars: labels of these names count the rounds that each side has won. */
      turns?: readonly [left: string, right: string];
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
/** Height of a heart that is counted. */
export const HEART = 64;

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
      const { right = 'progress1', wrong = 'progress2', counts = [], turns = [] } = score;
      const isOver = rights + wrongs === total;
      const isOut = (ofRight: boolean) => Boolean(score.last) && isOver && this.wasRight === ofRight;
      this.slide(right, isOut(true) ? -BAR : (rights / total) * -BAR, isOut(true) ? 0.5 : 0.3);
      this.slide(wrong, isOut(false) ? -BAR : (wrongs / total) * -BAR, isOut(false) ? 0.5 : 0.3);
      const [left, other] = right === 'progress1' ? [rights, wrongs] : [wrongs, rights];
      counts.forEach((name, i) => {
        const lost = i ? other : left;
        this.write(name, Math.round(100 * (1 - lost / total)));
        this.drain(name, 1 - lost / total);
        if (isOver && this.isWon === ((right === 'progress1') === (i === 0))) this.break(name);
      });
      turns.forEach((name, i) => {
        this.write(name, i ? left : other);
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

  private write(name: string, count: number): void {
    const label = this.find(name)?.get(Label);
    if (!label || label.text === String(count)) return;
    label.text = String(count);
    hop(label.node, 1.4);
  }

  /** So much of a heart is full. */
  private drain(name: string, share: number): void {
    const full = this.find(`${name}Full`);
    if (!full) return;
    const lack = (HEART * (1 - share)) / 2;
    full.height = HEART * share;
    full.y = -lack;
    for (const picture of full.children) picture.y = lack;
  }

  private break(name: string): void {
    const heart = this.find(`${name}Heart`);
    if (!heart) return;
    const halves = heart.children.filter(({ key }) => key === 'half');
    for (const part of heart.children) part.active = halves.includes(part);
    halves.forEach((half, i) => {
      const side = i ? 1 : -1;
      half
        .tween()
        .to(0.25, { x: side * 9, angle: side * -16 }, { ease: 'backOut' })
        .start();
    });
  }

  private slide(bar: string, x: number, seconds = 0.3): void {
    const moved = this.find(bar);
    const face = this.find(`${bar}Head`);
    if (face && moved && Math.abs(moved.x - x) > 1) hop(face, 1.3);
    moved?.tween().to(seconds, { x }, { ease: 'quadOut' }).start();
  }
}
