/** Security on the first day of the holidays, from the chair at the screen: each immortal has grabbed somebody else's tray. */
import {
  airliner,
  at,
  bottle,
  C,
  card,
  cel,
  cloud,
  creature,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  INK,
  LOOKS,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  polygon,
  prop,
  rod,
  roundRect,
  row,
  silhouette,
  stack,
  suitcase,
  traced,
  words,
} from '../../../../kit/index.ts';

/**
 * The looks from here to CAO hold what stays the same about a person. The security page and the
 * figure at sea both spread them and then add a pose, and LI also appears on the banner, so a
 * change shows in all those places. A mood given here beats the laugh that afloat puts in first,
 * unless the call names another.
 */
const LI: PersonOptions = {
  strong: true,
  hair: 'curly',
  hairColour: 'brown',
  skin: 'tan',
  outfit: 'monk',
  colour: '#C9A24E',
  wears: ['beard'],
  mood: 'doubt',
};
const HAN: PersonOptions = {
  weight: 1,
  hair: 'topknot',
  outfit: 'scholar',
  colour: '#5CB8A8',
  wears: ['longBeard'],
  mood: 'happy',
};
const ZHANG: PersonOptions = {
  age: 'old',
  hair: 'topknot',
  hairColour: 'white',
  outfit: 'scholar',
  colour: '#B79AE8',
  wears: ['longBeard'],
  mood: 'happy',
};
const LAN: PersonOptions = { age: 'teen', hair: 'twin', outfit: 'scholar', colour: '#7FC4E8', mood: 'laugh' };
const HE: PersonOptions = { sex: 'f', hair: 'bun', outfit: 'hanfu', wears: ['hairpins'], mood: 'calm' };
const LV: PersonOptions = { hair: 'topknot', outfit: 'swordsman', wears: ['goatee'], mood: 'smug' };
const XIANG: PersonOptions = { hair: 'topknot', outfit: 'scholar', colour: '#F2D27A', mood: 'shy' };
const CAO: PersonOptions = { hair: 'topknot', outfit: 'official', wears: ['moustache'], mood: 'smug' };
/**
 * The order is the page number, shared with NAMES, SCANS, BOARD, PLANE and DUTY and with the keys
 * p0 to p7. The length of this list decides how many halls are drawn.
 */
const EIGHT = [LI, HAN, ZHANG, LAN, HE, LV, XIANG, CAO];
const NAMES = ['铁拐李', '汉钟离', '张果老', '蓝采和', '何仙姑', '吕洞宾', '韩湘子', '曹国舅'];

const crutch_ = rod('M0,140V-70M-26,-74H26M0,-20H18', '#6E6A8C', 9, { line: 4 });
const gourd = stack(
  cel(ellipse(0, 20, 30, 28), '#E0A03C'),
  cel(ellipse(0, -16, 19, 17), '#E0A03C'),
  line('M0,-32Q4,-46 14,-48', '#5C8F4E', 7),
  line('M-18,2Q0,10 18,2', C.red, 6),
);
const pass = stack(
  cel(roundRect(-40, -22, 80, 44, 5), '#FFFFFF', { inside: fill('M-42,-24h84v14h-84z', C.blue) }),
  prop('airplane', 26, { x: -16, y: 6 }),
  line('M8,2h22M8,12h16', '#B9AFC6', 4),
);
const palm = stack(
  rod('M0,70V10', '#C98A4E', 7, { line: 3 }),
  cel('M0,20C-70,10 -62,-70 0,-84C62,-70 70,10 0,20z', '#7FC45A', {
    inside: line('M0,20V-80M0,14L-44,-40M0,14L44,-40M0,10L-24,-68M0,10L24,-68', '#5C9A40', 4),
  }),
);
/**
 * Serves both as the thing he wears and as its shape on the scanner, where seen replaces the
 * colour. The gourd, sandals, sock, cream pot and sheath are reused in the same way.
 */
