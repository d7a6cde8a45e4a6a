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

/** A figure with what can happen to it; its hair catches fire, and more with each lost turn. */
const side = (name: string, x: number, tail: number, fire: number, ...figures: Prefab[]) =>
  node(
    name,
    { at: [x, -152] },
    actor('fire=sk_fire', [0, fire], { active: false, scale: 0 }),
    ...figures,
    actor('dian=sk_dian', [0, 330], { active: false }),
    actor('boom=sk_boom', [0, 190], { active: false }),
    talkBubble('node_talk', [Math.sign(x) * 128 - x, 492], tail, undefined, 'lbl'),
  );

export default levelScene(
  {
    id: 3057,
    level,
    texts,
    above: [lastScene('home', standing('homeward', screenSpot(552, 1300), { scale: 1.32 }))],
  },
  backdrop(),
  actor('hirer', screenSpot(500, 990), { scale: 0.8 }),
  side(
    'node_exBf',
    -210,
    -70,
    300,
    standing('carBack', [0, 0], { scale: 0.84 }),
    actor('sk', [-20, 48], { scale: 0.9 }),
    standing('carFront', [0, 0], { scale: 0.84 }),
  ),
  ...Array.from({ length: 9 }, (_, i) => standing(`bill${i}`, screenSpot(0, 0), { active: i === 0 })),
  side(
    'node_exGf',
    200,
    70,
    300,
    actor('sk_1', [-10, 6], { scale: 0.94 }),
    actor('sk_2', [116, 140], { by: 'lap', scale: 0.8 }),
    standing('bike', [0, -16], { scale: 0.9 }),
  ),
  answers('node_groups', 'pre_chooseItem', { width: 620 }),
);
