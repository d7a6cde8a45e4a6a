/** The roofs at full moon: seventeen heroes, each on what he has beaten. */
import {
  at,
  basin,
  box,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  line,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  scene,
  silhouette,
  slipper,
  small,
  stack,
  standIn,
  stillCat,
} from '../../../../kit/index.ts';

const vacuum = stack(
  line('M30,-8C60,-30 40,-60 20,-62', '#3D2436', 15),
  line('M30,-8C60,-30 40,-60 20,-62', '#9B93B5', 7),
  cel('M-46,22C-50,-24 40,-30 46,22z', '#E0453A'),
  cel(ellipse(-22, 24, 14), '#3D2436'),
  cel(ellipse(24, 24, 14), '#3D2436'),
);
const dogBed = stack(
  cel(ellipse(0, 8, 62, 26), '#9A5F3C'),
  cel(ellipse(0, 2, 46, 15), '#F7D9A8'),
  at(prop('bone', 34), 0, 18),
);
const TROPHIES: readonly Drawing[] = [
  dogBed,
  basin(110, { water: true }),
  prop('feather', 84),
  vacuum,
  prop('cucumber', 90),
  slipper(90, C.blue),
  prop('yarn', 80),
  box({ width: 100 }),
];
const PLACES: readonly (readonly number[])[] = [
  [5],
  [17, 1],
  [9, 16],
  [3, 13],
  [12, 14],
  [6, 11],
  [2, 7, 15],
  [4, 10, 8],
];
const COATS = [
  '#8E8AA3',
  '#3F3A4E',
  '#F5A04A',
  '#F1EDE4',
  '#C98A54',
  '#E8C39A',
  '#6E7FA8',
  '#A8683A',
  '#FFFFFF',
  '#D9B48A',
  '#7A6A5C',
  '#B9A6C9',
];
const POSES = ['sit', 'reach', 'lie', 'sit', 'back', 'sit'] as const;
const MOODS = ['smug', 'angry', 'calm', 'wink', 'doubt', 'laugh', 'shy'] as const;
const hero = (id: number, tier: number) => {
  const coat = id === 3 ? '#F5A04A' : (COATS[(id * 5) % 12] ?? '#F1EDE4');
  const pose = POSES[id % 6] === 'back' ? 'sit' : POSES[id % 6];
  const body = stillCat(pose, {
    coat,
    mood: MOODS[id % 7],
    look: id % 3 ? 0 : 1,
    wears: id % 4 === 1 ? [['scarf', [C.red, C.teal, C.purple][id % 3] ?? C.red]] : [],
  });
  const trophy = fit(TROPHIES[tier] ?? dogBed, 78, 44);
  return standIn(
    stack(
      at(trophy, 0, 20),
      at(small(body, id === 5 ? 0.42 : 0.62), 0, tier === 7 ? 10 : 4),
      tier === 7 && at(clipTo(trophy, 'M-80,4H80V60H-80z'), 0, 20),
    ),
  );
};
const sky = scene(place('rooftop.tiles', { size: 'full', time: 'night', things: 'none' }));
const ridge = (i: number) => {
  const y = (i - 3.5) * 132;
  const colour = i % 2 ? '#4E5F8F' : '#5A6DA0';
  return stack(
    cel(roundRect(-372 + (7 - i) * 6, y + 34, 744 - (7 - i) * 12, 34, 10), colour, { line: 4.5 }),
    line(Array.from({ length: 14 }, (_, k) => `M${k * 54 - 350},${y + 38}v26`).join(''), '#3A4876', 5),
    at(
      stack(
        fill(ellipse(0, 0, 52, 44), '#FFF3C4', { opacity: 0.92 }),
        line(ellipse(0, 0, 52, 44), '#3D2436', 4),
        fit(TROPHIES[i] ?? dogBed, 72, 60),
      ),
      -292,
      y,
    ),
  );
};

export default pictures('f23151', {
  wall: framed(
    stack(
      at(sky, 0, -60),
      Array.from({ length: 8 }, (_, i) => ridge(i)),
    ),
    -500,
    -560,
    1000,
    1120,
  ),
  ...Object.fromEntries(PLACES.flatMap((ids, tier) => ids.map((id) => [id, hero(id, tier)]))),
  nobody: standIn(silhouette(stillCat('sit'), '#4A5694'), 90, 104),
  dog: standIn(stack(prop('dog', 110), prop('sweat-droplets', 26, { x: 52, y: -46 }))),
  banner: poster(
    '#2F3A78',
    'night',
    [vacuum, 151, 136, { scale: 1.7 }],
    [stillCat('sit', { mood: 'smug' }), 146, 112, { scale: 0.76 }],
  ),
});
