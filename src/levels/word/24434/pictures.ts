/** Four in the morning at the mirror: he smells of fish and will not say where they go. */

import {
  at,
  cel,
  clock,
  type Drawing,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  type Mood,
  ownScene,
  type PersonOptions,
  pictures,
  place,
  poster,
  prop,
  put,
  rival,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const woolHat = stack(
  cel('M-46,16Q-46,-44 0,-46Q46,-44 46,16z', '#E8605A'),
  cel(roundRect(-52, 10, 104, 26, 12), '#FFF6E3'),
  cel(ellipse(0, -50, 14), '#FFF6E3'),
);
const veilHat = stack(
  cel(ellipse(0, 20, 62, 14), '#F5D9F0'),
  cel('M-30,18Q-28,-30 0,-32Q28,-30 30,18z', '#F5D9F0'),
  line('M-50,26Q-40,50 -56,60M50,26Q40,50 56,60', '#E0A8D4', 5),
);
const padded = cel('M-26,-44H26L56,-14L40,14L30,6V48H-30V6L-40,14L-56,-14z', '#E0342A', {
  inside: fill(
    [
      [-14, -20],
      [16, -6],
      [-12, 14],
      [14, 30],
    ]
      .map(([x = 0, y = 0]) => ellipse(x, y, 7))
      .join(''),
    '#FFD43B',
  ),
});
const bare = cel('M-30,-30H30L46,48H-46z', '#B8A4E8', { inside: line('M-34,6H34', '#FFFFFF', 6) });
const tulle = cel('M-16,-40H16L54,40Q0,56 -54,40z', '#FFC9DC', {
  inside: line('M-8,-30L-30,40M8,-30L30,40M0,-30V44', '#FFFFFF', 5),
});
const trousers = cel('M-38,-46H38L44,46H8L0,-8L-8,46H-44z', '#5A7FB0', { inside: line('M-38,-32H38', '#3D2436', 6) });
const glitter = stack(prop('high-heeled-shoe', 84), prop('sparkles', 40, { x: 26, y: -26 }));
const boots = prop('hiking-boot', 92);
const torch = prop('flashlight', 88);
const purse = prop('handbag', 84);
const stool = stack(
  line('M-34,40L34,-10M34,40L-34,-10', '#3D2436', 14),
  line('M-34,40L34,-10M34,40L-34,-10', '#B8763A', 7),
  cel(roundRect(-46, -26, 92, 20, 8), '#4FA872'),
);
const fan = prop('folding-hand-fan', 92);

/** The wardrobe of two levels: hat, top, legs, shoes, and two things for the hands. */
export const wardrobe = { woolHat, veilHat, padded, bare, tulle, trousers, glitter, boots, torch, purse, stool, fan };

type Pair = readonly [right: Drawing, wrong: Drawing];
const shoes = (one: Drawing) => stack(at(one, -22, 0, { scale: 0.5, flip: true }), at(one, 22, 0, { scale: 0.5 }));

const THICK = '#3F5FA8';
/** 许可, or who copies her, puts on whatever is picked: things by the parts '1a' to '6b', and tops and trousers as looks of the body. */
export const dressed = (look: PersonOptions, faces: readonly Mood[], feet: Pair, last: Pair, who = 'xuKe') =>
  rival(
    who,
    { outfit: 'pyjamas', colour: '#FFD9A0', ...look },
    {
      head: faces,
      // Each top is followed by itself with the thick trousers; by then the hands are where they should be.
      body: [
        {},
        { outfit: 'flowered', colour: '#E0342A', armsDo: [] },
        { outfit: 'flowered', colour: '#E0342A', armsDo: [], legs: THICK },
        { outfit: 'vest', colour: '#B8A4E8', armsDo: [] },
        { outfit: 'vest', colour: '#B8A4E8', armsDo: [], legs: THICK },
      ],
    },
    {
      '1a': ['hair', false, at(woolHat, 0, 14, { scale: 1.25 })],
      '1b': ['hair', false, at(veilHat, 0, 2, { scale: 1.25 })],
      '3b': ['lap', false, at(tulle, 0, 40, { scale: 1.05 })],
      '4a': ['feet', false, shoes(feet[0])],
      '4b': ['feet', false, shoes(feet[1])],
      '5a': ['leftHand', false, at(torch, 0, 0, { scale: 0.8 })],
      '5b': ['leftHand', false, at(purse, 0, 24, { scale: 0.8 })],
      '6a': ['rightHand', false, at(last[0], 0, 0, { scale: 0.8 })],
      '6b': ['rightHand', false, at(last[1], 0, 0, { scale: 0.8 })],
    },
  );

/** Where he takes her: a frozen lake, a minute before the sun. */
const lake = ownScene(
  fill('M0,0H1000V420H0z', '#F9B7A0'),
  put(fill(ellipse(0, 0, 190), '#FFE9A8', { opacity: 0.5 }), 500, 392),
  put(cel(ellipse(0, 0, 104), '#FFCB3D'), 500, 392),
  put(cel('M-60,60Q120,-110 330,-30T700,-60T1080,40V90H-60z', '#E9EDFA'), 0, 372),
  fill('M0,424H1000V780H0z', '#CFE6F7'),
  line('M0,424H1000', '#7A5468', 4),
  line('M60,520l90,34l-20,40M860,500l-70,40l40,50M430,740l80,-30l90,20', '#FFFFFF', 7),
  fill('M380,440H620L720,780H300z', '#FFE9C0', { opacity: 0.6 }),
  [90, 170, 846, 930].map((x, i) => put(prop('evergreen-tree', 110 + (i % 2) * 40), x, 380)),
);
/** The hole in the ice, and what she had on her hook before his stool was open. */
const haul = stack(
  cel(ellipse(0, 120, 92, 24), '#3F6FA0'),
  line('M176,-70Q120,-190 34,-170L6,-20', '#3D2436', 6),
  cel('M-60,112q-14,-30 -30,-34M56,112q14,-30 30,-34M-20,104q-4,-30 -14,-40M22,104q4,-30 14,-40', '#BFE8F7', {
    line: 4,
  }),
  at(prop('tropical-fish', 150), 0, 20, { turn: -64 }),
);

export default pictures('f24434', {
  lake,
  bg: scene(place('bedroom', { time: 'night', weather: 'snow' }), put(clock({ hour: 4 }), 640, 300)),
  nanSk: rival(
    'chengNuo',
    { look: 1, outfit: 'coat', colour: '#5A7FB0', wears: [['beanie', '#E8605A']] },
    {
      whole: [
        { pose: 'hold', mood: 'wink', holds: [undefined, prop('fishing-pole', 120)] },
        'crossed scared',
        'shrug shy',
        { pose: 'give', mood: 'wink', holds: [undefined, boots] },
        { pose: 'give', mood: 'happy', holds: [undefined, torch] },
        { pose: 'hold', mood: 'smug', holds: [undefined, stool] },
      ],
    },
  ),
  nvSk: dressed({ look: -1 }, ['doubt', 'shock', 'smug', 'wink'], [boots, glitter], [stool, fan]),
  smoke: stack(
    [
      [-50, 10],
      [50, 10],
      [0, -40],
      [0, 40],
    ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 56, 48), '#F4F0FF')),
  ),
  haul,
  '1a': woolHat,
  '1b': veilHat,
  '2a': padded,
  '2b': bare,
  '3a': trousers,
  '3b': tulle,
  '4a': boots,
  '4b': glitter,
  '5a': torch,
  '5b': purse,
  '6a': stool,
  '6b': fan,
  banner: poster(
    '#3A4A86',
    'night',
    [head({ ...LOOKS.xuKe, mood: 'doubt' }), 96, 100],
    [at(woolHat, 0, 0), 96, 48, { scale: 1.1 }],
    [prop('fishing-pole', 130), 226, 92],
  ),
});
