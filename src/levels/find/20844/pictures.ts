/** The sick room on the morning of the exam: everybody suffers as well as they can, and looks at a silver lid. */
import {
  at,
  bust,
  C,
  cel,
  cubicleCurtain,
  ellipse,
  fill,
  INK,
  inBed,
  inTheDark,
  line,
  live,
  lolly,
  note,
  type PersonOptions,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  shine,
  silverLid,
  sittingSkeleton,
  stack,
  trolley,
  words,
} from '../../../../kit/index.ts';

/**
 * The offset lifts the sheet above the hand that holds it. In the girl's last state it changes
 * hands and is moved by another -16, so that 10 across becomes -6.
 */
const paper = at(note(['期末'], { width: 104, height: 112, turn: -4 }), 10, -26);
/** What becomes of every illness: paper, pencil, tears. */
const exam: PersonOptions = {
  mood: 'cry',
  look: 0,
  armsDo: [{ to: [-42, 96] }, { to: [50, 122] }],
  holds: [paper, prop('pencil', 66)],
};
/**
 * What stays the same about her in sickness, health and exam; the states in `repaired` add only
 * mood and arms. The banner uses her too.
 */
const girl: PersonOptions = { age: 'child', sex: 'f', hair: 'twin', outfit: 'school', shadow: false };
/**
 * Besides the boy in bed, `swollen` and find 11 start from this and change the hair after the
 * spread, so that they are other children in the same uniform.
 */
const boy: PersonOptions = { age: 'child', hair: 'crew', outfit: 'school', shadow: false };

/**
 * In each strand `q` bends to the left for 44 and `t` mirrors it to the right for another 44,
 * which makes a smooth wave 88 high. It is white and needs something darker behind it.
 */
const steam = stack(
  line('M-52,0q-20,-22 0,-44t0,-44M6,-10q-20,-22 0,-44t0,-44M62,0q-20,-22 0,-44t0,-44', '#FFFFFF', 13, {
    opacity: 0.8,
  }),
);
/**
 * They keep about 39 or more from the middle, which leaves eyes and nose free when they lie on the
 * boy's face. Sizes alternate between 11 and 9 so that they look less regular.
 */
const dots = stack(
  [
    [-37, 12],
    [38, 18],
    [-26, -34],
    [30, -38],
    [-25, 37],
  ].map(([x = 0, y = 0], i) => cel(ellipse(x, y, i % 2 ? 9 : 11), '#E0352F', { line: 3 })),
);
/** A leg in eleven metres of paper; the rest of the roll hangs from it. */
const plaster = stack(
  at(
    stack(
      line('M0,0V-92', INK, 57),
      line('M0,0V-92', '#FFFFFF', 48),
      line('M-23,-6L23,-22M-23,-30L23,-46M-23,-54L23,-70M-23,-78L23,-94', '#CFC6DC', 5),
      // Five toes look out, the big one first.
      [22, 12, 1, -10, -21].map((x, i) =>
        cel(ellipse(x, i ? -128 + i * 4 : -132, i ? 8.5 : 13, i ? 14 : 18), '#FBCBA6', { line: 4 }),
      ),
      cel('M-32,-84Q-36,-118 0,-118Q36,-118 32,-84z', '#FFFFFF', { line: 4.5 }),
      line('M-25,-92L25,-104', '#CFC6DC', 5),
    ),
    0,
    0,
    { turn: -34 },
  ),
  line('M-40,-60Q-92,-40 -84,14', INK, 33),
  line('M-40,-60Q-92,-40 -84,14', '#FFFFFF', 25),
  cel(ellipse(-84, 26, 28, 26), '#FFFFFF', { inside: line('M-99,26a15,14 0 1 0 15,-14', '#CFC6DC', 4) }),
  cel(ellipse(-84, 26, 8), '#B58A62', { line: 3.5 }),
);
/**
 * The same path twice, 20 thick in ink and 10 in grey, leaves an outline of 5 on either side. The
 * cord ends 46 across and 216 up; with the post at (611, 640) that is (657, 424), just above the
 * plaster at (657, 444). The rules hide this frame once the plaster is found.
 */
