/** The morning of the village's pumpkin prize, and three places where people have something to hide. */
import {
  at,
  awaited,
  cel,
  clothBanner,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  guest,
  hand,
  LOOKS,
  lightCone,
  line,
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
  steaming,
  tapeMeasure,
  wellingtons,
} from '../../../../kit/index.ts';

const AUNTIE: PersonOptions = { sex: 'f', hair: 'bun', hairColour: 'grey', outfit: 'flowered', colour: '#E8709A' };
const RIVAL: PersonOptions = {
  age: 'old',
  hair: 'crew',
  outfit: 'vest',
  wears: ['strawHat', 'moustache'],
  legs: '#5A6A8C',
};
const JUDGE: PersonOptions = {
  hair: 'receding',
  outfit: 'suit',
  colour: '#5B4AA8',
  wears: ['glasses', ['sash', '#E8455E']],
};
const LAD: PersonOptions = { hair: 'spiky', outfit: 'dungarees', skin: 'tan' };
const lobe = (x: number, rx: number, ry: number, colour: string) => cel(ellipse(x, 0, rx, ry), colour);
const pumpkin = stack(
  at(groundShadow(420, 40), 0, 112),
  lobe(-140, 70, 96, '#E8792B'),
  lobe(140, 70, 96, '#E8792B'),
  lobe(-80, 78, 112, '#F58B33'),
  lobe(80, 78, 112, '#F58B33'),
  lobe(0, 76, 120, '#FF9F45'),
  cel('M-14,-112Q-20,-150 14,-160L30,-146Q10,-136 16,-110z', '#5C8A3A'),
  cel('M-70,-60L-30,-78L-14,-40L22,-70L60,-44L40,-6L74,26L30,44L12,84L-18,52L-58,60L-40,14L-80,-8z', '#8A3F14', {
    inside: fill(ellipse(0, 46, 84, 44), '#FFD66B'),
  }),
);
const soup = stack(
  cel('M-44,-34Q0,-50 46,-32Q40,0 60,30Q0,56 -62,32Q-40,0 -44,-34z', '#FFD66B'),
  prop('poultry-leg', 56, { x: 4, y: -8 }),
);
const fence = stack(
  [-58, -20, 20, 58].map((x, i) =>
    at(cel(roundRect(-11, -40, 22, 84, 6), '#C98A4E'), x, i % 2 ? 8 : 0, { turn: 62 + i * 9 }),
  ),
  at(cel(roundRect(-80, -8, 160, 16, 5), '#A86A34'), 0, 10, { turn: 6 }),
);
const scoreCard = (size: number) =>
  note(['她 零', '我 二十'], { width: size, height: size * 0.8, turn: -5, size: size * 0.24 });
const kettle = stack(
  line('M36,20L104,-44', '#3D2436', 19),
  line('M36,20L104,-44', '#9AA6B8', 10),
  line('M-40,-30Q-92,-30 -84,24Q-78,44 -42,40', '#3D2436', 17),
  line('M-40,-30Q-92,-30 -84,24Q-78,44 -42,40', '#7A4632', 8),
  cel('M-46,-40H46L56,50Q0,64 -56,50z', '#9AA6B8'),
  cel(ellipse(0, -44, 44, 12), '#C9D3E2'),
);
const greasy = stack(
  fill(ellipse(0, 0, 62, 66), '#FFE9A0', { opacity: 0.7 }),
  at(hand('open', { size: 0.8, skin: '#F2C14E' }), 0, 0, { turn: -90 }),
);
const open_ = (lines: string[], colour: string, ink?: string) =>
  note(lines, { width: 470, height: 330, colour, ink, turn: -3, size: 82 });
const basket = stack(
  cel('M-66,-16H66L50,50H-50z', '#D9A066', {
    inside: line('M-60,6H60M-56,28H56M-30,-16L-24,50M0,-16V50M30,-16L24,50', '#A8764A', 5),
  }),
  cel(ellipse(0, -16, 66, 16), '#8A5A3C'),
);
const icon = (drawing: Drawing) => drawing;

