/** A beach from above: people in every position, and the hollows that they left. */
import {
  at,
  C,
  card,
  cel,
  centred,
  crowd,
  type Drawing,
  ellipse,
  fill,
  framed,
  groundShadow,
  headOf,
  hollow,
  INK,
  LOOKS,
  line,
  onFeet,
  type PersonOptions,
  person,
  pictures,
  prop,
  roundRect,
  small,
  stack,
  withPlaces,
  words,
} from '../../../../kit/index.ts';

const SAND = '#F3D394';
const beach = crowd(24, 11).map(
  (look, i): PersonOptions => ({
    ...look,
    wears: [],
    outfit: look.sex === 'f' ? 'swimsuit' : 'trunks',
    mood: i % 3 ? 'happy' : 'calm',
    shoes: 'bare',
  }),
);
const lies = (i: number, more: PersonOptions = {}, scale = 0.38) =>
  centred(small(person({ ...beach[i], shadow: false, ...more }), scale));
const holding = (i: number, name: string, size: number) => lies(i, { pose: 'hug', hugs: prop(name, size) });
const things: Drawing[] = [
  lies(0, { wears: ['strawHat'], pose: 'hips' }),
  holding(1, 'guitar', 270),
  lies(2, { ...LOOKS.boss, shoes: undefined, holds: [undefined, prop('briefcase', 120, { y: 50 })] }),
  stack(at(lies(3), -30, 0), at(lies(4, { sex: 'f' }, 0.34), 34, 8), at(lies(5, { age: 'child' }, 0.28), 2, 34)),
  lies(4, { pose: 'cheer', legsDo: ['run', 'run'] }),
  at(lies(5, { pose: 'up' }), 0, 0, { turn: 180 }),
  holding(6, 'open-book', 190),
  stack(
    cel('M-62,56Q-70,-6 0,-10Q70,-6 62,56Q0,74 -62,56z', '#E3BC74'),
    at(small(centred(headOf({ ...beach[7], mood: 'smug' })), 0.42), 0, -34),
  ),
  holding(8, 'watermelon', 230),
  lies(9, { pose: 'phone', armsDo: ['bar', 'phone'] }),
  holding(10, 'ring-buoy', 230),
  lies(11, { pose: 'lotus' }, 0.5),
  prop('turtle', 168),
  lies(13, { pose: 'eyes', age: 'child' }, 0.5),
  lies(14, { pose: 'run' }),
  holding(15, 'umbrella', 290),
  lies(16, { pose: 'trip' }),
  stack(at(lies(17), -26, 0), prop('dog', 76, { x: 36, y: 36 })),
  holding(18, 'camera', 180),
  stack(
    at(
      cel('M0,-92Q30,-60 26,40Q14,88 0,92Q-14,88 -26,40Q-30,-60 0,-92z', C.teal, {
        inside: line('M0,-90V90', '#FFFFFF', 7),
      }),
      30,
      0,
      { turn: 8 },
    ),
    at(lies(19), -14, 4),
  ),
  centred(at(lies(20, { pose: 'curl' }), 0, 0, { turn: 40 })),
  lies(21, { as: 'diver', shoes: undefined }),
  lies(22, { pose: 'wave', sex: 'f', hair: 'twin' }),
  stack(lies(23, { pose: 'floor' }, 0.5), prop('soft-ice-cream', 60, { x: 46, y: -28 })),
];
const shore = stack(
  fill('M0,0H1000V1750H0z', SAND),
  fill('M0,0H1000V420Q900,470 800,440T600,446T400,440T200,446T0,436z', '#5CC9DE'),
  line('M0,436Q100,470 200,446T400,440T600,446T800,440T1000,420', '#FFFFFF', 20),
  line('M0,480Q100,506 200,486T400,480T600,486T800,480T1000,462', '#FFFFFF', 8, { opacity: 0.7 }),
  Array.from({ length: 70 }, (_, i) =>
    fill(ellipse((i * 173) % 1000, 560 + ((i * 97) % 1180), 4 + (i % 3) * 2, 3), '#D9B26A', { opacity: 0.6 }),
  ),
  // Left between the hollows: what nobody takes along for an ice lolly.
  at(prop('spiral-shell', 38), 816, 690),
  at(prop('crab', 42), 632, 690),
  at(prop('spiral-shell', 34), 816, 862, { flip: true }),
  at(prop('coconut', 40), 448, 862),
  at(prop('thong-sandal', 46), 822, 1050),
  at(prop('bucket', 52), 560, 1054),
);
const van = (open: boolean) =>
  stack(
    groundShadow(190, 20),
    onFeet(prop('minibus', 176)),
    prop('soft-ice-cream', open ? 86 : 62, { y: open ? -150 : -132 }),
  );

export default pictures('f22956', {
  bg: framed(at(shore, -500, -875), -500, -875, 1000, 1750),
  ...withPlaces(Object.fromEntries(things.map((thing, i) => [i + 1, thing])), (thing) => hollow(thing, SAND, 1)),
  /** Stuck into the sand beside the largest hollow. */
  note: stack(
    line('M0,20V74', INK, 14),
    line('M0,20V74', '#C98A4E', 6),
    cel(roundRect(-40, -40, 80, 72, 8), '#FFF0C4'),
    at(words('常客', 28, { colour: '#A8483C' }), 0, -20),
    at(words('专座', 28, { colour: '#A8483C' }), 0, 12),
  ),
  pile: centred(van(false)),
  pileOpen: centred(van(true)),
  banner: card.plain(
    fill('M0,0H302V180H0z', SAND),
    [cel('M210,-20Q240,40 320,52V-20z', '#7FD3F0', { line: 4 }), 0, 0],
    [hollow(person({ pose: 'cheer', shadow: false }), SAND, 0.42), 62, 176],
    [hollow(prop('turtle', 150), SAND, 0.62), 164, 60, { turn: -14 }],
    [hollow(person({ sex: 'f', hair: 'twin', pose: 'hips', shadow: false }), SAND, 0.36), 238, 196, { turn: 8 }],
    [prop('guitar', 92), 66, 120, { turn: 10 }],
    [prop('sunglasses', 50), 62, 40],
    [prop('ring-buoy', 70), 228, 140],
  ),
});
