/** An old photo studio: mother at twenty-six beside daughter at twenty-six, and one drawer for both. */
import {
  at,
  C,
  card,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  framed,
  LOOKS,
  light,
  line,
  pictures,
  portrait,
  prop,
  roundRect,
  shade,
  stack,
  standIn,
  words,
} from '../../../../kit/index.ts';

const SIZE = 2.7;
const layer = (...parts: (Drawing | false)[]) =>
  framed(at(stack(...parts), 0, 0, { scale: SIZE }), -210, -235, 420, 470);
const both = (path: string, colour: string, width = 2.2) =>
  stack(cel(path, colour, { line: width }), at(cel(path, colour, { line: width }), 0, 0, { flip: true }));
const dots = (colour: string, ...places: readonly (readonly [number, number])[]) =>
  fill(places.map(([x, y]) => ellipse(x, y, 2.6)).join(''), colour);
const thin = { line: 2.2 };
const HAIR = '#6B4034';
const scarf = stack(
  cel('M-24,30Q0,46 24,30L27,41Q0,58 -27,41z', '#E8455E', thin),
  cel('M14,46L30,70L10,66L4,50z', '#E8455E', thin),
  dots('#FFFFFF', [-16, 42], [-4, 47], [9, 46], [18, 60]),
);
const band = stack(
  cel('M-47,-26C-50,-64 50,-64 47,-26L42,-36C36,-54 -36,-54 -42,-36z', '#E8455E', thin),
  dots('#FFFFFF', [-38, -42], [-24, -52], [-8, -56], [8, -56], [24, -52], [38, -42]),
);
const hat = stack(
  cel('M-42,-36Q-40,-70 0,-70Q40,-70 42,-36L62,-17Q0,-36 -62,-17z', '#8FB87A', thin),
  line('M-42,-38Q0,-50 42,-38', '#6E9A5C', 3),
);
const frames = stack(
  line(`${ellipse(-19, -5, 15)}${ellipse(19, -5, 15)}M-4,-6Q0,-10 4,-6M-34,-8L-46,-12M34,-8L46,-12`, '#3D2436', 2.6),
);
const WORN: Record<number, Drawing> = {
  14: cel('M-49,-14C-62,-82 62,-82 49,-14C54,-40 30,-46 14,-40C-2,-30 -30,-44 -49,-14z', HAIR, thin),
  19: both('M-44,-34C-78,-16 -56,8 -70,30C-64,58 -44,56 -38,38C-52,22 -40,2 -44,-34z', HAIR),
  15: stack(
    cel('M30,-54L6,-72V-38z', '#F06A9B', thin),
    cel('M30,-54L54,-72V-38z', '#F06A9B', thin),
    cel(ellipse(30, -54, 6), '#C8456F', thin),
  ),
  16: cel('M-12,17Q-6,11 0,15Q6,11 12,17Q0,29 -12,17z', '#D9203F', { line: 1.8 }),
  17: both('M-58,71V50Q-56,36 -34,35L-15,42V71z', '#7E5AA8'),
  18: stack([-1, 1].map((side) => cel(ellipse(side * 50, 13, 6), '#FFFFFF', thin))),
  21: band,
  20: stack(band, scarf, at(prop('sparkles', 16, { line: 0 }), 44, -50)),
  22: stack(
    cel('M-36,71V48Q-32,37 -14,35L0,48L14,35Q32,37 36,48V71z', '#FFD24A', thin),
    [
      [-24, 54],
      [-10, 64],
      [12, 62],
      [25, 50],
    ].map(([x = 0, y = 0]) => prop('hibiscus', 11, { x, y, line: 0 })),
  ),
  23: scarf,
  24: prop('blossom', 17, { x: -22, y: 52, line: 1.6 }),
  1: stack(
    [-26, -14, -2, 10, 22].map((x) =>
      cel(`M${x},-42Q${x + 4},-24 ${x + 1},-15Q${x + 10},-26 ${x + 9},-42z`, HAIR, { line: 1.8 }),
    ),
  ),
  2: stack(
    line('M-50,-6C-56,-80 56,-80 50,-6', '#3D2436', 9),
    line('M-50,-6C-56,-80 56,-80 50,-6', '#5FC9BE', 5),
    [-1, 1].map((side) => cel(roundRect(side * 51 - 8, -16, 16, 28, 7), '#5FC9BE', thin)),
  ),
  3: stack(
    cel('M-37,71V48Q-34,37 -16,34Q0,50 16,34Q34,37 37,48V71z', '#A9C8F2', thin),
    line('M-8,46V62M8,46V60', '#FFFFFF', 2.6),
  ),
  4: cel('M-10,17Q-5,13 0,16Q5,13 10,17Q0,26 -10,17z', '#F59AA8', { line: 1.8 }),
  5: stack(prop('star', 15, { x: -30, y: 12, line: 1.4 }), prop('red-heart', 11, { x: 31, y: 14, line: 1.4 })),
  6: stack(
    line('M-15,35L2,58L16,35', '#E8455E', 3),
    cel(roundRect(-6, 54, 17, 17, 3), '#3D2436', thin),
    fill(roundRect(-3, 57, 11, 12, 1), '#8FB8FF'),
  ),
  7: stack(
    [
      ['#FFCB3D', -38, -36],
      ['#5FC9BE', -33, -44],
      ['#FF86AE', 36, -38],
    ].map(([colour, x, y]) =>
      at(cel(roundRect(-8, -2.5, 16, 5, 2.5), String(colour), { line: 1.6 }), Number(x), Number(y), {
        turn: Number(x) < 0 ? -38 : 38,
      }),
    ),
  ),
  8: frames,
  12: hat,
  11: stack(frames, hat, at(prop('sparkles', 16, { line: 0 }), 44, -54)),
};
/** 许可 wears hers long and straight, whatever comes on top of it. */
const long = cel('M-50,-20C-56,-78 56,-78 50,-20C53,10 55,40 54,70H-54C-55,40 -53,10 -50,-20z', HAIR, thin);
const faceOf = (mood: 'calm' | 'happy', daughter: boolean) =>
  at(
    stack(
      daughter && long,
      portrait({ sex: 'f', hair: 'none', outfit: 'vest', mood, look: 0 }),
      cel('M-49,-14C-60,-84 60,-84 49,-14C36,-46 -36,-46 -49,-14z', HAIR, thin),
    ),
    0,
    0,
    { scale: SIZE },
  );
