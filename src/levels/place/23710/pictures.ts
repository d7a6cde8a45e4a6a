/** The same room with a rocking chair in six years; outside the window it is always another season. */
import {
  at,
  C,
  card,
  cel,
  dressUp,
  ellipse,
  fill,
  glowing,
  guest,
  line,
  type PersonOptions,
  pictures,
  place,
  prop,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const GIRL = { sex: 'f', hairColour: 'brown' } as const;
const bearOf = (eyes: 1 | 2) =>
  stack(
    prop('teddy-bear', 78),
    eyes === 1 && stack(cel(ellipse(9, -21, 6), '#B5713F', { line: 0 }), line('M5,-25l8,8M13,-25l-8,8', '#3D2436', 3)),
  );
const room = (options: Parameters<typeof place>[1]) =>
  scene(place('bedroom', { things: 'furniture', without: ['wardrobe'], ...options }));
const dadOf = (look: PersonOptions) =>
  guest('爸爸', { hair: 'short', outfit: 'checked', look: -1, mood: 'happy', ...look });
const skip = stack(
  line('M-40,-30Q0,120 40,-30', '#3D2436', 9),
  line('M-40,-30Q0,120 40,-30', C.pink, 4),
  [-40, 40].map((x) => cel(roundRect(x - 7, -54, 14, 30, 5), C.yellow)),
);
const toothBox = stack(cel(roundRect(-28, -16, 56, 36, 8), '#8FD0E8'), prop('tooth', 30, { y: -20 }));
const plate = stack(
  line('M-40,-30L0,-54L40,-30', '#3D2436', 5),
  cel(roundRect(-62, -32, 124, 50, 8), C.red),
  at(words('别进来', 32, { colour: '#FFFFFF' }), 0, -6),
);
const ticketCase = stack(cel(roundRect(-26, -30, 52, 60, 6), '#8A5A3C'), prop('ticket', 40, { y: -4 }));
const sweets = stack(cel(roundRect(-30, -20, 60, 40, 8), '#E8303F'), at(words('囍', 28, { colour: C.yellow }), 0, 0));
const chairPad = stack(
  line('M-90,96Q0,130 90,96', '#3D2436', 19),
  line('M-90,96Q0,130 90,96', '#B5713F', 11),
  line('M-66,100V-70M66,100V-70', '#3D2436', 17),
  line('M-66,100V-70M66,100V-70', '#B5713F', 9),
  cel(roundRect(-70, -110, 140, 150, 26), '#F2A7C0', {
    inside: line('M-40,-110V40M0,-110V40M40,-110V40', '#FFD9E6', 8),
  }),
);
const night_ = glowing(prop('crescent-moon', 44));
const rosebud = stack(prop('rose', 46));

export default pictures('f23710', {
  bg0: room({ time: 'night' }),
  bg1: room({ time: 'dawn', view: 'garden' }),
  bg2: room({ weather: 'rain', accent: '#6E8FD0' }),
  bg3: room({ time: 'evening' }),
  bg4: room({ festive: true }),
  bg5: room({ weather: 'snow', accent: '#E8B07A' }),
  ...dressUp(
    'p0',
    '女儿',
    { ...GIRL, age: 'toddler', hair: 'twin', outfit: 'vest', mood: 'happy' },
    { 44: { outfit: 'dress', colour: '#F7B8CE' }, 60: ['rightHand', at(bearOf(1), 6, 20, { scale: 0.8 })] },
  ),
  ...dressUp(
    'p1',
    '女儿',
    { ...GIRL, age: 'child', hair: 'twin', outfit: 'school', mood: 'happy', beams: 'laugh' },
    { 43: ['backpack', C.red], 45: ['leftHand', at(skip, 0, 10, { scale: 0.7 })], 46: ['rightHand', toothBox] },
  ),
  ...dressUp(
    'p2',
    '女儿',
    { ...GIRL, age: 'teen', hair: 'tail', outfit: 'hoodie', mood: 'angry', beams: 'doubt' },
    { 47: 'headphones' },
  ),
  ...dressUp(
    'p3',
    '女儿',
    { ...GIRL, hair: 'tail', outfit: 'coat', mood: 'calm', beams: 'sad' },
    { 53: ['rightHand', ticketCase], 54: ['scarf', '#E8455E'] },
  ),
  ...dressUp(
    'p4',
    '女儿',
    { ...GIRL, hair: 'bun', outfit: 'gown', mood: 'happy', beams: 'love' },
    {
      56: ['hair', cel('M-70,-10Q0,-46 70,-10L104,190Q60,160 66,60Q0,10 -66,60Q-60,160 -104,190z', '#FFFFFF')],
      58: ['leftHand', sweets],
      61: ['rightHand', prop('camera', 56)],
    },
  ),
  ...dressUp(
    'p5',
    '女儿',
    { ...GIRL, age: 'old', hair: 'bun', hairColour: 'grey', outfit: 'granny', mood: 'happy', beams: 'love' },
    { 55: 'glasses', 57: ['leftHand', prop('yarn', 52)], bear: ['belly', bearOf(1)], mended: ['belly', bearOf(2)] },
  ),
  dad1: dadOf({ hair: 'short' }),
  dad2: dadOf({ outfit: 'tee', mood: 'laugh', pose: 'cheer' }),
  dad3: dadOf({ mood: 'shy', hairColour: 'brown' }),
  dad4: dadOf({ outfit: 'coat', colour: '#7A8FB5', mood: 'cry', pose: 'wave' }),
  dad5: dadOf({ hair: 'receding', outfit: 'suit', mood: 'cry', wears: ['moustache'] }),
  dad6: dadOf({
    age: 'old',
    hair: 'bald',
    outfit: 'vest',
    wears: ['glasses', 'moustache'],
    mood: 'happy',
    holds: [
      stack(
        line('M0,0L-30,-20', '#3D2436', 3),
        cel(ellipse(0, 0, 11), '#8A5A3C', { line: 3 }),
        fill(ellipse(-3, 0, 2) + ellipse(3, 0, 2), '#FFE9BC'),
      ),
      undefined,
    ],
  }),
  dad7: dadOf({
    age: 'old',
    hair: 'bald',
    outfit: 'vest',
    wears: ['glasses', 'moustache'],
    mood: 'laugh',
    armsDo: ['give', undefined],
    holds: [prop('sewing-needle', 70), undefined],
  }),
  oneEyed: bearOf(1),
  flower: rosebud,
  50: prop('open-book', 72),
  51: night_,
  48: plate,
  49: prop('red-apple', 50),
  52: prop('luggage', 108),
  59: chairPad,
  banner: card.whole('#F2B48A', bearOf(1), { scale: 2, y: 108 }, [
    stack(cel(ellipse(0, 0, 17), '#8A5A3C'), fill(ellipse(-5, 0, 3) + ellipse(5, 0, 3), '#FFE9BC')),
    262,
    142,
  ]),
});
