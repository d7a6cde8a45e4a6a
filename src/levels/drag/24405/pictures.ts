/** An old house in the snow: a household is for sale before it, and the moon sits on the ridge and waits. */
import {
  at,
  basin,
  C,
  card,
  cel,
  crock,
  ellipse,
  fill,
  guest,
  INK,
  ladder,
  line,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  polygon,
  priceTag,
  prop,
  repaired,
  roundRect,
  sewingMachine,
  shine,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/**
 * These options are spread into `he` and handed to `yeye`, so a change here shows in the yard, on
 * the banner and on the ridge. No outfit, pose or mood is set, because each use brings its own.
 */
const grandpa: PersonOptions = { age: 'old', hair: 'curly', hairColour: 'white', wears: ['moustache'] };
/**
 * Unlike his, her outfit and colour are fixed here, so she wears the same clothes beside the stall
 * as in the last scene. Each use adds a mood.
 */
const grandma: PersonOptions = {
  sex: 'f',
  age: 'old',
  hair: 'bun',
  outfit: 'winter',
  colour: '#B86BA8',
  wears: ['glasses'],
};
/** Seen from behind, head to head. */
const he: PersonOptions = {
  ...grandpa,
  outfit: 'flowered',
  back: true,
  turns: 'right',
  mood: 'happy',
  armsDo: [undefined, { to: [150, 236] }],
};
/**
 * She turns left and he turns right, so they face each other only while he stands on the left: x
 * 440 against 580 in the last scene, 112 against 184 on the banner. Swap the places and the turns
 * must be swapped too. His options move an arm; hers leave the arms alone.
 */
const she: PersonOptions = { ...grandma, back: true, turns: 'left', mood: 'happy' };
/**
 * Later pieces cover earlier ones, so the stand and the handles come before the bowl that hides
 * their ends. The handles are one path stroked twice: ink 14 wide, then colour 6 wide, which
 * leaves a rim of 4 on both sides. Change the path in both lines or the rim slips.
 */
const hotpot = stack(
  cel(polygon([-24, 20], [24, 20], [36, 44], [-36, 44]), '#B5722E'),
  line('M-52,-4q-18,0 -14,18M52,-4q18,0 14,18', INK, 14),
  line('M-52,-4q-18,0 -14,18M52,-4q18,0 14,18', '#E09A3E', 6),
  cel('M-56,-18H56Q54,28 0,30Q-54,28 -56,-18z', '#E09A3E'),
  cel(ellipse(0, -18, 56, 15), '#F7C56A'),
  fill(ellipse(0, -17, 45, 10), '#D8503F'),
  cel(polygon([-19, -14], [19, -14], [10, -66], [-10, -66]), '#E09A3E'),
  cel(ellipse(0, -66, 13, 5), '#F7C56A', { line: 3 }),
  line('M-6,-78q-9,-10 0,-20t0,-16M8,-80q-7,-9 0,-17', '#FFFFFF', 5),
);
/**
 * The arm uses the double stroke again, 17 under 8, for a rim of 4.5. It ends at (18,-52), at the
 * narrow end of the horn. The mouth of the horn is drawn round its own zero and then moved and
 * turned, so the tilt of -26 does not swing it away from its place.
 */
const gramophone = stack(
  cel(roundRect(-48, 0, 96, 42, 6), '#8A5A3C', { inside: line('M-48,26H48', '#6E452C', 5) }),
  cel(ellipse(-10, 0, 36, 9), '#3A3550'),
  fill(ellipse(-10, 0, 10, 3), C.red),
  line('M34,2V-26Q34,-44 18,-52', INK, 17),
  line('M34,2V-26Q34,-44 18,-52', '#C98A2E', 8),
  cel('M28,-46L12,-62L-60,-74Q-40,-124 26,-118Q46,-90 28,-46z', '#F0B93A'),
  at(cel(ellipse(0, 0, 50, 24), '#B5722E'), -20, -98, { turn: -26 }),
);
/**
 * The legs of the shackle run down to y -6 and the body begins at -8, so the body has to come
 * later to cover their open ends. It reaches down to y 34, and `pa_6` hangs the price at 36, on
 * the lower edge.
 */
const lock = stack(
  line('M-14,-6V-26Q-14,-42 0,-42T14,-26V-6', INK, 14),
  line('M-14,-6V-26Q-14,-42 0,-42T14,-26V-6', '#D9962E', 7),
  cel(roundRect(-28, -8, 56, 42, 7), '#F0B93A'),
  fill(ellipse(0, 10, 5, 8), INK),
);
/** One of a pair that never parts. */
const mandarin = (colour: string, cap: string) =>
  stack(
    cel('M-24,4Q-18,24 4,22Q24,20 22,2L32,-14Q14,-14 6,-2Q-10,-8 -24,4z', colour, { line: 2.5 }),
    cel('M-4,4Q10,-26 22,-20Q24,0 10,12z', cap, { line: 2.5 }),
    cel('M-26,-8L-40,-3L-26,0z', '#FF9B3D', { line: 2 }),
    cel(ellipse(-18, -8, 11), cap, { line: 2.5, inside: fill('M-30,-12H-6V-5H-30z', '#FFF6E3') }),
    fill(ellipse(-20, -9, 2.5), INK),
  );
/**
 * The bird is drawn looking left, so the left one is flipped to look at its mate. At scale 0.64 a
 * beak tip 40 from the middle of the bird lies 25.6 away: 22 - 25.6 is -3.6, and its mirror is
 * 3.6. So the beaks cross by about 7 in the middle of the quilt; moving the birds further apart
 * than 25.6 from the middle parts them.
 */
const theQuilt = stack(
  cel(roundRect(-54, -40, 108, 84, 6), '#E8455E', { inside: line(roundRect(-44, -30, 88, 64, 4), '#FFD95E', 4) }),
  at(mandarin('#C9A88A', '#A8937F'), -22, -6, { scale: 0.64, flip: true }),
  at(mandarin('#F2913A', '#3F7FB8'), 22, -6, { scale: 0.64 }),
);
/**
 * The words mean the title deed of a house, and the red circle is its seal. `pa_12` takes the
 * drawing bare, without `priced`, so no sum hangs on it.
 */
const deed = stack(
  cel(roundRect(-34, -42, 68, 84, 3), '#FFF0D0'),
  words('房契', 26, { colour: '#B8324A' }),
  cel(ellipse(14, 26, 10), '#E8455E', { line: 2 }),
);
/**
 * The hanger comes first, so the cloth hides its arms: they meet the collar line, y -34, at about
 * x 29 on either side, just inside the shoulders at 30. The cloth has the same colour as the coat
 * in his first look in `yeye`, so the two should change together.
 */
const coat = stack(
  line('M0,-50q-10,-14 4,-18M-40,-28L0,-50L40,-28', INK, 5),
  cel('M-30,-34H30L54,-16L42,22L34,14V70H-34V14L-42,22L-54,-16z', '#5C6A8A', {
    inside: line('M0,-34V70', '#3F4C6A', 5),
  }),
);
/**
 * The origin is the middle of the button, which is 124 wide. The scene sets the pair at -84 and
 * 84, which leaves a gap of 44; a wider button would eat into it. The signs read "sell" and "don't
 * sell".
 */
const button = (text: string, colour: string) =>
  stack(cel(roundRect(-62, -32, 124, 64, 14), colour), words(text, 36, { colour: '#FFFFFF', line: 4 }));

/** What it costs hangs on it. */
const priced = (thing: Parameters<typeof at>[0], price: number, x: number, y: number) =>
  stack(thing, at(priceTag(String(price), { width: 84 }), x, y, { scale: 0.72 }));
/**
 * `ellipse` gives path text, so all the dots are joined into one path and filled once. Both skies
 * use it with their own places, and an empty list gives an empty path.
 */
const stars = (places: [number, number][]) => fill(places.map(([x, y]) => ellipse(x, y, 3)).join(''), '#FFF3B0');
/**
 * One row of hanging arcs, 44 wide, as path text, so that rows can be added with `+`. Only whole
 * arcs are drawn: from 200 to 820 there is room for 14, and the row stops at 816. A range shorter
 * than 44 gives an empty string.
 */
const tiles = (y: number, from: number, to: number) =>
  Array.from({ length: Math.floor((to - from) / 44) }, (_, i) => path`M${from + i * 44},${y}q22,20 44,0`).join('');
/** The wall under the eaves, lit by the lamp over the door. */
const front = stack(
  cel('M196,760H804V966H196z', '#D99A78', {
    inside: stack(fill(ellipse(500, 800, 230, 190), '#F7C58A'), fill('M196,936H804V966H196z', '#9A6A70')),
  }),
  [286, 714].map((x) =>
    stack(
      cel(roundRect(x - 46, 812, 92, 84, 4), '#FFE9A0'),
      line(path`M${x - 46},854h92M${x},812v84`, '#8A4A3A', 6),
      cel(roundRect(x - 54, 894, 108, 12, 4), '#8A4A3A'),
    ),
  ),
  cel('M432,966V800H568V966z', '#C8364A', { inside: line('M500,800V966', '#8E2436', 7) }),
  cel(roundRect(420, 786, 160, 18, 4), '#8A4A3A'),
  line('M472,888h56', INK, 15),
  line('M472,888h56', '#D9962E', 8),
);
/**
 * It shares its coordinates with `front` and must be stacked after it: the wall begins at y 760,
 * while the roof reaches 776 and the board under it 786, so the seam is covered. The rows of tiles
 * run past the slopes, at y 690 from 200 to 816 against edges near 219 and 780, and count on
 * `inside` to keep them within the outline.
 */
const roof = stack(
  cel('M270,648H730L884,776H116z', '#3A3F78', {
    inside: line(tiles(690, 200, 820) + tiles(724, 160, 860) + tiles(756, 120, 890), '#2C3064', 5),
  }),
  cel(
    'M250,654C250,630 280,630 300,634H700C724,628 752,632 750,656C730,672 700,652 660,664S560,656 500,664S360,654 320,666S256,672 250,654z',
    '#F4F7FF',
  ),
  cel(roundRect(104, 768, 792, 18, 7), '#5A3F4E'),
);

/**
 * The keys are the names that the scene puts after the `=` in its sprites, so a key and its sprite
 * are renamed together. The eleven tags come to 4400, but they are painted into the pictures; the
 * sum on the plate is a separate label in the scene. `bg`, `house`, `roof` and `ridge` are drawn
 * in coordinates of the whole screen, 1000 by 1750, the other things round a zero of their own.
 */
export default pictures('f24405', {
  bg: ownScreen(
    fill('M0,0H1000V1750H0z', '#2F3A86'),
    stars([
      [170, 500],
      [240, 600],
      [330, 470],
      [420, 560],
      [700, 480],
      [800, 560],
      [850, 470],
      [180, 690],
      [834, 660],
    ]),
    fill('M0,800Q160,690 330,780T700,770T1000,760V1000H0z', '#5B68B8'),
    fill('M0,930Q500,890 1000,930V1750H0z', '#BECBF2'),
    fill(ellipse(500, 1010, 330, 70), '#F3E3D8', { opacity: 0.75 }),
    line('M150,1190q40,-12 80,0M770,1010q40,-12 80,0', '#A4B4E6', 6),
    cel('M748,1142Q770,1096 812,1104Q860,1092 884,1142Q816,1160 748,1142z', '#F4F7FF'),
    // Their best tablecloth is the stall.
    cel('M140,1212H860L900,1360H100z', '#C8364A', { inside: line('M150,1228H850M110,1342H890', '#FFD95E', 5) }),
  ),
  house: stack(front, roof),
  rack: stack(
    line('M-66,0V-150M66,0V-150M-84,-146H84', INK, 15),
    line('M-66,0V-150M66,0V-150M-84,-146H84', WOOD.rail, 8),
  ),
  hook: line('M0,0V20q0,12 12,8', INK, 5),
  banner: card.plain(
    card.ground('night', '#2B3580'),
    [prop('full-moon', 214), 150, 92],
    [person(he), 112, 252, { scale: 0.5 }],
    [person(she), 184, 252, { scale: 0.5 }],
    [cel('M-20,154Q150,136 322,154V220H-20z', '#F4F7FF'), 0, 0],
    [onFeet(prop('goose', 70)), 262, 150],
  ),
  yeye: repaired('爷爷', grandpa, {
    whole: [
      { outfit: 'coat', colour: '#5C6A8A', pose: 'crossed', mood: 'doubt' },
      { outfit: 'vest', skin: '#FF9F86', pose: 'cheer', mood: 'laugh' },
      { outfit: 'flowered', pose: 'hold', mood: 'shy' },
    ],
  }),
  nainai: guest('奶奶', { ...grandma, mood: 'happy', look: -1, armsDo: ['up', 'hips'] }),
  moon: stack(at(shine(86, '#FFF3B0', 0.5), 0, -50), onFeet(prop('full-moon', 104))),
  box: stack(
    cel(roundRect(-92, -96, 184, 122, 8), '#C98A4E', { inside: line('M-92,-34H92', '#A8673A', 5) }),
    cel(roundRect(-100, -112, 200, 26, 7), '#A8673A'),
    fill(roundRect(-46, -104, 92, 10, 5), INK),
    at(prop('full-moon', 50), 0, -58),
  ),
  plate: stack(cel(roundRect(-78, -22, 156, 44, 10), '#3A2F6E'), at(words('元', 24, { colour: '#FFE08A' }), 56, 0)),
  album: stack(
    cel(roundRect(-44, -34, 88, 62, 5), '#8E6BD6', { inside: fill('M-44,-34h16v62h-16z', '#6B4FA8') }),
    prop('red-heart', 34, { x: 8, y: -4, line: 3 }),
  ),
  bench: stack(
    line('M-62,-40L-72,0M62,-40L72,0', INK, 17),
    line('M-62,-40L-72,0M62,-40L72,0', '#9A6540', 9),
    cel(roundRect(-88, -56, 176, 20, 6), '#C98A4E'),
  ),
  sell: button('卖', '#E8705A'),
  keep: button('不卖', '#5CC94C'),
  xue: stack(cel(ellipse(0, 0, 34), '#FFFFFF'), fill(ellipse(-10, -12, 9, 6), '#DCE8FF')),
  pa_1: priced(at(sewingMachine(), 0, 0, { scale: 1.1 }), 600, 14, 50),
  pa_2: priced(hotpot, 450, 6, 34),
  pa_3: priced(prop('mantelpiece-clock', 100), 500, 6, 34),
  pa_4: priced(gramophone, 700, 0, 26),
  pa_5: priced(prop('bacon', 84, { turn: 60 }), 150, 8, 34),
  pa_6: priced(lock, 200, 8, 36),
  pa_7: priced(onFeet(prop('goose', 124)), 300, 10, -40),
  pa_8: priced(
    stack(
      cel(roundRect(-34, -10, 68, 48, 8), '#5F8FA8'),
      line('M-34,-12V-36H34V-12', INK, 9),
      prop('fire', 38, { y: -28, line: 3 }),
    ),
    250,
    4,
    20,
  ),
  pa_9: priced(basin(92), 350, 4, 24),
  pa_10: priced(at(theQuilt, 0, 0, { scale: 1.2 }), 400, 10, 44),
  pa_11: coat,
  pa_12: deed,
  pa_13: priced(at(crock(92, '#5A3A2E'), 0, 42), 500, 4, 52),

  /** As near as one gets: two backs on the ridge, and below them a house with nothing but nails. */
  roof: ownScreen(
    fill('M0,0H1000V1750H0z', '#2B3580'),
    stars([
      [160, 470],
      [210, 620],
      [170, 800],
      [840, 500],
      [810, 700],
      [850, 900],
      [250, 500],
      [740, 460],
    ]),
    at(shine(430, '#FFF3B0', 0.5), 500, 800),
    at(prop('full-moon', 620), 500, 800),
  ),
  ridge: stack(
    cel('M0,1400V1180H1000V1750H0z', '#D99A78', { inside: fill(ellipse(470, 1290, 250, 150), '#F7C58A') }),
    cel('M380,1420V1226H560V1420z', '#FFE9A0', { inside: fill('M380,1330H560V1420H380z', '#F0C98A') }),
    cel('M380,1420V1226L322,1244V1440z', '#C8364A'),
    cel('M560,1420V1226L618,1244V1440z', '#C8364A'),
    line('M470,1226v24', INK, 5),
    cel(ellipse(470, 1258, 9, 11), '#FFFFFF', { line: 3 }),
    prop('mouse', 54, { x: 474, y: 1322 }),
    cel('M-20,1060Q500,1016 1020,1060V1196H-20z', '#2C3064', {
      inside: line(tiles(1096, 0, 1000) + tiles(1130, -22, 1000) + tiles(1164, 0, 1000), '#202450', 6),
    }),
    cel(
      'M-20,1050Q500,1006 1020,1050V1076C900,1090 860,1060 760,1070S560,1052 460,1062S260,1064 180,1082S40,1076 -20,1086z',
      '#F4F7FF',
    ),
    cel(roundRect(-20, 1188, 1040, 20, 7), '#5A3F4E'),
  ),
  up: ladder({ height: 420, lean: -30 }),
  he: guest('爷爷', he),
  she: guest('奶奶', she),
  last: onFeet(prop('goose', 170)),
});
