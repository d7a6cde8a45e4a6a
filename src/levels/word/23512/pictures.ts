/** The landing at three in the morning, and a ghost who is afraid of all of it. */
import {
  at,
  type CastName,
  cel,
  type Drawing,
  ellipse,
  faceOf,
  fill,
  fit,
  fridge,
  head,
  LOOKS,
  line,
  type Mood,
  ownScene,
  pictures,
  place,
  portrait,
  poster,
  prop,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

/** Who is up at this hour, in the order of the noises; the ninth neighbour is a fridge. */
const AWAKE: readonly (readonly [CastName, Mood] | Drawing)[] = [
  ['grandma', 'happy'],
  ['landlady', 'smug'],
  prop('cat', 54),
  ['heManyi', 'cry'],
  ['grandpa', 'calm'],
  ['chengGuo', 'laugh'],
  ['rider', 'doubt'],
  ['yanLi', 'angry'],
  ['chengNuo', 'scared'],
  fit(fridge(), 56, 56),
  ['ghost', 'shock'],
];

const frame = (pane: string, ...inside: Drawing[]) =>
  stack(
    cel(roundRect(-62, -52, 124, 104, 6), '#F2E6D8', { line: 5 }),
    fill(roundRect(-52, -42, 104, 84, 3), pane),
    inside,
  );
const faceAt = (who: (typeof AWAKE)[number]) =>
  'svg' in who ? at(who, 0, 6, { scale: 1.3 }) : at(faceOf(...who), 0, 6, { scale: 1.4 });
const house = ownScene(
  fill('M0,0H1000V780H0z', '#6A4F7E'),
  line(Array.from({ length: 26 }, (_, i) => `M0,${i * 30}H1000`).join(''), '#5C4370', 4),
);

/** What the first of all noises comes to. */
const supper = stack(
  cel(roundRect(-262, -206, 524, 412, 28), '#5A58A6', { line: 7 }),
  at(portrait({ ...LOOKS.grandma, mood: 'happy' }), 0, -66, { scale: 1.7 }),
  cel(ellipse(0, 136, 214, 50), '#FFFFFF'),
  [-99, -33, 33, 99].map((x) => prop('dumpling', 92, { x, y: 84 })),
  [-132, -66, 0, 66, 132].map((x) => prop('dumpling', 92, { x, y: 122 })),
  line('M-190,40q-16,-24 0,-48t0,-48M190,40q-16,-24 0,-48t0,-48', '#FFFFFF', 8),
);

export default pictures('f23512', {
  supper,
  bg: scene(place('stairs.landing', { size: 'full', time: 'night' })),
  ...Object.fromEntries(AWAKE.map((who, i) => [`${i + 1}b`, 'svg' in who ? who : faceOf(...who)])),
  gallery: house,
  dark: frame('#2B2A55', line('M0,-42V42M-52,0H52', '#8C7FA8', 6)),
  ...Object.fromEntries(AWAKE.map((who, i) => [`lit${i + 1}`, frame('#FFE08A', faceAt(who))])),
  banner: poster(
    '#2F2A5E',
    'night',
    [
      stack(
        cel(roundRect(-74, -96, 148, 210, 6), '#7C8FC9'),
        fill(roundRect(-10, -86, 20, 190, 2), '#2F2A5E'),
        at(head({ ...LOOKS.ghost, mood: 'scared' }), 0, 0, { scale: 0.8 }),
      ),
      151,
      96,
    ],
    [prop('kitchen-knife', 66), 52, 70],
    [prop('footprints', 60), 250, 130],
    [prop('ear', 56), 250, 56],
  ),
});
