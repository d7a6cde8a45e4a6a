/** After the cloudburst: forty-five brown figures around one goal, and at home everything is still cold. */
import {
  at,
  bust,
  C,
  cel,
  clipTo,
  crowd,
  type Drawing,
  drop,
  ellipse,
  embrace,
  fill,
  fit,
  framed,
  grip,
  LOOKS,
  ladle,
  line,
  live,
  onFeet,
  onSurface,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  portrait,
  prop,
  put,
  rod,
  roundRect,
  rowingBoat,
  scarecrowBody,
  small,
  sofa,
  stack,
  suona,
  toCard,
  WOOD,
  words,
} from '../../../../kit/index.ts';
import { HEIGHT, WIDTH } from './index.ts';

/**
 * Shared by the clods on the players, the unwashed ball, the dirty shirts and the puddles on the
 * banner, so that all of it is the same mud.
 */
const MUD = '#9A6B45';
/**
 * The darker partner of MUD: edges of the clods, muddy hair, footprints, and the ground under the
 * cut fruit.
 */
const DARK = '#6B4A32';
/**
 * Gives a list in the order of the names, and that order matters: the tool at a position goes to
 * the id at the same position in the team. The size of 90 is provisional, as player() fits each
 * tool into 64 by 64.
 */
const props = (...names: readonly string[]) => names.map((name) => prop(name, 90));
/** Who they are: ids, what each has in hand, how they look when clean, and their colour. */
const TEAMS: readonly (readonly [
  ids: readonly number[],
  tools: readonly Drawing[],
  look: PersonOptions,
  colour: string,
])[] = [
  [
    [1, 2, 3, 4, 5],
    [at(ladle(), 0, 0, { turn: 40 }), ...props('kitchen-knife', 'fire', 'steaming-bowl', 'salt')],
    { wears: ['chef'] },
    '#F1F1F6',
  ],
  [[6, 7, 8, 9, 10], props('razor', 'scissors', 'lotion-bottle', 'ph:hair-dryer', 'broom'), {}, '#F08AB5'],
  [
    [11, 12, 13, 14, 15],
    props('net-with-handle', 'canoe', 'thread', 'fish', 'fishing-pole'),
    { wears: ['bambooHat'] },
    '#4FA3D9',
  ],
  [[16, 17, 18, 20, 21], props('envelope', 'ph:stamp', 'love-letter', 'bicycle', 'bicycle-bell'), {}, '#4E9A6A'],
  [[51, 23, 24, 25, 26], props('wood', 'carpentry-saw', 'thread', 'hammer', 'chair'), {}, '#E0903F'],
  [
    [27, 28, 29, 30, 31],
    props('watering-can', 'scissors', 'pile-of-poo', 'seedling', 'cactus'),
    { wears: ['flower'] },
    '#E8455E',
  ],
  [
    [32, 33, 34, 35, 36],
    props('yarn', 'scarf', 'thread', 'sewing-needle', 'knot'),
    { age: 'old', sex: 'f', hair: 'bun' },
    '#9B78F0',
  ],
  [
    [37, 38, 39, 40, 41],
    [
      ...props('musical-note', 'wind-face'),
      at(suona(), 0, 0, { scale: 0.5, turn: 24 }),
      ...props('long-drum', 'running-shoe'),
    ],
    {},
    '#F2C14E',
  ],
  [
    [42, 43, 44, 45, 46],
    props('kitchen-knife', 'fire', 'folding-hand-fan', 'adhesive-bandage', 'honey-pot'),
    {},
    '#F7A43A',
  ],
];
/**
 * Read at (i + team) % 5, so the five of a team differ, and each team starts one further along
 * than the one before it.
 */
const HAIRS = ['short', 'spiky', 'crew', 'fringe', 'curly'] as const;
/**
 * Read at (i * 2 + team) % 5. Steps of two through five entries meet each of them once, so a team
 * shows all five moods: the first team gets laugh, smug, happy, dizzy and doubt.
 */
const MOODS = ['laugh', 'dizzy', 'smug', 'doubt', 'happy'] as const;
/**
 * Works out a player from two numbers and nothing random, so the muddy and the washed picture show
 * the same person. Team counts from 0 here, while the groups in index.ts count from 1: team 6 is
 * group 7.
 */
