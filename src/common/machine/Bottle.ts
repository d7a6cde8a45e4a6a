/** A glass with four layers of liquid, whose surface stays level however the glass is tilted. */
import { clamp, type Point } from '../../engine/core/geometry.ts';
import { Graphics } from '../../engine/parts/Graphics.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { topRun } from './pouring.ts';

/** A layer by its place from the top, and its colour type. */
export type Layer = readonly [index: number, type: number];

const LIFT = { way: 100, seconds: 0.3 };
/** A layer flows in so many steps of a tenth of a second. */
const STEPS = 5;
/** At a right angle there is no surface left to draw. */
const STEEPEST = 85;

export abstract class Bottle extends Component {
  /** Drawn level and colour of each layer, the top one first. */
  waterHeights: number[] = [];
  waterColors: string[] = [];
  bottleWidth = 132;
  bottleHeight = 470;
  wa: number[] = [];
  /** Where the liquid is drawn: its origin is the lower left corner inside the glass. */
  drawGraphics: Node | undefined;
  /** What flows out. */
  water: Node | undefined;

  /** Top of each layer; they are equally thick. */
  hightArr: number[] = [240, 180, 120, 60];
  curHeightArr: number[] = [];
  /** Colour types, 0 where a layer is empty. */
  bottleTypeList: number[] = [0, 0, 0, 0];
  curTopColorType: Layer | undefined;
  waterHeight = 0;
  isFinish = false;
  bottleIndex = -1;
  startPos: Point = { x: 0, y: 0 };
  /** Something flows in or out. */
  isBusy = false;

  /** Colour of type k is entry k - 1. */
  protected abstract get palette(): readonly string[];

  override start(): void {
    this.drawWater();
    if (!this.curHeightArr.length) this.curHeightArr = [...this.hightArr];
    this.hideStream();
  }

  get bottleAngle(): number {
    return this.node.angle;
  }
  set bottleAngle(angle: number) {
    if (!this.node) return;
    this.node.angle = clamp(angle, -STEEPEST, STEEPEST);
    this.drawWater();
  }

  setData(index: number, typeList: readonly number[]): void {
    this.bottleIndex = index;
    this.curHeightArr = this.hightArr.map((top, i) => ((typeList[i] ?? 0) > 0 ? top : 0));
    this.isFinish = false;
    this.updateBottleTypeList(typeList);
    this.startPos = this.node.position;
  }

  takeBottle(): void {
    this.node.tween().by(LIFT.seconds, { y: LIFT.way }, { ease: 'quadOut' }).start();
  }
  putDownBottle(): void {
    this.node.tween().by(LIFT.seconds, { y: -LIFT.way }, { ease: 'quadIn' }).start();
  }

  getPourOutWaterArr(): Layer[] {
    return topRun(this.bottleTypeList).map(({ index, colour }) => [index, colour]);
  }
  getEmptyPosNum(): number {
    return this.bottleTypeList.filter((type) => type === 0).length;
  }
  getFinishColorType(): number {
    const [first = 0] = this.bottleTypeList;
    if (!first || this.bottleTypeList.some((type) => type !== first)) return 0;
    this.isFinish = true;
    return first;
  }

  /** Fills empty layers; false while the bottle is busy. */
  addWater(typeList: readonly number[]): boolean {
    const incoming = typeList.filter((type, i) => type > 0 && !this.bottleTypeList[i]).length;
    if (this.isBusy || !incoming) return false;
    const types = [...this.bottleTypeList];
    const thick = this.hightArr.at(-1) ?? 0;
    this.inSteps(STEPS * incoming, () => {
      const level = this.hightArr.findLastIndex((top, i) => (this.curHeightArr[i] ?? 0) < top);
      if (level < 0) return;
      const floor = this.hightArr[level + 1] ?? 0;
      const now = this.curHeightArr[level] || floor;
      this.curHeightArr[level] = Math.min(now + thick / STEPS, floor + thick);
      types[level] = typeList[level] ?? 0;
      this.updateBottleTypeList([...types]);
    });
    return true;
  }

