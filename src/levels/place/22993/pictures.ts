/** The yearly test of ghosts, at three in the morning: everybody only says how cute they are. */
import {
  at,
  C,
  card,
  cel,
  creature,
  dressUp,
  drop,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  live,
  monitor,
  type PersonOptions,
  phone,
  pictures,
  place,
  plaque,
  prop,
  put,
  roundRect,
  scene,
  stack,
  wet,
  words,
} from '../../../../kit/index.ts';
import {
  bench,
  earlier,
  examDesk,
  examiner,
  ghostly,
  HAUNTS,
  horror,
  huddle,
  passMark,
  underSheet,
  workDesk,
} from './hauntPictures.ts';

const roll = stack(
  cel(roundRect(-34, -22, 68, 44, 20), '#D9B98A'),
  cel(ellipse(32, 0, 9, 22), '#C49A62', { line: 3 }),
  line('M-20,22V40H-4', '#FFFFFF', 6),
);
const lock = stack(prop('unlocked', 60), line('M-20,-34L20,34', C.red, 6));
const tap_ = stack(
  cel('M-34,-16H10Q34,-16 34,10V22H14V8Q14,4 8,4H-34z', '#C9C3D6'),
  cel(roundRect(-22, -36, 30, 14, 5), C.blue),
  at(drop(22), 24, 44),
  prop('snowflake', 24, { x: -20, y: 30 }),
);
/**
 * Each row mixes numbers with a colour, so its elements are typed as a union; Number and String
 * narrow them again for at and cel without changing a value. The bricks are 28 wide and reach from
 * x -58 to 60.
 */
const bricks = stack(
  [
    [-44, 0, C.red],
    [-14, 10, C.yellow],
    [18, -4, C.blue],
    [46, 8, C.green],
  ].map(([x, y, colour]) =>
    at(
      stack(
        cel(roundRect(-14, -10, 28, 22, 4), String(colour)),
        cel(roundRect(-8, -17, 16, 8, 3), String(colour), { line: 3 }),
      ),
      Number(x),
      Number(y),
    ),
  ),
);
const monday = stack(prop('alarm-clock', 62), at(words('周一', 22, { colour: C.red }), 0, 2));
/**
 * The coloured band is wider than the paper, 70 against 60, and relies on inside to cut it off at
 * the paper's edge. Things 88 and 89 use this sheet directly, and 99 adds a warning sign to it.
 */
const sheet_ = (title: string, colour: string) =>
  stack(
    cel(roundRect(-30, -38, 60, 76, 5), '#FFFFFF', { inside: fill('M-34,-40h70v22h-70z', colour) }),
    at(words(title, 22), 0, 2),
    line('M-18,20h36', '#B9AFC6', 4),
  );
/**
 * Built once for two uses: thing 90 in the left hand of p3, and the banner.
 */
const lowPhone = stack(phone([], { height: 84 }), prop('low-battery', 36));
/**
 * The tail's tip is at (-22, 34). With the offset (30, -44) given in p3 it lands at (8, -10),
 * close to the hand that holds it.
 */
const bubble_ = stack(cel('M-44,-26H44V16H-6L-22,34V16H-44z', '#7FD66A'), at(words('在吗', 30), 0, -5));
const selfie = stack(
  phone([], { height: 90 }),
  at(head({ sex: 'f', mood: 'shock', hair: 'long' }), 0, 0, { scale: 0.32 }),
);
const leaf = stack(cel(ellipse(0, 0, 12, 5), '#FFFFFF', { line: 2.5 }), cel(ellipse(4, 0, 4, 6), C.green, { line: 2 }));
/**
 * Mixed rows as in bricks, hence the same conversions. As thing 94 they lie at y 392 in scene.ts,
 * just above the beam between the two floors, which starts at y 404 in hauntPictures.ts.
 */
const marbles = stack(
  [
    [-40, 0, C.blue],
    [-10, 8, C.green],
    [24, -2, C.red],
    [52, 8, C.yellow],
  ].map(([x, y, colour]) => stack(cel(ellipse(Number(x), Number(y), 11), String(colour), { line: 3 }))),
);
/**
 * Drawn with the bit pointing right. On p5 it is turned by 90 and scaled by 1.4, which takes the
 * tip from 52 beside the origin to about 73 below it, so he drills downwards.
 */
