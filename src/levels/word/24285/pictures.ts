/** Under the old tree behind the school, the ground cut open: a biscuit tin for the people in a hundred years. */
import {
  at,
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
  rays,
  rival,
  rod,
  roundRect,
  stack,
  stillCat,
  words,
} from '../../../../kit/index.ts';

/**
 * Centred on the origin, from -44 to 44 in height, so the answer picture and the larger one on the
 * banner can share it.
 */
const longJohns = cel('M-34,-44H34L38,44H10L0,-8L-10,44H-38z', '#E8605A', {
  inside: line('M-34,-32H34', '#FFD9A0', 8),
});
/**
 * Used at full size as an answer and at 0.6 in the boy's pocket, so any change to its outline has
 * to suit both.
 */
const remote = stack(
  cel(roundRect(-17, -44, 34, 88, 9), '#4A4763'),
  fill(ellipse(0, -28, 6), '#E8605A'),
  fill([-10, 6, 22].map((y) => ellipse(-7, y, 4) + ellipse(7, y, 4)).join(''), '#FFFFFF'),
);
/**
 * On the boy's chest it is scaled to 0.46 and moved down by 8, which puts its upper edge at 8 - 20
 * × 0.46 = -1.2. That is where the two halves of the cord meet, so it seems to hang from them.
 */
const eraser = cel(roundRect(-40, -20, 80, 40, 8), '#FFFFFF', { inside: fill('M-44,-24h44v48h-44z', '#3FA7D6') });
/**
 * The peel follows the fruit and so covers its lower part.
 */
const peeled = stack(
  prop('tangerine', 78),
  cel('M-44,24Q-20,56 0,34Q20,56 44,24Q20,20 0,24Q-20,20 -44,24z', '#FFB54A', { line: 4 }),
);
/**
 * The rim comes last, so that its ellipse closes the open top of the body.
 */
const bowl = stack(cel('M-42,-14H42Q38,34 0,34Q-38,34 -42,-14z', '#FFFFFF'), cel(ellipse(0, -14, 42, 11), '#E8EEF8'));
/**
 * One size for the answers made from a prop, so that none of them stands out by being larger; the
 * notice is made 84 square to match.
 */
const P = (name: string) => prop(name, 84);
/**
 * The back half of a pair: scene.ts puts tin and tinFront on the same spot with the buried things
 * between them, so that they seem to stand inside. The dark opening reaches down to -30 + 22 = -8
 * in the middle, and the upper edge of tinFront dips to the same -8, half way between its ends at
 * -30 and its control point at 14. Change the one and the other must follow.
 */
const tin = stack(
  cel(roundRect(-90, -30, 180, 90, 14), '#E8605A', { inside: line('M-90,0H90', '#FFD9A0', 8) }),
  cel(ellipse(0, -30, 90, 22), '#5A3550'),
);
/**
 * Listed from the surface down. Each layer is filled to the very bottom and the next is laid over
 * it, so the order matters: the first, put last, would cover the rest. With a top of 556 and
 * layers of 74, the third begins near 556 + 2 × 74 = 704, and corner, placed at 712, borrows that
 * third colour to look half buried in it.
 */
const SOILS = ['#A9744A', '#96633F', '#835538', '#6F4732'];
/** A century a layer. */
const soil = (width: number, top: number, high: number) =>
  SOILS.map((colour, i) =>
    fill(
      path`M0,${top + i * high}Q${width / 4},${top + i * high - 18} ${width / 2},${top + i * high}T${width},${top + i * high}V1760H0z`,
      colour,
    ),
  );
/**
 * Sizes come from the position in the list, not from chance, so the picture is the same each time.
 * The first is 15 by 11, the second 20 by 15, the third 25 by 11; the pattern repeats after six.
 */
const stones = (...places: readonly (readonly [number, number])[]) =>
  places.map(([x, y], i) => cel(ellipse(x, y, 15 + (i % 3) * 5, 11 + (i % 2) * 4), '#C2A58C', { line: 4 }));
/**
 * The origin is the foot of the trunk, so x and y say where it stands on the ground and scaling
 * leaves it standing there. The crown comes after the trunk and hides its top.
 */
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
/**
 * `high` is the height of the ground line. The building starts 190 above it and is 220 tall, so it
 * reaches 30 below; the soil must be drawn afterwards to cover that foot. With 560 it spans 370 to
 * 590. It also runs to x = 1020, past the right edge, so that its side wall is not seen.
 */
const evening = (high: number) => [
  fill(`M0,0h1000v${high}h-1000z`, gradient(['#FF9E7A', '#FFD9A0'])),
  cel(roundRect(560, high - 190, 460, 220, 6), '#F2C38E', {
    line: 5,
    inside: line(`M560,${high - 140}H1020M560,${high - 90}H1020`, '#DFA56C', 4),
  }),
];
/**
 * The eyes sit around (34, -16), the upper end of the body, and must move with it.
 */
