/** The only door of a hut in the snow, and a wolf who comes in thin. */
import {
  at,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  guest,
  head,
  INK,
  LOOKS,
  ladle,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  poster,
  prop,
  rival,
  rod,
  roundRect,
  squareTable,
  stack,
  steaming,
} from '../../../../kit/index.ts';

/**
 * Spread first wherever the wolf is drawn, so that he keeps his coat and colours in the duel, on
 * the banner and at the end, while later keys can still override them. His weight is left out
 * because it changes from picture to picture.
 */
const WOLF: PersonOptions = { animal: 'wolf', outfit: 'vest', colour: '#B9C3DA', legs: '#6B7698' };
/**
 * Used both for the apron she holds out in her last picture and for the one on his belly
 * afterwards; one colour makes them the same garment.
 */
const APRON = '#E8605A';
/**
 * Each log is 74 high: 52 of light wood and a darker strip of 22. The count is rounded up, so the
 * last log may hang over the edge: a height of 640 gives 9 logs ending at 666. The floor therefore
 * has to be painted after the wall. The grain marks shift by i % 3 and i % 2, so their pattern
 * repeats after six logs; they reach as far as x = 800 whatever the width.
 */
const logs = (width: number, height: number) =>
  stack(
    fill(path`M0,0H${width}V${height}H0z`, '#C48A52'),
    Array.from({ length: Math.ceil(height / 74) }, (_, i) =>
      stack(
        fill(path`M0,${i * 74 + 52}H${width}v22H0z`, '#A8703E'),
        line(path`M0,${i * 74 + 74}H${width}`, '#7E4F2C', 5),
        line(path`M${90 + (i % 3) * 160},${i * 74 + 30}h60M${560 + (i % 2) * 170},${i * 74 + 22}h70`, '#A8703E', 5),
      ),
    ),
  );
/** What lies outside, in a frame of these measures. */
const snowy = (x: number, y: number, width: number, height: number) =>
  cel(path`M${x},${y}h${width}v${height}h${-width}z`, '#BFE0F5', {
    inside: stack(
      [0.2, 0.56, 0.9].map((k, i) =>
        fill(
          path`M${x + width * k - 54},${y + height * 0.64}l54,${-130 - (i % 2) * 40}l54,${130 + (i % 2) * 40}z`,
          i % 2 ? '#6FA08E' : '#86B5A0',
        ),
      ),
      fill(path`M${x},${y + height * 0.6}q${width / 2},-40 ${width},0V${y + height}H${x}z`, '#FFFFFF'),
      fill(
        Array.from({ length: 14 }, (_, i) => ellipse(x + ((i * 61) % width), y + ((i * 97) % height), 5)).join(''),
        '#FFFFFF',
      ),
    ),
  });
/** Door posts, straight or bent round somebody. */
const frame = (left: number, right: number, top: number, foot: number, bent = 0) => {
  // The bend is steered from 62% of the way down, a little below the middle of the post, where a
  // belly would press.
  const [wide, middle] = [right - left, top + (foot - top) * 0.62];
  // One open path runs up the left post, across the top and down the right one, with nothing along
  // the ground. A quadratic curve gets only halfway to its control point, hence the doubling: with
  // left = 462 and bent = 90 the control point is at 282 and the post bulges to 372, which is just
  // 90 out. With bent = 0 the control points lie in line with the posts and they stay straight.
  const posts = path`M${left},${foot}Q${left - bent * 2},${middle} ${left},${top}h${wide}Q${right + bent * 2},${middle} ${right},${foot}`;
  // The same path is drawn twice, thick and then thin in a lighter brown, which gives the wood its
  // shine; the other way round the thick one would cover it.
  return stack(rod(posts, '#8A5230', 30, { line: 5 }), line(posts, '#A8693E', 10));
};
/**
 * The snow goes in first, so that the bars cover its edges. The middle bar stands at x + width /
 * 2, and the sill sticks out by 20 on both sides. For the window in the background that puts the
 * bar at 210 + 85 = 295, from 190 down to 330, and the drawing of the caller repeats exactly this
 * bar: he is laid over the finished background and would otherwise stand in front of it. Move one
 * and the other must follow.
 */
const window = (x: number, y: number, width: number, height: number) =>
  stack(
    snowy(x, y, width, height),
    line(path`M${x + width / 2},${y}v${height}M${x},${y}h${width}v${height}h${-width}z`, '#8A5230', 15),
    cel(roundRect(x - 20, y + height, width + 40, 18, 5), '#D9A066'),
  );
