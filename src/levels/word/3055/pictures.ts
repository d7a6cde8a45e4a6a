/** A long winter street, one bus stop after the other, and slippers that keep up; at dawn the two are still at it. */
import {
  at,
  buns,
  bus,
  C,
  cel,
  type Drawing,
  ellipse,
  endless,
  fill,
  framed,
  glow,
  gradient,
  head,
  LOOKS,
  line,
  type Mood,
  ownScene,
  ownScreen,
  type PersonOptions,
  type PoseName,
  path,
  pictures,
  pillow,
  plaque,
  poster,
  prop,
  put,
  repaired,
  rival,
  rod,
  roundRect,
  specks,
  stack,
  stillCat,
} from '../../../../kit/index.ts';

/**
 * The roofs, both grounds of the street and the field at dawn share this white. The bg and the
 * road each fill from y 560 down with it, so no seam shows between the still ground and the strip
 * that lies over it.
 */
const SNOW = '#EAF1FF';
/**
 * x is the middle of the post. The beam comes first so that post, bulb and hood lie over it; it
 * widens from 20 to 190 on either side, just as wide as the pool of light at y 640. For x 250 the
 * pool reaches from 60 to 440.
 */
const lampAt = (x: number) =>
  stack(
    fill(path`M${x - 20},124L${x - 190},640H${x + 190}L${x + 20},124z`, '#FFE9A0', { opacity: 0.3 }),
    fill(ellipse(x, 640, 190, 34), '#FFF3C4', { opacity: 0.8 }),
    rod(path`M${x},520V130`, '#5A5F86', 9),
    cel(ellipse(x, 106, 36, 30), '#FFE9A0'),
    cel(path`M${x - 44},96Q${x},50 ${x + 44},96z`, '#5A5F86'),
  );
/**
 * x and top are the upper left corner of a wall 226 wide that ends at y 580 whatever top is; the
 * snow hangs over by 12 on both sides and rises 66 above top. lit does not switch the house on or
 * off: true lights the left window, false the right one, so one of the two is dark.
 */
const houseAt = (x: number, top: number, colour: string, lit: boolean) =>
  stack(
    cel(path`M${x},${top}H${x + 226}V580H${x}z`, colour, { shift: [0, 0] }),
    cel(
      path`M${x - 12},${top + 10}Q${x + 60},${top - 60} ${x + 113},${top - 66}Q${x + 170},${top - 60} ${x + 238},${top + 10}Q${x + 200},${top + 26} ${x + 160},${top + 8}T${x + 70},${top + 12}T${x - 12},${top + 10}z`,
      SNOW,
    ),
    cel(roundRect(x + 34, top + 60, 62, 70, 5), lit ? '#FFE08A' : '#4A4276', { line: 4 }),
    cel(roundRect(x + 130, top + 60, 62, 70, 5), lit ? '#4A4276' : '#FFE08A', { line: 4 }),
  );
/** It has followed the two since the first stop; nobody on it believes in a farewell any more. */
const patientBus = (moods: readonly [Mood, Mood, Mood, Mood]) =>
  bus({
    colour: C.teal,
    sign: '末班车',
    riders: [
      { ...LOOKS.landlady, mood: moods[0], look: 1 },
      { ...LOOKS.boss, mood: moods[1], look: 0 },
      { ...LOOKS.rider, mood: moods[2], look: -1 },
      { as: 'conductor', mood: moods[3], look: -1 },
    ],
  });
/**
 * The two ovals are joined as path text and filled once, as a single shape. The small one sits 17
 * to the left of the large one, which makes the print point to the right.
 */
const print = (x: number, y: number) => fill(ellipse(x, y, 15, 7) + ellipse(x - 17, y, 7, 5), '#B9C8E8');
/**
 * The strip has to fit its own beginning. The drift starts and ends at y 574, and twenty prints 60
 * apart fill the 1200 exactly: the last is at 1160, the next would be at 1220, which is the first
 * one again. An even number of prints also keeps the two rows, 716 and 732, taking turns across
 * the join. The pools of light end at 60 and 1040, so neither is cut.
 */
