/** The gate of a pickle house at closing time, and a recipe that hangs over everybody's head. */
import {
  at,
  bag,
  bust,
  C,
  card,
  cel,
  centred,
  clipTo,
  crock,
  ellipse,
  fill,
  guest,
  head,
  headOf,
  lantern,
  line,
  note,
  onFeet,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  plaque,
  prop,
  put,
  rod,
  roundRect,
  scene,
  stack,
  stillCat,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the crocks and the big vats, so that all the house's pots look alike.
 */
const JAR = '#8A5A3C';
/**
 * The basis for every picture of him, at the gate, at table and on his papers. A spread replaces
 * lists whole: the second passport's wears holds only a moustache, so hat and sunglasses are gone
 * there.
 */
const foreign: PersonOptions = {
  hair: 'short',
  hairColour: 'blonde',
  outfit: 'coat',
  colour: '#C9A86A',
  wears: ['hat', 'sunglasses'],
  mood: 'smug',
};
/**
 * The long beard is part of his usual look; only the picture of him eating swaps it for a goatee.
 */
const master: PersonOptions = {
  age: 'old',
  hair: 'bald',
  outfit: 'tang',
  colour: '#5A6FA0',
  mood: 'happy',
  wears: ['longBeard'],
};
/**
 * The moustache belongs to the disguise. The large student card passes an empty wears and so shows
 * the face without it.
 */
const student: PersonOptions = { hair: 'fringe', outfit: 'school', mood: 'shy', wears: ['moustache'] };
/** Garlic round the neck, worn like a scarf. */
const garland = stack(
  line('M-50,-40Q-46,14 0,18T50,-40', '#B98A4E', 6),
  [-46, 46, -27, 27, 0].map((x) => prop('garlic', 34, { x, y: 22 - (x * x) / 46, turn: -x / 2 })),
);
/** All of them smell. */
const smell = stack(
  [-40, 0, 40].map((x, i) => {
    // One path is stroked twice, 13 wide in dark green and then 7 in light, which leaves a dark
    // rim of 3 on each side. Each wisp has three bends of 32, so it rises 96, and the start moves
    // up by 9 from one wisp to the next.
    const wisp = path`M${x},${-i * 9}q-16,-16 0,-32t0,-32t0,-32`;
    return stack(line(wisp, '#4E7A3A', 13), line(wisp, '#B6E07A', 7));
  }),
);
/**
 * Returns a new object, so the bare look stays free of garlic for the papers and the dinner. It
 * sets bears as a whole, and anything a look already had there would be lost.
 */
const dressed = (look: PersonOptions): PersonOptions => ({ ...look, bears: { chest: garland } });

/**
 * Carved board, crust and both rubbed patches are cut from this one outline, with its top edge at
 * y 0. That is what lets them lie on each other exactly; a second outline would show a seam.
 */
const BOARD = roundRect(-304, 0, 608, 236, 14);
/**
 * The lettering on the carved board and in the rubbed patches must have the same gold, or a patch
 * would not pass for the board beneath.
 */
const GOLD = '#FFD75E';
/**
 * The two rows stand at y 66 and 170, whatever the colour. Because of this the faint letters on
 * the crust, the gold ones in a patch and those on the board all fall on the same places. It
 * returns a list, which the callers spread into their stack.
 */
const recipe = (colour: string, edge: number) =>
  ['多晒太阳', '少掀盖子'].map((row, i) => at(words(row, 100, { colour, line: edge, spacing: 0.08 }), 0, 66 + i * 104));
/** The board over the gate, as tall as a man; what is on it is the soy of a hundred years. */
const carved = stack(cel(BOARD, '#A4532F'), line(roundRect(-288, 14, 576, 208, 8), GOLD, 6), ...recipe(GOLD, 8));
/**
 * The lengths only look random: 14 + (i * 17) % 30 gives 14, 31, 18, 35 and so on, the same at
 * every drawing. Each drip starts at 226, inside the board that ends at 236, so no gap can open
 * between them; the shortest still comes out 4 below the edge.
 */
const drips = [-276, -206, -150, -64, 10, 92, 148, 226, 280]
  .map((x, i) => path`M${x},226v${14 + ((i * 17) % 30)}`)
  .join('');
/**
 * Odd strings carry peppers and even ones garlic, three pieces to each. The pieces go left, right,
 * left by k, and the string is drawn first so that they hide it.
 */
const hung = (i: number) =>
  stack(
    line('M0,-4V70', '#F3D9A0', 5),
    ...[0, 1, 2].map((k) =>
      i % 2
        ? prop('hot-pepper', 46, { x: k % 2 ? 11 : -11, y: 20 + k * 22, turn: k % 2 ? 30 : -60 })
        : prop('garlic', 44, { x: k % 2 ? 9 : -9, y: 18 + k * 24, turn: k % 2 ? 14 : -14 }),
    ),
  );
/**
 * The order makes the shape: wide dark drips, the board over them, then the same drips narrower in
 * the board's own colour. This joins drips and board into one mass and leaves a dark rim of 5
 * beside each drip. The strings hang from y 34 - |x| / 24, about 33 near the middle and 25 at the
 * left end, to follow the sagging cord. The gold patch comes last, since anything painted later
 * would cover it.
 */
const crust = stack(
  line(drips, '#3D2436', 26),
  cel(BOARD, '#A06A45'),
  line(drips, '#A06A45', 16),
  // Who looks closely could have read it all the time.
  ...recipe('#A46E48', 0),
  // They dry their garlic on it.
  line('M-252,22Q0,46 232,22', '#F3D9A0', 6),
  [-212, -132, -50, 32, 114, 186].map((x, i) => at(hung(i), x, 34 - Math.abs(x) / 24)),
  line('M-280,30Q-150,14 -20,28T280,20M-280,214Q-180,200 20,216T280,206', '#D09A68', 7),
  // The lantern swings, and where it rubs, the end of a stroke shines.
  clipTo(
    stack(cel(BOARD, '#A4532F'), ...recipe(GOLD, 8)),
    'M132,150Q150,118 206,128T292,120Q300,160 284,196Q230,210 190,198T136,190Q122,172 132,150z',
  ),
);
/** Where somebody has rubbed it with the lantern. */
const rubbed = clipTo(
  stack(cel(BOARD, '#A4532F'), ...recipe(GOLD, 8)),
  'M-230,20Q-120,6 -4,22Q8,70 -8,112Q-120,126 -228,112Q-244,66 -230,20z',
);
/** And once more. */
const rubbed2 = clipTo(
  stack(cel(BOARD, '#A4532F'), ...recipe(GOLD, 8)),
  'M-230,20Q0,4 232,22Q246,70 230,112Q0,126 -228,112Q-244,66 -230,20z',
);
/** What the rain has washed down. */
const runoff = stack(
  ...[
    [-292, 280],
    [-262, 92],
    [-214, 40],
    [-126, 26],
    [-60, 66],
    [20, 30],
    [88, 84],
    [150, 28],
    [222, 58],
    [292, 280],
  ].map(([x = 0, to = 0], i) =>
    stack(
      line(path`M${x},-4Q${x + 6},${to / 2} ${x},${to}`, '#5A3022', 9 + (i % 3) * 3),
      fill(path`M${x},${to - 10}q-13,26 0,30q13,-4 0,-30z`, '#5A3022'),
    ),
  ),
);
/**
 * Set at y 340 in the gate, while the board ends at 374. The posts are put in before the board, so
 * it hides their upper 34 and seems to rest on them.
 */
const post = stack(cel('M-28,0H28V420H-28z', '#B5653A'), line('M-10,30V380', '#8F4A2C', 5));
/**
 * Each tile line ends at 1.1 times its starting x, 270 at 297 for instance, so the lines spread
 * outwards with the slope of the roof. None is drawn between -150 and 150, where the name plate
 * sits. The roof's lower edge comes to 144 in the scene, 6 over the top of the board, and it must
 * be put in after the board to cover that.
 */
const coping = stack(
  cel('M-372,52L-330,0H330L372,52z', '#4E6E7E'),
  line([-270, -210, -150, 150, 210, 270].map((x) => path`M${x},6L${x * 1.1},46`).join(''), '#35505E', 6),
  cel(roundRect(-92, 4, 184, 42, 8), '#FFF1D2', { line: 5 }),
  at(words('百年酱园', 34, { colour: '#A3322B' }), 0, 25),
);
/** Seen from the bench inside: the street, the other house over the way, and the board above everybody. */
const gate = (time: 'evening' | 'day' | 'night', ...more: Parameters<typeof scene>[1][]) =>
  scene(
    place('oldStreet', {
      time,
      weather: time === 'day' ? 'rain' : undefined,
      count: 2,
      signs: ['隔壁酱园', '隔壁仓库'],
      goods: Array.from({ length: 10 }, () => onFeet(crock(46, JAR))),
    }),
    ...[-292, 292].map((x) => put(post, 500 + x, 340)),
    put(carved, 500, 138),
    put(coping, 500, 92),
    ...more,
  );
/**
 * The cloth's folds begin at 40, just under the top, which ends at 32. The two nails sit at
 * different heights, 78 on the left and 68 on the right, because the sign is turned by -2 and they
 * have to follow its tilt.
 */
const bench = stack(
  cel('M-380,20H380V240H-380z', '#B9703F'),
  line('M-250,40V230M-90,40V230M90,40V230M250,40V230', '#8F4F2C', 6),
  cel(roundRect(-390, -12, 780, 44, 12), '#E0A262'),
  at(plaque('开包　张嘴', 42, { colour: '#FFE7B8', turn: -2 }), 4, 72),
  fill(ellipse(-112, 78, 5) + ellipse(120, 68, 5), '#3D2436'),
);
/** Large enough to sleep in. */
const vatOf = (label: string) =>
  stack(
    cel('M-140,0Q-200,110 -120,220H120Q200,110 140,0z', JAR, {
      inside: line('M-150,60Q-160,110 -130,160', '#B9805A', 14),
    }),
    cel(roundRect(-154, -18, 308, 38, 18), '#A8713C'),
    cel(roundRect(-54, 66, 108, 92, 8), '#E0453A'),
    at(words(label, 66 / label.length ** 0.5, { colour: '#FFE08A' }), 0, 112),
  );
/**
 * The letters shrink with the root of their number: this single one is 66 high, while the two on
 * the tasting vat come to about 47 each, so both labels fit the same red square.
 */
const vat = vatOf('酱');
/** Held, fed, and with the secret before their eyes. */
const held = stack(
  at(bust({ ...foreign, face: { eyes: 'wide', mouth: 'o' }, look: 1 }, 120), -70, 40),
  at(bust({ ...student, face: { eyes: 'wide', mouth: 'o' }, look: -1 }, 120), 74, 40),
  vatOf('试吃'),
);
/**
 * The crock is painted last, over the lower ends of the umbrellas, so they seem to stand in it.
 */
const umbrellas = stack(
  prop('closed-umbrella', 120, { x: -18, y: -150, turn: -14 }),
  prop('closed-umbrella', 120, { x: 26, y: -146, turn: 16 }),
  onFeet(crock(130, JAR)),
);
/**
 * Only the colour differs between the two bags. The opened views of both repeat these colours,
 * which is how a player knows whose bag is open; change them in pairs.
 */
const bagOf = (colour: string) => bag({ width: 150, colour });
/**
 * The ring is centred at y -24 and the handle starts at 20, just below it. In index.ts the scanner
 * is tested at a single point on its upright axis, given by RING, not by its whole outline. Moving
 * the ring here without that number would make it find things where the player does not see it.
 */
const scanner = stack(
  rod('M0,20V110', '#43365C', 17),
  rod(ellipse(0, -24, 46, 40), C.yellow, 13),
  cel(ellipse(0, 40, 9), C.red, { line: 3 }),
);
/**
 * Has the radii of the scanner's ring, 46 by 40, but its own centre at 0, so it must be placed 24
 * higher to lie on the ring. Its stroke of 15 is wider than the ring's 13 and covers it. The rules
 * show it while the ring is over something hidden and hide it again afterwards.
 */
const light = stack(
  fill(ellipse(0, 0, 46, 40), '#FF5C6A', { opacity: 0.35 }),
  line(ellipse(0, 0, 46, 40), '#FF3B4E', 15),
);
/**
 * The remainder keeps the sign of x, so the spots fall at y -8, 6 and 6 and not in one row.
 */
const pickle = stack(
  prop('cucumber', 110, { turn: 20 }),
  [-20, 6, 30].map((x) => fill(ellipse(x, (x * 7) % 12, 4), '#3F6B2A')),
);
/**
 * The legs start at y 14, exactly where the top ends. What stands on it is added in the dish.
 */
const table2 = stack(cel(roundRect(-330, -26, 660, 40, 10), '#C98A4E'), rod('M-290,14V130M290,14V130', '#A8713C', 15));
/**
 * The small passports in the bags. Each has the colour of the large paper it opens into, blue for
 * the first and green for the second, so a new colour must be given in both places.
 */
const passport = (text: string, colour: string) =>
  stack(
    cel(roundRect(-30, -40, 60, 80, 6), colour, { line: 4 }),
    fill(ellipse(0, -10, 14), '#F2C14E'),
    at(words(text, 15, { colour: '#FFE08A' }), 0, 20),
  );
/**
 * The holes for the eyes are painted dark, not cut out, so nothing behind the paper shows through
 * them.
 */
const holed = stack(
  note(['晚报'], { width: 84, height: 90 }),
  fill(ellipse(-17, 28, 9) + ellipse(17, 28, 9), '#3D2436'),
);
/**
 * The age is written again as an entry on the large licence, so the two have to agree.
 */
const license = plaque('81岁', 24, { width: 88, height: 60, colour: '#3F4F86' });
/**
 * At 0.28 the head fits the left half of a card 60 high, and the word takes the right.
 */
const studentId = stack(
  cel(roundRect(-44, -30, 88, 60, 6), '#FFFFFF', { line: 4 }),
  at(head({ ...student }), -18, 2, { scale: 0.28 }),
  at(words('学生', 17, { colour: '#E0453A' }), 20, -2),
);
/** An open bag from above. */
const inside = (colour: string, lining: string) =>
  stack(
    cel(roundRect(-310, -250, 620, 500, 60), colour),
    cel(roundRect(-276, -216, 552, 432, 40), lining, { line: 5 }),
    line('M-276,0H276', '#3D2436', 5, { opacity: 0.3 }),
  );
/** A paper with a face and two entries. */
const paper = (colour: string, who: PersonOptions, title: string, entries: readonly [string, string]) =>
  stack(
    cel(roundRect(-310, -210, 620, 420, 26), colour),
    cel(roundRect(-284, -130, 568, 316, 14), '#FFF9EE', { line: 5 }),
    at(words(title, 44, { colour: '#FFE08A' }), 0, -168),
    cel(roundRect(-256, -102, 200, 250, 8), '#BFE3F2', { line: 4 }),
    at(centred(headOf(who)), -156, 24, { scale: 1.1 }),
    ...entries.map((entry, i) => at(words(entry, 38, { colour: '#3D2436' }), 120, -56 + i * 110)),
    line('M-20,-20H256M-20,90H256', '#B9A88A', 5),
  );
/** A pocket that bulges, and its button. */
const flap = (colour: string) =>
  stack(
    cel('M-40,-30H40L46,30Q0,52 -46,30z', colour, {
      inside: line('M-33,-2L-37,26Q0,42 37,26L33,-2', '#3D243666', 3),
    }),
    cel('M-46,-36H46V-12L0,8L-46,-12z', colour, { line: 4 }),
    cel(ellipse(0, -9, 8), '#FFE08A', { line: 3 }),
  );
/** Busy with a bowl, eyes on the paper. */
const full = (look: PersonOptions): PersonOptions => ({
  ...look,
  pose: 'eat',
  face: { eyes: 'down', mouth: 'grin' },
  holds: [prop('bowl-with-spoon', 70), prop('cucumber', 50)],
});
/**
 * Mood and face are set after the spread, because the look it starts from has lowered eyes and a
 * grin. The empty face takes those away and leaves the expression to the mood; bowl, cucumber and
 * pose remain.
 */
const eats = (who: string, look: PersonOptions) => guest(who, { ...full(look), mood: 'love', face: {} });
/** Wet through, and black from what comes down. */
const soaked = stack(line('M-46,-44V-30M-26,-54V-38M4,-58V-40M28,-54V-34M48,-44V-28', '#3B2320', 9));
/**
 * The streaks go under bears and not under face, so the picture that adds wide eyes and an open
 * mouth does not wipe them off.
 */
const gapes: PersonOptions = { mood: 'shock', tilt: -6, bears: { face: soaked } };
/** The tasting room is seen through a jar, and whoever sits in it looks like the next to be pickled. */
const jar = stack(
  fill(roundRect(-290, -230, 580, 560, 90), '#8FCF7A', { opacity: 0.16 }),
  line(roundRect(-450, -390, 900, 880, 220), '#6B3F30', 320),
  rod(roundRect(-290, -230, 580, 560, 90), '#D9F2E6', 14, { line: 6 }),
  line('M-236,-120V120M-236,160V190', '#FFFFFF', 16, { opacity: 0.7 }),
  cel(roundRect(-250, -300, 500, 84, 20), '#E0453A'),
  at(words('试吃室', 52, { colour: '#FFE7B8' }), 0, -258),
  prop('cucumber', 130, { x: -190, y: 252, turn: 12 }),
  prop('garlic', 90, { x: 196, y: 262 }),
  prop('cucumber', 120, { x: 110, y: 266, turn: -30 }),
  prop('garlic', 80, { x: -90, y: 272, turn: 20 }),
);
/**
 * The rules in index.ts show and hide things such as man1, crust and rubbed2 by name, so names
 * must stay in step with them. Every view of the gate already has the carved board in it. The held
 * ending puts the crust at the same 500, 138 to cover it; the news leaves the crust out and starts
 * the runoff at 374, the board's lower edge (138 + 236). The phone on the vat shows 21, one more
 * than the 20 on the phone in the bag.
 */
export default pictures('f22250', {
  bgv1: gate('evening'),
  bgfed: scene(
    place('restaurant', { time: 'evening' }),
    put(person({ ...foreign, pose: 'eat', mood: 'love' }), 400, 700, { scale: 0.9 }),
    put(person({ ...student, pose: 'eat', mood: 'love' }), 620, 700, { scale: 0.9 }),
    ...[330, 500, 680].map((x) => put(crock(90, JAR), x, 730)),
  ),
  bgrival: scene(
    place('oldStreet', {
      time: 'day',
      signs: ['百年酱园', '千年酱园', '酱酱园', '酱'],
      goods: Array.from({ length: 20 }, () => onFeet(crock(50, JAR))),
    }),
    put(person({ ...foreign, pose: 'cheer', mood: 'laugh' }), 300, 600, { scale: 0.66 }),
    put(person({ ...student, pose: 'wave', mood: 'laugh' }), 700, 600, { scale: 0.66 }),
    put(person({ as: 'guard', mood: 'shock', pose: 'cheeks' }), 500, 760, { scale: 1.1 }),
  ),
  bgheld: gate(
    'night',
    put(crust, 500, 138, { lit: true }),
    put(bust({ ...master, mood: 'sad', pose: 'stand' }, 150), 500, 590, { scale: 0.86, lit: true }),
    put(vat, 500, 560, { lit: true }),
    put(stack(prop('mobile-phone', 110), at(words('21', 34, { colour: '#FF8A6B' }), 0, -2)), 716, 716, {
      lit: true,
      turn: 14,
    }),
  ),
  bgnews: gate('day', put(runoff, 500, 374)),
  crust,
  rubbed,
  rubbed2,
  smell,
  bench,
  umbrellas,
  lantern: stack(line('M0,0V130', '#3D2436', 5), at(lantern({ size: 58, label: '酱' }), 0, 128)),
  cat: stillCat('back'),
  queue1: guest('排头', dressed(foreign)),
  queue2: guest('排中间', dressed(master)),
  queue3: guest('排尾', dressed(student)),
  reads2: guest('门卫', { as: 'guard', ...gapes, face: { eyes: 'wide', mouth: 'o' }, armsDo: ['cheeks', 'cheeks'] }),
  held,
  reads4: guest('老师傅', { ...master, mood: 'laugh', armsDo: ['hips', 'hips'] }),
  guard: guest('门卫', { as: 'guard', mood: 'doubt', armsDo: [{ to: 'mouth' }, 'give'], look: 1 }),
  man1: guest('外国客人', dressed(foreign)),
  man2: guest('老师傅', dressed(master)),
  man3: guest('实习学生', dressed(student)),
  bag1: bagOf('#A8623C'),
  bag2: bagOf('#5A6FA0'),
  bag3: prop('backpack', 130),
  scanner,
  light,
  bgcell1: scene(place('restaurant', { time: 'evening' }), ...[250, 750].map((x) => put(crock(130, JAR), x, 690))),
  jar,
  dish: stack(table2, prop('cucumber', 100, { x: -90, y: -60 }), at(crock(80, JAR), 90, -40)),
  eats1: eats('外国客人', foreign),
  eats2: eats('老师傅', { ...master, wears: ['goatee'] }),
  eats3: eats('实习学生', student),
  inside1: inside('#A8623C', '#E3B985'),
  inside2: inside('#5A6FA0', '#C9D6F0'),
  inside3: inside('#E0453A', '#FFD9C9'),
  touch_book1: prop('green-book', 80),
  touch_newspaper: holed,
  touch_microCamera: prop('video-camera', 70),
  touch_cosmetics: stack(prop('lotion-bottle', 82), at(words('甜', 20, { colour: '#7A3B2C' }), 0, 16)),
  touch_smallPassport1: passport('护照', '#3F4F86'),
  touch_smallPassport2: passport('隔壁', '#3E9B5B'),
  bigPassport1: paper('#3F4F86', { ...foreign, mood: 'calm' }, '护照', ['威廉·腌·三天', '萝卜岛国']),
  bigPassport2: paper('#3E9B5B', { ...foreign, wears: ['moustache'], mood: 'happy' }, '护照', ['威小廉', '隔壁酱园']),
  bigPhone: stack(
    cel(roundRect(-250, -262, 500, 524, 50), '#3D4A78'),
    cel(roundRect(-222, -226, 444, 452, 20), '#FFF3DC', { line: 5 }),
    at(words('老伴', 44), -124, -188),
    at(words('20个未接', 34, { colour: '#E0453A' }), 96, -188),
    line('M-222,-152H222', '#3D2436', 5),
    cel(roundRect(-200, -130, 290, 74, 22), '#FFFFFF', { line: 4 }),
    at(words('方子背熟没', 40), -55, -92),
    cel(roundRect(-140, -34, 340, 150, 24), '#A6E36E', { line: 4 }),
    ...['少晒太阳', '多盖被子'].map((row, i) => at(words(row, 62), 30, 6 + i * 68)),
    cel(roundRect(-200, 138, 220, 66, 22), '#FFFFFF', { line: 4 }),
    at(words('快带回来', 36), -90, 172),
  ),
  bigLicense: paper('#5A6FA0', { ...master, mood: 'happy' }, '驾照', ['陈皮', '81岁']),
  bigStudentIDCard: paper('#E0453A', { ...student, wears: [], mood: 'happy' }, '学生证', ['酱菜二班', '照片：本人']),
  smallPassport2Node: flap('#B8975A'),
  smallPhoneNode: flap('#4A5F90'),
  bulletNode: cel(ellipse(0, 0, 25, 15), '#F7B79A', { line: 4, inside: line('M-11,1H11', '#3D2436', 4) }),
  beltNode: flap('#FFFFFF'),
  touch_model: crock(84, JAR),
  touch_knife: prop('kitchen-knife', 84),
  touch_smallLicense: license,
  touch_smallPhone: stack(
    cel(roundRect(-44, -62, 88, 124, 14), '#3D4A78'),
    cel(roundRect(-35, -50, 70, 96, 6), '#FFFFFF', { line: 3 }),
    at(words('老伴', 30), 0, -24),
    at(words('20', 36, { colour: '#E0453A' }), 0, 18),
  ),
  touch_book2: stack(
    cel(roundRect(-42, -46, 84, 92, 6), '#FFFFFF', { line: 4 }),
    line('M-34,-20H34M-34,2H34M-34,24H34', '#9CC7E8', 2),
    ...[-30, -8, 14, 36].map((y) => at(words('多晒太阳', 17, { colour: '#3F4F86' }), 0, y)),
  ),
  touch_razor: prop('razor', 76),
  touch_gun: stack(prop('water-pistol', 84), fill(ellipse(-6, 2, 14, 8), '#4A2A1A')),
  touch_smallStudentIDCard: studentId,
  touch_bullet: prop('garlic', 50),
  touch_ribbon: pickle,
  banner: card.plain(
    '#F2C14E',
    [person({ ...dressed(student), mood: 'scared', pose: 'up', shadow: false }), 156, 272, { scale: 0.66 }],
    [pickle, 156, 150, { scale: 0.9 }],
    [scanner, 64, 134, { scale: 0.9, turn: 66 }],
  ),
});
