/** The pier of a park in May: three people in the pan of a steelyard like cabbages, and a duck that has seen it. */
import {
  at,
  bottle,
  bust,
  C,
  card,
  cast,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  halfHidden,
  LOOKS,
  line,
  live,
  mosquito,
  note,
  ownScreen,
  path,
  pictures,
  prop,
  rod,
  roundRect,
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
/** Where the ropes of the pan meet, above its middle. */
const pan = (up: number) =>
  stack(
    rod(path`M-285,0L0,${-up}L285,0M-120,-20L0,${-up}L120,-20`, '#E8B87A', 7, { line: 4 }),
    cel(ellipse(0, 0, 296, 30), '#8C6A3F'),
  );
const rim = cel('M-300,-4Q0,58 300,-4Q296,78 160,100Q0,116 -160,100Q-296,78 -300,-4z', '#E2A94B', {
  inside: stack(line('M-292,22Q0,84 292,22', '#B97E2C', 7), line('M-230,60Q-180,82 -120,88', '#FFE3A0', 9)),
});
/** The long arm has a notch for every ten kilos; the ring that holds it is its origin. */
const beam = stack(
  cel('M-70,-13H354V7L-70,15z', '#8A5A3A'),
  fill(Array.from({ length: 10 }, (_, i) => ellipse(50 + i * 30, -2, 5)).join(''), '#FFE3A0'),
  cel(ellipse(-48, 2, 17), '#C3CCE2'),
  cel(ellipse(0, 0, 20), '#C3CCE2'),
);
const stone = stack(
  line('M0,0V70', '#3D2436', 9),
  cel('M-38,66H38L50,142Q0,158 -50,142z', '#8E97B5', { inside: line('M-30,92H20', '#6B7494', 5) }),
);
const leg = (x: number, trousers: string, shoe: string, bare = 0) =>
  stack(
    cel(path`M${x - 24},-22Q${x},-40 ${x + 24},-22L${x + 18},104H${x - 18}z`, bare ? '#FBCBA6' : trousers),
    bare > 0 && cel(path`M${x - 26},-22Q${x},-42 ${x + 26},-22L${x + 23},${bare}H${x - 23}z`, trousers),
    cel(path`M${x - 22},98H${x + 20}Q${x + 34},132 ${x},132Q${x - 36},132 ${x - 22},98z`, shoe),
  );
const legs = (trousers: string, shoe: string, bare = 0) =>
  stack(leg(-32, trousers, shoe, bare), leg(32, trousers, shoe, bare));
const sock = (x: number) =>
  cel(path`M${x - 27},20H${x + 27}L${x + 24},92Q${x + 42},142 ${x},142Q${x - 44},142 ${x - 24},92z`, '#FF9AC0', {
    inside: line(path`M${x - 40},40H${x + 40}M${x - 40},60H${x + 40}M${x - 40},80H${x + 40}`, '#FFFFFF', 8),
  });
const pier = ownScreen(
  '#A6E3FA',
  cel(ellipse(790, 560, 62), '#FFE27A', { line: 0 }),
  fill('M0,850Q180,690 390,820Q640,640 1000,830V960H0z', '#8CCB8F'),
  prop('roller-coaster', 190, { x: 690, y: 786 }),
  fill('M560,876Q760,832 1000,858V900H560z', '#6FB874'),
  fill('M0,866H1000V1750H0z', '#4FB3E0'),
  line(
    Array.from({ length: 22 }, (_, i) => path`M${((i * 271) % 960) + 10},${890 + i * 20}q18,-12 36,0t36,0`).join(''),
    '#BCEBFA',
    6,
  ),
  // The gate of the pier; the scales hang from it.
  cel('M128,480H164V1330H128zM836,480H872V1330H836z', '#B3683A'),
  cel(roundRect(90, 452, 820, 44, 10), '#C97A45'),
  fill('M0,1318H1000V1750H0z', '#D9A066'),
  line(
    'M0,1318H1000M0,1372H1000M0,1430H1000M0,1490H1000M0,1560H1000M240,1318V1372M700,1318V1372M460,1372V1430',
    '#8A5A3A',
    7,
  ),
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
  [-26, 24, -22, 26].map((x, i) => prop('egg', 32, { x, y: -22 + Math.floor(i / 2) * 34, line: 3.5 })),
);

const limit = at(
  stack(line('M-34,-50L0,-84L34,-50', '#3D2436', 6), note(['限', '150公斤'], { width: 130, height: 100 })),
  -96,
  14,
);

const bulge = stack(
  cel('M-26,-44Q0,-60 26,-44L46,10Q40,36 0,36Q-40,36 -46,10z', '#3FA7D6'),
  line('M-22,-8q22,12 44,0M-26,12q26,12 52,0', '#2A7CA6', 5),
);
const sandbag = stack(
  cel('M-30,24Q-38,-10 -20,-22H20Q38,-10 30,24Q0,34 -30,24z', '#D9B98A'),
  line('M-18,-22q18,10 36,0', '#8A5A3A', 5),
  at(words('沙', 24), 0, -3),
);

export default pictures('f24267', {
  bg: pier,
  pan: pan(420),
  panHigh: pan(320),
  rim,
  beam,
  stone,
  rope: rod('M0,0V-138', '#E8B87A', 7, { line: 4 }),
  legs1: legs('#6F7FB0', '#4A4058', 44),
  legs2: legs('#6B5A7E', '#E8555F'),
  legs3: legs('#3FA7D6', '#E8555F', 40),
  scared: stack(duckBoat('scared'), limit),
  calm: stack(duckBoat('calm'), limit),
  glad: stack(duckBoat('glad'), limit),
  aboard: duckBoat(
    'glad',
    clipTo(
      stack(
        at(cast('grandma', { mood: 'laugh', pose: 'cheer' }), 150, 100, { scale: 0.8 }),
        at(cast('grandpa', { mood: 'happy', armsDo: [undefined, 'wave'] }), 40, 100, { scale: 0.8 }),
      ),
      'M-300,-400H400V20H-300z',
    ),
  ),
  coaster: stack(
    line('M-50,60L0,0L50,60', '#3D2436', 7),
    at(note(['过山车', '30公斤起'], { width: 140, height: 104, colour: '#FFCB3D' }), 0, 110),
  ),
  grandpa: halfHidden(live('grandpa', { mood: 'doubt', pose: 'crossed' }), 120),
  grandma: halfHidden(live('grandma', { mood: 'happy' }), 105),
  guo: halfHidden(live('chengGuo', { mood: 'happy', look: -1 }), 80),
  alone: halfHidden(live('chengGuo', { mood: 'smug', armsDo: [undefined, { to: [36, 88] }] }), 80),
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
  socks: stack(sock(-32), sock(32)),
  coat: prop('t-shirt', 96),
  goggles: prop('goggles', 92),
  schoolbag: prop('backpack', 92),
  key: prop('key', 58, { turn: 40 }),
  whistle: whistle(54),
  leg: bulge,
  sandbag,
  stuffed: stack(at(sandbag, 8, -66, { turn: 10, scale: 1.45 }), bulge),
  banner: card.plain(
    card.ground('plain', '#8FD8F2'),
    [line('M-150,0L0,-190L150,0', '#3D2436', 9), 100, 116],
    [bust({ ...LOOKS.grandpa, mood: 'doubt' }), 44, 132, { scale: 0.44 }],
    [bust({ ...LOOKS.grandma, mood: 'happy' }), 102, 132, { scale: 0.44 }],
    [bust({ ...LOOKS.chengGuo, mood: 'happy' }), 158, 132, { scale: 0.5 }],
    [rim, 102, 128, { scale: 0.34 }],
    [duckBoat('scared'), 274, 142, { scale: 0.42 }],
  ),
});
