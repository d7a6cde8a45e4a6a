import {
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  moveTo,
  remark,
  show,
  wear,
} from '../../../common/fix/index.ts';

/** One repair, whether these are tapped or pulled to any side. */
const touched = (id: string, things: readonly string[], more: Partial<Pick<Fix, 'needs' | 'runs'>> = {}): Fix[] =>
  things.flatMap((on) => (['tap', 'pull'] as const).map((how): Fix => ({ on, do: how, id, unless: [id], ...more })));

const straight = [moveTo('black_b_cap', { y: 10, angle: 0 }, 0.2)];

/** They have passed; only their hands, feet and necks do not know it yet, and let go in the order in which one parks: the brake of a hand is somebody's hand. */
export default {
  total: 120,
  riddle: true,
  photo: -30,
  fixes: [
    { on: 'rubbish', id: '1' },
    { on: 'take_eyeglasses', do: 'drop', onto: 'red_g_box', id: '2' },
    ...touched('3', ['red_g_body', 'red_g_box', 'red_gown'], {
      needs: ['2'],
      runs: [mend('red_g_body'), wear('red_g', 'head', 2)],
    }),
    { on: 'razor', do: 'drop', onto: 'razor_box', id: '4', runs: [hide('razor'), mend('razor_box'), show('fist')] },
    ...touched('5', ['brown_g_face_box', 'brown_gown'], { runs: [hide('brown_cap'), mend('brown_g_face_box')] }),
    { on: 'blue_b_body', needs: ['10'], id: '6' },
    { on: 'black_g_face_box', needs: ['6'], id: '7' },
    ...touched('8', ['brown_blue_hand_g', 'blue_hand'], {
      runs: [effect('creak'), mend('brown_blue_hand_g'), mend('blue_hand')],
    }),
    ...(['tap', 'pull'] as const).map(
      (how): Fix => ({ on: 'fist', do: how, unless: ['8'], again: true, points: 0, runs: [remark('fist')] }),
    ),
    { on: 'blue_b_love', needs: ['4'], id: '9' },
    ...touched('10', ['black_b_foot'], { needs: ['8'] }),
    ...touched('11', ['black_b_body_box'], { needs: ['10'] }),
    { on: 'black_b_cap', do: 'turn', way: 0, id: '12', uses: true, runs: straight },
    { on: 'black_b_cap', id: '12', unless: ['12'], uses: true, runs: straight },
  ],
  closing: [effect('engine'), cutTo('ride')],
} satisfies FixSceneOptions;
