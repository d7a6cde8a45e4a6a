/** A wilderness between sofa and television, and the live page on which eight million hearts watch it. */
import {
  aquarium,
  at,
  basin,
  C,
  card,
  cel,
  centred,
  clipTo,
  creature,
  cushion,
  type Drawing,
  electricFan,
  ellipse,
  fill,
  guest,
  line,
  note,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  polygon,
  prop,
  put,
  rod,
  roundRect,
  rug,
  scene,
  shelf,
  sofa,
  stack,
  tableLamp,
  television,
  tree,
  words,
} from '../../../../kit/index.ts';

/**
 * One green for the stripes on the face and for the stains on the hands, so that the two match.
 */
const PAINT = '#5E9A3A';
const camouflage = line('M-62,2L-34,8M-60,18L-36,22M62,2L34,8M60,18L36,22', PAINT, 9);
/**
 * Several figures spread this and override parts of it. A spread replaces bears as a whole, which
 * is why the washed hero has to name the camouflage again beside the paint on his hands.
 */
const HERO: PersonOptions = {
  hair: 'spiky',
  outfit: 'vest',
  wears: [['headband', '#E0304A']],
  bears: { face: camouflage },
  mood: 'scared',
  pose: 'cheeks',
};
/**
 * Each pass of the reeds draws a stalk of 56 and a shorter one of 40 beside it. Their feet rise
 * from 18 to 12 to 6, following the bank. The hose and bubbles are added in fake3.
 */
const pool = stack(
  cel('M-140,4Q-128,-48 -20,-46Q120,-52 142,-4Q136,48 20,48Q-124,50 -140,4z', '#4FB0DC', {
    inside: line('M-80,-8h44M10,14h56M-40,28h30', '#FFFFFF', 6),
  }),
  prop('fish', 44, { x: 26, y: -12, line: 3 }),
  [-128, -108, 118].map((x, i) =>
    line(path`M${x},${18 - i * 6}v-56M${x + 12},${20 - i * 6}v-40`, i % 2 ? '#4FA84E' : '#3F8F46', 9),
  ),
);
/**
 * The coloured bands reach out to 150 on either side, past the slopes, and count on being cut to
 * the outline. The washing label of fake6 is fitted to the foot of this shape, so a new outline
 * has to leave room there.
 */
const cliff = cel('M-150,130L-126,10L-140,-8L-104,-96L-40,-150L30,-132L84,-70L76,-50L118,20L150,130z', '#D0875A', {
  inside: stack(
    fill('M-150,40Q-70,22 0,40T150,34V72Q70,88 0,74T-150,80z', '#B56F48'),
    fill('M-130,-40Q-60,-58 0,-42T100,-48V-20Q40,-6 -20,-16T-130,-10z', '#E3A271'),
  ),
});
/**
 * Piled from the bottom up: the heights are 70, 24, -22 and -68, and each later cushion overlaps
 * the one below it. Even ones shift 8 to the left and odd ones 10 to the right, which makes the
 * pile look unsteady.
 */
const cushions = stack(
  [0, 1, 2, 3].map((i) =>
    at(cushion(110, ['#F2B45A', '#FF9AB5', '#7CC7E8', '#9BD98A'][i], i * 8 - 12), i % 2 ? 10 : -8, 70 - i * 46, {
      scale: 0.9,
    }),
  ),
);
const twig = prop('herb', 110, { line: 3.5 });
/**
 * Used for find 1, for the unmasked mother and for the cook. The cook swaps both twigs by giving
 * holds anew, with a towel in one hand and undefined to leave the other empty.
 */
const MOTHER: PersonOptions = { sex: 'f', hair: 'bob', outfit: 'apron', mood: 'calm', pose: 'up', holds: [twig, twig] };
/** For whoever has washed. */
const towel = cel('M-32,-8Q0,-18 32,-8L36,92Q0,100 -36,92z', '#FFF6E3', {
  inside: line('M-40,62H40M-40,76H40', '#FF8FA8', 7),
});
/** At home the bear wears nothing but its skin, and glasses. */
const FATHER: PersonOptions = {
  hair: 'receding',
  outfit: 'onesie',
  colour: '#9A6540',
  legs: '#9A6540',
  shoes: '#FF9AB5',
  wears: ['glasses'],
  mood: 'wink',
  pose: 'scold',
};
/** What sticks to a hand. */
const paint = fill(`${ellipse(-4, -3, 12)}${ellipse(8, 8, 6)}`, PAINT);
/**
 * The father's skin and the blanket on the banner write out the same brown themselves, so a new
 * fur colour has to be changed there as well.
 */
