/** The greatest survival film ever made, thirty centimetres high. */
import {
  at,
  C,
  card,
  cast,
  cel,
  cloud,
  type Drawing,
  ellipse,
  fill,
  guest,
  line,
  ownScene,
  type PersonOptions,
  person,
  pictures,
  place,
  polygon,
  prop,
  put,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const SAND = '#F2CE8E';
const surfer: PersonOptions = {
  hair: 'spiky',
  hairColour: 'blonde',
  skin: 'tan',
  outfit: 'trunks',
  shoes: 'bare',
  mood: 'scared',
  pose: 'bar',
};
const sea = [
  fill('M0,0H1000V780H0z', '#8FD8F5'),
  fill(ellipse(820, 120, 58), '#FFF3B8'),
  fill('M0,400H1000V780H0z', '#3FA0D0'),
  line('M60,470h120M300,520h90M640,480h130M820,560h120M480,620h110', '#BFECFF', 7),
  at(cloud(), 220, 130, { scale: 1.5 }),
  at(cloud(), 520, 90, { scale: 1.1 }),
];
const cliff = (path: string) =>
  stack(
    cel(path, SAND),
    line('M40,520q60,-16 120,0t120,0M30,610q70,-14 140,0t150,4M20,700q80,-14 160,0t170,0', '#D9AC62', 6),
  );
const sign = stack(
  line('M0,70V-20', '#3D2436', 19),
  line('M0,70V-20', '#F3DDB0', 11),
  cel(roundRect(-84, -66, 168, 52, 24), '#F3DDB0'),
  at(words('前方无人', 29, { colour: '#7A4632' }), 0, -40),
  fill(ellipse(72, -40, 12, 18), '#9FD07A', { opacity: 0.7 }),
);
const board = stack(prop('spiral-shell', 150, { turn: 12 }));
const slide = line('M-60,-12Q-10,-2 60,-18M-60,14Q-6,20 62,8', '#C9954A', 9);
const button = stack(
  cel(ellipse(0, 0, 62, 22), '#E8555F'),
  [-16, 16].flatMap((x) => [-6, 6].map((y) => fill(ellipse(x, y, 5, 3), '#3D2436'))),
);
const prints = stack([0, 1, 2, 3].map((i) => line(ellipse(0, 0, 14 + i * 13, 20 + i * 17), '#D9AC62', 6)));
const shovel = prop('shovel', 110, { turn: 30 });
const seam = stack(line('M-14,-20V20', '#8A4A2A', 5), line('M-20,-12h12M-20,0h12M-20,12h12', '#8A4A2A', 4));
const wave = stack(
  cel(
    'M-520,400V-60Q-420,-170 -300,-60Q-200,40 -90,-90Q40,-230 190,-70Q300,40 390,-50Q460,-110 520,-60V400z',
    '#4FB8E0',
    { inside: line('M-460,20Q-380,-60 -300,20T-100,10T120,0T330,20T500,0', '#DFF6FF', 12) },
  ),
  [-300, -70, 180, 400].map((x, i) => cel(ellipse(x, -80 - (i % 2) * 40, 44, 26), '#FFFFFF', { line: 4 })),
);
const castle = stack(
  cel(
    'M-260,0V-120H-220V-150H-180V-120H-140V-150H-100V-230H-70V-260H-30V-230H0V-260H40V-230H70V-260H110V-150H150V-120H190V-150H230V-120H270V0z',
    SAND,
  ),
  fill('M-30,0V-60Q0,-100 30,-60V0z', '#B5803A'),
  line('M0,-260V-330', '#8A5236', 6),
  cel(polygon([0, -330], [56, -312], [0, -294]), C.red, { line: 4 }),
);
const doll = at(person({ ...surfer, mood: 'happy', pose: 'stand', shadow: false }), 0, 0, { scale: 0.26 });
const top = ownScene(sea, cliff('M-20,430Q300,400 560,430Q640,450 620,520Q590,640 600,800H-20z'));
const ledge = ownScene(sea, cliff('M-20,-20H330Q380,120 350,260Q330,330 420,560Q560,580 560,630Q520,700 520,800H-20z'));
const beach = (more: Drawing[]) =>
  scene(
    place('beach', { time: 'day', things: 'none' }),
    put(castle, 500, 640, { scale: 1.2 }),
    ...more.map((thing) => put(thing, 0, 0)),
  );
export default pictures('f22165', {
  bgscene1: top,
  bgscene2: ledge,
  bgburied: beach([
    at(doll, 500, 560),
    cel(ellipse(500, 566, 40, 12), SAND, { line: 4 }),
    at(prop('crab', 90), 690, 690),
  ]),
  bgmoat: beach([
    fill(ellipse(500, 676, 380, 46), '#5FB6E0'),
    at(doll, 640, 560, { turn: 172 }),
    at(prop('sweat-droplets', 60), 700, 630),
  ]),
  bgboy: beach([
    at(
      cast('chengGuo', {
        mood: 'laugh',
        pose: 'up',
        outfit: 'trunks',
        holds: [undefined, at(doll, 0, 60, { scale: 2.6 })],
      }),
      420,
      730,
      { scale: 1.05 },
    ),
    at(prop('fluent:bucket', 100), 250, 700),
  ]),
  hero: guest('冲浪手', surfer),
  hero2: guest('冲浪手', { ...surfer, pose: 'hang' }),
  sign,
  wave,
  cuff: cel(roundRect(-22, -20, 44, 40, 10), '#F2A43A', { line: 4 }),
  grain: stack(
    Array.from({ length: 14 }, (_, i) =>
      cel(ellipse(((i * 41) % 130) - 65, ((i * 29) % 50) - 25, 7, 5), '#E8BE74', { line: 2.5 }),
    ),
  ),
  1: sign,
  2: stack(
    Array.from({ length: 12 }, (_, i) =>
      cel(ellipse(((i * 41) % 70) - 35, ((i * 29) % 50) - 25, 7, 5), '#E8BE74', { line: 2.5 }),
    ),
  ),
  3: stack(
    cel(polygon([-40, -40], [10, -40], [16, 44], [-40, 44]), SAND, { line: 4 }),
    prop('bird', 40, { x: 26, y: 10 }),
  ),
  4: slide,
  5: board,
  6: prop('spiral-shell', 80, { turn: -70 }),
  7: button,
  8: prints,
  9: shovel,
  10: seam,
  banner: card.plain(
    '#6FC3E8',
    [at(wave, 0, 0), 214, 100, { scale: 0.62 }],
    [cel('M-20,138Q80,124 132,140Q150,164 140,220H-20z', SAND), 0, 0],
    [person({ ...surfer, shadow: false }), 84, 176, { scale: 0.46 }],
    [prop('shovel', 150, { turn: 200 }), 258, 36],
  ),
});
