/** The changing room beside heaven's gate, Monday, seven in the morning. */
import {
  at,
  C,
  card,
  cel,
  dressUp,
  effect,
  ellipse,
  fill,
  guest,
  head,
  line,
  pictures,
  place,
  prop,
  roundRect,
  row,
  scene,
  stack,
  whistle,
  words,
} from '../../../../kit/index.ts';

const bunny = stack(
  [-9, 9].map((x) => cel(ellipse(x, -38, 7, 18), '#FFFFFF')),
  cel(roundRect(-27, -26, 54, 56, 15), '#FFFFFF'),
  fill(ellipse(-9, -6, 3.4) + ellipse(9, -6, 3.4), '#3D2436'),
  cel(ellipse(0, 4, 4, 3), C.pink, { line: 1 }),
);
const flower = stack([-24, 0, 24].map((x, i) => prop('hibiscus', 30, { x, y: i % 2 ? -8 : 6 })));
const device = stack(
  cel(roundRect(-40, -26, 80, 52, 14), C.purple),
  line('M-22,4H22', '#3D2436', 12),
  line('M-22,4H22', '#FFFFFF', 5),
  cel(ellipse(-20, 4, 11), C.yellow, { line: 3 }),
  line('M6,-12l10,5l-10,5', '#FFFFFF', 4),
);
const shoes = (name: string, size = 46) => row([prop(name, size, { flip: true }), prop(name, size)], 2);

export default pictures('f24265', {
  bg: scene(place('clouds', { time: 'dawn' })),
  ...dressUp(
    'chang',
    '嫦娥',
    { sex: 'f', as: 'fairy', mood: 'happy', look: 1 },
    {
      1: { outfit: 'apron', colour: '#FFC3D6' },
      3: ['feet', shoes('flat-shoe')],
      4: ['neck', at(whistle(38), 0, 44)],
      5: ['leftHand', at(bunny, 0, 36)],
    },
  ),
  ...dressUp(
    'zhi',
    '织女',
    { sex: 'f', as: ['fairy', '#FFD9E6'], hair: 'bun', mood: 'calm', beams: 'smug' },
    {
      6: { outfit: 'shirt' },
      7: ['lanyard', C.blue],
      8: ['backpack', C.red],
      9: ['feet', shoes('running-shoe')],
      suit: { outfit: 'suit' },
    },
  ),
  ...dressUp(
    'long',
    '龙女',
    {
      sex: 'f',
      hair: 'twin',
      hairColour: '#2F9AA8',
      outfit: 'fairy',
      colour: '#9BE3DC',
      wears: ['horns'],
      mood: 'laugh',
      look: -1,
    },
    {
      11: ['bathingCap', '#3DB4F2'],
      12: ['swimRing', C.yellow],
      13: ['neckTowel', '#FFFFFF'],
      14: ['feet', shoes('thong-sandal')],
      15: ['rightHand', prop('megaphone', 70)],
    },
  ),
  guard: guest('门神', { as: 'general', mood: 'doubt', wears: ['beard'], pose: 'hips' }),
  smoke: effect('smoke').parts.thing ?? stack(),
  2: flower,
  10: device,
  banner: card.whole(
    '#8FB8F0',
    head({ sex: 'f', hair: 'bun', wears: ['hairpins'], mood: 'happy' }),
    { scale: 1.2, x: 104 },
    [
      stack(
        cel(roundRect(-46, -60, 92, 120, 10), '#3F4A7D'),
        fill(roundRect(-34, -46, 68, 44, 5), '#BFE8F8'),
        at(words('打卡', 30, { colour: '#FFFFFF' }), 0, 26),
      ),
      232,
      92,
    ],
  ),
});
