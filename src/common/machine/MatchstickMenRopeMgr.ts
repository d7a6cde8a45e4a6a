/** An arm as long as it has to be: the hand follows the finger round the furniture, and then the rest of the person follows the hand. */
import { boxContains, distance, type Point, type Rect } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Graphics } from '../../engine/parts/Graphics.ts';
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { meetsBox, reachFor, shorten, tighten } from './rope.ts';

/** Room between the arm and what it bends round. */
const MARGIN = 14;

export class MatchstickMenRopeMgr extends Component {
  /** The hand, where the arm begins, whose arm it is, and what it is drawn into. */
  finger: Node | undefined;
  nodeStart: Node | undefined;
  role: Node | undefined;
  newCtx: Node | undefined;
  /** Furniture, and things that make a noise. */
  blockLayer: Node | undefined;
  badLayer: Node | undefined;
  lineColor = '#000000';
  lineWidth = 15;
  strokeCtx_width = 3;
  strokeCtx_color = '#FFFFFF';
  anglePlus = 90;
  handleConfig = { touchMoveSpeed: 2700, handBackSpeed: 500, handBackSpeed_max: 1500 };
  /** Speed of the body on its way along the arm. */
  moveSpeed = 1200;
  isStopTouch = true;

  /** Called with the hand's place after each of its moves, and with what the arm has touched. */
  onReach: (hand: Point) => void = () => {};
  onNoise: (thing: Node) => void = () => {};

  /** The arm from its start to the hand. */
  recordPoints: Point[] = [];
  private mouseWorldPos: Point | undefined;
  private touchId: number | undefined;
  private isMoveDone = false;
  /** Something has made a noise: the hand cannot be taken before it is back. */
  private isStartled = false;

  override onLoad(): void {
    LevelUtil.touchEvent(this.finger, {
      sFunc: (event) => this.onTouchStart(event),
      mFunc: (event) => {
        if (event.id === this.touchId) this.mouseWorldPos = event.location;
      },
      eFunc: (event) => {
        if (event.id === this.touchId) this.letGo();
      },
    });
  }

  /** No hand is to be seen. */
  rest(): void {
    this.isStopTouch = true;
    this.newCtx?.get(Graphics)?.clear();
    if (this.finger) this.finger.active = false;
  }

  /** The hand lies where the arm begins, and may be taken. */
  reset(): void {
    if (this.finger) this.finger.active = true;
    this.isMoveDone = false;
    this.isStopTouch = false;
    this.letGo();
    const start = this.nodeStart?.position;
    this.recordPoints = start ? [start, { x: start.x + 1, y: start.y }] : [];
    this.follow();
  }

  private onTouchStart(event: TouchEvent): void {
    if (this.isStopTouch || this.isStartled || this.touchId !== undefined) return;
    this.touchId = event.id;
    this.mouseWorldPos = event.location;
  }
  letGo(): void {
    this.touchId = undefined;
    this.mouseWorldPos = undefined;
  }

  override update(dt: number): void {
    if (this.isStopTouch || this.recordPoints.length < 2) return;
    const hand = this.recordPoints.at(-1) as Point;
    const home = this.finger?.parent;
    if (this.mouseWorldPos && home) {
      const goal = home.toLocal(this.mouseWorldPos);
      const blocks = boxesOf(this.blockLayer);
      const next = reachFor(hand, goal, this.handleConfig.touchMoveSpeed * dt, blocks, MARGIN + 2);
      if (distance(next, hand) > 0.2) this.recordPoints = tighten([...this.recordPoints, next], blocks, MARGIN);
      this.follow();
      this.listen();
      if (!this.isStopTouch && !this.isStartled) this.onReach(next);
    } else if (this.recordPoints.length > 2 || distance(hand, this.recordPoints[0] as Point) > 2) {
      const { handBackSpeed, handBackSpeed_max: most } = this.handleConfig;
      const speed = Math.min(handBackSpeed * this.recordPoints.length, most);
      const rest = shorten(this.recordPoints, speed * dt);
      const start = this.recordPoints[0] as Point;
      this.recordPoints = rest.length > 1 ? rest : [start, { x: start.x + 1, y: start.y }];
      this.follow();
    } else this.isStartled = false;
  }

  /** Noise comes from whatever the hand or the arm touches. */
  private listen(): void {
    for (const thing of this.badLayer?.children ?? []) {
      if (!thing.active) continue;
      const box = boxOf(thing);
      const isTouched = this.recordPoints.some((point, i) => {
        const before = this.recordPoints[i - 1];
        return before ? meetsBox(before, point, box, this.lineWidth / 3) : boxContains(box, point);
      });
      if (!isTouched) continue;
      this.letGo();
      this.isStartled = true;
      this.onNoise(thing);
      return;
    }
  }

  /** The hand stands at the arm's end and points on; the arm is drawn behind it. */
  private follow(): void {
    const hand = this.recordPoints.at(-1);
    const before = this.recordPoints.at(-2);
    if (!hand || !before || !this.finger) return;
    this.finger.setPosition(hand.x, hand.y);
    if (distance(hand, before) > 3) this.finger.angle = LevelUtil.getAngleByTwoPoint(before, hand) - this.anglePlus;
    this.paint(this.recordPoints);
  }

  private paint(points: readonly Point[]): void {
    const pen = this.newCtx?.get(Graphics);
    if (!pen) return;
    pen.clear();
    for (const [colour, width] of [
      [this.strokeCtx_color, this.lineWidth + 2 * this.strokeCtx_width] as const,
      [this.lineColor, this.lineWidth] as const,
    ]) {
      points.forEach((p, i) => void (i ? pen.lineTo(p.x, p.y) : pen.moveTo(p.x, p.y)));
      pen.stroke(colour, width);
    }
  }

  // --- the rest of the person -----------------------------------------------------------------

  /** The body is pulled along the arm, once, and arrives where the hand is. */
  setBodyMove(done: () => void = () => {}): void {
    const body = this.role?.child('movePraent') ?? this.role;
    this.isStopTouch = true;
    this.letGo();
    if (this.isMoveDone) return;
    this.isMoveDone = true;
    if (!body) {
      done();
      return;
    }
    const points = this.recordPoints;
    const home = this.finger?.parent;
    const move = body.tween();
    points.slice(1).forEach((point, i) => {
      const to = home && body.parent?.toLocal(home.toWorld(point.x, point.y));
      if (!to) return;
      move.to(distance(points[i] ?? point, point) / this.moveSpeed, to).call(() => this.paint(points.slice(i + 1)));
    });
    move
      .call(() => {
        this.bodyMoveFinish();
        done();
      })
      .start();
  }

  bodyMoveFinish(): void {
    this.newCtx?.get(Graphics)?.clear();
  }
}

const boxOf = (node: Node): Rect => ({
  x: node.x - node.width / 2,
  y: node.y - node.height / 2,
  width: node.width,
  height: node.height,
});
const boxesOf = (layer: Node | undefined): Rect[] => (layer?.children ?? []).filter(({ active }) => active).map(boxOf);
