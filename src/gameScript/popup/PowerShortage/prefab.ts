/** The popup that sells stamina. */
import { has, label, sprite } from '../../../engine/scene/prefab.ts';
import { button, plate, popup, videoButton, whiteLabel } from '../../../framework/base/look.ts';
import { PowerShortage } from './PowerShortage.ts';

/**
 * Lays out the stamina offer for `PowerShortage`, which finds both buttons and the amount by the
 * names given here. `amount` starts empty because `onLoad` writes it from the configured
 * `BuchongTiLi`; the 5 in the line above it is fixed text and does not follow any configuration.
 */
export default popup(
  'PowerShortage',
  has(PowerShortage),
  {
    at: [0, -40],
    size: [620, 440],
    frame: 'orange',
    title: '体力不足',
    ribbon: { at: [0, 173], width: 420, colour: 'red' },
    guest: 'guest-power',
  },
  label('text', '每一关需要5点体力', { at: [0, 84], size: [540, 50], fontSize: 36 }),
  plate('plate', [350, 190], 0xffebc8, { at: [0, -56] }),
  sprite('lightning', { at: [-66, -56], picture: 'lightning-large' }),
  whiteLabel('amount', '', 'orange', { at: [80, -56], size: [150, 90], fontSize: 66, colour: '#FFC93C' }),
  button('giveUpBtn', '放弃', { at: [-155, -256], size: [270, 108], colour: 'grey', fontSize: 46 }),
  videoButton('videoBtn', '获取', { at: [155, -256], size: [290, 112], colour: 'orange', fontSize: 48 }),
);
