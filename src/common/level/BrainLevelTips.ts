/** On the root of a picture tip that is no level: fetches the pictures that its nodes name. */
import { Component } from '../../engine/scene/Component.ts';
import { LevelAssets } from './LevelAssets.ts';
import { LevelConstant } from './LevelConstant.ts';

export class BrainLevelTips extends Component {
  /** Remote folder of the pictures. */
  folder = '';
  private assets: LevelAssets | undefined;

  override onLoad(): void {
    this.assets = new LevelAssets(this.node);
    void this.assets.load(this.folder);
  }

  override onDestroy(): void {
    this.assets?.letGo();
  }

  getDomain(): string {
    return LevelConstant.domain;
  }
}