const curtain = (x: number, colour: string, text: string) =>
  at(
    stack(
      cel(roundRect(-178, -338, 356, 668, 16), colour, { line: 6 }),
      line(Array.from({ length: 6 }, (_, i) => `M${i * 60 - 150},-330V322`).join(''), light(colour, 0.25), 16),
      at(words(text, 34, { colour: '#FFFFFF', line: 6 }), 0, -290),
      at(faceOf('calm', x > 0), 0, -12),
      cel(roundRect(-178, 178, 356, 152, 0), shade(colour, 0.2), { line: 5 }),
      at(words(x < 0 ? '何曼仪，二十六' : '许可，二十六', 30, { colour: '#FFFFFF' }), 0, 236),
    ),
    x,
    0,
  );
/** What is too small or too far apart to be recognised on a card. */
const LOOSE: Record<number, Drawing> = {
  5: stack(prop('star', 60, { x: -22 }), prop('red-heart', 44, { x: 30, y: 8 })),
  7: stack(
    [C.yellow, C.teal, C.pink].map((colour, i) =>
      at(cel(roundRect(-40, -9, 80, 18, 9), colour), 0, i * 26 - 26, { turn: -14 }),
    ),
  ),
  18: stack([-24, 24].map((x) => cel(ellipse(x, 0, 20), '#FFFFFF'))),
};
const icon = (id: number) =>
  standIn(LOOSE[id] ?? at(WORN[id === 11 ? 12 : id === 20 ? 21 : id] ?? stack(), 0, 0, { scale: 2 }), 106, 96);

/** What comes out of the camera: one smile, twice. */
const half = (x: number, colour: string, ids: readonly number[]) => {
  const frame = roundRect(x - 128, -140, 256, 280, 0);
  const worn = ids.map((id) => at(WORN[id] ?? stack(), 0, 0, { scale: SIZE }));
  return stack(fill(frame, colour), clipTo(at(stack(faceOf('happy', x > 0), worn), x, 12, { scale: 0.7 }), frame));
};
const print = stack(
  cel(roundRect(-286, -166, 572, 392, 10), '#FFFFFF', { line: 6 }),
  half(-130, '#C98A6E', [19, 22, 17, 24, 18, 14, 15, 20]),
  half(130, '#6FA3C4', [3, 6, 5, 1, 7, 11, 2]),
  line(roundRect(-258, -140, 516, 280, 0), '#3D2436', 5),
  at(words('都是二十六', 44), 0, 184),
);

export default pictures('f23590', {
  flash: fill('M-380,-380H380V380H-380z', '#FFFFFF'),
  photo: print,
  wall: framed(
    stack(
      fill('M-500,-400H500V400H-500z', '#6B4A42'),
      curtain(-184, '#C98A6E', '当年'),
      curtain(184, '#6FA3C4', '现在'),
    ),
    -500,
    -400,
    1000,
    800,
  ),
  ...Object.fromEntries(Object.keys(WORN).map((id) => [id, icon(Number(id))])),
  ...Object.fromEntries(Object.entries(WORN).map(([id, worn]) => [`on${id}`, layer(worn)])),
  banner: card.halves(
    [
      '#C98A6E',
      [
        portrait({
          sex: 'f',
          hair: 'wavy',
          hairColour: 'brown',
          outfit: 'flowered',
          wears: ['bow', 'lipstick'],
          mood: 'smug',
        }),
        76,
        106,
        { scale: 1.1 },
      ],
    ],
    [
      '#6FA3C4',
      [portrait({ ...LOOKS.xuKe, outfit: 'hoodie', wears: ['headphones'], mood: 'shock' }), 228, 106, { scale: 1.1 }],
    ],
    0,
  ),
});
