/** A rooftop with nine quilts under half a thunderstorm. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  head,
  INK,
  LOOKS,
  line,
  live,
  lying,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  plaque,
  poster,
  prop,
  rival,
  rod,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

const CLERK: PersonOptions = {
  hair: 'spiky',
  hairColour: 'blue',
  skin: '#BFD3F5',
  outfit: 'suit',
  colour: '#5560A8',
  shadow: false,
};
const quilt = (colour: string, dots: string) =>
  stack(
    cel(path`M-42,-76H42V70Q0,80 -42,70z`, colour, {
      inside: fill([-50, -14, 22, 58].map((y, i) => ellipse(i % 2 ? 18 : -18, y, 11)).join(''), dots),
    }),
    cel(roundRect(-34, -90, 12, 26, 4), C.yellow, { line: 3 }),
    cel(roundRect(22, -90, 12, 26, 4), C.yellow, { line: 3 }),
  );
/** Nine are next, each with its number, and keep quiet behind the washing. */
const waiting = (
  i: number,
  { legs = 'M-14,44V92L-24,96M14,44V92L24,96', face }: { legs?: string; face?: Drawing } = {},
) =>
  stack(
    line(legs, INK, 8),
    cel(
      'M-34,38Q-52,34 -46,16Q-50,-4 -32,-6Q-34,-32 -12,-32Q2,-50 18,-34Q36,-32 34,-8Q50,-2 46,18Q50,36 34,40Q22,54 6,44Q-10,54 -20,44Q-30,48 -34,38z',
      i % 2 ? '#7D85B5' : '#9AA2CC',
      {
        line: 4.5,
      },
    ),
    face ?? [
      fill(ellipse(-12, -4, 8, 9) + ellipse(12, -4, 8, 9), '#FFFFFF'),
      fill(ellipse(-14 + (i % 3) * 2, -2, 4.5) + ellipse(10 + (i % 3) * 2, -2, 4.5), INK),
      i % 3 === 1 ? cel(ellipse(0, 14, 5, 6), INK, { line: 0 }) : line('M-7,13Q0,18 7,13', INK, 4),
    ],
    at(plaque(String(i + 1), 20, { width: 30, height: 26, colour: '#FFE9A0' }), 22, 32, {
      turn: 8,
    }),
  );
const eyes = (x: number, y: number) =>
  stack(
    fill(ellipse(-13, -6, 10, 11) + ellipse(13, -6, 10, 11), '#FFFFFF'),
    fill(ellipse(-13 + x, -6 + y, 5) + ellipse(13 + x, -6 + y, 5), INK),
  );
