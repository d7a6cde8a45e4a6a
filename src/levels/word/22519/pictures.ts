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
  hushing,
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
  stillCat,
} from '../../../../kit/index.ts';

/**
 * The thunder's looks, spread into the rival, the sleeper, his head and the banner, so a change
 * here reaches all four. Each adds its own mood or look after the spread, which is why those win
 * over anything set here. He goes without a shadow, as the scene puts a cloud at his feet.
 */
const CLERK: PersonOptions = {
  hair: 'spiky',
  hairColour: 'blue',
  skin: '#BFD3F5',
  outfit: 'suit',
  colour: '#5560A8',
  shadow: false,
};
/**
 * One quilt on the line, with the dots in a second colour. It is 84 wide, from -42 to 42, the same
 * as the step between quilts in the scene, so at this size the nine hang edge to edge and a wider
 * cloth would overlap its neighbour. The dots go left and right by turns: -18 at y -50, 18 at y
 * -14. The loops come last because they reach from -90 to -64, across the top edge at -76.
 */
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
/**
 * The whites stay put and both pupils move by the same amount, to the right for a positive x and
 * down for a positive y. Straight sideways a pupil stays within the white up to 5, straight down
 * up to 6; with both at once, as in (-5, 5), it just pokes over the rim. A `face` replaces the
 * whole default face of `waiting`, so whoever passes these eyes must add a mouth too.
 */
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
/** From the sleeper's side to the far end of the roof: where each stands, and how near. */
const PLACES = [
  [232, 1060, 1.95],
  [440, 1004, 1.5],
  [584, 868, 1.12],
  [420, 776, 0.95],
  [306, 734, 0.8],
  [216, 706, 0.68],
  [284, 676, 0.55],
  [352, 664, 0.5],
  [420, 656, 0.46],
] as const;
/**
 * One cloud for three uses: as it is at the boy's feet, at 0.8 over the tops of the legs in
 * `upstairs`, and at 1.75 under the sleeper. In `upstairs` it has to come after the legs, or their
 * cut ends at y 0 would show. The pictures are built while the module loads, so this must stay
 * above the constants that use it.
 */
const cloud = stack(
  cel(
    'M-150,20C-170,-30 -110,-50 -80,-30C-60,-70 20,-70 40,-34C80,-56 150,-30 140,18C130,56 -130,56 -150,20z',
    '#8C93BE',
  ),
);
/**
 * Painted from back to front: sky, rain, two layers of storm cloud from x 400 to the right,
 * houses, the roof itself, then line, poles and rod. The houses vary by a remainder instead of
 * chance, so the town looks the same each time: the second is 90 + 61 = 151 high, the third 90 +
 * 122 % 120 = 92. Their walls run down behind the roof, which begins at y 590 and hides the uneven
 * lower ends, so it must come after them.
 */
const roof = ownScene(
  gradient(['#8FD3F2', '#D6F0F8']),
  line('M560,300l-30,120M640,330l-34,130M730,340l-34,130M820,330l-34,130M900,330l-34,130', '#7F9CCB', 7),
  fill('M400,0q-30,60 40,96q-40,76 50,106q0,80 90,80q40,60 124,30q60,56 136,8q80,50 160,-10V0z', '#6A74A6'),
  fill('M500,0q-34,60 40,80q-20,80 70,90q20,70 108,46q60,54 130,6q80,40 152,-6V0z', '#4B5483'),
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
  cel(roundRect(495, 112, 10, 486, 4), '#C9CEDF', { line: 4 }),
  cel(ellipse(500, 106, 15), C.yellow, { line: 4 }),
  line('M468,92l-22,-10M532,92l22,-10M464,118l-20,8M536,118l20,8', '#FFE27A', 6),
);
/** Where we are, for whoever compares it with the slip. */
const plate = stack(
  line('M-56,20V54M56,20V54', '#3D2436', 9),
  plaque('柿子巷九号', 29, { height: 48, colour: '#3D7FC4' }),
);
/**
 * It says "back by three". The slip in the boy's first pose reads "No. 8, a quarter past three",
 * and the plate on the roof says No. 9, so neither the hour nor the house agrees. Change one of
 * these three texts only with the other two in view. The scene lists it after the cloud, on which
 * it lies.
 */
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
/** Eight are folded, and somebody has found out that they are warm. */
const washing = stack(
  ['#FFC94D', '#6FC9B0', '#FF86AE', '#FFC94D', '#6FC9B0', '#FF86AE', '#FFC94D', '#6FC9B0'].map((colour, i) =>
    at(
      cel('M-84,-14H70Q90,-14 90,0Q90,14 70,14H-84Q-94,0 -84,-14z', colour, {
        line: 4.5,
        inside: stack(
          fill([-48, -16, 16, 48].map((x) => ellipse(x, -4, 6)).join(''), '#FFF6E3'),
          line('M-90,4H66', '#3D2436', 3),
        ),
      }),
      (i % 3) * 6 - 6,
      -14 - i * 25,
    ),
  ),
  at(stillCat('lie', { mood: 'sleep' }), 0, -208, { scale: 0.62 }),
);
/** One of his, on end: it makes a pillow. */
const pillowDrum = stack(
  cel('M-104,0V56Q-104,112 0,112T104,56V0z', '#D9404E', {
    inside: line('M-104,26L-70,92L-34,48L0,108L34,48L70,92L104,26', '#FFD43B', 7),
  }),
  cel(ellipse(0, 0, 104, 58), '#FFF1D6', { inside: line(ellipse(0, 0, 90, 47), '#E8C88A', 5) }),
);
/**
 * Seen from the front, with a jagged dark hole in the skin. The hole reaches about 27 from the
 * middle and the skin 39, so a pale ring is left all round. The boy holds it up in his sad third
 * look.
 */
