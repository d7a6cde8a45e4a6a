/** The back door of an aquarium at midnight, cold air in the gap, and a penguin with a packed suitcase. */
import {
  at,
  bust,
  card,
  cel,
  clothes,
  crowd,
  door,
  ellipse,
  fill,
  guest,
  handcuffs,
  line,
  type PersonOptions,
  person,
  pictures,
  place,
  porthole,
  prop,
  put,
  roundRect,
  scene,
  stack,
  throng,
  thud,
} from '../../../../kit/index.ts';

const SUIT: PersonOptions = { animal: 'penguin', age: 'child' };
const back = () =>
  scene(
    place('officeFloor.lobby', {
      time: 'evening',
      things: 'none',
      wall: '#6FA3CC',
      floor: '#8FA3C9',
      signs: ['水族馆后门'],
    }),
    put(porthole({ size: 170 }), 250, 250),
    put(prop('fish', 90), 250, 250),
    put(porthole({ size: 170 }), 790, 250),
    put(prop('octopus', 96), 790, 250),
    put(door({ width: 210, height: 330, colour: '#8FA3C4' }), 520, 508),
  );
const sailor: PersonOptions = {
  outfit: 'tee',
  colour: '#FFFFFF',
  hair: 'short',
  wears: [['beret', '#FFFFFF'], 'goatee'],
  skin: 'tan',
  mood: 'smug',
  pose: 'wave',
};
const ices: PersonOptions = {
  hair: 'curly',
  outfit: 'apron',
  colour: '#FF86AE',
  wears: [['cap', '#FF86AE']],
  mood: 'happy',
  pose: 'give',
};
const rain: PersonOptions = { as: 'rain', mood: 'doubt', pose: 'stand' };
const stripes = (tall: boolean) =>
  stack(
    cel(roundRect(-40, -34, 80, 68, 8), '#FFFFFF', { line: 4 }),
    [-22, 0, 22].map((d) => (tall ? line(`M${d},-31V31`, '#FF5C8A', 9) : line(`M-37,${d}H37`, '#2F5FA8', 9))),
  );
