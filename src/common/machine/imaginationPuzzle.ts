/** Pieces are carried to the outline that they fill; two quick touches send one back to where it lay. */
import { distance, type Point } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { RoundsLevel } from './RoundsLevel.ts';

export interface ImaginationOptions {
  /** The pieces of each round; its table is called 'table1', 'table2' … An outline bears the name of its piece, and `_in`. */
  pieces: readonly (readonly string[])[];
}

export const state = { waitTouch: 0, moving: 1 } as const;

/** How near to its outline a piece has to be let go. */
const NEAR = 72;
/** Seconds in which touches belong together. */
const TOGETHER = 0.3;
const SLIDE = 0.2;

export class imaginationPuzzle extends RoundsLevel {
  options: ImaginationOptions = { pieces: [] };

  private readonly _oldPosInfo = new Map<string, Point>();
  /** 1 for pieces in their outline. */
  private readonly _rightInfo = new Map<string, number>();
  private _curTouchNode: Node | undefined;
  private _touchCount = 0;
  _state: number = state.waitTouch;
  private finger: number | undefined;
  private readonly forget = () => {
    this._touchCount = 0;
  };

  get rounds(): number {
    return this.options.pieces.length;
  }
  /** Matches that the level needs. */
  get winCount(): number {
    return this.options.pieces.flat().length;
  }

  setOldPos(name: string, x: number, y: number): void {
    this._oldPosInfo.set(name, { x, y });
  }
  setState(value: number): void {
    this._state = value;
  }

  override onLevelReady(): void {
    for (const name of this.options.pieces.flat()) {
      const piece = this.dict[name];
      if (!piece) continue;
      this.setOldPos(name, piece.x, piece.y);
      LevelUtil.touchEvent(piece, {
        sFunc: (event) => this.take(piece, event),
        mFunc: (event) => this.carry(event),
        eFunc: (event) => this.gotoEnd(event),
      });
    }
    super.onLevelReady();
  }

  protected deal(): void {
    this.options.pieces.forEach((_, round) => {
      const table = this.dict[`table${round + 1}`];
      if (table) table.active = round <= this.round;
    });
    // The task line is read first.
    if (this.round) this.say(`bet${this.round + 1}`);
  }

  private take(piece: Node, event: TouchEvent): void {
    if (!this.phase.isOpen || this._curTouchNode) return;
    this._curTouchNode = piece;
    this.finger = event.id;
    this.setState(state.moving);
    this.playSound('take');
    this.onTouchStart2(piece);
    if (this._curTouchNode) piece.zIndex = 50;
  }

  /** The second of two quick touches sends a piece back, whether it was matched or not. */
  private onTouchStart2(piece: Node): void {
    this.unschedule(this.forget);
    this.scheduleOnce(this.forget, TOGETHER);
    this._touchCount++;
    if (this._touchCount < 2) return;
    this._rightInfo.set(piece.key, 0);
    this._curTouchNode = undefined;
    this.setState(state.waitTouch);
    this.sendHome(piece);
  }

  private carry(event: TouchEvent): void {
    const piece = this._curTouchNode;
    if (!piece || event.id !== this.finger) return;
    piece.setPosition(piece.x + event.dx, piece.y + event.dy);
  }

  private gotoEnd(event: TouchEvent): void {
    const piece = this._curTouchNode;
    if (!piece || event.id !== this.finger) return;
    this._curTouchNode = undefined;
    this.setState(state.waitTouch);
    piece.zIndex = 0;
    const outline = this.dict[`${piece.key}_in`];
    const isRight = outline !== undefined && distance(outline.toWorld(), piece.toWorld()) < NEAR;
    this._rightInfo.set(piece.key, isRight ? 1 : 0);
    if (!isRight || !outline) {
      this.sendHome(piece);
      return;
    }
    const place = piece.parent?.toLocal(outline.toWorld()) ?? piece.position;
    piece
      .tween()
      .to(0.12, { ...place, angle: outline.angle })
      .start();
    this.playSound('stick');
    const names = this.options.pieces[this.round] ?? [];
    if (names.every((name) => this._rightInfo.get(name))) this.roundWon();
  }

  private sendHome(piece: Node): void {
    const home = this._oldPosInfo.get(piece.key);
    if (home)
      piece
        .tween()
        .to(SLIDE, { ...home, angle: 0 }, { ease: 'quadOut' })
        .start();
  }

  /** Outlines of what lies open on the table glow. */
  override func_getTips(): string | undefined {
    const open = (this.options.pieces[this.round] ?? []).find(
      (name) => this.dict[name]?.activeInTree && !this._rightInfo.get(name),
    );
    const outline = open ? this.dict[`${open}_in`] : undefined;
    if (outline) {
      const pulse = outline.tween().to(0.3, { scale: 1.2 }).to(0.3, { scale: 1 });
      outline.tween().repeat(pulse, 4).start();
    }
    return super.func_getTips();
  }
}
