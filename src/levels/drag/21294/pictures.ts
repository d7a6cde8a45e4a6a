/** A small airport on a meadow: birds that have bought tickets, and a captain who has never been up. */
import {
  at,
  C,
  cel,
  clipTo,
  cloud,
  type Drawing,
  ellipse,
  fill,
  guest,
  head,
  INK,
  line,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  poster,
  prop,
  rod,
  roundRect,
  scene,
  shade,
  stack,
  words,
} from '../../../../kit/index.ts';

/** Who flies: what they said when they bought the ticket, the colour of the wing, and where the head is on a picture of 120. */
type Bird = readonly [name: string, said: string, wing: string, head: readonly [number, number]];
const FLOCK: readonly [Bird, ...Bird[]] = [
  ['goose', '头回坐', '#F4F1FA', [-22, -34]],
  ['swan', '还靠窗？', '#E4F3FC', [-30, -22]],
  ['flamingo', '老地方', '#FF8FB8', [-14, -34]],
  ['bird', '屋还在？', '#3FA7E0', [-22, -10]],
  ['duck', '有会员', '#B98A68', [-20, -30]],
  ['dove', '用月票', '#C9CDD8', [-26, 4]],
  ['owl', '南在哪？', '#B57A4E', [0, -22]],
  ['bat', '倒着坐？', '#7A5448', [0, 4]],
  ['peacock', '刚办会员', '#2FA878', [0, -6]],
  ['parrot', '老地方', '#57B84A', [-12, -32]],
  ['black-bird', '年年听说', '#5A5666', [-22, -10]],
  ['snail', '去年走的', '#F0B070', [-22, -26]],
];
/** Middle of each window, from the left; two decks. */
const WINDOWS = FLOCK.map((_, i) => [-136 + (i % 6) * 63, i < 6 ? -96 : 14] as const);
const PANE = roundRect(-27, -41, 54, 82, 24);

const ticket = (said: string) =>
  at(
    stack(
      cel('M-48,-18H48V-5a5,5 0 0 0 0,10V18H-48V5a5,5 0 0 0 0,-10z', '#FFF6E3', { line: 3.5 }),
      at(words(said, 23), 0, 1),
    ),
    14,
    40,
    { turn: -6 },
  );

/** Looks out of the window; bats prefer to hang. */
const seated = ([name, , , [x, y]]: Bird) =>
  stack(
    fill(PANE, '#FFE9A8'),
    clipTo(prop(name, name.endsWith('bird') ? 84 : 120, { x: -x, y: -y + 4, turn: name === 'bat' ? 180 : 0 }), PANE),
    line(PANE, INK, 5),
  );

/** A wing put out of the window like an oar, tip up; the snail has to borrow one. */
const oar = (colour: string) =>
  cel(
    'M-10,4C-50,-24 -66,-84 -46,-164Q-30,-168 -28,-146Q-14,-156 -10,-128Q4,-136 6,-106Q20,-110 20,-82Q34,-80 30,-54Q34,-20 12,4z',
    colour,
    {
      line: 4.5,
      inside: line('M-28,-146Q-40,-90 -14,-40M-10,-128Q-18,-80 0,-40M6,-106Q4,-70 12,-40', shade(colour, 0.28), 4),
    },
  );
const paddle = stack(
  rod('M0,0V120', '#D9A066', 8, { line: 3.5 }),
  cel(roundRect(-20, 96, 40, 72, 16), '#D9A066', { line: 4.5 }),
);

const CAPTAIN: PersonOptions = { animal: 'penguin', as: 'pilot' };
const COCKPIT = 'M-372,-4C-366,-74 -320,-138 -256,-152Q-246,-152 -246,-142V-14Q-246,-4 -256,-4z';