const lookOf = (team: number, i: number, clean = true): PersonOptions => {
  // Skips ids and tools, and takes wears out of the rest. Were it left in look, the spread below
  // would put the hat back on a muddy head. The fallback is a plain player in blue for a team that
  // is not in the list.
  const [, , { wears, ...look }, colour] = TEAMS[team] ?? [[], stack(), {}, C.blue];
  // Team 6 is all women; elsewhere it is whoever has a sum divisible by three. In the first team
  // these are positions 0 and 3, in the second only position 2.
  const sex = team === 6 || (team + i) % 3 === 0 ? 'f' : 'm';
  // The order of the entries counts. What the team prescribes comes after the general values and
  // replaces them, as age and bun do for team 6, and wears comes last so that the mud can take it
  // away.
  return {
    sex,
    hair: sex === 'f' && team !== 6 ? (['bob', 'tail', 'twin', 'bun', 'long'] as const)[i] : HAIRS[(i + team) % 5],
    skin: (i + team) % 4 ? 'light' : 'tan',
    outfit: 'sport',
    colour,
    mood: MOODS[(i * 2 + team) % 5],
    ...look,
    // Hats have gone in the mud.
    wears: clean ? wears : undefined,
  };
};
/** Two clods from above, which run down beside the eyes; hair, face and a piece of the shirt are still to be seen. */
const CLODS =
  'M-84,-34Q-74,-84 -24,-86Q12,-80 6,-50Q0,-34 -14,-32Q-20,-26 -22,-16Q-27,-8 -31,-18Q-35,-24 -38,-14L-39,12Q-45,26 -51,12L-52,-8Q-84,0 -84,-34z' +
  'M20,-64Q40,-88 66,-62Q86,-34 72,-4Q62,8 54,-4Q50,-14 47,-4L46,6Q41,16 36,6L35,-18Q26,-22 22,-34Q8,-46 20,-64z';
/**
 * Expects the coordinates of a portrait, with the face around the origin. The mud on the shirt
 * begins at -14 and leaves the left side free, because the colour there is what tells the team.
 * The light flecks come last, or the clods would cover them.
 */
const caked = (one: Drawing) => {
  // Both ellipse() and CLODS are path data, so they can be added as strings; the fill and the dark
  // edge then follow the same shapes.
  const splashes = ellipse(-24, 17, 13, 8) + ellipse(22, 23, 8, 5);
  return onSurface(
    one,
    stack(
      fill(CLODS + splashes, MUD),
      line(CLODS + splashes, DARK, 4),
      fill('M-14,36Q6,48 16,40Q34,34 46,42Q64,36 84,42V96H-14z', MUD),
      fill(ellipse(-40, -62, 15, 6) + ellipse(46, -54, 9, 5), '#C39A70'),
    ),
  );
};
/**
 * Makes both pictures of a player, the muddy one and the washed one. The tool goes on after the
 * mud and at the same spot in both, so it is never smeared over: together with the strip of shirt
 * it is what one has to go by. A position without a tool gets an empty drawing.
 */
const player = (team: number, i: number, clean: boolean) => {
  // Kept under its own name because the frame below is taken from it. Measured with mud and tool,
  // the picture could change its size and the face would no longer sit in the middle of it.
  const one = portrait(lookOf(team, i, clean));
  // Only the figure is caked, before the tool is added.
  const seen = clean ? one : caked(one);
  return framed(
    stack(seen, at(fit(TEAMS[team]?.[1][i] ?? stack(), 64, 64), 32, 38)),
    one.x,
    one.y,
    one.width,
    one.height,
  );
};

/** What waits at home. Their upper edge is at 0, and five people look over it. */
const wheel = (x: number) =>
  stack(cel(ellipse(x, 108, 30), '#4A4458'), cel(ellipse(x, 108, 12), '#D9D3E6', { line: 4 }));
/**
 * In the order of TEAMS and of the groups in index.ts, since the export numbers them by position:
 * the first becomes home1. The first drawing stands in front of the people, the second, if there
 * is one, behind them; only the hairdresser's mirror and the sofa have one, as back2 and back7.
 * The goal, at index 4, is used again in the feast, so a change to it shows in both.
 */