const frame = stack(line('M0,0V-310H54', INK, 20), line('M0,0V-310H54', '#DCE4F0', 10), line('M46,-306V-216', INK, 5));
/**
 * The lolly is drawn first and tilted, so the bag covers part of it and what sticks out gives it
 * away.
 */
const iceBag = stack(
  at(lolly(104, '#FF6F8A', { bitten: false }), 22, 10, { turn: 16 }),
  cel('M-54,26Q-64,-10 -22,-24Q0,-34 22,-24Q64,-10 54,26Q0,42 -54,26z', '#8FD0F0', {
    inside: fill('M-34,-4h18v16h-18zM2,0h18v16h-18zM26,-12h16v14h-16z', '#FFFFFF', { opacity: 0.6 }),
  }),
  cel(roundRect(-16, -40, 32, 18, 7), '#FFFFFF', { line: 4 }),
);
/**
 * Cup and thermometer are one picture, so they are found together. The thermometer in `fever` is a
 * separate one and counts as harmless.
 */
const tea = stack(prop('hot-beverage', 82), prop('thermometer', 82, { x: 4, y: -42, turn: 16 }));
/**
 * Its pink is that of `bedFront2`, so it passes for the quilt of the third bed, where it lies over
 * find 8. The folds run past the outline, to 130 against 122 at the foot, so that no bare strip is
 * left along the edge.
 */
const lump = cel('M-122,96C-128,10 -110,-96 -20,-104C70,-112 130,-40 122,96z', '#FFB7CB', {
  inside: stack(
    fill('M-130,60Q0,36 130,60V110H-130z', '#FFD9E4'),
    line('M-60,-60Q-30,-10 -50,40M40,-70Q70,-20 56,40', '#F08FAA', 6),
  ),
});
/**
 * The white shape comes after the bust and so lies on top of the head. Hair is set after the
 * spread, as otherwise the boy's own would win.
 */
const swollen = stack(
  bust({ ...boy, hair: 'spiky', mood: 'wink', face: { mouth: 'small' } }, 44),
  cel('M-66,-60Q-84,-78 -66,-94Q-62,-112 -42,-104Q-24,-104 -28,-84Q-18,-66 -36,-58Q-52,-48 -66,-60z', '#FFFFFF', {
    line: 4,
  }),
);
/**
 * The loops start at 44 to each side, within the cloth, and are drawn before it so that their ends
 * are hidden.
 */
const mask = stack(
  line('M-44,-14L-64,-30M44,-14L64,-30', '#FFFFFF', 6),
  cel('M-48,-22Q0,-36 48,-22Q50,22 0,32Q-50,22 -48,-22z', '#DDF0FA'),
  at(words('别问', 32, { colour: INK }), 0, 10),
);
/**
 * The strap goes much further to the right than to the left, so the patch is not in the middle of
 * its own picture. That is why the scene gives find 4 a separate touch area.
 */
const patch = stack(
  line('M-34,-14Q20,-22 84,-24', INK, 5),
  cel('M-20,-16H20Q23,15 0,19Q-23,15 -20,-16z', '#4A3550', { line: 4 }),
);
/**
 * The sheets are laid from the lowest up, turned by -6, -1 and 4 degrees. The heading takes the
 * turn and place of the last one, 4 degrees at x 2, so that it seems written on it.
 */
const papers = stack(
  [12, 6, 0].map((y, i) => at(note([], { width: 190, height: 108, turn: i * 5 - 6 }), i * 4 - 6, y - 50)),
  at(words('期末', 54, { colour: C.red }), 2, -46, { turn: 4 }),
);

/**
 * The beds come as back and front so that a patient can be set between them. In `whole` the first
 * state is the illness, the second the cure and the third the exam; the rules pick them by index,
 * 1 when the excuses are gone and 2 at the close, so the order must stay. `guo` has just two
 * states: at the close he is hidden, and `writes` is the figure who sits the exam. Find 9 and the
 * mask are drawn again on the banner, so a change to them shows there as well.
 */
