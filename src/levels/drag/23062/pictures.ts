/** New Year's morning in the living room: thirteen hiding places, each guiltier than the last. */
import {
  aquarium,
  arm,
  at,
  banknote,
  basin,
  buns,
  C,
  calendar,
  card,
  cat,
  cel,
  certificate,
  changing,
  creature,
  type Drawing,
  ellipse,
  fill,
  gradient,
  head,
  INK,
  LOOKS,
  line,
  live,
  luckySign,
  onFeet,
  path,
  pictures,
  place,
  potted,
  prop,
  put,
  rod,
  roundRect,
  scene,
  shelf,
  slipper,
  stack,
  vase,
  words,
} from '../../../../kit/index.ts';

/**
 * The dashed seam runs 7 inside the edge. At the default 46 it starts at -16 and goes 32 each way;
 * 14 - size is the same length back, so the square closes. A size of 14 or less leaves no room for
 * it.
 */
const patch = (x: number, y: number, size = 46) =>
  at(
    stack(
      cel(roundRect(-size / 2, -size / 2, size, size, 6), '#FF86AE', { line: 3 }),
      line(`M${-size / 2 + 7},${-size / 2 + 7}h${size - 14}v${size - 14}h${14 - size}z`, '#FFFFFF', 3, { dash: '6 5' }),
    ),
    x,
    y,
    { turn: 9 },
  );
/** Eight New Years, eight stamps. */
const savings = stack(
  cel('M-84,-60H84V60H-84z', '#C8323C'),
  cel('M-74,-50H74V50H-74z', '#FFF6E3', { line: 4 }),
  at(words('存折', 34, { colour: '#C8202E' }), 0, -26),
  [0, 1, 2, 3, 4, 5, 6, 7].map((i) => line(ellipse(-48 + (i % 4) * 32, 8 + Math.floor(i / 4) * 26, 10), C.red, 5)),
);
/**
 * The order matters: the handle first, so that the glass covers its upper end, then the eye from
 * white to pupil to glint. The golden rim repeats the circle of the glass last and covers its
 * outline.
 */
const lens = stack(
  rod('M0,-14V-40', '#8A5A3C', 16),
  cel(ellipse(10, -88, 52), '#D6F0FA', { line: 6 }),
  fill(ellipse(8, -86, 33, 36), '#FFFFFF'),
  fill(ellipse(-6, -84, 21, 25), INK),
  fill(ellipse(-12, -94, 7), '#FFFFFF'),
  line(ellipse(10, -88, 52), '#F2B92E', 9),
);
/**
 * A note that gives its hiding place away. The order in the stack decides how: put before the
 * thing, as with the calendar, it peeps out from behind; put after it, as with the balloon, it
 * lies on top.
 */
const peep = (x: number, y: number, turn = 0) => at(banknote('100', { width: 62 }), x, y, { turn });
/**
 * false gives the three dumplings that the bowl starts with, true the buns that follow. Both lie
 * in the same basin, so only the filling changes.
 */
const bowl = (fat: boolean) =>
  stack(
    basin(150),
    fat
      ? at(buns(3, 72), 0, -52)
      : [
          prop('dumpling', 50, { x: -38, y: -44 }),
          prop('dumpling', 50, { x: 32, y: -44 }),
          prop('dumpling', 50, { x: 0, y: -62 }),
        ],
  );
/**
 * Turns the lantern about its own origin, by 0 before and 38 after. The notes are added outside
 * this call and keep their own angles.
 */
const lanternAt = (turn: number) => at(prop('red-paper-lantern', 110), 0, 0, { turn });
/**
 * The notes go into the stack first, so that pot and hyacinth stand in front of them. Called with
 * none, it draws the plain plant, which is the picture before the change.
 */
const flower = (...notes: Drawing[]) => stack(notes, potted(onFeet(prop('hyacinth', 100)), { width: 74 }));

