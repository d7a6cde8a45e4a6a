/** What 贾豪 owns, cell by cell: what it is called, and its pictures. Six cells to a row. */
export const CELLS: readonly (readonly [name: string, ...pieces: string[]])[] = [
  ['领带', 'tie1', 'tie2', 'tie3', 'tie4'],
  ['帽子', 'top-hat', 'baseball-cap', 'womans-hat'],
  ['西装', 'suit1', 'suit2', 'suit3'],
  ['泳裤', 'briefs'],
  ['雨衣', 'safety-vest'],
  ['斗篷', 'cape'],
  ['皮带', 'belt1', 'belt2'],
  ['白衬衫', 'white', 'white', 'white', 'white', 'white', 'white', 'white', 'white', 'white'],
  ['袜子', 'sock1', 'sock2', 'sock3', 'sock4', 'sock5', 'sock6', 'sock7'],
  ['围巾', 'scarf', 'scarf2'],
  ['滑雪鞋', 'skis'],
  ['手套', 'gloves', 'boxing-glove'],
  ['眼镜', 'sunglasses', 'goggles'],
  ['牛仔裤', 'jeans', 'jeans2'],
  ['汗衫', 't-shirt', 'running-shirt'],
  ['浴衣', 'kimono'],
  ['球鞋', 'running-shoe', 'shoe2'],
  ['皮鞋', 'mans-shoe'],
  ['靴子', 'hiking-boot'],
  ['短裤', 'shorts'],
  ['书包', 'backpack'],
  ['雨伞', 'closed-umbrella'],
  ['拖鞋', 'thong-sandal'],
];

/** Middle of a cell. */
export const middle = (cell: number): [x: number, y: number] => [
  ((cell % 6) - 2.5) * 120,
  372 - Math.floor(cell / 6) * 148,
];

/** One lies in the middle, a few beside each other, many overlap. */
export const inCell = (cell: number, i: number, count: number): [x: number, y: number] => {
  const [x, y] = middle(cell);
  if (count > 7) return [x - 28 + (count - 1 - i) * 7, y - 4];
  if (count > 4) return [x - 33 + (i % 4) * 22, y + 22 - Math.floor(i / 4) * 50];
  if (count > 2) return [x + (i - (count - 1) / 2) * (count > 3 ? 25 : 30), y + (i % 2 ? -16 : 14)];
  return count > 1 ? [x + (i ? 20 : -20), y + (i ? -20 : 20)] : [x, y];
};

/** The shirts have numbers of their own; all else is counted through. */
const SHIRTS = 7;
const FIRST_SHIRT = 73;
let next = 31;

/** Numbers of the pieces in each cell. */
export const NUMBERS: readonly (readonly number[])[] = CELLS.map(([, ...pieces], cell) =>
  pieces.map((_, i) => (cell === SHIRTS ? FIRST_SHIRT + i : next++)),
);
