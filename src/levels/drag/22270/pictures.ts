/** One double room by the sea, fifteen relatives, and a pillow in the colour of everybody's pyjamas. */
import {
  at,
  bathtub,
  bust,
  card,
  cel,
  centred,
  chair,
  crowd,
  type Drawing,
  ellipse,
  flatDoor,
  headOf,
  INK,
  LOOKS,
  line,
  NOTHING,
  type PersonOptions,
  person,
  pictures,
  pillow,
  place,
  prop,
  put,
  roundRect,
  scene,
  shelf,
  small,
  stack,
  tucked,
  wardrobe,
} from '../../../../kit/index.ts';

const COLOURS = [
  ...['#E8414F', '#FF9CC0', '#FFD23D', '#7CCBFF', '#8450E0', '#2E9E54', '#FF8A1F', '#94603C'],
  ...['#A5DB3C', '#8E93A8', '#2F55C9', '#FFFFFF', '#1FB5AA', '#D12E8F', '#CDB0FF'],
];
const family: PersonOptions[] = [LOOKS.heManyi, LOOKS.jiaHao, LOOKS.zhongLi, ...crowd(12, 5)];

const upright = (look: PersonOptions, colour: string, more: PersonOptions = {}) =>
  small(person({ ...look, outfit: 'pyjamas', colour, legs: colour, shadow: false, ...more }), 0.44);
const soaking = (look: PersonOptions, colour: string) =>
  small(bust({ ...look, outfit: 'pyjamas', colour, mood: 'sleep', wears: [] }, 40), 0.5);
const inRing = (look: PersonOptions, colour: string) =>
  stack(at(soaking(look, colour), 0, 4), prop('ring-buoy', 96, { y: 22 }));

const asleep = family.map((look, i) => {
  const colour = COLOURS[i] ?? '#FFFFFF';
  if (i === 3) return soaking(look, colour);
  if (i === 11) return inRing(look, colour);
  if (i === 4) return upright(look, colour, { mood: 'sleep', tilt: 12 });
  if (i === 12) return upright(look, colour, { mood: 'sleep', tilt: -10, pose: 'crossed' });
  if (i === 13) return upright(look, colour, { mood: 'sleep', pose: 'squat', tilt: 10 });
  return tucked(look, colour);
});
const at_ = (thing: Drawing, x: number, y: number) => put(thing, 500 + x, 875 - y);

export default pictures('f22270', {
  bg: scene(
    place('hotelRoom.room', {
      size: 'full',
      time: 'evening',
      view: 'sea',
      without: ['door', 'sign', 'fridge', 'bedsideRight', 'lampRight', 'bedsideLeft', 'lampLeft'],
    }),
    at_(wardrobe({ width: 130, height: 260, open: true, holding: NOTHING }), 322, -116),
    at_(shelf([], { width: 210 }), 212, 172),
    at_(bathtub({ width: 220, foam: false }), -258, -296),
    at_(chair({ width: 78 }), 190, -458),
    at_(chair({ width: 78, colour: '#4FB3A8' }), 336, -458),
    at_(
      stack(
        line('M-200,-74Q0,60 200,-74', INK, 9),
        cel('M-150,-44Q0,56 150,-44Q60,66 0,66Q-60,66 -150,-44z', '#F2E3C4'),
      ),
      130,
      300,
    ),
  ),
  ...Object.fromEntries(
    family.flatMap((look, i) => {
      const colour = COLOURS[i] ?? '#FFFFFF';
      return [
        [`${i + 1}`, upright(look, colour, { mood: 'calm', pose: 'wave' })],
        [`${i + 1}new`, asleep[i] ?? NOTHING],
        [`${i + 1}place`, pillow(84, colour)],
      ];
    }),
  ),
  pile: flatDoor({ width: 104, height: 132, colour: '#8A5A3C', number: '301' }),
  pileOpen: flatDoor({ width: 104, height: 132, colour: '#8A5A3C', leaf: 'open' }),
  banner: card.plain(
    card.ground('plain', '#6C6BB8'),
    [cel(roundRect(-140, -80, 280, 120, 22), '#C98A4E'), 151, 100],
    [0, 1, 2, 3, 4, 5].map((i) =>
      at(small(centred(headOf({ ...family[i], mood: i % 2 ? 'sleep' : 'doubt' })), 0.4), 34 + i * 47, 76 + (i % 2) * 6),
    ),
    [
      cel('M-150,-20Q0,-40 150,-20V80H-150z', '#7CCBFF', {
        inside: line('M-90,-40V90M-30,-40V90M30,-40V90M90,-40V90', '#5FAFE8', 8),
      }),
      151,
      124,
    ],
    [0, 1, 2, 3, 4, 5, 6, 7].map((i) => at(cel(ellipse(0, 0, 10, 16), '#FBCBA6', { line: 4 }), 26 + i * 36, 166)),
  ),
});
