import { actor, answers, backdrop, talkBubble } from '../../../common/duelScene.ts';
import { levelScene } from '../../../common/levelScene.ts';
import { node } from '../../../engine/scene/prefab.ts';
import Level from './index.ts';
import texts, { LIST } from './texts.ts';

/** A figure with what can happen to it; fire stands at its feet and grows. */
const side = (name: string, figure: string, short: string, x: number) =>
  node(
    name,
    { at: [x, -152] },
    actor(`${short}_fire`, [0, -6], { active: false, scale: 0 }),
    actor(figure, [0, 0]),
    actor(`${short}_dian`, [0, 330], { active: false }),
    actor(`${short}_boom`, [0, 190], { active: false }),
  );

export default levelScene(
  { id: 3057, type: Level, texts, props: { levelJSON: { 3057: { qList: LIST } } } },
  backdrop(),
  side('node_exBf', 'sk', 'bf', -185),
  side('node_exGf', 'sk_1', 'gf', 185),
  talkBubble('bf_talk', [-128, 340], -70),
  talkBubble('gf_talk', [128, 340], 70),
  answers('node_groups', 'pre_chooseItem'),
);
