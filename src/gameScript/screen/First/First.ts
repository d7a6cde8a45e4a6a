/** The first scene: loads what the game needs before anything else, then opens the scene "App". */
import { Component } from '../../../engine/scene/Component.ts';
import { instantiate } from '../../../engine/scene/prefab.ts';
import { game, Res } from '../../../framework/services.ts';

export class First extends Component {
  override onLoad(): void {
    void this.loadSubs(['framework', 'gameScript'], () => this.open());
  }

  /** Loads bundles one after the other. One that fails ends the start; the log says which. */
  async loadSubs(names: readonly string[], done: () => void): Promise<void> {
    try {
      for (const name of names) await Res.loadBundle(name);
    } catch {
      return;
    }
    done();
  }

  private open(): void {
    Res.load('prefab/scene/App')
      .then((prefab) => {
        this.node.parent?.addChild(instantiate(prefab), 0);
        this.node.destroy();
      })
      .catch((error) => game.stage.report(error, 'scene App'));
  }
}
