/** Cards for lists of many small things: the picture fills the card's height. */
import { label, node, type Prefab, sprite } from '../../engine/scene/prefab.ts';

/** A thing is seen best when its name stands beside it. */
const CARD = node(
  'pre_listItem',
  { size: [158, 90] },
  sprite('paper', { picture: 'common/card', size: [162, 94], inner: true }),
  node(
    'icon_Root',
    { inner: true },
    sprite('imgIcon', { at: [-33, 0], size: [78, 78] }),
    label('lbl_name', '', { at: [41, 0], size: [62, 78], fontSize: 25 }),
  ),
);
/** The same scene, with these cards in its lists. */
export const withCards = (scene: Prefab): Prefab =>
  scene.name === CARD.name ? CARD : { ...scene, children: scene.children.map(withCards) };
