/** A banyan on a Saturday morning: up in it the cat, below it a tower of neighbours, and grandma under all of them. */
import {
  at,
  buns,
  card,
  cel,
  type Drawing,
  dyed,
  ellipse,
  fill,
  fit,
  framed,
  guest,
  head,
  LOOKS,
  line,
  live,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  portrait,
  prop,
  put,
  rod,
  roundRect,
  scene,
  small,
  stack,
  steaming,
  stillCat,
  wardrobe,
  wellingtons,
} from '../../../../kit/index.ts';
import { COLUMNS, NEARER, SIZE, stands } from './staging.ts';
import texts from './texts.ts';

/**
 * Drawn level and turned as a whole. The body hides the rod up to 23 on either side, and what
 * sticks out as far as 34 makes the handles.
 */
const rollingPin = at(
  stack(rod('M-34,0H34', '#C98A54', 6), cel(roundRect(-23, -8, 46, 16, 6), '#F0C890', { line: 3 })),
  0,
  0,
  { turn: -24 },
);
/** Five toes, freshly painted. */
const TOES = [
  [-15, -40, 9],
  [1, -46, 7],
  [13, -43, 6],
  [22, -36, 5.5],
  [28, -27, 5],
] as const;
/**
 * Sole and toes are joined into one path, so they get skin and outline in one go. The nails come
 * afterwards from the same list, each 3 above the middle of its toe and 0.6 of its size, so a toe
 * that moves takes its nail along.
 */
const barefoot = stack(
  cel(
    'M-16,-16C-20,-36 20,-38 19,-12C18,4 10,10 13,24C16,46 -16,48 -15,24C-14,8 -12,2 -16,-16z' +
      TOES.map(([x, y, r]) => ellipse(x, y, r, r + 1)).join(''),
    '#F6C29B',
    { line: 3 },
  ),
  fill(TOES.map(([x, y, r]) => ellipse(x, y - 3, r * 0.6)).join(''), '#E0243F'),
);
/** Some want nobody but one of their own on their shoulders. */
const thinksOf = (what: Drawing) =>
  stack(cel(ellipse(0, 0, 46, 36), '#FFFFFF', { line: 4 }), cel(ellipse(-14, 42, 6), '#FFFFFF', { line: 3 }), what);
/**
 * Whatever the shape of the shoe, it ends up in the same box of 84 by 68, as do most of the
 * thoughts.
 */
const print = (shoe: string) => fit(prop(shoe, 60), 84, 68);
/**
 * The key is whoever belongs on the spot, not whoever is thinking: the rolling pin under 5 appears
 * where 5 puts his feet, over the head of 4. Grandma has no entry, since she stands there from the
 * start and the scene leaves her out.
 */
const SHOES: Readonly<Record<number, Drawing>> = {
  1: at(thinksOf(at(barefoot, -2, 2, { scale: 0.62, turn: 14 })), 0, -14, { scale: 1.15 }),
  2: print('hiking-boot'),
  3: fit(thinksOf(at(wardrobe(), 0, 26, { scale: 0.14 })), 84, 68),
  4: print('mans-shoe'),
  5: fit(thinksOf(rollingPin), 84, 68),
  6: fit(thinksOf(prop('backpack', 50)), 84, 68),
  7: fit(dyed(prop('ballet-shoes', 60), '#FF9DC0'), 84, 68),
  8: print('thong-sandal'),
  9: print('high-heeled-shoe'),
  10: fit(thinksOf(prop('lotus', 54)), 84, 68),
  11: fit(wellingtons(60), 84, 68),
  12: print('roller-skate'),
  13: print('ice-skate'),
  14: at(thinksOf(prop('fish', 62)), 0, 0, { scale: 1.5 }),
};
/** Nobody carries shoes about: what else they have brought tells who would wear which. */
const TELLS: readonly Drawing[] = [
  prop('nail-polish', 60),
  prop('tent', 60),
  prop('package', 56),
  prop('necktie', 60),
  prop('cooking', 60),
  prop('teddy-bear', 60),
  prop('folding-hand-fan', 60),
  prop('soap', 60),
  prop('handbag', 60),
  prop('candle', 60),
  prop('umbrella-with-rain-drops', 60),
  prop('rescue-workers-helmet', 60),
  prop('ice-cube', 60),
  prop('fish', 60),
];
/**
 * Goes by position, like `TELLS`: the entry at index i belongs to id i + 1. Adding or moving one
 * shifts everybody after it, in the tower, in the portraits and in the names alike.
 */
