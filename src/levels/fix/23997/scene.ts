import { actor, bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -23997,
  level,
  texts,
  zooms: true,
  people: [
    actor('owner', [0, -150], { scale: 0.86, active: false }),
    poser(
      'leftGirl',
      'lg',
      [-272, -352],
      ['red=lg_red', 'goggles=lg_glasses_box', 'scarf=lg_scarf_box', 'pocket=lg_pocket'],
      { scale: 1.02 },
    ),
    poser('left_right', 'rb', [272, -352], [], { scale: 1.02 }),
    sprite('white=rb_cap_wrong', { at: [272, 44] }),
    sprite('red=rb_cap_right', { at: [272, 44], active: false }),
    poser('right', 'rg', [84, -352], ['ankle=rg_black_box', 'leftArm=rg_hand_right', 'fish=rg_hand_left'], {
      scale: 1.02,
    }),
    poser('leftBoy', 'lb', [-84, -352], ['white=lb_scarf_white', 'rightArm=lb_hand'], { scale: 1.02 }),
    sprite('red=lb_cap_wrong', { at: [-84, 44] }),
    sprite('white=lb_cap_right', { at: [-84, 44], active: false }),
    node(
      'snow',
      { at: [0, -452], size: [170, 380] },
      ...[1, 2, 3, 4].map((i) => sprite(`snow${i}=snow${i}`, { ownOrigin: true, scale: 0.8, active: i === 1 })),
      sprite('melted=melted', { at: [0, 20], active: false }),
    ),
    sprite('ball=snowball', { at: [-300, -424] }),
    sprite('buttons=button_move', { at: [190, -436] }),
    sprite('cream=cream_box', { at: [-262, -280], active: false }),
    bubbleOf('左边的姑娘:girl', [-170, 150]),
    bubbleOf('左边的小伙:youngMan', [-90, 160], { tail: 0 }),
    bubbleOf('右边的姑娘:woman', [90, 150], { tail: 0 }),
    bubbleOf('右边的小伙:boy', [170, 160]),
  ],
});
