/** The scene of levels that are filled from a tray: a picture above, cards below. */
import { scroll } from '../engine/parts/prefabs.ts';
import type { ComponentClass } from '../engine/scene/Component.ts';
import { label, node, type Prefab, sprite } from '../engine/scene/prefab.ts';
import type { BrainLevelBase } from './BrainLevelBase.ts';
import type { LevelTexts } from './contract.ts';
import { pictureWindow } from './findScene.ts';
import { levelScene, wide } from './levelScene.ts';

type XY = readonly [number, number];

/** A place that a thing takes: where it will stand, and the larger area that accepts it. */
export interface Place {
  at: XY;
  /** Middle and size of the area; the thing's own box when left out. */
  area?: { at: XY; size: XY };
  z?: number;
}

export interface PlaceScene {
  id: number;
  type: ComponentClass<BrainLevelBase>;
  texts: LevelTexts;
  places: Readonly<Record<string, Place>>;
  /** People with their bubbles, between background and things. */
  people: readonly Prefab[];
}

export function placeScene({ id, type, texts, places, people }: PlaceScene): Prefab {
  const ids = Object.keys(places);
  const map = node(
    'imgNode',
    { size: [1000, 780] },
    sprite('bg=bg', { size: [1000, 780] }),
    ...ids.map((key) => placeOf(key, places[key] as Place)),
    ...people,
  );
  return levelScene(
    { id, type, texts },
    ...pictureWindow(map),
    ...cardList('nodeList', { at: [0, -358], height: 208 }),
    node('pres', { active: false }, card('pre_listItem', [142, 176], { icon: 102, fontSize: 26 })),
    node('icons', { active: false }, ...ids.map((key) => sprite(`${key}=${key}`))),
    node('moveLayer', { z: 50 }),
  );
}

function placeOf(key: string, { at, area, z }: Place): Prefab {
  if (!area) return sprite(`${key}=${key}`, { at, z });
  const inside: XY = [at[0] - area.at[0], at[1] - area.at[1]];
  return node(key, { at: area.at, size: area.size, z }, sprite(`${key}=picture`, { at: inside }));
}

/** A dark tray with cards; it grows with the column. */
export function cardList(
  name: string,
  { at, height, content }: { at: XY; height: number; content?: string },
  ...cards: Prefab[]
): Prefab[] {
  const inner = height - (height > 150 ? 28 : 8);
  return [
    sprite(`${name}Tray`, { picture: 'common/tray', at, size: [736, height + 10] }, wide()),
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
    sprite('paper', { picture: 'common/card', size: [size[0] + 4, size[1] + 4] }),
    node(
      holder,
      {},
      sprite('imgIcon', { at: [0, size[1] * 0.14], size: [icon, icon] }),
      label(caption, '', { at: [0, fontSize * 0.9 - size[1] / 2], size: [size[0] - 10, fontSize * 1.3], fontSize }),
    ),
  );
