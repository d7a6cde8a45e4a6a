/** New Year's Eve at a round table: everybody has brought a dish and a question that may not be asked. */
import {
  at,
  burst,
  C,
  card,
  cat,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  guest,
  head,
  LOOKS,
  line,
  live,
  note,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  portrait,
  prop,
  rod,
  roundRect,
  stack,
  standIn,
  stillCat,
  stool,
  television,
  words,
} from '../../../../kit/index.ts';
import { SEATS } from './seats.ts';

/** The wall of the room on New Year's Eve. */
const wall = (width: number, height: number) =>
  stack(
    fill(path`M${-width / 2},0h${width}v${height}h${-width}z`, '#C9564A'),
    line(
      Array.from({ length: Math.ceil(width / 80) }, (_, i) => path`M${i * 80 - width / 2 + 30},0v${height}`).join(''),
      '#D4685B',
      12,
    ),
  );
/** A bowl for everybody; only the first seat has a number. */
const laid = SEATS.map(([x, y], i) => {
  // The bowl is drawn in from the seat towards the table. The table top is centred on a height of
  // 44, and the far and near rows land 52 above or below it. The seat at (100, 196) gets its bowl
  // at (70, 96), the one at (100, -84) at (70, -8).
  const [dx, dy] = [x * 0.7, 44 + (y > 44 ? 52 : -52)];
  // The four seats at the short ends, at 316 on either side, keep their own height and only move
  // inwards, to about 234. With the rule for the long sides their bowls would leave the height of
  // their seats.
  const at_ = Math.abs(x) > 260 ? [x * 0.74, y] : [dx, dy];
  // Index 0 gets the plate with the number, the others a bowl. Seats count y upwards and drawings
  // count it downwards, hence the minus sign. Both entries exist in either case, so the zeros only
  // satisfy the type.
  return at(
    i
      ? stack(
          cel('M-17,-4H17Q15,14 0,14T-17,-4z', '#FFFFFF', { line: 3.5 }),
          cel(ellipse(0, -4, 17, 5), '#F7E3BD', { line: 3 }),
        )
      : stack(cel(ellipse(0, 0, 20), '#FFF6E3', { line: 3.5 }), words('1', 26)),
    at_[0] ?? 0,
    -(at_[1] ?? 0),
  );
});
/**
 * One drawing shared by both hands of the boy and one hand of the host, so a change shows in all
 * three places.
 */
const sausage = cel(roundRect(-12, -46, 24, 76, 12), '#B5372F', {
  inside: line('M-12,-24l24,-10M-12,-2l24,-10', '#E8705A', 5),
});
/**
 * Only the widths follow the argument; the heights are fixed, with the top between -76 and -54.
 * Things put on it can therefore keep their y when the width changes. The crossed legs end at -60,
 * behind the top, which is drawn after them and hides their ends. At 190 the feet stand at about
 * 68 on either side, at 380 at about 137.
 */
const lowTable = (width = 190) =>
  stack(
    rod(path`M${-width * 0.36},0L${width * 0.3},-60M${width * 0.36},0L${-width * 0.3},-60`, '#AEB9D6', 7),
    cel(roundRect(-width / 2, -76, width, 22, 9), '#FFCB3D'),
  );
/**
 * Painted from back to front, with the bowls last so that they lie on the table top. The frame
 * from (-500, -400), 1000 by 800, is exactly what the wall covers. With the origin in its middle,
 * the seats can be used here directly, apart from the sign of y.
 */
const table = framed(
  stack(
    at(wall(1000, 800), 0, -400),
    // The floor begins behind the far chairs, and a rug lies under the table.
    fill('M-500,-180H500V400H-500z', '#A8673A'),
    line('M-500,-180H500', '#7A3F2C', 6),
    line('M-500,-110H500M-500,-20H500M-500,80H500M-500,190H500M-500,310H500', '#975A30', 5),
    cel(roundRect(-380, -160, 760, 290, 60), '#B04A40', {
      line: 4,
      inside: line(roundRect(-364, -144, 728, 258, 50), '#D98A5E', 5),
    }),
    prop('red-paper-lantern', 74, { x: 336, y: -216 }),
    cel(roundRect(-268, -140, 536, 192, 92), '#FFF1D0', { shift: [0, -12], line: 6 }),
    prop('pot-of-food', 116, { y: -34 }),
    laid,
  ),
  -500,
  -400,
  1000,
  800,
);

/**
 * A guest's looks together with the dish that goes with them; the dish may be absent, as it is for
 * 13.
 */
