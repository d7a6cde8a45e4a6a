/** A food stall at eight: five bosses look at five watches, and a waiter stands in for a leg of their table. */
import {
  airConditioner,
  anchors,
  at,
  awning,
  C,
  cel,
  ellipse,
  fill,
  frozen,
  gradient,
  guest,
  halfHidden,
  INK,
  LOOKS,
  line,
  live,
  ownScreen,
  type PersonOptions,
  person,
  phone,
  pictures,
  plaque,
  poster,
  prop,
  repaired,
  roundRect,
  springOnion,
  stack,
  stool,
  table,
  tapeRoll,
  torch,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the table top and the counter of the closing view, so that both keep one colour.
 */
const WOOD = '#E8B87A';
/**
 * The index is the identity: `content` and `bends` pick a boss by number and `b3` reads entry 2
 * directly. Reordering the list would give a guest another body at the table or at the end. The
 * fifth boss is not here; he comes from the preset 'boss'.
 */
const bosses: readonly PersonOptions[] = [
  { hair: 'crew', outfit: 'suit', colour: '#4F9AC8', weight: 0.2 },
  { hair: 'curly', outfit: 'suit', colour: '#B07AC8' },
  { age: 'old', hair: 'receding', outfit: 'suit', colour: '#C8505E', weight: 0.7 },
  { age: 'old', hair: 'crew', hairColour: 'white', outfit: 'suit', colour: '#4FA87A', wears: ['glasses'] },
];
/** All of them show it, so that nobody has to ask. */
const watch = stack(
  cel(roundRect(-15, 8, 30, 74, 6), '#8A5230', { line: 4 }),
  cel(ellipse(0, 44, 30), C.yellow, { line: 4.5 }),
  fill(ellipse(0, 44, 21), '#FFFFFF'),
  line('M0,44V30M0,44L11,50', '#E8455E', 5),
);
/**
 * Turned round, unlike `dips`, for a hand that is holding them up.
 */
const sticks = prop('chopsticks', 84, { turn: 180 });
/**
 * Longer than `sticks` and shifted down by 34, so that they reach from the hand towards the food.
 */
const dips = prop('chopsticks', 110, { y: 34 });
/** In a hurry: the watch before the eyes. At rest: the chopsticks in the hand. */
const hurried: PersonOptions = {
  mood: 'doubt',
  look: 1,
  armsDo: ['stand', { to: [94, 292] }],
  holds: [undefined, watch],
};
/**
 * The hand ends 66 lower than in `hurried`, at 226 instead of 292, which frees the face. The first
 * entry of `holds` stays undefined because that arm just hangs.
 */
const fed: PersonOptions = { mood: 'happy', look: 0, armsDo: ['stand', { to: [88, 226] }], holds: [undefined, sticks] };

/**
 * The joints of the second row, from x 210, sit halfway between those of the first, from x 90, at
 * steps of 240. The shapes run from -20 to 1020 so that their outlines fall outside the picture,
 * and the floor is painted over the lowest 30 of the wall. Its lines spread outwards towards the
 * viewer.
 */
const wall = ownScreen(
  gradient(['#28306E', '#4A4A94'], { end: 0.5 }),
  cel('M-20,540H1020V1150H-20z', '#F2B27A', {
    inside: stack(
      line('M-20,700H1020M-20,860H1020M-20,1020H1020', '#EBA76E', 5),
      line(
        'M90,540V700M330,540V700M570,540V700M810,540V700M210,700V860M450,700V860M690,700V860M930,700V860',
        '#EBA76E',
        5,
      ),
    ),
  }),
  fill('M-20,1120H1020V1750H-20z', '#8A6FA8'),
  line('M-20,1120H1020', INK, 5),
  line('M130,1120L30,1400M380,1120L340,1400M620,1120L660,1400M870,1120L970,1400', '#755C94', 5),
  at(awning(820, C.red), 500, 500),
);
/**
 * Phones 38 wide at steps of 46 leave gaps of 8. The fallback to INK only satisfies the type of an
 * indexed read, since there are five colours for five places. Four of the colours return on the
 * phones in `feast`; keep them alike, so that the phones can be recognised.
 */
const charger = stack(
  cel(roundRect(-120, 34, 240, 18, 6), '#A8673A'),
  [-92, -46, 0, 46, 92].map((x, i) =>
    stack(
      line(`M${x},36V56`, INK, 5),
      cel(roundRect(x - 19, -40, 38, 72, 8), ['#4A4070', '#3F5183', '#5A4668', '#3D3550', '#4F5A78'][i] ?? INK, {
        line: 4,
      }),
      fill(roundRect(x - 13, -32, 26, 52, 4), '#1F1A38'),
    ),
  ),
);
/**
 * The six steps of the torn edge add up to -68 across and 0 down, so the line ends right below the
 * upper left corner and `z` closes it with a straight side. The pin comes last, to lie over the
 * paper.
 */
const bill = stack(
  cel('M-34,-54H34V50l-11,-8l-12,8l-11,-8l-11,8l-12,-8l-11,8z', '#FFFFFF', {
    line: 4,
    inside: line('M-22,-14H22M-22,2H22M-22,18H10', '#B8B0C2', 4),
  }),
  at(words('账单', 24, { colour: '#C23A4E' }), 0, -36),
  cel(ellipse(0, -56, 6), C.yellow, { line: 3 }),
);

/** Its top is seen from a little above; the fourth leg is a stump. Origin in the middle of the top. */
const top = stack(
  cel('M-262,30H-222V262H-262z', '#A8673A'),
  cel('M-130,40H-98V218H-130z', '#8A5230'),
  cel('M98,40H130V218H98z', '#8A5230'),
  cel(ellipse(0, 26, 352, 70), '#B87640'),
  cel(ellipse(0, 0, 352, 70), WOOD, { shift: [0, -8] }),
  cel(ellipse(0, -8, 116, 25), '#F7D9A4', { line: 4 }),
  [-300, -196, 196, 300].map((x) => cel(ellipse(x, Math.abs(x) > 250 ? -8 : 34, 25, 9), '#FFFFFF', { line: 3.5 })),
);
/**
 * Same upper end, y -56, and same width of 40 as `wholeLeg`, so the leg does not jump when one
 * replaces the other.
 */
const stump = stack(cel('M-20,-56H20V-6L8,10L0,-8L-10,12L-20,0z', '#A8673A'));
/**
 * The piece that came off lies beside the stump, turned by 64 degrees.
 */
const brokenLeg = stack(stump, at(cel('M-20,-40L-8,-56L2,-40L12,-58L20,-44V62H-20z', '#A8673A'), 30, 96, { turn: 64 }));
/**
 * The grey collar reaches from about y -5 to 38 and hides the place where the stump ended.
 */
const wholeLeg = stack(
  cel(roundRect(-20, -56, 40, 232, 4), '#A8673A'),
  cel('M-28,4Q0,-14 28,4V30Q0,46 -28,30z', '#C9CEDF', { line: 4 }),
);
/**
 * The middle dumpling floats 4 higher than its neighbours, because only the odd index is lifted.
 */
const hotpot = stack(
  cel('M-62,-10H62Q54,40 0,40Q-54,40 -62,-10z', '#D9A93C'),
  cel(ellipse(0, -12, 64, 15), '#E8505F'),
  [-30, 2, 32].map((x, i) => cel(ellipse(x, -14 - (i % 2) * 4, 12, 8), '#FFF3DC', { line: 3 })),
);
/**
 * It hangs from its origin: the upper edge is at y 0. Each `T` mirrors the curve before it, which
 * makes the hem wave.
 */
const cloth = cel('M-104,0H104L98,128Q66,104 40,128T-22,128T-98,126z', '#E8505F', {
  inside: stack(line('M-100,28H100', '#FFD66B', 8), at(words('生意兴隆', 36, { colour: '#FFD66B' }), 0, 70)),
});
/**
 * Both states share one body, so a swap changes only the glow, the bars and the lamp. The glow is
 * drawn first and is wider than the body, so it shows as a halo around it.
 */
const heaterPic = (on: boolean) =>
  stack(
    on && fill(ellipse(0, 4, 120, 78), '#FFB347', { opacity: 0.45 }),
    cel(roundRect(-70, -44, 140, 94, 12), '#5A4668'),
    line('M-44,-20H44M-44,2H44M-44,24H44', on ? '#FF7A3D' : '#8A8099', 11),
    cel(ellipse(54, 36, 7), on ? C.green : '#FF5C6A', { line: 3 }),
  );
/**
 * `full` decides only about the toppings. The soup is the same in both, so swapping `bowl` for
 * `bowl2` looks as if they had been taken out.
 */
const noodles = (full: boolean) =>
  stack(
    cel('M-56,-10H56Q46,42 0,42Q-46,42 -56,-10z', '#FFFFFF', { inside: line('M-50,8H50', '#3F6FC8', 7) }),
    fill(ellipse(0, -12, 52, 12), '#F2D08A'),
    line('M-34,-12q10,-8 20,0t20,0t20,0', '#D9A04F', 4),
    full && [prop('cut-of-meat', 46, { x: 20, y: -28, line: 3.5 }), at(springOnion(64), -16, -30)],
  );
/**
 * Open, the handle moves down by 36, from -34 to 2, and the front is redrawn from y -16. It is 116
 * wide instead of 108, as it is now nearer to the viewer, and it overlaps the dark gap by 4 so
 * that no seam shows.
 */
const cabinetPic = (open: boolean) =>
  stack(
    cel(roundRect(-66, -62, 132, 128, 10), '#8FA6D8'),
    open
      ? stack(fill(roundRect(-52, -50, 104, 38, 4), '#2F3F5F'), cel(roundRect(-58, -16, 116, 48, 6), '#B9C8EC'))
      : cel(roundRect(-54, -50, 108, 46, 6), '#B9C8EC'),
    cel(roundRect(-16, open ? 2 : -34, 32, 12, 6), C.yellow, { line: 3 }),
  );
/**
 * The plate belongs to the picture, so wherever the fish is dragged it takes the plate along.
 */
const fish = stack(cel(ellipse(0, 24, 70, 18), '#FFFFFF'), prop('fish', 108, { turn: -14, y: -6 }));

/** The last course. */
const served = (x: number, y: number, turn: number, colour: string) =>
  at(
    phone(stack(fill(roundRect(-58, -70, 116, 140), '#E4F2FA'), at(words('0', 112), 0, -22)), { height: 210, colour }),
    x,
    y,
    { turn },
  );
/**
 * Takes its place as arguments because `feast` scatters it, alternating between y 6 and 16.
 */
const parsley = (x: number, y: number) => prop('herb', 62, { x, y, line: 4 });
/**
 * The front rim is drawn a second time at the very end, over the phones and the herbs, and that is
 * what makes them stand inside the steamer. The phones go from the outside to the middle, so the
 * middle one overlaps its neighbours.
 */
const feast = stack(
  cel(ellipse(0, 60, 312, 96), '#C98A4E'),
  cel('M-312,-40V60Q-300,156 0,156T312,60V-40z', '#E9BE7A', {
    inside: line('M-312,20Q-290,110 0,112T312,20M-312,44Q-290,134 0,136T312,44', '#B98A48', 6),
  }),
  cel(ellipse(0, -40, 312, 92), '#F7D9A4'),
  fill(ellipse(0, -34, 280, 74), '#D9A560'),
  served(-176, -92, -18, '#4A4070'),
  served(176, -92, 18, '#4F5A78'),
  served(-92, -82, -9, '#3F5183'),
  served(92, -82, 9, '#5A4668'),
  served(0, -78, 0, '#C8505E'),
  [-210, -60, 62, 214].map((x, i) => parsley(x, 6 + (i % 2) * 10)),
  cel('M-296,-16Q-280,62 0,64T296,-16L312,-40V0Q290,96 0,98T-312,0V-40z', '#E9BE7A', { line: 4.5 }),
  at(plaque('未接来电', 46, { colour: '#E8455E' }), 0, 104),
);
/**
 * The origin is the middle of the lower rim, the point by which `waiter` places it.
 */
const lid = stack(
  cel('M-128,0Q-120,-62 0,-66Q120,-62 128,0Q0,26 -128,0z', '#E9BE7A', {
    inside: line('M-96,-8Q-80,-50 0,-62M96,-8Q80,-50 0,-62M-40,6Q-30,-40 0,-62M40,6Q30,-40 0,-62', '#B98A48', 5),
  }),
  cel(ellipse(0, -68, 18, 10), '#B98A48', { line: 4 }),
);
/**
 * Upside down, for standing on a table after hours.
 */
const upside = at(stool({ width: 90, colour: C.red }), 0, 0, { turn: 180 });
/**
 * The awning keeps the place and width it has in `wall`, 500, 500 and 820, so the cut to this view
 * reads as the same stall with duller colours. Each table carries two stools at 50 to either side,
 * at x 140 and 240 for the left one. The counter comes last and covers whatever reaches below
 * 1130.
 */
const closed = ownScreen(
  gradient(['#1F2558', '#3F3F86'], { end: 0.6 }),
  cel('M-20,560H1020V800H-20z', '#7A6AA6', { inside: line('M-20,700H1020', '#6A5A96', 5) }),
  fill('M-20,800H1020V1150H-20z', '#574A84'),
  at(awning(820, '#A83A4E', '#B9AFC8'), 500, 500),
  [190, 810].map((x) =>
    stack(
      at(table({ width: 210 }), x, 900),
      [-50, 50].map((dx) => at(upside, x + dx, 710)),
    ),
  ),
  cel('M-20,1130H1020V1760H-20z', WOOD, { inside: line('M-20,1150H1020', '#F7D9A4', 14) }),
);
/**
 * `more` is spread last, so it wins over the look taken from `bosses`.
 */
const bends = (who: string, i: number, more: PersonOptions) =>
  halfHidden(guest(who, { ...bosses[i], shadow: false, ...more }), 120);
/**
 * The first entry of `armsDo` and `holds` is the left side, so the two cases are mirror images,
 * with x -86 or 86. For example, ('right', 'shock', 1) lets the left arm hang, leaves that hand
 * empty and puts the chopsticks at [86, 236].
 */
const poised = (side: 'left' | 'right', mood: PersonOptions['mood'], look = 0): PersonOptions => ({
  mood,
  look,
  armsDo: side === 'left' ? [{ to: [-86, 236] }, 'stand'] : ['stand', { to: [86, 236] }],
  holds: side === 'left' ? [dips] : [undefined, dips],
});

/**
 * Entry 0 of `whole` is how he arrives, entry 1 how he is once helped; the steps ask for the
 * second with wear(…, 'whole', 1), so the order is fixed. `first` and `then` override single
 * traits: the one who feels cold starts scared with his watch and ends shy with chopsticks.
 */
const content = (who: string, i: number, first: PersonOptions, then: PersonOptions) =>
  halfHidden(
    repaired(
      who,
      { ...bosses[i], shadow: false },
      {
        whole: [
          { ...hurried, ...first },
          { ...fed, ...then },
        ],
      },
    ),
    130,
  );
/**
 * `b3` is written out instead of using `content` because he also needs the tape, a part that is
 * absent until mended. `hao` mirrors the others: he looks left and uses the first hand. For
 * `waiter`, the lid is attached to the left hand but shifted by minus the x of that hand, which
 * brings it back over the middle of his body; with a hand at x -90, it moves 90 to the right.
 */
export default pictures('f24288', {
  bg: wall,
  charger,
  bill,
  b1: content('不吃葱的', 0, {}, {}),
  b2: content('怕冷的', 1, { mood: 'scared' }, { mood: 'shy' }),
  b3: halfHidden(
    repaired(
      '致辞的',
      { ...bosses[2], shadow: false },
      {
        whole: [
          { ...hurried, mood: 'talk' },
          { ...fed, mood: 'shock' },
        ],
      },
      { tape: ['mouth', false, cel(roundRect(-42, -15, 84, 30, 4), '#E8C48A')] },
    ),
    130,
  ),
  b4: content('看表的', 3, {}, { mood: 'laugh' }),
  hao: halfHidden(
    repaired(
      'boss',
      { shadow: false },
      {
        whole: [
          { mood: 'scared', look: -1, armsDo: [{ to: [-94, 292] }, 'stand'], holds: [watch] },
          { mood: 'laugh', armsDo: [{ to: [-88, 226] }, 'stand'], holds: [sticks] },
        ],
      },
    ),
    130,
  ),
  nuo: repaired(
    'chengNuo',
    { as: 'waiter', wears: ['moustache'] },
    {
      whole: [
        { pose: 'squat', mood: 'scared', armsDo: ['up', 'up'] },
        { pose: 'floor', mood: 'dizzy' },
      ],
    },
  ),
  top,
  hotpot,
  cloth,
  heat: heaterPic(false),
  heat2: heaterPic(true),
  bowl: noodles(true),
  bowl2: noodles(false),
  leg: brokenLeg,
  leg2: wholeLeg,
  shiver: line('M-88,-60q-10,12 0,24t0,24M88,-60q10,12 0,24t0,24', '#8FD0F2', 9),
  chopsticks: prop('chopsticks', 110),
  welder: at(torch(), 0, 0, { scale: 1.2 }),
  cabinet: cabinetPic(false),
  cabinet2: cabinetPic(true),
  tape: tapeRoll(74),
  ac: stack(
    cel(roundRect(-96, -34, 192, 68, 14), '#FFFFFF'),
    line('M-78,12h156M-78,22h156', '#B9B5D6', 5),
    cel(ellipse(74, -14, 8), '#FF5C6A', { line: 3 }),
  ),
  ac2: at(airConditioner(), 0, 0, { scale: 1.14 }),
  fish,
  frozenFish: frozen(prop('fish', 92)),

  closed,
  feast,
  end1: bends('不吃葱的', 0, poised('right', 'shock', 1)),
  end2: bends('怕冷的', 1, poised('left', 'sad', 1)),
  end3: bends('致辞的', 2, poised('right', 'shock')),
  end4: bends('看表的', 3, poised('right', 'doubt', -1)),
  end5: halfHidden(live('boss', { shadow: false, ...poised('left', 'shy', -1) }), 120),
  waiter: halfHidden(
    guest('程诺', {
      ...LOOKS.chengNuo,
      as: 'waiter',
      wears: ['moustache'],
      mood: 'smug',
      shadow: false,
      pose: 'up',
      holds: [at(lid, -anchors({ ...LOOKS.chengNuo, pose: 'up' }).leftHand[0], -14, { scale: 1.4 })],
    }),
    120,
  ),
  banner: poster(
    '#F2A65A',
    'rays',
    [
      person({ ...LOOKS.chengNuo, as: 'waiter', wears: ['moustache'], mood: 'scared', pose: 'up' }),
      240,
      310,
      { scale: 0.55 },
    ],
    [
      stack(top, at(hotpot, -20, -24), at(fish, 190, -22), at(noodles(true), -210, -20)),
      132,
      66,
      { scale: 0.44, turn: 9 },
    ],
  ),
});
