/** A rented kitchen at eleven at night: one pot, one fridge, and somebody who is easy to please. */
import {
  acting,
  at,
  bottle,
  cel,
  centred,
  cloud,
  type Drawing,
  ellipse,
  fill,
  framed,
  gradient,
  headOf,
  INK,
  LOOKS,
  ladle,
  line,
  live,
  note,
  ownScreen,
  path,
  pictures,
  plaque,
  poster,
  prop,
  rod,
  roundRect,
  springOnion,
  stack,
  stillCat,
  stool,
  words,
} from '../../../../kit/index.ts';

/**
 * Scatters count squares over a field of w by h around the origin and returns them as an array,
 * which callers stack or spread. Nothing is random: places come from the index and from the third
 * and fifth characters of the colour, so the same arguments give the same picture each time. A
 * colour shorter than five characters would turn the places into NaN.
 */
const bits = (colour: string, count: number, [w, h]: [number, number], size = 13) =>
  Array.from({ length: count }, (_, at) => {
    // Each colour begins elsewhere, so that none lies exactly on another.
    const i = at + colour.charCodeAt(2) + colour.charCodeAt(4) * 3;
    // The remainder by 1 keeps the fraction, which is stretched over the field and moved so that
    // its middle is 0. The cut shallot, '#5CC94C' on 90 by 30, begins at i = 67 + 57 * 3 = 238:
    // 147.084 leaves 0.084 and x is about -37.4; 21404.768 leaves 0.768 and y is about 8. Squaring
    // i for y keeps the pieces off one regular grid.
    const [x, y] = [((i * 0.618) % 1) * w - w / 2, ((i * i * 0.377 + i * 0.21) % 1) * h - h / 2];
    // The place is the top left corner, so a piece can stick out of the field at the right and
    // below: the one at y = 8 with size 13 ends at 21, while its field ends at 15.
    return cel(roundRect(x, y, size, size, 3), colour, { line: 2.5 });
  });
/**
 * Rows of five, four and two pieces, laid from the bottom up so that the upper ones cover the
 * lower. Pieces are 18 wide but 13 to 15 apart, which closes the gaps. Each turn is worked out
 * from the place, so heaps differ in colour alone; at -26, 14 it is 68 % 50 - 10 = 8. As bit is a
 * const declared further down, heap may be called only after that line has run.
 */
const heap = (colour: string) =>
  stack(
    [-26, -13, 0, 13, 26].map((x) => bit(x, 14, colour)),
    [-18, -5, 8, 20].map((x) => bit(x, 0, colour)),
    [-9, 4].map((x) => bit(x, -14, colour)),
  );
/** Cut by hand: no two lie alike. */
const bit = (x: number, y: number, colour: string) =>
  at(cel(roundRect(-9, -9, 18, 18, 4), colour, { line: 3 }), x, y, { turn: ((x * 13 + y * 29) % 50) - 10 });
/**
 * An oval of rice with 34 paler grains on it. The grains have a fixed size while their spread
 * follows rx and ry, so a much smaller oval would look crowded and a larger one bare.
 */
const grains = (colour: string, rx: number, ry: number) =>
  cel(ellipse(0, 0, rx, ry), colour, {
    inside: stack(
      Array.from({ length: 34 }, (_, i) => {
        // A turn of 2.4 radians, close to the golden angle, keeps neighbours from forming spokes,
        // and the square root gives each ring as many grains for its area as the middle has.
        // Without it they would crowd at the centre.
        const [a, r] = [i * 2.4, Math.sqrt(i / 34)];
        // The factors 0.9 and 0.86 hold the centres off the rim. On a dish of 92 by 34 they stay
        // within about 82 and 29, and grain 1 lies near -10.5, 3.4; grain 0 is exactly in the
        // middle.
        return fill(ellipse(Math.cos(a) * r * rx * 0.9, Math.sin(a) * r * ry * 0.86, 8, 4.5), '#FFFFFF', {
          opacity: 0.8,
        });
      }),
    ),
  });
/**
 * The cap is drawn after the body and overlaps it by 4, from -18 to -14, which hides the seam.
 * Salt and sugar pass the same three arguments on purpose of the puzzle: the ants are the only
 * difference between them.
 */
const shaker = (cap: string, body: string, letter: string) =>
  stack(
    cel('M-20,-18h40l6,58h-52z', body),
    cel(roundRect(-21, -42, 42, 28, 12), cap),
    at(words(letter, 24, { colour: '#3D2436' }), 0, 14),
  );
