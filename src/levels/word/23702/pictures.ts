/** A footbridge like a string between two kitchen windows, at six in the evening. */
import {
  at,
  atWindow,
  barrel,
  bust,
  cel,
  clipTo,
  cutOut,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  INK,
  LOOKS,
  light,
  line,
  type Mood,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  phone,
  pictures,
  poster,
  prop,
  put,
  rival,
  roundRect,
  shade,
  shine,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the scarf the boy wears and the one tied around the telephones at the end, so that it
 * is recognisably the same scarf. The upper wrap there is a lighter shade worked out from this
 * value.
 */
const SCARF = '#E8455E';
/**
 * The left-hand house, wall and curtains, in the street and again in the evening picture.
 */
const MINT = '#7CC9B5';
/**
 * The right-hand house, in the same two places; swap the two colours in one picture and the houses
 * seem to change sides.
 */
const PINK = '#F2A0B5';
/**
 * A small telephone with an empty screen, so its colour alone tells whose line it is. Turquoise
 * belongs to the left mother and violet to the right one, in their own hands, in the boy's, and on
 * the large telephones at the end. The colours are repeated as literals, so change them together.
 */
const handset = (colour: string) => phone(stack(), { height: 84, colour });

/** The mothers have aprons on, and one hand for the telephone. */
const MUM: PersonOptions = { ...LOOKS.yanLi, outfit: 'apron', colour: '#35BDB2', hairColour: 'brown' };
/**
 * Spread first, then overridden: the hair, outfit and colour written here replace whatever the
 * preset has under those keys. Put the spread last and the preset's own values could win.
 */
const OTHER: PersonOptions = { ...LOOKS.heManyi, hair: 'bun', outfit: 'apron', colour: '#E8455E' };
/**
 * The left mother's arms. The telephone sits in the second hand, at x 80, the side towards the
 * bridge. The first hand reaches to a fixed point when it is given something and otherwise falls
 * back to the plain hold pose with nothing in it. armsDo and holds go by the same order of hands,
 * so change both together.
 */
const calls = (mood: Mood, held?: Drawing): PersonOptions => ({
  mood,
  armsDo: [held ? { to: [-56, 196] } : 'hold', { to: [80, 276] }],
  holds: [held, handset('#35BDB2')],
});
/**
 * The mirror image of calls for the mother on the right: the telephone moves to the first hand at
 * x -80, again towards the bridge, and anything else goes in the second.
 */
const answers = (mood: Mood, held?: Drawing): PersonOptions => ({
  mood,
  armsDo: [{ to: [-80, 276] }, held ? { to: [56, 196] } : 'hold'],
  holds: [handset('#9B78F0'), held],
});
/**
 * The boy between them, a telephone in each hand, in the same left and right colours as the
 * mothers'. The extras are spread last, so they can add a gaze or a tilt and would also replace
 * mood, arms or holds if given.
 */
const both = (mood: Mood, more: PersonOptions = {}): PersonOptions => ({
  mood,
  armsDo: [{ to: [-94, 292] }, { to: [94, 292] }],
  holds: [handset('#35BDB2'), handset('#9B78F0')],
  ...more,
});

/**
 * The left window hole, x 166 to 366 and y 318 to 584. The same window is written as 166, 318,
 * 200, 266 for its frame and its kitchen; move one without the others and the wall no longer opens
 * onto the room.
 */
const LEFT = path`M166,318H366V584H166z`;
/**
 * The left hole mirrored about x 500: 1000 - 366 = 634.
 */
const RIGHT = path`M634,318H834V584H634z`;
/**
 * One sheet, 1000 by 1750, behind both the playing scene and the tall closing screen.
 */
const sky = fill('M0,0h1000v1750h-1000z', gradient(['#4A3F8F', '#FF9E7A']));
/**
 * Nine towers, 60 apart and 50 wide, rise 120 to 247 above foot; tower 1 gets 120 + 61 = 181. Each
 * path then drops 400, so the bottoms end unevenly below foot and need something in front of them.
 * Lit windows start no higher than foot - 90, below the lowest roof, so none floats in the sky.
 * Their columns repeat after eight, x 262 to 682, which leaves the ninth tower dark.
 */
const towers = (foot: number) =>
  stack(
    fill(
      Array.from({ length: 9 }, (_, i) => path`M${i * 60 + 250},${foot}v${-120 - ((i * 61) % 150)}h50v400h-50z`).join(
        '',
      ),
      '#4A3A72',
    ),
    fill(
      Array.from({ length: 26 }, (_, i) =>
        roundRect(262 + ((i * 60) % 480), foot - 90 + ((i * 37) % 150), 10, 14, 2),
      ).join(''),
      '#FFE38A',
    ),
  );
/** What one sees through a kitchen window: light, tiles, a lamp, ladles on their rail. */
const kitchen = (hole: readonly [x: number, y: number, width: number, height: number], tile: string) => {
  // The light reaches 10 units beyond the hole on each side. The frame's ink is 26 wide and
  // centred on the edge, so it covers that overlap and no gap shows between wall and room.
  const [x, y, w, h] = hole;
  return stack(
    fill(path`M${x - 10},${y - 10}h${w + 20}v${h + 20}h${-w - 20}z`, '#FFE9B0'),
    line([1, 2, 3, 4].map((i) => path`M${x},${y + i * 56}h${w}`).join(''), tile, 5),
    line(path`M${x + w / 2},${y - 10}v26`, INK, 6),
    cel(path`M${x + w / 2 - 36},${y + 40}l18,-28h36l18,28z`, '#FF9F5A', { line: 4 }),
  );
};
/** The front of a house between two lines, with its window open. */
const front = (x: number, width: number, height: number, colour: string) =>
  cel(path`M${x},-20h${width}V${height}h${-width}z`, colour, {
    inside: line(
      Array.from(
        { length: Math.ceil(height / 44) },
        (_, i) =>
          path`M${x + ((i * 97) % (width - 90)) + 10},${i * 44 + 20}h60M${x + ((i * 163) % (width - 90)) + 10},${i * 44 + 42}h34`,
      ).join(''),
      shade(colour, 0.12),
      6,
    ),
  });
/**
 * Needs the same hole twice, as a path for the strokes and as numbers for curtains and sill.
 * Painted after the wall, its strokes hide the cut edge. The sill comes last and starts 4 above
 * the hole's bottom: 318 + 266 - 4 = 580 in the street, which is why the scene sets things down at
 * y 582.
 */
const frame = (hole: string, [x, y, w, h]: readonly [number, number, number, number], colour: string) =>
  stack(
    line(hole, INK, 26),
    line(hole, '#FFF6E3', 15),
    [-1, 1].map((way) => {
      // The curtain hangs from this side and -way * 34 turns it inwards: from the left edge it
      // goes 34 to the right, from the right edge 34 to the left.
      const edge = way < 0 ? x : x + w;
      return cel(
        path`M${edge},${y}h${-way * 34}Q${edge - way * 30},${y + h * 0.4} ${edge},${y + h * 0.62}z`,
        light(colour, 0.35),
        {
          line: 4,
        },
      );
    }),
    cel(roundRect(x - 22, y + h - 4, w + 44, 22, 6), '#FFF6E3'),
  );
/**
 * Posts stand 46 apart, starting 24 in, and their number is rounded from the width: 228 / 46 gives
 * 5, at x 410 to 594 for the street's rail. Handrail and deck are painted afterwards and cover
 * both ends of the posts.
 */
const rail = (x: number, width: number, top: number, depth: number) =>
  stack(
    line(
      Array.from({ length: Math.round(width / 46) }, (_, i) => path`M${x + 24 + i * 46},${top}v${depth}`).join(''),
      INK,
      15,
    ),
    line(
      Array.from({ length: Math.round(width / 46) }, (_, i) => path`M${x + 24 + i * 46},${top}v${depth}`).join(''),
      '#C9D0E8',
      6,
    ),
    cel(roundRect(x - 6, top - 12, width + 12, 24, 6), '#E4E9F7'),
    cel(path`M${x - 6},${top + depth}h${width + 12}v30h${-width - 12}z`, '#7F86AD'),
  );

/**
 * Goes in front of the people, who are seen through the two cut-out holes; the kitchens belong to
 * the background behind them. The walls stop at x 386 and begin again at 614, and the bridge rail
 * fills exactly those 228 units.
 */
const street = stack(
  cutOut(front(-20, 406, 800, MINT), LEFT),
  cutOut(front(614, 406, 800, PINK), RIGHT),
  frame(LEFT, [166, 318, 200, 266], MINT),
  frame(RIGHT, [634, 318, 200, 266], PINK),
  rail(386, 228, 540, 80),
  line('M386,196Q500,236 614,196', INK, 5),
  at(prop('socks', 62), 448, 242),
  at(prop('t-shirt', 74), 546, 248),
);

/**
 * One drawing for the three on the oven and for the picture exported under this name.
 */
const potato = prop('roasted-sweet-potato', 60);
/**
 * The order of the list matters: the two outer potatoes are laid down first, and the last, with
 * index 2, sits 16 higher in the middle and overlaps them.
 */
const oven = stack(
  barrel({ width: 116, colour: '#8A7A86' }),
  [-34, 34, 0].map((x, i) => at(potato, x, i === 2 ? -182 : -166)),
  line('M-20,-222q-12,-16 0,-32t0,-32M22,-222q-12,-16 0,-32t0,-32', '#FFFFFF', 7, { opacity: 0.7 }),
);

/** What stands on both sills, question by question; in the third they hold it. */
const KITCHENS = [
  ['dumpling', 'fish', 'fish', 'poultry-leg'],
  ['cat', 'red-paper-lantern', 'red-paper-lantern', 'tulip'],
  undefined,
  ['red-apple', 'banana', 'watermelon', 'lemon'],
  ['tomato', 'potato', 'carrot', 'leafy-green'],
  ['duck', 'dog', 'parrot', 'rabbit'],
  ['shortcake', 'lollipop', 'dango', 'soft-ice-cream'],
  ['chopsticks', 'thong-sandal', 'thong-sandal', 'teapot'],
] as const;
/** The questions about food: it comes on plates. */
const SERVED: ReadonlySet<number> = new Set([1, 4, 5, 7]);
/**
 * The plate's rim is at y -12 while served food stands at -8, so the plate, painted afterwards,
 * hides the lowest part of the food and it seems to lie inside.
 */
const dish = cel('M-38,-12H38Q30,2 16,2H-16Q-30,2 -38,-12z', '#FFFFFF', { line: 4 });
/**
 * Two things side by side, 44 to either side of the origin. Served food is drawn smaller and
 * lifted onto a plate; otherwise the second entry of the stack is false and no plate appears. A
 * plate is 76 wide, so two of them leave 12 between them.
 */
const onSill = (first: string, second: string, served: boolean) =>
  stack(
    [first, second].map((name, i) =>
      at(stack(at(onFeet(prop(name, served ? 62 : 74)), 0, served ? -8 : 0), served && dish), i ? 44 : -44, 0),
    ),
  );

/** They go on without him. */
const calling = (who: string, colour: string) =>
  phone(
    stack(
      fill(path`M-90,-160H90V160H-90z`, light(colour, 0.72)),
      cel(ellipse(0, -38, 44), light(colour, 0.45), { line: 4 }),
      at(words(who, 40), 0, -38),
    ),
    { height: 170, colour },
  );
/**
 * The tail points against way: with 1 it goes down to the left, with -1 to the right. Tail and
 * bubble each have an outline, so a plain white patch over the joint removes the line between them
 * before the words go on.
 */
const says = (text: string, way: number) =>
  stack(
    cel(path`M${-way * 10},24L${-way * 34},52L${-way * 36},20z`, '#FFFFFF', { line: 4 }),
    cel(roundRect(-58, -30, 116, 60, 24), '#FFFFFF', { line: 4 }),
    fill(path`M${-way * 12},18L${-way * 30},36L${-way * 33},18z`, '#FFFFFF'),
    words(text, 32),
  );
/**
 * Order makes the knot: telephones first, then the hanging end, then the lower and the upper wrap,
 * so that the end comes out from beneath. The telephones lean 7 degrees in opposite directions.
 * Both bubbles say "Have you eaten?", with tails turned inwards.
 */
const tuckedIn = stack(
  at(calling('妈', '#35BDB2'), -46, -92, { turn: 7 }),
  at(calling('阿姨', '#9B78F0'), 46, -92, { turn: -7 }),
  // Twice around both, and one end hangs down.
  cel('M44,-44L92,-52L100,44H52z', SCARF, { line: 4.5, inside: line('M40,10H110M40,26H110', '#FFD0D8', 6) }),
  line('M60,46v14M76,46v14M92,46v14', SCARF, 6),
  cel('M-104,-38Q0,-14 104,-44Q112,-26 102,-8Q0,18 -100,-4Q-112,-20 -104,-38z', SCARF, {
    line: 4.5,
    inside: line('M-70,-40l4,50M-40,-40l4,50M30,-40l-2,50M62,-44l-4,50', '#FFD0D8', 6),
  }),
  cel('M-102,-72Q0,-36 106,-66Q114,-46 102,-30Q0,-2 -100,-34Q-112,-54 -102,-72z', light(SCARF, 0.12), {
    line: 4.5,
    inside: line('M-72,-74l4,50M-42,-64l4,50M28,-66l-2,50M60,-70l-4,50', '#FFD0D8', 6),
  }),
  // Both ask the same.
  at(says('吃了吗', -1), -84, -226),
  at(says('吃了吗', 1), 84, -226),
);

/** Whoever lives below hears both ends as well. */
const annoyed = (who: PersonOptions, curtain: string) =>
  at(
    stack(
      atWindow({}, { curtain, part: 'back' }),
      clipTo(at(bust({ ...who, armsDo: ['ears', 'ears'] }, 74), 0, 30, { scale: 0.9 }), 'M-190,-380H190V4H-190z'),
      cel(roundRect(-116, 0, 232, 20, 5), '#FFF6E3'),
    ),
    0,
    0,
    { scale: 0.72 },
  );

/**
 * Windows of the closing picture as x, y, width, height, mirrored about the middle: 1000 - 136 -
 * 186 = 678. Kitchens, wall cut-outs and frames all take them from here.
 */
const HOLES = [
  [136, 500, 186, 270],
  [678, 500, 186, 270],
] as const;
/**
 * Turns such a rectangle into a closed outline; the first one runs from 136,500 to 322,770.
 */
const holePath = ([x, y, w, h]: readonly [number, number, number, number]) => path`M${x},${y}h${w}v${h}h${-w}z`;
/**
 * The back layer of the ending; the mothers stand between it and evening2. Stars come from
 * remainders, so they stay put, and their y keeps below 680 while the highest tower top is at 713.
 */
const evening = ownScreen(
  sky,
  fill(Array.from({ length: 30 }, (_, i) => ellipse((i * 137) % 1000, 420 + ((i * 83) % 260), 3)).join(''), '#FFFFFF'),
  put(stack(shine(150, '#FFF0B0', 0.6), cel(ellipse(0, 0, 46), '#FFE99A')), 500, 560),
  at(towers(960), 0, 0),
  kitchen(HOLES[0], '#F2D48A'),
  kitchen(HOLES[1], '#F2C79A'),
);
/**
 * The front layer, whose holes show the mothers. Food stands at y 768, just under the sill's top
 * edge at 500 + 270 - 4 = 766. The board at 1262 is the seat for the two men, whom the scene adds
 * afterwards at 1260.
 */
const evening2 = stack(
  cutOut(front(-20, 360, 1400, MINT), holePath(HOLES[0])),
  cutOut(front(660, 360, 1400, PINK), holePath(HOLES[1])),
  frame(holePath(HOLES[0]), HOLES[0], MINT),
  frame(holePath(HOLES[1]), HOLES[1], PINK),
  cel('M-20,1270H1020V1420H-20z', '#6F6A98'),
  at(shine(300, '#FFC46B', 0.7), 500, 1210),
  rail(340, 320, 930, 90),
  at(annoyed({ ...LOOKS.landlady, mood: 'angry' }, '#FFD75E'), 214, 1090),
  at(annoyed({ ...LOOKS.grandpa, mood: 'dizzy' }, '#7CC7E8'), 786, 1090),
  at(onSill('dumpling', 'fish', true), 230, 768),
  at(onSill('fish', 'poultry-leg', true), 770, 768),
  cel(roundRect(396, 1262, 296, 44, 6), '#A9A4CC'),
);

/**
 * KITCHENS becomes left1, right1 and so on, counted from 1 as SERVED is. The third entry is
 * undefined and yields no pictures, so left3 and right3 do not exist and scene and rules must skip
 * them. In that round the mothers use their fourth picture, with spoon and broom in hand. For mum
 * and other, the result of calls or answers is spread last and settles mood, arms and telephone.
 */
export default pictures('f23702', {
  bg: ownScene(
    sky,
    towers(600),
    kitchen([166, 318, 200, 266], '#F2D48A'),
    kitchen([634, 318, 200, 266], '#F2C79A'),
    fill('M380,740H620V800H380z', '#6F6A98'),
  ),
  street,
  nan: rival(
    'chengNuo',
    { wears: [['scarf', SCARF]] },
    {
      whole: [both('scared'), both('happy', { look: -1 }), both('doubt', { look: 1 }), both('wink', { tilt: 8 })],
    },
  ),
  nv1: rival(
    'yanLi',
    { ...MUM, look: 1 },
    { whole: [calls('smug'), calls('doubt'), calls('happy'), calls('smug', prop('spoon', 110))] },
  ),
  nv2: rival(
    'heManyi',
    { ...OTHER, look: -1 },
    { whole: [answers('smug'), answers('doubt'), answers('happy'), answers('smug', prop('broom', 130))] },
  ),
  ...Object.fromEntries(
    KITCHENS.flatMap((things, i) =>
      things
        ? [
            [`left${i + 1}`, onSill(things[0], things[1], SERVED.has(i + 1))],
            [`right${i + 1}`, onSill(things[2], things[3], SERVED.has(i + 1))],
          ]
        : [],
    ),
  ),
  seller: guest('卖红薯的', {
    age: 'old',
    outfit: 'coat',
    colour: '#5B7FD0',
    wears: ['beanie'],
    mood: 'happy',
    look: -1,
  }),
  oven,
  potato,
  bird: onFeet(prop('bird', 72)),
  shouji: prop('mobile-phone', 90),
  evening,
  evening2,
  tuckedIn,
  mum: rival('严丽', { ...MUM, look: 1, ...calls('laugh') }),
  other: rival('何曼仪', { ...OTHER, look: -1, ...answers('laugh') }),
  boy: rival('程诺', {
    ...LOOKS.chengNuo,
    pose: 'sit',
    mood: 'love',
    look: -1,
    armsDo: ['hold', 'hold'],
    holds: [undefined, prop('roasted-sweet-potato', 96)],
  }),
  friend: rival('卖红薯的', {
    age: 'old',
    outfit: 'coat',
    colour: '#5B7FD0',
    wears: ['beanie'],
    pose: 'sit',
    mood: 'happy',
    look: 1,
    armsDo: ['hold', 'hold'],
    holds: [prop('roasted-sweet-potato', 96), undefined],
  }),
  head1: head(MUM),
  head2: head(LOOKS.chengNuo),
  banner: poster('#5A4A9A', 'night', [tuckedIn, 151, 186, { scale: 0.62 }]),
});
