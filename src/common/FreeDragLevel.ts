/** A picture to complete from a strip of pieces: each one belongs on the spot of its own name. A miss costs time. */
import { boxContains, clamp } from '../engine/core/geometry.ts';
import type { TouchEvent } from '../engine/input/touch.ts';
import { Label } from '../engine/parts/Label.ts';
import type { ComponentClass } from '../engine/scene/Component.ts';
import { Node } from '../engine/scene/Node.ts';
import { game } from '../framework/services.ts';
import { LevelEvent } from './contract.ts';
import { hit } from './hit.ts';
import { LevelConstant } from './LevelConstant.ts';
import { popUp } from './PlaceListLevel.ts';
import { SceneLevel } from './SceneLevel.ts';
import { Tray } from './Tray.ts';

export interface StripOptions {
  /** Spots that show their piece from the start. */
  initShowNodeList?: readonly string[];
  /** Way by which the picture can be dragged up and down. */
  touchMoveOffset?: number;
  /** Seconds of the level's own clock, and what a miss on the picture takes off it. */
  AllTime?: number;
  deductTime?: number;
}

/** A piece is placed when it is let go nearer than this to its spot. */
const NEAR = 60;
/** A piece leaves the strip after this way up. */
const LIFT = 20;

export abstract class FreeDragLevel extends SceneLevel {
  abstract readonly options: StripOptions;
  /** Seconds left for misses. */
  AllTime = 0;

  override onLevelReady(): void {
    const { initShowNodeList = [], touchMoveOffset = 0, AllTime = 0 } = this.options;
    const { bg, move, scrollViewUI, mm } = this.dict;
    this.AllTime = AllTime;
    for (const spot of bg?.children ?? []) spot.active = initShowNodeList.includes(spot.key);
    for (const cell of [...(move?.children ?? [])])
      if (initShowNodeList.includes(pieceOf(cell)?.key ?? '')) cell.destroy();
    for (const name of initShowNodeList) this.hideHints(name);
    new Tray({
      lists: scrollViewUI ? [scrollViewUI] : [],
      layer: mm ?? this.node,
      phase: this.phase,
      pieceOf,
      lift: LIFT,
      onDrop: (piece) => this.drop(piece),
    });
    const board = this.dict.board ?? bg;
    const home = board?.y ?? 0;
    board?.parent?.on('move', (event: TouchEvent) => {
      board.y = clamp(board.y + event.dy, home - touchMoveOffset, home + touchMoveOffset);
    });
    this.useWordTips();
    this.begin();
  }

  private drop(piece: Node): boolean {
    this.playClickSound();
    const spot = this.dict.bg?.child(piece.key);
    const { seat } = this.dict;
    const isInside = !seat || boxContains(seat.worldBox(), piece.toWorld());
    if (!spot || spot.active || !isInside || !hit.within(NEAR)(piece, spot, piece.toWorld())) {
      if (isInside) this.dealDeductTime(piece);
      return false;
    }
    spot.active = true;
    popUp(spot);
    void this.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
    this.hideHints(spot.key);
    this.tipHelper?.delete(spot.key);
    this.say(spot.key);
    if (this.dict.bg?.children.every((one) => one.active)) this.winWithWords(2);
    return true;
  }

  /** A hint may stand for several spots: '27,28'. */
  private hideHints(name: string): void {
    for (const hint of this.dict.line?.children ?? []) if (hint.key.split(',').includes(name)) hint.active = false;
  }

  /** Takes time off for a miss, with a red mark where it happened. The clock that the player sees loses it too. */
  dealDeductTime(piece: Node): void {
    const { deductTime = 0 } = this.options;
    const layer = this.dict.game;
    if (!deductTime || !layer || this.AllTime <= 0) return;
    const mark = new Node('deduct');
    const label = mark.add(Label, { text: `-${deductTime}` });
    label.style = { fontSize: 44, weight: 900, colour: '#E0445A', outline: { colour: '#FFFFFF', width: 8 } };
    layer.addChild(mark);
    mark.zIndex = 60;
    const at = layer.toLocal(piece.toWorld());
    mark.setPosition(at.x, at.y);
    mark
      .tween()
      .by(0.5, { y: 60, opacity: -255 })
      .call(() => mark.destroy())
      .start();
    this.AllTime = Math.max(this.AllTime - deductTime, 0);
    game.channel.emit(LevelEvent.reduceTime10);
    if (this.AllTime > 0) return;
    this.say('lost');
    this.ending.lose({ before: 1 });
  }
}

const pieceOf = (cell: Node): Node | undefined => cell.child('piece')?.children[0] ?? undefined;

export function freeDrag(options: StripOptions): ComponentClass<FreeDragLevel> {
  return class extends FreeDragLevel {
    override readonly options = options;
  };
}
