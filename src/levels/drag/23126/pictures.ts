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
  ladder,
  line,
  live,
  type PersonOptions,
  person,
  pictures,
  place,
  portrait,
  prop,
  put,
  quilt,
  scene,
  silhouette,
  small,
  stack,
  steaming,
  wellingtons,
} from '../../../../kit/index.ts';
import { GROUND, HEADS, RISE } from './staging.ts';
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
/** Who stands in each column of the last picture, from below. */
const STAIRS = [[5], [2, 6], [0, 4, 8], [0, 1, 10, 13]];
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

/** What the tower turns into: four columns of neighbours, each a head higher, and a branch at the top. */
const columns = stack(
  HEADS.map(([x], column) =>
    stack(
      Array.from({ length: column + 1 }, (_, k) => {
        const top = k === column;
        const look = column === 3 && !k ? LOOKS.grandma : LOOK[STAIRS[column]?.[k] ?? 0];
        return at(
          person({
            ...look,
            shadow: false,
            ...(column === 3 && !k
              ? { mood: 'smug', pose: 'hips' }
              : column === 3 && top
                ? { mood: 'shy', wears: [], armsDo: [undefined, 'bar'] }
                : top
                  ? { mood: 'shock', look: 1, pose: 'hold' }
                  : { pose: 'up' }),
          }),
          x,
          GROUND - k * RISE,
          { scale: 0.55 },
        );
      }),
    ),
  ),
);

export default pictures('f23126', {
  stairs: scene(
    place('park', { time: 'dawn', things: 'none', size: 'full' }),
    put(tree, 700, 700, { scale: 1.15 }),
    put(cel('M260,-20Q120,-6 -20,-16L-18,10Q120,30 264,24z', '#9A6540', { line: 6 }), 770, 640),
    put(prop('bird', 70, { flip: true }), 838, 594),
    put(quilt(760, { colour: '#8FB8FF' }), 470, 1330),
  ),
  columns: at(columns, -500, -875),
  stroller: at(prop('cat', 170), 0, -78),
  wall: framed(
    stack(
      at(garden, 0, 0, { scale: 1.04 }),
      at(tree, 110, 30, { scale: 0.78 }),
      cel('M372,-186Q240,-156 96,-182L98,-166Q240,-128 376,-146z', '#9A6540', { line: 5 }),
      at(quilt(430, { colour: '#8FB8FF' }), -110, 330),
      at(quilt(300, { colour: '#FFB7CC' }), 120, 346),
    ),
    -500,
    -400,
    1000,
    800,
  ),
  sparrow: prop('bird', 54, { flip: true }),
  ladder: small(ladder({ height: 480, lean: 26 }), 1),
  cat: stack(prop('cat', 118), prop('droplet', 26, { x: -50, y: -6 })),
  nobody: at(silhouette(person({ pose: 'up', shadow: false }), '#DDE3F2'), 0, 0, { scale: 0.37 }),
  on56: live('grandma', { pose: 'hips', mood: 'smug' }),
  ...Object.fromEntries(
    LOOK.map((look, i) => [
      `on${i + 1}`,
      guest(texts.names?.[i + 1] ?? '', { ...look, pose: (['hips', 'up', 'cheer'] as const)[i % 3] }),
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
