/** The beach as the sea sees it: everybody has got up for an ice lolly, and only the sand remembers who lay where. */
import {
  at,
  C,
  card,
  cel,
  centred,
  crowd,
  type Drawing,
  ellipse,
  fill,
  framed,
  gradient,
  guest,
  gull,
  hollow,
  INK,
  iceBox,
  LOOKS,
  line,
  live,
  lolly,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  pillow,
  prop,
  rod,
  roundRect,
  rowingBoat,
  small,
  stack,
  words,
} from '../../../../kit/index.ts';
import { TURNS } from './turns.ts';

/**
 * Also the colour of the hollows and of the little heaps over lost things, so they blend into the
 * beach. The evening has a darker sand of its own.
 */
const SAND = '#F3D394';
/**
 * The overrides come after the random look, so whatever it wore or held is gone and people carry
 * just what is given to them below. Every third one, from index 0, is calm.
 */
const beach = crowd(24, 11).map(
  (look, i): PersonOptions => ({
    ...look,
    wears: [],
    holds: [],
    outfit: look.sex === 'f' ? 'swimsuit' : 'trunks',
    mood: i % 3 ? 'happy' : 'calm',
    shoes: 'bare',
  }),
);
/**
 * The extra options come last and win over both the beach look and the missing shadow. Centring
 * puts the middle of the figure at the origin, so it turns about its own middle when it is laid
 * down.
 */
const lies = (i: number, more: PersonOptions = {}, scale = 0.38) =>
  centred(small(person({ ...beach[i], shadow: false, ...more }), scale));
/**
 * The size is that of the thing before the whole figure shrinks to 0.38: a guitar of 270 ends up
 * at about 103.
 */
const holding = (i: number, name: string, size: number) => lies(i, { pose: 'hug', hugs: prop(name, size) });
/**
 * A piece numbered n wears the beach look n - 1, and the keys are the same twelve as in LEFT,
 * which holds the clue for each: the guitar goes with the note, the dog with the bone. Setting
 * shoes to undefined takes back the bare feet of the beach for the boss and the diver.
 */
const people: Readonly<Record<number, Drawing>> = {
  2: holding(1, 'guitar', 270),
  3: lies(2, { ...LOOKS.boss, shoes: undefined, holds: [undefined, prop('briefcase', 120, { y: 50 })] }),
  7: holding(6, 'open-book', 190),
  9: holding(8, 'watermelon', 230),
  10: lies(9, { mood: 'talk', armsDo: ['hips', 'wave'], holds: [undefined, prop('mobile-phone', 170)] }),
  13: holding(12, 'yarn', 200),
  15: lies(14, { pose: 'run' }),
  16: holding(15, 'umbrella', 290),
  18: stack(at(lies(17), -26, 0), prop('dog', 76, { x: 36, y: 36 })),
  19: holding(18, 'camera', 180),
  22: lies(21, { as: 'diver', shoes: undefined }),
  24: stack(lies(23, { pose: 'floor' }, 0.5), at(lolly(62), 46, -14)),
};

/** A hundred years old, seen from above her nose. */
const SHELL = '#7F9A5E';
/**
 * Shared by her head, her flippers and the bump with the eye on the rock, which ties the rock to
 * the turtle.
 */
const HIDE = '#A9C284';
/**
 * Used for the turtle and for her print, so that the hollow fits her. The rock draws its own shell
 * but repeats the corners at 62 to either side and y -58, which gives it the same pattern.
 */
const shell = stack(
  cel(ellipse(0, 0, 190, 146), SHELL, {
    inside: stack(
      line(ellipse(0, -6, 158, 116), '#5F7A45', 7),
      line(
        'M-62,-58H62L92,0L62,58H-62L-92,0zM-62,-58L-84,-112M62,-58L84,-112M-92,0H-160M92,0H160M-62,58L-84,108M62,58L84,108M0,-58V-124M0,58V114',
        '#5F7A45',
        7,
      ),
      fill([ellipse(-96, -70, 44, 20), ellipse(-60, -86, 34, 18), ellipse(110, -40, 30, 16)].join(''), '#9CC95C'),
    ),
  }),
);
/**
 * Only the left flippers are drawn; the second round mirrors them about x 0, so both sides change
 * together.
 */
