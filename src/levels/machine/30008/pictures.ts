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
  rod,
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
/** Each of them has its eye on the bubble. */
const pot = (...plant: Parameters<typeof stack>) =>
  stack(
    plant,
    cel('M-32,12h64l-8,42h-48z', '#D9745A'),
    cel(roundRect(-36, 2, 72, 14, 5), '#E58F72'),
    [-12, 10].map((x) => stack(cel(ellipse(x, 28, 7.5), '#FFFFFF', { line: 2.5 }), fill(ellipse(x - 3, 30, 3.5), INK))),
    line('M-22,18L-6,25M20,18L4,25', INK, 4.5),
    line('M-12,43Q0,50 12,41', INK, 4),
  );

/** All that is left of the bubble: its ring. */
const ring = stack(rod('M0,0V-50', '#FF86AE', 8), rod(ellipse(0, -86, 36), '#FF86AE', 9));
const podium = stack(
  cel('M130,10H268V190H130z', '#FFFFFF', { inside: fill('M130,10H268V30H130z', '#E0A36A') }),
  cel('M-310,-75H-90V190H-310z', '#FFFFFF', { inside: fill('M-310,-75H-90V-55H-310z', '#C9C3DC') }),
  cel('M-90,-130H130V190H-90z', '#FFFFFF', { inside: fill('M-90,-130H130V-106H-90z', '#FFCB3D') }),
  at(words('3', 74, { colour: '#B9784A' }), 196, 100),
  at(words('2', 74, { colour: '#8A8FA8' }), -195, 20),
  at(words('1', 92, { colour: '#E8455E' }), 20, -44),
  at(words('泡泡', 46), 20, 36),
  at(words('3分58秒', 42, { colour: '#E8455E' }), 20, 92),
);
/** The bubble a moment too late: torn open where the nose was, and its drops fly off. */
const TORN = 'M58,-62A85,85 0 1 0 58,62L34,44L46,22L16,12L30,-8L6,-26L40,-34z';
const burst = stack(
  fill(TORN, '#BFE8FF', { opacity: 0.94 }),
  rod(TORN, '#4FB3F0', 5),
  line('M-64,-28Q-52,-56 -22,-66', '#FFFFFF', 10),
  // It has seen everything, and is content.
  line('M-62,-4q11,-15 22,0M-26,-4q11,-15 22,0', INK, 6),
  cel('M-52,16H-12Q-14,42 -32,42Q-50,42 -52,16z', '#C2416B', { line: 4 }),
  fill(ellipse(-66, 14, 9, 6), '#FF9ECF'),
  [
    [84, -92, 13],
    [48, -112, 9],
    [118, -128, 8],
    [82, 92, 12],
    [46, 112, 8],
    [112, 118, 9],
  ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#8FD6FF', { line: 4 })),
);
const foam = stack(
  [
    [-16, 6, 14],
    [16, 6, 14],
    [0, 14, 14],
    [0, -6, 17],
  ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#FFFFFF', { line: 3.5, ink: '#5FA8D8' })),
);
/** The bubble has a face, and it has seen the cactus. */
const frightened = stack(
  fill(ellipse(0, 0, 34), '#8FDCFF', { opacity: 0.85 }),
  line(ellipse(0, 0, 34), INK, 6),
  line(ellipse(0, 0, 33), '#FFFFFF', 2.5),
  line('M-24,-8q3,-13 14,-17', '#FFFFFF', 5),
  line('M-20,16q8,11 20,11', '#FF86C4', 4),
  [-4, 15].map((x) => stack(cel(ellipse(x, -5, 8), '#FFFFFF', { line: 2.5 }), fill(ellipse(x + 3, -7, 3.5), INK))),
  cel(ellipse(7, 13, 5), '#C2416B', { line: 2.5 }),
);
/** The notice on the wall: what a thorn does to a bubble. */
const notice = stack(
  cel(roundRect(-74, -96, 148, 192, 8), '#FFFFFF', { line: 5 }),
  at(prop('cactus', 70), -32, -36),
  cel(ellipse(34, -36, 24), '#8FDCFF', { line: 4 }),
  line('M22,-44q4,-8 12,-8', '#FFFFFF', 4),
  line('M0,4V22M-9,14L0,24L9,14', INK, 5),
  at(words('啵！', 44, { colour: '#E8455E' }), 0, 60),
);

/** The youngest of all who take part. */
const entry = stack(
  cel(roundRect(-80, -52, 160, 104, 8), '#FFF6E3', { line: 5 }),
  at(frightened, -42, 0, { scale: 0.78 }),
  at(words('泡泡', 28), 34, -16),
  at(words('3分钟', 24, { colour: '#E8455E' }), 34, 20),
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
    at(entry, -296, -144, { turn: -4, scale: 0.8 }),
    at(notice, 300, -204, { turn: 4, scale: 0.92 }),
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
  rose: pot(prop('cactus', 72, { y: -26 }), prop('rosette', 36, { y: -62 })),
  bubble: frightened,
  door: stack(
    cel(roundRect(-62, -240, 124, 240, 8), '#7C9BD0'),
    fill(roundRect(-44, -222, 88, 222, 4), '#FFF3C0'),
    at(words('评委', 24), 0, -204),
  ),
  guo: live('chengGuo', { mood: 'shock', look: 1, pose: 'hold' }),
  jury: live('doctor', { mood: 'calm', look: -1, pose: 'hold' }),
  yard: scene(place('schoolYard', { size: 'full', things: 'none' }), put(bunting(900), 500, 500)),
  podium,
  volcano: prop('volcano', 100),
  robot: prop('robot', 116),
  second: guest('大壮', {
    age: 'child',
    sex: 'f',
    hair: 'twin',
    outfit: 'school',
    mood: 'doubt',
    look: 1,
    pose: 'crossed',
  }),
  judge: live('doctor', { mood: 'shock', look: -1 }),
  proud: live('chengGuo', {
    mood: 'talk',
    look: 1,
    armsDo: [undefined, { to: [90, 120] }],
    holds: [undefined, at(ring, 0, 0, { turn: 40 })],
  }),
  burst,
  foam,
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
