/** 宋老师 comes to see how a pupil lives: she is a dot in the lane, then she stands in the door of the last room. */
import {
  at,
  atWindow,
  C,
  carton,
  cat,
  cel,
  certificate,
  crayoned,
  type Drawing,
  desk,
  door,
  ellipse,
  fill,
  halfHidden,
  headOf,
  LOOKS,
  ladle,
  light,
  line,
  live,
  NOTHING,
  note,
  person,
  pictures,
  place,
  polygon,
  poster,
  prop,
  put,
  repaired,
  rod,
  roundRect,
  scene,
  schoolDesk,
  stack,
  steaming,
  stillCat,
  tower,
  window,
  words,
} from '../../../../kit/index.ts';

/**
 * One red for the mark on the plane, the correcting pen, the needle of the scale, the hundred on
 * the plate, the cap of the sauce and the name under the portrait. The constants are evaluated
 * from top to bottom when the module loads, so this one has to stay above the drawings that use
 * it. The plane is shared too: it is clue 1, it flies past as `flies`, and it sticks in the hair
 * of guest0.
 */
const RED = '#E0352F';
const plane = stack(
  cel('M-74,14L80,-40L14,50L-6,18z', '#FFFFFF', { shade: '#D9D3EC' }),
  cel('M-6,18L80,-40L-22,40z', '#F1EDFA'),
  at(words('38', 34, { colour: RED }), 22, 8, { turn: -26 }),
);
/** What she corrects with. */
const redPen = stack(
  cel(roundRect(-15, -250, 30, 280, 8), RED, { inside: fill(roundRect(-9, -250, 8, 280, 4), '#FF8F88') }),
  cel('M-15,30H15L0,72z', '#FFE3C9', { inside: fill('M-7,52H7L0,72z', RED) }),
  cel(roundRect(-17, -266, 34, 34, 8), '#FFFFFF'),
);
/** The lane, seen through the window of a room in which somebody does not want to be seen. */
const lookout = scene(
  place('lane.between'),
  put(
    stack(
      cel('M-20,-20H1020V800H-20zM196,60V540H804V60z', '#BFE3D6', { line: 0 }),
      line(
        'M60,-20V800M128,-20V800M872,-20V800M940,-20V800M264,560V800M332,560V800M668,560V800M736,560V800',
        '#AEDACA',
        14,
      ),
      cel('M172,36H828V560H172zM204,68V530H796V68z', '#FFFFFF'),
      cel(roundRect(140, 528, 720, 40, 10), '#FFF6E6'),
      cel('M120,20H300Q300,300 214,470Q170,540 120,560z', '#FF9F68', {
        inside: line('M170,20Q176,300 140,540M230,20Q226,280 176,500', '#E07F4C', 7),
      }),
      cel('M880,20H700Q700,300 786,470Q830,540 880,560z', '#FF9F68', {
        inside: line('M830,20Q824,300 860,540M770,20Q774,280 824,500', '#E07F4C', 7),
      }),
      rod('M90,24H910', '#C98242', 16),
    ),
    0,
    0,
  ),
);
/**
 * The window is put in separately at x 286 and scale 0.86, and the scene gives `peers` the same x
 * and scale; move one and the face no longer fits its frame. The feet come after the dark strip,
 * or it would cover them. The left foot ends at y 640 and the right one at 692, which leaves a gap
 * of 52. Its middle is (210 + 262) / 2 = 236, the x of touch_4 and of the place the textbook is
 * moved to.
 */
const sofaRoom = scene(
  place('livingRoom.sofa', { things: 'furniture', without: ['cushionLeft', 'cushionRight', 'lamp'] }),
  put(window({ width: 190, height: 190, grid: false }), 286, 197, { scale: 0.86 }),
  // The sofa stands on feet; the left one is too short.
  put(
    stack(
      fill('M0,604H1000V690H0z', '#4A3550'),
      line('M0,604H1000', '#3D2436', 6),
      cel('M210,604H262L254,640H218z', '#C98A54', { line: 4 }),
      cel('M738,604H790L780,692H748z', '#C98A54', { line: 4 }),
    ),
    0,
    0,
  ),
);

