import {
  aside,
  bump,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  moveBy,
  moveTo,
  pause,
  type Step,
  shake,
  show,
  swap,
} from '../../../common/fix/index.ts';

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

/** Who is not done with a thing yet, and how it takes leave. */
const leaves: Readonly<Record<string, readonly Step[]>> = {
  p1_cap: [
    effect('bird'),
    show('dove'),
    bump('dove'),
    aside(pause(0.7), moveBy('dove', { x: 420, y: 240 }, 0.7, 'quadIn'), hide('dove')),
  ],
  p1_necklace: [effect('applause'), bump('grandpa')],
  p1_keys: [effect('unlock')],
  p2_coat: [effect('chicken'), show('chick'), bump('chick')],
  p2_necklace: [effect('coin')],
  p2_hair: [effect('pop'), shake('grandma')],
  spray: [
    effect('spray'),
    effect('bee'),
    show('fly'),
    aside(moveBy('fly', { x: 420, y: 300 }, 1.2, 'quadIn'), hide('fly')),
  ],
  slik: [effect('boing')],
  p3_coat: [
    show('coatAgain'),
    bump('coatAgain'),
    effect('cloth'),
    pause(0.4),
    moveTo('coatAgain', { x: 60, y: -340, scale: 0.6 }, 0.25),
    hide('coatAgain'),
  ],
  p3_glasses: [
    effect('splash'),
    show('fish'),
    aside(moveBy('fish', { y: 80 }, 0.35, 'quadOut'), moveBy('fish', { y: -80 }, 0.35, 'quadIn'), hide('fish')),
  ],
  p3_bag: [effect('boom'), shake('plate')],
  p3_key: [effect('coin'), bump('guo')],
  p3_necklace: [effect('referee'), shake('boat'), effect('duck')],
  sandbag: [effect('bonk'), shake('basket')],
};

/** Where the things lie in the basket, higher and higher. */
const heap = (i: number) => ({ x: ((i * 3) % 5) * 44 - 88, y: -362 + Math.floor(i / 5) * 38 });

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
        uses: true,
        runs: [
          aside(moveBy('needle', { angle: points * 1.7 }, 0.4)),
          moveTo(on, { ...heap(i), scale: 0.62, angle: (i % 3) * 20 - 20 }, 0.25),
          bump('basket'),
          ...(leaves[on] ?? []),
        ],
      }),
    ),
  ],
  closing: [
    effect('duck'),
    show('coaster'),
    moveBy('coaster', { y: 330 }, 0.5, 'backOut'),
    pause(0.4),
    moveTo('sandbag', { x: 250, y: -252, scale: 1, angle: 0 }, 0.5),
    swap('sandbag', 'sandbag_box'),
    effect('pop'),
    moveBy('needle', { angle: -30 }, 0.3),
    pause(0.4),
  ],
} satisfies FixSceneOptions;
