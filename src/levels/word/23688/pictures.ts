/** A pavilion in the middle of a lake at six, seen out of the birdcage: one echo, two artists. */

import {
  at,
  cel,
  creature,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  INK,
  line,
  note,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  plaque,
  poster,
  prop,
  rival,
  rod,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

/**
 * The base look for the old man, shared by his figure at play, the closing figure zhu and the
 * first head icon. Each use spreads it first and adds pose, mood or look after it, so later keys
 * win and the shared part stays the same. Change his vest or beard here and he still matches
 * himself on all of them.
 */
const OLD: PersonOptions = { age: 'old', hair: 'receding', outfit: 'vest', colour: '#7FB069', wears: ['beard'] };
/**
 * The girl's base look, spread into girl and di and handed whole to the second head icon. Pose,
 * gaze and what she holds are left out on purpose of reuse: each figure adds its own after the
 * spread.
 */
const GIRL: PersonOptions = {
  sex: 'f',
  hair: 'tail',
  hairColour: 'brown',
  outfit: 'hoodie',
  colour: '#FF8A5C',
  wears: ['headphones'],
};
/**
 * Painted back to front. The deck starts at y 610 and covers the lower edge of the water, which
 * runs on to 640. The two posts come after it and end at 620, so their feet stand ten units over
 * the deck's edge. The roof goes last: at x 150 its eaves hang at about y 141, which hides the
 * post tops at 130. Shapes run past 0 and 1000 so that their side outlines fall outside the
 * picture.
 */
const lake = ownScene(
  gradient(['#CFE3EE', '#F7EAD2']),
  fill('M0,330Q160,250 330,320T680,300T1000,330V420H0z', '#A8C7BE'),
  fill('M0,400H1000V640H0z', gradient(['#8FC3D6', '#BFE0E6'])),
  line('M80,450h80M760,470h110M300,500h60M620,540h90M120,570h90', '#FFFFFF', 6, { opacity: 0.8 }),
  fill(ellipse(200, 410, 240, 20) + ellipse(780, 430, 280, 22), '#FFFFFF', { opacity: 0.6 }),
  cel('M-20,610H1020V800H-20z', '#D9B58A', { inside: line('M0,660H1000M0,722H1000', '#B8905F', 6) }),
  [150, 850].map((x) => cel(roundRect(x - 22, 130, 44, 490, 6), '#C8503F')),
  cel('M-40,170Q500,70 1040,170L1040,30H-40z', '#4F7F6E'),
);
/**
 * Body colour of both views of the thrush. The back view and the front view are drawn separately,
 * so this shared value is what makes them read as one bird; the darker wing brown is repeated as a
 * literal in each.
 */
const FEATHERS = '#B07A4A';
/** The thrush from behind, as somebody in the cage sees it; one wing holds up whatever it is busy with. */
const thrush = stack(
  cel('M-24,-40H24L34,46Q0,60 -34,46z', '#8A5A36', { inside: line('M-8,-30L-10,50M10,-30L12,50', '#6E4528', 5) }),
  cel('M52,-150C84,-196 112,-216 150,-220C150,-176 124,-124 74,-92z', '#96653C', {
    inside: line('M84,-130L140,-206M96,-112L146,-176', '#7A4F2E', 5),
  }),
  cel(ellipse(0, -104, 92, 100), FEATHERS, {
    inside: line('M-30,-60q10,10 20,0M0,-40q10,10 20,0M10,-84q10,10 20,0', '#96653C', 5),
  }),
  cel('M-60,-170C-110,-130 -112,-60 -62,-26C-40,-60 -40,-130 -60,-170z', '#96653C', {
    inside: line('M-80,-110Q-70,-70 -60,-40', '#7A4F2E', 5),
  }),
  cel(ellipse(0, -206, 64, 56), FEATHERS),
  line('M-62,-214Q-52,-236 -36,-236M62,-214Q52,-236 36,-236', '#FFF6E3', 10),
  cel('M-8,-258Q-12,-286 10,-290Q4,-274 14,-258z', '#96653C'),
);
/** The same from the front, chest out and eyes shut. */
const soloist = stack(
  cel('M-24,-30H24L30,50Q0,62 -30,50z', '#8A5A36'),
  line('M-30,-4V18M30,-4V18', '#E0A23A', 12),
  cel(ellipse(0, -110, 104, 116), FEATHERS, {
    inside: stack(
      fill(ellipse(0, -90, 74, 96), '#FFEFD0'),
      line(
        'M-34,-120q10,10 20,0M14,-130q10,10 20,0M-20,-80q10,10 20,0M20,-70q10,10 20,0M-40,-50q10,10 20,0',
        '#C99A6A',
        6,
      ),
    ),
  }),
  cel(ellipse(0, -238, 76, 68), FEATHERS),
  line('M-58,-250q16,-18 34,-2M24,-252q18,-16 34,2', '#FFF6E3', 20),
  line('M-52,-244q13,-14 26,0M26,-244q13,-14 26,0', INK, 7),
  cel('M-10,-300Q-14,-334 12,-338Q4,-318 16,-300z', '#96653C'),
  fill(ellipse(-52, -216, 13, 9) + ellipse(52, -216, 13, 9), '#FF9F8A', { opacity: 0.7 }),
  cel('M-16,-226H16L0,-204z', '#F0A23A'),
  at(prop('trumpet', 210, { flip: true }), 92, -136),
  cel('M-92,-140C-84,-170 -20,-166 34,-148C42,-130 24,-116 4,-118C-40,-110 -84,-100 -92,-140z', '#96653C'),
  cel('M104,-100C100,-136 76,-134 60,-124C50,-104 60,-92 74,-94C88,-80 104,-82 104,-100z', '#96653C'),
);
/**
 * One cage bar as three strokes over the same line, widest first. With the default width of 10 the
 * ink is 28 wide, the wood 20, leaving 4 of outline on each side, and the highlight is 5 wide and
 * centred 5 to the left of the middle. Reverse the order and the ink would cover the rest.
 */
const bar = (x: number, top: number, foot: number, wide = 10) =>
  stack(
    line(path`M${x},${top}V${foot}`, INK, wide * 2 + 8),
    line(path`M${x},${top}V${foot}`, '#D9A055', wide * 2),
    line(path`M${x - wide / 2},${top}V${foot}`, '#F0C57E', wide / 2),
  );

/** So many bars from a floor up to one ring; origin in the middle of the floor. */
const wires = (half: number, tall: number, xs: readonly number[], width = 9) =>
  stack(
    xs.map((x) =>
      rod(
        path`M${x * half},0V${-tall * 0.6}C${x * half},${-tall * 0.86} ${x * half * 0.6},${-tall} 0,${-tall}`,
        '#E0A95C',
        width,
        { line: 4 },
      ),
    ),
  );
/** Somebody else's bird, who has to listen, too. */
const neighbour = (bird: Drawing, cord: number) =>
  stack(
    line(path`M0,-196V${-196 - cord}`, INK, 7),
    wires(78, 190, [-0.5, 0.5], 5),
    bird,
    wires(78, 190, [-1, 1], 6),
    cel(ellipse(0, -194, 10), '#E0A95C', { line: 4 }),
    cel(roundRect(-88, -8, 176, 22, 8), '#B8763A'),
  );
/**
 * The shared body of the caged birds; what differs is passed as face and painted last, over body
 * and beak. Face parts use the bird's own coordinates: feet end at y -4, the head tops out at
 * -106. The legs come first so that the body covers their upper ends, and the floor that neighbour
 * paints afterwards starts at -8 and hides the toes.
 */
const finch = (colour: string, ...face: Drawing[]) =>
  stack(
    line('M-12,-16V-4M12,-16V-4', '#E0A23A', 7),
    cel(ellipse(0, -58, 46, 48), colour, { inside: fill(ellipse(0, -30, 28, 26), '#FFF6E3') }),
    cel('M-9,-62H9L0,-48z', '#F0A23A', { line: 4 }),
    ...face,
  );
/**
 * Eyes pressed shut, drawn as two angles whose tips point at each other: the left one comes to its
 * tip at x -14, the right one is its mirror image at 14.
 */
const squeezed = line('M-28,-82L-14,-75L-28,-68M28,-82L14,-75L28,-68', INK, 6);
/** One holds its ears, one has come prepared, one gives up, one has moved out. */
const deaf = finch(
  '#FFD45C',
  squeezed,
  ...[-1, 1].map((way) => cel(ellipse(way * 44, -72, 13, 26), '#E8A93A', { line: 4.5 })),
);
/**
 * The headband is one arc stroked twice, ink 14 wide and then pink 7 wide, which leaves a rim of
 * 3.5 on both sides. The ear pads come after it and cover its open ends: for way 1 the pad spans x
 * 34 to 58, and the band ends at 46. Here way is -1 or 1 and mirrors the pad.
 */
const prepared = finch(
  '#7FC8F0',
  line('M-26,-74q8,9 16,0M10,-74q8,9 16,0', INK, 6),
  line('M-46,-72Q-46,-116 0,-116T46,-72', INK, 14),
  line('M-46,-72Q-46,-116 0,-116T46,-72', '#FF86AE', 7),
  ...[-1, 1].map((way) => cel(roundRect(way * 46 - 12, -88, 24, 34, 9), '#FF86AE', { line: 4.5 })),
);
/**
 * The bird hangs head down. Its origin, at the feet, moves up to y -116 and the half turn sends
 * everything else below that: the top of the head, normally at -106, ends at -10, just above the
 * cage floor at -8. Move the bird without redoing this sum and the head sinks into the floor. The
 * flag stays outside the turned part, so it is not turned over with the bird.
 */
const givesUp = stack(
  at(
    finch(
      '#8FD08A',
      ...[-22, 22].map((x) =>
        stack(cel(ellipse(x, -76, 14), '#FFFFFF', { line: 4 }), line(path`M${x},-76q5,-3 4,3t-9,1t3,-10t12,8`, INK, 3)),
      ),
    ),
    0,
    -116,
    { turn: 180 },
  ),
  prop('white-flag', 66, { x: -42, y: -130, flip: true }),
);
/**
 * A cage without a bird in it. The wires take whatever drawing they are given, so a tilted sign
 * saying "moved out" and one feather near the floor do in place of a finch.
 */
const movedOut = stack(
  at(plaque('已搬走', 32, { colour: '#E0342A' }), 0, -70, { turn: -8 }),
  prop('feather', 36, { x: 30, y: -20 }),
);
/** The one that is always wrong. */
const wrongNote = stack(
  line('M-62,-40l-26,-14M-66,4h-30M60,-54l24,-20M70,-8h28', '#E0342A', 9),
  rod('M22,26L34,-18L12,-34L26,-78L62,-52', '#6B4FA0', 13, { line: 5 }),
  cel(ellipse(0, 34, 31, 22), '#6B4FA0'),
);

/** Who comes to listen, in this order. */
const GUESTS = ['duck', 'baby-chick', 'swan', 'frog', 'fish', 'turtle', 'chipmunk', 'otter', 'owl'];
/** What comes from the other bank when the sound is not liked. */
const THROWN = [
  'hiking-boot',
  'chestnut',
  'tomato',
  'thong-sandal',
  'fish',
  'chestnut',
  'running-shoe',
  'tomato',
  'carrot',
];

/**
 * Names the scene relies on are made here. GUESTS becomes guest1 to guest9 and THROWN becomes
 * lies1 to lies9, numbered by position, so the doubled chestnut and tomato do not clash; the scene
 * counts to nine as well, so lengths must stay in step. The third guest, the swan, is drawn at 96
 * instead of 72. Rain is scattered by remainders, not by chance: stroke 8 starts at x 776 % 760 =
 * 16, y 488 % 430 = 58, the same each time. home and bars share radius 200 and height 560, which
 * lets them close around the soloist as one cage.
 */
export default pictures('f23688', {
  bg: lake,
  rail: stack(
    rod('M-330,-44H330M-330,-4H330', '#C8503F', 11),
    line([-300, -180, -60, 60, 180, 300].map((x) => `M${x},-44V14`).join(''), '#C8503F', 10),
  ),
  /** Both ends turned up, an oar over the side, and ripples. */
  boat: stack(
    fill(ellipse(0, 30, 176, 13), '#FFFFFF', { opacity: 0.7 }),
    rod('M64,-58L142,30', '#E2B070', 9, { line: 4 }),
    cel('M-156,-62Q-126,-14 -84,-12H84Q126,-14 156,-62Q150,34 74,34H-74Q-150,34 -156,-62z', '#B8763A', {
      inside: line('M-150,-36Q-116,6 -76,8H76Q116,6 150,-36', '#E2B070', 7),
    }),
    cel('M120,26Q150,14 166,34Q152,48 126,40z', '#E2B070', { line: 4 }),
  ),
  boy: rival('管理员', {
    hair: 'crew',
    outfit: 'worker',
    colour: '#5A7FB0',
    mood: 'doubt',
    pose: 'hold',
    wears: [['cap', '#5A7FB0']],
    holds: [prop('broom', 130), undefined],
    shadow: false,
  }),
  oldMan: rival(
    '祝大爷',
    { ...OLD, pose: 'sit', armsDo: ['hips', 'sit'], look: 1 },
    { head: ['doubt', 'smug', 'angry', 'happy', 'shock', 'sad'] },
  ),
  /** His own, from home: it folds. */
  stool: stack(
    rod('M-62,0L54,-92M62,0L-54,-92', '#B8763A', 12),
    cel(roundRect(-76, -108, 152, 24, 10), '#E8605A', { inside: line('M-70,-96H70', '#FFF6E3', 6) }),
  ),
  girl: rival(
    '闻笛',
    { ...GIRL, pose: 'hold', look: -1, holds: [prop('trumpet', 110), undefined] },
    { head: ['smug', 'wink', 'happy', 'shock'] },
  ),
  ...Object.fromEntries(GUESTS.map((guest, i) => [`guest${i + 1}`, onFeet(prop(guest, i === 2 ? 96 : 72))])),
  ...Object.fromEntries(THROWN.map((thing, i) => [`lies${i + 1}`, prop(thing, 56)])),
  thrown: prop('hiking-boot', 84),
  notes: prop('musical-notes', 84),
  does1: stack(
    note(['留座'], { width: 96, height: 58 }),
    [0, 1, 2].map((i) => cel(ellipse(-34 + i * 13, 26 + i * 3, 8, 13), '#96653C', { line: 4 })),
  ),
  does2: prop('musical-notes', 66),
  does3: stack(prop('headphone', 116, { x: -99, y: 26 }), prop('musical-note', 44)),
  does4: prop('musical-note', 66, { x: -44, y: 22 }),
  does5: prop('red-heart', 62),
  does6: prop('ticket', 80),
  does7: prop('umbrella', 96, { y: -20 }),
  does8: stack(prop('memo', 74), prop('musical-note', 30, { x: -8, y: -4 })),
  does9: prop('trumpet', 92, { flip: true, x: -22, y: 40 }),
  rain: line(
    Array.from({ length: 60 }, (_, i) => `M${(i * 97) % 760},${(i * 61) % 430}l-9,30`).join(''),
    '#FFFFFF',
    5,
    { opacity: 0.8 },
  ),
  cage: stack(
    [150, 383, 617, 850].map((x) => bar(x, -20, 770)),
    cel('M-20,716H1020V800H-20z', '#C98A45', { inside: line('M0,732H1000', '#EDB872', 7) }),
  ),
  bird: thrush,
  head1: head(OLD),
  head2: head(GIRL),
  banner: poster(
    '#8FC3D6',
    'rays',
    [at(soloist, 0, 0, { scale: 0.52 }), 112, 184],
    [prop('musical-notes', 84), 236, 64],
  ),

  /** One wrong note, one face. */
  concert: ownScreen(
    gradient(['#CFE3EE', '#F7EAD2']),
    fill('M0,800Q160,720 330,790T680,770T1000,800V900H0z', '#A8C7BE'),
    fill('M0,860H1000V1160H0z', gradient(['#8FC3D6', '#BFE0E6'])),
    cel('M-40,500Q500,420 1040,500L1040,320H-40z', '#4F7F6E'),
    at(neighbour(deaf, 300), 214, 760),
    at(neighbour(prepared, 130), 352, 648, { scale: 0.86 }),
    at(neighbour(movedOut, 130), 664, 640, { scale: 0.86 }),
    at(neighbour(givesUp, 300), 796, 770),
    rod('M0,1010H1000M0,1080H1000', '#C8503F', 18, { line: 5 }),
    cel('M-20,1130H1020V1760H-20z', '#D9B58A', { inside: line('M0,1200H1000M0,1290H1000', '#B8905F', 6) }),
  ),
  /** Behind the soloist, and before. */
  home: stack(
    line('M0,-560V-960', INK, 9),
    wires(200, 560, [-0.62, -0.28, 0.28, 0.62]),
    rod('M-180,-40H180', '#B8763A', 15),
  ),
  bars: stack(
    wires(200, 560, [-1, 1], 12),
    cel(ellipse(0, -564, 17), '#E0A95C'),
    cel(roundRect(-224, -10, 448, 44, 10), '#B8763A'),
  ),
  wrongNote,
  soloist: creature('画眉', soloist),
  zhu: guest('祝大爷', { ...OLD, mood: 'dizzy', look: 1, pose: 'ears' }),
  di: guest('闻笛', {
    ...GIRL,
    mood: 'laugh',
    look: -1,
    armsDo: ['point', 'hold'],
    holds: [undefined, at(note(['♪♪', '♪错'], { width: 110, height: 120 }), 4, -62)],
  }),
});