/** Whole but for the hole that somebody has eaten from. */
const melon = (hasHat: boolean) =>
  stack(
    cel(ellipse(0, -46, 58, 48), '#5FBF57', {
      inside: line(
        'M0,-94Q-6,-46 0,2M-24,-92Q-46,-46 -24,0M24,-92Q46,-46 24,0M-44,-82Q-70,-46 -44,-10M44,-82Q70,-46 44,-10',
        '#2E7D4A',
        8,
      ),
    }),
    hasHat
      ? [
          cel('M-56,-54Q-50,-112 0,-114Q50,-112 56,-54Q0,-36 -56,-54z', '#43304A'),
          cel(ellipse(0, -116, 10), C.red, { line: 3 }),
        ]
      : cel('M-26,-86L28,-80L4,-38z', '#F2545B', { line: 4, inside: line('M-4,-74v5M10,-70v5M2,-58v5', INK, 5) }),
  );
/**
 * Faces left: the eye is at -14, and the tail, drawn first so that the body covers its root,
 * points right. The first bowl has it in the middle; the second moves it to -34,8, in front of the
 * edge of the white box.
 */
const goldfish = (x = 0, y = 0) =>
  at(
    stack(
      cel('M14,0Q40,-26 42,-8Q34,0 42,10Q38,26 14,2z', '#FFB03A', { line: 3 }),
      cel(ellipse(-4, 0, 23, 16), '#FF8A2E', { line: 3 }),
      fill(ellipse(-14, -4, 4), INK),
    ),
    x,
    y,
  );

/**
 * changing takes two drawings for each number: the thing as it was, then with money or a disguise.
 * The numbers are those of things in the scene and of needs and runs in the level; 12 is in none
 * of them. padding, mum and slippers are separate so that the last scene can lay them over each
 * other in that order. Each pile has nine notes, 15 higher each time, up to 120, and shifted
 * sideways by -6 to 6 to look uneven: at i 1 by 1 in the left pile and by 6 in the right.
 */
