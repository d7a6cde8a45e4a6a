/** A small restaurant at noon, with a queue before the door and half an egg on every plate. */
import {
  at,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  grip,
  guest,
  head,
  line,
  ownScene,
  type PersonOptions,
  type PlaceName,
  path,
  person,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  scene,
  silhouette,
  stack,
  words,
} from '../../../../kit/index.ts';

const LOOK: Readonly<Record<number, readonly [who: string, look: PersonOptions, eats: Drawing]>> = {
  1: [
    '吃皮的',
    { age: 'old', hair: 'bald', outfit: 'tang', wears: ['goatee'] },
    cel('M-30,6Q0,-34 30,6Q0,20 -30,6z', '#FFF6E3'),
  ],
  2: [
    '吃馅的',
    { age: 'child', hair: 'spiky', outfit: 'kid' },
    stack(cel(ellipse(0, 0, 24, 17), '#B5713F'), fill(ellipse(-8, -4, 4) + ellipse(8, 4, 4), C.green)),
  ],
  3: ['吃蛋黄的', { hair: 'crew', outfit: 'checked', wears: ['moustache'] }, cel(ellipse(0, 0, 22), '#FFB52E')],
  4: [
    '吃蛋白的',
    { sex: 'f', hair: 'bob', outfit: 'shirt' },
    cel('M-30,10C-36,-24 -10,-34 4,-28C34,-30 38,14 14,22C-4,30 -24,24 -30,10z', '#FFFFFF', {
      inside: fill(ellipse(2, -2, 11), '#EDE6F5'),
    }),
  ],
  5: [
    '喝汤的',
    { sex: 'f', hair: 'wavy', outfit: 'dress' },
    stack(cel('M-30,-10H30Q26,22 0,24T-30,-10z', C.blue), cel(ellipse(0, -10, 30, 8), '#F2C98A', { line: 3 })),
  ],
  6: ['吃面的', { strong: true, hair: 'short', outfit: 'tee' }, prop('longevity-noodles', 56)],
  7: ['要卤蛋的', { hair: 'fringe', outfit: 'hoodie', wears: ['glasses'] }, cel(ellipse(0, 0, 19, 24), '#B5713F')],
  8: ['随便甲', { sex: 'f', age: 'teen', hair: 'twin', outfit: 'school' }, at(words('随便', 34), 0, 0)],
  9: ['随便乙', { age: 'teen', hair: 'spiky', outfit: 'school' }, at(words('随便', 34), 0, 0)],
  10: [
    '吃锅巴的',
    { hair: 'receding', outfit: 'worker' },
    cel('M-30,10Q-20,-20 4,-16L30,-10L24,16Q0,26 -30,10z', '#D9974A', {
      inside: line('M-16,0l10,6M4,-6l10,6', '#A8682E', 4),
    }),
  ],
  11: [
    '喝米汤的',
    { sex: 'f', age: 'old', hair: 'bun', outfit: 'granny' },
    stack(cel('M-30,-10H30Q26,22 0,24T-30,-10z', '#FFFFFF'), cel(ellipse(0, -10, 30, 8), '#F7F1E0', { line: 3 })),
  ],
  12: [
    '你吃吧',
    { sex: 'f', hair: 'long', outfit: 'skirt' },
    stack(prop('dumpling', 46), prop('right-arrow', 26, { x: 24, y: -20 })),
  ],
  13: [
    '还是你吃',
    { hair: 'short', outfit: 'suit' },
    stack(prop('dumpling', 46), prop('left-arrow', 26, { x: -24, y: -20 })),
  ],
};
const sits = (look: PersonOptions): PersonOptions => ({ ...look, shadow: false, mood: 'happy' });
const cloth = (colour: string, ...food: Drawing[]) =>
  stack(
    cel('M-300,-50H300L316,86H-316z', colour, { inside: line('M-316,66H316', '#FFFFFF', 8, { dash: '18 14' }) }),
    cel(roundRect(-306, -64, 612, 26, 10), '#D9974A'),
    food.map((one, i) => at(stack(cel(ellipse(0, 6, 56, 15), '#FFFFFF'), one), (i - (food.length - 1) / 2) * 180, -70)),
  );
const inn = (i: number) =>
  scene(
    place(['restaurant', 'restaurant.window', 'restaurant.hatch'][i % 3] as PlaceName, {
      things: 'none',
      accent: ['#E8605A', '#5CB8A8', '#F2A93B', '#6E8FD0', '#8E6BD6', '#5CB85C'][i],
    }),
  );
