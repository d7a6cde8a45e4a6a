/** A dig in the desert after the storm, and three visitors of baked clay in borrowed clothes. */
import {
  anchors,
  at,
  C,
  card,
  cel,
  clipTo,
  clothes,
  creature,
  cushion,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  hand,
  head,
  headwear,
  heap,
  ladder,
  line,
  note,
  ownScene,
  type PersonOptions,
  path,
  person,
  photo,
  pictures,
  place,
  plaque,
  polygon,
  potted,
  prop,
  put,
  rod,
  roundRect,
  rug,
  scene,
  specks,
  stack,
  stool,
  suitcase,
  table,
  words,
} from '../../../../kit/index.ts';
import { CLAY, clay, crack, DAD, DAUGHTER, FRIEND, flaked, MUM } from './familyPictures.ts';
import { cook, digging, laid, noodles, reaching, section, storm } from './sectionPictures.ts';

const dunes = (sky: string, ...things: ReturnType<typeof put>[]) =>
  ownScene(
    sky,
    fill([ellipse(220, 150, 260, 60), ellipse(760, 220, 320, 70), ellipse(420, 300, 360, 50)].join(''), '#FFFFFF', {
      opacity: 0.25,
    }),
    cel('M-20,480Q200,340 460,450Q700,330 1020,460V800H-20z', '#E8B870', { line: 3.5 }),
    cel('M-20,600Q300,500 620,570Q820,520 1020,580V800H-20z', '#F2CB88', { line: 3.5 }),
    things,
  );
/** Through the way out of the tent: nothing but sand, and more of it on the way in. */
const outside = (time: 'evening' | 'night' = 'evening') => {
  const [sky, far, near] = time === 'night' ? ['#4A4878', '#8A6A66', '#A98468'] : ['#FFD98A', '#E0A25E', '#F0C27C'];
  return put(
    stack(
      cel('M500,-330L382,2H618z', sky, {
        inside: stack(fill('M360,-70Q500,-130 640,-60V10H360z', far), fill('M360,-20Q540,-62 640,-34V10H360z', near)),
      }),
      cel('M376,8Q450,-22 520,-12T630,8z', near, { line: 4 }),
    ),
    0,
    500,
  );
};
const tent = (time: 'evening' | 'night' = 'evening') =>
  scene(
    place('hotelRoom.tent', { time, things: 'none' }),
    outside(time),
    put(rug({ width: 560, height: 110, colour: '#D9604C' }), 500, 690),
  );
const three = (look: PersonOptions) =>
  photo(stack([MUM, DAD, FRIEND].map((who, i) => at(head({ ...who, ...look }), (i - 1) * 24, 4, { scale: 0.26 }))));
/** The pit of the dig: its far wall, and the near edge that hides whoever stands in it. */
const pit = stack(
  cel(ellipse(500, 555, 310, 70), '#A8703F'),
  fill(ellipse(500, 570, 280, 50), '#7A4C2C'),
  line('M300,549h70M420,532h60M560,538h92M660,562h50', '#C48A52', 6),
);
const rim = cel('M-20,585Q90,551 190,555A310,70 0 0 0 810,555Q910,551 1020,585V800H-20z', '#F2CB88', { line: 3.5 });
/** Four places that are laid, and a desert that has sat down first. */
const laidTable = stack(
  at(table({ width: 380, height: 120 }), 0, 0),
  [-130, -44, 44, 130].map((x) =>
    stack(
      cel(path`M${x - 36},-140h72q-6,26 -36,26t-36,-26z`, '#E8705A', { line: 4 }),
      cel(path`M${x - 34},-140q34,-44 68,0z`, '#F2CB88', { line: 4 }),
    ),
  ),
);
/** Whoever sat out the storm in the cupboard sees the camp between its doors. */
const inCupboard = stack(
  fill('M0,0H196V780H0zM804,0H1000V780H804z', '#6B4A34'),
  line('M40,0V780M92,0V780M144,0V780M856,0V780M908,0V780M960,0V780', '#5A3C2A', 6),
  cel('M-20,-20H1020V72H-20z', '#8A5F42'),
  cel(roundRect(-20, 640, 1040, 160, 6), '#B5804F', { inside: fill('M-30,664H1030V800H-30z', '#9A683E') }),
  line('M196,60V650M804,60V650', '#3D2436', 9),
  rod('M100,118H900', '#C9CFE0', 7, { line: 4 }),
);
const coats = stack(
  [
    [184, C.teal],
    [238, '#E8A04A'],
  ].map(([x, colour]) =>
    at(clothes({ outfit: 'coat', colour: String(colour) }, 'hanger', 'top'), Number(x), 118, { scale: 0.72 }),
  ),
);
const tag = at(note(['里'], { width: 44, height: 44, turn: 6 }), 0, 0);
const backHand = stack(
  at(hand('open', { size: 0.56, skin: CLAY }), 6, 12, { turn: 180 }),
  line('M-20,-22l10,8l10,-8l10,8l10,-8', '#5E3A24', 5),
);
/** Fresh, and clay below. */
const split = stack(
  line('M2,-46L14,-22L-10,-4L14,16L-4,46', CLAY, 20),
  line('M2,-46L14,-22L-10,-4L14,16L-4,46', '#3D2436', 8),
);
const straw = stack(
  line('M-30,-10L-50,-30M-30,0L-56,-4M-26,10L-48,24M30,-10L48,-26M30,4L54,8', '#D9A34A', 7),
  cel(roundRect(-32, -20, 64, 40, 14), '#E8D08A', {
    inside: line('M-20,-20L-8,20M0,-20L12,20M18,-20L28,16', '#A8823A', 5),
  }),
);
/** His back is turned to her, and so is his face. */
const turned = (who: PersonOptions) =>
  stack(
    person({ ...who, ...clay, back: true, wears: [['backpack', C.red]], bears: { rightHand: straw } }),
    at(head({ ...who, ...clay, mood: 'smug' }), 0, -anchors(who).face[1]),
  );

