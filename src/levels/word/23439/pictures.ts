/** A tea stall at the foot of the bridge in the morning fog: whoever drinks leaves one thing behind, and so does she. */
import {
  at,
  bust,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  guest,
  INK,
  LOOKS,
  line,
  note,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  prop,
  rival,
  rod,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';
import { onBridge } from './bridge.ts';

const MENG: PersonOptions = { sex: 'f', age: 'old', hair: 'bun', wears: ['flower'], outfit: 'granny' };
const REGULAR: PersonOptions = { age: 'old', hair: 'bald', wears: ['moustache'], outfit: 'tang', colour: '#3F8F7A' };
const cup = (colour: string, inside: Drawing) =>
  stack(
    line('M12,-44L22,-64', '#3D2436', 9),
    cel('M-32,-40H32L24,44H-24z', colour, { inside: fill('M-34,-42H34L31,-22H-31z', '#FFFFFF') }),
    at(inside, 0, 10, { scale: 0.5 }),
  );
const COLOURS = ['#F2B98F', '#C9E6B0', '#FFC9DC', '#BFD9F5', '#E8D0A8'];
const MOTIFS = [
  'speech-balloon',
  'pencil',
  'red-envelope',
  'books',
  'mobile-phone',
  'old-key',
  'mosquito',
  'socks',
  'scissors',
  'bus',
  'alarm-clock',
  'briefcase',
  'cooking',
  'mouth',
  'two-hearts',
];

/** What each of them has come to forget, and carries about. */
/** The rest of it is in the lock. */
const halfKey = stack(
  cel('M-13,-96V-26L-4,-36L4,-22L13,-32V-96z', '#F2B632'),
  cel(ellipse(0, -110, 38), '#F2B632'),
  cel(ellipse(0, -110, 15), '#8E80C4', { line: 4 }),
);
const says = (text: string, width: number) =>
  stack(
    cel(path`M${-width / 2},-66H${width / 2}V0H14L0,24L-12,0H${-width / 2}z`, '#FFFFFF'),
    at(words(text, 38), 0, -32),
  );
const wet = stack(prop('socks', 104), line('M-26,58v16M0,64v18M24,56v14', '#5AB4F0', 8));
const WORRIES: readonly Drawing[] = [
  says('妈！', 104),
  at(note(['姓名：', '100分'], { width: 118, height: 104 }), 0, -20),
  prop('red-envelope', 92),
  // Nothing falls out of it.
  stack(prop('backpack', 92, { turn: 180 }), line('M-26,74v18M0,78v22M26,74v18', '#FFFFFF', 6)),
  stack(
    prop('mobile-phone', 96, { turn: 8 }),
    cel(ellipse(34, -44, 30, 22), '#E8303F', { line: 4 }),
    at(words('99+', 24, { colour: '#FFFFFF' }), 34, -44),
  ),
  at(halfKey, 0, 0, { turn: 38, scale: 0.9 }),
  prop('mosquito', 120, { y: -44 }),
  wet,
  prop('scissors', 92),
  at(note(['末班车', '开往海边'], { width: 132, height: 100 }), 0, -20),
  stack(prop('alarm-clock', 96)),
  at(note(['早会', '8点'], { width: 112, height: 100 }), 0, -20),
  stack(
    rod('M-30,0H10', '#5A4636', 16),
    cel(ellipse(44, 0, 50, 20), '#3A3346'),
    line('M24,-34q-14,-20 0,-40t0,-40M62,-36q-14,-20 0,-40t0,-40', '#6B6480', 8),
  ),
  says('其实……', 152),
  prop('two-hearts', 84),
];

const BOY: PersonOptions = { age: 'child', hair: 'spiky', outfit: 'kid' };
/** Who has waited since last night, each with something to forget. */
const SOULS: PersonOptions[] = [
  { sex: 'f', hair: 'tail', outfit: 'dress' },
  { hair: 'short', outfit: 'suit' },
  { sex: 'f', age: 'child', hair: 'twin', outfit: 'kid' },
  { hair: 'curly', outfit: 'hoodie' },
  { sex: 'f', hair: 'bob', outfit: 'winter' },
  { age: 'old', hair: 'bald', outfit: 'vest' },
  { hair: 'topknot', outfit: 'robe', colour: '#6FA8DC' },
];

const empty = at(cup('#FFFFFF', stack()), 0, -20, { scale: 0.9 });
/** The queue behind them: one points at it, a child pulls, one has fallen asleep. */
const QUEUE: readonly (readonly [soul: number, look: PersonOptions])[] = [
  [1, { mood: 'love', look: 1, shoes: 'bare', armsDo: ['hips', 'point'] }],
  [2, { mood: 'shock', look: 1, armsDo: [{ to: [-110, 176] }, 'hold'], holds: [undefined, empty] }],
  [3, { mood: 'sleep', tilt: 22, armsDo: ['hold', undefined], holds: [empty, undefined] }],
  [4, { mood: 'shy', look: -1, armsDo: ['cheeks', 'hold'], holds: [undefined, empty] }],
  [5, { mood: 'laugh', look: -1, armsDo: ['up', undefined], holds: [empty, undefined] }],
];

/** The humpback bridge from over the counter; the far end is fog. */
const hump = (y: number, height: number): Drawing =>
  stack(
    cel(
      path`M-40,${y + height}Q60,${y + height * 0.5} 200,${y + height * 0.3}Q560,${y - height * 0.5} 1040,${y + height * 0.3}V${y + height + 300}H760Q740,${y + height * 0.55} 560,${y + height * 0.55}Q400,${y + height * 0.55} 380,${y + height + 300}H-40z`,
      '#8E80C4',
    ),
    line(
      path`M-40,${y + height}Q60,${y + height * 0.5} 200,${y + height * 0.3}Q560,${y - height * 0.5} 1040,${y + height * 0.3}`,
      '#E4DCF5',
      16,
    ),
  );
const fog = (y: number, opacity = 0.5) =>
  fill([0, 170, 350, 540, 720, 900].map((x, i) => ellipse(x, y + (i % 2) * 16, 150, 30)).join(''), '#FFFFFF', {
    opacity,
  });

const frame = (inside: Drawing) =>
  stack(
    cel(roundRect(-150, -170, 300, 340, 12), '#C98A3E'),
    cel(roundRect(-122, -142, 244, 284, 4), '#FFF0CF', { inside }),
  );
/** The two of them behind this very stall, one cup and two straws. */
/** Bald only now. */
const HIM: PersonOptions = { ...REGULAR, age: undefined, hair: 'short', hairColour: undefined };
const young = frame(
  stack(
    fill('M-130,-150H130V-96H-130z', '#F2637A'),
    fill('M-90,-150h36v54h-36zM-18,-150h36v54h-36zM54,-150h36v54h-36z', '#FFFFFF'),
    at(bust({ ...MENG, age: undefined, hairColour: undefined, mood: 'love', turns: 'right' }, 60), -62, 140, {
      scale: 0.92,
    }),
    at(bust({ ...HIM, mood: 'love', turns: 'left' }, 60), 62, 140, {
      scale: 0.92,
    }),
    line('M-8,74L-22,42M8,74L22,42', '#3D2436', 6),
    at(cup('#FFC9DC', prop('two-hearts', 60)), 0, 112, { scale: 0.9 }),
  ),
);
export default pictures('f23439', {
  bg: scene(place('waterside.bridge', { size: 'full', time: 'dawn', weather: 'fog' })),
  ...Object.fromEntries(MOTIFS.map((motif, i) => [String(i + 1), cup(COLOURS[i % 5] ?? '#F2B98F', prop(motif, 80))])),
  gallery: ownScene(
    '#C9C6EA',
    fill('M0,240Q240,150 480,220T1000,190V600H0z', '#B4B2DE'),
    fog(250),
    hump(300, 150),
    fog(420, 0.35),
    cel('M-20,-20H1020V84H-20z', '#F2637A', {
      inside: fill(Array.from({ length: 8 }, (_, i) => path`M${i * 140},-20h70v120h-70z`).join(''), '#FFFFFF'),
    }),
  ),
  boy: rival(
    '小学生',
    { ...BOY, look: 1, armsDo: [{ to: 'mouth' }, { to: [84, 176] }] },
    { head: ['shock', 'wink', 'laugh'] },
  ),
  teacher: rival('老师', { ...LOOKS.teacher, look: -1, pose: 'cheeks' }, { head: ['shy', 'happy'] }),
  pupil: rival(
    '男生',
    {
      hair: 'tuft',
      outfit: 'school',
      look: -1,
      armsDo: [{ to: [-86, 300] }, { to: [92, 226] }],
    },
    { head: ['cry', 'calm', 'happy'] },
  ),
  clerk: rival(
    '白领',
    {
      hair: 'short',
      outfit: 'suit',
      armsDo: [{ to: [-84, 176] }, { to: [90, 226] }],
    },
    { head: ['doubt', 'calm', 'laugh'] },
  ),
  sleepless: rival(
    '失眠的',
    {
      sex: 'f',
      hair: 'wavy',
      outfit: 'pyjamas',
      look: -1,
      armsDo: [{ to: [-84, 226] }, 'hips'],
    },
    { head: ['angry', 'calm', 'sleep'] },
  ),
  wet: rival(
    '落汤鸡',
    {
      hair: 'spiky',
      outfit: 'hoodie',
      shoes: 'bare',
      armsDo: [undefined, { to: [100, 250] }],
    },
    { head: ['sad', 'love'] },
  ),
  /** He has come every morning; what is in the frame one sees later. */
  waits: guest('老主顾', { ...REGULAR, mood: 'calm', look: -1, armsDo: ['hold', 'hold'] }),
  sailor: rival(
    '坐过站的',
    {
      hair: 'crew',
      outfit: 'trunks',
      wears: ['swimRing'],
      look: 1,
      armsDo: ['hips', { to: [84, 220] }],
    },
    { head: ['shock', 'love'] },
  ),
  late: rival(
    '迟到的',
    {
      hair: 'spiky',
      outfit: 'pyjamas',
      wears: ['nightcap'],
      tilt: 14,
      armsDo: [{ to: [-84, 190] }, { to: [88, 220] }],
    },
    { head: ['sleep', 'calm', 'happy'] },
  ),
  cook: rival(
    '漏嘴的',
    {
      sex: 'f',
      hair: 'bob',
      outfit: 'apron',
      armsDo: [{ to: 'mouth' }, { to: [74, 130] }],
    },
    { head: ['scared', 'calm', 'laugh'] },
  ),
  ...Object.fromEntries(WORRIES.map((thing, i) => [`worry${i + 1}`, thing])),
  meng: rival('孟婆', { ...MENG, pose: 'give', look: 1 }, { head: ['smug', 'happy', 'wink', 'dizzy', 'shock'] }),
  regular: rival(
    '老主顾',
    { ...REGULAR, look: -1, armsDo: ['hips', 'wave'], holds: [undefined, at(young, 80, 8, { scale: 0.58 })] },
    { head: ['sad', 'happy'] },
  ),
  counter: stack(
    cel(roundRect(-520, -34, 1040, 120, 8), '#B8763A'),
    cel(roundRect(-530, -44, 1060, 30, 10), '#E8A860'),
  ),
  cup: at(cup('#FFC9DC', prop('two-hearts', 60)), 0, 0, { scale: 0.62 }),

  /** Behind the same stall, one cup and two straws. */
  again: ownScreen(
    fill('M0,0H1000V1750H0z', '#C9C6EA'),
    fill('M0,640Q240,540 480,620T1000,590V1000H0z', '#B4B2DE'),
    fog(700),
    hump(720, 240),
    // Whoever is next has to wait, an empty cup in hand.
    QUEUE.map(([soul, look], i) =>
      at(person({ ...SOULS[soul], shadow: false, ...look }), ...onBridge(0.25 + i * 0.12, 732, 240), { scale: 0.46 }),
    ),
    fog(990, 0.4),
    cel('M-20,400H1020V500H-20z', '#F2637A', {
      inside: fill(Array.from({ length: 8 }, (_, i) => path`M${i * 140},400h70v120h-70z`).join(''), '#FFFFFF'),
    }),
  ),
  she: guest('孟婆', { ...MENG, mood: 'shy', turns: 'right', look: 1, armsDo: [undefined, { to: [104, 168] }] }),
  he: guest('老主顾', { ...REGULAR, mood: 'love', turns: 'left', look: -1, armsDo: [{ to: [-104, 168] }, undefined] }),
  stall: stack(
    cel('M-20,1090H1020V1760H-20z', '#D9985A', {
      inside: fill('M-20,1090H1020V1132H-20z', '#F0C084'),
    }),
    line('M488,980L452,900L406,914M512,980L548,900L594,914', INK, 14),
    line('M488,980L452,900L406,914M512,980L548,900L594,914', '#FFFFFF', 6),
    cel('M446,966H554L538,1104H462z', '#FFC9DC', { inside: fill('M440,960H560V994H440z', '#FFFFFF') }),
    prop('two-hearts', 66, { x: 500, y: 1048 }),
    // What others have forgotten here waits below.
    [
      [262, 'umbrella', 'old-key'],
      [738, 'teddy-bear', 'alarm-clock'],
    ].map(([x, ...things]) =>
      stack(
        cel(roundRect(Number(x) - 122, 1166, 244, 152, 10), '#7A4A2E'),
        things.map((thing, i) => at(onFeet(prop(String(thing), 104)), Number(x) - 56 + i * 112, 1314)),
      ),
    ),
    // The old photo hangs from a nail.
    line('M436,1160L500,1128L564,1160', INK, 5),
    cel(ellipse(500, 1126, 8), '#C9D3E2', { line: 4 }),
    at(young, 500, 1242, { scale: 0.52 }),
  ),
  banner: card.plain(
    card.ground('plain', '#B4B2DE'),
    [bust({ ...MENG, mood: 'smug', look: 1 }, 120), 96, 226, { scale: 0.76 }],
    [cup('#F2B98F', prop('alarm-clock', 80)), 222, 132, { scale: 1.5, turn: 8 }],
  ),
});