/** A kitchen behind its stove: the largest thing in it is what has become of the homework. */
const kitchen = scene(place('kitchen.small', { things: 'furniture' }));
/**
 * A counter drawn around its own zero point. The scene puts that point at (500, 610), so the front
 * reaches from x -60 to 1060 and leaves no bare edge in a room 1000 wide. The dark hob is off
 * centre on purpose of the pot: its middle is -78 + 236 / 2 = 40, which lands at x 540, where
 * touch_6 and `black` both stand. Shift the hob and the pot has to move with it.
 */
const stove = stack(
  cel('M-560,0H560V260H-560z', '#6CBFA8', { inside: line('M-300,40V260M300,40V260', '#58A892', 6) }),
  cel('M-560,-20H560V20H-560z', '#FFF6E6'),
  cel(roundRect(-78, -34, 236, 20, 8), '#4A4358'),
);
/** With all the soy sauce in it nobody can read any more. */
const pot = (broth: string, rim: string, homework: Drawing = NOTHING) =>
  stack(
    [-1, 1].map((d) => cel(roundRect(d * 172 - 30, -140, 60, 34, 14), '#4A4358')),
    cel('M-166,-186H166L150,-14Q0,12 -150,-14z', '#D8503F', { inside: line('M-170,-120H170', '#F0806E', 10) }),
    cel(ellipse(0, -186, 170, 34), rim, { inside: fill(ellipse(0, -182, 146, 24), broth) }),
    homework,
  );
/**
 * The pot with the homework still legible. `black` is built by the same function without the third
 * argument, so the two outlines agree and the story can swap them in place. The order inside
 * matters: paper, then a band of broth, then the loose characters, since the band would cover part
 * of them if it came later. The band has no outline and repeats the broth colour passed above;
 * change both together or a patch shows. The paper's lower corners end near y -195, inside the
 * broth ellipse, which spans -206 to -158, so the sheet seems to stand in the soup.
 */
const soup = pot(
  '#F2A65A',
  '#FFE08A',
  stack(
    at(
      stack(
        cel(polygon([-46, -70], [46, -78], [50, 30], [-42, 36]), '#8FC4F0'),
        at(words('作业', 36), 2, -28, { turn: -4 }),
      ),
      26,
      -232,
      { turn: 8 },
    ),
    cel('M-140,-184Q0,-150 140,-184Q120,-158 0,-154Q-120,-158 -140,-184z', '#F2A65A', { line: 0 }),
    at(words('一', 26, { colour: '#7A4632' }), -92, -184),
    at(words('乘', 24, { colour: '#7A4632' }), -46, -172, { turn: 14 }),
    at(words('八', 26, { colour: '#7A4632' }), 100, -180, { turn: -18 }),
  ),
);
/**
 * The pan is symmetrical around x 0, from -58 to 58, so whatever has the same x as the scale sits
 * in the middle of it. Scale, touch_5 and the resting place of the egg all use x 216 for that
 * reason. The pan is drawn last and overlaps the top of the foot by 3, which leaves no gap between
 * them.
 */
const kitchenScale = stack(
  cel('M-46,66L-32,0H32L46,66z', '#8FCB7E'),
  cel(ellipse(0, 36, 22), '#FFFFFF', { line: 4, inside: line('M0,36L12,24', RED, 5) }),
  cel(roundRect(-58, -12, 116, 15, 7), '#DDE5EF'),
);
/** As a pupil sees her. */
const likeness = crayoned(at(headOf({ sex: 'f', hair: 'bun', mood: 'angry', wears: ['glasses'] }), 0, 318));

/**
 * Just the room with its furniture. The lump, the clock, the ball, the teacher and the kettle are
 * pictures of their own, because the story has to bump, hide or swap some of them while the room
 * stays as it is.
 */
