/** A bus stop under so much snow that the picture is white; whatever is warm has a colour, and an owner. */
import {
  at,
  bag,
  bus,
  cel,
  electricFan,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  INK,
  LOOKS,
  line,
  live,
  living,
  ownScreen,
  type PersonOptions,
  pictures,
  poster,
  prop,
  quilt,
  repaired,
  rod,
  roundRect,
  specks,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * For the ground farther back. It is a shade off the pure white that drift uses by default, which
 * keeps the nearer snow apart from it.
 */
const SNOW = '#F7FAFF';
/**
 * The shadow colour of the drifts, the hole, the ice block and the frost, and also the furrows in
 * the snow.
 */
const ICE = '#D3E0F2';
/**
 * What all the children start from. It is spread first wherever it is used, so later fields win
 * over it.
 */
const KID: PersonOptions = { age: 'child', outfit: 'school', shadow: false };

/**
 * The same fan at the same width of 150 as the cold one below; only the colour and the waves of
 * warm air on its right tell that it runs.
 */
const heater = stack(electricFan(150, '#FF6F4F'), line('M44,-60q18,8 30,0t30,0M44,-36q18,8 30,0t30,0', '#FF9B2E', 7));
/** Its plug lies in the snow. */
const cold = stack(
  electricFan(150, '#8FA0C8'),
  line('M-20,70Q-50,88 -74,74', INK, 6),
  cel(roundRect(-96, 64, 24, 18, 4), '#FFCB3D', { line: 4 }),
  line('M-96,68h-10M-96,78h-10', INK, 4),
);
/**
 * Painted from the back forwards: the legs start at y 36 and the tray reaches down to 42, so it
 * hides their upper ends. The embers lie on the tray, and the bars go over them.
 */
const grill = stack(
  rod('M-56,36V92M56,36V92', '#8A7FA0', 6),
  cel('M-92,-16H92L70,42H-70z', '#8A7FA0', { shade: '#6A5F82' }),
  fill(ellipse(0, -14, 84, 14), '#FF8A3D'),
  line('M-86,-16H86M-50,-26V-6M-16,-28V-2M18,-28V-2M52,-26V-6', '#5A4668', 6),
);
const runner = prop('person-running', 96);
/** Somebody's front door, and the earth that was in the way. */
const hole = stack(
  cel(ellipse(0, 0, 92, 30), '#FFFFFF', { shade: ICE }),
  fill(ellipse(0, 2, 60, 19), '#4A3348'),
  fill(ellipse(0, 8, 46, 12), '#2E2034'),
  [
    [-84, -8, 17],
    [-62, -26, 13],
    [-98, 14, 11],
    [78, -18, 16],
    [98, 4, 12],
  ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r, r * 0.75), '#A8673A', { line: 4 })),
);
/** Rolled up and tied, as one carries it to the bus. */
const roll = stack(
  cel(roundRect(-84, -40, 168, 84, 38), '#FFB84F', {
    inside: fill([-44, -8, 28, 64].map((x, i) => ellipse(x, i % 2 ? 18 : -16, 10)).join(''), '#FFF0C9'),
  }),
  cel(ellipse(-56, 2, 28, 41), '#FFD591', {
    inside: line('M-56,-22Q-34,-20 -36,4T-58,24Q-74,14 -68,-4T-54,-6', '#E0883A', 6),
  }),
  rod('M6,-40Q16,0 6,43M50,-40Q60,0 50,43', '#E8455E', 8, { line: 4 }),
);
/** It steams like soup; the sticks tell. */
const iceBox = stack(
  line('M-22,-44q-14,-16 0,-30t0,-28M4,-50q-14,-16 0,-30t0,-28M30,-44q-14,-16 0,-30t0,-28', '#FFFFFF', 8),
  [-20, 4, 26].map((x, i) => cel(roundRect(x - 5, -52 - (i % 2) * 8, 10, 40, 5), '#F0C98A', { line: 4 })),
  cel('M-42,-26H42L32,36H-32z', '#E8505F', { inside: fill('M-44,-4H44V14H-44z', '#FFFFFF') }),
);
/**
 * Joining the two ellipse paths into one string lets a single fill draw both eyes. The tooth comes
 * after the mouth, which would cover it otherwise. The banner shows the same animal at scale 0.9.
 */
