/** Three doors on the fourth floor at half past eleven; what stands in them tells who has ordered a cake. */
import {
  at,
  bunting,
  bust,
  cel,
  type Drawing,
  ellipse,
  fill,
  flatDoor,
  guest,
  LOOKS,
  line,
  live,
  note,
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

const hall = (door: Drawing, accent: string) =>
  scene(place('stairs.landing', { time: 'night', count: 1, things: 'none', accent }), put(door, 480, 570));
const cake = prop('birthday-cake', 84);
const candles = stack(
  [-80, -48, -16, 16, 48, 80].map((x, i) => prop('candle', 56 + (i % 3) * 10, { x, y: (i % 2) * 14 })),
);
const chairs = stack([-104, -52, 0, 52, 104].map((x) => prop('chair', 74, { x })));
const garland = stack(
  bunting(440, 36),
  [...'乐快日生'].map((sign, i) => at(words(sign, 34, { colour: '#FFF6E3' }), -96 + i * 64, 40, { turn: 180 })),
);

export default pictures('f21465', {
  bgscene0: hall(flatDoor({ width: 470, height: 500, colour: '#3F7F9F', leaf: 'open', inside: '#FFE3A8' }), '#8FBFA0'),
  bgscene1: hall(flatDoor({ width: 470, height: 500, colour: '#B5563F', leaf: 'open', inside: '#2B2357' }), '#7A8FC0'),
  bgscene2: hall(flatDoor({ width: 470, height: 500, colour: '#5F8F5A', leaf: 'open', inside: '#C9B27C' }), '#B59A78'),
  bgscene3: hall(flatDoor({ width: 470, height: 500, colour: '#5F8F5A', leaf: 'open', inside: '#C9B27C' }), '#B59A78'),
  bgparty: scene(place('livingRoom', { time: 'dark', things: 'none' }), put(chairs, 500, 560), put(garland, 500, 120)),
  rider: live('rider', { mood: 'doubt', look: -1, holds: [cake] }),
  afraid: live('rider', { mood: 'scared', pose: 'hug', look: -1, hugs: prop('birthday-cake', 96) }),
  puzzled: live('rider', { mood: 'shock', pose: 'cheeks', look: -1 }),
  host: live('rider', { mood: 'shock', look: -1, holds: [cake] }),
  lady: guest('孙姐', { sex: 'f', hair: 'bun', outfit: 'apron', mood: 'smug', pose: 'bar', look: 1 }),
  uncle: guest('孟伯', { sex: 'm', age: 'old', outfit: 'vest', mood: 'angry', pose: 'hips', look: 1 }),
  ghost: live('ghost', { mood: 'happy', look: 1 }),
  cream: stack(fill(ellipse(0, 0, 15, 10), '#FFFFFF'), fill(ellipse(12, -6, 8, 6), '#FFE3EC')),
  stand: stack(
    prop('closed-umbrella', 130, { x: -16 }),
    prop('fork-and-knife', 76, { x: 22, y: -20 }),
    prop('bucket', 96, { y: 50 }),
  ),
  hidden: stack(prop('birthday-cake', 70, { y: -38 }), cel(roundRect(-66, -4, 132, 40, 6), '#A9673F')),
  chairs,
  garland,
  candles,
  quiet: note(['请', '小声'], { width: 76, height: 92, turn: -5 }),
  clock: prop('three-oclock', 92),
  papers: stack(
    prop('newspaper', 96, { y: 30 }),
    prop('newspaper', 96, { y: 0, turn: 6 }),
    prop('newspaper', 96, { y: -30, turn: -4 }),
  ),
  girl: photo(at(bust(LOOKS.ghost), 0, 0, { scale: 0.3 })),
  key: stack(prop('old-key', 70)),
  eye: stack(cel(ellipse(0, 0, 20), '#F6C945'), line('M-24,-14L24,14M-24,14L24,-14', '#FFF6E3', 12)),
  11: prop('shortcake', 70),
  12: prop('fork-and-knife', 70),
  13: prop('birthday-cake', 70),
  21: at(flatDoor({ leaf: 'ajar', inside: '#2B2357' }), 0, 0, { scale: 0.22 }),
  22: prop('chair', 70),
  23: bunting(90, 20),
  24: prop('candle', 70),
  25: note(['嘘'], { width: 60, height: 60 }),
  31: prop('three-oclock', 70),
  32: prop('newspaper', 70),
  33: prop('framed-picture', 70),
  34: prop('old-key', 66),
  35: prop('eye', 66),
  banner: poster(
    '#6B5AA8',
    'night',
    [
      stack(
        cel(roundRect(-70, -110, 140, 230, 6), '#2B1B33'),
        cel('M-70,-110L10,-96V120H-70z', '#4F7F9E', { inside: cel(ellipse(-12, 14, 8), '#FFD43B') }),
        fill(ellipse(30, -34, 9, 12) + ellipse(56, -34, 9, 12), '#FFFFFF'),
        fill(ellipse(32, -32, 4, 6) + ellipse(58, -32, 4, 6), '#2B1B33'),
      ),
      96,
      104,
    ],
    [prop('birthday-cake', 124), 220, 106],
  ),
});
