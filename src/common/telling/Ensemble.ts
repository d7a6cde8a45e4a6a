/** The people in the picture: they talk while a line of theirs stands, and start at surprises. */
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { hop } from './Cue.ts';

const IDLE = 'idle';
const TALK = 'talk';
const GASP = 'gasp';
/** Seconds between the jumps of neighbours. */
const NEXT = 0.07;

export class Ensemble {
  private figures: Skeleton[] | undefined;
  /** Ends what the present speaker does. */
  private hush = () => {};

  constructor(private readonly level: Node) {}

  /** Whoever is on stage under this name speaks for so many seconds, or until somebody else does. */
  talk(name: string, seconds: number): void {
    this.hush();
    const body = this.resting.findLast(({ figure }) => figure?.who === name && figure.moves[TALK]);
    if (!body) return;
    const rest = body.move;
    body.play(TALK, true);
    const forget = this.level.after(seconds, () => this.hush());
    this.hush = () => {
      forget();
      this.hush = () => {};
      // What a step plays once is waited for.
      if (body.isValid && body.move === TALK && body.loops) body.play(rest, true);
    };
  }

  /** Whoever is in the picture under this name. */
  named(name: string): Node | undefined {
    return this.all.findLast(({ node, figure }) => figure?.who === name && node.activeInTree)?.node;
  }

  /** Everybody who does not speak starts. */
  gasp(): void {
    for (const body of this.resting) if (body.figure?.moves[GASP]) body.play(GASP, false, () => body.play(IDLE, true));
  }

  /** Everybody jumps for joy, from left to right, twice. */
  cheer(): void {
    const row = this.resting.map(({ node }) => node).sort((a, b) => a.toWorld().x - b.toWorld().x);
    for (const round of [0, 0.32])
      for (const [i, one] of row.entries()) this.level.after(round + i * NEXT, () => hop(one, 1.07));
  }

  /** One person starts; tells whether that was possible. */
  startle(person: Node): boolean {
    const body = this.resting.find(({ node }) => node === person);
    if (!body?.figure?.moves[GASP]) return false;
    body.play(GASP, false, () => body.play(IDLE, true));
    return true;
  }

  private get all(): readonly Skeleton[] {
    if (!this.figures) {
      const all: Skeleton[] = [];
      this.level.walk((node) => {
        const body = node.get(Skeleton);
        if (body) all.push(body);
      });
      this.figures = all;
    }
    return this.figures;
  }

  /** Those who have nothing else to do, in drawing order. */
  private get resting(): Skeleton[] {
    return this.all.filter(
      ({ node, figure, move, first }) =>
        node.activeInTree && figure?.who && (move === IDLE || move === figure.first || move === first),
    );
  }
}
