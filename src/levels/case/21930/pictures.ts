/** An ice hotel at eleven in the evening: a corridor, and three rooms with somebody's things in them. */
import {
  at,
  C,
  cel,
  clothBanner,
  type Drawing,
  ellipse,
  fill,
  guest,
  line,
  note,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  poster,
  prop,
  puddle,
  put,
  rigOf,
  roundRect,
  scene,
  snowDrift,
  stack,
  words,
} from '../../../../kit/index.ts';

const ICE = '#BFE6F8';
const igloo = (...things: ReturnType<typeof put>[]) =>
  scene(place('hut.igloo', { time: 'night', things: 'none' }), ...things);
const block = (width: number, height: number) =>
  cel(roundRect(-width / 2, -height, width, height, 14), ICE, {
    inside: line(path`M${-width / 2 + 24},${-height + 24}l50,-6M${width / 2 - 80},${-height + 40}l40,-8`, '#FFFFFF', 7),
  });
const hide_ = cel('M-150,-30Q-80,-52 0,-40Q90,-54 152,-28L146,18Q80,34 0,22Q-90,36 -150,16z', '#B5713F', {
  inside: line('M-100,-20l16,22M-40,-24l14,22M30,-24l14,22M90,-26l14,22', '#8A4F2A', 5),
});
const bed = stack(block(290, 88), at(hide_, 0, -84));
const half = (turn: number, x: number) => at(stack(block(136, 88), at(hide_, 0, -84, { scale: 0.46 })), x, 0, { turn });
const iceDoor = (number: string, ...things: readonly Drawing[]) =>
  stack(
    cel('M-92,170V-60Q-92,-160 0,-160Q92,-160 92,-60V170z', '#7C8FC9'),
    cel('M-74,170V-56Q-74,-142 0,-142Q74,-142 74,-56V170z', '#DFF4FF', {
      inside: line('M-50,-40l40,-50M-50,0l70,-86', '#FFFFFF', 9),
    }),
    at(words(number, 50, { colour: '#4F6FB8' }), 0, -70),
    cel(ellipse(50, 30, 10), C.yellow),
    things,
  );
const saw = (size: number) =>
  at(
    stack(
      cel('M-10,-24H150Q172,-24 172,0Q172,24 150,24H-10z', '#D9DEEC', { inside: line('M6,0H150', '#9AA6B8', 7) }),
      line('M-4,-28H152M-4,28H152', '#3D2436', 9, { dash: '9 9' }),
      cel(roundRect(-124, -44, 122, 88, 18), C.orange, { inside: fill(roundRect(-100, -8, 60, 20, 8), '#3D2436') }),
      line('M-100,-44Q-70,-92 -20,-44', '#3D2436', 19),
      line('M-100,-44Q-70,-92 -20,-44', '#5B4A72', 9),
    ),
    0,
    0,
    { scale: size / 290 },
  );
const boot = cel('M-36,-56H20V8Q70,8 70,44H-36z', '#7A4632', { inside: line('M-36,-34H20M-36,28H70', '#4F2A1E', 6) });
const bare = at(prop('footprints', 52), 0, 0);
const sweater = stack(
  [-1, 1].map((side) =>
    [0, 1, 2, 3].map((i) => [
      line(path`M${side * 40},${i * 20 - 20}Q${side * 110},${i * 34 - 70} ${side * 150},${i * 46 - 40}`, '#3D2436', 37),
      line(
        path`M${side * 40},${i * 20 - 20}Q${side * 110},${i * 34 - 70} ${side * 150},${i * 46 - 40}`,
        i % 2 ? '#FFCB3D' : '#E8455E',
        27,
      ),
    ]),
  ),
  cel('M-60,-70H60L70,90Q0,110 -70,90z', '#E8455E', { inside: line('M-64,-20H64M-66,30H66', '#FFCB3D', 16) }),
);
const spider = stack(
  [-1, 1].map((side) =>
    [0, 1, 2, 3].map((i) =>
      line(
        path`M${side * 60},${i * 16 - 20}Q${side * 190},${i * 40 - 150} ${side * 230},${i * 60 - 20}`,
        '#3D2436',
        13,
      ),
    ),
  ),
  cel(ellipse(0, 10, 106, 96), '#6B5A8C'),
  [-40, 40].map((x) => [
    cel(ellipse(x, -14, 28, 32), '#FFFFFF', { line: 3.5 }),
    fill(ellipse(x + 4, -8, 12), '#3D2436'),
  ]),
  line('M-26,46Q0,66 26,46', '#3D2436', 7),
  at(sweater, 0, 210, { scale: 0.8 }),
);
const LADY: PersonOptions = { as: 'fairy', hairColour: 'white', skin: '#CFEAF8', mood: 'sleep', shadow: false };
const plinth = cel(roundRect(-80, -30, 160, 78, 8), '#A8DDF5', { inside: line('M-56,0H10', '#FFFFFF', 7) });

