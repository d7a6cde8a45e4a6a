/** Grandfather's shed on an autumn morning: a repaired radio and a pot of tea. */
import {
  at,
  cel,
  clipTo,
  ellipse,
  fill,
  guest,
  head,
  INK,
  line,
  live,
  type PersonOptions,
  path,
  pictures,
  place,
  poster,
  prop,
  rival,
  rod,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

/** What each station ends with, in the order of the questions. */
const ENDS = [
  'umbrella-with-rain-drops',
  'droplet',
  'running-shoe',
  'teddy-bear',
  'goose',
  'light-bulb',
  'closed-umbrella',
  'ear',
  'wrench',
  'leg',
];

/** All who speak at once: weather, kitchen, sport, and the bedtime story. */
const STATIONS: readonly PersonOptions[] = [
  { hair: 'short', outfit: 'suit', wears: ['glasses'] },
  { as: 'cook' },
  { hair: 'crew', outfit: 'vest', skin: 'tan', wears: [['headband', '#E8455E']] },
  { animal: 'bear', age: 'child' },
];
/** A radio is a house with four flats. */
const house = stack(
  rod('M130,-92L196,-170', '#C9D3E2', 8),
  cel(roundRect(-176, -96, 352, 186, 20), '#E8803C', { inside: fill('M-180,50H180V100H-180z', '#C9622A') }),
  STATIONS.map((who, i) =>
    at(
      stack(
        cel(roundRect(-35, -52, 70, 94, 8), '#FFE9A8', { line: 4 }),
        clipTo(at(head({ ...who, mood: 'talk', look: i < 2 ? 1 : -1 }), 0, 8, { scale: 0.42 }), 'M-33,-50H33V40H-33z'),
        line(roundRect(-35, -52, 70, 94, 8), INK, 5),
      ),
      i * 82 - 123,
      -24,
    ),
  ),
  cel(roundRect(-150, 53, 200, 28, 6), '#FFF6E3', { line: 4 }),
  line('M-130,61v12M-100,61v8M-70,61v12M-40,61v8M-10,61v12M20,61v8', INK, 4),
  line('M-54,55V79', '#E8303F', 6),
  [90, 136].map((x) => cel(ellipse(x, 67, 18), '#FFF6E3', { line: 4, inside: line(path`M${x},67l9,-12`, INK, 5) })),
);
const SKIN = '#F9CDA8';
/** Seen from down here a knee is a hill, and it knows the weather. */
const knee = stack(
  cel('M-420,420C-400,120 -300,-4 -20,0C270,-6 380,110 410,420z', SKIN, {
    line: 7,
    shade: '#EDB48C',
    inside: stack(
      fill('M-440,330Q0,250 440,330V440H-440z', '#7A93C4'),
      line('M-440,330Q0,250 440,330', '#5E78AC', 12),
      line('M-190,110Q-150,60 -90,54M100,52Q170,64 200,120M-60,200Q0,230 70,200', '#DE9E74', 8),
    ),
  }),
  at(prop('adhesive-bandage', 190), 20, 136, { turn: 14 }),
);
const canopy = prop('umbrella', 190, { x: 0, y: -70 });
const tiny = (i: number, look: PersonOptions): PersonOptions => ({ ...STATIONS[i], ...look });

export default pictures('f24175', {
  hill: scene(place('park', { size: 'full', weather: 'rain', things: 'none' })),
  daresNot: live('grandpa', { mood: 'scared', look: 0 }),
  knee,
  // A small hammer and an umbrella: this is how forecasts are made now.
  forecasts: guest(
    '播音员',
    tiny(0, { mood: 'happy', armsDo: [{ to: [-70, 120] }, { to: [66, 230] }], holds: [prop('hammer', 96), canopy] }),
  ),
  cook: guest('厨师', tiny(1, { mood: 'doubt', armsDo: ['give', 'hips'] })),
  runner: guest('选手', tiny(2, { mood: 'shock', armsDo: ['hips', 'give'] })),
  cub: guest('小熊', tiny(3, { mood: 'love', pose: 'cheer' })),
  drops: line(
    Array.from({ length: 46 }, (_, i) => path`M${(i * 173) % 1000},${400 + ((i * 241) % 900)}l-9,34`).join(''),
    '#E4F4FF',
    6,
    { opacity: 0.8 },
  ),
  bg: scene(place('workshop', { size: 'full', time: 'dawn' })),
  ...Object.fromEntries(ENDS.map((thing, i) => [`${i + 1}b`, prop(thing, 54)])),
  gallery: scene(place('workshop', { time: 'dawn', things: 'none' })),
  grandpa: rival('grandpa', { look: 1, pose: 'think' }, { head: ['doubt', 'smug', 'happy', 'calm', 'shock'] }),
  bench: stack(cel(roundRect(-520, -30, 1040, 120, 8), '#B8763A'), cel(roundRect(-530, -44, 1060, 28, 10), '#E8A860')),
  radio: house,
  banner: poster('#5E86C4', 'rays', [at(house, 0, 0, { scale: 0.78 }), 150, 116]),
});
