/** Under the old tree behind the school, the ground cut open: a biscuit tin for the people in a hundred years. */
import {
  at,
  C,
  cel,
  ellipse,
  fill,
  gradient,
  hand,
  INK,
  ladle,
  line,
  live,
  note,
  onFeet,
  ownScene,
  ownScreen,
  path,
  pictures,
  poster,
  prop,
  rival,
  rod,
  roundRect,
  stack,
  stillCat,
} from '../../../../kit/index.ts';

const longJohns = cel('M-34,-44H34L38,44H10L0,-8L-10,44H-38z', '#E8605A', {
  inside: line('M-34,-32H34', '#FFD9A0', 8),
});
const remote = stack(
  cel(roundRect(-17, -44, 34, 88, 9), '#4A4763'),
  fill(ellipse(0, -28, 6), '#E8605A'),
  fill([-10, 6, 22].map((y) => ellipse(-7, y, 4) + ellipse(7, y, 4)).join(''), '#FFFFFF'),
);
const eraser = cel(roundRect(-40, -20, 80, 40, 8), '#FFFFFF', { inside: fill('M-44,-24h44v48h-44z', '#3FA7D6') });
const peeled = stack(
  prop('tangerine', 78),
  cel('M-44,24Q-20,56 0,34Q20,56 44,24Q20,20 0,24Q-20,20 -44,24z', '#FFB54A', { line: 4 }),
);
const bowl = stack(cel('M-42,-14H42Q38,34 0,34Q-38,34 -42,-14z', '#FFFFFF'), cel(ellipse(0, -14, 42, 11), '#E8EEF8'));
const P = (name: string) => prop(name, 84);
const tin = stack(
  cel(roundRect(-90, -30, 180, 90, 14), '#E8605A', { inside: line('M-90,0H90', '#FFD9A0', 8) }),
  cel(ellipse(0, -30, 90, 22), '#5A3550'),
);
const SOILS = ['#A9744A', '#96633F', '#835538', '#6F4732'];
/** A century a layer. */
const soil = (width: number, top: number, high: number) =>
  SOILS.map((colour, i) =>
    fill(
      path`M0,${top + i * high}Q${width / 4},${top + i * high - 18} ${width / 2},${top + i * high}T${width},${top + i * high}V1760H0z`,
      colour,
    ),
  );
const stones = (...places: readonly (readonly [number, number])[]) =>
  places.map(([x, y], i) => cel(ellipse(x, y, 15 + (i % 3) * 5, 11 + (i % 2) * 4), '#C2A58C', { line: 4 }));
const oldTree = (x: number, y: number, size: number) =>
  at(
    stack(
      cel('M-40,0Q-22,-120 -34,-260H34Q22,-120 44,0z', '#8A5A3C', {
        inside: line('M-8,-230V-60M12,-200V-20', '#6B432C', 6),
      }),
      cel(
        'M-170,-250C-230,-330 -150,-400 -90,-390C-60,-460 60,-460 90,-390C160,-400 230,-330 170,-250C120,-210 -120,-210 -170,-250z',
        '#E8A33D',
        {
          inside: fill(
            [
              [-90, -320],
              [-20, -380],
              [60, -310],
              [110, -340],
            ]
              .map(([x = 0, y = 0]) => ellipse(x, y, 26, 15))
              .join(''),
            '#F6C46A',
          ),
        },
      ),
    ),
    x,
    y,
    { scale: size },
  );
const evening = (high: number) => [
  fill(`M0,0h1000v${high}h-1000z`, gradient(['#FF9E7A', '#FFD9A0'])),
  cel(roundRect(560, high - 190, 460, 220, 6), '#F2C38E', {
    line: 5,
    inside: line(`M560,${high - 140}H1020M560,${high - 90}H1020`, '#DFA56C', 4),
  }),
];
const worm = stack(
  rod('M-34,16Q-14,-10 4,8T34,-16', '#F28CA0', 16),
  fill(ellipse(30, -18, 3.5) + ellipse(38, -15, 3.5), INK),
);
/** What a family has about it: ten of these are answers. */
const bag = stack(
  cel(roundRect(-46, -50, 92, 84, 18), '#4F8FD6', { inside: line('M-50,-14H50', '#3A6FB0', 6) }),
  cel(roundRect(-28, -6, 56, 36, 8), '#6FA8E6', { line: 4 }),
);
const LID = ['看完', '洗手'];
/** The same request for ten thousand years. */
const asked = (x: number, y: number, turn: number) => at(note(LID, { width: 92, height: 78 }), x, y, { turn });
const chest = (colour: string, trim: string) =>
  stack(
    cel(roundRect(-62, -74, 124, 74, 10), colour, { inside: line('M-70,-46H70', trim, 8) }),
    cel(ellipse(0, -74, 62, 14), '#4A3040'),
  );
