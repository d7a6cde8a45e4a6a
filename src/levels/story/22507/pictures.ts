/** A dormitory on the night before an exam, suspiciously quiet. */
import {
  arm,
  at,
  blackboard,
  bust,
  card,
  cel,
  creature,
  curled,
  type Drawing,
  ellipse,
  fill,
  glow,
  guest,
  halfHidden,
  line,
  note,
  ownScene,
  type PersonOptions,
  path,
  pictures,
  plaque,
  prop,
  rod,
  roundRect,
  stack,
  telescope,
  words,
} from '../../../../kit/index.ts';

/**
 * Lines of writing one below another, 1.25 times the size apart. The first stays at y 0 and the
 * rest go downwards, so the block is not centred: three lines at size 14 lie at 0, 17.5 and 35.
 * Whoever wants it higher moves it up, as picture 34 does by 16 for its two lines at 0 and 35.
 */
const sums = (texts: string[], size: number, colour: string) =>
  stack(texts.map((text, i) => at(words(text, size, { colour }), 0, i * size * 1.25)));
/** On whatever is learnt tonight stands for whom: the sixth. */
const six = stack(cel(ellipse(0, 0, 17), '#FFD95E', { line: 4 }), at(words('六', 21, { colour: '#A3322B' }), 0, 1));
/**
 * The heap, the open laptop and the notes under the sleeper are all made of this sheet. Only the
 * tilt varies; words and size are fixed here, so a change shows in all of those places.
 */
const paper = (turn = 0) => note(['期末', '1+1='], { width: 84, height: 92, turn });
/**
 * The tilt goes to the paper alone. The badge is laid on afterwards and stays upright, 48 below
 * the origin, whatever turn is given.
 */
const hers = (turn: number) => stack(paper(turn), at(six, 0, 48));
/**
 * Reaches from -112 to 112 across and from -19 to 21 down, so the origin is almost its middle. The
 * bunks, the loose plank and the formula board share this shape, which lets one lie over another
 * and hide it. It ends just short of the lines of the bunk posts, 116 either side.
 */
const plank = (colour: string, inside?: Drawing) => cel(roundRect(-112, -19, 224, 40, 6), colour, { inside });
/**
 * The board as it looks once the loose plank is gone. The picture called plank draws the same
 * writing again, a little smaller, under its wood. The text stands in both places, so a change has
 * to be made twice, or the writing turns into something else when it is laid bare.
 */
const formulas = plank('#E8D5B5', at(sums(['E=mc²  a²+b²=c²'], 22, '#B5413A'), 0, 2));
/**
 * The keyboard comes last because it has to cover the foot of the note. At a scale of 0.64 the
 * badge sits 31 below the note's middle, so at about y -3, and its lower part goes behind the
 * keyboard, which starts at 0. Shut, the light fans out above the lid, from 46 either side to 62.
 */
const laptop = (open: boolean) =>
  open
    ? stack(
        cel(roundRect(-44, -62, 88, 60, 6), '#4A5478'),
        at(hers(4), 0, -34, { scale: 0.64 }),
        cel('M-50,0H50L58,14H-58z', '#C9D3E2'),
      )
    : stack(
        // It is broken, she says; yet there is light in it.
        fill('M-46,-8L-62,-40H62L46,-8z', '#FFF2A8', { opacity: 0.85 }),
        cel(roundRect(-50, -6, 100, 18, 6), '#C9D3E2'),
      );
/** Stands up from the hair, and its tip falls over. */
const ear = cel('M-20,14Q-22,-30 2,-36Q34,-40 42,0Q34,12 22,-4Q20,4 18,14z', '#D9954A', {
  inside: fill('M8,-30Q34,-34 42,0Q34,12 22,-4Q22,-20 8,-30z', '#A8683C'),
});
/** Who studies is a dog: they swore it. */
const ears = [-1, 1].map((d) => at(ear, d * 31, -166, { flip: d < 0, scale: 0.6 }));
/** Who sits in a bunk: what lies below the quilt is not seen. */
const sits = (look: PersonOptions, quilt: string) =>
  stack(
    at(bust({ ...look, sex: 'f', outfit: 'pyjamas' }, 120), 0, -4, { scale: 0.62 }),
    cel('M-100,0V-30Q-60,-54 0,-46T100,-30V0z', quilt),
  );
