/** The physics of one level: it steps evenly, in every run the same, and goes with its node. The only door to the simulation. */
import {
  DistanceJoint,
  type Joint,
  MouseJoint,
  RevoluteJoint,
  World as Simulation,
  type Contact as Touching,
  Vec2,
  WeldJoint,
} from 'planck';
import type { Point } from '../core/geometry.ts';
import type { Node } from '../scene/Node.ts';
import type { FramePart } from '../scene/Stage.ts';
import { Body, type BodyOptions, type Contact, inMetres, METRE } from './Body.ts';

export type { BodyKind, BodyOptions, Contact, Matter, Shape } from './Body.ts';
export { Body } from './Body.ts';

const STEP = 1 / 60;
const RADIAN = 180 / Math.PI;

/** What holds two bodies together, until it is removed. */
export interface Tie {
  remove(): void;
}

export interface RopeOptions {
  /** Pixels; their distance when left out. */
  length?: number;
  /** Springs a second; a stiff rod when left out. */
  frequency?: number;
  damping?: number;
  /** Where the rope is tied, in the space of each node. */
  from?: Point;
  to?: Point;
}

export interface RopeTie extends Tie {
  length: number;
  /** Ties it elsewhere on the first body, in its node's space. */
  hold(at: Point): void;
}

export class World implements FramePart {
  private readonly simulation: Simulation;
  private readonly bodies = new Set<Body>();
  private readonly waiting: (() => void)[] = [];
  /** Contacts that were switched off and have not ended yet. */
  private readonly off = new Set<Touching>();
  private owed = 0;
  private readonly ground;

  /** All nodes of bodies stand in the space of `node`, or in one that is only moved against it. Gravity in pixels a second, a second. */
  constructor(
    readonly node: Node,
    { gravity = -640 }: { gravity?: number } = {},
  ) {
    this.simulation = new Simulation({ gravity: new Vec2(0, gravity / METRE) });
    this.ground = this.simulation.createBody();
    this.simulation.on('begin-contact', (touching) => this.begin(touching));
    this.simulation.on('pre-solve', (touching) => {
      if (this.off.has(touching)) touching.setEnabled(false);
    });
    this.simulation.on('end-contact', (touching) => void this.off.delete(touching));
    node.stage?.physics.add(this);
  }

  add(node: Node, options: BodyOptions = {}): Body {
    const { kind = 'dynamic', gravityScale = 1, fixedRotation, bullet, linearDamping, angularDamping } = options;
    const mass = this.simulation.createBody({
      type: kind,
      gravityScale,
      ...(fixedRotation && { fixedRotation }),
      ...(bullet && { bullet }),
      ...(linearDamping !== undefined && { linearDamping }),
      ...(angularDamping !== undefined && { angularDamping }),
    });
    const body = new Body(this, node, mass, options);
    this.bodies.add(body);
    return body;
  }

  has(body: Body): boolean {
    return this.bodies.has(body);
  }

  /** The body leaves; its node stays. */
  remove(body: Body): void {
    if (!this.bodies.delete(body)) return;
    this.later(() => this.simulation.destroyBody(body.mass));
  }

  /** Whether a straight way meets a solid body that counts. */
  meets(from: Point, to: Point, counts: (body: Body) => boolean = () => true): boolean {
    let met = false;
    if (from.x === to.x && from.y === to.y) return met;
    this.simulation.rayCast(inMetres(from), inMetres(to), (fixture) => {
      const body = fixture.getBody().getUserData();
      if (fixture.isSensor() || !(body instanceof Body) || !counts(body)) return -1;
      met = true;
      return 0;
    });
    return met;
  }

  /** The solid body at a point, of those that count. */
  at(point: Point, counts: (body: Body) => boolean = () => true): Body | undefined {
    const place = inMetres(point);
    return [...this.bodies].find((body) => counts(body) && body.covers(place));
  }

  /** Runs at once, or right after the step that is on: nothing can be changed while bodies meet. */
  later(run: () => void): void {
    if (this.simulation.isLocked()) this.waiting.push(run);
    else run();
  }

