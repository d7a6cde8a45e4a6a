/** Six calls before dinner: by the second ring she is somebody else. */
import {
  at,
  C,
  card,
  cel,
  dressUp,
  ellipse,
  type Garment,
  head,
  hotWaterBottle,
  LOOKS,
  ladle,
  line,
  live,
  type PersonOptions,
  phone,
  pictures,
  place,
  prop,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const HER: PersonOptions = {
  mood: 'angry',
  armsDo: [undefined, 'phone'],
  holds: [undefined, phone([], { height: 62 })],
};
const FACES = {
  27: { face: { eyes: 'shut', mouth: 'small', brow: -8, signs: ['blush'] } },
  28: { mood: 'love' },
  29: { mood: 'doubt' },
  30: { mood: 'sick' },
  31: { mood: 'dizzy' },
  32: { mood: 'sleep' },
  39: { mood: 'shock' },
  40: { mood: 'cry' },
  41: { mood: 'shy' },
} as const satisfies Record<number, PersonOptions>;
const pearls = ['necklace', '#FFF6F0'] as const;
const bagged = stack(
  cel('M-30,-14L-22,38H22L30,-14L12,-6L0,-18L-12,-6z', '#E4F3FA'),
  line('M-12,-12q-10,-24 0,-28M12,-12q10,-24 0,-28', '#B9D4E0', 5),
  line('M-12,8l8,14M6,0l6,20', '#B9D4E0', 4),
);
const bowl = stack(
  cel('M-36,-16H36Q32,22 14,26H-14Q-32,22 -36,-16z', C.blue),
  cel(ellipse(0, -16, 36, 9), '#FFFFFF'),
  prop('sparkles', 26, { x: 22, y: -26 }),
);
const paper = stack(
  cel(roundRect(-28, -38, 56, 76, 4), '#FFFFFF'),
  at(words('100', 26, { colour: C.red }), 0, -14),
  line('M-16,10h32M-16,22h32', '#B9AFC6', 4),
);
const yan = (name: string, garments: Readonly<Record<string, Garment>>) => dressUp(name, 'yanLi', HER, garments);

export default pictures('f22281', {
  bg0: scene(place('livingRoom.hall')),
  bg1: scene(place('kitchen')),
  bg2: scene(place('livingRoom.sofa', { things: 'furniture' })),
  bg3: scene(place('kitchen.small')),
  bg4: scene(place('livingRoom.dinner', { things: 'furniture', time: 'evening' })),
  bg5: scene(place('livingRoom', { time: 'evening' })),
  ...yan('p0', { 28: FACES[28], 33: pearls, 34: ['leftHand', prop('teacup-without-handle', 48)] }),
  ...yan('p1', { 29: FACES[29], 35: ['leftHand', ladle(110, 'spatula')] }),
  ...yan('p2', { 30: FACES[30], 36: ['scarf', '#E8455E'], 37: ['leftHand', hotWaterBottle(70)] }),
  ...yan('p3', { 31: FACES[31], 38: ['leftHand', bagged] }),
  ...yan('p4', { 41: FACES[41], 42: ['leftHand', bowl] }),
  ...yan('p5', { 27: FACES[27], 43: ['leftHand', paper], haha: { mood: 'laugh' } }),
  ...Object.fromEntries(([32, 39, 40] as const).map((id) => [id, head({ ...LOOKS.yanLi, ...FACES[id] })])),
  guo: live('chengGuo', { mood: 'shy', look: -1 }),
  banner: card.halves(
    ['#E8605A', [head({ ...LOOKS.yanLi, mood: 'angry' }), 82, 100, { scale: 1.15 }]],
    ['#F7B8CE', [head({ ...LOOKS.yanLi, mood: 'love' }), 222, 100, { scale: 1.15 }]],
    0,
    [prop('telephone', 76), 151, 134],
  ),
});