/** His own; in the end the apron lies on it, its strings made longer with whatever was at hand. */
const belly = (size: number, apron = false): Drawing =>
  cel(ellipse(0, 20, size, size * 0.86), apron ? '#8B93B0' : '#E4EAF6', {
    inside: apron
      ? stack(
          fill(ellipse(0, 30, size * 0.86, size * 0.76), '#E4EAF6'),
          line(path`M${-size},-2Q0,46 ${size},-2`, '#3D2436', 22),
          line(path`M${-size},-2Q0,46 ${size},-2`, APRON, 13),
          line(
            path`M${-size},-2Q${-size * 0.86},8 ${-size * 0.76},12M${size},-2Q${size * 0.86},8 ${size * 0.76},12`,
            '#FFC94D',
            13,
          ),
          cel(
            path`M${-size * 0.3},${-size * 0.9}H${size * 0.3}Q${size * 0.34},${-size * 0.1} ${size * 0.66},${size * 0.1}Q${size * 0.66},${size * 0.6} ${size * 0.5},${size * 0.78}Q0,${size * 0.98} ${-size * 0.5},${size * 0.78}Q${-size * 0.66},${size * 0.6} ${-size * 0.66},${size * 0.1}Q${-size * 0.34},${-size * 0.1} ${-size * 0.3},${-size * 0.9}z`,
            APRON,
            {
              inside: fill(
                [-0.4, 0, 0.4]
                  .map((x) => [-0.5, -0.1, 0.3, 0.7].map((y) => ellipse(x * size, y * size, 5)).join(''))
                  .join(''),
                '#FFB0A0',
              ),
            },
          ),
          cel(
            path`M${-size * 0.34},${size * 0.26}h${size * 0.68}v${size * 0.2}q0,${size * 0.16} ${-size * 0.34},${size * 0.16}t${-size * 0.34},${-size * 0.16}z`,
            '#FFD9CF',
            { line: 4.5 },
          ),
        )
      : fill(ellipse(0, size * 0.5, 5), '#8E9BB8'),
  });
/**
 * By the fifth picture his weight has reached 1, so from the sixth on it is the belly in his arms
 * that grows: 62, 76, 92, 108. Neither arms nor mood are set here; the pictures add their own
 * beside it.
 */
const fed = (size: number): PersonOptions => ({ pose: 'hug', hugs: belly(size) });
/**
 * Arms and held things are paired by position: the first hand rests on the hip and so holds
 * undefined, the second reaches out with the thing. Where two things are offered, both lists are
 * replaced and only the mood, with its fallback to happy, is taken from here.
 */
const offers = (mood: PersonOptions['mood'], thing: Drawing): PersonOptions => ({
  armsDo: ['hips', { to: [126, 262] }],
  mood: mood ?? 'happy',
  holds: [undefined, thing],
});
/** Two things at once: which of them he can do with, one sees on him. */
const both = (mood: PersonOptions['mood'], near: Drawing, far: Drawing): PersonOptions => ({
  ...offers(mood, far),
  armsDo: ['hold', { to: [126, 262] }],
  holds: [near, far],
});
/** Still hot: nobody takes it for anything else. */
const SOUP = stack(
  line('M-16,-50q-9,-12 0,-24t0,-24M16,-50q-9,-12 0,-24t0,-24', '#FFFFFF', 7),
  cel('M-44,-32H44Q42,18 14,24H-14Q-42,18 -44,-32z', '#4FA0E8'),
  cel(ellipse(0, -32, 44, 12), '#FFB84D', {
    inside: fill(ellipse(-14, -32, 7, 4) + ellipse(16, -30, 7, 4), '#5CB85C'),
  }),
);
/** Held up by its straps, so high. */
const apronOf = (size: number): Drawing =>
  at(
    stack(
      line('M-26,-70Q-30,-104 0,-104T26,-70', '#FFC94D', 9),
      line('M-48,-14Q-86,0 -78,44M48,-14Q86,0 78,44', '#FFC94D', 9),
      cel('M-28,-74H28Q30,-24 56,-14L64,74Q0,90 -64,74L-56,-14Q-30,-24 -28,-74z', APRON, {
        inside: fill(
          [-44, -22, 0, 22, 44].flatMap((x) => [-52, -22, 8, 38, 66].map((y) => ellipse(x, y, 4))).join(''),
          '#FFB0A0',
        ),
      }),
      cel('M-28,14H28V36Q28,50 0,50T-28,36z', '#FFD9CF', { line: 4 }),
    ),
    0,
    0,
    { scale: size / 190 },
  );
