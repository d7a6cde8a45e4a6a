/** A dirt road between wheat fields: a walking tractor, what could stop it hanging all over it, and noodles in formation. */
import {
  at,
  card,
  cel,
  centred,
  cottage,
  ellipse,
  fill,
  guest,
  headOf,
  LOOKS,
  line,
  path,
  person,
  pictures,
  place,
  prop,
  put,
  repaired,
  rod,
  roundRect,
  scene,
  stack,
  tree,
  words,
} from '../../../../kit/index.ts';

/**
 * The outline colour for what is drawn with plain lines, such as the lugs, the belt and the faces
 * of the turtle and the cloud.
 */
const INK = '#3D2436';
/** A line with an outline of its own. */

const strand = rod('M-74,0q18,-20 37,0t37,0t37,0t37,0', '#F9DF8E', 9);
/**
 * Drawn around its own origin, so that the tilt and the shrinking in noodles leave it where it is
 * put.
 */
const egg = stack(
  cel('M-44,4Q-40,-34 -4,-30Q40,-40 46,-2Q44,30 8,28Q-34,36 -44,4z', '#FFFFFF'),
  cel(ellipse(2, -2, 17, 15), '#FFB931', { line: 4 }),
);
/** Down from the sky, over his head and into the bowl. */
const arriving = stack(
  [0, 15, 30, 45].map((d) =>
    rod(
      path`M${-250 + (d % 2) * 22},${-300 + d * 2.4}q26,-34 52,-4t52,-6Q${-60 - d},${-290 + d} ${-12 - d / 2},-130T${-d + 24},0`,
      '#F9DF8E',
      9,
    ),
  ),
);
/** What they come back to. */
const served = stack(
  cel(ellipse(0, -62, 92, 25), '#FFFFFF'),
  cel(ellipse(0, -62, 78, 18), '#F2B95A', { line: 4 }),
  rod('M-58,-62q14,-14 28,0t28,0t28,0t28,0M-44,-54q14,-10 28,0t28,0t28,0', '#F9DF8E', 6, { line: 3.5 }),
);
/**
 * Only the front wall. Its upper edge runs from -92 to 92 at height -62, just where the ellipse in
 * served has its middle, so the two close into one bowl when they share an origin, with room for
 * noodles between them. In noodles the rim and this wall get the same shift, turn and scale for
 * that reason.
 */
const bowl = cel('M-92,-62Q0,-22 92,-62Q84,4 36,10H-36Q-84,4 -92,-62z', '#FFFFFF', {
  inside: line('M-92,-40Q0,2 92,-40', '#E0453A', 10),
});

/** What was ordered is on a string, and streams out of its bowl. */
const noodles = stack(
  at(cel(ellipse(0, -62, 92, 25), '#F2B95A'), 62, 0, { turn: -90, scale: 0.72 }),
  [
    'M-360,-96Q-320,-130 -280,-100T-200,-96T-120,-64T24,-30',
    'M-380,-34Q-340,-66 -300,-36T-220,-40T-140,-28T24,-8',
    'M-350,34Q-310,2 -270,30T-190,22T-110,22T24,12',
    'M-370,98Q-330,66 -290,92T-210,76T-130,54T24,32',
  ].map((way) => rod(way, '#F9DF8E', 10)),
  [
    [-240, -70],
    [-150, 2],
    [-300, 62],
  ].map(([x = 0, y = 0]) =>
    cel(ellipse(x, y, 12, 9), '#7FCB5A', { line: 4, inside: fill(ellipse(x, y, 4, 3), '#DDF5C8') }),
  ),
  at(egg, -196, -46, { scale: 0.8, turn: -14 }),
  at(bowl, 62, 0, { turn: -90, scale: 0.72 }),
);
/**
 * The lugs go down first and the tyre covers their inner ends. For r = 88 a lug runs from 70 to 93
 * and the tyre reaches 83, so about 10 units stick out. All lugs are one path, which works because
 * each piece starts with its own M.
 */
