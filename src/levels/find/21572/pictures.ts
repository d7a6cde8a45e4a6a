/** A bathtub under full sail on a Saturday night. */
import {
  at,
  bust,
  C,
  calendar,
  cel,
  ellipse,
  fill,
  guest,
  line,
  note,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  scene,
  stack,
  window,
  words,
} from '../../../../kit/index.ts';

/** A tub that has been promoted: planks of cardboard, portholes of jar lids. */
const hull = stack(
  cel('M-380,-110H380Q370,60 290,130H-290Q-370,60 -380,-110z', '#D9A066', {
    inside: stack(
      line('M-400,-50H400M-400,10H400M-400,70H400', '#A8703C', 6),
      [-330, 330].map((x) => stack(fill(ellipse(x, -20, 26), '#7CC7E8'), line(ellipse(x, -20, 26), '#FFE08A', 8))),
    ),
  }),
  cel(roundRect(-400, -132, 800, 40, 20), '#FFFFFF', { shade: '#D9D3EC' }),
  at(words('海霸王', 44, { colour: '#FFF6E3' }), 0, 92),
);
const sail = stack(
  cel(roundRect(-9, -240, 18, 520, 6), '#B5713F'),
  cel('M10,-220Q190,-180 200,-20Q120,-50 10,-20z', '#FF9AB5', {
    inside: line('M10,-170Q110,-160 190,-90M10,-110Q100,-110 196,-50', '#FFFFFF', 13),
  }),
  cel('M-10,-220Q-170,-180 -190,-20Q-110,-50 -10,-20z', '#FF9AB5', {
    inside: line('M-10,-170Q-100,-160 -176,-90M-10,-110Q-90,-110 -186,-50', '#FFFFFF', 13),
  }),
  prop('pirate-flag', 70, { y: -262 }),
);
const sea = cel('M-370,-40q46,-30 92,0t92,0t92,0t92,0t92,0t92,0t92,0t94,0V180H-370z', '#7CCBEA', {
  inside: line('M-300,30h70M-120,60h80M60,26h70M220,62h70', '#FFFFFF', 7),
});
const rocks = stack(
  cel('M-58,34Q-60,-10 -24,-12Q0,-50 28,-14Q62,-10 58,34z', '#9AA6B8'),
  prop('sparkles', 40, { x: 26, y: -30 }),
);
const pomelo = stack(
  cel('M0,-54Q50,-40 50,10Q46,50 0,50Q-46,50 -50,10Q-50,-40 0,-54z', '#D9DE6A'),
  prop('herb', 30, { y: -54, line: 3 }),
);
const biscuits = stack(
  cel('M-40,-40H40L48,50Q0,60 -48,50z', '#E8B85E'),
  prop('cookie', 50, { y: 6 }),
  line('M0,-40V-76', '#3D2436', 6),
);
const boot = cel('M-30,-56H16V2Q58,4 58,42H-30z', C.yellow, {
  inside: fill('M-30,-56H16V-30Q-8,-20 -30,-30z', '#7CCBEA'),
});
const lifeline = stack(
  [0, 1, 2].map((i) => line(ellipse(0, i * -11, 40, 15), '#3D2436', 15)),
  [0, 1, 2].map((i) => line(ellipse(0, i * -11, 40, 15), '#FF9A3D', 8)),
  line('M38,0Q70,20 66,44', '#FF9A3D', 8),
  cel(ellipse(66, 54, 18, 12), '#3D2436'),
);

/** The other end of the lifeline, as the captain holds it. */
const plug = stack(
  line('M0,0Q-10,-120 -84,-150', '#3D2436', 15),
  line('M0,0Q-10,-120 -84,-150', '#FF9A3D', 8),
  cel('M-130,-152H-40L-50,-108H-120z', '#43304A'),
  line(ellipse(-85, -160, 13, 11), '#B9AFC6', 6),
  prop('sweat-droplets', 54, { x: -134, y: -82 }),
);

export default pictures('f21572', {
  plug,
  bg: scene(place('bathroom', { time: 'night', things: 'none' }), put(window({ width: 180, height: 150 }), 250, 170)),
  hull,
  mast: sail,
  water: sea,
  boy: guest('哥哥', {
    age: 'child',
    hair: 'spiky',
    outfit: 'raincoat',
    mood: 'scared',
    pose: 'up',
    wears: ['pirate'],
  }),
  girl: guest('妹妹', {
    age: 'child',
    sex: 'f',
    hair: 'twin',
    outfit: 'raincoat',
    colour: '#FF9AB5',
    mood: 'happy',
    pose: 'salute',
    wears: ['eyepatch'],
  }),
  captain: guest('小黄鸭船长', { animal: 'duck', as: 'captain', mood: 'doubt', pose: 'crossed' }),
  log: note(['第一天 出发', '第一天 又出发', '第一天 吃饭'], { width: 460, height: 520, size: 56, turn: -3 }),
  today: stack(
    cel(roundRect(-190, -230, 380, 460, 18), '#FFFFFF'),
    cel(roundRect(-190, -230, 380, 90, 18), '#4F8FD9'),
    at(words('周六', 76), 0, -60),
    line(ellipse(0, 80, 140, 70), '#E0304A', 11),
    at(words('洗头', 92, { colour: '#E0304A' }), 0, 80),
  ),
  1: stack(
    cel('M-60,20Q-60,-50 0,-50Q60,-50 60,20z', '#4A4358'),
    line('M58,6H108', '#3D2436', 19),
    line('M58,6H108', '#7A4632', 10),
  ),
  2: pomelo,
  3: rocks,
  4: stack(line('M0,-70V-30', '#3D2436', 7), prop('high-heeled-shoe', 84)),
  5: prop('globe-showing-asia-australia', 90),
  6: biscuits,
  7: note(['航海日志'], { width: 130, height: 92, size: 26, turn: 4 }),
  8: calendar('六'),
  9: boot,
  10: lifeline,
  banner: poster(
    '#8FCBE0',
    'plain',
    [sail, 110, 80, { scale: 0.42 }],
    [bust({ animal: 'duck', as: 'captain', mood: 'angry' }, 60), 206, 122, { scale: 0.72 }],
    [hull, 151, 160, { scale: 0.4 }],
  ),
});
