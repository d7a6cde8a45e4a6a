/** A mountain top in thick fog: everybody has come voluntarily, which makes one. */
import {
  at,
  C,
  card,
  cel,
  crowd,
  dressUp,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  type PersonOptions,
  person,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  silhouette,
  stack,
  thermos,
  tree,
  whistle,
  words,
} from '../../../../kit/index.ts';

const dark = (look: PersonOptions) =>
  silhouette(at(person({ ...look, shadow: false }), 0, 0, { scale: 0.82 }), '#8E9BB8');
const LADY: PersonOptions = { sex: 'f', hair: 'curly', hairColour: 'chestnut', outfit: 'dress', colour: '#B79AE8' };
const tag = (text: string) =>
  at(stack(cel(roundRect(-46, -15, 92, 30, 6), '#FFF6E3'), at(words(text, 22), 0, 1)), 0, 8);
const projector = stack(
  cel(roundRect(-46, -24, 92, 46, 10), '#F7F5FF'),
  cel(ellipse(-22, 0, 17), '#43365C'),
  cel(ellipse(-22, 0, 9), '#BFE8F8', { line: 2 }),
  line('M10,-8h24M10,4h24', '#B9B4D6', 5),
);
const water = stack(
  [-30, -10, 10, 30].flatMap((x) =>
    [0, 34].map((y) =>
      stack(
        cel(roundRect(x - 9, y - 22, 18, 36, 6), '#BFE8F8', { line: 3.5 }),
        cel(roundRect(x - 5, y - 28, 10, 8, 2), C.blue, { line: 3 }),
      ),
    ),
  ),
);
const notes_ = stack(
  [8, 4, 0].map((y) => cel(roundRect(-26, -32 + y, 52, 60, 3), '#FFFFFF', { line: 3.5 })),
  at(words('假', 34, { colour: C.red }), 0, -2),
);
const plate = stack(cel('M-64,-24H64L74,26H-74z', '#FFFFFF'), at(words('郝尚良', 34), 0, 2));
const pennant = stack(
  line('M-60,-56H60', C.yellow, 12),
  cel('M-50,-54H50V50L0,84L-50,50z', '#D8303F', { inside: line('M-42,-50V46L0,74L42,46V-50', C.yellow, 4) }),
  at(words('自愿', 38, { colour: C.yellow }), 0, 0),
);
const cup = stack(thermos(74, { colour: '#43365C' }), prop('locked', 30, { x: 6, y: 16 }));
const deck = stack(
  line('M-60,60L40,-60M60,60L-20,-20', '#3D2436', 13),
  line('M-60,60L40,-60M60,60L-20,-20', '#C98A4E', 6),
  cel('M-50,40Q-20,40 48,-70L64,-58Q10,50 -40,62z', C.pink, {
    inside: line('M-30,46L0,56M0,14L26,30M26,-30L50,-14', '#FFFFFF', 7),
  }),
);
const crowd_ = stack(
  crowd(7, 4).map((look, i) =>
    at(person({ ...look, shadow: false, mood: 'laugh', pose: i % 2 ? 'eat' : 'cheer' }), -300 + i * 100, 130, {
      scale: 0.42,
    }),
  ),
  cel(roundRect(-90, 96, 180, 40, 8), '#57537A'),
  [-56, -18, 20, 58].map((x) => prop('meat-on-bone', 36, { x, y: 86 })),
  line('M-40,60q-10,-16 0,-30t0,-30M10,56q-10,-16 0,-30t0,-30M54,60q-10,-16 0,-30t0,-30', '#FFFFFF', 7, {
    opacity: 0.8,
  }),
);
const BANKS = [
  [-330, 40, 200, 110],
  [-140, -20, 240, 130],
  [80, 30, 250, 130],
  [300, -10, 220, 130],
  [0, 120, 480, 90],
  [-260, 120, 240, 90],
  [280, 130, 240, 90],
] as const;
const fog = stack(
  fill(ellipse(150, -150, 54), '#FFF6DC'),
  cel('M-330,20L-230,-178L-170,-110L-120,-150L10,30z', '#A9BCD6', { line: 3.5, ink: '#8093B8' }),
  fill('M-230,-178L-262,-114L-236,-126L-214,-108L-190,-132z', '#FFFFFF'),
  BANKS.map(([x, y, rx, ry]) => fill(ellipse(x, y - 12, rx, ry), '#D3DEEE')),
  BANKS.map(([x, y, rx, ry]) => fill(ellipse(x, y, rx, ry), '#EEF3FA')),
  line('M-290,70q60,-22 120,0t120,0M30,100q60,-22 120,0t120,0M-120,160q60,-22 120,0t120,0', '#D3DEEE', 9),
);
const stone = stack(
  cel('M-50,0L-44,-96Q-10,-124 34,-104L52,0z', '#A9B0C8'),
  at(words('山顶', 36, { colour: C.red }), 0, -54),
);

export default pictures('f21814', {
  bg: scene(
    place('mountainTop', { weather: 'fog', things: 'none' }),
    put(tree({ size: 1.25, colour: '#7FA8A0' }), 190, 560),
    put(tree({ size: 1, colour: '#6F9C98' }), 830, 556),
    put(tree({ size: 0.7, colour: '#8FB4AC' }), 390, 530),
    put(stone, 612, 566),
  ),
  ...dressUp(
    'nuo',
    'chengNuo',
    { mood: 'doubt', look: 1 },
    { 36: { outfit: 'cleaner', colour: '#E8605A', legs: '#5A6A8C' }, 41: ['rightHand', notes_] },
  ),
  ...dressUp(
    'lady',
    '老板娘',
    { ...LADY, mood: 'smug' },
    {
      46: { outfit: 'sport', colour: '#FF9CBC' },
      47: ['neck', at(whistle(38), 0, 46)],
      48: ['leftHand', prop('poultry-leg', 56)],
      50: ['sunhat', '#FFF3D0'],
    },
  ),
  ...dressUp(
    'boss',
    'boss',
    { outfit: 'shirt', mood: 'happy', look: -1, beams: 'shock' },
    { 40: { outfit: 'suit' }, 43: ['leftHand', prop('megaphone', 70)], 45: ['rightHand', cup] },
  ),
  ...Object.fromEntries(
    [LOOKS.chengNuo, LADY, LOOKS.boss].flatMap((look, i) => [
      [i + 1, head({ ...look, mood: 'calm' })],
      [`shade${i + 1}`, dark(look)],
      [`tag${i + 1}`, tag(['自愿一号', '自愿家属', '自愿带队'][i] ?? '')],
    ]),
  ),
  party: crowd_,
  fog,
  37: prop('camping', 130),
  38: projector,
  39: water,
  42: plate,
  44: pennant,
  49: deck,
  banner: card.plain(
    '#BFD3E8',
    [prop('mountain', 110), 238, 62],
    [cel('M-120,0H120L144,80H-144z', '#B5713F'), 151, 118],
    [stack(cel('M-88,-30H88L98,24H-98z', '#FFFFFF'), at(words('山顶会议室', 33), 0, -2)), 151, 108],
    [prop('megaphone', 74), 58, 44],
  ),
});
