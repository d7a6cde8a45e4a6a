/** Names whose halves are mixed up: halves change places until every name stands. */
import { shuffle } from '../../engine/core/random.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { game } from '../../framework/services.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { pause, type Step } from '../telling/Cue.ts';
import { refusalsOf, refuse } from './refusals.ts';

export interface WordSwapOptions {
  /** Left and right halves, in the order of the places. */
  names: readonly (readonly [left: string, right: string])[];
  /** A half only leaves its place when it completes a name; nothing is dealt before one's eyes. */
  strict?: boolean;
  /** What stands on the left halves in place of their names: riddles of two parts, '她一转身，我就开了', until both are together. */
  riddles?: readonly string[];
  /** Stands between the halves once they are together. */
  joint?: string;
  /** So many rows of three names are there at a time; when they stand, the next ones come. All at once when left out. */
  rows?: number;
  /** What a name does to those who look on; `count` names stand by now. */
  found?: (name: number, count: number) => readonly Step[];
}

/** Way within which a half is dropped onto another. */
const NEAR = 80;
const SWAP = 0.15;
/** Seconds in which a half grows when they are dealt, and until players may act. */
const GROWS = 0.3;
const DEALT = 1;
/** Seconds in which the last name of a page can be seen before the next ones come. */
const SEEN = 0.9;
/** Where the halves lie in their place; a riddle needs more room than a name. */
const APART = { left: -55, right: 55 };
const RIDDLED = { left: -39, right: 71 };
export const halvesOf = ({ riddles }: Partial<WordSwapOptions>) => (riddles ? RIDDLED : APART);

export class WordSwapLevel extends SceneLevel {
  options!: WordSwapOptions;
  /** Names that stand. */
  _findCount = 0;
  private held: { half: Node; touch: number } | undefined;

  override onLevelReady(): void {
    const rights = this.deal();
    this.options.names.forEach((_, i) => {
      for (const half of [this.dict[`left${i}`], this.dict[`right${i}`]]) if (half) this.bind(half);
      const at = rights.indexOf(i);
      const place = this.dict[`right${i}`];
      if (place) place.data.place = at;
      const left = this.dict[`left${i}`];
      if (left) left.data.place = i;
    });
    for (const half of this.halves) this.sendHome(half);
    this.useWordTips();
    if (!this.options.strict) this.showDeal();
    this.begin(this.options.strict ? [] : [pause(DEALT)]);
  }

  /** Name by name they grow into their places. */
  private showDeal(): void {
    for (const half of this.halves) {
      if (!half.active) continue;
      half.scale = 0;
      half
        .tween()
        .delay((Number(half.data.place) % this.page) * 0.04)
        .to(GROWS, { scale: 1 }, { ease: 'backOut' })
        .start();
    }
  }

  /** Names that are there at a time. */
  private get page(): number {
    const { names, rows } = this.options;
    return rows ? rows * 3 : names.length;
  }

  /** Which right half lies in each place; never its own, and none of another page. */
  private deal(): number[] {
    const { names } = this.options;
    const dealt: number[] = [];
    for (let from = 0; from < names.length; from += this.page) {
      const order = shuffle(
        names.slice(from, from + this.page).map((_, i) => from + i),
        game.host.random,
      );
      order.forEach((place, i) => {
        dealt[place] = order[(i + 1) % order.length] ?? place;
      });
    }
    return dealt;
  }

  /** Names that stand make room for the next ones. */
  private turn(): void {
    const { _findCount: from, page } = this;
    const free = this.phase.hold();
    this.node.after(SEEN, () => {
      this.options.names.forEach((_, i) => {
        const isNext = i >= from && i < from + page;
        for (const name of [`place${i}`, `left${i}`, `right${i}`]) {
          const node = this.dict[name];
          if (node) node.active = isNext;
        }
        const done = this.dict[`done${i}`];
        if (done) done.active = false;
      });
      this.showDeal();
      this.node.after(DEALT, free);
    });
  }

  private get halves(): readonly Node[] {
    return this.dict.itemParentNode?.children.filter(({ key }) => /^(left|right)\d/.test(key)) ?? [];
  }

