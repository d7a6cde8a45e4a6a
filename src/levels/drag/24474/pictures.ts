/** The old house an hour before dawn: a daughter who takes no money, and a mother who sleeps very loudly. */
import {
  at,
  banknote,
  bed,
  card,
  cel,
  centred,
  changing,
  crock,
  fill,
  guest,
  headOf,
  hooks,
  line,
  lying,
  onFeet,
  type PersonOptions,
  paperCut,
  pendant,
  pictures,
  pillow,
  place,
  potLid,
  prop,
  put,
  quilt,
  rigOf,
  roundRect,
  rug,
  scene,
  stack,
} from '../../../../kit/index.ts';

const theNote = banknote('100', { width: 84 });
const mum: PersonOptions = { sex: 'f', hair: 'bun', outfit: 'pyjamas' };

export default pictures('f24474', {
  bg: scene(
    place('countryHall.warm', {
      size: 'full',
      time: 'dawn',
      weather: 'snowed',
      without: ['bed', 'table', 'stool', 'stove', 'lamp'],
    }),
    put(
      hooks([onFeet(prop('garlic', 56)), onFeet(prop('hot-pepper', 56)), onFeet(prop('ear-of-corn', 60))], 170),
      790,
      560,
    ),
    put(paperCut(50), 290, 636),
    put(paperCut(50, '春'), 368, 636),
    put(pendant({ on: true, cord: 70 }), 560, 486, { lit: true }),
    put(onFeet(bed({ width: 470 })), 640, 1060),
    put(rug({ width: 560, height: 110, colour: '#B8605A' }), 610, 1200),
    put(onFeet(prop('cat', 92)), 236, 1010),
  ),
  token: theNote,
  banner: card.plain(
    card.ground('night', '#5F6FB8'),
    [lying({ ...mum, mood: 'sleep' }), 164, 108, { scale: 0.9 }],
    [quilt(260, { colour: '#E8705A' }), 190, 150],
    [at(theNote, 0, 0, { turn: -18 }), 70, 150],
    [prop('zzz', 50), 60, 34],
  ),
  dad: guest('爸爸', {
    age: 'old',
    hair: 'crew',
    outfit: 'coat',
    colour: '#5F7F9A',
    pose: 'hold',
    mood: 'shy',
    look: 1,
  }),
  mum: rigOf(at(lying({ ...mum, mood: 'sleep' }), 0, 0, { flip: true }), { idle: 'breathe' }),
  quilt: stack(
    cel('M-170,20C-176,-70 -120,-92 0,-88C120,-92 176,-66 172,20z', '#E8705A', {
      inside: stack(
        line('M-170,-6H170', '#C94F3F', 5),
        [-110, -30, 50, 130].map((x) => prop('hibiscus', 38, { x, y: -44, line: 2.5 })),
      ),
    }),
  ),
  pillow: pillow(120),
  frame: stack(
    cel(roundRect(-64, -50, 128, 100, 6), '#A8673A'),
    fill(roundRect(-52, -38, 104, 76, 3), '#FFE9C4'),
    [-30, 0, 30].map((x, i) =>
      at(
        centred(
          headOf({
            sex: i ? 'f' : 'm',
            age: i === 1 ? 'child' : 'adult',
            hair: i === 1 ? 'twin' : undefined,
            mood: 'happy',
          }),
        ),
        x,
        2,
        { scale: 0.26 },
      ),
    ),
  ),
  theCrock: crock(116),
  lid: potLid(104),
  luggage: stack(prop('luggage', 190)),
  three: stack([-1, 0, 1].map((i) => at(theNote, i * 46, Math.abs(i) * 8, { turn: i * 16 }))),
  up: guest('妈妈', { ...mum, pose: 'cheeks', mood: 'shock', look: 1 }),
  ...changing({
    1: [at(prop('gloves', 104), 0, 0), stack(prop('gloves', 104), at(theNote, 30, -54, { turn: 70, scale: 0.7 }))],
    2: [
      stack(
        cel(roundRect(-62, -26, 124, 56, 10), '#8FB0D9'),
        [-36, 0, 36].map((x) => prop('dumpling', 44, { x, y: -32, line: 3 })),
      ),
      stack(
        cel(roundRect(-62, -4, 124, 40, 10), '#8FB0D9'),
        at(theNote, 0, -14),
        cel(roundRect(-62, -50, 124, 34, 8), '#A9C4E8'),
        [-36, 0, 36].map((x) => prop('dumpling', 44, { x, y: -56, line: 3 })),
      ),
    ],
    3: [
      prop('scarf', 110),
      stack(
        prop('scarf', 110),
        cel(roundRect(-6, -2, 56, 44, 5), '#FFE08A', {
          inside: line(roundRect(0, 4, 44, 32, 3), '#E8455E', 3, { dash: '6 5' }),
        }),
        at(theNote, 22, -10, { scale: 0.5 }),
      ),
    ],
  }),
});
