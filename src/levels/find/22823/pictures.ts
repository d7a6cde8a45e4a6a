/** A wilderness between sofa and television, and the live page on which eight million hearts watch it. */
import {
  aquarium,
  at,
  card,
  cel,
  centred,
  clipTo,
  cushion,
  type Drawing,
  electricFan,
  ellipse,
  fill,
  guest,
  LOOKS,
  ladle,
  line,
  note,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  prop,
  put,
  rod,
  roundRect,
  rug,
  scene,
  shelf,
  shine,
  sofa,
  stack,
  tableLamp,
  television,
  tree,
  words,
} from '../../../../kit/index.ts';

const HERO: PersonOptions = {
  hair: 'spiky',
  outfit: 'vest',
  wears: ['mud', ['headband', '#E0304A']],
  mood: 'scared',
  pose: 'cheeks',
};
const pool = stack(
  cel('M-140,4Q-128,-48 -20,-46Q120,-52 142,-4Q136,48 20,48Q-124,50 -140,4z', '#4FB0DC', {
    inside: line('M-80,-8h44M10,14h56M-40,28h30', '#FFFFFF', 6),
  }),
  prop('fish', 44, { x: 26, y: -12, line: 3 }),
  [-128, -108, 118].map((x, i) =>
    line(path`M${x},${18 - i * 6}v-56M${x + 12},${20 - i * 6}v-40`, i % 2 ? '#4FA84E' : '#3F8F46', 9),
  ),
);
const cliff = cel('M-150,130L-126,10L-140,-8L-104,-96L-40,-150L30,-132L84,-70L76,-50L118,20L150,130z', '#D0875A', {
  inside: stack(
    fill('M-150,40Q-70,22 0,40T150,34V72Q70,88 0,74T-150,80z', '#B56F48'),
    fill('M-130,-40Q-60,-58 0,-42T100,-48V-20Q40,-6 -20,-16T-130,-10z', '#E3A271'),
  ),
});
const cushions = stack(
  [0, 1, 2, 3].map((i) =>
    at(cushion(110, ['#F2B45A', '#FF9AB5', '#7CC7E8', '#9BD98A'][i], i * 8 - 12), i % 2 ? 10 : -8, 70 - i * 46, {
      scale: 0.9,
    }),
  ),
);
const twig = prop('herb', 110, { line: 3.5 });
const MOTHER: PersonOptions = { sex: 'f', hair: 'bob', outfit: 'apron', mood: 'calm', pose: 'up', holds: [twig, twig] };
/** At home the bear wears nothing but its skin, and glasses. */
const FATHER: PersonOptions = {
  hair: 'receding',
  outfit: 'onesie',
  colour: '#9A6540',
  legs: '#9A6540',
  shoes: '#FF9AB5',
  wears: ['glasses'],
  mood: 'wink',
  pose: 'scold',
};
/** Hands up to the light, and what sticks to them. */
const mud = fill(ellipse(0, 0, 11), '#7A4632');
const SHOWS: PersonOptions = {
  armsDo: [{ to: [-56, 236] }, { to: [92, 236] }],
  bears: { leftHand: mud, rightHand: mud },
};
const storm = stack(prop('tornado', 170));
const heartsUp = stack(
  [0, 1, 2, 3, 4, 5, 6].map((i) =>
    prop('red-heart', 30 + (i % 3) * 12, { x: (i % 2) * 40 - 20, y: 110 - i * 38, line: 3 }),
  ),
);
const chat = (text: string, y: number, colour = '#FFFFFF') =>
  stack(
    fill(roundRect(-220, y - 26, 40 + text.length * 27, 52, 24), '#2B2357', { opacity: 0.6 }),
    at(words(text, 26, { colour }), -200 + (text.length * 27) / 2, y),
  );
const far = (x: number, foot: number, height: number): Drawing =>
  cel(path`M${x - 120},${foot}L${x - 60},${foot - height}H${x + 50}L${x + 120},${foot}z`, '#E8A084', { line: 4 });
const wild = scene(
  place('hill', { time: 'evening', things: 'none' }),
  put(stack(far(120, 0, 210), far(900, 0, 260), far(330, 0, 130)), 0, 596),
  put(prop('evergreen-tree', 170), 60, 560),
  put(prop('evergreen-tree', 120), 146, 580),
  put(prop('evergreen-tree', 180), 946, 550),
);
/** What is really there, without people. */
const room = [
  place('livingRoom', { time: 'evening', things: 'none', without: ['pendant'] }),
  put(sofa({ width: 440, cushions: [] }), 590, 560),
  put(shelf([], { width: 190 }), 772, 336),
  put(shelf([], { width: 190 }), 440, 300),
  put(rug({ width: 700, height: 130 }), 500, 700),
] as const;
const heroAtHome = person({ ...HERO, outfit: 'pyjamas', mood: 'happy', pose: 'give', shoes: '#FF9AB5' });

