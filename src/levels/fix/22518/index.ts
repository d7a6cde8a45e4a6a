import {
  bump,
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  moveTo,
  say,
  show,
} from '../../../common/fix/index.ts';

/** A wrong idea is seen for as long as somebody speaks of it; then the thing is back where it lay. */
const tries = (
  on: string,
  places: string,
  seen: string,
  line: string,
  hidden: readonly string[] = [],
): readonly Fix[] =>
  places.split(' ').map((onto) => ({
    on,
    do: 'drop',
    onto,
    again: true,
    runs: [
      moveTo(on, { opacity: 0 }, 0.02),
      hide(hidden),
      show(seen.split(' ')),
      say(line),
      hide(seen.split(' ')),
      show([on, ...hidden]),
    ],
  }));

/** What the crew gets rid of mends the boat, in whatever order: weeds, pot and pilot all find work. Then they dive, as deep as the pond is. */
export default {
  total: 110,
  photo: 30,
  fixes: [
    ...(['up', 'pull'] as const).map(
      (way): Fix => ({
        on: 'm_hair',
        do: way,
        unless: ['1'],
        id: '1',
        runs: [mend('m_hair'), hide(['leak', 'leaks']), show('stuffed'), bump('stuffed')],
      }),
    ),
    ...(['left', 'right'] as const).map((way): Fix => ({ on: 'r_cap1', do: way, unless: ['2'], id: '2' })),
    { on: 'r_hand1', id: '3' },
    { on: 'r_cloth', do: 'drop', onto: 'l_body_box', id: '4' },
    { on: 'glass', do: 'drop', onto: 'r_foot1', id: '5' },
    // Whether the foot is moved or the fish.
    ...(['down', 'pull', 'tap'] as const).map(
      (way): Fix => ({
        on: 'm_foot_box',
        do: way,
        unless: ['6'],
        id: '6',
        runs: [mend('m_foot_box'), show('navigator'), bump('navigator')],
      }),
    ),
    { on: 'l_trousers_box', id: '7', runs: [mend('l_trousers_box', 'l_trousers')] },
    { on: 'belt', do: 'drop', onto: 'm_cloth_box', id: '8' },
    { on: 'maskFace', wipe: true, id: '9', runs: [] },
    {
      on: 'cap',
      do: 'drop',
      onto: 'm_pot',
      id: '10',
      runs: [mend('m_pot'), hide('cap'), show('spare'), bump('spare')],
    },
    { on: 'l_hand_box', id: '11' },
    // Goggles are for eyes, a cap is for who salutes, a belt holds things together: all of it is wrong, and looks it.
    ...tries('glass', 'r_cap1 r_hand1', 'worn', 'glass@r_cap1'),
    ...tries('cap', 'maskFace', 'crowned', 'cap@maskFace'),
    ...tries('r_cloth', 'm_cloth_box m_pot', 'floats', 'r_cloth@m_cloth_box'),
    ...tries('belt', 'leaks', 'strap jet', 'belt@leaks', ['leak']),
    {
      on: 'spout',
      again: true,
      unless: ['1'],
      runs: [effect('pour'), hide('leak'), show('gush'), say('gushes'), hide('gush'), show('leak')],
    },
    { on: 'r_foot1', unless: ['5'], again: true, runs: [effect('duck'), say('pecks')] },
  ],
  closing: [effect('bubbles'), cutTo('sunk')],
} satisfies FixSceneOptions;
