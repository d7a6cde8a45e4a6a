/** One bus stop from eight to seventy-five; it rains, and the umbrella gets older too. */
import {
  arm,
  at,
  awaited,
  bench,
  cel,
  guest,
  hotWaterBottle,
  line,
  note,
  onFeet,
  type PersonOptions,
  path,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  scene,
  stack,
  tree,
  words,
} from '../../../../kit/index.ts';

const RED = '#E8455E';
/** So many of its five panels are left; the rest are bare ribs. */
const umbrella = (panels: readonly (string | undefined)[], handle = true) => {
  const edge = (i: number) => -130 + i * 52;
  return stack(
    handle && [
      line('M0,-100V96q0,24 -20,24t-20,-20', '#3D2436', 17),
      line('M0,-100V96q0,24 -20,24t-20,-20', '#B5713F', 8),
    ],
    line([0, 1, 2, 3, 4, 5].map((i) => path`M0,-110Q${edge(i) * 0.95},-92 ${edge(i)},0`).join(''), '#3D2436', 5),
    panels.map((colour, i) => {
      const [a, b] = [edge(i), edge(i + 1)];
      return (
        colour &&
        cel(path`M0,-110Q${a * 0.95},-92 ${a},0Q${(a + b) / 2},-22 ${b},0Q${b * 0.95},-92 0,-110z`, colour, {
          shift: [0, 0],
        })
      );
    }),
    cel(roundRect(-5, -126, 10, 20, 4), '#B5713F', { line: 3 }),
  );
};
const carved = (text: string) =>
  stack(
    cel(roundRect(-300, -130, 600, 260, 40), '#FFF6E3'),
    cel(roundRect(-270, -64, 540, 128, 60), '#B5713F', { inside: line('M-250,-34H250M-250,34H250', '#96592E', 6) }),
    at(words(text, 88, { colour: '#5E331E' }), 0, 0),
  );
const board = (text: string, colour: string) =>
  stack(
    cel(roundRect(-230, -150, 460, 300, 26), colour),
    cel(roundRect(-200, -120, 400, 240, 14), '#FFFFFF'),
    at(words(text, 84), 0, 0),
  );
const bag = (colour: string) =>
  stack(
    cel('M-34,40V-14Q-34,-46 0,-46Q34,-46 34,-14V40z', colour),
    cel(roundRect(-22, 2, 44, 30, 8), '#FFF6E3', { line: 3 }),
  );
const dinner = stack(prop('lunch-box', 88), at(note(['一人份'], { width: 76, height: 36 }), 0, 40));
const slips = stack(
  at(note(['往东'], { width: 92, height: 50, colour: '#FFE08A', turn: -8 }), -46, 0),
  at(note(['往西'], { width: 92, height: 50, colour: '#A8E0F2', turn: 7 }), 46, 4),
);
const old = (colour: string) => cel('M-22,8Q-20,-14 0,-12Q10,4 30,4Q42,8 40,18H-22z', colour);
const timetable = at(
  stack(
    cel(roundRect(-90, -110, 180, 220, 10), '#FFFFFF'),
    at(words('9路', 54, { colour: '#2B9F95' }), 0, -66),
    line('M-60,-10H60M-60,24H60M-60,58H20', '#8A7A9C', 9),
  ),
  0,
  0,
  { turn: 180 },
);
const pole = stack(
  cel(roundRect(-9, -330, 18, 330, 4), '#96592E'),
  cel(roundRect(-46, -330, 92, 84, 8), '#D9A066'),
  at(words('站', 54, { colour: '#5E331E' }), 0, -288),
);
const him: PersonOptions = { hair: 'short', hairColour: 'brown' };
const her: PersonOptions = { sex: 'f', hair: 'tail', hairColour: 'black' };
/** What became of one bus stop: a pole in the fields, a street at dawn, a rush hour, a line that no longer runs, and sunshine. */
const STOPS = {
  bg1: scene(
    place('field.rice', { weather: 'rain', things: 'none' }),
    put(cel('M-20,0Q260,-34 520,-8T1040,-20V260H-20z', '#C9A06A'), 0, 592),
    put(tree({ size: 1.9, colour: '#4FA35A' }), 130, 640),
    put(pole, 790, 640),
    put(onFeet(prop('tractor', 170)), 600, 596),
  ),
  bg2: scene(
    place('street', { weather: 'rain', time: 'dawn', things: 'none', signs: ['早点', '书店', '照相', '邮局'] }),
    put(onFeet(prop('bus', 400)), 200, 610),
    put(onFeet(prop('bus', 400, { flip: true })), 800, 610),
  ),
  bg3: scene(
    place('busStop', { weather: 'rain', time: 'evening', accent: '#D9604C', without: ['shelter', 'bin'] }),
    put(onFeet(prop('trolleybus', 600)), 500, 622),
  ),
  bg4: scene(
    place('busStop', { weather: 'rain', time: 'night', accent: '#7A8FB5', age: 'old', signs: ['停开'] }),
    put(onFeet(prop('black-cat', 84)), 250, 318),
  ),
  bg5: scene(
    place('busStop', { accent: '#5CB85C', without: ['shelter', 'bin'] }),
    put(prop('rainbow', 460), 800, 330),
    put(onFeet(prop('oncoming-bus', 150)), 500, 560),
    put(bench({ width: 620 }), 500, 650),
  ),
};

