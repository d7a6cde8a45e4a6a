/** The popup that opens a single locked level. */
import { has, label, sprite } from '../../../engine/scene/prefab.ts';
import { button, face, popup, videoButton, whiteLabel } from '../../../framework/base/look.ts';
import { VideoUnlock } from './VideoUnlock.ts';

/**
 * Lays out the offer for one locked level: its picture in a frame, a button to give up, one that
 * goes by way of a video, and a third one for unlocking more. `VideoUnlock` sits on the same root,
 * so the part names here are its handles. `tipText` starts empty and inactive. With a height of
 * 560 the panel ends at -280, while `unlockBtn` spans -328 to -440 and so hangs free below it.
 */
export default popup(
  'VideoUnlock',
  has(VideoUnlock),
  {
    at: [0, 20],
    size: [640, 560],
    frame: 'orange',
    title: '提前体验',
    ribbon: { at: [0, 294], width: 440, colour: 'red' },
    guest: 'guest-unlock',
  },
  label('text', '看视频解锁关卡', { at: [0, 206], size: [560, 44], fontSize: 38 }),
  sprite('img', { at: [0, 28], size: [500, 298] }),
  face('imgFrame', 'picture-frame', [500, 298], { at: [0, 28] }),
  sprite('lockKey', { at: [252, -96], picture: 'lock-key' }),
  label('tipText', '', { at: [0, -158], size: [560, 40], fontSize: 30, colour: '#2E9A3C', active: false }),
  button('noBtn', '放弃', { at: [-158, -250], size: [290, 112], colour: 'grey', fontSize: 46 }),
  videoButton('yesBtn', '立即体验', {
    at: [158, -250],
    size: [290, 112],
    colour: 'orange',
    fontSize: 44,
    sign: 'videoIcon',
  }),
  button(
    'unlockBtn',
    '',
    { at: [0, -384], size: [290, 112], colour: 'purple', fontSize: 40 },
    whiteLabel('more', '解锁更多', 'purple', { at: [0, 24], fontSize: 38 }),
    sprite('moreVideo', { at: [-52, -20], picture: 'sign-film-purple', scale: 0.9 }),
    whiteLabel('amount', '', 'purple', { at: [22, -20], fontSize: 32 }),
  ),
);
