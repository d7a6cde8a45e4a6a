/** A contract over a hundred years of sleep, a prince with a train at six, and a princess who hears everything. */
import {
  at,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  guest,
  hand,
  line,
  note,
  person,
  pictures,
  place,
  poster,
  prop,
  repaired,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const clocks = stack(
  [-150, -75, 0, 75, 150].map((x, i) => at(prop('alarm-clock', 56), x, Math.abs(i - 2) * -9, { turn: (i - 2) * 8 })),
);
const gong = stack(
  line('M-60,70V-70H60V70', '#3D2436', 16),
  line('M-60,70V-70H60V70', '#C9654A', 8),
  line('M-24,-66V-30M24,-66V-30', '#3D2436', 4),
  cel(ellipse(0, 0, 44), '#F2B93C', { inside: fill(ellipse(0, 0, 20), '#FFE08A') }),
  line('M60,-30l20,-8M62,-4h22M58,22l18,10', '#FFFFFF', 6),
);
const tv = (inside: Drawing) =>
  stack(
    line('M-20,-64L-44,-100M20,-64L44,-100', '#3D2436', 7),
    cel(roundRect(-84, -66, 168, 130, 14), '#B9784A'),
    cel(roundRect(-68, -52, 136, 96, 10), '#4A3F5B', { inside }),
    line('M-50,66v20M50,66v20', '#3D2436', 12),
  );

const finale = stack(at(words('大结局', 34, { colour: '#FFFFFF' }), 0, -22), prop('couple-with-heart', 56, { y: 16 }));

export default pictures('f20410', {
  bg: scene(place('bedroom.fourPoster', { time: 'day' })),
  beauty: stack(
    at(
      clipTo(
        person({
          sex: 'f',
          hair: 'wavy',
          hairColour: 'blonde',
          outfit: 'gown',
          colour: '#FF8FB0',
          wears: ['crown'],
          mood: 'sleep',
          shadow: false,
        }),
        'M-160,-480h320v300h-320z',
      ),
      0,
      186,
      { scale: 0.84 },
    ),
    cel('M-232,36Q0,0 232,36L240,150H-240z', '#E56FA0', {
      inside: stack(
        fill('M-240,18Q0,-18 240,18V58Q0,24 -240,58z', '#FFFFFF'),
        fill(ellipse(-150, 100, 13) + ellipse(-60, 84, 13) + ellipse(60, 104, 13) + ellipse(150, 88, 13), '#F59AC0'),
      ),
    }),
  ),
  witch: repaired(
    '女巫',
    {
      sex: 'f',
      age: 'old',
      hair: 'long',
      hairColour: 'grey',
      outfit: 'robe',
      colour: '#6A4A9C',
      wears: ['hat'],
      look: -1,
      holds: [note(['合同', '百年'], { width: 74, height: 88 }), undefined],
    },
    { whole: ['hold angry', 'scold shock'] },
  ),
  prince: guest('王子', {
    hair: 'short',
    hairColour: 'brown',
    outfit: 'suit',
    colour: '#4FA3E0',
    wears: ['crown'],
    mood: 'scared',
    pose: 'give',
    look: 1,
  }),
  lianzi: stack(
    line('M-104,-124H104', '#3D2436', 16),
    line('M-104,-124H104', '#C98A4E', 8),
    cel('M-92,-118H92V114Q60,126 30,114Q0,126 -30,114Q-60,126 -92,114z', '#E0A04A', {
      inside: line('M-56,-118V114M-18,-118V114M20,-118V114M58,-118V114', '#B97F32', 6),
    }),
  ),
  tvon: tv(fill(roundRect(-68, -52, 136, 96, 10), '#FF8FB0')),
  tvBig: at(stack(tv(fill(roundRect(-68, -52, 136, 96, 10), '#FF8FB0')), finale), 0, 0, { scale: 3.6 }),
  tvoff: tv(line('M-50,-40L-20,30M-30,-44L0,26', '#6A5F80', 8)),
  five: at(hand('open', { skin: 'fair', size: 1.1 }), 0, 30, { turn: -90 }),
  banner: poster(
    '#D9B8F0',
    'plain',
    [
      person({
        sex: 'f',
        hair: 'wavy',
        hairColour: 'blonde',
        outfit: 'gown',
        colour: '#FF8FB0',
        wears: ['crown'],
        mood: 'sleep',
        shadow: false,
      }),
      194,
      230,
      { scale: 0.56 },
    ],
    [cel('M-130,0Q0,-24 130,0V90H-130z', '#E56FA0'), 200, 124],
    [gong, 62, 92, { scale: 1.1 }],
  ),
  1: prop('rooster', 92),
  2: gong,
  3: stack(prop('cooking', 92), line('M-16,-52q-8,-12 0,-24M10,-54q-8,-12 0,-24', '#FFFFFF', 6)),
  4: stack(
    cel(roundRect(-84, -104, 168, 208, 8), '#FFF6E3'),
    fill(roundRect(-72, -92, 144, 184, 4), '#9ADBFF'),
    prop('sun-with-face', 110),
    line('M0,-92V92M-72,0H72', '#FFF6E3', 7),
  ),
  5: stack(
    cel(roundRect(-46, -14, 92, 22, 8), '#FFFFFF'),
    cel(ellipse(0, 18, 13), '#6DB35A'),
    cel(roundRect(-46, 28, 92, 18, 8), '#FFFFFF'),
  ),
  6: stack(
    cel(roundRect(-46, -20, 92, 46, 8), '#7CC7E8', { inside: line('M-46,-6H46M-46,10H46', '#FFFFFF', 6) }),
    cel('M-36,26l6,26l6,-26zM-8,26l6,32l6,-32zM22,26l6,24l6,-24z', '#D6F3FF', { line: 3.5 }),
  ),
  7: finale,
  13: prop('rose', 84, { turn: 20 }),
  8: prop('cat', 78),
  9: stack(
    [0, 1, 2, 3, 4].map((i) =>
      at(
        prop(['blue-book', 'green-book', 'orange-book', 'closed-book', 'blue-book'][i] as string, 66),
        (i % 2) * 8 - 4,
        40 - i * 22,
      ),
    ),
  ),
  10: stack(prop('package', 96), at(note(['签收'], { width: 58, height: 42, turn: -8 }), 0, 10)),
  11: clocks,
  12: stack(prop('loudspeaker', 84), line('M-56,-14l-20,-8M-58,6h-22M-54,26l-18,10', '#E0453A', 7)),
});
