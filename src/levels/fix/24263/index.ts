import {
  bump,
  cutTo,
  effect,
  exchange,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  resemble,
  show,
  swap,
  wear,
} from '../../../common/fix/index.ts';

/** Nobody wears out a new seat, and those who make faces at the screen are answered by it. What is wrong with the one who stands can be mended on his feet and on his seat. */
export default {
  total: 130,
  riddle: true,
  fixes: [
    {
      on: 'film',
      do: 'drop',
      onto: 'p2_sit_box',
      done: 'covered',
      uses: true,
      runs: [effect('cloth'), hide('film'), show('spread'), bump('spread')],
    },
    {
      on: 'p2',
      do: 'drop',
      onto: 'p2_sit_box',
      needs: ['covered'],
      id: '1',
      runs: [resemble('p2_sit', 'p2'), swap('p2', 'p2_sit')],
    },
    {
      on: 'p1_bad_face',
      needs: ['8'],
      id: '2',
      runs: [mend('p1_bad_face'), wear('p1', 'leftArm', 1), wear('p1', 'rightArm', 1)],
    },
    { on: 'p1_cloth_move', do: 'drop', onto: 'p4_cloth', needs: ['9'], id: '3' },
    { on: 'p1_stockings_right_box', do: 'up', needs: ['5'], id: '4' },
    ...exchange('p1_shoe_move', 'p3_shoe_move', { id: '5' }),
    ...['', '2'].flatMap((seat): Fix[] => [
      // Greasy fingers would not help.
      { on: `p2_glasses_box${seat}`, do: 'up', needs: ['12'], unless: ['6'], id: '6' },
      { on: `snacks_box${seat}`, unless: ['12'], id: '12' },
    ]),
    { on: 'p3_look_face_box', do: 'right', needs: ['12'], id: '7' },
    { on: 'pingmu', id: '8' },
    { on: 'p4_lound_face', needs: ['8'], id: '9', runs: [mend('p4_lound_face'), wear('p4', 'leftArm', 1)] },
    // The eggs are what he bids for the pancake.
    { on: 'p3_cloth', do: 'down', needs: ['7'], id: '10' },
    {
      on: 'p3_pocket',
      do: 'up',
      uses: true,
      runs: [mend('p3_pocket'), show('earphone_box'), bump('earphone_box')],
    },
    { on: 'earphone_box', do: 'drop', onto: 'p3_ears', id: '11' },
    // He counts the stops by them, until he hears them called.
    { on: 'banana', needs: ['11'], id: '13' },
  ],
  closing: [effect('brake'), effect('doorbell'), cutTo('street')],
} satisfies FixSceneOptions;
