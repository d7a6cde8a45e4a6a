/** A fridge at nine in the evening as an arrivals hall: everybody holds a sign, some since last Tuesday. */
import {
  at,
  bottle,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  hand,
  line,
  living,
  onFeet,
  pictures,
  place,
  prop,
  rigOf,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const dish = (name: string, size = 82) => onFeet(prop(name, size));
const mug = (colour: string, foam = '#FFFFFF') =>
  stack(cel(roundRect(-26, -66, 52, 66, 9), colour), cel(roundRect(-29, -76, 58, 20, 9), foam));
const dough = stack(
  [-11, 11].map((x) => cel(roundRect(x - 13, -86, 26, 86, 13), '#E8A54A')),
  cel('M-7,-34h14l5,28l-12,12l-12,-12z', C.red, { line: 3 }),
);
const noodles = stack(
  cel('M-40,-62H40L30,0H-30z', C.red, { inside: fill('M-50,-42h100v16h-100z', '#FFFFFF') }),
  cel(ellipse(0, -62, 42, 9), '#FFF6E3'),
);
const rice = stack(
  cel('M-38,-34H38Q34,0 16,0H-16Q-34,0 -38,-34z', C.blue),
  cel('M-36,-34Q-30,-70 0,-70T36,-34z', '#FFE08A', {
    inside: fill(ellipse(-8, -50, 5) + ellipse(12, -44, 5), C.green),
  }),
);
const wings = dish('poultry-leg', 74);
const plate = stack(cel(ellipse(0, -9, 46, 12), '#4A4763'), line('M-32,-9h64', '#6E6A8C', 4));
const vinegar = onFeet(bottle('醋', { height: 80, colour: '#4A2F2A' }));
const soy = stack(mug('#FFF6E3', '#FFFFFF'), at(words('豆', 24), 0, -32));

/** Who waits, for whom, and what is on the sign. */
const PAIRS: readonly (readonly [name: string, id: number, Drawing, Drawing, string])[] = [
  ['paomian', 25, noodles, dish('egg', 54), '蛋'],
  ['kele', 32, stack(mug('#5A3428', '#C98A5E')), wings, '翅'],
  ['shutiao', 31, dish('french-fries'), dish('soft-ice-cream', 78), '甜'],
  ['boluobao', 30, onFeet(prop('bread', 74)), dish('butter', 66), '油'],
  ['cafe', 36, dish('hot-beverage', 76), dish('glass-of-milk', 74), '奶'],
  ['youtiao', 28, dough, soy, '浆'],
  ['pijiu', 38, dish('beer-mug', 78), dish('duck', 74), '鸭'],
  ['xigua', 33, dish('watermelon', 80), dish('spoon', 74), '勺'],
  ['niupai', 29, dish('cut-of-meat', 76), plate, '板'],
  ['dianxin', 27, dish('moon-cake', 70), dish('teacup-without-handle', 58), '茶'],
  ['jiaozi', 34, dish('dumpling', 80), vinegar, '醋'],
  ['chaofen', 35, rice, dish('fried-shrimp', 70), '虾'],
];
const sign = (text: string) =>
  stack(
    line('M44,-14V-74', '#3D2436', 8),
    line('M44,-14V-74', '#C98A4E', 4),
    cel(roundRect(20, -118, 50, 46, 6), '#FFFFFF'),
    at(words(text, 32), 45, -94),
  );
const face = (thing: Drawing, mood: 'calm' | 'love') => living(thing, { mood, size: 0.56, limbs: false, at: 0.62 });
const sized = (thing: Drawing) => at(thing, 0, 0, { scale: 0.84 });

export default pictures('f23578', {
  bg: scene(place('kitchen.fridge', { things: 'none' })),
  ...Object.fromEntries(
    PAIRS.flatMap(([name, id, waits, comes, text], i) => [
      [name, stack(sign(text), at(face(waits, 'calm'), -12, 0))],
      [id, comes],
      [
        `cj${i + 1}`,
        rigOf(
          stack(
            at(face(waits, 'love'), -26, 0),
            at(sized(comes), 36, 2, { turn: -8 }),
            prop('red-heart', 28, { y: -108 }),
          ),
          { idle: 'bounce' },
        ),
      ],
    ]),
  ),
  lemon: stack(
    line('M74,40V-10', '#3D2436', 9),
    line('M74,40V-10', '#C98A4E', 4),
    cel(roundRect(14, -46, 120, 48, 6), '#FFFFFF'),
    at(words('谁都行', 32), 74, -22),
    at(face(prop('lemon', 78), 'calm'), -34, 0),
  ),
  hand: at(hand('open', { skin: 'light', size: 1.2 }), 0, 0, { turn: 100 }),
  banner: card.whole('#8FD0E8', at(face(prop('dumpling', 150), 'calm'), 0, 0), { x: 118, y: 104 }, [
    at(sign('醋'), 0, 0),
    178,
    190,
    { scale: 1.6 },
  ]),
});
