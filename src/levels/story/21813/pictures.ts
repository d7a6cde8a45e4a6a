/** A car with two people and one more excuse than it can carry; then a pond. */
import {
  at,
  bottle,
  bust,
  C,
  card,
  cel,
  clipTo,
  clothes,
  ellipse,
  fill,
  guest,
  line,
  lotusLeaf,
  note,
  ownScene,
  type PersonOptions,
  person,
  phone,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const wife: PersonOptions = { sex: 'f', hair: 'bob', outfit: 'dress', colour: '#5CC9A8', mood: 'doubt' };
const husband: PersonOptions = { hair: 'fringe', outfit: 'shirt', colour: '#7FB6E8', mood: 'shy', wears: ['glasses'] };
const seller: PersonOptions = {
  hair: 'curly',
  outfit: 'dungarees',
  colour: '#F2B44C',
  wears: [['cap', '#E0453A']],
  mood: 'happy',
};
const cook: PersonOptions = {
  strong: true,
  hair: 'crew',
  outfit: 'chef',
  mood: 'shy',
  wears: [['headband', '#FFFFFF']],
};
const mother: PersonOptions = {
  sex: 'f',
  hair: 'curly',
  hairColour: 'blonde',
  outfit: 'dress',
  colour: '#E8455E',
  mood: 'smug',
  wears: ['lips'],
};
const balloon = (colour: string, x: number, y: number) =>
  stack(
    line(`M${x},${y + 40}Q${x / 2},${y / 2 + 60} 0,150`, '#3D2436', 3),
    cel(ellipse(x, y, 34, 42), colour, { inside: fill(ellipse(x - 10, y - 14, 8, 12), '#FFFFFF', { opacity: 0.6 }) }),
  );
const COLOURS = [C.red, C.yellow, C.blue, C.green, C.pink, C.purple, C.orange, C.teal];
const bunch = (count: number, size = 1) =>
  at(
    stack(
      Array.from({ length: count }, (_, i) =>
        balloon(COLOURS[i % COLOURS.length] ?? C.red, ((i * 59) % 190) - 95, -((i * 43) % 150)),
      ),
    ),
    0,
    0,
    { scale: size },
  );
const car = at(prop('automobile', 340), 0, 0);
const dash = stack(
  cel('M-520,30Q0,-30 520,30V200H-520z', '#4A3F60'),
  line('M190,150Q200,50 300,48Q400,50 410,150', '#3D2436', 34),
  line('M190,150Q200,50 300,48Q400,50 410,150', '#6B5F80', 22),
);
/** The pond, through the car's window. */
const pond = ownScene(
  fill('M0,0H1000V780H0z', '#FFCF9A'),
  fill(ellipse(760, 150, 54), '#FFF0B8'),
  fill('M0,330Q250,280 500,320T1000,310V430H0z', '#7FB85A'),
  fill('M0,400H1000V780H0z', '#4FA8A8'),
  line('M60,470h90M320,440h70M700,460h110M520,540h80', '#BFE6E2', 6),
  [
    at(lotusLeaf({ width: 170, flower: true }), 190, 520),
    at(lotusLeaf({ width: 140 }), 850, 500),
    at(lotusLeaf({ width: 120, flower: true }), 420, 450),
  ],
);
const frame = stack(
  fill(
    'M-500,-390H500V390H-500zM-335,-250V200Q-335,240 -285,240H285Q335,240 335,200V-250Q335,-300 285,-300H-285Q-335,-300 -335,-250z',
    '#4A3F60',
  ),
  line(roundRect(-335, -300, 670, 540, 50), '#3D2436', 9),
  line(roundRect(-349, -314, 698, 568, 62), '#6B5F80', 12),
  cel(roundRect(-90, 290, 180, 34, 14), '#6B5F80'),
);
const water = stack(
  fill('M-520,0Q-390,-26 -260,0T0,0T260,0T520,0V900H-520z', '#3FA3B5', { opacity: 0.78 }),
  line('M-520,0Q-390,-26 -260,0T0,0T260,0T520,0', '#E0FBFF', 8),
);
const policy = note(['人寿保险', '投保人', '受益人：丈母娘'], { width: 420, height: 470, turn: -3 });
const chat = stack(
  phone([], { height: 540 }),
  at(cel(roundRect(-110, -30, 200, 60, 14), '#FFFFFF', { line: 4 }), 0, -70),
  at(words('今天练倒车吗', 27, { colour: '#3D2436' }), -10, -70),
  at(words('教练', 26, { colour: '#3D2436' }), 0, -170),
  at(prop('kiss-mark', 60), 60, 20),
);
const learner = stack(
  at(prop('taxi', 230), 0, 0),
  at(cel(roundRect(-46, -24, 92, 44, 6), '#FFFFFF', { line: 4 }), 0, -86),
  at(words('教练', 26, { colour: '#E0453A' }), 0, -86),
);
const cake = stack(
  line('M0,70V-10', '#3D2436', 18),
  line('M0,70V-10', '#C98A4E', 10),
  cel(roundRect(-46, -56, 92, 56, 12), '#A8714C'),
  fill(roundRect(-46, -56, 26, 56, 12), '#FFF6E3'),
);
const popped = stack(
  cel('M-30,-10L-10,-34L0,-12L16,-36L30,-6L14,8L22,26L0,16L-20,28L-14,8z', C.pink, { line: 4 }),
  line('M0,18Q10,40 -4,64', '#3D2436', 3),
);
export default pictures('f21813', {
  bgscene0: scene(place('car', { time: 'evening', things: 'furniture' })),
  bgpond1: pond,
  bgcollar: ownScene(
    at(pond, 500, 390),
    at(person({ ...husband, pose: 'shrug', mood: 'talk' }), 640, 640, { scale: 0.94 }),
    at(frame, 500, 390),
    at(bust({ ...wife, mood: 'angry' }, 40), 270, 596, { scale: 0.94 }),
    at(water, 500, 560),
  ),
  bghole: ownScene(
    at(pond, 500, 390),
    at(person({ ...cook, pose: 'cheer', holds: [cake, undefined] }), 640, 640, { scale: 0.94 }),
    at(frame, 500, 390),
    at(bust({ ...wife, mood: 'shock' }, 40), 270, 500, { scale: 0.94 }),
    at(water, 500, 470),
    prop('fish', 90, { x: 470, y: 560 }),
    prop('frog', 80, { x: 640, y: 430 }),
  ),
  bgup: scene(
    place('road.fields', { time: 'evening', things: 'none' }),
    put(bunch(26, 1.5), 400, 250),
    put(car, 400, 540),
    put(learner, 640, 700),
    put(at(bust(mother, 20), 0, 0, { scale: 0.5 }), 650, 640),
  ),
  wife: guest('太太', { ...wife, pose: 'sit', look: 1 }),
  husband: guest('先生', { ...husband, pose: 'sit', look: -1 }),
  dash,
  frame,
  water,
  outside: guest('先生', { ...husband, pose: 'wave', mood: 'scared' }),
  seller: guest('卖气球的', { ...seller, pose: 'hold' }),
  cook: guest('打年糕的', { ...cook, pose: 'bow' }),
  mother: guest('丈母娘', mother),
  me: guest('太太', { ...wife, back: true }),
  mirror: stack(
    line('M0,-70V-24', '#3D2436', 9),
    cel(roundRect(-92, -28, 184, 58, 18), '#BFE3F2'),
    prop('kiss-mark', 46, { x: 40 }),
  ),
  curl: line('M-14,26Q-22,-4 0,-2Q18,2 8,14Q-6,18 0,-18Q8,-32 22,-22', '#F2B82E', 7),
  slip: note([], { width: 50, height: 60, turn: 10 }),
  policy,
  lit: prop('mobile-phone', 62),
  truck: stack(
    cel(roundRect(-104, -76, 208, 150, 18), '#F4F2FF'),
    cel(roundRect(-86, -40, 172, 60, 12), '#BFE3F2'),
    clipTo(at(bust({ ...cook, mood: 'shock' }, 20), 0, 44, { scale: 0.46 }), roundRect(-86, -40, 172, 60, 12)),
    line(roundRect(-86, -40, 172, 60, 12), '#3D2436', 5),
    at(words('年糕', 30, { colour: '#E0453A' }), 0, -58),
    [-76, 76].map((x) => cel(ellipse(x, 46, 17), C.yellow)),
  ),
  chat,
  bunch: bunch(12),
  coil: prop('knot', 76),
  bottle: bottle('氧气', { height: 110, colour: '#5FB6E8' }),
  popped,
  leaf: lotusLeaf({ width: 150 }),
  1: prop('kiss-mark', 74),
  2: at(prop('seat', 84), 0, 0),
  3: line('M-24,44Q-36,-6 0,-4Q30,2 14,24Q-10,30 0,-30Q12,-52 36,-36', '#F2B82E', 11),
  4: at(policy, 0, 0, { scale: 0.18 }),
  5: lotusLeaf({ width: 90, flower: true }),
  6: at(chat, 0, 0, { scale: 0.2 }),
  7: prop('sweat-droplets', 74),
  8: prop('knot', 80),
  9: popped,
  10: bottle('氧气', { height: 92, colour: '#5FB6E8' }),
  11: at(clothes({ outfit: 'chef' }), 0, 120, { scale: 0.5 }),
  12: stack(cel(ellipse(0, 0, 40), '#FBCBA6'), line('M-26,-12H22M-24,2H26M-20,16H18', '#E08A7A', 5)),
  13: cake,
  banner: card.plain('#6FC3D9', [bunch(18, 0.72), 150, 66], [at(prop('automobile', 150), 0, 0), 150, 140]),
});