const neck = rod('M-40,26Q-50,-26 0,-28T40,26', '#8E6BD6', 24);
const sandals = row([prop('thong-sandal', 48), prop('thong-sandal', 48)], 4);
const donkey = at(
  stack(prop('donkey', 110, { tint: '#FFFFFF' }), line('M-30,-6L10,34M-2,-30L34,8', '#C9C1E2', 4)),
  0,
  0,
  { turn: 40 },
);
/**
 * A tube with its open end on top; looked at along its length it becomes the ring of the third
 * scan.
 */
const fishDrum = stack(
  cel(roundRect(-13, -60, 26, 120, 10), '#C98A4E'),
  cel(ellipse(0, -60, 13, 6), '#FFF6E3', { line: 3 }),
);
const boot_ = prop('womans-boot', 64);
const sock = cel('M-16,-32H12V2L32,14Q38,32 20,34H-2Q-18,32 -16,14z', '#F7F5FF', {
  inside: line('M-20,-20H16M-20,-8H16', C.red, 6),
});
const creamPot = stack(cel(roundRect(-20, -8, 40, 30, 8), '#FFE3EC'), cel(roundRect(-23, -22, 46, 16, 6), C.pink));
/**
 * Upright, from the tip at y -100 to the end of the grip at 58. At sea it is turned by 90 and
 * scaled by 2.2, so it lies flat, about 348 long, with the tip pointing right, away from the foam
 * streaks.
 */
const swordOf = stack(
  cel('M-7,-84L0,-100L7,-84V20H-7z', '#D5DCEE'),
  cel(roundRect(-22, 18, 44, 11, 4), C.yellow),
  cel(roundRect(-6, 28, 12, 30, 4), C.red),
);
const sheath = stack(
  cel(roundRect(-11, -60, 22, 110, 8), '#7A4A8C', { inside: line('M-14,-30h28M-14,20h28', C.yellow, 5) }),
);
const fragile = plaque('易碎', 28, { width: 72, colour: C.red });
const flute_ = stack(
  rod('M-64,20L60,-24', '#B5D27A', 9, { line: 4 }),
  [-30, -10, 10, 30].map((x) => fill(ellipse(x, 7 - x * 0.34, 3.4), '#3D2436')),
);
const tablet = cel('M-13,52L-17,-46Q0,-60 17,-46L13,52z', '#BFE8D0');
/**
 * Used twice: small above the plaque of vip, and as the print that shines through that card on the
 * scanner.
 */
const crown = cel('M-24,16V-16L-11,0L0,-20L11,0L24,-16V16z', C.yellow, { line: 4 });
const vip = stack(
  plaque('贵宾', 24, { height: 44, colour: '#3B3558', ink: C.yellow }),
  at(crown, 0, -34, { scale: 0.8 }),
);

/** What the scanner makes of it: seen from the tip, a sword is a dot. */
const XRAY = ['#F29A3A', '#4E8FE0', '#4FB06A', '#E0669A'];
/**
 * The position in the list picks the colour, and XRAY has four, so a screen can hold four things
 * at most. Each is laid down as a faint filled shape with its outline on top. With a mark the fill
 * drops from 0.6 to 0.3, and the mark follows last in the same colour, so the print reads through
 * the card. Colours inside the drawings passed in do not matter, only their shapes.
 */
const seen = (
  things: readonly (readonly [thing: Drawing, x: number, y: number, turn?: number, scale?: number, mark?: Drawing])[],
) =>
  stack(
    things.map(([thing, x, y, turn = 0, scale = 1, mark], i) =>
      stack(
        at(silhouette(thing, XRAY[i]), x, y, { turn, scale, opacity: mark ? 0.3 : 0.6 }),
        at(traced(thing, XRAY[i]), x, y, { turn, scale }),
        mark && at(silhouette(mark, XRAY[i]), x, y, { turn, scale }),
      ),
    ),
  );
/** What is flat looks like any other from its edge: what is printed on it shines through. */
const card_ = (width: number, height: number) => cel(roundRect(-width / 2, -height / 2, width, height, 8), C.blue);
/**
 * The notch running down from the rim is the crack. It is the print for thing 52, whose plaque
 * seen flat is a plain card like the others.
 */
