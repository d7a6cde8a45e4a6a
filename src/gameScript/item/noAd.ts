/** What testers see on the first screens: a switch that turns ads off, and which version they play. */
import { toggle } from '../../engine/parts/prefabs.ts';
import { Toggle } from '../../engine/parts/Toggle.ts';
import { Component } from '../../engine/scene/Component.ts';
import { has, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { rise } from '../../framework/base/entrances.ts';
import { whiteLabel } from '../../framework/base/look.ts';
import { Platform } from '../../framework/services.ts';

/**
 * Ties a switch to the platform's ad setting and builds the lines that name the version. NoAd sits
 * on the node made by noAdSwitch and looks for the Toggle below it. The setting itself stays with
 * Platform: the switch takes its first state from there and hands later changes back.
 */
class NoAd extends Component {
  override onLoad(): void {
    const made = this.node.getBelow(Toggle);
    if (!made) return;
    // The state is set before the handler is attached, so that showing the present setting cannot
    // write it back through setNoAd.
    made.on = Platform.isNoAD;
    made.onChange = (isOn) => Platform.setNoAd(isOn);
  }
}

export const noAdSwitch = (y: number): Prefab =>
  node(
    'noAd',
    { at: [254, y], size: [218, 88] },
    [has(NoAd), ...rise(0.14, 'B')],
    whiteLabel('noAdText', '免广告', 'blue', { at: [-54, 0], size: [110, 50], fontSize: 30 }),
    toggle(
      'noAdSwitch',
      { at: [56, 0], size: [98, 52], travel: 24 },
      sprite('on', { picture: 'switch-small-on' }),
      sprite('off', { picture: 'switch-small-off' }),
      sprite('switchHandle', { picture: 'switch-small-handle' }),
    ),
  );

/** Two lines, by the middle of the upper one. */
export const versionLines = ([x, y]: XY): Prefab[] => [
  whiteLabel('testVersion', 'Beta(测试版)', 'blue', { at: [x, y], size: [120, 30], fontSize: 19 }),
  whiteLabel('version', '', 'blue', { at: [x, y - 31], size: [112, 30], fontSize: 19 }),
];
