/** A pagoda of offices, as a drawing counts from the middle of its board: y down. */
export interface Office {
  id: number;
  left: number;
  right: number;
  foot: number;
  /** Storey from above, beginning with 1, and the side on which it lies. */
  storey: number;
  side: '' | '左' | '右';
}

export const STOREY = 170;
/** Upper edge of the highest room, and half the height of the whole picture. */
export const TOP = -700;
export const REACH = 870;

/** From the tower down; the wall between two rooms leaves more space for three. */
const STOREYS: readonly (readonly [rooms: readonly number[], wall?: number])[] = [
  [[1]],
  [[2, 3], -40],
  [[5, 4], 40],
  [[6, 7], -40],
  [[9, 8], 40],
  [[10, 11], -40],
  [[12, 13], 0],
  [[14, 15], 0],
  [[16]],
];

export const OFFICES: readonly Office[] = STOREYS.flatMap(([rooms, wall = 0], i) =>
  rooms.map((id, second): Office => {
    const half = i ? 362 : 250;
    return {
      id,
      left: second ? wall : -half,
      right: rooms.length > 1 && !second ? wall : half,
      foot: TOP + (i + 1) * STOREY,
      storey: i + 1,
      side: rooms.length > 1 ? (second ? '右' : '左') : '',
    };
  }),
);

/** What people below complain of; the gods of that thing are missing. */
export const COMPLAINTS: Readonly<Record<number, string>> = {
  1: '又丢一样',
  2: '又迟到了',
  3: '伞白带了',
  4: '谁先来的',
  5: '又咸又糊',
  6: '少找五毛',
  7: '数羊数到八千',
  8: '他怎么不回',
  9: '作业没带',
  10: '喝汤先喂胡子',
  11: '三天没干',
  12: '它不理我',
  13: '咬不动了',
  14: '又绕回来了',
  15: '怎么又漏',
  16: '怎么又周一',
};
