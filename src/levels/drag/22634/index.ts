import {
  bump,
  cutTo,
  effect,
  hide,
  moveTo,
  type PileOptions,
  remark,
  show,
  together,
} from '../../../common/drag/index.ts';

const NOISES = {
  1: 'cow',
  3: 'duck',
  7: 'alarm',
  8: 'slap',
  9: 'danger',
  10: 'engine',
  11: 'applause',
  12: 'bridal',
  13: 'doorbell',
} as const;

/** A dream tells which noise gets somebody out of bed; whoever has beaten three clocks needs more than a clock. Each makes its noise as it takes its place; the roofs are full of it. After the suona nobody would hear the others, so it comes last. Only he for whom they stand in sleeps on. */
export default {
  needs: { 12: [1, 3, 7, 8, 9, 10, 11, 13] },
  rules: [
    { on: 'face', again: true, runs: [remark('sun')] },
    { on: 'rooster', again: true, runs: [remark('rooster')] },
  ],
  runs: Object.fromEntries(
    Object.entries(NOISES).map(([id, noise]) => [id, [effect(noise), show(`cry${id}`, 0.1), bump(`cry${id}`)]]),
  ),
  closing: [
    effect('kidsYay'),
    hide(Object.keys(NOISES).map((id) => `cry${id}`)),
    together(moveTo('sun', { y: 116 }, 0.6), show('day', 0.6)),
    cutTo('sleepsOn'),
    effect('snore'),
  ],
} satisfies PileOptions;
