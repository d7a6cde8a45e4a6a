import {
  bump,
  effect,
  type FindOptions,
  hide,
  hit,
  look,
  moveBy,
  remark,
  say,
  show,
  together,
} from '../../../common/find/index.ts';

/** Whoever else has come for a child. */
const OTHERS = ['dinoMum', 'crocMum'];

const reach = [
  effect('boing'),
  bump('dino'),
  together(...['thing3', '3_touchShowNode', 'node_tab/3'].map((part) => moveBy(part, { x: -104, y: -300 }, 0.4))),
  say('reach'),
  remark('tall'),
];

/** Behind the double door wait three mothers. His is the one that he would not eat, and he bends down to her. */
export default {
  // The bottle hangs where only one of them can reach it.
  needs: {
    3: ['reached'],
    // Nobody believes the plant without a bite, nor that a small one has burst his smock.
    7: ['1'],
    8: ['9'],
    // What he leaves on his plate tells whose child he is.
    12: ['10'],
  },
  rules: [
    { on: 'dino', done: 'reached', uses: ['dino'], unless: ['reached'], runs: reach },
    { on: 'neck', done: 'reached', unless: ['reached'], runs: reach },
    { on: 'neck', do: 'up', done: 'reached', unless: ['reached'], runs: reach },
    { on: 'neck', do: 'down', again: true, runs: [bump('dino'), remark('neck')] },
    // Nobody believes portrait and beds before he has stretched, or has been measured.
    ...['4', '11'].flatMap((find) =>
      ['reached', 'measured'].map((proof) => ({ on: `${find}_touchShowNode`, needs: [proof], find })),
    ),
    { on: 'chart', do: 'drop', onto: 'dino', done: 'measured', again: true, runs: [bump('dino'), remark('measured')] },
    // Once he has been measured, it has nothing else to say.
    { on: 'chart', unless: ['measured'], again: true, runs: [remark('chart')] },
    { on: 'chart', again: true, runs: [remark('measured')] },
    // The paw on the sheet is compared with the print, or with the foot itself.
    { on: '5_touchShowNode', needs: ['2'], find: '5' },
    ...['foot', '2_touchShowNode'].map((onto) => ({
      on: '5_touchShowNode',
      do: 'drop' as const,
      onto,
      hit: hit.finger,
      find: '5',
    })),
    // A hand is what everybody would compare with the sheet as well.
    { on: 'hand', do: 'drop', onto: '5_touchShowNode', again: true, runs: [remark('hand')] },
    { on: 'hand', again: true, runs: [remark('hand')] },
    // Whoever tries the wall hears what it is afraid of; it is whole until he is tickled.
    { on: 'wall', again: true, runs: [remark('wall')] },
    ...(['pull', undefined] as const).map((way) => ({
      on: 'tail',
      ...(way && { do: way, way: 40 }),
      uses: true,
      unless: ['tickled'],
      done: 'tickled',
      bares: 6,
      runs: [bump('dino'), effect('boom'), hide('wall'), remark('tail')],
    })),
    { on: 'foot', do: 'drop', onto: '5_touchShowNode', unless: ['5'], find: '5' },
    { on: 'foot', again: true, runs: [remark('foot')] },
    // Whose lunch it was shows when one offers it to him.
    ...['9_touchShowNode', 'dino'].map((onto) => ({
      on: 'drumstick',
      do: 'drop' as const,
      onto,
      unless: ['10'],
      find: '10',
      runs: [effect('bonk'), bump('dino')],
    })),
    { on: 'drumstick', again: true, runs: [remark('drumstick')] },
    ...(['pull', 'up', 'down'] as const).map((way) => ({
      on: 'towel',
      do: way,
      way: 40,
      uses: true,
      bares: 2,
      runs: [effect('cloth'), hide('towel')],
    })),
    { on: 'towel', again: true, runs: [remark('towel')] },
    {
      on: 'men1',
      uses: true,
      bares: 12,
      runs: [effect('door'), hide('men1'), show(['men2', ...OTHERS]), look('men2'), remark('who')],
    },
  ],
  closing: [
    hide([...OTHERS, 'dino', 'here', 'teacher', 'kid1', 'chart', 'bench', 'hand', 'drumstick']),
    hide([2, 3, 6, 8, 9, 11, 12].map((id) => `thing${id}`)),
  ],
} satisfies FindOptions;