function plane(pilot?: Drawing): Drawing {
  return stack(
    cel('M262,-150L318,-292H376L366,-60z', C.blue),
    cel(
      'M-392,30C-388,-96 -300,-176 -180,-182H250C340,-178 388,-120 388,-60C380,60 280,150 170,156H-210C-330,152 -394,110 -392,30z',
      '#FFFFFF',
      {
        inside: stack(fill('M-400,112H400V170H-400z', '#D5DDF2'), line('M-400,72H400', C.orange, 12)),
      },
    ),
    cel(COCKPIT, '#9ADAF8', { line: 5 }),
    pilot && clipTo(pilot, COCKPIT),
    line(COCKPIT, INK, 5),
    WINDOWS.map(([x, y]) => at(cel(PANE, '#B9DDF8', { line: 5 }), x, y)),
    at(words('候鸟航空', 28), 20, -160),
    cel('M-70,104H170L60,208H-6z', '#C9D5EE', { inside: line('M-80,128H200', '#AFBEDF', 6) }),
    cel(roundRect(-44, 146, 84, 40, 18), C.blue, { line: 5 }),
  );
}
const wheel = (x: number, y: number, r: number) =>
  stack(cel(ellipse(x, y, r), '#4F4A6E'), fill(ellipse(x, y, r * 0.38), '#D9D3E6'));
const NOSE = -250;
/** Two wheels under the nose, on an axle that one can hold on to. */
const wheels = (y = 196) =>
  stack(
    line(path`M${NOSE},130V${y}M${NOSE - 62},${y}H${NOSE + 62}`, INK, 13),
    line(path`M${NOSE},130V${y}M${NOSE - 62},${y}H${NOSE + 62}`, '#B9B4C8', 5),
    wheel(NOSE - 64, y, 22),
    wheel(NOSE + 64, y, 22),
    line('M190,150V184', INK, 12),
    wheel(190, 196, 24),
  );
/** In the air they hang down, with whoever holds on to them. */
const DOWN = 262;
const leaf = (colour: string, text: string) =>
  cel(roundRect(-38, -88, 76, 176, 20), colour, {
    inside: stack(
      fill(roundRect(-20, -70, 40, 44, 12), '#DDF3FF'),
      fill(ellipse(24, 14, 6), '#FFFFFF'),
      at(words(text, 24, { colour: '#FFFFFF' }), 0, 50),
    ),
  });
/** Open, it is still the red or the blue one, and says for whom. */
const open = (colour: string, text: string) =>
  stack(
    cel(roundRect(-38, -88, 76, 176, 20), colour),
    cel(roundRect(-28, -78, 56, 116, 12), '#FFE9A8', { line: 4, shade: '#E3B86A', shift: [0, 16] }),
    at(words(text, 22, { colour: '#FFFFFF' }), 0, 60),
  );

/** It has to do for a man who looks down for the first time. */
const bag = stack(
  cel('M-26,-26L-16,-34L-6,-26L4,-34L14,-26L26,-32L22,40H-22z', '#F3E3C0', { line: 4 }),
  cel(ellipse(24, 14, 13), '#3F4A66', { line: 4 }),
);
const airsick = stack(
  at(person({ ...CAPTAIN, mood: 'shock', shadow: false }), -300, 158, { scale: 0.74 }),
  line('M-352,80L-262,-20', '#4F4A6E', 12),
  at(bag, -292, -28, { scale: 0.8 }),
);
const HEN: PersonOptions = { animal: 'hen', sex: 'f', outfit: 'flowered' };
const HANGING: PersonOptions = {
  ...HEN,
  pose: 'hang',
  mood: 'shock',
  shadow: false,
  armsDo: [{ to: [-74, 320] }, { to: [74, 320] }],
};
/** Everybody rows, the upper deck up, the lower deck down; she only wanted to wave. */
const rowed = stack(
  wheels(DOWN),
  at(person(HANGING), NOSE, DOWN + 2 + 320 * 0.56, { scale: 0.56 }),
  plane(airsick),
  at(leaf(C.red, '年年去'), -212, -30),
  at(leaf(C.blue, '头一回'), 250, -30),
  WINDOWS.map(([x, y], i) => at(seated(FLOCK[i] ?? FLOCK[0]), x, y)),
  WINDOWS.map(([x, y], i) => {
    const isUp = i < 6;
    const wing = i === 11 ? at(paddle, 0, 0, { turn: 180 }) : oar(FLOCK[i]?.[2] ?? C.blue);
    return at(wing, x, y + (isUp ? -34 : 34), { turn: isUp ? 8 : 188 });
  }),
);

