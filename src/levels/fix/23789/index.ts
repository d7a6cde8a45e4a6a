import { effect, type Fix, type FixSceneOptions, moveBy, moveTo } from '../../../common/fix/index.ts';

/** Whoever leans away is put straight as a whole; the hedge behind them has come along. */
export default {
  total: 120,
  fixes: [
    { on: 'gl_face_box', do: 'left', way: 20, id: '1' },
    { on: 'gl_finger_box', id: '2' },
    { on: 'gl_foot_box', do: 'down', way: 20, id: '3' },
    { on: 'shoe', do: 'drop', onto: 'gl_shoe', id: '4' },
    { on: 'nohair_box', do: 'down', way: 20, id: '5' },
    { on: 'm_hand_box', do: 'left', also: 'up', way: 20, id: '6' },
    { on: 'm_finger_box', id: '7' },
    { on: 'm_foot_box', do: 'down', way: 20, id: '8' },
    { on: 'gr_bad_face', id: '9' },
    { on: 'gr_hand', do: 'down', way: 20, id: '10' },
    ...(['left', 'right'] as const).map(
      (way): Fix => ({
        on: 'gr_body',
        do: way,
        way: 20,
        id: '11',
        unless: ['11'],
        runs: [moveTo('gr', { angle: 0 }, 0.3)],
      }),
    ),
    { on: 'gr_cloth_san', do: 'drop', onto: 'gr_cloth_san_box', id: '12' },
  ],
  closing: [effect('cloth'), moveBy('shy', { y: 120 }, 0.4, 'backOut')],
} satisfies FixSceneOptions;
