import {
  bump,
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  moveTo,
  pause,
  remark,
  resemble,
  say,
  show,
  swap,
  wear,
} from '../../../common/fix/index.ts';

/**
 * One has a coat too many, and another stays behind his curtain because he has none. Who
 * lifts a camera lifts his shirt, whoever lets go of a friend pulls her hem, and only a seated man's leg trembles.
 */
export default {
  total: 130,
  riddle: true,
  // Still tucked in.
  opening: [wear('boyFri', 'vest', 1), wear('boyFri2', 'vest', 1), wear('girlFri', 'hem', 1)],
  fixes: [
    { on: 'coat', do: 'drop', onto: 'strangerMan_box', done: 'warm', runs: [hide('coat'), bump('feet'), say('warm')] },
    {
      on: 'strangerMan_box',
      needs: ['warm'],
      id: '1',
      runs: [
        hide(['strangerMan_box', 'feet']),
        show('strangerMan'),
        pause(0.9),
        moveBy('strangerMan', { x: 330 }, 0.8),
        hide('strangerMan'),
      ],
    },
    // Standing or on the sofa.
    ...['', '2'].flatMap((seat): Fix[] => [
      { on: `bf_face_box${seat}`, do: 'right', unless: ['2'], id: '2' },
      { on: `bf_white_box${seat}`, needs: ['5'], unless: ['4'], id: '4' },
      {
        on: `bf_hand_box${seat}`,
        do: 'up',
        needs: ['2'],
        unless: ['5'],
        id: '5',
        runs: [mend(`bf_hand_box${seat}`), wear('boyFri', 'vest', 0), wear('boyFri2', 'vest', 0)],
      },
    ]),
    // Her arm lies before half of the coat.
    ...['lb_cloth_box', 'lb_hand_box'].map(
      (on): Fix => ({
        on,
        do: 'pull',
        way: 30,
        unless: ['3'],
        uses: false,
        id: '3',
        runs: [mend('lb_cloth_box'), show('coat'), bump('coat')],
      }),
    ),
    { on: 'lb_hand_box', id: '6' },
    { on: 'lb_hand_box', do: 'pull', way: 30, needs: ['3'], unless: ['6'], id: '6' },
    {
      on: 'ladybro',
      do: 'drop',
      onto: 'pos',
      needs: ['6'],
      uses: true,
      id: '7',
      runs: [moveTo('ladybro', { x: 268, y: -284 }, 0.25), wear('girlFri', 'hem', 0)],
    },
    { on: 'bag1', uses: true, runs: [show('makeup'), bump('makeup')] },
    { on: 'makeup', do: 'drop', onto: 'gf_white', id: '8' },
    { on: 'gf_face_box', id: '9' },
    { on: 'gf_cloth_out', do: 'up', needs: ['7'], id: '10' },
    { on: 'besom', do: 'drop', onto: 'dirty', id: '11', runs: [effect('sweep'), hide(['besom', 'dirty'])] },
    {
      on: 'boyFri',
      do: 'drop',
      onto: 'boyFri_pos',
      needs: ['11'],
      id: '12',
      // The bag no longer stands before his legs.
      runs: [
        resemble('boyFri2', 'boyFri'),
        swap('boyFri', 'boyFri2'),
        moveBy('bag1', { x: -130 }, 0.2),
        moveBy('makeup', { x: -130 }, 0.2),
      ],
    },
    { on: 'bf_pants_box', do: 'pull', way: 20, needs: ['12'], id: '13' },
    // Whoever is only tapped tells where he is cold.
    { on: 'lb_cloth_box', again: true, points: 0, runs: [remark('sleeve')] },
    ...['', '2'].flatMap((seat): Fix[] => [
      { on: `bf_face_box${seat}`, unless: ['2'], again: true, points: 0, runs: [remark('heater')] },
      { on: `bf_hand_box${seat}`, unless: ['5'], again: true, points: 0, runs: [remark('heavy')] },
    ]),
    { on: 'gf_cloth_out', again: true, points: 0, runs: [remark('draught')] },
    { on: 'bf_pants_box', again: true, points: 0, runs: [remark('leg')] },
  ],
  closing: [cutTo('soldOut')],
} satisfies FixSceneOptions;