const marmot = stack(
  cel('M-38,60Q-46,-10 -30,-30Q0,-56 30,-30Q46,-10 38,60z', '#C98A4E'),
  cel(ellipse(-24, -38, 9), '#A8673A', { line: 4 }),
  cel(ellipse(24, -38, 9), '#A8673A', { line: 4 }),
  fill(ellipse(-13, -18, 5) + ellipse(13, -18, 5), INK),
  cel(ellipse(0, 4, 11, 14), '#5A2A30', { line: 3.5 }),
  cel(roundRect(-6, -6, 12, 9, 2), '#FFFFFF', { line: 2.5 }),
);
/**
 * The hanging end is painted second so that it lies over the loop. The banner reuses the scarf at
 * scale 1.2.
 */
const scarf = stack(
  cel('M-54,-16Q0,12 54,-16L50,16Q0,40 -50,16z', '#E8455E'),
  cel('M14,16L38,10L44,72L20,76z', '#E8455E', { inside: line('M20,56h24', '#FFFFFF', 6) }),
);
/**
 * Its outline stays within x -170 and 162, so the push of 230 in index.ts shifts it by at least
 * two thirds of its own width.
 */
const cloud = cel(
  'M-112,40C-170,40 -166,-20 -116,-22C-108,-76 -38,-84 -12,-46C22,-88 94,-70 96,-22C150,-28 162,36 116,40z',
  '#DCE5F4',
  { shade: '#B9C6E0' },
);
/**
 * Takes the outline of a heap of snow as a path. A path for the ground has to run past both sides
 * and the bottom of the screen, as those from -20 to 1020 and down to 1760 do, or its edge line
 * would show.
 */
const drift = (low: string, colour = '#FFFFFF') => cel(low, colour, { line: 5, shade: ICE });
/**
 * Backdrop of both screens. Every second tree is raised by 30: the one at x 300 has its trunk from
 * 750 to 670 and its tip at 550, against 780, 700 and 580 for its neighbour at 170. The crown is
 * painted after the trunk and hides the top of it.
 */
const sky = stack(
  fill('M0,0H1000V1750H0z', gradient(['#E3ECF9', '#F6F9FF'], { end: 0.6 })),
  [170, 300, 690, 820].map((x, i) =>
    stack(
      line(`M${x},${780 - (i % 2) * 30}V${700 - (i % 2) * 30}`, '#C3D0E6', 12),
      cel(`M${x - 56},${740 - (i % 2) * 30}L${x},${580 - (i % 2) * 30}L${x + 56},${740 - (i % 2) * 30}z`, '#EAF1FB', {
        line: 4,
      }),
    ),
  ),
);
/**
 * Both screens lay this on last, so the snow falls in front of everything else they paint.
 */
const flakes = at(specks(46, 1000, 900, { size: 4 }), 0, 420);
/** Roof, glass and bench are wide enough for everybody, and only one of them is cold. */
const shelter = stack(
  [166, 834].map((x) => cel(roundRect(x - 9, 620, 18, 480, 4), '#C9D6EA')),
  fill('M176,640H824V940H176z', '#E6F1FC'),
  line('M176,940H824M392,640V940M608,640V940', '#BFD0E8', 7),
  line('M230,900L330,690M250,910L300,806M660,900L770,680', '#FFFFFF', 9),
  cel('M130,628H870V652H130z', '#C9D6EA'),
  drift(
    'M112,634Q116,560 200,566Q300,528 420,556Q540,520 660,552Q800,532 850,572Q896,586 888,634Q860,660 830,634Q800,668 770,636H230Q200,672 176,636Q140,660 112,634z',
  ),
  [200, 352, 620, 800].map((x) => cel(roundRect(x - 9, 1030, 18, 100, 4), '#A9B9D6')),
  cel(roundRect(150, 1006, 700, 40, 10), '#B9C8E2', { inside: fill('M140,1000H860V1018H140z', '#FFFFFF') }),
);
/**
 * The order is the depth: sky, far ground, shelter, near ground, then the furrows, which would
 * vanish under the near drift if they came before it.
 */
const stop = ownScreen(
  sky,
  drift('M-20,800Q240,750 520,790T1020,770V1760H-20z', SNOW),
  shelter,
  drift('M-20,1150Q200,1110 460,1140T1020,1120V1760H-20z'),
  line('M120,1230q80,-18 160,0M560,1250q90,-20 180,0M330,1312q80,-16 170,0', ICE, 8),
  flakes,
);
/**
 * It reads "Route 9" and "arriving right away"; the two lines below stand for small print.
 */
