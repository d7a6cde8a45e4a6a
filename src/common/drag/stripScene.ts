/** The scene of a board that is completed from a strip: its spots in their frames, and the pieces below. */

import { seeded, shuffle } from '../../engine/core/random.ts';
import { label, mask, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { cardList } from '../level/cards.ts';
import { framed, type LevelFolder, levelScene, wide } from '../level/levelScene.ts';
import { FreeDragLevel } from './FreeDragLevel.ts';

export interface StripScene extends LevelFolder<FreeDragLevel> {
  /** Middle of each piece's spot on the board, by the piece's name; rows of them come from `grid`. Pictures and clue names bear the same name. */
  spots: Readonly<Record<string, XY>>;
  /** Side of a piece on the board. */
  size?: XY;
  /** What lies behind the spots; the picture 'wall' when left out. */
  board?: readonly Prefab[];
  /** Picture of the empty frame around each spot; none when left out. */
  frame?: string;
  /** Notes under spots that are still empty, by one name or several: '27,28'. */
  hints?: Readonly<Record<string, string>>;
  /** Pieces as they lie in the strip; well mixed when left out. */
  strip?: readonly (string | number)[];
}

const PAPER = 0xfff3d6;

/** Spots in rows from the top, each row in the middle. */
export const grid = (
  rows: readonly (readonly (string | number)[])[],
  [dx, dy]: XY = [174, 206],
  top = 236,
): Record<string, XY> =>
  Object.fromEntries(
    rows.flatMap((row, r) =>
      row.map((name, c): [string, XY] => [String(name), [(c - (row.length - 1) / 2) * dx, top - r * dy]]),
    ),
  );

export function stripScene({
  spots,
  size = [126, 142],
  board = [sprite('wall=wall', { at: [0, -20] })],
  frame,
  hints = {},
  strip,
  above = [],
  ...folder
}: StripScene): Prefab {
  const all = Object.entries(spots);
  const names = folder.texts.names ?? {};
  /** Middle of the plate under a spot. */
  const under = ([x, y]: XY): XY => [x, y - size[1] / 2 - 21];
  const plate = (name: string, at: XY, width: number, height: number) =>
    sprite(name, { picture: 'common/plate', at, size: [width, height], tint: PAPER });

  const spot = ([id, at]: [string, XY]): Prefab =>
    node(
      id,
      { at },
      sprite(`${id}=photo`, { size }),
      plate('namePlate', under([0, 0]), size[0] + 6, 40),
      label('name', names[id] ?? '', { at: under([0, 0]), size: [size[0], 36], fontSize: 24, weight: 900 }),
    );
  const hint = ([key, text]: [string, string]): Prefab => {
    const places = key.split(',').flatMap((id) => (spots[id] ? [spots[id]] : []));
    const xs = places.map(([x]) => x);
    const [left, right] = [Math.min(...xs), Math.max(...xs)];
    const width = right - left + size[0] + 34;
    return sprite(
      key,
      { picture: 'common/plate', at: under([(left + right) / 2, places[0]?.[1] ?? 0]), size: [width, 52], tint: PAPER },
      label('text', text, { size: [width - 12, 48], fontSize: 20 }),
    );
  };
  const cell = (id: string | number): Prefab =>
    node(
      `cell${id}`,
      { size: [142, 176] },
      sprite('paper', { picture: 'common/card', size: [146, 180] }),
      node('piece', { at: [0, 20] }, sprite(`${id}=${id}`, { scale: 0.86 })),
      label('text', names[id] ?? '', { at: [0, -66], size: [132, 34], fontSize: 26 }),
    );

  return levelScene(
    {
      type: FreeDragLevel,
      ...folder,
      above: [...above, label('lblTime', '', { at: [0, 600], fontSize: 40, weight: 900 })],
    },
    ...framed(
      mask(
        'seat',
        { at: [0, 105], size: [750, 700] },
        wide(),
        node(
          'board',
          {},
          ...board,
          ...(frame ? all.map(([, at], i) => sprite(`${frame}=frame`, { at, angle: ((i * 3) % 5) - 2 })) : []),
          node('line', {}, ...Object.entries(hints).map(hint)),
          node('bg', {}, ...all.map(spot)),
        ),
      ),
    ),
    ...cardList(
      'scrollViewUI',
      { at: [0, -358], height: 208, content: 'move' },
      ...(strip ?? shuffle(Object.keys(spots), seeded(7))).map(cell),
    ),
    node('mm', { z: 50 }),
  );
}
