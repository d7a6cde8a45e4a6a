/** A market under the very windows from which all of this was thrown at him. */
import {
  at,
  bust,
  C,
  cel,
  clipTo,
  crowd,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  INK,
  LOOKS,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  poster,
  priceTag,
  prop,
  rival,
  rod,
  roundRect,
  slipper,
  small,
  stack,
  stool,
  words,
} from '../../../../kit/index.ts';

/**
 * Used for the girl at her stall and for her head alone, which keeps the two alike.
 */
const SHE: PersonOptions = { sex: 'f', hair: 'twin', hairColour: 'red', outfit: 'hoodie', colour: '#5FB8C9' };
/**
 * The toe points right and the cuff is at the top, with its stripe at y -20. The same shape hangs
 * twice on her rail, is held up in her last look, and is exported as the `sock` that flies at her
 * after a right answer.
 */
const sock = (colour: string) =>
  cel('M-14,-34H16V8Q18,22 36,26Q46,34 38,42H4Q-16,40 -14,14z', colour, { inside: line('M-14,-20H16', '#FFF6E3', 7) });
/** One slipper each, and the window that it came from. */
const trophy = (colour: string, room: string): Drawing =>
  stack(
    at(slipper(92, colour), 0, -24),
    cel(roundRect(-27, 2, 54, 28, 4), '#FFD468', { line: 3.5 }),
    at(words(room, 21), 0, 16),
  );
const TROPHIES = [trophy(C.pink, '301'), trophy(C.blue, '302'), trophy(C.green, '303'), trophy(C.orange, '304')];
/** What he holds up, round by round: there is something to say about each. */
const OFFERS: readonly Drawing[] = [
  slipper(80, C.pink),
  stack(slipper(80, C.blue), cel(ellipse(22, -8, 12, 10), '#2A2260', { line: 4 }), fill(ellipse(24, -9, 3), '#FFE9A8')),
  stack(
    cel('M2,-20L4,-44L20,-28zM24,-26L40,-40L40,-14z', C.orange),
    slipper(80, C.orange),
    fill(ellipse(14, -10, 3.5, 5) + ellipse(32, -8, 3.5, 5), INK),
    line('M6,0L-14,-4M6,4L-14,8M40,0L60,-4M40,4L60,8', INK, 4),
  ),
  stack(
    slipper(80, C.green),
    [
      [10, -10, C.red, 8],
      [30, -6, C.yellow, -10],
      [-22, 4, C.purple, 4],
    ].map(([x, y, colour, turn]) =>
      at(
        cel('M-10,-9H10V9H-10z', `${colour}`, { line: 3, inside: line('M-6,-4H6M-6,4H6', '#FFFFFF', 2.5) }),
        Number(x),
        Number(y),
        {
          turn: Number(turn),
        },
      ),
    ),
  ),
  stack(
    at(cel('M-24,-32H24V20H-24z', '#FFFDF4', { inside: line('M-14,-20H14M-14,-10H14', '#E0342A', 4) }), -12, -20, {
      turn: -14,
    }),
    slipper(80, C.pink),
  ),
  at(slipper(80, C.yellow), 8, -34, { scale: 1.8 }),
  stack(
    slipper(80, C.red),
    cel(ellipse(42, -18, 15), '#FFD75E', { inside: line('M30,-14H54M42,-14V-4', INK, 4) }),
    line('M62,-34q8,6 8,16M70,-46q14,10 14,28', '#FFF6C8', 5),
  ),
  slipper(80, C.blue),
];
/**
 * Centred on x 0, with the board across y 0, so goods placed near 0 seem to stand on it. The body
 * starts at 10, under the board, which is painted later and covers the seam. A width of 352 gives
 * a body from -176 to 176 and a board from -184 to 184. The four trophies, 86 apart from -129 to
 * 129, are spaced for that width, so a narrower stall needs new numbers there.
 */
const counter = (width: number, colour: string): Drawing =>
  stack(
    cel(path`M${-width / 2},10H${width / 2}V190H${-width / 2}z`, colour, {
      inside: line(path`M${-width / 2},44H${width / 2}`, '#FFF6E3', 8),
    }),
    cel(roundRect(-width / 2 - 8, -8, width + 16, 24, 6), '#E8B878'),
  );

