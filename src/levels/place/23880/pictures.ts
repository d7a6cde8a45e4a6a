/** A city roof at supper time: heaven's canteen has served dew for five thousand years. */
import {
  aerial,
  at,
  C,
  card,
  carton,
  cel,
  dressUp,
  ellipse,
  fill,
  guest,
  head,
  line,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  plaque,
  prop,
  put,
  rod,
  roundRect,
  scene,
  shine,
  stack,
  steaming,
  tiledRoof,
  waterTank,
  words,
} from '../../../../kit/index.ts';
import { WARNINGS } from './staging.ts';

/**
 * The flier of the last scene spreads these options, while the girl on the roof writes the same
 * three values out in her own entry. A new hair or outfit has to go into both places, or she
 * changes looks on her way to heaven.
 */
const GIRL: PersonOptions = { sex: 'f', hair: 'tail', outfit: 'delivery' };
/** Left over from New Year: a paper tube on a stick. */
const firework = stack(
  rod('M14,-10V74', '#D9A066', 5, { line: 3 }),
  cel(roundRect(-22, -44, 44, 84, 6), '#E0453A', {
    inside: line('M-30,-16L30,-30M-30,12L30,-2M-30,40L30,26', C.yellow, 9),
  }),
  cel('M-30,-42L0,-88L30,-42z', C.yellow),
);
/**
 * The firework is drawn upright with its tip at y -88, so a quarter turn lays it flat with the tip
 * to the right. The bottle on the roof uses the unturned drawing; picture 77 and the strapped one
 * use this.
 */
const rocket_ = at(firework, 0, 0, { turn: 90 });
/**
 * Drawn once for the parked bike and for the one she rides, so both keep the same size when the
 * picture changes.
 */
const scooter = prop('motor-scooter', 170);
/**
 * The flame has to sit where the firework's stick ends. That end, at 14,74, turns to -74,14, and
 * scaled by 0.9 and moved by -70,-20 it lands near -137,-7, just beside the fire at -146,-14.
 * Moving or scaling the rocket means moving the fire as well.
 */
const flying = stack(scooter, at(rocket_, -70, -20, { scale: 0.9 }), prop('fire', 54, { x: -146, y: -14, turn: -90 }));
/**
 * The scene places this picture twice, as p3 on the roof and as the hidden d3 on her, so a change
 * of size shows in both.
 */
const box_ = plaque('热', 42, { height: 76, colour: C.yellow });
/**
 * The white line runs through the same four points as the stars, written out a second time, so a
 * star that moves needs its point in the line moved too. As part 4 of her outfit it is put into
 * her hand by the rule for p4, and the rule for p6 sets that part to 0 when d6 appears.
 */
const map_ = stack(
  cel(roundRect(-38, -30, 76, 60, 5), '#2F3F86'),
  [
    [-22, -12],
    [-4, 6],
    [14, -8],
    [26, 12],
  ].map(([x = 0, y = 0]) => prop('star', 16, { x, y, line: 2 })),
  line('M-22,-12L-4,6L14,-8L26,12', '#FFFFFF', 2.5),
);
/** Heaven's table: they sit in it up to the chest. */
const cloudBank = cel(
  'M-420,40V-70Q-400,-130 -330,-116Q-290,-160 -230,-124Q-180,-164 -120,-122Q-60,-166 0,-122Q60,-166 120,-122Q180,-164 230,-124Q290,-160 330,-116Q400,-130 420,-70V40z',
  '#FFFFFF',
  { inside: line('M-400,-40Q-340,-80 -280,-40T-160,-40T-40,-40T80,-40T200,-40T320,-40T420,-40', '#C9D3F5', 8) },
);
/**
 * One cloud serves several ends: the puffs under her, the thing p6 with its copy on her, and, at
 * 2.05 times the size, the ground behind the warnings. A new outline must therefore still leave
 * room for two lines of text when enlarged.
 */
const steps_ = stack(cel('M-56,14C-76,-4 -50,-24 -34,-16C-28,-36 8,-36 14,-18C38,-30 66,-8 52,14z', '#FFFFFF'));
/**
 * The beam comes first so that the body covers its upper end: it starts at y 8, and the body
 * reaches down to 12. The rotors sit at -46 and 46, exactly the ends of the arm.
 */
const drone = stack(
  fill('M-10,8L-26,36H26L10,8z', '#FFF3A8', { opacity: 0.75 }),
  line('M-46,-16H46', '#3D2436', 9),
  [-46, 46].map((x) => cel(ellipse(x, -26, 26, 6), '#BFE8F8', { line: 3.5 })),
  cel(roundRect(-22, -16, 44, 28, 9), '#57537A'),
  cel(ellipse(0, -2, 7), C.red, { line: 3 }),
);
/**
 * The order gives depth: far wing, body, beak, and last the near wing over the body. The beak is
 * at x 54 to 70, so the bird flies to the right, and the wedge below relies on that by putting its
 * leader at x 30 and the other two at -54.
 */
