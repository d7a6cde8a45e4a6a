/** A banyan on a Saturday morning: up in it the cat, below it a tower of neighbours, and grandma under all of them. */
import {
  at,
  buns,
  card,
  cel,
  type Drawing,
  fit,
  framed,
  guest,
  head,
  LOOKS,
  line,
  live,
  type PersonOptions,
  path,
  pawPrint,
  person,
  pictures,
  place,
  portrait,
  prop,
  put,
  quilt,
  rod,
  scene,
  silhouette,
  small,
  stack,
  steaming,
  WOOD,
  wellingtons,
} from '../../../../kit/index.ts';
import { COLUMNS, NEARER, SIZE, stands } from './staging.ts';
import texts from './texts.ts';

const lotusMat = prop('lotus', 60);
const fins = stack(
  [-16, 16].map((x) => cel(`M${x - 5},-24h10L${x + 17},22L${x},16L${x - 17},22z`, '#35BDB2', { line: 4 })),
);
const SHOES: readonly Drawing[] = [
  prop('foot', 60),
  prop('hiking-boot', 60),
  prop('running-shoe', 60),
  prop('mans-shoe', 60),
  prop('flat-shoe', 60),
  prop('socks', 60),
  prop('ballet-shoes', 60),
  prop('thong-sandal', 60),
  prop('high-heeled-shoe', 60),
  lotusMat,
  wellingtons(60),
  prop('roller-skate', 60),
  prop('ice-skate', 60),
  fins,
];
const LOOK: readonly PersonOptions[] = [
  { hair: 'crew', strong: true, outfit: 'vest', wears: [['headband', '#E0453A']], mood: 'angry' },
  { hair: 'short', outfit: 'dungarees', colour: '#FFCB3D', wears: [['cap', '#3F6FC8']], mood: 'calm' },
  { hair: 'spiky', outfit: 'dungarees', colour: '#9FD0F0', wears: [['capBack', '#E0453A']], mood: 'talk' },
  { as: 'cook', wears: ['chef', 'moustache'], mood: 'doubt' },
  { sex: 'f', hair: 'bun', outfit: 'apron', colour: '#E36AA0', wears: ['flour'], mood: 'smug' },
  { age: 'child', hair: 'fringe', outfit: 'kid', mood: 'laugh' },
  { sex: 'f', hair: 'curly', hairColour: 'red', outfit: 'flowered', wears: ['sunglasses'], mood: 'happy' },
  { hair: 'receding', outfit: 'shirt', wears: ['backpack', 'glasses'], mood: 'scared' },
  { hair: 'short', outfit: 'suit', wears: ['glasses'], mood: 'shy' },
  { sex: 'f', hair: 'topknot', outfit: 'sport', colour: '#9B78F0', mood: 'sleep' },
  { hair: 'crew', skin: 'tan', outfit: 'delivery', wears: [['neckTowel', '#FFFFFF']], mood: 'laugh' },
  { hair: 'mohawk', hairColour: 'blue', outfit: 'waiter', mood: 'wink' },
  { sex: 'f', hair: 'twin', outfit: 'hoodie', colour: '#5CC94C', mood: 'happy' },
  { hair: 'fringe', outfit: 'diver', wears: [['goggles', '#35BDB2']], mood: 'scared' },
];
const print = (shoe: Drawing) => fit(shoe, 56, 48);
const garden = scene(place('park', { time: 'dawn', things: 'none' }));
const tree = stack(
  cel(
    'M120,640C150,300 120,60 60,-120L120,-150L170,-20C190,-90 180,-160 170,-260L236,-264C236,-140 250,0 270,120C290,330 280,500 330,640z',
    '#9A6540',
    { line: 6 },
  ),
  cel(
    'M-700,-560H520V-190Q430,-120 360,-200Q280,-110 190,-200Q90,-130 20,-220Q-70,-330 -190,-390Q-330,-420 -700,-440z',
    '#6DB04E',
    { line: 6 },
  ),
);

