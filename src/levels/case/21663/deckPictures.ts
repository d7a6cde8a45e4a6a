/** The deck at ten in the evening: a game of hide and seek for a whole crew. */
import {
  at,
  barrel,
  bust,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  head,
  line,
  type PersonOptions,
  path,
  prop,
  rail,
  rod,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

export const CREW: PersonOptions = { as: 'sailor' };
const LOOK = [{ hair: 'crew' }, { hair: 'spiky' }, { sex: 'f', hair: 'bob' }, { hair: 'fringe' }] as const;
const face = (i: number, mood: PersonOptions['mood'], scale: number): Drawing =>
  at(head({ ...CREW, ...LOOK[i % 4], mood, look: 1 }), 0, 0, { scale });

const sailor = (i: number, mood: PersonOptions['mood']): Drawing =>
  bust({ ...CREW, ...LOOK[i % 4], mood, look: 1 }, 20);

/** River, far bank and planks, `tall` for a whole screen. */
export const night = (floor: number, foot: number) =>
  stack(
    fill(path`M0,0H1000V${foot}H0z`, '#2F3F92'),
    cel(ellipse(250, floor - 410, 56), '#FFF0B8', { line: 4 }),
    [120, 380, 520, 640, 760, 900].map((x, i) => fill(ellipse(x, floor - 480 + ((i * 71) % 150), 4), '#FFFFFF')),
    fill(
      path`M0,${floor - 220}Q160,${floor - 290} 330,${floor - 236}T660,${floor - 250}T1000,${floor - 226}V${floor}H0z`,
      '#243274',
    ),
    [60, 150, 300, 420, 610, 700, 880].map((x, i) =>
      fill(roundRect(x, floor - 232 - (i % 3) * 12, 12, 14, 2), '#FFD873'),
    ),
    fill(path`M0,${floor - 210}H1000V${floor}H0z`, '#3F5FB8'),
    line(path`M80,${floor - 170}h90M300,${floor - 130}h120M560,${floor - 176}h80M760,${floor - 140}h110`, '#7F9BE0', 6),
    fill(path`M0,${floor}H1000V${foot}H0z`, '#B87A4C'),
    line(
      [0, 1, 2, 3, 4, 5, 6].map((i) => path`M${500 + (i - 3) * 120},${floor}L${500 + (i - 3) * 270},${foot}`).join(''),
      '#9A6238',
      6,
    ),
    line(path`M0,${floor}H1000`, '#3D2436', 8),
    at(rail({ width: 1100 }), 500, floor + 4),
  );

const boat = stack(
  line('M-130,-250V-20M130,-250V-20', '#3D2436', 9),
  [-116, 0, 116].map((x, i) => at(sailor(i, i === 1 ? 'scared' : 'happy'), x, -8, { scale: 0.62 })),
  cel('M-210,-12H210Q186,90 120,98H-120Q-186,90 -210,-12z', '#FFFFFF', {
    inside: fill('M-220,24H220V50H-220z', C.red),
  }),
  cel(roundRect(-222, -22, 444, 22, 10), '#F2A33A'),
);
const cask = (i: number, colour: string) =>
  stack(
    at(sailor(i, 'scared'), 0, -110, { scale: 0.56 }),
    at(barrel({ colour }), 0, 0),
    cel(ellipse(0, -238, 60, 15), colour),
  );
/** The chimney for air: somebody keeps it warm. */
const vent = stack(
  cel('M-44,0V-170Q-44,-250 30,-256H60V-150H44V0z', '#E8EDF8'),
  cel(ellipse(62, -204, 34, 58), '#3D4468'),
  at(face(3, 'shock', 0.36), 62, -200),
);
const ring = stack(line('M0,-70V-420', '#3D2436', 7), at(face(2, 'shy', 0.4), 0, 6), prop('ring-buoy', 150));

export const hidden = stack(
  at(vent, 236, 548),
  at(boat, 400, 330),
  at(ring, 772, 376, { scale: 0.8 }),
  at(cask(1, '#4F9BC4'), 206, 716),
  at(cask(0, '#C9703A'), 806, 728),
);

/** The bed that she is carried in, behind her and before her. */
export const bedBack = stack(
  rod('M-300,40V-470M300,40V-470', '#D9A34A', 15, { line: 5.5 }),
  [-300, 300].map((x) => cel(ellipse(x, -480, 21), C.yellow)),
  cel('M-290,30V-150Q-250,-230 -180,-190V30z', '#8A5236'),
  cel(roundRect(-220, -96, 170, 110, 34), '#FFFFFF'),
);
export const bedFront = stack(
  cel('M-230,-30Q-60,-76 120,-44Q260,-50 300,-10V60H-300V0Q-280,-20 -230,-30z', '#E8557D', {
    inside: line('M-300,6H300', '#FFB9CC', 12),
  }),
  cel(
    'M-316,40H316V84Q277,132 237,92Q198,140 158,92Q119,140 79,92Q40,140 0,92Q-40,140 -79,92Q-119,140 -158,92Q-198,140 -237,92Q-277,132 -316,84z',
    '#E8557D',
    {
      inside: line('M-320,58H320', '#FFE08A', 9),
    },
  ),
);
/** As many toes as a class has, under one door. */
export const toes = stack(
  fill('M-250,-34H250V16H-250z', '#3D2436'),
  Array.from({ length: 13 }, (_, i) =>
    cel(path`M${-244 + i * 38},14q-2,-34 17,-34t17,34z`, i % 2 ? '#5B5A78' : '#7A4632', { line: 4 }),
  ),
);
