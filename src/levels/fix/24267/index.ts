import {
  aside,
  bump,
  change,
  cutTo,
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
  together,
} from '../../../common/fix/index.ts';

/** Everybody wears something for a good reason: the reason has to go first. */
const REASONS: Readonly<Record<string, readonly string[]>> = {
  p1_keys: ['12'],
  p2_coat: ['11'],
  p2_necklace: ['2'],
  p2_hair: ['1'],
  p3_glasses: ['4'],
  slik: ['7'],
  sandbag: ['cuff'],
};

/** What each thing weighs; the long arm of the scales sinks a little with every one of them. */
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
    aside(pause(1.2), moveBy('dove', { x: 460, y: 260 }, 0.8, 'quadIn'), hide('dove')),
  ],
  p1_necklace: [effect('applause'), bump('grandpa')],
  p1_keys: [effect('unlock')],
  p2_coat: [effect('chicken'), show('chick'), bump('chick')],
  p2_necklace: [effect('coin')],
  p2_hair: [effect('pop'), shake('grandma')],
  slik: [effect('boing')],
  p3_coat: [
    show('coatAgain'),
    bump('coatAgain'),
    effect('cloth'),
    pause(0.4),
    moveTo('coatAgain', { x: 240, y: -340, scale: 0.5 }, 0.25),
    hide('coatAgain'),
  ],
  p3_glasses: [
    effect('splash'),
    show('fish'),
    aside(
      moveBy('fish', { y: 84, angle: -30 }, 0.4, 'quadOut'),
      moveBy('fish', { y: -84, angle: 90 }, 0.4, 'quadIn'),
      hide('fish'),
    ),
  ],
  p3_bag: [effect('boom'), shake('rim')],
  p3_key: [effect('coin'), bump('guo')],
  p3_necklace: [effect('referee'), shake('boat'), effect('duck')],
  sandbag: [effect('bonk'), shake('basket')],
};

/** Where the things lie in the basket, higher and higher. */
const heap = (i: number) => ({ x: 196 + ((i * 3) % 5) * 34, y: -350 + Math.floor(i / 5) * 32 });

/** The duck has seen the needle and keeps away; with everything that goes it dares to come a little nearer. */
const dares: readonly Step[] = [
  aside(moveBy('boat', { x: -2, y: 12 }, 0.25, 'quadOut'), moveBy('boat', { y: -12 }, 0.2, 'quadIn')),
  change('boat', ({ x, children }) => {
    const mood = x > 312 ? 'scared' : x > 300 ? 'calm' : 'glad';
    for (const duck of children) duck.active = duck.key === mood;
  }),
];

const removal = (on: string, id: string, points: number, onto: string, ...runs: Step[]): Fix => ({
  on,
  do: 'drop',
  onto,
  id,
  points,
  needs: REASONS[on] ?? [],
  uses: true,
  runs: [
    aside(together(moveBy('beam', { angle: points * -0.17 }, 0.4), moveBy('stone', { y: points * -0.98 }, 0.4))),
    ...dares,
    ...runs,
  ],
});

/** The mosquito takes the bottle along, wherever it lies. */
const robbed: readonly Step[] = [
  effect('spray'),
  moveTo('spray', { x: 14, y: 40, angle: 14 }, 0.3),
  effect('bee'),
  aside(
    pause(0.5),
    together(
      moveBy('spray_box', { x: 380, y: 330 }, 1.3, 'quadIn'),
      moveBy('spray', { x: 380, y: 330 }, 1.3, 'quadIn'),
    ),
    hide(['spray', 'spray_box']),
  ),
];

export default {
  total: 86,
  riddle: true,
  from: 236,
  unit: '公斤',
  fixes: [
    // Whoever has a whistle in his mouth has nothing to say.
    {
      on: 'sandbag_box',
      do: 'up',
      needs: ['13'],
      done: 'cuff',
      uses: true,
      runs: [swap('sandbag_box', 'sandbag'), bump('sandbag')],
    },
    ...Object.entries(weights).flatMap(([on, points], i): Fix[] => {
      const id = `${i + 1}`;
      if (on === 'spray') return ['spray_box', 'basket'].map((onto) => removal(on, id, points, onto, ...robbed));
      const falls = moveTo(on, { ...heap(i), scale: 0.56, angle: (i % 3) * 20 - 20 }, 0.25);
      return [removal(on, id, points, 'basket', falls, bump('basket'), ...(leaves[on] ?? []))];
    }),
  ],
  closing: [effect('duck'), cutTo('ride'), aside(moveBy('train', { x: 70, y: -37 }, 1.2, 'quadOut'))],
} satisfies FixSceneOptions;