export default pictures('f21726', {
  bg1: scene(place('village', { time: 'dawn' }), put(clothBanner('南瓜大赛'), 500, 190)),
  bg2: scene(
    place('countryYard', { time: 'dawn' }),
    put(lightCone(560, { width: 460 }), 500, 130, { turn: 90, lit: true }),
    put(steaming(wellingtons(110)), 250, 660, { lit: true }),
    put(steaming(stack(prop('mans-shoe', 84, { x: -34 }), prop('mans-shoe', 84, { x: 34 }))), 750, 680, { lit: true }),
    put(steaming(stack(prop('running-shoe', 84, { x: -34 }), prop('running-shoe', 84, { x: 34 }))), 500, 740, {
      lit: true,
    }),
  ),
  bgsoup: scene(
    place('countryYard', { time: 'evening', without: ['table', 'stoolLeft', 'stoolRight'] }),
    ...[JUDGE, RIVAL, LAD, LOOKS.duanAn].map((look, i) =>
      put(
        person({
          ...look,
          mood: i === 3 ? 'shy' : 'love',
          pose: 'eat',
          holds: [prop('bowl-with-spoon', 62), undefined],
        }),
        230 + i * 180,
        690,
        { scale: 0.84 },
      ),
    ),
    put(steaming(prop('pot-of-food', 190)), 500, 676),
  ),
  bg2a: scene(place('countryHall.warm', { time: 'dawn' })),
  bg2b: scene(place('stage.openAir', { signs: ['谁都别尝'] })),
  bg2c: scene(place('stalls.market', { time: 'dawn' })),
  bg3: scene(place('field.melons', { time: 'evening' }), put(prop('pot-of-food', 130), 500, 640)),
  ...awaited('auntie', '大妈', { ...AUNTIE, mood: 'cry', pose: 'cheeks' }),
  ...awaited('rival', '老对手', { ...RIVAL, mood: 'scared', pose: 'hips' }),
  ...awaited('judge', '评委', { ...JUDGE, mood: 'doubt', pose: 'think' }),
  ...awaited('lad', '小伙', { ...LAD, mood: 'sad', pose: 'up' }),
  real1: guest('老对手', { ...RIVAL, mood: 'doubt', pose: 'crossed' }),
  real2: guest('评委', { ...JUDGE, mood: 'smug', pose: 'hips' }),
  real3: guest('小伙', { ...LAD, mood: 'shy', pose: 'wave' }),
  happyRival: guest('老对手', { ...RIVAL, mood: 'shy', pose: 'bow', look: 1 }),
  happyAuntie: guest('大妈', { ...AUNTIE, mood: 'happy', pose: 'give', look: -1 }),
  pumpkin,
  score: scoreCard(420),
  diary: prop('notebook-with-decorative-cover', 96),
  page: open_(['她又第二', '我吃不下饭'], '#FFF1C9'),
  cloth: cel('M-76,-80Q0,-100 76,-80L84,74Q40,92 0,74Q-40,92 -84,74z', '#E8455E', {
    inside: line('M-30,-84V80M30,-84V80', '#B82E46', 6),
  }),
  marks: open_(['南瓜：十分', '怕手抖'], '#FFFFFF', '#C23A3A'),
  apron: cel('M-46,-44H46L58,52Q0,70 -58,52z', '#FFFFFF', { inside: line('M-34,-6H34V30H-34z', '#C9B4A0', 5) }),
  love: open_(['亲爱的瓜', '你又圆了'], '#FFD9E6'),
  36: fence,
  37: soup,
  38: scoreCard(110),
  39: at(icon(prop('1st-place-medal', 84)), 0, 0, { turn: 24 }),
  1: greasy,
  2: kettle,
  3: stack(cel(ellipse(-44, 0, 26, 18), '#8A5A3A', { line: 3 }), cel(ellipse(44, 4, 26, 18), '#8A5A3A', { line: 3 })),
  4: prop('notebook-with-decorative-cover', 90),
  5: tapeMeasure(110),
  6: prop('spoon', 92, { turn: -20 }),
  7: stack(
    cel('M0,-18Q16,0 0,18Q-16,0 0,-18z', '#FFF6E3', { line: 3 }),
    cel('M24,-8Q36,6 22,20Q12,6 24,-8z', '#FFF6E3', { line: 3 }),
  ),
  8: note(['十分'], { width: 100, height: 110, ink: '#C23A3A' }),
  9: basket,
  10: prop('balance-scale', 100),
  11: note(['南瓜饼', '划了'], { width: 110, height: 100, ink: '#C23A3A' }),
  12: prop('love-letter', 76),
  banner: poster(
    '#8FC7E8',
    'floor',
    [pumpkin, 151, 112, { scale: 0.72 }],
    [prop('collision', 60), 258, 40],
    [prop('poultry-leg', 64), 44, 56, { turn: -30 }],
  ),
});