export default pictures('f22823', {
  bg: wild,
  room: scene(...room),
  mother: guest('妈妈', MOTHER),
  father: guest('爸爸', FATHER),
  /** Two small boys before her: a bear and an explorer show their hands. */
  cook: guest('妈妈', {
    ...MOTHER,
    mood: 'doubt',
    look: -1,
    leans: -8,
    holds: [at(ladle(150), 0, 0, { turn: -30 }), undefined],
    armsDo: [{ to: [-104, 250] }, 'hips'],
    bears: {
      face: at(
        stack(at(twig, -70, -96, { scale: 0.6, turn: -30 }), at(twig, 66, -100, { scale: 0.6, turn: 30 })),
        0,
        0,
      ),
    },
  }),
  bear: guest('爸爸', { ...FATHER, animal: 'bear', wears: [], mood: 'shy', look: 1, ...SHOWS }),
  washed: guest('主播', { ...HERO, outfit: 'pyjamas', mood: 'shy', look: 1, shoes: '#FF9AB5', ...SHOWS }),
  granny: guest('奶奶', { ...LOOKS.grandma, mood: 'love', pose: 'phone' }),
  dinner: scene(
    place('livingRoom', { size: 'full', time: 'evening', things: 'none', without: ['pendant', 'sofa'] }),
    put(shine(420, '#FFCB6B', 0.7), 330, 900),
  ),
  /** Sunset, storm, lake and cliff have all found work. */
  table: stack(
    cel('M-190,-10h26v130h-26zM164,-10h26v130h-26z', '#A8673A'),
    cel(ellipse(0, -20, 260, 52), '#D99A57'),
    at(prop('pot-of-food', 150), -10, -84),
    at(tableLamp(), -176, -30),
    at(electricFan(170), 76, -112),
  ),
  /** Still on the air: eight million hearts for dirty hands. */
  online: stack(
    at(
      stack(
        rod('M0,0L-44,110M0,0L44,110M0,0V110', '#3D2436', 9),
        cel(roundRect(-96, -62, 192, 116, 16), '#2B2357'),
        fill(roundRect(-84, -52, 168, 96, 8), '#FFB38A'),
        at(words('直播中', 38, { colour: '#FFFFFF', line: 5 }), 0, -2),
      ),
      214,
      1270,
    ),
    Array.from({ length: 16 }, (_, i) =>
      prop('red-heart', 34 + (i % 4) * 14, { x: 200 + Math.sin(i * 1.9) * (24 + i * 3), y: 1180 - i * 46 }),
    ),
  ),
  mosquito: prop('mosquito', 54),
  cactus: prop('cactus', 84),
  hero: guest('主播', HERO),
  heroSeen: person(HERO),
  heroAtHome,
  tripod: stack(
    line('M0,0L-34,70M0,0L34,70M0,0V70', '#3D2436', 11),
    prop('mobile-phone', 84, { turn: 90, y: -14 }),
    cel(ellipse(40, -46, 13), '#E0304A', { line: 3 }),
  ),
  fake1: centred(tree({ size: 1.5 })),
  fake2: centred(
    at(
      person({
        animal: 'bear',
        outfit: 'onesie',
        colour: '#9A6540',
        legs: '#9A6540',
        shoes: '#FF9AB5',
        mood: 'angry',
        pose: 'up',
        shadow: false,
      }),
      0,
      0,
      { scale: 0.56 },
    ),
  ),
  fake3: pool,
  fake4: storm,
  fake5: stack(fill(ellipse(0, 0, 110), '#FFE9A0', { opacity: 0.5 }), cel(ellipse(0, 0, 72), '#FFB84A')),
  fake6: cliff,
  page: stack(
    cel(roundRect(-290, -430, 580, 860, 50), '#43365C'),
    at(clipTo(at(wild, 0, 0, { scale: 1.06 }), 'M-262,-392H262V392H-262z'), 0, 0),
    at(person(HERO), -50, 190, { scale: 0.94 }),
    cel(ellipse(130, 236, 124, 62), '#4FB0DC'),
    at(television({ width: 110, showing: 'cow-face' }), 130, 196, { turn: 180, opacity: 0.75 }),
    at(
      stack(
        cel('M-64,0H64Q54,44 0,44Q-54,44 -64,0z', '#FFFFFF'),
        prop('watermelon', 44, { x: -26, y: -14 }),
        prop('red-apple', 40, { x: 20, y: -14 }),
      ),
      -196,
      190,
    ),
    at(heartsUp, 180, -60),
    chat('太野了', 260),
    chat('开饭了，洗手', 330, '#FFE066'),
    at(words('热度 856万', 32, { colour: '#FFFFFF', line: 4 }), -130, -350),
  ),
  1: centred(at(person({ ...MOTHER, shadow: false }), 0, 0, { scale: 0.56 })),
  2: centred(at(person({ ...FATHER, shadow: false }), 0, 0, { scale: 0.56 })),
  3: aquarium(190, [prop('tropical-fish', 50)]),
  4: electricFan(190),
  5: tableLamp(),
  6: cushions,
  7: prop('watermelon', 80),
  8: at(note(['开饭了'], { width: 92, height: 56, size: 26, colour: '#FFE066' }), 0, 0),
  9: television({ width: 110, showing: 'cow-face' }),
  10: prop('sparkling-heart', 80),
  banner: card.halves(
    [card.ground('plain', '#FF9E6A'), [prop('bear', 120), 70, 90]],
    [
      card.ground('plain', '#9ED8C8'),
      [
        person({
          hair: 'receding',
          wears: [['blanket', '#9A6540'], 'glasses'],
          outfit: 'pyjamas',
          mood: 'wink',
          shadow: false,
        }),
        232,
        340,
        { scale: 0.84 },
      ],
    ],
    16,
  ),
});