/**
 * The wall before nightfall: `lane` lays a dark blue over it at 0.3, so it looks darker on the
 * stage than this value.
 */
const HOUSE = '#8A6A9E';
/**
 * One outline used three times in `lit`: as the bright glass, as the edge that clips the man
 * behind it, and as the line around it. Changing it here keeps the three together, but the white
 * surround and the sill at y 50 have their own numbers.
 */
const pane = roundRect(-58, -62, 116, 112, 4);
/** Somebody who has the other one. */
const lit = stack(
  cel(roundRect(-66, -70, 132, 128, 5), '#FFF6E3'),
  fill(pane, '#FFE08A'),
  clipTo(
    at(
      bust(
        {
          ...LOOKS.duanAn,
          hair: 'short',
          wears: ['moustache'],
          shadow: false,
          mood: 'doubt',
          armsDo: [undefined, 'wave'],
          holds: [undefined, slipper(100, C.pink)],
        },
        60,
      ),
      -20,
      58,
      { scale: 0.46 },
    ),
    pane,
  ),
  line(pane, INK, 4),
  cel(roundRect(-74, 50, 148, 30, 4), '#FFF6E3'),
  at(words('301', 22), 0, 65),
);
/**
 * The order makes the night. Wall and boards come first, then the dark tint over both, and only
 * then the windows, so the lit one keeps its full brightness. The boards are 42 apart and the last
 * is at 504, just above the street, which starts at 520 and covers the foot of the wall.
 */
const lane = ownScene(
  fill(path`M0,0H1000V780H0z`, HOUSE),
  line(Array.from({ length: 13 }, (_, i) => path`M0,${i * 42}H1000`).join(''), '#7E5F92', 4),
  fill(path`M0,0H1000V780H0z`, '#2A2260', { opacity: 0.3 }),
  at(lit, 276, 236, { scale: 1.2 }),
  // The others are asleep, and miss theirs tomorrow.
  [474, 672].map((x) =>
    stack(
      cel(roundRect(x - 79, 152, 158, 154, 6), '#B7A6C9'),
      cel(roundRect(x - 64, 166, 128, 134, 4), '#3D3566', { line: 4 }),
      cel(roundRect(x - 89, 298, 178, 17, 4), '#B7A6C9'),
    ),
  ),
  fill(path`M0,520H1000V780H0z`, '#5E5584'),
  line('M0,520H1000', '#4A4270', 12),
);
/**
 * Handed to `crowd` for the whole queue: bare feet, no shadow, and only the second leg given a
 * place of its own.
 */
const oneLegged: PersonOptions = { shoes: 'bare', shadow: false, legsDo: [undefined, { to: [34, 74] }] };
/**
 * Names tie these pictures to index.ts, which calls up `guest1` to `guest8` by the number of the
 * round, so `crowd` has to supply eight. The boy's looks follow `OFFERS` one to one, and inserting
 * an offer moves the later rounds along. His moods repeat every three: offer 7 gets 7 % 3 = 1,
 * happy. That last round is also the one in which he holds a slipper in each hand, blue and
 * orange, so the second arm leaves his hip. In the poster, `?? stack()` puts an empty drawing
 * where a trophy is absent.
 */