/**
 * Drawn around the origin, about 24 long, so that it turns on its own middle. One drawing serves
 * all three ants on the sugar; a change here shows on each.
 */
const ant = stack(
  line('M-4,-6L-7,7M1,-7V7M6,-6L9,7', INK, 2),
  fill(ellipse(-7, 0, 5, 4) + ellipse(1, 0, 3.5, 3) + ellipse(8, 0, 4, 3.5), INK),
);
/**
 * Centres a thing and gives it a frame of 90 by 90, whatever its own size. All twelve things on
 * the tray pass through it, and the frame leaves room within a hole of 114 by 98.
 */
const ICON = (thing: Drawing) => framed(centred(thing), -45, -45, 90, 90);

/** What flies up from the pot while it is fried; each can be missing. */
const FLYING: Record<string, Drawing> = {
  you: fill(ellipse(0, 0, 116, 40), '#FFD34D', { opacity: 0.6 }),
  fan1: stack(bits('#FFFDF2', 16, [200, 50], 11)),
  fan2: stack(bits('#FFE48A', 16, [190, 50], 11)),
  fan3: stack(bits('#FFFDF2', 12, [170, 44], 11)),
  jidan: stack(bits('#FFC531', 6, [170, 40], 24)),
  huluobo: stack(bits('#FF8A2B', 9, [200, 50])),
  huotui: stack(bits('#FF9AA6', 9, [180, 50])),
  yangcong: stack(bits('#EFE3F7', 8, [190, 46])),
  cong: stack(bits('#5CC94C', 10, [200, 50], 10)),
  sui: stack(bits('#5A4A4A', 12, [190, 50], 5)),
};
/**
 * One bone and one slot for each part, tied together by the part's name. The first, 'you', has a
 * single key and stays put, so it must remain first in FLYING. The others rise, come down by 0.6
 * and rest until 0.7, which lets the move repeat without a jump. The index staggers them: huluobo,
 * number 5, peaks at 0.2 + 2 * 0.06 = 0.32 with y = 60 + 22 = 82, x = -12 and angle 10. The eases
 * need 'as const', or they would widen to string.
 */
const frying = {
  parts: FLYING,
  figure: {
    width: 260,
    height: 120,
    bones: Object.keys(FLYING).map((name) => ({ name, x: 0, y: 0 })),
    slots: Object.keys(FLYING).map((name) => ({ name, bone: name, picture: name })),
    moves: {
      animation: {
        seconds: 0.7,
        bones: Object.fromEntries(
          Object.keys(FLYING).map((name, i) => [
            name,
            i
              ? [
                  { t: 0, ease: 'quadOut' as const },
                  {
                    t: 0.2 + (i % 3) * 0.06,
                    y: 60 + (i % 4) * 22,
                    x: ((i * 7) % 5) * 6 - 12,
                    angle: 10 - (i % 5) * 5,
                    ease: 'quadIn' as const,
                  },
                  { t: 0.6 },
                  { t: 0.7 },
                ]
              : [{ t: 0 }],
          ]),
        ),
      },
    },
    first: 'animation',
  },
};
/**
 * The closed fridge, without its note. Its outer box has the same numbers as the one in fridge_on,
 * so the open picture covers it exactly when both stand at one spot. The handles are drawn twice,
 * ink 12 wide and colour 5 wide, which leaves a rim of 3.5 on either side.
 */
const fridge = stack(
  cel(roundRect(-84, -176, 168, 352, 20), '#CFE9F5', { inside: line('M-90,-46H90', INK, 5) }),
  line('M-62,-110V-66M-62,-26V40', INK, 12),
  line('M-62,-110V-66M-62,-26V40', '#8FA9C4', 5),
);
/**
 * Rice with things strewn on top, in the order given. Since bits returns an array, it has to be
 * spread into the arguments; plain white rice passes nothing and leaves the list empty.
 */
const dish = (colour: string, ...on: Drawing[]) => stack(grains(colour, 92, 34), on);

/** What she means by it, one thing after the other. */
const WISHES = {
  open_gas: '但要热的',
  oil: '但别粘锅',
  egg: '但要没孵出来的',
  fridge_rice: '但要昨天的',
  onion: '但要惹人哭的',
  carrot: '但兔子得馋',
  ham: '但得有腿',
  shallot_cut: '但绿的别站着',
  pepper: '但要打个喷嚏',
  salt: '但别淡了',
  served: '但现在就要',
};

