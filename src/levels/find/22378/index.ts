import { effect, type FindOptions, hide, moveBy, show } from '../../../common/find/index.ts';

/** Three hide behind something: a curtain, a clock that falls, and the sliding door of the medicine cupboard. */
export default {
  takes: true,
  rules: [
    { on: 'smoveNode', do: 'right', way: 100, uses: true, bares: 12, runs: [effect('cloth'), hide('smoveNode')] },
    {
      on: 'smoveNode2',
      do: 'down',
      way: 60,
      uses: true,
      bares: 9,
      runs: [
        hide('smoveNode2'),
        show('fallen'),
        moveBy('fallen', { x: 110, y: -470, angle: -40 }, 0.3, 'quadIn'),
        effect('fall'),
      ],
    },
    { on: 'door', do: 'left', way: 60, uses: true, bares: 11, runs: [effect('creak'), hide('door'), show('yaogui')] },
  ],
  closing: [effect('tada'), hide(['doctor', 'fallen', 'yaogui', 'skeleton'])],
} satisfies FindOptions;