const jar = cel('M-34,-112H34L28,-94C70,-70 62,-8 34,0H-34C-62,-8 -70,-70 -28,-94z', '#C9704A', {
  inside: line('M-70,-58l14,-12l14,12l14,-12l14,12l14,-12l14,12l14,-12l14,12', '#8E4630', 6),
});
const OCHRE = '#D9502E';
const print = (x: number, y: number, size: number, turn = 0) =>
  at(hand('open', { size, skin: OCHRE }), x, y, { turn: turn - 90 });
/** The first who asked had no letters yet: look, then hands, then water. */
const cave = stack(
  cel('M128,1344C116,1230 160,1090 300,1066C450,1044 560,1120 590,1344z', '#4F3340'),
  cel('M150,1350C146,1240 200,1112 316,1096C440,1084 530,1160 556,1350z', '#E3BC90', {
    line: 4,
    inside: fill('M420,1080Q540,1190 500,1350H600V1080z', '#CDA176'),
  }),
  print(176, 1316, 0.5, -14),
  print(248, 1146, 0.42, -8),
  print(444, 1160, 0.46, 16),
  line('M180,1216Q224,1170 268,1216Q224,1258 180,1216z', OCHRE, 8),
  fill(ellipse(224, 1215, 13), OCHRE),
  print(344, 1262, 1.15),
  line('M420,1200q14,-16 28,0t28,0M420,1232q14,-16 28,0t28,0M420,1264q14,-16 28,0t28,0', OCHRE, 9),
);
/** They show below his shorts. */
const johns = fill(roundRect(-40, -70, 80, 160, 8), '#E8605A');
const MUD = '#5A3D33';
const mud = fill(ellipse(0, 0, 26), MUD);
/** Fingers spread, for all to see. */
const black = (turn: number) =>
  at(
    stack(
      hand('open', { size: 0.58 }),
      fill(ellipse(4, 2, 17, 13) + ellipse(26, -8, 8, 6) + ellipse(24, 9, 7, 5) + ellipse(-8, -12, 9, 6), MUD),
    ),
    0,
    4,
    { turn: turn - 90 },
  );
const dig = ownScreen(
  evening(800),
  oldTree(720, 776, 0.86),
  soil(1000, 790, 150),
  cel('M330,780V890H470V990H600V1090H730V1200H1020V770z', '#CF9F70', {
    line: 6,
    inside: line('M300,850Q600,830 1020,850M300,960Q700,940 1020,960M300,1080Q800,1060 1020,1080', '#BD8B5C', 9),
  }),
  line('M330,776H1020', '#7FB24F', 18),
  line('M0,790Q250,772 420,790', '#7FB24F', 22),
  stones([170, 930], [250, 1010], [420, 1060], [640, 1260], [860, 1290], [540, 1180]),
  cave,
);

/** What the family has about it, in the order in which it is buried. */
const THINGS = [
  P('bell'),
  ladle(96, 'spatula'),
  longJohns,
  remote,
  peeled,
  eraser,
  note(['家长会'], { width: 84, height: 84 }),
  P('closed-umbrella'),
  bowl,
  P('adhesive-bandage'),
];
/** Which of them are offered, question by question, the right one first; the last question has none. */
const OFFERED = [
  [0, 1, 3, 7],
  [1, 0, 6, 7],
  [2, 7, 8, 4],
  [3, 4, 6, 7],
  [4, 3, 6, 9],
  [5, 7, 8, 3],
  [6, 9, 0, 5],
  [7, 2, 8, 3],
  [8, 1, 4, 9],
  [2, 5, 0, 8],
];

