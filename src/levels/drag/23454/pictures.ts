/** Inside the circus tent, ten minutes before his mother comes to see the bank. */
import {
  at,
  banknote,
  bulbs,
  bust,
  C,
  card,
  cel,
  changing,
  clock,
  ellipse,
  fill,
  framed,
  guest,
  head,
  INK,
  line,
  person,
  pictures,
  polygon,
  prop,
  roundRect,
  sofa,
  stack,
  WOOD,
} from '../../../../kit/index.ts';

const RED = '#EF6A62';
const CREAM = '#FFF1D6';
/** Cloth from the top of the pole to the ring. */
const tent = framed(
  stack(
    fill(polygon([-500, -875], [500, -875], [500, 875], [-500, 875]), CREAM),
    Array.from({ length: 9 }, (_, i) => fill(polygon([0, -900], [-900 + i * 200, 92], [-800 + i * 200, 92]), RED)),
    fill(polygon([-500, 40], [500, 40], [500, 92], [-500, 92]), '#B8324A'),
    Array.from({ length: 14 }, (_, i) => fill(ellipse(-480 + i * 74, 66, 13), C.yellow)),
    line('M-520,92H520M-520,40H520', INK, 6),
    fill(polygon([-500, 95], [500, 95], [500, 875], [-500, 875]), '#E9BE84'),
    fill(
      [ellipse(-300, 150, 60, 8), ellipse(120, 190, 80, 9), ellipse(300, 260, 60, 8), ellipse(-80, 300, 90, 9)].join(
        '',
      ),
      '#D9A968',
    ),
    at(bulbs(900, 60), 0, -460),
  ),
  -500,
  -875,
  1000,
  1750,
);
const safe = stack(
  cel('M-88,-40C-140,-96 -150,20 -88,24z', '#B9BFD2'),
  cel('M88,-40C140,-96 150,20 88,24z', '#B9BFD2'),
  cel(roundRect(-84, -84, 168, 168, 16), '#8E9BBE', { inside: line(roundRect(-66, -66, 132, 132, 10), '#6F7DA6', 6) }),
  fill([ellipse(-28, -28, 8, 10), ellipse(28, -28, 8, 10)].join(''), INK),
  line('M0,0C4,40 -34,46 -40,80', INK, 28),
  line('M0,0C4,40 -34,46 -40,80', '#B9BFD2', 18),
  cel(ellipse(0, 2, 24), C.yellow, { line: 3, inside: line('M-18,2h36M0,-16v36', '#B07A1E', 4) }),
);
const cannon = (isBank: boolean) =>
  isBank
    ? stack(
        cel(roundRect(-62, -120, 124, 170, 12), '#4F8FD8'),
        cel(roundRect(-46, -104, 92, 56, 6), '#CFF3FF', { line: 3 }),
        prop('atm-sign', 44, { y: -76, line: 2 }),
        cel(roundRect(-40, -34, 80, 14, 5), '#2F3F77', { line: 3 }),
        [0, 1, 2].map((i) => at(banknote('100', { width: 56 }), -14 + i * 16, -6 + i * 22, { turn: -12 + i * 16 })),
        cel(ellipse(-44, 44, 20), '#7A4632'),
        cel(ellipse(44, 44, 20), '#7A4632'),
      )
    : stack(
        at(cel(roundRect(-30, -36, 140, 72, 26), '#5A5F86', { inside: line('M70,-40v80', '#FFCB3D', 9) }), 0, -24, {
          turn: -32,
        }),
        cel(ellipse(-6, 20, 40), '#C9503F', { inside: line('M-46,20h80M-6,-20v80', '#8A3226', 6) }),
      );
const ring = (isClock: boolean) =>
  isClock
    ? at(clock({}), 0, 0, { scale: 1.25 })
    : stack(
        line(ellipse(0, 0, 62), '#7A3226', 16),
        Array.from({ length: 10 }, (_, i) =>
          prop('fire', 46, { x: Math.cos(i * 0.628) * 62, y: Math.sin(i * 0.628) * 62 - 8, line: 3 }),
        ),
      );
