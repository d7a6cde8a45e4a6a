/** A picture stands for a saying: its characters are tapped out of a grid into their places. */
import { Label } from '../../engine/parts/Label.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { game } from '../../framework/services.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { hop, type Step } from '../telling/Cue.ts';
import { refusalsOf } from './refusals.ts';

export interface WordGuessOptions {
  /** The answer, and all characters of the grid. */
  right: string;
  words: string;
  /** The order in which the tool fills characters in. */
  popTipwords?: string;
  /** Things of the picture that change a character of the grid when they are tapped: `{ tail: { from: '免', to: '兔' } }`. */
  completes?: Readonly<Record<string, { from: string; to: string; runs?: readonly Step[] }>>;
  /** What the picture shows while so many characters stand in their places, from none to the last but one. */
  filled?: (count: number) => readonly Step[];
  /** What the saying comes to in the picture, before the mark. */
  closing?: readonly Step[];
}

export class WordGuessLevel extends SceneLevel {
  options!: WordGuessOptions;
  /** For each place of the answer the grid cell that fills it. */
  private readonly filled: (Node | undefined)[] = [];
  /** Places that the tool has filled: they stay. */
  private readonly given = new Set<number>();

  override onLevelReady(): void {
    const letters = LevelUtil.fisherYatesShuffle([...this.options.words], game.host.random);
    this.cells.forEach((cell, i) => {
      this.write(cell, letters[i] ?? '');
      cell.on('end', () => this.take(cell));
    });
    this.slots.forEach((slot, i) => {
      slot.on('end', () => this.giveBack(i));
    });
    for (const name of Object.keys(this.options.completes ?? {})) this.find(name)?.on('end', () => this.complete(name));
    this.useWordTips();
    this.begin();
  }

  private get cells(): readonly Node[] {
    return this.dict.gridLayer?.children ?? [];
  }
  private get slots(): readonly Node[] {
    return this.dict.answerLayer?.children ?? [];
  }

  private write(node: Node, text: string): void {
    node.data.mCurWord = text;
    const label = node.getBelow(Label);
    if (label) label.text = text || ' ';
  }
  /** The character that a cell or a place shows. */
  GetGridText(node: Node): string {
    return String(node.data.mCurWord ?? '');
  }

  /** Wherever the character stands, in the grid or already in its place, it becomes the other one. */
  private complete(name: string): void {
    const { from, to, runs = [] } = this.options.completes?.[name] ?? {};
    const written = [...this.cells, ...this.slots].filter((node) => this.GetGridText(node) === from);
    if (!from || !to || !this.phase.isOpen || !written.length) return;
    this.run(runs);
    for (const node of written) {
      this.write(node, to);
      hop(node, 1.3);
    }
  }

  private take(cell: Node): void {
    const free = this.slots.findIndex((_, i) => !this.filled[i]);
    const slot = this.slots[free];
    if (this.phase.isOpen && slot && cell.opacity === 255) this.fillWord(slot, cell);
  }

  fillWord(slot: Node, cell: Node): void {
    this.playClickSound();
    this.filled[this.slots.indexOf(slot)] = cell;
    this.write(slot, this.GetGridText(cell));
    cell.opacity = 60;
    slot.scale = 0.7;
    slot.tween().to(0.2, { scale: 1 }, { ease: 'backOut' }).start();
    this.check();
  }

  private giveBack(i: number): void {
    const [slot, cell] = [this.slots[i], this.filled[i]];
    if (!this.phase.isOpen || !slot || !cell || this.given.has(i)) return;
    void this.playRemoteSound('audio/common/drop');
    cell.opacity = 255;
    this.filled[i] = undefined;
    this.write(slot, '');
    this.showCount();
  }

  private showCount(): void {
    this.run(this.options.filled?.(this.filled.filter(Boolean).length) ?? []);
  }

  private check(): void {
    const spelt = this.slots.map((slot) => this.GetGridText(slot)).join('');
    if (spelt.length < this.options.right.length) {
      this.showCount();
      return;
    }
    const release = this.phase.hold();
    if (spelt === this.options.right) {
      this.conclude('won', { closing: this.options.closing });
      return;
    }
    void this.playRemoteSound('audio/common/error');
    this.say([spelt, ...spelt].map((part) => `not${part}`).find((line) => this.refusals.includes(line)) ?? 'wrong');
    this.node.after(0.7, () => {
      release();
      this.slots.forEach((_, i) => {
        this.giveBack(i);
      });
    });
  }

  /** What is nearly right has an answer: 'not掩耳盗铃', and so has a wrong character in it: 'not盗'. */
  get refusals(): string[] {
    return refusalsOf(this);
  }

  func_checkTip(): boolean {
    return this.phase.isOpen;
  }

  /** Fills one right character into its place. */
  func_tip(): void {
    const { right, popTipwords = right, completes = {} } = this.options;
    for (const letter of popTipwords) {
      const place = [...right].indexOf(letter);
      const slot = this.slots[place];
      if (slot && this.GetGridText(slot)) continue;
      for (const [name, { to }] of Object.entries(completes)) if (to === letter) this.complete(name);
      const cell = this.cells.findLast((one) => this.GetGridText(one) === letter && one.opacity === 255);
      if (!slot || !cell) continue;
      this.given.add(place);
      this.fillWord(slot, cell);
      return;
    }
    this.speech.say('无空位');
  }
}
