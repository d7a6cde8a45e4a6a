/** Four in the morning at the mirror: he smells of fish and will not say where they go. */

import {
  at,
  card,
  cat,
  cel,
  clock,
  cutOut,
  type Drawing,
  ellipse,
  fill,
  gradient,
  head,
  INK,
  LOOKS,
  line,
  live,
  type Mood,
  onFeet,
  ownScreen,
  type PersonOptions,
  pictures,
  place,
  prop,
  rays,
  rival,
  rod,
  roundRect,
  scene,
  shine,
  slipper,
  stack,
  stillCat,
  thermos,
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
/** Quilted, with sleeves down to the hands. */
const jacket = (colour: string, dots: string, seam: string) =>
  stack(
    cel(
      'M-22,-46H22Q46,-44 52,-22L68,30Q58,44 44,40L34,6Q40,30 34,48Q0,56 -34,48Q-40,30 -34,6L-44,40Q-58,44 -68,30L-52,-22Q-46,-44 -22,-46z',
      colour,
      {
        inside: stack(
          line('M-36,-16Q0,-8 36,-16M-36,8Q0,16 36,8M-36,30Q0,38 36,30M-64,14L-44,8M64,14L44,8', seam, 4.5),
          fill(
            [
              [-20, -28],
              [20, -2],
              [-20, 22],
              [20, 40],
            ]
              .map(([x = 0, y = 0]) => ellipse(x, y, 6))
              .join(''),
            dots,
          ),
        ),
      },
    ),
    cel(roundRect(-22, -54, 44, 16, 8), '#FFF6E3', { line: 4.5 }),
    line('M0,-38V50', seam, 4),
    line('M-9,-22H9M-9,2H9M-9,26H9', INK, 5),
  );
const padded = jacket('#E0342A', '#FFD43B', '#A81F1A');
const white = jacket('#FFFFFF', '#BFD0F0', '#B9C2DC');
const tulle = cel('M-16,-40H16L54,40Q0,56 -54,40z', '#FFC9DC', {
  inside: line('M-8,-30L-30,40M8,-30L30,40M0,-30V44', '#FFFFFF', 5),
});
/** So thick that they stand by themselves. */
const trousers = cel(
  'M-32,-54H32Q50,-20 46,12Q52,34 42,56H10Q4,34 8,12L0,-10L-8,12Q-4,34 -10,56H-42Q-52,34 -46,12Q-50,-20 -32,-54z',
  '#3F5FA8',
  { inside: line('M-36,-40H36M-46,-14Q-22,-4 0,-12Q22,-4 46,-14M-46,12H-6M46,12H6M-48,36H-6M48,36H6', '#2B4276', 5) },
);
const glitter = stack(prop('high-heeled-shoe', 84), prop('sparkles', 40, { x: 26, y: -26 }));
const boots = prop('hiking-boot', 92);
const fluffy = slipper(92, '#FFC9DC');
const bucket = prop('bucket', 92);
/** Warm, and no help at all. */
const hotBag = stack(
  cel('M-12,-50H12L10,-30H-10z', '#F5F0FF', { line: 4.5 }),
  cel('M-14,-34H14Q40,-30 38,0Q42,40 24,48H-24Q-42,40 -38,0Q-40,-30 -14,-34z', '#F0607A', {
    inside: line('M-18,-10V34M0,-12V36M18,-10V34', '#C93F5C', 5),
  }),
);
const torch = prop('flashlight', 88);
const stool = stack(
  line('M-34,40L34,-10M34,40L-34,-10', '#3D2436', 14),
  line('M-34,40L34,-10M34,40L-34,-10', '#B8763A', 7),
  cel(roundRect(-46, -26, 92, 20, 8), '#4FA872'),
);
/** As long as he is, with a red float. */
const angle = stack(
  line('M66,-214Q128,-150 112,-66', '#FFFFFF', 4),
  rod('M-22,96L66,-214', '#C98A4E', 9, { line: 5 }),
  rod('M-22,96L-4,34', '#5A4668', 15, { line: 4 }),
  cel(ellipse(112, -58, 10, 14), '#FF5C5C', { line: 4, inside: fill(roundRect(96, -60, 32, 20, 0), '#FFFFFF') }),
  line('M112,-42V-18q0,14 -13,10', '#E4E9F7', 5),
);
const fan = prop('folding-hand-fan', 92);

/** The wardrobe of two levels: hat, top, legs, shoes, and two things for the hands. */
export const wardrobe = { woolHat, padded, trousers, glitter, boots, torch, fan };

type Pair = readonly [right: Drawing, wrong: Drawing];
const shoes = (one: Drawing) => stack(at(one, -22, 0, { scale: 0.5, flip: true }), at(one, 22, 0, { scale: 0.5 }));

/** What one level offers that the other does not. */
interface Own {
  /** The wrong hat. */
  hat?: Drawing;
  /** The wrong top. */
  top: PersonOptions;
  /** What is wrong on the legs. */
  lap?: Drawing;
  /** For the left hand. */
  left: Pair;
}
const THICK = '#3F5FA8';
/** 许可, or who copies her, puts on whatever is picked: things by the parts '1a' to '6b', and tops and trousers as looks of the body. */
export const dressed = (
  look: PersonOptions,
  faces: readonly Mood[],
  feet: Pair,
  last: Pair,
  who: string,
  { hat = veilHat, top, lap = tulle, left }: Own,
) =>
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
        { ...top, armsDo: [] },
        { ...top, armsDo: [], legs: THICK },
      ],
    },
    {
      '1a': ['hair', false, at(woolHat, 0, 14, { scale: 1.25 })],
      '1b': ['hair', false, at(hat, 0, 2, { scale: 1.25 })],
      '3b': ['lap', false, at(lap, 0, 40, { scale: 1.05 })],
      '4a': ['feet', false, shoes(feet[0])],
      '4b': ['feet', false, shoes(feet[1])],
      '5a': ['leftHand', false, at(left[0], 0, 0, { scale: 0.8 })],
      '5b': ['leftHand', false, at(left[1], 0, 24, { scale: 0.8 })],
      '6a': ['rightHand', false, at(last[0], 0, 0, { scale: 0.8 })],
      '6b': ['rightHand', false, at(last[1], 0, 0, { scale: 0.8 })],
    },
  );

