/** The popup that asks for a rating. */
import { has, label, node, sprite } from '../../../engine/scene/prefab.ts';
import { button, face, popup, whiteLabel } from '../../../framework/base/look.ts';
import { TouchSound2 } from '../../../framework/component/TouchSound2.ts';
import { Comment } from './Comment.ts';
import { Stars } from './Stars.ts';

/**
 * Lays out the rating popup: five grey stars, each with a hidden bright one inside, above the
 * buttons for giving up and confirming. Stars goes by position and not by name: it numbers the
 * children of 'stars' in order and lights the first child of each, so another node among them
 * would shift the count.
 */
const stars = Array.from({ length: 5 }, (_, i) =>
  sprite(
    `star${i + 1}`,
    { at: [-224 + 112 * i, 0], picture: 'star-grey' },
    sprite('shine', { picture: 'star-small', active: false }),
  ),
);

/**
 * 'notYet' covers the confirm button with a grey face of the same size and text; Comment shows it
 * as long as no star is chosen.
 */
export default popup(
  'Comment',
  has(Comment),
  {
    at: [0, -40],
    size: [660, 440],
    frame: 'orange',
    title: '请给我们游戏评价',
    ribbon: { at: [0, 173], width: 600, colour: 'red', fontSize: 50 },
    guest: 'guest-comment',
    behind: [sprite('heart', { at: [0, 360], picture: 'heart' })],
  },
  node('stars', { at: [0, 34] }, [has(Stars), has(TouchSound2, { clickSound: 'star' })], ...stars),
  sprite('hand', { at: [250, -30], picture: 'hand' }),
  label('text', '你的五星好评是对我们最好的鼓励！', { at: [0, -128], size: [590, 44], fontSize: 34 }),
  button('giveUpBtn', '放弃', { at: [-155, -258], size: [270, 108], colour: 'grey', fontSize: 46 }),
  button(
    'define',
    '确定',
    { at: [155, -258], size: [290, 112], colour: 'green', fontSize: 50 },
    node(
      'notYet',
      {},
      face('greyPlate', 'button-grey-face', [290, 112]),
      whiteLabel('greyText', '确定', 'grey', { at: [0, 4], fontSize: 50 }),
    ),
  ),
);
