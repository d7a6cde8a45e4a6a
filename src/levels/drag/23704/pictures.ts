/** A coach before its first corner, seen from the driver's seat: fourteen places, and a list longer than the way. */
import {
  at,
  card,
  cel,
  coachSeat,
  crowd,
  type Drawing,
  durian,
  ellipse,
  fill,
  guest,
  head,
  line,
  live,
  note,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  portrait,
  prop,
  put,
  rod,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

/** Behind its windows it is spring, and the school grows small. */
const coach = scene(
  place('coach', { things: 'none', without: ['mirror'] }),
  put(prop('school', 76, { line: 3 }), 618, 172),
);
/** Smaller from row to row. */
const seat = (i: number) =>
  at(coachSeat({ number: i, colour: i % 2 ? '#4F8FD6' : '#5C9FE6' }), 0, 0, {
    scale: [0.96, 0.9, 0.83, 0.78][Math.floor((i - 1) / 4)] ?? 1,
  });

/**
 * The last line of writing stops at 4 instead of 11, as the end of a text does. The teacher holds
 * the sheet 18 above the hand.
 */
const list = stack(
  cel(roundRect(-20, -26, 40, 52, 4), '#FFFFFF', { line: 3.5 }),
  line('M-11,-14H11M-11,-4H11M-11,6H11M-11,16H4', '#8E7BA8', 3.5),
);
/**
 * Builds a new object, so the entries in CHILDREN stay as they are. The cap is added behind what a
 * child already wears: glasses become glasses and cap, and a look without anything gets the cap
 * alone. The age stands before the look, so a look with an age of its own would keep it.
 */
const inCap = (look: PersonOptions): PersonOptions => ({
  age: 'child',
  ...look,
  wears: [...(look.wears ?? []), ['cap', '#FFCB3D']],
});
/**
 * The thing may be left out, as for 4, 6, 7 and 14; the portrait then gets undefined.
 */
const child = (look: PersonOptions, thing?: Drawing) => portrait(inCap(look), thing);
/**
 * Child 2 carries this bag in the portrait and holds out the same one, at 1.9, among the helpers,
 * so both pictures change together.
 */
const bagOfPlastic = stack(
  cel('M-26,-14C-40,40 40,40 26,-14L20,-34L8,-18H-8L-20,-34z', '#EAF4FF'),
  line('M-12,0V22M12,0V22', '#BFD3E8', 4),
);

/** From mother's line, and now on a nose. */
const peg = stack(
  [-1, 1].map((side) =>
    at(cel(roundRect(-6, -12, 12, 44, 4), '#F2A84E', { line: 3 }), side * 8, 4, { turn: side * -7 }),
  ),
  line('M-13,8H13', '#8E97AE', 5),
);

/** Who goes on this outing, and with what. */
const CHILDREN: readonly (readonly [look: PersonOptions, thing?: Drawing])[] = [
  [{ sex: 'f', hair: 'tail', mood: 'sick' }, prop('olive', 54)],
  [{ hair: 'crew', mood: 'happy' }, bagOfPlastic],
  [{ hair: 'spiky', mood: 'talk' }, prop('speech-balloon', 56)],
  [{ hair: 'short', weight: 0.7, mood: 'sleep' }],
  [{ sex: 'f', hair: 'bob', mood: 'love' }, prop('snail', 60)],
  [{ sex: 'f', hair: 'twin', colour: '#FF86AE', mood: 'angry' }],
  [{ sex: 'f', hair: 'twin', colour: '#35BDB2', mood: 'angry' }],
  [{ hair: 'fringe', wears: ['glasses'], mood: 'calm' }, prop('telescope', 62)],
  [{ sex: 'f', hair: 'wavy', mood: 'laugh' }, prop('microphone', 56)],
  [{ hair: 'curly', mood: 'wink' }, prop('drum', 62)],
  [{ hair: 'crew', skin: 'tan', mood: 'smug' }, prop('soccer-ball', 58)],
  [{ sex: 'f', hair: 'bun', hairColour: 'red', mood: 'shy' }, prop('crayon', 56)],
  [{ hair: 'short', hairColour: 'brown', mood: 'happy' }, durian(80)],
  [{ hair: 'mohawk', mood: 'doubt', bears: { face: peg } }],
];
/** Waiting outside, the nose flat against the pane. */
const atPane = (look: PersonOptions) =>
  stack(
    at(head(inCap({ ...look, mood: 'calm' })), 0, 0, { scale: 0.31 }),
    cel(ellipse(0, 8, 7, 5), '#FF9A8E', { line: 2.5 }),
  );
/**
 * The view, the children who got up and the seat in front all turn by this one angle; a different
 * angle for one of them would pull the coach apart. Six degrees move a point 1000 units from the
 * pivot by about 105, which is why the backdrop is drawn from -600 to 1600.
 */
const LEAN = -6;
/** Everybody helps, each with what they have; where their feet are. */
const helping = (i: number, x: number, y: number, more: PersonOptions) =>
  at(person({ ...inCap(CHILDREN[i - 1]?.[0] ?? {}), shadow: false, ...more }), x, y, { scale: 1.12, turn: LEAN });
/**
 * The strokes run to the left, away from the snail that is drawn over their right ends. Placed at
 * x 126 they reach back to 16 at the farthest and so stay on the side window, which begins at 6.
 */
const wind = line('M-30,-40h-70M-20,-8h-90M-34,26h-60', '#FFFFFF', 6);
/** The first bend, ten metres behind the gate: the coach leans, and fourteen lean over the fifteenth. */
const bend = ownScreen(
  at(
    stack(
      fill('M-600,-600H1600V2350H-600z', '#F2DDB8'),
      fill('M-600,1040H1600V2350H-600z', '#8D97B8'),
      fill('M400,1040H620L800,2350H200z', '#D8604F'),
      cel(roundRect(230, 500, 520, 240, 30), '#A9E4FB', {
        inside: stack(
          fill('M200,690H800V750H200z', '#9BD27E'),
          prop('school', 190, { x: 420, y: 616 }),
          rod('M610,720v-70', '#B9AFC6', 8),
          cel(roundRect(552, 580, 116, 74, 10), '#FFFFFF', { line: 4 }),
          at(words('10米', 40), 610, 618),
        ),
      }),
      [6, 806].map((x) =>
        cel(roundRect(x, 500, 180, 330, 20), '#A9E4FB', { inside: fill(path`M${x},760h200v90h-200z`, '#9BD27E') }),
      ),
      at(stack(wind, prop('snail', 96, { turn: -12 })), 126, 680),
    ),
    0,
    0,
    { turn: LEAN },
  ),
  // They all got up at once.
  [11, 7, 8, 13, 6].map((i, k) =>
    helping(i, 190 + k * 156, 1010 - k * 15, { mood: k % 2 ? 'scared' : 'shock', look: k < 2 ? 1 : k > 2 ? -1 : 0 }),
  ),
  [3, 9, 10, 14].map((i, k) =>
    helping(i, 268 + k * 156, 1092 - k * 15, { mood: k % 2 ? 'shock' : 'scared', look: k < 2 ? 1 : -1 }),
  ),
  at(coachSeat({}), 512, 1130, { scale: 3.3, turn: LEAN }),
);
/** Those who reach her. */
const helpers = stack(
  helping(1, 220, 1296, {
    mood: 'happy',
    look: 1,
    armsDo: [undefined, { to: [146, 200] }],
    holds: [undefined, prop('olive', 84)],
  }),
  helping(2, 800, 1310, {
    mood: 'happy',
    look: -1,
    armsDo: [{ to: [-140, 150] }, 'hips'],
    holds: [at(bagOfPlastic, -10, 44, { scale: 1.9 }), undefined],
  }),
);

/**
 * The peak is drawn after the crown, covers its lower edge and points left. The yellow of the
 * crown is the one that inCap and the queue outside the toilet use, so a new colour has to be set
 * in all three places.
 */
const yellowCap = stack(
  cel('M-26,2Q-28,-30 0,-30Q28,-30 26,2z', '#FFCB3D', { line: 4 }),
  cel('M-42,-2Q-20,-10 26,-2V6Q-20,2 -42,8z', '#FFB61E', { line: 4 }),
);

/**
 * The place of a child in CHILDREN, counted from 1, is its number everywhere: entry 4 gives the
 * portrait 4 and nose4, and the level lets 4 snore and be the sleeper in the notes. Reordering the
 * list would therefore give the notes to the wrong children. The seats back1 to back14 shrink by
 * rows of four: seat 5 has row 1 and scale 0.9, seat 13 has row 3 and 0.78. In the toilet picture
 * the queue of five stands from x -262 to 90, which leaves the door at 170 free.
 */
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
  teacher: live('teacher', { mood: 'doubt', look: -1, armsDo: ['hips', 'give'], holds: [undefined, at(list, 0, -18)] }),
  ...Object.fromEntries(CHILDREN.map(([look], i) => [`nose${i + 1}`, atPane(look)])),
  bend,
  helpers,
  bucket: prop('bucket', 62),
  sick: live('teacher', { skin: '#B9DB8E', mood: 'sick', pose: 'sit', armsDo: ['slump', 'slump'], shadow: false }),
  helper: guest('画画的', {
    ...inCap(CHILDREN[11]?.[0] ?? {}),
    mood: 'happy',
    look: -1,
    shows: note(['条子'], { width: 130, height: 96 }),
  }),
  ...Object.fromEntries(Array.from({ length: 14 }, (_, i) => [`back${i + 1}`, seat(i + 1)])),
  ...Object.fromEntries(CHILDREN.map(([look, thing], i) => [i + 1, child(look, thing)])),
  banner: card.through(
    '#FFD24A',
    'window',
    ['#BFE8F7', [prop('snail', 108), 150, 106], [yellowCap, 124, 46, { scale: 0.8 }]],
    '#E9EEF5',
  ),
});
