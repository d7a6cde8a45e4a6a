/** Security on the first day of the holidays: each immortal has grabbed somebody else's tray. */
import {
  at,
  C,
  card,
  cel,
  clipTo,
  dressUp,
  ellipse,
  fill,
  line,
  monitor,
  type PersonOptions,
  type Place,
  path,
  person,
  pictures,
  place,
  prop,
  put,
  roundRect,
  row,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

/** From the scanner to the gate that was moved a thousand years ago. */
const GATES: readonly Place[] = [
  place('station.gate', { without: ['sign'] }),
  place('counterHall'),
  place('station.hall', { without: ['board'] }),
  place('trainCar.plane'),
  place('shop', { accent: C.pink }),
  place('road.hills', { things: 'none', without: ['car', 'tree', 'sign'] }),
  place('trainCar.underground', { time: 'evening' }),
  place('clouds', { time: 'evening' }),
];
const LI: PersonOptions = {
  strong: true,
  hair: 'curly',
  skin: 'deep',
  outfit: 'monk',
  colour: '#8A6A4A',
  wears: ['beard'],
  mood: 'doubt',
};
const HAN: PersonOptions = {
  weight: 1,
  hair: 'topknot',
  outfit: 'scholar',
  colour: '#5CB8A8',
  wears: ['longBeard'],
  mood: 'happy',
};
const ZHANG: PersonOptions = {
  age: 'old',
  hair: 'topknot',
  hairColour: 'white',
  outfit: 'scholar',
  colour: '#B79AE8',
  wears: ['longBeard'],
  mood: 'happy',
};
const LAN: PersonOptions = { age: 'teen', hair: 'twin', outfit: 'scholar', colour: '#7FC4E8', mood: 'laugh' };
const HE: PersonOptions = { sex: 'f', hair: 'bun', outfit: 'hanfu', wears: ['hairpins'], mood: 'calm' };
const LV: PersonOptions = { hair: 'topknot', outfit: 'swordsman', wears: ['goatee'], mood: 'smug' };
const XIANG: PersonOptions = { hair: 'long', outfit: 'scholar', colour: '#F2D27A', mood: 'shy' };
const CAO: PersonOptions = { hair: 'topknot', outfit: 'official', wears: ['moustache'], mood: 'smug' };
const EIGHT = [LI, HAN, ZHANG, LAN, HE, LV, XIANG, CAO];

const crutch_ = stack(
  line('M0,120V-70M-26,-74H26M0,-20H18', '#3D2436', 17),
  line('M0,120V-70M-26,-74H26M0,-20H18', '#6E6A8C', 9),
);
const gourd = stack(
  cel(ellipse(0, 20, 30, 28), '#E0A03C'),
  cel(ellipse(0, -16, 19, 17), '#E0A03C'),
  line('M0,-32Q4,-46 14,-48', '#5C8F4E', 7),
  line('M-18,2Q0,10 18,2', C.red, 6),
);
const pass = stack(
  cel(roundRect(-40, -22, 80, 44, 5), '#FFFFFF', { inside: fill('M-42,-24h84v14h-84z', C.blue) }),
  prop('airplane', 26, { x: -16, y: 6 }),
  line('M8,2h22M8,12h16', '#B9AFC6', 4),
);
const palm = stack(
  line('M0,70V10', '#3D2436', 13),
  line('M0,70V10', '#C98A4E', 7),
  cel('M0,20C-70,10 -62,-70 0,-84C62,-70 70,10 0,20z', '#7FC45A', {
    inside: line('M0,20V-80M0,14L-44,-40M0,14L44,-40M0,10L-24,-68M0,10L24,-68', '#5C9A40', 4),
  }),
);
const neck = stack(
  line('M-40,26Q-50,-26 0,-28T40,26', '#3D2436', 33),
  line('M-40,26Q-50,-26 0,-28T40,26', '#8E6BD6', 24),
);
const sandals = row([prop('thong-sandal', 48), prop('thong-sandal', 48)], 4);
const donkey = stack(prop('donkey', 110, { tint: '#FFFFFF' }), line('M-30,-6L10,34M-2,-30L34,8', '#C9C1E2', 4));
const fishDrum = stack(
  cel(roundRect(-13, -60, 26, 120, 10), '#C98A4E'),
  cel(ellipse(0, -60, 13, 6), '#FFF6E3', { line: 3 }),
);
const boot_ = prop('womans-boot', 64);
const sock = prop('socks', 46);
const creamPot = stack(cel(roundRect(-20, -8, 40, 30, 8), '#FFE3EC'), cel(roundRect(-23, -22, 46, 16, 6), C.pink));
const swordOf = stack(
  cel('M-7,-84L0,-100L7,-84V20H-7z', '#D5DCEE'),
  cel(roundRect(-22, 18, 44, 11, 4), C.yellow),
  cel(roundRect(-6, 28, 12, 30, 4), C.red),
);
const sheath = stack(
  cel(roundRect(-11, -60, 22, 110, 8), '#7A4A8C', { inside: line('M-14,-30h28M-14,20h28', C.yellow, 5) }),
);
const fragile = stack(cel(roundRect(-36, -22, 72, 44, 5), C.red), at(words('易碎', 28, { colour: '#FFFFFF' }), 0, 1));
const flute_ = stack(
  line('M-64,20L60,-24', '#3D2436', 17),
  line('M-64,20L60,-24', '#B5D27A', 9),
  [-30, -10, 10, 30].map((x) => fill(ellipse(x, 7 - x * 0.34, 3.4), '#3D2436')),
);
const tablet = cel('M-13,52L-17,-46Q0,-60 17,-46L13,52z', '#BFE8D0');
const vip = stack(cel(roundRect(-34, -22, 68, 44, 6), '#3B3558'), at(words('贵宾', 24, { colour: C.yellow }), 0, 0));

/** They overtake the plane, each on what he was told to check in. */
const rides = [
  gourd,
  palm,
  donkey,
  prop('basket', 60),
  prop('lotus', 74),
  at(swordOf, 0, 0, { turn: 90 }),
  flute_,
  prop('luggage', 66),
];
const crossing = stack(
  cel(roundRect(-355, -290, 710, 580, 20), '#9ADBF5'),
  clipTo(
    stack(
      fill('M-360,20Q-270,-10 -180,20T0,20T180,20T360,20V300H-360z', '#3FA7D6'),
      prop('airplane', 190, { x: 150, y: -170, turn: 40 }),
      [0, 1, 2].map((i) => fill(ellipse(-250 + i * 210, -230 + (i % 2) * 60, 60, 18), '#FFFFFF')),
      EIGHT.map((look, i) => {
        const [x, y] = [-262 + (i % 4) * 174, i < 4 ? 46 : 206];
        return stack(
          at(person({ ...look, shadow: false, mood: 'laugh', pose: i % 2 ? 'wave' : 'cheer' }), x, y, { scale: 0.36 }),
          at(rides[i] ?? stack(), x, y + 8, { scale: 0.8 }),
          line(path`M${x - 60},${y + 30}q15,-12 30,0t30,0t30,0t30,0`, '#FFFFFF', 6),
        );
      }),
    ),
    roundRect(-352, -287, 704, 574, 18),
  ),
);

export default pictures('f23061', {
  ...Object.fromEntries(
    GATES.map((gate, i) => [`bg${i}`, scene(gate, i === 5 && put(prop('airplane', 330, { flip: true }), 690, 380))]),
  ),
  ...dressUp('p0', '铁拐李', LI, {
    35: ['leftHand', at(crutch_, 0, -30)],
    36: ['rightHand', gourd],
    37: ['belly', pass],
  }),
  ...dressUp('p1', '汉钟离', HAN, {
    38: ['leftHand', at(palm, 0, -40)],
    39: ['neck', at(neck, 0, -4)],
    40: ['feet', sandals],
  }),
  ...dressUp('p2', '张果老', ZHANG, {
    42: ['leftHand', fishDrum],
    43: ['rightHand', prop('world-map', 66, { turn: 180 })],
  }),
  ...dressUp('p3', '蓝采和', LAN, {
    44: ['leftHand', stack(prop('basket', 62, { y: 20 }), prop('bouquet', 52, { y: -16 }))],
    45: ['leftFoot', boot_],
    46: ['rightFoot', sock],
  }),
  ...dressUp('p4', '何仙姑', HE, {
    47: ['leftHand', at(stack(line('M0,60V0', '#5C9A40', 7), prop('lotus', 70)), 0, -40)],
    48: ['sunhat', '#FFC3D6'],
    49: ['rightHand', creamPot],
  }),
  ...dressUp('p5', '吕洞宾', LV, {
    50: ['rightHand', at(swordOf, 0, -34)],
    51: ['leftHand', sheath],
    52: ['chest', at(fragile, 0, 26)],
  }),
  ...dressUp('p6', '韩湘子', XIANG, {
    53: ['leftHand', flute_],
    54: 'headphones',
    55: ['rightHand', prop('musical-score', 66)],
  }),
  ...dressUp('p7', '曹国舅', CAO, { 56: ['leftHand', at(tablet, 0, -20)], 57: 'officialHat', 58: ['rightHand', vip] }),
  41: donkey,
  59: prop('luggage', 150),
  over: crossing,
  banner: card.plain('#3F5F8F', [
    monitor(
      stack(
        fill(roundRect(-130, -80, 260, 150, 4), '#12325A'),
        line(roundRect(-106, -52, 212, 116, 16), '#5FE0D0', 6),
        line('M-26,-52v-16h52v16', '#5FE0D0', 6),
        prop('donkey', 124, { y: 6, turn: 30 }),
      ),
      { width: 260 },
    ),
    151,
    96,
  ]),
});
