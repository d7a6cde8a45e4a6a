/** The yard of the old house at nine: one lit window on the third floor, one chair below. */
import {
  at,
  C,
  cel,
  creature,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  onFeet,
  ownScene,
  pictures,
  poster,
  prop,
  rival,
  roundRect,
  slipper,
  stack,
} from '../../../../kit/index.ts';

const house = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#2B2F66', '#5A5FA0'])),
  cel('M60,-20H940V640H60z', '#7A6A9A', { shift: [0, 0] }),
  line([1, 2, 3].map((i) => `M60,${i * 160}H940`).join(''), '#6A5A8A', 6),
  [
    [700, 200],
    [700, 400],
    [500, 200],
    [500, 400],
  ].map(([x = 0, y = 0]) =>
    stack(
      cel(roundRect(x - 62, y - 66, 124, 132, 5), '#4A4276'),
      line(`M${x},${y - 60}V${y + 60}M${x - 56},${y}H${x + 56}`, '#6A6096', 7),
    ),
  ),
  cel(roundRect(196, 292, 208, 252, 6), '#FFE08A'),
  fill(roundRect(210, 306, 180, 238, 3), '#FFF2C0'),
  cel('M-20,620H1020V800H-20z', '#8A86A8', {
    inside: line('M0,680H1000M200,680V800M620,620V680M820,680V800', '#76729A', 6),
  }),
  prop('crescent-moon', 70, { x: 850, y: 90 }),
);

export default pictures('f23250', {
  bg: house,
  girl: rival(
    'grandma',
    { look: 1, shadow: false },
    {
      whole: [
        'hips doubt',
        'point shock',
        'crossed angry',
        { pose: 'give', mood: 'sad', holds: [undefined, prop('steaming-bowl', 90)] },
        'cover shy',
        'cheeks sad',
        'wave happy',
      ],
    },
  ),
  boy: rival(
    'grandpa',
    { look: -1 },
    {
      whole: [
        { pose: 'give', mood: 'laugh', holds: [prop('chair', 110), undefined] },
        { pose: 'hug', mood: 'happy', hugs: prop('chair', 120) },
        { pose: 'hold', mood: 'laugh', holds: [prop('thread', 60), undefined] },
        { pose: 'give', mood: 'happy', holds: [prop('steaming-bowl', 84), undefined] },
        'bar laugh',
        { pose: 'give', mood: 'love', holds: [prop('rose', 76), undefined] },
      ],
    },
  ),
  spectators: creature(
    '邻居们',
    stack(
      at(head({ ...LOOKS.chengGuo, mood: 'happy' }), -130, 0, { scale: 0.62 }),
      at(head({ ...LOOKS.landlady, mood: 'happy' }), -44, -6, { scale: 0.7 }),
      at(head({ ...LOOKS.rider, mood: 'laugh' }), 46, 0, { scale: 0.68 }),
    ),
  ),
  sill: stack(cel(roundRect(-122, -14, 244, 26, 5), '#FFF6E3'), prop('potted-plant', 56, { x: 84, y: -40 })),
  slipper: slipper(84, C.pink),
  head1: head(LOOKS.grandma),
  head2: head(LOOKS.grandpa),
  chair: onFeet(prop('chair', 120)),
  kept: onFeet(prop('chair', 84)),
  fan: head({ ...LOOKS.xuKe, mood: 'happy' }),
  fan2: head({ ...LOOKS.duanAn, mood: 'laugh' }),
  fan3: head({ ...LOOKS.heManyi, mood: 'love' }),
  fan4: head({ ...LOOKS.chengNuo, mood: 'laugh' }),
  fan5: prop('cat-face', 96),
  banner: poster(
    '#3A3F7E',
    'night',
    [
      stack(
        cel(roundRect(-46, -54, 92, 108, 5), '#FFE08A'),
        at(head({ ...LOOKS.grandma, mood: 'doubt' }), 0, 14, { scale: 0.5 }),
      ),
      70,
      66,
    ],
    [head({ ...LOOKS.grandpa, mood: 'happy' }), 206, 112, { scale: 0.95 }],
    [prop('chair', 70), 118, 142],
    [prop('musical-notes', 60), 140, 64],
  ),
});