/**
 * Looks only: mood and pose come with each use, so the same girl can be smug in the room and
 * shocked on the banner. The sleeves of the three giving hands repeat the colours of first, second
 * and fourth as plain text, so a new colour here has to be copied there. With satisfies the
 * entries are checked and the keys stay known, so a misspelt girl does not compile.
 */
const GIRLS = {
  first: { hair: 'bob', hairColour: 'chestnut', colour: '#7CC7E8' },
  second: { hair: 'short', hairColour: 'brown', colour: '#FF9FB8', wears: ['headphones'] },
  third: { hair: 'tail', colour: '#8FD07A' },
  fourth: { hair: 'twin', colour: '#F7C64A' },
  fifth: { hair: 'wavy', colour: '#FF8FB0' },
  sixth: { hair: 'long', colour: '#FFFFFF' },
} satisfies Record<string, PersonOptions>;
/**
 * Drawn round the origin because it is put into a hand. It has to stand in the same slot of holds
 * as 'eat' does in armsDo: the second slot for first, the first slot for second.
 */
const crisp = stack(cel('M-17,2Q-12,-17 6,-14Q20,-8 14,8Q0,18 -17,2z', '#FFD24A', { line: 4 }));
/**
 * Loose hands, 48 either side, for the book that reader puts at nearly the same height. They have
 * to come after it in the stack, or the book would cover the fingers. The banner has a wider pair
 * of its own, since its book is larger.
 */
const fists = [-48, 48].map((x) => cel(ellipse(x, -36, 13, 12), '#FBCBA6', { line: 4 }));
/**
 * From back to front: girl, quilt, book, hands, badge. The mood is written after the spread look
 * and so wins over one that look might bring.
 */
const reader = (mood: 'shock' | 'shy', look: PersonOptions, quilt: string) =>
  stack(sits({ ...look, mood }, quilt), prop('open-book', 104, { y: -40 }), fists, at(six, 0, -12));
/**
 * Everything has to fit inside the ring. Its line is 26 wide at a radius of 306, so it takes up
 * 293 to 319. A board of 400 by 230 has its corners about 231 from its middle, and the moon is
 * placed about 230 out, which leaves room for both. A much larger board would run over the ring,
 * as it is drawn later.
 */
const board = stack(
  fill(ellipse(0, 0, 320, 320), '#1E2347'),
  line(ellipse(0, 0, 306, 306), '#8E6BD6', 26),
  at(blackboard(['明天考', '这几道'], { width: 400, height: 230 }), 0, 0),
  at(prop('crescent-moon', 70), 130, -190),
);
/**
 * The writing belongs to the picture, so it appears together with the open umbrella. At size 23
 * the lines are 28.75 apart, which puts them at -44 and about -15.
 */
const umbrella = stack(prop('umbrella', 190), at(sums(['ABANDON', '放弃'], 23, '#FFFFFF'), 0, -44));

/**
 * The middle of a bunk, across. Frames are 240 wide, so the two take up 158 to 398 and 600 to 840,
 * and the window from 406 to 592 has 8 to spare on either side. The scene writes such numbers out
 * again in its spots, so moving a bunk here leaves its notes, covers and girls behind.
 */
const LEFT = 278;
/**
 * Halfway between the two bunks is 499, the middle of the window and of the oath above it, and the
 * scene hangs telescope and curtains there too.
 */
const RIGHT = 720;
/**
 * The height on which things lie, not the middle of the board. dorm puts each plank 18 lower, and
 * a plank begins 19 above its origin: for 256 it goes from 255 to 295. Bedding is drawn upwards
 * from the same height. There are three entries, so the ?? 0 where one is picked is never taken.
 */