/** What hangs from his lip while he says how warm it is. */
const icicles = cel('M-30,0H30L24,34L16,10L6,50L-4,12L-14,40L-22,8z', '#DDF3FF', { line: 4 });

/** Where he takes her: a frozen lake, and a sun that has to stand behind her fish. */
const lake = ownScreen(
  gradient(['#F58E7A', '#FFD9A8']),
  at(rays(900), 620, 1030),
  fill(ellipse(620, 1030, 250), '#FFE28A'),
  fill(ellipse(620, 1030, 205), '#FFCB3D'),
  cel('M-60,1090Q180,960 400,1060T760,1030T1080,1070V1200H-60z', '#E9EDFA', { line: 6 }),
  fill('M0,1100H1000V1750H0z', '#CFE6F7'),
  line('M0,1100H1000', INK, 5),
  line('M140,1200l90,34l-20,60M880,1180l-70,40l40,50', '#FFFFFF', 8),
  [150, 846].map((x) => prop('evergreen-tree', 150, { x, y: 1030 })),
  cel(ellipse(230, 1318, 92, 26), '#3F6FA0', { line: 6 }),
);
/** Only his lamp shines: on her, as on a stage. */
const night = stack(
  cutOut(fill('M0,0H1000V780H0z', '#141238', { opacity: 0.66 }), ellipse(676, 478, 262)),
  fill('M306,346L462,326Q384,480 484,656z', '#FFF3B8', { opacity: 0.34 }),
  fill(ellipse(676, 478, 262), '#FFF3B8', { opacity: 0.2 }),
  line(ellipse(676, 478, 262), '#FFF3B8', 8, { opacity: 0.5 }),
);