const GRANDMA: PersonOptions = {
  ...LOOKS.grandma,
  mood: 'smug',
  armsDo: ['hips', 'eat'],
  holds: [undefined, buns(1, 80)],
};
/** How they stand there: most carry somebody; the one afraid of heights still reaches for a branch, eyes shut. */
const POSES: Readonly<Record<number, PersonOptions>> = {
  14: { mood: 'shy', wears: [], armsDo: ['cheeks', 'bar'] },
  12: { mood: 'shock', pose: 'cheer' },
  6: { pose: 'cheer' },
  10: { pose: 'hold' },
  13: { pose: 'hips' },
};
/** Who is trodden on looks up; 鲍奶奶 has breakfast. */
const columns = stack(
  COLUMNS.map((ids, column) =>
    ids
      .map((id, tier) => {
        const top = tier === ids.length - 1;
        const look = id === 56 ? GRANDMA : { ...LOOK[id - 1], pose: 'up' as const, ...POSES[id] };
        const trodden: PersonOptions = top && column > 0 && column < 4 ? { mood: 'shock' } : {};
        return at(person({ ...look, ...trodden, shadow: false }), ...stands(column, tier), { scale: SIZE * NEARER });
      })
      .reverse(),
  ),
);

/** Two rails, and what is left of the rungs. */
const brokenLadder = (height: number, lean = 26) => {
  const rung = (t: number, way: string) => path`M${lean * t},${-height * t}${way}`;
  return stack(
    rod(
      [
        rung(0.14, 'm-26,0l20,12'),
        rung(0.3, 'm26,0l-16,16'),
        rung(0.46, 'm-26,0l10,38'),
        rung(0.46, 'm26,0l-14,6'),
        rung(0.62, 'm-26,0l16,10'),
        rung(0.78, 'm26,0l-12,40'),
        rung(0.92, 'm-26,0h52'),
      ].join(''),
      '#E0AE78',
      7,
    ),
    rod(path`M-28,-4L${lean - 28},${-height}M28,-4L${lean + 28},${-height}`, WOOD.table, 11),
    rod('M-84,-2l44,-8M-62,-16l36,10', '#E0AE78', 7),
  );
};

export default pictures('f23126', {
  stairs: scene(
    place('park', { time: 'dawn', things: 'none', size: 'full' }),
    put(tree, 800, 700, { scale: 1.15 }),
    put(cel('M260,-20Q120,-6 -20,-16L-18,10Q120,30 264,24z', '#9A6540', { line: 6 }), 758, 670),
    put(prop('bird', 70, { flip: true }), 826, 624),
    put(brokenLadder(620), 800, 1290),
    put(quilt(820, { colour: '#8FB8FF' }), 450, 1360),
  ),
  columns,
  stroller: at(prop('cat', 150), 0, -66),
  paw: at(pawPrint('#8A5226'), 0, 0, { scale: 0.46 }),
  wall: framed(
    stack(
      at(garden, 0, 0, { scale: 1.04 }),
      at(tree, 176, 60, { scale: 0.78 }),
      cel('M476,-236Q340,-206 216,-230L218,-212Q340,-176 480,-194z', '#9A6540', { line: 5 }),
      at(quilt(640, { colour: '#8FB8FF' }), -90, 356),
    ),
    -500,
    -400,
    1000,
    800,
  ),
  sparrow: prop('bird', 54, { flip: true }),
  ladder: small(brokenLadder(480), 1),
  cat: at(stack(prop('cat', 130), prop('droplet', 30, { x: -54, y: -6 })), 0, -58),
  nobody: at(silhouette(person({ pose: 'up', shadow: false }), '#DDE3F2'), 0, 0, { scale: 0.47 }),
  on56: live('grandma', GRANDMA),
  ...Object.fromEntries(
    LOOK.map((look, i) => [
      `on${i + 1}`,
      guest(texts.names?.[i + 1] ?? '', { ...look, pose: 'up', shadow: false, ...POSES[i + 1] }),
    ]),
  ),
  56: portrait({ ...LOOKS.grandma, mood: 'smug' }, steaming(buns(1, 60))),
  ...Object.fromEntries(LOOK.map((look, i) => [i + 1, portrait(look, SHOES[i])])),
  ...Object.fromEntries(SHOES.map((shoe, i) => [`clue${i + 1}`, print(shoe)])),
  banner: card.plain(
    '#9ED0F0',
    [head({ ...LOOKS.grandma, mood: 'smug' }), 140, 132, { scale: 1.12 }],
    // Who stands on her head? The picture ends at his knees.
    [person({ ...LOOKS.boss, shadow: false }), 140, 66, { scale: 1.05 }],
    [line('M222,74H330', '#3D2436', 24), 0, 0],
    [line('M222,74H330', '#9A6A44', 15), 0, 0],
    [prop('cat', 74), 264, 38],
  ),
});
