/** A Sunday afternoon on her sofa: he kneels, two cold cups of tea, and orange hair on everything. */
import {
  at,
  cat,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  head,
  INK,
  LOOKS,
  line,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pawPrint,
  pictures,
  plaque,
  poster,
  prop,
  put,
  rival,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * One orange for all that the cat leaves behind: the tufts, the fur ball, the paw print on the
 * laptop, the tail in the holiday picture and the paw at the end. Change it here and they still
 * match.
 */
const ORANGE = '#F2A04A';
/**
 * Two strokes on one cheek and one on the other, in a single path. They are drawn around the
 * middle of the face, since they are worn through `bears` and not placed by hand.
 */
const scratches = line('M-44,4L-26,24M-50,16L-34,34M26,8L46,-6', '#E0453A', 4.5);
/**
 * Three closed patches in one path, so that one fill colours them all. Each ends in z; without it
 * the next M would leave its edge to be closed by the fill alone.
 */
const tufts = fill(
  path`M-30,-8q10,-12 16,0q8,4 -2,10q-14,4 -14,-10zM14,18q12,-10 18,2q4,10 -8,10q-14,-2 -10,-12zM-16,40q12,-8 16,4q-2,10 -12,8z`,
  ORANGE,
);
/**
 * Every picture of him spreads these options and then overrides what differs. The spread is
 * shallow, so `bears: {}` replaces the whole object and takes away scratches and tufts together.
 * The holiday picture, `head2` and the banner do that; the head in the cat tree does not, so there
 * he is still scratched.
 */
const HE: PersonOptions = {
  hair: 'fringe',
  outfit: 'suit',
  colour: '#7C5BC2',
  wears: ['moustache'],
  bears: { face: scratches, belly: tufts },
};
/**
 * Shared by the girl on the sofa, the holiday picture and the closing screen, so that she stays
 * the same person in all three. She bears no marks, hence nothing has to be cleared as with him.
 */
const SHE: PersonOptions = { sex: 'f', hair: 'twin', hairColour: 'pink', outfit: 'coat', colour: '#E8608A' };

/** One walk over the glass, from the sill inwards. */
const paws = (colour: string) =>
  [0, 1, 2, 3, 4].map((i) => at(pawPrint(colour), i * 44, -i * 36 + (i % 2) * 26, { scale: 0.72, turn: 45 }));

/** Flowers, he says; it is what cats eat. */
const catGrass = stack(
  rod('M-20,-14L-34,-74M-10,-14L-16,-90M0,-14V-82M10,-14L18,-92M20,-14L36,-72', '#6CC95A', 7, { line: 3 }),
  cel('M-34,-34H34L12,26H-12z', '#FFB7CB', { inside: line('M-24,-6H24', '#E8608A', 7) }),
);

/**
 * Drawn around its own middle, from -48 to 48. In the doctor's hand it is raised by 34, which
 * leaves about 14 of it below the point where it is held; on the table it lies as it is.
 */
const phone = stack(
  cel(roundRect(-30, -48, 60, 96, 10), '#4A4763'),
  fill(roundRect(-23, -38, 46, 74, 4), '#FFE9A8'),
  prop('cat-face', 40, { line: 3 }),
);
/**
 * The same card lies on the floor and turns up in the doctor's hand, so a new height also asks for
 * a look at the -26 by which she lifts it.
 */
const metroCard = plaque('罐头站', 25, { height: 60, colour: '#3FA7D6' });
/**
 * Used at full size in the doctor's hand and at 0.62 where it sticks out of the sweeper. The
 * outline returns to its start at -44,6, and the curls are painted inside it, so they take part in
 * both sizes.
 */
const furBall = stack(
  cel(
    'M-44,6Q-58,-18 -36,-26Q-34,-48 -10,-42Q8,-58 24,-40Q48,-40 44,-16Q60,4 40,18Q34,40 10,32Q-8,46 -22,30Q-44,30 -44,6z',
    ORANGE,
    {
      inside: line('M-26,-8q10,-14 22,-4M4,-22q14,-6 20,8M-12,16q14,8 26,-4', '#C9702A', 4),
    },
  ),
);
/**
 * Whatever is passed in must be drawn around its own origin. It lands at 0,-39, the middle of the
 * bright pane, which runs from -69 to -9. The base comes last and covers the lower edge of the
 * lid.
 */
const laptop = (screen: Drawing) =>
  stack(
    cel(roundRect(-58, -78, 116, 78, 7), '#5A5F86'),
    fill(roundRect(-49, -69, 98, 60, 3), '#EAF6FF'),
    at(screen, 0, -39),
    cel('M-58,-2H58L70,10H-70z', '#C9CFE2'),
  );
/**
 * Made to fit the pane of `laptop`, 98 wide and 60 high: the bar is 88 wide, which leaves 5 on
 * either side. The laptop on the table and the one in the doctor's hand both show it.
 */
const search = stack(
  cel(roundRect(-44, -16, 88, 24, 12), '#FFFFFF', { line: 3 }),
  at(words('它不理我', 18), 0, -4),
  at(pawPrint(ORANGE), 0, 20, { scale: 0.3 }),
);
/**
 * Closed by default, as it lies on the table; open only in the doctor's hand. The two have
 * different origins: the closed book stands almost on zero, from -66 to 4, while the open one is
 * centred, from -50 to 50. That is why the hand lifts the open one by 44, which brings its lower
 * edge to 6.
 */
const redBook = (inside = false) =>
  inside
    ? stack(
        cel(roundRect(-78, -50, 156, 100, 6), '#D9352A'),
        fill(roundRect(-70, -43, 140, 86, 3), '#FFF6E3'),
        line('M0,-43V43', '#D9B8A0', 4),
        prop('cat-face', 52, { x: -35, line: 3 }),
        at(words('三层', 28), 35, 0),
      )
    : stack(
        cel('M-50,-66H64L54,-50H-60z', '#D9352A', { line: 4 }),
        cel(roundRect(-60, -52, 114, 56, 5), '#D9352A'),
        at(words('房本', 34, { colour: '#FFD75E' }), -4, -24),
      );

/** Her sofa, as long as the room; the seat 112 above the floor. */
const sofa = stack(
  cel(roundRect(-330, -250, 660, 190, 44), '#3FA3B0'),
  line('M-110,-236V-110M110,-236V-110', '#2F808C', 6),
  cel(roundRect(-300, -128, 600, 60, 20), '#63C3CE', { inside: line('M-100,-128V-68M100,-128V-68', '#3FA3B0', 5) }),
  cel(roundRect(-300, -76, 600, 62, 12), '#3FA3B0'),
  [-1, 1].map((side) => cel(roundRect(side * 316 - 38, -178, 76, 168, 32), '#4FB6C9')),
);
/** The two of them on holiday; somebody else was there. */
const love = stack(
  line('M0,-92V-78', INK, 6),
  cel(roundRect(-104, -80, 208, 156, 8), '#F0B93A'),
  clipTo(
    stack(
      fill('M-90,-66H90V62H-90z', '#8FD0F2'),
      at(head({ ...SHE, mood: 'love' }), -36, 16, { scale: 0.56 }),
      at(head({ ...HE, bears: {}, mood: 'wink' }), 28, 12, { scale: 0.56 }),
      rod('M96,70C58,66 66,22 84,-6', ORANGE, 14, { line: 4 }),
    ),
    'M-90,-66H90V62H-90z',
  ),
);
/**
 * Painted from back to front: wall, stripes, floor, rug, picture, sofa. The floor begins at 540
 * and the sofa stands at 652, well on it, while its back rises 275 to about 377 and so overlaps
 * the wall. The picture ends near 197 and stays clear of it. Thirteen stripes of 34, one every 80,
 * end at 994, just inside the width of 1000.
 */
const room = ownScene(
  fill('M0,0H1000V540H0z', '#FFE3B8'),
  fill(Array.from({ length: 13 }, (_, i) => path`M${i * 80},0h34V540h-34z`).join(''), '#FFD9A3'),
  fill('M0,540H1000V780H0z', '#D99A6C'),
  line('M0,540H1000', '#A9673F', 9),
  cel(ellipse(520, 690, 430, 76), '#F7A9BC', { inside: line(ellipse(520, 690, 400, 62), '#FFD3DD', 7) }),
  put(love, 660, 136, { turn: 4, scale: 0.8 }),
  put(sofa, 500, 652, { scale: 1.1 }),
);

/**
 * Both states of the window go through here, so they have the same outer size and one can replace
 * the other on the same spot without a jump. Keep what is passed in within the card and the sill,
 * or that no longer holds. The sill is painted after it and stays in front.
 */
const frame = (inside: Drawing) =>
  stack(
    cel(roundRect(-142, -152, 284, 270, 6), '#FFF6E3'),
    fill(roundRect(-128, -138, 256, 242, 3), '#8FD0F2'),
    inside,
    cel(roundRect(-156, 112, 312, 18, 5), '#FFFDF4'),
  );
/**
 * Folds sit at fifths of the width, so the same function draws cloth that is spread or gathered.
 * From -134 to 6 they fall at -106, -78, -50 and -22; from -134 to -104 they crowd together at
 * -128, -122, -116 and -110. The drawn pair meets with an overlap, from -6 to 6, so no gap shows
 * the glass.
 */
const drape = (from: number, to: number) =>
  cel(path`M${from},-142H${to}V108H${from}z`, '#E8608A', {
    inside: line(
      [0.2, 0.4, 0.6, 0.8].map((share) => path`M${from + (to - from) * share},-134V100`).join(''),
      '#C94A74',
      6,
    ),
  });
/**
 * Goes after the drapes in both windows: 10 thick around -146, it reaches down to -141 and just
 * hides the top edge of the cloth at -142.
 */
const rail = line('M-150,-146H150', '#8A5A3C', 10);

/** Three storeys, scratching posts between them, and a plate with the owner's name. */
const storey = (y: number, width: number) =>
  stack(
    cel(roundRect(-width / 2, y, width, 30, 14), '#B98FE0'),
    line(path`M${-width / 2 + 16},${y + 9}h${width - 32}`, '#DCC3F5', 6),
  );
/**
 * A rope is wound around it, one slanting stroke for every full 14 of height. Rounding down keeps
 * the last stroke on the post: a height of 120 gives 8 strokes, the last starting 106 below the
 * top. The x is the middle of the post, 34 wide.
 */
const post = (x: number, from: number, to: number) =>
  cel(roundRect(x - 17, from, 34, to - from, 5), '#E0B482', {
    inside: line(
      Array.from({ length: Math.floor((to - from) / 14) }, (_, i) => path`M${x - 17},${from + 8 + i * 14}l34,-6`).join(
        '',
      ),
      '#B98250',
      4,
    ),
  });
/**
 * The posts come first because the floors hide their ends. An upper post runs from -450 to -330,
 * behind storeys that begin at -476 and -334; a lower one ends at -200, behind the cabin whose
 * roof is at -216. Move a storey and its posts have to follow. The clip is the upper half of the
 * doorway with straight sides below, so his hair can't spill over the wall, and the paws are
 * painted after it to rest in front.
 */
const tree = stack(
  post(-110, -450, -330),
  post(110, -450, -330),
  post(-150, -306, -200),
  post(150, -306, -200),
  cel(roundRect(-200, -216, 400, 216, 34), '#B98FE0', { inside: fill('M-190,-40H190V0H-190z', '#9A6FC6') }),
  cel(ellipse(0, -112, 124, 88), '#4A2F66'),
  // He has the ground floor.
  clipTo(at(head({ ...HE, mood: 'cry' }), 6, -92), 'M-124,-112A124,88 0 0 1 124,-112V-20H-124z'),
  [-104, 116].map((x) => cel(ellipse(x, -44, 20, 17), '#FFD9B8')),
  at(catGrass, 116, -70, { scale: 0.9 }),
  at(plaque('租客', 24, { height: 40, colour: '#FFF6E3' }), -130, -196),
  storey(-334, 380),
  storey(-476, 300),
);

/**
 * Stands on its origin, from -42 to 0, so it can be put straight on a surface. On the closing
 * screen two stand at 760, the top of the shelf, and the third at 718, exactly one tin higher and
 * halfway between them.
 */
const tin = stack(
  cel(roundRect(-30, -42, 60, 42, 6), '#E8605A', { inside: fill('M-30,-30H30V-12H-30z', '#FFF6E3') }),
  at(pawPrint('#E8605A'), 0, -20, { scale: 0.2 }),
);

/**
 * A slot in `holds` belongs to the arm in the same slot of `armsDo`: the doctor gives with the
 * second arm, hence the leading `undefined`, and he gives with the first. Each entry of `whole` is
 * found by its place in the list, so add new ones at the end. She looks to one side and he to the
 * other, which makes them face each other. The big paw is drawn in coordinates of the whole
 * screen, not around itself, and must be placed at 0,0 with its own origin.
 */
export default pictures('f22202', {
  bg: room,
  doctor: rival(
    'doctor',
    { pose: 'sit', look: 1 },
    {
      whole: [
        { armsDo: ['crossed', 'crossed'], mood: 'doubt' },
        { armsDo: ['stand', 'give'], mood: 'smug', holds: [undefined, at(phone, 0, -34, { turn: 8 })] },
        { armsDo: ['stand', 'give'], mood: 'smug', holds: [undefined, at(metroCard, 0, -26)] },
        { armsDo: ['stand', 'give'], mood: 'shock', holds: [undefined, at(furBall, 0, -30)] },
        { armsDo: ['up', 'hips'], mood: 'smug' },
        { armsDo: ['stand', 'give'], mood: 'wink', holds: [undefined, laptop(search)] },
        { armsDo: ['stand', 'give'], mood: 'laugh', holds: [undefined, at(redBook(true), 0, -44)] },
        { armsDo: ['cheeks', 'cheeks'], mood: 'love' },
      ],
    },
  ),
  girl: rival(
    '任真',
    { ...SHE, pose: 'sit', look: 1 },
    {
      whole: [
        { armsDo: ['cheeks', 'cheeks'], mood: 'love' },
        { armsDo: ['hold', 'hold'], mood: 'love' },
        { armsDo: ['cover', 'hold'], mood: 'shy' },
        { armsDo: ['hold', 'think'], mood: 'doubt' },
        { armsDo: ['crossed', 'crossed'], mood: 'doubt' },
        { armsDo: ['hips', 'hips'], mood: 'angry' },
        { armsDo: ['up', 'up'], mood: 'love' },
      ],
    },
  ),
  boy: rival(
    '尤礼',
    { ...HE, pose: 'kneel', look: -1 },
    {
      whole: [
        { armsDo: ['give', 'stand'], mood: 'wink', holds: [catGrass] },
        { armsDo: ['give', 'stand'], mood: 'love', holds: [catGrass] },
        { armsDo: ['give', 'stand'], mood: 'shy', holds: [catGrass] },
        { armsDo: ['give', 'stand'], mood: 'scared', holds: [catGrass] },
        { armsDo: ['give', 'hold'], mood: 'scared', holds: [catGrass] },
        { armsDo: ['give', 'ears'], mood: 'cry', holds: [catGrass] },
      ],
    },
  ),
  window: frame(stack(drape(-134, 6), drape(-6, 134), rail)),
  glass: frame(stack(at(stack(paws('#FFFFFF')), -92, 74), drape(-134, -104), drape(104, 134), rail)),
  table: stack(rod('M-150,0V70M150,0V70', '#9A6540', 11), cel(roundRect(-186, -12, 372, 26, 10), '#C98A4E')),
  tea: onFeet(prop('teacup-without-handle', 66)),
  phone,
  metroCard,
  /** It has choked: a lamp is red, and a tail of fur sticks out. */
  sweeper: stack(
    at(furBall, -74, 12, { scale: 0.62 }),
    cel(roundRect(-66, -6, 132, 34, 16), '#5A5F86'),
    cel(ellipse(0, -6, 66, 30), '#E4E8F5', { inside: line(ellipse(0, -6, 48, 20), '#B9C2DC', 5) }),
    cel(roundRect(-14, -26, 28, 14, 6), '#5A5F86', { line: 4 }),
    fill(ellipse(0, 4, 8, 5), '#FF4B5C'),
    line('M-34,12l10,8M-24,12l-10,8M24,12l10,8M34,12l-10,8', '#FFFFFF', 5),
  ),
  notebook: laptop(search),
  redBook: redBook(),
  rose: prop('rose', 90),
  home: ownScreen(
    fill('M0,0H1000V1210H0z', '#BFE3D0'),
    fill('M0,1210H1000V1750H0z', '#D9A877'),
    line('M0,1210H1000', '#A9673F', 10),
    cel(ellipse(500, 1300, 400, 70), '#FFE08A'),
    cel(roundRect(720, 760, 160, 18, 5), '#A9673F'),
    [
      [766, 760],
      [832, 760],
      [799, 718],
    ].map(([x = 0, y = 0]) => put(tin, x, y)),
  ),
  tree,
  plate: plaque('户主 经理', 26, { width: 148, height: 48, colour: '#FFE08A' }),
  owner: cat('pat', { mood: 'smug', look: 1 }),
  she: rival('任真', { ...SHE, mood: 'love', look: 1, armsDo: ['cheeks', 'cheeks'] }),
  /** It pats her as one pats a pet. */
  paw: stack(
    rod('M518,756Q490,800 420,820Q350,836 306,872', ORANGE, 52, { line: 6 }),
    fill(ellipse(520, 748, 30, 27), ORANGE),
    line('M470,786l16,30M426,796l12,32', '#D9802E', 8),
    cel(ellipse(290, 884, 42, 32), '#FFF6E3'),
    line('M274,896v14M292,900v14', '#3D2436', 5),
  ),
  head1: head(LOOKS.doctor),
  head2: head({ ...HE, bears: {} }),
  banner: poster(
    '#F5A8C0',
    'dots',
    [head({ ...HE, bears: {}, mood: 'wink' }), 151, 104, { scale: 1.3 }],
    [pawPrint('#E8345A'), 214, 118, { scale: 0.78, turn: 16 }],
  ),
});
