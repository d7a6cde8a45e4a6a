/** What 贾豪 owns, cell by cell: what it is called, and its pictures. Six cells to a row. */
export const CELLS: readonly (readonly [name: string, ...pieces: string[]])[] = [
  ['领带', 'tie1', 'tie2', 'tie3', 'tie4'],
  ['帽子', 'top-hat', 'billed-cap', 'womans-hat'],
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

/** The shirts have numbers of their own; all else is counted through. */
const SHIRTS = 7;
const FIRST_SHIRT = 73;
let next = 31;

/** Numbers of the pieces in each cell. */
export const NUMBERS: readonly (readonly number[])[] = CELLS.map(([, ...pieces], cell) =>
  pieces.map((_, i) => (cell === SHIRTS ? FIRST_SHIRT + i : next++)),
);
