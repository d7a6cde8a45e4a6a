/** The bathroom on the coldest night: seven steps away, and prepared like a pole. */
import {
  armchair,
  at,
  banknote,
  basin,
  C,
  card,
  cel,
  changing,
  ellipse,
  fill,
  gradient,
  head,
  INK,
  LOOKS,
  line,
  live,
  mat,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  polygon,
  prop,
  rod,
  roundRect,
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

const flag = stack(
  rod('M0,0V-170', '#C98A4E', 8),
  cel('M4,-168Q50,-188 80,-164T134,-168V-108Q100,-94 74,-110T4,-106z', '#E8455E'),
  prop('bathtub', 54, { x: 66, y: -138, line: 3 }),
);
const towel = (colour: string) =>
  cel(roundRect(-30, -14, 60, 84, 5), colour, { inside: line('M-32,52h64', '#FFFFFF', 8) });
/** Ledges of a mountain: half the width, and the height of each. */
const LEDGES = [
  [380, 124],
  [290, 128],
  [190, 124],
  [150, 120],
] as const;
/** Snow that lies on an edge and hangs over it, no two lumps alike. */
const drift = (half: number) => {
  const lumps = Math.round(half / 26);
  const step = (2 * half + 40) / lumps;
  const hang = Array.from(
    { length: lumps },
    (_, n) => path`q${-step / 2},${16 + ((n * 13) % 5) * 9} ${-step},${((n * 7) % 3) * 4 - 4}`,
  ).join('');
  return cel(
    `M${-half - 20},4Q${-half - 10},-16 ${-half * 0.5},-12Q0,-22 ${half * 0.6},-10Q${half + 8},-18 ${half + 20},4${hang}z`,
    '#FFFFFF',
    {
      line: 4.5,
      shade: '#D5E4F6',
    },
  );
};
const peak = stack(
  LEDGES.map(([half, high], i) => {
    const y = -LEDGES.slice(0, i).reduce((sum, [, h]) => sum + h, 0);
    const top = y - high;
    const facets = Math.round(half / 48);
    const wide = (2 * half) / facets;
    return stack(
      cel(
        path`M${-half - 34},${y + 4}L${-half - 12},${y - high * 0.42}L${-half - 22},${y - high * 0.6}L${-half},${top}H${half}L${half + 14},${y - high * 0.66}L${half + 6},${y - high * 0.4}L${half + 34},${y + 4}z`,
        i % 2 ? '#9DBBE4' : '#8BADDB',
        {
          line: 5,
          inside: stack(
            Array.from({ length: facets }, (_, n) => {
              const x = -half + n * wide;
              return stack(
                fill(polygon([x, top], [x + wide * 0.7, top], [x + wide * (n % 2 ? 0.1 : 0.5), y + 4]), '#B7CFEE'),
                fill(
                  polygon([x + wide * 0.7, top], [x + wide, top], [x + wide * (n % 2 ? 0.1 : 0.5), y + 4]),
                  '#7697CB',
                ),
              );
            }),
          ),
        },
      ),
      at(drift(half), 0, top),
      at(
        stack(
          rod('M0,0V44', '#A8673A', 7),
          cel(roundRect(-40, -17, 80, 34, 6), '#FFCB3D', { line: 4 }),
          at(words(`${i + 1}号营`, 22), 0, 0),
        ),
        i % 2 ? -half + 70 : half - 70,
        y - 44,
      ),
    );
  }),
);
/** Others of its kind, far away. */
const range = (foot: number, colour: string) =>
  [
    [60, 420],
    [330, 560],
    [700, 520],
    [960, 400],
  ].map(([x = 0, high = 0]) =>
    stack(
      fill(polygon([x - high * 0.62, foot], [x, foot - high], [x + high * 0.62, foot]), colour),
      fill(
        polygon(
          [x - high * 0.155, foot - high * 0.75],
          [x, foot - high],
          [x + high * 0.155, foot - high * 0.75],
          [x + high * 0.05, foot - high * 0.8],
          [x - high * 0.04, foot - high * 0.7],
        ),
        '#E4EFFB',
      ),
    ),
  );
const glacier = ownScreen(
  fill('M0,0H1000V1750H0z', gradient(['#5F78B8', '#8FB4E6', '#CFE3F8'])),
  Array.from({ length: 40 }, (_, i) =>
    fill(ellipse((i * 271) % 1000, 430 + ((i * 173) % 700), 4 + (i % 3) * 2), '#FFFFFF', { opacity: 0.8 }),
  ),
  range(1160, '#7D9CD2'),
  fill('M0,1150H1000V1750H0z', '#DCE9F8'),
  // The bathroom: ajar, and blue inside.
  cel(roundRect(420, 450, 170, 236, 8), '#8A5A3C'),
  fill('M438,468H572V680H438z', '#3D7FE0'),
  cel('M490,468L572,468V680L490,664z', '#D9A066'),
  fill(ellipse(504, 580, 7), '#FFCB3D'),
  at(peak, 500, 1175),
);

/** Two steps from where he set out. */
const base = ownScreen(
  fill('M0,0H1000V1750H0z', gradient(['#5F78B8', '#8FB4E6', '#CFE3F8'])),
  range(900, '#7D9CD2'),
  // What he had in mind.
  at(
    stack(
      peak,
      at(stack(cel(roundRect(-60, -210, 120, 210, 6), '#8A5A3C'), fill('M-44,-194H44V0H-44z', '#3D7FE0')), 0, -496),
    ),
    236,
    900,
    {
      scale: 0.36,
    },
  ),
  fill('M0,880Q300,850 560,884T1000,870V1750H0z', '#E6F0FB'),
  line('M0,880Q300,850 560,884T1000,870', INK, 5),
  fill('M120,1180Q400,1120 900,1190T1000,1300V1750H0V1240z', '#D0E0F4'),
  // The tent of the first camp.
  cel('M250,1130Q330,720 510,560Q690,720 780,1130z', '#F2913A', {
    line: 7,
    inside: stack(
      fill('M510,560Q620,760 640,1140H800V560z', '#D9742A'),
      fill('M510,640Q400,820 380,1140H640Q620,820 510,640z', '#7A3B2E'),
    ),
  }),
  at(armchair({ width: 330, colour: '#4E9A6A' }), 500, 1206),
);

export default pictures('f24112', {
  bg: glacier,
  token: banknote('100', { width: 76 }),
  banner: card.plain(
    card.ground('floor', '#4FA3C9'),
    [head({ ...LOOKS.grandpa, ...expedition, mood: 'smug' }), 108, 116, { scale: 0.86 }],
    [rubber(96), 236, 140],
    [prop('snowflake', 44), 240, 40],
    [prop('snowflake', 34), 34, 34],
  ),
  ye: live('grandpa', {
    outfit: 'robe',
    colour: '#FFFFFF',
    wears: ['moustache', ['earmuffs', '#E8455E']],
    mood: 'scared',
    look: 1,
    pose: 'hug',
  }),
  nai: live('grandma', {
    outfit: 'robe',
    colour: '#FF9FB2',
    mood: 'happy',
    holds: [undefined, prop('toothbrush', 90)],
  }),
  toilet: stack(
    cel(roundRect(-34, -128, 68, 66, 10), '#FFFFFF'),
    cel('M-46,-62H46Q44,-22 22,-14V0H-22V-14Q-44,-22 -46,-62z', '#FFFFFF'),
    cel(ellipse(0, -64, 48, 14), '#DCE6F5'),
  ),
  base,
  hero: live('grandpa', {
    ...expedition,
    wears: ['moustache', ['goggles', '#FFCB3D'], ['earmuffs', '#E8455E']],
    legs: '#FFB0A6',
    mood: 'smug',
    pose: 'sit',
    shadow: false,
    armsDo: ['hips', { to: [112, 236] }],
    holds: [undefined, at(flag, 0, 40)],
  }),
  tub: steaming(
    stack(
      basin(430, { water: true }),
      at(stack(cel(roundRect(-74, -26, 148, 52, 8), '#FFCB3D', { line: 5 }), at(words('0号营', 36), 0, 1)), 0, 40),
      at(ducks(true), -6, -66, { scale: 0.74 }),
    ),
  ),
  nuo: live('chengNuo', { mood: 'cry', look: 1, armsDo: ['hold', 'salute'], holds: [towel('#8FD8F5'), undefined] }),
  nai2: live('grandma', {
    mood: 'laugh',
    look: -1,
    armsDo: [{ to: [-88, 216] }, 'hips'],
    holds: [at(thermos(), 0, 20, { turn: -104 }), undefined],
  }),
  ...changing({
    1: [
      stack(
        rod('M-50,56V-76H50V56', '#C98A4E', 8),
        cel(roundRect(-40, -80, 80, 104, 5), '#FF9FB2', { inside: line('M-42,4h84', '#FFFFFF', 8) }),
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
    8: [
      stack(rod('M0,50V-50', '#8E9BBE', 9), at(tubeLamp({ width: 110, on: false }), 0, -60)),
      stack(
        fill(
          ellipse(0, 0, 130),
          gradient(
            [
              ['#FFE08A', 0.8],
              ['#FFE08A', 0],
            ],
            { way: 'out' },
          ),
        ),
        prop('sun', 120),
      ),
    ],
    9: [stack(rod('M0,30V-70', '#C98A4E', 8), at(towel('#8FD8F5'), 0, -56)), flag],
    10: [thermos(), steaming(boiler)],
  }),
});
