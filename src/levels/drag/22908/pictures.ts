/** Monday morning in an old house around a yard: one bun below, the universe on top. */
import {
  at,
  buns,
  bust,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  gradient,
  LOOKS,
  line,
  live,
  note,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  plaque,
  prop,
  rod,
  roundRect,
  shopHouse,
  small,
  specks,
  stack,
  stall,
  steamers,
} from '../../../../kit/index.ts';
import doors, { doorAt, ROUTE } from './doors.ts';

/** Somebody at the parapet who lifts what they have heard; `width` is how large it has become. */
const tells = (who: keyof typeof LOOKS, mood: PersonOptions['mood'], thing: Drawing, width: number, high = 64) => {
  const heard = fit(thing, width, high);
  return framed(
    stack(
      at(small(bust({ ...LOOKS[who], mood, armsDo: ['up', 'up'], shadow: false }, 40), 0.48), 0, 71),
      at(heard, 0, -4 - heard.y - heard.height),
    ),
    -63,
    -71,
    126,
    142,
  );
};
const street = stack(
  at(shopHouse({ colour: C.pink }), -230, 0),
  at(shopHouse({ colour: C.teal }), 0, 0),
  at(shopHouse({ colour: C.yellow }), 230, 0),
);

/** Five galleries; the yard is their ground floor. Right and down from the middle of the window. */
const FLOORS = [-210, -70, 70, 210, 350];
const galleries = stack(
  FLOORS.map((y, i) =>
    stack(
      fill(path`M-500,${y - 140}H500V${y}H-500z`, i % 2 ? '#B9AED0' : '#AFA3C8'),
      fill(path`M-500,${y - 44}H500V${y}H-500z`, i % 2 ? '#9E91BC' : '#9588B4'),
    ),
  ),
  // The morning sun reaches the yard, and him.
  fill('M-196,70H196V360H-196z', '#FFE9B4'),
  fill(ellipse(10, 230, 150, 150), '#FFF5D6'),
  fill('M-196,326H196V360H-196z', '#EBC68E'),
);
/** Who opens stands in the light of the flat. */
const rooms = doors.flatMap((floor, i) =>
  floor.map((x) => cel(roundRect(x - 46, 350 - i * 140 - 130, 92, 140, 4), '#FFE9A8', { line: 4 })),
);
/** Tins on a string: who hears it from whom. The first one hangs in the steamer. */
const TIN = 62;
const mouth = (room: number, side: number) => {
  const [x, y] = doorAt(room);
  return [x + side * TIN, 350 - y - 84] as const;
};
/** At which side of its door each string begins and ends. */
const SIDES = [
  [-1, -1],
  [-1, -1],
  [1, -1],
  [1, -1],
  [-1, -1],
  [1, 1],
  [1, 1],
  [-1, 1],
  [-1, 1],
  [-1, -1],
  [1, -1],
  [1, -1],
  [1, -1],
] as const;
const tin = (x: number, y: number, turn = 0) =>
  at(stack(cel(roundRect(-13, -15, 26, 30, 4), '#E4EBF5', { line: 4 }), line('M-13,-4H13', C.blue, 6)), x, y, { turn });
const strings = stack(
  rod(path`M${mouth(101, 1)[0]},${mouth(101, 1)[1]}Q-196,306 -176,312`, '#FF5A6E', 9, { line: 3.5 }),
  tin(...mouth(101, 1)),
  SIDES.map(([from, to], i) => {
    const [[x, y], [toX, toY]] = [mouth(ROUTE[i] ?? 0, from), mouth(ROUTE[i + 1] ?? 0, to)];
    const way = path`M${x},${y}Q${(x + toX) / 2 + (x === toX ? from * 14 : 0)},${(y + toY) / 2 + (y === toY ? 22 : 0)} ${toX},${toY}`;
    return stack(rod(way, '#FF5A6E', 9, { line: 3.5 }), tin(x, y), tin(toX, toY));
  }),
);
const parapets = stack(
  FLOORS.slice(0, 3).map((y) => cel(roundRect(-520, y - 12, 1040, 16, 3), '#7E6FA6', { line: 4 })),
  cel(roundRect(-520, 198, 424, 16, 3), '#7E6FA6', { line: 4 }),
  cel(roundRect(196, 198, 324, 16, 3), '#7E6FA6', { line: 4 }),
  strings,
  [-520, 200].map((x) => cel(roundRect(x, 330, 320, 40, 8), '#6FAE5C')),
  // Where the news does not arrive as it was sent: somebody hears badly, and a cat is at the string.
  at(stack(line('M0,-34V-18', '#3D2436', 4), plaque('大声点', 20, { colour: '#FFF6E3' })), 168, 168),
  prop('ear', 34, { x: 168, y: 134 }),
  line('M338,-96l-14,-8M340,-84l-16,2M344,-106l10,-10', '#FFFFFF', 4),
  prop('cat', 58, { x: 343, y: -92, flip: true }),
);

