/** A shop window on the night before the season changes; nobody in it can walk away. */
import {
  arm,
  at,
  C,
  calendar,
  card,
  cel,
  ellipse,
  featherDuster,
  fill,
  line,
  type PersonOptions,
  person,
  pictures,
  place,
  priceTag,
  prop,
  put,
  repaired,
  roundRect,
  rug,
  scene,
  shelf,
  stack,
  wig,
  words,
} from '../../../../kit/index.ts';

const PLASTIC = '#F5E4D4';
const HIM: PersonOptions = { skin: PLASTIC, hair: 'short', hairColour: '#B8A08C', outfit: 'suit', colour: '#3F4A7D' };
const HER: PersonOptions = { skin: PLASTIC, sex: 'f', hair: 'none', outfit: 'dress', colour: '#E0557A' };
const night = (things: 'none' | 'furniture' = 'none') =>
  place('smallShop.clothes', { time: 'night', things, signs: ['明天换季'] });
const platform = stack(cel(ellipse(0, 0, 420, 44), '#E8DFF2'), cel(ellipse(0, -8, 400, 36), '#FFFFFF', { line: 3 }));
const glassPane = (fog: boolean) =>
  stack(
    cel(roundRect(-72, -86, 144, 172, 10), '#BFE0F2'),
    fog ? fill(roundRect(-62, -76, 124, 152, 6), '#FFFFFF', { opacity: 0.75 }) : stack(),
    fog ? line('M-20,-10Q-40,-40 -14,-44Q0,-44 0,-30Q0,-44 16,-44Q42,-38 20,-10L0,14z', '#A8C8E0', 7) : stack(),
  );
const lightsOf = (on: boolean) =>
  stack(
    line('M-300,-14Q0,40 300,-14', '#3D2436', 6),
    [-260, -180, -90, 0, 90, 180, 260].map((x, i) => [
      on && fill(ellipse(x, 30 - Math.abs(x) / 9, 28), '#FFF2B0', { opacity: 0.6 }),
      cel(
        ellipse(x, 30 - Math.abs(x) / 9, 12, 15),
        on ? (['#FFE066', '#FF9AB5', '#7CC7E8'][i % 3] ?? C.yellow) : '#8A7A9C',
        { line: 3 },
      ),
    ]),
  );
const bow = stack(cel('M0,0L-34,-22V22zM0,0L34,-22V22z', '#E0304A'), cel(ellipse(0, 0, 9), '#E0304A'));
const dryer = stack(
  cel('M-56,-32H26Q56,-32 56,0Q56,32 26,32H-56z', C.teal),
  cel('M-10,28H26L20,84H-6z', C.teal),
  cel(roundRect(-74, -26, 22, 52, 6), '#5B4A72'),
);
/** An arm or its sleeve. */
const limb = (way: string, colour: string) => stack(line(way, '#3D2436', 30), line(way, colour, 21));
const scarf_ = stack(
  cel('M-120,-16Q0,20 120,-16L126,14Q0,54 -126,14z', '#FFCB3D', {
    inside: line('M-80,-10L-84,24M-40,4L-42,36M0,8V42M40,4L42,36M80,-10L84,24', '#E88A2B', 9),
  }),
  line('M-124,12l-10,24M-112,18l-6,24M124,12l10,24M112,18l6,24', '#E88A2B', 6),
);

