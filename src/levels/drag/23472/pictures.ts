/** Two barbers opposite each other: one cuts round, one cuts square, and nobody stays to the end. */
import {
  at,
  C,
  card,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  framed,
  LOOKS,
  line,
  nobody,
  type PersonOptions,
  pictures,
  portrait,
  prop,
  roundRect,
  silhouette,
  stack,
} from '../../../../kit/index.ts';

interface Cut {
  look: PersonOptions;
  colour: string;
  /** The finished hair on a bare head of a portrait. */
  hair: string;
  /** Lies behind the head. */
  behind?: string;
}
const WILD =
  'M-56,18L-50,-8L-66,-22L-52,-38L-60,-60L-38,-62L-28,-70L-10,-66L8,-70L24,-66L42,-70L46,-56L62,-50L54,-34L66,-16L52,-4L58,18L46,6L44,-20L28,-28L12,-18L-6,-28L-24,-18L-44,-22L-46,6z';
const CUTS: Record<number, Cut> = {
  3: { look: { age: 'child' }, colour: '#5A3A4C', hair: 'M-54,-10C-62,-74 62,-74 54,-10C40,-26 -40,-26 -54,-10z' },
  4: { look: { sex: 'f', age: 'child' }, colour: '#C8563A', hair: 'M-62,-20C-68,-84 68,-84 62,-20Q0,-6 -62,-20z' },
  5: {
    look: { hair: 'bald' },
    colour: '#7A4632',
    hair: 'M-46,-2C-56,68 56,68 46,-2C36,18 18,8 0,8C-18,8 -36,18 -46,-2zM-12,20H12Q0,32 -12,20z',
  },
  6: {
    look: {},
    colour: '#43304A',
    hair: 'M-44,-26Q0,-44 44,-26Q50,-60 0,-62Q-50,-60 -44,-26z',
    behind: ellipse(0, -16, 61, 53),
  },
  7: {
    look: { sex: 'f' },
    colour: '#E0A23A',
    hair: 'M-52,6C-64,-76 64,-76 52,6L46,-20Q30,-2 15,-20Q0,-2 -15,-20Q-30,-2 -46,-20z',
  },
  8: {
    look: { age: 'old' },
    colour: '#B8B0C2',
    hair: 'M-52,2Q-60,-40 -46,-44Q0,-20 46,-44Q60,-40 52,2L44,-16Q0,-6 -44,-16z',
  },
  9: {
    look: { sex: 'f', age: 'child' },
    colour: '#8A5AA8',
    hair: `M-48,-14C-56,-70 56,-70 48,-14Q0,-40 -48,-14z${ellipse(-38, -54, 17)}${ellipse(38, -54, 17)}`,
  },
  10: { look: { strong: true }, colour: '#43304A', hair: 'M-50,-18V-70H50V-18L42,-32H-42z' },
  11: { look: { sex: 'f' }, colour: '#C8563A', hair: 'M-56,34V-68H56V34H42V-14H-42V34z' },
  12: { look: {}, colour: '#4D7BD6', hair: 'M-52,26V-64H52V26H30V-38H-30V26z' },
  13: { look: { age: 'old', hair: 'bald' }, colour: '#EFEAF2', hair: 'M-40,6H40V66H-40zM-14,18V28H14V18z' },
  14: {
    look: { sex: 'f', age: 'child' },
    colour: '#E8D9B0',
    hair: 'M-48,-16V-62H48V-16L40,-30H-40zM-62,-8H-38V26H-62zM38,-8H62V26H38z',
  },
  15: { look: { sex: 'f' }, colour: '#7A4632', hair: 'M-48,-16L-44,-46H-20V-70H20V-46H44L48,-16L38,-30H-38z' },
};
const MOODS = ['shock', 'smug', 'doubt', 'laugh', 'shy', 'calm', 'wink'] as const;
const COLOURS = ['#5CC94C', '#FFCB3D', '#4FB3F0', '#FF86AE', '#35BDB2'];
const [LEFT, RIGHT] = ['M-80,-80H0V80H-80z', 'M0,-80H80V80H0z'];
const customer = (id: number, half: boolean) => {
  const cut = CUTS[id];
  if (!cut) return nobody();
  const { look, colour, hair, behind } = cut;
  const isBeard = hair.includes('zM-1') && look.hair === 'bald';
  const head = portrait({ hair: 'none', ...look, hairColour: colour, colour: COLOURS[id % 5], mood: MOODS[id % 7] });
  const done = stack(behind && cel(behind, colour), head, cel(hair, colour, { line: 4 }));
  if (!half) return framed(done, head.x, head.y, head.width, head.height);
  const wild = stack(
    head,
    cel(
      isBeard
        ? 'M-44,0L-54,20L-44,34L-52,52L-34,50L-26,68L-8,56L8,70L20,56L38,62L40,44L54,36L44,20L50,2L30,12L-28,12z'
        : WILD,
      colour,
      { line: 4 },
    ),
  );
  const isRound = id < 10;
  return framed(
    stack(
      clipTo(done, isRound ? LEFT : RIGHT),
      clipTo(wild, isRound ? RIGHT : LEFT),
      line('M0,-70V-30', '#FFFFFF', 3, { dash: '6 5' }),
    ),
    head.x,
    head.y,
    head.width,
    head.height,
  );
};
const mirror = (id: number) => {
  const cut = CUTS[id];
  const isRound = id < 10;
  const frame = isRound ? ellipse(0, 0, 74, 76) : roundRect(-72, -74, 144, 148, 8);
  const glass = isRound ? ellipse(0, 0, 63, 65) : roundRect(-61, -63, 122, 126, 4);
  const face = cut
    ? stack(
        cut.behind && fill(cut.behind, '#7C8FB5'),
        fill(ellipse(0, -14, 46, 46), '#F1F6FB'),
        fill(cut.hair, '#7C8FB5'),
      )
    : silhouette(bush(true), '#7C8FB5');
  return stack(
    cel(frame, isRound ? '#F08A9C' : '#5F9BD0', { line: 5 }),
    fill(glass, '#CFE3F2'),
    at(clipTo(face, glass), 0, 4, { scale: 0.86 }),
    line('M-36,-40L-20,-54M-38,-22L-8,-50', '#FFFFFF', 5, { opacity: 0.8 }),
  );
};
function bush(done: boolean): Drawing {
  const crown = done
    ? roundRect(-42, -58, 84, 74, 4)
    : 'M0,16L-34,8L-54,-18L-34,-24L-46,-52L-18,-44L-4,-68L12,-46L44,-58L36,-28L58,-14L32,4z';
  return framed(
    stack(
      line('M0,10V34', '#3D2436', 12),
      line('M0,10V34', '#9A6540', 5),
      cel(crown, '#58A845'),
      cel('M-30,28H30L22,66H-22z', '#D9603F'),
    ),
    -63,
    -71,
    126,
    142,
  );
}
const halfBush = framed(stack(clipTo(bush(false), LEFT), clipTo(bush(true), RIGHT)), -63, -71, 126, 142);
const ids = Object.keys(CUTS).map(Number);
const pole = stack(
  cel(roundRect(-17, -64, 34, 128, 10), '#FFFFFF', {
    inside: line('M-30,-40L30,-70M-30,-6L30,-36M-30,28L30,-2M-30,62L30,32', C.red, 12),
  }),
  cel(roundRect(-22, -76, 44, 18, 7), '#F2C14E'),
  cel(roundRect(-22, 58, 44, 18, 7), '#F2C14E'),
);