const drum = stack(
  cel(ellipse(0, 0, 50), '#D9404E'),
  cel(ellipse(0, 0, 39), '#FFF1D6', { line: 4 }),
  fill('M-14,-18L4,-8L16,-22L14,-2L26,8L8,12L2,26L-8,10L-24,8L-12,-4z', '#3D2436'),
);
/**
 * The sun is a picture of its own laid on the paper, so it has to come second. At 72 it fits a
 * sheet 104 wide. The boy shows it in his eighth look.
 */
const forecast = stack(note([''], { width: 104, height: 118 }), at(prop('sun', 72), 0, 0));
/**
 * Drawn round its middle, from -80 to 80, so that it turns and grows in place: 160 high here, 200
 * at the 1.25 of the boy's first look. The same shape is what strikes the girl after a wrong
 * answer and what lies turned by 64 beside the sleeper.
 */
const bolt = cel('M14,-80L-40,10H-4L-18,80L42,-20H6L34,-80z', '#FFD43B');

/**
 * Scene and level find pictures by these keys, so `next1` to `next9` must keep counting from 1.
 * Both rivals have nine looks in order; one put in between shifts those after it. In `nap`,
 * `PLACES` runs from near to far and is reversed so that the nearest are painted last, over those
 * behind. Soles lie about 94 below a figure's middle, hence `foot - 94 * scale`: the third stands
 * at 868 - 94 * 1.12, about 763. Pink is the ninth quilt's colour, so `wrap` and the sleeper's
 * cover share it, while `washing` holds the other eight in their order on the line.
 */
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
        'give happy',
      ],
    },
  ),
  boy: rival(
    '雷公',
    { ...CLERK, look: -1 },
    {
      whole: [
        {
          armsDo: ['give', 'up'],
          mood: 'smug',
          holds: [
            at(note(['八号', '三点一刻'], { width: 128, height: 112 }), -22, 62),
            at(bolt, 0, -40, { scale: 1.25 }),
          ],
        },
        'point smug',
        { pose: 'give', mood: 'sad', holds: [undefined, at(drum, -26, 46)] },
        'cheeks shy',
        { armsDo: ['give', 'hips'], mood: 'calm', holds: [at(bolt, 0, 0, { scale: 1.1 }), undefined] },
        'crossed smug',
        'hips smug',
        { pose: 'give', mood: 'smug', holds: [undefined, at(forecast, -16, 66)] },
        'cheeks shy',
      ],
    },
  ),
  /** Round his shoulders. */
  wrap: cel('M-46,-62Q0,-40 46,-62Q80,-30 74,64Q0,84 -74,64Q-80,-30 -46,-62z', '#FF86AE', {
    line: 5,
    inside: stack(
      fill([-44, 0, 44].map((x) => ellipse(x, 36, 9) + ellipse(x + 22, 0, 9)).join(''), '#FFF6E3'),
      line('M0,-50V76', '#B8456E', 5),
    ),
  }),
  ...Object.fromEntries(Array.from({ length: 9 }, (_, i) => [`next${i + 1}`, waiting(i)])),
  /** The thunder is off duty; all others wait in line. */
  nap: ownScreen(
    gradient(['#5D6697', '#A9B8DC']),
    fill(
      Array.from({ length: 12 }, (_, i) => path`M${i * 86},650v${-70 - ((i * 61) % 90)}h74v200h-74z`).join(''),
      '#7F8DB8',
    ),
    cel('M-20,640H1020V1760H-20z', '#CDB9AC', {
      inside: line(
        'M0,690H1000M0,760H1000M0,850H1000M0,970H1000M0,1120H1000M0,1290H1000M300,690L270,760M620,690L640,760M460,760L440,850M780,760L820,850M260,850L210,970M640,850L660,970',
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
  washing,
  /** Hushes the sky, and tucks the thunder in. */
  carrier: live('yanLi', hushing({ ...LOOKS.yanLi, mood: 'calm', look: -1, armsDo: [{ to: [-74, 132] }] })),
  sleeper: stack(
    at(cloud, 0, 6, { scale: 1.75 }),
    at(pillowDrum, -166, -36, { scale: 0.88 }),
    at(lying({ ...CLERK, mood: 'sleep' }), 0, -46),
    cel(
      'M-66,-132Q-20,-166 50,-148Q110,-136 142,-156Q178,-160 186,-112Q190,-50 204,30Q206,66 176,66Q150,44 120,68Q90,46 58,70Q26,48 -6,68Q-40,46 -64,64Q-90,64 -86,20Q-92,-60 -66,-132z',
      '#FF86AE',
      {
        inside: stack(
          fill('M-100,-22Q60,0 210,-30V90H-100z', '#E86C98'),
          fill(
            [-40, 14, 68, 122, 170]
              .map((x, i) => ellipse(x, i % 2 ? -112 : -84, 12) + ellipse(x, i % 2 ? 36 : 8, 12))
              .join(''),
            '#FFF6E3',
          ),
          line('M-30,66Q-18,20 -24,-16M64,66Q70,30 62,-10M130,62Q128,20 138,-16', '#C94F7E', 5),
          line('M142,-150Q132,-120 150,-96', '#C94F7E', 5),
        ),
      },
    ),
    cel('M-74,-136Q-56,-150 -42,-148Q-62,-60 -52,62Q-72,72 -92,58Q-100,-60 -74,-136z', '#FFF6E3', { line: 5 }),
  ),
  /** Tucked in beside him. */
  spent: at(bolt, 0, 0, { turn: 64, scale: 1.1 }),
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
