import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  glance,
  hide,
  moveTo,
  pause,
  remark,
  show,
} from '../../../common/find/index.ts';

/**
 * The hotel has covered up for him: plasters on the scratches, December over March, and the picture is hung straight
 * until he breathes again. Whoever knocks at the door has not read its sign.
 */
export default {
  // The room goes on at both sides.
  opening: [glance],
  // Each could still be a human's whim.
  needs: { 6: ['10'], 11: ['feet'], 12: ['feet'], 16: ['5'] },
  rules: [
    { on: 'maid', again: true, runs: [remark('maid')] },
    // A tip is for somebody, and a log is a toothpick as soon as one sees who uses it.
    { on: 'honey', again: true, runs: [bump('honey'), remark('honey')] },
    { on: 'honey', do: 'drop', onto: 'maid', find: '4', uses: true, runs: [hide('honey')] },
    { on: 'log', again: true, runs: [bump('log'), remark('log')] },
    {
      on: 'log',
      do: 'drop',
      onto: 'mouth',
      find: '10',
      uses: true,
      runs: [hide('log'), effect('crack'), show('picks'), bump('picks')],
    },
    // Four slippers could be two guests, until one has looked under the quilt.
    ...(['tap', 'up'] as const).map(
      (how): FindRule => ({
        on: 'hem',
        do: how,
        unless: ['feet'],
        done: 'feet',
        uses: true,
        runs: [effect('cloth'), show('paws'), bump('paws'), remark('feet')],
      }),
    ),
    { on: 'plasters', uses: true, bares: 5, runs: [effect('cloth'), hide('plasters', 0.2)] },
    { on: 'leaf', uses: true, bares: 14, runs: [effect('page'), hide('leaf', 0.2)] },
    {
      on: 'straight',
      uses: true,
      bares: 15,
      runs: [
        effect('click'),
        moveTo('straight', { angle: 0 }, 0.2),
        remark('level'),
        pause(0.7),
        effect('snore'),
        moveTo('straight', { angle: -24 }, 0.3),
        hide('straight'),
      ],
    },
    { on: 'smoveNode', again: true, runs: [effect('knock'), remark('knock')] },
    { on: 'smoveNode2', again: true, runs: [remark('hum')] },
    ...(['right', 'left'] as const).map(
      (way): FindRule => ({
        on: 'smoveNode',
        do: way,
        unless: ['opened'],
        done: 'opened',
        uses: true,
        bares: 8,
        runs: [effect('creak'), hide(['smoveNode', 'men']), show('door')],
      }),
    ),
    {
      on: 'smoveNode2',
      do: 'down',
      way: 60,
      uses: true,
      bares: 7,
      runs: [effect('creak'), hide('smoveNode2'), show('chouti2')],
    },
  ],
  closing: [cutTo('spring')],
} satisfies FindOptions;