/** Who is baked does not hop while he speaks, and what sits on him stays on him. */
const stiff = ({ parts, figure }: ReturnType<typeof creature>) => ({
  parts,
  figure: { ...figure, moves: { ...figure.moves, ...(figure.moves.idle && { talk: figure.moves.idle }) } },
});

/** Sand that is ahead of its storm. */
const gusts = stack(
  line('M400,168h76M430,206h110M372,250h90M450,296h120M600,140h130M640,210h150', '#FFE9B8', 8),
  at(specks(34, 460, 220, { colour: '#D99A3A' }), 380, 110),
);

/** What runs below the news. */
const strap = (text = '考古新闻 · 今日出土') =>
  put(plaque(text, 36, { width: 720, height: 68, colour: '#D9404C' }), 500, 676);
/** Under his hat he is a jar. */
const jar = (look: PersonOptions, holds?: Drawing) => {
  const cut = -(anchors(look).eyes[1] + 34);
  return stack(
    clipTo(
      person({ ...look, wears: ['moustache'], hair: 'none', bears: { face: flaked } }),
      path`M-300,60V${cut}H84V-700H400V60z`,
    ),
    cel(ellipse(0, cut, 66, 17), '#5E4430'),
    ...(holds ? [at(holds, 0, cut)] : []),
  );
};
/** He lifts his hat. */
const greets = (() => {
  const look: PersonOptions = { ...DAD, ...clay, mood: 'happy', look: -1, armsDo: [undefined, { to: [106, 318] }] };
  const cut = -(anchors(look).eyes[1] + 34);
  return stack(
    jar(look),
    at(
      stack(
        cel(path`M-64,${cut - 20}V${cut + 8}Q0,${cut + 34} 64,${cut + 8}V${cut - 20}z`, CLAY),
        cel(ellipse(0, cut + 8, 64, 15), '#8A6A4C'),
        headwear(['sunhat', '#E8C48A'], look),
      ),
      -66,
      -50,
      { turn: 20 },
    ),
  );
})();
/** What a family needs for supper stands ready in him. */
const cutlery = stack(
  [-34, -20, 22, 36].map((x) => rod(path`M${x * 0.6},4L${x * 1.3},-104`, '#D9404C', 9, { line: 4 })),
  rod('M2,4V-86', '#C9CFE0', 9, { line: 4 }),
  cel(ellipse(2, -104, 19, 26), '#DDE6F5', { line: 4 }),
);
/** A piece of them: clay, with some paint left on it. */
const shard = (x: number, y: number, size: number, turn = 0) =>
  at(
    cel('M-24,4L-10,-18L22,-12L16,2L26,14L-6,18z', CLAY, {
      line: 4,
      inside: fill('M-24,4L-10,-18L22,-12L14,-4L-8,-2z', '#6FA8C9'),
    }),
    x,
    y,
    { scale: size, turn },
  );
/** Dust of two thousand years, sole by sole. */
const sole = (x: number, y: number, size: number, turn: number) =>
  at(fill(ellipse(0, -8, 13, 18) + ellipse(0, 22, 10, 9), '#F3DFC0', { opacity: 0.9 }), x, y, { scale: size, turn });
