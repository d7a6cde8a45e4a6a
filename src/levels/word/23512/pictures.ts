/** The old house at three in the morning has a face. With every noise that is explained a window lights up, and at the end it laughs. */
import {
  at,
  bust,
  type CastName,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  faceOf,
  fill,
  fit,
  fridge,
  glow,
  gradient,
  head,
  INK,
  LOOKS,
  line,
  live,
  type Mood,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  poster,
  prop,
  put,
  rod,
  roundRect,
  silhouette,
  specks,
  stack,
  stillCat,
} from '../../../../kit/index.ts';

/** Who is up at this hour, in the order of the noises; the ninth neighbour is a fridge. */
const AWAKE: readonly (readonly [CastName, Mood] | Drawing)[] = [
  ['grandma', 'happy'],
  ['landlady', 'smug'],
  prop('cat', 54),
  ['rider', 'doubt'],
  ['grandpa', 'calm'],
  fit(fridge(), 56, 56),
  ['heManyi', 'cry'],
  ['chengGuo', 'laugh'],
  ['yanLi', 'angry'],
  ['chengNuo', 'scared'],
  ['ghost', 'shock'],
];
/** Of a slipper. */
const SOLE = 'M0,-62C30,-62 38,-34 32,-6C26,18 32,60 0,62C-32,60 -26,18 -32,-6C-38,-34 -30,-62 0,-62z';
const WALL = '#5E4A86';
const BRICK = '#533F78';
const bricks = (height: number) =>
  line(
    Array.from({ length: Math.ceil(height / 44) }, (_, i) =>
      [
        path`M0,${i * 44}H1000`,
        ...Array.from({ length: 10 }, (_x, n) => path`M${n * 110 + (i % 2) * 55},${i * 44}v44`),
      ].join(''),
    ).join(''),
    BRICK,
    5,
  );

const frame = (pane: string, ...inside: Drawing[]) =>
  stack(
    cel(roundRect(-62, -52, 124, 104, 6), '#D9C3A8', { line: 5 }),
    fill(roundRect(-52, -42, 104, 84, 3), pane),
    inside,
  );
const faceAt = (who: (typeof AWAKE)[number]) =>
  'svg' in who ? at(who, 0, 6, { scale: 1.3 }) : at(faceOf(...who), 0, 6, { scale: 1.4 });
/** Brows, a lamp for a nose, and lips round the lower windows. */
const scowl = ownScene(
  gradient(['#1B1C48', '#37346E']),
  put(specks(40, 1000, 200, { colour: '#FFFFFF' }), 0, 0),
  cel('M30,820V150L500,60L970,150V820z', WALL, { inside: bricks(820) }),
  cel('M-10,166L500,62L1010,166L990,110L500,4L10,110z', '#8A3A4E'),
  fill('M10,560Q500,330 990,560V800H10z', '#241B40', { opacity: 0.85 }),
);
const DARK = '#1C1740';
/** Head and shoulders against the moonlit pane, an arm, and what it does. */
const shadowed = (who: PersonOptions, [x, y]: readonly [number, number], ...things: Drawing[]) =>
  stack(
    at(silhouette(bust(who, 80), DARK), -14, 50, { scale: 0.36 }),
    line(path`M0,32Q${x},38 ${x},${y}`, DARK, 11),
    things.map((thing) => silhouette(thing, DARK)),
  );