/** A tooth has been at work here. */
const SWOLLEN = stack(
  cel(ellipse(48, 30, 38, 34), '#FF9AA8', { line: 4 }),
  prop('adhesive-bandage', 46, { x: 46, y: 32, turn: 20 }),
);
/**
 * Handle, outer prongs and middle prong are strokes of one path, so they share a single outline.
 * The origin lies on the handle, between its lower end at 20 and the root of the prongs at -46.
 */
const FORK = stack(rod('M0,20V-46M-18,-92V-60Q-18,-46 0,-46Q18,-46 18,-60V-92M0,-92V-46', '#DDE3F0', 8, { line: 4 }));
/** He has come with his own knife and fork. */
const HUNGRY: PersonOptions = {
  pose: 'cheer',
  wears: [['bib', '#FFFFFF']],
  holds: [FORK, at(prop('kitchen-knife', 110, { y: -40 }), 0, 0, { flip: true })],
};
/**
 * The second bowl is 36 higher and comes later in the stack, so it seems to stand in the first.
 */
const bowls = stack(prop('bowl-with-spoon', 84, { y: -14 }), prop('bowl-with-spoon', 84, { y: -50 }));

/**
 * The girl and the wolf have nine pictures each, in the order of the nine looks that the level's
 * rules list for them, so an entry put in or taken out shifts all the later ones. In the closing
 * screen the numbers of the bent door appear twice: the snow is clipped to a path with control
 * points at 282 and 980 and a middle at 922, just what the frame works out from 462, 800, 550,
 * 1150 and 90. The window there is built by hand, since the two people have to go between the snow
 * and the bars.
 */
