import {
  bump,
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  moveTo,
  remark,
  say,
  show,
  swap,
  wear,
} from '../../../common/fix/index.ts';

/** Whatever she is given may land on her head as well as in her arms. */
const hers = ['girl_box', 'girl_face'];
/** Done while she hides her eyes, and while the hat does. */
const watched = { needs: ['4'], unless: ['5'] };
const unseen = { needs: ['hat'] };

const drawn = [effect('cloth'), moveTo('backdrop', { x: 0 }, 0.5), hide('sea')];
/** The trunk is open, and somebody has been sitting in it. */
const opens = [swap('lidShut', 'lidOpen'), show('wawa'), bump('wawa')];

/** Whoever has nothing left to look at turns round, tapped or pushed to whichever side. */
const turns = (face: string, after: string, id: string): Fix[] =>
  (['tap', 'pull'] as const).map((how) => ({ on: face, do: how, needs: [after], id }));

/**
 * Nothing that tells how it is done can be touched while the whole audience looks on, and that is one child. Whoever
 * looks away looks at something, and turns round when it is gone. The child looks away twice: a cape that hides nothing
 * makes her want to do magic herself.
 */
export default {
  total: 120,
  riddle: true,
  fixes: [
    // It runs to its end by itself, wherever it is taken.
    { on: 'backdrop', unless: ['1'], id: '1', runs: drawn },
    { on: 'backdrop', do: 'pull', unless: ['1'], id: '1', runs: drawn },
    { on: 'sea', do: 'pull', follows: false, unless: ['1'], id: '1', runs: drawn },
    ...turns('three_face_box', '1', '3'),
    ...(['tap', 'pull'] as const).map(
      (how): Fix => ({
        on: 'five_wawa_box',
        do: how,
        unless: ['open'],
        done: 'open',
        runs: opens,
      }),
    ),
    ...hers.map(
      (onto): Fix => ({
        on: 'wawa',
        do: 'drop',
        onto,
        id: '4',
        runs: [hide('wawa'), mend('girl_box'), wear('one', 'head', 1), wear('one', 'beam', 1)],
      }),
    ),
    // It lies over the boots, too.
    ...['three_yd_box', 'three_leg_box'].flatMap((on) =>
      (['up', 'tap'] as const).map(
        (how): Fix => ({
          on,
          do: how,
          needs: ['4'],
          unless: ['5'],
          uses: false,
          id: '5',
          runs: [mend('three_yd_box'), wear('one', 'head', 2), wear('one', 'beam', 0)],
        }),
      ),
    ),
    ...hers.map(
      (onto): Fix => ({
        on: 'rabbit',
        do: 'drop',
        onto,
        needs: ['5'],
        done: 'hat',
        points: 0,
        runs: [hide('rabbit'), mend('girl_hat'), wear('one', 'beam', 1), effect('magic'), say('vanish')],
      }),
    ),
    { on: 'rabbit', again: true, points: 0, runs: [remark('rabbit')] },
    { on: 'three_leg_box', do: 'up', ...unseen, unless: ['6'], id: '6' },
    { on: 'three_leg_box', ...unseen, unless: ['6'], id: '6' },
    ...turns('four_face_box', '10', '7'),
    ...turns('five_face_box', '9', '8'),
    { on: 'five_hand_box', ...watched, id: '9' },
    { on: 'five_hand_box', ...unseen, unless: ['9'], id: '9' },
    {
      on: 'gift',
      do: 'drop',
      onto: 'five_wawa_box',
      needs: ['open'],
      id: '10',
      runs: [hide('gift'), bump('five_wawa_box')],
    },
    {
      on: 'gift',
      do: 'drop',
      onto: 'five_wawa_box',
      unless: ['open'],
      done: 'open',
      id: '10',
      runs: [hide('gift'), ...opens],
    },
    { on: 'five_necklace', do: 'drop', onto: 'three_necklace', ...watched, id: '11' },
    { on: 'five_necklace', do: 'drop', onto: 'three_necklace', ...unseen, id: '11' },
    ...(['down', 'tap'] as const).flatMap((how): Fix[] =>
      [watched, unseen].map((when) => ({
        on: 'four_leg',
        do: how,
        ...when,
        id: '12',
        runs: [swap('four_leg', 'four_leg2')],
      })),
    ),
    { on: 'three_good_hair_box', id: '13' },
  ],
  closing: [effect('kidsYay'), cutTo('show')],
} satisfies FixSceneOptions;
