/** The bucket is full and the hook is dry: every fish on this bank has been through a till. */
import {
  at,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  guest,
  line,
  live,
  note,
  pictures,
  place,
  poster,
  priceTag,
  prop,
  put,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const FISH = '#8FC4DE';
const body = 'M-58,0C-40,-34 20,-36 48,-6L76,-28Q70,0 76,28L48,6C20,36 -40,34 -58,0z';
const fish = (inside?: Drawing, colour = FISH): Drawing =>
  stack(
    cel(body, colour, inside ? { inside } : {}),
    fill(ellipse(-36, -6, 5), '#3D2436'),
    line('M-22,-18q10,18 0,36', '#5F98B4', 4),
  );
const stool = stack(
  line('M-34,0L-44,56M34,0L44,56', '#3D2436', 15),
  line('M-34,0L-44,56M34,0L44,56', '#4F8FC8', 7),
  cel(roundRect(-52, -14, 104, 24, 8), '#6DB3E8'),
);
export default pictures('f21205', {
  bg: scene(
    place('waterside.bridge', { time: 'dawn', move: { boat: [236, 10] }, without: ['reeds', 'lamp'] }),
    put(stool, 310, 630),
  ),
  grandpa: live('grandpa', { pose: 'sit', mood: 'smug', look: 1, wears: ['moustache', 'hat'] }),
  yugan: stack(
    line('M-140,110L140,-120', '#3D2436', 12),
    line('M-140,110L140,-120', '#E0AA6C', 6),
    line('M140,-120V-50', '#3D2436', 3),
  ),
  monger: guest('卖鱼的', {
    hair: 'crew',
    outfit: 'apron',
    boots: '#3F7F9F',
    mood: 'happy',
    look: -1,
    holds: [at(fish(), 0, 20, { turn: 70 })],
  }),
  caocong: stack(
    cel('M-90,40C-110,0 -80,-40 -50,-30C-40,-70 20,-74 36,-40C74,-54 104,-10 86,40z', '#6DB35A'),
    line('M-40,14l10,-22l8,22M20,22l10,-22l8,22', '#4F8F46', 5),
  ),
  banner: poster(
    '#9ADBE8',
    'plain',
    [line('M0,-60V0', '#3D2436', 4), 80, 40],
    [fish(), 160, 92, { scale: 1.7 }],
    [priceTag('18.8元', { width: 110 }), 92, 146],
  ),
  1: stack(at(fish(), 0, 0, { turn: 70, scale: 1.3 }), at(priceTag('18.8', { width: 100 }), -34, -62)),
  2: stack(
    cel(roundRect(-76, -40, 152, 80, 12), '#FFFFFF'),
    at(fish(), -8, 0, { scale: 0.84 }),
    fill(roundRect(-72, -36, 144, 72, 10), '#D6F3FF', { opacity: 0.45 }),
    line('M-60,-30L-20,30M-30,-34L4,16M30,-30L62,20', '#FFFFFF', 5),
  ),
  3: stack(
    line('M-40,44L26,-48M-26,48L40,-40', '#3D2436', 17),
    line('M-40,44L26,-48M-26,48L40,-40', '#6DB35A', 9),
    line('M-42,46L-26,24M-28,50L-12,28', '#FFFFFF', 9),
    prop('ginger-root', 56, { x: 26, y: 26 }),
  ),
  4: stack(
    fish(fill('M-20,-50H60V50H-20z', '#FFC9BC'), '#8FC4DE'),
    fill(
      [
        [-50, 40],
        [-30, 46],
        [-8, 42],
        [16, 48],
        [38, 42],
        [4, 54],
        [-40, 54],
      ]
        .map(([x = 0, y = 0]) => ellipse(x, y, 8, 5))
        .join(''),
      '#5F98B4',
    ),
  ),
  5: stack(
    cel('M-44,-30H44L34,50H-34z', '#B9C6D9'),
    at(fish(), -14, -44, { turn: 74, scale: 0.6 }),
    at(fish(), 18, -46, { turn: 100, scale: 0.6 }),
    cel('M-44,-30H44L34,50H-34z', '#B9C6D9'),
    cel(ellipse(0, 10, 28), C.red, { line: 4 }),
    at(words('八折', 24, { colour: '#FFFFFF' }), 0, 10),
  ),
  6: stack(prop('open-book', 92), at(note([], { width: 32, height: 76, turn: 8 }), 12, -18)),
  7: stack(
    fish(),
    prop('fluent:ice', 48, { x: -30, y: 26 }),
    prop('fluent:ice', 44, { x: 16, y: 28 }),
    prop('fluent:ice', 40, { x: -4, y: -20 }),
  ),
  8: stack(
    line('M-46,-90V-20M0,-96V-20M46,-90V-20', '#3D2436', 4),
    at(clipTo(fish(), 'M-90,-50h70v100h-70z'), -12, 0),
    clipTo(fish(), 'M-16,-50h34v100h-34z'),
    at(clipTo(fish(), 'M22,-50h80v100h-80z'), 12, 0),
    line('M-30,-30V30M-16,-32V32M18,-30V30M34,-20V20', '#FFB3A8', 6),
  ),
  9: prop('lobster', 104),
  10: stack(
    cel(roundRect(-50, -8, 100, 44, 8), '#5A6A8C'),
    cel(roundRect(-56, -24, 112, 18, 6), '#D9E4F0'),
    cel(roundRect(-30, 4, 60, 24, 4), '#BFF2B0', { line: 3 }),
    at(words('2.3', 20, { colour: '#3D2436' }), 0, 16),
  ),
  11: stack(
    cel('M-30,-10C-44,30 -30,60 0,60C32,60 44,30 30,-10L14,-2L18,-40H4V-4H-8V-40H-20L-16,-2z', '#FFFFFF', {
      inside: fill('M-50,26H50V70H-50z', '#FFD6D6'),
    }),
    at(words('菜场', 22, { colour: '#E0453A' }), 0, 28),
  ),
  12: stack(prop('canned-food', 84), line('M-62,40q16,-10 30,0t32,0t30,0t30,0', '#D6F3FF', 6)),
});
