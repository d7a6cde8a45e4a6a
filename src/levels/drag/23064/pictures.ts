/** The deck of an old ferry: shade on the left, sun on the right, and a porpoise that somebody has called out. */
import {
  at,
  C,
  card,
  cel,
  centred,
  crowd,
  type Drawing,
  electricFan,
  fill,
  framed,
  gradient,
  groundShadow,
  guest,
  head,
  INK,
  line,
  onFeet,
  type PersonOptions,
  person,
  pictures,
  pillow,
  prop,
  quilt,
  roundRect,
  small,
  stack,
  WOOD,
} from '../../../../kit/index.ts';

const travellers = crowd(27, 15);
const who = (i: number, more: PersonOptions) =>
  centred(small(person({ ...travellers[i], wears: [], shadow: false, ...more }), 0.34));
const with_ = (i: number, name: string, size = 190) => who(i, { pose: 'hug', hugs: prop(name, size) });
const people: Record<number, Drawing> = {
  4: with_(0, 'umbrella', 270),
  5: who(1, { wears: ['strawHat'], pose: 'hips' }),
  8: with_(2, 'soft-ice-cream', 170),
  11: who(3, { wears: ['nightcap'], mood: 'sleep', outfit: 'pyjamas', colour: '#9CC8F0', legs: '#9CC8F0' }),
  12: with_(4, 'folding-hand-fan'),
  18: who(5, { wears: ['mask', ['sunhat', '#FFFFFF']], outfit: 'coat', colour: '#CFC6E6' }),
  19: who(6, { as: 'rain' }),
  20: stack(who(7, { pose: 'up' }), prop('newspaper', 62, { y: -72 })),
  21: who(8, { pose: 'hug', hugs: electricFan(190) }),
  22: who(9, { wears: ['bambooHat'], pose: 'crossed' }),
  23: with_(10, 'ice', 170),
  26: who(11, { as: 'veiledBride' }),
  27: who(12, {
    wears: [
      ['towel', '#FFFFFF'],
      ['neckTowel', '#BFE3FF'],
    ],
  }),
  6: who(13, { wears: ['sunglasses'], outfit: 'trunks', pose: 'hips', mood: 'smug' }),
  7: who(14, { pose: 'hug', hugs: prop('ring-buoy', 220), outfit: 'swimsuit' }),
  9: who(15, { pose: 'hug', hugs: quilt(230) }),
  10: with_(16, 'herb'),
  13: with_(17, 'chicken'),
  14: with_(18, 'rooster', 200),
  15: who(19, { sex: 'f', hair: 'bun', outfit: 'swimsuit', colour: C.red, wears: ['sunglasses'], pose: 'cheer' }),
  16: with_(20, 'hot-pepper'),
  17: with_(21, 'fish'),
  24: with_(22, 'sunflower', 200),
  25: with_(23, 'potted-plant', 200),
  28: with_(24, 'socks'),
  29: who(25, { pose: 'hug', hugs: pillow(200, '#FFFFFF') }),
  30: with_(26, 'ear-of-corn'),
};
const deck = stack(
  fill('M0,0H1000V1750H0z', gradient(['#8FD9F8', '#D9F4FF'], { end: 0.32 })),
  fill('M0,560Q240,470 480,548T1000,530V700H0z', '#9CCF8F'),
  fill('M-100,600H1100V1750H-100z', '#4FB3D9'),
  line('M60,640h60M220,660h50M760,650h70M900,668h50M440,640h40', '#FFFFFF', 7, { opacity: 0.7 }),
  cel('M236,640Q500,560 764,640L1040,1900H-40z', '#E3B276', {
    inside: stack(
      line('M330,560L210,1800M420,560L380,1800M500,560V1800M580,560L620,1800M670,560L790,1800', '#C98F52', 6),
      fill('M500,500H1100V1900H500z', '#FFF0A0', { opacity: 0.42 }),
      fill('M-100,500H500V1900H-100z', '#5A6FC0', { opacity: 0.3 }),
    ),
  }),
  [790, 914, 1038].map((y, i) => [
    cel(roundRect(138 - i * 10, y, 330 + i * 10, 22, 6), WOOD.rail),
    cel(roundRect(532, y, 330 + i * 10, 22, 6), WOOD.rail),
  ]),
  cel('M110,470H500V560H110z', '#7A8FD0', {
    inside: line('M160,460V570M240,460V570M320,460V570M400,460V570M480,460V570', '#FFFFFF', 26),
  }),
  line('M128,560V1080', INK, 15),
  line('M128,560V1080', '#D9D3E6', 7),
  at(prop('sun', 120), 800, 506),
  // What every ferry carries, and nobody looks at.
  at(prop('ring-buoy', 74), 286, 690),
  at(prop('ring-buoy', 74), 806, 726),
  at(prop('anchor', 70), 420, 668, { turn: -16 }),
);

export default pictures('f23064', {
  bg: framed(at(deck, -500, -875), -500, -875, 1000, 1750),
  captain: guest('船长', { as: 'captain', mood: 'shock', pose: 'up' }),
  porpoise: stack(prop('dolphin', 176), prop('sweat-droplets', 74, { y: 92 })),
  ...people,
  pile: centred(stack(groundShadow(170, 18), onFeet(prop('loudspeaker', 150)))),
  pileOpen: centred(stack(groundShadow(170, 18), onFeet(prop('loudspeaker', 160)))),
  banner: card.plain(
    card.ground('plain', '#A8E0F8'),
    [
      stack(
        travellers
          .slice(0, 5)
          .map((one, i) =>
            at(head({ ...one, mood: 'shock', look: 1 }), 8 + i * 38, -44 - (i % 2) * 24, { scale: 0.62 }),
          ),
        cel('M-220,-14H200L166,96H-190z', C.red, { inside: fill('M-230,6H230v16H-230z', '#FFF6E3') }),
      ),
      130,
      96,
      { turn: 15 },
    ],
    [cel('M-10,150q40,-22 80,0t80,0t80,0t80,0V200H-10z', '#3F9FD0'), 0, 0],
    [prop('dolphin', 76, { flip: true }), 40, 132, { turn: -20 }],
  ),
});
