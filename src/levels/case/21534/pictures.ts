/** A bathtub that never sees water: she reads in it. */
import {
  at,
  C,
  cel,
  clock,
  cushion,
  ellipse,
  fill,
  groundShadow,
  LOOKS,
  line,
  live,
  note,
  onFeet,
  ownScene,
  type PersonOptions,
  person,
  phone,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  rug,
  scene,
  shelf,
  slipper,
  stack,
  thermos,
  window,
  words,
} from '../../../../kit/index.ts';

const wall = { time: 'evening', view: 'garden' } as const;
const tub = stack(
  at(groundShadow(640, 40), 0, 128),
  cel('M-330,-70H330Q322,70 250,112H-250Q-322,70 -330,-70z', '#FFFFFF', { shade: '#D9D3EC' }),
  cel(roundRect(-350, -92, 700, 36, 18), '#FFFFFF', { shade: '#D9D3EC' }),
  [-220, 220].map((x) => cel(ellipse(x, 122, 22, 16), C.yellow)),
);
const room = () =>
  scene(
    place('bathroom', { ...wall, things: 'none' }),
    put(window({ width: 220, height: 190 }), 300, 190),
    put(shelf([onFeet(prop('books', 70)), onFeet(prop('potted-plant', 70)), onFeet(prop('books', 70))]), 760, 250),
    put(rug({ width: 700, height: 100, colour: '#FFB9CC' }), 500, 720),
  );
const reader: PersonOptions = { pose: 'hug', hugs: prop('mobile-phone', 84) };
const patient = person({ ...LOOKS.zhongLi, mood: 'happy', pose: 'wave', shadow: false });
const bearer = (name: 'duanAn' | 'doctor', look: number) =>
  person({ ...LOOKS[name], mood: 'scared', pose: 'give', look });
const list = note(['许可 37分', '许可 42分', '许可 51分', '妈妈 8秒'], { width: 150, height: 170, turn: 3 });
const web = line(
  'M-34,-30L34,30M34,-30L-34,30M0,-40V40M-44,0H44M-20,-18Q0,-10 20,-18Q12,0 20,18Q0,10 -20,18Q-12,0 -20,-18',
  '#FFFFFF',
  3.5,
);
const spring = stack(
  line('M0,74V10Q0,-34 -40,-34Q-76,-34 -76,6', '#3D2436', 30),
  line('M0,74V10Q0,-34 -40,-34Q-76,-34 -76,6', '#C9D3E2', 20),
  at(web, -38, 16),
  prop('spider', 30, { x: -38, y: 20, line: 3 }),
);
const beat = stack(
  cel(roundRect(-90, -56, 180, 112, 12), '#43365C', { inside: fill(roundRect(-78, -44, 156, 88, 6), '#17324A') }),
  line('M-74,10h22l10,-34l16,60l14,-44l10,18h12l12,-46l18,68l8,-22h18', '#6BF08C', 6),
);

export default pictures('f21534', {
  bg1: room(),
  bg2: scene(place('livingRoom.hall', { ...wall, without: ['mirror'] })),
  bg3: ownScene(
    fill('M0,0H1000V780H0z', '#EDB67C'),
    line('M0,180H1000M0,420H1000M0,640H1000', '#D2955A', 6),
    put(
      cel(roundRect(-330, -210, 660, 420, 30), '#FFF6E3', {
        inside: line(roundRect(-300, -180, 600, 360, 20), '#E8C48A', 5, { dash: '16 10' }),
      }),
      500,
      380,
      { turn: -2 },
    ),
    put(prop('bubble-tea', 130), 170, 170),
  ),
  bg4: room(),
  hall: scene(place('livingRoom.hall', { ...wall, open: ['door'], things: 'furniture' })),
  carried: scene(
    place('street', { time: 'evening', things: 'none' }),
    put(patient, 500, 700),
    put(bearer('duanAn', 1), 190, 730, { scale: 0.96 }),
    put(bearer('doctor', -1), 810, 730, { scale: 0.96 }),
    put(tub, 500, 560, { scale: 0.74 }),
  ),
  screen: ownScene(
    fill('M0,0H1000V780H0z', '#FFCB3D'),
    fill(ellipse(500, 390, 430, 330), '#FFE28A'),
    put(phone([], { height: 640 }), 500, 400, { turn: -5 }),
    put(
      cel(
        'M-180,-62H180Q200,-62 200,-40V40Q200,62 180,62H-120L-168,104L-160,62H-180Q-200,62 -200,40V-40Q-200,-62 -180,-62z',
        '#A8E58A',
      ),
      500,
      330,
      { turn: -5 },
    ),
    put(words('在家吗', 96), 500, 336, { turn: -5 }),
    put(prop('high-voltage', 130), 200, 230, { turn: -14 }),
    put(prop('high-voltage', 130), 800, 260, { turn: 14 }),
  ),
  door: scene(place('livingRoom.hall', { ...wall, open: ['door'], things: 'furniture' })),
  tub,
  zhongLi: live('zhongLi', { ...reader, mood: 'happy', face: { eyes: 'spiral', mouth: 'grin' } }),
  dizzy: live('zhongLi', { ...reader, mood: 'love' }),
  woken: live('zhongLi', { mood: 'shy', pose: 'cheeks', look: 1 }),
  duanAn: live('duanAn', { mood: 'doubt', pose: 'think', look: 1 }),
  mei: live('doctor', { mood: 'calm', pose: 'give', look: 1 }),
  xuKe: live('xuKe', { mood: 'smug', pose: 'phone' }),
  rider: live('rider', { mood: 'shy', pose: 'hold', holds: [undefined, prop('bubble-tea', 70)], look: -1 }),
  1: cushion(120, C.pink, 12),
  2: prop('open-book', 96, { turn: 180 }),
  3: stack(prop('bubble-tea', 86, { x: -30, flip: true }), prop('bubble-tea', 86, { x: 34, y: 6, flip: true })),
  4: spring,
  6: list,
  7: stack(thermos(), at(words('妈', 30, { colour: '#FFFFFF' }), 0, 14)),
  8: stack(at(slipper(84, C.yellow), -20, -12), at(slipper(84, C.yellow), 24, 14)),
  13: stack(prop('mobile-phone', 190, { turn: -12 }), prop('fire', 70, { x: 70, y: -76 })),
  14: stack(
    cel(roundRect(-34, -30, 68, 130, 30), C.teal),
    cel(ellipse(0, -50, 54, 44), '#D9DEEC', { inside: line('M-40,-50H40M-34,-66H34M-34,-34H34', '#8A7A9C', 5) }),
  ),
  15: stack(
    cel('M-60,8C-70,-30 -30,-54 0,-44C30,-60 70,-30 60,6C70,40 30,54 0,46C-30,58 -66,42 -60,8z', '#FF9AB5'),
    [-20, 20].map((x) => [fill(ellipse(x, -4, 12, 14), '#FFFFFF'), fill(ellipse(x + 3, -2, 6), '#3D2436')]),
  ),
  18: beat,
  19: clock({ size: 130, hour: 18.03, colour: C.red }),
  20: note(['我在家', '你在哪', '哦'], { width: 150, height: 140, turn: 5 }),
  banner: poster(
    '#8FD3C8',
    'dots',
    [person({ ...LOOKS.zhongLi, ...reader, mood: 'love', shadow: false }), 151, 330, { scale: 0.84 }],
    [tub, 151, 160, { scale: 0.42 }],
  ),
});