const trail = stack(
  at(plaque('考古营地', 34, { colour: '#8A5F42' }), 262, 214, { turn: -4 }),
  at(prop('amphora', 130), 790, 560),
  at(prop('shovel', 150), 716, 540),
  cel('M618,616Q640,574 682,568Q724,576 748,616z', '#F2CB88', { line: 4 }),
  [
    [470, 530, 0.45],
    [500, 556, 0.55],
    [458, 586, 0.7],
    [500, 622, 0.85],
    [446, 664, 1],
    [500, 708, 1.15],
  ].map(([x = 0, y = 0, size = 1], i) => sole(x, y, size, i % 2 ? 8 : -8)),
  shard(532, 580, 0.4, 20),
  shard(428, 616, 0.5, -30),
  shard(474, 652, 0.5, 60),
  shard(414, 706, 0.8, 10),
  shard(458, 736, 0.7, -20),
  shard(236, 712, 0.7, 40),
  shard(698, 704, 0.95, 15),
  shard(736, 676, 0.55, -40),
  shard(664, 742, 0.6, 80),
);
/** Whoever lent a hand here has left some of it. */
const PRINT = 'M0,14V22M-17,2L-24,-20M-6,-2L-8,-30M7,-2L9,-29M18,4L26,-16M-16,20L-34,8';
const print = stack(
  line(PRINT, '#5E3A24', 17),
  fill(ellipse(0, 14, 26, 24), '#5E3A24'),
  line(PRINT, CLAY, 10),
  fill(ellipse(0, 14, 22, 20), CLAY),
);
/** The same hand in wet mud, but it is somebody's: every finger has its rings. */
const ownPrint = stack(
  line(PRINT, '#5E3A24', 19),
  fill(ellipse(0, 14, 28, 26), '#5E3A24'),
  line(PRINT, '#B8763F', 13),
  fill(ellipse(0, 14, 24, 22), '#B8763F'),
  line(ellipse(0, 14, 16, 14) + ellipse(0, 14, 8, 6), '#F7D9A8', 2.5),
  [
    [-24, -20],
    [-8, -30],
    [9, -29],
    [26, -16],
    [-34, 8],
  ].map(([x = 0, y = 0]) => line(ellipse(x, y, 4.2, 4.2), '#F7D9A8', 2)),
);
/** No season has ever made it wither. */
const clayLeaf = cel('M0,0Q-50,-4 -62,-52Q-6,-50 0,0z', CLAY, {
  line: 4,
  inside: line('M-4,-4L-22,-16L-20,-26L-38,-30L-46,-44', '#6B5440', 5),
});
const crumbs = stack(shard(-44, 74, 0.8, 10), shard(4, 82, 0.6, 50), shard(48, 72, 0.9, -24));
const begs = (look: -1 | 0 | 1): PersonOptions => ({
  look,
  tilt: 8,
  armsDo: ['hips', { to: [104, 316] }],
  shadow: false,
});
const giant = (who: PersonOptions, mood: 'smug' | 'happy') =>
  put(stack(head({ ...who, ...clay, mood }), at(crack(50), 34, -10), at(crack(34), -44, 20)), 500, 420, { scale: 2.9 });

const talkie = stack(
  cel(roundRect(-30, -50, 60, 110, 12), '#5FAE5A'),
  line('M-16,-50V-96', '#3D2436', 11),
  cel(roundRect(-18, -32, 36, 26, 4), '#CDEBFA', { line: 3 }),
  line('M-14,12H14M-14,26H14M-14,40H14', '#2F6B3A', 5),
);

