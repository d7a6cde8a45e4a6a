/** The popup that keeps all levels open for another day. */
import { has, label, sprite } from '../../../engine/scene/prefab.ts';
import { button, plate, popup, videoButton } from '../../../framework/base/look.ts';
import { LoginSecondDay } from './LoginSecondDay.ts';

/**
 * Both time and surplusTime start empty; LoginSecondDay writes the first once on loading and the
 * second at each counted second. It also hides surplusTime when no countdown is set, which leaves
 * the space between plate and buttons free. The names 24Btn and noBtn are those it binds, and
 * 24Btn must keep its leading digits although the method behind it is called _24Btn.
 */
export default popup(
  'LoginSecondDay',
  has(LoginSecondDay),
  {
    at: [0, 0],
    size: [640, 520],
    frame: 'orange',
    title: '全部解锁',
    ribbon: { at: [0, 252], width: 440, colour: 'red' },
    guest: 'guest-all-unlocked',
    behind: [
      sprite('lockLeft', { at: [-186, 320], picture: 'lock-open' }),
      sprite('lockRight', { at: [186, 320], picture: 'lock-open' }),
    ],
  },
  sprite('pill', { at: [0, 152], size: [420, 62], tint: 0x5b4a72, picture: 'pill' }),
  sprite('stopwatch', { at: [-186, 154], picture: 'stopwatch' }),
  label('time', '', { at: [16, 152], size: [340, 50], fontSize: 33, colour: '#FFFFFF' }),
  plate('plate', [540, 196], 0xffe3bd, { at: [0, 2] }),
  sprite('clapper', { at: [-166, 4], picture: 'clapper' }),
  label('text', '观看视频\n<color=#E0445A>可以延长24小时</color>', { at: [82, 2], size: [330, 120], fontSize: 38 }),
  label('surplusTime', '', { at: [0, -140], size: [540, 40], fontSize: 30, colour: '#8C7A90' }),
  button('noBtn', '放弃', { at: [-155, -256], size: [270, 108], colour: 'grey', fontSize: 46 }),
  videoButton('24Btn', '+24h', { at: [155, -256], size: [290, 112], colour: 'orange', fontSize: 52 }),
);