const glass = fill(
  'M-17,-25H-3L3,-14L-4,-8L5,2L3,-8L10,-14L5,-25H17Q16,2 4,5V18H14V25H-14V18H-4V5Q-16,2 -17,-25z',
  INK,
);
/**
 * ellipse returns path text, so both note heads can be joined into one fill. This print tells the
 * score, thing 55, from other flat cards.
 */
const staves = stack(
  line('M-34,-36H34M-34,-18H34M-34,0H34M-34,18H34M-34,36H34', INK, 4),
  fill(`${ellipse(-14, 20, 11, 9)}${ellipse(18, 2, 11, 9)}`, INK),
  line('M-5,20V-26M27,2V-42', INK, 6),
);
/**
 * The width stays 12 and the length alone varies: 170 stands for the palm fan on the second scan,
 * 130 for the tablet on the last.
 */
const edgeOn = (long: number) => cel(roundRect(-6, -long / 2, 12, long, 5), C.blue);
/**
 * The diamond is the blade coming towards us and the bar across it is the guard, the one clue that
 * this is a sword.
 */
const fromTip = stack(
  cel(polygon([0, -20], [13, 0], [0, 20], [-13, 0]), C.blue),
  cel(roundRect(-44, -5, 88, 10, 4), C.blue),
);
/**
 * Thing 41 seen from its edge: a flat strip, with two points at one end for the ears.
 */
const sheet = stack(
  cel(roundRect(-56, -10, 112, 16, 2), C.blue),
  cel('M34,-8L42,-46L52,-8zM50,-8L64,-42L66,-8z', C.blue),
);
/**
 * One drawing for two tubes seen end on: the fish drum on the third scan and, slightly smaller,
 * the flute on the seventh.
 */
const ring = stack(line(ellipse(0, 0, 22), C.blue, 12));
/** Straight from above: a handle over a basket, a sole, a crown within its brim, two wings beside a cap. */
const basketTop = stack(line(ellipse(0, 0, 52, 44), C.blue, 13), line('M-52,0H52', C.blue, 13));
const sole = stack(
  cel('M-20,-50Q0,-70 20,-50Q30,-20 14,6H-14Q-28,-20 -20,-50z', C.blue),
  cel(roundRect(-15, 18, 30, 30, 10), C.blue),
);
const brim = stack(line(ellipse(0, 0, 62, 56), C.blue, 12), cel(ellipse(0, 0, 28, 25), C.blue));
const wings = stack(cel(roundRect(-100, -8, 200, 16, 8), C.blue), cel(ellipse(0, 0, 38, 34), C.blue));
/**
 * One scan per page, listing the page's things in the order of their numbers: 35 to 37, then 38 to
 * 40, and so on to 56 to 59, which makes 25. An entry reads thing, x, y, turn, scale, mark,
 * measured from the middle of a screen 328 by 226, so x beyond about 164 or y beyond about 113
 * falls outside it. The first scan also appears on the banner.
 */
const SCANS: readonly Drawing[] = [
  seen([
    [crutch_, -86, -24, 24, 1],
    [gourd, 12, 20, 100, 1.2],
    [card_(92, 58), 100, -24, 24, 1, prop('airplane', 46)],
  ]),
  seen([
    [edgeOn(170), -100, 0, 12],
    [neck, 4, -10, 200, 1.15],
    [sandals, 76, 44, 70, 1],
  ]),
  seen([
    [sheet, -50, -50, 8, 1.2],
    [ring, -84, 54, 0, 1.1],
    [prop('world-map', 100), 74, 26, 160],
  ]),
  seen([
    [basketTop, -76, 10, 14, 1.1],
    [sole, 30, -30, 24, 1.1],
    [sock, 78, 48, 20, 1.3],
  ]),
  seen([
    [stack(line('M0,90V0', C.blue, 9), prop('lotus', 84)), -84, -30, -20],
    [brim, 34, -20, 0, 1.05],
    [creamPot, 96, 62, 90, 1.2],
  ]),
  seen([
    [fromTip, -80, -34, 0, 1.3],
    [sheath, 20, 24, 76, 1.1],
    [card_(70, 62), 84, -46, 14, 1.1, glass],
  ]),
  seen([
    [ring, -104, 40, 0, 0.9],
    [prop('headphone', 120), 0, -20, 170],
    [card_(84, 104), 108, 26, 8, 0.9, staves],
  ]),
  seen([
    [edgeOn(130), -118, -6, 8],
    [wings, 0, -64, 8, 0.95],
    [card_(72, 52), -20, 66, -8, 1, crown],
    [suitcase(), 84, 60, 0, 0.7],
  ]),
];