export default pictures('f21569', {
  bgscene0: ownScene(section(['#8FD0EC', '#FFE3A0'], stack(at(storm, -844, -300, { scale: 1.8 }), gusts)), laid),
  cook,
  diggers: digging,
  dusk: fill('M0,0H1000V780H0z', '#5A2E5E', { opacity: 0.38 }),
  caller: reaching,
  bgscene1: dunes('#F2D08A', put(prop('tent', 210), 330, 380), put(storm, -120, 60), put(pit, 0, 0)),
  rim,
  ladder: at(ladder({ height: 240, lean: 24 }), 0, 0),
  bgscene2: scene(
    place('hotelRoom.tent', { time: 'evening', things: 'none' }),
    outside(),
    put(heap({ width: 460 }), 640, 640),
    put(laidTable, 500, 600),
    put(heap({ width: 260 }), 300, 640),
  ),
  inCupboard,
  bgscene3: tent(),
  supper: laidTable,
  bgscene3b: tent('night'),
  bgnews1: dunes(
    '#D9A860',
    put(prop('tornado', 420), 500, 330),
    put(prop('tent', 120, { turn: 40 }), 690, 250),
    put(prop('luggage', 80, { turn: -30 }), 330, 210),
    strap(),
  ),
  /** Four in a row: the last one is new. */
  bgnews2: dunes(
    '#F2B878',
    ...[DAD, MUM, FRIEND].map((who, i) =>
      put(person({ ...who, ...clay, mood: 'calm' }), 250 + i * 150, 640, { scale: 0.8 }),
    ),
    put(person({ sex: 'f', hair: 'tail', outfit: 'hoodie', ...clay, mood: 'shock', pose: 'phone' }), 720, 640, {
      scale: 0.8,
    }),
    strap(),
  ),
  bggoast1: dunes('#8A5A6B', giant({ ...FRIEND, wears: [] }, 'smug')),
  bggoast2: dunes('#8A5A6B', giant(MUM, 'happy')),
  /** Where they came in, what they lost on the way, and what is dug for here. */
  trail,
  greets: creature('爸', greets),
  /** Nobody eats alone, neither above nor below. */
  bgnews3: ownScene(
    gradient(['#F58F6B', '#FFD98A']),
    fill(ellipse(530, 330, 270), '#FFE7A8'),
    cel('M-20,560Q240,520 500,540T1020,550V900H-20z', '#F2CB88', { line: 4 }),
    at(pit, 0, 130),
  ),
  edge: at(rim, 0, 130),
  full: noodles,
  stuck1: guest('真爸', { ...DAD, mood: 'happy', ...begs(1) }),
  stuck2: guest('真妈', { ...MUM, mood: 'love', ...begs(0) }),
  stuck3: guest('真男友', { ...FRIEND, mood: 'laugh', ...begs(-1) }),
  girl: guest('女儿', {
    ...DAUGHTER,
    mood: 'laugh',
    look: 1,
    pose: 'eat',
    shadow: false,
  }),
  serves: guest('陶俑', {
    ...MUM,
    ...clay,
    mood: 'happy',
    look: -1,
    shadow: false,
    armsDo: [{ to: [-92, 206] }, undefined],
    holds: [at(noodles, 0, -6), undefined],
  }),
  keeps: creature('陶俑爸', jar({ ...DAD, ...clay, mood: 'happy', look: -1, shadow: false, pose: 'hold' }, cutlery)),
  mum: guest('妈', { ...MUM, mood: 'happy', pose: 'wave' }),
  dad: guest('爸', { ...DAD, mood: 'calm', pose: 'hold' }),
  friend: guest('男友', { ...FRIEND, mood: 'happy', pose: 'point', look: -1 }),
  clayMum: guest('妈', { ...MUM, ...clay, mood: 'calm', bears: { face: flaked, chest: at(tag, 0, 14) } }),
  clayDad: guest('爸', {
    ...DAD,
    ...clay,
    mood: 'calm',
    bears: { face: flaked, leftHand: backHand },
  }),
  /** He sits on the cushion, and the cushion on a stool. */
  seat: stack(
    stool({ width: 130, colour: '#B5804F' }),
    cel(roundRect(-70, -128, 140, 30, 14), '#F2F2F2', { inside: fill(ellipse(-34, -112, 26, 10), CLAY) }),
  ),
  sitting: guest('爸', {
    ...DAD,
    ...clay,
    mood: 'happy',
    pose: 'sit',
    armsDo: [{ to: [-110, 150] }, 'hips'],
    look: -1,
    bears: { face: flaked, leftHand: backHand, rightKnee: split },
  }),
  /** Its fingers point up his own sleeve. */
  reversed: stack(
    at(hand('open', { size: 0.98, skin: CLAY }), -30, 0),
    // Where an arm should be, it ends.
    cel(ellipse(-58, 0, 8, 15), '#5E3A24', { line: 4 }),
  ),
  /** Whatever scratched him has found no blood. */
  frays: stack(
    [-20, -7, 7, 20].map((x, i) => rod(path`M${x * 0.5},0L${x},${i % 2 ? 34 : 26}`, '#F2C14E', 6, { line: 3 })),
  ),
  /** He has taken it, and it has taken his hand. */
  served: stack(prop('steaming-bowl', 104, { y: -60 }), at(backHand, -10, 76, { turn: 20 })),
  clayBoy: stiff(creature('男友', turned(FRIEND))),
  goodPicture: stack(line('M0,-70V-160', '#3D2436', 5), at(three({}), 0, 0, { scale: 1.5 }), crumbs),
  cabinet: stack(
    cel(roundRect(-130, -290, 260, 580, 6), '#8A5F42', {
      inside: line(roundRect(-96, -250, 192, 490, 10), '#6B4A34', 8),
    }),
    cel(ellipse(-104, 10, 11), C.yellow, { line: 4 }),
  ),
  coats,
  oldPot: prop('pot-of-food', 84),
  ownPrint: at(ownPrint, 0, 0, { scale: 1.7 }),
  camel: prop('camel', 130),
  /** Somebody has lent her a bow. */
  pet: stack(prop('camel', 160), prop('ribbon', 54, { x: -50, y: -72 })),
  water: prop('glass-of-water', 76),
  /** What has been bitten off sticks out of his sleeve. */
  straw: stack(
    [
      [-34, 52],
      [-16, 66],
      [4, 58],
      [24, 66],
      [42, 48],
    ].map(([x, y]) =>
      rod(path`M0,0Q${(x ?? 0) * 0.4},${(y ?? 0) * 0.6} ${x ?? 0},${y ?? 0}`, '#F2C14E', 7, { line: 3.5 }),
    ),
    cel(roundRect(-22, -12, 44, 22, 8), '#C98A3E', { line: 4 }),
  ),
  /** The paint runs, and there is clay below. */
  washed: cel(
    'M-26,-18L12,-24L30,4Q34,22 28,24T18,14Q12,12 10,24Q8,36 2,36T-6,20Q-12,14 -16,20Q-24,24 -26,12z',
    '#B98A5E',
    {
      line: 3.5,
      inside: line('M-12,-18L-4,-6L-14,4M14,-16L20,-4', '#7A5436', 3),
    },
  ),
  radio: stack(prop('radio', 130), line('M70,-60q20,14 14,40M92,-76q34,24 24,72', '#FFFFFF', 7)),
  3: stack(at(suitcase(), 0, 0, { scale: 0.62 }), at(print, 2, -50, { turn: -10, scale: 0.85 })),
  4: stack(
    line('M0,-70V-160', '#3D2436', 5),
    at(three({ ...clay, mood: 'calm', face: { eyes: 'half' } }), 0, 0, { scale: 1.5 }),
    crumbs,
  ),
  7: prop('glasses', 84),
  8: stack(potted(prop('cherry-blossom', 90)), at(clayLeaf, 30, -56, { turn: 74, scale: 1.1 })),
  11: talkie,
  bowl: prop('steaming-bowl', 104),
  /** Somebody at the other end is hungry. */
  crackle: stack(
    cel(
      'M-84,-36H84Q100,-36 100,-20V14Q100,30 84,30H10L-18,58L-16,30H-84Q-100,30 -100,14V-20Q-100,-36 -84,-36z',
      '#FFFFFF',
      {
        line: 5,
      },
    ),
    at(words('滋…面呢？', 36, { colour: '#3D2436' }), 0, -3),
  ),
  talkie: stack(
    at(talkie, -70, 10, { turn: -8 }),
    cel('M-20,-58H112Q128,-58 128,-42V0Q128,16 112,16H0L-34,34L-22,0V-42Q-22,-58 -20,-58z', '#FFFFFF', { line: 5 }),
    at(words('面呢？', 40, { colour: '#3D2436' }), 54, -21),
  ),
  14: tag,
  13: stack(cushion(110, '#F2F2F2', 8), fill([ellipse(-10, 0, 30, 24), ellipse(20, 12, 20, 14)].join(''), CLAY)),
  10: backHand,
  6: crack(56),
  2: stack(cel(roundRect(-78, -16, 156, 40, 8), '#B98A62'), line('M-56,4h30M10,6h44', '#8A5F3E', 5)),
  1: prop('glasses', 80),
  5: stack(
    cel('M-24,-14L10,-20L26,6L4,20L-22,12z', '#F7EBDD', { line: 3.5 }),
    cel('M30,16L44,14L46,28L34,30z', '#F7EBDD', { line: 3 }),
  ),
  9: stack(
    rod('M-40,10A44,34 0 1 1 40,10', '#FFCB3D', 9, { line: 4 }),
    cel(polygon([24, 2], [58, 0], [38, 32]), '#FFCB3D', { line: 3.5 }),
  ),
  12: straw,
  banner: card.whole(
    '#E8B870',
    stack(
      head({ ...MUM, ...clay, bears: {}, mood: 'happy' }),
      at(crack(46), 34, -6),
      cel('M-64,26L-34,18L-26,46L-52,56z', '#8A6A4C', { line: 3.5 }),
    ),
    { scale: 1.25, x: 140, y: 104 },
    [cel('M-20,-12L12,-18L24,8L0,20z', CLAY), 262, 150],
  ),
});
