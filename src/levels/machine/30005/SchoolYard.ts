import { BeeSpecialThornDog, BeeThornDogTag } from '../../../common/machine/line/index.ts';
import { heightsAt, lengthOf } from '../../../common/machine/line/stroke.ts';
import { trace } from '../../../common/machine/pen.ts';
import type { Point } from '../../../engine/core/geometry.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** Seconds for which one sees what has come of it. */
const LOOK = 0.8;
const SPEED = 620;
/** From her middle to where an apple lands on her, and to the top of a melon. */
const CROWN = 112;
const RIDE = 92;
/** How much higher than her bun a roof has to be, and pixels of a unit of ink. */
const BOB = 16;
const UNIT = 3;
/** So near to the ground or to the awning a line is meant to touch it. */
const REACH = 40;
/** The pencil gets shorter: its wood, and what is left when it is nearly gone. */
const BAR = { width: 210, height: 24 };
const [WOOD, STUB, EDGE] = ['#FFC53D', '#E8455E', '#3D2436'];

/** A corridor that is no good is run through all the same: she bumps into it, is caught by an apple, or rides on the melon. */
export class SchoolYard extends BeeSpecialThornDog {
  private readonly homes = new Map<Node, { x: number; y: number; angle: number }>();

  override onLevelReady(): void {
    super.onLevelReady();
    this.line.onInk = (left) => this.sharpen(left);
    this.sharpen(1);
  }

  private sharpen(left: number): void {
    const pen = this.dict.ink?.get(Graphics)?.clear();
    if (!pen) return;
    const { width, height } = BAR;
    pen.rect(0, -height / 2, width, height, height / 2).fill('#FFFFFF');
    if (left > 0.04) pen.rect(0, -height / 2, width * left, height, height / 2).fill(left > 0.2 ? WOOD : STUB);
    pen.rect(0, -height / 2, width, height, height / 2).stroke(EDGE, 5);
  }

  protected override onDrawStartCallBack2(): void {
    super.onDrawStartCallBack2();
    this.settle();
  }

  /** Her bun bobs as she runs; and who builds the wall too high has no ink left for the roof. */
  protected override doubt(drawn: readonly Point[]): string | undefined {
    const line = this.joined(drawn);
    const why = super.doubt(line);
    const [role] = this.roles;
    const { run = [], chased, ink = 0 } = this.options.rounds[this.round] ?? {};
    if (!role) return why;
    if (!why) {
      const over = role.height / 2 + BOB;
      const isLow = line.some(({ x, y }) => {
        const [middle] = heightsAt(
          run.map(([left, up]) => ({ x: left, y: up })),
          x,
        );
        return middle !== undefined && y < middle + over;
      });
      return isLow ? 'bump' : why;
    }
    return why === 'gap' && chased && lengthOf(line) > ink * UNIT * 0.94 ? 'dry' : why;
  }

  /** A roof that reaches the edge of the awning is one with it. */
  private joined(line: readonly Point[]): readonly Point[] {
    const [first, last] = [line[0], line.at(-1)];
    if (!first || !last) return line;
    const end = first.x > last.x ? first : last;
    if (!this.isFirm(end, { x: end.x + REACH, y: end.y })) return line;
    const edge = { x: end.x + 2 * REACH, y: end.y };
    return end === first ? [edge, ...line] : [...line, edge];
  }
  private isFirm(from: Point, to: Point): boolean {
    return this.world.meets(from, to, ({ tag }) => tag === BeeThornDogTag.none);
  }

  protected override onFirstDrawEndCallBack(): void {
    const line = this.linePoints;
    const doubt = this.doubt(line);
    super.onFirstDrawEndCallBack();
    if (doubt) this.tryOut(doubt, line);
    // With something under both ends it stands, however the hand has shaken.
    const { lineBody } = this.line;
    const isHeld = this.lineEnds.every(
      ({ x, y }) => this.isFirm({ x, y }, { x, y: y - REACH }) || this.isFirm({ x, y }, { x: x + REACH, y }),
    );
    if (lineBody && isHeld) lineBody.kind = 'static';
  }

  /** Everybody is back where they were. */
  private settle(): void {
    for (const [node, home] of this.homes) {
      node.stopTweens();
      node.angle = home.angle;
      node.setPosition(home.x, home.y);
    }
    this.homes.clear();
    const { ghost, ouch, suitor } = this.dict;
    ghost?.get(Graphics)?.clear();
    for (const one of [ouch, suitor]) {
      one?.stopTweens();
      if (one) one.active = false;
    }
  }
  private lend(node: Node): { x: number; y: number } {
    const { x, y, angle } = node;
    this.homes.set(node, { x, y, angle });
    return { x, y };
  }

  private tryOut(doubt: string, line: readonly Point[]): void {
    const [role] = this.roles;
    const runner = this.dict[`runs${this.round + 1}`];
    const course = (this.options.rounds[this.round]?.run ?? []).map(([x, y]) => ({ x, y }));
    const [start] = course;
    if (!role || !runner || !start) return;
    const pen = this.dict.ghost?.get(Graphics);
    if (pen) trace(pen, line).stroke(this.line.colour, this.line.lineWidth);
    const home = this.lend(runner);
    if (doubt === 'behind') {
      this.ride(runner, home);
      return;
    }
    const half = role.height / 2;
    const middle = (x: number) => heightsAt(course, x)[0] ?? start.y;
    const isWrong = (x: number) => {
      const heights = heightsAt(line, x);
      return doubt === 'bump'
        ? heights.some((y) => Math.abs(y - middle(x)) < half)
        : !heights.some((y) => y > middle(x));
    };
    let { x } = start;
    while (x < (course.at(-1)?.x ?? x) - 60 && !isWrong(x)) x += 12;
    const [dx, dy] = [x - start.x, middle(x) - start.y];
    const time = Math.max(dx / SPEED, 0.15);
    const lands = doubt === 'bump' ? this.dict.ouch : this.dict.suitor;
    runner
      .tween()
      .to(time, { x: home.x + dx, y: home.y + dy })
      .call(() => this.playSound('reached'))
      .to(0.12, { angle: 24 }, { ease: 'quadOut' })
      .delay(LOOK)
      .to(0.3, { ...home, angle: 0 }, { ease: 'quadInOut' })
      .call(() => this.settle())
      .start();
    if (!lands) return;
    lands.active = true;
    // Stars where she bumped her head; an apple comes from above.
    const height = doubt === 'bump' ? 0 : 420;
    lands.setPosition(x + 10, start.y + dy + CROWN + height);
    lands.scale = height ? 1 : 0;
    lands
      .tween()
      .delay(height ? 0 : time)
      .to(height ? time : 0.12, { y: start.y + dy + CROWN, scale: 1 })
      .start();
  }

  /** The melon rolls in from behind, and she has to run on top of it. */
  private ride(runner: Node, home: { x: number; y: number }): void {
    const { waits } = this.dict;
    if (!waits) return;
    const from = this.lend(waits);
    const way = 300;
    const under = home.x + (this.roles[0]?.x ?? 0);
    waits
      .tween()
      .to(0.3, { x: under, angle: -110 })
      .to(1.3, { x: under + way, angle: -500 })
      .to(0.35, { x: from.x, angle: 0 })
      .start();
    runner
      .tween()
      .delay(0.12)
      .to(0.18, { y: home.y + RIDE }, { ease: 'quadOut' })
      .to(1.3, { x: home.x + way })
      .to(0.35, home)
      .call(() => this.settle())
      .start();
  }
}