/** The landlady on a chair in the middle of the road: one half from each side. */
const halfAndHalf = (() => {
  const round = CUTS[4];
  const square = CUTS[11];
  const hair = '#D9583B';
  return stack(
    cel(roundRect(-84, -88, 168, 186, 20), '#FFF6E3', { line: 4 }),
    portrait({ ...LOOKS.landlady, hair: 'none', mood: 'smug' }),
    clipTo(cel(round?.hair ?? '', hair, { line: 4 }), LEFT),
    clipTo(cel(square?.hair ?? '', hair, { line: 4 }), RIGHT),
    prop('scissors', 40, { x: -60, y: 66, line: 3 }),
    prop('straight-ruler', 40, { x: 60, y: 66, line: 3 }),
  );
})();

export default pictures('f23472', {
  fang: halfAndHalf,
  wall: framed(
    stack(
      fill('M-500,-400H0V400H-500z', '#FBD3D0'),
      fill('M0,-400H500V400H0z', '#CBDFF2'),
      Array.from({ length: 24 }, (_, i) =>
        fill(ellipse(-470 + (i % 6) * 82, -350 + Math.floor(i / 6) * 200, 17), '#F5BDBD'),
      ),
      Array.from({ length: 24 }, (_, i) =>
        fill(roundRect(50 + (i % 6) * 82, -366 + Math.floor(i / 6) * 200, 32, 32, 2), '#B3CEE8'),
      ),
      fill('M-46,-400H46V400H-46z', '#B9B0C6'),
      line('M-46,-400V400M46,-400V400', '#3D2436', 6),
      at(pole, 0, -250),
      at(pole, 0, 30),
      at(pole, 0, 300),
    ),
    -500,
    -400,
    1000,
    800,
  ),
  1: portrait(
    {
      age: 'old',
      hair: 'curly',
      hairColour: 'white',
      outfit: 'masseur',
      weight: 0.9,
      wears: ['moustache'],
      mood: 'smug',
    },
    prop('scissors', 60),
  ),
  2: portrait(
    { sex: 'f', age: 'old', hair: 'bob', outfit: 'masseur', wears: ['glasses'], mood: 'smug' },
    prop('straight-ruler', 64),
  ),
  ...Object.fromEntries(ids.map((id) => [id, customer(id, true)])),
  ...Object.fromEntries(ids.map((id) => [`done${id}`, customer(id, false)])),
  ...Object.fromEntries([...ids, 16].map((id) => [`back${id}`, mirror(id)])),
  16: halfBush,
  done16: bush(true),
  banner: card.halves(
    ['#FBD3D0', [customer(6, false), 74, 108, { scale: 1.1 }]],
    ['#CBDFF2', [customer(10, false), 228, 108, { scale: 1.1 }]],
    12,
    [prop('scissors', 84), 151, 76],
  ),
});