/**
 * The keys are the names by which the scene asks for its pictures, so renaming one means changing
 * both. The wish pictures get theirs from WISHES: step 'oil' becomes 'wish-oil', and the scene
 * keeps its own list of the same steps. Most drawings lie around their own origin with y growing
 * downwards, but 'eaten' counts from the top left corner, 1000 wide and 1750 high.
 */
export default pictures('f22984', {
  bg: framed(
    stack(
      fill('M-500,-875h1000v1750h-1000z', '#8F97C9'),
      Array.from({ length: 14 }, (_, i) => line(path`M-500,${-840 + i * 74}H500`, '#7F87BC', 4)),
      Array.from({ length: 14 }, (_, i) => line(path`M${-481 + i * 74},-875V200`, '#7F87BC', 4)),
      fill(
        ellipse(-60, -120, 440, 360),
        gradient(
          [
            ['#FFE9A8', 0.75],
            ['#FFE9A8', 0],
          ],
          { way: 'out' },
        ),
      ),
      // The door to the table, where somebody could have waited.
      cel(roundRect(-460, -430, 470, 620, 10), '#E2A566'),
      fill('M-460,-408H-14V190H-460z', gradient(['#FFD98A', '#FFB36B'])),
      fill('M-500,150h1000v725h-1000z', '#6E6A9E'),
      line('M-500,150H500', INK, 6),
    ),
    -500,
    -875,
    1000,
    1750,
  ),
  nvsheng: acting(
    'xuKe',
    {
      mood: 'smug',
      look: 1,
      wears: [['scarf', '#FFFFFF']],
      armsDo: [{ to: [-60, 214] }, { to: [92, 236] }],
      holds: [prop('chopsticks', 92, { x: 2, y: -34, turn: -50 }), prop('spoon', 96, { y: -36, turn: 46 })],
    },
    { animation: 'think', animation2: 'sad', animation3: 'love' },
  ),
  /** Nine ingredients before him, and no idea. */
  helpless: live('chengNuo', {
    mood: 'cry',
    look: -1,
    outfit: 'apron',
    colour: '#FF9B2E',
    shadow: false,
    pose: 'cheeks',
  }),
  /** What she has in mind, as exactly as she says it. */
  order: stack(
    at(cloud('#D9D3F2'), 14, 16, { scale: 2.3 }),
    [
      [-150, 70, 14],
      [-176, 98, 9],
    ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#D9D3F2')),
    at(words('随便', 54, { colour: '#7A55C8' }), 10, -22),
  ),
  /** What she thinks falls on him. */
  drizzle: stack(
    [-88, -58, -30, 0, 30, 62, 92].map((x, i) => line(path`M${x},${76 + ((i * 37) % 60)}l-8,30`, '#9ADCF8', 6)),
    [-74, 78].map((x) => line(path`M${x},${190 + (x > 0 ? 20 : 0)}l-8,30`, '#9ADCF8', 6)),
  ),
  ...Object.fromEntries(
    Object.entries(WISHES).map(([step, wish]) => [`wish-${step}`, words(wish, 33, { colour: '#D8402F' })]),
  ),
  fridge: stack(fridge, at(note(['本周', '随便', '随便', '随便'], { width: 112, height: 150 }), 18, 62, { turn: 5 })),
  fridge_on: stack(
    cel(roundRect(-84, -176, 168, 352, 20), '#F4FBFF', {
      inside: stack(fill('M-90,-46H90v-140H-90z', '#CFE9F5'), line('M-90,-46H90', INK, 5)),
    }),
    line('M-78,40H78M-78,110H78', '#A9C4D8', 6),
    prop('glass-of-milk', 56, { x: -44, y: 12 }),
  ),
  board: stack(
    cel('M-70,-22H70L86,0H-86z', '#E9B57A', {
      inside: line('M-52,-6l16,-12M-20,-6l14,-12M30,-6l-12,-12', '#B87A42', 4),
    }),
    cel(roundRect(-86, -2, 172, 30, 8), '#CF8F52'),
    at(words('案板', 22), 0, 13),
  ),
  stove: stack(
    cel(roundRect(-330, -96, 530, 190, 10), '#D9DEEE', { inside: line('M-340,-26H210', '#B4BCD8', 5) }),
    cel(roundRect(-340, -112, 550, 28, 8), '#5A5F86'),
    cel(roundRect(-196, -34, 160, 118, 8), '#4A4763'),
    line('M-116,-30V70', '#FF9B2E', 12),
  ),
  gasDoor: stack(
    cel(roundRect(-80, -58, 160, 116, 8), '#F2B56B', { inside: line(roundRect(-62, -42, 124, 84, 6), '#D9964A', 5) }),
    fill(ellipse(58, 0, 7), INK),
  ),
  valve: stack(cel(ellipse(0, 0, 22), '#FFCB3D'), cel(roundRect(-46, -10, 92, 20, 10), '#FFCB3D')),
  button: stack(cel(ellipse(0, 0, 33), '#5A5F86'), line('M0,-4V-24', '#FF5C6A', 8)),
  table_on: stack(
    [-84, -50, -16, 18, 52, 86].map((x) => cel(path`M${x - 14},12q-8,-20 14,-44q22,24 14,44z`, '#3DB4F2', { line: 3 })),
  ),
  potSp: stack(
    line('M140,-10L236,-42', INK, 30),
    line('M140,-10L236,-42', '#8A5A3C', 20),
    cel('M-160,-24Q-150,62 -60,66H60Q150,62 160,-24z', '#4A4763'),
    cel(ellipse(0, -24, 160, 50), '#6A678C'),
    cel(ellipse(0, -20, 140, 38), '#3F3C58', { line: 0 }),
  ),
  oilIn: fill(ellipse(0, 0, 118, 30), '#FFD34D', { opacity: 0.8 }),
  /** A mound, and it steams. */
  potRice: cel('M-118,10Q-104,-52 -40,-62Q0,-78 44,-62Q106,-50 118,10Q70,36 0,36T-118,10z', '#FFFDF2', {
    inside: stack(
      Array.from({ length: 44 }, (_, i) =>
        at(
          fill(ellipse(0, 0, 8, 4), i % 3 ? '#E9E0C8' : '#FFFFFF'),
          ((i * 0.618) % 1) * 210 - 105,
          ((i * 0.381) % 1) * 88 - 56,
          { turn: (i * 47) % 180 },
        ),
      ),
    ),
  }),
  egg_good: stack(
    cel('M-50,2q-4,-22 26,-22q14,-12 40,-2q34,4 30,24q-10,22 -46,18q-44,8 -50,-18z', '#FFFFFF', { line: 3 }),
    cel(ellipse(0, 0, 16, 12), '#FFB52E', { line: 3 }),
  ),
  potSpine: frying,
  eaten: ownScreen(
    fill('M0,0H1000V1750H0z', '#8F97C9'),
    Array.from({ length: 10 }, (_, i) => line(path`M0,${440 + i * 74}H1000M${60 + i * 100},420V1120`, '#7F87BC', 4)),
    fill('M0,1110H1000V1750H0z', '#6E6A9E'),
    line('M0,1110H1000', INK, 7),
    fill(
      ellipse(330, 960, 430, 400),
      gradient(
        [
          ['#FFE9A8', 0.8],
          ['#FFE9A8', 0],
        ],
        { way: 'out' },
      ),
    ),
    fill(
      ellipse(720, 1010, 330, 430),
      gradient(
        [
          ['#3D3A78', 0.6],
          ['#3D3A78', 0],
        ],
        { way: 'out' },
      ),
    ),
    cel(ellipse(690, 1312, 150, 26), '#9ADCF8', { line: 5 }),
    line('M330,380V560', INK, 7),
    cel('M250,640Q256,556 330,552T410,640z', '#FFCB3D'),
    fill('M252,646H408L520,1110H140z', '#FFF3C4', { opacity: 0.3 }),
  ),
  fed: live('xuKe', {
    mood: 'happy',
    pose: 'sit',
    look: 1,
    armsDo: [{ to: [-10, 130] }, { to: [16, 124] }],
    leans: -10,
    shadow: false,
  }),
  /** The pan has served; now it is his umbrella. */
  cook: live('chengNuo', {
    mood: 'scared',
    look: -1,
    outfit: 'apron',
    colour: '#FF9B2E',
    shadow: false,
    armsDo: [{ to: [-84, 340] }, { to: [84, 340] }],
  }),
  shelter: stack(
    rod('M138,8L240,34', '#8A5A3C', 20),
    cel('M-160,20Q-150,-70 -60,-74H60Q150,-70 160,20z', '#4A4763', {
      inside: line('M-120,-10Q-110,-44 -60,-50', '#8A86AC', 9),
    }),
    cel(ellipse(0, 20, 160, 24), '#3F3C58'),
    [-118, -40, 56, 126].map((x, i) =>
      line(path`M${x},${-78 + Math.abs(x) * 0.3}l${i % 2 ? 12 : -12},-16`, '#9ADCF8', 6),
    ),
  ),
  chair: stool({ width: 110 }),
  setTable: stack(
    cel(roundRect(-14, 10, 28, 190, 6), '#C98A4E'),
    cel(ellipse(0, 198, 66, 16), '#C98A4E'),
    cel(ellipse(0, 0, 168, 56), '#E2A566'),
    cel(ellipse(0, -12, 118, 36), '#FFFFFF'),
    fill(ellipse(0, -14, 84, 22), '#DCE6F5'),
    // One grain is left for manners.
    cel(ellipse(-18, -14, 13, 7), '#FFE9A0', { line: 4 }),
    prop('sparkles', 74, { x: 92, y: -42 }),
  ),
  /** The next order comes up, no clearer than the last one, and he stands under it. */
  wish: stack(
    Array.from({ length: 22 }, (_, i) =>
      line(path`M${-196 + ((i * 83) % 400)},${110 + ((i * 137) % 470)}l-12,44`, '#9ADCF8', 6),
    ),
    at(cloud('#D9D3F2'), 24, 26, { scale: 3.3 }),
    [
      [-262, 96, 22],
      [-306, 142, 14],
    ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#D9D3F2')),
    at(words('都行', 104, { colour: '#7A55C8' }), 4, 2),
  ),
  plate: stack(cel(ellipse(0, 8, 150, 48), '#FFFFFF'), fill(ellipse(0, 6, 112, 32), '#DCE6F5')),
  rice_good: dish(
    '#FFE9A0',
    ...bits('#FF8A2B', 7, [130, 36], 11),
    ...bits('#5CC94C', 8, [130, 38], 9),
    ...bits('#FF9AA6', 6, [120, 34], 11),
  ),
  rice_yellow: dish('#FFE9A0', ...bits('#FFC531', 5, [120, 30], 16)),
  rice_white: dish('#FFFDF2'),
  rice_bad: stack(dish('#6A5A5A'), prop('skull', 40, { y: -34 })),
  oil: ICON(bottle('油', { height: 84, colour: '#FFCB3D' })),
  egg: ICON(prop('egg', 72)),
  rice_btn: ICON(stack(prop('cooked-rice', 66), line('M-12,-38q-6,-7 0,-14M10,-38q-6,-7 0,-14', '#FFFFFF', 5))),
  rice_fridge: stack(prop('cooked-rice', 86), at(plaque('昨天', 22, { colour: '#FFF6E3', line: 4 }), 0, 26)),
  /** Its beard tells. */
  rice_old: stack(
    prop('cooked-rice', 86),
    fill(ellipse(-14, -22, 9) + ellipse(8, -28, 11) + ellipse(20, -14, 7), '#7DB36A'),
    at(plaque('上周', 22, { colour: '#FFF6E3', line: 4 }), 0, 26),
  ),
  salad: prop('green-salad', 76),
  tangerine: prop('tangerine', 70),
  cat: stillCat('sit', { mood: 'smug' }),
  onion_diced: ICON(heap('#F3EAFA')),
  carrot_diced: ICON(heap('#FF8A2B')),
  ham_diced: ICON(heap('#FF9AA6')),
  shallot: ICON(at(springOnion(86), 0, 0, { turn: 60 })),
  shallot_diced: framed(stack(bits('#5CC94C', 12, [90, 30], 13)), -56, -41, 112, 82),
  pepper: ICON(shaker('#3D2436', '#C9B59A', '椒')),
  salt: ICON(shaker('#3DB4F2', '#FFFFFF', '')),
  /** The same one, but somebody has found it already. */
  sugar: ICON(
    stack(
      shaker('#3DB4F2', '#FFFFFF', ''),
      at(ant, -12, 30, { turn: -70 }),
      at(ant, 6, 10, { turn: -110 }),
      at(ant, 22, 34, { turn: -60 }),
    ),
  ),
  knife: ICON(prop('kitchen-knife', 84)),
  slice: ICON(at(ladle(86, 'spatula'), 0, 0, { turn: 40 })),
  banner: poster(
    '#8F97C9',
    'rays',
    [centred(headOf({ ...LOOKS.xuKe, mood: 'smug' })), 70, 116, { scale: 0.95 }],
    [prop('cooking', 120), 206, 92],
    [words('随便', 50, { colour: '#FFFFFF', ink: INK, line: 6 }), 206, 34, { turn: -6 }],
  ),
});
