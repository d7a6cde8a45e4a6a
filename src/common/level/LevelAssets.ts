/** Remote pictures and figures of a tree of nodes: fetched by what stands before "=" in their names, held until they are let go. */
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { game } from '../../framework/services.ts';
import { type AssetSpec, assetOf } from './assetNames.ts';
import { settle } from './settle.ts';

export class LevelAssets {
  /** Assets that the names ask for. */
  total = 0;
  /** Those that are there, or do not exist: a level starts all the same. */
  loaded = 0;
  /** Folders whose pictures are shown. */
  readonly held: string[] = [];

  constructor(private readonly root: Node) {}

  /**
   * Puts every asset on its node once all of them are there; names without a folder lie in `ownFolder`. Answers false when
   * that does not exist. `onLost` is called each time that some were lost on the way and have to be asked for again.
   */
  async load(ownFolder: string, onLost = () => {}): Promise<boolean> {
    const isWanted = () => {
      if (this.root.isValid) onLost();
      return this.root.isValid;
    };
    const bound: [Node, AssetSpec][] = [];
    const names = new Map<string, string[]>([[ownFolder, []]]);
    this.root.walk((node) => {
      const spec = assetOf(node.name, ownFolder);
      if (!spec) return;
      bound.push([node, spec]);
      names.set(spec.folder, [...(names.get(spec.folder) ?? []), spec.name]);
    });
    this.total = bound.length;
    const { assets } = game.stage;
    await Promise.all([...names].map(([folder, wanted]) => assets?.preload(folder, wanted, isWanted)));
    if (!(await assets?.folder(ownFolder))) return false;
    await Promise.allSettled(bound.map(([node, spec]) => this.bind(node, spec).finally(() => void this.loaded++)));
    if (this.root.isValid) settle(this.root);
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