  step(dt: number): void {
    if (this.node.stage?.isStanding(this.node)) return;
    this.owed += dt;
    while (this.owed > STEP / 2) {
      this.owed -= STEP;
      for (const body of [...this.bodies]) {
        if (body.node.isValid) body.pull();
        else this.remove(body);
      }
      this.simulation.step(STEP);
      for (const run of this.waiting.splice(0)) run();
      for (const body of this.bodies) body.put();
    }
  }

  /** Ends the simulation before its node does. */
  drop(): void {
    this.node.stage?.physics.delete(this);
    this.bodies.clear();
  }

  private begin(touching: Touching): void {
    const [a, b] = [touching.getFixtureA().getBody().getUserData(), touching.getFixtureB().getBody().getUserData()];
    if (!(a instanceof Body) || !(b instanceof Body)) return;
    const { off } = this;
    const seenBy = (own: Body, other: Body): Contact => ({
      own,
      other,
      get disabled() {
        return off.has(touching);
      },
      set disabled(value) {
        if (value) off.add(touching);
        else off.delete(touching);
        touching.setEnabled(!value);
      },
    });
    a.onBeginContact?.(seenBy(a, b));
    b.onBeginContact?.(seenBy(b, a));
  }

  // --- ties -----------------------------------------------------------------------------------

  /** Both turn around a point of the world's space; with a motor, in degrees a second, `b` is turned. */
  hinge(a: Body, b: Body, at: Point, motor?: { speed: number; torque: number }): Tie {
    return this.tie(
      () =>
        new RevoluteJoint(
          motor ? { enableMotor: true, motorSpeed: motor.speed / RADIAN, maxMotorTorque: motor.torque } : {},
          a.mass,
          b.mass,
          inMetres(at),
        ),
    );
  }

  weld(a: Body, b: Body, at: Point): Tie {
    return this.tie(() => new WeldJoint({}, a.mass, b.mass, inMetres(at)));
  }

  /** Keeps two bodies at a distance. */
  rope(a: Body, b: Body, { length, frequency = 0, damping = 0, from, to }: RopeOptions = {}): RopeTie {
    let wanted = length;
    let joint: DistanceJoint | undefined;
    const tie = this.tie(() => {
      const start = a.mass.getWorldPoint(inMetres(from ?? { x: 0, y: 0 }));
      const end = b.mass.getWorldPoint(inMetres(to ?? { x: 0, y: 0 }));
      joint = new DistanceJoint({ frequencyHz: frequency, dampingRatio: damping }, a.mass, b.mass, start, end);
      if (wanted !== undefined) joint.setLength(wanted / METRE);
      return joint;
    });
    return {
      remove: tie.remove,
      hold: (at) => void joint?.getLocalAnchorA().set(inMetres(at)),
      get length() {
        return joint ? joint.getLength() * METRE : (wanted ?? 0);
      },
      set length(value) {
        wanted = value;
        joint?.setLength(value / METRE);
      },
    };
  }

  /** Draws a body toward a point, as a finger does; move the point with `to`. */
  grab(body: Body, at: Point, strength = 900): Tie & { to: (place: Point) => void } {
    let joint: MouseJoint | undefined;
    const tie = this.tie(() => {
      const force = strength * Math.max(body.mass.getMass(), 0.01);
      joint = new MouseJoint(
        { maxForce: force, frequencyHz: 5, dampingRatio: 0.9 },
        this.ground,
        body.mass,
        inMetres(at),
      );
      return joint;
    });
    return {
      remove: tie.remove,
      to: (place) => {
        joint?.setTarget(inMetres(place));
        body.mass.setAwake(true);
      },
    };
  }

  private tie(make: () => Joint): Tie {
    let joint: Joint | undefined;
    this.later(() => {
      joint = this.simulation.createJoint(make()) ?? undefined;
    });
    return {
      remove: () =>
        this.later(() => {
          // It is gone already when one of its bodies is.
          for (let one = this.simulation.getJointList(); one; one = one.getNext()) {
            if (one !== joint) continue;
            this.simulation.destroyJoint(one);
            break;
          }
          joint = undefined;
        }),
    };
  }
}
