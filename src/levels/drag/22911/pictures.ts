/** Monday morning in heaven's new office block: thirty-seven small gods with their boxes, and fresh paint. */
import {
  at,
  box,
  bust,
  C,
  card,
  cel,
  cloud,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  gradient,
  light,
  line,
  nobody,
  note,
  type PersonOptions,
  pictures,
  pillow,
  portrait,
  prop,
  roundRect,
  stack,
  standIn,
  tiledRoof,
  words,
} from '../../../../kit/index.ts';

const OFFICES: readonly (readonly [sign: string, colour: string, name: string])[] = [
  ['magnifying-glass-tilted-left', '#F2A65A', '失物处'],
  ['sunrise', '#F7C948', '早起处'],
  ['sun-behind-cloud', '#7CC4F2', '天气处'],
  ['footprints', '#B9A6E0', '排队处'],
  ['pot-of-food', '#F28A8A', '厨房处'],
  ['money-pouch', '#9CCB6E', '找零处'],
  ['bed', '#8F93DE', '睡觉处'],
  ['red-heart', '#F59AB5', '红线处'],
  ['school', '#6CC9B0', '上学处'],
  ['barber-pole', '#E0B07A', '胡子处'],
  ['jeans', '#8FC9E8', '晾衣处'],
  ['paw-prints', '#D9A6C9', '宠物处'],
  ['tooth', '#A9DDE0', '牙齿处'],
  ['compass', '#C9B98A', '认路处'],
  ['toolbox', '#E8926E', '修补处'],
  ['tear-off-monday', '#A8B4C9', '周一处'],
];
/** What a god does with his thing: balances it, lifts it, shows it, or holds it before the chest. */
type Way = 'hat' | 'lift' | 'show' | 'hold';