/** What can be seen of them at night: by the hair one knows who it is, by the rest what makes the noise. */
const CLUES: readonly Drawing[] = [
  // A cleaver, raised.
  shadowed(LOOKS.grandma, [30, 8], at(stack(fill('M-5,14V-6H-7V-38L17,-44V-6H5V14z', DARK)), 30, 4, { turn: 14 })),
  shadowed(
    LOOKS.landlady,
    [28, -14],
    line([0, 1, 2, 3].map((i) => ellipse(30 + (i % 2) * 4, i * 11 - 4, 4, 7)).join(''), DARK, 3.5),
    line(`${ellipse(44, -14, 6)}M45,-8V12M45,4h6M45,11h6`, DARK, 4.5),
  ),
  // Claws on a door.
  stack(
    at(silhouette(stillCat('reach'), DARK), -12, 44, { scale: 0.42 }),
    line('M22,-34l-6,24M32,-34l-6,24M42,-34l-6,24', '#FFFFFF', 4),
  ),
  shadowed(
    { ...LOOKS.rider, look: 1 },
    [34, 22],
    stack(cel(roundRect(18, 8, 36, 38, 4), DARK), line('M26,8q0,-12 10,-12t10,12', DARK, 5)),
  ),
  // Which of the two creaks?
  at(
    stack(
      at(silhouette(head(LOOKS.grandpa), DARK), -4, -16, { scale: 0.27 }),
      line('M-6,2L-4,24H22L26,40', DARK, 16),
      line('M-26,-36L-22,28H24M-20,28L-28,44M20,28L26,44', DARK, 6),
      line('M-48,34Q0,60 48,34', DARK, 7),
    ),
    2,
    0,
    { turn: -8, scale: 0.88 },
  ),
  // A monster with icy teeth, as long as nobody puts the light on.
  stack(
    fill(roundRect(-32, -38, 64, 90, 6), DARK),
    fill('M-28,-4H28V16L21,6L14,16L7,6L0,16L-7,6L-14,16L-21,6L-28,16z', '#E4F4FF'),
    fill(ellipse(-13, -20, 5) + ellipse(13, -20, 5), '#E4F4FF'),
  ),
  stack(
    shadowed(LOOKS.heManyi, [36, 22], fill('M36,-16Q36,-8 46,-2Q54,10 44,20H28Q18,10 26,-2Q36,-8 36,-16z', DARK)),
    // The onion has made her do it.
    fill('M-24,12q8,11 0,14q-8,-3 0,-14zM-2,16q8,11 0,14q-8,-3 0,-14z', '#CFEBFF'),
  ),
  // Somebody under a blanket, with a torch.
  stack(
    at(silhouette(head(LOOKS.chengGuo), DARK), 0, -6, { scale: 0.3 }),
    fill('M-48,46Q-52,4 -22,0Q0,12 22,0Q52,4 48,46z', DARK),
    fill('M-6,12L-26,46H26L6,12z', '#FFE08A'),
  ),
  shadowed(LOOKS.yanLi, [34, 8], at(fill(SOLE, DARK), 36, -16, { scale: 0.46, turn: 14 })),
  // He hides his face as well.
  stack(
    at(silhouette(bust(LOOKS.chengNuo, 80), DARK), -14, 50, { scale: 0.36 }),
    at(note(['检讨'], { width: 84, height: 70 }), 22, 18, { scale: 0.62, turn: 8 }),
  ),
  stack(
    at(silhouette(bust(LOOKS.ghost, 80), DARK), 0, 50, { scale: 0.36 }),
    fill(ellipse(-9, 4, 5) + ellipse(9, 4, 5), '#FFFFFF'),
  ),
];
const clue = (thing: Drawing) => frame('#8F8BE0', clipTo(thing, roundRect(-52, -42, 104, 84, 3)));
const brow = cel('M-92,-30L78,14L86,42L-96,2z', '#8A3A4E');

