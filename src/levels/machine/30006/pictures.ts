/** The floating market in a bend of the river, early in June; half of it floats more than it should. */
import {
  at,
  cast,
  cel,
  clipTo,
  creature,
  type Drawing,
  durian,
  ellipse,
  fill,
  framed,
  gradient,
  guest,
  line,
  lotusLeaf,
  ownScreen,
  path,
  person,
  pictures,
  poster,
  prop,
  roundRect,
  small,
  stack,
  standing,
  words,
} from '../../../../kit/index.ts';

const ripple = (r: number, squeeze = 0.5) =>
  stack(line(ellipse(0, r * 0.3, r, r * squeeze), '#FFFFFF', 4, { opacity: 0.55 }));
const afloat = (thing: Drawing, r = 30) => stack(ripple(r), thing);

/** A bathtub with somebody in it; the origin is below its middle. */
const tub = (who: Drawing): Drawing =>
  stack(
    at(ripple(86, 0.28), 0, -8),
    cel(ellipse(0, -58, 66, 15), '#E4EAF8'),
    clipTo(at(who, 0, 26), 'M-120,-400H120V-24H-120z'),
    cel('M-70,-60Q-64,-2 -38,0H38Q64,-2 70,-60Q0,-34 -70,-60z', '#FFFFFF'),
    line('M-72,-61Q0,-35 72,-61', '#3D2436', 13),
    line('M-72,-61Q0,-35 72,-61', '#F4C95D', 6),
  );
const fang = (size: number, mood: 'smug' | 'happy' = 'smug') =>
  small(cast('landlady', { mood, pose: 'hold', shadow: false, wears: ['towel'] }), size);
const boat = (colour: string, ...load: Drawing[]): Drawing =>
  stack(
    at(ripple(130, 0.2), 0, 26),
    load,
    cel('M-132,-14Q0,18 132,-14Q112,40 70,42H-70Q-112,40 -132,-14z', colour, {
      inside: line('M-120,12Q0,36 120,12', '#5A3A2C', 4),
    }),
  );
const pads = (x: number, y: number) => at(lotusLeaf({ width: 96, flower: true }), x, y);

/** A bowl of everything that was owed. */
const salad = stack(
  (
    [
      ['red-apple', -52, -18],
      ['mango', -14, -34],
      ['peach', 28, -30],
      ['tangerine', 58, -12],
      ['banana', 4, -10],
      ['kiwi-fruit', -28, -4],
    ] as const
  ).map(([name, x, y]) => prop(name, 58, { x, y })),
  cel('M-104,-4H104Q92,66 40,68H-40Q-92,66 -104,-4z', '#7CCBEA', { inside: line('M-96,18H96', '#FFFFFF', 8) }),
);

