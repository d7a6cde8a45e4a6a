/** One repair after the other, each with seconds of its own: the bar shows them, and somebody is disturbed when they have run out. */
import type { Node } from '../../engine/scene/Node.ts';
import { LevelClock } from '../level/LevelClock.ts';
import { call, hide, naming, type Step, say, tapped } from '../telling/Cue.ts';
import { type Fix, FixSceneLevel, type FixSceneOptions } from './FixSceneLevel.ts';

export interface TimedStepOptions extends FixSceneOptions {
  /** Seconds for each repair; they stand still while somebody speaks. */
  pace: number;
  /**
   * How the time of a repair begins, by its id: `{ 3: [show('moonlight')] }`. These steps run when everything before it is
   * done, and its rows, the last gesture for it, wait for them.
   */
  openings?: Readonly<Record<string, readonly Step[]>>;
  /** What happens before the level is lost. */
  late?: readonly Step[];
}

/** Says the line of the repair that came too late: the first line belongs to the first one. */
export const complain = (...lines: readonly string[]): Step =>
  naming(
    lines.map((name) => ({ kind: 'line', name })),
    (level, scope, next) => {
      const line = level instanceof TimedStepLevel ? lines[level.repaired] : undefined;
      if (line) say(line)(level, scope, next);
      else next();
    },
  );

const opened = (id: string): string => `opening${id}`;

/** The clock only counts the seconds in which somebody may act: it never ends by itself. */
const FOR_EVER = 99_999;

export class TimedStepLevel extends FixSceneLevel {
  declare options: TimedStepOptions;
  private left = 0;
  /** Nobody is hurried before the first touch. */
  private hasBegun = false;

  /** How many repairs are done. */
  get repaired(): number {
    const { done } = this.reach.rules;
    return this.ids.filter((id) => done.has(id)).length;
  }

  override onLevelReady(): void {
    this.left = this.options.pace;
    super.onLevelReady();
    new LevelClock(this, FOR_EVER, { onTick: () => this.tick() }).start();
  }

  protected override take(thing: Node): void {
    this.hasBegun = true;
    super.take(thing);
  }

  protected override score(points: number): void {
    if (points) this.left = this.options.pace;
    super.score(points);
    if (points && !this.ending.isOver) this.run(this.nextOpening);
  }

  protected override begin(opening: readonly Step[] = []): void {
    const hurry = call(() => {
      this.hasBegun = true;
    });
    const cover = this.dict.startNode ? [tapped('startNode'), hide('startNode', 0.2), hurry] : [];
    super.begin([...cover, ...opening, ...this.nextOpening]);
  }

  /** What has a beginning of its own waits for it, and so for the repair before. */
  protected override timed(fix: Fix): Fix {
    const { id, needs = [] } = fix;
    if (!id || !this.options.openings?.[id]) return fix;
    const before = this.ids[this.ids.indexOf(id) - 1];
    return { ...fix, needs: [...needs, ...(before ? [before] : []), opened(id)] };
  }

  /** Of the repairs, in their order. */
  private get ids(): readonly string[] {
    return [...new Set(this.options.fixes.flatMap(({ id }) => id ?? []))];
  }

  /** The next repair is the first one in the list that has not been done. */
  private get nextOpening(): readonly Step[] {
    const { done } = this.reach.rules;
    const id = this.ids.find((one) => !done.has(one));
    const steps = id && this.options.openings?.[id];
    if (!steps || done.has(opened(id))) return [];
    const free = this.phase.hold();
    return [
      ...steps,
      call(() => {
        done.add(opened(id));
        free();
      }),
    ];
  }

  protected override updateProgress(): void {
    const { left, options } = this;
    this.frame.fill(left / options.pace, `${left}秒`, 0.6);
  }

  private tick(): void {
    if (!this.hasBegun || !this.phase.isOpen) return;
    this.left--;
    this.updateProgress();
    if (this.left > 0) return;
    this.phase.hold();
    this.run(this.options.late ?? [], () => this.conclude('lost', { before: 0 }));
  }
}
