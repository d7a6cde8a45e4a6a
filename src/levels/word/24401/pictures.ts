/** First the mirror at home, then a table by the sea: a cloth lies between them and us. */
import {
  at,
  bulbs,
  cat,
  cel,
  clothes,
  type Drawing,
  ellipse,
  fill,
  guest,
  halfHidden,
  head,
  INK,
  LOOKS,
  line,
  live,
  note,
  type PersonOptions,
  pictures,
  place,
  poster,
  prop,
  put,
  rival,
  rod,
  roundRect,
  scene,
  stack,
  stool,
  words,
} from '../../../../kit/index.ts';

/**
 * Dresses a hanger the way clothes dresses a person, so a garment on the rail takes the same
 * options as one on the boy. The suit and the tee there repeat the colours of cards 101 and 102
 * and of his second and third body; change a colour in one place and the garment no longer looks
 * like the same one.
 */
const hung = (look: PersonOptions) => clothes(look, 'hanger');
/**
 * All three clothes cards share this outline, which is symmetrical about x = 0 and runs from y -54
 * to 56. Whatever comes in more is stacked after the cloth and so lies on top of it, in the same
 * coordinates: the phone at y 10 sits on the chest, the heart at 14,4 a little to one side.
 */
const shirt = (colour: string, ...more: Drawing[]) =>
  stack(cel('M-26,-54Q0,-40 26,-54L62,-30L46,2L34,-6V56H-34V-6L-46,2L-62,-30z', colour), ...more);
/**
 * The word has to sit in the middle of the label by hand: the label starts at 30,-10 and measures
 * 34 by 44, so its centre is 30 + 17 = 47 and -10 + 22 = 12. Move or resize the label and these
 * two numbers, and the end of the string at 44,-8, must follow.
 */
const tag = stack(
  line('M30,-30L44,-8', INK, 3),
  cel(roundRect(30, -10, 34, 44, 6), '#FFFFFF'),
  at(words('租', 20), 47, 12),
);
/**
 * One drawing serves the card, the boy's chest, the shirt on the ironing board and the last scene,
 * so the mark looks the same wherever the shirt turns up. It is drawn small around 0,0 and
 * enlarged where needed, 2.2 times on the board.
 */
const heart = cel('M0,14Q-20,0 -10,-10Q-2,-14 0,-4Q2,-14 10,-10Q20,0 0,14z', '#A9673F', { line: 3 });
/**
 * The body without a tail. tailed lays this same drawing over its tail, which hides the root, so
 * the two differ in nothing but the tail, and that is what the player has to tell them apart by.
 * bitten has an outline of its own and only repeats the colours, so a new colour here has to be
 * copied there.
 */
const peeled = stack(
  cel('M-26,16Q-40,-20 0,-28Q34,-28 34,2Q20,-10 4,-4Q-8,4 -26,16z', '#FFB59A', {
    inside: line('M-20,-8L-8,2M-4,-26L2,-6M20,-26L16,-8', '#FF8466', 5),
  }),
);

/** Peeled by somebody who is always in a hurry. */
const tailed = stack(cel('M-24,4L-50,-2L-42,14L-54,30L-30,30L-16,16z', '#E8452E', { line: 4 }), peeled);

/** Somebody with small teeth has had a taste. */
const bitten = cel(
  'M-14,-25Q0,-29 10,-28Q36,-26 34,4Q20,-8 4,-2L-4,2Q-12,2 -8,-6Q-18,-6 -12,-14Q-22,-16 -14,-25z',
  '#FFB59A',
  {
    inside: line('M6,-26L6,-6M22,-24L16,-8', '#FF8466', 5),
  },
);

/** Peeled, all of them, for the other one. */
const full = (colour: string, one: Drawing) =>
  stack(
    [-34, 0, 34, -18, 18].map((x, i) => at(one, x, i < 3 ? -22 : -44, { scale: 0.8, turn: i * 9 - 18 })),
    cel('M-62,-16H62Q54,40 0,42Q-54,40 -62,-16z', colour, { inside: line('M-60,-4H60', '#FFFFFF', 5) }),
  );