/** The flight does not wait: it leaves while they are being searched. */
const BOARD = ['值机中', '值机中', '请登机', '请登机', '快登机', '快跑', '已关门', '已起飞'];
/**
 * Positions count from the middle of the window pane, and hall adds 50 to y, which is where the
 * runway begins. On page 2 a y of 40 becomes 90, down on the runway; on page 7 a y of -50 becomes
 * 0, up in the sky, tilted and small. The steps have to keep pace with BOARD, whose last text says
 * that the plane has left.
 */
const PLANE: readonly (readonly [x: number, y: number, size: number, turn: number])[] = [
  [178, 30, 0.2, 0],
  [6, 40, 0.34, 0],
  [14, 40, 0.34, 0],
  [26, 40, 0.34, 0],
  [44, 38, 0.34, 0],
  [70, 34, 0.33, 0],
  [60, 6, 0.3, -14],
  [120, -50, 0.16, -20],
];
/** Whoever is on duty, page after page. */
const DUTY = ['angry', 'doubt', 'shock', 'angry', 'dizzy', 'scared', 'sleep', 'cry'] as const;
const wand = stack(rod('M0,40V-30', '#3D4468', 12), cel(roundRect(-20, -96, 40, 70, 14), '#F2C14E'));
/**
 * Draws the backdrop of page i from the parallel tables, back to front: wall and window, belt and
 * scanner, screen, departure board, and the guard before them all. The board's text is green up to
 * index 4 and red from 5 on, when it says to run. An index beyond the tables gives empty text and
 * an empty scan instead of failing.
 */
const hall = (i: number) => {
  // Odd pages are mirrored. This is 0 or 1 rather than a boolean, hence the comparison with 1
  // where flip is set.
  const right = i % 2;
  // Mirrors a centre: 322 stays on even pages and becomes 678 on odd ones. Boxes are placed by
  // their left edge, so take the mirrored centre and then subtract half the width, as the screen
  // does. Mirroring a left edge directly would shift the box by its width, which is why the
  // scanner housing spells out both values, -40 and 560.
  const x = (from: number) => (right ? 1000 - from : from);
  const [px, py, size, turn] = PLANE[i] ?? [0, 0, 1, 0];
  return ownScene(
    '#DDE6F5',
    fill('M0,430H1000V780H0z', '#B9C6DE'),
    // The pane to the runway.
    at(
      stack(
        cel(roundRect(-250, -150, 500, 300, 10), '#A9DDF5', {
          inside: stack(
            fill(ellipse(-150, -90, 60, 20), '#FFFFFF'),
            fill(ellipse(170, -40, 70, 20), '#FFFFFF'),
            fill('M-260,50H260V160H-260z', '#93A2B8'),
            line('M-260,104H260', '#FFFFFF', 6, { dash: '34 26' }),
            at(airliner({ sign: '仙航' }), px, py + 50, { scale: size, turn }),
          ),
        }),
        line('M-84,-150V150M84,-150V150', '#FFFFFF', 10),
      ),
      x(680),
      230,
    ),
    // The scanner, and the belt that comes out of it.
    cel(roundRect(-20, 646, 1040, 240, 10), '#57608A', { inside: fill('M-30,700H1030V860H-30z', '#46507A') }),
    cel(roundRect(-20, 626, 1040, 36, 16), '#3D4468'),
    line('M0,644H1000', '#6E78A6', 8, { dash: '4 30' }),
    cel(roundRect(right ? 560 : -40, 420, 480, 282, 18), '#E9EEF8', {
      inside: stack(fill(path`M${right ? 550 : -50},650h500v80h-500z`, '#C5D0E6')),
    }),
    cel(roundRect(x(400) - 50, 486, 100, 170, 8), '#2E3454', {
      inside: stack(
        [-36, -12, 12, 36].map((dx) => cel(roundRect(x(400) + dx - 11, 480, 22, 164, 3), '#566090', { line: 3 })),
      ),
    }),
    // Her screen.
    cel(roundRect(x(322) - 26, 384, 52, 44, 4), '#57608A'),
    cel(roundRect(x(322) - 182, 92, 364, 306, 20), '#3D4468'),
    cel(roundRect(x(322) - 164, 152, 328, 226, 10), '#F2FAFF', { line: 4 }),
    at(words(NAMES[i] ?? '', 36, { colour: '#FFE08A' }), x(322), 124),
    at(SCANS[i] ?? stack(), x(322), 266, { scale: 0.98 }),
    at(
      plaque(BOARD[i] ?? '', 32, { width: 144, height: 52, colour: '#2E3454', ink: i > 4 ? '#FF8A7A' : '#8CF0A8' }),
      x(700),
      96,
    ),
    at(
      person({
        as: 'guard',
        sex: 'f',
        hair: 'tail',
        side: 'right',
        mood: DUTY[i],
        armsDo: ['hips', { to: [96, 236] }],
        holds: [undefined, wand],
        shadow: false,
      }),
      x(226),
      930,
      { scale: 1.1, flip: right === 1 },
    ),
  );
};

