/** Reply duels: shuffled replies, and two bars in a tug of war. More right replies than wrong ones win. */
import type { Node } from '../../engine/scene/Node.ts';
import { game } from '../../framework/services.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import type { Step } from '../telling/Cue.ts';
import { type Speakers, type Spoken, type Turn, TurnLevel } from './TurnLevel.ts';

/** Way of a bar that was taken notch by notch. */
const BAR = 246;

export interface ReplyDuelOptions {
  /** Who asks and who answers, by their figures. */
  asker: string | Speakers;
  answerer: string | Speakers;
  /** Bars that right and wrong replies move. */
  rightBar?: string;
  wrongBar?: string;
  /** What a reply does to those who hear it. */
  right: readonly Step[];
  wrong: readonly Step[];
  won: readonly Step[];
  lost: readonly Step[];
  /** The level's tips are the right replies, one for each step; without it the shell shows the tip of the theme table. */
  tips?: boolean;
}

export class ReplyDuelLevel extends TurnLevel {
  options!: ReplyDuelOptions;
  protected override readonly choices = 'chooseLayer';
  /** Characters that are read in a second. */
  talkSpeed = 10 / 1.5;
  /** Marks the right reply, for whoever tries the level out. */
  isTest = false;
  private choosePosList: { x: number; y: number }[] = [];
  private all: readonly Turn[] | undefined;

  protected get asker(): Speakers {
    return speakersOf(this.options.asker);
  }
  protected get answerer(): Speakers {
    return speakersOf(this.options.answerer);
  }

  override onLevelLoad(): void {
    super.onLevelLoad();
    if (this.dict.game) this.dict.game.opacity = 0;
    for (const bar of Object.values(this.bars)) if (bar) bar.data.stepsLeft = this.totalNum;
    this.choosePosList = this.buttons.map(({ x, y }) => ({ x, y }));
    const [right] = this.buttons;
    if (this.isTest && right) right.tint = 0xff0000;
  }

  override onLevelReady(): void {
    if (this.options.tips) this.useWordTips();
    if (this.dict.game) this.dict.game.opacity = 255;
    super.onLevelReady();
  }

  /** Lines '3' (asked), '3a' (the right reply), '3b', '3c'; button texts under the same names. */
  protected turns(): readonly Turn[] {
    if (this.all) return this.all;
    const { lines = {}, buttons = {} } = this.texts ?? {};
    const said = (voice: string): Spoken => {
      const text = lines[voice]?.[1] ?? '';
      return { voice, text, hold: this.getTalkTime(text) };
    };
    const turns: Turn[] = [];
    for (let step = 1; lines[step]; step++) {
      const replies = ['a', 'b', 'c'].map((letter) => {
        const key = `${step}${letter}`;
        return { key, label: buttons[key] ?? '', says: said(key), right: letter === 'a' };
      });
      turns.push({ asks: said(String(step)), replies });
    }
    this.all = turns;
    return turns;
  }

  /** Seconds that a line is held: by its length, whatever its voice takes. */
  getTalkTime(text: string): number {
    return Math.round((text.length / this.talkSpeed) * 100) / 100;
  }

  override updateTalk(delay = 0): void {
    if (!this.phase.isOver) this.updateChoosePos();
    super.updateTalk(delay);
  }

  /** Buttons keep their reply and change places. */
  private updateChoosePos(): void {
    LevelUtil.fisherYatesShuffle(this.choosePosList, game.host.random);
    this.choosePosList.forEach(({ x, y }, i) => {
      this.buttons[i]?.setPosition(x, y);
    });
  }

  protected react(right: boolean): void {
    const { options, bars } = this;
    this.run(right ? options.right : options.wrong, () => this.updateProgress(right ? bars.right : bars.wrong));
  }

  /** Moves a bar by a notch, then goes on or decides. */
  private updateProgress(bar: Node | undefined): void {
    if (bar) {
      const left = stepsLeft(bar) - 1;
      bar.data.stepsLeft = left;
      bar
        .tween()
        .to(0.3, { x: ((this.totalNum - left) / this.totalNum) * -BAR }, { ease: 'quadOut' })
        .start();
    }
    this.node.after(0.8, () => this.next());
  }

  protected checkWin(): void {
    const won = stepsLeft(this.bars.right) < stepsLeft(this.bars.wrong);
    this.run(won ? this.options.won : this.options.lost);
    if (won) this.suc(1);
    else this.fail(1);
  }

  private get bars(): { right: Node | undefined; wrong: Node | undefined } {
    const { rightBar = 'progress1', wrongBar = 'progress2' } = this.options;
    return { right: this.dict[rightBar], wrong: this.dict[wrongBar] };
  }
}

/** Figures bring their bubble, and move while they speak. */
const speakersOf = (who: string | Speakers): Speakers =>
  typeof who === 'string' ? { figure: who, bubble: `${who}_talk`, talks: 'talk', rests: 'animation' } : who;

/** Notches that a bar has not taken yet. */
const stepsLeft = (bar: Node | undefined): number => Number(bar?.data.stepsLeft);
