/** A red gate on New Year's Eve; one of its two guards has asked for five minutes off. */

import {
  at,
  cel,
  ellipse,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  onFeet,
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
/** A pot, upside down: a helmet for whoever has none. */
export const potHat = stack(
  cel('M-58,26Q-62,-44 -38,-50H38Q62,-44 58,26z', '#8593AB'),
  cel(roundRect(-70, 18, 140, 18, 9), '#66748C'),
  line('M68,26L128,10', '#3D2436', 24),
  line('M68,26L128,10', '#B8763A', 14),
);
const helmet = stack(
  cel('M0,-90Q30,-76 18,-44H-18Q-30,-76 0,-90z', '#3F8FD9'),
  cel('M-60,20Q-92,54 -74,104Q-52,96 -46,60z', '#FFD95E'),
  cel('M60,20Q92,54 74,104Q52,96 46,60z', '#FFD95E'),
  cel('M-62,30Q-66,-46 0,-50Q66,-46 62,30z', '#FFC02E', { inside: line('M-60,8H60', '#D98A1F', 7) }),
  cel(ellipse(0, -14, 13), '#E0453A'),
);
const brows = line('M-46,-38L-14,-20M46,-38L14,-20', '#2B1B33', 13);
const mopBeard = stack(
  cel('M-50,6Q0,26 50,6Q58,60 30,92L18,76L4,104L-12,78L-28,94Q-58,60 -50,6z', '#E9E2F0', {
    inside: line('M-30,24V70M-10,30V74M12,30V76M32,24V66', '#B9AFC6', 5),
  }),
);
const GUARD: PersonOptions = {
  strong: true,
  hair: 'short',
  outfit: 'robe',
  colour: '#E0342A',
  wears: ['beard'],
  shadow: false,
};

export default pictures('f24435', {
  bg: gate,
  boy: rival(
    'thief',
    { mood: 'scared', pose: 'stand' },
    {
      leftArm: ['stand', 'hips'],
      rightArm: ['stand', { pose: 'scold', holds: broom }],
      body: [{}, { outfit: 'robe', colour: '#E0342A' }],
    },
    { pot: ['hair', false, at(potHat, 0, 6)], brows: ['eyes', false, brows], beard: ['mouth', false, mopBeard] },
  ),
  guard: rival('门神', { ...GUARD, mood: 'angry', pose: 'scold', holds: [undefined, broom] }, undefined, {
    helmet: ['hair', at(helmet, 0, 4)],
  }),
  snow: stack(
    cel(
      'M-178,196Q-206,110 -150,40Q-184,-50 -104,-104Q-74,-196 20,-180Q110,-176 118,-96Q186,-40 154,46Q206,116 178,196z',
      '#F4F8FF',
      {
        shade: '#CBD8EE',
        inside: line('M-150,44Q-110,70 -70,48M154,50Q110,82 60,56M-100,-100Q-70,-78 -40,-92', '#D3DFF2', 8),
      },
    ),
    cel(ellipse(-34, -60, 24, 27) + ellipse(34, -60, 24, 27), '#FFFFFF', { line: 4 }),
    fill(ellipse(-42, -56, 12, 15) + ellipse(26, -56, 12, 15), '#3D2436'),
    fill(ellipse(-46, -62, 4) + ellipse(22, -62, 4), '#FFFFFF'),
  ),
  dog: onFeet(prop('dog', 100)),
  bowls: stack(prop('steaming-bowl', 84, { x: -50 }), prop('steaming-bowl', 84, { x: 50 })),
  banner: poster(
    '#C8352E',
    'dots',
    [cel(roundRect(-64, -84, 128, 190, 6), '#F7E3B0'), 151, 96],
    [head({ ...LOOKS.thief, mood: 'scared' }), 151, 92, { scale: 0.86 }],
    [at(potHat, 0, 0), 151, 40, { scale: 0.9 }],
    [broom, 250, 108],
  ),
});