const eats = (id: number) => LOOK[id]?.[2] ?? stack();

/** What the menu, and a hand put out, make of them. */
const THEN: Readonly<Record<number, PersonOptions>> = {
  8: { pose: 'shrug', mood: 'doubt' },
  9: { pose: 'shrug', mood: 'shock' },
  12: { pose: 'cheer', mood: 'love' },
  13: { pose: 'cheer', mood: 'laugh' },
};

export default pictures('f22590', {
  ...Object.fromEntries([0, 1, 2, 3, 4, 5].map((i) => [`bg${i}`, inn(i)])),
  ...Object.fromEntries(
    Object.entries(LOOK).flatMap(([id, [who, look, food]]) => [
      [id, stack(at(head({ ...look, mood: 'happy' }), -14, 0, { scale: 0.5 }), at(food, 34, 24, { scale: 0.9 }))],
      [
        `man${id}`,
        THEN[Number(id)] ? repaired(who, sits(look), { whole: [{}, THEN[Number(id)] ?? {}] }) : guest(who, sits(look)),
      ],
      [`tag${id}`, stack(cel(roundRect(-64, -22, 128, 44, 7), '#FFF6E3'), at(words(who, 26), 0, 1))],
      [`body${id}`, silhouette(person(sits(look)), '#B98A7A')],
    ]),
  ),
  // The next noon: thirteen people who could all sit elsewhere.
  together: ownScene(
    at(inn(1), 500, 390),
    [3, 4, 1, 2, 5, 6, 7].map((id, i) =>
      at(person({ ...sits(LOOK[id]?.[1] ?? {}), mood: 'laugh' }), 206 + i * 98, id === 2 ? 520 : 566, { scale: 0.54 }),
    ),
    cel('M120,452H880L930,640H70z', '#E8605A', { inside: line('M60,622H940', '#FFFFFF', 8, { dash: '18 14' }) }),
    [3, 4, 1, 2, 5, 6, 7].map((id, i) =>
      at(stack(cel(ellipse(0, 8, 40, 12), '#FFFFFF'), eats(id)), 206 + i * 98, 488, { scale: 0.8 }),
    ),
    [8, 9, 10, 11, 12, 13].map((id, i) =>
      at(person({ ...sits(LOOK[id]?.[1] ?? {}), back: true }), 232 + i * 108, 812, { scale: 0.62 }),
    ),
  ),
  table一: cloth('#E8605A', prop('egg', 54)),
  table二: cloth('#5CB8A8', prop('dumpling', 60), prop('dumpling', 60)),
  table三: cloth('#F2A93B', prop('steaming-bowl', 72)),
  table四: cloth('#6E8FD0'),
  table五: cloth('#8E6BD6', prop('pot-of-food', 74)),
  table六: cloth('#5CB85C'),
  menu: stack(
    cel(roundRect(-46, -58, 92, 116, 6), '#C8364A'),
    at(words('菜单', 36, { colour: C.yellow }), 0, -20),
    line('M-26,16h52M-26,32h52', C.yellow, 5),
  ),
  hand12: grip(LOOK[12]?.[1], 1.5),
  hand13: grip(LOOK[13]?.[1], 1.5),
  last: stack(cel(ellipse(0, 8, 62, 17), '#FFFFFF'), prop('dumpling', 52)),
  banner: card.plain(
    '#F2A93B',
    [stack(cel(ellipse(0, 0, 62, 78), '#FFFFFF'), cel(ellipse(0, 12, 32), '#FFB52E')), 151, 94],
    [
      stack(
        [-7, 7].map((x) =>
          stack(line(path`M${x},0L${x * 3},-150`, '#3D2436', 13), line(path`M${x},0L${x * 3},-150`, '#D9974A', 7)),
        ),
      ),
      98,
      108,
      { turn: -58 },
    ],
    [
      stack(
        [-7, 7].map((x) =>
          stack(line(path`M${x},0L${x * 3},-150`, '#3D2436', 13), line(path`M${x},0L${x * 3},-150`, '#3FA7D6', 7)),
        ),
      ),
      204,
      108,
      { turn: 58 },
    ],
    [eats(3), 30, 30, { scale: 0.7 }],
  ),
});