const wheel = (r: number, lugs: number) =>
  stack(
    line(
      Array.from({ length: lugs }, (_, i) => {
        // Spreads the lugs evenly round the circle: with 14 of them the step is about 0.45
        // radians.
        const a = (i * 2 * Math.PI) / lugs;
        // The outer end is 0.16 radians further round than the inner one, which makes the lug
        // slant.
        return path`M${Math.cos(a) * r * 0.8},${Math.sin(a) * r * 0.8}L${Math.cos(a + 0.16) * r * 1.06},${Math.sin(a + 0.16) * r * 1.06}`;
      }).join(''),
      INK,
      17,
    ),
    cel(ellipse(0, 0, r * 0.94), '#4A4160'),
    cel(ellipse(0, 0, r * 0.52), '#FFCB3D'),
    cel(ellipse(0, 0, r * 0.16), '#8A5A3C', { line: 4 }),
  );
/**
 * x and y are in the engine's own frame, and the hub is always three tenths of the radius. BELT
 * has to fit the two pulleys drawn with this.
 */
const pulley = (x: number, y: number, r: number) =>
  stack(cel(ellipse(x, y, r), '#C9CEDF'), cel(ellipse(x, y, r * 0.3), '#6A6088', { line: 4 }));

/** The engine on its two wheels, and the long handlebar; the origin is on the ground below the wheel. */
const engine = stack(
  rod('M166,-236V-330', '#8A8FA8', 22),
  rod('M60,-176Q10,-196 -34,-214L-112,-216', '#8A8FA8', 14),
  rod('M-72,-216H-112', '#3F7AB8', 18),
  cel('M40,-230Q40,-250 60,-250H236Q262,-250 266,-220L272,-104H34z', '#E8505A', {
    inside: stack(fill('M30,-126H280V-112H30z', '#FFCB3D'), line('M66,-232H82', '#FF8A8F', 8)),
  }),
  at(words('刹车自备', 27, { colour: '#FFF6E3' }), 172, -226),
  cel(ellipse(274, -196, 17, 25), '#FFF3A8'),
  pulley(118, -174, 23),
  pulley(214, -166, 36),
  rod('M250,-104L262,-64H226', '#8A8FA8', 12),
  at(wheel(88, 14), 96, -86),
);
/** Behind it the trailer, with the seat over its shaft. */
const trailer = stack(
  rod('M-200,-84H40', '#5A6488', 16),
  rod('M-116,-84L-96,-56H-40', '#5A6488', 13),
  cel(roundRect(-176, -158, 96, 24, 9), '#4A3F66'),
  rod('M-128,-134V-92', '#5A6488', 14),
  cel('M-470,-196H-196V-92H-470z', '#4F9AD6', {
    inside: line('M-470,-162H-196M-470,-128H-196M-400,-196V-92M-300,-196V-92', '#3670A8', 6),
  }),
  at(wheel(62, 12), -334, -62),
);

/**
 * Kept apart from the rider, who is drawn with an empty wears, because the hat has to come off by
 * itself. The banner has no such need and lets him wear a straw hat of the kit.
 */
const hat = stack(
  cel(ellipse(0, 12, 84, 20), '#F2D27A'),
  cel('M-44,8Q-42,-50 0,-52Q42,-50 44,8Q0,20 -44,8z', '#F2D27A', { inside: line('M-44,0Q0,14 44,0', '#D8505A', 10) }),
);
/**
 * The stalk comes first, so that the ear hides the place where it ends.
 */
const foxtail = stack(
  rod('M0,80Q-6,10 -26,-30', '#7FB84F', 6),
  cel('M-20,-22Q-76,-44 -84,-108Q-34,-104 -8,-34z', '#C9DE7A', {
    inside: line('M-34,-44l-18,2M-42,-62l-18,0M-54,-80l-14,-4M-24,-50l4,-16M-36,-68l2,-16', '#7FA03F', 5),
  }),
);
/** Over both pulleys. */
const BELT = 'M-48,-30L48,-44A37,37 0 0 1 48,30L-48,16A23,23 0 0 1 -48,-30z';
/**
 * The same path is drawn twice, 20 wide in ink and then 9 wide in grey, which leaves a border of
 * 5.5 on either side. Its arcs of 23 and 37 stand 96 apart, as do the pulleys at 118 and 214 with
 * radii 23 and 36; whoever resizes a pulley has to redraw BELT.
 */