const HOMES: readonly (readonly [before: Drawing, behind?: Drawing])[] = [
  // A pan in which they would all fit, and no fire.
  [
    stack(
      cel(roundRect(-150, 60, 300, 90, 10), '#C9735A', {
        inside: line(
          'M-150,90H150M-150,120H150M-90,60v30M30,60v30M-30,90v30M90,90v30M-90,120v30M40,120v30',
          '#A85A45',
          4,
        ),
      }),
      cel('M-40,150V116Q0,76 40,116V150z', '#3A2A3A'),
      cel('M-176,0H176Q160,88 0,92Q-160,88 -176,0z', '#5B5470', {
        inside: line('M-150,22Q-130,62 -60,74', '#8A82A6', 8),
      }),
    ),
  ],
  // A mirror and nobody in it.
  [
    stack(
      cel(roundRect(-172, 0, 344, 34, 10), '#F7F5FF'),
      cel(roundRect(-156, 34, 312, 104, 8), '#F08AB5', { inside: line('M-52,34V140M52,34V140', '#C9688F', 5) }),
      prop('barber-pole', 130, { x: -172, y: 64 }),
      prop('barber-pole', 130, { x: 172, y: 64 }),
      prop('scissors', 62, { x: 0, y: 84 }),
    ),
    cel(roundRect(-166, -186, 332, 200, 30), '#BFE0F5', {
      inside: line('M-120,-20L-30,-180M-80,-20L10,-180', '#FFFFFF', 12, { opacity: 0.7 }),
    }),
  ],
  [
    stack(
      fill(ellipse(0, 84, 210, 40), '#7CC7E8'),
      at(rowingBoat({ width: 372, colour: '#4FA3D9' }), 0, 66, { scale: 1.02 }),
    ),
  ],
  [
    stack(
      wheel(-110),
      wheel(110),
      cel(roundRect(-172, 0, 344, 104, 12), '#3F9A62', { inside: fill('M-180,70H180V110H-180z', '#2F7A4C') }),
      at(words('邮政', 50, { colour: '#FFE27A' }), -60, 40),
      prop('package', 66, { x: 92, y: 44 }),
    ),
  ],
  // They have built the goal, and sit on it.
  [
    stack(
      fill('M-236,14H236L206,250H-206z', '#5A7A3A', { opacity: 0.35 }),
      line(
        Array.from({ length: 13 }, (_, i) => path`M${-228 + i * 38},14L${-198 + i * 33},250`).join('') +
          Array.from({ length: 7 }, (_, i) => path`M${-234 + i * 5},${44 + i * 33}H${234 - i * 5}`).join(''),
        '#FFFFFF',
        4,
        { opacity: 0.85 },
      ),
      cel(roundRect(-262, 0, 26, 290, 8), WOOD.rail),
      cel(roundRect(236, 0, 26, 290, 8), WOOD.rail),
      cel(roundRect(-272, -8, 544, 30, 8), '#E8B878', {
        inside: line('M-250,8H-120M-60,4H90M140,10H250', '#C8905A', 4),
      }),
    ),
  ],
  [
    stack(
      cel('M-176,0H176L150,132H-150z', '#D9784F', { inside: fill('M-180,0H180V26H-180z', '#F09A6A') }),
      prop('tulip', 96, { x: -146, y: -34 }),
      prop('sunflower', 100, { x: 148, y: -34 }),
      prop('blossom', 54, { x: 0, y: 80 }),
    ),
  ],
  // One scarf is enough for five laps.
  [
    stack(
      cel('M-166,0Q0,26 166,0V110Q0,136 -166,110z', '#B79AF5', {
        inside: stack(
          [-130, -78, -26, 26, 78, 130].map((x, i) => line(path`M${x},0V140`, i % 2 ? '#F7A8C9' : '#FFE27A', 16)),
        ),
      }),
      rod('M120,96L196,14M138,112L206,44', '#F2C14E', 6, { line: 3.5 }),
    ),
    at(sofa({ width: 400, colour: '#6FA8A0' }), 0, 130),
  ],
  [
    stack(
      cel(ellipse(0, 78, 168, 70), '#C9363F'),
      cel(ellipse(0, 26, 172, 40), '#FFE9C9'),
      at(words('喜', 66, { colour: '#FFD24D' }), 0, 100),
      at(suona(), -182, 40, { scale: 0.8, turn: 14 }),
      at(suona(), 182, 40, { scale: 0.8, turn: -14 }),
    ),
  ],
  [
    stack(
      [-114, 0, 114].map((x, i) =>
        stack(
          cel(roundRect(x - 56, 8, 112, 120, 6), i % 2 ? '#FFD24D' : '#F7E3A8', {
            inside: line(path`M${x - 56},48H${x + 56}M${x - 56},88H${x + 56}`, '#C9963A', 5),
          }),
          cel(roundRect(x - 24, 100, 48, 12, 6), '#4A3020', { line: 3 }),
          cel(roundRect(x - 62, 0, 124, 18, 5), '#C8905A'),
        ),
      ),
      prop('honeybee', 46, { x: 60, y: 66 }),
      prop('honeybee', 38, { x: -170, y: 30 }),
    ),
  ],
];

