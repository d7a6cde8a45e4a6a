/** The popup that asks for the host's login. */
import { has, label } from '../../../engine/scene/prefab.ts';
import { button, popup } from '../../../framework/base/look.ts';
import { Login2 } from './Login2.ts';

/**
 * Login2 binds yesBtn and noBtn by these names, so a new name must be given in both places. The
 * text breaks its own lines into three, and the label is 220 high to hold them.
 */
export default popup(
  'Login',
  has(Login2),
  {
    at: [0, -50],
    size: [640, 460],
    frame: 'orange',
    guest: 'guest-login',
    title: '欢迎使用我们的游戏',
    ribbon: { at: [0, 174], width: 580, colour: 'red', fontSize: 48 },
  },
  label('text', '根据相关规定,\n需要登录华为账号才能登录游戏,\n请先登录华为账号!', {
    at: [0, -40],
    size: [560, 220],
    fontSize: 36,
  }),
  button('noBtn', '取消', { at: [-155, -272], size: [270, 108], colour: 'grey', fontSize: 46 }),
  button('yesBtn', '立刻登录', { at: [155, -272], size: [290, 112], colour: 'green', fontSize: 46 }),
);
