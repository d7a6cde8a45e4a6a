/** The landing of the third storey on a spring morning: forty years of sheet metal, and a ray of light behind it. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  INK,
  line,
  live,
  ownScreen,
  path,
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

const sheet = (w: number, h: number, colour: string, inside: Drawing, radius = 10) =>
  cel(roundRect(-w / 2, -h / 2, w, h, radius), colour, { inside });
const round = (r: number, colour: string, inside: Drawing) => cel(ellipse(0, 0, r), colour, { inside });
const rust = (w: number, h: number) =>
  stack(
    [0, 1, 2, 3].map((i) =>
      fill(ellipse(((i * 0.618) % 1) * w - w / 2, ((i * 0.377 + 0.2) % 1) * h - h / 2, 10, 6), '#B5633F', {
        opacity: 0.55,
      }),
    ),
  );

export default pictures('f21970', {
  bg: scene(
    place('stairs.landing', {
      size: 'full',
      things: 'none',
      without: ['bulb'],
      time: 'day',
      age: 'old',
      wall: '#E6D6B8',
    }),
    put(
      fill(
        ellipse(0, 0, 330, 300),
        gradient(
          [
            ['#FFF3C0', 0.95],
            ['#FFF3C0', 0],
          ],
          { way: 'out' },
        ),
      ),
      500,
      730,
    ),
  ),
  // The room across the yard, and what is missing in its wall.
  opposite: ownScreen(
    fill('M0,0h1000v1750h-1000z', '#E6D6B8'),
    fill('M0,1130h1000v620h-1000z', '#B98F78'),
    line('M0,1130H1000', INK, 6),
    fill(roundRect(170, 470, 600, 530, 8), '#C9D6F0'),
    [530, 600, 670, 740, 810, 880, 950].map((y) => line(path`M170,${y}H770`, '#AFC0E4', 5)),
    cel(roundRect(222, 560, 130, 230, 30), '#5F74B8', {
      inside: stack(
        Array.from({ length: 16 }, (_, i) =>
          fill(ellipse(232 + ((i * 47) % 116), 570 + ((i * 71) % 210), 7), '#FFFFFF'),
        ),
      ),
    }),
    fill(ellipse(290, 990, 130, 36), '#FFFFFF'),
    Array.from({ length: 12 }, (_, i) => fill(ellipse(300 + ((i * 83) % 420), 600 + ((i * 59) % 330), 7), '#FFFFFF')),
  ),
  neighbour: guest('老邻居', {
    age: 'old',
    hair: 'curly',
    hairColour: 'white',
    mood: 'doubt',
    look: 0,
    wears: ['hat', ['scarf', '#FF5C6A']],
    outfit: 'winter',
    armsDo: [{ to: [-134, 262] }, undefined],
    shadow: false,
  }),
  frame: stack(
    line(roundRect(-306, -268, 612, 540, 8), INK, 46),
    line(roundRect(-306, -268, 612, 540, 8), '#F7F1E4', 34),
    cel(roundRect(-350, 262, 700, 38, 8), '#F7F1E4'),
  ),
  loot: at(
    sheet(300, 160, '#C9D2E0', stack(line(roundRect(-130, -62, 260, 124, 26), '#9FAFC6', 8), rust(240, 110)), 36),
    0,
    0,
    { turn: 4 },
  ),
  innocent: live('grandpa', {
    mood: 'shy',
    look: 1,
    wears: ['moustache', 'helmet'],
    armsDo: [{ to: [-84, 170] }, { to: [84, 170] }],
  }),
  daughter: live('yanLi', { mood: 'laugh', look: -1, armsDo: [{ to: [-130, 196] }, 'hips'] }),
  basinPicture: round(
    92,
    '#FFFFFF',
    stack(
      line(ellipse(0, 0, 84), '#3F6FC8', 11),
      line(ellipse(0, 0, 58), '#D9E2F0', 5),
      prop('hibiscus', 56, { y: 34 }),
    ),
  ),
  washerPicture: sheet(
    310,
    104,
    '#E3E9F2',
    stack(
      line('M-140,-30H-40M-140,-14H-40M-140,2H-40', '#A9B4C8', 6),
      rust(280, 80),
      at(words('勿靠墙', 22, { colour: '#8A94AC' }), 62, 0),
    ),
  ),
  trayPicture: sheet(92, 304, '#5A5F72', stack(line(roundRect(-34, -138, 68, 276, 12), '#7A8096', 6), rust(70, 260))),
  lidPicture: round(66, '#B9C3D6', stack(line(ellipse(0, 0, 48), '#8FA0BC', 6), rust(80, 80))),
  barrelPicture: sheet(
    440,
    66,
    '#3F8FC8',
    stack(
      line('M-200,-18H200M-200,18H200', '#2F6FA0', 5),
      at(words('汽油', 30, { colour: '#FFFFFF' }), 0, 0),
      rust(400, 50),
    ),
  ),
  fenderPicture: sheet(66, 300, '#C94A4A', stack(line('M0,-130V130', '#E88A7A', 8), rust(50, 260)), 33),
  numberPicture: sheet(
    156,
    78,
    '#2F6FC0',
    stack(at(words('9', 44, { colour: '#FFFFFF' }), -50, 0), at(words('号', 38, { colour: '#FFFFFF' }), 50, 0)),
    12,
  ),
  biscuitsPicture: sheet(
    196,
    96,
    '#F2C14E',
    stack(prop('cookie', 54, { x: 0, y: 8 }), line(roundRect(-88, -38, 176, 76, 10), '#D9983A', 5)),
    16,
  ),
  lunchPicture: sheet(
    92,
    196,
    '#C9D2E0',
    stack(line(roundRect(-34, -84, 68, 168, 18), '#9FAFC6', 6), rust(60, 160)),
    26,
  ),
  tin: stack(
    cel(roundRect(-70, -26, 140, 62, 8), '#E0584A', { inside: at(words('饼干', 30, { colour: '#FFF3C0' }), 0, 6) }),
    cel(roundRect(-76, -38, 152, 20, 8), '#F2C14E'),
  ),
  tinOpen: stack(
    cel(roundRect(-70, -26, 140, 62, 8), '#E0584A'),
    at(cel(roundRect(-76, -10, 152, 20, 8), '#F2C14E'), 60, -40, { turn: 50 }),
    prop('old-key', 64, { y: -44 }),
  ),
  grandpa: live('grandpa', { mood: 'sad', look: 1, wears: ['moustache', 'helmet'], pose: 'up' }),
  yanLi: live('yanLi', { mood: 'doubt', pose: 'hips', look: -1 }),
  banner: poster(
    '#E8CFA0',
    'plain',
    [cel('M78,92L92,44L140,30L196,42L232,84L214,140L150,156L98,138z', '#2B2748'), 0, 0],
    [prop('eyes', 92), 152, 94],
    [sheet(140, 84, '#3F8FC8', rust(120, 70)), 50, 36, { turn: -8 }],
    [sheet(130, 90, '#F2C14E', prop('cookie', 58)), 252, 38, { turn: 9 }],
    [sheet(130, 78, '#E8605A', rust(100, 60)), 46, 152, { turn: 7 }],
    [round(56, '#FFFFFF', line(ellipse(0, 0, 46), '#3F6FC8', 8)), 252, 150],
  ),
});
