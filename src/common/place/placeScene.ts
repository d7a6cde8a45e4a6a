/** The scene of levels that are filled from a tray: a picture above, cards below. */

import { node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { card, cardList } from '../level/cards.ts';
import { type LevelFolder, levelScene } from '../level/levelScene.ts';
import { iconsOf, pictureWindow } from '../level/window.ts';
import { PlaceListLevel } from './PlaceListLevel.ts';

/** A place that a thing takes: where it will stand, and the larger area that accepts it. */
export interface Place {
  at: XY;
  /** Middle and size of the area; the thing's own box when left out. */
  area?: { at: XY; size: XY };
  z?: number;
}

export interface PlaceScene extends LevelFolder<PlaceListLevel> {
  places: Readonly<Record<string, Place>>;
  /** People with their bubbles, between background and things. */
  people: readonly Prefab[];
}

export function placeScene({ places, people, ...folder }: PlaceScene): Prefab {
  const ids = Object.keys(places);
  const map = node(
    'imgNode',
    { size: [1000, 780] },
    sprite('bg=bg', { size: [1000, 780] }),
    ...ids.map((key) => placeOf(key, places[key] as Place)),
    ...people,
  );
  return levelScene(
    { type: PlaceListLevel, ...folder },
    ...pictureWindow(map),
    ...cardList('nodeList', { at: [0, -358], height: 208 }),
    node('pres', { active: false }, card('pre_listItem', [142, 176], { icon: 102, fontSize: 26 })),
    iconsOf(ids, 'icons'),
    node('moveLayer', { z: 50 }),
  );
}

function placeOf(key: string, { at, area, z }: Place): Prefab {
  if (!area) return sprite(`${key}=${key}`, { at, z });
  const inside: XY = [at[0] - area.at[0], at[1] - area.at[1]];
  return node(key, { at: area.at, size: area.size, z }, sprite(`${key}=picture`, { at: inside }));
}
