/** Puts the game among the host's favourites. */
import { Component } from '../../../engine/scene/Component.ts';
import { game, TipManager } from '../../../framework/services.ts';
import { douyin, douyinApp } from '../../douyin.ts';

/** Apps that have favourites. */
const APPS = ['Douyin', 'douyin_lite', 'live_stream', 'aweme_hotsoon'];

/**
 * Shows its button only where the host has the favourites guide and the running app is one of
 * those listed; otherwise the node stays hidden from the start.
 */
export class CollectBtn extends Component {
  override start(): void {
    this.node.active = false;
    const host = douyin();
    if (!host) return;
    if (host.showFavoriteGuide) this.node.active = APPS.includes(douyinApp());
    else game.host.log('warn', '[favourites] this version of the host is too old');
  }

  btnClick_collect(): void {
    game.channel.emit('gamelog_Thinking', 'Click_Btn', { btn: 'favorites' });
    douyin()?.showFavoriteGuide?.({
      type: 'customize',
      // Success alone does not mean the game was added, so the message waits for isFavorited.
      success: ({ isFavorited }) => {
        if (isFavorited) TipManager.show('收藏成功');
      },
      fail: () => TipManager.show('收藏失败'),
    });
  }
}
