/** The popup that offers another theme. */
import { has, label, sprite } from '../../../engine/scene/prefab.ts';
import { button, face, popup, videoButton } from '../../../framework/base/look.ts';
import { UnlockNewMode } from './UnlockNewMode.ts';

/**
 * Lays out the offer of a theme with its contents left open. `UnlockNewMode` fills in the picture
 * and `rate` at once, but `tip` only when the theme's data has arrived; until then the line stays
 * empty and `videoBtn` does nothing.
 */
export default popup(
  'UnlockNewMode',
  has(UnlockNewMode),
  {
    at: [0, -30],
    size: [660, 600],
    frame: 'orange',
    title: '模式解锁',
    ribbon: { at: [0, 262], width: 460, colour: 'red' },
    guest: 'guest-theme',
  },
  sprite('img', { at: [0, 68], size: [540, 262] }),
  face('imgFrame', 'picture-frame', [540, 262], { at: [0, 68] }),
  label('tip', '', { at: [0, -102], size: [580, 48], fontSize: 38 }),
  label('rate', '', { at: [0, -158], size: [580, 40], fontSize: 30, colour: '#E0445A' }),
  button('giveUpBtn', '放弃', { at: [-175, -296], size: [240, 108], colour: 'grey', fontSize: 44 }),
  videoButton('videoBtn', '解锁 x1', { at: [130, -296], size: [330, 116], colour: 'orange', fontSize: 48 }),
);
