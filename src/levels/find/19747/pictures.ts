/** Inside they write; outside nobody breathes. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  guest,
  hand,
  line,
  live,
  note,
  type PersonOptions,
  person,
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

const adult = (look: PersonOptions, y = 92, scale = 0.46): Drawing =>
  at(person({ shadow: false, ...look }), 0, y, { scale });
const zongzi = stack(cel('M0,-30L34,26H-34z', '#5FA653'), line('M-20,4H20M0,-26V24', '#FFF6E3', 5));
const school = stack(
  cel(roundRect(-300, -250, 600, 250, 6), '#F2B08A'),
  cel('M-90,-250L0,-310L90,-250z', '#C9654A'),
  cel(ellipse(0, -272, 18), '#FFFFFF', { line: 4, inside: line('M0,-272v-10M0,-272h7', '#3D2436', 3) }),
  [-250, -170, -90, 50, 130, 210].map((x) => [
    cel(roundRect(x, -220, 44, 60, 4), '#BFE9F2', { line: 4.5 }),
    cel(roundRect(x, -126, 44, 60, 4), '#BFE9F2', { line: 4.5 }),
  ]),
  cel(roundRect(-210, -58, 420, 46, 6), '#E0453A'),
  at(words('考试中  请安静', 34, { colour: '#FFF6E3' }), 0, -35),
);
const gate = stack(
  cel(roundRect(-520, -60, 330, 90, 4), '#E0C9B8'),
  cel(roundRect(190, -60, 330, 90, 4), '#E0C9B8'),
  line(
    Array.from(
      { length: 13 },
      (_, i) => `M${i * 30 - 180},-60L${i * 30 - 150},30M${i * 30 - 150},-60L${i * 30 - 180},30`,
    ).join(''),
    '#3D2436',
    9,
  ),
  line(
    Array.from(
      { length: 13 },
      (_, i) => `M${i * 30 - 180},-60L${i * 30 - 150},30M${i * 30 - 150},-60L${i * 30 - 180},30`,
    ).join(''),
    '#D9E4F0',
    4,
  ),
  [-200, 200].map((x) => cel(roundRect(x - 26, -110, 52, 146, 6), '#C9654A')),
);
const tall = stack(
  cel('M-26,-170C-14,-60 -26,60 -44,180H50C30,60 26,-60 30,-170z', '#A9704A'),
  cel(
    'M-130,-130C-180,-210 -110,-300 -40,-280C10,-340 130,-300 120,-220C170,-150 100,-100 40,-120C0,-90 -90,-90 -130,-130z',
    '#6DB35A',
  ),
);

export default pictures('f19747', {
  bg: scene(place('park', { things: 'none' }), put(school, 500, 400), put(gate, 500, 420), put(tall, 120, 380)),
  guard: guest('保安', { outfit: 'police', wears: ['police'], mood: 'scared', pose: 'cover' }),
  yanLi: live('yanLi', { mood: 'scared', pose: 'cover' }),
  san: stack(
    line('M0,-40V120', '#3D2436', 13),
    line('M0,-40V120', '#FFF6E3', 6),
    cel(
      'M-120,40C-124,-70 -60,-110 0,-112C60,-110 124,-70 120,40Q90,16 60,40Q30,16 0,40Q-30,16 -60,40Q-90,16 -120,40z',
      '#FFCB3D',
      {
        inside: fill('M-60,60C-66,-60 -30,-110 0,-112C30,-110 66,-60 60,60z', '#FF8F5C'),
      },
    ),
  ),
  pupil: guest('考生', {
    age: 'teen',
    hair: 'crew',
    outfit: 'school',
    mood: 'happy',
    wears: [['backpack', C.blue]],
    look: -1,
  }),
  pupil2: guest('同学', { age: 'teen', sex: 'f', hair: 'tail', outfit: 'school', mood: 'laugh', look: -1 }),
  banner: poster(
    '#BFE3F2',
    'plain',
    [cel('M20,-20H116Q104,90 124,210H4Q28,90 20,-20z', '#A9764A'), 0, 0],
    [prop('cicada', 176), 116, 100, { turn: -14 }],
    [hand('open', { size: 1.25 }), 196, 118, { turn: -62 }],
    [words('嘘', 84, { colour: '#FFFFFF', line: 6 }), 248, 54, { turn: 8 }],
  ),
  1: stack(
    adult({ hair: 'receding', mood: 'scared', pose: 'up', outfit: 'shirt' }),
    prop('cicada', 56, { x: 12, y: -110 }),
  ),
  2: stack(
    adult({
      age: 'old',
      hair: 'bald',
      outfit: 'gown',
      colour: '#D9304A',
      mood: 'happy',
      pose: 'up',
      wears: ['moustache'],
    }),
    prop('sunflower', 60, { x: 34, y: -104 }),
  ),
  3: stack(
    adult({ sex: 'f', hair: 'curly', outfit: 'dress', mood: 'scared', pose: 'hold' }),
    at(zongzi, 0, 8, { scale: 0.8 }),
  ),
  4: stack(
    adult({ hair: 'crew', outfit: 'tee', colour: '#4FA3E0', mood: 'angry' }),
    prop('pencil', 44, { x: -26, y: -26, turn: 50 }),
    prop('pencil', 40, { x: 32, y: -14, turn: -70 }),
  ),
  5: stack(
    adult({ sex: 'f', hair: 'tail', outfit: 'sport', mood: 'doubt', pose: 'hold' }),
    prop('megaphone', 70, { x: 0, y: 12 }),
    cel(ellipse(-30, 20, 19), '#FFC2DA', { line: 4 }),
  ),
  6: stack(adult({ hair: 'short', outfit: 'hoodie', mood: 'shy', pose: 'up' }, 150), prop('bicycle', 132, { y: -66 })),
  7: stack(
    adult({ hair: 'receding', outfit: 'coat', mood: 'scared', pose: 'crossed' }),
    prop('alarm-clock', 50, { y: 4 }),
  ),
  8: stack(
    adult({ sex: 'f', hair: 'long', hairColour: 'brown', outfit: 'skirt', mood: 'dizzy', pose: 'hold' }),
    prop('open-book', 62, { y: 14 }),
  ),
  9: stack(
    adult({ sex: 'f', age: 'old', hair: 'bun', outfit: 'granny', mood: 'doubt', pose: 'point' }),
    prop('folding-hand-fan', 58, { x: 50, y: -26 }),
  ),
  10: stack(
    at(person({ hair: 'spiky', outfit: 'vest', shoes: '#E0453A', mood: 'dizzy', pose: 'up', shadow: false }), 0, -92, {
      scale: 0.46,
      turn: 180,
    }),
    line('M-14,-74v24M14,-74v24', '#E0453A', 13),
  ),
  11: stack(
    at(
      person({
        sex: 'f',
        hair: 'bob',
        outfit: 'shirt',
        colour: '#F58FB4',
        mood: 'scared',
        pose: 'kneel',
        shadow: false,
      }),
      -14,
      66,
      { scale: 0.46 },
    ),
    prop('dog', 68, { x: 38, y: 34 }),
  ),
  12: stack(
    adult({ hair: 'crew', outfit: 'suit', mood: 'cry', pose: 'hold' }),
    at(note(['准考'], { width: 56, height: 66 }), 0, 10),
    at(note(['准考'], { width: 56, height: 66, turn: 10 }), 12, 14),
  ),
});
