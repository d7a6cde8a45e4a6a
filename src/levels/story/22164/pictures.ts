/** A hot room full of people in towels who whisper, around somebody who cannot be woken. */
import {
  at,
  burst,
  C,
  calendar,
  card,
  cel,
  creature,
  ellipse,
  fill,
  guest,
  hand,
  head,
  INK,
  line,
  lying,
  note,
  type PersonOptions,
  path,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  stack,
  steam,
  words,
} from '../../../../kit/index.ts';

/**
 * Gives the list that wears expects, with a single pair of garment and colour in it. The singer
 * and the friend both use it, and their colours tell them apart.
 */
const towel = (colour: string): PersonOptions['wears'] => [['towel', colour]];
/**
 * The base for every picture of him, from the figures to the head of card 15. Poses are spread
 * over it afterwards, so stand and shy hold only where nothing replaces them.
 */
const masseur: PersonOptions = { as: 'masseur', shoes: 'bare', strong: true, mood: 'shy', pose: 'stand' };
/**
 * Her pose 'hold' gives way in all three full figures, which sit or stand by the pose spread after
 * it. The purple of her towel is what carries over from one to the next.
 */
const singer: PersonOptions = {
  sex: 'f',
  outfit: 'towel',
  shoes: 'bare',
  mood: 'happy',
  wears: towel('#9B78F0'),
  pose: 'hold',
};
/**
 * Tears are her usual mood, yet man5 has to name 'cry' again, because hushes is spread after this
 * and would make her shy. Card 18 softens it to 'sad'.
 */
const friend: PersonOptions = {
  sex: 'f',
  outfit: 'towel',
  shoes: 'bare',
  weight: 0.9,
  mood: 'cry',
  wears: towel('#FF9FB8'),
  pose: 'stand',
};
/**
 * The one guest in a coat instead of a towel. man4 takes her just as she is here; gasps4 sets only
 * mood and pose, since spreading gasps would make her sit.
 */
const wife: PersonOptions = {
  sex: 'f',
  hair: 'bob',
  hairColour: 'chestnut',
  outfit: 'coat',
  colour: '#5CC9A8',
  mood: 'calm',
  pose: 'stand',
};
/**
 * Must be spread after the person, or the person's own pose and mood would win: the masseur has
 * 'stand' and 'shy', and becomes 'sit'. The finger on the lips is not part of it; each figure adds
 * its own arms.
 */
const hushes: PersonOptions = { pose: 'sit', mood: 'shy' };
/**
 * The cheerful counterpart for the figures that sit and sing along. Arms are again left to each
 * figure, as they conduct, knead or hold something.
 */
const sings: PersonOptions = { pose: 'sit', mood: 'laugh' };
/**
 * Unlike the other two this one sets the arms as well, so nothing more is needed after it. It is
 * spread last in gasps2, gasps3 and gasps5.
 */
const gasps: PersonOptions = { pose: 'sit', mood: 'shock', armsDo: ['cheeks', 'cheeks'] };
/**
 * Asleep unless told otherwise: the lying pictures and the banner rely on this mood, while sings1
 * and kneaded replace it. asleep sets his arms, so they are not given here.
 */
const husband: PersonOptions = { hair: 'fringe', outfit: 'towel', shoes: 'bare', mood: 'sleep' };
/** Three steps of warm wood: the higher, the hotter. */
const PLANKS = '#D99A5B';
/**
 * top is the front edge of the tread, which reaches back by depth; the riser drops 130 below it.
 * step(372, 34) has its tread from 338 to 372 and its riser down to 502. The sides run to -20 and
 * 1020, so that their outlines fall outside a picture 1000 wide.
 */
const step = (top: number, depth: number) =>
  stack(
    cel(`M-20,${top - depth}H1020V${top}H-20z`, '#F0BE82', { line: 4 }),
    cel(`M-20,${top}H1020V${top + 130}H-20z`, PLANKS, {
      line: 4,
      inside: line([170, 340, 510, 680, 850].map((x) => `M${x},${top}V${top + 130}`).join(''), '#B5763F', 4),
    }),
  );
/**
 * Painted from back to front. Each riser is taller than the distance to the next step, so the next
 * one has to be drawn later to cover its foot. The dim layer comes after the two upper steps and
 * before the third, which therefore keeps its full colour. The light widens from 100 at the top to
 * 760 at y 596, where the bright ellipse catches it, and the floor and the steam are laid over
 * everything.
 */
