/** The popup that sells a theme. */
import { has, label, type Part, type Prefab, sprite } from '../../../engine/scene/prefab.ts';
import { button, face, popup, videoButton } from '../../../framework/base/look.ts';
import { ModeUnlcok } from './ModeUnlcok.ts';

/**
 * What differs between popups built by offer. Without a picture the img sprite gets no picture key
 * at all, and without a text the tip starts empty, so a component can fill both later. The first
 * of the two things behind stands at x -186, the second at 186.
 */
export interface Offer {
  title: string;
  guest: string;
  picture?: string;
  text?: string;
  /** Two things beside the guest. */
  behind: readonly [string, string];
}

/** A picture of what is sold, and a video for it. */
export const offer = (name: string, component: Part, { title, guest, picture, text = '', behind }: Offer): Prefab =>
  popup(
    name,
    component,
    {
      at: [0, 0],
      size: [660, 540],
      frame: 'orange',
      title,
      ribbon: { at: [0, 262], width: 460, colour: 'red' },
      guest,
      behind: behind.map((thing, i) => sprite(`thing${i}`, { at: [i ? 186 : -186, 350], picture: thing })),
    },
    sprite('img', { at: [0, 68], size: [540, 262], ...(picture && { picture }) }),
    face('imgFrame', 'picture-frame', [540, 262], { at: [0, 68] }),
    label('tip', text, { at: [0, -120], size: [580, 50], fontSize: 38 }),
    button('giveUpBtn', '放弃', { at: [-175, -266], size: [240, 108], colour: 'grey', fontSize: 44 }),
    videoButton('videoBtn', '解锁', { at: [130, -266], size: [330, 116], colour: 'orange', fontSize: 48 }),
  );

/**
 * Leaves out picture and text because both depend on the offered theme: ModeUnlcok sets the img
 * source on loading and writes the tip when the theme's name is known.
 */
export default offer('ModeUnlock', has(ModeUnlcok), {
  title: '主题解锁',
  guest: 'guest-theme-locked',
  behind: ['candle', 'ghost-small'],
});