const timetable = stack(
  cel(roundRect(-48, -62, 96, 124, 8), '#FFFFFF', { line: 4.5 }),
  at(words('9路', 30, { colour: '#7F93BC' }), 0, -38),
  at(words('马上到', 25, { colour: '#7F93BC' }), 0, 2),
  line('M-30,26H30M-30,42H12', ICE, 6),
);
/**
 * The glass is inset by 14 on all sides. The orange strip ends at y 48, just where the glass does,
 * so resizing one means resizing the other.
 */
const screen = stack(
  cel(roundRect(-84, -62, 168, 124, 12), '#8E9BC4'),
  fill(roundRect(-70, -48, 140, 96, 5), '#FFE3A8'),
  fill('M-70,22H70V48H-70z', '#F0945A'),
);

/**
 * Blue skin is the sign for cold, and the same blue is on the grandmother's first face and on her
 * again at the end. A child who spreads this can still change the mood, as the crying one does,
 * and stays blue.
 */
const COLD: PersonOptions = { ...KID, mood: 'scared', skin: '#BFD0F5' };
/**
 * The riders of the bus, of whom only the third is warm, with a scarf in the colour of the one
 * given away. The picture called last is built from QUEUE[3], the one with spiky hair, so that
 * this child is seen again outside the bus; reordering the list would change who that is.
 */
const QUEUE: readonly PersonOptions[] = [
  { ...COLD, sex: 'f', hair: 'twin' },
  { ...COLD, hair: 'crew', mood: 'cry' },
  { ...KID, sex: 'f', hair: 'bob', hairColour: 'brown', mood: 'love', wears: [['scarf', '#E8455E']] },
  { ...COLD, hair: 'spiky' },
  { ...COLD, hair: 'fringe' },
];

/** The school bus is as cold as the street: blue children get off on one side of her, pink ones sit on the other. */
const arrival = ownScreen(
  sky,
  drift('M-20,980Q240,950 520,970T1020,960V1760H-20z', SNOW),
  at(bus({ colour: '#FFC233', sign: '学校', riders: QUEUE }), 490, 1110, { scale: 1.36 }),
  // Its door stands open.
  cel(roundRect(708, 716, 112, 336, 12), '#4A3F5C', { inside: fill('M700,1000H830V1060H700z', '#8E9BC4') }),
  [694, 800].map((x) => cel(roundRect(x, 716, 30, 330, 8), '#D6F1FB')),
  at(
    drift('M86,670Q90,628 190,634Q420,612 600,636Q800,616 880,640Q914,652 900,684Q700,700 500,684Q260,704 86,670z'),
    0,
    -34,
  ),
  drift('M-20,1110Q240,1080 520,1104T1020,1090V1760H-20z'),
  cel(roundRect(110, 1196, 320, 28, 10), '#E9EFF9'),
  [146, 396].map((x) => cel(roundRect(x - 9, 1222, 18, 92, 4), '#C9D6EA')),
  flakes,
);
/** Her jumper, on its way over somebody of eight: he has found the collar, but not the sleeves. */
const jumper = stack(
  cel('M-40,-84Q0,-66 40,-84Q62,-76 60,-44L64,60Q0,78 -64,60L-60,-44Q-62,-76 -40,-84z', '#B05CA8', {
    inside: fill(
      [-34, 0, 34].map((x) => ellipse(x, -30, 6) + ellipse(x + 14, 4, 6) + ellipse(x - 4, 40, 6)).join(''),
      '#E2A6DC',
    ),
  }),
  rod('M-56,-50Q-92,-20 -84,74', '#B05CA8', 34),
  rod('M54,-52Q80,-72 106,-50', '#B05CA8', 34),
);
/**
 * The look is spread after the common part, so a caller may override anything in it.
 */
const kid = (who: string, look: PersonOptions) => guest(who, { ...KID, ...look });
/**
 * Goes out under the name sunny. The picture named sun is another one, a plain prop of 140 instead
 * of 150.
 */
const sun = living(prop('sun', 150));

/**
 * Some keys differ from the constants of the same name: quilt is the rolled one, because the
 * imported quilt is the kit's function, which the banner calls for an open one. The grandmother
 * starts blue and scared, and her blush is absent until the second state; index.ts mends both
 * parts when she gets the colour. Heater and cold are the two states of one fan. From arrival on
 * come the pictures of the bus scene, where the shared quilt has the colour of the roll and the
 * scarf on kid2 that of the scarf, so the gifts can be recognised; recolour them together.
 */