const body = stack(
  [1, -1].map((d) =>
    at(
      stack(
        cel('M-140,40Q-250,70 -284,176Q-200,196 -96,118z', HIDE, {
          inside: line('M-196,106l20,22M-226,130l20,20', '#87A365', 6),
        }),
        cel('M-128,-90Q-206,-150 -236,-112Q-214,-56 -146,-42z', HIDE),
      ),
      0,
      0,
      { flip: d < 0 },
    ),
  ),
);
/**
 * The order makes the depth: flippers and neck under the shell, the head over its front edge. The
 * head points down the page, towards the pillow in the evening picture.
 */
const turtle = stack(
  body,
  cel(ellipse(0, 150, 44, 50), HIDE),
  shell,
  cel(ellipse(0, 186, 66, 54), HIDE, { inside: line('M-30,146q30,-12 60,0M-22,156q22,-8 44,0', '#87A365', 5) }),
  line('M-42,184q14,12 28,0M14,184q14,12 28,0', INK, 6),
  line('M-24,212q24,16 48,0', INK, 6),
  fill([ellipse(-46, 202, 11, 7), ellipse(46, 202, 11, 7)].join(''), '#FF9F8A', { opacity: 0.7 }),
);
/**
 * Her figure without a face, pressed into the sand twice: as the largest hollow during play and
 * under her in the evening. Because both come from here, the shape that fits nobody at the start
 * is plainly hers at the end.
 */
const print = stack(body, shell, cel(ellipse(0, 170, 60, 56), HIDE));
/** At the start she is taken for a rock; one of its bumps has an eye. */
const rock = stack(
  framed(stack(), -200, -150, 400, 190),
  at(
    cel('M-190,30C-188,-90 -100,-146 0,-146S188,-90 190,30z', SHELL, {
      inside: stack(
        line('M-92,50L-62,-58H62L92,50M-62,-58L-84,-122M62,-58L84,-122M0,-58V-150', '#71895A', 7),
        fill(
          [
            ellipse(-96, -70, 54, 22),
            ellipse(-50, -98, 44, 18),
            ellipse(110, -40, 40, 18),
            ellipse(30, -10, 40, 14),
          ].join(''),
          '#9CC95C',
        ),
      ),
    }),
    0,
    0,
    { scale: 0.78 },
  ),
  cel('M116,24C112,-20 146,-44 178,-38S222,-4 218,24z', HIDE, { inside: line('M132,-18q20,-12 40,-4', '#87A365', 5) }),
  cel(ellipse(186, -8, 11), '#FFFFFF', { line: 4 }),
  fill(ellipse(189, -7, 5), INK),
  at(gull(), -16, -112, { scale: 0.7 }),
  fill('M-196,22q30,-16 62,0t62,0t62,0t62,0t62,0t62,0t62,0V34H-196z', '#8ADCE8'),
  line('M-186,22q30,-16 62,0t62,0t62,0t62,0t62,0t62,0t62,0', '#FFFFFF', 8),
);

/**
 * The foot of the pole is the origin, so the y given to a parasol is where it stands in the sand.
 */
const parasol = (colour: string) =>
  stack(
    rod('M0,0V-70', '#F4E3C4', 4, { line: 2.5 }),
    cel('M-56,-52Q0,-120 56,-52Q28,-62 0,-52T-56,-52z', colour, { line: 4 }),
  );
/**
 * Left open, this is the line of foam; with V1800H-40z added it becomes the area below. The shore
 * lays it down at offsets 0, 26 and 110 for wet sand, shallow and deep water, so the three edges
 * run alongside each other. It starts at -40 and ends at 2060 to keep both ends out of the
 * picture.
 */
