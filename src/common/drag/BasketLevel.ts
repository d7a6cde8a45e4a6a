/** Somebody asks for one thing after the other, never by its name; each goes from the shelf into the basket. */
import type { Point } from '../../engine/core/geometry.ts';
import { Button } from '../../engine/parts/Button.ts';
import { Label } from '../../engine/parts/Label.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { type Gesture, Hands } from '../hands/Hands.ts';
import { hit } from '../hands/hit.ts';
import { innocentAt } from '../hands/innocent.ts';
import { LevelClock, showSecondsLeft } from '../level/LevelClock.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { popUp } from '../telling/accents.ts';
import { hop, type Step } from '../telling/Cue.ts';
import { Beside, type BesideOptions } from './Beside.ts';

export interface BasketOptions extends BesideOptions {
  /** Things in the order in which they are asked for; the line of that name asks. */
  asks: readonly (string | number)[];
  /** A wrong thing uses up its request, and the level can only be lost. Otherwise it goes back to the shelf. */
  strict?: boolean;
  /** Seconds of the level's own clock, which begins with the first touch of a thing. */
  AllTime?: number;
  /** What happens with the right thing, by its name. */
  runs?: Readonly<Record<string | number, readonly Step[]>>;
  closing?: readonly Step[];
}

/** Room in the basket. */
const WIDTH = 180;
/** Seconds of a thing's way back to the shelf. */
const BACK = 0.3;
/** Seconds before the next request, and between two tellings of the same. */
const NEXT = 0.7;
const AGAIN = 1;

export class BasketLevel extends SceneLevel {
  options!: BasketOptions;
  /** What looks as if it mattered: a line of its name says why it does not. */
  innocent: readonly string[] = [];
  protected override readonly tools = ['root', 'btn', 'tip', 'time'];
  /** What is asked for; nothing while no request is open. */
  currentName = '';
  /** Number of the request, from 0. */
  goodsIndex = 0;
  private isTold = false;
  private clock: LevelClock | undefined;
  private beside!: Beside;

  override onLevelReady(): void {
    const { bg, lan, root0, btn, time } = this.dict;
    for (const slot of root0?.children ?? []) for (const mark of slot.children) mark.active = false;
    for (const thing of lan?.children ?? []) thing.active = false;
    const hands = new Hands({
      phase: this.phase,
      onTake: () => this.startTime(),
      onGesture: (thing, gesture) => this.drop(thing, gesture),
    });
    for (const thing of bg?.children ?? []) hands.bind(thing, { drag: true, back: BACK });
    const button = btn?.get(Button);
    if (button) button.onClick = () => this.hearAgain();
    showSecondsLeft(time?.get(Label), this.options.AllTime ?? 0);
    this.beside = new Beside(this, () => this.checkWin());
    this.useWordTips();
    this.begin();
    this.node.after(NEXT, () => this.ask());
  }

  private startTime(): void {
    const { AllTime = 0 } = this.options;
    if (this.clock || !AllTime) return;
    const label = this.dict.time?.get(Label);
    this.clock = new LevelClock(this, AllTime, {
      onTick: (left) => showSecondsLeft(label, left),
      onEnd: () => this.conclude('lost'),
    });
    this.clock.start();
  }

  /** Opens the next request, or tells the open one again. */
  private ask(): void {
    this.currentName = String(this.options.asks[this.goodsIndex] ?? '');
    if (this.currentName && !this.phase.isOver) this.say(this.currentName, 'tip', { stays: true });
  }

  private hearAgain(): void {
    this.playClickSound();
    if (this.isTold) return;
    this.isTold = true;
    this.node.after(AGAIN, () => {
      this.isTold = false;
    });
    this.ask();
  }

  private drop(thing: Node, { kind }: Gesture): boolean {
    this.playClickSound();
    const { basket, lan_box } = this.dict;
    if (kind !== 'drop') {
      // Who only taps sees where it has to go.
      if (basket) hop(basket);
      return false;
    }
    const other = innocentAt(this, this.innocent, thing.toWorld());
    if (other) this.say(other);
    if (this.phase.isOver || !this.currentName || !lan_box || !hit.boxes(thing, lan_box, thing.toWorld())) return false;
    const isRight = thing.key === this.currentName;
    void this.playRemoteSound(isRight ? LevelConstant.AUDIO_URL.SUC : LevelConstant.AUDIO_URL.ERROR);
    const own = `not${thing.key}`;
    if (!isRight) this.say(this.texts?.lines?.[own] ? own : 'wrong');
    if (!isRight && !this.options.strict) return false;
    this.answer(thing, isRight);
    return true;
  }

  /** Right or wrong, the thing lies in the basket, beside what came before, and there is another one of it on the shelf. */
  private answer(thing: Node, isRight: boolean): void {
    const home = thing.data.home as Point;
    thing.setPosition(home.x, home.y);
    const inside = this.dict.lan?.child(`in${thing.key}`);
    if (inside && !inside.active) {
      const { length } = this.options.asks;
      const place = this.goodsIndex;
      inside.setPosition((place - (length - 1) / 2) * (WIDTH / length), 66 + (place % 2) * 18);
      inside.active = true;
    }
    this.tug();
    const mark = this.dict.root0?.children[this.goodsIndex]?.child(isRight ? 'tick' : 'cross');
    if (mark) {
      mark.active = true;
      popUp(mark);
    }
    this.tipHelper?.delete(this.currentName);
    if (isRight) {
      this.beside.note(thing.key);
      this.run(this.options.runs?.[thing.key] ?? []);
    }
    this.currentName = '';
    this.goodsIndex++;
    if (this.goodsIndex < this.options.asks.length) this.node.after(NEXT, () => this.ask());
    else this.checkWin();
  }

  /** A short pull at the rope, with all that hangs on it. */
  private tug(): void {
    for (const name of ['rope', 'lan', 'basketFront'])
      this.dict[name]
        ?.tween()
        .by(0.12, { y: 24 }, { ease: 'quadOut' })
        .by(0.16, { y: -24 }, { ease: 'quadIn' })
        .start();
  }

  private checkWin(): void {
    if (this.goodsIndex < this.options.asks.length || !this.beside.isDone) return;
    const isWon = this.dict.root0?.children.every((slot) => slot.child('tick')?.active);
    this.conclude(isWon ? 'won' : 'lost', { closing: this.options.closing });
  }
}