const drill = stack(
  cel('M-40,-18H14V12H-12L-16,44H-38L-34,12H-40z', C.orange),
  cel('M14,-10H40L52,-3L40,4H14z', '#C9C3D6'),
);
const file = stack(sheet_('未存', '#8FB8E8'), prop('warning', 30, { x: 22, y: -30 }));
const meeting = plaque('5点开会', 24, { width: 96, height: 56, ink: C.red });
const crashed = monitor(
  stack(fill(roundRect(-90, -60, 180, 110, 4), '#3F6FD8'), at(words('×_×', 56, { colour: '#FFFFFF' }), 0, -4)),
  { width: 130 },
);
/**
 * This is thing 83, the spare: no page in scene.ts wears or places it, and texts.ts gives it a
 * reply that is tied to no page.
 */
const linen = cel('M-34,40Q-40,-20 0,-42Q40,-20 34,40L17,28L0,40L-17,28z', '#F7F5FF', {
  inside: fill(ellipse(-10, -8, 4, 6) + ellipse(10, -8, 4, 6), '#3D2436'),
});

/**
 * A ghost's own page and the closing groups share these looks, so a change of dress shows in both;
 * the mirror ghost appears on its page alone. With satisfies the entries are checked as
 * PersonOptions while the keys stay exact, so a misspelt key fails to compile. The ghost of page 3
 * has no entry because it is drawn as the ready-made 'ghost' figure.
 */
const GHOSTS = {
  toilet: { sex: 'f', hair: 'long', outfit: 'gown' },
  bed: { hair: 'short', outfit: 'pyjamas', colour: '#C9D3F2' },
  school: { age: 'child', hair: 'crew', outfit: 'school' },
  mirror: { sex: 'f', hair: 'wavy', outfit: 'qipao', colour: '#B79AE8' },
  upstairs: { hair: 'spiky', outfit: 'hoodie', colour: '#B9C6E8' },
  rain: { sex: 'f', age: 'child', hair: 'twin', outfit: 'raincoat', colour: '#F2D95C' },
  office: { hair: 'receding', outfit: 'suit', colour: '#9AA6D0', legs: '#9AA6D0', wears: ['glasses'] },
} satisfies Record<string, PersonOptions>;

/**
 * The dark strokes are the tears; they come after the umbrella, which would hide them otherwise.
 */
const umbrella = stack(prop('umbrella', 120), line('M-20,-20l14,14M10,-24l8,18', '#3D2436', 5));

/**
 * The keys are the link to the other modules. bg0 to bg7 follow HAUNTS, p0 to p7 are the ghosts
 * with what they carry, and a bare number is a thing that no ghost carries. scene.ts adds names of
 * its own after an equals sign: kao=kao2 is the picture kao under the name kao2, which index.ts
 * swaps for scared2. Fourteen things are carried and six lie loose; with the spare 83 that covers
 * 81 to 101. kao and scared both bear the name 考官, the speaker in texts.ts.
 */
