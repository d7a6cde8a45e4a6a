import type { CableOptions, XY } from '../../../common/machine/index.ts';

/** Crossings of the old town, four in a row, five rows. */
const COLUMNS = [-285, -95, 95, 285];
const ROWS = [360, 175, -10, -195, -380];
const HALF = 48;

/** A way from crossing to crossing, each by column and row: '20 30 31'. */
const way = (crossings: string): XY[] =>
  crossings.split(' ').map((one) => [COLUMNS[Number(one[0])] ?? 0, ROWS[Number(one[1])] ?? 0]);

const street = (left: number, bottom: number, right: number, top: number): XY[] => [
  [left, bottom],
  [right, bottom],
  [right, top],
  [left, top],
];

/** Two whose crossroads is taken by a fountain while the potter watches the short way below, three of whom one alone may pass the potter, who is hungry and watches both streets, and all five around the fountain, for whom there is but one plan, now that she is asleep. */
export default {
  boards: [
    {
      ways: { red: way('03 02 01 00 10 20 30 31 32 33'), yellow: way('11 21 22 23 13') },
      closed: ['fountain', 'awake', 'gaze'],
    },
    {
      ways: { blue: way('31 21 22 23 33'), red: way('04 14 24 34'), yellow: way('11 01 02 03 13') },
      closed: ['letterBox', 'fountain', 'hungry', 'gaze', 'behind'],
    },
    {
      ways: {
        red: way('03 04 14 24 34 33'),
        yellow: way('13 23 22'),
        blue: way('20 30 31 32'),
        green: way('02 01 00'),
        purple: way('21 11 10'),
      },
      closed: ['fountain', 'asleep'],
    },
  ],
  streets: [
    ...ROWS.map((y) => street(-335, y - HALF, 335, y + HALF)),
    ...COLUMNS.map((x) => street(x - HALF, -430, x + HALF, 410)),
  ],
  excuses: { red: 'red', yellow: 'yellow', blue: 'blue', green: 'green', purple: 'purple' },
} satisfies CableOptions;
