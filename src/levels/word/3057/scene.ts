import { actor, answers, backdrop, levelScene, node, type Prefab, talkBubble } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** A figure with what can happen to it; fire stands at its feet and grows. */
const side = (name: string, x: number, figure: string, tail: number, ...beside: Prefab[]) =>
  node(
    name,
    { at: [x, -152] },
    ...beside,
    actor('fire=sk_fire', [0, -6], { active: false, scale: 0 }),
    actor(figure, [0, 0]),
    actor('dian=sk_dian', [0, 330], { active: false }),
    actor('boom=sk_boom', [0, 190], { active: false }),
    talkBubble('node_talk', [Math.sign(x) * 128 - x, 492], tail, undefined, 'lbl'),
  );

export default levelScene(
  { id: 3057, level, texts },
  backdrop(),
  side('node_exBf', -185, 'sk', -70),
  side('node_exGf', 160, 'sk_1', 70, actor('sk_2', [134, 26], { scale: 0.86 })),
  answers('node_groups', 'pre_chooseItem', { width: 620 }),
);