const ROWS = [256, 450, 656];
/** Two bunk beds like a shelf with six compartments, and the window between them. */
const dorm = (...more: Drawing[]) =>
  ownScene(
    '#B9A9E0',
    fill('M0,660H1000V780H0z', '#8C7CC0'),
    line('M0,660H1000', '#3D2436', 5),
    cel(roundRect(406, 150, 186, 186, 8), '#1E2347'),
    fill(ellipse(548, 196, 18), '#FFF3C0'),
    [430, 470, 510].map((x, i) => fill(path`M${x},${270 - i * 18}h34V332h-34z`, '#3D4488')),
    rod('M499,150V336M406,243H592', '#F3ECFA', 7, { line: 3.5 }),
    rod(roundRect(406, 150, 186, 186, 8), '#F3ECFA', 11),
    cel(roundRect(390, 336, 218, 20, 6), '#F3ECFA'),
    [LEFT, RIGHT].map((x) => cel(roundRect(x - 120, 50, 240, 640, 8), '#8A78BE')),
    more,
    [LEFT, RIGHT].map((x) =>
      stack(
        ROWS.map((y) => at(plank('#C98A4E', line('M-100,-4H100M-100,8H100', '#A8713C', 3)), x, y + 18)),
        rod(path`M${x - 116},40V720M${x + 116},40V720`, '#E0A262', 13, { line: 5.5 }),
      ),
    ),
    at(plaque('老六', 26, { width: 80, height: 36, colour: '#FFF6E3' }), RIGHT, 675),
  );
/**
 * The six red ovals are 30 apart and lie at 20 and 23 by turns, so that they look pressed on by
 * hand. The room and the sixth bunk both show this drawing, the bunk at 1.3 times the size.
 */
const oath = stack(
  cel('M-106,-34H106L100,40Q0,30 -100,40z', '#FFF6E3'),
  at(words('谁学谁是小狗', 31, { colour: '#A3322B' }), 0, -10),
  [-75, -45, -15, 15, 45, 75].map((x, i) => fill(ellipse(x, 20 + (i % 2) * 3, 8, 10), '#E0453A')),
);
/** What hangs out everywhere for those who look. */
const corner = (x: number, y: number, turn: number) =>
  at(cel('M-20,0L-14,34L16,30L20,0z', '#FFF6E3', { line: 4, inside: line('M-8,12H10M-8,20H8', '#8FA6D8', 3) }), x, y, {
    turn,
  });
/**
 * These are handed to dorm among the things drawn before the planks, and that makes them hang out
 * from below. The upper plank ends at 295 and a corner at 284 is 34 long, so about 11 of it is
 * hidden and the rest shows. Laid over the finished room, they would look stuck onto the wood.
 */
const corners = stack(
  corner(206, 284, 8),
  corner(350, 286, -12),
  corner(640, 480, 14),
  corner(800, 478, -8),
  corner(790, 286, 6),
);
/**
 * Five sheets behind and four in front. The tilts come from remainders and not from chance, so the
 * heap looks the same every time: -24, 13, 0, -13 and 24 behind, then -20, -7, 6 and 19 in front.
 */
const heap = stack(
  [-84, -42, 0, 42, 84].map((x, i) => at(paper(((i * 37) % 50) - 24), x, -34 - (i % 2) * 12)),
  [-64, -20, 26, 70].map((x, i) => at(paper(((i * 53) % 40) - 20), x, -6)),
);
/** One of them at work for the sixth, from the waist up. */
const swot = (look: PersonOptions) =>
  stack(at(stack(ears), 0, 12), at(bust({ ...look, sex: 'f', outfit: 'pyjamas' }, 120), 0, 0, { scale: 0.62 }));