const stilts = (isBoss: boolean) =>
  isBoss
    ? stack(
        cel(polygon([-36, -262], [36, -262], [42, 0], [6, 0], [0, -200], [-6, 0], [-42, 0]), '#3B3350'),
        cel(ellipse(-24, -2, 28, 11), '#241E38'),
        cel(ellipse(24, -2, 28, 11), '#241E38'),
        at(bust({ as: 'groom', age: 'old', mood: 'smug', wears: ['moustache', 'bowTie', 'glasses'] }, 110), 0, -240, {
          scale: 0.62,
        }),
      )
    : stack(
        line('M-22,0V-230M22,0V-230', INK, 18),
        line('M-22,0V-230M22,0V-230', '#F0B25C', 9),
        at(person({ outfit: 'sport', hair: 'spiky', mood: 'scared', pose: 'bar', shadow: false }), 0, -170, {
          scale: 0.6,
        }),
      );
const swing = (isWork: boolean) =>
  stack(
    line('M-40,-150V-24M40,-150V-24', INK, 4),
    cel(roundRect(-52, -30, 104, 12, 5), WOOD.rail),
    at(
      person({
        pose: isWork ? 'wave' : 'cheer',
        ...(isWork
          ? { as: 'cleaner' as const }
          : { sex: 'f' as const, outfit: 'swimsuit' as const, hair: 'bun' as const }),
        mood: isWork ? 'calm' : 'laugh',
        shadow: false,
      }),
      0,
      62,
      { scale: 0.44 },
    ),
    isWork && [
      cel(roundRect(56, -120, 90, 120, 6), '#BFEBFF', { inside: line('M70,-100l40,-10M70,-70l60,-16', '#FFFFFF', 6) }),
      prop('sponge', 34, { x: 62, y: -70, line: 3 }),
      prop('bucket', 44, { x: -44, y: 6, line: 3 }),
    ],
  );
const tentDoor = cel('M-84,0V-190Q0,-240 84,-190V0z', CREAM, {
  inside: stack([-60, -12, 36].map((x) => fill(polygon([x, -240], [x + 24, -240], [x + 24, 0], [x, 0]), RED))),
});
const bigShoe = stack(
  cel('M-60,0C-70,-40 -10,-40 -2,-64H34V0z', C.red),
  cel(roundRect(-66, -4, 104, 14, 6), C.yellow),
  line('M2,-44l20,6M-4,-32l22,6', '#FFFFFF', 5),
);
const notes = stack(
  cel(roundRect(-50, 20, 100, 50, 6), '#3F8F86'),
  cel(roundRect(-46, -60, 92, 84, 8), '#D9F5FF'),
  [0, 1, 2, 3].map((i) => at(banknote('100', { width: 46 }), -14 + (i % 2) * 26, -40 + i * 17, { turn: i * 40 })),
);
const popcorn = stack(
  cel(roundRect(-50, 20, 100, 50, 6), C.red),
  cel(roundRect(-46, -60, 92, 84, 8), '#FFF6D6'),
  prop('popcorn', 66, { y: -14, line: 3 }),
);