/** Spray behind, foam before: whatever floats here goes faster than a plane. */
const foam = (width: number) =>
  stack(
    line(path`M${-width * 1.5},-40h${width * 0.5}M${-width * 1.7},0h${width * 0.6}`, '#FFFFFF', 11),
    at(
      cel(
        'M-100,6Q-84,-22 -62,-2Q-44,-28 -20,-4Q4,-30 26,-4Q50,-26 68,-2Q90,-18 104,8Q60,26 0,24Q-70,26 -100,6z',
        '#FFFFFF',
        {
          shade: '#BFEAF8',
          line: 5,
        },
      ),
      0,
      0,
      { scale: width / 100 },
    ),
  );
/** Only whoever is near, and has nobody's face behind them, wears a scarf that flies. */
const SCARVES = ['张果老', '何仙姑'];
/** They lean into the wind. */
const afloat = (who: string, thing: Drawing, look: PersonOptions, up: number, width = 120, sunk = 34) => {
  // Hides the neck pillow of the same name inside this function. It is the height where the scarf
  // starts, lower for somebody seated. From -120 the scarf runs left through (-128, -128) to
  // (-236, -146), the side where the foam streaks trail, and it is drawn before the person so that
  // it passes behind.
  const neck = look.pose === 'lotus' || look.pose === 'sit' ? -120 : -186;
  return creature(
    who,
    stack(
      at(foam(width), 0, sunk),
      thing,
      at(
        stack(
          SCARVES.includes(who) && rod(path`M0,${neck}Q-70,${neck - 44} -128,${neck - 8}T-236,${neck - 26}`, C.red, 24),
          person({ shadow: false, mood: 'laugh', ...look }),
        ),
        0,
        -up,
        { turn: 9 },
      ),
    ),
  );
};
/**
 * Lies on its side. The larger bulb is drawn after the smaller one and covers the joint, and the
 * red band goes over both. With foam 190 wide and sunk by 62 in onGourd, it rides deeper and
 * broader than the others.
 */
const bigGourd = stack(
  rod('M150,-16Q200,-10 214,30', '#5C8F4E', 18),
  cel(ellipse(98, -16, 76, 66), '#E8AC48', { inside: line('M70,-62Q110,-70 138,-40', '#FFD88A', 11) }),
  cel(ellipse(-66, -18, 122, 100), '#E8AC48', { inside: line('M-150,-62Q-120,-104 -70,-102', '#FFD88A', 14) }),
  line('M36,-72Q56,-20 36,40', C.red, 16),
);
/**
 * The palm fan lying flat, in the same greens. The ribs all start at (150, -20), where the handle
 * meets the leaf.
 */
