/** The pile below a scene: each press on it brings out the next piece, or all of them. */
import type { Point } from '../../engine/core/geometry.ts';
import { Button } from '../../engine/parts/Button.ts';
import { Label } from '../../engine/parts/Label.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { hit } from '../hands/hit.ts';
import type { SceneLevel } from '../level/SceneLevel.ts';
import type { Step } from '../telling/Cue.ts';

export interface Dealing {
  /** The pile deals 'one' piece after the other (when left out) or 'all' at once; 'open': there is no pile. */
  deals?: 'one' | 'all' | 'open';
  /** Once the pile is empty, what was let go over it is dealt again. */
  again?: boolean;
  /** What happens in the picture when all pieces come out at once. */
  dealt?: readonly Step[];
}

/** Where dealt pieces come from and where they stop, as their layer counts. */
const FROM: Point = { x: 0, y: -335 };
const TO: Point = { x: 0, y: 250 };
const RISE = 0.5;
/** Seconds that the pile stands open, in which it deals nothing else. */
const OPEN = 0.25;
/** Way after which a finger has pulled at the pile. */
const PULLED = 20;

export class Dispenser {
  private isLocked = false;

  constructor(
    private readonly level: SceneLevel,
    private readonly pieces: readonly Node[],
    private readonly options: Dealing,
    /** Told of each piece that comes out, and how high it will stop; answers how large it is there. */
    private readonly onDeal: (piece: Node, y: number) => number,
  ) {
    const { btn, kai } = level.dict;
    const button = btn?.get(Button);
    if (button) button.onClick = () => this.press();
    // All that lies in the pile belongs to it, and whoever tries to pull something out gets it, too.
    const pile = btn?.child('closed')?.box;
    if (btn && pile) btn.setSize(Math.max(btn.width, pile.width), Math.max(btn.height, pile.height));
    btn?.on('cancel', ({ x, y, startX, startY }) => {
      if (Math.hypot(x - startX, y - startY) > PULLED) this.press();
    });
    if (kai) kai.active = false;
    this.count();
  }

  private get hidden(): Node[] {
    return this.pieces.filter((piece) => !piece.active && !piece.data.place);
  }

  private press(): void {
    const { level, options } = this;
    level.playClickSound();
    if (level.phase.isOver || this.isLocked) return;
    const { kai } = level.dict;
    if (kai) kai.active = true;
    const dealt = this.next();
    // An empty pile stays open.
    this.isLocked = dealt.length > 0 || !options.again;
    if (!dealt.length) return;
    for (const piece of dealt) this.deal(piece);
    this.count();
    if (options.deals === 'all') this.clear();
    level.node.after(OPEN, () => {
      this.isLocked = false;
      if (kai && this.hidden.length) kai.active = false;
    });
  }

  private next(): Node[] {
    const { hidden } = this;
    if (this.options.deals === 'all') return hidden.sort((a, b) => a.zIndex - b.zIndex);
    const { kai } = this.level.dict;
    const back = (piece: Node) => isLoose(piece) && kai !== undefined && hit.boxes(piece, kai, FROM);
    const first = hidden[0] ?? (this.options.again ? this.pieces.find(back) : undefined);
    return first ? [first] : [];
  }

  private deal(piece: Node): void {
    const { x, y } = this.options.deals === 'all' ? piece.position : TO;
    const scale = this.onDeal(piece, y);
    piece.active = true;
    piece.stopTweens();
    piece.setPosition(FROM.x, FROM.y);
    piece.scale = scale * 0.4;
    piece.tween().to(RISE, { x, y }).start();
    piece
      .tween()
      .to(RISE / 2, { scale }, { ease: 'backOut' })
      .start();
  }

  /** Everything is out at once: the pile makes room for it. */
  private clear(): void {
    const { btn, kai, leftPlate } = this.level.dict;
    for (const part of [btn, kai, leftPlate]) if (part) part.active = false;
    if (this.options.dealt) this.level.run(this.options.dealt);
  }

  /** How many are still in the pile. */
  private count(): void {
    const label = this.level.dict.left?.get(Label);
    if (label) label.text = this.hidden.length || '空';
  }
}

/** Out of the pile, and not yet in its place. */
export const isLoose = (piece: Node): boolean => piece.active && !piece.data.place;