/** The sixth came out of hospital today, and still has its band round her wrist. */
const sixth = swot({
  ...GIRLS.sixth,
  mood: 'love',
  armsDo: [undefined, 'wave'],
  holds: [undefined, prop('pencil', 70)],
  bears: { rightArm: cel(roundRect(-17, -7, 34, 14, 4), '#5BB8F0', { line: 4 }) },
});
/** Her bunk, from its foot. */
const below = ownScene(
  '#6F5FA8',
  fill(ellipse(490, 480, 390, 380), '#9C86CE'),
  fill(ellipse(490, 480, 290, 290), '#FFE9A8'),
  cel(roundRect(-20, 30, 1040, 62, 8), '#C98A4E', { inside: line('M0,50H1000M0,70H1000', '#A8713C', 4) }),
  at(oath, 500, 96, { scale: 1.3 }),
);
/** Whoever swore not to study has a hand left for her: from the left, from above, from the right. */
const gives = (sleeve: string, [x, y]: readonly [number, number], how: { turn?: number; flip?: boolean }) =>
  stack(at(note(['给老六'], { width: 150, height: 110, turn: 6 }), x, y), at(arm('fist', { sleeve }), 0, 0, how));

/**
 * The scene asks for pictures by these keys, and bgscene1 and bgnight carry the names of the two
 * scenes, so renaming a key means renaming it there as well. The numbered ones match the ids that
 * the rules give to the clues. A clue need not look like what lies in the room: the formulas are a
 * long board there, while 34 is a small card with two lines. Bedding and corners go through dorm,
 * so that planks and posts are drawn over them.
 */