const bun = buns(1, 150);
/** The bite shows how little was in it. */
const bitten = stack(
  bun,
  cel(ellipse(bun.x + bun.width * 0.44, bun.y + bun.height * 0.3, 34, 24), '#F3DDBB', {
    inside: fill(ellipse(bun.x + bun.width * 0.44, bun.y + bun.height * 0.36, 18, 11), '#A8563C'),
  }),
);

/** What is left of the news when a cat has had the string. */
const half = stack(
  cel('M8,-58Q-58,-54 -60,-8Q-58,0 -48,0H8z', '#FFFDF4', {
    line: 5,
    inside: line('M-30,-44Q-16,-34 -4,-54', '#D9CDB8', 4),
  }),
  cel('M8,-58Q26,-50 26,-28Q26,-4 8,0Q-6,-6 -6,-28Q-6,-50 8,-58z', '#F3DDBB', {
    line: 5,
    inside: fill(ellipse(10, -28, 10, 17), '#A8563C'),
  }),
);

/** What the house has made of one bun, from the bottom up. */
const RUMOUR = [
  ['globe-showing-asia-australia', -14, -474, 240],
  ['full-moon', 16, -302, 156],
  ['convenience-store', 0, -174, 124],
] as const;
/** It shines to all sides but the one that it stands on. */
const sun = stack(
  [-200, -165, -130, -90, -50, -15, 20].map((turn) =>
    at(cel('M128,-26L196,0L128,26z', '#F9A825', { line: 5 }), 0, 0, { turn }),
  ),
  cel(ellipse(0, 0, 112), '#FFC928', { inside: fill(ellipse(-44, -50, 26, 16), '#FFF0A0') }),
);
/** All fourteen who have told it, each at their parapet: nine to the left, five to the right. */
const GOSSIPS = [
  ['rider', 'laugh', 176, 560],
  ['yanLi', 'smug', 290, 560],
  ['xuKe', 'shock', 404, 560],
  ['grandma', 'love', 176, 690],
  ['grandpa', 'happy', 290, 690],
  ['chengGuo', 'laugh', 404, 690],
  ['teacher', 'shy', 176, 820],
  ['doctor', 'doubt', 290, 820],
  ['jiaHao', 'talk', 404, 820],
  ['thief', 'smug', 846, 560],
  ['heManyi', 'doubt', 846, 690],
  ['boss', 'shock', 846, 820],
  ['zhongLi', 'wink', 846, 950],
  ['duanAn', 'talk', 846, 1080],
] as const;
const house = stack(
  cel('M-20,420H466V1160H-20zM792,420H1020V1160H792z', '#6A4A86', { line: 5 }),
  GOSSIPS.map(([who, mood, x, y], i) => [
    fill(roundRect(x - 50, y - 122, 100, 122, 6), '#FFD98A'),
    at(
      bust(
        {
          ...LOOKS[who],
          mood,
          look: x < 640 ? 1 : -1,
          armsDo: i % 3 ? [undefined, 'up'] : ['up', 'up'],
          shadow: false,
        },
        40,
      ),
      x,
      y + 6,
      { scale: 0.5 },
    ),
  ]),
  [560, 690, 820].map((y) => cel(roundRect(-30, y - 6, 504, 18, 3), '#C9714F', { line: 4 })),
  [560, 690, 820, 950, 1080].map((y) => cel(roundRect(784, y - 6, 240, 18, 3), '#C9714F', { line: 4 })),
);
const universe = ownScreen(
  gradient(['#2A2058', '#5A3A8C', '#F2A07A']),
  specks(70, 1000, 900, { colour: '#FFF6D0' }),
  [0, 1, 2, 3, 4, 5].map((i) => [
    cel(roundRect(i * 180 - 40, 1010 - ((i * 53) % 90), 186, 300, 4), '#4A3470', { line: 5 }),
    cel(roundRect(i * 180 + 20, 1050 - ((i * 53) % 90), 46, 50, 4), '#FFD98A', { line: 4 }),
  ]),
  house,
  cel('M0,1160H1000V1750H0z', '#C9A27A', { inside: line('M0,1210H1000M0,1280H1000', '#A9825C', 6) }),
);