export default pictures('f24434', {
  bg: scene(place('bedroom', { time: 'night', weather: 'snow' })),
  night,
  clock: clock({ hour: 4 }),
  cat: at(stillCat('reach'), 0, 0, { flip: true }),
  lamp: stack(shine(46, '#FFF3B8'), cel(ellipse(0, 0, 15), '#FFF3B8', { line: 4 })),
  heels: onFeet(prop('high-heeled-shoe', 74)),
  sunrise: lake,
  angler: live('xuKe', {
    outfit: 'flowered',
    colour: '#E0342A',
    legs: THICK,
    wears: [['bobble', '#E8605A']],
    boots: '#8A5A3C',
    mood: 'smug',
    look: 1,
    armsDo: [{ to: [-55, 92] }, { to: [92, 100] }],
    holds: [
      stack(at(prop('fish', 236), 49, -30, { turn: 6 }), at(prop('bucket', 96), -66, 16, { turn: 62 })),
      undefined,
    ],
  }),
  /** What the bucket does not hold either. */
  catch: stack(prop('droplet', 40, { x: 50, y: -60 }), prop('droplet', 30, { x: 84, y: -110 })),
  stuck: live('chengNuo', {
    outfit: 'coat',
    colour: '#5A7FB0',
    wears: [['beanie', '#E8605A']],
    mood: 'shock',
    look: -1,
    armsDo: ['up', 'up'],
    legsDo: ['run', 'run'],
    shadow: false,
  }),
  /** The tail has swept him off it. */
  trap: stack(fill(ellipse(0, 52, 100, 15), '#A9C6DF'), at(stool, 0, 0, { scale: 1.5, turn: 104 })),
  slap: stack(prop('collision', 120), line('M-20,-92Q24,-84 50,-54M-30,-122Q40,-114 80,-70', '#FFFFFF', 8)),
  diner: cat('sit', { look: 1 }),
  napkin: cel('M-34,-30H34L0,34z', '#FFFFFF', { line: 5 }),
  nanSk: rival(
    'chengNuo',
    { look: 1, outfit: 'coat', colour: '#5A7FB0', wears: [['beanie', '#E8605A']] },
    {
      whole: [
        { pose: 'hold', mood: 'wink', holds: [undefined, angle] },
        { pose: 'give', mood: 'scared', holds: [undefined, prop('loudspeaker', 116, { x: 24, y: -16 })] },
        { pose: 'shrug', mood: 'shy', bears: { face: icicles } },
        { mood: 'wink', armsDo: ['hips', 'wave'], bears: { face: prop('adhesive-bandage', 52, { y: 16 }) } },
        {
          mood: 'happy',
          armsDo: ['hold', 'give'],
          holds: [prop('fishing-pole', 110), prop('fish', 96)],
        },
        { mood: 'smug', armsDo: ['hold', 'give'], holds: [thermos(104), stool] },
      ],
    },
  ),
  nvSk: dressed({ look: -1 }, ['doubt', 'shock', 'smug', 'wink'], [boots, fluffy], [stool, thermos(90)], 'xuKe', {
    top: { outfit: 'flowered', colour: '#FFFFFF' },
    left: [bucket, hotBag],
  }),
  smoke: stack(
    [
      [-50, 10],
      [50, 10],
      [0, -40],
      [0, 40],
    ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 56, 48), '#F4F0FF')),
  ),
  '1a': woolHat,
  '1b': veilHat,
  '2a': padded,
  '2b': white,
  '3a': trousers,
  '3b': tulle,
  '4a': boots,
  '4b': fluffy,
  '5a': bucket,
  '5b': hotBag,
  '6a': stool,
  '6b': thermos(100),
  banner: card.plain(
    '#2B2A5E',
    [fill(ellipse(0, 0, 86), '#FFF3B8'), 96, 92],
    [head({ ...LOOKS.xuKe, mood: 'shock' }), 96, 96, { scale: 0.96 }],
    [head({ ...LOOKS.chengNuo, mood: 'wink', look: -1, wears: [['beanie', '#E8605A']] }), 236, 112, { scale: 0.8 }],
    [cel(ellipse(0, 0, 17), '#FFF3B8'), 232, 62],
  ),
});
