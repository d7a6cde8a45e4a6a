/** Backstage, five minutes before the curtain: the woman who sweeps here knows every word. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  line,
  person,
  pictures,
  portrait,
  poster,
  prop,
  roundRect,
  stack,
  standIn,
} from '../../../../kit/index.ts';

const SIZE = 2.3;
const layer = (drawing: Drawing) => framed(at(drawing, 0, 0, { scale: SIZE }), -250, -380, 500, 760);
const thin = { line: 2.4 };
const both = (path: string, colour: string) =>
  stack(cel(path, colour, thin), at(cel(path, colour, thin), 0, 0, { flip: true }));
const pair = (draw: (side: number) => Drawing) => stack(draw(-1), draw(1));
/** The head of a portrait, its middle at (0, −92). */
const UP = 80;
const woman = stack(
  cel('M-30,-46Q-48,-42 -52,-6L-58,40H-46L-44,118H-8V60H8V118H44L46,40H58L52,-6Q48,-42 30,-46z', '#8FA3BF', thin),
  at(portrait({ sex: 'f', hair: 'none', outfit: 'shirt', colour: '#8FA3BF', mood: 'shy' }), 0, -UP),
);
const ROBE = 'M-28,-46Q-50,-40 -54,-4L-66,122H66L54,-4Q50,-40 28,-46L0,-30z';
const WORN: Record<number, Drawing> = {
  39: at(cel('M-52,-70C-62,-146 62,-146 52,-70L44,-98C20,-116 -20,-116 -44,-98z', '#7A5A50', thin), 0, -7),
  34: stack(
    cel('M-26,-30H26L32,20V84H-32V20z', '#E0A23A', thin),
    line('M-26,-30L-18,-46M26,-30L18,-46M-32,22H32', '#B57A22', 4),
  ),
  1: stack(
    fill(ellipse(0, -90, 44, 42), '#FFF4EE', { opacity: 0.78 }),
    cel('M-9,-63Q-4,-67 0,-64Q4,-67 9,-63Q0,-52 -9,-63z', '#D9203F', { line: 1.8 }),
  ),
  2: stack(line('M-30,-106Q-20,-112 -8,-104M30,-106Q20,-112 8,-104', '#3D2436', 5)),
  3: stack(line('M-8,-84Q-20,-78 -34,-90M8,-84Q20,-78 34,-90', '#3D2436', 3.6)),
  4: pair((side) => fill(ellipse(side * 28, -76, 15, 18), '#F2567E', { opacity: 0.5 })),
  12: stack(
    cel('M-50,-62C-62,-142 62,-142 50,-62L44,-90C20,-124 -20,-124 -44,-90z', '#2B2233', thin),
    [-40, -27, -14, 0, 14, 27, 40].map((x) => cel(ellipse(x, -112 + (x * x) / 90, 8), '#2B2233', { line: 2 })),
    pair((side) =>
      cel(`M${side * 42},-88Q${side * 38},-60 ${side * 32},-54Q${side * 52},-56 ${side * 50},-88z`, '#2B2233', {
        line: 2,
      }),
    ),
  ),
  6: stack(
    [-32, -21, -10, 0, 10, 21, 32].map((x) => cel(ellipse(x, -121 + (x * x) / 70, 4), '#CFEFFF', { line: 1.6 })),
  ),
  7: stack(
    cel(
      'M-50,-112Q-44,-146 -22,-138Q-12,-160 0,-144Q12,-160 22,-138Q44,-146 50,-112Q0,-140 -50,-112z',
      '#3FA7D6',
      thin,
    ),
    [-30, -15, 0, 15, 30].map((x) => cel(ellipse(x, -132 + Math.abs(x) / 4, 4.4), '#F2C14E', { line: 1.8 })),
  ),
  8: pair((side) =>
    stack(
      cel(ellipse(side * 46, -124, 11), '#E8455E', thin),
      cel(ellipse(side * 46, -124, 4), '#F7D27A', { line: 1.6 }),
    ),
  ),
  9: pair((side) =>
    stack(
      line(`M${side * 56},-116V-78`, '#F2C14E', 3),
      [0, 1, 2].map((i) =>
        cel(ellipse(side * 56, -104 + i * 13, 4), ['#E8455E', '#3FA7D6', '#FFFFFF'][i] ?? '#FFFFFF', { line: 1.6 }),
      ),
    ),
  ),
  10: pair((side) => cel(`M${side * 49},-72l5,10l-5,8l-5,-8z`, '#35BDB2', { line: 1.8 })),
  15: cel(ROBE, '#FFFFFF', thin),
  5: cel('M-24,-50Q0,-34 24,-50L28,-38Q0,-20 -28,-38z', '#FFFFFF', thin),
  13: stack(
    cel(ROBE, '#F59AB5', thin),
    line('M0,-30V122', '#D96A8E', 3),
    [
      [-34, 40],
      [30, 20],
      [-26, 90],
      [34, 84],
    ].map(([x = 0, y = 0]) => prop('cherry-blossom', 17, { x, y, line: 1.4 })),
  ),
  14: stack(
    cel(
      'M-28,-44Q-60,-38 -58,-12Q-44,-16 -38,-2Q-22,-12 -12,4Q0,-8 12,4Q22,-12 38,-2Q44,-16 58,-12Q60,-38 28,-44Q0,-26 -28,-44z',
      '#7E5AD6',
      thin,
    ),
    line('M-48,-22Q0,0 48,-22', '#F2C14E', 3),
  ),
  11: stack(cel('M-57,18Q0,30 57,18L58,34Q0,46 -58,34z', '#2F6FC8', thin), cel('M-8,38H8L13,96H-13z', '#3F8FE0', thin)),
  16: both('M-46,-24C-72,-6 -84,30 -80,60L-96,116H-54L-56,56C-54,30 -46,10 -42,0z', '#FFFFFF'),
  17: pair((side) =>
    stack(
      cel(`M${side * 12},118H${side * 44}Q${side * 48},136 ${side * 34},136H${side * 14}z`, '#E8455E', thin),
      cel(ellipse(side * 38, 128, 5), '#F7D27A', { line: 1.6 }),
    ),
  ),
  18: at(prop('folding-hand-fan', 62, { line: 2 }), 72, 28, { turn: 16 }),
  19: cel('M-92,44L-56,40L-62,86L-76,72L-94,88z', '#FFD24A', thin),
};
/** Pairs lie side by side on their cards. */
const LOOSE: Record<string, Drawing> = {
  1: stack(
    cel(ellipse(0, 0, 46), '#F7D9C9'),
    cel(ellipse(0, 0, 32), '#FFF6F0', { line: 3.5 }),
    cel(ellipse(16, 10, 20), '#F59AB5', { line: 3.5 }),
  ),
  8: stack(
    [-26, 26].map((x) => stack(cel(ellipse(x, 0, 24), '#E8455E'), cel(ellipse(x, 0, 9), '#F7D27A', { line: 3 }))),
  ),
  9: stack(
    line('M0,-44V-10M-24,-34V6M24,-34V6M-34,-44H34', '#3D2436', 9),
    line('M0,-44V-10M-24,-34V6M24,-34V6M-34,-44H34', '#F2C14E', 4),
    [-24, 0, 24].map((x, i) => cel(ellipse(x, i === 1 ? 4 : 18, 11), ['#E8455E', '#3FA7D6', '#FFFFFF'][i] ?? C.red)),
  ),
  10: stack([-20, 20].map((x) => cel(`M${x},-34l15,28l-15,26l-15,-26z`, '#35BDB2'))),
};
const mirror = stack(
  cel(roundRect(-104, -150, 208, 300, 18), '#A8683A', { line: 5 }),
  fill(roundRect(-86, -132, 172, 264, 10), '#BFD9E6'),
  at(
    portrait({ sex: 'f', hair: 'bob', hairColour: 'chestnut', outfit: 'apron', colour: '#E0A23A', mood: 'shy' }),
    0,
    56,
    { scale: 1.2 },
  ),
  prop('broom', 96, { x: 58, y: 70 }),
  line('M-60,-60L-30,-100M-60,-30L-10,-96', '#FFFFFF', 6, { opacity: 0.7 }),
);
const bulb = (lit: boolean) =>
  stack(
    lit && fill(ellipse(0, 0, 108), '#FFF0A0', { opacity: 0.45 }),
    lit && fill(ellipse(0, 0, 70), '#FFF6C8', { opacity: 0.7 }),
    cel(ellipse(0, 0, 34), lit ? '#FFE36B' : '#B9B4C6', { line: 5 }),
    cel(roundRect(-14, -50, 28, 22, 5), '#6B6480', { line: 4 }),
  );
