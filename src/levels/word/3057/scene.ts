import {
  actor,
  answers,
  backdrop,
  lastScene,
  levelScene,
  node,
  type Prefab,
  screenSpot,
  standing,
  talkBubble,
} from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** 贾豪 stands beside his bubble, not under it: its tail leans out to him, and stays so under a name of its own. */
const aside = (bubble: Prefab): Prefab => ({
  ...bubble,
  children: bubble.children.map((part) =>
    part.name === 'tail' ? { ...part, name: 'beak', options: { ...part.options, scale: [1, 1] } } : part,
  ),
});

/** A figure with what can happen to it; its hair catches fire, and more with each lost turn. */
const side = (name: string, x: number, [words, tail]: [number, number], fire: number, ...figures: Prefab[]) =>
  node(
    name,
    { at: [x, -152] },
    actor('fire=sk_fire', [0, fire], { active: false, scale: 0 }),
    ...figures,
    actor('dian=sk_dian', [0, 330], { active: false }),
    actor('boom=sk_boom', [0, 190], { active: false }),
    (x < 0 ? aside : (bubble: Prefab) => bubble)(talkBubble('node_talk', [words - x, 466], tail, undefined, 'lbl')),
  );

export default levelScene(
  {
    id: 3057,
    level,
    texts,
    above: [lastScene('home', standing('homeward', screenSpot(552, 1300), { scale: 1.32 }))],
  },
  backdrop(),
  actor('hirer', screenSpot(548, 990), { scale: 0.8 }),
  side(
    'node_exBf',
    -236,
    [110, -172],
    490,
    standing('carBack', [0, 0], { scale: 1 }),
    actor('sk', [-10, 52], { scale: 1.16 }),
    standing('carFront', [0, 0], { scale: 1 }),
  ),
  ...Array.from({ length: 9 }, (_, i) => standing(`bill${i}`, screenSpot(46, 0), { active: i === 0 })),
  side(
    'node_exGf',
    248,
    [128, 70],
    260,
    actor('sk_1', [-10, 2], { scale: 0.8 }),
    actor('sk_2', [98, 118], { by: 'lap', scale: 0.6 }),
    standing('bike', [0, -16], { scale: 0.76 }),
  ),
  answers('node_groups', 'pre_chooseItem', { width: 620 }),
);