/** He counts them in. */
const tower = stack(
  cel('M-34,60H34V250H-34z', '#E9E4F2'),
  cel('M-84,-46H84L62,60H-62z', '#BFE6FF'),
  clipTo(at(head({ animal: 'cat', mood: 'smug', look: 1 }), 0, 22, { scale: 0.62 }), 'M-84,-60H84L62,60H-62z'),
  line('M-84,-46L-62,60H62L84,-46', INK, 5),
  cel('M-96,-46H96L70,-74H-70z', C.red),
);
/** Who queues for hours lets the luggage do it. */
const queue = stack(
  fill(ellipse(0, 2, 206, 9), '#3D2436', { opacity: 0.18 }),
  [prop('luggage', 74), prop('nest-with-eggs', 66), prop('basket', 62), prop('backpack', 68), prop('umbrella', 70)].map(
    (one, i) => at(onFeet(one), i * 82 - 164, 0),
  ),
);
const manual = stack(
  cel(roundRect(-34, -44, 68, 88, 6), '#5CC94C', { line: 4 }),
  fill(ellipse(0, -16, 24), '#FFFFFF'),
  prop('airplane', 40, { y: -16, line: 2.5 }),
  at(words('入门', 30, { colour: '#FFFFFF' }), 0, 22),
);

export default pictures('f21294', {
  bg: scene(place('road.fields', { size: 'full', time: 'dawn', things: 'none', without: ['car', 'tree', 'sign'] })),
  body: stack(wheels(), plane()),
  ...Object.fromEntries(
    FLOCK.flatMap((one, i) => [
      [`B${28 + i}`, stack(prop(one[0], 92), ticket(one[1]))],
      [`in${28 + i}`, seated(one)],
    ]),
  ),
  door1: leaf(C.red, '年年去'),
  door2: leaf(C.blue, '头一回'),
  door1in: open(C.red, '年年去'),
  door2in: open(C.blue, '头一回'),
  pilot: guest('企鹅机长', {
    ...CAPTAIN,
    mood: 'smug',
    pose: 'salute',
    wears: [['swimRing', '#FF8A5C']],
    holds: [at(manual, 4, 34, { scale: 1.3 })],
  }),
  hen: guest('母鸡', {
    ...HEN,
    mood: 'sad',
    pose: 'wave',
    holds: [undefined, cel('M-4,0Q26,-22 40,-4Q30,18 44,34Q14,40 -2,24z', '#FFFFFF', { line: 4 })],
  }),
  flight: ownScreen(
    '#8FD3F5',
    fill('M0,1160Q260,1120 520,1150T1000,1130V1750H0z', '#9CCB6E'),
    fill('M0,1230L330,1180L420,1300L0,1420zM560,1170L860,1150L1000,1260L700,1330z', '#F2D36B'),
    fill('M330,1180L560,1170L700,1330L420,1300z', '#7DB85A'),
    line('M-20,1380Q300,1310 520,1370T1020,1300', '#6FB7E8', 26),
    [
      [190, 500, 1.3],
      [780, 470, 1],
      [170, 1110, 1.6],
      [800, 1120, 1.8],
    ].map(([x = 0, y = 0, scale = 1]) => at(cloud(), x, y, { scale })),
  ),
  queue,
  plane: rowed,
  tower,
  banner: poster('#7CC4E8', 'plain', [rowed, 154, 106, { scale: 0.38, turn: -4 }]),
});
