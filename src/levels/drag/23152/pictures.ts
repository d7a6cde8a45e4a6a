/** A rainy afternoon in a detective's office: fifteen cats line up, and none of them has ever seen a fish. */
import {
  at,
  card,
  cel,
  type Drawing,
  fill,
  fit,
  framed,
  LOOKS,
  line,
  pictures,
  portrait,
  prop,
  roundRect,
  silhouette,
  stack,
  standIn,
  stillCat,
  words,
} from '../../../../kit/index.ts';

const WAYS: readonly (readonly [string, Drawing])[] = [
  ['眼睛发光', prop('sparkles', 60)],
  ['看报', prop('newspaper', 60)],
  ['递纸巾', prop('roll-of-paper', 60)],
  ['抱玩具', prop('teddy-bear', 60)],
  ['舔爪子', prop('paw-prints', 60)],
  ['看天花板', prop('light-bulb', 60)],
  ['装睡', prop('zzz', 60)],
];
const COATS = [
  '#8E8AA3',
  '#4A4458',
  '#F5A04A',
  '#F1EDE4',
  '#C98A54',
  '#E8C39A',
  '#6E7FA8',
  '#A8683A',
  '#FFFFFF',
  '#D9B48A',
];
const suspect = (id: number, way: number) => {
  const coat = id === 4 ? '#F5A04A' : (COATS[(id * 7) % 10] ?? '#F1EDE4');
  const acts = [
    () => stillCat('sit', { coat, mood: 'shy', face: { eyes: 'wide' } }),
    () => stillCat('sit', { coat, wears: ['glasses'], holds: prop('newspaper', 66) }),
    () => stillCat('reach', { coat, mood: 'sad', holds: prop('roll-of-paper', 50) }),
    () => stillCat('sit', { coat, mood: 'happy', holds: prop('teddy-bear', 62) }),
    () => stillCat('sit', { coat, mood: 'sleep', holds: prop('tongue', 34) }),
    () => stack(stillCat('sit', { coat, mood: 'calm', tilt: -24 }), prop('musical-note', 34, { x: 64, y: -150 })),
    () => stillCat('curl', { coat, mood: 'sleep' }),
  ];
  return standIn(acts[way]?.() ?? stillCat());
};
/** The spine of a fish, of which more shows the higher one looks. */
const bones = (length: number) =>
  stack(
    line(`M0,0H${length}`, '#3D2436', 11),
    line(`M0,0H${length}`, '#FFFFFF', 5),
    Array.from({ length: Math.floor(length / 20) }, (_, i) =>
      stack(
        line(`M${i * 20 + 8},-14L${i * 20 + 14},0L${i * 20 + 8},14`, '#3D2436', 9),
        line(`M${i * 20 + 8},-13L${i * 20 + 14},0L${i * 20 + 8},13`, '#FFFFFF', 4),
      ),
    ),
    cel(`M${length},0l24,-18v36z`, '#FFFFFF', { line: 4 }),
  );
const PLACES: readonly (readonly number[])[] = [
  [3, 10],
  [12, 6],
  [5, 8],
  [14, 7],
  [4, 1],
  [9, 15],
  [2, 11, 13],
];
const rung = (i: number) => {
  const y = (i - 3) * 134;
  return stack(
    line(`M-400,${y - 66}H400`, i % 2 ? '#B9C2D6' : '#C9D0E0', 6),
    fill(`M-400,${y - 63}H400V${y + 68}H-400z`, i % 2 ? '#E9E2D3' : '#F3EDDF'),
    at(bones(Math.max(0, (6 - i) * 24 + 12)), 190 - (6 - i) * 4, y + 44),
    at(
      stack(
        cel(roundRect(-62, -52, 124, 104, 8), '#FFF9EA', { line: 4 }),
        at(fit(WAYS[i]?.[1] ?? stack(), 52, 52), 0, -14),
        at(words(WAYS[i]?.[0] ?? '', 24, { width: 112 }), 0, 34),
      ),
      -296,
      y,
    ),
  );
};

export default pictures('f23152', {
  runner: stack(prop('cat', 130, { flip: true }), prop('fish', 84, { x: 66, y: -18, turn: 30 })),
  wall: framed(
    stack(
      fill('M-500,-520H500V520H-500z', '#6E6258'),
      Array.from({ length: 7 }, (_, i) => rung(i)),
      line('M-360,-480V480M372,-480V480', '#3D2436', 6),
    ),
    -500,
    -520,
    1000,
    1040,
  ),
  ...Object.fromEntries(PLACES.flatMap((ids, way) => ids.map((id) => [id, suspect(id, way)]))),
  nobody: standIn(silhouette(stillCat('sit'), '#DDD3BF'), 90, 104),
  duanAn: portrait({ ...LOOKS.duanAn, mood: 'doubt' }, prop('magnifying-glass-tilted-left', 62)),
  banner: card.whole(
    '#5A5F7A',
    stillCat('sit', { mood: 'shy', face: { eyes: 'wide' } }),
    { x: 151, y: 196, scale: 1.15 },
    [bones(60), 214, 150],
  ),
});
