import {
  cutTo,
  effect,
  exchange,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  remark,
  show,
} from '../../../common/fix/index.ts';

/** Height of the shoes, which stand on the wrong sides of each other. */
export const SHOES = -392;
const across = ['left', 'right', 'tap'] as const;
/** A finger may push, lift or only touch what has to give way. */
const moved = ['pull', 'tap'] as const;

/** Each blames the next one, and all of them the umpire: nobody gives way before she has taken off what belongs to one side. */
export default {
  total: 130,
  riddle: true,
  fixes: [
    ...moved.map((way): Fix => ({ on: 'gl_hand_box', do: way, unless: ['1'], id: '1' })),
    ...across.map((way): Fix => ({ on: 'gl_face_box', do: way, unless: ['2'], id: '2' })),
    ...exchange('cupL', 'cupR', { id: '3' }),
    {
      on: 'gl_cloth',
      do: 'drop',
      onto: 'man_cloth',
      id: '4',
      runs: [hide('gl_cloth'), mend('man_cloth'), show('chill')],
    },
    ...['gl_slik', 'judge'].map(
      (onto): Fix => ({
        on: 'man_silk',
        do: 'drop',
        onto,
        needs: ['4'],
        unless: ['5'],
        id: '5',
        runs: [hide(['man_silk', 'chill']), mend('gl_slik')],
      }),
    ),
    ...across.map((way): Fix => ({ on: 'gm_face', do: way, needs: ['4'], unless: ['6'], id: '6' })),
    // Among states one thing is given for another: first the club, then the cap, then the collar.
    ...moved.map((way): Fix => ({ on: 'man_cap', do: way, needs: ['13'], unless: ['7'], id: '7' })),
    ...moved.map((way): Fix => ({ on: 'gm_hair_box', do: way, needs: ['6'], unless: ['8'], id: '8' })),
    ...moved.map((way): Fix => ({ on: 'gm_cloth_box', do: way, needs: ['7'], unless: ['9'], id: '9' })),
    ...moved.map((way): Fix => ({ on: 'man_hand_box', do: way, unless: ['10'], id: '10' })),
    ...across.map((way): Fix => ({ on: 'man_foot_box', do: way, needs: ['6'], unless: ['11'], id: '11' })),
    ...exchange('gm_foot_left', 'gm_foot_right', { needs: ['10'], id: '12' }),
    ...['gm_foot_left', 'gm_foot_right'].map(
      (on): Fix => ({ on, unless: ['12'], again: true, runs: [remark('shoes')] }),
    ),
    ...['mace_box', 'bag'].flatMap((on) =>
      moved.map(
        (way): Fix => ({
          on,
          do: way,
          uses: false,
          needs: ['11'],
          unless: ['13'],
          id: '13',
          runs: [hide('mace_box', 0.2)],
        }),
      ),
    ),
    { on: 'straw', do: 'pull', again: true, runs: [remark('straw')] },
    // A finger hears whose the things are, or who could do with them.
    { on: 'gl_cloth', again: true, runs: [remark('coat')] },
    { on: 'man_cloth', again: true, unless: ['4'], runs: [remark('bare')] },
    { on: 'man_silk', again: true, unless: ['4'], runs: [remark('5?')] },
    { on: 'man_silk', again: true, runs: [remark('warm')] },
    ...['cupL', 'cupR'].map((on): Fix => ({ on, again: true, unless: ['3'], runs: [remark('cups')] })),
    ...['gavel', 'socks'].map((on): Fix => ({ on, again: true, runs: [remark(on)] })),
    { on: 'bag', again: true, needs: ['13'], runs: [remark('bag')] },
    ...['napkin', 'receipt'].map((on): Fix => ({ on, do: 'drop', again: true, runs: [remark(on)] })),
  ],
  closing: [effect('drink'), cutTo('peace')],
} satisfies FixSceneOptions;