/** The first hushes the rest, the second can't hold it much longer, the third has brought a clock. */
const queue = [
  waiting(0, {
    face: stack(eyes(3, 5), cel(ellipse(0, 15, 5), INK, { line: 0 }), line('M-40,22Q-44,48 -8,30V8', INK, 7)),
  }),
  stack(
    fill(ellipse(0, 98, 48, 9), '#8FD3F2'),
    waiting(1, {
      legs: 'M-16,44L12,92L26,96M16,44L-12,92L-26,96',
      face: stack(line('M-22,-12L-8,-5L-22,2M22,-12L8,-5L22,2', INK, 5), line('M-12,17l6,-5l6,5l6,-5l6,5', INK, 4)),
    }),
    prop('droplet', 22, { x: -34, y: 66, line: 3 }),
    prop('droplet', 18, { x: 36, y: 78, line: 3 }),
    prop('droplet', 20, { x: 0, y: 62, line: 3 }),
  ),
  stack(
    waiting(2, { face: stack(eyes(-5, 5), line('M-8,16H8', INK, 4)) }),
    prop('alarm-clock', 46, { x: -44, y: 24, line: 3 }),
  ),
  stack(
    waiting(3, {
      face: stack(line('M-22,-4Q-14,4 -6,-4M6,-4Q14,4 22,-4', INK, 5), cel(ellipse(0, 16, 7, 6), INK, { line: 0 })),
    }),
    prop('zzz', 34, { x: 36, y: -48, line: 3 }),
  ),
  waiting(4),
  waiting(5, { face: stack(eyes(-4, 0), line('M-8,18Q0,10 8,18', INK, 4)) }),
  waiting(6),
  waiting(7, { face: stack(eyes(0, -5), line('M-7,14Q0,20 7,14', INK, 4)) }),
  stack(prop('umbrella', 110, { x: -14, y: -62 }), waiting(8)),
];
/** From the far end of the roof to the sleeper's side: where each stands, and how near. */
const PLACES = [
  [560, 1062, 1.5],
  [392, 1050, 1.4],
  [240, 1034, 1.25],
  [192, 884, 1.15],
  [290, 804, 1.06],
  [418, 776, 1.02],
  [544, 764, 1],
  [664, 754, 0.98],
  [788, 748, 0.96],
] as const;
const cloud = stack(
  cel(
    'M-150,20C-170,-30 -110,-50 -80,-30C-60,-70 20,-70 40,-34C80,-56 150,-30 140,18C130,56 -130,56 -150,20z',
    '#8C93BE',
  ),
);
const roof = ownScene(
  gradient(['#8FD3F2', '#D6F0F8']),
  fill('M440,0H1000V520Q700,540 560,420Q420,260 440,0z', '#56608F'),
  fill('M520,0H1000V420Q760,420 660,300Q540,180 520,0z', '#434C78'),
  fill(
    Array.from({ length: 12 }, (_, i) => `M${i * 86},600v${-90 - ((i * 61) % 120)}h74v300h-74z`).join(''),
    '#9FB8D6',
  ),
  cel('M-20,590H1020V800H-20z', '#D9C4B0', {
    inside: line('M0,650H1000M0,716H1000M200,650V716M520,650V716M840,650V716M360,716V790M700,716V790', '#BFA68E', 5),
  }),
  line('M20,386Q500,404 980,386', '#3D2436', 6),
  cel(roundRect(26, 360, 20, 260, 4), '#9AA0B8'),
  cel(roundRect(952, 360, 20, 260, 4), '#9AA0B8'),
  // Since the television set was struck.
  cel(roundRect(495, 318, 10, 280, 4), '#C9CEDF', { line: 4 }),
  cel(ellipse(500, 312, 13), C.yellow, { line: 4 }),
);
/** Where we are, for whoever compares it with the slip. */
const plate = stack(
  line('M-56,20V54M56,20V54', '#3D2436', 9),
  plaque('柿子巷九号', 29, { height: 48, colour: '#3D7FC4' }),
);
const tag = at(note(['三点还'], { width: 132, height: 58, colour: '#FFE9A0', size: 36 }), 0, 0, { turn: -6 });
/** Somebody sits on a higher cloud. */
const upstairs = stack(
  ...[-24, 26].map((x) =>
    stack(
      rod(`M${x},0V62`, '#BFD3F5', 24, { line: 5 }),
      cel(path`M${x - 20},56h36q26,6 24,26h-58z`, '#E0455E', { line: 4 }),
      cel(ellipse(x + 8, 70, 6), C.yellow, { line: 0 }),
    ),
  ),
  at(cloud, 0, -22, { scale: 0.8 }),
);
/** Folded, up to her chin. */
const washing = stack(
  ['#FF86AE', '#FFC94D', '#6FC9B0', '#FF86AE', '#FFC94D', '#6FC9B0', '#FF86AE', '#FFC94D'].map((colour, i) =>
    at(
      cel(roundRect(-74, -11, 148, 23, 10), colour, {
        line: 4.5,
        inside: fill([-48, -16, 16, 48].map((x) => ellipse(x, 0, 6)).join(''), '#FFF6E3'),
      }),
      (i % 3) * 5 - 5,
      66 - i * 20,
    ),
  ),
);
const drum = stack(
  cel(ellipse(0, 0, 50), '#D9404E'),
  cel(ellipse(0, 0, 39), '#FFF1D6', { line: 4 }),
  fill('M-14,-18L4,-8L16,-22L14,-2L26,8L8,12L2,26L-8,10L-24,8L-12,-4z', '#3D2436'),
);
const forecast = stack(note([''], { width: 104, height: 118 }), at(prop('sun', 72), 0, 0));
const bolt = cel('M14,-80L-40,10H-4L-18,80L42,-20H6L34,-80z', '#FFD43B');