  /** Drains layers, the top one first; false while the bottle is busy. */
  reduceWater(layers: readonly Layer[]): boolean {
    if (this.isBusy || !layers.length) return false;
    const types = [...this.bottleTypeList];
    const thick = this.hightArr.at(-1) ?? 0;
    this.inSteps(STEPS * layers.length + 1, () => {
      for (const [level] of layers) {
        const now = this.curHeightArr[level] ?? 0;
        if (now > (this.hightArr[level + 1] ?? 0)) {
          this.curHeightArr[level] = Math.max(now - thick / STEPS, 0);
          break;
        }
        types[level] = 0;
      }
      this.updateBottleTypeList([...types]);
    });
    return true;
  }

  private inSteps(count: number, step: () => void): void {
    this.isBusy = true;
    for (let r = 0; r < count; r++)
      this.scheduleOnce(() => {
        step();
        if (r === count - 1) this.isBusy = false;
      }, r / 10);
  }

  // --- how it looks ---------------------------------------------------------------------------

  updateBottleTypeList(list: readonly number[]): void {
    this.bottleTypeList = [...list];
    list.forEach((type, i) => {
      this.waterHeights[i] = type > 0 ? (this.curHeightArr[i] ?? 0) : 0;
      if (type > 0) this.waterColors[i] = this.palette[type - 1] ?? '#FFFFFF';
    });
    this.drawWater();
    this.updateCurTopColorType();
  }

  updateCurTopColorType(): void {
    const index = this.bottleTypeList.findIndex((type) => type > 0);
    const type = this.bottleTypeList[index] ?? 0;
    this.curTopColorType = type ? [index, type] : undefined;
    this.waterHeight = type ? (this.hightArr[index] ?? 0) : 0;
    if (type) this.setWaterFlowColor(type - 1);
  }

  setWaterFlowColor(k: number): void {
    const colour = this.palette[k];
    if (colour && this.water) this.water.tint = Number.parseInt(colour.slice(1), 16);
  }

  /** The stream reaches so far down; nothing shows without a length. */
  showStream(length = 0): void {
    const stream = this.water;
    if (!stream) return;
    stream.setSize(stream.width, length);
    const lip = this.bottleAngle < 0 ? this.bottleWidth / 2 : -this.bottleWidth / 2;
    stream.setPosition(lip, this.bottleHeight);
    stream.angle = -this.bottleAngle;
    const sprite = stream.get(Sprite);
    if (sprite) sprite.fill = { way: 'down', share: length ? 1 : 0 };
  }
  private hideStream(): void {
    this.showStream(0);
  }

  drawWater(): void {
    this.drawGraphics?.get(Graphics)?.clear();
    this.waterHeights.forEach((height, i) => {
      if (height > 0) this.drawOneWater(height, this.waterColors[i] ?? '#FFFFFF');
    });
  }

  /** The liquid up to one level, as large as it is in the upright glass. */
  drawOneWater(height: number, colour: string): void {
    const pen = this.drawGraphics?.get(Graphics);
    pen?.polygon(surfaceOf(height, this.bottleWidth, this.bottleHeight, this.bottleAngle)).fill(colour);
  }
}

/** Corners of the liquid that reaches `h` in an upright glass of width `w` and height `top`, tilted by degrees. */
export function surfaceOf(h: number, w: number, top: number, degrees: number): Point[] {
  const slope = Math.tan((degrees * Math.PI) / 180);
  const d = w * slope;
  const steepest = (2 * h) / w;
  if (Math.abs(slope) > steepest) {
    const r = Math.min(Math.sqrt(2 * h * Math.abs(d)), top);
    const c = r / Math.abs(slope);
    return slope > 0
      ? [
          { x: 0, y: 0 },
          { x: c, y: 0 },
          { x: 0, y: r },
        ]
      : [
          { x: w, y: 0 },
          { x: w, y: r },
          { x: w - c, y: 0 },
        ];
  }
  const [left, right] = [h + d / 2, h - d / 2];
  const over = Math.max(left - top, 0) + Math.max(right - top, 0);
  return [
    { x: 0, y: 0 },
    { x: w, y: 0 },
    { x: w, y: right - over },
    { x: 0, y: left - over },
  ];
}
