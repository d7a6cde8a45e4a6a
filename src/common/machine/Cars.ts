/** Whoever goes along the ways of a cable level: sent out every second, and told apart when two of different colours meet. */
import { distance, type Point } from '../../engine/core/geometry.ts';
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { cloneNode } from '../../engine/scene/prefab.ts';

/** Pixels a second. */
const SPEED = 360;
const ARRIVED = 10;
const SKIPPED = 20;
/** Two nearer than this have met. */
const MEET = 46;

/** Tells a car's level that it has met another one. */
export class CarCollisionRelay extends Component {
  onCollisionEnter: ((own: Node, other: Node) => void) | undefined;
}

interface CarEvents {
  arrived: (car: Node, start: Node, end: Node) => void;
  met: (own: Node, other: Node) => void;
}

export class Cars {
  private readonly _carPool = new Map<string, Node[]>();
  private _carMovingList: Node[] = [];
  private senders: (() => void)[] = [];

  constructor(
    /** Ends the sending when it goes. */
    private readonly owner: Component,
    /** Model cars by colour, and where their copies drive. */
    private readonly models: Node | undefined,
    private readonly layer: Node | undefined,
    private readonly events: CarEvents,
  ) {}

  /** Sends a car along a way now, and another one every second. */
  nodeRun(start: Node, end: Node, path: readonly Point[]): void {
    const send = () => {
      const car = this.createCar(start);
      if (car) this.carMove(car, start, end, path, 1);
    };
    send();
    this.owner.schedule(send, 1);
    this.senders.push(send);
  }

  private createCar(ball: Node): Node | undefined {
    const model = this.models?.child(ball.name);
    const car = this._carPool.get(ball.name)?.pop() ?? (model && this.layer?.addChild(cloneNode(model)));
    if (!car) return undefined;
    const relay = car.get(CarCollisionRelay) ?? car.add(CarCollisionRelay);
    relay.onCollisionEnter = this.events.met;
    car.name = ball.name;
    car.setPosition(ball.x, ball.y);
    car.active = true;
    this._carMovingList.push(car);
    return car;
  }

  private carMove(car: Node, start: Node, end: Node, path: readonly Point[], from: number): void {
    if (distance(car.position, end.position) <= ARRIVED) {
      this.retire(car);
      this.events.arrived(car, start, end);
      return;
    }
    const home = car.parent;
    // Points close by are passed over, but never the last one.
    let at = from;
    while (at < path.length - 1 && home && distance(home.toLocal(path[at] as Point), car.position) <= SKIPPED) at++;
    const goal = path[at];
    if (!goal || !home) return;
    const to = home.toLocal(goal);
    if (Math.abs(to.x - car.x) > 2) car.scaleX = Math.abs(car.scaleX) * (to.x > car.x ? 1 : -1);
    car
      .tween()
      .to(distance(to, car.position) / SPEED, to)
      .call(() => this.carMove(car, start, end, path, at + 1))
      .start();
  }

  private retire(car: Node): void {
    car.stopTweens();
    car.active = false;
    this._carMovingList = this._carMovingList.filter((one) => one !== car);
    this._carPool.set(car.name, [...(this._carPool.get(car.name) ?? []), car]);
  }

  /** Cars of one colour never meet: they keep their distance. */
  watch(): void {
    const cars = this._carMovingList;
    for (const [i, one] of cars.entries()) {
      const isMet = (two: Node, j: number) =>
        j > i && two.name !== one.name && distance(one.position, two.position) < MEET;
      const other = cars.find(isMet);
      if (!other) continue;
      one.get(CarCollisionRelay)?.onCollisionEnter?.(one, other);
      return;
    }
  }

  /** All stand still, and no more are sent. */
  stopCarMove(): void {
    for (const send of this.senders) this.owner.unschedule(send);
    this.senders = [];
    for (const car of this._carMovingList) car.stopTweens();
  }

  clear(): void {
    this.stopCarMove();
    for (const car of [...this._carMovingList]) this.retire(car);
  }
}
