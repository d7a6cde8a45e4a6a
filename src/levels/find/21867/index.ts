import {
  effect,
  type FindOptions,
  type FindRule,
  hide,
  moveBy,
  remark,
  type Step,
  swap,
  together,
} from '../../../common/find/index.ts';

/** What swims, and the water under it. */
const AFLOAT = [
  'water',
  'frog',
  '10_touchShowNode',
  ...[6, 7, 11].flatMap((id) => [`thing${id}`, `${id}_touchShowNode`]),
];
const rises = (by: number): Step => together(...AFLOAT.map((name) => moveBy(name, { y: by }, 0.5)));

const uncovers = (how: 'left' | 'up' | 'pull', by: { x?: number; y?: number }): FindRule => ({
  on: 'smoveNode',
  do: how,
  way: 60,
  follows: true,
  uses: true,
  done: 'aside',
  bares: [3, 5],
  runs: [effect('swoosh'), moveBy('smoveNode', { ...by, opacity: -255 }, 0.4)],
});

/** Behind the map the night is perfectly dry: that is why somebody waters his flowers. He stops when the forecast says rain. */
export default {
  rules: [
    // Everybody holds it under the water.
    { on: 'glass', do: 'drop', again: true, runs: [remark('glass')] },
    { on: 'glass', again: true, runs: [remark('glass')] },
    { on: 'dry', again: true, unless: ['aside'], runs: [remark('dry')] },
    {
      on: 'dry',
      uses: true,
      done: 'rain',
      runs: [effect('click'), swap('dry', 'wet'), remark('sign'), hide('fall', 0.3), swap('neighbour', 'stops')],
    },
    { on: 'smoveNode', again: true, runs: [remark('sun')] },
    uncovers('left', { x: -300 }),
    // Between its two rods it looks like a blind.
    uncovers('up', { y: 260 }),
    uncovers('pull', { x: -300 }),
  ],
  needs: { 1: ['rain'], 2: ['12'], 5: ['rain'], 10: ['8'] },
  // Once nobody waters any more, nothing rises.
  does: {
    ...Object.fromEntries([2, 3, 4, 6, 7, 8, 9, 10, 11, 12].map((id) => [id, [rises(6)]])),
    '3+5': [hide('thing3', 0.2)],
  },
  // No rain yet, so he waters again.
  closing: [
    effect('splash'),
    swap(['thing11', 'thing12', 'wet', 'stops'], ['duck', 'poured', 'neighbour', 'fall', 'thing3']),
  ],
} satisfies FindOptions;
