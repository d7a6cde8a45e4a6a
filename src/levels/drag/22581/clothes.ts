/** What 贾豪 owns, and where it belongs in his wardrobe: shelf, rail, hooks, drawers, shoe rack. */

type Cell = readonly [name: string, ...pieces: string[]];

/** Lower and upper edge of each row, and the widths of its cells where they differ. */
export const ROWS: readonly {
  low: number;
  high: number;
  widths: readonly number[];
  cells: readonly Cell[];
}[] = [
  {
    low: 345,
    high: 446,
    widths: [148, 148, 148, 148, 148],
    cells: [
      ['帽子', 'top-hat', 'baseball-cap', 'womans-hat'],
      ['眼镜', 'sunglasses', 'goggles'],
      ['书包', 'backpack'],
      ['手套', 'gloves', 'boxing-glove'],
      ['围巾', 'scarf', 'scarf2'],
    ],
  },
  {
    low: 172,
    high: 338,
    widths: [150, 168, 90, 90, 90],
    cells: [
      ['西装', 'suit1', 'suit2', 'suit3'],
      ['白衬衫', 'white', 'white', 'white', 'white', 'white', 'white', 'white', 'white', 'white'],
      ['雨衣', 'raincoat'],
      ['斗篷', 'cape'],
      ['浴衣', 'kimono'],
    ],
  },
  {
    low: 50,
    high: 165,
    widths: [118, 118, 118, 117, 117],
    cells: [
      ['领带', 'tie1', 'tie2', 'tie3', 'tie4'],
      ['皮带', 'belt1', 'belt2'],
      ['汗衫', 't-shirt', 'running-shirt'],
      ['牛仔裤', 'jeans', 'jeans2'],
      ['雨伞', 'closed-umbrella'],
    ],
  },
  {
    low: -52,
    high: 43,
    widths: [196, 196, 196],
    cells: [
      ['袜子', 'sock1', 'sock2', 'sock3', 'sock4', 'sock5', 'sock6', 'sock7'],
      ['短裤', 'shorts'],
      ['泳裤', 'briefs'],
    ],
  },
  {
    low: -158,
    high: -59,
    widths: [118, 118, 118, 117, 117],
    cells: [
      ['滑雪鞋', 'skis'],
      ['球鞋', 'running-shoe', 'shoe2'],
      ['皮鞋', 'mans-shoe'],
      ['靴子', 'hiking-boot'],
      ['拖鞋', 'thong-sandal'],
    ],
  },
];

export const CELLS: readonly Cell[] = ROWS.flatMap(({ cells }) => cells);
const LEFT = -372;

/** Middle and size of each cell. */
export const PLACES: readonly { x: number; y: number; width: number; height: number; row: number }[] = ROWS.flatMap(
  ({ low, high, widths }, row) =>
    widths.map((width, column) => ({
      x: LEFT + widths.slice(0, column).reduce((sum, one) => sum + one, 0) + width / 2,
      y: (low + high) / 2,
      width,
      height: high - low,
      row,
    })),
);

/** Side by side; many overlap. */
export const inCell = (cell: number, i: number, count: number): [x: number, y: number] => {
  const { x = 0, y = 0, width = 0 } = PLACES[cell] ?? {};
  const step = Math.min(52, (width - 66) / Math.max(count - 1, 1));
  return [x + (i - (count - 1) / 2) * step, y + (count > 1 && count < 5 ? (i % 2 ? -7 : 7) : 0)];
};

/** The shirts have numbers of their own; all else is counted through. */
const SHIRTS = CELLS.findIndex(([name]) => name === '白衬衫');
const FIRST_SHIRT = 73;
let next = 31;

/** Numbers of the pieces in each cell. */
export const NUMBERS: readonly (readonly number[])[] = CELLS.map(([, ...pieces], cell) =>
  pieces.map((_, i) => (cell === SHIRTS ? FIRST_SHIRT + i : next++)),
);
export const SHARED = NUMBERS[SHIRTS] ?? [];