const room = scene(
  place('hut.logs', { things: 'none', without: ['window'] }),
  put(
    stack(
      step(372, 34),
      step(446, 34),
      // Behind the sleeper it is dim, and the lamp shines on nobody else.
      fill('M-20,0H1020V560H-20z', '#5A2E3C', { opacity: 0.12 }),
      step(596, 40),
      fill('M430,0H530L860,596H100z', '#FFE9A8', { opacity: 0.3 }),
      fill(ellipse(480, 580, 380, 30), '#FFF3C4', { opacity: 0.6 }),
      cel('M-20,650H1020V800H-20z', '#B08D7A', { line: 4 }),
      at(steam(280), 250, 330),
      at(steam(260), 780, 330),
    ),
    0,
    0,
  ),
);
/** A song for two, torn down the middle: each has the half with the other's voice on it, and one note runs across. */
const half = (side: -1 | 1) =>
  cel(`M${side * 96},-84H0L12,-56L-8,-28L10,0L-10,28L8,56L0,84H${side * 96}z`, side < 0 ? '#FFF3B8' : '#FFD3E0', {
    line: 6,
    inside: stack(
      line('M-96,-10H96M-96,12H96M-96,34H96M-96,56H96', '#C3B4CF', 4),
      line('M-34,48V-8L54,-16V40', INK, 9),
      line('M-34,-4L54,-12', INK, 16),
      fill(ellipse(-46, 50, 17, 13) + ellipse(42, 42, 17, 13), INK),
      at(words(side < 0 ? '女声' : '男声', 42, { colour: '#D0304A' }), side * 49, -52),
    ),
  });
/**
 * The patch is 192 wide and only 52 high, as flat as sand seen from the side, and the words lie in
 * its middle. It is the picture of clue 9.
 */
const sandText = stack(fill(ellipse(0, 0, 96, 26), '#F2CE8E'), at(words('别叫我', 34, { colour: '#A8713C' }), 0, 0));
/**
 * The cup is turned by 80, almost onto its side, with the tea as a puddle beside it. The green is
 * the same as that of tint, which colours the bubble once he has been given this; change both
 * together.
 */
const matcha = stack(
  fill(ellipse(0, 6, 62, 18), '#8CC85A'),
  prop('teacup-without-handle', 50, { x: 36, y: -12, turn: 80 }),
);
/**
 * The pale ellipse is drawn over the bowl at y -12, right on its rim and equally wide, so it reads
 * as the surface. The spoon comes last and stands in front. Clue 7 shows it at full size, and
 * conducts holds it at 0.8.
 */
const rice = stack(
  cel('M-40,-12H40Q36,36 0,36Q-36,36 -40,-12z', '#FFFFFF', { shade: '#D9D3EC' }),
  cel(ellipse(0, -12, 40, 12), '#FFF9E8'),
  prop('spoon', 54, { x: 30, y: -30 }),
);
/** A whole hand in pink, thumb and all. */
const print = fill(
  `${ellipse(0, 8, 17, 16)}${[-17, -7, 3, 13].map((x, i) => roundRect(x, [-22, -30, -31, -24][i] ?? 0, 8, 36, 4)).join('')}M14,14L30,-4Q36,-8 38,0L20,22z`,
  '#F2708A',
);
/** Soles with heels, wet from the snow outside: nobody in a towel leaves such ones. */
const steps = stack(
  [-60, -20, 20, 60].map((x, i) =>
    fill(ellipse(x, (i % 2) * 16 - 18, 10, 15) + roundRect(x - 8, (i % 2) * 16, 16, 12, 5), '#A9DCFF'),
  ),
);
/**
 * Made large enough to read and used twice: as it is, and as clue 13 at a scale of 0.2, where 420
 * becomes 84. Any new line of text therefore shows in both.
 */
const chart = note(['病历', '酒酿过敏', '症状：睡'], { width: 420, height: 420, turn: -3, size: 74 });
/**
 * The red head is laid over the top 110 of the white sheet with the same corners, so the two look
 * like one block. The ring is centred on the day and drawn after it. Clue 1 is a small calendar
 * with the same day and month written out separately, so a new date has to be entered in both
 * places.
 */