/**
 * The feelers come first so that the shell covers their roots. Only the filling changes with
 * colour; feelers and ribs keep their reds, which holds the pieces together when they lie in a
 * heap.
 */
const shell = (colour: string) =>
  stack(
    line('M-30,-16Q-52,-34 -62,-20M-30,-18Q-44,-46 -62,-44', '#B8402C', 3.5),
    cel('M-36,-12Q-30,-34 0,-32Q34,-30 36,2L52,10L44,24L30,18Q20,24 16,10Q14,-8 -4,-8Q-24,0 -36,-12z', colour, {
      line: 4,
      inside: line('M-14,-32L-10,-6M6,-32L4,-8M24,-22L12,-4M36,-4L16,6', '#C84A30', 4),
    }),
  );
/**
 * map also hands over an index, which shell ignores because it takes one parameter; a second
 * parameter there would receive it. heap picks from this list with % 4, so a fifth colour would
 * never show, and with only three every index of 3 would fall back to an empty stack.
 */
const SHELLS = ['#F4734E', '#FF9A70', '#E8603F', '#FFB08A'].map(shell);
/** What is left of two bowls, heaped shell on shell, some of them slid down. */
const heap = stack(
  fill(ellipse(0, 40, 400, 40), INK, { opacity: 0.25 }),
  Array.from({ length: 6 }, (_, row) => {
    // Half the width of the row, from 130 at the top to 390 at the bottom. It grows in step with
    // count, so that neighbours are 52 apart in every row: 2 * 130 / 5 and 2 * 390 / 15 both give
    // 52. The outermost pieces of the last row lie at -364 and 364, inside the shadow, which
    // reaches 400 to either side.
    const wide = 130 + row * 52;
    // Rows of 5, 7, 9, 11, 13 and 15 make 60 shells. The count stays odd, so one piece lies at x =
    // 0 in each row, and the rest sink by 7 for each step away from it, which rounds the heap.
    // Turn, flip and the small shifts in height come from remainders instead of chance, so the
    // heap looks the same each time; the turn runs from -65 to 64 degrees. Lower rows are drawn
    // later and cover the feet of the upper ones.
    const count = 5 + row * 2;
    return Array.from({ length: count }, (__, i) =>
      at(
        SHELLS[(i * 3 + row) % 4] ?? stack(),
        ((i + 0.5) / count - 0.5) * 2 * wide,
        row * 32 - 128 + Math.abs(i + 0.5 - count / 2) * 7 + ((i * 5) % 3) * 6,
        { turn: ((i * 67 + row * 41) % 130) - 65, flip: (i + row) % 2 === 1, scale: 1.2 },
      ),
    );
  }).flat(),
);
/**
 * Both of them wear it in the last scene, he on the left hand and she on the right, as a trace of
 * the peeling.
 */
const plaster = prop('adhesive-bandage', 34, { line: 2.5 });
/**
 * The handle is one path drawn twice, 15 wide in ink and then 6 wide in violet, which leaves a
 * dark edge of 4.5 on either side; both paths must change together. Moving everything down by 44
 * brings the top of the handle from y -44 to 0, so the origin lies where the hand grips it.
 */
const iron = at(
  stack(
    cel('M-62,30Q-56,-18 -8,-24H44V30z', '#E8605A', { inside: line('M-40,18H44', '#FFFFFF', 6) }),
    line('M-30,-22V-36Q-30,-44 -20,-44H34V-24', INK, 15),
    line('M-30,-22V-36Q-30,-44 -20,-44H34V-24', '#5A4A72', 6),
  ),
  0,
  44,
);

/** Each bowl has the colour of its owner. */
const bowl = (colour: string) =>
  stack(
    cel(ellipse(0, -20, 120, 46), '#FFFFFF', { inside: fill(ellipse(0, -14, 96, 32), '#DDE8F4') }),
    cel('M-118,-12Q-100,78 0,80Q100,78 118,-12Q60,30 0,28Q-60,30 -118,-12z', colour),
  );

