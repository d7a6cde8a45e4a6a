/** A ship on the river at ten in the evening; the whole crew once sat in one classroom. */
import {
  at,
  bottle,
  C,
  card,
  cel,
  clipTo,
  clothBanner,
  cutOut,
  type Drawing,
  ellipse,
  fill,
  gaze,
  guest,
  gull,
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
  pillow,
  plaque,
  prop,
  put,
  roundRect,
  stack,
  steam,
  stool,
  thud,
  wig,
  words,
} from '../../../../kit/index.ts';
import { baton, bedBack, bedFront, CREW, cask, hidden, night, sailor, toes } from './deckPictures.ts';

/**
 * Drawn around its own middle, from -270 to 290. Scenes 4 and 6 put it at y 400, so it ends at
 * 690, just where the wall picture's floor begins; move one and the other has to follow. The
 * sailor is handed over as the inside of the porthole, smaller than the brass ring round it, so
 * that the ring frames the face.
 */
const cabinDoor = stack(
  cel(roundRect(-150, -270, 300, 560, 20), '#8A5A3C', {
    inside: line(roundRect(-120, 60, 240, 200, 12), '#6B4028', 7),
  }),
  cel(ellipse(0, -110, 74), '#D9A34A'),
  // Whoever is too short for the porthole stands on somebody.
  cel(ellipse(0, -110, 54), '#2B3A7E', { inside: at(sailor(3, 'shy'), 4, -62, { scale: 0.5 }) }),
  cel(ellipse(112, 30, 15), C.yellow),
);
/**
 * Both bg4 and bg6 use this corridor, so a change shows before either door. The hatch in the
 * ceiling is built in three layers: the dark opening, two sailors turned by 180 degrees, and the
 * board over their cut ends. Without the board coming last, the busts would end in mid-air.
 */
const wall = ownScene(
  '#D9A874',
  line('M0,420H1000M0,470H1000', '#B5814E', 8),
  fill('M0,690H1000V780H0z', '#8A4F32'),
  [120, 880].map((x) => [
    put(cel(ellipse(0, 0, 44, 52), '#FFE9A0'), x, 240),
    put(cel(roundRect(-34, 46, 68, 16, 6), '#D9A34A'), x, 240),
  ]),
  // Two hang out of the ceiling, and one has the laundry for himself.
  put(
    stack(
      fill('M-130,-20H130V60H-130z', '#5E3622'),
      at(sailor(1, 'shock'), -46, 34, { scale: 0.62, turn: 180 }),
      at(sailor(2, 'shy'), 48, 34, { scale: 0.62, turn: 180 }),
      cel(roundRect(-146, -20, 292, 66, 8), '#8A5236'),
    ),
    744,
    20,
  ),
  put(cask(0, '#E8EDF8'), 772, 740),
);
/**
 * Seven tile lines run each way: the flat ones at 60, 180 and on to 780, the upright ones at 40,
 * 200 and on to 1000. The mirror picture repeats the same sum and colours, which makes both look
 * like one bathroom, so change them together. The curtain is drawn in scene coordinates, hence its
 * place at 0, 0, and comes last to hang before the steam.
 */
const shower = ownScene(
  '#A8DDE8',
  line([0, 1, 2, 3, 4, 5, 6].map((i) => path`M0,${i * 120 + 60}H1000M${i * 160 + 40},0V780`).join(''), '#8CC8D6', 4),
  put(
    person({
      ...LOOKS.teacher,
      outfit: 'bathrobe',
      wears: [['towel', '#FFB9CC'], 'glasses'],
      mood: 'scared',
      pose: 'cheeks',
    }),
    430,
    760,
    { scale: 1.1 },
  ),
  put(steam(), 700, 300),
  put(
    cel('M700,-20H1020V800H700Q740,600 710,400Q680,200 700,-20z', '#FF9AB5', {
      inside: line('M780,0Q760,400 790,780M880,0Q860,400 890,780', '#E0709A', 9),
    }),
    0,
    0,
  ),
);
/** The bathroom mirror after a shower: what has been wiped clear shows who stands behind her. */
const mirrorGlass = stack(
  fill('M0,0H1000V780H0z', '#A8DDE8'),
  line([0, 1, 2, 3, 4, 5, 6].map((i) => path`M0,${i * 120 + 60}H1000M${i * 160 + 40},0V780`).join(''), '#8CC8D6', 4),
  cel(roundRect(176, 60, 648, 560, 40), '#FFFFFF'),
  fill(roundRect(200, 84, 600, 520, 24), '#C3A27E'),
  line('M200,420H800', '#A8865F', 8),
  cel(roundRect(590, 170, 170, 440, 8), '#8A5A3C', { line: 5 }),
);
/**
 * Laid over scene 4b at 0, 0, after the butler, so he is clear through the hole and pale behind
 * the rest of the steam. The steamed rectangle repeats the glass of mirrorGlass, 200, 84, 600 by
 * 520, and must move with it. The hole spans about 300 to 690, round the butler at 500. The
 * defaults for x and y never come into play, as each pair has both numbers. The washbasin belongs
 * here because it stands before the mirror.
 */
