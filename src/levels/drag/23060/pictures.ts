/** By the lake on an autumn morning: a squirrel ran past, and thirteen leads are one knot. */
import {
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  line,
  nobody,
  type PersonOptions,
  person,
  pictures,
  place,
  portrait,
  prop,
  put,
  roundRect,
  scene,
  stack,
  wig,
} from '../../../../kit/index.ts';

const PAIRS: readonly (readonly [
  mark: Drawing,
  both: PersonOptions,
  owner: PersonOptions,
  dog: PersonOptions,
  thing?: string,
])[] = [
  [wig(70, '#7A4632'), { hair: 'fringe', hairColour: 'brown' }, {}, {}],
  [prop('scarf', 70), { wears: [['scarf', '#E8455E']] }, { sex: 'f', hair: 'bob' }, { skin: '#F1E3CC' }],
  [prop('razor', 70), { wears: ['beard'] }, { hair: 'crew' }, { skin: '#8A5A3C' }],
  [
    prop('cookie', 70),
    { wears: ['freckles'] },
    { sex: 'f', age: 'teen', hair: 'long', hairColour: 'red' },
    { skin: '#F7D9A8' },
  ],
  [prop('ribbon', 70), { hair: 'twin', hairColour: 'black' }, { sex: 'f', age: 'child' }, { skin: '#FFFFFF' }],
  [prop('t-shirt', 70), { outfit: 'checked', colour: '#5CC94C' }, { hair: 'receding', wears: ['moustache'] }, {}],
  [prop('zzz', 70), { mood: 'sleep' }, { hair: 'spiky' }, { skin: '#B9B0C6' }],
  [prop('crown', 70), { wears: ['crown'], mood: 'smug' }, { sex: 'f', hair: 'wavy' }, { skin: '#F2C98A' }],
  [prop('glasses', 70), { wears: ['glasses'] }, { age: 'old', hair: 'bald' }, { skin: '#EFEAF2' }],
  [prop('bone', 70), {}, { hair: 'short', mood: 'laugh' }, { skin: '#C98A54' }, 'bone'],
  [prop('rescue-workers-helmet', 70), { wears: ['helmet'] }, { strong: true }, { skin: '#6B5A50' }],
  [prop('baseball-cap', 70), { wears: [['cap', '#3F86D0']], tilt: 14 }, { age: 'child' }, { skin: '#E0A765' }],
];
const COLOURS = ['#4FB3F0', '#FF9A3D', '#5CC94C', '#9B78F0', '#FF86AE', '#35BDB2', '#FFCB3D'];
const token = (thing: Drawing) =>
  stack(
    line('M0,34V60', '#7A4632', 8),
    cel(roundRect(-36, -32, 72, 68, 12), '#FFF6E3', { line: 4.5 }),
    fit(thing, 52, 50),
  );
const leash = stack(line('M6,6Q68,66 130,6', '#3D2436', 11), line('M6,6Q68,66 130,6', '#E8455E', 5.5));
const park = stack(
  fill('M-660,-500H660V500H-660z', '#C9D98A'),
  cel('M-660,-500H660V-372Q420,-330 120,-366T-660,-350z', '#8FD0EA', { line: 6 }),
  line('M-560,-430q20,-14 40,0t40,0M-200,-450q20,-14 40,0t40,0M260,-440q20,-14 40,0t40,0', '#FFFFFF', 6),
  fill('M-660,180Q-200,90 200,170T660,120V220Q300,260 0,230T-660,290z', '#EBD3A0'),
  Array.from({ length: 40 }, (_, i) =>
    prop(i % 2 ? 'maple-leaf' : 'fallen-leaf', 30, {
      x: ((i * 397) % 1260) - 630,
      y: ((i * 263) % 800) - 330,
      turn: i * 47,
      line: 2.5,
    }),
  ),
);
/** Where each pair stands: a patch of trodden grass. */
const patches = [4, 5, 4].flatMap((count, row) =>
  Array.from({ length: count }, (_, i) =>
    fill(ellipse((i - (count - 1) / 2) * 252 + 4, (row - 1) * 300 + 22, 122, 126), '#EDE3A8', { opacity: 0.75 }),
  ),
);
/** Nobody yet, but with ears. */
const noDog = (() => {
  const shape =
    'M-50,70Q-46,36 -20,28Q-44,30 -50,-2Q-60,-40 -34,-44Q0,-56 34,-44Q60,-40 50,-2Q44,30 20,28Q46,36 50,70z';
  return framed(
    stack(fill(shape, '#FFFFFF', { opacity: 0.62 }), line(shape, '#6B7A3A', 4, { dash: '11 9', opacity: 0.65 })),
    -63,
    -71,
    126,
    142,
  );
})();
const both = (shared: PersonOptions, own: PersonOptions): PersonOptions => ({
  ...own,
  ...shared,
  wears: [...(own.wears ?? []), ...(shared.wears ?? [])],
});

