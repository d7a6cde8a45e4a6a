/** Two chairs before the mirror, and we are the mirror: whoever sits in the wrong one is made beautiful. */
import {
  at,
  bottle,
  C,
  card,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  headwear,
  line,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  prop,
  repaired,
  rigOf,
  rollingPin,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const HAIR = '#43304A';
const SKIN = '#E8AC7E';
/** The bouquet that he has come to deliver, and for whom. */
const bouquet = stack(
  prop('bouquet', 120, { y: -44 }),
  at(stack(cel(roundRect(-48, -17, 96, 34, 5), '#FFFFFF', { line: 2.5 }), at(words('送：新郎', 22), 0, 1)), -2, -34, {
    turn: -5,
  }),
);
const MA: PersonOptions = {
  skin: 'tan',
  hair: 'bald',
  colour: '#9B78F0',
  armsDo: ['hold', { to: [14, 184] }],
  holds: [undefined, bouquet],
  wears: [],
  mood: 'doubt',
  shadow: false,
};

const few = line('M-14,-56q-6,-16 2,-22M2,-58q0,-16 8,-20M16,-56q8,-10 12,-14', HAIR, 4);
const folds = line('M-34,-46q34,-12 68,0M-38,-35q38,-12 76,0M-30,-57q30,-10 60,0', '#A8683F', 4);
const bags = stack(
  [-26, 26].map((x) =>
    stack(
      fill(ellipse(x, 27, 16, 9), '#7B5FB0', { opacity: 0.6 }),
      line(path`M${x - 14},26q14,15 28,0`, '#6A4A72', 3.5),
    ),
  ),
);
const frost = stack(
  fill(ellipse(0, 0, 74, 74), '#8EC9F2', { opacity: 0.42 }),
  line('M-44,30l8,10M-36,30l-8,10M38,26l8,10M46,26l-8,10', '#FFFFFF', 3.5),
);
const swollen = fill(ellipse(-42, 32, 21, 18) + ellipse(42, 32, 21, 18), '#F0506A', { opacity: 0.85 });
/** The mask has taken the brows along. */
const bare = fill(`${ellipse(-25, -22, 17, 9)}${ellipse(25, -22, 17, 9)}`, SKIN);
const brows = stack(
  bare,
  cel('M-9,-24Q-26,-44 -52,-14Q-28,-30 -10,-15z', HAIR, { line: 2 }),
  cel('M9,-32Q28,-58 54,-24Q30,-42 10,-22z', HAIR, { line: 2 }),
);
const lips = cel('M-31,36Q-15,16 0,25Q15,16 31,36Q18,67 0,67Q-18,67 -31,36z', '#E8303F', {
  line: 2.5,
  inside: line('M-26,38Q0,50 26,38', '#8E1830', 3.5),
});
const cleft = line('M0,56v8', '#A8683F', 4);
const GROOM: PersonOptions = { as: 'groom' };

/** Her arm, from the shoulder to what it holds. */
const arm = (x: number, y: number, fromX: number, fromY: number) => {
  const way = path`M${fromX},${fromY}L${x},${y}`;
  const sleeve = path`M${fromX},${fromY}L${fromX + (x - fromX) * 0.24},${fromY + (y - fromY) * 0.24}`;
  return stack(
    line(way, '#3D2436', 36),
    line(way, '#FBCBA6', 26),
    line(sleeve, '#3D2436', 48),
    line(sleeve, '#E8455E', 38),
    cel(ellipse(x, y, 24), '#FBCBA6', { line: 5 }),
  );
};
/** A tool at work in her hand. */
const works = (tool: Drawing, x: number, y: number, kind: 'shake' | 'sway' | 'bounce' | 'saw') =>
  rigOf(stack(at(centred(tool), x, y), arm(x + 20, y, 136, -92)), { idle: kind });
/** The fist is where the glove is. */
const punch = (side: number) =>
  stack(
    arm(side * 120, -6, side * 136, -92),
    prop('boxing-glove', 136, { x: side * 112, y: 46, turn: side * 160 }),
    prop('collision', 84, { x: side * 66, y: 96 }),
  );
const mask = cel('M-88,-80Q0,-116 88,-80Q108,40 0,128Q-108,40 -88,-80z', '#FFFFFF', {
  inside: fill(`${ellipse(-48, -4, 20, 14)}${ellipse(48, -4, 20, 14)}${ellipse(0, 76, 24, 12)}`, '#D9D3EC'),
});
const towel = stack(
  cel(roundRect(-44, -22, 88, 46, 10), '#FFFFFF', { inside: line('M-50,8H50', C.blue, 7) }),
  line('M-16,-30q-6,-10 0,-20M12,-30q-6,-10 0,-20', '#B9D4E0', 5),
);
const jar = stack(cel(roundRect(-30, -8, 60, 40, 8), '#FFE3EC'), cel(roundRect(-34, -28, 68, 22, 7), C.yellow));
const suit = stack(
  cel('M-40,44V-24L-16,-40L0,-20L16,-40L40,-24V44z', '#3B3560', { inside: fill('M-15,-42L0,4L15,-42z', '#FFFFFF') }),
  cel('M0,-22l-12,-7v14zM0,-22l12,-7v14z', '#F2647A', { line: 2.5 }),
  prop('rosette', 28, { x: 24, y: 4 }),
);
const TOOLS: Readonly<Record<number, Drawing>> = {
  52: towel,
  2: bottle('生发', { height: 92, colour: '#3F9A5C' }),
  47: jar,
  5: prop('dagger', 92),
  1: prop('ice', 80),
  6: prop('boxing-glove', 88),
  7: at(mask, 0, 0, { scale: 0.4 }),
  8: prop('pencil', 84),
  9: prop('lipstick', 84),
  11: rollingPin(96),
  10: suit,
};

/** A barber's chair, its back to the wall; what is written on the headrest is seen while it is empty. */
const chair = (colour: string, dark: string, label?: string) =>
  stack(
    cel('M-180,470V70Q-180,-60 -80,-70H80Q180,-60 180,70V470z', colour, {
      inside: line('M-104,470V70Q-104,-16 -50,-24H50Q104,-16 104,70V470', dark, 8),
    }),
    cel(roundRect(-92, -150, 184, 104, 30), colour),
    label &&
      stack(cel(roundRect(-88, -128, 176, 64, 6), '#FFF6E3'), at(words(label, 46, { colour: '#D8303F' }), 0, -95)),
  );
const room = stack(
  fill('M0,0H1000V780H0z', '#F9CBD8'),
  line(Array.from({ length: 18 }, (_, i) => path`M${i * 60},0V780`).join(''), '#F5BCCD', 14),
  at(
    stack(
      cel('M0,-92L92,0L0,92L-92,0z', '#D8303F'),
      line('M0,-74L74,0L0,74L-74,0z', C.yellow, 4),
      at(words('囍', 76, { colour: C.yellow }), 0, 2),
    ),
    238,
    132,
    { scale: 0.8 },
  ),
  at(
    stack(cel(ellipse(0, 0, 44), '#FFFFFF'), line('M0,0L-17,15M0,0V31', '#3D2436', 7), fill(ellipse(0, 0, 6), C.red)),
    756,
    126,
  ),
);
const table = stack(cel('M-20,652H1020V800H-20z', '#FFF1DC', { inside: line('M-20,672H1020', '#E0C7A4', 6) }));
const slip = stack(
  cel(roundRect(-62, -36, 124, 72, 4), '#FFFFFF', { line: 4 }),
  at(words('送货单', 28), 0, -14),
  line('M-44,14H44', '#B9B4D6', 5),
);

const HE2: PersonOptions = { hair: 'spiky', as: 'groom', wears: ['redFlower'], shadow: false };
const stubble = fill(
  Array.from({ length: 34 }, (_, i) => ellipse(-42 + ((i * 29) % 85), 34 + ((i * 7) % 25), 2)).join(''),
  HAIR,
);

export default pictures('f23063', {
  bg: ownScene(room),
  chair: chair('#5FB9C9', '#3F93A6'),
  reserved: chair('#E8606E', '#BF3F52', '新郎座'),
  table,
  slip,
  ma: repaired('rider', MA, {
    whole: [
      { face: { eyes: 'down', mouth: 'small' } },
      { bears: { face: stack(few) }, wears: ['mud'] },
      { bears: { face: stack(few) }, wears: ['sunburnt'], mood: 'shock' },
      { hair: 'wavy', bears: { face: folds }, mood: 'doubt' },
      { hair: 'wavy', wears: ['longBeard'], mood: 'shock' },
      { hair: 'short', bears: { face: bags }, mood: 'scared' },
      { hair: 'short', bears: { face: frost }, face: { eyes: 'wide', mouth: 'grit' } },
      { hair: 'short', bears: { face: swollen }, wears: ['powder'], mood: 'dizzy' },
      { hair: 'short', bears: { face: bare }, mood: 'calm', face: { mouth: 'flat' } },
      { hair: 'short', bears: { face: brows }, mood: 'calm', face: { mouth: 'flat' } },
      { hair: 'short', bears: { face: stack(brows, lips) }, mood: 'calm' },
      { hair: 'short', bears: { face: stack(brows, lips, cleft) }, mood: 'smug' },
      { ...GROOM, hair: 'short', bears: { face: stack(brows, lips, cleft) }, mood: 'shy', face: { eyes: 'open' } },
    ],
  }),
  cap: headwear(['cap', '#9B78F0'], {}),
  snore: stack(cel(ellipse(22, 30, 15), '#CDEBFA', { line: 3.5 }), fill(ellipse(17, 25, 4, 5), '#FFFFFF')),
  he: repaired(
    'heManyi',
    { armsDo: ['bar', 'bar'], shadow: false },
    {
      whole: [
        { mood: 'smug', look: -1 },
        {
          mood: 'laugh',
          look: 1,
          armsDo: ['bar', 'wave'],
          holds: [undefined, prop('boxing-glove', 104, { y: -40 })],
        },
      ],
    },
  ),
  second: repaired(
    '新郎',
    { ...HE2, bears: { face: stubble } },
    {
      whole: [
        { mood: 'shy', face: { eyes: 'open' }, look: -1, armsDo: [undefined, 'wave'] },
        { mood: 'shock', look: -1 },
        { mood: 'dizzy' },
      ],
    },
  ),
  ...TOOLS,
  gleam: prop('sparkles', 90),
  ...Object.fromEntries(Object.entries(TOOLS).map(([id, tool]) => [`used${id}`, centred(tool)])),
  doTowel: works(at(towel, 0, 0, { scale: 2 }), 0, -10, 'sway'),
  doHair: works(bottle('生发', { height: 150, colour: '#3F9A5C' }), 10, -160, 'shake'),
  doPowder: works(prop('sponge', 120), 0, -60, 'sway'),
  doSword: works(prop('dagger', 230, { turn: 60 }), 40, 90, 'saw'),
  doIce: works(prop('ice', 110), 40, 20, 'shake'),
  doBox: rigOf(punch(1), { idle: 'shake' }),
  doMask: works(mask, 0, 0, 'bounce'),
  doBrow: works(prop('pencil', 130), 80, -60, 'shake'),
  doLips: works(prop('lipstick', 130), 40, 90, 'shake'),
  doPin: works(rollingPin(260), 0, 130, 'sway'),
  ending: punch(-1),
  banner: card.plain(
    '#F7A8C0',
    [chair('#5FB9C9', '#3F93A6'), 126, 92, { scale: 0.72 }],
    [
      person({ ...MA, hair: 'short', bears: { face: swollen }, wears: ['powder'], mood: 'dizzy' }),
      126,
      470,
      { scale: 1.1 },
    ],
    [prop('boxing-glove', 116, { turn: -70 }), 232, 122],
    [prop('collision', 64), 196, 146],
  ),
});