const inTheMouth = (['landlady', 'heManyi', 'grandpa', 'yanLi', 'chengNuo', 'rider'] as const).map((who, i) =>
  at(
    bust({ ...LOOKS[who], mood: i % 2 ? 'laugh' : 'happy' }, 90),
    262 + i * 95,
    1046 + (i === 0 || i === 5 ? -46 : 0),
    { scale: 0.72 },
  ),
);
const eye = (x: number, who: Drawing) => {
  const pane = path`M${x - 78},648V570Q${x - 78},488 ${x},488Q${x + 78},488 ${x + 78},570V648z`;
  return stack(
    put(glow(170, '#FFE08A'), x, 580),
    cel(path`M${x - 96},664V566Q${x - 96},470 ${x},470Q${x + 96},470 ${x + 96},566V664z`, '#D9C3A8'),
    fill(pane, '#FFE08A'),
    clipTo(at(who, x, 600), pane),
    cel(path`M${x - 116},476Q${x},378 ${x + 116},476L${x + 104},500Q${x},414 ${x - 104},500z`, '#8A3A4E'),
  );
};
const MOUTH = 'M160,736Q500,800 840,736Q836,1040 500,1040Q164,1040 160,736z';
/** The same house, and it is only supper. */
const laugh = ownScreen(
  gradient(['#2A2B66', '#6A4F92']),
  cel('M40,1800V470L500,330L960,470V1800z', WALL, { inside: bricks(1800) }),
  eye(316, at(head({ ...LOOKS.chengGuo, mood: 'laugh' }), 0, 0, { scale: 0.84 })),
  eye(684, at(stillCat('sit', { mood: 'happy' }), 0, 66, { scale: 0.9 })),
  put(glow(90, '#FFC470'), 500, 680),
  cel(ellipse(500, 680, 34, 42), '#FFB04A'),
  put(glow(330, '#FFD27A'), 500, 900),
  cel(MOUTH, '#D9C3A8', { line: 7 }),
  clipTo(stack(fill(MOUTH, '#FFD98A'), inTheMouth), MOUTH),
  // Teeth, and a carpet for a tongue.
  clipTo(
    stack([-3, -2, -1, 0, 1, 2, 3].map((i) => cel(roundRect(500 + i * 88 - 42, 716, 84, 76, 18), '#FFFFFF'))),
    MOUTH,
  ),
  line(MOUTH, INK, 8),
  fill('M0,1130Q500,1100 1000,1130V1800H0z', '#4A3A6E'),
  cel('M330,1006Q500,1060 670,1006L780,1400H220z', '#E8556A', { inside: line('M500,1030V1400', '#C23B55', 8) }),
);
const closet = stack(
  cel(roundRect(-128, -470, 256, 470, 8), '#A8643F'),
  fill(roundRect(-108, -450, 216, 424, 4), '#3D2E52'),
  cel('M-128,-470L-214,-436V30L-128,0z', '#C98A5A'),
  cel('M128,-470L200,-436V30L128,0z', '#C98A5A'),
  cel(roundRect(-140, -492, 280, 28, 8), '#8A4F32'),
);
const feast = stack(
  cel(ellipse(0, 18, 128, 30), '#FFFFFF'),
  [-66, 0, 66].map((x) => prop('dumpling', 84, { x, y: -26 })),
  [-92, -32, 32, 92].map((x) => prop('dumpling', 80, { x, y: 4 })),
  line('M-60,-70q-14,-20 0,-40t0,-40M60,-70q-14,-20 0,-40t0,-40', '#FFFFFF', 8),
);

export default pictures('f23512', {
  bg: ownScreen('#463868', bricks(1800)),
  ...Object.fromEntries(AWAKE.map((who, i) => [`${i + 1}b`, 'svg' in who ? who : faceOf(who[0], 'calm')])),
  gallery: scowl,
  brow,
  ...Object.fromEntries(CLUES.map((thing, i) => [`clue${i + 1}`, clue(thing)])),
  dark: frame('#22214C', line('M0,-42V42M-52,0H52', '#6A5C94', 7)),
  ...Object.fromEntries(AWAKE.map((who, i) => [`lit${i + 1}`, frame('#FFE08A', faceAt(who))])),
  laugh,
  closet,
  cook: live('grandma', {
    mood: 'happy',
    look: 1,
    armsDo: [{ to: [-70, 196] }, { to: [70, 196] }],
    holds: [undefined, at(feast, -70, -4, { scale: 0.9 })],
  }),
  guest: live('ghost', {
    mood: 'shy',
    look: -1,
    armsDo: [{ to: [-104, 226] }, { to: [70, 250] }],
    holds: [prop('bowl-with-spoon', 84, { y: -12 }), at(rod('M-6,20V-70M8,20V-70', '#C98A4E', 4), 0, 0, { turn: 8 })],
  }),
  banner: poster('#2F2A5E', 'night', [
    stack(
      cel(roundRect(-84, -116, 168, 250, 6), '#3D2E52'),
      at(head({ ...LOOKS.ghost, mood: 'scared' }), 0, 16, { scale: 0.98 }),
      cel('M-84,-116L-150,-92V150L-84,134z', '#C98A5A'),
      cel('M84,-116L150,-92V150L84,134z', '#C98A5A'),
    ),
    151,
    100,
  ]),
});