const belt = stack(line(BELT, INK, 20), line(BELT, '#9A8FB0', 9));
/**
 * Drawn as it hangs, with its origin near the collar, so most of the cloth lies below the point
 * where it is placed.
 */
const coat = cel('M-52,-12Q0,-26 52,-12L60,70Q44,84 34,66L26,92Q0,78 -22,94L-30,62Q-46,78 -60,62z', '#9B78F0', {
  inside: line('M0,-18V84M-30,62L-32,10M34,66L32,10M10,20h14M10,46h14', '#6A4AC0', 5),
});
/**
 * The handle is drawn first and ends on the upper edge of the box at -66, so the box closes it
 * off.
 */
const speaker = stack(
  rod('M-22,-66V-84H22V-66', '#9AA1B8', 7),
  cel(roundRect(-50, -66, 100, 132, 12), '#3D3550'),
  cel(ellipse(0, -32, 19), '#FF86AE', { line: 4 }),
  cel(ellipse(0, 22, 32), '#9AA1B8', { line: 4 }),
  cel(ellipse(0, 22, 12), '#3D3550', { line: 4 }),
);
/** A big glass of cold herb tea on a string. */
const tea = stack(
  line('M0,-78L-14,-48M0,-78L14,-48', INK, 5),
  cel(roundRect(-32, -32, 64, 92, 14), '#B9683A', { inside: fill('M-40,-40H40V-14H-40z', '#E3F4F2') }),
  cel(roundRect(-24, -48, 48, 18, 5), '#5CC94C'),
  cel(roundRect(-31, -4, 62, 38, 3), '#FFFDF4', { line: 4 }),
  at(words('凉茶', 26), 0, 15),
);
/**
 * The stand is drawn first and starts at 40, while the case reaches down to 50 and hides the
 * joint. The head is centred before it is shrunk to 0.4, so that it sits in the middle of the
 * screen.
 */
const phone = stack(
  rod('M0,40V78', '#8A8FA8', 7),
  cel(roundRect(-38, -50, 76, 100, 11), '#4A4160', { inside: fill(roundRect(-30, -42, 60, 84, 6), '#A8E0F2') }),
  at(centred(headOf({ ...LOOKS.grandpa, mood: 'laugh' })), 0, 2, { scale: 0.4 }),
);
/**
 * The bell opens to the right, and the rubber ball overlaps its narrow end so that no gap shows.
 */
const horn = stack(cel(ellipse(-34, 0, 20, 17), '#4A4160'), cel('M-16,-8L16,-10L46,-28V28L16,10L-16,8z', '#FFCB3D'));
/** Whoever looks back sees noodles. */
const mirror = stack(
  rod('M0,30V70L24,114', '#8A8FA8', 9),
  cel(roundRect(-52, -34, 104, 68, 16), '#4A4160'),
  cel(roundRect(-42, -25, 84, 50, 9), '#C9EEF7', { line: 4, inside: at(strand, 0, 4, { scale: 0.6 }) }),
);
/** Slow, but nobody is asking it to stop. */
const turtle = stack(
  cel('M-56,-8L-78,2L-54,6z', '#9BCB5E', { line: 5 }),
  [-34, 30].map((x) => cel(roundRect(x - 13, -16, 27, 28, 9), '#9BCB5E')),
  cel('M44,-18Q52,-62 82,-58Q108,-54 104,-34Q100,-18 74,-16L56,-4z', '#9BCB5E', {
    inside: line('M90,-30q-8,6 -14,2', INK, 4),
  }),
  fill(ellipse(86, -44, 5), INK),
  cel('M-64,-8Q-60,-78 0,-80Q58,-78 60,-8z', '#4F8F4A', {
    inside: line('M-20,-80L-12,-44L-40,-24M-12,-44H18L40,-22M18,-44L24,-78', '#356B36', 6),
  }),
  cel(roundRect(-70, -14, 138, 14, 7), '#C9A35A', { line: 5 }),
);