export default pictures('f30006', {
  bg: framed(
    stack(
      fill('M-500,-875h1000v1750h-1000z', gradient(['#F9D3B4', '#BFE3DA', '#7CCBD6', '#4FA9C4'])),
      Array.from({ length: 64 }, (_, i) =>
        line(
          path`M${((i * i * 31 + i * 271) % 980) - 490},${-480 + ((i * i * 17 + i * 97) % 1330)}q16,-9 32,0t32,0`,
          '#FFFFFF',
          4,
          { opacity: 0.35 },
        ),
      ),
      fill('M-500,-875h1000v400Q250,-430 0,-470T-500,-440z', gradient(['#E9F2C8', '#8FCB83'])),
      [-420, -300, -90, 60, 330, 440].map((x, i) =>
        cel(ellipse(x, -500 - (i % 2) * 20, 64, 48), i % 2 ? '#6FBF73' : '#58AD72'),
      ),
      [-260, 120, 380].map((x, i) =>
        fill(
          ellipse(x, -420 + i * 26, 240, 34),
          gradient(
            [
              ['#FFFFFF', 0.8],
              ['#FFFFFF', 0],
            ],
            { way: 'out' },
          ),
        ),
      ),
      pads(-330, 360),
      pads(318, 420),
      pads(-300, -60),
    ),
    -500,
    -875,
    1000,
    1750,
  ),
  seller: guest('船老板', { as: 'farmer', mood: 'cry', pose: 'shrug', look: 1, shadow: false }),
  wreck: stack(
    at(ripple(130, 0.2), 0, 26),
    cel('M-126,30Q-100,-30 0,-34Q100,-30 126,30Q0,50 -126,30z', '#B5633F', {
      inside: stack(line('M-110,10Q0,-22 110,10', '#7A4632', 4), line('M-90,-10Q0,-36 90,-10', '#7A4632', 4)),
    }),
  ),
  stall: boat(
    '#D99A57',
    at(small(person({ sex: 'f', as: 'farmer', mood: 'happy', look: -1, shadow: false }), 0.42), 66, 22),
    [-84, -50, -16]
      .map((x, i) => standing(['tomato', 'leafy-green', 'carrot'][i] ?? 'carrot', 44, { x, y: 0 }))
      .reduce((a, b) => stack(a, b)),
  ),
  fang: creature('方冬梅', tub(fang(0.42))),
  apple: afloat(prop('red-apple', 52)),
  mango: afloat(prop('mango', 54)),
  peach: afloat(prop('peach', 52)),
  orange: afloat(prop('tangerine', 52)),
  banana: afloat(prop('banana', 56)),
  durian: afloat(durian(80), 44),
  turtle: creature('老乌龟', stack(at(ripple(52), 0, -30), standing('turtle', 92))),
  bill: cel(roundRect(-100, -33, 200, 66, 12), '#FFF6E3'),
  feast: ownScreen(
    fill('M0,0h1000v1750h-1000z', gradient(['#BFE3DA', '#7CCBD6', '#4FA9C4'])),
    Array.from({ length: 60 }, (_, i) =>
      line(
        path`M${(i * i * 31 + i * 271) % 980},${420 + ((i * i * 17 + i * 97) % 1000)}q16,-9 32,0t32,0`,
        '#FFFFFF',
        5,
        { opacity: 0.4 },
      ),
    ),
    pads(186, 1240),
    at(ripple(300, 0.22), 500, 1060),
  ),
  bather: creature(
    '方冬梅',
    stack(
      cel(ellipse(0, -190, 216, 44), '#9BDCEB'),
      clipTo(
        at(cast('landlady', { mood: 'happy', pose: 'cheer', shadow: false, wears: ['towel', 'cucumbers'] }), 0, 60),
        'M-400,-900H400V-166H-400z',
      ),
      [-1, 1].map((side) =>
        stack(
          line(path`M${side * 150},-170L${side * 214},-250`, '#3D2436', 44),
          line(path`M${side * 150},-170L${side * 214},-250`, '#FFCFAE', 32),
          cel(ellipse(side * 224, -266, 24, 32), '#FFCFAE'),
        ),
      ),
      cel('M-230,-196Q-210,-8 -126,0H126Q210,-8 230,-196Q0,-110 -230,-196z', '#FFFFFF'),
      line('M-236,-200Q0,-112 236,-200', '#3D2436', 24),
      line('M-236,-200Q0,-112 236,-200', '#F4C95D', 14),
    ),
  ),
  seller2: guest('船老板', {
    as: 'farmer',
    mood: 'laugh',
    look: 1,
    armsDo: [undefined, { to: [56, 210] }],
    holds: [undefined, prop('kiwi-fruit', 70)],
    shadow: false,
  }),
  boats: ownScreen(
    at(stack(boat('#B5633F'), at(salad, 50, -34, { scale: 0.62 })), 262, 820, { scale: 1.15 }),
    at(
      boat(
        '#D99A57',
        at(small(person({ sex: 'f', as: 'farmer', mood: 'laugh', look: -1, shadow: false }), 0.5), 62, 22),
        at(salad, -40, -34, { scale: 0.62 }),
      ),
      740,
      700,
      { scale: 1.1 },
    ),
    at(salad, 268, 1226, { scale: 0.9 }),
  ),
  paid: at(
    stack(cel(roundRect(-64, -38, 128, 76, 8), '#FFF6E3'), at(words('已付', 44, { colour: '#3F9A48' }), 0, 0)),
    0,
    0,
    { turn: -8 },
  ),
  pen: prop('knot', 54),
  banner: poster(
    '#6FC4D2',
    'plain',
    [line(ellipse(0, 0, 130, 62), '#3D2436', 17), 150, 118],
    [line(ellipse(0, 0, 130, 62), '#F0BE58', 9), 150, 118],
    [tub(fang(0.37, 'happy')), 150, 150, { scale: 1.1 }],
    [prop('red-apple', 50), 56, 120],
    [prop('banana', 52), 246, 122],
    [prop('peach', 44), 84, 160],
    [prop('tangerine', 44), 222, 162],
  ),
});
