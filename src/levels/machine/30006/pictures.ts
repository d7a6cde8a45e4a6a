/** The floating market straight from above; half of it floats more than it should. */
import {
  at,
  cel,
  clipTo,
  creature,
  type Drawing,
  durian,
  ellipse,
  fill,
  gradient,
  LOOKS,
  line,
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
  rubberDuck,
  stack,
  words,
} from '../../../../kit/index.ts';

/** A ring on the water, as one sees it from a bridge. */
const ripple = (r: number) => line(ellipse(0, 0, r), '#FFFFFF', 5, { opacity: 0.5 });
/**
 * Lays a darker disc, shifted by 4 and 8, under the thing and a ring of radius r + 4 around it.
 * The thing comes last, or the ring would run across it. r has to be a little more than half the
 * size of the thing: the default 40 does for fruit of up to 76, whose half is 38, while the durian
 * of 88 asks for 46 and the turtle of 104 for 54. The swimming ring reaches 40 + 12 = 52 with half
 * its stroke, hence its 58.
 */
const afloat = (thing: Drawing, r = 40) =>
  stack(fill(ellipse(4, 8, r), '#2F7F95', { opacity: 0.3 }), ripple(r + 4), thing);

/**
 * Bubbles as x, y and radius. The foam goes through the list twice, first with outlines, then in
 * plain white one unit smaller, which paints over the lines where bubbles overlap and leaves the
 * outer edge. So neighbours have to overlap: the first two lie about 34 apart, with radii of 24
 * and 26. From -50 - 24 = -74 to 52 + 23 = 75 they span the bathwater, which runs from -74 to 74.
 */
const SUDS = [
  [-50, 62, 24],
  [-18, 52, 26],
  [20, 54, 27],
  [52, 64, 23],
  [-44, 94, 27],
  [0, 92, 38],
  [44, 94, 27],
] as const;
/** One cloud of foam. */
const foam = stack(
  SUDS.map(([x, y, r]) => cel(ellipse(x, y, r), '#FFFFFF', { line: 4 })),
  SUDS.map(([x, y, r]) => fill(ellipse(x, y, r - 1), '#FFFFFF')),
  line('M-56,70q8,-14 22,-8M6,66q12,-12 24,0M-26,104q12,10 26,0', '#BFDCEF', 5),
);
/** A bathtub from above with somebody in it up to the foam; 190 × 320. */
const tub = (look: PersonOptions): Drawing =>
  stack(
    fill(roundRect(-82, -142, 190, 320, 92), '#2F7F95', { opacity: 0.3 }),
    cel(roundRect(-95, -160, 190, 320, 92), '#FFFFFF', { shade: '#D5DCEC' }),
    line(roundRect(-86, -151, 172, 302, 84), '#F4C95D', 8),
    cel(roundRect(-74, -138, 148, 276, 72), '#9BDCEB', { line: 4, shift: [8, 8] }),
    clipTo(at(person({ shadow: false, ...look }), 0, 154, { scale: 0.78 }), roundRect(-200, -300, 400, 360, 60)),
    foam,
  );
/** She comes at full speed. */
const wake = stack(
  [-1, 1].map((side) =>
    stack(
      line(path`M0,-188Q${side * 112},-184 ${side * 122},-40T${side * 142},150`, '#FFFFFF', 10, { opacity: 0.85 }),
      line(path`M${side * 118},40Q${side * 124},120 ${side * 104},196`, '#FFFFFF', 9, { opacity: 0.7 }),
    ),
  ),
);
/**
 * Later entries win: the mood replaces that of the common look, the towel replaces its whole list
 * of clothes, and whatever stands in more can replace either. A list given there is not added to
 * the old one. The tub switches off the shadow by itself; the bather at the feast is drawn without
 * a tub and has to do so on her own.
 */
const landlady = (mood: PersonOptions['mood'], more: PersonOptions = {}): PersonOptions => ({
  ...LOOKS.landlady,
  mood,
  wears: ['towel'],
  ...more,
});

/**
 * The outline from above, bow at the top and the same on both sides of x = 0. keelUp uses it three
 * times: as a shadow, as the cream hull, and in red at 0.94 on top, which leaves a cream rim of
 * about 12 at the bow (196 against 184). Rudder and screw are painted before the hull, so it hides
 * their upper ends. A change of this path moves all three layers, but not the keel, whose ends at
 * -172 and 158 are set by hand.
 */
const HULL = 'M0,-196Q34,-140 64,-50Q96,80 42,160Q0,180 -42,160Q-96,80 -64,-50Q-34,-140 0,-196z';
/** A boat upside down, from above: red paint up to the waterline, keel, rudder and screw in the air. */
const keelUp = (...on: Drawing[]): Drawing =>
  stack(
    at(fill(HULL, '#2F7F95', { opacity: 0.3 }), 10, 14),
    cel(roundRect(-9, 150, 18, 52, 5), '#8A5A4A'),
    [-1, 1].map((side) => at(cel(ellipse(0, 0, 22, 9), '#F4C95D', { line: 4 }), side * 22, 188, { turn: side * 24 })),
    cel(HULL, '#FFF6E3'),
    at(
      cel(HULL, '#E0584F', {
        line: 4,
        inside: line('M0,-190Q-66,-60 -40,170M0,-190Q66,-60 40,170', '#B93F42', 5),
      }),
      0,
      0,
      { scale: 0.94 },
    ),
    rod('M0,-172V158', '#8A5A4A', 13),
    on,
  );