/** Only noise wakes it. */
const sleeper = stack(
  cel('M-78,44Q-122,38 -112,-2Q-102,-36 -66,-32Q-52,-78 -4,-70Q36,-78 50,-36Q98,-42 106,0Q110,42 70,44z', '#8E97B8', {
    inside: fill('M-120,24Q0,40 120,20V60H-120z', '#717AA0'),
  }),
  line('M-44,-8q11,10 22,0M14,-8q11,10 22,0M-10,14q6,5 12,0', INK, 6),
  at(words('z', 34, { colour: '#FFFFFF', line: 5 }), 92, -58),
  at(words('z', 46, { colour: '#FFFFFF', line: 5 }), 118, -92),
);

/**
 * Forty strokes in one path, scattered by remainders and so the same each time. For i = 8, 776 %
 * 760 is 16 and 488 % 800 is 488, which puts the drop at -364, 68. Each stroke falls 44 and drifts
 * 10 to the left.
 */
const rain = line(
  Array.from({ length: 40 }, (_, i) => path`M${((i * 97) % 760) - 380},${((i * 61) % 800) - 420}l-10,44`).join(''),
  '#8FC7F2',
  5,
  { opacity: 0.8 },
);
/**
 * Each row is x, y and length. The fallbacks to 0 never come into play with full rows; they
 * satisfy the type checker, to which a row is a list of unknown length.
 */
const speedLines = line(
  [
    [-330, -250, 190],
    [120, -330, 230],
    [-300, -60, 130],
    [210, -110, 150],
    [-360, 240, 230],
    [60, 330, 210],
  ]
    .map(([x, y, width]) => path`M${x ?? 0},${y ?? 0}h${width ?? 0}`)
    .join(''),
  '#FFFFFF',
  8,
  { opacity: 0.75 },
);
/**
 * Each row is x, y and radius, flattened to two thirds: 30 wide gives 19.8 high. The positions are
 * those of the trailer and engine, left of -200 and right of 50, so the mud fits only when it
 * shares their origin. Joined into one path, the splashes take a single fill.
 */
const mud = fill(
  [
    [-420, -112, 26],
    [-370, -140, 20],
    [-270, -110, 30],
    [-226, -150, 16],
    [60, -196, 18],
    [150, -120, 24],
    [236, -116, 26],
    [176, -212, 13],
    [250, -212, 11],
  ]
    .map(([x = 0, y = 0, r = 0]) => ellipse(x, y, r, r * 0.66))
    .join(''),
  '#8A5E3A',
);
/** Two heels have gone this way, from the horizon on. */
const furrows = stack(
  line('M-700,-20Q-500,-12 -330,-10T0,-6M-700,6Q-480,16 -320,16T24,20', '#C0935E', 22),
  line('M-700,-26Q-500,-18 -330,-16T0,-12M-700,0Q-480,10 -320,10T24,14', '#A87B4A', 7),
);

/**
 * Ten humps of 30 make 300 and lead from -150 to exactly 150, where the side goes straight down;
 * another count needs another start. Two heights in turn keep the top uneven. The 19 stalks stand
 * 15 apart, from -135 to 135.
 */
const wheat = stack(
  cel(
    path`M-150,60V-6${Array.from({ length: 10 }, (_, i) => `q15,${i % 2 ? -30 : -22} 30,0`).join('')}V60z`,
    '#F2C552',
  ),
  line(Array.from({ length: 19 }, (_, i) => path`M${i * 15 - 135},${i % 2 ? 4 : 14}v34`).join(''), '#C9963A', 4),
);
/**
 * The origin is in the middle of the upper edge, so putting it at 500, 1030 covers a width from 0
 * to 1000 and starts the road at 1030. The thin darker strip on top parts it from the fields.
 */
const dirt = stack(
  fill('M-500,0H500V760H-500z', '#E6C792'),
  fill('M-500,0H500V12H-500z', '#B98F5C'),
  fill('M-500,150H500V176H-500zM-500,262H500V292H-500z', '#D6B27A'),
);