export default pictures('f23062', {
  bg: scene(
    place('livingRoom', { size: 'full', festive: true, weather: 'snowed', without: ['window', 'pendant'] }),
    put(shelf([], { width: 200 }), 798, 726),
  ),
  token: banknote('100', { width: 76 }),
  banner: card.whole('#E8455E', head({ ...LOOKS.chengGuo, mood: 'calm', look: 1 }), { x: 84, y: 92, scale: 0.9 }, [
    at(arm('open', { sleeve: '#35B5A8', size: 1.5, length: 460 }), 0, 0, { flip: true, turn: 8 }),
    150,
    112,
  ]),
  /** It shows what is behind paper. */
  beam: fill(
    'M-10,-40L-370,60L-220,290L30,40z',
    gradient(
      [
        ['#FFE27A', 0.75],
        ['#FFE27A', 0.3],
      ],
      { way: 'down' },
    ),
  ),
  /** Breathed onto the glass by the buns. */
  steam: stack(
    fill(ellipse(0, -62, 56, 44), '#FFFFFF', { opacity: 0.6 }),
    line('M-140,-150q-16,-20 0,-40t0,-40M-104,-166q-16,-20 0,-40t0,-40M-68,-150q-16,-20 0,-40t0,-40', '#FFFFFF', 8, {
      opacity: 0.85,
    }),
  ),
  guo: live('chengGuo', { pose: 'hips', mood: 'calm', look: 1 }),
  palm: creature('严丽', at(arm('open', { sleeve: '#35B5A8', size: 2.3, length: 560 }), 0, 0, { flip: true, turn: 8 })),
  search: scene(
    place('livingRoom', {
      size: 'full',
      festive: true,
      weather: 'snowed',
      without: ['window', 'pendant', 'television', 'cabinet', 'lamp', 'rug', 'bookshelf'],
    }),
  ),
  /** All that he has saved, and she stands on it. */
  padding: stack(
    [-52, 52].map((x, side) => [
      Array.from({ length: 9 }, (_, i) =>
        at(banknote('100', { width: 132 }), x + ((i * 7 + side * 5) % 13) - 6, -i * 15),
      ),
    ]),
  ),
  mum: live('yanLi', {
    mood: 'doubt',
    look: -1,
    armsDo: ['hips', { to: [96, 250] }],
    holds: [undefined, at(savings, 12, -46, { scale: 0.86 })],
  }),
  slippers: stack(
    [-42, 42].map((x) => [
      cel(path`M${x - 44},6V-10Q${x - 42},-50 ${x},-50T${x + 44},-10V6z`, '#FFC2D6'),
      cel(ellipse(x, -42, 17), '#F0568C', { line: 4 }),
    ]),
  ),
  lens,
  /** Sharp eyes, the other way. */
  seeker: live('chengGuo', {
    pose: 'kneel',
    mood: 'doubt',
    look: -1,
    armsDo: [{ to: [-38, 100] }, { to: [66, 40] }],
  }),
  ...changing({
    1: [prop('teddy-bear', 130), stack(prop('teddy-bear', 130), patch(0, 22, 52))],
    2: [melon(false), melon(true)],
    3: [
      luckySign(110),
      stack(
        [4, 3, 2, 1, 0].map((i) => at(luckySign(110), i * 13, -i * 13)),
        peep(-62, 20, 30),
      ),
    ],
    4: [bowl(false), bowl(true)],
    5: [
      aquarium(124, [goldfish()]),
      aquarium(124, [
        stack(
          cel(roundRect(-32, -26, 64, 50, 8), '#FFFFFF', { line: 3 }),
          at(banknote('100', { width: 46 }), 0, 2),
          goldfish(-34, 8),
        ),
      ]),
    ],
    6: [
      flower(),
      flower(
        at(peep(0, 0), -34, -122, { turn: 60 }),
        at(peep(0, 0), 36, -122, { turn: 120 }),
        at(peep(0, 0), 0, -140, { turn: 90 }),
      ),
    ],
    7: [
      stack(at(slipper(84), -30, 0), at(slipper(84), 36, 12)),
      stack(
        [0, 1, 2, 3, 4].map((i) => [peep(-30, 44 - i * 12), peep(40, 52 - i * 12)]),
        at(slipper(84), -30, -26),
        at(slipper(84), 40, -18),
      ),
    ],
    8: [
      calendar('1', '正月', 104),
      stack(
        [0, 1, 2, 3].map((i) => peep(50, -30 + i * 24, -8 + i * 6)),
        at(calendar('1', '正月', 104), 0, 0, { turn: -14 }),
      ),
    ],
    9: [vase(110), stack(at(prop('carrot', 110), 8, -70, { turn: -38 }), vase(110))],
    10: [prop('balloon', 120), stack(prop('balloon', 120), peep(-6, -20, 20), peep(20, 14, -12))],
    11: [lanternAt(0), stack(lanternAt(38), peep(30, 50, 62), peep(52, 42, 30))],
    13: [
      certificate('三好', { width: 124, height: 92 }),
      stack(
        cel('M-66,-50Q0,-84 66,-50L72,48Q0,86 -72,48z', '#E8455E'),
        at(certificate('三好', { width: 112, height: 84 }), 0, 0),
        line('M-40,-20Q0,-44 40,-20M-40,24Q0,48 40,24', '#D9A441', 4),
        peep(66, 44, 24),
      ),
    ],
    14: [
      cat('sit', { mood: 'smug' }),
      cat('sit', {
        mood: 'calm',
        wears: [['bib', '#E8455E']],
        holds: at(
          stack(cel(roundRect(-40, -30, 80, 62, 20), '#E8455E'), at(words('福', 34, { colour: '#FFE08A' }), 0, 0)),
          0,
          -8,
        ),
      }),
    ],
  }),
});
