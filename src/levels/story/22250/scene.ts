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
  storyScene,
  thing,
  type XY,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';
import { ENTRIES, RING, VISITORS, type Visitor } from './visitors.ts';

const HIDDEN = { active: false } as const;

/** Somebody at the inspection table with a bag and a paper; the scanner lies beside them. */
const visitor = ({ paper: [small], hidden }: Visitor, k: number): Prefab[] => {
  const i = k + 1;
  return [
    actor('guard', spot(230, 700), { scale: 0.8 }),
    actor(`man${i}`, spot(560, 650), { scale: 0.9, active: false }),
    ...hidden.flatMap(({ cover, item, at: [x, y] }) => [
      node(`near_${item}`, { at: spot(x, y), size: [120, 90] }),
      thing(item, spot(x - 130, y), item, HIDDEN, highlight(110)),
      thing(cover, spot(x, y), cover, { active: false, z: 6 }),
    ]),
    sprite('table2=table', { at: spot(560, 640) }),
    thing(`touch_smallPack${i}`, spot(730, 560), `bag${i}`, HIDDEN),
    thing(small, spot(600, 592), small, HIDDEN),
    thing(
      'securityBar',
      spot(330, 590),
      'scanner',
      { active: false, z: 5 },
      sprite('light=light', { at: [0, RING], active: false }),
    ),
    choice('touch_button1', spot(500, 668), '可疑人员', [220, 92]),
    choice('touch_button2', spot(740, 668), '放行通过', [220, 92]),
  ];
};

const shut = (name: string): Prefab =>
  sprite(
    `touch_close_${name}`,
    { picture: 'common/answer', at: [0, -330], size: [210, 88] },
    label('lbl', '合上', { at: [0, 4], size: [160, 60], fontSize: 34, inner: true }),
  );
const PLACES: readonly XY[] = [
  [-140, 96],
  [140, 96],
  [-140, -100],
  [140, -100],
];

export default storyScene({
  id: -22250,
  level,
  texts,
  backs: { v2: 'v1', v3: 'v1', cell2: 'cell1', cell3: 'cell1' },
  scenes: {
    ...Object.fromEntries(
      VISITORS.flatMap((one, k) => [
        [`v${k + 1}`, visitor(one, k)],
        [`cell${k + 1}`, [actor(`eats${k + 1}`, spot(500, 700)), sprite('dish=dish', { at: spot(500, 650), z: 2 })]],
      ]),
    ),
    fed: [],
    rival: [],
    held: [],
    news: [],
  },
  above: [
    ...VISITORS.map(({ pack }, k) =>
      closeUp(
        `bigPack${k + 1}`,
        sprite(`inside${k + 1}=inside`),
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
