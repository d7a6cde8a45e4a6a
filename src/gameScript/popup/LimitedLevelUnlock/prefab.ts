/** The popup that opens a limited level. */
import { has, label, sprite } from '../../../engine/scene/prefab.ts';
import { button, face, plate, popup } from '../../../framework/base/look.ts';
import { coinCounter } from '../../item/limitedCoins.ts';
import { LimitedLevelUnlock } from './LimitedLevelUnlock.ts';

/**
 * The img sprite has no picture here, because LimitedLevelUnlock.onLoad sets the banner of the
 * chosen level. Its frame repeats the same place and the size of 500 by 298, so the two must be
 * changed together. The otherBtn stands in a row of its own below the other two, which leaves no
 * hole between them when it is hidden.
 */
const prefab = popup(
  'LimitedLevelUnlock',
  has(LimitedLevelUnlock),
  {
    at: [0, 20],
    size: [640, 560],
    frame: 'orange',
    title: '解锁关卡',
    ribbon: { at: [0, 294], width: 440, colour: 'red' },
    guest: 'guest-coins',
    behind: [sprite('bigCoin', { at: [186, 386], picture: 'coin', scale: 1.6 })],
  },
  sprite('img', { at: [0, 70], size: [500, 298] }),
  face('imgFrame', 'picture-frame', [500, 298], { at: [0, 70] }),
  plate('pricePlate', [480, 76], 0xffebc8, { at: [0, -130] }),
  label('costs', '消耗', { at: [-142, -130], fontSize: 36 }),
  sprite('coin', { at: [-63, -130], picture: 'coin' }),
  label('price', 'X3解锁关卡', { at: [80, -130], fontSize: 38, colour: '#E2682A' }),
  button('noBtn', '放弃', { at: [-158, -250], size: [290, 108], colour: 'grey', fontSize: 46 }),
  button('yesBtn', '解锁', { at: [158, -250], size: [290, 112], colour: 'green', fontSize: 50 }),
  button('otherBtn', '其它限定关卡', { at: [0, -384], size: [380, 96], colour: 'blue', fontSize: 42 }),
);

/** The counter stands above the mask, in its corner. */
export default { ...prefab, children: [...prefab.children, coinCounter(true)] };
