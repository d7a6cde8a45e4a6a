/** What he wants of a flat, one after the other, and which one has it. The last is what only his own lamp has. */
export const WISHES: readonly (readonly [id: string, wish: string])[] = [
  ['5', '采光要好'],
  ['12', '要复式，上下两层'],
  ['1', '冬天有地暖'],
  ['3', '客厅能跳舞'],
  ['9', '说句话有人应'],
  ['8', '住着还能存钱'],
  ['11', '要看得见海'],
  ['6', '室友话要少'],
  ['2', '到半夜都不凉'],
  ['10', '推窗就是雪'],
  ['4', '老房子，有味道'],
  ['7', '有人来敲门'],
];
