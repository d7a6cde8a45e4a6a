import { cutTo, effect, exchange, type Fix, type FixSceneOptions, hide, mend } from '../../../common/fix/index.ts';

/** Height of the shoes, which stand on the wrong sides of each other. */
export const SHOES = -392;
const across = ['left', 'right'] as const;

/** Each blames the next one, and all of them the umpire: nobody gives way before she has taken off what belongs to one side. */
export default {
  total: 130,
  riddle: true,
  fixes: [
    { on: 'gl_hand_box', id: '1' },
    ...across.map((way): Fix => ({ on: 'gl_face_box', do: way, unless: ['2'], id: '2' })),
    ...exchange('cupL', 'cupR', { id: '3' }),
    { on: 'gl_cloth', do: 'drop', onto: 'man_cloth', id: '4', runs: [hide('gl_cloth'), mend('man_cloth')] },
    { on: 'man_silk', do: 'drop', onto: 'gl_slik', needs: ['4'], id: '5' },
    ...across.map((way): Fix => ({ on: 'gm_face', do: way, needs: ['4'], unless: ['6'], id: '6' })),
    // Among states one thing is given for another: first the club, then the cap, then the collar.
    { on: 'man_cap', do: 'up', also: 'left', needs: ['13'], id: '7' },
    { on: 'gm_hair_box', needs: ['6'], id: '8' },
    { on: 'gm_cloth_box', do: 'up', needs: ['7'], id: '9' },
    { on: 'man_hand_box', id: '10' },
    ...across.map((way): Fix => ({ on: 'man_foot_box', do: way, needs: ['6'], unless: ['11'], id: '11' })),
    ...exchange('gm_foot_left', 'gm_foot_right', { needs: ['10'], id: '12' }),
    { on: 'mace_box', needs: ['11'], id: '13' },
  ],
  closing: [effect('drink'), cutTo('peace')],
} satisfies FixSceneOptions;
