/** Their old classroom after twenty years: ten bad habits at their old desks, and what has become of them. */
import {
  at,
  blackboard,
  C,
  card,
  cel,
  changing,
  clipTo,
  type Drawing,
  door,
  ellipse,
  fill,
  guest,
  head,
  hushing,
  INK,
  line,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  place,
  prop,
  put,
  roundRect,
  scene,
  stack,
  window,
  words,
} from '../../../../kit/index.ts';

/**
 * `look` comes after the defaults and may replace age, outfit or side, while pose, mood and the
 * held thing are set last and win over it. The result is plain options, so a caller can still
 * spread it and override more. Without `held` both hands are empty.
 */
const pupil = (
  look: PersonOptions,
  pose: PersonOptions['pose'],
  mood: PersonOptions['mood'],
  held?: Drawing,
): PersonOptions => ({ age: 'teen', outfit: 'school', side: 'right', ...look, pose, mood, holds: [undefined, held] });
/**
 * This is the token. The arc runs clockwise from lower right to upper right, the long way round,
 * about 300 degrees. The arrowhead comes last and covers its end at 18, -8.
 */
const now = stack(
  cel(ellipse(0, 0, 27), '#CFF3FF'),
  line('M0,0V-15M0,0h11', INK, 4),
  line('M16,12A20,20 0 1 1 18,-8', C.blue, 4),
  fill('M26,-12l-12,-2l5,12z', C.blue),
);
/** Teacher as the whole class knows her, on a page of the textbook. */
const doodle = stack(
  at(
    stack(
      cel(roundRect(-44, -58, 88, 112, 6), '#FFFFFF', { line: 4 }),
      cel(ellipse(0, -24, 20), '#FFE3C4', { line: 4 }),
      cel(ellipse(0, -50, 10, 8), '#A9A4C4', { line: 3 }),
      line('M-11,-26h8M3,-26h8M-8,-14q8,7 16,0M0,-4V22M-20,4L0,8L20,4M0,22L-14,42M0,22L14,42', C.red, 4),
    ),
    22,
    -34,
    { turn: 8 },
  ),
  at(prop('crayon', 54), 6, 10),
);
/**
 * The sleeve reaches from -32 to 12, so its middle is at -10 and the white end stays bare. That is
 * why each word in the pile is put 10 to the left of its eraser, with the same turn: an eraser at
 * 16 has its word at 6. Move or turn one and the other has to follow.
 */
const eraser = (colour: string) =>
  stack(
    cel(roundRect(-34, -16, 68, 32, 7), '#FFFFFF', { line: 4 }),
    fill(roundRect(-32, -14, 44, 28, 5), colour),
    line('M12,-14V14', INK, 3),
  );
/** None of them is hers. */
const erasers = stack(
  at(eraser('#5C9BE8'), 10, 0, { turn: -4 }),
  at(eraser('#F2A03D'), 16, -32, { turn: 5 }),
  at(eraser('#6CC070'), 8, -64, { turn: -6 }),
  at(words('橡皮', 19, { colour: '#FFFFFF' }), 0, 0, { turn: -4 }),
  at(words('橡皮', 19, { colour: '#FFFFFF' }), 6, -33, { turn: 5 }),
  at(words('橡皮', 19, { colour: '#FFFFFF' }), -2, -64, { turn: -6 }),
);
/**
 * From here to `K` stands what stays the same about each person, and both drawings of a pair
 * spread it, so that one knows them again. Clothes for school or work don't belong here: `pupil`
 * spreads the look over its own defaults, and an outfit would replace the uniform. `C` is left out
 * of the row, since that name is taken by the kit's colours.
 */
const A: PersonOptions = { hair: 'crew' };
const B: PersonOptions = { sex: 'f', hair: 'tail' };
/**
 * The glasses last through both drawings because neither call gives a `wears` of its own. A spread
 * replaces the list and does not add to it, so a hat given there would take the glasses away.
 */
const D: PersonOptions = { hair: 'fringe', wears: ['glasses'] };
const E: PersonOptions = { sex: 'f', hair: 'twin', hairColour: 'brown' };
/**
 * As a pupil he is seen from behind: the call clears the `side` that `pupil` has set and turns on
 * `back`.
 */
const F: PersonOptions = { hair: 'spiky', skin: 'tan' };
const G: PersonOptions = { sex: 'f', hair: 'curly', hairColour: 'red' };
/**
 * Like `K`, he is turned to the left as a pupil. This works only because `side` is written after
 * the spread of `pupil`, which sets it to the right.
 */
const H: PersonOptions = { hair: 'curly', hairColour: 'brown' };
const I: PersonOptions = { hair: 'short', weight: 0.4 };
const J: PersonOptions = { sex: 'f', hair: 'bob' };
const K: PersonOptions = { hair: 'topknot', hairColour: 'chestnut' };