const [FUR, PALE] = ['#9A6540', '#D9A878'];
/** A whole bear, but for the zip and the slippers. Origin between its feet. */
const grizzly = (arms: readonly string[], face: Drawing) =>
  stack(
    [-1, 1].map((s) => stack(cel(ellipse(s * 62, -34, 48, 40), FUR), cel(ellipse(s * 66, -10, 44, 17), '#FF9AB5'))),
    cel('M-128,-110Q-136,-250 -78,-290H78Q136,-250 128,-110Q110,-30 0,-30Q-110,-30 -128,-110z', FUR, {
      inside: fill(ellipse(0, -130, 78, 92), PALE),
    }),
    line('M0,-262V-60', '#6E4426', 5, { dash: '4 7' }),
    arms.map((way) => rod(way, FUR, 58)),
    [-1, 1].map((s) => stack(cel(ellipse(s * 84, -436, 32), FUR), fill(ellipse(s * 84, -434, 16), PALE))),
    cel(ellipse(0, -360, 112, 100), FUR),
    cel(ellipse(0, -330, 50, 40), PALE, { line: 4 }),
    cel(ellipse(0, -352, 19, 13), '#3D2436', { line: 2 }),
    face,
  );
/**
 * Drawn in the coordinates of the whole bear, whose head is centred at -360, so it fits only when
 * handed to grizzly as the face. The mouth lies from -326 to -296, inside the muzzle, and the eyes
 * sit at -376 like those behind the glasses of the other face.
 */
const roar = stack(
  cel('M-26,-326H26Q24,-298 0,-296Q-24,-298 -26,-326z', '#8E2F3F', { line: 4 }),
  fill('M-22,-326l8,13l8,-13zM6,-326l8,13l8,-13z', '#FFFFFF'),
  fill(ellipse(-42, -376, 11) + ellipse(42, -376, 11), '#3D2436'),
  line('M-64,-404L-26,-390M64,-404L26,-390', '#3D2436', 10),
);
/** His glasses, and foam up to the nose. */
const good = stack(
  line('M-20,-320Q0,-304 20,-320', '#3D2436', 6),
  [-1, 1].map((s) =>
    stack(cel(ellipse(s * 44, -376, 31), '#FFFFFF', { line: 7 }), fill(ellipse(s * 44 + 4, -366, 10), '#3D2436')),
  ),
  line('M-13,-378H13', '#3D2436', 7),
  cel(ellipse(-12, -346, 13) + ellipse(6, -350, 10), '#FFFFFF', { line: 3 }),
);
/** Heaped up over the rim, as one mass. */
const foam = (less: number) =>
  Array.from({ length: 13 }, (_, i) =>
    ellipse(-96 + i * 16, -44 + (i % 3) * 12 - (i > 3 && i < 9 ? 12 : 0), 19 + ((i * 7) % 4) * 4 - less),
  ).join('');
const storm = prop('tornado', 320);
/**
 * The sizes repeat as 30, 42 and 54 while the hearts swing 20 to either side and climb by 38, so
 * size and side do not repeat in step. The fourth is 30 large, at x 20 and y -4.
 */
const heartsUp = stack(
  [0, 1, 2, 3, 4, 5, 6].map((i) =>
    prop('red-heart', 30 + (i % 3) * 12, { x: (i % 2) * 40 - 20, y: 110 - i * 38, line: 3 }),
  ),
);
/**
 * The bubble grows by 27 for each character, plus 40 for the margins. Three characters give a
 * width of 121 from -220, with its middle at -159.5, and the text is centred on that same point.
 * The step suits full-width characters at size 26; another size needs another step.
 */
const chat = (text: string, y: number, colour = '#FFFFFF') =>
  stack(
    fill(roundRect(-220, y - 26, 40 + text.length * 27, 52, 24), '#2B2357', { opacity: 0.6 }),
    at(words(text, 26, { colour }), -200 + (text.length * 27) / 2, y),
  );
