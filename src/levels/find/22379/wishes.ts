/** What he wants of a flat, one after the other, and which one has it. The last is what only his own lamp has. */
export const WISHES: readonly (readonly [id: string, wish: string])[] = [
  ['5', '采光要好'],
  ['12', '要复式，上下两层'],
  ['2', '到半夜都不凉'],
  ['3', '客厅能跳舞'],
  ['9', '说句话有人应'],
  ['8', '住着还能存钱'],
  ['11', '要看得见海'],
  ['6', '室友话要少'],
  ['1', '冬天有地暖'],
  ['10', '推窗就是雪'],
  ['4', '老房子，有味道'],
  ['7', '有人来敲门'],
];

/** Flats that could be meant as well: for which wish, and the line that says why not. */
export const TEMPTING: readonly (readonly [wish: string, id: string, line: string])[] = [
  ['5', '10', 'cloudy'],
  ['12', '3', 'lid'],
  ['2', '1', 'cools'],
  ['9', '6', 'silent'],
  ['8', '4', 'salted'],
  ['11', '6', 'pond'],
  ['3', '9', 'brass'],
  ['6', '8', 'rattles'],
  ['1', '5', 'above'],
  ['10', '12', 'sand'],
];
