import {
  cardList,
  FreeDragLevel,
  framed,
  label,
  levelScene,
  mask,
  node,
  type Prefab,
  sprite,
  wide,
  type XY,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts, { HINTS } from './texts.ts';

const ROWS = [
  [14, 12, 16, 19],
  [10, 3, 5, 23],
  [8, 30, 21, 25],
  [27, 28],
];
const PITCH = { x: 174, y: 206 };

const spots: readonly (readonly [id: number, at: XY])[] = ROWS.flatMap((row, r) =>
  row.map((id, c): readonly [number, XY] => [id, [(c - (row.length - 1) / 2) * PITCH.x, 236 - r * PITCH.y]]),
);
const ids = spots.map(([id]) => id);
/** As mixed as they fell. */
const fallen = [...ids].sort((a, b) => ((a * 7) % 31) - ((b * 7) % 31));

const nameOf = (id: number) => texts.names[id as keyof typeof texts.names];
const below = (at: XY): XY => [at[0], at[1] - 92];

const hint = ([name, text]: readonly [string, string]): Prefab => {
  const places = spots.filter(([id]) => name.split(',').includes(String(id))).map(([, at]) => at);
  const x = places.reduce((sum, at) => sum + at[0], 0) / places.length;
  const width = places.length > 1 ? 330 : 160;
  return sprite(
    name,
    { picture: 'common/plate', at: below([x, places[0]?.[1] ?? 0]), size: [width, 52], tint: 0xfff3d6 },
    label('text', text, { size: [width - 12, 48], fontSize: 20 }),
  );
};

const spot = ([id, at]: readonly [number, XY]): Prefab =>
  node(
    String(id),
    { at },
    sprite(`${id}=photo`, { size: [126, 142] }),
    sprite('namePlate', { picture: 'common/plate', at: [0, -92], size: [132, 40], tint: 0xfff3d6 }),
    label('name', nameOf(id), { at: [0, -92], fontSize: 24, weight: 900 }),
  );

const cell = (id: number): Prefab =>
  node(
    `cell${id}`,
    { size: [142, 176] },
    sprite('paper', { picture: 'common/card', size: [146, 180] }),
    node('piece', { at: [0, 20] }, sprite(`${id}=${id}`, { scale: 0.86 })),
    label('text', nameOf(id), { at: [0, -66], size: [132, 34], fontSize: 26 }),
  );

export default levelScene(
  {
    id: -22411,
    type: FreeDragLevel,
    level,
    texts,
    above: [label('lblTime', '', { at: [0, 600], fontSize: 40, weight: 900 })],
  },
  ...framed(
    mask(
      'seat',
      { at: [0, 105], size: [750, 700] },
      wide(),
      node(
        'board',
        {},
        sprite('wall=wall', { at: [0, -20] }),
        ...spots.map(([id, at]) => sprite('frame=frame', { at, angle: (id % 5) - 2 })),
        node('line', {}, ...Object.entries(HINTS).map(hint)),
        node('bg', {}, ...spots.map(spot)),
      ),
    ),
  ),
  ...cardList('scrollViewUI', { at: [0, -358], height: 208, content: 'move' }, ...fallen.map(cell)),
  node('mm', { z: 50 }),
);