const LOOK: readonly PersonOptions[] = [
  { hair: 'crew', strong: true, outfit: 'vest', wears: [['headband', '#E0453A']], mood: 'angry' },
  { hair: 'short', outfit: 'dungarees', colour: '#FFCB3D', wears: [['cap', '#3F6FC8']], mood: 'calm' },
  { hair: 'spiky', outfit: 'dungarees', colour: '#9FD0F0', wears: [['capBack', '#E0453A']], mood: 'talk' },
  { as: 'cook', wears: ['chef', 'moustache'], mood: 'doubt' },
  { sex: 'f', hair: 'bun', outfit: 'apron', colour: '#E36AA0', wears: ['flour'], mood: 'smug' },
  { age: 'child', hair: 'fringe', outfit: 'kid', mood: 'laugh' },
  { sex: 'f', hair: 'curly', hairColour: 'red', outfit: 'flowered', wears: ['sunglasses'], mood: 'happy' },
  { hair: 'receding', outfit: 'shirt', wears: ['backpack', 'glasses'], mood: 'scared' },
  { hair: 'short', outfit: 'suit', wears: ['glasses'], mood: 'shy' },
  { sex: 'f', hair: 'topknot', outfit: 'sport', colour: '#9B78F0', mood: 'sleep' },
  { hair: 'crew', skin: 'tan', outfit: 'delivery', wears: [['neckTowel', '#FFFFFF']], mood: 'laugh' },
  { hair: 'mohawk', hairColour: 'blue', outfit: 'waiter', mood: 'wink' },
  { sex: 'f', hair: 'twin', outfit: 'hoodie', colour: '#5CC94C', mood: 'happy' },
  { hair: 'fringe', outfit: 'diver', wears: [['goggles', '#35BDB2']], mood: 'scared' },
];
/** Somebody has brought it from the gym, in case. */
const mat = (width: number) =>
  stack(
    cel(roundRect(-width / 2, -112, width, 132, 12), '#F59A5B', {
      inside: stack(
        fill(path`M${-width / 2},-10h${width}v40h${-width}z`, '#D9703C'),
        line(
          [1, 2, 3, 4].map((i) => path`M${(i / 5 - 0.5) * width},-112v132`).join('') +
            path`M${-width / 2},-10h${width}`,
          '#B9562A',
          5,
        ),
      ),
    }),
    [-1, 1].map((side) => line(path`M${side * width * 0.4 - 22},6q22,16 44,0`, '#FFF6E3', 8)),
  );
/**
 * For the wall only, which enlarges it a little. The last picture asks for the same park in full
 * size.
 */
const garden = scene(place('park', { time: 'dawn', things: 'none' }));
/**
 * Each point serves twice: a dark double curve from 34 left to 34 right of it, and a light one 44
 * higher. For 60, -400 that is dark from 26 to 94, and light from 70 to 98 at -444.
 */
const LEAVES = [
  [-600, -450],
  [-440, -460],
  [-290, -440],
  [-150, -420],
  [-60, -350],
  [60, -400],
  [70, -280],
  [190, -330],
  [200, -250],
  [330, -390],
  [340, -270],
  [450, -330],
  [440, -230],
] as const;
/**
 * The crown comes after the trunk and hides its upper end. It reaches far to the left so that it
 * runs out of the frame: on the wall, at scale 0.78 and moved by 176, it begins at -604, beyond
 * the edge at -500.
 */
