/** The popup at the end of a level's countdown. */
import { has, node, sprite } from '../../../engine/scene/prefab.ts';
import { button, popup, videoButton } from '../../../framework/base/look.ts';
import { TimeEnd } from './TimeEnd.ts';

/**
 * Lays out the end of the countdown. The marks of ringing stand in a node of their own, so that
 * `TimeEnd` can show and hide them while the clock swings. The caption of `yesBtn` is empty here
 * and named 'time', under which `onLoad` writes the seconds.
 */
export default popup(
  'TimeEnd',
  has(TimeEnd),
  {
    at: [0, -50],
    size: [620, 440],
    frame: 'orange',
    title: '没时间了~',
    ribbon: { at: [0, 163], width: 500, colour: 'red' },
    guest: 'guest-time-end',
  },
  node(
    'ringing',
    { at: [0, 34] },
    sprite('left', { at: [-138, 0], scale: [-1, 1], picture: 'clock-ringing' }),
    sprite('right', { at: [138, 0], picture: 'clock-ringing' }),
  ),
  sprite('clock', { at: [0, 34], picture: 'clock' }),
  button('noBtn', '重新开始', { at: [0, -106], size: [320, 88], colour: 'blue', fontSize: 38 }),
  videoButton('yesBtn', '', { at: [0, -232], size: [440, 116], colour: 'orange', fontSize: 50, caption: 'time' }),
);
