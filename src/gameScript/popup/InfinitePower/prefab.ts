/** The popup that leads to endless stamina. */
import { has, label, sprite } from '../../../engine/scene/prefab.ts';
import { button, popup, videoButton } from '../../../framework/base/look.ts';
import { InfinitePower } from './InfinitePower.ts';

/**
 * A third of 500, about 166.7, is the distance between neighbouring grade labels. With i running
 * from 0 to 2, i - 1 gives -1, 0 and 1, so the labels stand at about x -178.7, -12 and 154.7,
 * centred on the same -12 as the range sprite.
 */
const THIRD = 500 / 3;

/**
 * The V labels are named one above their index, grade1 to grade3. The amount label starts empty
 * and shows nothing until a text is written to it.
 */
export default popup(
  'InfinitePower',
  has(InfinitePower),
  {
    at: [0, -6],
    size: [660, 512],
    frame: 'blue',
    title: '无限体力',
    ribbon: { at: [0, 242], width: 440, colour: 'blue' },
    guest: 'guest-infinite',
    behind: [
      sprite('left', { at: [-180, 330], picture: 'lightning-prize', angle: 12 }),
      sprite('right', { at: [180, 330], picture: 'lightning-prize', angle: -12 }),
    ],
  },
  label('text', '看3次视频\n<color=#1F7FC4>24小时内体力不限</color>', { at: [0, 128], size: [580, 100], fontSize: 38 }),
  sprite('battery', { at: [0, -28], picture: 'battery' }),
  ...['V1', 'V2', 'V3'].map((text, i) =>
    label(`grade${i + 1}`, text, { at: [-12 + (i - 1) * THIRD, -28], fontSize: 44, weight: 900, colour: '#B7A6CC' }),
  ),
  sprite('range', { at: [-12, -28], size: [490, 96], picture: 'battery-charge' }),
  label('amount', '', { at: [0, -126], size: [500, 50], fontSize: 36 }),
  button('giveUpBtn', '放弃', { at: [-160, -258], size: [270, 108], colour: 'grey', fontSize: 46 }),
  videoButton('videoBtn', '升级', { at: [160, -258], size: [290, 112], colour: 'orange', fontSize: 48 }),
);
