/** The first bus of the day: at each stop somebody gets on half dressed and fully determined. */
import {
  at,
  box,
  C,
  card,
  cel,
  dressUp,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  type PlaceName,
  type PlaceOptions,
  pictures,
  pillow,
  place,
  prop,
  put,
  roundRect,
  SKINS,
  scene,
  stack,
  underWay,
  words,
} from '../../../../kit/index.ts';

const lostBox = stack(
  box({ width: 150, open: true, holding: stack(prop('scarf', 44, { x: -24 }), prop('gloves', 44, { x: 22 })) }),
  at(words('失物', 34), 0, 18),
);
const ride = (page: number, options: PlaceOptions, x = 730, y = 640, where: PlaceName = 'bus') =>
  underWay(`bg${page}`, where, { things: 'furniture', ...options }, put(lostBox, x, y));
/** The same bus, and another part of the town outside each time; once we sit where the driver sits, once he waits. */
const STOPS = {
  ...ride(0, { time: 'night' }),
  ...ride(1, { time: 'dawn', view: 'garden', accent: '#5CB8A8' }, 756, 690, 'bus.back'),
  bg2: scene(place('look.windscreen', { time: 'dawn', things: 'furniture' }), put(lostBox, 770, 620)),
  ...ride(3, { time: 'dawn', view: 'town', accent: '#F2A93B' }, 250, 650),
  ...ride(4, { weather: 'rain', view: 'fields', accent: '#E8605A' }, 250, 690, 'bus.back'),
  bg5: scene(place('busStop', { things: 'furniture', signs: ['9路', '医院'] }), put(lostBox, 730, 660)),
  ...ride(6, { view: 'garden', accent: '#6E8FD0' }),
};
const comb = stack(
  cel(roundRect(-30, -14, 60, 14, 4), '#8A5A3C'),
  line('M-24,0v16M-14,0v16M-4,0v16M6,0v16M16,0v16M26,0v16', '#8A5A3C', 4),
);
const sleeve = stack(line('M0,0Q16,40 22,82', '#3D2436', 36), line('M0,0Q16,40 22,82', '#FFCB3D', 27));
const collar = cel('M-24,-12L0,8L24,-12L30,4L8,20H-8L-30,4z', '#FFFFFF');
const brow = stack(line('M-16,2Q0,-10 16,0', '#3D2436', 8));
const halfBun = stack(cel('M-4,-24C26,-24 32,4 28,18H-6z', '#FFFFFF'), fill('M-6,-16Q8,-8 4,14H-8z', '#C98A4E'));
const tie = stack(
  cel('M-8,-4H8L5,10H-5z', C.red, { line: 3.5 }),
  cel('M-5,10H5L11,52L0,64L-11,52z', C.red, { line: 3.5 }),
);
const papers = stack(
  [8, 4, 0].map((y) => cel(roundRect(-30, -30 + y, 60, 52, 3), '#FFFFFF', { line: 3.5 })),
  line('M-20,-16h40M-20,-4h40M-20,8h24', '#B9AFC6', 4),
);
const button = stack(cel(ellipse(0, 0, 12), C.yellow), fill(ellipse(-4, 0, 2) + ellipse(4, 0, 2), '#3D2436'));
const sleepy = { face: { eyes: 'half', mouth: 'small', signs: ['zzz'] }, beams: 'happy' } as const;

export default pictures('f23994', {
  ...STOPS,
  ...dressUp(
    'p0',
    'teacher',
    { ...sleepy, wears: [], shoes: 'bare' },
    { 39: 'glasses', 40: ['leftHand', papers], 41: ['rightFoot', prop('high-heeled-shoe', 48)] },
  ),
  ...dressUp(
    'p1',
    'duanAn',
    { ...sleepy, wears: ['moustache'] },
    { 42: ['cap', '#8A5A3C'], 43: ['belly', button], 44: ['mouth', at(comb, 26, -4, { turn: -14, scale: 0.8 })] },
  ),
  ...dressUp(
    'p2',
    'zhongLi',
    { ...sleepy, outfit: 'vest', colour: '#FFCB3D', legs: '#4B5FA8' },
    { 45: ['neck', at(sleeve, 42, 14)], 46: ['backpack', C.blue], 47: 'headphones' },
  ),
  ...dressUp(
    'p3',
    'jiaHao',
    { ...sleepy, outfit: 'trunks', legs: '#FF86AE' },
    {
      48: { outfit: 'shirt', only: 'top' },
      49: { outfit: 'suit', legs: '#3F4A7D', only: 'legs' },
      50: ['rightHand', at(prop('gem-stone', 30), -4, -22)],
      collar: ['neck', at(collar, 0, 8)],
    },
    { 48: ['neck', at(collar, 0, 8)] },
  ),
  ...dressUp(
    'p4',
    'thief',
    { ...sleepy, wears: [] },
    {
      51: ['leftHand', pillow(84)],
      52: ['sleepMask', '#8E6BD6'],
      53: ['mouth', prop('toothbrush', 50, { x: 20, turn: 30 })],
    },
  ),
  ...dressUp(
    'p5',
    'doctor',
    { ...sleepy, hair: 'long', face: { eyes: 'half', mouth: 'small', brow: 0 } },
    { 54: ['eyes', at(brow, -24, -25)], 55: ['headband', '#E8455E'], 56: ['rightHand', halfBun] },
    { 54: ['eyes', fill(ellipse(-24, -25, 17, 6), SKINS.light)] },
  ),
  ...dressUp(
    'p6',
    'boss',
    { ...sleepy, outfit: 'pyjamas', colour: '#8FB8E8', legs: '#8FB8E8' },
    {
      57: ['neck', at(tie, 0, 6)],
      58: ['leftHand', prop('briefcase', 76, { y: 30 })],
      59: { outfit: 'suit', legs: '#3F4A7D', only: 'legs' },
    },
  ),
  banner: card.plain(
    '#4A6FA8',
    [head({ ...LOOKS.boss, mood: 'sleep' }), 84, 108, { scale: 0.95 }],
    [head({ ...LOOKS.teacher, mood: 'sleep' }), 214, 112, { scale: 0.95 }],
    [prop('high-heeled-shoe', 74), 152, 38, { turn: -14 }],
  ),
});