/** The classroom from the side aisle: whoever sits here looks at the teacher, or should. */
const room = stack(
  fill('M-520,-900H520V-92H-520z', '#FFF1CF'),
  fill('M-520,-270H520V-92H-520z', '#8FCFC4'),
  line('M-520,-270H520', '#FFFFFF', 9),
  fill('M-520,-92H520V900H-520z', '#E2AC72'),
  line([10, 90, 190, 310, 450].map((y) => path`M-520,${y - 60}H520`).join(''), '#CC9259', 5),
  line('M-520,-92H520', '#8A5A3C', 11),
  at(window({ width: 170, height: 200 }), -290, -240),
  at(door({ width: 124, height: 250, colour: '#5FA0B8', open: true }), 304, -92),
  at(blackboard([], { width: 330, height: 170 }), 10, -330),
  at(words('二十年同学会', 42, { colour: '#FFF3C4' }), 10, -346),
);
/**
 * The origin is on the floor in the middle, and the seat's top is at -56 for any width, so figures
 * keep their height when the width changes. Legs and shadow follow the width: at 640 the outer
 * legs stand at about -282 and 282, and the shadow reaches 333 to either side. The seat is drawn
 * after the legs and hides their upper ends.
 */
const benchOf = (width: number) =>
  stack(
    fill(ellipse(0, 0, width * 0.52, 14), INK, { opacity: 0.16 }),
    [-1, 0, 1].map((side) => cel(roundRect(side * width * 0.44 - 9, -44, 18, 46, 4), '#9A5F38')),
    cel(roundRect(-width / 2, -56, width, 20, 8), '#D98F4E'),
  );
/**
 * Without pose and mood, which differ between the lesson, where she points with a stick, and the
 * closing scene, where she hushes.
 */
const TUTOR: PersonOptions = {
  sex: 'f',
  age: 'old',
  hair: 'bun',
  outfit: 'qipao',
  wears: ['glasses'],
};
/**
 * Used three times: in class, in the closing scene and in the photo. The photo has to spread it
 * first and then name the school outfit, or he would sit there in his suit as a boy.
 */
const QUIET: PersonOptions = { hair: 'short', outfit: 'suit' };

/** The same two on the same bench, twenty years ago. */
const photo = stack(
  cel(roundRect(-212, -166, 424, 332, 10), '#FFFFFF'),
  clipTo(
    stack(
      fill('M-190,-144H190V112H-190z', '#F3D9A4'),
      fill('M-190,40H190V112H-190z', '#D9A868'),
      at(person({ ...QUIET, age: 'teen', outfit: 'school', pose: 'sit', mood: 'calm', shadow: false }), 44, 190, {
        scale: 1.1,
      }),
      at(
        person({
          ...A,
          age: 'teen',
          outfit: 'school',
          pose: 'sit',
          mood: 'shy',
          leans: 20,
          tilt: 10,
          shadow: false,
        }),
        -104,
        214,
      ),
    ),
    'M-190,-144H190V112H-190z',
  ),
  at(words('1998', 40, { colour: '#8A5A3C' }), 0, 138),
);
/** It grows with each breath. */
const snore = stack(cel(ellipse(0, 0, 30, 27), '#CFF3FF', { line: 4 }), fill(ellipse(-10, -10, 8, 6), '#FFFFFF'));

/** Nothing has changed but their clothes: the silent one is still a pillow, and nobody else is needed to see it. */
const stillAsleep = ownScreen(
  fill('M0,0H1000V1130H0z', '#FFF1CF'),
  fill('M0,960H1000V1130H0z', '#8FCFC4'),
  line('M0,960H1000', '#FFFFFF', 9),
  fill('M0,1130H1000V1750H0z', '#E2AC72'),
  line('M0,1130H1000', '#8A5A3C', 11),
  at(photo, 446, 630, { turn: -2, scale: 1.06 }),
);

/**
 * The keys are the names by which scene and rules ask for the drawings, and `stillAsleep` is the
 * one that the closing cuts to. In `changing` the pupil comes first and the grown-up second. The
 * numbers must agree with `asks`, `runs` and the scene's things, where 6 is left out as well.
 * `sleeper` repeats the lean of 20, the tilt of 10 and the shy mood from the photo, so the two on
 * the bench match the two in the picture: whoever changes one has to change the other.
 */