const road = endless(
  1200,
  fill('M0,560H1200V800H0z', SNOW),
  houseAt(10, 170, '#6A5A9A', true),
  houseAt(290, 140, '#5A6FA8', false),
  houseAt(570, 180, '#8A5F8F', true),
  houseAt(890, 150, '#4F7F8F', false),
  fill('M0,574Q300,552 600,574T1200,574V800H0z', SNOW),
  // Between the bars of the duel and the roof of the bus.
  at(stack(lampAt(250), lampAt(850)), 0, 62),
  Array.from({ length: 20 }, (_, i) => print(i * 60 + 20, 716 + (i % 2) * 16)),
);

/**
 * Four fruits in a diamond around the origin, with the red net drawn last so that it holds them.
 * The zero defaults don't come into play, as each pair has both its numbers.
 */
const tangerines = stack(
  rod('M0,-70V-40', '#E8556A', 4),
  [
    [-20, 0],
    [20, 0],
    [0, -26],
    [0, 26],
  ].map(([x = 0, y = 0]) => prop('tangerine', 50, { x, y, line: 3 })),
  line('M-44,-8L0,-48L44,-8L0,54zM-30,-26L26,30M30,-26L-26,30', '#E8556A', 4),
);
/**
 * It serves twice: as the sixth gift in her arms, and on the referee's sledge. There it is drawn
 * after the cat and before the board, so the cat sits in it and its bottom, at about y -24, is
 * tucked behind the board.
 */
const wok = stack(
  cel('M-78,-20H78Q70,40 0,44Q-70,40 -78,-20z', '#4A4763'),
  cel(ellipse(0, -20, 78, 14), '#6A6788'),
  rod('M74,-18L124,-34', '#8A5A3C', 12),
);
/**
 * The order makes it a box: back wall, buns, front wall. The front starts at y -4 and the back at
 * -20, so the buns look out over the front and still have something behind them.
 */
const bunBox = stack(
  cel('M-46,-20H46L52,44H-52z', '#FFF6E3'),
  at(buns(3, 44), 0, -14),
  cel('M-48,-4H48L52,44H-52z', '#FFE3B8'),
);
/** What grandma gives, in this order; the newest lies in front. */
const GIFTS: readonly (readonly [x: number, y: number, turn: number, thing: Drawing])[] = [
  [0, -2, 0, prop('pot-of-food', 150)],
  [-84, 6, 0, bunBox],
  [84, -8, -18, prop('flashlight', 100)],
  [-78, -66, -6, prop('radio', 92)],
  [-96, 96, 0, tangerines],
  [40, 90, 6, wok],
];
/** Her arms after so many of them; the middle stays where it is. */
const load = (count: number) =>
  framed(
    stack(
      GIFTS.slice(0, count).map(([x, y, turn, thing], i) =>
        at(thing, x, y, { turn, scale: i === count - 1 ? 1.12 : 0.94 }),
      ),
    ),
    -180,
    -180,
    360,
    360,
  );
/**
 * It is lifted 58 above its own origin, so that the origin lies below the bird and can be put on
 * whatever it sits on. In the duel it is a part of its own, placed at 114, 176, apart from the
 * pillow.
 */
const hen = prop('chicken', 96, { y: -58 });
/**
 * The same envelope is the sprite of the duel and, at 0.7 of its size, the one stuck in the pile
 * at dawn.
 */
const packet = prop('red-envelope', 100);
/**
 * The pillow comes last and hides the lower end of the hen. Without the hen the first entry is
 * false, which adds nothing to the stack. The duel asks for the pillow alone because the hen is a
 * separate part there; the dawn and the banner take both at once.
 */
const onHead = (withHen: boolean) => stack(withHen && at(hen, 0, -26), at(pillow(150, '#FFD1DC'), 0, -20));
/** From the side; what found no place before her chest is on the sledge. */
const tower = prop('pot-of-food', 160);
/**
 * The clothes are written after the spread so that they win over those in LOOKS. Both her figures,
 * in the duel and at dawn, start from here and so stay dressed alike; the two heads are made from
 * LOOKS directly.
 */