const goose = stack(
  cel('M2,-4Q10,-40 -18,-52Q-26,-24 -18,0z', '#B9A58A', { line: 4 }),
  cel('M-44,-6L-26,-2Q-6,-14 16,-6Q32,-8 42,-18Q56,-22 56,-10Q44,8 18,12Q-18,18 -44,-6z', '#FFF9EC', { line: 4 }),
  cel('M54,-17L70,-11L54,-8z', '#F2903D', { line: 3 }),
  cel('M8,0Q-2,34 -34,38Q-32,12 -16,-2z', '#D6C4A6', { line: 4 }),
);
/** They fly in a wedge, and know the way. */
const geese = stack(
  at(goose, -54, -34, { scale: 0.8 }),
  at(goose, -54, 40, { scale: 0.8 }),
  at(goose, 30, 0, { scale: 0.9 }),
);
/**
 * Stick, blades and hub meet at 0,-20. The hub is painted last and hides the crossing, so the
 * three have to move together.
 */
const dragonfly = stack(
  rod('M0,-20V50', '#8FBF5A', 5, { line: 3 }),
  cel(path`M-50,-26Q-20,-40 0,-20Q20,-2 50,-16Q20,-4 0,-20Q-20,-38 -50,-26z`, '#8FBF5A'),
  cel(ellipse(0, -20, 8), '#5C9A40', { line: 3 }),
);

/** Open for five thousand years, and nothing hot to eat. */
const canteen = stack(
  [-44, 44].map((x) => cel(roundRect(x - 7, -92, 14, 94, 3), '#C8364A', { line: 3.5 })),
  at(head({ strong: true, hair: 'topknot', wears: ['longBeard'], mood: 'sad', look: -1 }), 0, -46, { scale: 0.34 }),
  at(tiledRoof(136, 34), 0, -86),
  cel('M-104,26C-124,0 -92,-22 -70,-12C-56,-34 -18,-30 -6,-14C12,-34 50,-32 58,-12C88,-24 122,4 98,26z', '#FFFFFF'),
  cel(roundRect(-40, -8, 80, 32, 5), '#FFE07A', { line: 3.5 }),
  at(words('食堂', 26), 0, 9),
);

/** Rungs that end in mid-air. */
const rungs = stack(
  rod('M-26,-150V130M26,-150V130', '#D9A066', 8, { line: 3.5 }),
  rod('M-26,-120H26M-26,-70H26M-26,-20H26M-26,80H26', '#D9A066', 6, { line: 3.5 }),
  cel(roundRect(-48, -8, 96, 50, 6), '#FFF6E3'),
);
/** They have just had the first hot meal in five thousand years. */
const GODS: readonly PersonOptions[] = [
  { sex: 'f', hair: 'bun', mood: 'love', look: 1 },
  { age: 'old', hair: 'bald', mood: 'shock', wears: ['goatee'], look: -1 },
];
/** What all this was for: rice with egg, peas and shrimps, enough for a whole heaven. */
const friedRice = steaming(
  stack(
    cel('M-176,-120C-150,-190 -90,-176 -70,-206C-30,-246 40,-240 66,-206C100,-186 150,-186 176,-120z', '#FFD873', {
      inside: stack(
        Array.from({ length: 40 }, (_, i) =>
          line(
            path`M${-150 + ((i * 67) % 300)},${-130 - ((i * 41) % 96)}l${i % 2 ? 9 : -7},5`,
            i % 3 ? '#FFF3C9' : '#E5A93A',
            6,
          ),
        ),
        [
          [-116, -142],
          [-84, -168],
          [-52, -140],
          [-44, -196],
          [-12, -166],
          [14, -208],
          [28, -144],
          [52, -182],
          [84, -150],
          [106, -172],
          [134, -142],
        ].map(([x = 0, y = 0], pea) => fill(ellipse(x, y, 9), ['#5CB85C', '#F2803D', '#FF9DA0'][pea % 3] ?? C.red)),
      ),
    }),
    cel('M-196,-124H196Q184,-20 84,0H-84Q-184,-20 -196,-124z', '#D8433B', {
      inside: line('M-200,-92H200', '#FFE08A', 9),
    }),
  ),
);
/** Five stars to choose from; ships need the one in the north. */
const TAKEN = 2;
/**
 * The star at index TAKEN is left out while its cord stays, so index 2 hangs empty at x -158.
 * Stars are set 44 below the end of their cord, less than half their size of 104, so the cord runs
 * into the star. The sign 在用 belongs to index 3 and is placed by that cord's own x and y;
 * reordering the list moves both the gap and the sign.
 */