/** Hands on the bar; later his heels are the brake, and at last he serves. */
const BAR = { to: [66, 134] } as const;
/**
 * Both arms go to the same point, the end of the handlebar. The rider of the level and the one on
 * the banner share this, so that a change to the seat or the bar reaches both. Without as const,
 * 'right' and 'sit' would widen to plain strings.
 */
const GRIPS = { side: 'right', pose: 'sit', armsDo: [BAR, BAR] } as const;
/**
 * Spread into the second state of whole, where its standing pose replaces the sitting one of
 * GRIPS. The legs reach ahead of him, to 86 and 112, for the heels to drag.
 */
const heels = { pose: 'stand', leans: -8, legsDo: [{ to: [86, 6] }, { to: [112, 2] }] } as const;

/** From the trailer up to the bowl. */
const string = rod('M64,44Q-20,50 -70,116T-276,490', '#FFF6E3', 5, { line: 3.5 });

/**
 * The three states of whole are picked by number from index.ts: 0 rides, 1 brakes with his heels,
 * 2 serves, so their order is fixed. In noodles the string comes first and passes behind the bowl;
 * the banner uses the noodles without it. The puffs of smoke grow, rise and fade with i: the
 * fourth lies at -132, -54, is 51 by 40 in radius and has an opacity of 0.3. The banner stacks the
 * trailer, then the engine, then the rider, so his hands come out over the handlebar.
 */
export default pictures('f23252', {
  bg: scene(place('road.fields', { size: 'full', things: 'none' }), put(dirt, 500, 1030)),
  noodles: stack(string, noodles),
  arriving,
  engine,
  trailer,
  ma: repaired(
    'rider',
    { ...GRIPS, mood: 'scared', wears: [] },
    {
      whole: [
        {},
        { ...heels, mood: 'shock', armsDo: [{ to: [66, 208] }, { to: [66, 208] }] },
        {
          pose: 'stand',
          leans: 4,
          mood: 'laugh',
          armsDo: [{ to: [132, 236] }, { to: [168, 262] }],
        },
      ],
    },
  ),
  hat,
  foxtail,
  belt,
  coat,
  speaker,
  tea,
  phone,
  horn,
  mirror,
  cap: stack(cel(roundRect(-30, -10, 60, 20, 7), '#C9CEDF'), cel(roundRect(-12, -24, 24, 16, 5), '#8A8FA8')),
  sleeper,
  rain,
  lines: speedLines,
  mud,
  furrows,
  cloud: prop('cloud-with-lightning-and-rain', 250),
  smoke: stack(
    [0, 1, 2, 3].map((i) =>
      fill(ellipse(-i * 44, -i * 18, 24 + i * 9, 19 + i * 7), '#8A8099', { opacity: 0.75 - i * 0.15 }),
    ),
  ),
  tree: tree({ size: 1 }),
  wheat,
  turtle,
  served,
  bowl,
  house: stack(cottage({ width: 380, height: 270 }), cel(roundRect(-78, -8, 160, 26, 6), '#B3A9C4')),
  customer: guest('没点餐的', {
    sex: 'f',
    hair: 'curly',
    wears: ['curlers'],
    outfit: 'pyjamas',
    mood: 'shock',
    look: -1,
    // She has only just opened the menu.
    shows: stack(
      cel(roundRect(-50, -74, 100, 148, 14), '#4A4160', { inside: fill(roundRect(-41, -62, 82, 124, 8), '#FFFFFF') }),
      at(words('未下单', 26, { colour: '#E0453A' }), 0, -34),
      at(prop('bowl-with-spoon', 46), 0, 16),
    ),
  }),
  banner: card.plain(
    card.ground('plain', '#8FD0F2'),
    [fill('M0,156H320V220H0z', '#E6C792'), 0, 0],
    [line('M16,24h60M190,24h90M236,62h60', '#FFFFFF', 6), 0, 0],
    [noodles, 52, 40, { scale: 0.4 }],
    [
      stack(
        trailer,
        engine,
        at(phone, 228, -306),
        at(person({ ...LOOKS.rider, ...GRIPS, wears: ['strawHat'], mood: 'scared' }), -124, -71),
      ),
      172,
      212,
      { scale: 0.5 },
    ],
  ),
});