export default pictures('f21930', {
  bghomeView: scene(
    place('hut.igloo', { time: 'night', things: 'none', without: ['window'] }),
    put(clothBanner('冰旅馆 只剩三间', { width: 480, colour: '#4F8FD9' }), 500, 116),
  ),
  bgroom1: igloo(
    put(prop('spider-web', 220), 800, 150),
    put(stack(block(290, 88), at(prop('yarn', 76), -60, -116), at(prop('yarn', 60), 40, -108)), 500, 540),
  ),
  bgroom2: igloo(),
  bgroom3: igloo(
    put(bed, 250, 580),
    put(prop('snowflake', 70), 700, 180),
    put(prop('snowflake', 50), 790, 260),
    put(prop('snowflake', 46), 330, 300),
  ),
  doorYarn: iceDoor('一', at(prop('yarn', 64), -40, 150), at(line('M0,0q30,20 60,0t50,10', '#E8455E', 6), -14, 168)),
  doorSaw: iceDoor('二', at(saw(190), -20, 60)),
  doorSnow: iceDoor('三', at(prop('snowflake', 60), 0, 60), at(snowDrift(170), 0, 176)),
  news: prop('newspaper', 150, { turn: -8 }),
  iceBed: at(bed, 0, 60),
  iceHalves: at(stack(half(-7, -90), half(7, 90)), 0, 60),
  spider: rigOf(spider, { idle: 'sway' }),
  man: guest('大叔', {
    strong: true,
    hair: 'receding',
    wears: ['beard'],
    outfit: 'checked',
    mood: 'happy',
    pose: 'hold',
    holds: [undefined, at(saw(190), 40, 0, { turn: 180 })],
  }),
  lady: stack(at(person(LADY), 0, 0), plinth),
  girl: guest('冰美人', { ...LADY, mood: 'laugh', pose: 'cheer' }),
  10: stack(at(prop('bone', 110, { turn: 20 }), 0, 0), at(line('M-50,30L60,-40', '#E8455E', 7), 0, 0)),
  11: stack(puddle(150, '#B8E07A'), at(prop('lotion-bottle', 56, { turn: 70 }), 56, -14)),
  12: line([0, 1, 2, 3, 4, 5, 6].map((i) => path`M${i * 26 - 78},-34v64`).join(''), '#4F6FB8', 9),
  13: plinth,
  14: stack(
    [0, 1, 2, 3, 4, 5, 6, 7].map((i) =>
      at(bare, (i % 4) * 48 - 72, Math.floor(i / 4) * 50 - 24, { turn: 70, scale: 0.8 }),
    ),
  ),
  15: stack(at(hide_, 0, 0, { scale: 0.8 }), at(note(['全新'], { width: 76, height: 44, turn: 6 }), 40, 6)),
  16: stack(puddle(170, '#E0304A'), at(prop('cherries', 54), 30, -14)),
  17: saw(200),
  24: prop('high-heeled-shoe', 84),
  leftBoot: at(boot, 0, 0, { flip: true, scale: 1.1 }),
  rightBoot: at(boot, 0, 0, { scale: 1.1 }),
  25: stack(at(boot, -44, 0, { flip: true, scale: 1.1 }), at(boot, 44, 4, { scale: 1.1 })),
  banner: poster('#4F6FB8', 'plain', [iceDoor('二'), 151, 92, { scale: 0.9 }], [saw(250), 132, 120]),
});
