/** A bedroom in the coldest night of January: eight degrees outside the blanket, and everything is four metres away. */
import {
  at,
  cast,
  cel,
  centred,
  ellipse,
  fill,
  framed,
  gradient,
  groundShadow,
  headOf,
  INK,
  LOOKS,
  line,
  NOTHING,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  place,
  poster,
  prop,
  put,
  roundRect,
  rug,
  scene,
  stack,
  window,
  within,
} from '../../../../kit/index.ts';

const PYJAMAS: PersonOptions = { ...LOOKS.chengNuo, outfit: 'pyjamas', shadow: false };
const palm = (skin: string) =>
  at(
    stack(
      cel(
        'M-15,26V-2Q-34,-18 -24,-26Q-14,-26 -12,-16L-14,-40q1,-9 9,-8l3,20l1,-24q4,-8 10,0l1,26l4,-20q8,-6 11,4L20,2Q20,18 14,26z',
        skin,
        { line: 4 },
      ),
    ),
    0,
    0,
    { scale: 0.74 },
  );
const lamp = (isOn: boolean) =>
  stack(
    isOn
      ? fill(
          ellipse(0, -16, 130),
          gradient(
            [
              ['#FFF0A8', 0.9],
              ['#FFF0A8', 0],
            ],
            { way: 'out' },
          ),
        )
      : NOTHING,
    cel(roundRect(-50, 34, 100, 14, 5), '#C98A4E'),
    cel('M-10,0h20v32h-20z', '#B9AFC6'),
    cel('M-32,2Q-30,-44 0,-46Q30,-44 32,2z', isOn ? '#FFE27A' : '#9B8FC0'),
  );
const shelf = cel(roundRect(-58, 0, 116, 16, 5), '#C98A4E');
const shirt = (x: number, colour: string) =>
  at(cel('M-30,-30l14,-8h32l14,8l12,26l-16,8l-4,-10v48h-44v-48l-4,10l-16,-8z', colour), x, 14);
const HOLE = 'M-220,-260h440v520h-440zM24,0a24,24 0 1 0 -48,0a24,24 0 1 0 48,0z';