const tree = stack(
  cel('M70,640C150,500 130,100 90,-260H290C250,0 260,480 370,640z', '#9A6540', {
    line: 6,
    inside: line(
      'M150,-60Q180,60 160,190M214,20Q196,180 216,330M170,330Q180,430 150,540M240,420Q240,500 270,570',
      '#7A4C2E',
      8,
    ),
  }),
  cel(
    'M-1000,-560H520V-190Q430,-120 360,-200Q280,-110 190,-200Q110,-140 40,-214Q-30,-210 -50,-280Q-130,-270 -160,-340Q-250,-310 -300,-380Q-400,-340 -470,-400Q-560,-360 -640,-410Q-800,-380 -1000,-430z',
    '#6DB04E',
    {
      line: 6,
      inside: stack(
        line(LEAVES.map(([x, y]) => path`M${x - 34},${y}q17,24 34,0q17,24 34,0`).join(''), '#4F8F3A', 8),
        line(LEAVES.map(([x, y]) => path`M${x + 10},${y - 44}q14,18 28,0`).join(''), '#8CCB66', 8),
      ),
    },
  ),
);

/** Four toes well apart, so that it reads on hair as well. */
const mud = fill(
  ellipse(0, 12, 17, 13) + [-28, -10, 10, 28].map((x, i) => ellipse(x, i % 3 ? -18 : -5, 7, 9)).join(''),
  '#C98A4E',
);

/**
 * Arms and what they hold go by position: the first hand is on the hip and has nothing, the second
 * has the bun she eats. Used on the board and in the last picture, so she looks alike in both.
 */
const GRANDMA: PersonOptions = {
  ...LOOKS.grandma,
  mood: 'smug',
  armsDo: ['hips', 'eat'],
  holds: [undefined, buns(1, 80)],
};
/** How they stand there: most carry somebody; the one afraid of heights still reaches for a branch, eyes shut. */
const POSES: Readonly<Record<number, PersonOptions>> = {
  14: { mood: 'shy', wears: [], armsDo: ['cheeks', 'bar'] },
  12: { mood: 'shock', pose: 'cheer' },
  6: { pose: 'cheer' },
  10: { pose: 'hold' },
  13: { pose: 'hips' },
};
/** On the fists of whoever stands below, one foot on each. */
const STANDS: PersonOptions = { legsDo: [{ to: [-98, 44] }, { to: [98, 44] }] };
/**
 * True from the second tier up. Index 0 is somebody on the ground, and -1 means that he is not in
 * this column, so neither may count: 10 is carried by 7, but 13 is not carried at all.
 */
const carried = (id: number) => COLUMNS.some((ids) => ids.indexOf(id) > 0);
/** Who is trodden on looks up; 鲍奶奶 has breakfast. */
const columns = stack(
  COLUMNS.map((ids, column) =>
    ids
      .map((id, tier) => {
        // In a column of one, whoever is at the bottom is also the top.
        const top = tier === ids.length - 1;
        // The order of the spreads decides: arms up for all, then the pose of his own where there
        // is one, then the spread legs for those on somebody's fists. On the ground `tier` is 0,
        // and spreading that adds nothing. Grandma is taken apart because `LOOK` has no entry for
        // 56.
        const look = id === 56 ? GRANDMA : { ...LOOK[id - 1], pose: 'up' as const, ...POSES[id], ...(tier && STANDS) };
        // That is 10, 6 and 12, the heads the cat comes down on. 13 in the first column and 14 in
        // the last keep their own faces.
        const trodden: PersonOptions = top && column > 0 && column < 4 ? { mood: 'shock' } : {};
        // Heights grow by the same factor as the people, or feet and fists would come apart: id 1,
        // one tier up, has his feet at 1306 - 106 * 1.4 = 1157.6. The list is then reversed so
        // that the lowest is drawn last, with his head in front of the legs of the one he carries.
        return at(person({ ...look, ...trodden, shadow: false }), ...stands(column, tier), { scale: SIZE * NEARER });
      })
      .reverse(),
  ),
);