/** What they have kicked all afternoon. */
const ball = stack(
  cel('M-104,0Q-104,-100 0,-102Q104,-100 106,0Q104,98 0,100Q-104,98 -104,0z', MUD, {
    line: 6,
    inside: stack(
      fill(ellipse(-30, -44, 26, 15) + ellipse(44, 30, 20, 12) + ellipse(-44, 40, 14, 9), '#B98A60'),
      fill(ellipse(30, -50, 10, 7) + ellipse(2, 58, 12, 7), DARK),
      // Where boots have rubbed it, it is no leather.
      fill('M-84,-34Q-60,-84 -16,-78Q-2,-50 -30,-34Q-40,4 -74,2zM34,8Q76,-14 92,16Q84,66 44,70Q18,44 34,8z', '#D3DC55'),
      fill(
        [-62, -44, -28].map((x, i) => ellipse(x, -40 - i * 10, 4, 3)).join('') +
          [50, 62, 74].map((x, i) => ellipse(x, 24 + (i % 2) * 18, 4, 3)).join(''),
        '#A9B53A',
      ),
    ),
  }),
  cel('M4,-94Q20,-150 84,-140Q66,-92 4,-94z', '#5CC94C', { inside: line('M8,-96Q40,-112 76,-136', '#2F8A3A', 4) }),
);
/**
 * The mud comes after the look and wins: hair colour, shirt and whatever the person wore are
 * replaced, not added to. Mood and direction of the eyes pass through from the look.
 */
const dirty = (look: PersonOptions): PersonOptions => ({
  ...look,
  wears: ['mud'],
  hairColour: DARK,
  colour: MUD,
  outfit: 'sport',
});
/**
 * Shared by the loose segment and the chambers of the cut fruit, so that one is seen to come out
 * of the other.
 */
const PINK = '#F78A8A';
/** What one gets out of it: a peeled segment, its thin white edge inside. */
const segment = cel('M-14,-104Q-104,0 -14,104Q34,70 34,0Q34,-70 -14,-104z', PINK, {
  line: 7,
  inside: stack(
    line('M-14,-104Q34,-70 34,0Q34,70 -14,104', '#FFF6E3', 24),
    line('M-40,-44l20,8M-54,-8h22M-50,30l20,-8M-26,64l12,-12', '#FFC3BC', 7),
  ),
});
/**
 * The same segment at 0.62, about 129 long, and turned by 80 degrees so that it lies nearly flat.
 * It is lifted by 26 to rest above the hand and not across it.
 */
const bite = at(segment, 0, -26, { scale: 0.62, turn: 80 });
/**
 * Turns a direction and a distance into x and y, with 0 pointing up and the angle growing
 * clockwise, as y runs downwards. With a length of 98, 0 degrees gives 0, -98 and 90 degrees gives
 * 98, 0.
 */
