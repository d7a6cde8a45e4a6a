/** A tea stall at the foot of the bridge in the morning fog: whoever drinks leaves one thing behind, and so does she. */
import {
  at,
  bust,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  guest,
  INK,
  line,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  place,
  prop,
  rival,
  rod,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the stall keeper in play, the closing scene, the framed picture and the banner. A
 * change here alters her in all four, so a mood or pose for one place belongs in the spread there.
 */
const MENG: PersonOptions = { sex: 'f', age: 'old', hair: 'bun', wears: ['flower'], outfit: 'granny' };
/**
 * The base for the old customer in play and at the end, and for his younger self in HIM, which
 * overrides the age and hair but keeps the moustache, outfit and colour.
 */
const REGULAR: PersonOptions = { age: 'old', hair: 'bald', wears: ['moustache'], outfit: 'tang', colour: '#3F8F7A' };
/**
 * The straw comes first in the stack, so the cup's body covers its lower end. The label is halved
 * and sits 10 below the origin: a motif of size 80 comes out at 40, which keeps it under the white
 * band that ends at -22.
 */
const cup = (colour: string, inside: Drawing) =>
  stack(
    line('M12,-44L22,-64', '#3D2436', 9),
    cel('M-32,-40H32L24,44H-24z', colour, { inside: fill('M-34,-42H34L31,-22H-31z', '#FFFFFF') }),
    at(inside, 0, 10, { scale: 0.5 }),
  );
/**
 * Handed out in turn by position modulo 5: the sixth cup starts again with the first colour, and
 * the fifteenth, at 14 % 5 = 4, gets the last.
 */
const COLOURS = ['#F2B98F', '#C9E6B0', '#FFC9DC', '#BFD9F5', '#E8D0A8'];
/**
 * The order must follow the names in index.ts, since position i becomes picture i + 1 and the
 * scene pairs it with cup i + 1. An entry put in the middle would shift the label of each cup
 * after it.
 */
const MOTIFS = [
  'speech-balloon',
  'pencil',
  'red-envelope',
  'books',
  'mobile-phone',
  'old-key',
  'mosquito',
  'socks',
  'scissors',
  'bus',
  'alarm-clock',
  'briefcase',
  'cooking',
  'mouth',
  'two-hearts',
];

/** What each of them has come to forget, and carries about. */
/** The rest of it is in the lock. */
const halfKey = stack(
  cel('M-13,-96V-26L-4,-36L4,-22L13,-32V-96z', '#F2B632'),
  cel(ellipse(0, -110, 38), '#F2B632'),
  cel(ellipse(0, -110, 15), '#8E80C4', { line: 4 }),
);
/**
 * The bubble is centred on x 0 and its tail hangs 30 below, at the left. With width 236 the edge
 * is at -118 and the tip at -124. The text isn't measured, so a longer sentence needs a larger
 * width from the caller.
 */
const says = (text: string, width: number) =>
  stack(
    cel(
      path`M${-width / 2},-66H${width / 2}V0H${-width / 2 + 40}L${-width / 2 - 6},30L${-width / 2 + 10},0H${-width / 2}z`,
      '#FFFFFF',
    ),
    at(words(text, 38), 0, -32),
  );
/**
 * The drops are part of the drawing, so they move and scale with the socks when these are hung on
 * him.
 */
const wet = stack(prop('socks', 104), line('M-26,58v16M0,64v18M24,56v14', '#5AB4F0', 8));
/** Where each hangs on him: on his arms, on his chest, in his teeth. */
const WORRIES: readonly Drawing[] = [
  says('妈！……老师', 236),
  at(note(['姓名：', '100分'], { width: 118, height: 104 }), 0, 34),
  at(prop('red-envelope', 92), -14, -34),
  // Nothing falls out of it.
  at(stack(prop('backpack', 104, { turn: 180 }), line('M-26,78v18M0,82v22M26,78v18', '#FFFFFF', 6)), -40, 74),
  at(
    stack(
      prop('mobile-phone', 96, { turn: 8 }),
      cel(ellipse(34, -44, 30, 22), '#E8303F', { line: 4 }),
      at(words('99+', 24, { colour: '#FFFFFF' }), 34, -44),
    ),
    14,
    -40,
  ),
  at(halfKey, 0, 0, { turn: 100, scale: 0.8 }),
  prop('mosquito', 116),
  at(wet, 44, 70),
  prop('scissors', 104, { turn: 60 }),
  at(note(['末班车', '开往海边'], { width: 132, height: 100 }), 0, -20),
  prop('alarm-clock', 100, { y: -40 }),
  at(note(['早会', '8点'], { width: 112, height: 100 }), 0, 6),
  stack(
    rod('M-30,0H10', '#5A4636', 16),
    cel(ellipse(44, 0, 50, 20), '#3A3346'),
    line('M24,-34q-14,-20 0,-40t0,-40M62,-36q-14,-20 0,-40t0,-40', '#6B6480', 8),
  ),
  says('其实……', 152),
];

/** The humpback bridge from over the counter; the far end is fog. */
const hump = (y: number, height: number): Drawing =>
  stack(
    cel(
      path`M-40,${y + height}Q60,${y + height * 0.5} 200,${y + height * 0.3}Q560,${y - height * 0.5} 1040,${y + height * 0.3}V${y + height + 300}H760Q740,${y + height * 0.55} 560,${y + height * 0.55}Q400,${y + height * 0.55} 380,${y + height + 300}H-40z`,
      '#8E80C4',
    ),
    line(
      path`M-40,${y + height}Q60,${y + height * 0.5} 200,${y + height * 0.3}Q560,${y - height * 0.5} 1040,${y + height * 0.3}`,
      '#E4DCF5',
      16,
    ),
  );
/**
 * Six ellipses up to 190 apart, each 300 wide, overlap into one bank from -150 to 1050, past both
 * sides of the picture. They are joined into a single path on purpose: as separate fills, the
 * half-transparent overlaps would show as brighter patches.
 */
const fog = (y: number, opacity = 0.5) =>
  fill([0, 170, 350, 540, 720, 900].map((x, i) => ellipse(x, y + (i % 2) * 16, 150, 30)).join(''), '#FFFFFF', {
    opacity,
  });

/**
 * The origin is the middle of the picture, and the wood is 28 wide on each side: 300 by 340
 * outside, 244 by 284 within. What goes inside has to be drawn for that opening, from -122 to 122
 * and from -142 to 142.
 */
const frame = (inside: Drawing) =>
  stack(
    cel(roundRect(-150, -170, 300, 340, 12), '#C98A3E'),
    cel(roundRect(-122, -142, 244, 284, 4), '#FFF0CF', { inside }),
  );
/** The two of them behind this very stall, one cup and two straws. */
/** Bald only now. */
const HIM: PersonOptions = { ...REGULAR, age: undefined, hair: 'short', hairColour: undefined };
/**
 * An explicit undefined after the spread takes the old age away again; leaving the key out would
 * keep it. The two straws start at y 74, just over the cup's rim at 112 - 40 * 0.9 = 76, so moving
 * or scaling the cup means moving them too. Drawn at full size here, it is shrunk where it is
 * used.
 */
const young = frame(
  stack(
    fill('M-130,-150H130V-96H-130z', '#F2637A'),
    fill('M-90,-150h36v54h-36zM-18,-150h36v54h-36zM54,-150h36v54h-36z', '#FFFFFF'),
    at(bust({ ...MENG, age: undefined, hairColour: undefined, mood: 'love', turns: 'right' }, 60), -62, 140, {
      scale: 0.92,
    }),
    at(bust({ ...HIM, mood: 'love', turns: 'left' }, 60), 62, 140, {
      scale: 0.92,
    }),
    line('M-8,74L-22,42M8,74L22,42', '#3D2436', 6),
    at(cup('#FFC9DC', prop('two-hearts', 60)), 0, 112, { scale: 0.9 }),
  ),
);
/**
 * The keys are the names that scene.ts and index.ts ask for. WORRIES fills worry1 to worry14, and
 * worry15 is added by hand because it is the framed picture. The order in each head list matters:
 * index.ts picks a face by number, up to 4 for loaded and meng, 2 for dozing and 1 for regular, so
 * a face put in between changes the later reactions. The stall is drawn in whole-screen
 * coordinates, which is why the scene puts it at 0, 0.
 */
export default pictures('f23439', {
  bg: scene(place('waterside.bridge', { size: 'full', time: 'dawn', weather: 'fog' })),
  ...Object.fromEntries(MOTIFS.map((motif, i) => [String(i + 1), cup(COLOURS[i % 5] ?? '#F2B98F', prop(motif, 80))])),
  gallery: ownScene(
    '#C9C6EA',
    fill('M0,240Q240,150 480,220T1000,190V600H0z', '#B4B2DE'),
    fog(250),
    hump(300, 150),
    fog(420, 0.35),
    cel('M-20,-20H1020V84H-20z', '#F2637A', {
      inside: fill(Array.from({ length: 8 }, (_, i) => path`M${i * 140},-20h70v120h-70z`).join(''), '#FFFFFF'),
    }),
  ),
  /** Both arms full: he has come to forget it all. */
  loaded: rival(
    '中学生',
    { hair: 'tuft', outfit: 'school', look: -1, armsDo: [{ to: [-128, 232] }, { to: [128, 232] }] },
    { head: ['cry', 'sad', 'doubt', 'calm', 'happy'] },
  ),
  /** He is asleep, and talks. */
  dozing: rival(
    '迟到的',
    {
      hair: 'spiky',
      outfit: 'pyjamas',
      wears: ['swimRing'],
      tilt: 10,
      armsDo: [{ to: [-120, 232] }, { to: [116, 220] }],
    },
    { head: ['sleep', 'calm', 'happy'] },
  ),
  ...Object.fromEntries(WORRIES.map((thing, i) => [`worry${i + 1}`, thing])),
  worry15: at(young, 0, 0, { scale: 0.46 }),
  meng: rival(
    '孟婆',
    { ...MENG, pose: 'give', look: 1, holds: [undefined, at(cup('#FFC9DC', prop('two-hearts', 60)), 0, -34)] },
    { head: ['smug', 'happy', 'wink', 'dizzy', 'shock'] },
  ),
  regular: rival('老主顾', { ...REGULAR, look: -1, armsDo: ['hold', 'hold'] }, { head: ['sad', 'happy'] }),
  counter: stack(
    cel(roundRect(-520, -34, 1040, 120, 8), '#B8763A'),
    cel(roundRect(-530, -44, 1060, 30, 10), '#E8A860'),
  ),
  cup: at(cup('#FFC9DC', prop('two-hearts', 60)), 0, 0, { scale: 0.62 }),

  /** Behind the same stall: one cup and two straws, and both are in her mouth. */
  again: ownScreen(
    fill('M0,0H1000V1750H0z', '#C9C6EA'),
    fill('M0,740Q240,640 480,720T1000,690V1300H0z', '#B4B2DE'),
    fog(800),
    cel('M-20,400H1020V500H-20z', '#F2637A', {
      inside: fill(Array.from({ length: 8 }, (_, i) => path`M${i * 140},400h70v120h-70z`).join(''), '#FFFFFF'),
    }),
  ),
  she: guest('孟婆', {
    ...MENG,
    mood: 'doubt',
    look: 1,
    shadow: false,
    armsDo: [undefined, { to: [74, 176] }],
  }),
  he: guest('老主顾', { ...REGULAR, mood: 'love', look: -1, shadow: false, armsDo: ['hold', 'hold'] }),
  stall: stack(
    cel('M-20,1190H1020V1760H-20z', '#D9985A', {
      inside: fill('M-20,1190H1020V1232H-20z', '#F0C084'),
    }),
    line('M440,1090L420,1010L350,1000M460,1090L444,994L354,984', INK, 14),
    line('M440,1090L420,1010L350,1000M460,1090L444,994L354,984', '#FFFFFF', 6),
    cel('M396,1076H504L488,1214H412z', '#FFC9DC', { inside: fill('M390,1076H510V1104H390z', '#FFFFFF') }),
    prop('two-hearts', 66, { x: 450, y: 1158 }),
    at(young, 690, 1160, { scale: 0.74 }),
  ),
  banner: card.plain(
    card.ground('plain', '#B4B2DE'),
    [bust({ ...MENG, mood: 'smug', look: 1 }, 120), 96, 226, { scale: 0.76 }],
    [cup('#F2B98F', prop('alarm-clock', 80)), 222, 132, { scale: 1.5, turn: 8 }],
  ),
});
