/*
 * Stages a checkpoint where three visitors come to a bench one after another. The VISITORS list
 * drives most of it: each entry yields a bench scene, a cell scene, a bag close-up and a near view
 * of each thing in the bag, while ENTRIES yields the opened papers. Much at the bench starts
 * inactive. The names put together here are the ones solution.ts taps and drags, so both must
 * change together.
 */
import {
  actor,
  choice,
  closeUp,
  highlight,
  label,
  node,
  type Prefab,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
  type XY,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';
import { ENTRIES, RING, VISITORS, type Visitor } from './visitors.ts';

/**
 * Shared options for what lies on the bench or on a visitor but starts inactive; a spread adds a z
 * where one is needed.
 */
const HIDDEN = { active: false } as const;

/**
 * Each pair is x and scale, and its position gives the name, queue1 to queue3. In gate, next 0
 * keeps all three, next 1 keeps only queue3, and next 2 leaves nobody waiting.
 */
const QUEUE = [
  [492, 0.74],
  [612, 0.62],
  [722, 0.8],
] as const;
/** The gate with its black board, and who still waits. */
const gate = (next: number): Prefab[] => [
  standing('crust', spot(500, 138)),
  standing('rubbed', spot(500, 138), { active: false }),
  standing('rubbed2', spot(500, 138), { active: false }),
  standing('smell', spot(386, 490), { scale: 0.8 }),
  ...QUEUE.map(([x, scale], k) => ({ x, scale, k }))
    .filter(({ k }) => k > next || (next === 0 && k === 0))
    .map(({ x, scale, k }) => actor(`queue${k + 1}`, spot(x, 664), { scale })),
];
/** The scanner may have been left there. */
const inFront = (one: Prefab): Prefab => ({ ...one, options: { ...one.options, z: 8 } });
/** Somebody at the bench with a bag and a paper; the scanner lies beside them. */
const visitor = ({ paper: [small], hidden }: Visitor, k: number): Prefab[] => {
  // Names count from 1 while VISITORS and gate count from 0, so the first visitor has k 0 but
  // man1, bag1 and touch_smallPack1.
  const i = k + 1;
  return [
    ...gate(k),
    actor('guard', spot(270, 720), { scale: 0.8 }),
    actor(`man${i}`, spot(500, 720), { scale: 0.82, active: false }),
    ...hidden.flatMap(({ cover, item, at: [x, y] }) => [
      node(`near_${item}`, { at: spot(x, y), size: [120, 90] }),
      thing(item, spot(x, y), item, { ...HIDDEN, z: 6 }, highlight(110)),
      thing(cover, spot(x, y), cover, { active: false, z: 7 }),
    ]),
    standing('bench', spot(500, 620)),
    thing(`touch_smallPack${i}`, spot(698, 566), `bag${i}`, HIDDEN),
    thing(small, spot(600, 592), small, HIDDEN),
    thing(
      'securityBar',
      spot(370, 590),
      'scanner',
      { active: false, z: 5 },
      thing('light', [0, RING], { active: false }),
    ),
    inFront(choice('touch_button1', spot(390, 672), '可疑人员', [220, 92])),
    inFront(choice('touch_button2', spot(630, 672), '放行通过', [220, 92])),
  ];
};
/** What looks as if it knew something. */
const innocent = [
  standing('lantern', spot(764, 146), { z: 2 }),
  standing('umbrellas', spot(206, 720), { z: 3 }),
  standing('cat', spot(790, 622), { scale: 0.62, z: 3 }),
  node('strip', { at: spot(688, 310), size: [84, 70], z: 2 }),
];

/**
 * The name must be that of the close-up it sits in: the solution closes bigPack1 through
 * touch_close_bigPack1. Bags and papers share this button.
 */
const shut = (name: string): Prefab =>
  sprite(
    `touch_close_${name}`,
    { picture: 'common/answer', at: [0, -330], size: [210, 88] },
    label('lbl', '合上', { at: [0, 4], size: [160, 60], fontSize: 34, inner: true }),
  );
/**
 * Upper row first, then the lower one, as y grows upwards here. The fullest bag holds four things;
 * a fifth would fall back to the middle, at 0, 0.
 */
const PLACES: readonly XY[] = [
  [-140, 96],
  [140, 96],
  [-140, -100],
  [140, -100],
];

/**
 * The spread makes v1, cell1, v2, cell2 and so on from the visitors. Near views are named after
 * the item alone, so no two bags may share an item name. Paper entries sit 110 apart, at y 56 and
 * -54; bigPhone has none and shows just its sheet and button.
 */
export default storyScene({
  id: -22250,
  level,
  texts,
  mark: [-272, 330],
  innocent: { v1: innocent, v2: innocent, v3: innocent },
  backs: { v2: 'v1', v3: 'v1', cell2: 'cell1', cell3: 'cell1' },
  scenes: {
    ...Object.fromEntries(
      VISITORS.flatMap((one, k) => [
        [`v${k + 1}`, visitor(one, k)],
        [
          `cell${k + 1}`,
          [
            actor(`eats${k + 1}`, spot(500, 740), { scale: 1.05 }),
            thing('dish', spot(500, 640), { z: 2 }),
            standing('jar', spot(500, 366), { z: 3 }),
          ],
        ],
      ]),
    ),
    rival: [],
    held: [],
    news: [
      standing('crust', spot(500, 138)),
      // Who knew it all the time, and who never looked up.
      actor('reads4', spot(716, 744), { scale: 0.8 }),
      actor('reads2', spot(276, 774), { scale: 0.98 }),
      standing('held', spot(506, 604), { scale: 0.9 }),
      standing('cat', spot(640, 776), { scale: 0.5 }),
    ],
  },
  above: [
    ...VISITORS.map(({ pack }, k) =>
      closeUp(
        `bigPack${k + 1}`,
        sprite(`inside${k + 1}=lining${k + 1}`),
        ...pack.map((item, n) => thing(item, PLACES[n] ?? [0, 0], item, { scale: 1.7 })),
        shut(`bigPack${k + 1}`),
      ),
    ),
    ...VISITORS.flatMap(({ pack }) => pack).map((item) =>
      closeUp(`near_${item}`, sprite(`${item}=from near`, { scale: 4.6 })),
    ),
    ...Object.entries(ENTRIES).map(([paper, entries]) =>
      closeUp(
        paper,
        sprite(`${paper}=sheet`),
        ...entries.map((entry, n) => node(entry, { at: [120, 56 - n * 110], size: [300, 96] })),
        shut(paper),
      ),
    ),
  ],
});