const turned = (degrees: number, length: number) => {
  // Math.sin and Math.cos take radians: 40 degrees are about 0.698.
  const angle = (degrees * Math.PI) / 180;
  return [Math.sin(angle) * length, -Math.cos(angle) * length] as const;
};
/** The ball, washed and cut in half: nine rooms, two of them empty by now. */
const pomelo = stack(
  cel(ellipse(0, 0, 232, 226), '#CFDA4C', {
    line: 8,
    inside: stack(
      fill(ellipse(0, 0, 204, 198), '#FFF9E6'),
      // Nobody has washed behind its ears.
      fill(ellipse(-170, 150, 74, 40) + ellipse(150, 176, 84, 34) + ellipse(196, -110, 24, 44), MUD, { opacity: 0.9 }),
    ),
  }),
  Array.from({ length: 9 }, (_, i) => {
    // Nine chambers, 40 degrees apart. The same angle places a chamber and turns it, which makes
    // its point face the middle. That point is 84 * 0.98, about 82, from the chamber's own origin,
    // so all of them stop some 16 short of the centre and leave the white core. Change the number
    // of chambers and the 40 has to change with it.
    const [x, y] = turned(i * 40, 98);
    // These lie at 120 and 240 degrees, at the lower right and the lower left. They keep their
    // outline, but pale, thinner and without the streaks, so that they read as hollows.
    const isEaten = i === 3 || i === 6;
    return at(
      cel('M0,84Q-12,76 -54,-46Q-50,-84 0,-88Q50,-84 54,-46Q12,76 0,84z', isEaten ? '#F3E3C0' : PINK, {
        line: isEaten ? 3 : 5,
        inside: isEaten ? stack() : line('M-22,-54l6,20M4,-62v22M26,-48l-6,18M-6,-16l3,18', '#FFC3BC', 7),
      }),
      x,
      y,
      { turn: i * 40, scale: 0.98 },
    );
  }),
  cel('M-4,-222Q44,-270 136,-252Q104,-190 -4,-222z', '#5CC94C', {
    line: 7,
    inside: line('M8,-224Q62,-238 116,-244', '#2F8A3A', 6),
  }),
  cel(roundRect(-14, -246, 24, 34, 8), '#8A5A3C', { line: 5 }),
);
/** Each has an opinion of it: sweet, sour, or his already. */
const TASTES: readonly PersonOptions[] = [
  { mood: 'love', armsDo: ['hips', 'cheer'], holds: [undefined, bite] },
  { mood: 'sick', armsDo: ['cover', 'cheer'], holds: [undefined, bite] },
  { mood: 'shock', armsDo: ['cheer', 'cheer'], holds: [bite, undefined] },
  { mood: 'cry', armsDo: ['cheer', 'hips'], holds: [bite, undefined] },
  { mood: 'smug', armsDo: ['cheer', 'cheer'], holds: [bite, bite] },
];
/**
 * Here i is the seat in the row at the feast, not the position in the team. Seats 1 and 3 still
 * have mud on them, added to the hat and not in its place. The taste is spread last, since it has
 * to replace the mood from lookOf(); it sets no wears, so the mud stays.
 */
const eater = (look: PersonOptions, i: number): PersonOptions => ({
  ...look,
  wears: [...(look.wears ?? []), ...(i % 2 ? (['mud'] as const) : [])],
  ...TASTES[i],
});
/**
 * Centred on the origin. The patches are scattered by multiplying and taking the remainder, not by
 * chance, so the picture comes out the same each time. At 764 by 2160, patch 1 lies at 367 - 382 =
 * -15 and 541 - 1080 = -539, with radii 83 and 27. Patches near the edge stick out over it, which
 * is why the wall is clipped to its own size.
 */
const field = (width: number, height: number) =>
  stack(
    fill(path`M${-width / 2},${-height / 2}h${width}v${height}h${-width}z`, '#8FB45E'),
    Array.from({ length: 60 }, (_, i) =>
      fill(
        ellipse(
          ((i * 367) % width) - width / 2,
          ((i * 541) % height) - height / 2,
          70 + ((i * 13) % 70),
          20 + ((i * 7) % 18),
        ),
        i % 3 ? '#9A7048' : '#B08658',
        { opacity: 0.8 },
      ),
    ),
  );

/**
 * The ids come from TEAMS and have to agree with GROUPS in index.ts, gaps included: there is no
 * 19, and 51 leads the fifth team. The wall takes its size from index.ts, and its lower white
 * lines are 345 apart, like the rows in heightOf(). The feast is painted from back to front: sky,
 * crowd, the five eaters, then the goal that hides their lower halves, and last the fruit and the
 * two beside it.
 */
