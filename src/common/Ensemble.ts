/** The people in the picture whose nodes bear speakers' names: they talk while their line stands, and start at surprises. */
import { Skeleton } from '../engine/parts/Skeleton.ts';
import type { Node } from '../engine/scene/Node.ts';

const IDLE = 'idle';
const TALK = 'talk';
const GASP = 'gasp';

export class Ensemble {
  private known: Skeleton[] | undefined;
  /** Ends what the present speaker does. */
  private hush = () => {};

  constructor(private readonly level: Node) {}

  /** Whoever is on stage under this name speaks for so many seconds, or until somebody else does. */
  talk(name: string, seconds: number): void {
    this.hush();
    const body = this.onStage.find(({ node }) => node.key === name);
    if (!body) return;
    body.play(TALK, true);
    const forget = this.level.after(seconds, () => this.hush());
    this.hush = () => {
      forget();
      this.hush = () => {};
      if (body.isValid && body.move === TALK) body.play(IDLE, true);
    };
  }

  /** Everybody who does not speak starts. */
  gasp(): void {
    for (const body of this.onStage) if (body.move === IDLE) body.play(GASP, false, () => body.play(IDLE, true));
  }

  private get onStage(): Skeleton[] {
    if (!this.known) {
      this.known = [];
      this.level.walk((node) => {
        const body = node.get(Skeleton);
        if (body) this.known?.push(body);
      });
    }
    return this.known.filter(({ node, figure }) => node.activeInTree && figure?.moves[TALK] && figure.moves[IDLE]);
  }
}
