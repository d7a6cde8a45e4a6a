/** A museum on a winter night: seven exhibits want something fried, once. */
import {
  at,
  C,
  card,
  cel,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  guest,
  head,
  line,
  person,
  pictures,
  place,
  prop,
  put,
  ranks,
  row,
  scene,
  small,
  stack,
  wellingtons,
} from '../../../../kit/index.ts';

const CLAY = { skin: '#C4936A', hairColour: '#8A6548', shadow: true } as const;
const army = ranks(
  () => small(person({ ...CLAY, shadow: false, hair: 'topknot', outfit: 'armour', wears: ['moustache'] }), 0.6),
  { rows: 2, columns: 7, width: 1000 },
);
/** Each of them where they have stood until tonight. */
const ROOMS: readonly Drawing[] = [
  scene(place('museum', { time: 'night', things: 'none' }), put(army, 500, 560)),
  scene(place('palace', { time: 'night' })),
  scene(place('stage.hall', { time: 'night', without: ['moon', 'treeLeft', 'treeRight'] })),
  scene(place('museum', { time: 'dark', lamp: [500, 420], things: 'furniture' })),
  scene(place('countryHall.honour', { time: 'dark', lamp: [460, 420] })),
  scene(place('smallShop.shelves', { time: 'night' })),
  scene(place('redGate', { time: 'night', weather: 'snowed', without: ['lionLeft'] })),
];
const lamp_ = stack(
  cel('M-20,34H20L26,46H-26z', '#C98A3C'),
  cel(ellipse(0, 8, 26, 30), '#E0A83C', { inside: fill(ellipse(0, 10, 13, 17), '#FFF0A8') }),
  cel(ellipse(0, -24, 18, 8), '#C98A3C'),
);
const leash = stack(
  line('M0,0C-30,40 -70,20 -110,60', '#3D2436', 12),
  line('M0,0C-30,40 -70,20 -110,60', C.red, 6),
  line('M-110,60q-22,-6 -18,-24t24,4z', C.red, 6),
);
const tag_ = stack(line('M-28,-26Q0,6 28,-26', C.red, 8), cel(ellipse(0, 6, 17), C.yellow), prop('bone', 22, { y: 6 }));
const drum_ = stack(cel(ellipse(0, 0, 30), '#B5713F'), cel(ellipse(0, 0, 22), '#F2DDB8', { line: 3 }));
const boots_ = at(wellingtons(66, C.yellow), 0, -12);
const shoes_ = row([prop('running-shoe', 48), prop('running-shoe', 48)], 4);

export default pictures('f23701', {
  ...Object.fromEntries(ROOMS.map((room, i) => [`bg${i}`, room])),
  ...dressUp(
    'p0',
    '兵马俑',
    { ...CLAY, hair: 'topknot', outfit: 'armour', wears: ['moustache'], mood: 'calm' },
    { 50: { outfit: 'winter', colour: '#E8455E' }, 51: ['bobble', C.blue], 52: ['rightHand', prop('ticket', 52)] },
  ),
  ...dressUp(
    'p1',
    '仕女',
    {
      sex: 'f',
      skin: '#F7E8D4',
      hair: 'bun',
      outfit: 'hanfu',
      wears: ['hairpins'],
      weight: 0.5,
      mood: 'shy',
      beams: 'laugh',
    },
    { 53: { outfit: 'tee', colour: '#F7B8CE', legs: '#4F7FC4' }, 54: ['feet', shoes_], 55: ['cap', C.pink] },
  ),
  ...dressUp(
    'p2',
    '说唱俑',
    {
      ...CLAY,
      age: 'old',
      hair: 'bald',
      outfit: 'trunks',
      legs: '#A87B5A',
      weight: 0.7,
      mood: 'laugh',
      beams: 'laugh',
    },
    { 56: { outfit: 'hoodie', colour: '#8E6BD6' }, 57: 'headphones', 58: ['belly', prop('guitar', 120, { turn: 20 })] },
    { 58: ['belly', drum_] },
  ),
  ...dressUp(
    'p3',
    '青铜面具',
    {
      skin: '#6FA88F',
      hairColour: '#4F7F6B',
      hair: 'crew',
      outfit: 'robe',
      colour: '#4F7F6B',
      face: { eyes: 'wide', mouth: 'flat', brow: 0 },
    },
    { 59: 'sunglasses', 60: 'mask', 61: { outfit: 'coat', colour: '#C98A4E' } },
  ),
  ...dressUp(
    'p4',
    '侍女',
    {
      sex: 'f',
      skin: '#E8BE62',
      hairColour: '#A87B2C',
      hair: 'bun',
      outfit: 'scholar',
      colour: '#E0A83C',
      legs: '#E0A83C',
      mood: 'calm',
    },
    {
      62: ['leftHand', prop('flashlight', 74, { turn: -40 })],
      63: { gloves: '#E8455E' },
      64: { outfit: 'skirt', colour: '#FFFFFF', legs: '#C8364A' },
    },
    { 62: ['leftHand', at(lamp_, 0, -20)] },
  ),
  ...dressUp(
    'p5',
    '瓷娃娃',
    {
      sex: 'f',
      age: 'child',
      skin: '#F4FAFF',
      hairColour: '#3F6FC8',
      hair: 'twin',
      outfit: 'hanfu',
      colour: '#FFFFFF',
      legs: '#8FB8E8',
      mood: 'happy',
      beams: 'laugh',
    },
    {
      65: { outfit: 'dungarees' },
      66: ['rightHand', stack(line('M0,0V-60', '#3D2436', 4), prop('balloon', 74, { y: -90 }))],
      67: ['backpack', C.red],
    },
  ),
  ...dressUp(
    'p6',
    '石狮子',
    {
      animal: 'lion',
      skin: '#B9B4C8',
      hairColour: '#8F89A3',
      outfit: 'trunks',
      legs: '#B9B4C8',
      strong: true,
      mood: 'smug',
      beams: 'happy',
    },
    {
      68: ['neck', at(tag_, 0, 22)],
      69: ['leftHand', leash],
      70: { outfit: 'tee', colour: '#F2A7C0', legs: '#B9B4C8' },
      71: ['feet', boots_],
    },
  ),
  guard: guest('保安', { as: 'guard', mood: 'happy', look: -1, holds: [prop('gloves', 76), undefined] }),
  banner: card.plain(
    '#2F3A6B',
    [
      head({ ...CLAY, hair: 'topknot', wears: ['moustache', ['bobble', C.blue]], mood: 'happy' }),
      104,
      108,
      { scale: 1.1 },
    ],
    [prop('meat-skewer', 110), 232, 92, { turn: 10 }],
  ),
});
