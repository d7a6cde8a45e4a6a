import { bump, effect, exchange, type FixSceneOptions, mend, show, swap } from '../../../common/fix/index.ts';

/** He sits down first; what is wrong with him shows only then. */
export default {
  total: 130,
  fixes: [
    { on: 'p2_stand', do: 'drop', onto: 'p2_sit_box', id: '1', runs: [swap('p2_stand', 'p2_sit')] },
    { on: 'p1_bad_face', id: '2' },
    { on: 'p1_cloth_move', do: 'drop', onto: 'p4_cloth', id: '3' },
    { on: 'p1_stockings_right_box', do: 'up', way: 20, id: '4' },
    ...exchange('p1_shoe_move', 'p3_shoe_move', { id: '5' }),
    { on: 'p2_glasses_box', do: 'up', way: 20, needs: ['1'], id: '6' },
    { on: 'p3_look_face_box', do: 'right', way: 20, id: '7' },
    { on: 'pingmu', id: '8' },
    { on: 'p4_lound_face', id: '9' },
    { on: 'p3_cloth', do: 'down', way: 20, id: '10' },
    {
      on: 'p3_pocket',
      do: 'up',
      way: 20,
      uses: true,
      runs: [mend('p3_pocket'), show('earphone_box'), bump('earphone_box')],
    },
    { on: 'earphone_box', do: 'drop', onto: 'p3_ears', id: '11' },
    { on: 'snacks_box', needs: ['1'], id: '12' },
    { on: 'banana', id: '13' },
  ],
  closing: [effect('brake'), effect('doorbell'), show('end'), bump('end')],
} satisfies FixSceneOptions;