const fanRaft = stack(
  rod('M130,-16L220,-44', '#C98A4E', 14),
  cel('M-170,-20C-170,-70 60,-74 150,-20C60,34 -170,30 -170,-20z', '#7FC45A', {
    inside: line('M150,-20H-160M150,-20L-110,-54M150,-20L-110,14M150,-20L-20,-60M150,-20L-20,20', '#5C9A40', 6),
  }),
);

/**
 * A rounded window from x 170 to 830 and y 450 to 1190, drawn counterclockwise. cabin joins it to
 * a wall outline that runs clockwise, and under the default nonzero fill rule the opposite
 * directions leave a hole for whatever lies beneath. Drawn the other way round, the window would
 * be filled in. The same path is then stroked three times, 62, 50 and 12 wide, for the frame.
 */
const PANE =
  'M370,450A200,200 0 0 0 170,650V990A200,200 0 0 0 370,1190H630A200,200 0 0 0 830,990V650A200,200 0 0 0 630,450z';
/**
 * bg0 to bg7 are the halls and p0 to p7 the passengers, with the numbered things they hold or
 * wear; 41 and 59 stand alone because nobody wears them. A thing is given as a body part with a
 * drawing, as a bare name such as 'headphones', or as a garment with its colour, like the sunhat.
 * For afloat the numbers after the look are how far the figure is raised, the foam's width and how
 * deep the foam lies: onGourd passes -20, which sets the figure 20 below the origin, into the
 * gourd.
 */