const month = stack(
  cel(roundRect(-220, -230, 440, 460, 20), '#FFFFFF'),
  cel(roundRect(-220, -230, 440, 110, 20), '#E0453A'),
  at(words('十二月', 52, { colour: '#FFFFFF' }), 0, -174),
  at(words('23', 150, { colour: '#3D2436' }), 0, 0),
  line(ellipse(0, 0, 130, 100), '#E0303F', 12),
  at(words('见她', 52, { colour: '#E0303F' }), 0, 160),
);
/** The only forms they have are for the dead: what does not fit is crossed out. */
const form = stack(
  cel(roundRect(-130, -150, 260, 300, 12), '#FFFFFF'),
  cel(roundRect(-40, -170, 80, 36, 10), '#8FA0B8', { line: 5 }),
  at(words('死因', 92), 0, 20),
  line('M-92,50L-8,-12', '#E0303F', 13),
  at(words('睡', 76, { colour: '#E0303F' }), -48, -72, { turn: -8 }),
  line('M-90,100H90', '#C3B4CF', 6),
);
/** The same pen has been over the questions: nobody died, and nobody did any harm. */
const mended = (word: string) =>
  stack(
    line('M-31,9L0,-9', '#D0304A', 7),
    at(cel(roundRect(-20, -21, 40, 42, 5), '#FFFFFF', { line: 3.5 }), -60, -2, { turn: -8 }),
    at(words(word, 34, { colour: '#D0304A' }), -60, -2, { turn: -8 }),
  );
/**
 * The dot is the hole it hangs by, 10 below the upper edge. The exported tags are numbered like
 * the people, and their texts repeat the names given to guest and creature, so a renamed person
 * needs a renamed tag.
 */
const tag = (text: string) =>
  stack(
    cel(roundRect(-56, -30, 112, 60, 10), '#FFE08A'),
    at(words(text, 32, { colour: '#7A4632' }), 0, 2),
    fill(ellipse(0, -20, 4), '#3D2436'),
  );
/** On a towel, his head on a rolled one, hands folded. */
const asleep = (holds?: PersonOptions['holds']) =>
  stack(
    cel('M-224,-30H214L226,6V44H-236V6z', '#8ED3C8', {
      line: 5,
      inside: line('M-240,20H230M-240,32H230', '#FFFFFF', 5),
    }),
    cel(roundRect(-236, -92, 84, 92, 30), '#FFF6E3', { line: 5, inside: line('M-214,-90V0M-176,-90V0', '#E3CFB4', 4) }),
    lying({ ...husband, armsDo: [{ to: 'belly' }, { to: 'belly' }], holds }),
    // Somebody has fed him.
    [
      [-112, -58, 30],
      [-104, -42, -20],
      [-116, -30, 60],
    ].map(([x = 0, y = 0, turn]) => at(cel(ellipse(0, 0, 6.5, 4), '#FFFFFF', { line: 2.5 }), x, y, { turn })),
  );
/**
 * Each colour serves one beam and one bulb in party. The corners of the beams are two lists of
 * four numbers read by the same index, so a fifth colour would write undefined into the path
 * unless both lists grow too.
 */
const BULBS = ['#FF7FA5', '#FFD84D', '#6FD6F5', '#A6E36B'];
/** What he had not slept for: lights, a ball, a banner. */
const party = stack(
  BULBS.map((colour, i) =>
    fill(`M500,190L${[-40, 250, 560, 860][i]},800H${[170, 440, 750, 1060][i]}z`, colour, { opacity: 0.24 }),
  ),
  line('M170,70Q500,130 830,70', '#3D2436', 5),
  cel('M214,84Q500,134 786,84V150Q500,200 214,150z', '#E0453A', {
    inside: at(words('对唱十年 头回见面', 46, { colour: '#FFE9A0' }), 500, 138),
  }),
  [190, 262, 738, 810].map((x, i) => cel(ellipse(x, i % 3 ? 178 : 100, 15, 18), BULBS[i] ?? C.yellow, { line: 4 })),
);
/** What the fridge stands on. */
const FEET = stack(
  fill(ellipse(0, 80, 70, 10), INK, { opacity: 0.25 }),
  [-36, 36].map((x) => cel(roundRect(x - 9, 64, 18, 16, 4), '#5E6C86', { line: 4 })),
);
/**
 * The rail is drawn first and the robe begins 4 below its middle, so the cloth covers the lower
 * half of the rail and seems to hang from it. The inner lines mark the opening and the sleeves.
 */