const GODS: Readonly<Record<number, readonly [thing: string, way: Way, look: PersonOptions]>> = {
  21: ['key', 'show', { as: ['immortal', C.red], mood: 'smug', wears: ['moustache'] }],
  34: ['umbrella', 'lift', { as: ['lady', C.teal], sex: 'f', mood: 'calm' }],
  27: ['gloves', 'hat', { as: ['scholar', C.orange], gloves: '#E8455E', mood: 'doubt' }],
  25: ['alarm-clock', 'hat', { as: ['monk', C.orange], mood: 'shock' }],
  18: ['rooster', 'hat', { as: ['warrior', C.green], skin: 'tan', mood: 'sleep' }],
  11: ['high-voltage', 'lift', { as: 'general', mood: 'angry' }],
  31: ['rainbow', 'hat', { as: ['fairy', C.pink], sex: 'f', hairColour: 'red', mood: 'happy' }],
  7: ['snowflake', 'show', { as: ['lady', '#DCEBFA'], sex: 'f', hairColour: 'white', skin: '#DDE3FA', mood: 'shy' }],
  19: ['ticket', 'show', { as: ['courtier', C.blue], mood: 'talk' }],
  5: ['bell', 'hold', { as: ['scholar', C.purple], wears: ['glasses'], mood: 'talk' }],
  3: ['salt', 'show', { outfit: 'monk', wears: ['chef', 'goatee'], weight: 0.8, mood: 'doubt' }],
  33: ['shallow-pan-of-food', 'lift', { as: ['opera', C.red], sex: 'f', mood: 'laugh' }],
  36: ['shortcake', 'hold', { as: 'angel', sex: 'f', hairColour: 'blonde', mood: 'love' }],
  29: ['coin', 'show', { as: 'king', weight: 0.9, mood: 'smug' }],
  22: ['receipt', 'hold', { as: ['swordsman', C.teal], mood: 'doubt' }],
  35: ['zzz', 'hat', { as: ['immortal', C.blue], weight: 0.8, mood: 'sleep' }],
  20: ['crescent-moon', 'lift', { as: ['lady', '#3F4A7D'], sex: 'f', hair: 'bun', mood: 'wink' }],
  16: ['pillow', 'hat', { outfit: 'hanfu', sex: 'f', hair: 'twin', hairColour: 'pink', mood: 'sleep' }],
  14: ['yarn', 'hat', { as: ['immortal', C.red], mood: 'dizzy' }],
  26: ['love-letter', 'hold', { as: 'angel', hair: 'curly', hairColour: 'red', mood: 'shy' }],
  23: ['backpack', 'hold', { age: 'child', hair: 'tuft', outfit: 'hanfu', colour: C.green, mood: 'laugh' }],
  32: ['pencil', 'show', { as: ['scholar', C.yellow], hairColour: 'brown', mood: 'sad' }],
  9: ['eraser', 'hold', { age: 'child', sex: 'f', hair: 'twin', outfit: 'hanfu', colour: C.pink, mood: 'smug' }],
  10: ['razor', 'show', { as: ['warrior', '#A8703F'], wears: ['halfBeard'], mood: 'wink' }],
  2: ['hair-pick', 'show', { as: ['immortal', C.green], wears: ['longBeard'], mood: 'happy' }],
  17: ['t-shirt', 'lift', { as: ['fairy', C.blue], sex: 'f', hairColour: 'blue', mood: 'happy' }],
  30: ['socks', 'lift', { as: ['monk', C.purple], skin: 'tan', mood: 'doubt' }],
  28: ['bone', 'show', { as: ['swordsman', '#A8703F'], skin: 'brown', mood: 'laugh' }],
  1: ['fish', 'hat', { as: ['fairy', C.teal], sex: 'f', hair: 'wavy', mood: 'scared' }],
  6: ['toothbrush', 'show', { as: ['scholar', '#FFFFFF'], mood: 'happy' }],
  8: ['candy', 'hold', { as: 'angel', age: 'child', hairColour: 'brown', mood: 'scared' }],
  15: ['world-map', 'hold', { as: ['courtier', C.green], wears: ['glasses'], mood: 'dizzy' }],
  24: ['compass', 'hat', { as: ['monk', C.yellow], mood: 'smug' }],
  37: ['hammer', 'lift', { as: ['warrior', C.red], strong: true, wears: ['beard'], mood: 'laugh' }],
  13: ['adhesive-bandage', 'hold', { as: 'nurse', sex: 'f', hair: 'bun', wears: ['halo', 'wings'], mood: 'calm' }],
  12: ['tear-off-monday', 'hold', { as: ['opera', C.blue], mood: 'cry' }],
  4: ['hot-beverage', 'show', { as: ['immortal', '#7A4632'], hairColour: 'black', mood: 'sick' }],
};

const drawn = (thing: string): Drawing => (thing === 'pillow' ? pillow(90) : prop(thing, 90));
const PLACES = {
  show: [{ armsDo: [undefined, 'wave'] }, { side: 60, x: 34, y: -24, below: 70 }],
  hold: [{ pose: 'hold' }, { side: 66, x: 6, y: 38, below: 64 }],
} satisfies Partial<Record<Way, readonly [PersonOptions, object]>>;

/** Everybody arrives with a box and wants to be shown the way. */
const waiting = (thing: string, look: PersonOptions) =>
  portrait(
    look,
    stack(at(drawn(thing), 0, -20), cel('M-42,0H42L36,42H-36z', '#D9A066', { inside: line('M0,0V42', '#B98450', 6) })),
    { side: 72, x: 22, y: 38 },
  );

const working = (thing: string, way: Way, look: PersonOptions) => {
  if (way === 'show' || way === 'hold') {
    const [does, place] = PLACES[way];
    return portrait({ ...look, ...does }, drawn(thing), place);
  }
  const body = bust({ ...look, pose: way === 'lift' ? 'up' : 'hold', shadow: false }, 64);
  return standIn(stack(body, at(fit(drawn(thing), 150, 118), 0, body.y - (way === 'lift' ? 48 : 34))));
};

