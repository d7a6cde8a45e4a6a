/** Remote pictures and figures of a tree of nodes: fetched by what stands before "=" in their names, held until they are let go. */
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { game } from '../../framework/services.ts';
import { type AssetSpec, assetOf } from './assetNames.ts';
import { settle } from './settle.ts';

const TRIES = 3;

export class LevelAssets {
  /** Assets that the names ask for. */
  total = 0;
  /** Those that are there, or have failed: a level starts all the same. */
  loaded = 0;
  /** Folders whose pictures are shown. */
  readonly held: string[] = [];

  constructor(private readonly root: Node) {}

  /** Puts every asset on its node; names without a folder lie in `ownFolder`. Answers false when that cannot be had. */
  async load(ownFolder: string): Promise<boolean> {
    if (!(await this.reach(ownFolder))) return false;
    const loads: Promise<void>[] = [];
    this.root.walk((node) => {
      const spec = assetOf(node.name, ownFolder);
      if (spec) loads.push(this.bind(node, spec).finally(() => void this.loaded++));
    });
    this.total = loads.length;
    await Promise.allSettled(loads);
    if (this.root.isValid) settle(this.root);
    return true;
  }

  /** Phones lose their network for moments: the list of pictures is asked for several times. */
  private async reach(folder: string): Promise<boolean> {
    for (let tries = 1; !(await game.stage.assets?.folder(folder)); tries++) {
      if (tries === TRIES || !this.root.isValid) return false;
      await new Promise<void>((resolve) => void this.root.after(tries, resolve));
    }
    return true;
  }

  letGo(): void {
    for (const folder of this.held.splice(0)) game.stage.assets?.letGo(folder);
  }

  private async bind(node: Node, { folder, name, borders, move }: AssetSpec): Promise<void> {
    const { assets } = game.stage;
    if (!assets) return;
    const skeleton = node.get(Skeleton);
    if (skeleton) {
      if (move) skeleton.first = move;
      skeleton.source = `${folder}/${name}`;
      await skeleton.loading;
      return;
    }
    const sprite = node.get(Sprite);
    if (!sprite) return;
    const picture = await assets.picture(folder, name, node.path);
    if (!node.isValid || !this.root.isValid) return;
    if (borders) sprite.borders = borders;
    if (picture) sprite.picture = picture;
    if (this.held.includes(folder)) return;
    this.held.push(folder);
    assets.hold(folder);
  }
}
