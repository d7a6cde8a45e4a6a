import { bump, type Fix, type FixSceneOptions, hide, moveBy, pause, swap } from '../../../common/fix/index.ts';

/** What each thing weighs; the needle of the scales comes back with every one of them. */
const weights: Readonly<Record<string, number>> = {
  p1_cap: 2,
  p1_necklace: 9,
  p1_keys: 12,
  p2_coat: 14,
  p2_necklace: 3,
  p2_hair: 4,
  spray: 2,
  slik: 3,
  p3_coat: 3,
  p3_glasses: 1,
  p3_bag: 13,
  p3_key: 1,
  p3_necklace: 1,
  sandbag: 18,
};

export default {
  total: 86,
  from: 236,
  unit: '公斤',
  fixes: [
    { on: 'sandbag_box', do: 'up', way: 20, uses: true, runs: [swap('sandbag_box', 'sandbag'), bump('sandbag')] },
    ...Object.entries(weights).map(
      ([on, points], i): Fix => ({
        on,
        do: 'drop',
        onto: 'basket',
        id: `${i + 1}`,
        points,
        runs: [hide(on), bump('basket'), moveBy('needle', { angle: points * 1.7 }, 0.4)],
      }),
    ),
  ],
  closing: [moveBy('boat', { x: 60, y: 26 }, 0.8), pause(0.3)],
} satisfies FixSceneOptions;