const steamed = stack(
  cutOut(
    fill(roundRect(200, 84, 600, 520, 24), '#EEF8FC', { opacity: 0.82 }),
    'M300,600C250,420 290,190 420,150C560,110 670,180 690,330C700,440 690,540 690,600z',
  ),
  [
    [250, 250],
    [742, 160],
    [236, 460],
    [756, 470],
  ].map(([x = 0, y = 0]) => line(path`M${x},${y}v44`, '#C9E6F2', 9)),
  cel('M-20,604H1020V800H-20z', '#FFFFFF', { inside: fill('M-30,604H1030V628H-30z', '#D9E6F2') }),
  cel(ellipse(640, 690, 150, 40), '#D9E6F2'),
  cel('M620,650V600Q620,566 656,566H690V590H664V650z', '#C9CFE0'),
);
/** The cabin as those see it who hide under the bed. */
const cabin = stack(
  fill('M0,0H1000V560H0z', '#C98F5C'),
  line('M0,330H1000M0,420H1000', '#B0784A', 6),
  fill('M0,560H1000V780H0z', '#8A5236'),
  line('M0,560H1000M300,560L180,780M500,560V780M700,560L820,780', '#6B3D28', 6),
  cel(ellipse(330, 372, 92), '#D9A34A'),
  cel(ellipse(330, 372, 70), '#2B3A7E', {
    inside: stack(fill(ellipse(356, 346, 17), '#FFF0B8'), fill('M250,392h160v60h-160z', '#3F5FB8')),
  }),
  prop('sparkles', 50, { x: 300, y: 350, line: 3 }),
  // The bunk over there.
  cel(roundRect(470, 440, 400, 70, 10), '#6FA6E8'),
  cel(roundRect(450, 496, 440, 34, 8), '#8A5A3C'),
  cel('M470,530h26v60h-26zM840,530h26v60h-26z', '#6B4028'),
  at(stool({ width: 86 }), 400, 620, { scale: 0.7 }),
  // Where luggage should lie.
  [0, 1].map((i) => at(sailor(i + 2, i ? 'scared' : 'shy'), 706 + i * 116, 366, { scale: 0.56 })),
  cel(roundRect(636, 356, 260, 22, 8), '#D9A34A'),
);
/**
 * It goes over scene 5 last, at 0, 0, as the upper edge of the view. The cloth starts at 170 while
 * the boards run to 190, so no gap opens between them, and it sags to about 250. The window's area
 * below, centred on 372 and 190 high, starts at 277 and stays free. Both shapes run 20 past either
 * side to keep their outlines out of the picture.
 */
const underBed = stack(
  cel('M-20,-20H1020V190H-20z', '#7A4A30', {
    inside: line('M90,-20V190M250,-20V190M410,-20V190M570,-20V190M730,-20V190M890,-20V190', '#5E3622', 30),
  }),
  cel('M-20,170H1020V236Q770,262 500,240Q250,262 -20,236z', '#E8557D', {
    inside: line('M-20,222Q250,246 500,224Q770,246 1020,222', '#FFB9CC', 8),
  }),
);
/**
 * This is the opened card, shown as cardBig once the folded one is touched. Clue 17 is a smaller
 * note with its own shorter text, so new wording has to be written in both places.
 */