const arriving: Readonly<Record<string, Drawing>> = Object.fromEntries(
  Object.entries(GODS).map(([id, [thing, , look]]) => [id, waiting(thing, look)]),
);
const atWork: Readonly<Record<string, Drawing>> = Object.fromEntries(
  Object.entries(GODS).map(([id, [thing, way, look]]) => [`done${id}`, working(thing, way, look)]),
);

/** Two to a floor, each in its own fresh paint. */
const office = (i: number) => {
  const [x, y] = [i % 2 ? 185 : -185, Math.floor(i / 2) * 156 - 546];
  const [sign = 'key', colour = C.blue, name = ''] = OFFICES[i] ?? [];
  return at(
    stack(
      fill(roundRect(-185, -78, 370, 156, 0), light(colour, 0.6)),
      fill(ellipse(44, 0, 76), '#FFFFFF', { opacity: 0.42 }),
      line(ellipse(44, 0, 76), light(colour, 0.2), 6),
      line('M-156,-60V-46M-104,-60V-46', '#3D2436', 4),
      cel(roundRect(-176, -50, 92, 88, 10), colour, { line: 4 }),
      at(fit(prop(sign, 70), 54, 48), -130, -22),
      at(words(name, 25, { colour: '#FFFFFF', line: 5 }), -130, 19),
    ),
    x,
    y,
  );
};
/** The roof of each floor, turned up at both ends, on three red pillars. */
const roof = (y: number) =>
  stack(
    [-372, 0, 372].map((x) => cel(roundRect(x - 9, y, 18, 156, 3), '#D9483F', { line: 4 })),
    at(tiledRoof(790, 26, '#3FA7A0'), 0, y + 8),
  );
const mist = cel(
  `M-400,12${Array.from({ length: 14 }, (_, i) => `a${28 + (i % 3) * 2},${16 + (i % 4) * 3} 0 0 1 58,0`).join('')}V20H-400z`,
  '#FFFFFF',
  { line: 4 },
);

export default pictures('f22911', {
  wall: framed(
    stack(
      fill('M-500,-760H500V760H-500z', gradient(['#BFE3FA', '#EAF6FF'])),
      Array.from({ length: 9 }, (_, i) => prop('cloud', 120, { x: i % 2 ? 440 : -440, y: i * 150 - 600 })),
      OFFICES.map((_, i) => office(i)),
      Array.from({ length: 8 }, (_, i) => roof(i * 156 - 624)),
    ),
    -500,
    -760,
    1000,
    1520,
  ),
  ...arriving,
  ...atWork,
  mist,
  keeper: portrait(
    { as: ['immortal', C.red], mood: 'shy', wears: ['moustache'], armsDo: [undefined, 'up'] },
    prop('key', 90),
    {
      side: 76,
      x: 40,
      y: -40,
      below: 70,
    },
  ),
  seekers: stack(
    [34, 25, 11, 20, 31, 4].map((id, i) =>
      at(
        portrait({ ...GODS[id]?.[2], mood: i % 2 ? 'doubt' : 'shock', look: i < 3 ? 1 : -1 }),
        [-300, -200, -104, 104, 200, 300][i] ?? 0,
        (i % 3) * 8,
        {
          scale: 0.8,
        },
      ),
    ),
  ),
  nobody: nobody('#FFFFFF', '#7A8FB5'),
  reception: portrait({ as: 'fairy', sex: 'f', mood: 'happy' }, prop('bellhop-bell', 56)),
  banner: card.plain(
    '#8CC8F2',
    [at(bust({ as: 'general', mood: 'doubt', look: 1 }, 70), 0, 0), 122, 176, { scale: 0.86 }],
    [
      box({
        width: 150,
        open: true,
        holding: stack(prop('cactus', 62, { x: -26 }), prop('hot-beverage', 50, { x: 32 })),
      }),
      132,
      206,
    ],
    [cloud(), 20, 172, { scale: 1.2 }],
    [cloud(), 246, 176, { scale: 1.4 }],
    [note(['工位', '在哪'], { width: 92, height: 88, size: 34 }), 248, 58, { turn: 8 }],
  ),
});
