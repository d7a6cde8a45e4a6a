/** Answers that appear together: the first one picked counts, and all leave with it. */
import { Label } from '../../engine/parts/Label.ts';
import type { Node } from '../../engine/scene/Node.ts';

/** Way within which a finger has stayed where it was. */
const STILL = 30;

export class Choices {
  private isMade = false;
  /** Their own sizes: who asks twice finds them on their way up. */
  private readonly sizes: ReadonlyMap<Node, number>;

  constructor(
    private readonly nodes: Readonly<Record<string, Node>>,
    /** Returns whether the answer is taken; nothing else is from then on. */
    private readonly onPick: (name: string, picked: Node) => boolean,
  ) {
    this.sizes = new Map(Object.values(nodes).map((node) => [node, node.scaleX || 1]));
    this.leave();
  }

  /** Answers with words on them. */
  get written(): readonly Node[] {
    return Object.values(this.nodes).filter((node) => node.getBelow(Label)?.text);
  }

  /** Brings the answers up. */
  offer(): void {
    if (this.isMade) return;
    for (const [name, node] of Object.entries(this.nodes)) {
      const size = this.sizes.get(node) ?? 1;
      node.active = true;
      node.stopTweens();
      node.scale = size * 0.6;
      node.tween().to(0.25, { scale: size }, { ease: 'backOut' }).start();
      node.off();
      // A finger that trembles off an answer has given it all the same; one that moved the picture has not.
      for (const kind of ['end', 'cancel'] as const)
        node.on(kind, ({ x, y, startX, startY }) => {
          if (Math.hypot(x - startX, y - startY) < STILL) this.pick(name, node);
        });
    }
  }

  /** Also for what stands for an answer without being one of the nodes. */
  pick(name: string, picked: Node): void {
    if (this.isMade) return;
    // The answers leave meanwhile, and a second finger on one of them lets go of it.
    this.isMade = true;
    this.isMade = this.onPick(name, picked);
    if (!this.isMade) return;
    for (const node of Object.values(this.nodes)) node.off();
  }

  leave(): void {
    for (const node of Object.values(this.nodes)) node.active = false;
  }
}