export default pictures('f22519', {
  bg: roof,
  girl: rival(
    'yanLi',
    { look: 1 },
    {
      whole: [
        'point doubt',
        'hips doubt',
        { pose: 'give', mood: 'calm', holds: [undefined, prop('sewing-needle', 70)] },
        'point smug',
        'think doubt',
        'scold calm',
        'wave happy',
        'shrug smug',
        { pose: 'hug', mood: 'love', hugs: at(quilt('#FF86AE', '#FFF6E3'), 0, 10) },
      ],
    },
  ),
  boy: rival(
    '雷公',
    { ...CLERK, look: -1 },
    {
      whole: [
        {
          pose: 'give',
          mood: 'smug',
          holds: [undefined, at(note(['八号', '三点一刻'], { width: 128, height: 112 }), -22, 62)],
        },
        'point smug',
        { pose: 'give', mood: 'sad', holds: [undefined, at(drum, -26, 46)] },
        'cheeks shy',
        { pose: 'up', mood: 'calm', holds: [at(bolt, 0, -30, { scale: 0.8 }), undefined] },
        'crossed smug',
        'hips smug',
        { pose: 'give', mood: 'smug', holds: [undefined, at(forecast, -16, 66)] },
        'cheeks shy',
      ],
    },
  ),
  ...Object.fromEntries(Array.from({ length: 9 }, (_, i) => [`next${i + 1}`, waiting(i)])),
  /** The thunder is off duty; all others wait in line. */
  nap: ownScreen(
    gradient(['#5D6697', '#A9B8DC']),
    fill(
      Array.from({ length: 12 }, (_, i) => path`M${i * 86},700v${-70 - ((i * 61) % 90)}h74v200h-74z`).join(''),
      '#7F8DB8',
    ),
    cel('M-20,690H1020V1760H-20z', '#CDB9AC', {
      inside: line(
        'M0,760H1000M0,850H1000M0,970H1000M0,1120H1000M0,1290H1000M300,690L270,760M620,690L640,760M460,760L440,850M780,760L820,850M260,850L210,970M640,850L660,970',
        '#B5A093',
        5,
      ),
    }),
    fill(
      'M0,0H1000V440Q930,510 850,460Q770,530 680,470Q590,540 500,470Q410,530 330,465Q240,530 160,460Q80,510 0,450z',
      '#434C78',
    ),
    PLACES.map(([x, foot, scale], i) =>
      stack(
        fill(ellipse(x, foot, 44 * scale, 8 * scale), '#A08C86'),
        at(queue[i] ?? stack(), x, foot - 94 * scale, { scale }),
      ),
    ).reverse(),
  ),
  carrier: live('yanLi', { pose: 'hug', mood: 'wink', look: -1, hugs: at(washing, 0, 0) }),
  sleeper: stack(
    at(cloud, 0, 6, { scale: 1.75 }),
    at(drum, -176, -58, { scale: 1.75 }),
    at(lying({ ...CLERK, mood: 'sleep' }), 0, -46),
    cel('M-66,-142Q40,-172 132,-124Q150,-70 138,-18Q30,4 -70,-18Q-86,-80 -66,-142z', '#FF86AE', {
      inside: fill(
        [
          [-36, -112],
          [20, -130],
          [78, -112],
          [-10, -70],
          [48, -76],
          [108, -66],
          [-44, -34],
          [18, -28],
          [80, -30],
        ]
          .map(([x = 0, y = 0]) => ellipse(x, y, 12))
          .join(''),
        '#FFF6E3',
      ),
    }),
  ),
  cloud,
  plate,
  tag,
  upstairs,
  bolt,
  quilt0: quilt('#FF86AE', '#FFF6E3'),
  quilt1: quilt('#FFC94D', '#E8605A'),
  quilt2: quilt('#6FC9B0', '#FFF6E3'),
  head1: head(LOOKS.yanLi),
  head2: head(CLERK),
  banner: poster(
    '#56608F',
    'rays',
    [waiting(0), 58, 88, { scale: 1.2 }],
    [quilt('#FFC94D', '#E8605A'), 160, 106, { scale: 1.1 }],
    [head({ ...CLERK, mood: 'smug', look: -1 }), 244, 96],
  ),
});
