/** A classroom at seven in the evening; the chairs are too small and the questions are not. */
import {
  at,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  grip,
  head,
  INK,
  LOOKS,
  type Looks,
  line,
  live,
  type Mood,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  type PoseName,
  path,
  pictures,
  plaque,
  prop,
  rival,
  rod,
  roundRect,
  slipper,
  stack,
  words,
} from '../../../../kit/index.ts';

/** What the small teacher presses onto the sheet. */
const stamp = (text: string, colour: string) =>
  at(
    stack(
      fill(roundRect(-150, -80, 300, 160, 34), '#FFFFFF', { opacity: 0.85 }),
      line(roundRect(-138, -68, 276, 136, 26), colour, 12),
      words(text, 84, { colour }),
    ),
    0,
    0,
    { turn: -12 },
  );

/** What a child draws beside its question. */
const crayon = (colour: string, ...drawn: (Drawing | false)[]) =>
  stack(
    cel(roundRect(-62, -62, 124, 124, 12), '#FFFFFF', { line: 4 }),
    fill(roundRect(-54, 30, 108, 24, 8), colour),
    drawn,
  );
/**
 * Three threads fan out from the corner at (-54, -54) and two curved ones tie them together. The
 * corner lies 8 inside the edge of the crayon card, which begins at -62. In q3 the web is passed
 * after the hourglass, so it lies over it.
 */
const web = line(
  'M-54,-54L-6,-26M-54,-54L-30,-4M-54,-54L-14,-6M-34,-54Q-30,-38 -38,-34Q-42,-30 -54,-30M-14,-54Q-10,-30 -26,-22Q-34,-12 -54,-10',
  '#9A8FB0',
  3.5,
);
/**
 * The tail starts inside the body at (22, 18) and has its colour, so it covers the outline there
 * and seems to grow out of it. The feet end at 44, short of the card's edge at 62.
 */
const potato = stack(
  cel('M-44,6C-48,-34 -10,-40 10,-30C34,-24 36,16 14,26C-6,36 -40,34 -44,6z', '#B98A4E'),
  line('M22,18Q50,26 48,-8', '#B98A4E', 12),
  fill('M-36,-24l6,-16l8,12zM-16,-33l8,-15l8,13zM8,-32l10,-13l4,16z', '#8A5F2E'),
  fill(ellipse(-22, -6, 4, 6) + ellipse(-4, -8, 4, 6), '#3D2436'),
  line('M-22,10Q-12,18 0,8M-26,30V44M0,32V44', '#3D2436', 5),
);
/**
 * The sole is at y 34, and q11 draws its two ripples just below it, at 44. Move them together.
 */
const wellington = cel('M-24,-44H10V6Q40,8 42,34H-24z', '#FFC94D', { inside: line('M-24,-30H10', '#FFF6E3', 7) });
/**
 * Appears in q5 at scale 0.44 and raised by 14, which leaves room for the plaque under the chin.
 */
const DESK_MATE: PersonOptions = { sex: 'f', age: 'child', hair: 'bun', outfit: 'school' };
/**
 * Brings a whole head down to the size of a 124-wide crayon card. Where something else shares the
 * card, the caller passes less than the default: 0.42 beside the ice cream in q10.
 */
const small = (look: PersonOptions, scale = 0.5) => at(head(look), 0, 0, { scale });

/** On a chair for seven-year-olds. */
const examined = (...moods: readonly (readonly [PoseName, Mood])[]): Looks => ({
  whole: moods.map(([arms, mood]) => ({ pose: 'squat', armsDo: [arms, arms], mood })),
});
/**
 * One drawing for all three pupils. `holds` has a place for either hand, so the teacher has the
 * pencil in the other hand than the two who pass it second. `examined` sets no `holds`, which is
 * why the pencil stands in the options beside it.
 */
const PEN = prop('pencil', 50);
/**
 * The seat is drawn last, from -18 to 4, and so covers the tops of the legs at -6 and the lower
 * ends of the posts at -12. Drawn earlier, it would leave those ends showing on top of it.
 */
const smallChair = (colour: string) =>
  stack(
    rod('M-46,-6V44M46,-6V44', '#B5723F', 9),
    cel(roundRect(-56, -96, 112, 50, 12), colour),
    rod('M-44,-50V-12M44,-50V-12', '#B5723F', 9),
    cel(roundRect(-62, -18, 124, 22, 8), colour),
  );
/** He has borrowed dad's jacket for it. */
const HEADMASTER: PersonOptions = { outfit: 'suit', colour: '#4A5A94', legs: '#5FA8D3' };
/**
 * Without `as const` this would widen to an array of strings and no longer fit the pair that
 * `wears` expects.
 */
const CAP = ['cap', '#FFD43B'] as const;
/**
 * The cap is the same for the three at the gate and the backpack's colour tells them apart: red,
 * green and blue.
 */
