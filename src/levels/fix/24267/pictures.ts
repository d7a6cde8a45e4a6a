/** The pier of a park in May: three people on the scales, a duck that waits, and a needle that says no. */
import {
  at,
  bottle,
  C,
  card,
  cast,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  line,
  live,
  mosquito,
  note,
  path,
  pictures,
  place,
  prop,
  roundRect,
  scene,
  stack,
  whistle,
  words,
} from '../../../../kit/index.ts';

const DUCK = '#FFD23F';
const EYES = {
  /** It has seen the needle. */
  scared: stack(
    cel(ellipse(-112, -158, 24), '#FFFFFF', { line: 5 }),
    fill(ellipse(-118, -156, 6), '#3D2436'),
    cel('M-62,-206Q-78,-178 -62,-172Q-46,-178 -62,-206z', '#8FD8F2', { line: 4 }),
  ),
  calm: stack(cel(ellipse(-116, -156, 13), '#3D2436', { line: 2 }), fill(ellipse(-120, -161, 5), '#FFFFFF')),
  glad: line('M-134,-152q18,-24 36,0', '#3D2436', 8),
};
const duckBoat = (mood: keyof typeof EYES, ...crew: Drawing[]) =>
  stack(
    crew,
    cel(
      'M-230,40Q-250,-40 -150,-50Q-60,-60 0,-46Q120,-60 190,-40Q236,-20 210,50Q120,110 0,106Q-170,110 -230,40z',
      DUCK,
    ),
    cel('M-170,-30Q-190,-180 -110,-210Q-20,-232 -6,-150Q0,-100 -40,-70z', DUCK),
    cel('M-176,-150Q-236,-150 -238,-124Q-210,-104 -168,-116z', '#FF9B2E'),
    EYES[mood],
    cel('M20,10Q90,-34 170,0Q130,60 60,50Q30,44 20,10z', '#F5B92E'),
  );
const dial = stack(
  cel(ellipse(0, 0, 84), '#FFFFFF'),
  line(
    Array.from({ length: 9 }, (_, i) => {
      const a = (Math.PI * (i + 0.5)) / 4.5 + 1.6;
      return path`M${Math.cos(a) * 66},${Math.sin(a) * 66}L${Math.cos(a) * 76},${Math.sin(a) * 76}`;
    }).join(''),
    '#3D2436',
    5,
  ),
  fill('M0,0L60,-40A72,72 0 0 1 70,16z', '#FF9AA4'),
  at(words('公斤', 20), 0, 40),
);
const pegs = stack(
  [-36, -12, 12, 36].map((x, i) =>
    at(
      cel(roundRect(-7, -18, 14, 36, 6), [C.pink, C.teal, C.yellow, C.purple][i] ?? C.red, { line: 3.5 }),
      x,
      Math.abs(x) / 5,
      { turn: x },
    ),
  ),
);
const eggs = stack(
  prop('coat', 168),
  [-26, 24, -22, 26].map((x, i) => prop('egg', 32, { x, y: 6 + Math.floor(i / 2) * 34, line: 3.5 })),
);

export default pictures('f24267', {
  bg: scene(place('waterside.lake', { size: 'full', things: 'none' })),
  scared: duckBoat('scared'),
  calm: duckBoat('calm'),
  glad: duckBoat('glad'),
  aboard: duckBoat(
    'glad',
    clipTo(
      stack(
        at(cast('grandpa', { mood: 'smug', pose: 'cheer' }), 10, 100, { scale: 0.72 }),
        at(cast('grandma', { mood: 'laugh' }), 98, 100, { scale: 0.72 }),
        at(cast('chengGuo', { mood: 'laugh', pose: 'give' }), 184, 104, { scale: 0.96 }),
      ),
      'M-300,-400H400V20H-300z',
    ),
  ),
  plate: stack(cel(roundRect(-350, -16, 700, 46, 14), '#9AA6C4'), cel(roundRect(-330, -34, 660, 24, 10), '#C3CCE2')),
  dial,
  needle: stack(
    line('M0,10V-58', '#3D2436', 12),
    line('M0,10V-56', C.red, 6),
    cel(ellipse(0, 0, 9), C.red, { line: 3 }),
  ),
  coaster: stack(
    prop('roller-coaster', 250, { y: -136 }),
    note(['过山车', '30公斤起'], { width: 210, height: 108, colour: '#FFCB3D' }),
  ),
  grandpa: live('grandpa', { mood: 'smug' }),
  grandma: live('grandma', { mood: 'happy' }),
  guo: live('chengGuo', { mood: 'happy', look: -1 }),
  basket: stack(
    cel('M-120,-34H120L100,52H-100z', '#D9A066', {
      inside: line('M-116,-8H116M-108,20H108M-70,-30v80M-20,-30v80M30,-30v80M76,-30v80', '#A8673A', 5),
    }),
    cel(roundRect(-128, -48, 256, 22, 10), '#E8B87A'),
  ),
  hat: prop('top-hat', 104),
  dove: prop('dove', 80),
  chick: prop('hatching-chick', 74),
  fly: mosquito(96),
  fish: prop('tropical-fish', 76),
  medals: stack(
    prop('military-medal', 50, { x: -26, turn: 8 }),
    prop('sports-medal', 54, { x: 4, y: 4 }),
    prop('military-medal', 50, { x: 34, turn: -8 }),
  ),
  keys: stack(
    prop('old-key', 62, { turn: -30 }),
    prop('old-key', 62, { turn: 10, x: 10 }),
    prop('old-key', 62, { turn: 50, x: 20 }),
  ),
  eggs,
  beads: stack(
    [-36, -26, -12, 4, 18, 30, 38].map((x, i) =>
      at(cel(ellipse(0, 0, 10), C.red, { line: 3 }), x, [-14, 2, 12, 15, 10, 0, -14][i] ?? 0),
    ),
  ),
  pegs,
  lotion: bottle('花露水', { height: 104, colour: '#5CC9A0' }),
  socks: prop('socks', 88),
  coat: prop('t-shirt', 96),
  goggles: prop('goggles', 92),
  schoolbag: prop('backpack', 92),
  key: prop('key', 58, { turn: 40 }),
  whistle: whistle(54),
  leg: stack(cel(roundRect(-25, -34, 50, 64, 18), '#3FA7D6'), line('M-14,-8q14,8 28,0M-14,10q14,8 28,0', '#2A7CA6', 4)),
  sandbag: stack(
    cel('M-30,24Q-38,-10 -20,-22H20Q38,-10 30,24Q0,34 -30,24z', '#D9B98A'),
    line('M-18,-22q18,10 36,0', '#8A5A3A', 5),
  ),
  banner: card.plain(
    card.ground('plain', '#8FD8F2'),
    [duckBoat('scared'), 168, 128, { scale: 0.66, turn: 16 }],
    [cel('M-10,128Q40,112 90,128T190,128T320,122V190H-10z', '#3FA7D6'), 0, 0],
    [dial, 250, 54, { scale: 0.55 }],
    [line('M0,0L34,18', C.red, 8), 250, 54],
  ),
});