const robes = stack(
  line('M-70,-60H70', '#8A5236', 9),
  cel('M-50,-56H50L62,60Q0,76 -62,60z', '#7FA3D9', {
    inside: line('M0,-50V66M-28,-54L-34,62M28,-54L34,62', '#5E82BA', 5),
  }),
);
/** Upright. */
const SPOON = 48;
/**
 * Shared by the two who sing to each other, sings1 and sings3. Both name their own mood after it,
 * so 'shock' is replaced; what they keep is the standing pose and the missing shadow. They lean by
 * -7 and 7, opposite ways.
 */
const meets: PersonOptions = {
  mood: 'shock',
  pose: 'stand',
  shadow: false,
};
/**
 * Numbered keys are clue and card ids of index.ts; 15 to 18 are the heads offered as answers, and
 * 14 is absent here as it is in the list of options. The tip of the bubble's tail lies at 0,0, so
 * when the level scales it, it grows away from that point. tint has the same centre, 144,-104, and
 * a radius of 96 against 98, so it stays just inside as long as both get the same scale and angle.
 * fridge and opened share feet and body size, so one can replace the other in place.
 */
export default pictures('f22164', {
  bgscene1: room,
  husband: creature('老公', asleep([undefined, at(half(-1), 0, 70, { turn: 90, scale: 0.68 })])),
  party,
  // Each with a finger on the lips, and the other hand shows who it was: the next one.
  man2: guest('技师', { ...masseur, ...hushes, armsDo: [{ to: 'mouth' }, { to: [104, 178] }], look: 1 }),
  man3: guest('网友', {
    ...singer,
    ...hushes,
    armsDo: [{ to: 'mouth' }, { to: [74, 186] }],
  }),
  man4: guest('老婆', wife),
  man5: guest('闺蜜', {
    ...friend,
    ...hushes,
    mood: 'cry',
    armsDo: [{ to: [-104, 178] }, { to: [72, 150] }],
    look: -1,
  }),
  // Just woken: after ten years he sees who sings the man.
  sings1: guest('老公', {
    ...husband,
    ...meets,
    // Three nights without sleep are still under his eyes.
    bears: { face: line('M-38,10Q-26,19 -13,11M13,11Q26,19 38,10', '#A97FA8', 5) },
    mood: 'talk',
    look: 1,
    leans: -7,
    armsDo: [{ to: [-58, 130] }, { to: [112, 160] }],
    // What put him to sleep is what both sing into.
    holds: [at(half(-1), 10, 0, { scale: 0.62 }), at(prop('spoon', 190, { turn: SPOON }), 0, -66)],
  }),
  sings2: guest('技师', { ...masseur, ...sings, armsDo: ['up', { to: [104, 200] }] }),
  sings3: guest('网友', {
    ...singer,
    ...meets,
    mood: 'laugh',
    look: -1,
    leans: 7,
    armsDo: [{ to: [-116, 196] }, { to: [58, 130] }],
    holds: [undefined, at(half(1), -10, 0, { scale: 0.62 })],
  }),
  sings5: guest('闺蜜', {
    ...friend,
    ...sings,
    armsDo: [{ to: [-104, 200] }, 'up'],
    holds: [undefined, prop('watermelon', 90, { y: -20 })],
  }),
  conducts: guest('老婆', {
    ...wife,
    ...sings,
    armsDo: ['up', 'up'],
    holds: [undefined, at(rice, 0, -16, { scale: 0.8 })],
  }),
  writes: guest('技师', { ...masseur, ...hushes, armsDo: [{ to: 'mouth' }, { to: [104, 190] }], look: 1 }),
  kneads: guest('技师', { ...masseur, ...sings, armsDo: [{ to: [-52, 96] }, { to: [52, 96] }] }),
  kneaded: guest('老公', { ...husband, mood: 'dizzy', pose: 'sit' }),
  gasps2: guest('技师', { ...masseur, ...gasps }),
  gasps3: guest('网友', { ...singer, ...gasps }),
  gasps4: guest('老婆', { ...wife, mood: 'shock', pose: 'cheeks' }),
  gasps5: guest('闺蜜', { ...friend, ...gasps }),
  turned: creature('老公', at(asleep(), 0, 0, { flip: true })),
  /** What everybody whispers for; it holds what he was fed. */
  bubble: stack(
    fill('M0,0Q44,-8 74,-44L98,-14Q50,6 0,0z', '#CFEFFF', { opacity: 0.9 }),
    fill(ellipse(144, -104, 98), '#CFEFFF', { opacity: 0.6 }),
    line(ellipse(144, -104, 98), '#F4FCFF', 7),
    line('M78,-128A70,70 0 0 1 126,-176', '#FFFFFF', 13),
    fill(ellipse(70, -96, 8, 10), '#FFFFFF'),
    [
      [118, -60, 30],
      [166, -48, -24],
      [198, -92, 64],
      [100, -104, 8],
      [176, -140, -40],
    ].map(([x = 0, y = 0, turn]) => at(cel(ellipse(0, 0, 20, 11), '#FFFFFF', { line: 4.5 }), x, y, { turn })),
  ),
  tint: fill(ellipse(144, -104, 96), '#8CC85A', { opacity: 0.5 }),
  splash: burst(11, 70, '#DDF4FF', 0, 360),
  /** In his sleep he comes in with the second verse. */
  hums: prop('musical-notes', 74),
  belly: stack(
    fill('M-41,-34H41C64,-4 56,40 0,42C-56,40 -64,-4 -41,-34z', '#FFFFFF'),
    line('M-41,-34C-64,-4 -56,40 0,42C56,40 64,-4 41,-34', '#3D2436', 5),
    line('M-20,-32C-32,0 -24,24 -10,36M20,-32C32,0 24,24 10,36', '#D9D3EC', 4),
  ),
  fridge: stack(
    FEET,
    cel(roundRect(-54, -70, 108, 140, 10), '#BFE3F2', {
      inside: stack(
        line('M-54,-22H54', '#8FB6CC', 5),
        line('M36,-52v20M36,-8v34', '#7C93AE', 8),
        at(words('请勿偷喝', 18, { colour: '#4A6DA5' }), -10, 12),
      ),
    }),
  ),
  opened: stack(
    FEET,
    cel(path`M-54,-66L-96,-50V84L-54,66z`, '#BFE3F2'),
    cel(roundRect(-54, -70, 108, 140, 10), '#7FA9C4'),
    fill(roundRect(-44, -60, 88, 120, 6), '#EAF6FF'),
    line('M-44,36H44', '#A9C6DA', 5),
  ),
  robes,
  mobile: stack(prop('mobile-phone', 70), at(burst(5, 46, C.yellow, 200, 340), 0, 0)),
  purse: prop('handbag', 84),
  grip: hand('fist', { size: 0.4 }),
  palm: hand('open', { size: 0.44, skin: '#F08A7A' }),
  fist: hand('fist', { size: 0.55 }),
  month,
  chart,
  form,
  asleepPen: mended('睡'),
  coaxPen: mended('哄'),
  tag1: tag('老公'),
  tag2: tag('技师'),
  tag3: tag('网友'),
  tag4: tag('老婆'),
  tag5: tag('闺蜜'),
  1: calendar('23', '十二月', 92),
  2: stack(
    cel(roundRect(-30, -38, 60, 76, 5), '#C9303F', { line: 4 }),
    at(words('房', 26, { colour: '#FFE08A' }), 0, 0),
  ),
  3: print,
  4: prop('watermelon', 74),
  5: at(half(1), -30, 0, { scale: 0.62 }),
  joined: stack(half(-1), half(1)),
  6: matcha,
  7: rice,
  8: prop('crying-face', 74),
  9: sandText,
  10: steps,
  11: hand('open', { size: 0.6, skin: '#F08A7A' }),
  12: prop('key', 74),
  13: at(chart, 0, 0, { scale: 0.2 }),
  15: at(head(masseur), 0, 0, { scale: 0.52 }),
  16: at(head(wife), 0, 0, { scale: 0.52 }),
  17: at(head(singer), 0, 0, { scale: 0.52 }),
  18: at(head({ ...friend, mood: 'sad' }), 0, 0, { scale: 0.52 }),
  banner: card.plain(
    '#C98A5A',
    [at(lying({ ...husband, shadow: false }), 0, 0), 160, 150, { scale: 0.62 }],
    ...[masseur, singer, friend, wife].map(
      (who, i) =>
        [
          head({
            ...who,
            hair: who.sex && 'bob',
            mood: (['shy', 'shock', 'doubt', 'calm'] as const)[i],
            pose: undefined,
          }),
          44 + i * 72,
          46,
          { scale: 0.58 },
        ] as const,
    ),
  ),
});
