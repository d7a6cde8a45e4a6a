/** A board to complete after written notes. A piece in the wrong place costs a heart; a note that comes true gives them back. */
import { Label } from '../../engine/parts/Label.ts';
import { ScrollView } from '../../engine/parts/ScrollView.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { Step } from '../telling/Cue.ts';
import { FreeDragLevel, type StripOptions } from './FreeDragLevel.ts';

export interface HeartOptions extends StripOptions {
  loveTotalNum: number;
  /** False where hearts stay broken. */
  openRefreshLoveVal?: boolean;
  /** What is seen when the last heart breaks. */
  losing?: readonly Step[];
  /** What each note says, and whom it is about. */
  notes: readonly (readonly [text: string, ...pieces: number[]])[];
}

/** Seconds that a note stands when it has come true, and in which it fades. */
const READ = 1.5;
const FADE = 0.25;
const GREEN = '#2E9E4F';

export class HeartsLevel extends FreeDragLevel {
  declare options: HeartOptions;
  protected override readonly tools = ['countPlate', 'notes', 'line-notes', 'desListScrollView', 'loveValueRoot'];
  private hearts = 0;
  private readonly there = new Set<number>();
  private readonly done = new Set<string>();
  /** Seconds until the last note that came true is gone. */
  private fading = 0;

  override onLevelReady(): void {
    for (const id of this.options.initShowNodeList ?? []) this.there.add(Number(id));
    this.refill();
    super.onLevelReady();
  }

  private refill(): void {
    this.hearts = this.options.loveTotalNum;
    for (const heart of this.dict.loveValueRoot?.children ?? []) {
      heart.stopTweens();
      heart.scale = 1;
      heart.active = true;
      this.show(heart, true);
    }
  }

  private show(heart: Node, isWhole: boolean): void {
    const [whole, broken] = [heart.child('love1'), heart.child('love2')];
    if (whole) whole.active = isWhole;
    if (broken) broken.active = !isWhole;
  }

  protected override missed(): void {
    super.missed();
    const heart = this.dict.loveValueRoot?.child(String(this.hearts));
    if (!heart || this.ending.isOver) return;
    this.hearts--;
    this.show(heart, false);
    heart.tween().to(0.15, { scale: 1.3 }).to(0.15, { scale: 1 }).start();
    if (this.hearts === 0) this.fail(0.5);
  }

  protected override fail(seconds: number): void {
    if (!this.ending.isOver) this.run(this.options.losing ?? []);
    super.fail(seconds);
  }

  protected override arrived(name: string): void {
    super.arrived(name);
    this.there.add(Number(name));
    this.fading = 0;
    for (const [i, [, ...pieces]] of this.options.notes.entries()) {
      const note = this.dict[`note${i + 1}`];
      if (!note || this.done.has(note.key) || !pieces.every((id) => this.there.has(id))) continue;
      this.done.add(note.key);
      this.comeTrue(note);
    }
  }

  /** The note turns green, rises to the top and goes. */
  private comeTrue(note: Node): void {
    this.fading = READ + FADE;
    const list = this.dict.desListScrollView?.get(ScrollView);
    note.parent?.addChild(note, 0);
    list?.scrollTo(0, 0.1);
    const [open, right] = [note.find('defaultImg'), note.find('rightImg')];
    if (open) open.active = false;
    if (right) right.active = true;
    const text = note.find('desText')?.get(Label);
    if (text) text.colour = GREEN;
    note
      .tween()
      .delay(READ)
      .to(FADE, { opacity: 0 })
      .call(() => note.destroy())
      .start();
    if (this.options.openRefreshLoveVal !== false) this.refill();
  }

  protected override checkWin(): void {
    this.node.after(this.fading, () => super.checkWin());
  }
}