const bedroom = scene(place('bedroom.bed', { things: 'furniture' }));
/** 程诺 takes a nap for his brother; only his hair has not been told. */
const lump = stack(
  cel('M-190,-8L-214,-34L-182,-40L-186,-72L-152,-58L-132,-86L-112,-56L-96,0z', '#43304A'),
  cel('M-226,190Q-240,-16 -96,-40Q50,-110 130,-50Q226,-20 230,190z', '#F5A65B', {
    inside: stack(
      line('M-150,150Q-160,20 -90,-14M40,166Q60,30 124,-10', '#D98540', 8),
      fill([-110, -20, 70, 150, -60, 100].map((x, i) => ellipse(x, (i % 3) * 52 - 10, 13)).join(''), '#FFD9A0'),
    ),
  }),
  prop('zzz', 74, { x: -60, y: -110 }),
);
/**
 * A face for guest0, who eats at the dinner. The cheeks mirror each other through d = -1 and 1:
 * with centres at 34 and a radius of 25 they begin 9 from the middle. The pale shape reaches to 16
 * on both sides, so it overlaps them by 7 and must be drawn after them.
 */
const full = stack(
  [-1, 1].map((d) => cel(ellipse(d * 34, 12, 25, 22), light('#FBCBA6', 0.12), { line: 4 })),
  cel('M-16,20Q0,6 16,20Q10,34 0,34Q-10,34 -16,20z', '#FFF6E6', { line: 4 }),
);
/**
 * A row centred on zero, whatever the count: each x is the distance from the middle index times
 * 44. Two of them stand at -22 and 22, three at -44, 0 and 44. Those with an odd index are raised
 * by 8, so the row is not quite straight. A count of 0 gives an empty drawing.
 */
const dumplings = (count: number) =>
  stack(
    Array.from({ length: count }, (_, i) => prop('dumpling', 62, { x: (i - (count - 1) / 2) * 44, y: (i % 2) * -8 })),
  );
/** What she has written on the plate, in sauce. */
const hundred = stack(
  cel(ellipse(0, 0, 132, 92), '#FFFFFF', { inside: line(ellipse(0, 0, 108, 72), '#C9D6F0', 5) }),
  at(words('100', 92, { colour: RED }), 0, -2),
  line('M-66,50Q0,62 66,48M-58,62Q0,72 58,60', RED, 6),
);
/**
 * Three dumplings, the middle one 22 higher, so that they form a small heap. The table cloth below
 * uses this drawing twice at half size. There the half width is 104 * 0.5 = 52, so the plates
 * cover x -104 to 0 and 34 to 138 and do not touch.
 */
const plate = stack(
  cel(ellipse(0, 8, 104, 56), '#FFFFFF', { inside: line(ellipse(0, 6, 82, 40), '#C9D6F0', 5) }),
  [-44, 0, 44].map((x, i) => prop('dumpling', 66, { x, y: i === 1 ? -22 : 0 })),
);
/** Under the cloth is all that she must not see, and his brother. */
const dinnerTable = stack(
  cel('M-372,0H372L400,330H-400z', C.red, {
    inside: stack(
      line('M-300,30L-322,330M300,30L322,330', '#D93A48', 8),
      cel('M-290,340Q-250,200 -262,96Q0,20 262,96Q250,200 290,340z', '#43304A', { shade: '#43304A' }),
      fill(
        'M-290,340Q-250,200 -262,96L-214,84Q-226,220 -240,340zM290,340Q250,200 262,96L214,84Q226,220 240,340z',
        '#FF7F78',
      ),
      line('M-240,340Q-226,220 -214,84M240,340Q226,220 214,84', '#43304A', 5),
    ),
  }),
  cel(
    'M-400,-44H400L416,18Q364,52 312,18Q260,52 208,18Q156,52 104,18Q52,52 0,18Q-52,52 -104,18Q-156,52 -208,18Q-260,52 -312,18Q-364,52 -416,18z',
    '#FF7F78',
  ),
  at(plate, -52, -18, { scale: 0.5 }),
  at(plate, 86, -18, { scale: 0.5 }),
);

/**
 * The keys are the names the scene asks for, so renaming one means changing both. `bg` plus the
 * name of a story scene is its background, and the numbers 1 to 12 are the pictures of the touch_
 * things. Pictures that replace one another keep what must not jump: `fogged` has the look and
 * arms of `drinks`, with another face and steam. In `unwritten` the sheets are 13 high and 13
 * apart, shifted by (i * 7) % 9, that is 0, 7, 5, 3, for an untidy edge; the pencil at x 30 lies
 * in the gap between the second and third pile.
 */