export default pictures('f24404', {
  bg: scene(place('classroom', { size: 'full', time: 'evening', things: 'none' }), put(room, 500, 875)),
  token: now,
  bench: benchOf(640),
  shortBench: benchOf(520),
  stillAsleep,
  sleeper: guest('睡觉的', {
    ...A,
    outfit: 'pyjamas',
    wears: ['nightcap'],
    mood: 'shy',
    pose: 'sit',
    leans: 20,
    tilt: 10,
    shadow: false,
  }),
  snore,
  pillow: guest('沉默的', { ...QUIET, pose: 'sit', mood: 'cry', face: { mouth: 'small' }, shadow: false }),
  thanks: guest('老师', hushing({ ...TUTOR, mood: 'happy', look: -1 })),
  banner: card.plain(
    card.ground('dots', '#7A5FB8'),
    [
      at(stack(pillow(150), head({ ...A, mood: 'sleep', wears: ['nightcap'] })), 0, 0, { turn: -16 }),
      110,
      112,
      { scale: 0.9 },
    ],
    [prop('trophy', 96), 238, 106],
  ),
  tutor: guest('老师', {
    ...TUTOR,
    side: 'left',
    armsDo: ['hips', { to: [60, 250] }],
    holds: [undefined, line('M4,14L-16,-116', '#9A5F38', 9)],
    mood: 'happy',
  }),
  quiet: guest('沉默的', { ...QUIET, side: 'right', pose: 'sit', mood: 'calm' }),
  ...changing({
    1: [
      guest('睡觉的', { ...pupil(A, 'sit', 'sleep'), leans: 16, tilt: 16 }),
      guest('睡觉的', {
        ...A,
        outfit: 'pyjamas',
        mood: 'sleep',
        side: 'right',
        pose: 'sit',
        leans: 14,
        tilt: 14,
        wears: ['nightcap'],
      }),
    ],
    2: [
      guest('传纸条的', {
        ...pupil(B, 'sit', 'smug', prop('love-letter', 60)),
        armsDo: [undefined, { to: [110, 170] }],
      }),
      guest('邮递员', {
        ...B,
        as: 'postman',
        side: 'right',
        pose: 'sit',
        mood: 'happy',
        armsDo: [undefined, { to: [120, 250] }],
        holds: [undefined, prop('envelope', 84)],
      }),
    ],
    3: [
      guest('抄作业的', { ...pupil(D, 'sit', 'doubt', prop('memo', 70)), leans: 8 }),
      guest('店老板', {
        ...D,
        outfit: 'apron',
        side: 'right',
        pose: 'sit',
        mood: 'smug',
        armsDo: [{ to: [70, 170] }, { to: [70, 170] }],
        holds: [undefined, prop('printer', 120)],
      }),
    ],
    4: [
      guest('画小人的', { ...pupil(E, 'sit', 'laugh', doodle), armsDo: [undefined, { to: [104, 176] }] }),
      guest('动画师', {
        ...E,
        as: 'artist',
        side: 'right',
        pose: 'sit',
        mood: 'happy',
        holds: [undefined, prop('artist-palette', 100)],
      }),
    ],
    5: [
      guest('罚站的', { ...pupil(F, 'stand', 'sad'), side: undefined, back: true }),
      guest('交警', { ...F, as: 'policeman', pose: 'bar', mood: 'smug' }),
    ],
    7: [
      guest('插嘴的', { ...pupil(G, 'stand', 'talk'), armsDo: [undefined, 'up'] }),
      guest('同声翻译', {
        ...G,
        outfit: 'suit',
        colour: '#8E6BD6',
        wears: ['headphones'],
        pose: 'scold',
        mood: 'talk',
        holds: [undefined, prop('studio-microphone', 80)],
      }),
    ],
    8: [
      guest('迟到的', { ...pupil(H, 'run', 'shock', prop('bread', 50)), side: 'left' }),
      guest('火车司机', { ...H, as: 'conductor', pose: 'salute', mood: 'smug' }),
    ],
    9: [
      guest('偷吃的', { ...pupil(I, 'sit', 'smug', prop('cookie', 54)), armsDo: [undefined, { to: 'mouth' }] }),
      guest('大厨', {
        ...I,
        as: 'cook',
        side: 'right',
        pose: 'sit',
        mood: 'happy',
        armsDo: [undefined, { to: [100, 210] }],
        holds: [undefined, prop('curry-rice', 110)],
      }),
    ],
    10: [
      guest('借橡皮的', { ...pupil(J, 'sit', 'shy', erasers), armsDo: [undefined, { to: [92, 150] }] }),
      guest('图书管理员', {
        ...J,
        outfit: 'shirt',
        colour: '#5FA86A',
        wears: ['glasses'],
        side: 'right',
        pose: 'sit',
        mood: 'doubt',
        holds: [undefined, prop('books', 90)],
      }),
    ],
    11: [
      guest('望窗外的', { ...pupil(K, 'think', 'calm'), side: 'left' }),
      guest('飞行员', { ...K, as: 'pilot', pose: 'hips', mood: 'happy', wears: [['peaked', '#2F3F77'], 'sunglasses'] }),
    ],
  }),
});
