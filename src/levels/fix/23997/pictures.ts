/** A seafood market in the south, in January at twelve degrees, seen out of the freezer that four friends have scraped for their snowman. */
import {
  at,
  card,
  cel,
  ellipse,
  fill,
  groundShadow,
  guest,
  line,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  prop,
  puddle,
  put,
  repaired,
  rod,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Spread first into the looks of the friends, so that whatever follows it wins. Boots changed here
 * change in the photo, in queue and on the banner.
 */
const W: PersonOptions = { outfit: 'winter', boots: '#8A5A3C' };
/**
 * Shared by the snowman, the loose ball, the lumps in the hands and the heaps of queue, so that
 * they pass for the same snow.
 */
const SNOW = '#FFFFFF';
/** What hangs at the freezer's edge; each repair thaws a piece. */
const frost = (i: number) =>
  stack(
    cel(
      i % 2
        ? 'M-92,-34Q-60,-62 -20,-50Q20,-70 60,-48Q100,-44 90,-8Q70,6 60,40Q50,4 30,8L14,64Q4,10 -14,10Q-30,36 -36,8Q-60,12 -70,34Q-100,0 -92,-34z'
        : 'M-88,-40Q-40,-66 0,-50Q50,-64 88,-36Q98,0 70,10L56,56Q44,14 24,12Q8,36 -2,12L-24,70Q-36,16 -56,12Q-98,4 -88,-40z',
      '#F4FAFF',
      { shade: '#BFDCF2', shift: [-5, -9] },
    ),
    fill(`${ellipse(-40, -24, 7)}${ellipse(20, -30, 5)}${ellipse(52, -16, 6)}`, '#D6EAF8'),
  );
/**
 * The chest is built of two shapes that meet at y 420. They need the same filling, or the walls
 * would part from the bottom.
 */
const LINING = '#DCE8F2';
/** The same that she wears in the end. */
const goggles = stack(
  cel(roundRect(-56, -25, 112, 50, 22), '#E8455E'),
  cel(roundRect(-43, -14, 86, 28, 13), '#BDE9F2', {
    line: 3.5,
    inside: line('M-28,12L-10,-12M8,12L26,-12', '#FFFFFF', 6),
  }),
);
/** Warm snow runs. */
const drips = stack(
  fill(ellipse(0, -2, 124, 13), '#8FD0F2', { opacity: 0.8 }),
  [
    [-52, -196],
    [46, -216],
    [-66, -84],
    [-30, -34],
    [72, -52],
    [60, -112],
  ].map(([x = 0, y = 0]) => at(cel('M0,-20Q17,6 0,14Q-17,6 0,-20z', '#5FB8F0', { line: 3.5 }), x, y)),
);
/** The inside of the chest, around everything; origin in the middle of the picture. */
const chest = stack(
  // Its rim, with a seal all round and the light that is always on
  cel('M-420,-900H420V420H326V-264Q326,-326 264,-326H-264Q-326,-326 -326,-264V420H-420z', LINING, {
    shade: '#B9CBDD',
    inside: line('M-340,420V-264Q-340,-340 -264,-340H264Q340,-340 340,-264V420', '#8797B4', 9),
  }),
  cel(roundRect(-108, -374, 216, 26, 12), '#9AA6BE', { line: 4 }),
  cel('M-420,420H420V640H-420z', LINING, { shade: '#B9CBDD', shift: [0, -10] }),
  // What is written on its glass, read from inside
  at(words('海鲜冰柜', 74, { colour: '#3D7FE0' }), -30, -226, { flip: true }),
);
/** On since three years, and it warms. */
const glow = fill('M-100,-350H100L130,440H-230z', '#FFE14D', { opacity: 0.42 });
/**
 * The same rectangle as the grey tube in chest, so it covers that one exactly. Fix light hides it
 * together with glow and drips, and the grey tube comes to light; move one and the other has to
 * follow.
 */
const lit = cel(roundRect(-108, -374, 216, 26, 12), '#FFE14D', { line: 4 });
/**
 * The ice comes after the fish and the squid and covers their lower ends, so that they seem to
 * stick in it. Every second lump is 8 lower: the five stand at 0, 8, 0, 8, 0.
 */
const HIDDEN_FISH = stack(
  prop('fish', 84, { x: -176, y: -36, turn: -62 }),
  prop('squid', 80, { x: 250, y: -34, turn: 160 }),
  [-250, -120, 60, 190, 300].map((x, i) =>
    at(cel(ellipse(0, 0, 74, 26), '#FFFFFF', { shade: '#C9E2F4' }), x, (i % 2) * 8),
  ),
);
/**
 * The letters stay at size 30 whatever the width, so a longer text needs a wider plate: 148 for
 * the four characters of the chest. In box it is 120 wide and then scaled by 1.3, which makes 156.
 */
const plate = (text: string, width = 88) =>
  stack(cel(roundRect(-width / 2, -22, width, 44, 8), '#3D7FE0'), at(words(text, 30, { colour: '#FFFFFF' }), 0, 0));
/** How high it stands, and what is written below. */
const thermometer = (text: string, top: number) =>
  stack(
    cel(roundRect(-35, -74, 70, 150, 16), '#FFFDF4'),
    rod('M0,-52V22', '#FFFFFF', 13, { line: 4 }),
    line(path`M0,${top}V24`, '#E8304A', 9),
    cel(ellipse(0, 26, 15), '#E8304A', { line: 4 }),
    at(words(text, 25), 0, 58),
  );
/**
 * Takes a whole path, so that the pole and the grip of the shovel are drawn in one go with a
 * common outline.
 */
const shaft = (way: string) => rod(way, '#C98A4E', 9, { line: 4 });
/**
 * Stands with the blade up. The pole reaches y -120 and the blade begins at -116 and is drawn
 * later, so it hides the end of the pole; a shorter pole would leave a gap.
 */
const shovel = stack(
  shaft('M0,70V-120M-18,70H18'),
  cel('M-38,-116H38L34,-176Q0,-206 -34,-176z', '#B9C6DA', { inside: line('M0,-122V-170', '#8797B4', 5) }),
);
/** One that nobody has found the time to defrost. */
const icing = (w: number) =>
  cel(
    path`M${-w},-14H${w}V10Q${w - 14},30 ${w - 34},14L${w - 56},74L${w - 84},12Q${w * 0.3},30 ${w * 0.2},10L${w * 0.1},52L0,10Q${-w * 0.3},34 ${-w * 0.4},12L${-w * 0.52},86L${-w * 0.66},12Q${-w * 0.9},30 ${-w},10z`,
    '#FFFFFF',
    { shade: '#BFDCF2' },
  );
/**
 * Here w is half the width, and the origin is on the floor in the middle. With 286 and 262 the
 * body is 572 wide from y -262 to -14, and the lid is 596 wide from -292 to -246, so they overlap
 * by 16. The wheels at -236 and 236 are drawn before the body, which hides their tops.
 */
const box = (number: string, w: number, h: number) =>
  stack(
    groundShadow(w * 2.1, 26),
    [-w + 50, w - 50].map((x) => cel(ellipse(x, -12, 20), '#4A3F5C')),
    cel(roundRect(-w, -h, w * 2, h - 14, 16), '#4E9BD0', { shade: '#3A7DB0' }),
    cel(roundRect(-w - 12, -h - 30, w * 2 + 24, 46, 14), '#8FD0F2'),
    at(icing(w - 6), 0, -h - 16),
    at(plate(number, 120), 0, -h * 0.4, { scale: 1.3 }),
  );
/**
 * Common to the owner in the last scene and on the banner, so he is known again. Hair, mood and
 * pose are added in both places.
 */
const FISHER: PersonOptions = { outfit: 'apron', colour: '#3FA7D6', boots: '#3D7FE0' };
/** The four friends, as they have been dressed for the photo: two are head over heels in the ice, two come up with what they have found. */
const DIVERS: readonly PersonOptions[] = [
  { ...W, colour: '#5CB86A', hair: 'crew', armsDo: ['cheer', 'cheer'], legsDo: [{ to: [-30, 0] }, { to: [44, 40] }] },
  { ...W, sex: 'f', colour: '#F2A24F', armsDo: ['cheer', 'cheer'], legsDo: [{ to: [-46, 0] }, { to: [46, 0] }] },
];
/**
 * Its middle is 34 above the origin and it is 36 high to either side, so it ends 2 below the
 * origin and rests on the hand that holds it.
 */
const lump = cel(ellipse(0, -34, 40, 36), SNOW, { shade: '#CFE0F2' });
/**
 * Their colours are those of the two on the left in the photo, and the colours of DIVERS those of
 * the two on the right. The second has no hat in wears: queue sets one down at x 550, which is 282
 * + 268, and 356 times 1.2 above his feet. Move the finders and that hat has to be moved too.
 */
const FINDERS: readonly PersonOptions[] = [
  {
    ...W,
    sex: 'f',
    hair: 'twin',
    colour: '#FF86AE',
    wears: [['beanie', '#E8455E'], ['scarf', '#FFCB3D'], 'goggles'],
    mood: 'laugh',
    armsDo: ['cheer', 'cheer'],
    holds: [lump, undefined],
  },
  {
    ...W,
    hair: 'crew',
    colour: '#4FA8E0',
    wears: [['scarf', '#3D7FE0']],
    mood: 'laugh',
    armsDo: ['cheer', 'cheer'],
    holds: [undefined, lump],
  },
];
/**
 * A bite out of the right side of the body, drawn as a bluish patch and not cut out. Set down at y
 * -66, it reaches x 84 or so, just inside the body's edge at 88.
 */
const gap = cel('M40,-10Q90,-30 84,20Q60,44 36,24z', '#C9DFF2', { line: 4 });
/**
 * The two flags give the four states: snow1 has neither, snow2 the eyes, snow3 the missing piece,
 * snow4 both. The swaps in index.ts count on this numbering. Whatever is false adds nothing to the
 * stack. The origin is on the ground, so the states can take each other's place without a jump.
 */
const snowman = (eyes: boolean, whole: boolean) =>
  stack(
    groundShadow(190, 18),
    cel(ellipse(0, -62, 88, 70), SNOW, { shade: '#CFE0F2' }),
    !whole && at(gap, 0, -66),
    cel(ellipse(0, -168, 58, 52), SNOW, { shade: '#CFE0F2' }),
    eyes && [-20, 20].map((x) => cel(ellipse(x, -178, 8), '#3D2436', { line: 2 })),
    prop('shrimp', 42, { x: 8, y: -160, line: 3.5 }),
    line('M-24,-138Q0,-126 24,-138', '#3D2436', 5),
    prop('bucket', 76, { y: -230, turn: 176 }),
    line('M-84,-90L-130,-128M84,-90L128,-130', '#7A5A3C', 9),
  );
/**
 * The brim spans y 4 to 30 and is drawn after the crown, whose lower edge at 14 it hides. The
 * colour of the trim is what tells the white hat's owner.
 */
const hat = (colour: string, trim: string) =>
  stack(
    cel('M-56,14Q-60,-52 0,-56Q60,-52 56,14z', colour),
    cel(roundRect(-62, 4, 124, 26, 12), trim),
    cel(ellipse(0, -62, 17), trim),
  );
/**
 * A larger drop hangs it lower: the girl on the left has hers at 34 and gets it at 0 when it is
 * mended. The loose end is on the right, so the white one is flipped to have it on the left.
 */
const scarf = (colour: string, drop: number) =>
  at(stack(cel('M-50,-16Q0,10 50,-16L46,14Q0,36 -46,14z', colour), cel('M12,14L36,10L40,70L16,72z', colour)), 0, drop);
/**
 * Two patches of bare skin, from x -34 to -4 and from 4 to 34, between y -58 and -28 above the
 * feet.
 */
const ankle = stack([-1, 1].map((s) => cel(roundRect(s * 19 - 15, -58, 30, 30, 4), '#FBCBA6', { line: 4 })));
/**
 * Must keep the measures of ankle, because it takes its place on the same legs when rg_black_box
 * is mended.
 */
const leggings = stack([-1, 1].map((s) => cel(roundRect(s * 19 - 15, -58, 30, 30, 4), '#3D2F4A', { line: 4 })));

/**
 * The scene asks for these keys by name, and builds frost0, frost1 and snow1 to snow4 from
 * numbers, so renaming one breaks it there. The column of thermo rises from 24 to -14 and that of
 * thermo2 just to 14, so 38 against 10. In repaired an extra with false at the end vanishes when
 * mended, while goggles, scarf and ankle give way to a second picture. In queue the large box
 * comes after the people, and its front hides what is below the rim: the heads of the divers and
 * the legs of the finders.
 */
export default pictures('f23997', {
  bg: scene(
    place('stalls.market', { size: 'full', signs: ['带鱼', '大虾', '冰'] }),
    // Seen through glass with ice on it.
    put(fill('M-500,-875H500V875H-500z', '#E4F4FF', { opacity: 0.7 }), 500, 875, { lit: true }),
  ),
  chest,
  glow,
  lit,
  drips,
  ...Object.fromEntries([0, 1].map((i) => [`frost${i}`, frost(i)])),
  fish: HIDDEN_FISH,
  plate: plate('一号冰柜', 148),
  thermo: thermometer('12度', -14),
  thermo2: thermometer('-5度', 14),
  /** The snowman is gone, and they are head over heels in the next freezer for another one. */
  queue: ownScreen(
    '#9ADCF8',
    fill(ellipse(450, 790, 310), '#D4F1FF'),
    fill('M0,1040H1000V1750H0z', '#C9C3DE'),
    line('M0,1160H1000M0,1310H1000M220,1040L90,1400M500,1040V1400M780,1040L910,1400', '#A9A2C8', 6),
    at(box('三号', 150, 200), 860, 1080, { scale: 0.8 }),
    [-1, 1].map((side) => at(cel(ellipse(0, 0, 120, 60), SNOW, { shade: '#CFE0F2' }), 400 + side * 120, 940)),
    DIVERS.map((diver, i) =>
      at(person({ ...diver, shadow: false }), 416 + i * 246, 640, { turn: 178 + i * 8, scale: 1.1 }),
    ),
    FINDERS.map((finder, i) => at(person({ ...finder, shadow: false }), 282 + i * 268, 1160, { scale: 1.2 })),
    at(hat('#F4F1FA', '#3D7FE0'), 550, 1160 - 356 * 1.2, { scale: 1.12 }),
    at(box('二号', 286, 262), 420, 1190),
    [
      [256, 560, 22],
      [400, 530, 16],
      [540, 566, 26],
      [706, 640, 22],
      [760, 560, 14],
    ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), SNOW, { shade: '#CFE0F2' })),
  ),
  owner: guest('鱼摊老板', {
    ...FISHER,
    hair: 'receding',
    mood: 'laugh',
    look: -1,
    armsDo: [{ to: [-104, 196] }, 'hips'],
    holds: [shovel, undefined],
  }),
  lg: repaired(
    '左边的姑娘',
    { ...W, sex: 'f', hair: 'twin', colour: '#FF86AE', wears: [['beanie', '#E8455E']], mood: 'laugh' },
    {},
    {
      goggles: ['eyes', at(goggles, -54, -34, { turn: -52 }), goggles],
      red: ['face', fill(ellipse(-34, 24, 20, 13) + ellipse(34, 24, 20, 13), '#FF3F55', { opacity: 0.85 }), false],
      scarf: ['neck', scarf('#FFCB3D', 34), scarf('#FFCB3D', 0)],
      pocket: [
        'pocket',
        cel(roundRect(-22, -4, 44, 34, 6), '#E0608C', { inside: line('M-20,6h40', '#B8405E', 4) }),
        false,
      ],
    },
  ),
  lb: repaired(
    '左边的小伙',
    { ...W, hair: 'crew', colour: '#4FA8E0', wears: [['scarf', '#3D7FE0']], mood: 'happy' },
    { rightArm: [{ to: [150, 236] }] },
    {
      white: ['neck', at(scarf('#FFFFFF', 0), 0, 36, { flip: true }), false],
      fan: ['rightHand', at(prop('folding-hand-fan', 92), -38, -40, { turn: -34 }), false],
    },
  ),
  rb: repaired(
    '右边的小伙',
    { ...W, hair: 'fringe', colour: '#5CB86A', wears: [['scarf', '#E8455E']], mood: 'happy' },
    {},
  ),
  rg: repaired(
    '右边的姑娘',
    { ...W, sex: 'f', hair: 'wavy', colour: '#F2A24F', wears: ['earmuffs'], mood: 'happy' },
    { leftArm: ['hips'] },
    {
      fish: [
        'rightHand',
        at(
          stack(
            cel('M-10,-10Q14,40 -6,90T4,170L-16,168Q-34,110 -22,70T-26,-6z', '#C9D6E8', {
              inside: line('M-12,10Q0,50 -14,90', '#8FA3C0', 4),
            }),
            fill(ellipse(-12, 4, 4), '#3D2436'),
          ),
          8,
          4,
        ),
        false,
      ],
      drink: ['leftHand', prop('coconut', 64, { x: -4, y: 4 }), false],
      ankle: ['feet', ankle, leggings],
    },
  ),
  // Whose hat it is, its brim tells: it goes with the scarf.
  white: hat('#F4F1FA', '#3D7FE0'),
  red: hat('#E8455E', '#E8455E'),
  cream: stack(
    cel('M-32,-46H32L22,34H-22z', '#FFCB3D', { inside: line('M-40,-36H40', '#D9962E', 5) }),
    cel(roundRect(-18, 32, 36, 20, 5), '#FFFFFF', { line: 4 }),
    at(words('面霜', 24), 0, -6),
  ),
  snow1: snowman(false, false),
  snow2: snowman(true, false),
  snow3: snowman(false, true),
  snow4: snowman(true, true),
  melted: stack(puddle(250), prop('bucket', 76, { x: -50, y: -30, turn: 100 }), prop('shrimp', 60, { x: 40, y: -6 })),
  buttons: stack(
    [-20, 20].map((x) =>
      stack(cel(ellipse(x, 0, 17), '#5A3550'), fill(ellipse(x - 4, 0, 3) + ellipse(x + 4, 0, 3), '#FFFFFF')),
    ),
  ),
  ball: stack(cel(ellipse(0, 0, 42, 38), SNOW, { shade: '#CFE0F2' })),
  banner: card.plain(
    card.ground('rays', '#8FD8E8'),
    [snowman(true, true), 151, 206, { scale: 0.7 }],
    [
      person({
        ...W,
        sex: 'f',
        hair: 'twin',
        colour: '#FF86AE',
        wears: [['bobble', '#E8455E'], 'goggles'],
        mood: 'laugh',
      }),
      52,
      220,
      { scale: 0.48 },
    ],
    [person({ ...FISHER, hair: 'receding', mood: 'doubt', pose: 'hips' }), 250, 220, { scale: 0.48 }],
    [frost(0), 60, 4, { scale: 0.7 }],
    [frost(1), 170, 0, { scale: 0.7 }],
    [frost(0), 268, 4, { scale: 0.7 }],
  ),
});