export default pictures('f30009', {
  bg: scene(
    place('bedroom', {
      size: 'full',
      time: 'night',
      weather: 'snow',
      things: 'none',
      wall: '#8C93CC',
      without: ['window'],
    }),
    put(rug({ width: 420 }), 560, 1180),
  ),
  open: stack(
    at(
      within({ time: 'night', weather: 'snow' }, () => window()),
      0,
      0,
    ),
    [-1, 1].map((side) => cel(path`M${side * 84},-92l${side * 52},-22v214l${-side * 52},-22z`, '#E9F4FF')),
    [-30, 4, 34].map((x, i) => line(path`M${x},${96 + i * 8}q-12,18 0,34t0,34`, '#FFFFFF', 6, { opacity: 0.8 })),
  ),
  shut: stack(within({ time: 'night', weather: 'snow' }, () => window())),
  wardrobe: stack(
    cel(roundRect(-80, -170, 160, 340, 8), '#7C83C0', {
      inside: stack(fill('M-66,-170h14v340h-14z', '#1D1838'), line('M14,-170V170', '#5F66A6', 6)),
    }),
    fill([ellipse(-30, 6, 7), ellipse(30, 6, 7)].join(''), '#FFD98A'),
  ),
  switchOn: stack(
    cel(roundRect(-26, -34, 52, 68, 10), '#FFFFFF'),
    cel(roundRect(-12, -18, 24, 36, 5), '#FFE27A', { line: 3 }),
  ),
  lampOff: lamp(false),
  lampOn: lamp(true),
  tea: stack(groundShadow(70), prop('bubble-tea', 92, { y: -40 })),
  empty: stack(groundShadow(70), prop('bubble-tea', 84, { y: -22, turn: 84 })),
  chair: stack(
    line('M-34,-104V104M34,-104V104', INK, 22),
    line('M-34,-104V104M34,-104V104', '#E08E4A', 13),
    cel(roundRect(-46, -104, 92, 34, 10), '#E08E4A'),
    cel(roundRect(-46, -56, 92, 20, 8), '#E08E4A'),
    cel(roundRect(-54, 6, 108, 26, 8), '#E9A567'),
  ),
  laundry: stack(
    line('M-110,-44V-400M110,-44V-400', '#5F66A6', 4),
    line('M-126,-40H126', INK, 14),
    line('M-126,-40H126', '#C98A4E', 6),
    shirt(-78, '#FF86AE'),
    shirt(0, '#5CC94C'),
    shirt(78, '#FFCB3D'),
  ),
  cat: stack(
    at(shelf, 0, 26),
    prop('cat', 92, { y: -12 }),
    line('M34,34q18,20 4,44', INK, 17),
    line('M34,34q18,20 4,44', '#FFA13D', 9),
  ),
  clock: stack(at(shelf, 0, 32, { scale: 0.8 }), prop('alarm-clock', 78)),
  bowls: stack(
    [60, 34, 8, -18, -44].map((y, i) =>
      at(
        cel(
          'M-32,-12h64q-4,28 -20,30h-24q-16,-2 -20,-30z',
          ['#7CCBEA', '#FFFFFF', '#FFB7CB', '#FFFFFF', '#FFCB3D'][i] ?? '#FFFFFF',
        ),
        (i % 2) * 7 - 3,
        y,
      ),
    ),
  ),
  mum: at(cast('yanLi', { outfit: 'pyjamas', mood: 'angry', pose: 'hips', shadow: false }), 0, 0, { scale: 0.86 }),
  bed: stack(
    cel(roundRect(-150, -150, 26, 250, 10), '#A8673A'),
    cel(roundRect(-140, -20, 290, 110, 12), '#FFFFFF'),
    at(pillow(120), -74, -34),
  ),
  blanket: cel('M-150,-40Q-60,-78 20,-52T150,-44V70H-150z', '#5F8FE0', {
    inside: Array.from({ length: 12 }, (_, i) =>
      fill(ellipse(-130 + i * 25, -20 + ((i * 37) % 70), 7), '#A9C8FF'),
    ).reduce((a, b) => stack(a, b)),
  }),
  nuo: at(person({ ...PYJAMAS, mood: 'sleep', pose: 'hug' }), 0, 0, { scale: 0.5 }),
  ghost: cast('ghost', { mood: 'happy', pose: 'wave', shadow: false }),
  hand: palm('#FBCBA6'),
  paleHand: palm('#EEF1FF'),
  knot: stack(
    ...['M288,284C350,170 190,60 10,2'].flatMap((way) => [line(way, INK, 34), line(way, '#8FD3B9', 26)]),
    [
      ['#8FD3B9', -1],
      ['#E4E9FF', 1],
    ].map(([colour, side]) => {
      const s = Number(side);
      const loop = path`M0,0C${s * 20},-70 ${s * 110},-74 ${s * 104},-20S${s * 40},30 0,0M0,0Q${s * 20},50 ${s * 56},78`;
      return stack(line(loop, INK, 34), line(loop, String(colour), 26));
    }),
    cel(ellipse(0, 0, 22, 19), '#E4E9FF'),
  ),
  dark: framed(
    {
      ...fill(HOLE, '#12102E', { opacity: 0.93 }),
      svg: fill(HOLE, '#12102E', { opacity: 0.93 }).svg.replace('<path ', '<path fill-rule="evenodd" '),
    },
    -220,
    -260,
    440,
    520,
  ),
  banner: poster(
    '#5F66A6',
    'plain',
    [
      stack(
        line('M20,150C140,150 20,40 120,44S190,140 250,84', INK, 40),
        line('M20,150C140,150 20,40 120,44S190,140 250,84', '#8FD3B9', 30),
      ),
      0,
      0,
    ],
    [palm('#FBCBA6'), 258, 70, { turn: 56 }],
    [centred(headOf({ ...LOOKS.chengNuo, mood: 'sleep' })), 56, 116, { scale: 0.72 }],
  ),
});
