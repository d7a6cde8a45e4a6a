/** The company's dragon boat, seen from above: fourteen drums and one paddle. */
import {
  basin,
  bin,
  cel,
  clipTo,
  type Drawing,
  fill,
  fit,
  framed,
  gradient,
  LOOKS,
  ladle,
  line,
  nobody,
  type PersonOptions,
  pictures,
  portrait,
  poster,
  priceTag,
  prop,
  roundRect,
  stack,
  washboard,
} from '../../../../kit/index.ts';

const hull =
  'M0,-560C130,-530 330,-330 340,-210V330C330,430 200,500 0,520C-200,500 -330,430 -340,330V-210C-330,-330 -130,-530 0,-560z';
const boat = stack(
  cel(hull, '#D9423A', { line: 7 }),
  clipTo(
    stack(
      fill('M-400,-600H400V600H-400z', '#E8B26A'),
      Array.from({ length: 18 }, (_, i) => line(`M-400,${i * 62 - 560}H400`, '#CB9150', 4)),
    ),
    at2(hull),
  ),
  [-96, 74, 244, 414].map((y) =>
    cel(roundRect(-322 + (y > 400 ? 70 : 0), y, 644 - (y > 400 ? 140 : 0), 26, 8), '#A8683A', { line: 4.5 }),
  ),
  prop('dragon', 130, { y: -520 }),
);
function at2(path: string): string {
  return path.replace(/-?\d+/g, (n) => String(Math.round(Number(n) * 0.94)));
}
const river = stack(
  fill('M-500,-620H500V620H-500z', gradient(['#5FC0E8', '#3E93C9'])),
  line(
    Array.from(
      { length: 24 },
      (_, i) => `M${((i * 337) % 940) - 480},${((i * 211) % 1180) - 590}q18,-14 36,0t36,0`,
    ).join(''),
    '#BFE8F7',
    5,
    { opacity: 0.8 },
  ),
);
const seat = (thing: Drawing) => fit(thing, 60, 54);
const paddle = stack(cel(roundRect(-6, -50, 12, 70, 5), '#C98A54'), cel('M-18,12H18L14,52Q0,62 -14,52z', '#E0A765'));
const radiator = stack([-27, -9, 9, 27].map((x) => cel(roundRect(x - 8, -26, 16, 52, 6), '#F1EEF7', { line: 4 })));
const team = (look: PersonOptions, thing: Drawing) =>
  portrait({ ...look, wears: [...(look.wears ?? []), ['lifeJacket', '#FF8A3D']] }, thing);

export default pictures('f23471', {
  wall: framed(stack(river, boat), -500, -620, 1000, 1240),
  nobody: nobody('#FFFFFF', '#7A4632'),
  35: portrait({ ...LOOKS.boss, mood: 'laugh' }, prop('drum', 80), { side: 76, x: 0, y: 44 }),
  1: team({ sex: 'f', hair: 'twin', mood: 'sleep' }, prop('toothbrush', 60)),
  2: team({ hair: 'curly', weight: 0.7, mood: 'happy' }, prop('glass-of-milk', 60)),
  3: team({ hair: 'receding', skin: 'tan', wears: ['moustache'], mood: 'doubt' }, prop('broom', 66)),
  4: team({ as: 'cook', sex: 'f', mood: 'laugh' }, ladle(80)),
  5: team({ hair: 'short', wears: ['sunglasses'], mood: 'calm' }, prop('airplane', 60)),
  6: team({ sex: 'f', hair: 'bob', mood: 'wink' }, prop('spoon', 60)),
  7: team({ hair: 'fringe', wears: ['glasses'], mood: 'dizzy' }, prop('computer-mouse', 60)),
  8: team({ age: 'old', hair: 'crew', wears: ['police'], mood: 'calm' }, prop('battery', 60)),
  9: team({ hair: 'spiky', wears: [['towel', '#9FD0F0']], mood: 'talk' }, prop('sponge', 60)),
  10: team({ hair: 'crew', strong: true, wears: ['beard'], mood: 'smug' }, prop('hammer', 62)),
  11: team({ age: 'teen', hair: 'mohawk', mood: 'shy' }, prop('socks', 60)),
  12: team({ sex: 'f', hair: 'long', hairColour: 'chestnut', wears: ['earmuffs'], mood: 'scared' }, prop('scarf', 60)),
  13: team({ sex: 'f', hair: 'bun', hairColour: 'red', mood: 'love' }, prop('chopsticks', 60)),
  14: team({ ...LOOKS.jiaHao, mood: 'smug' }, priceTag('每分钟')),
  15: team({ ...LOOKS.rider, mood: 'shock' }, prop('zongzi', 62)),
  clue1: seat(basin(90)),
  clue2: seat(stack(cel(roundRect(-28, -28, 56, 56, 6), '#3F6FC8'), prop('cookie', 40))),
  clue3: seat(bin({ width: 70 })),
  clue4: seat(prop('pot-of-food', 60)),
  clue5: seat(prop('luggage', 60)),
  clue6: seat(prop('watermelon', 60)),
  clue7: seat(prop('keyboard', 70)),
  clue8: seat(prop('radio', 60)),
  clue9: seat(prop('bucket', 60)),
  clue10: seat(prop('rescue-workers-helmet', 60)),
  clue11: seat(washboard(70)),
  clue12: seat(radiator),
  clue13: seat(prop('lunch-box', 66)),
  clue14: seat(stack(prop('drum', 60), prop('drum', 42, { x: -40, y: 12 }), prop('drum', 42, { x: 40, y: 12 }))),
  clue15: seat(paddle),
  banner: poster(
    '#4FB0DC',
    'plain',
    [cel('M-20,104H322Q300,190 250,190H52Q0,190 -20,104z', '#D9423A'), 0, 0],
    ...[36, 98, 160].map((x) => [prop('drum', 76), x, 84] as const),
    [paddle, 236, 76, { scale: 1.25, turn: 16 }],
  ),
});
