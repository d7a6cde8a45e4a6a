/** A lion in thirteen pieces over two men who were not asked. */
import {
  at,
  box,
  C,
  card,
  cel,
  centred,
  ellipse,
  feet,
  fill,
  INK,
  LOOKS,
  line,
  live,
  type PersonOptions,
  path,
  pictures,
  place,
  prop,
  roundRect,
  scene,
  small,
  stack,
  traced,
  withPlaces,
} from '../../../../kit/index.ts';

const GOLD = '#FFC53D';
const fluff = (rx: number, ry: number, count: number) =>
  Array.from({ length: count }, (_, i) => {
    const a = (i / count) * 2 * Math.PI;
    return cel(ellipse(Math.cos(a) * rx, Math.sin(a) * ry, 21), '#FFF8EC', { line: 4 });
  });
const head_ = stack(
  fluff(98, 92, 20),
  cel('M-104,-30C-110,-92 -52,-106 0,-106C52,-106 110,-92 104,-30C112,40 70,92 0,92C-70,92 -112,40 -104,-30z', C.red, {
    inside: stack(
      line('M-100,20q24,-20 20,10q-12,16 -22,2M100,20q-24,-20 -20,10q12,16 22,2', GOLD, 7),
      line('M-92,-62Q-50,-92 -14,-62M92,-62Q50,-92 14,-62', '#FFF8EC', 15),
    ),
  }),
  cel('M-62,34Q0,12 62,34Q56,80 0,84Q-56,80 -62,34z', '#5A1F3A', { line: 4 }),
  fill('M-40,32l10,18l10,-20zM40,32l-10,18l-10,-20z', '#FFFFFF'),
  cel(ellipse(0, 14, 26, 17), GOLD),
  cel(ellipse(0, -82, 15), '#BFEBFF'),
  fill(ellipse(-48, -32, 29) + ellipse(48, -32, 29), '#7A1F38'),
);
const eye = (look: number) =>
  stack(
    cel(ellipse(0, 0, 32), '#FFFFFF'),
    fill(ellipse(look * 12, 3, 16), INK),
    fill(ellipse(look * 12 - 5, -3, 5), '#FFFFFF'),
    line('M-34,-10Q0,-46 34,-10', GOLD, 10),
    line('M-30,-26l-8,-10M0,-38v-12M30,-26l8,-10', INK, 5),
  );
const ear = cel('M18,42C-22,40 -62,4 -56,-46C-14,-44 30,-20 34,20z', C.red, {
  inside: fill('M8,30C-18,24 -40,0 -40,-28C-14,-24 10,-6 18,18z', GOLD),
});
const tongue = cel('M-24,-28H24V22Q0,50 -24,22z', '#FF86AE', { inside: line('M0,-30V18', '#D9557F', 5) });
const beard = cel(
  'M-78,-22Q0,8 78,-22Q76,24 54,30Q42,12 30,36Q12,18 0,42Q-12,18 -30,36Q-42,12 -54,30Q-76,24 -78,-22z',
  '#FFF8EC',
);
const scales = Array.from({ length: 27 }, (_, i) => {
  const [x, y] = [-186 + (i % 9) * 46 + (Math.floor(i / 9) % 2) * 23, -46 + Math.floor(i / 9) * 34];
  return path`M${x - 20},${y}q20,30 40,0`;
}).join('');
const back = stack(
  cel('M-190,-40Q-60,-84 60,-70Q176,-64 192,0V56H-190z', C.orange, {
    inside: stack(line(scales, GOLD, 7), fill('M-200,40H200V60H-200z', '#FFF8EC')),
  }),
);
const fringe = (width: number, colour: string) =>
  stack(
    cel(path`M${-width / 2},-26h${width}v30h${-width}z`, colour),
    Array.from({ length: Math.round(width / 24) }, (_, i) =>
      cel(path`M${-width / 2 + i * 24},4h24l-12,26z`, GOLD, { line: 4 }),
    ),
  );
const tail = stack(
  line('M-30,52Q-20,0 10,-16', INK, 24),
  line('M-30,52Q-20,0 10,-16', C.red, 14),
  [
    [-16, -30],
    [12, -52],
    [38, -28],
    [12, -16],
  ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 24), '#FFF8EC', { line: 4 })),
  cel(ellipse(12, -32, 15), GOLD, { line: 4 }),
);
const ball = stack(
  cel(ellipse(0, 0, 42), C.red, { inside: line('M-42,0H42M0,-42V42M-30,-30L30,30M30,-30L-30,30', GOLD, 6) }),
  cel(ellipse(0, 0, 13), GOLD, { line: 4 }),
);
const parts = {
  1: head_,
  2: eye(-1),
  3: eye(1),
  4: tongue,
  5: beard,
  6: centred(ear),
  7: centred(at(ear, 0, 0, { flip: true })),
  8: centred(back),
  9: centred(fringe(384, C.red)),
  10: centred(tail),
  11: prop('bell', 52),
  12: ball,
  13: centred(fringe(144, C.purple)),
};
const confetti = Array.from({ length: 60 }, (_, i) =>
  fill(roundRect(30 + ((i * 167) % 940), 1000 + ((i * 97) % 420), 13, 8, 2), i % 4 ? '#E0454F' : GOLD),
);
const hidden: PersonOptions = { ...LOOKS.thief, shadow: false };

export default pictures('f22695', {
  bg: scene(
    place('officeFloor.lobby', {
      size: 'full',
      festive: true,
      wall: '#C9605C',
      floor: '#D98A6A',
      without: ['desk', 'tank', 'turnstile', 'sofa', 'lift'],
    }),
    stack(confetti),
  ),
  chengNuo: live('chengNuo', { mood: 'doubt', pose: 'up', look: -1 }),
  rider: live('rider', { mood: 'happy', pose: 'up', look: 1 }),
  third: small(feet(hidden, 128), 0.74),
  boss: live('boss', { mood: 'laugh', pose: 'hips', look: -1 }),
  ...withPlaces(parts, (part) => traced(part, '#FFFFFF', 6)),
  pile: box({ width: 170, colour: C.red }),
  pileOpen: box({ width: 170, colour: C.red, open: true }),
  banner: card.plain(
    card.ground('floor', '#FFD9A0'),
    [-106, -72, -16, 18, 76, 110].map((x) =>
      at(feet({ legs: '#4B5FA8', shadow: false }, 90), 160 + x, 176, { scale: 0.66 }),
    ),
    [back, 176, 74, { scale: 0.62 }],
    [fringe(384, C.red), 176, 118, { scale: 0.62 }],
    [stack(head_, at(eye(-1), -48, -32), at(eye(1), 48, -32), at(tongue, 0, 62)), 66, 72, { scale: 0.62 }],
  ),
});
