import {
  bump,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  moveTo,
  show,
  swap,
} from '../../../common/fix/index.ts';

/** Each of two red packets buys whatever has not been bought yet; the bridesmaid first leaves her seat to the best man. */
const gifts = ['redPacket1', 'redPacket2'].flatMap((packet): Fix[] => [
  {
    on: packet,
    do: 'drop',
    onto: 'bed_box',
    unless: ['12'],
    id: '12',
    runs: [hide(packet), swap('bed_box', 'newBed')],
  },
  { on: packet, do: 'drop', onto: 'bride_box', unless: ['14'], id: '14', runs: [hide(packet), mend('bride_box')] },
]);

export default {
  total: 130,
  fixes: [
    ...(['left', 'right'] as const).map(
      (way): Fix => ({ on: 'br_head_box', do: way, way: 20, unless: ['1'], id: '1' }),
    ),
    { on: 'bm_hand_box', id: '2' },
    { on: 'bm_bag_box', do: 'drop', onto: 'b_head', id: '9' },
    {
      on: 'bridesmaid',
      do: 'drop',
      onto: 'bride',
      uses: true,
      id: '3',
      runs: [moveTo('bridesmaid', { x: -152, y: -330 }, 0.3)],
    },
    { on: 'lamp', do: 'up', way: 20, uses: true, runs: [moveBy('lamp', { y: 90 }, 0.25), hide('lamp', 0.2)] },
    {
      on: 'new_photo',
      do: 'drop',
      onto: 'old_photo',
      id: '4',
      runs: [hide(['new_photo', 'old_photo']), show('new_photo2')],
    },
    { on: 'b_gm_hand_box', id: '5' },
    {
      on: 'b_bg_hand_box',
      do: 'left',
      way: 20,
      needs: ['8'],
      unless: ['6'],
      id: '6',
      runs: [moveBy('bridegroom', { x: -66 }, 0.25), mend('b_bg_hand_box')],
    },
    // Or she takes his.
    {
      on: 'b_b_hand_box',
      do: 'right',
      way: 20,
      needs: ['8'],
      unless: ['6'],
      id: '6',
      runs: [moveBy('bride', { x: 66 }, 0.25), mend('b_b_hand_box')],
    },
    {
      on: 'groomsman',
      do: 'drop',
      onto: 'groomsman2',
      needs: ['3'],
      uses: true,
      id: '8',
      runs: [moveTo('groomsman', { x: 296, y: -330 }, 0.3)],
    },
    { on: 'b_head_box', do: 'left', way: 20, needs: ['9'], id: '10' },
    ...['hn1', 'hn2', 'hn3'].map((on): Fix => ({ on, partOf: '11' })),
    { on: 'pocket', do: 'up', way: 20, uses: true, runs: [mend('pocket'), show('redPacket1'), bump('redPacket1')] },
    ...gifts,
    { on: 'shoe', do: 'drop', onto: 'foot', id: '13' },
  ],
  closing: [show('dock'), moveBy('dock', { x: -610 }, 1), effect('knock')],
} satisfies FixSceneOptions;
