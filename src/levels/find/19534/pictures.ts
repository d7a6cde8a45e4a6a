/** The rabbit comes down with a meter book: a whole year of moonlight, and nobody has ever paid. */
import {
  at,
  C,
  cel,
  cloud,
  creature,
  dyed,
  ellipse,
  fill,
  line,
  note,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  scene,
  silhouette,
  stack,
} from '../../../../kit/index.ts';

const moon = stack(
  fill(ellipse(0, 0, 130), '#FFF2B8', { opacity: 0.2 }),
  cel(ellipse(0, 0, 84), '#FFF2B8', { inside: fill(ellipse(-24, -20, 16) + ellipse(26, 16, 22), '#F0DB92') }),
);
const giftBox = (open: boolean) =>
  stack(
    cel(roundRect(-46, -18, 92, 60, 8), '#D9304A'),
    open
      ? cel('M-50,-20L-40,-60H40L50,-20z', '#B8243C')
      : [
          cel(roundRect(-52, -32, 104, 24, 8), '#E8455E'),
          cel('M0,-34C-34,-64 -44,-34 0,-34C34,-64 44,-34 0,-34z', C.yellow, { line: 4 }),
        ],
  );

/** A washing line over the whole roof, and the mast of something that nobody applied for. */
const poles = stack(
  [112, 806].map((x) => cel(roundRect(x - 8, 150, 16, 330, 4), '#8E7AA8')),
  line('M112,172Q460,216 806,172', '#3D2436', 8),
  line('M112,172Q460,216 806,172', '#D9C9F2', 4),
  cel(roundRect(894, 300, 14, 190, 4), '#8E7AA8'),
);

export default pictures('f19534', {
  bg: scene(
    place('rooftop.flat', { time: 'night', things: 'none', without: ['chair'] }),
    put(moon, 760, 130),
    put(poles, 0, 0),
  ),
  rabbit: creature(
    '玉兔',
    stack(prop('rabbit', 220), at(note(['月光', '电表'], { width: 92, height: 96, turn: -5 }), -70, 50)),
  ),
  xiang: giftBox(false),
  xiangkai: giftBox(true),
  bu: cel('M-70,70C-84,-10 -50,-96 0,-100C50,-96 84,-10 70,70Q40,54 20,70Q0,54 -20,70Q-44,54 -70,70z', '#9B78F0', {
    inside: line('M-30,-70Q-50,0 -46,60M20,-80Q34,0 30,60', '#7A58C8', 6),
  }),
  overcast: stack(
    fill('M-520,-400H520V400H-520z', '#12123E', { opacity: 0.34 }),
    at(cloud('#5A568C'), 330, -280, { scale: 2.8 }),
    at(cloud('#75709F'), 400, -240, { scale: 1.9 }),
  ),
  banner: poster(
    '#3F4A8C',
    'plain',
    [moon, 214, 74, { scale: 0.8 }],
    [prop('rabbit', 132), 104, 112],
    [note(['欠费', '一年'], { width: 90, height: 80, turn: 8 }), 204, 146],
  ),
  1: note(['床前…'], { width: 96, height: 84, turn: -6 }),
  2: prop('ring', 76),
  3: stack(
    fill(ellipse(0, 6, 74, 40), '#BFF2B0', { opacity: 0.45 }),
    dyed(prop('thong-sandal', 60, { x: -24 }), '#9CF08A'),
    dyed(prop('thong-sandal', 60, { x: 26, y: 6 }), '#9CF08A'),
  ),
  4: stack(
    line('M-50,-60V-10M50,-60V-10', '#E8B85E', 10),
    cel('M-30,-44L-66,-20L-54,6L-34,-4V50H34V-4L54,6L66,-20L30,-44Q0,-26 -30,-44z', '#FFFFFF'),
    line('M0,-30V48', '#D9D3EC', 4),
  ),
  5: stack(line('M0,-110V-16', '#F2B8C6', 5), prop('key', 62)),
  6: stack(
    cel('M-72,-92H72V74Q36,62 0,74Q-36,62 -72,74z', '#EDE6FF'),
    fill(ellipse(0, -6, 60), '#FFF2B8', { opacity: 0.9 }),
    at(silhouette(prop('rabbit-face', 74), '#5A4A7E'), 8, -8),
    prop('gloves', 56, { x: -44, y: 50 }),
  ),
  7: stack(
    line('M-40,20L-48,70M40,20L48,70', '#3D2436', 14),
    line('M-40,20L-48,70M40,20L48,70', '#C98A4E', 6),
    cel(roundRect(-62, 8, 124, 18, 7), '#E0AA6C'),
    prop('moon-cake', 62, { y: -20 }),
  ),
  8: prop('telescope', 130),
  9: stack(
    line('M-70,50L30,-10M-40,-10L50,56M-70,50H60', '#3D2436', 15),
    line('M-70,50L30,-10M-40,-10L50,56M-70,50H60', '#C98A4E', 7),
    cel('M-80,-64L-56,-72L-10,14H70V34H-20z', '#4FCBC0', {
      inside: line('M-70,-40L-40,-52M-50,-8L-22,-20', '#FFFFFF', 8),
    }),
  ),
  10: stack(line('M0,-90V-34', '#3D2436', 5), dyed(prop('red-paper-lantern', 92), '#C9B9D9')),
  11: stack(
    cel(roundRect(-62, -34, 124, 74, 6), '#E0AA6C', {
      inside: line('M-62,-12H62M-62,12H62M-30,-34V40M0,-34V40M30,-34V40', '#8A5A3C', 4),
    }),
    cel(ellipse(-30, -12, 13), C.red, { line: 4 }),
    cel(ellipse(0, 12, 13), '#3F4A7D', { line: 4 }),
    cel(ellipse(30, -12, 13), C.red, { line: 4 }),
  ),
  12: stack(
    fill(ellipse(0, 0, 66), '#FFF2B8', { opacity: 0.35 }),
    cel(ellipse(0, 0, 48), '#D9E4F0'),
    cel(ellipse(0, 0, 12), '#5A4A6E'),
    line('M-30,-16Q-22,-32 -6,-36', '#FFFFFF', 7),
  ),
});
