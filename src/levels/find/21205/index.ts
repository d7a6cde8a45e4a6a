import { bump, cutTo, effect, type FindOptions, moveBy, moveTo, remark, wear } from '../../../common/find/index.ts';

/** He guards what lies around him, until a fish bites that has no price. In the grass behind the bush stands what weighed them all. */
export default {
  needs: { 2: ['hooked'], 3: ['hooked'], 4: ['hooked'], 5: ['hooked'], 6: ['hooked'], 7: ['hooked'], 12: ['hooked'] },
  takes: [1, 2, 7, 11, 12],
  rules: [
    { on: 'wild', again: true, runs: [bump('wild'), remark('wild')] },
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
    {
      on: 'caocong',
      do: 'right',
      way: 60,
      uses: true,
      bares: 10,
      runs: [effect('cloth'), moveBy('caocong', { x: 120 }, 0.4)],
    },
  ],
  // Who breathes through the reed also serves.
  closing: [effect('splash'), cutTo('depths')],
} satisfies FindOptions;