export default pictures('f24403', {
  bg: stop,
  bao: repaired(
    'grandma',
    { pose: 'sit', mood: 'happy', shadow: false },
    { head: [{ skin: '#BFD0F5', mood: 'scared' }] },
    { blush: ['face', false, fill(ellipse(-34, 22, 18, 12) + ellipse(34, 22, 18, 12), '#FF6F86', { opacity: 0.85 })] },
  ),
  cheng: live('grandpa', { outfit: 'winter', colour: '#E8804F', mood: 'happy', pose: 'sit', shadow: false }),
  lad: guest('小伙', {
    hair: 'fringe',
    outfit: 'winter',
    colour: '#4FA8E0',
    mood: 'love',
    look: 1,
    armsDo: ['hips', { to: [92, 236] }],
  }),
  girl: guest('姑娘', { sex: 'f', hair: 'wavy', outfit: 'winter', colour: '#FF8FB0', mood: 'shy', look: -1, tilt: -6 }),
  heater,
  cold,
  quilt: roll,
  iceBox,
  extinguisher: prop('fire-extinguisher', 96),
  scarf,
  leg: prop('poultry-leg', 92),
  screen,
  runner,
  bag: bag({ width: 92, colour: '#B05CC8' }),
  blush: stack(cel(ellipse(0, 8, 36, 25), '#8A5AA8'), cel(ellipse(0, 4, 26, 16), '#FF7F96', { line: 3.5 })),
  hug: prop('two-hearts', 92),
  cloud,
  sun: prop('sun', 140),
  sunny: sun,
  cabbage: prop('leafy-green', 88),
  leaf: stack(prop('leafy-green', 72), line('M-14,-6l28,12M-12,10l24,-16', '#8A4A1E', 6)),
  grill,
  hole,
  marmot,
  block: cel(roundRect(-62, -46, 124, 96, 12), '#E6F1FC', {
    shade: ICE,
    inside: line('M-40,-24l24,-10M-44,-2l40,-16', '#FFFFFF', 7),
  }),
  frost: stack(
    cel('M-40,10Q-44,-26 -8,-30Q34,-32 40,8Q24,22 10,10Q-4,24 -16,10Q-30,22 -40,10z', '#FFFFFF', { shade: ICE }),
    cel('M-26,14h12l-6,30zM10,14h12l-6,24z', '#DDF3FF', { line: 3.5 }),
  ),
  snowman: prop('snowman-without-snow', 170),
  timetable,

  arrival,
  /** Her quilt, unfolded over a lap, and later over two. */
  shared: cel('M-112,-50Q-60,-78 0,-58Q60,-78 112,-50L126,22Q96,40 64,26T0,28T-64,26T-126,22z', '#FFB84F', {
    inside: line('M-120,-26Q-60,-52 0,-34T120,-26M-126,6Q-66,-16 0,0T126,6', '#FFD591', 15),
  }),
  // She says that she is not cold.
  giver: live('grandma', {
    outfit: 'vest',
    mood: 'happy',
    skin: '#BFD0F5',
    look: -1,
    armsDo: [{ to: [-72, 152] }, { to: [-18, 134], goes: 'over' }],
    bears: { face: cel('M-5,12H5L0,29z', '#BFE9FF', { line: 2.5 }) },
  }),
  jumper,
  kid1: kid('娃一', { hair: 'crew', mood: 'laugh', pose: 'sit' }),
  kid2: kid('娃二', {
    sex: 'f',
    hair: 'bob',
    mood: 'happy',
    pose: 'sit',
    wears: [['scarf', '#E8455E']],
  }),
  kid3: kid('娃三', { hair: 'spiky', face: { eyes: 'open' }, look: 1, tilt: 5 }),
  next: kid('娃四', {
    sex: 'f',
    hair: 'twin',
    mood: 'love',
    look: -1,
    holds: [prop('poultry-leg', 84), undefined],
    armsDo: [{ to: [-56, 180] }, 'hips'],
  }),
  last: kid('娃五', { ...QUEUE[3], look: -1, pose: 'crossed' }),
  banner: poster(
    '#8FC4EE',
    'rays',
    [at(head({ ...LOOKS.grandma, mood: 'happy' }), 0, 0, { scale: 0.86 }), 151, 62],
    [scarf, 151, 106, { scale: 1.2 }],
    [quilt(300, { colour: '#FFB84F' }), 151, 160],
    [marmot, 56, 92, { scale: 0.9 }],
    [prop('sun', 84), 250, 86],
  ),
});