/**
 * A flat-topped hill, 240 wide at the foot and 110 at the top, a little lopsided because the top
 * runs from x - 60 to x + 50. A foot of 0 lets the caller set a whole row on the horizon with a
 * single offset.
 */
const far = (x: number, foot: number, height: number): Drawing =>
  cel(path`M${x - 120},${foot}L${x - 60},${foot - height}H${x + 50}L${x + 120},${foot}z`, '#E8A084', { line: 4 });
/**
 * Serves both as the background and, clipped to the screen, as the picture on the live page, so a
 * change here shows in both places.
 */
const wild = scene(
  place('hill', { time: 'evening', things: 'none' }),
  put(stack(far(120, 0, 210), far(900, 0, 260), far(330, 0, 130)), 0, 596),
  put(prop('evergreen-tree', 170), 60, 560),
  put(prop('evergreen-tree', 180), 946, 550),
);
/** What is really there, without people. */
const room = [
  place('livingRoom', { time: 'evening', things: 'none', without: ['pendant'] }),
  put(sofa({ width: 440, cushions: [] }), 590, 560),
  put(shelf([], { width: 190 }), 694, 244),
  put(shelf([], { width: 190 }), 440, 300),
  put(rug({ width: 700, height: 130 }), 500, 700),
] as const;
/**
 * Built with person, like heroSeen, where the hero in the wilderness goes through guest.
 */
const heroAtHome = person({ ...HERO, outfit: 'pyjamas', mood: 'happy', pose: 'give', shoes: '#FF9AB5' });

/**
 * Finds 1 to 6 have a disguised twin under fake and the same number, and the rules hide it by that
 * name. Finds 7 to 10 have none: the page itself contains the melon, the message, the upturned
 * television in the pond and the hearts that they stand for. In the wash, the foam is drawn twice.
 * The first pass outlines each circle, and the second, with radii smaller by 1 and no outline,
 * paints over the lines inside, so that a single mass with one edge remains. Without it the heap
 * would fall apart into thirteen rings.
 */