export default pictures('f22507', {
  bgscene1: dorm(
    at(
      stack(cel(roundRect(-100, -34, 200, 34, 8), '#F3F7FF'), cel(roundRect(-96, -60, 74, 34, 12), '#FFFFFF')),
      RIGHT,
      ROWS[2] ?? 0,
    ),
    at(cel(roundRect(-100, -30, 200, 30, 8), '#7CC7E8'), RIGHT, ROWS[0] ?? 0),
    at(cel(roundRect(-100, -26, 200, 26, 8), '#F7A8C0'), RIGHT, ROWS[1] ?? 0),
    corners,
    at(oath, 499, 104),
  ),
  bgnight: below,
  sixth: creature('老六', sixth),
  /** Quilt, desk and exam in one. */
  bed: stack(
    cel('M-420,130V-10Q-160,-70 0,-54T420,-10V130z', '#F3F7FF', {
      inside: line('M-300,0Q-280,60 -300,120M290,0Q270,60 290,120', '#C9D3E8', 7),
    }),
    at(heap, 0, 20, { scale: 1.2 }),
  ),
  gives1: gives('#7CC7E8', [40, -30], { turn: -8 }),
  gives2: gives('#FF9FB8', [10, 44], { turn: 60 }),
  gives3: gives('#F7C64A', [-60, -30], { flip: true }),
  balloon: stack(line('M8,44Q-14,70 4,96', '#3D2436', 4), prop('balloon', 96)),
  /** It is long past eleven. */
  clock: stack(
    cel(roundRect(-66, -50, 132, 94, 8), '#FFFFFF'),
    at(words('23:00熄灯', 25, { colour: '#E0453A' }), 0, -29),
    fill(roundRect(-56, -10, 112, 44, 6), '#3D2436'),
    at(words('23:48', 34, { colour: '#FFB35C' }), 0, 12),
  ),
  lightSwitch: stack(
    cel(roundRect(-34, -42, 68, 84, 9), '#FFFFFF'),
    cel(roundRect(-17, -27, 34, 54, 5), '#E8EDF7', { line: 4, inside: fill('M-17,0H17V27H-17z', '#B9C4DC') }),
    fill(ellipse(0, -14, 5), '#5CC94C'),
  ),
  /** Nobody has ever opened it. */
  maths: stack(
    cel(roundRect(-66, -17, 132, 34, 5), '#D8404E'),
    cel(roundRect(50, -12, 16, 24, 2), '#FFF6E3', { line: 3 }),
    at(words('高数', 27, { colour: '#FFFFFF' }), -8, 1),
  ),
  crisps: stack(
    cel('M-34,-44L34,-44L38,44L-38,44z', '#E0453A', { inside: fill(ellipse(0, 4, 24, 20), '#FFD24A') }),
    at(words('薯片', 20, { colour: '#3D2436' }), 0, 4),
  ),
  mask: stack(
    cel(roundRect(-26, -34, 52, 68, 6), '#8FF2C0'),
    at(words('面膜', 19, { colour: '#2F6B5A' }), 0, -16),
    line('M-14,8H14M-14,18H8', '#2F6B5A', 3),
  ),
  /** On her face: white, with holes for nose and mouth, and cucumber where she had her eyes. */
  masked: stack(
    cel('M-42,-26Q-20,-44 0,-42Q20,-44 42,-26Q48,14 24,36Q0,50 -24,36Q-48,14 -42,-26z', '#F3FFF8', { line: 4 }),
    cel(ellipse(0, 24, 12, 6), '#F28A94', { line: 3 }),
    [-20, 20].map((x) =>
      stack(
        cel(ellipse(x, -10, 16, 16), '#5CB85C', { line: 4 }),
        fill(ellipse(x, -10, 11, 11), '#D6F5B8'),
        fill(ellipse(x - 4, -12, 2, 3) + ellipse(x + 4, -12, 2, 3) + ellipse(x, -5, 2, 3), '#8FC46A'),
      ),
    ),
  ),
  first: guest('老大', {
    ...GIRLS.first,
    sex: 'f',
    outfit: 'pyjamas',
    mood: 'smug',
    armsDo: [undefined, 'eat'],
    holds: [undefined, crisp],
    look: 1,
  }),
  second: halfHidden(
    guest('老二', {
      ...GIRLS.second,
      sex: 'f',
      outfit: 'pyjamas',
      mood: 'happy',
      armsDo: ['eat', undefined],
      holds: [crisp, undefined],
    }),
    136,
  ),
  quilt: cel('M-104,0V-30Q-60,-54 0,-46T104,-30V0z', '#F7A8C0'),
  warden: guest('宿管', {
    sex: 'f',
    age: 'old',
    hair: 'curly',
    outfit: 'coat',
    colour: '#5B7FD0',
    mood: 'calm',
    armsDo: ['hips', { to: [76, 226] }],
    face: { eyes: 'arc', mouth: 'o' },
    tilt: -12,
  }),
  curtains: cel(
    'M-104,-100H104Q100,0 108,100Q80,110 54,100Q28,110 0,100Q-28,110 -54,100Q-80,110 -108,100Q-100,0 -104,-100z',
    '#F2C14E',
    {
      inside: line('M-64,-100Q-58,0 -66,98M-22,-100Q-16,0 -24,98M22,-100Q28,0 20,98M62,-100Q70,0 60,98', '#C98F2E', 4),
    },
  ),
  scope: telescope(),
  zoomed: board,
  /** It lies askew on something written. */
  plank: stack(
    at(plank('#E8D5B5', at(sums(['E=mc²  a²+b²=c²'], 22, '#B5413A'), 0, 5)), 0, 16, { scale: 0.94 }),
    at(plank('#C98A4E', line('M-100,-4H100M-100,8H100', '#8A5236', 3)), 0, -8, { turn: -3 }),
  ),
  formulas,
  shutLaptop: laptop(false),
  /** Goes on from her shoulder, and her hand looks out. */
  sleeve: stack(
    fill('M0,-38L-13,14H19L20,-38z', '#7CC7E8'),
    line('M0,-38L-13,14M20,-38L19,14', '#3D2436', 4),
    fill(ellipse(8, -24, 3) + ellipse(0, -6, 3) + ellipse(12, -8, 3), '#C4E8F8'),
    cel(roundRect(-16, 8, 38, 12, 5), '#FFD24A', { line: 4 }),
    // The last line did not fit in.
    at(words('c²', 18, { colour: '#3F6FC8' }), -2, 31),
  ),
  /** Tied at the side, and it falls in waves. */
  lock: stack(
    // What is written behind it does not quite fit.
    at(
      stack(
        cel(roundRect(-24, -30, 48, 60, 5), '#E0453A', { line: 4 }),
        at(words('必', 32, { colour: '#FFE08A' }), 4, 0),
      ),
      32,
      22,
      { turn: 10 },
    ),
    cel('M-22,-44Q14,-66 28,-28Q40,0 26,24Q40,46 16,76Q16,58 2,66Q4,50 -12,52Q4,26 -10,6Q-20,-12 -22,-44z', '#7A4632', {
      inside: line('M-8,-40Q18,-20 8,14Q6,36 14,54M8,-46Q30,-16 20,12', '#5C3222', 4),
    }),
    cel(ellipse(-14, -44, 14, 11), '#FF7FA6', { line: 4 }),
  ),
  cupboard: cel(roundRect(-106, -86, 212, 174, 8), '#7FA3D9', {
    inside: stack(
      fill('M-9,-86H9V88H-9z', '#2A2440'),
      // One eye, and the corner of a page.
      fill(ellipse(0, -34, 8, 10), '#FFFFFF'),
      fill(ellipse(2, -33, 4, 6), '#3D2436'),
      cel('M-8,20L30,28L24,56L-8,50z', '#FFF6E3', { line: 3, inside: line('M-2,32L20,37M-2,42L16,46', '#8FA6D8', 3) }),
      fill(roundRect(-32, -14, 10, 30, 4) + roundRect(22, -14, 10, 30, 4), '#FFD95E'),
    ),
  }),
  bedCurtain: cel('M-106,-84H106Q102,0 108,80Q70,92 34,80Q0,92 -38,80Q-72,92 -108,80Q-102,0 -106,-84z', '#9B78F0', {
    inside: stack(
      fill(ellipse(10, 6, 76, 66), '#FFF2A8', { opacity: 0.75 }),
      // Whoever is behind it casts a shadow, and so does the book.
      fill(`${ellipse(10, -20, 25, 26)}M-26,62Q-24,8 10,8Q44,8 46,62z`, '#6F4FC0'),
      cel('M10,34Q-14,16 -40,26V60Q-14,50 10,66Q34,50 60,60V26Q34,16 10,34z', '#5A3DA6', { line: 3 }),
      line('M-54,-84Q-46,0 -56,80M0,-84V84M54,-84Q60,0 50,80', '#6F4FC0', 4),
    ),
  }),
  sleeper: at(curled({ ...GIRLS.third, sex: 'f', outfit: 'pyjamas', mood: 'sleep' }), 0, 30, { scale: 0.55 }),
  shut: prop('closed-umbrella', 130),
  33: telescope(),
  34: stack(cel(roundRect(-52, -34, 104, 68, 6), '#E8D5B5'), at(sums(['E=', 'mc²'], 28, '#B5413A'), 0, -16)),
  35: laptop(true),
  36: stack(cel(roundRect(-15, -32, 30, 62, 12), '#FBCBA6', { line: 4 }), sums(['a²', 'b²', 'c²'], 14, '#3F6FC8')),
  37: stack(
    cel(roundRect(-24, -42, 48, 84, 6), '#E0453A', { line: 4 }),
    at(words('必', 32, { colour: '#FFE08A' }), 0, -20),
    at(words('过', 32, { colour: '#FFE08A' }), 0, 18),
  ),
  38: prop('headphone', 84),
  39: reader('shock', GIRLS.fourth, '#4FB7A8'),
  40: reader('shy', GIRLS.fifth, '#9B78F0'),
  41: at(stack(at(hers(-12), -60, 0), at(hers(9), 0, 8), at(hers(-3), 60, -2)), 0, 0, { scale: 0.86 }),
  42: umbrella,
  banner: card.plain(
    '#2F2F6F',
    [glow(170), 150, 100],
    [cel('M-140,110V10Q-130,-86 0,-86Q130,-86 140,10V110z', '#9B78F0'), 150, 100],
    [cel('M-96,110V16Q-88,-62 0,-62Q88,-62 96,16V110z', '#FFDF8E'), 150, 100],
    [bust({ ...GIRLS.first, sex: 'f', outfit: 'pyjamas', mood: 'shock' }, 120), 150, 206, { scale: 0.62 }],
    [stack(ears), 150, 206],
    [
      stack(
        prop('open-book', 130),
        [-58, 58].map((x) => cel(ellipse(x, 6, 15, 14), '#FBCBA6', { line: 4 })),
      ),
      150,
      158,
    ],
  ),
});
