/** The heroes who save the world every night meet for the first time, over one large hotpot. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  LOOKS,
  ladle,
  light,
  line,
  nobody,
  type PersonOptions,
  phone,
  pictures,
  place,
  portrait,
  poster,
  prop,
  put,
  roundRect,
  scene,
  stack,
  steaming,
  thermos,
  words,
} from '../../../../kit/index.ts';

const NICKS = [
  '一箭不归',
  '铁壁',
  '火焰刀',
  '重拳',
  '破晓',
  '回血姐',
  '毒舌药师',
  '圣光',
  '冰法师',
  '复活石',
  '迷路剑客',
  '夜半无声',
  '千里眼',
  '隐身人',
  '追风',
  '山怪',
  '数字魔',
  '咒语师',
  '分身术',
  '时间贼',
  '挂机大仙',
  '暗影刺客',
  '金铃铛',
  '龙骑士',
  '数到三',
];
const TEAMS = ['#E0453A', '#3F86D0', '#4E9A4A', '#8E5FD0', '#E0A52E'];
const HEROES: readonly (readonly [thing: Drawing, look: PersonOptions])[] = [
  [prop('package', 70), { outfit: 'delivery', mood: 'happy' }],
  [prop('teddy-bear', 70), { sex: 'f', hair: 'tail', outfit: 'apron', colour: '#FF9AB5', mood: 'calm' }],
  [prop('meat-skewer', 70), { hair: 'crew', skin: 'tan', outfit: 'vest', wears: ['soot'], mood: 'laugh' }],
  [prop('bread', 70), { as: 'cook', strong: true, mood: 'smug' }],
  [prop('broom', 70), { as: 'cleaner', sex: 'f', mood: 'happy' }],
  [ladle(90), { sex: 'f', hair: 'bun', outfit: 'chef', weight: 0.8, mood: 'laugh' }],
  [prop('herb', 70), { age: 'old', hair: 'bald', outfit: 'tang', wears: ['longBeard', 'glasses'], mood: 'doubt' }],
  [prop('light-bulb', 70), { as: 'builder', mood: 'shock' }],
  [prop('soft-ice-cream', 70), { sex: 'f', hair: 'curly', hairColour: 'blonde', outfit: 'flowered', mood: 'wink' }],
  [prop('mobile-phone', 70), { hair: 'fringe', outfit: 'hoodie', wears: ['headphones'], mood: 'calm' }],
  [prop('taxi', 74), { hair: 'short', outfit: 'shirt', colour: '#FFD24A', wears: ['moustache'], mood: 'dizzy' }],
  [prop('flashlight', 70), { as: 'guard', mood: 'sleep' }],
  [prop('glasses', 70), { sex: 'f', hair: 'bob', outfit: 'suit', face: { eyes: 'half' } }],
  [prop('camera', 70), { hair: 'curly', outfit: 'checked', wears: ['beard'], mood: 'shy' }],
  [prop('kite', 70), { age: 'child', hair: 'spiky', outfit: 'sport', mood: 'laugh' }],
  [thermos(100), { as: 'nurse', sex: 'f', mood: 'happy' }],
  [prop('abacus', 70), { sex: 'f', hair: 'long', outfit: 'shirt', wears: ['glasses'], mood: 'angry' }],
  [
    prop('pencil', 70),
    { sex: 'f', hair: 'bun', hairColour: 'chestnut', outfit: 'suit', colour: '#6FA3C4', mood: 'talk' },
  ],
  [prop('baby-bottle', 70), { hair: 'receding', outfit: 'tee', mood: 'dizzy' }],
  [
    prop('alarm-clock', 70),
    { age: 'old', hair: 'curly', hairColour: 'white', outfit: 'vest', wears: ['moustache'], mood: 'calm' },
  ],
  [prop('fishing-pole', 76), { as: 'fisherman', mood: 'calm' }],
  [
    prop('high-heeled-shoe', 70),
    { sex: 'f', hair: 'wavy', outfit: 'dress', colour: '#E8455E', wears: ['flower'], mood: 'smug' },
  ],
  [prop('leafy-green', 70), { sex: 'f', hair: 'curly', hairColour: 'red', outfit: 'apron', mood: 'laugh' }],
  [prop('wheel', 70), { as: 'summer', skin: 'tan', mood: 'happy' }],
  [prop('bowl-with-spoon', 70), { ...LOOKS.yanLi, mood: 'smug' }],
];
const chair = (i: number) => {
  const colour = TEAMS[Math.floor(i / 5)] ?? C.red;
  return stack(
    cel(roundRect(-86, -26, 172, 52, 10), colour, { line: 4.5 }),
    at(stack(cel(ellipse(0, 0, 26), '#FFF6E3', { line: 4 }), fit(HEROES[i]?.[0] ?? stack(), 40, 40)), -58, 0),
    at(words(NICKS[i] ?? '', 25, { colour: '#FFFFFF', line: 5, width: 104 }), 26, 0),
  );
};
const table = (row: number) => {
  const y = row * 236 - 390;
  const colour = TEAMS[row] ?? C.red;
  return stack(
    cel(roundRect(-520, y + 66, 1040, 60, 12), light(colour, 0.45), { line: 5 }),
    line(Array.from({ length: 13 }, (_, i) => `M${i * 80 - 480},${y + 72}v48`).join(''), light(colour, 0.75), 14),
  );
};
const room = stack(
  fill('M-540,-760H540V760H-540z', '#F7DDB5'),
  line(Array.from({ length: 20 }, (_, i) => `M${i * 56 - 532},-760V760`).join(''), '#F2CFA0', 14),
  [0, 1, 2, 3, 4].map((row) => table(row)),
);

export default pictures('f23345', {
  wall: framed(room, -530, -740, 1060, 1480),
  feast: stack(
    cel(ellipse(0, 0, 300, 66), '#E0453A', { line: 6 }),
    steaming(prop('pot-of-food', 130, { x: 180, y: -30 })),
    prop('bubble-tea', 70, { x: -170, y: -30 }),
    prop('open-book', 64, { x: 0, y: 14, line: 3 }),
  ),
  caught: portrait({ ...LOOKS.chengGuo, wears: ['crown'], mood: 'scared', look: 1 }),
  vice: portrait({ ...LOOKS.yanLi, mood: 'doubt', look: -1, armsDo: ['hips', 'hips'] }, prop('books', 70)),
  cable: stack(
    line('M4,0H126', '#1B2F6B', 16),
    line('M4,0H126', '#35D0FF', 8),
    line('M10,0H126', '#FFFFFF', 4, { dash: '4 16' }),
  ),
  // How it came about.
  chat: scene(
    place('bedroom', { time: 'night' }),
    put(
      phone(['明晚都来我家', '会长，几点', '六点前，我妈查作业', '……'], {
        height: 640,
        from: '拯救世界群',
        hour: '21:58',
      }),
      500,
      390,
    ),
  ),
  nobody: nobody('#FFFFFF', '#6B4A42'),
  131: portrait({ ...LOOKS.chengGuo, wears: ['crown'], mood: 'smug' }),
  ...Object.fromEntries(
    HEROES.map(([thing, look], i) => [
      i + 1,
      portrait({ ...look, wears: [...(look.wears ?? []), ['scarf', TEAMS[Math.floor(i / 5)] ?? C.red]] }, thing),
    ]),
  ),
  ...Object.fromEntries(HEROES.map((_, i) => [`clue${i + 1}`, chair(i)])),
  banner: poster(
    '#3A2F7A',
    'rays',
    [portrait({ ...LOOKS.chengGuo, wears: ['crown'], mood: 'smug' }), 151, 104, { scale: 1.2 }],
    [portrait({ as: 'general', mood: 'shy' }), 44, 120, { scale: 0.8 }],
    [portrait({ as: 'nurse', sex: 'f', mood: 'happy' }), 258, 120, { scale: 0.8 }],
  ),
});
