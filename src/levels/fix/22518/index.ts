import {
  bump,
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  say,
  show,
} from '../../../common/fix/index.ts';

/** What the crew gets rid of mends the boat: weeds, pot and pilot all find work. Then they dive, as deep as the pond is. */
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
    // Both his hands are busy until then; and a foot that is lifted costs the captain his trousers.
    ...(['left', 'right'] as const).map(
      (way): Fix => ({ on: 'r_cap1', do: way, needs: ['3'], unless: ['2'], id: '2' }),
    ),
    // He would scream, and he cannot get it over a raised arm.
    { on: 'r_hand1', needs: ['5'], id: '3' },
    { on: 'r_cloth', do: 'drop', onto: 'l_body_box', needs: ['11'], id: '4' },
    { on: 'glass', do: 'drop', onto: 'r_foot1', id: '5' },
    // Whether the foot is moved or the fish.
    ...(['down', 'pull', 'tap'] as const).map(
      (way): Fix => ({
        on: 'm_foot_box',
        do: way,
        needs: ['8'],
        unless: ['6'],
        id: '6',
        runs: [mend('m_foot_box'), show('navigator'), bump('navigator')],
      }),
    ),
    // As long as a beak is free, he wants to be able to run.
    { on: 'l_trousers_box', needs: ['5'], id: '7', runs: [mend('l_trousers_box', 'l_trousers')] },
    { on: 'belt', do: 'drop', onto: 'm_cloth_box', id: '8' },
    { on: 'maskFace', wipe: true, id: '9', runs: [] },
    // The weeds hold the pot.
    {
      on: 'cap',
      do: 'drop',
      onto: 'm_pot',
      needs: ['1'],
      id: '10',
      runs: [mend('m_pot'), hide('cap'), show('spare'), bump('spare')],
    },
    // Nobody salutes a pot.
    { on: 'l_hand_box', needs: ['10'], id: '11' },
    // Goggles are for eyes, a vest is for the captain, a belt for bare bellies: all of it is wrong.
    { on: 'r_foot1', again: true, runs: [effect('duck'), say('pecks')] },
  ],
  closing: [effect('bubbles'), cutTo('sunk')],
} satisfies FixSceneOptions;
