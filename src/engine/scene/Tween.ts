/** Moves as a chain of steps: to, by, delay, call, beside each other, repeated. They belong to a node and end with it. */
import type { EaseName } from '../art.ts';
import { EASES, type Ease } from '../core/ease.ts';
import type { Node } from './Node.ts';

/** The number fields of a thing that can be moved. */
export type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

/** Where a move goes; a function is asked anew each time the move begins. */
export type Goal<T> = Numbers<T> | (() => Numbers<T>);

/** Runs one step: returns the seconds left over once it is done, -1 while it goes on. */
type Run = (dt: number) => number;
/** Makes a fresh run of a step, so that chains can be repeated. `live` tells whether the whole move still goes on. */
type Step<T> = (target: T, live: () => boolean) => Run;

export interface MoveOptions<T> {
  ease?: EaseName | Ease;
  /** Called at every frame of the move, with its share done. */
  onStep?: (target: T, share: number) => void;
}

export class Tween<T extends object> {
  private readonly steps: Step<T>[] = [];
  private run: Run | undefined;
  /** Frame in which it was started; it moves from the next one on. */
  born = -1;

  constructor(
    private readonly target: T,
    private readonly owner: Node,
  ) {}

  /** Moves number fields to the given values. */
  to(seconds: number, values: Goal<T>, options?: MoveOptions<T>): this {
    return this.move(seconds, values, false, options);
  }

  /** Moves number fields by the given amounts. */
  by(seconds: number, values: Goal<T>, options?: MoveOptions<T>): this {
    return this.move(seconds, values, true, options);
  }

  delay(seconds: number): this {
    this.steps.push(() => {
      let left = seconds;
      return (dt) => {
        left -= dt;
        return left <= EPSILON ? Math.max(-left, 0) : -1;
      };
    });
    return this;
  }

  call(run: (target: T) => void): this {
    this.steps.push((target) => {
      let called = false;
      return (dt) => {
        if (!called) {
          called = true;
          run(target);
        }
        return dt;
      };
    });
    return this;
  }

  /** Runs other chains at the same time and goes on when the last has ended. */
  parallel(...chains: Tween<T>[]): this {
    this.steps.push((target, live) => {
      const runs = chains.map((chain) => ({ run: chain.make(target, live), left: -1 }));
      return (dt) => {
        for (const one of runs) if (one.left < 0 && live()) one.left = one.run(dt);
        const left = Math.min(dt, ...runs.map((one) => one.left));
        for (const one of runs) if (left < 0 && one.left >= 0) one.left = 0;
        return left;
      };
    });
    return this;
  }

  /** Runs another chain so many times, one after the other; without a number for ever. */
  repeat(chain: Tween<T>, times = Number.POSITIVE_INFINITY): this {
    this.steps.push((target, live) => {
      let done = 0;
      let run = chain.make(target, live);
      return (dt) => {
        let left = dt;
        while (done < times) {
          const before = left;
          left = run(left);
          if (left < 0 || !live()) return -1;
          done++;
          run = chain.make(target, live);
          if (left === before && times === Number.POSITIVE_INFINITY) return -1;
        }
        return left;
      };
    });
    return this;
  }

  start(): this {
    if (!this.owner.isValid) return this;
    this.stop();
    const run = this.make(this.target, () => this.run === run && this.owner.isValid);
    this.run = run;
    this.born = this.owner.stage?.frame ?? -1;
    this.owner.tweens.push(this as unknown as Tween<object>);
    this.owner.stage?.moving.add(this.owner);
    return this;
  }

  stop(): void {
    this.run = undefined;
    const at = this.owner.tweens.indexOf(this as unknown as Tween<object>);
    if (at >= 0) this.owner.tweens.splice(at, 1);
  }

  /** Called by the stage once a frame. */
  advance(dt: number): void {
    const { run } = this;
    if (run && run(dt) >= 0 && this.run === run) this.stop();
  }

  private make(target: T, live: () => boolean): Run {
    let at = 0;
    let run = this.steps[0]?.(target, live);
    return (dt) => {
      let left = dt;
      while (run) {
        left = run(left);
        if (left < 0 || !live()) return -1;
        run = this.steps[++at]?.(target, live);
      }
      return left;
    };
  }

  private move(seconds: number, goal: Goal<T>, relative: boolean, { ease, onStep }: MoveOptions<T> = {}): this {
    const curve = typeof ease === 'function' ? ease : EASES[ease ?? 'linear'];
    this.steps.push((target) => {
      const fields = target as Record<string, number>;
      let passed = 0;
      let ways: [field: string, from: number, to: number][] | undefined;
      return (dt) => {
        if (!ways) {
          const values = (typeof goal === 'function' ? goal() : goal) as Record<string, number>;
          ways = Object.entries(values).map(([key, value]) => {
            const from = fields[key] ?? 0;
            return [key, from, relative ? from + value : value];
          });
        }
        passed += dt;
        const share = seconds <= 0 || passed >= seconds - EPSILON ? 1 : passed / seconds;
        const done = share === 1 ? 1 : curve(share);
        for (const [key, from, to] of ways) fields[key] = done === 1 ? to : from + (to - from) * done;
        onStep?.(target, share);
        return share === 1 ? Math.max(passed - seconds, 0) : -1;
      };
    });
    return this;
  }
}

/** A chain of moves for any object with numbers; it lives as long as the node. */
export const tween = <T extends object>(target: T, owner: Node): Tween<T> => new Tween(target, owner);

/** Sixtieths do not add up exactly; what is nearer than this counts as reached. */
const EPSILON = 1e-6;
