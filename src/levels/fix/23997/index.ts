import {
  bump,
  effect,
  exchange,
  type FixSceneOptions,
  hide,
  hit,
  mend,
  moveTo,
  show,
  swap,
} from '../../../common/fix/index.ts';

/** Of the girl on the right: in the way of whoever wants to drag her, so that they have their time after that. */
const HANDS = ['rg_hand_left', 'rg_hand_right'];

/** Eyes and the missing piece come in either order: four states of one snowman. */
export default {
  total: 120,
  opening: [hide(HANDS)],
  fixes: [
    { on: 'lg_glasses_box', do: 'right', way: 20, id: '1' },
    { on: 'lg_pocket', do: 'up', way: 20, uses: true, runs: [mend('lg_pocket'), show('cream_box'), bump('cream_box')] },
    { on: 'cream_box', do: 'drop', onto: 'lg_red', id: '2' },
    { on: 'lg_scarf_box', do: 'up', way: 20, id: '3' },
    { on: 'lb_scarf_white', do: 'up', way: 20, id: '4' },
    ...exchange('lb_cap_wrong', 'rb_cap_wrong', {
      id: '5',
      runs: [hide(['lb_cap_wrong', 'rb_cap_wrong']), show(['lb_cap_right', 'rb_cap_right'])],
    }),
    { on: 'lb_hand', id: '6' },
    ...exchange('right', 'left_right', {
      hit: hit.within(150),
      needs: ['5', '6'],
      id: '7',
      beside: [moveTo('rb_cap_right', { x: 84 }, 0.3)],
      runs: [show(HANDS)],
    }),
    { on: 'rg_hand_right', do: 'down', way: 20, id: '8' },
    { on: 'rg_hand_left', do: 'right', way: 20, id: '9' },
    {
      on: 'button_move',
      do: 'drop',
      onto: 'snow',
      unless: ['11'],
      id: '10',
      runs: [hide('button_move'), swap('snow1', 'snow2')],
    },
    {
      on: 'button_move',
      do: 'drop',
      onto: 'snow',
      needs: ['11'],
      id: '10',
      runs: [hide('button_move'), swap('snow3', 'snow4')],
    },
    {
      on: 'snowball',
      do: 'drop',
      onto: 'snow',
      unless: ['10'],
      id: '11',
      runs: [hide('snowball'), swap('snow1', 'snow3')],
    },
    {
      on: 'snowball',
      do: 'drop',
      onto: 'snow',
      needs: ['10'],
      id: '11',
      runs: [hide('snowball'), swap('snow2', 'snow4')],
    },
    { on: 'rg_black_box', do: 'up', way: 20, id: '12' },
  ],
  closing: [
    effect('drip'),
    moveTo('snow', { scaleY: 0.2 }, 0.8),
    hide('snow4'),
    show('melted'),
    moveTo('snow', { scaleY: 1 }, 0.01),
    show('owner', 0.2),
    bump('owner'),
  ],
} satisfies FixSceneOptions;