const homeward = (colour: string): PersonOptions['wears'] => [CAP, ['backpack', colour]];
/**
 * Drawn in the 1000 by 780 space of the map, with y running down. The wall ends at 560 and the
 * pupils are placed between 624 and 684, so they stand on the floor. The floor lines lean away
 * from the upright one at 520, from 140 to 90 on the left and from 890 to 950 on the right, which
 * gives the room its depth; a new line should lean the same way.
 */
const room = ownScene(
  fill('M0,0H1000V560H0z', '#F4E6B8'),
  fill('M0,470H1000V560H0z', '#BFD8A8'),
  line('M0,468H1000', '#8FB07A', 7),
  fill('M0,560H1000V780H0z', '#E2A873'),
  line(
    'M0,616H1000M0,680H1000M140,560L90,780M330,560L300,780M520,560V780M710,560L740,780M890,560L950,780',
    '#CC8F5A',
    5,
  ),
  cel(roundRect(146, 300, 560, 158, 8), '#3F8A6A', { line: 6 }),
  at(words('家长考试', 42, { colour: '#FFFFFF' }), 252, 338),
  at(words('不许抄', 36, { colour: '#FFE38A' }), 626, 338),
  cel(roundRect(742, 286, 130, 150, 8), '#3A4590', { line: 6, inside: at(prop('crescent-moon', 62), 808, 350) }),
);
/** His signature is the dinosaur of question two. */
const sheet = stack(
  cel('M-150,0H150V372H-150z', '#FFFFFF', { line: 5 }),
  at(words('130分', 74, { colour: '#E0342A' }), 0, 60),
  line('M-84,108Q0,98 92,106M-76,118Q10,110 86,116', '#E0342A', 6),
  at(words('家长签字', 32, { colour: INK }), 70, 160),
  line('M-126,352H126', '#C9C3E0', 5),
  at(prop('sauropod', 178), 14, 262),
);
/**
 * A full screen of 1000 by 1750, painted from back to front. Windows are built around their
 * middle: for x 232 the frame runs from 184 to 280 and the pane from 194 to 270. The door's frame
 * reaches 1016, and the ground, painted later from 1010, trims its foot. The open leaves narrow
 * the light in the doorway to the 60 between 470 and 530.
 */
const gate = ownScreen(
  fill('M0,0h1000v1750h-1000z', gradient(['#3F3A7E', '#8A5AA0', '#F2A07A'], { end: 0.6 })),
  at(prop('crescent-moon', 46), 196, 454),
  cel('M90,520H910V1010H90z', '#E8B98A', {
    inside: line('M90,690H910M90,860H910', '#D09C6C', 8),
  }),
  [232, 366, 634, 768].map((x) =>
    stack(
      cel(roundRect(x - 48, 708, 96, 116, 6), '#FFFFFF'),
      cel(roundRect(x - 38, 718, 76, 96, 3), '#FFE9A0', { line: 3.5 }),
      line(path`M${x},718v96M${x - 38},762h76`, '#FFFFFF', 7),
    ),
  ),
  // The door that has let them go.
  cel(roundRect(420, 716, 160, 300, 8), '#8A5A3C'),
  fill('M434,730H566V1010H434z', '#FFE08A'),
  cel('M434,730L470,752V1010H434zM566,730L530,752V1010H566z', '#4F8F9A', { line: 4 }),
  cel('M60,490H940V540H60z', '#C9544A'),
  [150, 850].map((x) => cel(path`M${x - 34},580h68v440h-68z`, '#B5654F')),
  cel(roundRect(180, 574, 640, 78, 10), '#FFD75E'),
  at(words('放学啦  家长排好队', 46, { colour: INK }), 500, 613),
  fill('M0,1010H1000V1750H0z', '#B8A9C6'),
  line('M0,1080H1000M0,1180H1000M240,1010L140,1750M500,1010V1750M760,1010L860,1750', '#A294B4', 6),
);

/**
 * Scene.ts finds these drawings by key, and q1 to q13 follow the order of SHEET: whoever moves a
 * question has to move its drawing too. The lists under `whole` may differ in length, since
 * index.ts wraps the number of marks around the count of looks. The pupils come twice, seated for
 * the room and again, with a 2 in the key, for the gate. Tick and cross are drawn twice, white at
 * 24 and red at 13, which leaves a rim of 5.5 on both sides so that they stand out on a tinted
 * button.
 */
