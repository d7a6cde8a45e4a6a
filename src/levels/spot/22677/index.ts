import { effect, type HiddenCountOptions, hide, lend, type Rule, show, swap } from '../../../common/spot/index.ts';

const strike = (at: string, bares: string, needs: string[] = []): Rule => ({
  on: 'hammer',
  do: 'drop',
  onto: at,
  needs,
  runs: [lend('hammer', at), swap(at, bares)],
});

/** Four cracks for one hammer; the rest is tapped, pushed or lifted. */
export default {
  finds: {
    1: { count: 99, flies: 'phoneBig' },
    2: { count: 999 },
    3: { count: 1600 },
    4: { count: 4800 },
    5: { count: 3000 },
    6: { count: 200 },
    7: { count: 1800 },
    8: { count: 6666 },
    9: { count: 3948 },
    10: { count: 6888 },
  },
  rules: [
    { on: 'phoneBox', again: true, unless: ['1'], runs: [show('phoneBig')] },
    { on: 'phoneInterface', find: '1' },
    { on: 'phoneBig', again: true, runs: [hide('phoneBig')] },
    { on: 'express', find: '2' },
    { on: 'aquariumBox', uses: true, runs: [effect('bubbles'), swap('aquariumBox', 'dirtyWater')] },
    { on: 'dirtyWater', find: '6' },
    { on: 'curtain', do: 'right', way: 20, uses: true, done: 'curtain', runs: [effect('cloth'), hide('curtain', 0.2)] },
    { on: 'aircondition', do: 'up', way: 20, uses: true, runs: [swap('aircondition', 'airconditionCoverBox')] },
    { on: 'airconditionCoverBox', find: '5' },
    { on: 'bed', do: 'right', way: 20, uses: true, done: 'bed', runs: [hide('bed', 0.2)] },
    { on: 'slideBed', needs: ['bed'], find: '9' },
    strike('hammerPos', 'sxMask'),
    strike('hammerPos_wall', 'wall_MT2', ['curtain']),
    strike('hammerPos_ceiling', 'ceiling_MT'),
    strike('hammerPos_ground', 'ground_MT'),
    { on: 'sxMask', find: '4' },
    { on: 'mtBox', uses: true, runs: [swap('mtBox', 'mtMask')] },
    { on: 'mtMask', find: '3' },
    { on: 'wall_MT2', find: '7' },
    { on: 'ceiling_MT', find: '10' },
    { on: 'ground_MT', find: '8' },
  ],
} satisfies HiddenCountOptions;
