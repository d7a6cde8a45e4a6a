/** A red gate on New Year's Eve; one of its two guards has asked for five minutes off. */
import {
  cel,
  ellipse,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  ownScene,
  type PersonOptions,
  pictures,
  poster,
  prop,
  rival,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

const broom = prop('broom', 130);
const gate = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#1F2558', '#3F4A8A'])),
  cel('M40,90H960V640H40z', '#C8352E', { shift: [0, 0] }),
  line('M500,90V640', '#3D2436', 10),
  fill(
    Array.from({ length: 40 }, (_, i) => ellipse(90 + (i % 10) * 91, 150 + Math.floor(i / 10) * 130, 12)).join(''),
    '#FFD75E',
  ),
  cel('M-20,40Q500,-40 1020,40L1020,100H-20z', '#4F5A7A'),
  cel('M-20,630H1020V800H-20z', '#E8EEFA', { shade: '#C3CDE6' }),
  [300, 700].map((x) => cel(roundRect(x - 130, 330, 260, 310, 8), '#F7E3B0')),
  fill(
    Array.from({ length: 60 }, (_, i) => ellipse((i * 131) % 1000, (i * 79) % 760, 3 + (i % 3))).join(''),
    '#FFFFFF',
  ),
);
const GUARD: PersonOptions = {
  strong: true,
  hair: 'short',
  outfit: 'robe',
  colour: '#E0342A',
  wears: ['beard', 'hat'],
  shadow: false,
};

export default pictures('f24435', {
  bg: gate,
  boy: rival('thief', { mood: 'scared', pose: 'stand' }),
  guard: rival('门神', { ...GUARD, mood: 'angry', pose: 'scold', holds: [undefined, broom] }),
  snow: stack(
    cel('M-170,190Q-200,-60 -120,-150Q-40,-220 60,-190Q180,-150 180,-10Q200,120 160,190z', '#F4F8FF', {
      shade: '#CBD8EE',
    }),
  ),
  bowls: stack(prop('steaming-bowl', 84, { x: -50 }), prop('steaming-bowl', 84, { x: 50 })),
  banner: poster(
    '#C8352E',
    'dots',
    [cel(roundRect(-64, -84, 128, 190, 6), '#F7E3B0'), 151, 96],
    [head({ ...LOOKS.thief, mood: 'scared' }), 151, 92, { scale: 0.86 }],
    [broom, 236, 100],
  ),
});
