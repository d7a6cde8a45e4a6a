/** A node that takes part in physics: its shapes, how it moves, and what it meets. Places and speeds are in pixels, y up, angles in degrees. */
import { Box, Chain, Circle, type Fixture, type Body as Mass, type Shape as Outline, Polygon, Vec2 } from 'planck';
import type { Point } from '../core/geometry.ts';
import type { Node } from '../scene/Node.ts';
import type { World } from './World.ts';

/** Pixels in a metre: the simulation likes things of some metres. */
export const METRE = 32;
export const inMetres = ({ x, y }: Point): Vec2 => new Vec2(x / METRE, y / METRE);
const RADIAN = 180 / Math.PI;

/** An outline in the node's own space. Polygons are convex and have at most 12 corners; a chain is a line without an inside. */
export type Shape =
  | { circle: number; at?: Point }
  | { box: readonly [width: number, height: number]; at?: Point; angle?: number }
  | { polygon: readonly Point[] }
  | { chain: readonly Point[]; isLoop?: boolean };

export interface Matter {
  density?: number;
  friction?: number;
  /** Share of the speed with which it comes back. */
  bounce?: number;
  /** Meets others without being stopped by them. */
  sensor?: boolean;
  /** Bodies of the same group, from 1, never meet. */
  group?: number;
}

export type BodyKind = 'dynamic' | 'static' | 'kinematic';

export interface BodyOptions extends Matter {
  kind?: BodyKind;
  /** A box of the node's size when left out. */
  shapes?: readonly Shape[];
  /** What it is, for whoever meets it. */
  tag?: number;
  gravityScale?: number;
  fixedRotation?: boolean;
  /** Fast and small: it is never allowed to jump through others. */
  bullet?: boolean;
  linearDamping?: number;
  angularDamping?: number;
}

/** Two bodies that touch, as one of them sees it. */
export interface Contact {
  readonly own: Body;
  readonly other: Body;
  /** Set, both pass through each other for the rest of this contact. */
  disabled: boolean;
}

export class Body {
  tag: number;
  /** Called each time a contact begins; changes asked for in it happen right after the step. */
  onBeginContact: ((contact: Contact) => void) | undefined;
  private readonly matter: Matter;
  /** Where the simulation last put the node; whoever moves it elsewhere moves the body. */
  private seen = { x: 0, y: 0, angle: 0 };

  constructor(
    readonly world: World,
    readonly node: Node,
    /** The simulation's own body. */
    readonly mass: Mass,
    { tag = 0, shapes, ...matter }: BodyOptions,
  ) {
    this.tag = tag;
    this.matter = matter;
    mass.setUserData(this);
    this.pull();
    this.addShapes(shapes ?? [{ box: [node.width, node.height] }]);
  }

  get isValid(): boolean {
    return this.node.isValid && this.world.has(this);
  }

  addShapes(shapes: readonly Shape[]): void {
    const { density = 1, friction = 0.4, bounce = 0, sensor = false, group = 0 } = this.matter;
    this.world.later(() => {
      for (const shape of shapes)
        this.mass.createFixture({
          shape: outlineOf(shape),
          density,
          friction,
          restitution: bounce,
          isSensor: sensor,
          filterGroupIndex: -group,
        });
    });
  }
  clearShapes(): void {
    this.world.later(() => {
      for (const fixture of this.fixtures) this.mass.destroyFixture(fixture);
    });
  }
  /** All shapes become sensors, or solid again. */
  set sensor(value: boolean) {
    this.matter.sensor = value;
    this.world.later(() => {
      for (const fixture of this.fixtures) fixture.setSensor(value);
    });
  }
  private get fixtures(): Fixture[] {
    const all: Fixture[] = [];
    for (let one = this.mass.getFixtureList(); one; one = one.getNext()) all.push(one);
    return all;
  }

  /** Whether a point of the simulation lies in one of its solid shapes. */
  covers(place: Vec2): boolean {
    return this.fixtures.some((fixture) => !fixture.isSensor() && fixture.testPoint(place));
  }

  get kind(): BodyKind {
    return this.mass.getType();
  }
  set kind(kind: BodyKind) {
    this.world.later(() => this.mass.setType(kind));
  }

  /** Pixels a second. */
  get velocity(): Point {
    const { x, y } = this.mass.getLinearVelocity();
    return { x: x * METRE, y: y * METRE };
  }
  set velocity(speed: Point) {
    this.mass.setLinearVelocity(inMetres(speed));
    this.mass.setAwake(true);
  }
  /** Degrees a second. */
  get spin(): number {
    return this.mass.getAngularVelocity() * RADIAN;
  }
  set spin(speed: number) {
    this.mass.setAngularVelocity(speed / RADIAN);
    this.mass.setAwake(true);
  }
  /** A lasting push, as an acceleration in pixels a second, a second; to be given in every frame. */
  push(by: Point): void {
    const mass = this.mass.getMass();
    this.mass.applyForceToCenter(inMetres({ x: by.x * mass, y: by.y * mass }), true);
  }
  /** The same at a point of the world's space, so that it also turns. */
  pushAt(by: Point, at: Point): void {
    const mass = this.mass.getMass();
    this.mass.applyForce(inMetres({ x: by.x * mass, y: by.y * mass }), inMetres(at), true);
  }
  /** A blow that changes the speed by so much. */
  hit(by: Point): void {
    const mass = this.mass.getMass();
    this.mass.applyLinearImpulse(inMetres({ x: by.x * mass, y: by.y * mass }), this.mass.getWorldCenter(), true);
  }

  remove(): void {
    this.world.remove(this);
  }

  // --- between the scene and the simulation ---------------------------------------------------

  /** The body goes where its node has been moved to. */
  pull(): void {
    const { node, seen } = this;
    if (node.x === seen.x && node.y === seen.y && node.angle === seen.angle) return;
    const place = this.world.node.toLocal(node.toWorld());
    this.mass.setTransform(inMetres(place), node.angle / RADIAN);
    this.mass.setAwake(true);
    this.keep();
  }

  /** The node goes where its body is. */
  put(): void {
    if (!this.mass.isAwake() || this.mass.isStatic()) return;
    const { x, y } = this.mass.getPosition();
    const { node, world } = this;
    const place = { x: x * METRE, y: y * METRE };
    const to =
      node.parent === world.node || !node.parent ? place : node.parent.toLocal(world.node.toWorld(place.x, place.y));
    node.setPosition(to.x, to.y);
    node.angle = this.mass.getAngle() * RADIAN;
    this.keep();
  }

  private keep(): void {
    const { x, y, angle } = this.node;
    this.seen = { x, y, angle };
  }
}

function outlineOf(shape: Shape): Outline {
  if ('circle' in shape) return new Circle(inMetres(shape.at ?? { x: 0, y: 0 }), shape.circle / METRE);
  if ('box' in shape) {
    const [width, height] = shape.box;
    const middle = inMetres(shape.at ?? { x: 0, y: 0 });
    return new Box(
      Math.max(width, 1) / METRE / 2,
      Math.max(height, 1) / METRE / 2,
      middle,
      (shape.angle ?? 0) / RADIAN,
    );
  }
  if ('polygon' in shape) return new Polygon(shape.polygon.map(inMetres));
  return new Chain(shape.chain.map(inMetres), shape.isLoop ?? false);
}
