/** Five columns of neighbours, each a head higher than the one before it: who is in them, from below. */
export const COLUMNS = [[13], [7, 10], [4, 5, 6], [11, 8, 9, 12], [56, 1, 2, 3, 14]];
export const SIZE = 0.48;
/** From one pair of feet to the next. */
const RISE = 106;
/** The last picture shows them from nearer. */
export const NEARER = 1.4;

/** On the board; the child stands on tiptoe. */
export const feet = (column: number, tier: number): [x: number, y: number] => [
  column * 112 - 296,
  tier * RISE - 322 + (COLUMNS[column]?.[tier] === 6 ? 38 : 0),
];

/** In the last picture, from its upper left corner. */
export const stands = (column: number, tier: number): [x: number, y: number] => {
  const [x, y] = feet(column, tier);
  return [516 + x * 1.16, 1306 - (y + 322) * NEARER];
};

/** Where the cat treads, from the lowest head up. */
export const HEADS = COLUMNS.map((column, i) => {
  const [x, y] = stands(i, column.length - 1);
  return [x, y - (i === 2 ? 288 : 366) * SIZE * NEARER] as const;
});
