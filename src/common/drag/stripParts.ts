/** What all boards with a strip have in common: the board in its window, and the cards of the pieces below. */
import { seeded, shuffle } from '../../engine/core/random.ts';
import { label, mask, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { cardList } from '../level/cards.ts';
import { framed, type LevelParts, levelScene, wide } from '../level/levelScene.ts';
import { pictureWindow } from '../level/window.ts';
import { beyond } from './Beyond.ts';
import type { FreeDragLevel } from './FreeDragLevel.ts';

/** Lower pieces are words, which need no name. */
const WORD = 80;

/** A card with a piece; `key` names its spots, '5,9' where it fits on two. */
export function pieceCard(id: string, name = '', [width, height]: XY = [126, 142], key = id): Prefab {
  const isWord = height < WORD;
  return node(
    `cell${id}`,
    { size: [142, 176] },
    sprite('paper', { picture: 'common/card', size: [146, 180], inner: true }),
    node(
      'piece',
      { at: [0, isWord ? 4 : 20], inner: true },
      sprite(`${id}=${key}`, {
        scale: isWord ? Math.min(1.25, 132 / width) : Math.min(0.86, 122 / height, 128 / width),
      }),
    ),
    !isWord && label('text', name, { at: [0, -66], size: [132, 34], fontSize: 26, inner: true }),
  );
}

type Names = readonly (string | number)[];

/** Pieces as they lie in the strip: some first, then group by group in waves, or all of them well mixed. */
export function inStrip(
  all: Names,
  {
    strip = [],
    waves,
    groups = {},
  }: { strip?: Names; waves?: readonly Names[] | undefined; groups?: Readonly<Record<string, Names>> | undefined },
): string[] {
  const mixed = (waves?.map((wave) => wave.flatMap((group) => groups[group] ?? [])) ?? [all]).flatMap((wave) =>
    shuffle(wave.map(String), seeded(7)),
  );
  return [...new Set([...strip.map(String), ...mixed])];
}

/** How many are still missing, in the corner of the board. */
export const missing = (): Prefab =>
  sprite(
    'countPlate',
    { picture: 'common/plate', at: [284, 424], size: [160, 46], tint: 0xfff3d6 },
    label('countLabel', '', { size: [150, 40], fontSize: 27, weight: 900 }),
  );

/** The picture with which a chart opens, for `over`: `scene(…)` of the kit, seen for two seconds. */
export const firstPicture = (name: string): Prefab => sprite(`${name}=show`, { at: [0, 105], scale: 0.89 });

export interface BoardWindow {
  /** So far a tall board is dragged up at the start. */
  start?: number | undefined;
  /** Size of a board that is dragged and zoomed on all sides; scale at which it opens, and the smallest. */
  chart?: XY | undefined;
  zoom?: XY | undefined;
  /** Height above the board that belongs to something else, and what that is. */
  head?: number | undefined;
  over?: readonly Prefab[] | undefined;
}

export function stripLevel<Level extends FreeDragLevel>(
  { above = [], ...folder }: LevelParts<Level>,
  cards: readonly Prefab[],
  layers: readonly Prefab[],
  { start = 0, chart, zoom: [defaultScaling, minScale] = [1, 0.7], head = 0, over = [] }: BoardWindow = {},
): Prefab {
  const clock = label('lblTime', '', { at: [0, 600], fontSize: 40, weight: 900 });
  return levelScene(
    { ...folder, above: [...above, clock] } as LevelParts<Level>,
    ...(chart
      ? pictureWindow(
          node('map', { size: chart, at: [0, start], scale: defaultScaling }, ...layers),
          head ? 'seat' : undefined,
          {
            defaultScaling,
            minScale,
            startResetMapBool: !start,
          },
          head,
        )
      : framed(
          mask(
            'seat',
            { at: [0, 105 - head / 2], size: [750, 700 - head] },
            wide(),
            node('board', { at: [0, start] }, ...layers),
          ),
        )),
    beyond(105 - head / 2, 700 - head),
    ...(over.length ? [node('over', {}, ...over)] : []),
    ...cardList('scrollViewUI', { at: [0, -358], height: 208, content: 'move' }, ...cards),
    node('mm', { z: 50 }),
  );
}
