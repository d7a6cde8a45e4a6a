import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  glance,
  moveBy,
  moveTo,
  remark,
  wear,
} from '../../../common/find/index.ts';

/** He guards what lies around him, until a fish bites that has no price. In the grass behind the bush stands what weighed them all. */
export default {
  needs: { 2: ['hooked'], 3: ['hooked'], 4: ['hooked'], 5: ['hooked'], 6: ['hooked'], 7: ['hooked'], 12: ['hooked'] },
  takes: [1, 2, 7, 11, 12],
  opening: [glance],
  rules: [
    { on: 'wild', again: true, runs: [bump('wild'), remark('wild')] },
    // Whoever sees everything has a hat to pull over his eyes.
    ...(['tap', 'pull'] as const).flatMap((how) => [
      { on: 'hat', do: how, needs: ['hooked'], again: true, runs: [remark('hat2')] },
      { on: 'hat', do: how, again: true, runs: [bump('grandpa'), remark('hat')] },
    ]),
    { on: 'reed', done: 'breathes', runs: [bump('reed'), remark('reed')] },
    { on: 'reed', again: true, runs: [bump('reed'), remark('reed2')] },
    // The only real fish of the river. He has eyes for nothing else.
    {
      on: 'wild',
      do: 'drop',
      onto: 'hook',
      needs: ['1'],
      uses: true,
      done: 'hooked',
      runs: [
        moveTo('wild', { x: 116, y: -30, angle: -26 }, 0.2),
        effect('splash'),
        wear('grandpa', 'whole', 2),
        remark('hooked'),
      ],
    },
    // Grass gives way to any hand.
    ...(['tap', 'right', 'left', 'up', 'down'] as const).map((how) => ({
      on: 'caocong',
      do: how,
      uses: true,
      bares: 10,
      runs: [effect('cloth'), moveBy('caocong', how === 'left' || how === 'down' ? { y: -100 } : { x: 120 }, 0.4)],
    })),
  ],
  // Who breathes through the reed also serves.
  closing: [effect('splash'), cutTo('depths')],
} satisfies FindOptions;
