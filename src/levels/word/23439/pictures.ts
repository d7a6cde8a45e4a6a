/** A tea stall at the bridge in the morning fog, and a queue to the other bank. */

import {
  at,
  cel,
  type Drawing,
  fill,
  head,
  line,
  pictures,
  place,
  poster,
  prop,
  scene,
  stack,
} from '../../../../kit/index.ts';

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

export default pictures('f23439', {
  bg: scene(place('street', { size: 'full', time: 'dawn', weather: 'fog' })),
  ...Object.fromEntries(MOTIFS.map((motif, i) => [String(i + 1), cup(COLOURS[i % 5] ?? '#F2B98F', prop(motif, 80))])),
  banner: poster(
    '#8FA8B8',
    'stripes',
    [head({ sex: 'f', age: 'old', hair: 'bun', wears: ['flower'], mood: 'happy' }), 92, 98, { scale: 1.02 }],
    [cup('#F2B98F', prop('alarm-clock', 80)), 210, 100, { scale: 1.3, turn: 8 }],
  ),
});
