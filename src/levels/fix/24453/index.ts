import {
  anyhow,
  bump,
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  moveTo,
  remark,
  say,
  show,
  swap,
} from '../../../common/fix/index.ts';

/** What a tap is answered where a long press is asked for: `early` until the steps `first` are done, then `more`. */
const waits = (on: string, early: string, more: string, ...first: readonly string[]): Fix[] => [
  ...first.map((step): Fix => ({ on, unless: [step], again: true, runs: [remark(early)] })),
  { on, again: true, runs: [remark(more)] },
];

const straightened = [moveTo('plate', { x: -306, y: -262, angle: 0 }, 0.3)];

/** Whatever he has had so far went back at six. He wants it in writing that this one is real, and the crooked number plate says so; who could tell lies under a car with a flat tyre. */
export default {
  riddle: true,
  total: 120,
  opening: [say('101')],
  fixes: [
    ...anyhow({ on: 'car_door', id: '1', runs: [effect('door'), swap('car_door', 'shut')] }),
    // The hand is no friend's hand: it keeps his legs from going.
    ...anyhow({ on: 'p2_right_hand', needs: ['8'], id: '2' }),
    // Held by her feet, or pulled out by them.
    ...[{ do: 'hold', seconds: 1 } as const, { do: 'pull' } as const].map(
      (way): Fix => ({
        ...way,
        on: 'p1_body_lie',
        needs: ['11', '2'],
        id: '3',
        runs: [hide('p1_body_lie', 0.2), show('p1', 0.2)],
      }),
    ),
    // Whoever is only tapped says what comes first, then asks for more time.
    ...waits('p1_body_lie', '3?', 'pull', '11', '2'),
    ...waits('broken_box', '9?', 'press', '1'),
    ...waits('hircus', '12?', 'rub', '3'),
    ...anyhow({ on: 'p1_shoulder_box', id: '4' }),
    { on: 'silk_box', do: 'drop', onto: 'silk', id: '5' },
    { on: 'flower_move', do: 'drop', onto: 'flower2', needs: ['3'], id: '6' },
    { on: 'p2_tag', needs: ['10'], id: '7' },
    ...anyhow({ on: 'p2_face', id: '8' }),
    {
      on: 'broken_box',
      do: 'hold',
      seconds: 1,
      needs: ['1'],
      id: '9',
      runs: [effect('boing'), hide('broken_box', 0.2)],
    },
    // Whether it is turned, or shown to him who wants to read it.
    ...(['tap', 'pull'] as const).map(
      (way): Fix => ({ on: 'plate', do: way, unless: ['10'], id: '10', runs: straightened }),
    ),
    { on: 'pump', id: '11', runs: [effect('breeze'), hide('flat', 0.3), bump('car'), hide('pump')] },
    { on: 'hircus', do: 'hold', seconds: 1, needs: ['3'], id: '12' },
    { on: 'hircus', do: 'pull', needs: ['3'], id: '12' },
  ],
  closing: [cutTo('six'), effect('clock'), show('guest', 0.2), effect('bird')],
} satisfies FixSceneOptions;
