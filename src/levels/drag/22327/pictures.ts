/** Saturday night in a tower cut open: every ceiling shakes with the hobby above it. */
import {
  at,
  C,
  card,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  gavel,
  gradient,
  headOf,
  LOOKS,
  light,
  line,
  nobody,
  pictures,
  portrait,
  prop,
  roundRect,
  shattered,
  stack,
  standIn,
  words,
} from '../../../../kit/index.ts';

const WALLS = ['#FFE3A8', '#CFE6FA', '#FFD9C8', '#D9F0CF', '#E5DAFF', '#FFE9F0', '#D3F0EE', '#F5E6B8'];
const flat = (i: number) => {
  const [x, y] = [((i % 4) - 1.5) * 184, Math.floor(i / 4) * 206 - 302];
  return at(
    stack(
      fill(
        roundRect(-89, -98, 178, 196, 2),
        gradient([light(WALLS[(i * 3) % 8] ?? C.yellow, 0.5), WALLS[(i * 3) % 8] ?? C.yellow]),
      ),
      fill(roundRect(-89, 64, 178, 22, 0), '#C08A5E'),
      line('M0,-98v18', '#3D2436', 4),
      cel('M-15,-66Q0,-90 15,-66z', ['#F2C14E', '#E36AA0', '#5FA88A'][i % 3] ?? C.yellow, { line: 3.5 }),
      line(roundRect(-89, -98, 178, 196, 2), '#3D2436', 6),
    ),
    x,
    y,
  );
};
const tower = framed(
  stack(
    fill('M-520,-520H520V520H-520z', gradient(['#1E2357', '#3F3A7A'])),
    fill(
      [
        ellipse(-430, -380, 3),
        ellipse(-460, -200, 4),
        ellipse(450, -300, 4),
        ellipse(420, -60, 3),
        ellipse(-440, 100, 3),
      ].join(''),
      '#FFFFFF',
    ),
    fill(roundRect(-386, -420, 772, 920, 4), '#8C5A5A'),
    Array.from({ length: 16 }, (_, i) => flat(i)),
    fill(roundRect(-386, 416, 772, 90, 0), '#6E4650'),
  ),
  -520,
  -520,
  1040,
  1040,
);
/** Plaster falls with whatever comes through. */
const falls = (thing: Drawing) =>
  stack(
    line('M-52,-12L-30,-4L-12,-14L8,-4L30,-14L52,-6', '#3D2436', 4.5),
    cel('M-34,-2l10,14l-14,2z', '#F7F1EA', { line: 3 }),
    cel('M30,-2l12,10l-12,6z', '#F7F1EA', { line: 3 }),
    at(fit(thing, 58, 58), 0, 20),
  );
const marble = (x: number, y: number, colour: string) => cel(ellipse(x, y, 13), colour, { line: 3.5 });