export default pictures('f20844', {
  bg: scene(
    place('clinic.sickRoom', { things: 'none', without: ['bed1', 'bed2', 'table', 'lamp', 'screen', 'cabinet'] }),
    // The room steps back behind its patients.
    put(fill('M-20,-20H1020V800H-20z', '#FFF8EC', { opacity: 0.42 }), 0, 0),
  ),
  bedBack: inBed(undefined, { part: 'back' }),
  bedFront: inBed(undefined, { part: 'front' }),
  bedFront2: inBed(undefined, { part: 'front', colour: '#FFB7CB', sign: '3年1班' }),
  frame,
  doctor: live('doctor', { mood: 'doubt', pose: 'hips', look: 1, wears: ['glasses', 'redNose'] }),
  girl: repaired('同桌', girl, {
    whole: [
      { mood: 'sick', look: 1, armsDo: ['cheeks', { to: [34, 92] }] },
      { mood: 'shy', look: 1, pose: 'hold' },
      {
        ...exam,
        armsDo: [{ to: [-50, 122] }, { to: [42, 96] }],
        holds: [prop('pencil', 66, { flip: true }), at(paper, -16, 0)],
      },
    ],
  }),
  boy: repaired('后桌', boy, {
    whole: [
      { mood: 'sad', look: -1, armsDo: [undefined, { to: [60, 112] }] },
      { mood: 'shy', look: -1, pose: 'hold' },
      exam,
    ],
  }),
  guo: repaired(
    'chengGuo',
    { outfit: 'school' },
    {
      whole: [
        { mood: 'sad', look: -1, pose: 'lotus', armsDo: [{ to: [-60, 64] }, { to: [74, 148] }] },
        { mood: 'shy', look: -1, pose: 'lotus' },
      ],
    },
  ),
  writes: live('chengGuo', { ...exam, outfit: 'school', pose: 'lotus', armsDo: [{ to: [-42, 40] }, { to: [50, 66] }] }),
  bones: sittingSkeleton(),
  finished: stack(
    at(stack(note([], { width: 108, height: 116 }), at(words('100', 44, { colour: C.red }), 0, 2)), 82, -50, {
      turn: 10,
    }),
    sittingSkeleton({ folded: true }),
  ),
  trolley: trolley({ width: 350 }),
  lid: silverLid(280),
  steam,
  /** Two that are what they look like. */
  fever: prop('thermometer', 62, { turn: 50 }),
  flash: shine(250),
  papers,
  teacher: live('teacher', { mood: 'happy', pose: 'up' }),
  lianzi: cubicleCurtain({ width: 170, height: 440, colour: '#6FC0B6' }),
  beizi: lump,
  1: tea,
  2: plaster,
  3: dots,
  4: patch,
  // A cassette runs in it.
  5: stack(
    line('M-34,-30V-44H34V-30', INK, 8),
    cel(roundRect(-52, -32, 104, 64, 9), '#F2B02E'),
    cel(roundRect(-38, -20, 76, 30, 5), '#3A3352', { line: 3.5 }),
    [-18, 18].map((x) => [cel(ellipse(x, -5, 10), '#FFFFFF', { line: 3 }), fill(ellipse(x, -5, 4), INK)]),
    [-36, -18, 0, 18].map((x, i) => cel(roundRect(x, 16, 15, 10, 2), i ? '#FFFFFF' : C.red, { line: 2.5 })),
    at(words('咳', 34, { colour: C.red }), 60, -40, { turn: 12 }),
  ),
  fries: prop('french-fries', 74),
  6: stack(
    line('M-50,-14l12,-7M-51,-2h14M-50,10l12,7', '#7A5468', 4.5),
    prop('pencil', 62, { x: -8, y: 30, turn: 90 }),
  ),
  7: stack(prop('maracas', 84), line('M-50,-26q-12,14 0,28M-64,-34q-16,20 0,44', '#FFFFFF', 6)),
  8: swollen,
  9: iceBag,
  10: prop('crutch', 190, { turn: 124 }),
  11: inTheDark(person({ ...boy, hair: 'short' }), [-14, -180]),
  12: mask,
  banner: poster(
    '#8FD0C8',
    'rays',
    [person({ ...girl, mood: 'love', look: 1 }), 84, 246, { scale: 0.72 }],
    [iceBag, 84, 40, { scale: 0.8 }],
    [mask, 84, 122, { scale: 0.68 }],
    [steam, 214, 66, { scale: 0.6 }],
    [silverLid(156), 214, 160],
  ),
});