export default pictures('f24219', {
  bg: lane,
  duan: rival(
    'duanAn',
    {
      side: 'left',
      pose: 'sit',
      wears: ['moustache'],
      hair: 'short',
      mood: 'shy',
      shoes: 'bare',
      legsDo: [undefined, { to: [-166, 46] }],
      shadow: false,
    },
    {},
  ),
  /** As in the fairy tale. */
  prince: guest('王子', {
    ...LOOKS.thief,
    side: 'right',
    pose: 'propose',
    mood: 'happy',
    armsDo: [{ to: [100, 96] }, { to: [104, 90] }],
  }),
  seat: stool({ width: 110 }),
  /** At midnight, and on its way home a pumpkin waits. */
  ball: ownScreen(
    gradient(['#6E62B8', '#C79BD0']),
    fill(ellipse(500, 690, 210), '#FFF3C4'),
    [226, 774].map((x) =>
      stack(
        cel(path`M${x - 46},1060V780H${x + 46}V1060z`, '#D9C6EA'),
        cel(path`M${x - 60},782L${x},660L${x + 60},782z`, C.pink),
      ),
    ),
    cel('M270,1060V860H730V1060z', '#E6D6F2'),
    cel('M400,1060V620H600V1060z', '#F3E8FA'),
    cel('M380,622L500,450L620,622z', C.pink),
    cel(ellipse(500, 720, 66), '#FFF6E3', { inside: line('M500,722V676M500,774V766M448,720H456M552,720H544', INK, 9) }),
    cel([226, 320, 680].map((x) => roundRect(x - 15, 900, 30, 54, 15)).join(''), '#FFD95E', { line: 4 }),
    cel('M450,1060V900Q450,850 500,850T550,900V1060z', '#FFD95E'),
    fill('M0,1060H1000V1750H0z', '#9A8CC9'),
    line('M0,1060H1000', INK, 6),
    // The stairs down which one runs at midnight.
    [0, 1, 2].map((i) => cel(roundRect(420 - i * 34, 1050 + i * 24, 160 + i * 68, 26, 4), '#F3E8FA', { line: 4 })),
    fill(ellipse(480, 1270, 430, 130), '#FFE9A8', { opacity: 0.65 }),
    // Those that fitted nobody.
    at(slipper(100, C.blue), 424, 1302, { turn: -12 }),
    at(slipper(100, C.green), 548, 1312, { turn: 16 }),
  ),
  /** One slipper in profile, and the heel is not in yet. */
  fits: stack(
    cel('M112,-44L62,-38Q30,-36 0,-28V12H60Q96,20 104,0L112,-2z', '#FBCBA6', {
      inside: line('M76,-4Q86,0 92,-8', '#E2A27C', 4),
    }),
    cel('M-104,14H92Q104,14 102,26Q100,36 86,36H-92Q-112,36 -104,14z', '#FFF6E3'),
    cel('M-106,16Q-112,-34 -60,-44Q-16,-50 10,-30Q6,-2 14,16z', C.pink, {
      shade: '#D9578A',
      inside: fill(ellipse(-74, -12, 7) + ellipse(-46, -26, 7) + ellipse(-38, 0, 7) + ellipse(-14, -20, 7), '#FFFFFF'),
    }),
    prop('sparkles', 54, { x: -112, y: -70, line: 3 }),
  ),
  boy: rival(
    'thief',
    { look: 1 },
    {
      whole: OFFERS.map((offer, i) => ({
        mood: (['smug', 'happy', 'laugh'] as const)[i % 3],
        armsDo: [{ to: [-138, 262] }, i === 7 ? { to: [138, 262] } : 'hips'] as const,
        holds: [
          at(offer, -26, -20, { scale: 1.78 }),
          i === 7 ? at(slipper(80, C.orange), 22, -20, { scale: 1.78 }) : undefined,
        ],
      })) as never,
    },
  ),
  girl: rival(
    '双双',
    { ...SHE, look: -1 },
    {
      whole: [
        'hips smug',
        'wave happy',
        'hips doubt',
        'crossed angry',
        { mood: 'doubt', armsDo: ['hold', 'think'], holds: [at(sock(C.red), 0, -20), undefined] },
      ],
    },
  ),
  ...Object.fromEntries(
    crowd(8, 5, oneLegged).map((look, i) => [
      `guest${i + 1}`,
      small(person({ ...look, mood: i % 2 ? 'happy' : 'shock' }), 0.46),
    ]),
  ),
  stall1: stack(
    counter(352, '#7A5AA8'),
    TROPHIES.map((one, i) => at(one, -129 + i * 86, 6)),
  ),
  stall2: stack(
    counter(176, '#E8704A'),
    rod('M-72,-8V-120M72,-8V-120M-80,-116H80', '#E8B878', 8),
    [C.red, C.red].map((colour, i) => at(sock(colour), -40 + i * 58, -78)),
  ),
  sock: sock(C.red),
  slipper: slipper(90, C.blue),
  head1: head(LOOKS.thief),
  head2: head(SHE),
  banner: poster(
    '#5B4A92',
    'night',
    [person({ ...LOOKS.thief, mood: 'smug', pose: 'hips', shadow: false }), 150, 268, { scale: 0.66 }],
    [TROPHIES[0] ?? stack(), 62, 150, { scale: 1.1 }],
    [TROPHIES[2] ?? stack(), 238, 150, { scale: 1.1 }],
    [priceTag('一只', { width: 110 }), 150, 148],
  ),
});