/** Two rails, and what is left of the rungs. */
const brokenLadder = (height: number, lean = 26) => {
  // Starts on the middle line at the fraction `t` of the height, moved sideways by the same
  // fraction of the lean, so that the rungs follow the slanting rails.
  const rung = (t: number, way: string) => path`M${lean * t},${-height * t}${way}`;
  // Of each rung only two stubs remain, from 26 to 15 on either side of the middle. They come
  // before the rails, which cover their outer ends; the loose pieces at the foot come last.
  return stack(
    rod(
      [0.14, 0.3, 0.46, 0.62, 0.78, 0.92].map((t) => rung(t, 'm-26,0h11') + rung(t, 'm26,0h-11')).join(''),
      '#FFE0B0',
      7,
    ),
    rod(path`M-28,-4L${lean - 28},${-height}M28,-4L${lean + 28},${-height}`, '#F0B878', 11),
    rod('M-96,-2l52,-8M-78,-18l48,12M-60,-30l-36,4M34,-4l50,-6', '#FFE0B0', 7),
  );
};

/**
 * One person has up to three pictures, told apart by the prefix: `on3` is how 3 stands in his
 * place, `clue3` is what calls for him there, and plain `3` is his portrait with the thing he has
 * brought. The `on` pictures are put together in the same order as the people in `columns`; a
 * change to one needs the other, or the tower would look different in the last picture. That
 * tower, the cat and the paw prints are kept out of `stairs`, since the scene lays them over it.
 */
export default pictures('f23126', {
  stairs: scene(
    place('park', { time: 'dawn', things: 'none', size: 'full' }),
    put(tree, 800, 700, { scale: 1.15 }),
    put(cel('M260,-20Q120,-6 -20,-16L-18,10Q120,30 264,24z', '#9A6540', { line: 6 }), 770, 600),
    put(prop('bird', 70, { flip: true }), 832, 554),
    put(brokenLadder(680), 812, 1300),
    put(mat(820), 450, 1372),
  ),
  columns,
  stroller: at(stillCat('walk', { mood: 'smug' }), 0, 0, { flip: true }),
  paw: mud,
  wall: framed(
    stack(
      at(garden, 0, 0, { scale: 1.04 }),
      at(tree, 176, 60, { scale: 0.78 }),
      cel('M476,-236Q340,-206 216,-230L218,-212Q340,-176 480,-194z', '#9A6540', { line: 5 }),
      at(mat(640), -90, 356),
    ),
    -500,
    -400,
    1000,
    800,
  ),
  sparrow: prop('bird', 54, { flip: true }),
  ladder: small(brokenLadder(480), 1),
  cat: at(stillCat('sit', { mood: 'scared', look: -1 }), 0, 0, { scale: 1.4 }),
  bough: stack(
    cel('M70,-30Q-80,6 -330,-34L-326,-20Q-90,40 70,24z', '#9A6540', { line: 6 }),
    [
      [-320, -44],
      [-290, -2],
      [-356, -14],
    ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 34, 22), '#6DB04E', { line: 5 })),
  ),
  on56: live('grandma', GRANDMA),
  ...Object.fromEntries(
    LOOK.map((look, i) => [
      `on${i + 1}`,
      guest(texts.names?.[i + 1] ?? '', {
        ...look,
        pose: 'up',
        shadow: false,
        ...POSES[i + 1],
        ...(carried(i + 1) && STANDS),
      }),
    ]),
  ),
  56: portrait({ ...LOOKS.grandma, mood: 'smug' }, steaming(buns(1, 60))),
  ...Object.fromEntries(LOOK.map((look, i) => [i + 1, portrait(look, TELLS[i], { side: 74, x: 27, y: 34 })])),
  ...Object.fromEntries(Object.entries(SHOES).map(([id, shoe]) => [`clue${id}`, shoe])),
  banner: card.plain(
    '#9ED0F0',
    [head({ ...LOOKS.grandma, mood: 'smug' }), 140, 132, { scale: 1.12 }],
    // Who stands on her head? The picture ends at his knees.
    [person({ ...LOOKS.boss, shadow: false }), 140, 66, { scale: 1.05 }],
    [line('M222,74H330', '#3D2436', 24), 0, 0],
    [line('M222,74H330', '#9A6A44', 15), 0, 0],
    [prop('cat', 74), 264, 38],
  ),
});