const lamps = stack(
  [
    [-310, 190],
    [24, 12],
    [-158, 130],
    [196, 90],
    [318, 230],
  ].map(([x = 0, y = 0], i) =>
    stack(
      line(path`M${x},-80V${y}`, '#F2D27A', 4),
      i !== TAKEN && prop('star', 104, { x, y: y + 44 }),
      i === 3 && stack(at(cel(roundRect(-44, -20, 88, 40, 6), '#FFF6E3'), x, y - 34), at(words('在用', 28), x, y - 32)),
    ),
  ),
);

/** One of the two gate towers of heaven. */
const gate = stack(
  [-44, 44].map((x) => cel(roundRect(x - 11, -300, 22, 300, 4), '#C8364A')),
  at(tiledRoof(150, 50), 0, -296),
  at(plaque('天', 40, { height: 60, colour: C.yellow }), 0, -250),
);

/**
 * Keys here are the picture names that the scene puts before its equals sign. The outfit parts 1,
 * 2, 4 and 7 are the numbers the rules hand to wear. Pictures 1, 2 and 4 are not written out, so
 * they have to come from dressUp; 7 stands after that spread and therefore wins. Warnings take
 * both name and number from their place in WARNINGS: p3 at index 2 becomes warn_p3, headed 第三重云.
 * The string of numerals has ten characters, so an eleventh warning would need one more.
 */
export default pictures('f23880', {
  bg: scene(
    place('rooftop.flat', { time: 'evening', things: 'none', size: 'full' }),
    put(waterTank({ width: 150 }), 690, 987),
    put(aerial(170), 330, 967),
    put(carton({ width: 124, height: 92 }), 614, 1226),
    put(canteen, 700, 640, { lit: true, scale: 1.5 }),
  ),
  ...dressUp(
    'girl',
    '外卖员',
    { sex: 'f', hair: 'tail', outfit: 'delivery', mood: 'shock', beams: 'laugh' },
    { 1: 'helmet', 2: ['highScarf', '#E8455E'], 4: ['leftHand', map_], 7: ['lap', at(flying, 0, 70)] },
  ),
  boy: guest('小男孩', { age: 'child', hair: 'spiky', outfit: 'kid', mood: 'happy', pose: 'point', look: 1 }),
  bike: scooter,
  puff: steps_,
  ...Object.fromEntries(
    WARNINGS.map(([id, warning], i) => [
      `warn_${id}`,
      stack(
        at(steps_, 0, 0, { scale: 2.05 }),
        at(plaque(`第${'一二三四五六七八九十'[i]}重云`, 20, { height: 36, colour: '#BFE8F8' }), 0, -54),
        at(words(warning, 34, { colour: '#D9353F' }), 0, -4),
      ),
    ]),
  ),
  upright: stack(firework, cel('M6,30H22V46Q34,52 34,64V92H-6V64Q-6,52 6,46z', '#5CB878', { line: 4 })),
  ladder: stack(rungs, at(words('维修中', 24), 0, 20)),
  magpie: prop('black-bird', 64),
  7: flying,
  3: box_,
  5: stack(
    cel(roundRect(-24, -40, 48, 80, 8), '#5CB878'),
    prop('high-voltage', 34, { y: -12 }),
    rod('M24,16C60,20 30,60 64,56', '#F2C14E', 4, { line: 2 }),
  ),
  6: steps_,
  77: rocket_,
  8: drone,
  9: geese,
  10: dragonfly,
  friedRice,
  glare: shine(420, '#FFF3A8', 1),
  heaven: scene(
    place('clouds', { time: 'night', size: 'full', things: 'none' }),
    ...[-1, 1].map((side) => put(gate, 500 + side * 300, 1180, { lit: true })),
  ),
  gods: stack(
    GODS.map((look, i) => at(person({ ...look, shadow: false }), -292 + i * 152, 84, { scale: 0.94 })),
    at(cloudBank, 0, 40, { scale: 1.25 }),
  ),
  lamps,
  zao: guest('灶王', {
    strong: true,
    as: 'courtier',
    wears: ['longBeard'],
    mood: 'laugh',
    look: 1,
    armsDo: [{ to: [-84, 178] }, { to: [84, 178] }],
  }),
  flier: guest('外卖员二', {
    ...GIRL,
    mood: 'love',
    look: 1,
    wears: ['helmet', ['highScarf', '#E8455E']],
    shadow: false,
    armsDo: ['up', 'hips'],
    holds: [prop('star', 124, { x: -26, y: -56 }), undefined],
  }),
  banner: card.plain(
    '#5A6FC0',
    [flying, 150, 96, { scale: 0.95, turn: -18 }],
    [prop('cloud', 96), 250, 40],
    [prop('cloud', 80), 44, 150],
    [prop('star', 40), 50, 40],
  ),
});