export default pictures('f23060', {
  wall: framed(stack(park, patches), -645, -480, 1290, 960),
  ...Object.fromEntries(
    PAIRS.flatMap((_, i) => [
      [`clue${i + 1}`, nobody('#FFFFFF', '#6B7A3A')],
      [`clue${i + 17}`, noDog],
    ]),
  ),
  leash,
  // A tail flits through the park, and every head turns after it.
  dash: scene(
    place('park'),
    ...PAIRS.slice(0, 5).flatMap(([, shared, owner, dog], i) => [
      put(
        person({
          ...both(shared, { outfit: 'hoodie', colour: COLOURS[i], ...owner }),
          mood: 'shock',
          look: 1,
          pose: 'give',
        }),
        200 + i * 126,
        640 + (i % 2) * 40,
        { scale: 0.72 },
      ),
      put(
        person({
          animal: 'dog',
          ...both(shared, { outfit: 'hoodie', colour: COLOURS[i], ...dog }),
          mood: 'love',
          look: 1,
        }),
        262 + i * 126,
        720 + (i % 2) * 30,
        { scale: 0.5 },
      ),
    ]),
    put(
      line(
        'M130,650C280,770 380,610 520,720S760,760 900,650M150,700C260,630 330,770 450,700S640,640 760,710S900,650 950,710',
        '#E8455E',
        9,
      ),
      0,
      0,
    ),
    put(stack(prop('dashing-away', 120, { x: -120, y: 10 }), prop('chipmunk', 190, { flip: true })), 780, 400),
  ),
  squirrel: prop('chipmunk', 70, { flip: true }),
  30: portrait({ sex: 'f', hair: 'curly', hairColour: 'chestnut', outfit: 'hoodie', colour: '#FF86AE', mood: 'laugh' }),
  16: portrait({
    animal: 'dog',
    hair: 'curly',
    hairColour: 'chestnut',
    outfit: 'hoodie',
    colour: '#FF86AE',
    mood: 'laugh',
  }),
  ...Object.fromEntries(PAIRS.map(([mark], i) => [`mark${i + 1}`, token(mark)])),
  ...Object.fromEntries(
    PAIRS.map(([, shared, owner, , thing], i) => [
      i + 1,
      portrait(
        both(shared, { outfit: 'hoodie', colour: COLOURS[i % 7], ...owner }),
        thing ? prop('baguette-bread', 70) : undefined,
      ),
    ]),
  ),
  ...Object.fromEntries(
    PAIRS.map(([, shared, , dog, thing], i) => [
      i + 17,
      portrait(
        both(shared, { animal: 'dog', outfit: 'hoodie', colour: COLOURS[i % 7], ...dog }),
        thing ? prop(thing, 66) : undefined,
      ),
    ]),
  ),
  banner: card.rivals(
    '#C9D98A',
    portrait({ sex: 'f', hair: 'curly', hairColour: 'chestnut', mood: 'laugh' }),
    portrait({ animal: 'dog', hair: 'curly', hairColour: 'chestnut', mood: 'laugh' }),
    prop('chipmunk', 70),
  ),
});