export default pictures('f22908', {
  wall: stack(galleries, rooms),
  parapets,
  /** Who owns the house hears it first. */
  hears: at(bust({ ...LOOKS.landlady, mood: 'talk', look: -1, armsDo: ['up', 'hips'], shadow: false }, 60), 0, 0, {
    scale: 0.5,
  }),
  // In the shade, and shut: one looks at the string.
  nobody: stack(
    cel(roundRect(-45, -122, 90, 122, 5), '#8D7EB2', {
      line: 4,
      inside: line(roundRect(-31, -44, 62, 34, 4), '#7A6BA0', 4),
    }),
    cel(ellipse(30, -54, 5), '#D8C48A', { line: 3 }),
  ),
  ...Object.fromEntries(ROUTE.map((room, i) => [`clue${i + 1}`, plaque(String(room), 20, { colour: C.yellow })])),
  nuo: live('chengNuo', {
    mood: 'happy',
    armsDo: [undefined, { to: [104, 214] }],
    holds: [undefined, at(bun, 4, (16 - bun.y - bun.height) * 1.05, { scale: 1.2 })],
  }),
  caught: live('chengNuo', {
    mood: 'shock',
    look: -1,
    pose: 'squat',
    armsDo: ['up', 'up'],
  }),
  rumour: stack(
    at(sun, 0, -698),
    RUMOUR.map(([name, x, y, size]) => prop(name, size, { x, y })),
    at(bitten, 0, -bun.y - bun.height),
  ),
  // The steamer's lid: he holds it by the brim, and everything stands on it.
  lid: stack(
    cel('M-126,-256Q-70,-322 0,-322Q70,-322 126,-256Q0,-312 -126,-256z', '#E0B36A', { line: 5 }),
    line('M-84,-288Q0,-330 84,-288', '#B5843F', 4),
  ),
  dog: prop('dog', 96),
  steamer: steamers({ width: 96, count: 1 }),
  landlady: live('landlady', {
    mood: 'smug',
    look: 1,
    shows: note(['房租', '八百整'], { width: 190, height: 150 }),
  }),
  universe,
  1: tells('rider', 'happy', buns(1, 40), 44, 40),
  2: tells('yanLi', 'smug', buns(2, 40), 62, 50),
  3: tells('xuKe', 'angry', steamers({ count: 1 }), 66, 50),
  4: tells('grandma', 'happy', steamers({ count: 5 }), 70, 64),
  5: tells('grandpa', 'shock', prop('sauropod', 100), 92),
  6: tells('chengGuo', 'laugh', stall(), 90),
  7: tells('teacher', 'shy', prop('convenience-store', 100), 96),
  8: tells('doctor', 'calm', half, 54, 44),
  9: tells('jiaHao', 'smug', street, 110),
  10: tells('thief', 'shy', prop('cityscape', 100), 110),
  11: tells('heManyi', 'doubt', prop('full-moon', 100), 110),
  12: tells('boss', 'shock', prop('globe-showing-asia-australia', 100), 110),
  13: tells('zhongLi', 'wink', prop('sun', 100), 116),
  14: tells('duanAn', 'shock', prop('milky-way', 100), 120),
  banner: card.plain(
    card.ground('rays', '#F2A65A'),
    [tells('boss', 'shock', prop('globe-showing-asia-australia', 100), 110, 88), 228, 108, { scale: 1.7 }],
    [tells('rider', 'happy', buns(1, 40), 50, 40), 52, 140, { scale: 0.86 }],
    [tells('grandma', 'happy', steamers({ count: 5 }), 70, 76), 124, 122, { scale: 1.1 }],
  ),
});
