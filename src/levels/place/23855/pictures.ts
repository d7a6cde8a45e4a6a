/** A bench by the lake in April: every two minutes somebody clears his throat. */
import {
  at,
  bag,
  bench,
  card,
  cel,
  centred,
  clothes,
  creature,
  dressUp,
  ellipse,
  fill,
  guest,
  head,
  LOOKS,
  line,
  type PersonOptions,
  person,
  phone,
  pictures,
  place,
  prop,
  put,
  scene,
  small,
  stack,
} from '../../../../kit/index.ts';

const SUITORS: readonly PersonOptions[] = [
  { hair: 'short', outfit: 'suit', mood: 'smug', holds: [undefined, prop('rose', 46)] },
  { strong: true, hair: 'crew', outfit: 'vest', skin: 'tan', mood: 'smug', pose: 'hips' },
  { hair: 'fringe', outfit: 'scholar', mood: 'shy', wears: ['glasses'] },
  {
    hair: 'spiky',
    hairColour: 'blonde',
    outfit: 'hoodie',
    colour: '#5CB8A8',
    mood: 'wink',
    holds: [undefined, prop('guitar', 90)],
  },
  { hair: 'receding', outfit: 'checked', mood: 'happy', wears: ['moustache'] },
  { hair: 'curly', outfit: 'tee', mood: 'love' },
];
const seat = stack(bench({ width: 330 }), line('M-150,-70H150M-150,-46H150', '#5CB85C', 9));
const coatOf = { outfit: 'flowered' } as const;
const doves = stack(
  [-60, -24, 10, 50].map((x, i) => fill(ellipse(x, 4 + (i % 2) * 8, 5, 3), '#E0A020')),
  prop('dove', 70, { x: -50, y: -30 }),
  prop('dove', 64, { x: 6, y: -12, flip: true }),
  prop('dove', 70, { x: 58, y: -34 }),
);
const striped = (look: PersonOptions) =>
  stack(
    person({ ...look, holds: undefined, pose: 'stand', back: true, shadow: false }),
    line('M-40,-236H40M-38,-196H38M-34,-156H34', '#5CB85C', 14),
  );
const corn = stack(cel('M-26,-30H26L34,34H-34z', '#F2D29C'), prop('dove', 40, { y: 4 }));
const chain = stack(
  line(ellipse(0, 0, 38, 22), '#3D2436', 15),
  line(ellipse(0, 0, 38, 22), '#C9C3D6', 8, { dash: '7 5' }),
);
const pearl = stack(cel(ellipse(0, 0, 30), '#4A2F3A'), fill(ellipse(-10, -10, 8, 6), '#FFFFFF', { opacity: 0.8 }));
const KID: PersonOptions = { age: 'child', hair: 'crew', outfit: 'kid' };

export default pictures('f23855', {
  seat,
  bg: scene(
    place('waterside.pond', { things: 'none' }),
    put(
      stack(
        Array.from({ length: 16 }, (_, i) =>
          fill(ellipse(((i * 173) % 900) + 40, ((i * 97) % 420) + 90, 5), '#FFFFFF'),
        ),
      ),
      0,
      0,
    ),
  ),
  ...dressUp(
    'li',
    'zhongLi',
    { pose: 'sit', mood: 'doubt', look: -1, holds: [undefined, prop('bubble-tea', 76)] },
    { 2: coatOf, 4: ['face', at(stack(line('M0,60V150', '#3D2436', 4), prop('balloon', 150)), -6, 4)] },
  ),
  2: centred(clothes({ sex: 'f', outfit: 'flowered' }, 'flat', 'top')),
  4: prop('balloon', 84),
  ...Object.fromEntries(SUITORS.map((look, i) => [`node_${i + 1}s`, guest(`搭话${i + 1}`, { ...look, look: 1 })])),
  rider: creature(
    '骑车的',
    stack(
      prop('bicycle', 180, { y: -60 }),
      at(person({ hair: 'short', outfit: 'sport', mood: 'smug', shadow: false, pose: 'sit' }), 10, -60, {
        scale: 0.62,
      }),
    ),
  ),
  boy: guest('小男孩', { ...KID, mood: 'happy', look: -1 }),
  last: guest('来搭话的', {
    hair: 'bald',
    outfit: 'worker',
    mood: 'shy',
    look: 1,
    holds: [undefined, prop('paintbrush', 50)],
  }),
  bag: bag({ width: 92, colour: '#8E6BD6' }),
  phone: phone([], { height: 84 }),
  1: head({ ...KID, mood: 'happy' }),
  7: corn,
  doves,
  far: small(person({ ...SUITORS[4], back: true, shadow: false }), 0.2),
  backs: stack(SUITORS.map((look, i) => at(striped(look), (i - 2.5) * 84, (i % 2) * 10, { scale: 0.6 }))),
  8: prop('womans-hat', 84),
  9: chain,
  3: pearl,
  banner: card.row(
    '#8FD0C0',
    head({ hair: 'short', mood: 'smug', look: 1 }),
    head({ ...LOOKS.zhongLi, mood: 'doubt' }),
    { place: 4, count: 4, y: 104 },
    [prop('bubble-tea', 70), 262, 44],
  ),
});
