/** The popup that shows a tip or an answer. */
import { doubleFingerScaleCtl } from '../../../common/hands/doubleFingerScaleCtl.ts';
import { has, label, mask, node, sprite } from '../../../engine/scene/prefab.ts';
import { button, face, plate, popup, videoButton } from '../../../framework/base/look.ts';
import { Tip } from './Tip.ts';

/**
 * Lays out one panel for two kinds of content. It starts with the plate for words; `imgBg` and
 * `imgText` are inactive until `Tip` has a picture to show. That picture is added to `img` inside
 * the mask `window`, which cuts it to 636 by 640 and carries the control for moving it. `imgFrame`
 * comes after the mask so that it is drawn over the picture's edge.
 */
export default popup(
  'Tip',
  has(Tip),
  {
    at: [0, -30],
    size: [640, 500],
    frame: 'orange',
    title: '提示',
    ribbon: { at: [0, 212], width: 420, colour: 'red' },
    guest: 'guest-tip',
    behind: [sprite('bulb', { at: [146, 372], picture: 'bulb' })],
  },
  plate('textBg', [556, 300], 0xffebc8, { at: [0, -14] }),
  label('text', '', { at: [0, -14], size: [508, 270], fontSize: 36, least: 0.66 }),
  node(
    'imgBg',
    { at: [0, 16], size: [636, 640], active: false },
    mask('window', { size: [636, 640] }, [has(doubleFingerScaleCtl, { defaultScaling: 1 })], node('img')),
    face('imgFrame', 'picture-frame', [636, 640]),
  ),
  label('imgText', '温馨提示：图片可以上下左右滑动查看', {
    at: [0, -332],
    size: [620, 36],
    fontSize: 27,
    active: false,
  }),
  videoButton('yesBtn', '查看答案', {
    at: [-158, -284],
    size: [290, 108],
    colour: 'orange',
    fontSize: 40,
    sign: 'video',
  }),
  button('noBtn', '我知道了', { at: [158, -284], size: [290, 108], colour: 'green', fontSize: 46 }),
);