export default pictures('f22823', {
  bg: wild,
  room: scene(...room),
  mother: guest('妈妈', MOTHER),
  father: guest('爸爸', FATHER),
  /** The bear is up to its elbows in foam, the explorer still shows what he has touched. */
  cook: guest('妈妈', {
    ...MOTHER,
    mood: 'doubt',
    look: -1,
    holds: [towel, undefined],
    armsDo: [{ to: [-104, 290] }, 'hips'],
  }),
  bear: creature('爸爸', grizzly(['M-104,-250Q-178,-170 -64,-130', 'M104,-250Q178,-170 64,-130'], good)),
  washed: guest('主播', {
    ...HERO,
    outfit: 'pyjamas',
    mood: 'scared',
    look: 1,
    shoes: '#FF9AB5',
    armsDo: [{ to: [-84, 300] }, { to: [84, 300] }],
    bears: { face: camouflage, leftHand: paint, rightHand: paint },
  }),
  dinner: scene(place('livingRoom', { size: 'full', time: 'evening', things: 'none', without: ['sofa'] })),
  /** The water turns brown, the foam is real. */
  wash: stack(
    rod('M-84,70L-104,214M84,70L104,214', '#A8673A', 15),
    cel(roundRect(-124, 58, 248, 26, 8), '#C98A4E'),
    at(basin(270, { water: true }), 0, 0),
    cel(foam(0), '#FFFFFF', { line: 5 }),
    fill(foam(1), '#FFFFFF'),
    line('M-62,-46q6,-14 20,-12M-6,-52q6,-14 20,-12M46,-34q6,-14 20,-12', '#9CD8F5', 5),
    at(prop('soap', 74), 92, 44),
  ),
  mosquito: prop('mosquito', 54),
  cactus: prop('cactus', 84),
  hero: guest('主播', HERO),
  heroSeen: person(HERO),
  heroAtHome,
  tripod: stack(
    line('M0,0L-34,70M0,0L34,70M0,0V70', '#3D2436', 11),
    prop('mobile-phone', 84, { turn: 90, y: -14 }),
    cel(ellipse(40, -46, 13), '#E0304A', { line: 3 }),
  ),
  fake1: centred(
    stack(
      tree({ size: 1.5 }),
      [-24, 24].map((x) => cel(path`M${x - 22},6Q${x - 22},-18 ${x},-18T${x + 22},6z`, '#E0304A')),
    ),
  ),
  fake2: centred(
    at(grizzly(['M-100,-250Q-180,-280 -166,-350', 'M100,-250Q180,-280 166,-350'], roar), 0, 0, { scale: 0.64 }),
  ),
  remote: at(
    stack(
      cel(roundRect(-17, -46, 34, 92, 9), '#4A3A5C'),
      fill(ellipse(0, -30, 6), '#FF5C6A'),
      fill([-8, 8].flatMap((x) => [-10, 6, 22].map((y) => ellipse(x, y, 5))).join(''), '#FFFFFF'),
    ),
    0,
    0,
    { turn: 50 },
  ),
  fake3: stack(
    pool,
    line('M70,26Q96,70 150,40T196,44', '#3D2436', 12),
    line('M70,26Q96,70 150,40T196,44', '#8FE0C8', 6),
    [0, 1, 2].map((i) => cel(ellipse(62 - i * 12, 14 - i * 16, 5 + i), '#E6F9FF', { line: 3 })),
  ),
  fake4: stack(
    storm,
    ['1', '2', '3'].map((n, i) =>
      stack(
        cel(roundRect(i * 40 - 28, -64, 34, 34, 8), n === '3' ? C.red : '#FFFFFF', { line: 4 }),
        at(words(n, 22), i * 40 - 11, -47),
      ),
    ),
  ),
  fake5: stack(
    fill(ellipse(0, 0, 110), '#FFE9A0', { opacity: 0.5 }),
    cel(ellipse(0, 0, 72), '#FFB84A'),
    line('M20,70V128', '#3D2436', 5, { dash: '3 8' }),
    cel(ellipse(20, 138, 10), C.red, { line: 4 }),
  ),
  /** Wash at thirty degrees. */
  fake6: stack(
    cliff,
    cel(polygon([-36, 92], [20, 88], [24, 128], [-32, 132]), '#FFFFFF', { line: 4 }),
    line('M-24,98L-28,86M10,96L12,84', '#FFFFFF', 4),
    at(words('30℃', 18), -6, 110, { turn: -5 }),
  ),
  bird: prop('bird', 66),
  stone: prop('rock', 74),
  page: stack(
    cel(roundRect(-290, -430, 580, 860, 50), '#43365C'),
    at(clipTo(at(wild, 0, 0, { scale: 1.06 }), 'M-262,-392H262V392H-262z'), 0, 0),
    at(person(HERO), -50, 190, { scale: 0.94 }),
    cel(ellipse(130, 236, 124, 62), '#4FB0DC'),
    at(television({ width: 110, showing: 'cow-face' }), 130, 196, { turn: 180, opacity: 0.75 }),
    at(
      stack(
        cel('M-64,0H64Q54,44 0,44Q-54,44 -64,0z', '#FFFFFF'),
        prop('watermelon', 44, { x: -26, y: -14 }),
        prop('red-apple', 40, { x: 20, y: -14 }),
      ),
      -196,
      190,
    ),
    at(heartsUp, 180, -60),
    chat('太野了', 260),
    chat('开饭了，洗手', 330, '#FFE066'),
    at(words('热度 856万', 32, { colour: '#FFFFFF', line: 4 }), -130, -350),
  ),
  1: centred(at(person({ ...MOTHER, shadow: false }), 0, 0, { scale: 0.56 })),
  2: centred(at(person({ ...FATHER, shadow: false }), 0, 0, { scale: 0.56 })),
  3: aquarium(190, [prop('tropical-fish', 50)]),
  4: electricFan(190),
  5: tableLamp(),
  6: cushions,
  7: prop('watermelon', 80),
  8: at(note(['开饭了'], { width: 92, height: 56, size: 26, colour: '#FFE066' }), 0, 0),
  9: television({ width: 110, showing: 'cow-face' }),
  10: prop('sparkling-heart', 80),
  banner: card.halves(
    [card.ground('plain', '#FF9E6A'), [prop('bear', 120), 70, 90]],
    [
      card.ground('plain', '#9ED8C8'),
      [
        person({
          hair: 'receding',
          wears: [['blanket', '#9A6540'], 'glasses'],
          outfit: 'pyjamas',
          mood: 'wink',
          shadow: false,
        }),
        232,
        340,
        { scale: 0.84 },
      ],
    ],
    16,
  ),
});
