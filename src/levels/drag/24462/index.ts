import { cutTo, effect, PileLevel, type PileOptions, pause, show, swap, type XY } from '../../../common/drag/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** Corners of the belt, which runs round the table: from the upper right one to the left, down, and back. */
const [RIGHT, TOP, FOOT] = [333, 290, -395];
const [ACROSS, DOWN] = [2 * RIGHT, TOP - FOOT];
const ROUND = 2 * (ACROSS + DOWN);
/** Width of the belt. */
const WIDE = 76;
/** Distance of two dishes, and units that they go in a second. */
const STEP = ROUND / 24;
const SPEED = 44;
/** How far along the belt a dish begins: not in the order of the beds. */
const begin = (dish: number): number => ((dish * 7) % 24) * STEP;
/** The slats of the belt. */
const SLAT = 70;
/** The belt is six pieces, which start one after the other, so many seconds apart. */
const APART = 0.25;

export interface Segment {
  at: XY;
  size: XY;
  /** Which way it runs. */
  way: XY;
  /** How far along the belt it begins. */
  from: number;
}

const half = (x: number, y: number, way: number, from: number): Segment => ({
  at: [x, y],
  size: [RIGHT + WIDE / 2, WIDE],
  way: [way, 0],
  from,
});
const side = (x: number, way: number, from: number): Segment => ({
  at: [x, (TOP + FOOT) / 2],
  size: [WIDE, DOWN - WIDE],
  way: [0, way],
  from,
});
const QUARTER = (RIGHT + WIDE / 2) / 2;

/** In the order in which the belt runs through them. */
export const SEGMENTS: readonly Segment[] = [
  half(QUARTER, TOP, -1, 0),
  half(-QUARTER, TOP, -1, RIGHT),
  side(-RIGHT, -1, ACROSS),
  half(-QUARTER, FOOT, 1, ACROSS + DOWN),
  half(QUARTER, FOOT, 1, ACROSS + DOWN + RIGHT),
  side(RIGHT, 1, 2 * ACROSS + DOWN),
];
/** Share of the way back to the belt that is left after a second. */
const HOMING = 0.002;

/** So many have a bed when the next one outside forgets why he was not interested: who, and what he looks like then. */
const MELTING = [
  [6, 'left', 'leftMoved'],
  [12, 'right', 'rightMoved'],
  [18, 'manager', 'managerMoved'],
] as const;
/** Seconds until grandma has said what she has to say. */
const LISTENS = 2.2;

/** What nobody has taken goes round and round; a dish that was put down beside its bed, or into another one's, finds the belt again. */
export default class Level24462 extends PileLevel {
  override options: PileOptions = {
    deals: 'open',
    AllTime: 600,
    // Who goes into one pot sleeps side by side: one of the two waits for the other. What is sweet comes last.
    needs: { 14: [4], 7: [2], 21: [6], 16: [8], 24: Array.from({ length: 23 }, (_, i) => i + 1) },
    closing: [swap('grandma', 'glad'), show('dumplings', 0.2), effect('eat'), pause(0.2), cutTo('nursery')],
  };
  /** How far the belt has run. */
  private way = 0;
  private melted = 0;

  /** The kitchen does not wait for anybody: its time begins a second after the belt. */
  override onLevelReady(): void {
    super.onLevelReady();
    this.node.after(1, () => this.startTime());
  }

  override onLevelUpdate(dt: number): void {
    this.way += dt * SPEED;
    for (const [i, { way }] of SEGMENTS.entries()) {
      const gone = Math.max(this.way - i * APART * SPEED, 0) % SLAT;
      this.dict[`belt${i + 1}`]?.child('run')?.setPosition(way[0] * gone, way[1] * gone);
    }
    for (const [i, dish] of this.pieces.entries()) {
      if (dish.data.place || dish === this.hands.holding) continue;
      const [x, y] = this.onBelt(i);
      // What lies on a piece that stands still waits with it, and then catches up.
      const start = SEGMENTS.findLastIndex(({ from }) => from <= begin(i)) * APART * SPEED;
      if (this.way < start) {
        const [fromX, fromY] = this.onBelt(i, 0);
        dish.data.off = [fromX - x, fromY - y];
        dish.setPosition(fromX, fromY);
        continue;
      }
      const left = HOMING ** dt;
      const off = (dish.data.off as XY | undefined) ?? [0, 0];
      dish.data.off = [off[0] * left, off[1] * left];
      dish.setPosition(x + off[0] * left, y + off[1] * left);
    }
  }

  protected override fill(bed: Node): void {
    super.fill(bed);
    const [count, who, moved] = MELTING[this.melted] ?? [Infinity, '', ''];
    if (this.places.filter(({ data }) => data.isFilled).length < count) return;
    this.melted++;
    this.node.after(LISTENS, () => {
      if (this.phase.isOver) return;
      this.run([swap(who, moved), ...(who === 'manager' ? [swap('bin', 'cradle')] : [])]);
      this.say(moved);
    });
  }

  private onBelt(i: number, way = this.way): XY {
    const gone = (begin(i) + way) % ROUND;
    if (gone < ACROSS) return [RIGHT - gone, TOP];
    if (gone < ACROSS + DOWN) return [-RIGHT, TOP - (gone - ACROSS)];
    if (gone < 2 * ACROSS + DOWN) return [gone - ACROSS - DOWN - RIGHT, FOOT];
    return [RIGHT, FOOT + gone - 2 * ACROSS - DOWN];
  }

  protected override sendBack(dish: Node): void {
    this.playEffect('goback');
    this.leave(dish);
  }

  protected override leave(dish: Node): void {
    const [x, y] = this.onBelt(this.pieces.indexOf(dish));
    dish.data.off = [dish.x - x, dish.y - y];
  }
}
