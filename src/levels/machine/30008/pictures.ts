/** The corridor of the school's science building: a wall of gears, and the cactus club at eye level. */
import {
  at,
  bunting,
  cel,
  centred,
  ellipse,
  fill,
  framed,
  guest,
  headOf,
  INK,
  LOOKS,
  line,
  live,
  path,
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

/** All that is left of the bubble: its ring, and the medal it has won. */
const ring = stack(
  line('M0,0V-50', INK, 15),
  line('M0,0V-50', '#FF86AE', 8),
  line(ellipse(0, -98, 48), INK, 18),
  line(ellipse(0, -98, 48), '#FF86AE', 9),
  at(prop('1st-place-medal', 84), 0, -96),
);
const podium = stack(
  cel('M-320,-120H-106V150H-320z', '#FFFFFF', { inside: fill('M-320,-120H-106V-100H-320z', '#C9C3DC') }),
  cel('M106,-80H320V150H106z', '#FFFFFF', { inside: fill('M106,-80H320V-60H106z', '#E0A36A') }),
  cel('M-110,-200H110V150H-110z', '#FFFFFF', { inside: fill('M-110,-200H110V-176H-110z', '#FFCB3D') }),
  at(words('2', 74, { colour: '#8A8FA8' }), -214, -44),
  at(words('3', 74, { colour: '#B9784A' }), 214, -4),
  at(words('1', 92, { colour: '#E8455E' }), 0, -116),
  at(words('泡泡', 46), 0, -36),
  at(words('3分58秒', 42, { colour: '#E8455E' }), 0, 20),
);
const SKIN = ['#FF86AE', '#FFCB3D', '#5CC94C', '#4FB3F0', '#A880E8'];
/** Its skin flies off in pieces, and the rest is foam on a nose. */
const burst = stack(
  Array.from({ length: 10 }, (_, i) => {
    const [from, to] = [i * 0.628, i * 0.628 + 0.34];
    const way = path`M${Math.cos(from) * 112},${Math.sin(from) * 112}A112,112 0 0 1 ${Math.cos(to) * 112},${Math.sin(to) * 112}`;
    const [x, y] = [Math.cos(to + 0.12) * 142, Math.sin(to + 0.12) * 142];
    return stack(
      line(way, '#FFFFFF', 15),
      line(way, SKIN[i % 5] ?? INK, 8),
      cel(ellipse(x, y, 9), '#BFE8FF', { line: 3.5 }),
    );
  }),
  [
    [-14, 12, 14],
    [14, 12, 14],
    [0, 17, 13],
    [0, 2, 16],
  ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#FFFFFF', { line: 3.5, ink: '#5FA8D8' })),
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
  yard: scene(place('schoolYard', { size: 'full', things: 'none' }), put(bunting(900), 500, 500)),
  podium,
  volcano: prop('volcano', 150),
  robot: prop('robot', 150),
  second: guest('大壮', {
    age: 'child',
    sex: 'f',
    hair: 'twin',
    outfit: 'school',
    mood: 'doubt',
    look: 1,
    pose: 'crossed',
  }),
  laughing: live('doctor', { mood: 'laugh', look: -1 }),
  proud: live('chengGuo', {
    mood: 'happy',
    look: 1,
    armsDo: [{ to: [-84, 150] }, undefined],
    holds: [at(ring, 0, 0, { turn: -30 }), undefined],
  }),
  burst,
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