  private bind(half: Node): void {
    half.on('start', ({ id }) => {
      if (!this.phase.isOpen || this.held) return;
      this.held = { half, touch: id };
      half.stopTweens();
      half.zIndex = 50;
      void this.playRemoteSound('audio/common/pick');
    });
    half.on('move', (event) => {
      if (this.held?.half === half && this.held.touch === event.id)
        half.setPosition(half.x + event.dx, half.y + event.dy);
    });
    const drop = (event: TouchEvent) => {
      if (this.held?.half !== half || this.held.touch !== event.id) return;
      this.held = undefined;
      half.zIndex = 0;
      this.drop(half);
    };
    half.on('end', drop);
    half.on('cancel', drop);
  }

  private drop(half: Node): void {
    const side = half.key.replace(/\d+/, '');
    const near = this.halves
      .filter((other) => other !== half && other.active && other.key.startsWith(side))
      .map((other) => ({ other, way: Math.hypot(other.x - half.x, other.y - half.y) }))
      .filter(({ way }) => way < NEAR)
      .sort((a, b) => a.way - b.way)[0]?.other;
    const isRight = near !== undefined && this.completes(half, Number(near.data.place));
    if (near && !isRight && !this.phase.isOver) this.refuse(half, Number(near.data.place));
    if (!near || this.phase.isOver || (this.options.strict && !isRight)) {
      this.sendHome(half, SWAP);
      return;
    }
    [half.data.place, near.data.place] = [near.data.place, half.data.place];
    this.sendHome(half, SWAP);
    this.sendHome(near, SWAP);
    const release = this.phase.hold();
    this.node.after(SWAP + 0.02, () => {
      release();
      this.checkWinCai();
    });
  }

  /** Answers to halves that do not belong together: '6+5' is the sixth left one with the fifth right one. */
  get refusals(): string[] {
    return refusalsOf(this);
  }

  private refuse(half: Node, place: number): void {
    const [side, name] = sideAndName(half);
    const other = this.halves.find(
      (one) => one.active && one.data.place === place && !one.key.startsWith(side) && one !== half,
    );
    if (!other) return;
    const [, others] = sideAndName(other);
    const [left, right] = side === 'left' ? [name, others] : [others, name];
    refuse(this, left + 1, right + 1);
  }

  /** Whether the other half of its name lies in that place. */
  private completes(half: Node, place: number): boolean {
    const [side, name] = sideAndName(half);
    return this.dict[`${side === 'left' ? 'right' : 'left'}${name}`]?.data.place === place;
  }

  private sendHome(half: Node, seconds = 0): void {
    const slot = this.dict[`place${half.data.place}`];
    if (!slot) return;
    const to = { x: slot.x + halvesOf(this.options)[sideAndName(half)[0]], y: slot.y };
    if (seconds) half.tween().to(seconds, to, { ease: 'quadOut' }).start();
    else half.setPosition(to.x, to.y);
  }

  private checkWinCai(): void {
    const before = this._findCount;
    this.options.names.forEach((_, i) => {
      const [left, right, done] = [this.dict[`left${i}`], this.dict[`right${i}`], this.dict[`done${i}`]];
      if (!left?.active || !right || !done || left.data.place !== right.data.place) return;
      const slot = this.dict[`place${left.data.place}`];
      left.active = false;
      right.active = false;
      done.active = true;
      if (slot) done.setPosition(slot.x, slot.y);
      done.scale = 0.6;
      done.tween().to(0.25, { scale: 1 }, { ease: 'backOut' }).start();
      this._findCount++;
      this.tipHelper?.delete(i + 1);
      void this.playRemoteSound('audio/common/suc');
      this.say(String(i + 1));
      this.run(this.options.found?.(i + 1, this._findCount) ?? []);
    });
    if (this._findCount === this.options.names.length) this.conclude('won');
    else if (this._findCount > before && this._findCount % this.page === 0) this.turn();
  }
}

/** Its side, and the number of its name from 0. */
function sideAndName({ key }: Node): ['left' | 'right', number] {
  const side = key.startsWith('left') ? 'left' : 'right';
  return [side, Number(key.slice(side.length))];
}