export default pictures('f21571', {
  bgscene1: lookout,
  bgscene2: sofaRoom,
  bgscene3: kitchen,
  bgscene4: bedroom,
  bgscene5: scene(place('corridor', { things: 'furniture' }), put(door({ open: true }), 700, 548)),
  bgexam: scene(place('classroom', { things: 'none' })),
  marks: live('teacher', {
    mood: 'happy',
    pose: 'give',
    look: 1,
    holds: [undefined, at(note(['40'], { width: 74, height: 90 }), 0, -36)],
  }),
  pupil: cat('sit', { mood: 'smug', wears: ['glasses'] }),
  bench: schoolDesk({ width: 230, height: 112 }),
  beaten: live('chengGuo', { mood: 'shock', pose: 'cheeks', look: -1 }),
  bgnight: scene(place('bedroom', { time: 'night', things: 'furniture' })),
  writes: live('chengGuo', { mood: 'cry', pose: 'stand', look: -1 }),
  unwritten: stack(
    desk({ width: 470, height: 128 }),
    [-150, -62, 140].map((x, pile) =>
      Array.from({ length: [13, 5, 17][pile] ?? 0 }, (_, i) =>
        cel(roundRect(x - 42 + ((i * 7) % 9), -144 - i * 13, 84, 13, 2), '#FFFFFF', { line: 3.5 }),
      ),
    ),
    prop('pencil', 54, { x: 30, y: -150 }),
  ),
  feeds: live('teacher', { mood: 'happy', pose: 'give', look: 1, holds: [undefined, prop('steaming-bowl', 76)] }),
  carries: live('chengGuo', {
    mood: 'shock',
    pose: 'hug',
    hugs: tower([carton(), prop('potted-plant', 70)]),
    look: -1,
  }),
  scared: live('chengGuo', { mood: 'scared', pose: 'cover', look: 1, shadow: false }),
  far: live('teacher', {
    mood: 'angry',
    pose: 'run',
    armsDo: ['hips', 'hold'],
    holds: [undefined, at(redPen, 0, 0, { turn: 32 })],
  }),
  shy: live('chengGuo', { mood: 'shy', pose: 'sit', look: 1, shadow: false }),
  sweats: halfHidden(
    live('chengGuo', {
      mood: 'shock',
      look: 1,
      shadow: false,
      armsDo: ['stand', { to: [96, 190] }],
      holds: [undefined, ladle(190)],
    }),
    60,
  ),
  bribes: halfHidden(live('grandma', { mood: 'smug', look: -1, shadow: false, armsDo: ['up', 'hips'] }), 60),
  brave: live('chengGuo', { mood: 'wink', pose: 'sit', look: 1, shadow: false }),
  asks: live('teacher', { mood: 'doubt', pose: 'crossed', look: 1, shadow: false }),
  drinks: live('teacher', {
    mood: 'doubt',
    look: -1,
    shadow: false,
    holds: [prop('teacup-without-handle', 66), undefined],
    armsDo: ['hold', 'hips'],
  }),
  /** Now she sees nothing at all. */
  fogged: live('teacher', {
    mood: 'happy',
    look: -1,
    shadow: false,
    bears: {
      face: stack(
        [-28, 28].map((x) => cel(ellipse(x, 2, 25, 22), '#FFFFFF', { line: 5, shade: '#DDEBF5' })),
        line('M-38,-2l12,8M18,-2l12,8', '#C9DCEB', 5),
      ),
    },
    holds: [steaming(prop('teacup-without-handle', 66), 2), undefined],
    armsDo: ['hold', 'hips'],
  }),
  kettle: steaming(prop('teapot', 96), 2),
  flies: stack(line('M120,26Q180,60 250,20T340,60', '#FFFFFF', 8, { dash: '3 20' }), plane),
  cross: live('teacher', { mood: 'angry', pose: 'scold' }),
  result: scene(place('kitchen', { size: 'full', things: 'furniture', time: 'evening', without: ['table'] })),
  table: dinnerTable,
  mat: at(soup, 0, 0, { scale: 0.62 }),
  ball: prop('soccer-ball', 100),
  console: prop('video-game', 96),
  bag: prop('backpack', 130),
  hides: live('chengNuo', {
    mood: 'happy',
    pose: 'floor',
    shadow: false,
    armsDo: ['stand', 'eat'],
    holds: [undefined, prop('dumpling', 60)],
  }),
  guest0: repaired(
    'teacher',
    { mood: 'happy', shadow: false, bears: { face: full }, armsDo: [undefined, 'eat'] },
    {},
    { plane: ['hair', at(plane, 20, -6, { scale: 0.8, turn: -14 })] },
  ),
  // The plane has landed.
  guest5: live('teacher', {
    mood: 'doubt',
    look: 1,
    tilt: 9,
    shadow: false,
    shows: stack(
      note(['38'], { width: 150, height: 130, size: 76 }),
      line('M-68,-60L0,58L68,-60', '#D9D3EC', 4, { dash: '9 7' }),
    ),
  }),
  guest1: live('yanLi', { mood: 'happy', shadow: false }),
  guest6: live('yanLi', { mood: 'shock', look: -1, shadow: false }),
  guest2: live('grandma', { mood: 'happy', pose: 'give', look: -1, shadow: false, holds: [undefined, dumplings(2)] }),
  guest3: live('chengGuo', { mood: 'happy', pose: 'cheer', shadow: false }),
  guest4: live('chengGuo', { mood: 'laugh', shows: at(hundred, 0, 0, { scale: 0.66 }), shadow: false }),
  sill: cel(roundRect(-360, -20, 720, 40, 10), '#FFF6E6'),
  radiator: stack(
    Array.from({ length: 7 }, (_, i) => cel(roundRect(i * 34 - 119, -150, 30, 150, 12), '#FFFFFF')),
    at(note(['38'], { width: 92, height: 84 }), 40, -128, { turn: 8 }),
    cel(roundRect(-112, -118, 232, 20, 8), '#DDE5EF'),
  ),
  lookingOut: stillCat('sit', { wears: ['glasses'], mood: 'doubt' }),
  // Outside the sofa's window, until the bell rings.
  peers: atWindow({ ...LOOKS.teacher, mood: 'angry' }, { from: 'inside' }),
  pencil: prop('pencil', 84),
  textbook: stack(prop('green-book', 96), at(words('新', 28, { colour: '#FFFFFF' }), 0, 0)),
  sauce: stack(
    cel('M-22,-20V-56H22V-20Q36,-6 36,10V58H-36V10Q-36,-6 -22,-20z', '#5A3426'),
    cel(roundRect(-36, 4, 72, 40, 4), '#FFE08A', { line: 4 }),
    at(words('酱油', 27), 0, 24),
    cel(roundRect(-19, -72, 38, 18, 5), RED, { line: 4 }),
  ),
  egg: prop('egg', 64),
  stove,
  scale: kitchenScale,
  1: plane,
  2: prop('backpack', 150),
  3: stillCat('sit', { wears: ['glasses'], mood: 'doubt' }),
  4: note(['38'], { width: 92, height: 70 }),
  5: prop('video-game', 96),
  6: steaming(soup, 4),
  black: steaming(pot('#3A2218', '#7A5238'), 4),
  7: stack(
    cel(roundRect(-84, -92, 168, 190, 8), '#FFF6E3'),
    at(likeness, 0, 4, { scale: 0.86 }),
    at(words('宋老师', 26, { colour: RED }), 0, 76),
  ),
  8: prop('candied-haws', 100),
  9: lump,
  10: stack(prop('alarm-clock', 104), cel(roundRect(-32, 6, 64, 34, 11), '#BFE8F5', { line: 4 })),
  11: certificate('表姐', { width: 160, height: 116 }),
  12: prop('soccer-ball', 92),
  banner: poster(
    '#8FD3F4',
    'rays',
    [
      person({
        ...LOOKS.teacher,
        mood: 'angry',
        shadow: false,
        armsDo: ['hips', 'hold'],
        holds: [undefined, at(redPen, 0, 0, { turn: 32 })],
      }),
      178,
      330,
      { scale: 0.92 },
    ],
    [at(stillCat('sit', { wears: ['glasses'], mood: 'doubt' }), 0, 0, { scale: 0.8 }), 56, 176],
  ),
});
