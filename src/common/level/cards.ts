/** Lists of cards below the picture. */

import { scroll } from '../../engine/parts/prefabs.ts';
import { label, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { wide } from './levelScene.ts';

/** A dark tray with cards; it grows with the column. */
export function cardList(
  name: string,
  { at, height, content }: { at: XY; height: number; content?: string },
  ...cards: Prefab[]
): Prefab[] {
  const inner = height - (height > 150 ? 28 : 8);
  return [
    sprite(`${name}Tray`, { picture: 'common/tray', at, size: [736, height + 10], inner: true }, wide()),
    scroll(
      name,
      {
        at,
        size: [712, inner],
        scroll: { way: 'horizontal', strip: true },
        layout: { spacing: 14, padding: 10 },
        content,
      },
      wide(),
      ...cards,
    ),
  ];
}

interface CardParts {
  /** Side of the picture's room. */
  icon: number;
  fontSize: number;
  /** Names of the node that holds the picture, and of the label. */
  holder?: string;
  caption?: string;
}

/** A paper card with a picture and its name. */
export const card = (
  name: string,
  size: XY,
  { icon, fontSize, holder = 'imgIconParentNode', caption = 'text' }: CardParts,
): Prefab =>
  node(
    name,
    { size },
    sprite('paper', { picture: 'common/card', size: [size[0] + 4, size[1] + 4], inner: true }),
    node(
      holder,
      { inner: true },
      sprite('imgIcon', { at: [0, size[1] * 0.14], size: [icon, icon] }),
      label(caption, '', { at: [0, fontSize * 0.9 - size[1] / 2], size: [size[0] - 10, fontSize * 1.3], fontSize }),
    ),
  );