export default pictures('f22678', {
  bg: ownScene(
    logs(1000, 640),
    fill('M0,630H1000V780H0z', '#9A6A48'),
    line('M0,630H1000M0,690H1000', '#7E4F2C', 6),
    snowy(560, 190, 250, 444),
    frame(560, 810, 184, 640),
    window(210, 190, 170, 140),
  ),
  girl: rival(
    'grandma',
    { look: 1 },
    {
      whole: [
        offers('happy', bowls),
        // He has brought a fork: soup is no good.
        both('happy', SOUP, stack([-34, 6, 44].map((x, i) => prop('dumpling', 64, { x, y: i === 1 ? -44 : -14 })))),
        both('laugh', prop('bowl-with-spoon', 96), prop('bone', 110, { y: -20 })),
        { armsDo: ['hips', { to: [120, 196] }], mood: 'happy' },
        both('happy', prop('pear', 84), prop('hot-pepper', 96, { y: -10 })),
        offers('doubt', prop('bowl-with-spoon', 96, { y: -14 })),
        // And now a spoon: noodles are no good.
        both('smug', SOUP, prop('steaming-bowl', 118, { y: -22 })),
        offers('happy', prop('chopsticks', 112, { y: -20 })),
        {
          mood: 'love',
          armsDo: ['hips', { to: [96, 322] }],
          holds: [undefined, at(apronOf(168), 0, 88)],
        },
      ],
    },
  ),
  mon: rival(
    '大灰狼',
    { ...WOLF, look: -1 },
    {
      whole: [
        { weight: 0, mood: 'smug', ...HUNGRY },
        { weight: 0, mood: 'angry', ...HUNGRY },
        { weight: 0.3, armsDo: ['hips', undefined], mood: 'sick', bears: { face: SWOLLEN } },
        { weight: 0.6, pose: 'ears', mood: 'calm' },
        { weight: 1, pose: 'cheer', mood: 'sick', wears: [['highScarf', '#E8455E']] },
        { weight: 1, ...fed(62), mood: 'shock' },
        {
          weight: 1,
          ...fed(76),
          mood: 'sick',
          armsDo: [{ to: [-60, 150], goes: 'over' }, 'up'],
          holds: [undefined, prop('spoon', 116, { y: -34, turn: 45 })],
        },
        { weight: 1, ...fed(92), mood: 'scared' },
        { weight: 1, ...fed(108), mood: 'shock' },
      ],
    },
  ),
  /** Whoever stands outside the window has something in his hand, too: look twice. */
  caller: clipTo(
    stack(
      at(head({ wears: ['furHat', 'moustache'], mood: 'sad', look: 1 }), 254, 284, { scale: 0.52 }),
      prop('bowl-with-spoon', 66, { x: 338, y: 246 }),
      rod('M342,336L338,276', '#5F8A5A', 20, { line: 4 }),
      line('M295,190v140', '#8A5230', 15),
    ),
    'M218,198h154v124h-154z',
  ),
  table: stack(squareTable({ width: 250, height: 100 }), at(steaming(prop('pot-of-food', 104)), -56, -142)),
  bowl: prop('bowl-with-spoon', 60),
  spoon: prop('spoon', 110),
  head1: head(LOOKS.grandma),
  head2: prop('wolf', 84),
  banner: poster(
    '#8FB8D9',
    'night',
    [
      at(person({ ...WOLF, weight: 1, mood: 'shy', pose: 'hug', hugs: belly(116, true) }), 0, 0, { scale: 0.62 }),
      118,
      262,
    ],
    [prop('steaming-bowl', 104), 238, 126],
  ),

  /** He does not fit through the door any more. */
  stays: ownScreen(
    logs(1000, 1130),
    fill('M0,1120H1000V1750H0z', '#9A6A48'),
    line('M0,1120H1000M0,1200H1000M0,1300H1000', '#7E4F2C', 6),
    snowy(136, 520, 290, 250),
    clipTo(
      stack(
        at(person({ ...LOOKS.grandma, look: 1, mood: 'happy', wears: ['glasses', ['scarf', C.red]] }), 216, 920, {
          scale: 0.8,
        }),
        at(
          person({
            sex: 'f',
            age: 'child',
            hair: 'twin',
            outfit: 'raincoat',
            colour: C.red,
            mood: 'shock',
            look: 1,
            wears: [['rainHood', C.red]],
          }),
          344,
          880,
          { scale: 0.8 },
        ),
      ),
      path`M136,520h290v250h-290z`,
    ),
    line('M281,520v250M136,520h290v250h-290z', '#8A5230', 15),
    cel(roundRect(116, 768, 330, 20, 5), '#D9A066'),
    clipTo(snowy(370, 540, 520, 640), 'M462,1150Q282,922 462,550H800Q980,922 800,1150z'),
    frame(462, 800, 550, 1150, 90),
  ),
  cook: guest('大灰狼', {
    ...WOLF,
    weight: 1,
    look: -1,
    mood: 'happy',
    pose: 'hug',
    hugs: belly(150, true),
    armsDo: [
      { to: [-96, 196], goes: 'over' },
      { to: [140, 306], goes: 'over' },
    ],
    holds: [undefined, at(ladle(150), 0, -40)],
  }),
  hunter: guest('猎人', {
    outfit: 'checked',
    colour: '#5F8A5A',
    wears: ['furHat', ['bib', '#FFFFFF'], 'moustache'],
    pose: 'sit',
    mood: 'happy',
    look: 1,
    holds: [undefined, prop('poultry-leg', 90)],
    armsDo: ['sit', 'up'],
  }),
  /** His end of the bench, and what he came with: it has had a cork put in. */
  bench: stack(
    rod('M-46,-384v-14M60,-384v-14', '#D9A066', 9, { line: 4 }),
    rod('M-10,-414H104', '#8A8FA8', 9, { line: 4.5 }),
    line('M-46,-398q10,20 28,0', INK, 5),
    cel('M-94,-412Q-72,-416 -48,-424H26V-402H-34L-56,-392L-88,-376z', '#8A5230'),
    cel(roundRect(102, -426, 26, 24, 5), '#E2B070', { line: 4.5 }),
    [-84, 74].map((x) => cel(roundRect(x - 12, -84, 24, 84, 5), '#8A5230')),
    cel(roundRect(-120, -104, 226, 28, 8), '#D9925A', { inside: line('M-110,-94H96', '#F2BC86', 5) }),
  ),
  board: stack(
    squareTable({ width: 400, height: 130 }),
    at(steaming(prop('pot-of-food', 170)), 44, -190),
    prop('bowl-with-spoon', 84, { x: -110, y: -160 }),
  ),
});