export default pictures('f24285', {
  bg: ownScene(
    evening(560),
    oldTree(820, 560, 0.94),
    at(prop('shovel', 210, { turn: -45 }), 636, 490),
    soil(1000, 556, 74),
    line('M0,556Q250,538 424,554M598,558Q800,574 1000,556', '#7FB24F', 20),
    fill('M424,548V640H448V716H580V640H602V548z', '#CF9F70'),
    line('M424,548V640H448V716H580V640H602V548', INK, 6),
    stones([250, 640], [360, 710], [700, 650], [790, 720], [300, 740]),
  ),
  boy: rival(
    'chengGuo',
    {
      look: 1,

      bears: {
        leftKnee: stack(johns, prop('adhesive-bandage', 44)),
        rightKnee: johns,
      },
    },
    { whole: ['hips happy', 'think doubt', 'cold', 'point smug', 'shrug shock', 'cover scared', 'cheer laugh'] },
    {
      eraser: ['chest', stack(line('M-20,-34L0,0L20,-34', '#3A6FB0', 5), at(eraser, 0, 8, { scale: 0.46 }))],
      remote: ['pocket', at(remote, 0, 0, { scale: 0.6 })],
    },
  ),
  girl: rival('xuKe', { look: -1 }, { whole: ['think calm', 'wave laugh', 'hold happy', 'shrug wink'] }),
  seal: P('adhesive-bandage'),
  bag: at(bag, 0, -34),
  // What sticks in it, counted from its foot.
  umbrella: prop('closed-umbrella', 110, { x: 34, y: -112, turn: 12 }),
  notice: at(note(['家长会'], { width: 62, height: 62 }), -24, -100, { turn: -12 }),
  orange: at(peeled, 0, -42, { scale: 0.6 }),
  spatula: onFeet(at(ladle(150, 'spatula'), 0, 0, { turn: 180 })),
  cat: stillCat('sit', { look: -1 }),
  bell: prop('bell', 40, { y: -76 }),
  bowl,
  worm,
  corner: stack(
    at(cel(roundRect(-50, -30, 100, 60, 8), '#4FA88A', { inside: line('M-60,0H60', '#FFD9A0', 7) }), 0, 0, {
      turn: -18,
    }),
    fill('M-80,8Q0,-6 80,20V70H-80z', SOILS[2] ?? ''),
  ),
  dig,
  boxes: stack(
    at(tin, 400, 850, { scale: 0.66 }),
    asked(404, 800, -6),
    at(chest('#4FA88A', '#FFE08A'), 535, 990, { scale: 0.92 }),
    asked(532, 900, 5),
    at(chest('#F4F2FA', '#3F7FD0'), 665, 1090, { scale: 0.92 }),
    asked(668, 1000, -5),
    at(jar, 800, 1200),
    asked(800, 1076, 6),
    at(worm, 500, 1306, { scale: 1.3 }),
    // A towel round the neck, from both sides.
    at(
      stack(
        cel('M-26,-12Q0,4 26,-12L34,44H12L0,10L-12,44H-34z', '#FFFFFF', {
          line: 4,
          inside: line('M-38,32H38', C.blue, 7),
        }),
      ),
      528,
      1296,
      { scale: 0.62, turn: 20 },
    ),
  ),
  guo: live('chengGuo', {
    mood: 'shock',
    look: 1,
    armsDo: [{ to: [-74, 196] }, { to: [74, 196] }],
    holds: [black(-16), black(16)],
    bears: { leftHand: mud, rightHand: mud, leftKnee: johns, rightKnee: johns },
  }),
  ke: live('xuKe', {
    mood: 'scared',
    look: 1,
    armsDo: [{ to: [-52, 222] }, { to: [70, 214] }],
    holds: [black(-16), black(16)],
    bears: { leftHand: mud, rightHand: mud },
  }),
  tin,
  tinFront: cel('M-90,-30Q0,14 90,-30V46Q90,60 76,60H-76Q-90,60 -90,46z', '#E8605A', {
    inside: line('M-90,6Q0,46 90,6', '#FFD9A0', 8),
  }),
  leaf: prop('fallen-leaf', 80),
  ...Object.fromEntries(
    OFFERED.flatMap((things, i) => things.map((thing, k) => [`${i + 1}${'abcd'[k]}`, THINGS[thing]])),
  ),
  banner: poster(
    '#7FB069',
    'rays',
    [prop('robot', 136), 78, 104],
    [longJohns, 216, 96, { scale: 1.65, turn: 6 }],
    [prop('red-question-mark', 54), 148, 40, { turn: 8 }],
  ),
});
