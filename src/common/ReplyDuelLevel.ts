/** Reply duels: shuffled replies, and two bars in a tug of war. More right replies than wrong ones win. */
import type { ComponentClass } from '../engine/scene/Component.ts';
import type { Step } from './Cue.ts';
import type { LevelTexts } from './contract.ts';
import { type Speakers, type Turn, TurnLevel } from './TurnLevel.ts';

/** Way of a bar that was taken notch by notch. */
const BAR = 246;

export interface ReplyDuelOptions {
  asker: Speakers;
  answerer: Speakers;
  /** Bars that right and wrong replies move. */
  rightBar?: string;
  wrongBar?: string;
  /** What a reply does to those who hear it. */
  right: readonly Step[];
  wrong: readonly Step[];
  won: readonly Step[];
  lost: readonly Step[];
}

/** Lines '3' (asked), '3a' (the right reply), '3b', '3c'; button texts under the same names. */
export function turnsOf({ lines = {}, buttons = {} }: LevelTexts): Turn[] {
  const turns: Turn[] = [];
  const said = (voice: string) => ({ voice, text: lines[voice]?.[1] ?? '' });
  for (let step = 1; lines[step]; step++) {
    const replies = ['a', 'b', 'c'].map((letter) => {
      const key = `${step}${letter}`;
      return { label: buttons[key] ?? '', says: said(key), right: letter === 'a' };
    });
    turns.push({ asks: said(String(step)), replies });
  }
  return turns;
}

export abstract class ReplyDuelLevel extends TurnLevel {
  abstract readonly options: ReplyDuelOptions;
  protected override readonly choices = 'chooseLayer';
  protected override readonly shuffles = true;
  private readonly taken = { right: 0, wrong: 0 };
  private all: readonly Turn[] | undefined;

  protected get asker(): Speakers {
    return this.options.asker;
  }
  protected get answerer(): Speakers {
    return this.options.answerer;
  }

  protected turns(): readonly Turn[] {
    this.all ??= this.texts ? turnsOf(this.texts) : [];
    return this.all;
  }

  protected react(right: boolean, next: () => void): void {
    const { rightBar = 'progress1', wrongBar = 'progress2' } = this.options;
    this.run(right ? this.options.right : this.options.wrong, () => {
      const notches = right ? ++this.taken.right : ++this.taken.wrong;
      const bar = this.dict[right ? rightBar : wrongBar];
      bar
        ?.tween()
        .to(0.3, { x: (-notches / this.turns().length) * BAR }, { ease: 'quadOut' })
        .start();
      this.node.after(0.8, next);
    });
  }

  protected decide(): void {
    if (this.taken.right > this.taken.wrong) {
      this.run(this.options.won);
      this.ending.win({ before: 1 + this.secondsOf('won') });
      this.say('won', this.asker.bubble);
    } else {
      this.run(this.options.lost);
      this.ending.lose({ before: 1 + this.secondsOf('lost') });
      this.say('lost', this.asker.bubble);
    }
  }
}

export function replyDuel(options: ReplyDuelOptions): ComponentClass<ReplyDuelLevel> {
  return class extends ReplyDuelLevel {
    override readonly options = options;
  };
}