export default pictures('f21725', {
  ...STOPS,
  ...awaited('him1', '他', { ...him, age: 'child', outfit: 'school', mood: 'shy', pose: 'give', look: 1 }),
  ...awaited('her1', '她', {
    ...her,
    age: 'child',
    hair: 'twin',
    outfit: 'school',
    mood: 'doubt',
    pose: 'crossed',
    look: -1,
  }),
  ...awaited('him2', '他', { ...him, age: 'teen', outfit: 'sport', mood: 'shy', pose: 'bow', look: -1 }),
  ...awaited('her2', '她', { ...her, age: 'teen', outfit: 'shirt', mood: 'calm', pose: 'wave', look: 1 }),
  ...awaited('him3', '他', { ...him, outfit: 'checked', mood: 'shock', pose: 'shrug', look: 1 }),
  ...awaited('her3', '她', { ...her, outfit: 'coat', colour: '#F2B45A', mood: 'smug', pose: 'hips', look: -1 }),
  ...awaited('him4', '他', {
    ...him,
    hairColour: 'grey',
    outfit: 'coat',
    mood: 'calm',
    pose: 'think',
    look: 1,
    wears: ['glasses'],
  }),
  ...awaited('her4', '她', {
    ...her,
    hair: 'bob',
    hairColour: 'grey',
    outfit: 'winter',
    mood: 'calm',
    pose: 'crossed',
    look: -1,
  }),
  ...awaited('him5', '他', {
    ...him,
    age: 'old',
    hairColour: 'white',
    outfit: 'checked',
    mood: 'happy',
    pose: 'sit',
    look: 1,
  }),
  ...awaited('her5', '她', { ...her, age: 'old', hair: 'bun', outfit: 'granny', mood: 'happy', pose: 'sit', look: -1 }),
  nephew: guest('外甥', { age: 'child', hair: 'spiky', outfit: 'raincoat', mood: 'happy' }),
  niece: guest('侄女', { age: 'child', sex: 'f', hair: 'twin', outfit: 'raincoat', colour: '#FF9AB5', mood: 'doubt' }),
  umbrella1: umbrella([RED, RED, RED, undefined, RED]),
  handle1: carved('我 的'),
  wet: prop('sweat-droplets', 84, { flip: true }),
  bags: stack(at(bag('#4D7BD6'), -30, 0, { turn: 8 }), at(bag('#F58FB4'), 32, 2, { turn: -8 })),
  umbrella2: stack(umbrella([RED, RED, RED, RED, RED]), line('M0,-110Q28,-90 26,6', '#FFCB3D', 8)),
  tickets: slips,
  letter: prop('love-letter', 76),
  letterBig: note(['你好'], { width: 420, height: 460, turn: -3, size: 120 }),
  pen: prop('fountain-pen', 76),
  folded: prop('closed-umbrella', 130),
  umbrella3: umbrella([RED, RED, '#F2B45A', RED, RED]),
  patchBig: stack(
    cel(roundRect(-290, -220, 580, 440, 40), RED),
    cel(roundRect(-130, -120, 260, 240, 8), '#F2B45A', {
      inside: line('M-130,-60H130M-130,0H130M-130,60H130M-66,-120V120M0,-120V120M66,-120V120', '#B5713F', 11),
    }),
    line(roundRect(-146, -136, 292, 272, 10), '#FFFFFF', 7, { dash: '20 14' }),
  ),
  shoe: prop('mans-shoe', 84, { turn: 20 }),
  badge: note(['接'], { width: 50, height: 50 }),
  badgeBig: board('姑姑接', '#FF86AE'),
  timetable,
  dinners: stack(at(dinner, -54, 0), at(dinner, 54, 0)),
  newUmbrella: prop('closed-umbrella', 150),
  oldUmbrella: at(umbrella([RED, undefined, '#F2B45A', RED, undefined]), 0, 0, { scale: 0.7, turn: -14 }),
  handle4: stack(carved('我   的'), at(words('们', 76, { colour: RED }), 0, -8)),
  umbrella5: umbrella([undefined, undefined, '#F2B45A', undefined, undefined]),
  warm: hotWaterBottle(84),
  shoes: stack([-120, -56, 56, 120].map((x, i) => at(old(i < 2 ? '#7A4632' : '#9B5A8C'), x, 0, { flip: i % 2 === 0 }))),
  banner: poster(
    '#7FA8D6',
    'stripes',
    [umbrella([RED, RED, RED, undefined, RED]), 151, 92, { scale: 0.84 }],
    [arm('point', { sleeve: '#4D7BD6', size: 0.62 }), 132, 146],
    [at(arm('point', { sleeve: '#F58FB4', size: 0.62 }), 0, 0, { flip: true }), 172, 150],
  ),
});
