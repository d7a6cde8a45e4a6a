/** Shows the traditional-Chinese cut of a picture that has letters in it, where there is one. */
import { Sprite } from '../../engine/parts/Sprite.ts';
import { Component } from '../../engine/scene/Component.ts';
import { game, LanguageManager } from '../services.ts';

export class LocalPicture extends Component {
  override onLoad(): void {
    if (LanguageManager.instance.lan === 'tc') void this.swap();
  }

  /** The picture stays unseen meanwhile; without another cut it comes back as it was. */
  private async swap(): Promise<void> {
    const { node } = this;
    const sprite = node.get(Sprite);
    if (!sprite?.source) return;
    const { source, enabled } = sprite;
    sprite.enabled = false;
    const local = `${source.slice(source.lastIndexOf('/') + 1)}-tc`;
    const list = await game.stage.assets?.folder('shell');
    if (!this.isValid) return;
    sprite.enabled = enabled;
    if (list?.pictures[local] && sprite.source === source) sprite.source = local;
  }
}
