/** By the lake on an autumn morning: a squirrel ran past, and thirteen leads are one knot as large as a haystack. */
import {
  at,
  bust,
  cel,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  INK,
  line,
  live,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  portrait,
  poster,
  prop,
  put,
  rod,
  roundRect,
  scene,
  silhouette,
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
/** Nobody yet: where an outline waits. */
const pale = (thing: Drawing) => silhouette(thing, '#F4F3CE');
const COLOURS = ['#4FB3F0', '#FF9A3D', '#5CC94C', '#9B78F0', '#FF86AE', '#35BDB2', '#FFCB3D'];
const token = (thing: Drawing) =>
  stack(
    line('M0,34V60', '#7A4632', 8),
    cel(roundRect(-36, -32, 72, 68, 12), '#FFF6E3', { line: 4.5 }),
    fit(thing, 52, 50),
  );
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
const both = (shared: PersonOptions, own: PersonOptions): PersonOptions => ({
  ...own,
  ...shared,
  wears: [...(own.wears ?? []), ...(shared.wears ?? [])],
});

/** The curly ones have found each other already. */
const CURLY: PersonOptions = {
  hair: 'curly',
  hairColour: 'chestnut',
  outfit: 'hoodie',
  colour: '#FF86AE',
  mood: 'laugh',
};
interface Pair {
  ids: readonly [owner: number, dog: number];
  owner: PersonOptions;
  dog: PersonOptions;
  carries?: readonly [Drawing, Drawing];
}
const ALL: readonly Pair[] = [
  { ids: [30, 16], owner: { ...CURLY, sex: 'f' }, dog: { ...CURLY, animal: 'dog' } },
  ...PAIRS.map(([, shared, owner, dog, thing], i): Pair => {
    const clothes: PersonOptions = { outfit: 'hoodie', colour: COLOURS[i % 7] };
    return {
      ids: [i + 1, i + 17],
      owner: both(shared, { ...clothes, ...owner }),
      dog: both(shared, { animal: 'dog', ...clothes, ...dog }),
      ...(thing && { carries: [prop('baguette-bread', 90), prop(thing, 80)] as const }),
    };
  }),
];
/** He stands, it sits, and the lead hangs from his hand to its collar. */
const standing = ({ owner, carries }: Pair) =>
  at(person({ ...owner, armsDo: [undefined, { to: [96, 170] }], holds: [carries?.[0], undefined], look: 1 }), 0, 0, {
    scale: 0.54,
  });
const sitting = ({ dog, carries }: Pair) =>
  at(person({ ...dog, pose: 'floor', holds: [undefined, carries?.[1]], look: -1 }), 0, 0, { scale: 0.5 });
const lead = framed(rod('M-34,-34Q-20,30 34,22', '#E8455E', 5.5, { line: 2.75 }), -50, -50, 100, 100);

/** What the squirrel has made of them. */
const LEADS = ['#E8455E', '#3F86D0', '#F2A43A', '#5CB860', '#9B78F0'];
const knot = stack(
  fill(ellipse(0, 0, 200, 172), '#7A3B52'),
  Array.from({ length: 17 }, (_, i) => {
    const [rx, ry] = [204 - ((i * 47) % 60), 168 - i * 9];
    const loop = rod(ellipse(0, 0, rx, ry), LEADS[i % 5] ?? '', 15, { line: 5.5 });
    return at(loop, ((i * 29) % 30) - 15, ((i * 17) % 26) - 13, { turn: (i * 53) % 180 });
  }),
);
const poking = (look: PersonOptions, angle: number, size: number) => {
  const turn = (angle * Math.PI) / 180;
  return at(bust({ ...look, mood: 'shock', shadow: false }, 30), Math.sin(turn) * 176, -Math.cos(turn) * 150, {
    turn: angle,
    scale: size,
  });
};
/** Thirteen dogs hold back thirteen owners. */
const chase = (pairs: readonly Pair[], y: number, size: number, from: number, step: number) =>
  pairs.flatMap(({ owner, dog }, i) => {
    const x = from + i * step;
    return [
      line(path`M${x + 20 * size},${y - 122 * size}L${x + 246 * size},${y - 218 * size}`, INK, 15 * size + 3),
      line(path`M${x + 20 * size},${y - 122 * size}L${x + 246 * size},${y - 218 * size}`, '#E8455E', 8 * size + 1),
      at(person({ ...owner, side: 'right', mood: 'laugh', pose: 'run', tilt: 4 }), x + 230 * size, y - (i % 2) * 16, {
        scale: size,
      }),
      at(person({ ...dog, mood: 'calm', pose: 'floor', look: 1 }), x, y, { scale: size * 0.92 }),
    ];
  });

export default pictures('f23060', {
  wall: framed(park, -645, -480, 1290, 960),
  ...Object.fromEntries(
    ALL.flatMap((pair) => [
      [`stands${pair.ids[0]}`, standing(pair)],
      [`stands${pair.ids[1]}`, sitting(pair)],
      [`clue${pair.ids[0]}`, pale(standing(pair))],
      [`clue${pair.ids[1]}`, pale(sitting(pair))],
    ]),
  ),
  lead,
  dash: scene(
    place('park', { things: 'none' }),
    put(
      stack(
        ALL.slice(1, 13).map((pair, i) => poking(i % 2 ? pair.dog : pair.owner, i * 30 + 15, i % 2 ? 0.74 : 0.86)),
        knot,
        prop('chipmunk', 190, { y: -196 }),
      ),
      500,
      440,
    ),
  ),
  run: ownScreen(
    '#A8E0F8',
    [180, 330, 470].map((x, i) => prop('deciduous-tree', 190 - i * 24, { x, y: 600 + i * 10 })),
    cel('M-40,700Q260,610 520,672T1040,650V1800H-40z', '#B7DC86'),
    fill('M-40,1090Q400,1010 1040,1120V1800H-40z', '#A2CF72'),
    chase(ALL.slice(9, 13), 800, 0.36, 160, 178),
    chase(ALL.slice(5, 9), 946, 0.42, 150, 186),
    chase(ALL.slice(2, 5), 1114, 0.56, 166, 246),
    chase(ALL.slice(0, 2), 1326, 0.82, 192, 366),
    cel('M1040,560Q840,556 640,590Q600,600 644,612Q840,604 1040,640z', '#8A5A3C'),
    [690, 740, 620].map((x, i) => prop('maple-leaf', 44, { x, y: 606 + i * 3, turn: i * 50 })),
  ),
  escaped: prop('chipmunk', 120),
  zhong: live('zhongLi', { mood: 'laugh', look: -1, pose: 'sit', armsDo: ['point', undefined], shadow: false }),
  // He walks himself; the other two are still on their way to the accident.
  alone: stack(
    at(person({ animal: 'dog', skin: '#E0A765', mood: 'smug', shadow: false }), 0, 0, { scale: 0.46 }),
    rod('M2,-128Q60,-110 40,-60T20,-84', '#3F86D0', 5.5, { line: 2.75 }),
  ),
  turtle: stack(
    at(person({ age: 'old', hair: 'bald', mood: 'happy', armsDo: ['give', undefined] }), 30, 0, { scale: 0.46 }),
    rod('M-8,-86Q-30,-20 -44,-34', '#5CB860', 5, { line: 2.5 }),
    prop('turtle', 76, { x: -50, y: -22 }),
  ),
  squirrel: prop('chipmunk', 70, { flip: true }),
  30: portrait({ ...CURLY, sex: 'f' }),
  16: portrait({ ...CURLY, animal: 'dog' }),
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
  banner: poster(
    '#C9D98A',
    'plain',
    [at(bust({ ...CURLY, sex: 'f', look: 1 }, 20), 0, 0, { scale: 0.98 }), 86, 200],
    [at(bust({ ...CURLY, animal: 'dog', look: -1 }, 20), 0, 0, { scale: 0.98 }), 222, 204],
    [prop('chipmunk', 84), 152, 42],
  ),
});