const worm = stack(
  rod('M-34,16Q-14,-10 4,8T34,-16', '#F28CA0', 16),
  fill(ellipse(30, -18, 3.5) + ellipse(38, -15, 3.5), INK),
);
/** What a family has about it: ten of these are answers. */
const bag = stack(
  cel(roundRect(-46, -50, 92, 84, 18), '#4F8FD6', { inside: line('M-50,-14H50', '#3A6FB0', 6) }),
  cel(roundRect(-28, -6, 56, 36, 8), '#6FA8E6', { line: 4 }),
);
/** They show below his shorts. */
const johns = fill(roundRect(-40, -70, 80, 160, 8), '#E8605A');
/**
 * Hands, palms and faces share this colour, so that the dirt reads as one and the same.
 */
const MUD = '#5A3D33';
const mud = fill(ellipse(0, 0, 26), MUD);
const smeared = fill(ellipse(-44, 26, 22, 13) + ellipse(40, 34, 26, 12) + ellipse(30, -46, 20, 10), MUD);
/** Fingers spread, for all to see. */
const black = (turn: number) => at(stack(hand('open', { size: 0.8, skin: MUD })), 0, 4, { turn: turn - 90 });
/** A treasure, and it shines. */
const dig = ownScreen(
  gradient(['#4A2F5E', '#B65C68']),
  at(oldTree(0, 0, 1), 850, 960, { scale: 1.1 }),
  fill('M0,0h1000v1750h-1000z', '#3A2450', { opacity: 0.45 }),
  cel('M-20,1010Q500,970 1020,1010V1770H-20z', '#6F4732', { line: 6 }),
  line('M-20,1008Q500,968 1020,1008', '#5E8A42', 20),
  at(rays(520), 500, 800),
  fill(ellipse(500, 800, 210, 210), '#FFF3B8', { opacity: 0.9 }),
);
/**
 * Centred on the origin, with the bubbles given as x, y and radius. treasure sets it at (500,
 * 800), the centre of the rays and of the glow in dig. Those are separate pictures, and they line
 * up because the scene places treasure at (0, 0); move one centre and the others have to follow.
 */
const soap = stack(
  cel(roundRect(-104, -56, 208, 112, 44), '#FF8FB4', {
    inside: stack(line('M-70,-34H30', '#FFD3E2', 12), line(roundRect(-74, -30, 148, 60, 26), '#E56A94', 6)),
  }),
  [
    [-116, -60, 24],
    [-78, -92, 15],
    [112, -58, 20],
    [92, 56, 26],
    [134, 24, 13],
  ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#E4F7FF', { line: 4 })),
);
/** The tin from thirty years ago, wide open. */
const treasure = stack(
  at(
    stack(
      cel(roundRect(-190, -70, 380, 70, 16), '#2F7F67'),
      cel('M-190,0H190L210,210Q210,240 180,240H-180Q-210,240 -210,210z', '#4FA88A', {
        inside: stack(line('M-220,56H220', '#FFE08A', 20), line('M-180,100V210', '#8FD8BE', 12)),
      }),
      cel(ellipse(0, 0, 190, 34), '#FFF0A8'),
    ),
    500,
    1040,
    { scale: 0.8 },
  ),
  at(soap, 500, 800, { turn: -8 }),
  at(
    stack(note([], { width: 190, height: 150 }), at(words('看完', 56), 0, -30), at(words('洗手', 56), 0, 34)),
    500,
    1150,
    {
      turn: 4,
    },
  ),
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
  [9, 0, 5, 8],
  [7, 2, 8, 3],
  [8, 1, 4, 9],
  [2, 5, 0, 8],
];

/**
 * The answer pictures are named by question and letter: the third row of OFFERED, [2, 7, 8, 4],
 * gives 3a the long johns, 3b the umbrella, 3c the bowl and 3d the tangerine. scene.ts reuses 1a
 * to 9a for what lies in the tin, so reordering a row changes that as well. The boy has seven
 * poses and the girl four, matching the digits 0 to 6 and 0 to 3 in the `looks` of index.ts; a
 * pose put in between would shift the later ones.
 */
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
  notice: at(note(['家长会'], { width: 92, height: 104 }), -34, -118, { turn: -14 }),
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
  treasure,
  guo: live('chengGuo', {
    mood: 'shock',
    look: 1,
    armsDo: [{ to: [-84, 206] }, { to: [84, 206] }],
    holds: [black(-16), black(16)],
    bears: { leftHand: mud, rightHand: mud, leftKnee: johns, rightKnee: johns, face: smeared },
  }),
  ke: live('xuKe', {
    mood: 'shock',
    look: -1,
    armsDo: [{ to: [-92, 262] }, { to: [92, 262] }],
    holds: [black(-16), black(16)],
    bears: { leftHand: mud, rightHand: mud, face: smeared },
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
