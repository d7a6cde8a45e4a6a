/** A small station in the mountains after the last train, and somebody large on the platform. */
import {
  at,
  banknote,
  C,
  cel,
  ellipse,
  fill,
  guest,
  line,
  live,
  note,
  ownScene,
  type PersonOptions,
  person,
  photo,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const FUR = '#9A6540';
const mountains = stack(
  fill('M0,0h1000v440H0z', '#3A4796'),
  cel(ellipse(812, 120, 46), '#FFF0B8', { line: 3 }),
  fill([ellipse(120, 90, 3), ellipse(330, 60, 4), ellipse(520, 130, 3), ellipse(660, 70, 3)].join(''), '#FFFFFF'),
  cel('M-20,450V250Q90,120 210,240Q300,90 430,250Q560,140 660,270Q800,150 1020,290V450z', '#4C5FA8', { line: 3.5 }),
  cel('M-20,450V340Q150,260 330,340Q560,250 760,350Q900,290 1020,340V450z', '#3F7A78', { line: 3.5 }),
);
const platform = (...things: ReturnType<typeof put>[]) =>
  scene(
    place('station.platform', {
      time: 'night',
      things: 'furniture',
      without: ['train', 'machine', 'bench'],
      signs: ['打盹站'],
    }),
    put(mountains, 0, 0, { behind: 'roof' }),
    ...things,
  );
const suit: PersonOptions = { inside: 'bear', back: true, hairColour: FUR };
const sleeper: PersonOptions = { animal: 'bear', outfit: 'onesie', colour: FUR, legs: FUR, mood: 'sleep' };
const tuft = (x: number, y: number) => at(line('M-16,0q6,-16 10,-2q6,-18 10,0q6,-14 10,2', '#7A4C2E', 5), x, y);
const paw = stack(
  cel(ellipse(0, 10, 25, 21), '#6B5A8C', { line: 3 }),
  [-24, -8, 9, 25].map((x, i) => cel(ellipse(x, i % 3 ? -22 : -12, 8, 9), '#6B5A8C', { line: 3 })),
  line('M-9,-2h18M-10,8h20M-9,18h18', '#CFC4EE', 4),
);
const envelope = stack(
  cel(roundRect(-52, -32, 104, 66, 6), '#FFF1C9'),
  line('M-50,-28L0,8L50,-28', '#C9974A', 5),
  at(words('加班费', 22, { colour: '#C23A3A' }), 0, 20),
);
const family = photo(stack(at(prop('girl', 40, { line: 3 }), 22, 4), at(prop('bear', 48, { line: 3 }), -18, 2)));
const candles = stack(
  [-42, -30, -18, -6, 6, 18, 30, 42].map((x, i) => [
    cel(roundRect(x - 4, -34, 9, 44, 3), [C.pink, C.yellow, C.blue][i % 3] ?? C.pink, { line: 3 }),
  ]),
  cel(roundRect(-58, -4, 116, 52, 8), '#FFFFFF'),
  at(words('生日蜡烛', 23, { colour: '#E0457B' }), 0, 22),
);
const form = note(['姓名：熊', '爱好：蜜', '签掌印'], { width: 150, height: 130, turn: -4 });
const handcar = stack(
  cel(roundRect(-240, -20, 480, 34, 8), '#B5713F'),
  [-170, 170].map((x) => cel(ellipse(x, 34, 36), '#7E8EC0', { inside: fill(ellipse(x, 34, 13), '#3D2436') })),
  cel('M-26,-20L-10,-110H10L26,-20z', '#5B6FA8'),
  line('M-150,-92L150,-132', '#3D2436', 20),
  line('M-150,-92L150,-132', '#FFCB3D', 11),
);

export default pictures('f21533', {
  bg1: platform(),
  bg2: scene(
    place('station.hall', { time: 'night', signs: ['末班 开走', '头班 没来', '中间 睡觉'] }),
    put(person({ ...suit, pose: 'lie' }), 330, 566, { scale: 0.94 }),
  ),
  bg3: ownScene(
    fill('M0,0H1000V780H0z', FUR),
    fill('M640,0Q540,400 700,780H1000V0z', '#8A5736'),
    Array.from({ length: 46 }, (_, i) => tuft(40 + ((i * 197) % 940), 50 + ((i * 131) % 700))),
    line('M500,-10V790', '#3D2436', 46),
    line('M500,-10V790', '#F2C14E', 30, { dash: '12 9' }),
    line('M500,-10V790', '#3D2436', 5),
    put(cel('M-22,-34H22L34,54Q0,74 -34,54z', '#D9DEEC', { inside: fill(ellipse(0, 30, 11), '#3D2436') }), 500, 150),
  ),
  train: scene(
    place('trainCar.train', { time: 'night', view: 'hills' }),
    put(person({ ...sleeper, pose: 'sit', holds: [undefined, prop('ticket', 60)] }), 470, 660),
    put(person({ age: 'old', sex: 'f', outfit: 'granny', pose: 'sit', mood: 'happy', look: 1 }), 220, 660, {
      scale: 0.9,
    }),
    put(person({ outfit: 'suit', pose: 'sit', mood: 'sleep', hair: 'receding' }), 750, 660, { scale: 0.9 }),
  ),
  zoo: scene(
    place('zoo', { time: 'day', signs: ['懒得吼', '在填表', '在想事'] }),
    put(person({ animal: 'bear', outfit: 'onesie', colour: FUR, legs: FUR, mood: 'doubt', pose: 'hold' }), 500, 720),
    put(form, 500, 560),
    put(prop('pencil', 70, { turn: 30 }), 610, 560),
  ),
  wallet: ownScene(
    fill('M0,0H1000V780H0z', '#4C5FA8'),
    put(cel(roundRect(-330, -220, 660, 440, 40), '#8A4F32', { inside: line('M0,-220V220', '#5E331E', 10) }), 500, 400),
    put(at(family, 0, 0, { scale: 2.2 }), 340, 400, { turn: -5 }),
    put(at(photo(prop('fluent:child', 60)), 0, 0, { scale: 1.2 }), 600, 330, { turn: 6 }),
    put(at(photo(prop('birthday-cake', 60)), 0, 0, { scale: 1.2 }), 730, 470, { turn: -6 }),
    put(at(banknote('10'), 0, 0), 600, 540, { turn: 8 }),
  ),
  home: platform(put(handcar, 580, 660, { lit: true }), put(prop('balloon', 130), 580, 400, { lit: true })),
  duanAn: live('duanAn', { mood: 'doubt', pose: 'think', look: 1 }),
  master: guest('站长', {
    as: 'conductor',
    hair: 'receding',
    hairColour: 'grey',
    mood: 'shock',
    pose: 'shrug',
    look: -1,
  }),
  bear: guest('倒着的熊', { ...suit, pose: 'lie' }),
  true_end: guest('熊', { inside: 'bear', mood: 'shy', pose: 'wave' }),
  1: stack(
    line('M-84,0H84', '#3D2436', 20),
    line('M-84,0H84', '#F2C14E', 11, { dash: '7 5' }),
    cel(roundRect(62, -10, 34, 20, 6), '#D9DEEC', { line: 3 }),
  ),
  2: stack(at(paw, -46, 12, { turn: 70, scale: 0.8 }), at(paw, 22, -8, { turn: 70, scale: 0.8 })),
  3: prop('ticket', 84, { turn: -14 }),
  4: stack(
    prop('lunch-box', 76, { y: 14 }),
    line('M-16,-34q-8,-10 0,-18t0,-16M14,-34q-8,-10 0,-18t0,-16', '#FFFFFF', 5),
  ),
  11: family,
  12: envelope,
  13: prop('foot', 76),
  21: stack(
    fill(ellipse(0, 0, 92, 78), '#FFE9A0', { opacity: 0.6 }),
    prop('mobile-phone', 110, { turn: -10 }),
    prop('musical-notes', 54, { x: 70, y: -52 }),
  ),
  22: stack(prop('balloon', 170)),
  23: at(candles, 0, 0, { scale: 1.4 }),
  banner: poster(
    '#6F7FC8',
    'floor',
    [at(person({ ...suit, pose: 'lie', shadow: false }), 0, 0), 172, 168, { scale: 0.66 }],
    [prop('magnifying-glass-tilted-left', 104), 80, 74],
    [prop('ticket', 56), 246, 60, { turn: 14 }],
  ),
});
