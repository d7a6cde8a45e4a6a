/** Who dances when, and where. Four have the front of the record, large; the others wait small by the hedge until it is their row's turn. */
import type { SpeakerName } from '../../../common/contract.ts';
import { change, type Place, pause, type Step, sequence, spotOf, swap } from '../../../common/place/index.ts';

/** Row by row, as they come forward. */
export const ROWS: readonly (readonly number[])[] = [
  [18, 10, 22, 20],
  [12, 14, 2, 16],
  [8, 4, 6, 23],
];

/** Who they are. */
export const SPEAKERS: Readonly<Record<number, SpeakerName>> = {
  18: '面馆老板:man',
  10: '瑜伽老师:woman',
  22: '教练:man',
  20: '护士:woman',
  12: '快递员:youngMan',
  14: '双胞胎:girl',
  2: '豆腐师傅:man',
  16: '协管:man',
  8: '卖花姑娘:girl',
  4: '门卫:man',
  6: '大爷:grandpa',
  23: '遛狗的:man',
};

type Ground = readonly [x: number, y: number, scale: number, z: number];
export const FRONT: readonly [Ground, Ground, Ground, Ground] = [
  [268, 704, 1, 5],
  [738, 704, 1, 5],
  [292, 424, 0.76, 3],
  [706, 424, 0.76, 3],
];
const BACK_ROW = { from: 182, step: 91, at: 218, scale: 0.36 } as const;
const behind = (row: number, i: number): Ground => [
  BACK_ROW.from + BACK_ROW.step * (2 * i + row),
  BACK_ROW.at,
  BACK_ROW.scale,
  0,
];

/** The picture 'old3' until the card 3 comes, then the figure 'new3'. */
export const places: Record<string, Place> = Object.fromEntries(
  ROWS.flatMap((row, nth) =>
    row.map((id, i): [number, Place] => {
      const [x, y, scale, z] = (nth ? behind(nth - 1, i) : FRONT[i]) ?? behind(0, i);
      return [id, { at: [x, y, z], scale, was: `old${id}`, as: `new${id}`, acts: true }];
    }),
  ),
);

const SECONDS = 0.7;

/** Whoever has danced goes to the hedge, and the next row comes to the front. */
const changeRows = (nth: number): Step =>
  change('imgNode', (map) => {
    const send = (id: number, [x, y, scale, z]: Ground) => {
      const [right, up] = spotOf([x, y]);
      for (const dancer of [map.child(`${id}`), map.child(`part_${id}`)]) {
        if (!dancer) continue;
        dancer.zIndex = z;
        dancer.tween().to(SECONDS, { x: right, y: up, scale }, { ease: 'quadInOut' }).start();
      }
    };
    for (const [i, ground] of FRONT.entries()) {
      const [x, y, scale] = behind(nth - 1, i);
      send(ROWS[nth - 1]?.[i] ?? 0, [x, y, scale, 1]);
      send(ROWS[nth]?.[i] ?? 0, ground);
    }
  });

/** What the man from the third floor makes of it, row by row. */
const MOODS = ['sleepless', 'listens', 'helps'] as const;

/** After the fourth of a row. */
export const danced =
  (nth: number): Step =>
  (performer, scope, next) => {
    const map = performer.find('imgNode');
    const row = ROWS[nth] ?? [];
    const all = row.every((id) => map?.child(`${id}`)?.active);
    const [now, then] = [MOODS[nth], MOODS[nth + 1]];
    if (!all || !now || !then) next();
    else sequence(pause(1.2), changeRows(nth + 1), swap(now, then), pause(SECONDS))(performer, scope, next);
  };