type Kin = readonly [look: PersonOptions, dish?: Drawing];
/**
 * Gives the pair its tuple type and lets the dish be left out, which then stands as undefined in
 * second place.
 */
const kin = (look: PersonOptions, dish?: Drawing): Kin => [look, dish];
/**
 * Keyed by the number that the notes and runs of the level use. There is no 5, because that guest
 * is the cat, which is added separately below. Numbers 8 and 11 carry the same fish on purpose of
 * the clue that names them together, so the dish alone does not tell them apart.
 */
const KIN: Record<number, Kin> = {
  1: kin({ ...LOOKS.yanLi, mood: 'smug' }, prop('bowl-with-spoon', 66)),
  2: kin({ sex: 'f', hair: 'curly', hairColour: 'red', outfit: 'flowered', mood: 'doubt' }, prop('peanuts', 62)),
  3: kin({ hair: 'receding', outfit: 'coat', colour: '#7A8FB5', mood: 'shy' }, prop('ear', 54)),
  4: kin({ sex: 'f', hair: 'bob', outfit: 'qipao', wears: ['glasses'], mood: 'talk' }, prop('dumpling', 64)),

  6: kin({ sex: 'f', hair: 'bun', outfit: 'apron', colour: '#5CC94C', mood: 'laugh' }, prop('chopsticks', 64)),
  7: kin({ age: 'child', hair: 'spiky', outfit: 'hoodie', mood: 'love' }, prop('fork-and-knife', 60)),
  8: kin({ sex: 'f', hair: 'tail', outfit: 'coat', colour: '#E8455E', mood: 'smug' }, prop('fish', 66)),
  9: kin({ hair: 'long', outfit: 'checked', wears: ['goatee'], mood: 'calm' }, prop('guitar', 74)),
  10: kin({ age: 'old', hair: 'bald', outfit: 'tang', mood: 'sleep' }, prop('teacup-without-handle', 58)),
  11: kin({ sex: 'f', hair: 'wavy', outfit: 'coat', colour: '#9B78F0', mood: 'angry' }, prop('fish', 66)),
  12: kin(
    { age: 'old', hair: 'curly', hairColour: 'white', outfit: 'suit', wears: ['bowTie', 'moustache'], mood: 'talk' },
    prop('microphone', 60),
  ),
  13: kin({
    sex: 'f',
    age: 'child',
    hair: 'twin',
    outfit: 'tang',
    colour: '#E0453A',
    wears: ['earmuffs'],
    mood: 'doubt',
  }),
  14: kin({ ...LOOKS.heManyi, mood: 'happy' }, prop('grapes', 62)),
};
/**
 * The portrait used at the table. Whatever is passed as more is spread last and replaces the usual
 * look.
 */
const seated = (id: number, more: PersonOptions = {}) => {
  // A number without an entry, such as 5, yields an empty look and no dish instead of failing on
  // undefined.
  const [look, dish] = KIN[id] ?? [{}];
  return portrait({ ...look, ...more }, dish);
};
/**
 * The legs come first so that the back board and the seat cover them; they show between the two
 * and for 12 below the seat, which ends at 28.
 */
const chair = stack(
  rod('M-26,-30V40M26,-30V40', '#7A3F2C', 5, { line: 3 }),
  cel(roundRect(-34, -44, 68, 30, 10), '#9A5A3C', { line: 3 }),
  cel(roundRect(-36, 8, 72, 20, 8), '#B5713F', { line: 3 }),
);
/** Knees at the ears: the stools are those of the children. */
const moved = (id: number, more: PersonOptions = {}): PersonOptions => {
  // The same fallback as for the portraits: an unknown number gives a person with no set look and
  // empty hands.
  const [look, dish] = KIN[id] ?? [{}];
  // The dish goes into the second hand. Since more comes last, it can replace even the pose and
  // what is held: the aunt keeps the hair, flowers and peanuts of 2, but her doubt becomes a
  // laugh.
  return { ...look, pose: 'squat', holds: [undefined, dish], ...more };
};

/**
 * The guests are generated from the table of kin under their own numbers, and the cat fills the
 * gap at 5. The backs run from back1 to back14; index 13, the fourteenth, is a small stool instead
 * of a chair. The other names are looked up by the scene, where childSeat serves twice. The bowls
 * on the great table leave the stretch between -132 and 132 free, since the cat sits in the middle
 * there.
 */