const medal = note(['六十一', '签字：宋'], { width: 310, height: 350, ink: '#C23A3A', size: 76, turn: -4 });
/**
 * The cracks are painted in a glue colour on top of the prop and are sized for 84, so another size
 * needs other strokes. As clue 34 it is dragged to hider1, who holds the bottle of glue.
 */
const cup = stack(prop('teacup-without-handle', 84), line('M-24,-14L-6,4L-16,18M14,-16L4,6L22,20', '#E0A050', 5));

/**
 * The quill's foot lies near the origin, so the feather stands up out of the hand that holds it.
 * It gives hider2 away: the pillow, clue 36, belongs to him.
 */
const down = cel('M0,10V-6Q-34,-44 2,-96Q36,-46 6,-6V10z', '#FFFFFF', {
  line: 4,
  inside: line('M3,-6L2,-74M3,-24L-14,-40M3,-24L18,-42M3,-46L-9,-60', '#B9C3DC', 5),
});
/**
 * The label means soothing for the throat. It answers the cough written on the picture hoarse,
 * where the story lets this clue be dropped.
 */
const sweets = plaque('润喉', 25, { height: 56, colour: '#7CC96A' });
/**
 * Used twice, as clue 19 and on the left arm of the butler who corrects the sum, so that the clue
 * looks like what was found on him. The dust is painted first and lies under the stick.
 */
const chalk = stack(
  fill(ellipse(0, 0, 36, 24), '#FFFFFF', { opacity: 0.85 }),
  at(cel(roundRect(-24, -7, 48, 14, 6), '#FFFFFF', { line: 3.5 }), 6, 4, { turn: -24 }),
);
/**
 * The books come first, so the cloth hides their lower half and they seem to stick out of the
 * sack. The label says homework. Clue 20 shows it at this size, while scene 2 uses sackBig, the
 * same drawing at 2.1, where the word of 40 comes out at 84.
 */
const sack = stack(
  prop('books', 86, { y: -50 }),
  cel('M-74,70Q-90,-20 -50,-40H50Q90,-20 74,70z', '#C9A06A', { inside: line('M-50,-40Q0,-24 50,-40', '#8A6236', 6) }),
  at(words('作业', 40, { colour: '#7A4632' }), 0, 22),
);

/** They carry her: straight up with both arms. */
const LIFTS: PersonOptions['armsDo'] = [{ to: [-80, 318] }, { to: [80, 318] }];
/**
 * Distances from the middle of the bed, used for the painted hands. The last scene puts the bed at
 * x 500 and the bearers at 240, 400, 560 and 716, which is 500 plus each of these. The hands sit
 * 53 to either side, because arms that reach 80 give 52.8 at the bearers' scale of 0.66. Change
 * any of these numbers and the hands come off the arms.
 */
const BEARERS = [-260, -100, 60, 216];

/** Ready for the first note. */
const SINGS: PersonOptions = { pose: 'hold', holds: [undefined, prop('microphone', 112, { y: -40 })] };
/**
 * The base of both butlers, the one who waits and the one who corrects. Spreading is shallow, so
 * corrects has to spread BUTLER.bears again when it adds the chalk; otherwise the crack in his
 * glasses, clue 23, would be gone after the swap. The glass fills the second place of holds, the
 * right hand, where the scene ties touch_wine.
 */
const BUTLER: PersonOptions = {
  as: 'waiter',
  mood: 'shy',
  wears: ['glasses'],
  holds: [undefined, prop('wine-glass', 84, { y: -30 })],
  bears: { face: line('M14,-14l12,14l-8,10M24,0l14,-6', '#FFFFFF', 5) },
};
/** Written into the steam with a finger, as she has done for thirty years. */
const sum = (result: string, ink: string) =>
  stack(at(words('7×8', 46, { colour: '#4F7F99' }), 0, -28), at(words(result, 46, { colour: ink }), 0, 28));

/**
 * The keys are the contract with the other files: bg and a scene's id give its background, names
 * are what scene.ts places, and numbers are the clue ids of index.ts, as 21 for touch_ribbon. A
 * renamed key has to be renamed there too. In bg7 eight pairs of eyes fill two rows of four: i = 5
 * lands at x 130 + 245 = 375 and y 360 + 190 = 550, and pairs 0, 3 and 6 are happy. The upgrade
 * calls night with a lower floor and foot because it fills a tall screen.
 */
