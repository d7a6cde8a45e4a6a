/** A handful of coloured bits that fly and fall: confetti, a burst of strokes, sparkling stars. Drawn as shapes, no pictures. */
import type { Point } from '../core/geometry.ts';
import { Graphics } from './Graphics.ts';

interface Bit extends Point {
  /** Units a second. */
  dx: number;
  dy: number;
  /** Degrees, and degrees a second. */
  angle: number;
  turn: number;
  size: number;
  colour: string;
  /** Seconds since it set out; below 0 it still waits. */
  age: number;
}

/** Outlines of about one unit in size, as x and y in turn. */
const SHAPES = {
  paper: [-0.5, -0.3, 0.5, -0.3, 0.5, 0.3, -0.5, 0.3],
  stroke: [-1, -0.12, 1, -0.12, 1, 0.12, -1, 0.12],
  star: [0, 0.6, 0.2, 0.2, 0.6, 0, 0.2, -0.2, 0, -0.6, -0.2, -0.2, -0.6, 0, -0.2, 0.2],
} as const;

const RAD = Math.PI / 180;

export class Particles extends Graphics {
  shape: keyof typeof SHAPES = 'paper';
  /** 'fall': from the upper edge of the node downwards; 'burst': from its middle to all sides. */
  way: 'fall' | 'burst' = 'fall';
  count = 60;
  /** Seconds over which the bits set out. */
  spread = 1.2;
  /** Seconds that each bit lives; it fades in the last quarter. */
  seconds = 1.8;
  /** Units a second at the start. */
  speed = 700;
  /** Size of a bit in design units. */
  size = 24;
  colours: readonly string[] = ['#FF5D73', '#FFC93C', '#4FC3F7', '#6DCB86', '#A58BF2'];
  playOnLoad = false;

  #bits: Bit[] = [];

  /** Lets all bits set out anew. */
  play(): void {
    this.#bits = Array.from({ length: this.count }, (_, i) => this.bit(i));
    if (this.life.enabled) this.node.stage?.animated.add(this);
  }

  override onLoad(): void {
    if (this.playOnLoad) this.play();
  }

  override onEnable(): void {
    if (this.#bits.length) this.node.stage?.animated.add(this);
  }

  override onDisable(): void {
    this.node.stage?.animated.delete(this);
  }

  /** Called by the stage while bits are under way. */
  step(dt: number): void {
    this.clear();
    for (const bit of this.#bits) bit.age += dt;
    this.#bits = this.#bits.filter((bit) => bit.age < this.seconds);
    for (const bit of this.#bits) {
      if (bit.age < 0) continue;
      bit.x += bit.dx * dt;
      bit.y += bit.dy * dt;
      bit.angle += bit.turn * dt;
      this.draw(bit);
    }
    if (!this.#bits.length) this.node.stage?.animated.delete(this);
  }

  private bit(index: number): Bit {
    const chance = this.node.stage?.chance ?? (() => 0.5);
    const around = (middle: number, share: number) => middle * (1 + (chance() - 0.5) * share);
    const falls = this.way === 'fall';
    const { width, height } = this.node;
    const heading = (falls ? -90 + (chance() - 0.5) * 40 : (index / this.count) * 360) * RAD;
    const speed = around(this.speed, 0.5);
    return {
      x: falls ? (chance() - 0.5) * width : 0,
      y: falls ? height / 2 : 0,
      dx: Math.cos(heading) * speed,
      dy: Math.sin(heading) * speed,
      angle: falls ? chance() * 360 : heading / RAD,
      turn: this.shape === 'stroke' ? 0 : (chance() - 0.5) * 600,
      size: around(this.size, 0.5),
      colour: this.colours[Math.floor(chance() * this.colours.length)] ?? '#FFFFFF',
      age: -chance() * this.spread,
    };
  }

  private draw({ x, y, angle, size, colour, age }: Bit): void {
    const outline = SHAPES[this.shape];
    const cos = Math.cos(angle * RAD) * size;
    const sin = Math.sin(angle * RAD) * size;
    // Falling paper turns over: it looks narrower and wider in turn.
    const flat = this.shape === 'paper' ? Math.cos(age * 9 + size) : 1;
    const corners: Point[] = [];
    for (let i = 0; i < outline.length; i += 2) {
      const [u, v] = [outline[i] ?? 0, (outline[i + 1] ?? 0) * flat];
      corners.push({ x: x + u * cos - v * sin, y: y + u * sin + v * cos });
    }
    this.polygon(corners).fill(colour, Math.min(1, Math.max(0, (1 - age / this.seconds) * 4)));
  }
}
