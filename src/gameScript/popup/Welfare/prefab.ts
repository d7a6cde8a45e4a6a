/** The popup with the gift of the second day. */
import { has, label, sprite } from '../../../engine/scene/prefab.ts';
import { button, plate, popup } from '../../../framework/base/look.ts';
import { Welfare } from './Welfare.ts';

/**
 * Shows the gift as a row of calendar, arrow and present on a plate, with the button to collect it
 * below. `Welfare` binds `yesBtn` and `noBtn` and switches `lock` by these names, so they must
 * change together. The cross to close is a plain sprite, not a `button`.
 */
export default popup(
  'Welfare',
  has(Welfare),
  {
    at: [0, -40],
    size: [620, 480],
    frame: 'orange',
    title: '第二天登录',
    ribbon: { at: [0, 193], width: 500, colour: 'red' },
    guest: 'guest-next-day',
  },
  plate('plate', [540, 180], 0xffebc8, { at: [0, 10] }),
  sprite('calendar', { at: [-160, 10], picture: 'calendar' }),
  sprite('arrow', { at: [-24, 10], picture: 'arrow' }),
  sprite('gift', { at: [122, 10], picture: 'gift' }),
  label('text', '可以领取免费解锁关卡1次', { at: [0, -126], size: [560, 44], fontSize: 36 }),
  button('yesBtn', '领取', { at: [0, -266], size: [400, 116], colour: 'green', fontSize: 54 }),
  sprite('lock', { at: [168, -222], picture: 'lock' }),
  sprite('noBtn', { at: [300, 190], picture: 'close' }),
);
