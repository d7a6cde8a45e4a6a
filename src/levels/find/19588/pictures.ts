/** The ground under the great pine, cut open like a cake: everything is down there but the squirrel's food. */
import {
  at,
  C,
  cel,
  creature,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  INK,
  line,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  poster,
  prop,
  rays,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';
import { squirrel } from './squirrelPictures.ts';

/**
 * Shared by the upper layer of ground in the scene and by the banner, so that both show the same
 * soil. In the mound it only stands in for a missing list entry, which i % 3 never produces with
 * three colours.
 */
const EARTH = '#7C5560';
/**
 * One bark for the trunk and its branch, for the small tree in the nutshell and for the grown tree
 * at the end, so that they read as the same tree.
 */
const BARK = '#A8714A';
/**
 * Its origin is near the middle, with the tip at y -34 and the base at y 42. It is used three
 * times: on its twig as cone, as the fallen one in the last scene, and enlarged by 1.35 in mound
 * 7. A change of outline has to suit all three; the twig ends at y -28, six units below the tip,
 * so that no gap shows.
 */
const bareCone = cel('M0,-34C28,-26 34,10 0,42C-34,10 -28,-26 0,-34z', '#B9713F', {
  inside: line('M-32,-16L0,4L32,-16M-32,4L0,24L32,4M-32,-36L0,-16L32,-36', '#7A4632', 5),
});

/** On its twig. */
const cone = stack(rod('M0,-70V-28', '#7A4E2E', 8, { line: 4 }), bareCone);

/** A root that gets thinner, as it is drawn from the trunk. */
const root = (d: string, width: number) => line(d, '#8E6258', width + 4);
/**
 * Each root starts inside the trunk's outline, and bg draws the trunk later, so the blunt ends are
 * covered. The upper two pairs are mirrored about x 500 at their ends: 560 to 960 on the right
 * answers 440 to 40 on the left. The widths fall with depth, 20, 16 and 12, and root adds 4 to
 * each, so the thickest is drawn 24 wide.
 */
const roots = stack(
  root('M560,318C640,350 700,330 760,372S880,380 960,440', 20),
  root('M440,318C360,350 300,340 250,366S120,380 40,440', 20),
  root('M530,400C600,470 720,450 760,500S900,560 980,560', 16),
  root('M470,400C400,480 300,450 250,470S120,540 20,560', 16),
  root('M520,520C580,600 660,600 700,590', 12),
  root('M480,520C440,590 420,580 396,610', 12),
);
/**
 * Drawn in the coordinates of the whole scene, from above the top edge down to y 720. It is widest
 * at the surface, 392 to 608 at y 296, and tapers to 32 units at the foot. The white patches lie
 * on the two flares there. The dark hole around (500, 152) is where the scene puts find 11, at
 * (500, 148), so the two have to move together.
 */
const trunk = stack(
  cel(
    'M424,-20C436,120 440,220 392,296C440,340 440,420 462,500C476,560 446,610 484,720H516C500,610 548,570 546,500C550,420 560,340 608,296C560,220 564,120 576,-20z',
    BARK,
    {
      inside: line(
        'M452,20q10,90 -6,190M548,30q-10,90 6,180M500,230q-10,80 0,150M470,330q20,70 20,150M540,340q-20,60 -14,140M504,520q-14,50 -10,100',
        '#7A4E2E',
        7,
      ),
    },
  ),
  fill('M380,302Q410,268 440,304zM620,302Q590,268 560,304z', '#FFFFFF'),
  cel(ellipse(500, 152, 40, 50), '#5A3A34'),
  rod('M574,134C660,112 760,140 960,100', BARK, 20),
);
/**
 * The lower edge is built from right to left, one tooth for every 50 units. For i = 0 it goes to
 * the tip (975, 58) and back up to the notch (950, 26); for i = 1 to (925, 74) and (900, 34). Tips
 * alternate between two depths and every third notch is higher, so the fringe looks uneven but is
 * the same at each drawing. Twenty-one teeth end at x -50, beyond the left edge, so no gap is left
 * there.
 */
const needles = cel(
  path`M-20,-30H1020V30${Array.from({ length: 21 }, (_, i) => path`L${1000 - i * 50 - 25},${i % 2 ? 74 : 58}L${1000 - (i + 1) * 50},${i % 3 ? 34 : 26}`).join('')}V-30z`,
  '#4F9F58',
  { inside: line([60, 190, 330, 640, 770, 900].map((x) => path`M${x},0l-16,40M${x},0l18,38`).join(''), '#3A7F46', 6) },
);
/**
 * Six pale firs, each 92 wide and 170 high, with their tops at y 130, 156 and 182 in turn. The
 * feet therefore lie at 300 or lower, under the ground that bg paints from y 290 afterwards. The
 * space between x 250 and 700 is left free for the trunk.
 */
const far = [30, 130, 250, 700, 800, 910].map((x, i) => fill(path`M${x},${130 + (i % 3) * 26}l46,170h-92z`, '#B5DCD8'));
/**
 * Each row is x, y and radius. bg flattens the stone to 0.7 of its radius in height, so the first
 * is 24 by 16.8 from its centre. The values of y stay between 460 and 740, well below the surface.
 */
const stones = [
  [170, 460, 24],
  [420, 480, 18],
  [570, 640, 16],
  [860, 470, 22],
  [90, 620, 26],
  [420, 720, 20],
  [590, 736, 24],
  [900, 720, 28],
  [730, 560, 14],
  [280, 740, 18],
];
/**
 * Painted from back to front, and the order matters. The sky reaches y 320 and the earth starts at
 * 290, so no seam shows between them. Two darker layers follow for the depth, then stones and
 * roots. The snow comes after the earth to hide its straight upper edge, and before the trunk,
 * which stands in front of it. The needles go last, over the top of the trunk and its branch.
 */
const bg = ownScene(
  fill('M0,0H1000V320H0z', gradient(['#8FD3EE', '#FFF0CF'])),
  far,
  fill('M0,290H1000V780H0z', EARTH),
  fill('M0,470Q250,430 500,474T1000,460V780H0z', '#694758'),
  fill('M0,630Q250,600 500,640T1000,620V780H0z', '#573B50'),
  stones.map(([x = 0, y = 0, r = 0]) => fill(ellipse(x, y, r, r * 0.7), '#9A7884', { opacity: 0.5 })),
  roots,
  cel(
    'M-20,290Q100,272 240,288T420,284Q500,300 580,284T780,288T1020,282V318Q960,342 900,320T760,326T600,318Q500,330 400,318T220,328T60,318T-20,326z',
    '#FFFFFF',
    {
      shade: '#CFE3F2',
    },
  ),
  trunk,
  needles,
);

/** Who lives down there, in his own doorway. */
const mole = stack(
  cel('M-62,40V-20Q-62,-84 0,-84Q62,-84 62,-20V40z', '#3F2B3A'),
  cel('M-42,40C-50,-30 -30,-58 0,-58C30,-58 50,-30 42,40z', '#7A6A8C'),
  cel(ellipse(-15, -22, 13), '#EAF7FF', { line: 4 }),
  cel(ellipse(15, -22, 13), '#EAF7FF', { line: 4 }),
  fill(ellipse(-13, -22, 4) + ellipse(13, -22, 4), INK),
  cel(ellipse(0, -4, 11, 8), '#FF9AB8', { line: 4 }),
  line('M-8,12q8,7 16,0', INK, 4),
  cel('M-44,20q-18,-2 -16,16h30q2,-16 -14,-16zM44,20q18,-2 16,16h-30q-2,-16 14,-16z', '#FFC2B0', { line: 4 }),
  cel(roundRect(-70, 36, 140, 16, 6), '#E0AA6C'),
);
/**
 * Shared by ranger, reader and hit, which add only mood, pose and what is held. The first two
 * stand at the same spot and scale in the scene and are swapped when find 5 is made, so any
 * difference in here would look like another person stepping in.
 */
const WARDEN: PersonOptions = {
  hair: 'crew',
  skin: 'tan',
  outfit: 'worker',
  colour: '#5FA85A',
  wears: ['moustache', ['cap', '#3F7F45']],
  shadow: false,
};
/** The tree, and the cross below it. */
const map = stack(
  cel('M-62,-40L-22,-34L20,-42L62,-34V40L20,34L-22,42L-62,34z', '#FFF1C4', {
    inside: stack(
      line('M-58,2H58', '#8A5A3C', 4),
      line('M-16,0V-14', '#8A5A3C', 10),
      fill('M-16,-40l26,28h-52z', '#4F9F58'),
      line('M20,10l22,22M42,10l-22,22', C.red, 9),
    ),
  }),
);
/**
 * Turned about its own centre: the cross, near (31, 21) on the map, comes to lie near (-31, -21),
 * and the tree hangs upside down. The ranger hugs this one, and it is also the picture of find 5;
 * the reader holds the map the right way up.
 */
const mapTurned = at(map, 0, 0, { turn: 180 });
/** The nut has burst like an egg, and the tree stands in it. */
const shell = stack(
  cel(ellipse(0, -12, 146, 38), '#5A2E1E'),
  fill('M-51,-204C-50,-110 -60,-50 -92,30H92C60,-50 50,-110 51,-204z', BARK),
  line('M-53,-198C-50,-110 -60,-50 -92,30M53,-198C50,-110 60,-50 92,30', INK, 5),
  line('M-20,-180Q-8,-90 -34,10M20,-170Q10,-100 34,10', '#7A4E2E', 7),
  cel(
    'M-156,-24L-118,8L-84,-30L-44,14L0,-26L42,14L84,-30L120,8L156,-24C180,80 100,150 0,152C-100,150 -180,80 -156,-24z',
    '#C9783F',
    {
      inside: stack(
        line('M-128,30C-124,80 -84,116 -40,126', '#F0AE74', 15),
        line('M-20,40l-14,36M40,44l10,40M90,22l-6,34', '#8A4A2A', 7),
      ),
    },
  ),
);
/** One tier of branches, jagged below. */
const tier = (y: number, half: number, height: number) =>
  cel(
    path`M500,${y - height}L${500 - half},${y}${Array.from({ length: 11 }, (_, i) => path`L${500 - half + ((i + 1) * half) / 6},${y + (i % 2 ? -6 : 40)}`).join('')}L${500 + half},${y}z`,
    '#4F9F58',
    { shade: '#3A7F46', line: 7 },
  );
/** What came of it: one nut, one tree. */
const grown = ownScreen(
  fill('M0,0H1000V1750H0z', gradient(['#6FC7EE', '#FFF3CF'])),
  at(rays(330), 500, 760, { scale: 2 }),
  fill('M0,1130Q250,1080 500,1120T1000,1110V1750H0z', '#A9D86A'),
  fill('M0,1250Q300,1210 1000,1250V1750H0z', '#8FC556'),
  cel('M438,820H562L566,1180H434z', BARK),
  tier(850, 470, 420),
  tier(640, 350, 330),
  tier(470, 230, 300),
);

/** A nut that nobody ate in time. */
const sprout = stack(
  rod('M0,44V-20', '#7A4E2E', 9, { line: 4 }),
  cel('M0,-62L24,-30H12L32,2H-32L-12,-30H-24z', '#4F9F58', { line: 4 }),
  cel('M-30,20L-16,32L0,18L16,32L30,20Q34,60 0,62Q-34,60 -30,20z', '#C9783F', { line: 4 }),
);

/**
 * The dark hollow goes first, and its rim stays visible around the face. The helmet covers the
 * straight upper edge of the face, and the lamp comes last, on the front of the helmet. This is
 * find 10, shown at 0.9 of its size; the hole with the bone cannot be dug before it is found.
 */
const miner = stack(
  cel(ellipse(0, 12, 84, 54), '#3F2B3A'),
  cel('M-52,0V22Q-48,60 0,60T52,22V0z', '#F2B98C', { line: 4 }),
  fill(ellipse(-18, 22, 6, 8) + ellipse(18, 22, 6, 8), INK),
  fill(ellipse(-34, 36, 9, 6) + ellipse(34, 36, 9, 6), '#8A6A58', { opacity: 0.7 }),
  line('M-12,38Q0,50 12,38', INK, 5),
  cel('M-52,4C-52,-48 52,-48 52,4z', C.yellow, { inside: line('M0,-44V4', '#D99A20', 7) }),
  cel(roundRect(-62, -4, 124, 15, 7), C.yellow),
  cel(roundRect(-17, -34, 34, 30, 8), '#7A8FB5', { line: 4 }),
  cel(ellipse(0, -19, 10), '#FFFDE4', { line: 3.5 }),
);

/**
 * Used both as find 1 and, tilted by 10 degrees, in mound 1. There it is raised by 44, which
 * leaves the label near y -64, clear of the earth that reaches up to about -46, while the lower
 * part of the plate is buried.
 */
const bell = stack(
  cel(roundRect(-32, -42, 64, 84, 12), '#FFFFFF'),
  cel(ellipse(0, 12, 16), C.red, { line: 4 }),
  at(words('鼹鼠', 22), 0, -20),
);
/** Gold, with a crown to wind it and the chain of a waistcoat. */
const watch = stack(
  rod('M0,-62C-30,-96 -66,-70 -54,-40S-80,0 -70,24', C.yellow, 6, { line: 3 }),
  cel(ellipse(0, -58, 13, 12), C.yellow, { line: 4, inside: fill(ellipse(0, -58, 5), '#5F3D36') }),
  cel(roundRect(-8, -52, 16, 14, 3), '#E0A23C', { line: 3.5 }),
  cel(ellipse(0, 0, 44), C.yellow),
  cel(ellipse(0, 0, 32), '#FFFDF2', { line: 3.5 }),
  line('M0,-27v6M0,27v-6M-27,0h6M27,0h-6', INK, 4),
  line('M0,0V-17M0,0H13', INK, 5),
);
/** Freshly turned earth: crumbs on a heap. */
const mound = stack(
  fill(
    'M-84,30L-66,2L-58,-18L-40,-22L-28,-40L-8,-34L6,-46L24,-34L40,-34L50,-14L66,-8L70,10L88,30L60,42L20,38L-10,46L-50,40z',
    '#5F3D36',
  ),
  [
    [-52, 18, 24],
    [52, 16, 25],
    [-24, -12, 24],
    [26, -14, 25],
    [0, 16, 30],
    [-76, 34, 11],
    [80, 34, 10],
    [-30, 34, 16],
    [34, 36, 15],
    [2, -34, 12],
  ].map(([x = 0, y = 0, r = 0], i) =>
    cel(
      path`M${x - r},${y + 4}L${x - r * 0.6},${y - r * 0.7}L${x + r * 0.2},${y - r * 0.9}L${x + r},${y - r * 0.2}L${x + r * 0.7},${y + r * 0.7}L${x - r * 0.4},${y + r * 0.8}z`,
      ['#B07F5B', '#A3714F', '#BD8C66'][i % 3] ?? EARTH,
      { line: 3, ink: '#5F3D36' },
    ),
  ),
);
/** What looks out of the loose earth might well be a nut, were it not for something: it ticks, snores, or shines. */
const buried: Readonly<Record<number, Drawing>> = {
  1: at(bell, 10, -44, { turn: 10 }),
  2: stack(at(watch, -4, -8, { turn: 10 }), at(words('滴答', 32, { colour: '#FFE9A8' }), 66, -66, { turn: 12 })),
  4: prop('bone', 128, { x: 4, y: -16, turn: 130 }),
  6: prop('ice-skate', 100, { y: -26, turn: 150 }),
  7: stack(at(bareCone, -8, -44, { turn: 14, scale: 1.35 }), prop('zzz', 56, { x: 62, y: -66, line: 3 })),
  12: prop('treasure-chest', 110, { x: 6, y: -26, turn: -14 }),
};

/**
 * The keys are the names by which the scene asks for its pictures, and the numbered ones belong to
 * the finds. A mound is made for each entry of buried, with the thing first and the earth over it,
 * so only the upper part looks out. The keys of buried must match those of HOLES, because the
 * scene places one mound for each hole: 1, 2, 4, 6, 7 and 12. The shells turn by 40 degrees from
 * one to the next, from -60 to 100, and the last two lie higher, on top of the other three.
 */
export default pictures('f19588', {
  bg,
  squirrel: creature(
    '松鼠',
    stack(
      squirrel('lost'),
      cel(
        'M-104,12C-96,-30 -62,-22 -50,-40C-34,-30 -18,-40 -4,-30C16,-44 34,-28 52,-38C66,-22 96,-28 108,12z',
        '#FFFFFF',
        {
          shade: '#CFE3F2',
        },
      ),
    ),
  ),
  hatful: cel('M-44,12C-50,-16 -18,-30 0,-26C20,-34 48,-16 44,12Q20,4 0,12Q-20,4 -44,12z', '#FFFFFF', {
    shade: '#CFE3F2',
  }),
  ranger: guest('护林员', { ...WARDEN, mood: 'happy', look: 1, pose: 'hug', hugs: mapTurned }),
  reader: guest('护林员', { ...WARDEN, mood: 'shock', look: 1, pose: 'hug', hugs: map }),
  cross: line('M-30,-20L30,20M30,-20L-30,20', C.red, 15),
  sprout,
  mole: creature('鼹鼠', mole),
  grown,
  shell,
  tag: note(['我的粮'], { width: 116, height: 56, turn: -5 }),
  found: creature('松鼠', squirrel('joy')),
  hit: guest('护林员', { ...WARDEN, mood: 'dizzy', look: 1, armsDo: [undefined, 'up'] }),
  cone,
  fallen: bareCone,
  banner: poster(
    '#8FD3EE',
    'plain',
    [fill('M0,96H302V180H0z', EARTH), 0, 0],
    [squirrel('lost'), 146, 190, { scale: 0.8 }],
    [cel('M-10,118Q70,96 96,136Q150,164 206,136Q232,96 312,118V190H-10z', EARTH), 0, 0],
    [prop('ice-skate', 76, { turn: -10 }), 42, 88],
    [prop('bone', 84, { turn: 20 }), 66, 146],
    [prop('treasure-chest', 82), 258, 88],
    [at(watch, 0, 0, { scale: 0.7 }), 232, 146],
  ),
  shovel: prop('shovel', 120, { turn: -25 }),
  ...Object.fromEntries(Object.entries(buried).map(([id, what]) => [`mound${id}`, stack(what, mound)])),
  shells: stack(
    [-34, -6, 24, -20, 12].map((x, i) =>
      at(
        cel('M-18,8Q-14,-18 0,-20Q14,-18 18,8Q0,0 -18,8z', i % 2 ? '#E0A56C' : '#C98A4E', { line: 4 }),
        x,
        i > 2 ? -16 : 8,
        {
          turn: i * 40 - 60,
        },
      ),
    ),
  ),
  sweets: stack(
    cel('M-44,-28L-36,-34L36,-34L44,-28V30L36,36H-36L-44,30z', '#E8555E', {
      inside: fill('M-50,-8H50V40H-50z', '#FFF1D0'),
    }),
    at(words('松子糖', 26), 0, 14),
    prop('candy', 34, { x: 0, y: -20, line: 3 }),
  ),
  1: bell,
  2: watch,
  3: note(['欠五颗'], { width: 92, height: 52, turn: -6 }),
  4: prop('bone', 150, { turn: 10 }),
  5: mapTurned,
  6: prop('ice-skate', 100, { turn: 24 }),
  7: prop('hedgehog', 104),
  8: prop('kite', 104, { flip: true }),
  9: stack(prop('seedling', 56, { y: -50, line: 3.5 }), prop('potato', 74)),
  10: at(miner, 0, 0, { scale: 0.9 }),
  11: prop('envelope', 70, { turn: -10 }),
  12: prop('treasure-chest', 118),
});
