/** A ship on the river at ten in the evening; the whole crew once sat in one classroom. */
import {
  at,
  C,
  card,
  cel,
  clothBanner,
  ellipse,
  fill,
  gaze,
  guest,
  LOOKS,
  line,
  live,
  note,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  place,
  prop,
  put,
  rail,
  roundRect,
  scene,
  stack,
  steam,
  thud,
  wig,
  words,
} from '../../../../kit/index.ts';

const CREW: PersonOptions = { as: 'sailor' };
const deck = (...things: ReturnType<typeof put>[]) =>
  scene(place('waterside.sea', { time: 'night', things: 'none' }), put(rail({ width: 1100 }), 500, 560), ...things);
const cabinDoor = stack(
  cel(roundRect(-150, -270, 300, 560, 20), '#8A5A3C', {
    inside: line(roundRect(-120, 60, 240, 200, 12), '#6B4028', 7),
  }),
  cel(ellipse(0, -110, 74), '#D9A34A'),
  cel(ellipse(0, -110, 54), '#2B3A7E', { inside: line('M-30,-100l40,-50', '#FFFFFF', 7) }),
  cel(ellipse(112, 30, 15), C.yellow),
);
const wall = ownScene(
  fill('M0,0H1000V780H0z', '#D9A874'),
  line('M0,420H1000M0,470H1000', '#B5814E', 8),
  fill('M0,690H1000V780H0z', '#8A4F32'),
  [120, 880].map((x) => [
    put(cel(ellipse(0, 0, 44, 52), '#FFE9A0'), x, 240),
    put(cel(roundRect(-34, 46, 68, 16, 6), '#D9A34A'), x, 240),
  ]),
);
const shower = ownScene(
  fill('M0,0H1000V780H0z', '#A8DDE8'),
  line([0, 1, 2, 3, 4, 5, 6].map((i) => path`M0,${i * 120 + 60}H1000M${i * 160 + 40},0V780`).join(''), '#8CC8D6', 4),
  put(
    person({
      ...LOOKS.teacher,
      outfit: 'bathrobe',
      wears: [['towel', '#FFB9CC'], 'glasses'],
      mood: 'scared',
      pose: 'cheeks',
    }),
    430,
    760,
    { scale: 1.1 },
  ),
  put(steam(), 700, 300),
  put(
    cel('M700,-20H1020V800H700Q740,600 710,400Q680,200 700,-20z', '#FF9AB5', {
      inside: line('M780,0Q760,400 790,780M880,0Q860,400 890,780', '#E0709A', 9),
    }),
    0,
    0,
  ),
);
const medal = note(['六十一', '签字：宋'], { width: 380, height: 420, ink: '#C23A3A', size: 92, turn: -4 });
const cup = stack(prop('teacup-without-handle', 84), line('M-24,-14L-6,4L-16,18M14,-16L4,6L22,20', '#E0A050', 5));

export default pictures('f21663', {
  bg1: deck(),
  bg2: deck(put(prop('ring-buoy', 96), 180, 470)),
  bg3: shower,
  bg4: wall,
  bg4b: scene(place('hotelRoom.ship', { time: 'night', things: 'furniture' })),
  bg5: scene(place('hotelRoom.ship', { time: 'night', things: 'furniture' })),
  bg6: wall,
  bg7: ownScene(
    fill('M0,0H1000V780H0z', '#2B2357'),
    fill('M0,0H1000V210H0z', '#8A4F32'),
    line('M0,210H1000', '#3D2436', 12),
    [0, 1, 2, 3, 4, 5, 6, 7].map((i) =>
      put(gaze({ mood: i % 3 ? 'scared' : 'happy' }), 130 + (i % 4) * 245, 360 + Math.floor(i / 4) * 190, {
        scale: 1.5,
      }),
    ),
  ),
  bgchoir: deck(
    put(clothBanner('老师好', { width: 380 }), 500, 240),
    ...[0, 1, 2, 3, 4].map((i) =>
      put(person({ ...CREW, mood: 'laugh', hair: i % 2 ? 'crew' : 'spiky' }), 130 + i * 185, 610, { scale: 0.76 }),
    ),
  ),
  teacher: live('teacher', { mood: 'doubt', pose: 'crossed', look: -1 }),
  boy: guest('船员', { ...CREW, mood: 'shy', pose: 'bow', look: 1 }),
  npc: guest('船员', { ...CREW, mood: 'scared', pose: 'salute' }),
  butler: guest('管家', { as: 'waiter', mood: 'shy', pose: 'hold' }),
  crew: guest('船员', { as: 'captain', mood: 'happy', pose: 'salute' }),
  singer1: guest('船员', { ...CREW, mood: 'laugh', pose: 'up' }),
  singer2: guest('管家', { as: 'waiter', mood: 'laugh', pose: 'cheer' }),
  singer3: guest('厨师', { as: 'cook', mood: 'laugh', pose: 'up' }),
  cabinDoor,
  thud: thud(),
  hello: clothBanner('全班都在', { width: 400 }),
  folded: note([], { width: 62, height: 76, turn: 10 }),
  cardBig: medal,
  17: note(['六一'], { width: 90, height: 100, ink: '#C23A3A' }),
  40: stack(cel(roundRect(-38, -28, 76, 56, 10), '#7CC96A'), at(words('润喉', 25, { colour: '#FFFFFF' }), 0, 0)),
  21: stack(line('M-50,-20Q-20,20 10,-10T60,20', '#E8455E', 13), line('M-44,4Q-10,40 20,10T64,40', '#FFCB3D', 13)),
  20: stack(
    prop('books', 86, { y: -50 }),
    cel('M-74,70Q-90,-20 -50,-40H50Q90,-20 74,70z', '#C9A06A', { inside: line('M-50,-40Q0,-24 50,-40', '#8A6236', 6) }),
    at(words('作业', 40, { colour: '#7A4632' }), 0, 22),
  ),
  18: wig(80, '#43304A'),
  23: stack(prop('glasses', 100, { turn: 10 }), line('M-34,-10L-12,12M-12,-10L-30,10', '#FFFFFF', 4)),
  22: stack(prop('wine-glass', 96)),
  19: stack(
    fill(ellipse(0, 0, 36, 24), '#FFFFFF', { opacity: 0.85 }),
    at(cel(roundRect(-24, -7, 48, 14, 6), '#FFFFFF', { line: 3.5 }), 6, 4, { turn: -24 }),
  ),
  33: prop('sparkles', 84),
  36: stack(at(pillow(150), 0, 24), at(pillow(150), 0, -20)),
  34: cup,
  35: stack([0, 1, 2, 3].map((i) => at(prop('footprints', 52), i * 76 - 114, 0, { turn: 60 }))),
  banner: card.row(
    '#3F5FA8',
    person({ ...CREW, shadow: false, mood: 'shy', pose: 'bow' }),
    person({ ...LOOKS.teacher, shadow: false, mood: 'doubt', pose: 'crossed' }),
    { place: 4, count: 4, y: 350 },
  ),
});