export default pictures('f21663', {
  bg1: ownScene(night(560, 780), hidden),
  bg2: ownScene(
    night(560, 780),
    line('M236,0V200', '#3D2436', 12),
    // The deckhouse with her cabin in it.
    cel('M690,150H1020V560H690z', '#E8EDF8', { inside: fill('M680,140H1030V176H680z', C.red) }),
  ),
  bg3: shower,
  bg4: wall,
  bg4b: ownScene(mirrorGlass),
  steamed,
  bather: live('teacher', { back: true, outfit: 'bathrobe', wears: [['towel', '#FFB9CC']] }),
  bg5: ownScene(cabin),
  underBed,
  // Who mended the cup still holds the glue.
  hider1: guest('水手甲', {
    ...CREW,
    mood: 'scared',
    look: 1,
    armsDo: [undefined, 'up'],
    holds: [undefined, bottle('胶', { height: 84, colour: C.yellow })],
  }),
  // Nothing has been dropped, but a whole choir holds its breath.
  songs: baton,
  // They are all fast asleep, says the butler.
  refrain: stack(
    at(person({ ...CREW, sex: 'f', hair: 'bob', shadow: false, mood: 'talk', ...SINGS }), -58, -8, { scale: 0.7 }),
    at(person({ ...CREW, hair: 'spiky', shadow: false, mood: 'talk', ...SINGS }), 32, 26, { scale: 0.7 }),
  ),
  // Her own cabin. She has put out the light, and he says that nobody is in.
  lit: stack(
    cel(ellipse(0, 0, 78), '#D9A34A'),
    clipTo(
      stack(
        fill(ellipse(0, 0, 62), '#FFE27A'),
        at(sailor(2, 'talk'), -32, 40, { scale: 0.44 }),
        at(sailor(0, 'talk'), 34, 46, { scale: 0.44 }),
      ),
      ellipse(0, 0, 62),
    ),
    at(plaque('宋芬', 27, { height: 44, colour: '#FFF6E3' }), 32, 92),
  ),
  // Who has filled the pillow is full of down.
  hider2: guest('水手乙', {
    ...CREW,
    hair: 'spiky',
    mood: 'shy',
    look: -1,
    armsDo: [{ to: [-100, 268] }, undefined],
    holds: [at(down, 0, -6, { turn: -16, scale: 1.3 }), undefined],
  }),
  toes,
  gull: gull(),
  bg6: wall,
  bg7: ownScene(
    '#2B2357',
    fill('M0,0H1000V210H0z', '#8A4F32'),
    line('M0,210H1000', '#3D2436', 12),
    [0, 1, 2, 3, 4, 5, 6, 7].map((i) =>
      put(gaze({ mood: i % 3 ? 'scared' : 'happy' }), 130 + (i % 4) * 245, 360 + Math.floor(i / 4) * 190, {
        scale: 1.5,
      }),
    ),
  ),
  bgchoir: ownScene(
    night(560, 780),
    put(clothBanner('老师好', { width: 380 }), 500, 150),
    ...[0, 1, 2, 3, 4].map((i) =>
      put(
        person({ ...CREW, mood: 'laugh', hair: i % 2 ? 'crew' : 'spiky', pose: i % 2 ? 'up' : 'cheer' }),
        130 + i * 185,
        560 - (i % 2) * 20,
        { scale: 0.66 },
      ),
    ),
  ),
  upgrade: ownScreen(night(1130, 1750)),
  bedBack,
  bedFront: stack(
    bedFront,
    // Every hand has hold of the bed.
    BEARERS.flatMap((x) =>
      [-53, 53].map((side) => [
        cel(roundRect(x + side - 12, 74, 24, 50, 10), '#FBCBA6', { line: 4.5 }),
        cel(ellipse(x + side, 74, 17, 16), '#FBCBA6', { line: 4.5 }),
      ]),
    ),
    at(plaque('头等舱', 42, { width: 208, colour: C.yellow }), 0, 2),
  ),
  empress: live('teacher', {
    mood: 'happy',
    pose: 'hold',
    holds: [undefined, prop('teacup-without-handle', 76, { y: -14 })],
  }),
  bearer: guest('船员甲', { ...CREW, mood: 'laugh', armsDo: LIFTS }),
  bearer2: guest('船员乙', { as: 'cook', mood: 'happy', armsDo: LIFTS }),
  bearer3: guest('管家', { as: 'waiter', mood: 'laugh', armsDo: LIFTS, wears: ['glasses'] }),
  bearer4: guest('船员丙', { ...CREW, sex: 'f', hair: 'tail', mood: 'happy', armsDo: LIFTS }),
  hello: clothBanner('', { width: 590 }),
  smallest: guest('船员', { ...CREW, age: 'child', mood: 'happy', armsDo: [undefined, 'wave'] }),
  teacher: live('teacher', { mood: 'doubt', side: 'right', pose: 'think' }),
  boy: guest('船员', {
    ...CREW,
    mood: 'shy',
    side: 'right',
    legsDo: [{ to: [-30, 26] }, { to: [40, 16] }],
    armsDo: [{ to: [60, 210] }, { to: [96, 190] }],
  }),
  npc: guest('船员', { ...CREW, mood: 'scared', armsDo: ['give', 'hips'] }),
  /** Somebody has practised too much. */
  hoarse: stack(
    cask(0, '#4F9BC4'),
    prop('musical-notes', 66, { x: -34, y: -266 }),
    at(words('咳', 40, { colour: '#FFFFFF' }), 0, -92),
  ),
  /** A bell has rung, and twelve years are gone. */
  upright: guest('船员', { ...CREW, mood: 'shock', armsDo: ['give', 'up'] }),
  bell: stack(line('M0,-90V-40', '#3D2436', 12), prop('bell', 120)),
  /** Drawn with a ruler. */
  parting: stack(line('M0,-30V30', '#2B1D33', 14), line('M0,-30V30', '#FFDCC2', 7)),
  butler: guest('管家', { ...BUTLER, armsDo: ['hips', 'give'] }),
  corrects: guest('管家', {
    ...BUTLER,
    mood: 'shock',
    armsDo: ['up', 'give'],
    bears: { ...BUTLER.bears, leftArm: chalk },
  }),
  wrong: sum('=54', '#C23A3A'),
  right: sum('=56', '#2F8F5A'),
  singer1: guest('船员', { ...CREW, mood: 'laugh', pose: 'up' }),
  singer2: guest('管家', { as: 'waiter', mood: 'laugh', pose: 'cheer' }),
  singer3: guest('厨师', { as: 'cook', mood: 'laugh', pose: 'up' }),
  cabinDoor,
  thud: thud(),
  /** She takes it along on every holiday. */
  ruler: prop('straight-ruler', 100),
  folded: note([], { width: 62, height: 76, turn: 10 }),
  cardBig: medal,
  17: note(['六一'], { width: 90, height: 100, ink: '#C23A3A' }),
  40: sweets,
  21: stack(line('M-50,-20Q-20,20 10,-10T60,20', '#E8455E', 13), line('M-44,4Q-10,40 20,10T64,40', '#FFCB3D', 13)),
  20: sack,
  sackBig: at(sack, 0, 0, { scale: 2.1 }),
  18: wig(80, '#43304A'),
  23: stack(prop('glasses', 100, { turn: 10 }), line('M-34,-10L-12,12M-12,-10L-30,10', '#FFFFFF', 4)),
  22: stack(prop('wine-glass', 96)),
  19: chalk,
  33: prop('sparkles', 84),
  36: stack(at(pillow(150), 0, 24), at(pillow(150), 0, -20)),
  34: cup,
  35: stack([0, 1, 2, 3].map((i) => at(prop('footprints', 52), i * 76 - 114, 0, { turn: 60 }))),
  banner: card.plain(
    card.ground('floor', '#3F5FA8'),
    [
      person({ ...LOOKS.teacher, shadow: false, mood: 'doubt', side: 'right', pose: 'think' }),
      226,
      232,
      { scale: 0.56 },
    ],
    ...[0, 1, 2].map((i): [Drawing, number, number, { scale: number }] => [
      person({ ...CREW, shadow: false, mood: 'shy', side: 'right', armsDo: [{ to: [60, 210] }, { to: [96, 190] }] }),
      148 - i * 58,
      236 + i * 4,
      { scale: 0.5 },
    ]),
  ),
});
