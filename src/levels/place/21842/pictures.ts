/** The first day of spring in six corners of one country. */
import {
  at,
  basin,
  bust,
  C,
  calendar,
  card,
  cel,
  clipTo,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  frozen,
  gradient,
  head,
  INK,
  line,
  note,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  plaque,
  potted,
  prop,
  puddle,
  put,
  rod,
  roundRect,
  row,
  scene,
  slipper,
  snowDrift,
  stack,
  steaming,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

/**
 * The outline peaks at y -34, so the seedling that thing 28 stacks on it at y -40 grows out of its
 * tip.
 */
const comb = cel('M-24,30Q-30,-20 0,-34Q30,-20 24,30Q0,44 -24,30z', '#E8C98A', {
  inside: line('M-26,8h52M-28,-8h56', '#A87B3C', 4),
});
/**
 * The centres are 32 apart, less than the size of 40, so the two crowd each other and the right
 * one, stacked last, lies in front.
 */
const pears = stack([-16, 16].map((x) => frozen(prop('pear', 40, { x }))));
/**
 * The red loop runs down to y -20, past the top of the body at about -24, and is stacked first so
 * that the body hides its end. The clapper comes last and overlaps the rim at y 26.
 */
const bell_ = stack(
  line('M0,-40V-20', C.red, 6),
  cel('M-24,26Q-26,-22 0,-24T24,26z', '#E0A03C'),
  cel(ellipse(0, 30, 7), '#8A5A3C', { line: 3 }),
);
/**
 * A quadratic curve gets only halfway to its control point, so the canopy peaks at (-40 - 118) / 2
 * = -79, where the middle rib starts. This drawing is both the picture of thing 26 and, at 1.7
 * times the size, what p2 holds up; a change shows in both.
 */
const brolly = stack(
  rod('M0,-60V60', '#C98A4E', 4, { line: 2.5 }),
  cel('M-84,-40Q0,-118 84,-40Q42,-52 0,-40T-84,-40z', '#E8605A', {
    inside: line('M0,-80V-40M-40,-66L-42,-44M40,-66L42,-44', '#FFE3C4', 4),
  }),
);
/**
 * Stacked from the bottom up at y 12, 3 and -6: each disc covers the one before it except for a
 * rim of 9. Reversed, the pile would seem to be seen from below.
 */
const cakes = stack([0, 1, 2].map((i) => cel(ellipse(0, 12 - i * 9, 36, 12), '#F7E0A8', { line: 3.5 })));
/**
 * The blossoms come after the herb, so they lie on its leaves. The zeros in the destructuring are
 * never used with these full pairs; they only give x and y a plain number type where indexing may
 * yield undefined. The other lists of pairs do the same.
 */
const jasmine = potted(
  onFeet(
    stack(
      prop('herb', 70),
      [
        [-22, -20],
        [8, -34],
        [24, -10],
        [-6, 0],
      ].map(([x = 0, y = 0]) => prop('blossom', 22, { x, y, line: 3 })),
    ),
  ),
  { width: 52 },
);
/**
 * Even indexes give a blossom and odd ones a hibiscus, so three and two. The group is shared by
 * the loose shirt and by the chest and belly of p4 when he wears thing 41, which keeps the two
 * patterns alike.
 */
const blossoms = stack(
  [
    [-26, -14],
    [16, -20],
    [-4, 10],
    [30, 14],
    [-30, 28],
  ].map(([x = 0, y = 0], i) => prop(i % 2 ? 'hibiscus' : 'blossom', 24, { x, y, line: 0 })),
);
/**
 * The shared blossoms are centred no further out than x 30, so each sleeve, which reaches x 62,
 * gets one of its own. The pink is repeated by hand in what p4 wears as 41; change both.
 */
const shirt = stack(
  cel('M-26,-38L-62,-18L-50,10L-34,4V44H34V4L50,10L62,-18L26,-38Q0,-18 -26,-38z', '#FF7DA8', {
    inside: stack(
      at(blossoms, 0, 6),
      prop('blossom', 20, { x: -48, y: -8, line: 0 }),
      prop('blossom', 20, { x: 48, y: -8, line: 0 }),
    ),
  }),
);
/** A sheepskin with the wool inside, and wherever it looks out. */
const wool = (places: readonly (readonly [number, number])[]) =>
  stack(places.map(([x, y]) => cel(ellipse(x, y, 10, 9), '#FFF6E3', { line: 3 })));
/**
 * The wool is stacked after the leather so that it lies over the edges: five tufts along the
 * collar, one at each cuff, six at the hem. Hem tufts are 20 wide and 16 apart, so they overlap by
 * 4 and leave no gap. On p1 thing 20 is a winter outfit with its own colour, which does not follow
 * this drawing.
 */
const fur = stack(
  cel('M-28,-40Q-66,-30 -68,22L-46,26L-38,-2L-42,48H42L38,-2L46,26L68,22Q66,-30 28,-40z', '#A8713F', {
    inside: line('M0,-40V50', '#7A4E28', 5),
  }),
  wool([
    [-26, -38],
    [-12, -30],
    [0, -26],
    [12, -30],
    [26, -38],
    [-58, 24],
    [58, 24],
  ]),
  wool([-40, -24, -8, 8, 24, 40].map((x) => [x, 48] as const)),
);
/** For lips that have burst: a small tin. */
const balm = stack(
  cel(roundRect(-13, -4, 26, 40, 5), '#FFFFFF', { inside: fill('M-14,12h28v10h-28z', '#5CC9B0') }),
  cel('M-9,-4V-20Q0,-30 9,-20V-4z', '#FFF0C4', { line: 4 }),
);
/**
 * One pair serves as both `shoes` and `flung`, the latter turned by 24, so what lands on the table
 * is plainly what was slipped off.
 */
const clogs = row([slipper(52, '#3FA7D6'), slipper(52, '#3FA7D6')], 6);

/** He has waved for a while: it has snowed on him, and his moustache has grown downwards. */
const frozenFace = stack(
  fill(ellipse(-40, 18, 22, 15) + ellipse(40, 18, 22, 15), '#F2384E', { opacity: 0.5 }),
  [-32, -17, 17, 32].map((x, i) =>
    cel(path`M${x - 8},24H${x + 8}L${x},${i % 3 ? 48 : 72}z`, '#8FD3F7', {
      line: 3,
      inside: line(path`M${x - 3},28v12`, '#FFFFFF', 3),
    }),
  ),
);
/**
 * A lopsided mound from -width to width, with its top between -0.2 and 0.1 of the width. The lower
 * edge bends upwards, from y 8 at the ends to (8 - 16 + 8) / 4 = 0 in the middle, so it fits over
 * something round. The blue shade on the right runs 4 past the outline, which leaves no white
 * strip at that edge.
 */
const heap = (width: number, height: number) =>
  cel(
    path`M${-width},8Q${-width},${-height * 0.3} ${-width * 0.5},${-height * 0.5}Q${-width * 0.2},${-height} ${width * 0.1},${-height}Q${width * 0.4},${-height * 0.9} ${width * 0.5},${-height * 0.5}Q${width},${-height * 0.3} ${width},8Q0,-8 ${-width},8z`,
    '#FFFFFF',
    {
      line: 4.5,
      inside: fill(path`M0,${-height}Q${width * 0.2},-20 ${width * 0.1},10H${width + 4}V${-height}z`, '#D6E8F8'),
    },
  );
/**
 * The large heap is for the head, the small tilted one for a shoulder. p0 gets them in the hair
 * slot under 11, the number of his fur hat, and 4 lower still, so the large one ends up at y 10.
 */
const snowedOn = stack(at(heap(46, 66), 0, 6), at(heap(22, 22), 60, 134, { turn: 18 }));

/** Mother's phone leans on her table, as large as a window. What has come out of it stays there. */
const SCREEN = roundRect(304, 40, 432, 566, 20);
/**
 * The order matters: call() shows the first i + 1 of these, so 0 gives the snow alone and 3 all
 * four. Put a new one at the end; anywhere else it would change what lies there during earlier
 * calls.
 */
const SPILT: readonly Drawing[] = [
  stack(at(snowDrift(210), 446, 680), prop('snowman', 96, { x: 484, y: 626 })),
  at(
    stack(cel('M-74,0Q-40,-44 0,-46T74,0z', '#E8C27A'), line('M-40,-12q14,-8 28,0M0,-24q14,-8 26,0', '#C99B54', 4)),
    580,
    698,
  ),
  at(puddle(110), 660, 680),
  at(stack(prop('rock', 62, { y: -24 }), prop('blossom', 30, { x: 26, y: -34, line: 3 })), 716, 690),
];
/**
 * Layers run from back to front: wall, table, telephone, the land cut to the screen, the screen's
 * outline, then what has spilt. The outline has to follow the land, which would cover its inner
 * half. The dark strip behind the name is drawn 4 wider than the screen on each side and trimmed
 * by the clip. An i beyond 3 adds nothing, as slice stops at the end of the list.
 */
const call = (i: number, name: string, land: Drawing): Drawing =>
  ownScene(
    fill('M0,0H1000V600H0z', '#F6DFB8'),
    line(Array.from({ length: 11 }, (_, k) => path`M${k * 100},0V600`).join(''), '#EBCD9C', 12),
    cel('M-20,596H1020V800H-20z', '#B5703F', { line: 6, inside: line('M0,664H1000M0,736H1000', '#9A5A30', 5) }),
    cel(roundRect(280, 14, 480, 640, 38), '#3D3A5C', { line: 7 }),
    clipTo(
      stack(
        land,
        fill('M300,36H740V92H300z', '#3D2436', { opacity: 0.5 }),
        at(words(name, 32, { colour: '#FFFFFF' }), 520, 70),
      ),
      SCREEN,
    ),
    line(SCREEN, INK, 5),
    SPILT.slice(0, i + 1),
  );
/**
 * x 520 is the middle of the screen, 304 + 432 / 2; y 372 lies 49 below its middle at 323.
 */
const into = (where: Drawing) => at(where, 520, 372);
/**
 * Used both as the background of the fifth call and inside the cut-out of feigned4. Since it is
 * the same drawing in the same place, nothing jumps when the feigned picture falls away.
 */
const ISLAND = into(scene(place('beach', { things: 'none' })));
/**
 * Shared in the same way by bg5 and feigned5.
 */
const DOORSTEP = into(scene(place('lane.door', { time: 'dawn' })));
/**
 * Shared by bg2 and feigned2. It goes without into() because it sits 100 further right, at the
 * same height. The note is put into the scene before the shift and so moves along with it.
 */
const LANE = at(
  scene(
    place('lane.between', { weather: 'rain', things: 'none' }),
    // What he would eat today is sold out.
    put(note(['笋、饼', '卖光了'], { width: 128, height: 96 }), 254, 330),
  ),
  620,
  372,
);
/** Where whoever calls is not: the picture behind them is put on, and round them one sees what is. */
const putOn = (name: string, feigned: Drawing, real: Drawing): Drawing => {
  // A rough outline round the caller, in straight strokes. It ends at y 620, below the final cut
  // at 578, so the white line along its bottom edge never shows.
  const round =
    'M440,620L446,500L398,470L404,380L452,330L416,300L420,190L470,150L530,138L596,158L634,206L632,306L604,334L650,384L648,476L606,504L612,620z';
  // The true place is laid over the feigned one but only within the outline, and the white line
  // then covers the seam. Strip and name repeat the sizes and positions in call(), so this name
  // hides the one beneath: 晴天 三哥 gives way to 雨巷 三哥 once the picture is gone. The last path rounds
  // the upper corners like the screen and stops 28 short of its lower edge.
  return clipTo(
    stack(
      feigned,
      clipTo(real, round),
      line(round, '#FFFFFF', 5),
      fill('M300,36H740V92H300z', '#3D2436', { opacity: 0.5 }),
      at(words(name, 32, { colour: '#FFFFFF' }), 520, 70),
      at(plaque('虚拟背景', 24, { colour: C.purple }), 658, 124),
    ),
    'M304,60Q304,40 324,40H716Q736,40 736,60V578H304z',
  );
};
/**
 * Spread into both p5 and the homecoming, so that she is the same person at the door as on the
 * telephone; only mood, arms and the like are added there.
 */
const SISTER: PersonOptions = { sex: 'f', hair: 'bob', outfit: 'coat', colour: '#5CB85C' };
/**
 * Shared by the view from behind, which the banner uses too, and the homecoming.
 */
const MUM: PersonOptions = { sex: 'f', age: 'old', hair: 'bun', outfit: 'apron', colour: '#7CA5D8' };
/**
 * The two upper dumplings come after the three lower ones and rest on them. The rim is drawn last,
 * across the dumplings, so that they sit in the bowl: blue 6 wide over ink 12 wide leaves a dark
 * edge of 3 on either side.
 */
const dumplingBowl = stack(
  basin(110),
  [
    [-30, -24],
    [30, -24],
    [0, -30],
    [-16, -52],
    [16, -52],
  ].map(([x = 0, y = 0]) => prop('dumpling', 48, { x, y, line: 3.5 })),
  line('M-55,-15Q0,6 55,-15', INK, 12),
  line('M-55,-15Q0,6 55,-15', '#3F6FC8', 6),
);
/**
 * Both sticks are one path. The dumpling follows at (62, -18) and covers their tips at (56, -12)
 * and (54, -22), so it looks gripped.
 */
const morsel = stack(
  rod('M-30,14L56,-12M-32,2L54,-22', '#C9405A', 6, { line: 3 }),
  prop('dumpling', 46, { x: 62, y: -18, line: 3.5 }),
);
/** Whoever calls is hungry: she feeds the telephone. */
const mumBehind = person({
  ...MUM,
  back: true,
  shadow: false,
  armsDo: [undefined, { to: [112, 290] }],
  holds: [undefined, morsel],
});
/** The others still hang on the line. */
const tile = (i: number, look: PersonOptions, colour: string) =>
  at(
    stack(
      fill(roundRect(-62, -66, 124, 132, 6), colour),
      clipTo(at(bust(look), 0, 66, { scale: 0.62 }), roundRect(-62, -66, 124, 132, 6)),
    ),
    (i % 3) * 130 - 130,
    i < 3 ? -69 : 69,
  );
/**
 * Six cells in two rows of three. Tiles are 124 by 132, set 130 and 138 apart, which leaves gaps
 * of 6 both ways. Index 4, for instance, lands at (4 % 3) * 130 - 130 = 0, in the lower row at 69.
 * The sixth cell, at (130, 69), holds words instead of a face, since the youngest is already at
 * home. The looks are written out again here, so a change to p0 to p4 has to be repeated by hand.
 */
const onLine = stack(
  cel(roundRect(-218, -164, 436, 328, 30), '#3D3A5C', { line: 7 }),
  fill(roundRect(-197, -141, 394, 282, 10), '#2B2357'),
  tile(
    0,
    { hair: 'short', wears: ['moustache', ['furHat', '#8A5A3C']], outfit: 'checked', colour: '#C8455A', mood: 'love' },
    '#BFDDF5',
  ),
  tile(
    1,
    { sex: 'f', hair: 'tail', outfit: 'checked', skin: 'tan', wears: [['highScarf', '#F2A7C0']], mood: 'cry' },
    '#F5B06A',
  ),
  tile(2, { hair: 'short', outfit: 'hoodie', colour: '#6FA8DC', mood: 'laugh' }, '#8FA9C8'),
  tile(
    3,
    { sex: 'f', hair: 'twin', outfit: 'robe', colour: '#8E4BA8', skin: 'tan', wears: ['sunglasses'], mood: 'happy' },
    '#A9DDF2',
  ),
  tile(
    4,
    { hair: 'spiky', outfit: 'tee', colour: '#FF7DA8', skin: 'tan', wears: ['strawHat'], mood: 'cry' },
    '#6CC7DC',
  ),
  at(words('已到家', 34, { colour: '#FFE08A' }), 130, 69),
);
/** As much as two cheeks can hold: the lower half of the head is as wide as they are. */
const stuffed = stack(
  fill('M-58,-34C-96,-30 -100,34 -58,42Q0,56 58,42C100,34 96,-30 58,-34z', '#FBCBA6'),
  line('M-58,-30C-96,-28 -100,34 -58,42Q0,56 58,42C100,34 96,-28 58,-30', INK, 7),
  fill(ellipse(-58, 12, 17, 11) + ellipse(58, 12, 17, 11), '#F79A8C'),
  fill(ellipse(-66, -12, 7, 4) + ellipse(50, -12, 7, 4), '#FFFFFF', { opacity: 0.7 }),
  line('M-30,2q6,8 4,18M30,2q-6,8 -4,18', '#E8A07E', 5),
  cel(ellipse(0, 14, 13, 10), '#8A3A3A', { line: 4 }),
);
/** It has come in by the door, in a green coat. */
const spring = stack(
  fill('M0,0H1000V1750H0z', '#F6DFB8'),
  line(Array.from({ length: 9 }, (_, k) => path`M${k * 120 + 20},0V1100`).join(''), '#EBCD9C', 14),
  cel('M-40,1060H1040V1800H-40z', '#B5703F', { line: 7, inside: line('M0,1150H1000M0,1260H1000', '#9A5A30', 6) }),
  cel('M236,440L140,410V1150L236,1066z', '#B5603F', {
    inside: line('M220,480L160,464V760L220,752zM220,800L160,812V1086L220,1040z', '#8A4A2E', 6),
  }),
  cel(ellipse(164, 786, 10), C.yellow, { line: 4 }),
  cel(roundRect(236, 440, 528, 626, 10), '#8A4A2E', { line: 7 }),
  clipTo(
    stack(
      fill('M262,466H738V1062H262z', gradient(['#9ADBF5', '#E6F7D8'])),
      fill('M262,860Q420,800 560,856T738,830V1062H262z', '#9CCB7A'),
      fill('M440,1062L486,852H520L620,1062z', '#F0D9A8'),
      // A cherry tree in flower stands on the way in.
      rod('M566,930Q556,800 548,640M552,740Q590,690 630,660M550,700Q510,660 470,640', '#8A5A3C', 20),
      [
        [440, 620],
        [650, 630],
        [490, 570],
        [604, 566],
        [548, 616],
        [546, 532],
      ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 58, 46), '#FFB7CF', { line: 5 })),
      fill(
        [
          [470, 584],
          [600, 590],
          [550, 560],
        ]
          .map(([x = 0, y = 0]) => ellipse(x, y, 70, 40))
          .join(''),
        '#FFB7CF',
      ),
      [
        [440, 610],
        [500, 560],
        [552, 606],
        [612, 560],
        [656, 626],
        [546, 520],
      ].map(([x = 0, y = 0]) => prop('cherry-blossom', 34, { x, y, line: 3 })),
      prop('butterfly', 56, { x: 340, y: 560, turn: -14 }),
    ),
    'M262,466H738V1062H262z',
  ),
  at(snowDrift(90), 690, 1062),
  cel('M330,1090H670L720,1160H280z', '#E8605A', { inside: line('M340,1104H660L694,1146H306z', '#FFD98A', 5) }),
  // No plate is as full as her cheeks.
  at(onFeet(prop('luggage', 156, { turn: -24 })), 212, 1244),
  at(
    stack(
      person({
        ...SISTER,
        mood: 'shock',
        armsDo: [{ to: [-74, 150] }, { to: [64, 150] }],
        holds: [at(jasmine, 0, 26), undefined],
      }),
      at(stuffed, 0, -250),
      // One more will not go in.
      prop('dumpling', 34, { y: -232, line: 4 }),
    ),
    376,
    1220,
    { scale: 1.4 },
  ),
  at(
    person({
      ...MUM,
      mood: 'love',
      side: 'left',
      armsDo: [{ to: [-70, 164] }, { to: [-104, 250] }],
      holds: [dumplingBowl, morsel],
    }),
    706,
    1220,
    { scale: 1.36 },
  ),
  at(onLine, 700, 1250, { scale: 0.58, turn: 4 }),
);