const iceBox = stack(
  cel(roundRect(-80, -56, 160, 112, 12), '#FFFFFF', {
    inside: stack([-50, -10, 30].map((x) => fill(`M${x},-56h20v112h-20z`, '#FF9FB8'))),
  }),
  cel(roundRect(-86, -70, 172, 24, 8), '#5FC3E8'),
  prop('fluent:ice', 54, { y: 8 }),
);
const flipper = stack(
  cel('M-34,-16Q10,-30 40,-6Q46,6 34,12Q0,18 -34,16z', '#3D4A6E'),
  fill('M-20,6Q8,10 30,4L26,10Q0,16 -20,14z', '#FFFFFF', { opacity: 0.4 }),
);
const tattoo = stack(
  line('M-14,0Q-2,-12 10,0Q-2,12 -14,0M10,0L17,-7V7z', '#2F5FA8', 5),
  fill(ellipse(-7, -2, 2.5), '#2F5FA8'),
);
const ketchup = fill(ellipse(0, 0, 13, 8) + ellipse(10, 10, 6), '#E0303F');
const bandage = stack(
  cel('M-18,-10Q0,-16 18,-10V14Q0,30 -18,14z', '#FF8FA8', { line: 4 }),
  line('M-20,-2L20,6M-20,8L20,-6', '#FFF6E3', 9),
  line('M-20,-2L20,6M-20,8L20,-6', '#3D2436', 1.5, { opacity: 0.5 }),
);
export default pictures('f21805', {
  bgvisitor1: back(),
  bgbuffet: scene(
    place('restaurant.belt', { time: 'evening' }),
    put(throng(crowd(5, 6), { width: 640, rows: 1, scale: 0.62 }), 500, 560),
    put(
      stack(
        cel(ellipse(0, 0, 190, 44), '#DDF0FA'),
        [-130, -70, 80, 140].map((x, i) =>
          prop(['fish', 'shrimp', 'lobster', 'lemon'][i] ?? 'fish', 80, { x, y: -14 }),
        ),
        at(person({ ...SUIT, mood: 'shock', wears: ['bowTie'] }), 0, 4, { scale: 0.9 }),
      ),
      500,
      690,
    ),
  ),
  bgicebox: scene(
    place('street', { time: 'day' }),
    put(at(iceBox, 0, 0, { scale: 2.5 }), 500, 590),
    put(
      at(
        bust(
          {
            ...SUIT,
            mood: 'shy',
            wears: [
              ['scarf', '#E0453A'],
              ['lanyard', '#3F6FC8'],
            ],
          },
          60,
        ),
        0,
        0,
        { scale: 1.1 },
      ),
      500,
      420,
    ),
    put(person(ices), 800, 730, { scale: 0.9 }),
  ),
  bgship: scene(
    place('boat.ferry', { time: 'dawn' }),
    put(person({ ...rain, mood: 'happy' }), 640, 650, { scale: 0.84 }),
    put(person({ ...SUIT, mood: 'love' }), 420, 660, { scale: 0.86 }),
    put(person({ ...SUIT, mood: 'happy', wears: [['scarf', '#5CC94C']] }), 520, 660, { scale: 0.86 }),
    put(prop('fluent:ice', 120), 200, 640),
  ),
  penguin: guest('企鹅', {
    ...SUIT,
    mood: 'doubt',
    look: 1,
    wears: [['scarf', '#E0453A']],
    holds: [prop('luggage', 90), undefined],
  }),
  role1: guest('海员', {
    ...sailor,
    bears: {
      chest: line('M-60,-10H60M-60,8H60M-60,26H60M-60,44H60M-60,62H60', '#2F5FA8', 7),
      face: at(ketchup, 20, 30),
      rightArm: tattoo,
      leftHand: line('M-20,-10H20', '#FFF0E0', 8),
    },
  }),
  role2: guest('卖冰棍的', {
    ...ices,
    bears: {
      belly: line('M-26,-40V30M-9,-40V30M9,-40V30M26,-40V30', '#FF5C8A', 8),
      face: at(bandage, 0, 26),
      rightArm: stack(line('M-20,14H20', '#3D2436', 15), line('M-20,14H20', '#5CC98C', 8)),
    },
  }),
  role3: guest('穿雨衣的', rain),
  ajar: stack(
    cel('M-105,-165H105V165H-105z', '#24305E'),
    cel('M-60,-165H105V165H-60z', '#8FA3C4'),
    cel(ellipse(-40, 10, 8), '#F2C14E'),
  ),
  open: stack(
    cel('M-105,-165H105V165H-105z', '#24305E', {
      inside: stack(
        fill('M-105,90H105V165H-105z', '#3E4A8E'),
        [-60, 10, 64].map((x, i) => fill(ellipse(x, -110 + i * 26, 4), '#FFFFFF')),
      ),
    }),
    cel('M105,-165L150,-150V182L105,165z', '#8FA3C4'),
  ),
  iceBox,
  knock: thud(60),
  cuffs: at(handcuffs(80), 0, 0),
  flipper,
  27: at(clothes({ as: 'rain' }), 0, 130, { scale: 0.5 }),
  28: stripes(true),
  29: stripes(false),
  30: prop('raised-hand', 76),
  31: bandage,
  32: tattoo,
  33: handcuffs(80),
  34: stack(line(ellipse(0, 0, 34, 26), '#3D2436', 22), line(ellipse(0, 0, 34, 26), '#5CC98C', 14)),
  35: stack(cel(roundRect(-20, -40, 40, 80, 16), '#E8AC7E'), line('M-18,4Q0,14 18,4', '#FFFFFF', 12)),
  36: flipper,
  38: prop('tomato', 70),
  banner: card.plain(
    '#4F7FC0',
    [person({ ...SUIT, mood: 'doubt', look: 1, wears: [['scarf', '#E0453A']] }), 116, 300, { scale: 1.06 }],
    [prop('luggage', 110), 232, 122],
  ),
});
