/** Lines hidden in a grid of characters: one finger traces them from neighbour to neighbour. */
import { boxContains } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import type { Step } from '../telling/Cue.ts';

export interface WordChainOptions {
  /** The cells row by row; '#' is a hole. */
  str: string;
  column: number;
  answerArr: readonly string[];
  /** What each line does to the picture, by its number in `answerArr`, from 1. */
  runs?: Readonly<Record<number, readonly Step[]>>;
  /** Steps after the last line. */
  closing?: readonly Step[];
}

const COLOURS = [0xffc9d9, 0xbfe6ff, 0xd3f2b8, 0xffe08a, 0xe0ccff, 0xffcfa3, 0xb5ecdf];
const ERROR = 0xff9b94;

export class WordChainLevel extends SceneLevel {
  options!: WordChainOptions;
  /** Answers found. */
  _rightNum = 0;
  private chain: Node[] = [];
  private readonly done = new Set<Node>();
  private touch: number | undefined;

  override onLevelReady(): void {
    const layer = this.dict.touchLayer;
    layer?.on('start', (event) => {
      if (!this.phase.isOpen || this.touch !== undefined) return;
      this.touch = event.id;
      this.playClickSound();
      this.grow(event);
    });
    layer?.on('move', (event) => {
      if (event.id === this.touch) this.grow(event);
    });
    for (const kind of ['end', 'cancel'] as const)
      layer?.on(kind, (event) => {
        if (event.id !== this.touch) return;
        this.touch = undefined;
        this.judge();
      });
    this.useWordTips();
    this.begin();
  }

  /** Lines named after half of a hidden one answer whoever traces only that; 'half' answers any other piece of one. */
  get refusals(): string[] {
    return Object.keys(this.texts?.lines ?? {}).filter((line) => line === 'half' || this.isHalf(line));
  }

  private isHalf(text: string): boolean {
    return text.length > 1 && this.options.answerArr.some((line) => line !== text && line.includes(text));
  }

  private get cells(): readonly Node[] {
    return this.dict.wordGridNode?.children ?? [];
  }

  /** The cell under the finger joins the chain; going back one cell takes the last one off. */
  private grow({ location }: TouchEvent): void {
    const cell = this.cells.find((one) => one.active && !this.done.has(one) && boxContains(one.worldBox(), location));
    if (!cell || !this.phase.isOpen) return;
    const last = this.chain.at(-1);
    if (cell === this.chain.at(-2) && last) {
      this.chain.pop();
      last.tint = 0xffffff;
      return;
    }
    if (this.chain.includes(cell) || (last && !this.isBeside(last, cell))) return;
    this.chain.push(cell);
    cell.tint = COLOURS[this._rightNum % COLOURS.length] ?? 0xffffff;
    cell.scale = 0.86;
    cell.tween().to(0.15, { scale: 1 }, { ease: 'backOut' }).start();
  }

  private isBeside(a: Node, b: Node): boolean {
    const { column } = this.options;
    const [i, k] = [this.cells.indexOf(a), this.cells.indexOf(b)];
    const rows = Math.abs(Math.floor(i / column) - Math.floor(k / column));
    return rows + Math.abs((i % column) - (k % column)) === 1;
  }

  private judge(): void {
    const { str, answerArr } = this.options;
    const { chain } = this;
    this.chain = [];
    const text = chain.map((cell) => [...str][this.cells.indexOf(cell)]).join('');
    const answer = answerArr.indexOf(text);
    if (answer < 0) {
      for (const cell of chain) cell.tint = ERROR;
      const release = this.phase.hold();
      this.node.after(0.28, () => {
        release();
        for (const cell of chain) cell.tint = 0xffffff;
      });
      const { refusals } = this;
      const line = refusals.includes(text) ? text : 'half';
      if (this.isHalf(text) && refusals.includes(line)) this.say(line);
      return;
    }
    for (const cell of chain) this.done.add(cell);
    this._rightNum++;
    this.run(this.options.runs?.[answer + 1] ?? []);
    this.tipHelper?.delete(answer + 1);
    void this.playRemoteSound('audio/common/suc');
    this.say(String(answer + 1));
    if (this._rightNum === answerArr.length) this.conclude('won', { closing: this.options.closing ?? [] });
  }
}