/**
 * The keys are the names the scene asks for, on the left of the equals sign in 'new=peeled', and
 * picks puts together 'hint201' and its like from the card number, so a renamed card needs its
 * hint renamed too. The boy's bodies begin with the vest and the iron, then follow the order of
 * cards 101, 102 and 103. Yellow is her bowl and violet his: in the last scene he holds a yellow
 * one full of tailed pieces for her, and she holds a violet one full of neat ones for him.
 */
export default pictures('f24401', {
  bg1: scene(place('oneRoom.room', { time: 'evening' })),
  bg2: scene(place('waterside.sea', { time: 'evening', things: 'none' }), put(bulbs(980, 70), 500, 110)),
  boy: halfHidden(
    rival(
      'rider',
      { look: 1 },
      {
        head: ['scared', 'scared', 'shock', 'happy', 'love'],
        body: [
          { outfit: 'vest', armsDo: ['cheeks', { to: [124, 262] }], holds: [undefined, iron] },
          { outfit: 'suit', colour: '#43476B', bears: { chest: at(tag, -18, 4, { scale: 0.9 }) } },
          { outfit: 'tee', colour: '#9B78F0', bears: { chest: prop('mobile-phone', 52) } },
          { outfit: 'shirt', colour: '#FFF6E3', bears: { chest: at(heart, 0, 0) } },
        ],
      },
    ),
    188,
  ),
  girl: rival(
    '夏晴',
    { sex: 'f', hair: 'tail', hairColour: 'chestnut', outfit: 'dress', colour: '#FFCB3D', look: -1 },
    { head: ['happy', 'wink', 'doubt', 'laugh', 'love'] },
  ),
  101: shirt('#43476B', tag),
  102: shirt('#9B78F0', prop('mobile-phone', 44, { y: 10 })),
  103: shirt('#FFF6E3', at(heart, 14, 4)),
  201: prop('shrimp', 110),
  202: stack(prop('shrimp', 100), prop('adhesive-bandage', 60, { x: 30, y: 30 })),
  203: stack(prop('lobster', 100), prop('gloves', 56, { x: 40, y: 34 })),
  hint201: prop('shrimp', 74),
  // Thorns all over.
  hint202: stack(
    line('M-34,-30l-8,-14M-14,-36l-3,-16M8,-36l4,-16M28,-28l10,-13M40,-6l16,-4M-44,6l-16,2', INK, 5),
    prop('shrimp', 74),
  ),
  hint203: prop('lobster', 84),
  /** Two of his three have to go back. */
  rail: stack(
    rod('M-190,0H190', '#A9673F', 10, { line: 5 }),
    at(hung({ outfit: 'suit', colour: '#43476B' }), -92, 0),
    at(hung({ outfit: 'tee', colour: '#9B78F0' }), 96, 0),
    // Who pays for it by the day, and who is still on duty.
    at(
      stack(
        line('M-20,-34L-34,-66', INK, 4),
        cel(roundRect(-50, -32, 100, 60, 6), '#FFFFFF', { line: 5 }),
        at(words('80/天', 32), 0, 0),
      ),
      -60,
      150,
      {
        turn: -8,
      },
    ),
    at(stack(cel(roundRect(-52, -30, 104, 60, 6), '#FFCB3D', { line: 5 }), at(words('公司发', 32), 0, 1)), 100, 110, {
      turn: 5,
    }),
  ),
  /** What tonight is about, for whoever looks at his fridge. */
  tonight: stack(
    at(note(['今晚7点', '她，虾'], { width: 150, height: 124 }), 0, 0, { turn: -4 }),
    prop('red-heart', 40, { x: 56, y: -58 }),
  ),
  roses: prop('bouquet', 120),
  board: stack(
    // A padded cover with a seam; below it the legs cross.
    rod('M-60,100L120,230M120,100L-60,230', '#8A93A8', 14, { line: 5 }),
    cel('M-520,0H220Q330,10 352,52Q330,96 200,112H-520z', '#F7D9C4', {
      inside: stack(
        fill(
          Array.from({ length: 44 }, (_, i) => ellipse(i * 40 - 500 - (i > 21 ? 860 : 0), i > 21 ? 74 : 38, 7)).join(
            '',
          ),
          '#E8907C',
        ),
        line('M-520,96H200Q306,84 334,52', '#D9A78C', 6),
      ),
    }),
  ),
  /** The heart is burnt into it, and smokes. */
  ironing: stack(
    cel('M-46,-66Q0,-50 46,-66L112,-52L186,-6L150,22L96,0L112,62H-112L-96,0L-150,22L-186,-6L-112,-52z', '#FFF6E3', {
      inside: line('M-46,-66Q0,-34 46,-66M0,-46V62', '#D9CDB8', 5),
    }),
    at(heart, 44, 10, { scale: 2.2 }),
    line('M30,-20q-20,-22 0,-44t0,-46M58,-24q20,-24 0,-48t0,-48', '#6B5A78', 10, { opacity: 0.5 }),
  ),
  cloth: cel('M-520,0H520V130H-520z', '#FFFFFF', {
    shade: '#D9D3EC',
    inside: stack(
      line('M-520,40H520', '#E8605A', 10),
      [-170, 170].map((x) => cel(ellipse(x, 14, 92, 12), '#EAF2FA')),
    ),
  }),
  his: bowl('#9B78F0'),
  hers: bowl('#FFCB3D'),
  // What each has secretly peeled for the other crosses over the table.
  under: scene(
    place('waterside.sea', { time: 'evening', things: 'none', size: 'full' }),
    put(bulbs(980, 70), 500, 500),
    ...[290, 710].map((x) => put(stool({ width: 150 }), x, 1210, { scale: 1.15 })),
  ),
  minds: live('rider', {
    outfit: 'shirt',
    colour: '#FFF6E3',
    bears: { chest: heart, leftHand: plaster },
    face: { eyes: 'wide', mouth: 'grin', brow: -8, lift: 8, signs: ['blush'] },
    look: 1,
    pose: 'sit',
    leans: 9,
    armsDo: [{ to: 'chest' }, { to: [180, 290] }],
    holds: [undefined, at(full('#FFCB3D', tailed), 50, -40)],
  }),
  smiles: guest('夏晴', {
    sex: 'f',
    hair: 'tail',
    hairColour: 'chestnut',
    outfit: 'dress',
    colour: '#FFCB3D',
    bears: { rightHand: plaster },
    mood: 'laugh',
    look: -1,
    pose: 'sit',
    leans: -7,
    armsDo: [{ to: [-186, 128] }, 'cheeks'],
    holds: [at(full('#9B78F0', peeled), -34, -38), undefined],
  }),
  heap,
  top: stack(
    [-270, 270].map((x) => cel(roundRect(x - 13, 30, 26, 250, 6), '#A9673F', { line: 6 })),
    cel(
      'M-330,0H330L318,64L286,46L254,66L222,46L190,66L158,46L126,66L94,46L62,66L30,46L-2,66L-34,46L-66,66L-98,46L-130,66L-162,46L-194,66L-226,46L-258,66L-290,46L-318,64z',
      '#FFFFFF',
      {
        shade: '#D9D3EC',
        inside: line('M-340,26H340', '#E8605A', 9),
      },
    ),
    [-236, 236].map((x) => cel(ellipse(x, -4, 66, 13), '#EAF2FA')),
  ),
  feasts: cat('sit', { mood: 'love' }),
  /** Somebody else sits at this table. */
  begs: cat('sit', { mood: 'shy', look: 1 }),
  phone: prop('mobile-phone', 110, { turn: 8 }),
  xia: prop('shrimp', 110),
  new: tailed,
  neat: peeled,
  bitten,
  banner: poster(
    '#FF9E6B',
    'rays',
    [head({ ...LOOKS.rider, mood: 'scared' }), 151, 66, { scale: 0.94 }],
    [
      stack(
        prop('shrimp', 84, { x: -96, y: 10 }),
        prop('shrimp', 84, { x: 96, y: 10, flip: true }),
        prop('shrimp', 88, { x: -42, y: -2 }),
        prop('shrimp', 88, { x: 42, y: -2, flip: true }),
        prop('shrimp', 90, { y: 22 }),
      ),
      151,
      140,
    ],
  ),
});
