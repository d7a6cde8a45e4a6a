/** An empty street that is busy: hats, leads and newspapers hang in the air, each above a pair of shoes. */
import {
  at,
  bust,
  card,
  cel,
  centred,
  crowd,
  type Drawing,
  feet,
  framed,
  groundShadow,
  INK,
  LOOKS,
  line,
  NOTHING,
  onFeet,
  type PersonOptions,
  person,
  pictures,
  place,
  prop,
  roundRect,
  scene,
  small,
  stack,
  words,
} from '../../../../kit/index.ts';

const COLOURS = [
  '#E8414F',
  '#FF9B2E',
  '#FFD23D',
  '#5CC94C',
  '#1FB5AA',
  '#3DB4F2',
  '#2F55C9',
  '#8450E0',
  '#FF86AE',
  '#94603C',
  '#8E93A8',
  '#F4F2FA',
];
const THINGS: [icon: string, x: number, y: number, size: number][] = [
  ['top-hat', 0, -88, 56],
  ['dog', 46, 60, 54],
  ['newspaper', 0, -6, 60],
  ['soft-ice-cream', 36, -20, 50],
  ['bicycle', 0, 48, 118],
  ['chess-pawn', 32, -14, 46],
  ['broom', 34, 10, 100],
  ['umbrella', 16, -78, 96],
  ['handbag', 38, 26, 52],
  ['guitar', 0, 0, 90],
  ['cooking', 36, -4, 60],
  ['toothbrush', 22, -34, 50],
  ['balloon', 38, -78, 62],
  ['yarn', 0, 8, 50],
  ['mobile-phone', 30, -34, 42],
  ['chair', 0, 42, 92],
  ['camera', 0, -30, 56],
  ['white-cane', 38, 26, 92],
  ['meat-skewer', 34, -18, 54],
  ['shopping-cart', 38, 44, 78],
  ['pot-of-food', 0, 4, 62],
  ['backpack', 0, 2, 62],
  ['telescope', 12, -38, 64],
  ['cup-with-straw', 32, -12, 52],
];
const people = crowd(24, 13).map((look, i): PersonOptions => {
  const colour = COLOURS[i % 12] ?? '#FFFFFF';
  if (i === 23) return LOOKS.ghost;
  return {
    ...look,
    age: 'adult',
    wears: [],
    outfit: 'hoodie',
    colour,
    legs: colour,
    shoes: i < 12 ? '#FFFFFF' : '#3D3550',
    pose: i % 2 ? 'hold' : 'stand',
  };
});
const cutOut = (drawing: Drawing) => framed(drawing, -72, -122, 144, 218);
const standing_ = (look: PersonOptions, i: number) =>
  at(small(person({ ...look, shadow: false }), 0.4), 0, 86, i === 23 ? { opacity: 0.5 } : {});
const street = Object.fromEntries(
  people.flatMap((look, i) => {
    const [icon = 'top-hat', x = 0, y = 0, size = 50] = THINGS[i] ?? [];
    const thing = prop(icon, size, { x, y });
    const shoes = i === 23 ? NOTHING : at(small(feet({ ...look, shadow: false }, 62), 0.4), 0, 86);
    return [
      [`${i + 1}`, cutOut(standing_(look, i))],
      [`${i + 1}place`, cutOut(stack(at(groundShadow(64, 10), 0, 88), shoes, thing))],
      [`${i + 1}new`, cutOut(stack(at(groundShadow(64, 10), 0, 88), standing_(look, i), thing))],
    ];
  }),
);
const stand = (open: boolean) =>
  stack(
    groundShadow(190, 18),
    at(small(bust({ ...LOOKS.chengGuo, mood: open ? 'shock' : 'smug', shadow: false }, 60), 0.62), 0, -78),
    cel(roundRect(-86, -84, 172, 84, 6), '#FFE27A', {
      inside: line('M-50,-90V10M-14,-90V10M22,-90V10M58,-90V10', '#FFFFFF', 14),
    }),
    at(words('柠檬水', 32, { colour: '#7A4632', line: 5, ink: '#FFFFFF' }), 0, -40),
    prop('lemon', 40, { x: -60, y: -98 }),
    prop('cup-with-straw', 46, { x: 60, y: -104 }),
  );

export default pictures('f23324', {
  bg: scene(
    place('oldStreet', {
      size: 'full',
      without: ['bench'],
      signs: ['糖水铺', '钟表行', '照相馆', '小人书'],
      goods: ['shaved-ice', 'honey-pot', 'cherries', 'alarm-clock', 'watch', 'mantelpiece-clock']
        .concat('camera', 'framed-picture', 'film-frames', 'books', 'open-book', 'notebook')
        .map((name) => onFeet(prop(name, 46))),
    }),
  ),
  bg2: scene(place('oldStreet', { size: 'full', without: ['bench'] })),
  ...street,
  pile: centred(stand(false)),
  pileOpen: centred(stand(true)),
  banner: card.plain(
    card.ground('floor', '#BFE3F2'),
    [prop('top-hat', 84), 112, 48],
    [prop('mans-shoe', 46), 88, 156],
    [prop('mans-shoe', 46), 134, 156],
    [line('M150,96Q190,130 214,128', INK, 5), 0, 0],
    [prop('dog', 88), 240, 130],
  ),
});
