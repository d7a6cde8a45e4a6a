/** A coach before its first corner, seen from the driver's seat: fourteen places, and a list longer than the way. */
import {
  at,
  bust,
  card,
  cel,
  coachSeat,
  crowd,
  type Drawing,
  durian,
  fill,
  LOOKS,
  line,
  type PersonOptions,
  person,
  pictures,
  place,
  portrait,
  prop,
  put,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

/** Behind its windows it is spring, and the school grows small. */
const coach = scene(
  place('coach', { things: 'none', without: ['mirror'] }),
  put(prop('school', 76, { line: 3 }), 618, 172),
  ...[170, 830].map((x) => put(prop('ewe', 38, { line: 3, flip: x > 500 }), x, 284)),
);
/** Smaller from row to row. */
const seat = (i: number) =>
  at(coachSeat({ number: i, colour: i % 2 ? '#4F8FD6' : '#5C9FE6' }), 0, 0, {
    scale: [0.96, 0.9, 0.83, 0.78][Math.floor((i - 1) / 4)] ?? 1,
  });
const teacher = (mood: 'happy' | 'sick', ...more: Drawing[]) =>
  stack(at(bust({ ...LOOKS.teacher, mood }, 90), 0, 0, { scale: 0.66 }), more);
const list = stack(
  cel(roundRect(-20, -26, 40, 52, 4), '#FFFFFF', { line: 3.5 }),
  line('M-11,-14H11M-11,-4H11M-11,6H11M-11,16H4', '#8E7BA8', 3.5),
);
const child = (look: PersonOptions, thing?: Drawing) =>
  portrait({ age: 'child', ...look, wears: [...(look.wears ?? []), ['cap', '#FFCB3D']] }, thing);
const bagOfPlastic = stack(
  cel('M-26,-14C-40,40 40,40 26,-14L20,-34L8,-18H-8L-20,-34z', '#EAF4FF'),
  line('M-12,0V22M12,0V22', '#BFD3E8', 4),
);

export default pictures('f23704', {
  wall: coach,
  link5: prop('snail', 46, { turn: -80, line: 3 }),
  link7: prop('high-voltage', 60),
  link9: prop('musical-notes', 54),
  link12: at(
    stack(
      cel(roundRect(-24, -20, 48, 40, 4), '#FFFFFF', { line: 3.5 }),
      line('M-16,8q8,-14 16,0t16,0M-16,-4q8,-14 16,0t16,0', '#4FB3F0', 4),
    ),
    0,
    0,
    { turn: 8 },
  ),
  link13: line('M-16,20q-14,-14 0,-26t0,-24M14,20q-14,-14 0,-26t0,-24', '#A9C04A', 8),
  toilet: stack(
    cel(roundRect(-330, -150, 660, 290, 26), '#BFE6F7', { line: 6 }),
    fill('M-327,60H327V112Q327,137 302,137H-302Q-327,137 -327,112z', '#A6D58A'),
    cel(roundRect(170, -110, 110, 190, 6), '#E8A04F', { line: 5 }),
    cel(roundRect(186, -92, 78, 172, 4), '#8A5A3C', { line: 4 }),
    prop('restroom', 52, { x: 225, y: -54 }),
    crowd(5, 6, { wears: [['cap', '#FFCB3D']] }).map((look, i) =>
      at(
        person({ ...look, age: 'child', mood: i % 2 ? 'shy' : 'scared', pose: 'hold', shadow: false }),
        i * 88 - 262,
        104,
        {
          scale: 0.56,
        },
      ),
    ),
  ),
  teacher: teacher('happy', at(list, 40, -22, { turn: 10 })),
  sick: teacher(
    'sick',
    at(bagOfPlastic, -46, -20),
    prop('olive', 44, { x: 46, y: -22 }),
    prop('snail', 34, { x: -4, y: -122 }),
  ),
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
