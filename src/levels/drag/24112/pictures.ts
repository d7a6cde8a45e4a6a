/** The bathroom on the coldest night: seven steps away, and prepared like a pole. */
import {
  at,
  banknote,
  basin,
  C,
  card,
  cel,
  changing,
  ellipse,
  fill,
  glow,
  head,
  INK,
  LOOKS,
  line,
  live,
  mat,
  type PersonOptions,
  path,
  pictures,
  place,
  polygon,
  prop,
  roundRect,
  scene,
  stack,
  steaming,
  thermos,
  tubeLamp,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

const expedition: PersonOptions = {
  outfit: 'winter',
  wears: ['moustache', ['goggles', '#FFCB3D'], ['earmuffs', '#E8455E'], 'backpack'],
};
const sledge = stack(
  cel(roundRect(-30, -34, 124, 16, 6), '#C98A4E'),
  line('M-36,0H96M-20,-18V0M72,-18V0', INK, 12),
  line('M-36,0H96M-20,-18V0M72,-18V0', '#A8673A', 6),
  line('M-30,-24L-70,-30', INK, 4),
  prop('dog', 64, { x: -106, y: -26, line: 3.5 }),
  prop('poodle', 54, { x: -168, y: -22, line: 3.5 }),
  cel(roundRect(4, -74, 56, 40, 6), '#4FB3F0'),
);
const station = stack(
  line('M0,0V-150', INK, 13),
  line('M0,0V-150', '#C9D3E2', 6),
  line('M-44,-150H44', INK, 9),
  [-44, 0, 44].map((x) => cel(ellipse(x, -150, 15, 11), C.red)),
  cel(roundRect(-32, -112, 64, 52, 6), '#FFFFFF'),
  at(words('-5', 30, { colour: '#3D7FE0' }), 0, -86),
  cel(polygon([0, -190], [46, -178], [0, -166]), C.orange),
);
const rubber = (size: number, x = 0, y = 0) =>
  at(
    stack(
      cel('M-34,6C-40,-20 -8,-12 2,-16C26,-26 40,-4 28,14Q0,28 -34,6z', C.yellow),
      cel(ellipse(12, -28, 17), C.yellow),
      cel(ellipse(33, -24, 9, 5.5), C.orange, { line: 3 }),
      fill(ellipse(16, -32, 3, 4), INK),
    ),
    x,
    y,
    { scale: size / 70 },
  );
const ducks = (fleet: boolean) =>
  fleet
    ? stack(
        [
          [-70, 6],
          [0, -18],
          [70, 6],
          [-34, 34],
          [36, 34],
        ].map(([x = 0, y = 0], i) =>
          stack(
            rubber(58, x, y),
            i === 1
              ? cel(polygon([x, y - 60], [x + 36, y - 48], [x, y - 36]), C.red)
              : cel(roundRect(x - 12, y - 32, 22, 10, 4), '#FFFFFF', { line: 2.5 }),
          ),
        ),
      )
    : rubber(72);
const brush = (isPole: boolean) =>
  isPole
    ? stack(
        line('M0,70V-90', INK, 15),
        line('M0,70V-90', '#E8455E', 8),
        cel(roundRect(-9, -106, 18, 40, 7), '#3A3550'),
        line('M-16,52h32', INK, 6),
        line('M-9,-90q-20,20 -2,40', '#FFCB3D', 5),
      )
    : stack(
        line('M0,60V-30', INK, 17),
        line('M0,60V-30', '#E9B878', 9),
        cel(roundRect(-22, -76, 44, 54, 16), '#E9B878', {
          inside: fill(
            Array.from({ length: 9 }, (_, i) => ellipse(-11 + (i % 3) * 11, -64 + Math.floor(i / 3) * 14, 3.4)).join(
              '',
            ),
            '#8A5A3C',
          ),
        }),
      );
const boiler = stack(
  cel(roundRect(-56, -150, 112, 150, 26), '#C9503F', { inside: line('M-58,-110H58M-58,-40H58', '#8A3226', 6) }),
  cel(ellipse(0, -76, 24), '#FFFFFF', { line: 3 }),
  line('M0,-76l10,-12', C.red, 5),
  cel(roundRect(-14, -184, 28, 40, 5), '#8E9BBE'),
  line('M56,-60h36v60', INK, 17),
  line('M56,-60h36v60', '#C9D3E2', 8),
);
const shoes = (boots: boolean) =>
  boots
    ? stack(
        wellingtons(110, '#3F6FA8'),
        [-30, 34].map((x) =>
          cel(ellipse(x, -8, 36, 9), '#E9B878', { line: 3, inside: line(path`M${x - 24},-8h48`, '#A8673A', 3) }),
        ),
      )
    : stack(prop('thong-sandal', 80));

export default pictures('f24112', {
  bg: scene(
    place('bathroom', {
      size: 'full',
      time: 'night',
      weather: 'snowed',
      without: ['curtain', 'mat', 'washingMachine', 'toilet', 'mirror'],
    }),
  ),
  token: banknote('100', { width: 76 }),
  banner: card.plain(
    card.ground('floor', '#4FA3C9'),
    [head({ ...LOOKS.grandpa, ...expedition, mood: 'smug' }), 108, 116, { scale: 0.86 }],
    [rubber(96), 236, 140],
    [prop('snowflake', 44), 240, 40],
    [prop('snowflake', 34), 34, 34],
  ),
  ye: live('grandpa', { ...expedition, pose: 'salute', mood: 'smug' }),
  feet: steaming(basin(124, { water: true })),
  nuo: live('chengNuo', { pose: 'salute', mood: 'cry', look: -1 }),
  ...changing({
    1: [
      stack(
        line('M-56,-70H56', INK, 9),
        cel(roundRect(-40, -70, 80, 126, 5), '#FF9FB2', { inside: line('M-42,34h84', '#FFFFFF', 8) }),
      ),
      stack(
        cel('M-50,-96Q0,-130 50,-96L58,60Q0,96 -58,60z', '#E8455E', {
          inside: line('M-54,-56H54M-56,-16H56M-58,24H58', '#B8303F', 6),
        }),
        cel(ellipse(0, -74, 28, 20), '#FFE9D0'),
        line('M0,-52V70', C.yellow, 5),
      ),
    ],
    2: [shoes(false), shoes(true)],
    3: [mat('', '#5FC9B8'), sledge],
    4: [prop('thermometer', 90), station],
    5: [brush(false), brush(true)],
    6: [ducks(false), ducks(true)],
    7: [
      prop('soap', 66),
      stack(
        cel(roundRect(-44, -34, 88, 66, 10), '#FFFFFF'),
        cel(roundRect(-14, -48, 28, 16, 5), '#E8455E'),
        fill('M-9,-22h18v14h14v18h-14v14h-18v-14h-14v-18h14z', '#E8455E'),
      ),
    ],
    8: [tubeLamp({ width: 130, on: false }), stack(glow(150, '#FFE08A'), prop('sun', 130))],
    9: [
      stack(
        line('M-60,-34H60', INK, 6),
        cel(roundRect(-30, -34, 60, 78, 4), '#8FD8F5', { inside: line('M-32,26h64', '#FFFFFF', 7) }),
      ),
      stack(
        line('M-40,80V-90', INK, 13),
        line('M-40,80V-90', '#C98A4E', 6),
        cel('M-36,-88Q10,-108 40,-84T94,-88V-28Q60,-14 34,-30T-36,-26z', '#E8455E'),
        prop('bathtub', 50, { x: 26, y: -58, line: 3 }),
      ),
    ],
    10: [thermos(), steaming(boiler)],
  }),
});