const GRANNY = { ...LOOKS.grandma, outfit: 'apron', colour: '#B06AB3', shoes: '#FF86AE' } satisfies PersonOptions;
/** One foot is on its way already. */
const carries = (count: number, mood: Mood) => ({
  pose: 'hug' as const,
  legsDo: [{ to: [-34, 4] }, { to: [66, 16] }] as const,
  leans: 7,
  mood,
  hugs: load(count),
});
/** Whatever the other hand does, this one does not let go. */
const clings = (arm: PoseName, mood: Mood): PersonOptions => ({
  mood,
  leans: 4,
  armsDo: [arm, { to: [158, 268] }],
});
/**
 * Drawn around its own origin and hung on the hair of both her figures. Unlike the pile and the
 * hen in the duel, it has no empty entry before it.
 */
const snowOnBun = cel('M-34,6Q-30,-22 0,-24Q30,-22 34,6Q16,-4 0,6T-34,6z', '#FFFFFF', { line: 4 });

/** Where two houses stand so far apart, the snow keeps the score. */
const dawn = ownScreen(
  fill('M0,0H1000V1750H0z', gradient(['#7F6FC9', '#FFB48C', '#FFE0A8'], { at: [0.2, 0.42, 0.52] })),
  put(glow(300, '#FFF3C0'), 500, 860),
  cel(ellipse(500, 870, 100), '#FFD25A'),
  fill('M0,880Q500,840 1000,880V1750H0z', SNOW),
  [
    [110, '#8A5F8F', '奶奶家'],
    [650, '#4F7F8F', '钟立家'],
  ].map(([x, colour, name]) =>
    stack(
      houseAt(Number(x), 560, String(colour), false),
      fill(path`M${Number(x)},580H${Number(x) + 226}V890H${Number(x)}z`, String(colour)),
      line(path`M${Number(x)},570V890H${Number(x) + 226}V570`, '#3D2436', 6),
      cel(roundRect(Number(x) + 62, 716, 102, 176, 6), '#FFE08A'),
      at(plaque(String(name), 34), Number(x) + 113, 676),
    ),
  ),
  // So many times there and back.
  fill(ellipse(500, 1120, 440, 226), '#A9BBE0'),
  fill(ellipse(500, 1118, 392, 190), '#8BA0D0'),
  fill(ellipse(500, 1112, 310, 130), '#A9BBE0'),
  fill(ellipse(500, 1110, 262, 96), SNOW),
  Array.from({ length: 72 }, (_, i) => {
    // A step is 5 degrees, so 72 of them close the circle without a print falling on the first
    // one. The three widths take turns and make three tracks of 24 prints each; 72 divides by
    // three, so the rhythm closes as well. The remainder is 0, 1 or 2, which leaves the last 1
    // without use.
    const [angle, wide] = [(i * Math.PI) / 36, [1.1, 0.9, 1][i % 3] ?? 1];
    // The circle is flattened, 350 across to 162 down, to lie on the ground like the ovals
    // beneath. Print 0 has the width 1.1 and lands at 885, 1116; the innermost track reaches 315
    // to the side. Both lie between the ovals of 310 and 392, so the prints keep to the darker,
    // trodden ring.
    return fill(ellipse(500 + Math.cos(angle) * 350 * wide, 1116 + Math.sin(angle) * 162 * wide, 15, 9), '#5F78B4');
  }),
);

/**
 * The scene finds its pictures by these keys, so a name changed here has to change there too. Both
 * figures have ten looks, one for each round of the duel. Her load grows from 1 to 6 and then
 * stays at 6, the length of GIFTS: a count of 7 would add no gift, and the newest would lose its
 * larger size. What comes later goes on her head, as pile and hen.
 */