export default pictures('f22783', {
  wall: framed(
    clipTo(
      stack(
        field(WIDTH, HEIGHT),
        fill(path`M${-WIDTH / 2},${-HEIGHT / 2}h${WIDTH}v230h${-WIDTH}z`, '#BFE6F7'),
        fill(path`M${-WIDTH / 2},-874Q-180,-930 40,-880T${WIDTH / 2},-896v60h${-WIDTH}z`, '#7AA850'),
        line('M-600,-380H600M-600,-60H600M-600,285H600M-600,630H600', '#F4F4E6', 9, { opacity: 0.6 }),
      ),
      path`M${-WIDTH / 2},${-HEIGHT / 2}h${WIDTH}v${HEIGHT}h${-WIDTH}z`,
    ),
    -WIDTH / 2,
    -HEIGHT / 2,
    WIDTH,
    HEIGHT,
  ),
  ...Object.fromEntries(
    HOMES.flatMap(([before, behind], i) => [[`home${i + 1}`, before], ...(behind ? [[`back${i + 1}`, behind]] : [])]),
  ),
  ball,
  /** Who is missing here, washed. */
  // A clean shirt hangs ready for everybody.
  nobody: stack(
    line('M-24,-26L0,-40L24,-26M0,-40Q0,-50 8,-52', '#3D2436', 5),
    cel('M-18,-32L-48,-16L-38,10L-28,4V62H28V4L38,10L48,-16L18,-32Q0,-18 -18,-32z', '#FFFFFF', {
      line: 4.5,
      inside: line('M-50,0L-34,-8M50,0L34,-8M-30,50H30', '#8FD0EA', 7),
    }),
  ),
  // From the mud to the place where one belongs.
  steps: stack(
    [0, 46, 92].map((x, i) => {
      // Left and right foot in turn: the three prints are 46 apart and lie at -13, 13 and -13.
      const y = i % 2 ? 13 : -13;
      // The larger oval is ahead of the small one, so the track leads to the right. Whoever wants
      // another direction has to turn the whole picture.
      return fill(ellipse(x + 8, y, 15, 9) + ellipse(x - 16, y, 7, 7), DARK);
    }),
  ),
  shower: stack(
    fill(ellipse(0, 0, 186, 120), '#9FDCF7', { opacity: 0.55 }),
    Array.from({ length: 16 }, (_, i) => at(drop(20 + (i % 3) * 8), ((i * 97) % 320) - 160, ((i * 61) % 210) - 105)),
  ),
  // He holds the wrong woman, she the wrong man.
  wrong1: embrace(dirty({ ...LOOKS.thief, mood: 'shock' }), { ...LOOKS.yanLi, mood: 'love' }),
  wrong2: embrace({ ...LOOKS.landlady, mood: 'love' }, dirty({ ...LOOKS.jiaHao, mood: 'dizzy' })),
  rider: live('rider', { armsDo: ['ears', 'hips'], mood: 'shock' }),
  buffalo: onFeet(prop('water-buffalo', 170)),
  scarecrow: at(stack(scarecrowBody(), prop('t-shirt', 90, { x: -120, y: -270 })), 0, 0, { scale: 0.4 }),
  feast: ownScreen(
    at(field(1000, 1750), 500, 875),
    fill('M0,0H1000V690H0z', '#BFE6F7'),
    fill('M0,690Q250,650 500,680T1000,660V760H0z', '#7AA850'),
    // The other forty.
    crowd(11, 4).map((look, i) =>
      put(small(bust({ ...look, mood: 'laugh', armsDo: ['up', 'up'] }, 80), 0.34), 130 + i * 74, 652 - (i % 2) * 26),
    ),
    [0, 1, 2, 3, 4].map((i) =>
      put(small(bust(eater(lookOf([6, 0, 2, 5, 1][i] ?? 0, i + 1), i), 60), 0.78), 196 + i * 152, 716 - (i % 2) * 12),
    ),
    put(at(HOMES[4]?.[0] ?? stack(), 0, 0, { scale: 1.46 }), 500, 716),
    put(plaque('九个队 0 : 1 柚子', 40, { colour: '#3D3550' }), 500, 728),
    put(fill(ellipse(0, 0, 300, 44), DARK), 500, 1236),
    put(pomelo, 500, 1032),
    put(
      person({ ...LOOKS.rider, mood: 'laugh', pose: 'hug', hugs: at(segment, 0, 0, { scale: 1.1, turn: 14 }) }),
      226,
      1330,
    ),
    put(
      person({
        ...lookOf(7, 1),
        wears: ['mud'],
        mood: 'wink',
        look: -1,
        pose: 'hug',
        hugs: at(segment, 0, 0, { scale: 1.1, turn: -166 }),
      }),
      774,
      1330,
    ),
  ),
  ...Object.fromEntries(
    TEAMS.flatMap(([ids], team) =>
      ids.flatMap((id, i) => [
        [id, player(team, i, false)],
        [`done${id}`, player(team, i, true)],
      ]),
    ),
  ),
  banner: toCard(
    framed(
      stack(
        fill('M-40,-40H342V240H-40z', '#8FB45E'),
        fill(ellipse(60, 180, 110, 30) + ellipse(260, 176, 90, 24), MUD),
        at(small(bust(dirty({ ...LOOKS.jiaHao, mood: 'love', look: 1 }), 90), 0.62), 50, 186),
        at(small(bust(dirty({ ...LOOKS.yanLi, mood: 'love', look: -1 }), 90), 0.62), 252, 186),
        at(ball, 151, 122, { scale: 0.72 }),
        at(grip({}, 0.8), 92, 128, { turn: 78 }),
        at(grip({}, 0.8), 212, 128, { turn: -78 }),
      ),
      0,
      12,
      302,
      176,
    ),
  ),
});