const SURF = 'M-40,1052Q100,1020 260,1050T560,1046T860,1054T1160,1040T1460,1056T1760,1044T2060,1050';
/** Twice as wide as the screen; the halves of the picture are cut from it. */
const shore = stack(
  fill('M0,0H2000V1750H0z', '#8FDBF2'),
  cel('M-40,496Q200,440 460,476T980,462T1480,478T2060,456V1800H-40z', '#8CC777', { line: 5 }),
  cel('M-40,516Q260,470 560,506T1100,492T1600,508T2060,490V1800H-40z', SAND, { line: 0 }),
  [120, 300, 610, 790, 1010, 1240, 1420, 1700, 1880].map((x, i) =>
    at(parasol([C.red, C.blue, C.yellow, C.purple, C.teal][i % 5] ?? C.red), x, 508 - (i % 3) * 10, { scale: 0.8 }),
  ),
  Array.from({ length: 90 }, (_, i) =>
    fill(ellipse((i * 173) % 2000, 540 + ((i * 97) % 480), 4 + (i % 3) * 2, 3), '#D9B26A', { opacity: 0.6 }),
  ),
  fill(`${SURF}V1800H-40z`, '#E5C07C'),
  at(fill(`${SURF}V1800H-40z`, '#8ADCE8'), 0, 26),
  at(line(SURF, '#FFFFFF', 16), 0, 26),
  at(fill(`${SURF}V1800H-40z`, '#5CC9DE'), 0, 110),
  at(line(SURF, '#FFFFFF', 7, { opacity: 0.7 }), 14, 110),
);
/** All have left the same hollow, and something beside it that tells whose it is. */
const LEFT: Readonly<Record<number, string>> = {
  2: 'musical-note',
  3: 'necktie',
  7: 'glasses',
  9: 'kitchen-knife',
  10: 'battery',
  13: 'socks',
  15: 'running-shoe',
  16: 'lotion-bottle',
  18: 'bone',
  19: 'film-frames',
  22: 'fish',
  24: 'ice-cube',
};
/**
 * One hollow for all twelve, so its shape gives nothing away and the thing beside it has to tell
 * whose it is.
 */
const anybody = hollow(lies(1, { sex: 'm', hair: 'short' }), SAND, 1);

const seller: PersonOptions = { sex: 'f', hair: 'bun', wears: ['strawHat'], outfit: 'apron', mood: 'happy' };
/**
 * Open and closed differ in her pose and in the size of the lolly, 92 against 76. The hull comes
 * last and covers her feet and the bottom of the ice box.
 */
const boat = (open: boolean) =>
  stack(
    at(person({ ...seller, shadow: false, pose: open ? 'cheer' : 'hold' }), 64, 34, { scale: 0.42 }),
    at(stack(iceBox('back'), iceBox('front')), -36, 4, { scale: 0.44 }),
    at(lolly(open ? 92 : 76), -36, -66),
    at(rowingBoat({ width: 270 }), 0, 26),
  );

/** First in the sand, at last under his arm. */
const sign = stack(
  rod('M0,-10V52', '#C98A4E', 5, { line: 3.5 }),
  cel(roundRect(-48, -54, 96, 56, 6), '#FFF0C4', { line: 4 }),
  at(words('郝总', 26, { colour: '#A8483C' }), 0, -38),
  at(words('专座', 26, { colour: '#A8483C' }), 0, -12),
);

/** Sunset: everybody goes on tiptoe. */
const hush: PersonOptions = { armsDo: [undefined, { to: 'mouth', points: true }] };
/**
 * From far to near: the first two stand higher up and smaller, the last two lower and larger, so a
 * nearer figure may overlap a farther one. The looks at 8 and 1 are pieces 9 and 2 with their
 * watermelon and guitar again; their arms are full, so the finger on the lips is left to the other
 * two.
 */
const AROUND: readonly (readonly [x: number, y: number, scale: number, look: PersonOptions])[] = [
  [330, 716, 0.44, { ...beach[8], pose: 'hug', hugs: prop('watermelon', 230) }],
  [640, 712, 0.44, { ...beach[10], wears: [['swimRing', C.yellow]], ...hush }],
  [186, 850, 0.56, { ...beach[1], pose: 'hug', hugs: prop('guitar', 270), mood: 'shy' }],
  [828, 840, 0.56, { ...beach[22], ...hush, mood: 'happy' }],
];
/**
 * Painted from back to front. The pillow has to come before the turtle so that her head lies on
 * it, and her hollow is 1.06 times her size so that a rim of it shows around her. The sea comes
 * last and washes over the first of her tracks.
 */