/**
 * Shared by the seller in the water and the debtor at the feast, so that one knows him again. Both
 * spread it first and add mood, look and arms after it; the debtor also puts a straw hat in place
 * of the empty list.
 */
const boatman: PersonOptions = { as: 'farmer', wears: [], hair: 'crew', shadow: false };

/** The landing stage, where a crate waits for the rent. */
const jetty = stack(
  fill('M0,1262H1000V1276H0z', '#2F7F95', { opacity: 0.35 }),
  cel('M-20,1270H1020V1800H-20z', '#C98F5A', {
    inside: stack(Array.from({ length: 17 }, (_, i) => line(path`M${20 + i * 62},1270V1800`, '#A8703F', 5))),
  }),
  at(
    stack(
      cel(roundRect(-66, -34, 132, 76, 8), '#E9B879', { inside: fill(roundRect(-54, -22, 108, 52, 5), '#8A5A3A') }),
      line('M-50,-4H50M-50,14H50', '#6E4530', 4),
    ),
    216,
    1304,
  ),
  at(plaque('交水果租 送泡澡', 38, { colour: '#E8455E' }), 520, 1312),
);
/**
 * The wavelets are scattered by arithmetic on i instead of chance, so the picture comes out the
 * same each time. For i = 1, x is 31 + 271 = 302 and y is 380 + 17 + 97 = 494; the squares keep
 * them from falling into rows. With the remainders, y stays between 380 and 1419. What is passed
 * in comes last and covers them, as the jetty does from 1270 down.
 */
const river = (...more: Parameters<typeof stack>) =>
  ownScreen(
    gradient(['#8FDAD8', '#6CC6D4', '#4FA9C4']),
    Array.from({ length: 70 }, (_, i) =>
      line(
        path`M${(i * i * 31 + i * 271) % 980},${380 + ((i * i * 17 + i * 97) % 1040)}q18,-12 36,0t36,0`,
        '#FFFFFF',
        5,
        { opacity: 0.3 },
      ),
    ),
    more,
  );
/**
 * The keys are the names that scene.ts writes before the equals sign: "apple=picture" and
 * "apple=wanted" both show the apple from here. The crab on the wreck is turned by 98 because the
 * scene turns the wreck by -98, so it ends upright. The seller is cut off at y = 2, where the ring
 * of water begins to hide the edge. In the bath the fruit comes first, then the hull over its
 * lower half, then the river over the hull. Its rows mix text and numbers, so String and Number
 * restore the types, and the order within a row matters.
 */