/**
 * The level reaches these by name: it drops feigned2, feigned4 and feigned5, swaps shoes for flung
 * and cuts to spring. The digits count calls from 0, as in bg and p. Things 26 to 29, 41 to 43 and
 * 47 to 49 are listed in the level as well, so renumber them in both. The last two calls pass 3
 * again because nothing more spills. The pictures for 26, 41, 20 and 36 stand after the dressUp
 * spreads so that they win over an equal key from there.
 */
export default pictures('f21842', {
  bg0: call(0, '雪原 大哥', into(scene(place('hill', { weather: 'snow', things: 'none' })))),
  bg1: call(
    1,
    '沙地 二姐',
    into(
      scene(
        place('canyon', { things: 'none', time: 'evening' }),
        put(onFeet(prop('camel', 190)), 610, 600),
        // One day, two seasons: who thinks of furs in a desert?
        put(plaque('早 -10°', 32, { colour: '#4F8FD8' }), 372, 164),
        put(plaque('午 30°', 32, { colour: C.red }), 590, 164),
      ),
    ),
  ),
  bg2: call(2, '雨巷 三哥', LANE),
  bg3: call(
    3,
    '高原 四姐',
    into(scene(place('mountainTop', { things: 'none' }), put(onFeet(prop('ox', 150)), 380, 600))),
  ),
  bg4: call(3, '海岛 老五', ISLAND),
  bg5: call(3, '村口 小妹', DOORSTEP),
  feigned2: putOn(
    '晴天 三哥',
    into(scene(place('hill', { things: 'none' }), put(prop('sun-with-face', 150), 372, 210))),
    LANE,
  ),
  feigned4: putOn('雪山 老五', into(scene(place('hill', { weather: 'snow', things: 'none' }))), ISLAND),
  feigned5: putOn('公司 小妹', into(scene(place('office'))), DOORSTEP),
  behind: mumBehind,
  spring: ownScreen(spring),
  calendar: calendar('立春', '二月', 112),
  teapot: steaming(prop('teapot', 104)),
  flung: at(clogs, 0, 0, { turn: 24 }),
  ...dressUp(
    'p0',
    '大哥',
    {
      strong: true,
      outfit: 'checked',
      colour: '#C8455A',
      wears: ['moustache'],
      mood: 'scared',
      armsDo: ['wave', undefined],
      bears: { face: frozenFace },
    },
    {
      11: ['furHat', '#8A5A3C'],
      12: [
        'leftHand',
        stack(rod('M0,-70V60', '#C98A4E', 7, { line: 3 }), cel('M-30,50H30V98Q0,112 -30,98z', '#B9BFD2')),
      ],
      13: ['rightHand', pears],
    },
    { 11: ['hair', at(snowedOn, 0, 4)] },
  ),
  ...dressUp(
    'p1',
    '二姐',
    { sex: 'f', hair: 'tail', outfit: 'checked', skin: 'tan', mood: 'doubt' },
    {
      18: ['highScarf', '#F2A7C0'],
      19: ['goggles', '#FFCB3D'],
      20: { outfit: 'winter', colour: '#B5855A' },
      21: ['leftHand', bell_],
    },
  ),
  ...dressUp(
    'p2',
    '三哥',
    { hair: 'short', outfit: 'hoodie', colour: '#6FA8DC', mood: 'calm' },
    {
      26: ['rightHand', stack(rod('M4,24L6,-262', '#C98A4E', 5, { line: 3 }), at(brolly, -16, -200, { scale: 1.7 }))],
      27: ['feet', at(wellingtons(64, C.green), 0, -12)],
      28: ['leftHand', stack(comb, prop('seedling', 30, { y: -40 }))],
      29: ['belly', cakes],
    },
  ),
  ...dressUp(
    'p3',
    '四姐',
    {
      sex: 'f',
      hair: 'twin',
      outfit: 'robe',
      colour: '#8E4BA8',
      skin: 'tan',
      beams: 'laugh',
      // The sun is near: it blinds, and burns.
      face: { eyes: 'shut', mouth: 'wavy' },
      bears: { face: fill(ellipse(-36, 20, 24, 17) + ellipse(36, 20, 24, 17), '#F2384E', { opacity: 0.6 }) },
    },
    { 34: 'sunglasses', 35: ['sunhat', '#3FA7A0'], 36: ['leftHand', balm], 37: ['shawl', '#E8455E'] },
  ),
  ...dressUp(
    'p4',
    '老五',
    { hair: 'spiky', outfit: 'trunks', skin: 'tan', shoes: 'bare', mood: 'doubt', beams: 'laugh' },
    {
      41: {
        outfit: 'tee',
        colour: '#FF7DA8',
        legs: '#FFE066',
        shoes: 'bare',
        bears: { chest: blossoms, belly: at(blossoms, 0, 6) },
      },
      42: 'strawHat',
      43: ['rightHand', stack(prop('coconut', 60), line('M10,-24L26,-54', C.red, 6))],
    },
  ),
  ...dressUp(
    'p5',
    '小妹',
    { ...SISTER, mood: 'happy', beams: 'love' },
    {
      47: ['leftHand', prop('luggage', 84, { y: 40 })],
      48: ['pocket', prop('ticket', 46)],
      49: ['rightHand', at(jasmine, 0, 10)],
    },
  ),
  shoes: clogs,
  26: brolly,
  41: shirt,
  20: fur,
  36: balm,
  banner: card.plain(
    '#F6DFB8',
    [
      cel(roundRect(-74, -88, 148, 176, 16), '#3D3A5C', {
        inside: cel(roundRect(-62, -74, 124, 148, 8), '#BFE0F7', { line: 4 }),
      }),
      206,
      92,
    ],
    [snowDrift(130), 206, 176],
    [head({ hair: 'short', wears: ['moustache', ['furHat', '#8A5A3C']], mood: 'scared' }), 206, 102, { scale: 0.76 }],
    [mumBehind, 74, 420, { scale: 0.96 }],
  ),
});