export default pictures('f23454', {
  bg: tent,
  token: banknote('100', { width: 76 }),
  banner: card.whole(
    card.ground('floor', '#3F9F8A'),
    head({ animal: 'lion', mood: 'smug', wears: ['police'] }),
    { x: 84, y: 108, scale: 0.95 },
    [prop('necktie', 74), 84, 186],
    [
      head({ hair: 'curly', hairColour: 'red', wears: ['partyHat', 'clown', 'clownNose'], mood: 'happy' }),
      226,
      104,
      { scale: 0.84 },
    ],
    [cel(roundRect(-16, -30, 32, 50, 6), '#D8303F'), 168, 144],
  ),
  clown: guest('小丑', { as: 'clown', pose: 'cover', mood: 'shock' }),
  mum: guest('妈妈', {
    sex: 'f',
    age: 'old',
    hair: 'bun',
    outfit: 'flowered',
    wears: ['clownNose'],
    mood: 'laugh',
    pose: 'wave',
  }),
  ...changing({
    1: [
      stack(
        cel(polygon([-34, 0], [34, 0], [44, 50], [-44, 50]), '#4FB3F0'),
        cel(ellipse(0, -22, 24), C.red, { inside: fill(ellipse(-8, -30, 7, 5), '#FFFFFF') }),
      ),
      stack(
        cel(polygon([-34, 0], [34, 0], [44, 50], [-44, 50]), '#4FB3F0'),
        cel(roundRect(-30, -24, 60, 26, 5), C.red),
        cel('M-10,-24C-16,-50 -22,-70 0,-74C22,-70 16,-50 10,-24z', '#8A3226'),
      ),
    ],
    2: [
      stack(
        prop('lion', 190),
        [-46, 46].map((x) =>
          cel(ellipse(x, 84, 34, 20), '#F5C04A', { inside: line(`M${x - 8},78v14M${x + 8},78v14`, '#B5762E', 4) }),
        ),
      ),
      guest('狮子', { animal: 'lion', outfit: 'guard', wears: ['police'], pose: 'salute' }),
    ],
    3: [prop('elephant', 190), safe],
    4: [cannon(false), cannon(true)],
    5: [ring(false), ring(true)],
    6: [popcorn, notes],
    7: [
      stack(
        cel(ellipse(0, 0, 84, 22), '#3F5FA8'),
        line('M-66,12v38M66,12v38M0,20v38', INK, 9),
        line(ellipse(0, 0, 84, 22), C.yellow, 7),
      ),
      sofa({ width: 200, colour: '#7A4632' }),
    ],
    8: [
      stack(
        prop('monkey', 110),
        [
          [-50, -70],
          [0, -96],
          [50, -70],
        ].map(([x = 0, y = 0], i) => cel(ellipse(x, y, 15), [C.red, C.yellow, C.blue][i] ?? C.red, { line: 3 })),
      ),
      stack(
        at(bust({ animal: 'monkey', as: 'clerk', mood: 'calm', pose: 'hold' }, 110), 0, -38, { scale: 0.62 }),
        cel(roundRect(-72, -44, 144, 60, 8), '#C98A4E'),
        [-40, -14, 12, 38].map((x, i) =>
          Array.from({ length: i + 2 }, (_, k) => cel(ellipse(x, -48 - k * 9, 13, 6), C.yellow, { line: 2.5 })),
        ),
      ),
    ],
    9: [
      prop('ph:beach-ball', 84, { tint: '#FF5C6A' }),
      stack(
        line('M0,40v30M-30,72h60', INK, 12),
        prop('globe-showing-asia-australia', 96, { y: -10 }),
        line('M-52,-30A56,56 0 0 0 20,44', '#C98A4E', 6),
      ),
    ],
    10: [bigShoe, stack(prop('mans-shoe', 110), prop('sparkles', 40, { x: 44, y: -34, line: 3 }))],
    11: [stilts(false), stilts(true)],
    12: [
      stack(prop('seal', 120), cel(ellipse(-34, -82, 24), C.orange)),
      stack(
        prop('seal', 120),
        cel('M-52,2L34,50L44,34L-38,-14z', '#E8455E'),
        prop('bellhop-bell', 50, { x: -34, y: -82, line: 3 }),
      ),
    ],
    13: [swing(false), swing(true)],
    14: [
      tentDoor,
      stack(
        cel(roundRect(-90, -206, 180, 206, 6), '#8E9BBE'),
        cel(roundRect(-78, -186, 76, 186, 4), '#CFF3FF', { line: 3 }),
        cel(roundRect(2, -186, 76, 186, 4), '#CFF3FF', { line: 3 }),
        line('M-64,-150l40,-26M-64,-110l54,-36M18,-150l40,-26', '#FFFFFF', 7),
        prop('savings-bank', 54, { y: -226 }),
      ),
    ],
  }),
});
