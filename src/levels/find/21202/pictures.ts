/** A dream at three in the morning: whoever has to jump over the fence has been at it for hours. */
import {
  at,
  cel,
  creature,
  type Drawing,
  ellipse,
  fill,
  gradient,
  INK,
  LOOKS,
  line,
  live,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  poster,
  prop,
  rod,
  roundRect,
  specks,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * The default wool of `sheep`, and also the coat of the sleepers in bed and of pictures 4 and 10,
 * which draw theirs separately. A change here recolours them together.
 */
const WOOL = '#FFF6E3';
/**
 * Besides heads, ears and legs this paints the lids of `tired`. There it has to equal the colour
 * of the head, or the two strokes would look like brows instead of lids.
 */
const FACE = '#6B5578';
/**
 * Four separate strokes, standing straight. Their tops at y 24 and 30 lie under the wool, which is
 * painted after them, so only the lower ends show. Pictures that run, stagger or lie hand `sheep`
 * another path of this kind.
 */
const LEGS = 'M-28,24V58M-10,30V60M12,30V60M28,24V58';
/**
 * Two arcs that sag, since y grows downwards: one from x 38 to 49, one from x 54 to 64. Both stay
 * on the head, whose middle is at 52,-12.
 */
const shut = line('M38,-14q6,6 11,0M54,-14q5,6 10,0', '#FFFFFF', 3.5);
/**
 * The order makes the look: whites, pupils, then lids. An eye reaches from y -22 to -10, and a lid
 * 6 wide on y -20 covers -23 to -17, so the upper part of the eye is gone. With the lids first,
 * the whites would be painted over them.
 */
const tired = stack(
  fill(ellipse(44, -16, 6) + ellipse(59, -16, 6), '#FFFFFF'),
  fill(ellipse(45, -13, 3) + ellipse(60, -13, 3), '#3D2436'),
  line('M37,-20h14M53,-20h13', FACE, 6),
);
/** Wide open, or painted so. */
const awake = stack(
  fill(ellipse(42, -16, 9) + ellipse(62, -16, 9), '#FFFFFF'),
  fill(ellipse(44, -15, 4.5) + ellipse(64, -15, 4.5), '#3D2436'),
);
/**
 * Painted from back to front: legs, coat, ear, head, tuft, eyes, mouth. The origin lies in the
 * body and the head is off to the right around x 52, so whatever is stacked onto a sheep must be
 * placed by these coordinates. `eyes` has to be drawn for that head too, as it is put in without
 * being moved. Left out, the three parameters give a sheep that stands asleep in plain wool.
 */
const sheep = (eyes = shut, wool = WOOL, legs = LEGS): Drawing =>
  stack(
    rod(legs, FACE, 6, { line: 4 }),
    cel(
      'M-54,12C-74,-4 -64,-32 -44,-30C-38,-54 -8,-56 0,-44C14,-58 42,-50 44,-30C62,-26 64,2 50,14C48,36 24,42 12,32C0,44 -24,42 -30,30C-46,36 -60,26 -54,12z',
      wool,
    ),
    cel(ellipse(32, -26, 12, 7), FACE, { line: 4 }),
    cel(ellipse(52, -12, 20, 25), FACE),
    cel('M34,-34C32,-52 48,-56 54,-46C66,-52 74,-40 66,-30C56,-24 42,-24 34,-34z', wool, { line: 4 }),
    eyes,
    line('M46,2q6,4 11,0', '#3D2436', 3),
  );
/**
 * Shared by the far hill here and the one in `leap`, so that both read as the same landscape. The
 * nearer hill has its colour written out in both places.
 */
const HILL = '#4F8F86';
/**
 * The stars are scattered by a formula, so they stand the same at each start: number 4 has x 420,
 * y 90 + 268 % 230 = 128 and radius 3 + 1 * 1.5 = 4.5. The two pale rings around 560,210 are the
 * halo of the moon, which is a picture of its own that the scene hangs at 560,198; whoever moves
 * one must move the other. The mattress runs from x 288 to 754, and the places of the sleepers
 * have to stay within that.
 */
const meadow = ownScene(
  fill(path`M0,0H1000V780H0z`, gradient(['#3A3A86', '#6E6CC0'])),
  fill(ellipse(560, 210, 250), '#5D5CB2', { opacity: 0.7 }),
  fill(ellipse(560, 210, 190), '#8583D2', { opacity: 0.6 }),
  [70, 150, 260, 330, 420, 720, 800, 880, 950, 300, 760].map((x, i) =>
    fill(ellipse(x, 90 + ((i * 67) % 230), 3 + (i % 3) * 1.5), '#FFF2B8'),
  ),
  cel('M-20,430C120,300 300,330 460,410C620,320 840,300 1020,400V800H-20z', HILL, { shift: [0, 0] }),
  cel('M-20,560C200,480 800,480 1020,560V800H-20z', '#6DB287', { shift: [0, 0] }),
  line('M120,720l8,-16l8,16M420,740l8,-16l8,16M880,700l8,-16l8,16M640,756l8,-16l8,16', '#4F8F6E', 5),
  // the lift for those who do not jump any more
  cel(roundRect(298, 168, 14, 200, 6), '#C98A4E'),
  line('M60,92L304,176', INK, 7),
  cel(roundRect(48, 80, 18, 390, 6), '#C98A4E'),
  // the bed is the hurdle
  cel(roundRect(262, 320, 34, 320, 14), '#D98A54'),
  cel(roundRect(746, 430, 30, 210, 12), '#D98A54'),
  cel(roundRect(280, 530, 480, 56, 10), '#C9743F'),
  cel(roundRect(288, 470, 466, 74, 18), '#FFFFFF', { shade: '#D9D3EC' }),
  cel(roundRect(292, 410, 130, 84, 30), '#FFFFFF', { shade: '#D9D3EC' }),
);
/** Who has gone to bed, as far as one sees. */
const tucked = stack(
  cel('M-34,50C-44,10 -40,-16 -26,-20C-22,-40 22,-40 26,-20C40,-16 44,10 34,50z', WOOL),
  cel(ellipse(-30, 4, 12, 7), FACE, { line: 4 }),
  cel(ellipse(30, 4, 12, 7), FACE, { line: 4 }),
  cel(ellipse(0, 10, 20, 24), FACE),
  cel('M-20,-8C-26,-28 -8,-34 0,-26C8,-34 26,-28 20,-8Q0,0 -20,-8z', WOOL, { line: 4 }),
  line('M-13,8q5,6 10,0M3,8q5,6 10,0', '#FFFFFF', 3.5),
);
/** In bed they are still what they were outside. */
const SLEEPERS: readonly Drawing[] = [
  stack(tucked, at(note(['322'], { width: 60, height: 44, turn: -8 }), 0, -34)),
  at(tucked, 0, 0, { turn: -12 }),
  stack(tucked, cel(ellipse(17, 22, 13), '#CDEBFA', { line: 3 })),
  stack(
    cel('M-34,50C-44,10 -40,-16 -26,-20C-22,-40 22,-40 26,-20C40,-16 44,10 34,50z', WOOL),
    prop('dog-face', 62, { y: 8 }),
  ),
  stack(tucked, prop('hot-beverage', 40, { y: -42 })),
  stack(
    tucked,
    cel('M-24,-16L6,-66Q34,-58 40,-34L22,-14z', '#7FB8E0'),
    cel(ellipse(42, -30, 9), '#FFFFFF', { line: 4 }),
  ),
  stack(tucked, at(tucked, 2, -44, { scale: 0.62 })),
  stack(tucked, cel(roundRect(-24, 2, 48, 16, 8), '#8A5FBF', { line: 4 })),
  at(tucked, 0, 6, { turn: 20 }),
  stack(tucked, prop('yarn', 40, { x: 8, y: -40 })),
  at(tucked, 0, 0, { turn: 12 }),
];
/**
 * Sheet, heading and lines are laid out at full size and scaled as a whole, so the writing keeps
 * its proportion to the paper. The teacher holds it at size 1, the deputy at 0.9.
 */
const register = (size: number) =>
  at(
    stack(
      note([], { width: 84, height: 100 }),
      at(words('点名', 30), -2, -26),
      line('M-26,6H24M-26,24H10', '#B9AFC6', 5),
    ),
    0,
    0,
    { scale: size },
  );
/** The oldest one has taken over, glasses and all. */
const deputy = stack(
  at(tucked, 0, 0, { scale: 1.8 }),
  cel(ellipse(-19, 16, 17, 15), '#FFFFFF', { line: 5 }),
  cel(ellipse(19, 16, 17, 15), '#FFFFFF', { line: 5 }),
  line('M-26,18q7,6 14,0M12,18q7,6 14,0', INK, 4),
  at(register(0.9), 70, 70, { turn: 12 }),
);
/**
 * The spread comes first so that the keys after it win over the usual look. `flying` spreads this
 * once more and adds side, pose and arms. `songFen` writes outfit, colour and hair out again, so
 * new pyjamas have to be changed there as well.
 */
const sleeper: PersonOptions = {
  ...LOOKS.teacher,
  outfit: 'pyjamas',
  colour: '#9ADBE8',
  hair: 'long',
  mood: 'sleep',
  shadow: false,
};
/** Number thirteen, with her eyes shut. */
const flying = stack(
  at(
    stack(
      person({ ...sleeper, side: 'right', pose: 'run', armsDo: [{ to: [190, 250] }, { to: [190, 230] }] }),
      at(plaque('13', 40, { width: 66, ink: '#E0453A' }), -6, -166),
    ),
    -60,
    120,
    { turn: 42 },
  ),
);
/**
 * Here the moon is part of the background, unlike in `meadow`. The dotted trail climbs from
 * 200,910, just above the head of the bed, to 400,520. Only the head and the mattress are painted
 * in: `foot` is a separate picture that the scene places after the quilt, because it has to stand
 * in front of it.
 */
const leap = ownScreen(
  gradient(['#3A3A86', '#6E6CC0']),
  fill(ellipse(560, 730, 340), '#5D5CB2', { opacity: 0.7 }),
  cel(ellipse(560, 730, 250), '#FFF2B8', {
    inside: fill(ellipse(470, 640, 44) + ellipse(660, 830, 56) + ellipse(700, 620, 26), '#F0DB92'),
  }),
  specks(40, 1000, 900, { colour: '#FFF2B8' }),
  cel('M-20,1090C120,960 300,990 460,1060C620,980 840,960 1020,1050V1750H-20z', HILL, { shift: [0, 0] }),
  cel('M-20,1230C200,1170 800,1170 1020,1230V1750H-20z', '#6DB287', { shift: [0, 0] }),
  line('M200,910Q250,560 400,520', '#FFF2B8', 9, { dash: '4 24' }),
  cel(roundRect(166, 930, 40, 350, 16), '#D98A54'),
  cel(roundRect(180, 1030, 640, 200, 18), '#FFFFFF', { shade: '#D9D3EC' }),
);
/**
 * Drawn around its own middle, as it serves twice: on the bed, and as the quilt of the last scene
 * at 660 by 270. The lower hem runs from right to left in six waves of 60 and a shorter one. The
 * white band reaches out to x 220, past the edge near 208, so that it leaves no gap at the sides.
 * The dots alternate between y 14 and 54 through `i % 2`.
 */
const blanket = cel(
  'M-196,-60Q-100,-84 0,-66Q100,-84 196,-60C212,0 206,50 200,92Q170,110 140,92Q110,110 80,92Q50,110 20,92Q-10,110 -40,92Q-70,110 -100,92Q-130,110 -160,92Q-180,106 -200,92C-206,40 -208,0 -196,-60z',
  '#F58FB4',
  {
    inside: stack(
      fill('M-220,-90H220V-34Q100,-56 0,-38Q-100,-56 -220,-34z', '#FFFFFF'),
      [-150, -76, 0, 76, 150].map((x, i) => fill(ellipse(x, 14 + (i % 2) * 40, 12), '#FFD3E2')),
    ),
  },
);
/** One of each is awake. */
const queued = (number: string) =>
  stack(sheep(awake), at(note([number], { width: 66, height: 50, turn: -8 }), -26, -58));
/**
 * `WOOL` is passed only to reach the third parameter, the legs thrown apart. The same drawing
 * serves as `runner` and as find 3, so nothing in the picture tells the two from each other.
 */
const running = at(sheep(awake, WOOL, 'M-50,20L-78,30M-40,30L-66,44M40,30L70,40M30,34L54,50'), 0, 0, { scale: 0.94 });
/**
 * Only the sheep is flipped. The cup stays outside of that, so it is not mirrored and its x of -84
 * counts to the left, where the mouth is now. This one also appears twice, as `sipper` and as find
 * 5.
 */
const sipper = stack(at(sheep(awake), 0, 0, { flip: true }), prop('hot-beverage', 54, { x: -84, y: 8 }));

/**
 * The scene asks for these by key, with the finds under their numbers. `bed1` to `bed11` come from
 * the order of `SLEEPERS`, so entry 0 with the note 322 must match find 1, entry 3 with the dog
 * find 4, and so on; swapping two puts the wrong one to bed. `night` is drawn in stage
 * coordinates: its ring at 560,198 with radius 116 lies exactly on the rim of `moon`, which is
 * drawn around 0,0 and placed by the scene.
 */
export default pictures('f21202', {
  bg: meadow,
  songFen: live('teacher', {
    outfit: 'pyjamas',
    colour: '#9ADBE8',
    hair: 'long',
    mood: 'doubt',
    look: 1,
    shadow: false,
    armsDo: [{ to: [-30, 196] }, { to: [60, 196] }],
    holds: [undefined, at(register(1), 0, -34)],
  }),
  beizi: blanket,
  /** Somebody is in her bed already, and snores. */
  lump: stack(
    // A back and a head, and the folds that run off them.
    fill(
      'M-104,44Q-84,36 -74,6Q-58,-36 -8,-36Q34,-36 46,-6Q58,-26 82,-18Q104,-8 102,18Q104,36 122,44Q10,64 -104,44z',
      '#FBB4CE',
    ),
    line('M-104,44Q-84,36 -74,6Q-58,-36 -8,-36Q34,-36 46,-6Q58,-26 82,-18Q104,-8 102,18Q104,36 122,44', '#C4527F', 6),
    line('M46,-6Q40,14 46,30M-50,14Q-54,34 -70,50M92,24Q92,40 100,54', '#C4527F', 5),
    at(words('z', 30, { colour: '#7473C6' }), 92, -40),
    at(words('Z', 40, { colour: '#7473C6' }), 120, -58),
  ),
  ...Object.fromEntries(SLEEPERS.map((who, i) => [`bed${i + 1}`, who])),
  leap,
  counts: creature('羊', deputy),
  foot: cel(roundRect(-20, -250, 40, 290, 14), '#D98A54'),
  flying: creature('羊梦', flying),
  moon: stack(
    cel(ellipse(0, 0, 116), '#FFF2B8', {
      inside: fill(ellipse(-36, -30, 24) + ellipse(42, 30, 32) + ellipse(-24, 54, 13), '#F0DB92'),
    }),
  ),
  /** It is a lamp: this hangs before all who sit up in bed. */
  cord: stack(line('M0,-30V14', INK, 6), cel(ellipse(0, 20, 14, 16), '#FF5C6A', { line: 4 })),
  /** The moon is off. */
  night: stack(
    fill('M0,0H1000V780H0z', '#12113A', { opacity: 0.9 }),
    line(ellipse(560, 198, 116), '#4A4A8C', 5),
    line('M560,314V350', '#4A4A8C', 5),
    cel(ellipse(560, 358, 14, 16), '#8C3A66', { line: 4 }),
  ),
  glow: stack(
    fill(ellipse(0, 0, 34, 24), '#FFF2B8', { opacity: 0.2 }),
    fill(ellipse(-11, 0, 9) + ellipse(11, 0, 9), '#FFF27A'),
    fill(ellipse(-9, 0, 3, 7) + ellipse(13, 0, 3, 7), '#12113A'),
  ),
  number: queued('321'),
  runner: running,
  sipper,
  banner: poster(
    '#4B4A9C',
    'plain',
    [cel(ellipse(0, 0, 78), '#FFF2B8'), 216, 74],
    [at(tucked, 0, 0, { scale: 1.1 }), 60, 108],
    [at(tucked, 0, 0, { scale: 1.1 }), 240, 108],
    [at(deputy, 0, 0, { scale: 1.1 }), 144, 84],
    [
      cel('M-180,0Q-90,-22 0,-4Q90,-22 180,0V90H-180z', '#F58FB4', {
        inside: fill('M-190,-30H190V22Q90,0 0,18Q-90,0 -190,22z', '#FFFFFF'),
      }),
      151,
      160,
    ],
  ),
  1: queued('322'),
  2: stack(
    line('M-6,-90V-30', '#3D2436', 6),
    cel(ellipse(-6, -92, 13), '#B9AFC6'),
    sheep(tired, WOOL, 'M-28,24L-44,50M-10,30L-20,58M12,30L6,60M28,24L26,58'),
  ),
  3: running,
  4: stack(
    rod(LEGS, '#E0A45C', 6, { line: 4 }),
    cel(
      'M-54,12C-74,-4 -64,-32 -44,-30C-38,-54 -8,-56 0,-44C14,-58 42,-50 44,-30C62,-26 64,2 50,14C48,36 24,42 12,32C0,44 -24,42 -30,30C-46,36 -60,26 -54,12z',
      WOOL,
    ),
    rod('M-54,-8L-84,-34', '#E0A45C', 8, { line: 4 }),
    prop('dog-face', 66, { x: 50, y: -18 }),
  ),
  5: sipper,
  6: stack(
    sheep(),
    cel('M34,-34L58,-86Q80,-80 92,-50L70,-32z', '#7FB8E0'),
    cel(ellipse(94, -46, 10), '#FFFFFF', { line: 4 }),
  ),
  7: stack(sheep(tired), at(sheep(), -8, -62, { scale: 0.78 })),
  8: stack(
    sheep(tired),
    line('M-30,-40V-66', '#C98A4E', 9),
    at(note(['今日', '已满'], { width: 92, height: 74, turn: -4 }), -30, -98),
  ),
  9: stack(
    sheep(shut, WOOL, 'M-40,20L-46,62M-24,30L-28,70M22,30L26,70M38,22L44,62'),
    at(words('Z', 30, { colour: '#7473C6' }), 4, -70),
  ),
  10: stack(
    sheep(tired, '#FFC9CF'),
    cel('M-54,12C-74,-4 -64,-32 -44,-30C-38,-54 -20,-56 -8,-48V36C-24,42 -26,40 -30,30C-46,36 -60,26 -54,12z', WOOL),
    line('M-8,-46l10,8l-10,10l10,10l-10,10l10,10l-10,10l10,10', '#F58FB4', 6),
    prop('yarn', 46, { x: 30, y: 52 }),
  ),
  11: at(stack(at(sheep(tired), 0, 0, { flip: true }), prop('briefcase', 48, { x: -80, y: 18 })), 0, 0, { scale: 0.8 }),
  12: stack(at(tucked, 0, 0, { scale: 1.3 }), cel('M-22,-24L14,-82Q44,-72 50,-46L26,-22z', '#FFCB3D')),
});
