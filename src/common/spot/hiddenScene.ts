/** The scene of levels that count what they hide: a picture, a sum on its edge, and a list that fills with finds. */

import { figure } from '../../engine/parts/prefabs.ts';
import { label, mask, type NodeOptions, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { innocentNames } from '../hands/innocent.ts';
import { cardList } from '../level/cards.ts';
import { type LevelFolder, levelScene, optionsOf, wide } from '../level/levelScene.ts';
import { iconsOf, pictureWindow, slot, slotRow } from '../level/window.ts';
import { HiddenCountLevel } from './HiddenCountLevel.ts';

export interface HiddenScene extends LevelFolder<HiddenCountLevel> {
  /** Finds by the names of their icons, where they do not follow from the level's options. */
  finds?: readonly string[];
  /** All places of the list are seen at once. */
  fixed?: boolean;
  /** Everything in the picture, above its background. */
  things: readonly Prefab[];
  /** What looks as if it mattered: the line of its name says why not. */
  innocent?: readonly Prefab[];
  /** Before the window, and stays there when the picture is moved: the frame of a camera, a pane. */
  glass?: readonly Prefab[];
  /** The last picture: what is seen when everything has been counted. Measured as the first one. */
  finale?: readonly Prefab[];
}

/** A thing that changes when it is touched: its looks by picture, the first one shown, and what flies out of it. */
export const looks = (name: string, place: NodeOptions, pictures: readonly string[], img?: string): Prefab =>
  node(
    name,
    place,
    node('sp', { inner: true }, ...pictures.map((picture, i) => sprite(`${picture}=${i}`, { active: i === 0 }))),
    img ? sprite(`${img}=img`, { active: false, inner: true }) : undefined,
  );

/** A tool: its picture, and the figure that takes its place while it works. */
export const tool = (name: string, at: XY, picture: string): Prefab =>
  node(
    name,
    { at, size: [90, 90], z: 5 },
    sprite(`${picture}=sp`, { inner: true }),
    figure(`${picture}Works=spine`, { active: false, anchor: [0.5, 0.5], inner: true }),
  );

export function hiddenScene({
  things,
  innocent = [],
  finds,
  fixed,
  glass = [],
  finale,
  ...folder
}: HiddenScene): Prefab {
  const ids = finds ?? Object.keys(optionsOf(folder.level)?.finds ?? {});
  const map = node('imgNode', { size: [1000, 780] }, sprite('bg=bg', { size: [1000, 780] }), ...innocent, ...things);
  return levelScene(
    { type: HiddenCountLevel, ...folder, props: { innocent: innocentNames(innocent) } },
    ...pictureWindow(map, undefined, { sideways: !folder.tall }),
    ...glass,
    ...(finale
      ? [
          mask(
            'finale',
            { at: [0, -5], size: [750, 916], active: false },
            wide(),
            node('lastPicture', { size: [1000, 780], scale: 1.18 }, ...finale),
          ),
        ]
      : []),
    ...(fixed
      ? [slotRow(ids.length)]
      : cardList('nodeList', { at: [0, -358], height: 208 }, ...ids.map(() => slot([0, 0], [106, 160], 'labNum')))),
    sprite(
      'labTopNumInfo',
      { picture: 'common/counter', at: [0, -238], size: [250, 60] },
      label('sum', '', { size: [210, 44], fontSize: 30, weight: 900 }),
    ),
    iconsOf(ids, 'pre_icons'),
    node('showPos', { at: [0, 60] }),
    node('itemFlyLayer', { z: 50 }),
    // What a find is worth rises from the sum, below the faces.
    node(
      'overSum',
      { at: [0, -190], z: 60 },
      node(
        'numberEffect',
        { active: false },
        sprite('bg', { picture: 'common/pill', size: [200, 88], tint: 0x3d2436, opacity: 150, inner: true }),
        label('labNum', '', {
          fontSize: 64,
          weight: 900,
          colour: '#FFC93C',
          outline: { colour: '#3D2436', width: 14 },
          inner: true,
        }),
      ),
    ),
  );
}
