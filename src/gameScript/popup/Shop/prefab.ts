/** The key shop. */
import { has, label, sprite } from '../../../engine/scene/prefab.ts';
import { button, plate, popup, videoButton, whiteLabel } from '../../../framework/base/look.ts';
import { Shop } from './Shop.ts';

/**
 * Lays out the key shop with the words for the ordinary case, one key that buys a tip or a way
 * past the level. `Shop` writes over `text` when levels cannot be skipped, and over `amount` with
 * 'x3' for the first offer, so both names must stay as they are.
 */
export default popup(
  'Shop',
  has(Shop),
  {
    at: [0, -30],
    size: [640, 520],
    frame: 'orange',
    title: '钥匙商店',
    ribbon: { at: [0, 224], width: 420, colour: 'red' },
    guest: 'guest-shop',
    roof: sprite('awning', { at: [0, 186], picture: 'awning' }),
  },
  label('text', '钥匙能换提示，也能跳过关卡', { at: [0, 94], size: [560, 44], fontSize: 36 }),
  plate('plate', [330, 200], 0xede3ff, { at: [0, -66] }),
  sprite('key', { at: [-56, -66], picture: 'key-large' }),
  sprite('sparkles', { at: [-128, 2], picture: 'sparkles' }),
  whiteLabel('amount', 'x1', 'orange', { at: [88, -66], size: [150, 90], fontSize: 74, colour: '#FFC93C' }),
  button('giveUpBtn', '放弃', { at: [-155, -286], size: [270, 108], colour: 'grey', fontSize: 46 }),
  videoButton('videoBtn', '获取', { at: [155, -286], size: [290, 112], colour: 'orange', fontSize: 48 }),
);