export default pictures('f23061', {
  ...Object.fromEntries(EIGHT.map((_, i) => [`bg${i}`, hall(i)])),
  water: bottle('水', { height: 96, colour: '#9BDDF5' }),
  bank: stack(cel(roundRect(-34, -22, 68, 44, 8), '#FFFFFF'), prop('high-voltage', 34)),
  ...dressUp(
    'p0',
    '铁拐李',
    { ...LI, armsDo: [undefined, { to: [104, 196] }] },
    {
      35: ['leftHand', at(crutch_, 0, -30)],
      36: ['rightHand', gourd],
      37: ['belly', pass],
    },
  ),
  ...dressUp(
    'p1',
    '汉钟离',
    { ...HAN, pose: 'sit' },
    {
      38: ['leftHand', at(palm, 0, -40)],
      39: ['neck', at(neck, 0, -4)],
      40: ['feet', sandals],
    },
  ),
  ...dressUp(
    'p2',
    '张果老',
    { ...ZHANG, pose: 'sit' },
    {
      42: ['leftHand', fishDrum],
      43: ['rightHand', prop('world-map', 66, { turn: 180 })],
    },
  ),
  ...dressUp(
    'p3',
    '蓝采和',
    { ...LAN, armsDo: [undefined, 'wave'] },
    {
      44: ['leftHand', stack(prop('basket', 62, { y: 20 }), prop('bouquet', 52, { y: -16 }))],
      45: ['leftFoot', boot_],
      46: ['rightFoot', sock],
    },
  ),
  ...dressUp(
    'p4',
    '何仙姑',
    { ...HE, pose: 'shrug' },
    {
      47: ['leftHand', at(stack(line('M0,60V0', '#5C9A40', 7), prop('lotus', 70)), 0, -40)],
      48: ['sunhat', '#FFC3D6'],
      49: ['rightHand', creamPot],
    },
  ),
  ...dressUp(
    'p5',
    '吕洞宾',
    { ...LV, pose: 'up' },
    {
      50: ['rightHand', at(swordOf, 0, -34)],
      51: ['leftHand', sheath],
      52: ['chest', at(fragile, 0, 26)],
    },
  ),
  ...dressUp(
    'p6',
    '韩湘子',
    { ...XIANG, pose: 'sit' },
    {
      53: ['leftHand', flute_],
      54: 'headphones',
      55: ['rightHand', prop('musical-score', 66)],
    },
  ),
  ...dressUp(
    'p7',
    '曹国舅',
    { ...CAO, armsDo: [undefined, 'give'] },
    { 56: ['leftHand', at(tablet, 0, -20)], 57: 'officialHat', 58: ['rightHand', vip] },
  ),
  41: donkey,
  59: suitcase(),
  sea: ownScreen(
    fill('M0,0H1000V900H0z', '#A9E3F8'),
    at(cloud(), 300, 620, { scale: 1.3 }),
    at(cloud(), 780, 700, { scale: 0.8 }),
    fill('M0,850H1000V1750H0z', '#3FA7D6'),
    fill('M0,980H1000V1750H0z', '#3597C8'),
    line('M200,900h70M420,886h90M640,910h80M300,1040h90M640,1010h70', '#7FD0EE', 6),
    // What they leave behind them.
    line('M100,1150Q330,1120 560,1136', '#7FD0EE', 74),
    line('M100,1150Q330,1120 560,1136', '#D8F3FC', 34),
  ),
  /** Row 30, window seat: whoever took the plane sees who did not. */
  cabin: stack(
    fill(`M0,0H1000V1750H0z${PANE}`, '#F3EDE4'),
    line('M0,1262H1000M60,0V1262M940,0V1262', '#DCD2C6', 8),
    line(PANE, INK, 62),
    line(PANE, '#FFFFFF', 50),
    line(PANE, '#CFD8EA', 12),
    at(person({ ...LOOKS.chengGuo, back: true, shadow: false, armsDo: ['up', 'up'] }), 256, 1560, { scale: 1.2 }),
    at(person({ ...LOOKS.boss, back: true, shadow: false, armsDo: [{ to: 'eyes' }, undefined] }), 756, 1600, {
      scale: 1.1,
    }),
  ),
  onGourd: afloat(
    '铁拐李',
    bigGourd,
    { ...LI, mood: 'laugh', look: -1, armsDo: ['wave', undefined], holds: [undefined, at(crutch_, 0, -20)] },
    -20,
    190,
    62,
  ),
  onFan: afloat('汉钟离', fanRaft, { ...HAN, pose: 'lotus', armsDo: ['hips', 'wave'] }, 10, 130),
  // Backwards, as always.
  onDonkey: afloat(
    '张果老',
    prop('donkey', 320, { y: -96, flip: true, turn: -32 }),
    { ...ZHANG, side: 'left', pose: 'sit', mood: 'happy', armsDo: [undefined, 'wave'] },
    76,
    130,
    10,
  ),
  inBasket: afloat('蓝采和', stack(prop('basket', 220, { y: -50 })), { ...LAN, pose: 'cheer' }, 10, 110),
  onLotus: afloat('何仙姑', prop('lotus', 260, { y: -50 }), { ...HE, pose: 'lotus', mood: 'calm' }, 30, 120),
  onSword: afloat(
    '吕洞宾',
    at(swordOf, 30, -20, { turn: 90, scale: 2.2 }),
    { ...LV, pose: 'crossed', mood: 'smug' },
    24,
    120,
  ),
  onFlute: afloat(
    '韩湘子',
    at(flute_, 0, -16, { scale: 2.4, turn: 20 }),
    { ...XIANG, pose: 'bar', mood: 'scared' },
    20,
    120,
  ),
  onCase: afloat(
    '曹国舅',
    at(suitcase(), 100, -30, { turn: -90, scale: 1.5 }),
    { ...CAO, pose: 'salute', mood: 'smug' },
    96,
    150,
    36,
  ),
  banner: card.plain(
    card.ground('rays', '#5F86C4'),
    [cel(roundRect(-92, -84, 184, 168, 14), '#3D4468'), 210, 98],
    [fill(roundRect(-80, -72, 160, 144, 8), '#F2FAFF'), 210, 98],
    [SCANS[0] ?? stack(), 210, 98, { scale: 0.62 }],
    [person({ ...LI, look: 1, shadow: false }), 66, 332, { scale: 0.78 }],
  ),
});