export default pictures('f21830', {
  bg: scene(
    night(),
    put(platform, 495, 590),
    put(shelf([], { width: 170 }), 205, 344),
    put(shelf([], { width: 190 }), 222, 500),
    put(shelf([], { width: 170 }), 796, 214),
  ),
  shopDay: scene(
    place('smallShop.clothes', { time: 'dawn', signs: ['换季了'] }),
    put(
      person({
        sex: 'f',
        hair: 'tail',
        outfit: 'apron',
        mood: 'dizzy',
        pose: 'run',
        holds: [
          arm('open', { size: 0.6, skin: PLASTIC, sleeve: '#3F4A7D' }),
          arm('open', { size: 0.6, skin: PLASTIC, sleeve: '#E0557A' }),
        ],
      }),
      500,
      700,
    ),
  ),
  role1: repaired(
    '模特先生',
    { ...HIM, mood: 'angry', pose: 'crossed', look: -1 },
    {
      whole: [
        { mood: 'angry', pose: 'crossed', look: -1 },
        // A new head can turn.
        { mood: 'calm', pose: 'crossed', look: 1 },
        { mood: 'shy', pose: 'stand', armsDo: [undefined, { to: [108, 164] }], look: 1 },
      ],
    },
  ),
  role2: repaired(
    '模特太太',
    { ...HER, mood: 'angry', pose: 'hips', look: 1 },
    {
      whole: [
        { mood: 'angry', pose: 'hips', look: 1 },
        { mood: 'doubt', pose: 'hips', look: -1 },
        { mood: 'love', pose: 'stand', armsDo: [{ to: [-108, 164] }, undefined], look: -1 },
      ],
    },
  ),
  /** Each has one arm of the other's: hers with red nails, his with a cuff. */
  swapped: stack(
    limb('M-88,-26L-6,24', PLASTIC),
    limb('M-88,-26L-58,-8', '#E0557A'),
    limb('M88,-26L6,24', PLASTIC),
    limb('M88,-26L26,12', '#3F4A7D'),
    line('M27,2L35,16', '#FFFFFF', 9),
    cel(ellipse(4, 25, 16, 15), PLASTIC),
    cel(ellipse(-8, 28, 16, 14), PLASTIC),
    [-2, 5, 11].map((x, i) => fill(ellipse(x, 24 + i * 5, 5, 3.5), '#E0304A')),
  ),
  fog: glassPane(true),
  pile: stack([-20, 0, 20, -8, 12].map((x, i) => prop('sparkles', 30, { x, y: (i % 2) * 12 - 6, line: 3 }))),
  rug: rug({ width: 170, height: 60, colour: '#B84A74' }),
  tie: bow,
  silk: cel('M-36,-16Q0,6 36,-16L40,2Q0,28 -40,2z', '#7CC7E8', {
    inside: line('M-20,-4l6,14M10,0l4,14', '#4F8FD9', 4),
  }),
  unlit: lightsOf(false),
  day: stack(
    cel(roundRect(-190, -230, 380, 460, 18), '#FFFFFF'),
    cel(roundRect(-190, -230, 380, 90, 18), '#E0453A'),
    at(words('今天', 84), 0, -50),
    line(ellipse(0, 80, 150, 76), '#E0304A', 11),
    at(words('上架十年', 58, { colour: '#E0304A' }), 0, 80),
  ),
  1: wig(150, '#F58FB4'),
  2: stack(prop('rose', 84), at(words('纸', 18, { colour: '#FFFFFF' }), 0, -20)),
  3: prop('ring', 64),
  4: stack(prop('cat-face', 76), line('M-34,30H34', '#E0304A', 5, { dash: '8 6' })),
  5: prop('top-hat', 96),
  6: dryer,
  7: scarf_,
  8: calendar('圈'),
  9: prop('broom', 110),
  10: bow,
  11: lightsOf(true),
  12: cel('M-36,-16Q0,6 36,-16L40,2Q0,28 -40,2z', '#7CC7E8'),
  13: stack(wig(120, '#F58FB4'), prop('dashing-away', 60, { x: 50, y: -30 })),
  14: priceTag('三折', { width: 120 }),
  15: featherDuster(110),
  banner: card.halves(
    ['#5B4AA8', [person({ ...HIM, mood: 'angry', look: -1, shadow: false }), 70, 352, { scale: 0.9 }]],
    [
      '#B84A74',
      [
        person({ ...HER, hair: 'wavy', hairColour: 'pink', mood: 'angry', look: 1, shadow: false }),
        232,
        352,
        { scale: 0.9 },
      ],
    ],
  ),
});
