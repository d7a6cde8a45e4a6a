/** A coach before its first corner, seen from above: fourteen seats, and a list that is longer than the way. */
import {
  at,
  card,
  cel,
  type Drawing,
  durian,
  ellipse,
  fill,
  framed,
  line,
  type PersonOptions,
  pictures,
  portrait,
  prop,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const seat = (i: number) =>
  stack(
    cel(roundRect(-60, -52, 120, 112, 20), i % 2 ? '#5C9FE6' : '#4F8FD6', { line: 4.5 }),
    cel(roundRect(-52, -60, 104, 26, 12), '#3F78BC', { line: 4 }),
    at(stack(cel(ellipse(0, 0, 17), '#FFF6E3', { line: 3.5 }), words(String(i), 19)), 0, -46),
  );
const glass = (x: number) =>
  [-192, -64, 64, 192].map((y) => cel(roundRect(x - 13, y - 50, 26, 100, 9), '#BFE8F7', { line: 4 }));
const bus = framed(
  stack(
    fill('M-500,-400H500V400H-500z', '#8FCB6E'),
    cel(roundRect(-372, -420, 744, 800, 60), '#FFD24A', { line: 6 }),
    fill(roundRect(-346, -400, 692, 760, 40), '#E9EEF5'),
    fill(roundRect(-32, -400, 64, 640, 0), '#D2DAE6'),
    glass(-360),
    glass(360),
  ),
  -500,
  -400,
  1000,
  800,
);
const child = (look: PersonOptions, thing?: Drawing) =>
  portrait({ age: 'child', ...look, wears: [...(look.wears ?? []), ['cap', '#FFCB3D']] }, thing);
const bagOfPlastic = stack(
  cel('M-26,-14C-40,40 40,40 26,-14L20,-34L8,-18H-8L-20,-34z', '#EAF4FF'),
  line('M-12,0V22M12,0V22', '#BFD3E8', 4),
);

export default pictures('f23704', {
  wall: bus,
  ...Object.fromEntries(Array.from({ length: 14 }, (_, i) => [`back${i + 1}`, seat(i + 1)])),
  1: child({ sex: 'f', hair: 'tail', mood: 'sick' }, prop('olive', 54)),
  2: child({ hair: 'crew', mood: 'happy' }, bagOfPlastic),
  3: child({ hair: 'spiky', mood: 'talk' }, prop('speech-balloon', 56)),
  4: child({ hair: 'short', weight: 0.7, mood: 'sleep' }),
  5: child({ sex: 'f', hair: 'bob', mood: 'love' }, prop('snail', 60)),
  6: child({ sex: 'f', hair: 'twin', colour: '#FF86AE', mood: 'angry' }),
  7: child({ sex: 'f', hair: 'twin', colour: '#35BDB2', mood: 'angry' }),
  8: child({ hair: 'fringe', wears: ['glasses'], mood: 'calm' }, prop('telescope', 62)),
  9: child({ sex: 'f', hair: 'wavy', mood: 'laugh' }, prop('microphone', 56)),
  10: child({ hair: 'curly', mood: 'wink' }, prop('drum', 62)),
  11: child({ hair: 'crew', skin: 'tan', mood: 'smug' }, prop('soccer-ball', 58)),
  12: child({ sex: 'f', hair: 'bun', hairColour: 'red', mood: 'shy' }, prop('crayon', 56)),
  13: child({ hair: 'short', hairColour: 'brown', mood: 'happy' }, durian(80)),
  14: child({ hair: 'mohawk', mood: 'doubt', wears: ['mask'] }, prop('nose', 46)),
  banner: card.through('#FFD24A', 'window', ['#BFE8F7', [prop('snail', 120), 150, 96]], '#E9EEF5'),
});
