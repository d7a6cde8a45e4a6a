/** Eleven yellow raincoats at the kindergarten gate; only the feet differ. */
import {
  at,
  bust,
  C,
  cel,
  crowd,
  ellipse,
  line,
  nobody,
  type PersonOptions,
  pictures,
  place,
  poster,
  prop,
  scene,
  small,
  stack,
  standIn,
} from '../../../../kit/index.ts';

const boot = (colour: string) => cel('M-15,-34H15V2C25,6 25,26 0,26C-25,26 -25,6 -15,2z', colour, { line: 4 });
const WAYS = [
  ['frog', '#58B947'],
  ['fire-engine', '#FF8A3D'],
  ['watermelon', '#2E8B57'],
  ['t-rex', '#9B78F0'],
  ['strawberry', '#FFB7CC'],
  ['zebra', '#6B6480'],
  ['star', '#2F4B9B'],
  ['shallow-pan-of-food', '#FFFFFF'],
  ['soccer-ball', '#35BDB2'],
  ['locomotive', '#E0453A'],
] as const;
const coat = (look: PersonOptions) =>
  at(small(bust({ as: 'rain', age: 'child', ...look, shadow: false }, 50), 0.56), 0, 4);
const MOODS = ['laugh', 'happy', 'wink', 'talk', 'shy', 'smug', 'calm', 'happy', 'laugh', 'talk'] as const;
const children = WAYS.map(([motif, colour], i) =>
  standIn(
    stack(
      [-27, 27].map((x) => stack(at(boot(colour), x, 40, { scale: 1.3 }), prop(motif, 34, { x, y: 34, line: 3 }))),
      coat({ mood: MOODS[i], sex: i % 2 ? 'f' : 'm' }),
    ),
  ),
);
const dome = (colour: string, motif: string) =>
  stack(
    cel('M-74,0C-70,-74 70,-74 74,0Q56,-14 37,0Q18,-14 0,0Q-18,-14 -37,0Q-56,-14 -74,0z', colour),
    prop(motif, 50, { y: -30, line: 3.5 }),
  );
const pole = stack(line('M0,-6V76', '#3D2436', 9), line('M0,-6V74', '#FFF6E3', 3));
const parents = crowd(10, 4);
/** Room for one child, as wide as a raincoat. */
const room = at(small(nobody('#FFFFFF', '#3D2436'), 0.6), 6, 12);
const waits = (i: number) =>
  stack(
    at(pole, -8, -56),
    at(small(bust({ ...parents[i], shadow: false }, 80), 0.62), -44, 52),
    at(dome(WAYS[i]?.[1] ?? C.blue, WAYS[i]?.[0] ?? 'star'), -40, -56),
    room,
  );

export default pictures('f22328', {
  wall: scene(place('gate', { size: 'full', weather: 'rain', signs: ['向阳幼儿园'] })),
  ...Object.fromEntries(children.map((child, i) => [i + 1, child])),
  ...Object.fromEntries(WAYS.map((_, i) => [`back${i + 1}`, waits(i)])),
  11: standIn(
    stack(
      [-24, 24].map((x) => cel(`M${x - 6},6h12v22l20,14h-46l14,-14z`, '#FF9A2E', { line: 4 })),
      at(small(bust({ as: 'rain', animal: 'duck', age: 'child', mood: 'smug', shadow: false }, 64), 0.6), 0, 18),
    ),
  ),
  back11: stack(
    at(small(bust({ as: 'guard', age: 'old', mood: 'calm', shadow: false }, 80), 0.66), -44, 52),
    prop('baguette-bread', 70, { x: -92, y: 12 }),
    room,
  ),
  eleventh: stack(
    cel(ellipse(0, 0, 210), '#BFE3F7', { line: 8 }),
    line(
      'M-120,-150l-10,34M-40,-182l-10,34M60,-176l-10,34M138,-120l-10,34M-168,-60l-10,34M172,-20l-10,34',
      '#FFFFFF',
      8,
    ),
    at(bust({ as: 'rain', animal: 'duck', age: 'child', mood: 'smug', shadow: false }, 84), 0, 96, { scale: 1.5 }),
  ),
  banner: poster(
    '#7FA6C9',
    'floor',
    ...[0, 1, 2, 3].map((i) => [children[i * 2] ?? parents, 38 + i * 58, 96] as never),
  ),
});