export default pictures('f22327', {
  wall: tower,
  nobody: nobody('#FFFFFF', '#6B4A66'),
  11: portrait({ age: 'old', hair: 'bald', outfit: 'vest', mood: 'sleep' }, prop('ear-with-hearing-aid', 50)),
  12: standIn(prop('door', 110)),
  awake: stack(
    cel(ellipse(0, 0, 170), '#2B2357', { line: 6 }),
    at(centred(headOf({ ...LOOKS.landlady, wears: ['curlers'], mood: 'shock' })), 0, 0, { scale: 1.25 }),
  ),
  16: portrait({ ...LOOKS.landlady, wears: ['curlers'], outfit: 'bathrobe', mood: 'angry' }),
  1: portrait(
    { sex: 'f', age: 'child', hair: 'twin', outfit: 'sport', mood: 'laugh' },
    stack(
      line('M-26,16C-40,-60 40,-60 26,16', '#3D2436', 12),
      line('M-26,16C-40,-60 40,-60 26,16', '#FF86AE', 5),
      cel(roundRect(-33, 8, 14, 30, 5), C.yellow),
      cel(roundRect(19, 8, 14, 30, 5), C.yellow),
    ),
  ),
  2: portrait({ hair: 'wavy', outfit: 'suit', wears: ['goatee', 'bowTie'], mood: 'calm' }, prop('violin', 76)),
  3: portrait(
    { sex: 'f', hair: 'bun', outfit: 'apron', colour: '#5CC94C', wears: ['flour'], mood: 'happy' },
    prop('kitchen-knife', 70),
  ),
  4: portrait(
    { age: 'child', hair: 'fringe', outfit: 'kid', mood: 'wink' },
    stack(marble(-16, 6, C.red), marble(14, 8, C.blue), marble(0, -16, C.yellow)),
  ),
  5: portrait(
    { sex: 'f', hair: 'bob', hairColour: 'red', outfit: 'waiter', wears: ['hat'], mood: 'smug' },
    prop('high-heeled-shoe', 70),
  ),
  6: portrait({ sex: 'f', hair: 'curly', outfit: 'flowered', mood: 'shy' }, prop('parrot', 74)),
  7: portrait(
    { age: 'old', hair: 'receding', outfit: 'pyjamas', wears: ['moustache'], mood: 'doubt' },
    prop('chair', 72),
  ),
  8: portrait({ hair: 'spiky', outfit: 'tee', colour: '#9B78F0', wears: ['headphones'], mood: 'angry' }, gavel(80)),
  9: portrait(
    { sex: 'f', hair: 'wavy', outfit: 'dress', colour: '#E8455E', wears: ['necklace'], mood: 'talk' },
    prop('microphone', 66),
  ),
  10: portrait({ age: 'child', hair: 'crew', outfit: 'dungarees', mood: 'happy' }, prop('basketball', 66)),
  13: portrait({ as: 'builder', wears: ['helmet', 'beard'], mood: 'calm' }, prop('carpentry-saw', 72)),
  14: portrait(
    { age: 'old', hair: 'curly', hairColour: 'white', outfit: 'vest', wears: ['glasses'], mood: 'happy' },
    prop('dove', 74),
  ),
  15: portrait(
    { hair: 'crew', strong: true, outfit: 'vest', wears: [['headband', '#E0453A']], mood: 'angry' },
    stack(
      line('M-34,0H34', '#3D2436', 9),
      [-34, 34].map((x) => cel(roundRect(x - 10, -26, 20, 52, 5), '#6B6480')),
    ),
  ),
  clue1: falls(prop('footprints', 60)),
  clue2: falls(prop('musical-notes', 60)),
  clue3: falls(prop('leafy-green', 60)),
  clue4: falls(stack(marble(-16, 6, C.red), marble(14, 8, C.blue))),
  clue5: falls(prop('mans-shoe', 60)),
  clue6: falls(stack(cel(roundRect(-44, -22, 88, 40, 18), '#FFFFFF', { line: 4 }), at(words('吵死了', 24), 0, -2))),
  clue7: falls(stack(line('M-16,-20V20M16,-20V20', '#3D2436', 15), line('M-16,-20V18M16,-20V18', '#C98A54', 7))),
  clue8: falls(prop('collision', 60)),
  clue9: falls(shattered(prop('drinking-glass', 60))),
  clue10: falls(cel('M-30,-8Q0,50 30,-8z', '#F08A3C')),
  clue13: falls(prop('brick', 60)),
  clue14: falls(prop('feather', 60)),
  clue15: falls(line('M-4,-26L8,-8L-6,4L10,28', '#3D2436', 8)),
  banner: card.below(
    [
      fill('M-9,-9H320V100H-9z', '#FFE3A8'),
      [prop('collision', 70), 60, 70],
      [prop('basketball', 64), 150, 62],
      [prop('high-heeled-shoe', 74), 240, 62],
    ],
    96,
    '#CFE6FA',
    [portrait({ ...LOOKS.landlady, wears: ['curlers'], mood: 'angry' }), 151, 146],
  ),
});
