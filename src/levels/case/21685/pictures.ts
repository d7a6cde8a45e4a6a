/** A country road in the fog after the village opera; everybody still wears the face of the part. */
import {
  at,
  card,
  cel,
  centred,
  clipTo,
  clothes,
  ellipse,
  fill,
  framed,
  glow,
  guest,
  hand,
  head,
  headwear,
  LOOKS,
  lantern,
  lightCone,
  line,
  luckySign,
  ownScene,
  type PersonOptions,
  person,
  pictures,
  place,
  prop,
  put,
  rigOf,
  roundRect,
  scene,
  signpost,
  stack,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

const FOG = { time: 'night', weather: 'fog' } as const;
const road = (...things: ReturnType<typeof put>[]) => scene(place('road.hills', { ...FOG, things: 'none' }), ...things);
const van = stack(
  cel('M-190,60V-60Q-190,-110 -140,-110H70Q110,-110 140,-50L190,-20V60z', '#9B78F0', {
    inside: stack(fill('M40,-90H66Q92,-88 112,-46H40z', '#FFE9A0'), fill(roundRect(-160, -88, 180, 60, 10), '#C9B4FA')),
  }),
  at(words('马上到', 40, { colour: '#FFFFFF' }), -70, 8),
  [-110, 110].map((x) => cel(ellipse(x, 62, 36), '#43365C', { inside: fill(ellipse(x, 62, 14), '#C9D3E2') })),
  cel(ellipse(180, 6, 12), '#FFE066'),
);
/** Where the lamps of the van reach. */
const beam = put(stack(glow(340, '#FFE9A0'), glow(200, '#FFF6D0')), 480, 480, { lit: true });
/** The road as a driver sees it. */
const cab = stack(
  fill('M0,0H1000V78H0z', '#3A2C50'),
  cel('M-20,0H96L40,660H-20zM1020,0H904L960,660H1020z', '#4A3A68'),
  line('M214,70V190', '#3D2436', 5),
  at(luckySign(62, '顺'), 214, 222),
  cel('M-20,646Q500,592 1020,646V800H-20z', '#8E4A68', {
    inside: stack(line('M0,676Q500,622 1000,676', '#C4708F', 7), fill(roundRect(560, 674, 210, 50, 12), '#43365C')),
  }),
  line(ellipse(286, 770, 132), '#3D2436', 40),
  line(ellipse(286, 770, 132), '#8A5A3C', 29),
);
const GENERAL: PersonOptions = {
  outfit: 'opera',
  colour: '#D8453F',
  wears: ['opera'],
  mood: 'angry',
  pose: 'hips',
  shadow: false,
};
const half = stack(
  clipTo(person({ ...GENERAL, skin: '#FFFFFF' }), 'M-200,-600H0V100H-200z'),
  clipTo(person({ ...GENERAL, skin: '#4A4358' }), 'M0,-600H200V100H0z'),
  line('M0,-352V-262', '#3D2436', 4),
);
const beard = cel('M-40,-40Q0,-56 40,-40Q44,40 0,84Q-44,40 -40,-40z', '#3D2436', {
  inside: line('M-20,-30Q-18,20 -6,60M0,-36V70M20,-30Q18,20 6,60', '#6B5A7A', 4),
});
const brow = (flip: boolean) => at(cel('M-40,10Q-10,-30 44,-20Q0,-6 -34,22z', '#3D2436'), 0, 0, { flip });
const gourd = stack(
  cel(ellipse(0, 34, 46, 44), '#D9A34A'),
  cel(ellipse(0, -24, 29, 28), '#E8B85E'),
  line('M0,-50q4,-20 18,-22', '#5C8A3A', 8),
  line('M-30,4H30', '#E8455E', 9),
);
const calluses = stack(
  at(hand('open', { size: 0.5, skin: 'tan' }), 30, 0),
  fill([ellipse(4, -8, 6), ellipse(18, -10, 6), ellipse(2, 10, 6)].join(''), '#C98A4E'),
);
const brokenBridge = stack(
  cel('M0,470H360L330,500L352,540H0z', '#A8896A'),
  cel('M1000,470H650L690,506L662,540H1000z', '#A8896A'),
  line('M20,470V410M120,470V410M220,470V410M0,420H250M980,470V410M880,470V410M780,470V410M750,420H1000', '#7A5A3C', 11),
);

export default pictures('f21685', {
  bg1: road(
    put(prop('evergreen-tree', 260), 210, 330),
    put(prop('evergreen-tree', 200), 330, 370),
    put(
      stack(
        line('M-330,-30Q0,60 330,-30M-330,-30V330M330,-30V330', '#3D2436', 8),
        [-220, -75, 75, 220].map((x) => at(lantern({ size: 74, label: '戏' }), x, 12 - (x / 330) ** 2 * 30)),
      ),
      500,
      190,
      { lit: true },
    ),
    put(signpost('散戏了'), 790, 560),
    put(stack(van, at(head(LOOKS.rider), 76, -62, { scale: 0.36 })), 480, 610, { lit: true }),
    put(lightCone(300, { width: 150 }), 660, 616, { lit: true }),
  ),
  bgfirst: road(beam),
  bgsecond: scene(place('road.fields', { ...FOG, things: 'none' }), beam),
  bgthird: scene(
    place('road.hills', { ...FOG, things: 'none' }),
    put(prop('evergreen-tree', 200), 170, 330),
    put(prop('evergreen-tree', 240), 850, 320),
    beam,
  ),
  bgold: scene(place('road.hills', { time: 'night', things: 'none' }), beam),
  bgriver: scene(place('waterside.river', { time: 'dawn' })),
  bgbridge: ownScene(
    fill('M0,0H1000V780H0z', '#FFC2A0'),
    put(cel(ellipse(0, 0, 80), '#FFE9A0', { line: 3 }), 500, 250),
    fill('M0,420H1000V780H0z', '#5FA8C8'),
    line('M80,620h80M300,680h90M600,640h80M820,700h90', '#FFFFFF', 6),
    brokenBridge,
    put(van, 170, 400, { scale: 0.8 }),
    fill('M0,640H1000V780H0z', '#8FBF6A'),
  ),
  cab: framed(cab, 0, 0, 1000, 780),
  general: rigOf(half, { idle: 'breathe' }),
  judge: guest('判官', { as: 'courtier', skin: '#E8503F', mood: 'angry', pose: 'crossed', face: { brow: 14 } }),
  clown: guest('丑角', { as: 'clown', wears: ['clown'], mood: 'happy', pose: 'shrug' }),
  mender: guest('老人', {
    age: 'old',
    hair: 'crew',
    outfit: 'worker',
    boots: '#FFCB3D',
    mood: 'scared',
    pose: 'up',
    wears: ['bambooHat'],
  }),
  vanWet: stack(van, line('M-210,84q30,-20 60,0t60,0t60,0t60,0t60,0t60,0', '#FFFFFF', 9)),
  21: at(clipTo(half, 'M-80,-420H0V-250H-80z'), 0, 0),
  22: at(clipTo(half, 'M0,-420H80V-250H0z'), 0, 0),
  19: stack(
    cel(ellipse(0, 10, 52, 26), '#D9DEEC'),
    cel(ellipse(0, 4, 44, 18), '#E0304A'),
    line('M16,-4L56,-60', '#3D2436', 13),
    line('M16,-4L56,-60', '#D9A34A', 6),
  ),
  20: beard,
  25: prop('fluent:ogre', 76),
  24: headwear('opera'),
  23: stack(prop('paintbrush', 92), line('M-44,30L-10,50M-38,48L-20,28', '#E0304A', 7)),
  26: stack(at(brow(false), 42, 0), at(brow(true), -42, 0)),
  35: stack(cel(roundRect(-44, -34, 88, 68, 8), '#FFFFFF'), at(words('7', 54, { colour: '#E0304A' }), 0, 0)),
  33: prop('clown-face', 76),
  32: prop('teddy-bear', 110),
  34: centred(clothes({ outfit: 'flowered', colour: '#35BDB2' })),
  30: prop('eye', 76),
  31: stack(fill(ellipse(0, 0, 30, 22), '#6B7AD0', { opacity: 0.8 }), prop('adhesive-bandage', 50, { turn: 20 })),
  29: calluses,
  28: wellingtons(80),
  27: gourd,
  banner: card.gap('#5A6288', [84, 218], [card.ground('plain', '#2B2357'), [half, 151, 372, { scale: 1.05 }]]),
});