const evening = ownScreen(
  fill('M0,0H1000V700H0z', gradient(['#F58A6B', '#FFC98A'])),
  cel(ellipse(500, 560, 70), '#FFE08A', { line: 0 }),
  cel('M-40,560Q260,510 520,548T1040,530V1800H-40z', '#7FA86E', { line: 5 }),
  fill('M-40,584Q260,540 520,576T1040,560V1800H-40z', '#EDBE86'),
  AROUND.map(([x, y, scale, look]) => at(person(look), x, y, { scale })),
  // She came out of the water, round the castle, and home.
  Array.from({ length: 9 }, (_, i) => {
    // Nine pairs of prints, 22 apart, go straight up from the water at 1330 to 1154, just below
    // the pillow.
    const [x, y] = [500, 1330 - i * 22];
    // The right print lies 11 higher, half a step, so left and right alternate evenly: 1330, 1319,
    // 1308.
    return fill([ellipse(x - 42, y, 24, 8), ellipse(x + 42, y - 11, 24, 8)].join(''), '#C98F56');
  }),
  at(hollow(print, '#EDBE86', 1.06), 500, 900),
  at(pillow(230), 500, 1120),
  at(turtle, 500, 890),
  at(gull(), 430, 800),
  at(words('留给她', 54, { colour: '#A86B38' }), 350, 1262, { turn: -3 }),
  at(words('常客', 54, { colour: '#A86B38' }), 640, 1258, { turn: 3 }),
  cel('M-40,1330Q200,1296 460,1326T1040,1310V1800H-40z', '#5FA9C4', { line: 0 }),
  line('M-40,1330Q200,1296 460,1326T1040,1310', '#FFFFFF', 14),
);

/**
 * The two backgrounds are the halves of one shore, the second moved left by 1000, so surf and
 * hills continue from one to the other. The names rock, largest and evening are used by the rules
 * in index.ts and have to stay the same there.
 */
export default pictures('f22956', {
  bg: ownScreen(shore),
  bg2: ownScreen(at(shore, -1000, 0)),
  ...people,
  ...Object.fromEntries(
    Object.entries(LEFT).map(([id, thing]) => {
      // The box of the shared hollow; the spot of the lost thing and the frame are both worked out
      // from it, so they follow if the hollow changes.
      const { x, y, width, height } = anybody;
      // Dropped as it fell, half in the sand.
      const turn = (TURNS[Number(id)] ?? 0) + ((Number(id) * 37) % 56) - 28;
      // A shadow behind and a heap of sand in front make the thing look half buried. Its own share
      // of the turn lies between -28 and 27 degrees and depends on the id, so it stays the same at
      // every start: id 2 gives 74 % 56 - 28 = -10, added to its entry in TURNS.
      const lost = at(
        stack(
          fill(ellipse(0, 24, 36, 11), '#B98F55', { opacity: 0.6 }),
          prop(thing, 62, { line: 4 }),
          fill('M-34,30Q-16,14 0,22T34,20V36H-34z', SAND),
        ),
        width * 0.42,
        height * 0.2,
        { turn },
      );
      // The frame grows by 40 on both sides, although the thing lies on one, so the hollow stays
      // in the middle. All twelve frames have the same size.
      return [`${id}place`, framed(stack(anybody, lost), x - 40, y - 8, width + 80, height + 16)];
    }),
  ),
  /** Nobody's size; somebody has stuck his sign into it. */
  largest: stack(at(hollow(print, SAND, 1), 0, 0, { scale: 0.6 }), at(sign, 96, 0)),
  rock,
  crab: prop('crab', 64),
  castle: stack(
    cel('M-60,40V-6H-44V6H-28V-6H-12V6H12V-6H28V6H44V-6H60V40z', '#E0B268'),
    cel('M-24,0V-50H-12V-40H12V-50H24V0z', '#EBC27C'),
    cel(roundRect(-10, 16, 20, 24, 8), '#A87A3E', { line: 4 }),
    line('M0,-46V-78', INK, 5),
    cel('M0,-80L34,-70L0,-60z', C.red, { line: 3.5 }),
  ),
  evening,
  boss: live('boss', { ...hush, holds: [at(sign, 0, 0, { scale: 1.5, turn: 160 }), undefined], mood: 'shy', look: -1 }),
  boy: guest('小男孩', {
    age: 'child',
    hair: 'spiky',
    outfit: 'trunks',
    shoes: 'bare',
    ...hush,
    mood: 'happy',
    look: 1,
  }),
  pile: centred(boat(false)),
  pileOpen: centred(boat(true)),
  banner: card.plain(
    fill('M0,0H302V180H0z', SAND),
    fill('M-10,-10H312V14Q250,34 200,18T100,24T-10,16z', '#5CC9DE'),
    line('M-10,16Q50,34 100,24T200,18T312,14', '#FFFFFF', 9),
    [hollow(person({ pose: 'cheer', shadow: false }), SAND, 0.8), 150, 346],
    [prop('sunglasses', 84), 150, 120],
    [lolly(84), 240, 112, { turn: 16 }],
    [prop('crab', 56), 44, 146],
  ),
});
