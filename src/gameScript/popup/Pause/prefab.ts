/** The popup behind the house button of a level. */
import { has, label } from '../../../engine/scene/prefab.ts';
import { button, popup, videoButton } from '../../../framework/base/look.ts';
import { Pause } from './Pause.ts';

/**
 * Lays out the popup as plain data: its name, the `Pause` component it carries, the look of its
 * frame, then what stands on it. The two upper buttons are 258 wide with centres 280 apart, so
 * widening either by more than 22 closes the gap between them.
 */
export default popup(
  'Pause',
  has(Pause),
  {
    at: [0, -40],
    size: [620, 470],
    frame: 'orange',
    title: '温馨提示',
    ribbon: { at: [0, 188], width: 500, colour: 'red' },
    guest: 'guest-pause',
  },
  label('text', '离开关卡将失去所有难度', { at: [0, 98], size: [540, 50], fontSize: 35 }),
  label('question', '确定离开？', { at: [0, 46], size: [540, 50], fontSize: 38, colour: '#E0445A' }),
  button('leaveBtn', '离开关卡', { at: [-140, -66], size: [258, 90], colour: 'grey', fontSize: 38 }),
  videoButton('jumpBtn', '跳过关卡', { at: [140, -66], size: [258, 90], colour: 'orange', fontSize: 36 }),
  button('continueBtn', '继续游戏', { at: [0, -232], size: [420, 116], colour: 'green', fontSize: 52 }),
);