const room = stack(
  fill('M-500,-400H500V400H-500z', '#8C4A58'),
  line(Array.from({ length: 13 }, (_, i) => `M${i * 80 - 480},-400V280`).join(''), '#9C5868', 18),
  fill('M-500,270H500V400H-500z', '#B9824E'),
  line('M-500,270H500', '#5A2E38', 7),
  at(cel('M-170,-330H170L210,330H-210z', '#FFE9A8', { line: 0 }), 116, 10),
);

/** Seen from the stage: the first row, and what it throws. */
const hall = framed(
  stack(
    [-300, -190, -80, 30, 140, 250, 350].map((x, i) =>
      at(
        person({
          back: true,
          pose: 'cheer',
          shadow: false,
          sex: i % 2 ? 'f' : 'm',
          hair: (['short', 'bob', 'curly', 'bun'] as const)[i % 4],
          colour: [C.blue, C.yellow, C.teal, C.pink][i % 4],
        }),
        x,
        560,
        { scale: 0.62 },
      ),
    ),
    [-120, -20, 250].map((x, i) => prop('rose', 70, { x, y: 190 + i * 14, turn: 50 - i * 60 })),
  ),
  -400,
  -350,
  800,
  700,
);

export default pictures('f23591', {
  roses: hall,
  wall: framed(
    stack(room, at(mirror, -256, 70), at(bulb(false), -262, -250), at(woman, 116, 0, { scale: SIZE })),
    -500,
    -400,
    1000,
    800,
  ),
  on35: framed(bulb(true), -120, -120, 240, 240),
  35: standIn(bulb(true)),
  ...Object.fromEntries(
    Object.entries(WORN).map(([id, worn]) => [id, standIn(LOOSE[id] ?? at(worn, 0, 0, { scale: 1.6 }), 108, 96)]),
  ),
  ...Object.fromEntries(
    Object.entries(WORN).map(([id, worn]) => [`on${id}`, layer(at(worn, 0, ['12', '6', '7'].includes(id) ? -5 : 0))]),
  ),
  banner: poster(
    '#8C4A58',
    'rays',
    [portrait({ as: 'opera', sex: 'f', mood: 'smug' }), 104, 104, { scale: 1.2 }],
    [prop('broom', 130), 222, 96, { turn: 14 }],
  ),
});