export default pictures('f30006', {
  bg: river(jetty),
  /** In the water up to his chest, both hands on the bow. */
  seller: creature(
    '船老板',
    stack(
      fill(ellipse(0, 4, 120, 34), '#2F7F95', { opacity: 0.35 }),
      clipTo(
        at(person({ ...boatman, mood: 'cry', look: -1, armsDo: [{ to: [-104, 236] }, { to: [-78, 262] }] }), 0, 170),
        roundRect(-170, -340, 340, 342, 0),
      ),
      line(ellipse(0, 4, 92, 20), '#FFFFFF', 7, { opacity: 0.85 }),
      line('M-130,16q16,-12 32,0M98,16q16,-12 32,0', '#FFFFFF', 7, { opacity: 0.7 }),
    ),
  ),
  /** Its last air comes up, and somebody has already moved in. */
  wreck: keelUp(
    at(prop('crab', 92), 0, 40, { turn: 98 }),
    ...[
      [92, -70, 15],
      [112, -40, 10],
      [104, 10, 19],
      [124, 44, 11],
      [96, 84, 13],
    ].map(([x = 0, y = 0, r = 0]) =>
      stack(cel(ellipse(x, y, r), '#D8F6FA', { line: 4 }), fill(ellipse(x - r / 3, y - r / 3, r / 4), '#FFFFFF')),
    ),
  ),
  /** Whoever has moved in lets the rest. */
  toLet: stack(
    rod('M0,20V58', '#A8673A', 7, { line: 4 }),
    at(plaque('招租', 34, { colour: '#FFCB3D' }), 0, 0, { turn: -6 }),
  ),
  fang: creature(
    '方冬梅',
    at(stack(wake, tub(landlady('smug', { armsDo: [{ to: [-104, 180] }, { to: [104, 180] }] }))), 0, 0, { scale: 0.7 }),
  ),
  apple: afloat(prop('red-apple', 72)),
  tomato: afloat(prop('tomato', 68)),
  mango: afloat(prop('mango', 74)),
  peach: afloat(prop('peach', 72)),
  orange: afloat(prop('tangerine', 72)),
  banana: afloat(prop('banana', 76)),
  durian: afloat(durian(88), 46),
  turtle: creature('老乌龟', afloat(prop('turtle', 104), 54)),
  ring: afloat(
    stack(rod(ellipse(0, 0, 40), '#FFFFFF', 24), line(ellipse(0, 0, 40), '#E8455E', 24, { dash: '31 32' })),
    58,
  ),
  duck: stack(prop('egg', 50, { x: -78, y: 26 }), rubberDuck()),
  bill: cel(roundRect(-100, -33, 200, 66, 12), '#FFF6E3'),
  /** In the evening the rent is eaten, and the debtor sits in it. */
  feast: ownScreen(
    gradient(['#FFD7A0', '#FFB08A', '#F79A92']),
    fill(ellipse(500, 820, 250), '#FFF0B8', { opacity: 0.75 }),
    cel('M-20,900Q120,760 300,850Q420,800 560,870Q720,740 1020,880V960H-20z', '#8FA9C9', { line: 5 }),
    cel('M-20,900H1020V1780H-20z', '#4FA9C4'),
    Array.from({ length: 26 }, (_, i) =>
      line(path`M${(i * 271) % 960},${930 + ((i * 97) % 430)}q18,-12 36,0t36,0`, '#FFFFFF', 6, { opacity: 0.4 }),
    ),
  ),
  /** What he owed comes back on a fork. */
  debtor: creature(
    '船老板',
    person({
      ...boatman,
      wears: ['strawHat'],
      mood: 'talk',
      face: { signs: ['tears', 'blush'] },
      look: 1,
      armsDo: [{ to: [-108, 172] }, { to: [30, 150] }],
    }),
  ),
  bather: creature(
    '方冬梅',
    person({
      ...landlady('happy'),
      shadow: false,
      look: -1,
      armsDo: [{ to: [-132, 250] }, { to: [104, 214] }],
      holds: [
        stack(rod('M30,-4L-60,8', '#C9D3E4', 7, { line: 4 }), prop('peach', 56, { x: -58, y: 14, turn: -20 })),
        prop('kitchen-knife', 92, { y: -42, turn: 222 }),
      ],
    }),
  ),
  /** His own boat, right side up again: the largest bowl of fruit salad on the river. */
  bath: stack(
    [
      ['mango', -236, 112, -12, -44],
      ['peach', 226, 110, 12, -44],
      ['tangerine', -66, 92, 0, -62],
      ['red-apple', 92, 96, 8, -62],
      ['red-apple', -156, 104, 8, -40],
      ['peach', 10, 100, -8, -40],
      ['tangerine', 150, 104, 10, -36],
      ['banana', -80, 100, 30, -26],
      ['mango', 76, 104, -24, -26],
    ].map(([name, x, size, turn, y]) =>
      prop(String(name), Number(size), { x: Number(x), y: Number(y), turn: Number(turn) }),
    ),
    cel('M-400,-44Q-330,8 -200,8H200Q330,8 400,-44Q372,150 250,244H-250Q-372,150 -400,-44z', '#E0584F', {
      shade: '#B93F42',
      inside: line('M-380,60Q-300,92 -180,92H180Q300,92 380,60', '#B93F42', 6),
    }),
    line('M-394,-34Q-330,14 -200,14H200Q330,14 394,-34', '#FFF6E3', 18),
    at(plaque('水果捞', 64, { colour: '#FFCB3D' }), 0, 122),
    fill('M-520,214Q-210,186 0,214T520,214V420H-520z', '#4FA9C4'),
    line('M-500,214Q-200,188 0,214T500,214', '#FFFFFF', 8, { opacity: 0.8 }),
  ),
  paid: at(
    stack(cel(roundRect(-64, -38, 128, 76, 8), '#FFF6E3'), at(words('已付', 44, { colour: '#3F9A48' }), 0, 0)),
    0,
    0,
    { turn: -8 },
  ),
  /** All arrows point to it. */
  goal: stack(
    fill(ellipse(0, 0, 66), '#FFFFFF', { opacity: 0.35 }),
    line(ellipse(0, 0, 66), '#FFFFFF', 6, { dash: '14 12' }),
    [45, 135, 225, 315].map((turn) =>
      at(cel('M-9,-74h18v22h12L0,-30L-21,-52h12z', '#FFE08A', { line: 4 }), 0, 0, { turn }),
    ),
    at(words('收', 46, { colour: '#FFFFFF', line: 8 }), 0, 0),
  ),
  pen: prop('knot', 54),
  banner: poster(
    '#6FC4D2',
    'plain',
    [rod(ellipse(0, 0, 126, 66), '#F0BE58', 9), 150, 100],
    [at(tub(landlady('smug', { armsDo: [{ to: [-104, 180] }, { to: [104, 180] }] })), 0, 0, { scale: 0.72 }), 150, 122],
    [prop('red-apple', 56), 50, 96],
    [prop('banana', 58), 250, 100],
    [prop('peach', 50), 76, 152],
    [prop('tangerine', 50), 226, 152],
  ),
});