export default pictures('f3055', {
  bg: ownScene(
    gradient(['#1F2558', '#5A5FA8']),
    put(specks(90, 1000, 560, { colour: '#FFFFFF' }), 0, 0),
    fill('M0,560H1000V800H0z', SNOW),
  ),
  road,
  bus: patientBus(['doubt', 'angry', 'sleep', 'doubt']),
  busLate: patientBus(['sleep', 'cry', 'sleep', 'dizzy']),
  dawn,
  referee: stack(
    // On her sledge, and tied to grandma.
    line('M96,-16Q190,-60 294,-258', '#8A5A3C', 6),
    at(prop('radio', 92), 78, -78, { turn: 6 }),
    at(stillCat('sit', { mood: 'doubt' }), -34, -64, { scale: 0.74 }),
    at(wok, -34, -66, { scale: 0.96 }),
    cel(roundRect(-110, -36, 208, 18, 8), '#C98A4B'),
    rod('M-74,-18V0M64,-18V0', '#8A5A3C', 8),
    rod('M-114,2H84Q116,0 116,-30', C.red, 9),
  ),
  score: stack(rod('M0,0V-60', '#8A5A3C', 10), at(plaque('第38趟', 38, { colour: C.red }), 0, -62, { turn: 4 })),
  escort: repaired(
    '送客的',
    {
      ...GRANNY,
      side: 'right',
      mood: 'laugh',
      leans: 12,
      armsDo: [{ to: [116, 226] }, { to: [118, 196] }],
      legsDo: [{ to: [-40, 10] }, { to: [44, 4] }],
    },
    {},
    { snow: ['hair', snowOnBun] },
  ),
  escorted: repaired(
    '客人',
    {
      ...LOOKS.zhongLi,
      side: 'right',
      mood: 'dizzy',
      pose: 'hug',
      hugs: tower,
      legsDo: [{ to: [-50, 10] }, { to: [56, 4] }],
    },
    {},
    { pile: ['hair', at(stack(onHead(true), at(packet, -62, -84, { turn: -12, scale: 0.7 })), 14, 10)] },
  ),
  sledge: stack(
    line('M146,-36Q150,-130 112,-214', '#8A5A3C', 6),
    at(stillCat('sit', { mood: 'doubt' }), 6, -40, { scale: 0.62 }),
    cel(roundRect(-120, -48, 240, 20, 8), '#C98A4B'),
    rod('M-84,-28V-4M84,-28V-4', '#8A5A3C', 9),
    rod('M-124,-2H112Q150,-4 150,-40', C.red, 10),
  ),
  node_mon: rival(
    'grandma',
    { ...GRANNY, look: 1 },
    {
      whole: [
        clings('cover', 'sad'),
        clings('ears', 'doubt'),
        clings('point', 'doubt'),
        clings('hips', 'doubt'),
        clings('cover', 'sad'),
        clings('shrug', 'doubt'),
        clings('think', 'doubt'),
        clings('cheeks', 'sad'),
        clings('point', 'calm'),
        { pose: 'give', mood: 'love', holds: [undefined, prop('red-envelope', 76)] },
      ],
    },
    { snow: ['hair', snowOnBun] },
  ),
  node_girl: rival(
    'zhongLi',
    { look: -1 },
    {
      whole: [
        carries(1, 'happy'),
        carries(2, 'happy'),
        carries(3, 'laugh'),
        carries(4, 'happy'),
        carries(5, 'shy'),
        carries(6, 'happy'),
        carries(6, 'laugh'),
        carries(6, 'shy'),
        carries(6, 'happy'),
        carries(6, 'shock'),
      ],
    },
    { pile: ['hair', false, onHead(false)], hen: ['hair', false, at(hen, 114, 176)] },
  ),
  packet,
  arrow: stack(cel(ellipse(0, 0, 54), '#FFFFFF'), cel('M-30,-12H4V-32L36,0L4,32V12H-30z', '#FF8A3C')),
  potato: prop('roasted-sweet-potato', 84),
  head1: head(LOOKS.grandma),
  head2: head(LOOKS.zhongLi),
  banner: poster(
    '#2F3A7E',
    'night',
    [head({ ...LOOKS.zhongLi, mood: 'dizzy' }), 206, 140, { scale: 0.95 }],
    [onHead(true), 206, 92, { scale: 0.7 }],
    [head({ ...LOOKS.grandma, mood: 'happy', look: 1 }), 84, 134, { scale: 0.95 }],
  ),
});
