/** A tea stall at the bridge in the morning fog, and a queue to the other bank. */
import {
  at,
  cel,
  type Drawing,
  fill,
  guest,
  head,
  line,
  type PersonOptions,
  pictures,
  place,
  poster,
  prop,
  rival,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const MENG: PersonOptions = { sex: 'f', age: 'old', hair: 'bun', wears: ['flower'], outfit: 'granny' };
const cup = (colour: string, inside: Drawing) =>
  stack(
    line('M12,-44L22,-64', '#3D2436', 9),
    cel('M-32,-40H32L24,44H-24z', colour, { inside: fill('M-34,-42H34L31,-22H-31z', '#FFFFFF') }),
    at(inside, 0, 10, { scale: 0.5 }),
  );
const COLOURS = ['#F2B98F', '#C9E6B0', '#FFC9DC', '#BFD9F5', '#E8D0A8'];
const MOTIFS = [
  'briefcase',
  'alarm-clock',
  'hundred-points',
  'ghost',
  'speech-balloon',
  'old-key',
  'socks',
  'bus',
  'mouth',
  'cooking',
  'mobile-phone',
  'scissors',
  'amphora',
  'school',
  'two-hearts',
];

/** Who has waited since last night, as the fog shows them. */
const SOULS: PersonOptions[] = [
  { sex: 'f', hair: 'tail', outfit: 'dress' },
  { hair: 'short', outfit: 'suit' },
  { sex: 'f', age: 'child', hair: 'twin', outfit: 'kid' },
  { hair: 'curly', outfit: 'hoodie' },
  { sex: 'f', hair: 'bob', outfit: 'winter' },
  { age: 'old', hair: 'bald', outfit: 'vest' },
  { hair: 'topknot', outfit: 'robe', colour: '#6FA8DC' },
];

export default pictures('f23439', {
  bg: scene(place('waterside.bridge', { size: 'full', time: 'dawn', weather: 'fog' })),
  ...Object.fromEntries(MOTIFS.map((motif, i) => [String(i + 1), cup(COLOURS[i % 5] ?? '#F2B98F', prop(motif, 80))])),
  gallery: scene(place('waterside.bridge', { time: 'dawn', weather: 'fog', things: 'none' })),
  ...Object.fromEntries(SOULS.map((soul, i) => [`soul${i + 1}`, guest(`soul${i + 1}`, { ...soul, look: -1 })])),
  meng: rival('孟婆', { ...MENG, pose: 'give', look: 1 }, { head: ['smug', 'happy', 'wink', 'doubt', 'shock'] }),
  regular: rival(
    '老主顾',
    { age: 'old', hair: 'curly', hairColour: 'white', outfit: 'robe', colour: '#7FA88A', look: -1 },
    { head: ['sad', 'happy'] },
  ),
  counter: stack(
    cel(roundRect(-520, -34, 1040, 120, 8), '#B8763A'),
    cel(roundRect(-530, -44, 1060, 30, 10), '#E8A860'),
  ),
  cup: at(cup('#FFC9DC', prop('two-hearts', 60)), 0, 0, { scale: 0.62 }),
  banner: poster(
    '#8FA8B8',
    'stripes',
    [head({ ...MENG, mood: 'happy' }), 92, 98, { scale: 1.02 }],
    [cup('#F2B98F', prop('alarm-clock', 80)), 210, 100, { scale: 1.3, turn: 8 }],
  ),
});
