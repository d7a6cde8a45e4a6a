/** The corridor of the school's science building: a wall of gears, and the cactus club at eye level. */
import {
  at,
  bunting,
  cel,
  centred,
  ellipse,
  fill,
  framed,
  headOf,
  INK,
  LOOKS,
  line,
  live,
  path,
  person,
  pictures,
  place,
  polygon,
  poster,
  prop,
  put,
  roundRect,
  scene,
  shade,
  stack,
  words,
} from '../../../../kit/index.ts';

const gear = (r: number, colour: string, owner: string) => {
  const teeth = Math.round(r / 5.2);
  const rim = Array.from({ length: teeth * 4 }, (_, i): [number, number] => {
    const turn = ((i + 0.5) * Math.PI) / (teeth * 2);
    const reach = i % 4 < 2 ? r + 6 : r - 7;
    return [Math.sin(turn) * reach, -Math.cos(turn) * reach];
  });
  return framed(
    stack(
      cel(polygon(...rim), colour, { inside: line(ellipse(0, 0, r - 16), shade(colour), 5) }),
      cel(ellipse(0, 0, 11), '#FFF6E3'),
      at(words(owner, Math.min(20, r * 0.32), { colour: INK }), 0, r * 0.48),
    ),
    -r - 12,
    -r - 12,
    2 * r + 24,
    2 * r + 24,
  );
};
const spikes = (r: number) =>
  Array.from({ length: 14 }, (_, i) => {
    const a = (i * Math.PI) / 7;
    return line(
      path`M${Math.cos(a) * r},${Math.sin(a) * r}L${Math.cos(a) * (r + 10)},${Math.sin(a) * (r + 10)}`,
      INK,
      4,
    );
  });
const pot = (...plant: Parameters<typeof stack>) =>
  stack(plant, cel('M-30,14h60l-8,36h-44z', '#D9745A'), cel(roundRect(-34, 6, 68, 14, 5), '#E58F72'));

/** All that is left of the bubble: its ring, and how old it was. */
const ring = stack(
  line('M0,0V-46', INK, 12),
  line('M0,0V-46', '#FF86AE', 6),
  line(ellipse(0, -82, 36), INK, 14),
  line(ellipse(0, -82, 36), '#FF86AE', 7),
  cel(roundRect(-88, -176, 176, 56, 8), '#FFF6E3'),
  at(words('3分58秒', 36, { colour: '#E8455E' }), 0, -148),
);

export default pictures('f30008', {
  bg: stack(
    scene(place('schoolCorridor', { size: 'full', things: 'none' })),
    cel(roundRect(-372, -444, 744, 420, 16), '#E9D3A8', {
      inside: stack(
        Array.from({ length: 9 }, (_, i) => line(path`M-372,${-410 + i * 48}H372`, '#DDC292', 3)),
        Array.from({ length: 15 }, (_, i) => line(path`M${-350 + i * 50},-444V-24`, '#DDC292', 3)),
      ),
    }),
    at(words('科技节', 44, { colour: '#C9983F' }), 250, -396),
    at(words('齿轮请轻拿', 22, { colour: '#C9983F' }), 250, -354),
  ),
  gear44: gear(44, '#FF86AE', '小雨'),
  gear60: gear(60, '#5CC94C', '大壮'),
  gear78: gear(78, '#3DB4F2', '梅老师'),
  peg: stack(line(ellipse(0, 0, 26), '#B58A4E', 5, { dash: '12 10' }), cel(ellipse(0, 0, 12), '#A8673A')),
  arrow: cel('M-7,26v-28h-11l18,-26l18,26h-11v28z', '#FF5C6A', { line: 3 }),
  cactus: pot(prop('cactus', 76, { y: -30 })),
  ball: pot(
    spikes(26).map((one) => at(one, 0, -16)),
    cel(ellipse(0, -16, 27), '#5FAE5A', { inside: line('M-12,-40Q-18,-16 -12,10M12,-40Q18,-16 12,10', '#3F8A48', 4) }),
    prop('cherry-blossom', 24, { y: -42 }),
  ),
  rose: pot(line('M0,8V-30M0,-6l-12,-8M0,-16l12,-8', '#3F8A48', 6), prop('rosette', 42, { y: -44 })),
  bubble: stack(
    fill(ellipse(0, 0, 34), '#BFE8FF', { opacity: 0.45 }),
    line(ellipse(0, 0, 34), '#7CC7F2', 4),
    line('M-20,-14q6,-12 18,-12', '#FFFFFF', 6),
    line('M12,22q10,-4 12,-14', '#FF9ECF', 5),
  ),
  door: stack(
    cel(roundRect(-62, -240, 124, 240, 8), '#7C9BD0'),
    fill(roundRect(-44, -222, 88, 222, 4), '#FFF3C0'),
    at(words('评委', 24), 0, -204),
  ),
  guo: live('chengGuo', { mood: 'shock', look: 1, pose: 'hold' }),
  jury: live('doctor', { mood: 'calm', look: -1, pose: 'hold' }),
  noses: scene(
    place('schoolCorridor', { size: 'full', things: 'none' }),
    put(
      person({ age: 'child', sex: 'f', hair: 'twin', outfit: 'school', mood: 'laugh', pose: 'cheer', look: 1 }),
      196,
      1096,
      { scale: 0.74 },
    ),
    put(prop('volcano', 150), 300, 1060),
    put(person({ age: 'child', outfit: 'school', mood: 'laugh', pose: 'cheer', look: -1 }), 812, 1096, { scale: 0.74 }),
    put(prop('robot', 132), 716, 1050),
    put(bunting(720), 500, 500),
  ),
  laughing: live('doctor', { mood: 'laugh', side: 'left', leans: -16, armsDo: ['hips', { to: [40, 150] }] }),
  proud: live('chengGuo', {
    mood: 'happy',
    side: 'right',
    armsDo: ['wave', undefined],
    leans: 6,
    holds: [ring, undefined],
  }),
  foam: stack(
    Array.from({ length: 9 }, (_, i) => {
      const [x, y] = [Math.cos((i * Math.PI * 2) / 9), Math.sin((i * Math.PI * 2) / 9)];
      return line(path`M${x * 30},${y * 30}L${x * (i % 2 ? 46 : 58)},${y * (i % 2 ? 46 : 58)}`, '#7CC7F2', 7);
    }),
    [
      [-12, 4, 15],
      [12, 4, 14],
      [0, -10, 16],
    ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#FFFFFF', { line: 3, ink: '#7CC7F2' })),
  ),
  banner: poster(
    '#E9D3A8',
    'rays',
    [gear(60, '#5CC94C', ''), 46, 44],
    [pot(prop('cactus', 76, { y: -30 })), 250, 62, { scale: 1.1 }],
    [centred(headOf({ ...LOOKS.chengGuo, mood: 'shock' })), 120, 116, { scale: 0.85 }],
    [
      stack(
        fill(ellipse(0, 0, 40), '#BFE8FF', { opacity: 0.6 }),
        line(ellipse(0, 0, 40), '#7CC7F2', 5),
        line('M-22,-16q6,-14 20,-14', '#FFFFFF', 7),
      ),
      196,
      112,
    ],
  ),
});