export default pictures('f23958', {
  wall: table,
  ...Object.fromEntries(Object.keys(KIN).map((id) => [id, seated(Number(id))])),
  5: standIn(stillCat('sit', { mood: 'smug' })),
  ...Object.fromEntries(
    Array.from({ length: 14 }, (_, i) => [
      `back${i + 1}`,
      i === 13 ? at(stool({ width: 96, colour: C.teal }), 0, 46, { scale: 0.62 }) : chair,
    ]),
  ),
  boy: live('chengGuo', {
    pose: 'sit',
    mood: 'smug',
    look: -1,
    shadow: false,
    armsDo: [{ to: [-64, 170] }, { to: [64, 170] }],
    holds: [sausage, sausage],
  }),
  childSeat: stack(
    rod('M-84,-50L-96,0M84,-50L96,0', '#C98A4E', 12),
    cel(roundRect(-110, -74, 220, 30, 13), C.teal, { line: 6 }),
  ),
  low: stack(lowTable(), prop('beverage-box', 46, { x: 66, y: -96 })),
  stools: stack([C.red, C.teal, C.blue].map((colour, i) => at(stool({ width: 62, colour }), i * 62 - 62, (i % 2) * 6))),
  envelope: prop('red-envelope', 74),
  television: television({ width: 108 }),
  party: ownScreen(
    at(wall(1000, 1000), 500, 0),
    cel(roundRect(240, 440, 520, 330, 8), '#A8673A'),
    cel(roundRect(260, 460, 480, 290, 4), '#2B2357', {
      inside: stack(
        at(burst(13, 50, '#FFD95E'), 336, 560),
        at(burst(11, 40, '#FF9CC0'), 668, 540),
        at(burst(9, 24, '#9FE0F7'), 690, 660),
      ),
    }),
    [182, 818].map((x) => prop('red-paper-lantern', 120, { x, y: 520 })),
    fill('M0,900H1000V1750H0z', '#A8673A'),
    line('M0,900H1000', '#7A3F2C', 8),
    line('M0,1010H1000M0,1140H1000M0,1290H1000', '#975A30', 6),
  ),
  // Laid for fourteen.
  great: stack(
    cel('M-350,-20H350L370,150H-370z', '#FFF6E3', { shade: '#E6D3B8' }),
    cel(roundRect(-366, -46, 732, 40, 18), '#E8A765'),
    [-300, -216, -132, 132, 216, 300].map((x) => [
      cel(path`M${x - 26},-66h52q-2,26 -16,28h-20q-14,-2 -16,-28z`, '#FFFFFF', { line: 4 }),
      rod(path`M${x + 32},-44v-40`, C.red, 4),
    ]),
  ),
  guest5: cat('sit', { mood: 'smug' }),
  napkin: cel('M-34,-30Q0,-14 34,-30L26,26L0,48L-26,26z', '#FFFFFF', {
    line: 4,
    inside: line('M-30,10H30M-14,-30V40M14,-30V40', '#F0808E', 5),
  }),
  feast: stack(
    lowTable(380),
    at(note([], { width: 250, height: 112 }), 0, -44),
    at(words('座位表', 42), 0, -22),
    prop('pot-of-food', 130, { y: -128 }),
    [-120, 124].map((x) => prop('fish', 92, { x, y: -104 })),
    prop('grapes', 64, { x: 172, y: -96 }),
    prop('dumpling', 62, { x: -176, y: -94 }),
  ),
  host: live('chengGuo', { pose: 'squat', mood: 'laugh', holds: [sausage, undefined] }),
  aunt: guest('大姑', moved(2, { mood: 'laugh', look: -1 })),
  yanLi: live('yanLi', { pose: 'squat', mood: 'laugh', look: 1, holds: [undefined, prop('bowl-with-spoon', 84)] }),
  wedding: stack(
    cel(
      'M-170,-84H170Q190,-84 190,-60V50Q190,74 166,74H-20L-60,124L-58,74H-166Q-190,74 -190,50V-60Q-190,-84 -170,-84z',
      '#FFFFFF',
      { line: 6 },
    ),
    words('啥时候结婚？', 56, { colour: '#E0453A' }),
  ),
  banner: card.whole(
    '#B5483F',
    head({ sex: 'f', hair: 'curly', hairColour: 'red', mood: 'shock' }),
    { x: 112, y: 92, scale: 1.25 },
    [prop('dumpling', 92), 112, 142, { turn: -8 }],
    [stack(cel('M-46,-32H46V22H-14L-36,42L-30,22H-46z', '#FFFFFF'), at(words('工…', 36), 0, -6)), 242, 62],
  ),
});