export default pictures('f22993', {
  ...Object.fromEntries(HAUNTS.map((haunt, i) => [`bg${i}`, haunt])),
  desk: examDesk,
  passMark,
  earlier,
  bench,
  workDesk,
  pumpkin: prop('jack-o-lantern', 84),
  teeth: stack(
    cel(roundRect(-40, -22, 80, 26, 12), '#F0506A'),
    cel('M-32,0H32L26,14L20,2L14,10L4,2L-4,10L-14,2L-20,30L-27,2z', '#FFFFFF', { line: 3 }),
  ),
  kao: creature('考官', examiner.calm),
  scared: creature('考官', examiner.scared),
  ...dressUp('p0', '厕所鬼', ghostly({ ...GHOSTS.toilet, pose: 'sit', armsDo: [{ to: [-96, 230] }, undefined] }), {
    81: ['leftHand', roll],
  }),
  ...dressUp('p1', '床下鬼', ghostly({ ...GHOSTS.bed, armsDo: [{ to: [-124, 316] }, { to: [124, 316] }] }), {
    86: ['rightHand', prop('mosquito', 60)],
    87: ['leftHand', monday],
  }),
  ...dressUp('p2', '教室鬼', ghostly({ ...GHOSTS.school, armsDo: [{ to: [-90, 176] }, { to: [90, 176] }] }), {
    88: ['leftHand', at(sheet_('点名', C.red), 0, -20)],
    89: ['rightHand', at(sheet_('小测', C.yellow), 0, -20)],
  }),
  ...dressUp(
    'p3',
    'ghost',
    { mood: 'scared', armsDo: [{ to: [-92, 236] }, { to: [92, 236] }] },
    { 90: ['leftHand', at(lowPhone, 0, -16)], 91: ['rightHand', at(bubble_, 30, -44)] },
  ),
  ...dressUp('p4', '镜中鬼', ghostly({ ...GHOSTS.mirror, armsDo: [{ to: [-100, 270] }, 'hips'] }), {
    92: ['leftHand', at(selfie, 0, -20)],
    93: ['mouth', leaf],
  }),
  ...dressUp('p5', '楼上鬼', ghostly({ ...GHOSTS.upstairs, armsDo: [{ to: [-80, 150] }, undefined] }), {
    95: ['leftHand', at(drill, 0, 10, { scale: 1.4, turn: 90 })],
  }),
  ...dressUp('p6', '下雨鬼', ghostly({ ...GHOSTS.rain, armsDo: [{ to: [-76, 176] }, { to: [76, 190] }] }), {
    96: ['leftHand', wet(prop('socks', 56))],
    97: ['feet', wet(prop('mans-shoe', 56))],
    98: ['rightHand', at(umbrella, 20, -54)],
  }),
  ...dressUp('p7', '加班鬼', ghostly({ ...GHOSTS.office, mood: 'sleep', armsDo: [{ to: [-96, 250] }, undefined] }), {
    100: ['leftHand', at(meeting, -20, -26)],
  }),
  82: lock,
  84: tap_,
  85: bricks,
  94: marbles,
  99: file,
  101: crashed,
  83: linen,
  lane: scene(
    place('lane.between', {
      size: 'full',
      time: 'night',
      without: ['chairLeft', 'line1', 'line2', 'line3', 'arch'],
    }),
    put(fill('M0,0H1000V1750H0z', '#0C0F38', { opacity: 0.62 }), 0, 0),
  ),
  horror,
  huddle: huddle([
    [760, 1100, 0.86, { ...GHOSTS.office, mood: 'cry', armsDo: [{ to: [-90, 240] }, 'cheeks'] }],
    [620, 1130, 0.9, { ...GHOSTS.toilet, mood: 'shock', pose: 'cheeks' }],
    [545, 1215, 0.94, { ...GHOSTS.bed, pose: 'eyes' }],
    [752, 1220, 0.94, { ...GHOSTS.upstairs, mood: 'shock', armsDo: [{ to: [-80, 260] }, undefined] }],
  ]),
  children: huddle([
    [800, 1330, 1, { ...GHOSTS.school, mood: 'cry', armsDo: [{ to: [-90, 150] }, { to: [-60, 130] }] }],
    [566, 1338, 0.96, { ...GHOSTS.rain, armsDo: [{ to: [-84, 150] }, { to: [-50, 130] }] }],
  ]),
  white: live('ghost', {
    mood: 'scared',
    look: -1,
    armsDo: [{ to: [-92, 212] }, { to: 'chest' }],
    holds: [prop('flashlight', 96, { turn: -45, x: -26 }), undefined],
  }),
  sheeted: creature('考官', underSheet),
  banner: card.whole('#2F2F6B', head({ ...LOOKS.ghost, mood: 'scared' }), { scale: 1.15, x: 112 }, [
    lowPhone,
    232,
    94,
    { scale: 1.3, turn: 8 },
  ]),
});
