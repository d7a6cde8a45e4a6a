/** An anger that is talked down: every right thing takes a piece off the bar, a wrong one ends the peace. */

import { Reach } from '../../../common/hands/Reach.ts';
import type { Rule } from '../../../common/hands/Rules.ts';
import { SceneLevel } from '../../../common/level/SceneLevel.ts';
import { call, type Step, say, wear } from '../../../common/story/index.ts';
import { Label } from '../../../engine/parts/Label.ts';

export interface AngerOptions {
  /** Their finds are moves: up to `total` they are right, beyond it they are wrong. */
  rules: readonly Rule[];
  total: number;
  /** What she denies, as the line '5d' of the move 5, each until it is done. */
  denies: readonly string[];
  /** What else changes with the first right move, the second one … */
  each: readonly (readonly Step[])[];
  /** Steps before the last words. */
  closing: readonly Step[];
}

/** Looks of her head, from the first move to the last. */
const CALMER = 3;

/** The air conditioner shows a degree less. */
export const colder: Step = call((level) => {
  const text = level.find('degree')?.getBelow(Label);
  if (text) text.text = `${Number.parseInt(text.text, 10) - 1}°`;
});

export class AngerLevel extends SceneLevel {
  options!: AngerOptions;
  private left = 0;
  private readonly done = new Set<string>();

  override onLevelReady(): void {
    this.left = this.options.total;
    this.useWordTips();
    new Reach(this, {
      rows: this.options.rules,
      onRow: (_, { runs = [], find }) => {
        this.playClickSound();
        const free = this.phase.hold();
        this.run(runs, () => {
          if (find) this.talk(find, free);
          else free();
        });
      },
    }).open();
    this.begin([say('start'), call(() => this.deny())]);
  }

  /** She does not say what she wants; she says what she doesn't. */
  private deny(): void {
    const next = this.options.denies.find((move) => !this.done.has(move));
    const [, words = ''] = this.texts?.lines?.[`${next}d`] ?? [];
    const bubble = this.find('denial');
    const text = bubble?.getBelow(Label);
    if (!bubble || !text) return;
    bubble.active = words !== '';
    text.text = words;
  }

  /** He says what he does, she says what she thinks of it. */
  private talk(move: string, free: () => void): void {
    const isRight = Number(move) <= this.options.total;
    if (isRight) this.tipHelper?.delete(move);
    if (isRight && this.left === 1) this.foresee();
    const his = `${move}m`;
    this.run([...(this.texts?.lines?.[his] ? [say(his)] : []), say(move)], () => {
      if (isRight) this.done.add(move);
      if (isRight) this.cool(free);
      else this.ending.lose({ before: 1 });
    });
  }

  private cool(free: () => void): void {
    const { total } = this.options;
    this.left--;
    this.deny();
    const share = this.left / total;
    this.find('node_pb/fill')
      ?.tween()
      .to(0.4, { scaleX: Math.max(share, 0.001) })
      .start();
    const mood = Math.floor((1 - share) * CALMER);
    this.run([wear('girl', 'head', mood), ...(this.options.each[total - this.left - 1] ?? [])]);
    const smoke = this.find('smoke');
    if (smoke) smoke.opacity = 255 * share;
    if (this.left > 0) free();
    else this.conclude('won', { closing: this.options.closing });
  }
}
