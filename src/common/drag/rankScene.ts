/** The scene of a board whose places take several pieces each. */
import type { ComponentClass } from '../../engine/scene/Component.ts';
import { node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { innocentNames } from '../hands/innocent.ts';
import { type LevelFolder, optionsOf } from '../level/levelScene.ts';
import { RankLevel } from './RankLevel.ts';
import { sitterName, sittersIn } from './Sitters.ts';
import { type BoardWindow, inStrip, pieceCard, stripLevel } from './stripParts.ts';

export interface RankPlace {
  /** Middle and size of the area in which its pieces are accepted. */
  at: XY;
  size: XY;
  /** Rows of seats; one when left out. */
  rows?: number;
  /** Middle of the seats where it is not that of the area. */
  seats?: XY;
}

export interface RankScene extends LevelFolder<RankLevel>, BoardWindow {
  /** The level's own kind. */
  kind?: ComponentClass<RankLevel>;
  places: Readonly<Record<string, RankPlace>>;
  /** Side of a piece on the board, and the distance of neighbours. */
  size?: XY;
  pitch?: XY;
  /** What lies behind; the picture 'wall' when left out. */
  board?: readonly Prefab[];
  /** Before the board: what looks as if it mattered. The line of its name says why it does not. */
  innocent?: readonly Prefab[];
  /** A mark on whoever has arrived. */
  ticks?: boolean;
  /** 'done' shows the picture 'done3' once piece 3 is placed. */
  placed?: string;
  /** The same for who sits in a wrong place at the start; as `placed` when left out, '' for the piece as it is. */
  sitting?: string;
  /** Picture of an empty seat, or 'own': 'empty3' is one of place 3. It goes when somebody comes. */
  vacant?: string;
  /** Before all pieces. */
  front?: readonly Prefab[];
  /** Pieces that lie first in the strip, in this order; all others are well mixed. */
  strip?: readonly number[];
  /** Places that are in sight together: their pieces come together, well mixed, one wave after the other. */
  waves?: readonly (readonly number[])[];
}

/** Places one below the other, '1' on top; `shift` moves their seats aside. */
export const tiers = (count: number, pitch: number, shift = 0, width = 720): Record<string, RankPlace> =>
  Object.fromEntries(
    Array.from({ length: count }, (_, i) => {
      const y = ((count - 1) / 2 - i) * pitch;
      return [i + 1, { at: [0, y], size: [width, pitch - 4], seats: [shift, y] }];
    }),
  );

export function rankScene({
  places,
  size = [92, 104],
  pitch = [size[0] + 4, size[1] + 6],
  board = [sprite('wall=wall')],
  innocent = [],
  ticks = false,
  placed,
  sitting = placed ?? '',
  vacant,
  front = [],
  strip = [],
  waves,
  start,
  chart,
  zoom,
  over,
  kind = RankLevel,
  ...folder
}: RankScene): Prefab {
  const { places: members = {}, sits = {} } = optionsOf(folder.level) ?? {};
  /** Middle of each seat, counted from that of all seats of its place. */
  const seatsIn = (id: string): XY[] => {
    const { rows = 1 } = places[id] ?? {};
    const count = members[id]?.length ?? 0;
    const columns = Math.ceil(count / rows);
    return Array.from({ length: count }, (_, i) => {
      const row = Math.floor(i / columns);
      const inRow = Math.min(columns, count - row * columns);
      return [((i % columns) - (inRow - 1) / 2) * pitch[0], ((rows - 1) / 2 - row) * pitch[1]];
    });
  };
  const seatsOf = ([id, { at, seats = at }]: [string, RankPlace], empty?: string): Prefab => {
    const seat = (place: XY, i: number): Prefab | false =>
      !(empty && sits[id]?.[i]) &&
      node(
        `seat${i + 1}`,
        { at: place, inner: true },
        empty ? sprite(`${empty === 'own' ? `empty${id}` : empty}=empty`, { size }) : sprite('photo', { size }),
        ticks && !empty && sprite('gou', { picture: 'common/done', at: [size[0] * 0.42, size[1] * 0.34], scale: 0.28 }),
      );
    return node(id, { at: seats, inner: empty !== undefined }, ...seatsIn(id).map(seat));
  };
  const sitters = Object.entries(sits).flatMap(([id, wrong]) => {
    const { at = [0, 0], seats: [x, y] = at } = places[id] ?? {};
    return wrong.map((piece, i) => {
      const [dx, dy] = seatsIn(id)[i] ?? [0, 0];
      return sprite(`${sitting}${piece}=${sitterName(piece)}`, { at: [x + dx, y + dy], size });
    });
  });
  const all = Object.entries(places);
  const pieces = inStrip(Object.values(members).flat(), { strip, waves, groups: members });
  return stripLevel(
    {
      type: kind,
      ...folder,
      props: { innocent: [...innocentNames(innocent), ...sittersIn(sits).map(sitterName)] },
    },
    pieces.map((id) => pieceCard(id, folder.texts.names?.[id])),
    [
      ...board,
      ...innocent,
      node('areaLayer', {}, ...all.map(([id, { at, size: area }]) => node(id, { at, size: area, inner: true }))),
      ...(vacant ? [node('vacant', {}, ...all.map((place) => seatsOf(place, vacant)))] : []),
      ...sitters,
      node('bg', {}, ...all.map((place) => seatsOf(place))),
      ...(placed
        ? [node('looks', { active: false }, ...pieces.map((id) => sprite(`${placed}${id}=${id}`, { inner: true })))]
        : []),
      ...front,
    ],
    { start, chart, zoom, over },
  );
}
