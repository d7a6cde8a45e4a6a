/** A bench by the lake in April: whoever leans on it clears his throat, and takes some of it along. */
import {
  anchors,
  at,
  bag,
  C,
  card,
  cel,
  creature,
  dressUp,
  ellipse,
  fill,
  groundShadow,
  guest,
  head,
  LOOKS,
  line,
  onSurface,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  place,
  plaque,
  prop,
  put,
  rigOf,
  rod,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';
import { PLACES } from './staging.ts';

/**
 * One colour for bench, bucket, threads and the stripes on the clothes: the stains only tell their
 * story if they match the bench.
 */
const PAINT = '#5CB85C';
/**
 * The order counts: index 0 becomes `node_1s` and `striped1`, and the same index picks his entry
 * in `PLACES`. The train behind the bride refers to these indices as well, so whoever is moved
 * here changes there.
 */
const SUITORS: readonly PersonOptions[] = [
  { hair: 'short', outfit: 'suit', mood: 'smug' },
  { strong: true, hair: 'crew', outfit: 'vest', skin: 'tan', mood: 'wink' },
  { hair: 'fringe', outfit: 'scholar', mood: 'shy', wears: ['glasses'] },
  { hair: 'spiky', hairColour: 'blonde', outfit: 'hoodie', colour: '#5A6FC0', mood: 'wink' },
  { hair: 'receding', outfit: 'checked', mood: 'happy', wears: ['moustache'] },
  // Since ten o'clock in the sun, and red as a crab.
  { hair: 'curly', outfit: 'tee', colour: C.yellow, mood: 'love', skin: '#F27B62' },
];

/** Freshly painted from end to end, which one sees best on whoever has leaned on it. */
const bench = (w: number) =>
  stack(
    [-0.42, 0, 0.42].map((share) => cel(roundRect(share * w - 9, -180, 18, 180, 5), '#6E6486')),
    [-196, -162, -128].map((y) =>
      cel(roundRect(-w / 2, y, w, 36, 9), PAINT, {
        inside: line(path`M${-w / 2 + 24},${y + 11}H${w / 2 - 60}M${w / 2 - 44},${y + 11}h14`, '#A6E29A', 6),
      }),
    ),
    cel(path`M${-w / 2 + 6},-96H${w / 2 - 6}L${w / 2 + 16},-58H${-w / 2 - 16}z`, '#8FDD86'),
    cel(roundRect(-w / 2 - 18, -62, w + 36, 18, 7), PAINT),
    [-0.36, -0.1, 0.2, 0.44].map((share, i) =>
      fill(path`M${share * w - 6},-48h12v${14 + (i % 2) * 12}q-6,10 -12,0z`, PAINT),
    ),
  );
/**
 * Three bars 44 apart and 25 thick, like the slats of a backrest. They reach to 90 on either side,
 * so one drawing serves narrow and broad figures.
 */
const stripes = line('M-90,-196H90M-90,-152H90M-90,-108H90', PAINT, 25);
/**
 * `more` is spread last and therefore wins: a suitor who is smug by nature gets the shocked face
 * from there. The stripes are laid on the finished person, whatever he wears.
 */
const striped = (look: PersonOptions, more: PersonOptions = {}) =>
  onSurface(person({ ...look, shadow: false, ...more }), stripes);
/** Both hands on the backrest; whoever is behind the others has to wave. */
const leans = (look: PersonOptions, [, y, scale]: (typeof PLACES)[number]): PersonOptions => ({
  ...look,
  shadow: false,
  armsDo: scale < 0.8 ? [undefined, 'wave'] : [{ to: [-58, (y - 472) / scale] }, { to: [58, (y - 472) / scale] }],
});

/**
 * She holds this same cup on the bench and when she stands up, so it has to suit both poses.
 */
const cup = prop('bubble-tea', 76);
/** Short, thick, quilted, with loops for buttons. */
const coat = stack(
  cel('M-26,-52L-56,-42L-84,14L-56,30L-48,10V50Q0,62 48,50V10L56,30L84,14L56,-42L26,-52Q0,-40 -26,-52z', '#E8455E', {
    inside: stack(
      line('M-50,-6H50M-50,20H50M-80,8L-54,22M80,8L54,22', '#B82F48', 5),
      [
        [-28, -24],
        [26, -22],
        [-26, 36],
        [30, 34],
        [-64, 2],
        [64, 4],
      ].map(([x, y]) => prop('cherry-blossom', 22, { x, y, line: 0 })),
    ),
  }),
  line('M0,-44V56', '#8A1F3A', 5),
  [-24, 4, 32].map((y) => line(path`M-11,${y}H11`, C.yellow, 6)),
  cel(roundRect(-28, -62, 56, 17, 8), '#FFF6E3', { line: 4 }),
);
/** By the water, under a lime tree. */
const leaves = (y: number, colour: string, light: string, from: number) =>
  cel(
    path`M-60,0V${y}${Array.from({ length: 13 }, (_, i) => {
      const w = 70 + ((i * 31 + from) % 40);
      return path`a${w * 0.52},${w * 0.5} 0 0 0 ${w},${((i * 53 + from) % 46) - 23}`;
    }).join('')}V0z`,
    colour,
    {
      inside: line(
        Array.from(
          { length: 26 },
          (_, i) => path`M${i * 39 + from},${y - 90 + ((i * 67 + from) % 100)}q12,14 26,2`,
        ).join(''),
        light,
        7,
      ),
    },
  );
/**
 * `signs` cuts the list from the front: 3 shows all of them, 1 leaves only the red one, which must
 * therefore stay first. A text longer than two characters gets the large red plaque, a shorter one
 * the small pale one. The foliage takes its irregular look from remainders and not from chance, so
 * it is the same at each drawing: with 7 as its start the first bumps are 77, 78 and 99 wide, and
 * thirteen of them reach from -60 to 1119, beyond the right edge.
 */
const park = (signs: number) =>
  scene(
    place('waterside.pond', { size: 'full', things: 'none' }),
    leaves(570, '#4F9F46', '#6DBE55', 7),
    leaves(508, '#6DBE55', '#9ADB78', 24),
    // Why they all come here: it hangs from the lime tree.
    ...(
      [
        ['相亲角', 500, 590, 0],
        ['有车', 306, 600, -5],
        ['有房', 694, 600, 5],
      ] as const
    )
      .slice(0, signs)
      .map(([text, x, y, turn]) =>
        put(
          stack(
            line('M-40,-40V-150M40,-40V-150', '#8A5A3C', 5),
            at(
              plaque(text, text.length > 2 ? 50 : 38, {
                colour: text.length > 2 ? C.red : '#FFF6E3',
                ink: text.length > 2 ? '#FFFFFF' : '#8A5A3C',
              }),
              0,
              0,
            ),
          ),
          x,
          y,
          { turn },
        ),
      ),
  );
/**
 * Used twice, alone and on the balloon before her face.
 */
const hush = words('嘘', 58, { colour: '#FFFFFF' });
/**
 * The string comes first, so the balloon covers its upper end.
 */
const balloon = stack(line('M4,60Q14,110 2,150T0,196', '#3D2436', 4), prop('balloon', 140));
/**
 * The dots on the ground alternate between y 6 and 14 and are painted first, under the birds. The
 * middle dove is flipped, so they do not all face one way.
 */
const doves = stack(
  [-90, -44, 20, 76].map((x, i) => fill(ellipse(x, 6 + (i % 2) * 8, 6, 4), '#E0A020')),
  prop('dove', 78, { x: -74, y: -30 }),
  prop('dove', 70, { x: 6, y: -14, flip: true }),
  prop('dove', 78, { x: 76, y: -34 }),
);
/**
 * The dove is painted on the front, above the bag's own outline and colour.
 */
const corn = stack(cel('M-26,-30H26L34,34H-34z', '#F2D29C'), prop('dove', 40, { y: 4 }));
/** Come off with the small cog that it ran on, limp in the grass. */
const LIMP = 'M-52,-24C-20,-44 10,-2 40,-18C70,-32 78,2 52,8C24,16 4,-2 -20,16C-36,26 -50,20 -52,18';
/**
 * The cog has twenty corners 18 degrees apart, at radius 28 and 20 in turn, which makes ten teeth
 * round -56,-3. Corner 0 is at -28,-3 and corner 1 at about -37,3. It is painted last because both
 * ends of the chain disappear behind it.
 */
const chain = stack(
  line(LIMP, '#3D2436', 15),
  line(LIMP, '#AEB6CC', 8),
  line(LIMP, '#4A4F66', 8, { dash: '4 8' }),
  cel(
    path`M${Array.from({ length: 20 }, (_, i) => {
      const [turn, far] = [(i * Math.PI) / 10, i % 2 ? 20 : 28];
      return path`${Math.cos(turn) * far - 56},${Math.sin(turn) * far - 3}`;
    }).join('L')}z`,
    '#C9C3D6',
    { line: 4 },
  ),
  cel(ellipse(-56, -3, 8), '#6E7690', { line: 3.5 }),
);
/** The last one, in somebody's empty cup. */
const pearl = stack(
  cel('M-30,-40H30L22,44H-22z', '#EAF6FF', {
    inside: stack(
      fill('M-40,30H40V60H-40z', '#D9A876'),
      fill(ellipse(2, 26, 15), '#4A2F3A'),
      fill(ellipse(-3, 21, 4), '#FFFFFF'),
    ),
  }),
  rod('M4,-40L14,-76', C.pink, 8, { line: 3.5 }),
  cel(roundRect(-35, -48, 70, 13, 6), '#FFFFFF', { line: 4 }),
);
/**
 * The base is at y 0, so it stands on whatever point it is given. The handle goes behind the pail,
 * and the drip starts at -52, inside the ellipse of paint, so that both join without an edge.
 */
const bucket = stack(
  line('M-32,-56Q0,-100 32,-56', '#3D2436', 6),
  cel('M-34,-58H34L28,0H-28z', '#C9C3D6'),
  cel(ellipse(0, -58, 34, 10), PAINT),
  fill('M-24,-52h14v26q-7,9 -14,0z', PAINT),
);
/**
 * The board keeps its 184 by 68 whatever the text, which is set at size 36: a much longer one
 * would run over the sides.
 */
const board = (text: string) => stack(cel(roundRect(-92, -34, 184, 68, 7), '#FFF6E3'), at(words(text, 36), 0, 2));
/** On its face, so that nobody can read it. */
const fallen = stack(
  cel(path`M-74,-8L-58,-40H70L86,-8z`, '#D9A066', { inside: line('M-60,-24H76', '#B07A42', 5) }),
  line('M86,-20H146', '#3D2436', 17),
  line('M86,-20H146', '#C98A4E', 9),
);
const RIDER: PersonOptions = {
  hair: 'short',
  outfit: 'sport',
  mood: 'smug',
  side: 'left',
  pose: 'ride',
  shadow: false,
};
/**
 * Where his lap is follows from the pose, so it is asked for and not typed in. The drawing is
 * shifted by `lapX` times its own scale: 40 - lapX * 0.74 + lapX * 0.74 leaves the lap at 40,
 * above the saddle. If the scale changes, all three 0.74 have to change together.
 */
const [lapX, lapY] = anchors(RIDER).lap;
/**
 * The boy by the bench and the one who points at the end are the same child, and differ only in
 * mood and pose.
 */
const KID: PersonOptions = { age: 'child', hair: 'crew', outfit: 'kid' };
/** Nobody lets go of his place: the train of the bride. */
const TRAIN: readonly (readonly [who: number, x: number, more: PersonOptions])[] = [
  [0, -6, { mood: 'cry' }],
  [5, 132, { mood: 'love', wears: ['strawHat'] }],
];
/**
 * Both pictures of the painter start from this; the frightened one replaces mood and hands and
 * holds a brush of 110 instead of 56.
 */
const PAINTER: PersonOptions = {
  hair: 'bald',
  outfit: 'worker',
  mood: 'shy',
  holds: [undefined, prop('paintbrush', 56)],
};

/**
 * Each place yields two pictures, the suitor as he leans and the striped one for his way out. The
 * first three striped ones look to the left and the others to the right, which matches the rules
 * that send them off by -520 and 520. The hands on the backrest are divided by the figure's scale
 * because it is shrunk afterwards: at y 552 and scale 0.8 they aim at 80 / 0.8 = 100. Only the
 * last of them puts on a straw hat to go, and he wears it in the train again.
 */
export default pictures('f23855', {
  bg: park(3),
  bench: stack(groundShadow(640), bench(610)),
  ...dressUp(
    'li',
    'zhongLi',
    { pose: 'sit', mood: 'calm', holds: [undefined, cup] },
    {
      2: { outfit: 'flowered' },
      4: ['face', at(stack(line('M0,60V150', '#3D2436', 4), prop('balloon', 150), at(hush, 0, -14)), -6, 4)],
    },
  ),
  ...Object.fromEntries(
    PLACES.flatMap((at_, i) => [
      [`node_${i + 1}s`, guest(`搭话${i + 1}`, leans(SUITORS[i] ?? {}, at_))],
      [
        `striped${i + 1}`,
        rigOf(
          at(
            striped(SUITORS[i] ?? {}, {
              mood: 'shock',
              look: i < 3 ? -1 : 1,
              ...(i === 5 && { wears: ['strawHat'] }),
            } as PersonOptions),
            0,
            0,
            { scale: at_[2] },
          ),
          { idle: 'bounce' },
        ),
      ],
    ]),
  ),
  rider: creature(
    '骑车的',
    stack(prop('bicycle', 210, { y: -66 }), at(person(RIDER), 40 - lapX * 0.74, -118 + lapY * 0.74, { scale: 0.74 })),
  ),
  boy: guest('小男孩', { ...KID, mood: 'doubt', look: -1, armsDo: [undefined, 'up'] }),
  last: guest('来搭话的', { ...PAINTER, look: 1 }),
  bag: bag({ width: 92, colour: '#8E6BD6' }),
  coat,
  phone: phone([], { height: 88 }),
  balloon,
  hush,
  corn,
  hat: prop('womans-hat', 92),
  chain,
  pearl,
  doves,
  paint: bucket,
  fallen,
  stuck: park(1),
  /** They walk behind it, with their chins over the backrest. */
  marked: stack(
    TRAIN.map(([i, x, more], step) =>
      at(
        striped(SUITORS[i] ?? {}, {
          ...more,
          look: -1,
          armsDo: [{ to: [-54, 268] }, { to: [54, 268] }],
          legsDo: step % 2 ? [{ to: [-50, 30] }, undefined] : [undefined, { to: [50, 34] }],
        }),
        x,
        0,
      ),
    ),
  ),
  wings: stack(groundShadow(560), at(bench(600), 0, -100, { turn: 7 })),
  /** Taut between the slats and her back. */
  strands: stack(
    cel('M-46,-74Q-14,-92 -8,-46Q6,0 -10,50Q-22,84 -46,66Q-30,0 -46,-74z', PAINT),
    [-50, -6, 38].map((y) =>
      cel(path`M-22,${y - 17}Q24,${y - 4} 74,${y - 13}V${y + 15}Q24,${y + 6} -22,${y + 17}z`, '#8FDD86'),
    ),
    fill('M20,-2h10v32q-5,9 -10,0zM44,42h9v22q-4,8 -9,0z', '#8FDD86'),
  ),
  /** Nobody has talked to her, and she has not noticed a thing. */
  stands: guest('钟立', {
    ...LOOKS.zhongLi,
    outfit: 'flowered',
    colour: '#D8364E',
    mood: 'happy',
    side: 'left',
    shadow: false,
    armsDo: [undefined, { to: [-74, 236] }],
    legsDo: [{ to: [-64, 14] }, { to: [56, 24] }],
    holds: [undefined, cup],
  }),
  /** The only one who has read it in time, and rides along. */
  points: guest('小男孩', {
    ...KID,
    mood: 'laugh',
    look: -1,
    pose: 'sit',
    shadow: false,
    armsDo: [{ to: [-92, 118] }, { to: [92, 118] }],
    holds: [at(board('油漆未干'), 92, 0), undefined],
  }),
  painter: guest('来搭话的', {
    ...PAINTER,
    mood: 'scared',
    look: -1,
    armsDo: [{ to: [-96, 214] }, { to: [70, 150] }],
    holds: [undefined, prop('paintbrush', 110, { y: 30 })],
  }),
  banner: card.row(
    '#8FD0C0',
    head({ hair: 'short', mood: 'smug', look: 1 }),
    head({ ...LOOKS.zhongLi, mood: 'doubt' }),
    { place: 4, count: 4, y: 104 },
    [prop('bubble-tea', 70), 262, 44],
  ),
});