export default pictures('f22593', {
  bg: room,
  guo: rival(
    'chengGuo',
    { ...HEADMASTER, look: -1, mood: 'smug' },
    {
      whole: [
        {
          armsDo: ['up', 'hips'],
          mood: 'smug',
          holds: [at(prop('straight-ruler', 110, { turn: 45 }), 0, -34), undefined],
        },
        { pose: 'scold', mood: 'angry', holds: [undefined, prop('straight-ruler', 80)] },
        { pose: 'crossed', mood: 'doubt' },
        { pose: 'hold', mood: 'shy' },
      ],
    },
    // Dad's.
    { one: ['leftFoot', slipper(78, '#5A6FA8')], two: ['rightFoot', slipper(78, '#5A6FA8')] },
  ),
  mum: rival(
    'yanLi',
    { look: 1, holds: [undefined, PEN] },
    examined(['think', 'doubt'], ['cheeks', 'scared'], ['hips', 'calm'], ['cover', 'shock'], ['hold', 'sick']),
  ),
  nuo: rival(
    'chengNuo',
    { look: -1, tilt: -12, holds: [undefined, PEN] },
    examined(['cover', 'scared'], ['hold', 'smug'], ['think', 'doubt'], ['ears', 'shy'], ['shrug', 'shock']),
  ),
  song: rival(
    'teacher',
    { holds: [PEN, undefined] },
    examined(['hold', 'happy'], ['ears', 'shock'], ['think', 'doubt'], ['cheeks', 'cry']),
  ),
  chair1: smallChair('#E8605A'),
  chair2: smallChair('#5FA8D3'),
  chair3: smallChair('#FFC94D'),
  // Home time.
  gate,
  sheet,
  grips: stack([-118, 118].map((x) => at(grip({}, 1.1), x, 0))),
  signs: live('chengGuo', {
    ...HEADMASTER,
    mood: 'smug',
    look: 1,
    wears: ['glasses'],
    armsDo: ['hips', { to: [124, 168] }],
    holds: [undefined, prop('pencil', 150)],
  }),
  mum2: live('yanLi', { mood: 'sad', look: -1, wears: homeward(C.red) }),
  nuo2: live('chengNuo', {
    mood: 'doubt',
    look: -1,
    wears: homeward(C.green),
    pose: 'hold',
    holds: [undefined, at(note(['130'], { width: 74, height: 84 }), 0, -44)],
  }),
  song2: live('teacher', { mood: 'dizzy', look: -1, wears: homeward(C.blue), armsDo: [{ to: [-80, 210] }, undefined] }),
  desk: stack(
    rod('M-46,4V50M46,4V50', '#B5723F', 9),
    cel(roundRect(-70, -12, 140, 20, 8), '#E2A45C'),
    cel('M-34,-22H26L34,-10H-42z', '#FFFFFF', { line: 4 }),
  ),
  q1: crayon('#9AD08A', small({ ...LOOKS.chengGuo, mood: 'sick' })),
  q2: crayon('#F2C98A', potato),
  q3: crayon('#BFD8F2', prop('hourglass-done', 84), web),
  q4: crayon(
    '#F2B9A8',
    rod('M-10,20L-30,46h-12M14,20L28,44h14', '#D9774A', 6, { line: 3 }),
    prop('amphora', 74, { turn: 14, y: -12 }),
    line('M-56,-20h16M-58,0h12', '#B7A9BE', 5),
  ),
  q5: crayon('#F2E38A', at(small(DESK_MATE, 0.44), 0, -14), at(plaque('安静', 24), 0, 42)),
  q6: crayon('#A8D0B0', prop('bone', 84)),
  q7: crayon('#F2A8B8', small({ ...LOOKS.yanLi, mood: 'angry' })),
  q8: crayon(
    '#C9B8E8',
    cel(roundRect(-48, -22, 96, 26, 8), '#7FB8E0'),
    line('M-44,6V36M44,6V36', '#8A5A36', 8),
    at(words('？', 40, { colour: '#8A7AA8' }), 0, 28),
  ),
  q9: crayon('#F2C98A', note(['60'], { width: 74, height: 84, turn: -6 })),
  q10: crayon('#BFD8F2', small({ ...LOOKS.chengGuo, mood: 'wink' }, 0.42), prop('ice-cream', 44, { x: 38, y: 30 })),
  q11: crayon('#8FC9F2', wellington, line('M-52,44q12,-12 24,0M30,44q12,-12 24,0', '#3F8FC8', 6)),
  q12: crayon('#8A8FC8', prop('crescent-moon', 70), prop('zzz', 34, { x: 34, y: -34 })),
  q13: crayon('#9AD08A', prop('kite', 84)),
  img_right: stack(line('M-28,2L-8,24L32,-26', '#FFFFFF', 24), line('M-28,2L-8,24L32,-26', '#E0342A', 13)),
  img_error: stack(
    line('M-24,-24L24,24M24,-24L-24,24', '#FFFFFF', 24),
    line('M-24,-24L24,24M24,-24L-24,24', '#E0342A', 13),
  ),
  passed: stamp('满分', '#E0342A'),
  failed: stamp('差一点', '#3F6FC8'),
  banner: card.plain(
    card.ground('boards', '#3F8A6A'),
    [head({ ...LOOKS.yanLi, mood: 'scared', look: 1 }), 88, 96, { scale: 1.02 }],
    [head({ ...LOOKS.chengNuo, mood: 'shy', look: -1, tilt: -14 }), 238, 100, { scale: 0.96 }],
    [prop('pencil', 100), 146, 158],
  ),
});
