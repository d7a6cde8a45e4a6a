/** Fourth floor of an old block, one in the morning; the whole house walks in its sleep, with bowls. */
import {
  at,
  bottle,
  C,
  cabinet,
  card,
  cel,
  clock,
  door,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  INK,
  line,
  MOODS,
  note,
  ownHands,
  ownScene,
  type PersonOptions,
  path,
  person,
  picture,
  pictures,
  place,
  plaque,
  polygon,
  potLid,
  prop,
  put,
  repaired,
  rollingPin,
  roundRect,
  scene,
  slipper,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * `more` is spread last and replaces whole options. A caller who passes a `without` of his own has
 * to name the fridge and the cupboard again, because the lists are not merged. The cupboard is
 * left out of the room since it is a picture of its own here, which the last scene has to push
 * aside.
 */
const kitchen = (more: Parameters<typeof place>[1] = {}) =>
  place('kitchen.small', { time: 'night', things: 'furniture', without: ['fridge', 'cupboard'], ...more });
/**
 * One bowl for many hands; whoever holds it sets the size with a scale, from 1.1 for the heads
 * around the pot to 2.4 for one's own hands. A change here shows in the sleeper, the queue, the
 * stairs and the roof alike.
 */
const bowl = prop('bowl-with-spoon', 70);
/** Somebody with flour on her hands has pushed here. */
const palm = stack(
  fill(ellipse(0, 0, 15, 17), '#FFFFFF'),
  line('M-11,-12L-15,-30M-4,-16L-5,-38M5,-16L6,-37M12,-10L18,-27M13,4L26,-6', '#FFFFFF', 7),
);
/**
 * Both palm prints lie left of the middle, at x -62 and -60, which fits the push to the right by
 * 90 that the last scene makes. They come after the cabinet in the stack, or its doors would cover
 * them. The plant is part of the picture and so travels along when the cupboard moves.
 */
const cupboard = stack(
  cabinet({ width: 190, height: 300, rows: 1, columns: 2 }),
  at(palm, -62, -176, { turn: 12 }),
  at(palm, -60, -106, { turn: 20 }),
  prop('potted-plant', 66, { y: -330 }),
);
/**
 * Needs no mask: the dark is one very thick ring. A stroke of 760 on a radius of 660 reaches from
 * 280 to 1040, which leaves a round hole of radius 280 and covers even the corners, about 640 from
 * the centre. The golden ring, from 274 to 290, hides the seam. `behind` comes first, so that it
 * is seen through the hole.
 */
const glass = (...behind: Parameters<typeof stack>) =>
  stack(behind, line(ellipse(500, 400, 660), '#241C3A', 760), line(ellipse(500, 400, 282), '#C9A24A', 16));
/**
 * The two entries of `holds` are the two hands, and the second stays empty. His feet are bare
 * because the slipper is a sprite of its own, which the hole scene lays beside him. The banner
 * uses the same look for its head, so a change of hair or mood shows there too.
 */
const sleeper: PersonOptions = {
  hair: 'short',
  outfit: 'pyjamas',
  mood: 'sleep',
  pose: 'give',
  shoes: 'bare',
  holds: [at(bowl, 0, 0, { scale: 1.6 }), undefined],
};
/** His uniform is on back to front: no tie, no buttons, and the label under his chin. */
const guard: PersonOptions = {
  hair: 'short',
  outfit: 'tee',
  colour: '#3F5183',
  legs: '#2E3A66',
  mood: 'sleep',
  pose: 'hold',
  weight: 0.6,
  bears: {
    chest: stack(
      line('M0,-60V70', '#2E3A66', 5),
      cel(roundRect(-17, -40, 34, 20, 3), '#FFFFFF', { line: 3.5 }),
      at(words('XL', 14, { colour: '#C93A50' }), 0, -30),
    ),
  },
};
/**
 * The plate is the same on both sides, so it is enough to flip the words to have the whole badge
 * back to front. The same drawing serves as the thing on the guard's chest and as the picture for
 * clue 9, which keeps the two alike.
 */
const badge = stack(
  cel(roundRect(-34, -15, 68, 30, 5), '#FFFFFF', { line: 4 }),
  at(words('保安', 22, { colour: '#2F5FA8' }), 0, 0, { flip: true }),
);
/** A phone as large as the screen, with room for a heading and a line to type. */
const phone = stack(
  cel(roundRect(-330, -450, 660, 900, 52), '#241C3A', { line: 7 }),
  fill(roundRect(-304, -424, 608, 848, 30), '#E9EDF6'),
  fill(roundRect(-304, -424, 608, 92, 30), '#FFFFFF'),
  fill(roundRect(-304, -370, 608, 38, 0), '#FFFFFF'),
  line('M-304,-332H304', '#C9CFE0', 4),
  fill(roundRect(-304, 322, 608, 102, 30), '#FFFFFF'),
  fill(roundRect(-304, 322, 608, 40, 0), '#FFFFFF'),
  line('M-304,322H304', '#C9CFE0', 4),
);
/**
 * The row is 604 wide and the phone's screen 608, so 2 units stay free on either side. The line
 * below starts at x -186, which leaves 116 units without a line at the left, more than the 84 that
 * a group's picture takes up.
 */
const entry = stack(fill(roundRect(-302, -62, 604, 124, 0), '#FFFFFF'), line('M-186,60H302', '#DDE1EC', 3));
/**
 * `send` and `idle` both come from here and differ in nothing but the colour. Size and lettering
 * are therefore the same, and one can take the place of the other without a jump.
 */
const button = (colour: string) =>
  stack(cel(roundRect(-74, -38, 148, 76, 20), colour), at(words('发送', 32, { colour: '#FFFFFF' }), 0, 2));
/**
 * The phone in scene.ts asks for these pictures by key, 'a' and then the name of the writer, as in
 * a303 or a504. Another neighbour who is to write needs an entry under such a key. Picture 5, the
 * clue of the closed eyes, is made the same way.
 */
const face = (look: PersonOptions) =>
  stack(cel(roundRect(-38, -38, 76, 76, 16), '#FFFFFF', { line: 4 }), at(head(look), 0, 8, { scale: 0.46 }));
/** The picture of a group: three of its heads. */
const several = (colour: string, ...looks: PersonOptions[]) =>
  stack(
    cel(roundRect(-42, -42, 84, 84, 18), colour, { line: 4 }),
    looks.map((look, i) => at(head(look), [-18, 18, 0][i] ?? 0, [-6, -6, 26][i] ?? 0, { scale: 0.24 })),
  );
/**
 * Order matters, for the crowd is picked by index. asks and fed take the remainder by 4, so number
 * 4 is the first neighbour again: fed(4) starts from the curly woman and replaces her hair, age,
 * outfit and colour, but her sex stays 'f'. sated takes the index as it is and has no such wrap.
 */
const NEIGHBOURS: readonly PersonOptions[] = [
  { outfit: 'pyjamas', colour: '#7FA3D9', hair: 'curly', sex: 'f' },
  { outfit: 'vest', colour: '#F2B44C', hair: 'short', wears: ['glasses'] },
  { outfit: 'bathrobe', colour: '#E58FB0', hair: 'bun', sex: 'f' },
  { outfit: 'onesie', colour: '#6FB38A', hair: 'fringe' },
];
/**
 * `more` is spread last and wins over the neighbour's look and the pose alike. In bgapron asks(1,
 * …) passes two undefined hands and so stands there without a bowl. On the stairs the indices run
 * to 4, and the hindmost looks like the first one.
 */
const asks = (i: number, more: PersonOptions = {}) =>
  person({
    ...NEIGHBOURS[i % 4],
    mood: 'sleep',
    pose: 'give',
    holds: [at(bowl, 0, 0, { scale: 1.3 }), undefined],
    ...more,
  });
/** The queue on the roof goes as far as the water tank. */
const queue = [3, 2, 1, 0].map((i) =>
  put(asks(i), 250 + (3 - i) * 120, 560 + (3 - i) * 56, { scale: 0.42 + (3 - i) * 0.16 }),
);

/** The landing at the height of a bowl: what is hungry stands in the dark, what is empty in the light. */
const flat = (x: number, number: string, colour: string) =>
  at(door({ width: 230, height: 470, colour, label: number }), x, 668, { scale: 1.24 });
/**
 * Painted from back to front: upper wall, lower wall, floor, and then whatever the caller adds.
 * The floor begins at y 668, and two other drawings rely on that number: flat sets its doors
 * there, and the light in gap lies from 652 to 668. Whoever moves the floor has to move them too.
 */
const landing = (...more: Parameters<typeof stack>) =>
  ownScene(
    fill('M0,0H1000V780H0z', '#3F3A66'),
    fill('M0,400H1000V668H0z', '#4F6F73'),
    line('M0,400H1000', '#6F9490', 9),
    fill('M0,668H1000V780H0z', '#57486A'),
    line('M0,668H1000', INK, 7),
    more,
  );
/**
 * One colour at three strengths, 0.78, 0.05 and 0.2, so what lies under it stays visible, unlike
 * under the solid fills of a background. It is drawn in the coordinates of a whole background,
 * 1000 by 780 from the corner and not around a middle, which is why scene.ts places it at 0, 0.
 */
const dark = fill(
  'M0,0H1000V780H0z',
  gradient([
    ['#1A1538', 0.78],
    ['#1A1538', 0.05],
    ['#1A1538', 0.2],
  ]),
);
/** Somebody stands behind the door and does not dare to move. */
const gap = stack(
  fill('M584,652H796V668H584z', '#FFE08A'),
  fill('M560,668H820L900,780H500z', '#FFE08A', { opacity: 0.35 }),
  fill('M646,650h34v20h-34zM706,650h34v20h-34z', '#2A2148'),
  fill('M640,668h44l10,112h-76zM702,668h44l26,112h-76z', '#2A2148', { opacity: 0.5 }),
);

/**
 * The dumplings follow the bowl in the stack and so lie on top of it. The remainder lifts every
 * second one by 8: their heights are -22, -30 and -22, which makes a small heap with its tip in
 * the middle.
 */
const full = stack(
  prop('bowl-with-spoon', 84),
  [-20, 4, 24].map((x, i) => prop('dumpling', 36, { x, y: -22 - (i % 2) * 8, line: 3 })),
);
/**
 * A copy with an empty list of signs; MOODS.sleep itself is left as it was, so the sleepers who
 * simply have the mood 'sleep' are not affected. sated and fed put the happy mouth into this face,
 * which gives closed eyes and a smile.
 */
const asleep = { ...MOODS.sleep, signs: [] };
/**
 * The index has to be from 0 to 3. Beyond that the spread adds nothing, without an error, and a
 * sleeper without hair or outfit of his own is the result. Pose, arms and bowl repeat those in
 * fed, because both sorts sit on the same stairs at dawn: fed is painted into the background,
 * while these two are placed by scene.ts. Change them together.
 */
const sated = (i: number, tilt: number) =>
  guest(`睡着的${i}`, {
    ...NEIGHBOURS[i],
    mood: 'sleep',
    face: { ...asleep, mouth: MOODS.happy.mouth },
    pose: 'sit',
    tilt,
    shadow: false,
    armsDo: [{ to: [-30, 130] }, { to: [30, 130] }],
    holds: [at(full, 30, -8), undefined],
  });
/** Six floors of dumplings: the handles are as thick as ever, between them little is left. */
const worn = stack(
  cel(roundRect(-190, -17, 380, 34, 16), '#A8522F'),
  cel('M-132,-44H-92Q-56,-12 0,-11Q56,-12 92,-44H132V44H92Q56,12 0,11Q-56,12 -92,44H-132z', '#F2B25C', {
    inside: stack(
      line('M-132,-20H-84Q-50,0 0,0T84,-20H132M-132,18H-88M88,18H132', '#D08F3E', 5),
      fill(ellipse(-112, 2, 12, 17) + ellipse(112, 0, 11, 17), '#FFFFFF'),
    ),
  }),
);
/** The whole house, with full bowls and closed eyes. */
const fed = (i: number, x: number, y: number, scale: number, more: PersonOptions = {}) =>
  at(
    person({
      ...NEIGHBOURS[i % 4],
      mood: 'sleep',
      face: { ...asleep, mouth: MOODS.happy.mouth },
      pose: 'sit',
      tilt: i % 2 ? -13 : 13,
      shadow: false,
      armsDo: [{ to: [-30, 130] }, { to: [30, 130] }],
      holds: [at(full, 30, -8), undefined],
      ...more,
    }),
    x,
    y,
    { scale },
  );
/** The stairs from the front: the higher, the longer asleep. */
const STAIRS = [344, 418, 492, 566, 640, 714];
/** First sun on the landing. Everybody has eaten. */
const morning = ownScene(
  fill('M0,0H1000V780H0z', gradient(['#E8A66C', '#F6CF96'])),
  fill('M0,440H1000V700H0z', '#7FB39A'),
  line('M0,440H1000', '#5F9480', 9),
  fill(polygon([720, 0], [960, 0], [560, 700], [260, 700]), '#FFFFFF', { opacity: 0.25 }),
  fill('M0,690H1000V780H0z', '#A8734E'),
  line('M0,690H1000', INK, 6),
  STAIRS.map((y, i) =>
    stack(
      cel(path`M${650 - i * 12},${y}H1040V${y + 84}H${650 - i * 12}z`, '#B58A6C', { line: 5 }),
      cel(path`M${642 - i * 12},${y - 12}H1040V${y + 8}H${642 - i * 12}z`, '#FFE6C4', { line: 5 }),
    ),
  ),
  // Fifth floor: there was no room left on the stairs.
  cel('M330,190H1040V216H330z', '#FFE6C4', { line: 5 }),
  fed(0, 424, 244, 0.6),
  fed(1, 546, 244, 0.6, { outfit: 'tee', colour: '#3F5183', legs: '#2E3A66', wears: [] }),
  at(potLid(), 542, 44, { turn: -6, scale: 0.62 }),
  fed(2, 668, 244, 0.6, { hair: 'short', sex: 'm', outfit: 'pyjamas', colour: '#9ADBC4' }),
  fed(3, 790, 244, 0.6),
  fed(4, 912, 244, 0.6, { hair: 'twin', age: 'child', outfit: 'pyjamas', colour: C.pink }),
  cel(roundRect(140, 150, 180, 546, 6), '#8A5B4A'),
  fill(roundRect(140, 170, 160, 526, 2), '#FFF6DC'),
  at(plaque('404', 32, { colour: '#FFD468' }), 276, 112),
);
/** Out of the pot one sees the whole house. */
const fromThePot = ownScene(
  fill('M0,0H1000V780H0z', '#5A6076'),
  cel(ellipse(500, 400, 330), '#4A3A66', { line: 10 }),
  fill(ellipse(500, 400, 306), '#6A5A8E'),
  fill(ellipse(500, 380, 70), '#FFE9A8', { opacity: 0.8 }),
  Array.from({ length: 8 }, (_, i) =>
    at(
      stack(at(head({ ...NEIGHBOURS[i % 4], mood: 'sleep' }), 0, 0, { scale: 0.92 }), at(bowl, 74, 40, { scale: 1.1 })),
      500 + 262 * Math.sin((i * Math.PI) / 4),
      400 - 262 * Math.cos((i * Math.PI) / 4),
      { turn: i * 45 },
    ),
  ),
);
/**
 * bgapron and cook both start from this look and override what differs, such as the apron in place
 * of the pyjamas. The small head a402 for the phone does not use it but repeats sex and hair, so
 * another haircut has to be entered there as well.
 */
const me: PersonOptions = { sex: 'f', hair: 'bob', outfit: 'pyjamas', colour: '#F2A65A' };

/**
 * The keys are the names by which scene.ts and index.ts ask for a picture. A background is 'bg'
 * and the name of its scene; small, up, again, guard and last have none, since `backs` in scene.ts
 * lends them another's. The bare numbers are the ids of the clues in index.ts. 4, 8, 13 and 14 are
 * missing here because they belong to choices and to a rule. Several keys share one drawing on
 * purpose: lid, hat, 1 and 11 are the same pot lid, for that is what the guard wears as a hat.
 */
export default pictures('f22001', {
  bgkitchen: scene(kitchen()),
  bggroup: landing(flat(250, '401', '#5F7A6A'), flat(690, '402', '#8A5B4A'), gap),
  dark,
  second: guest('第二个', {
    ...NEIGHBOURS[2],
    mood: 'sleep',
    pose: 'give',
    holds: [undefined, at(bowl, 0, 0, { scale: 1.7 })],
  }),
  bgnoise: ownScene(
    fill('M0,0H1000V780H0z', '#4A4470'),
    fill('M0,590H1000V780H0z', '#5A4660'),
    line('M0,590H1000', '#3D2436', 7),
    at(door({ width: 230, height: 440, colour: '#8A5B4A', label: '402' }), 500, 592),
    cel(ellipse(500, 300, 15), '#C9A24A'),
    at(cabinet({ width: 180, height: 130, rows: 1, columns: 2 }), 250, 606),
    at(prop('potted-plant', 76), 220, 440),
    at(prop('key', 44), 290, 462),
    at(clock({ hour: 1, size: 92 }), 250, 230),
    at(picture('ewe', { width: 120, height: 96 }), 750, 260),
    at(prop('umbrella', 100), 780, 560),
    at(slipper(90, C.pink), 690, 660),
  ),
  bghole: ownScene(at(scene(place('stairs.landing', { time: 'night', things: 'none' })), 500, 390)),
  bgroof: scene(
    place('rooftop.flat', { time: 'day', things: 'none', without: ['chair', 'crate', 'washing'] }),
    ...queue,
    put(ownHands({ holds: [at(bowl, 40, -40, { scale: 2.4 })] }), 500, 760),
  ),
  bgstairs: ownScene(
    fill('M0,0H1000V780H0z', gradient(['#2E2956', '#5A5288'])),
    fill(ellipse(560, 60, 260, 120), '#FFE9A8', { opacity: 0.25 }),
    [0, 1, 2, 3, 4, 5].map((i) =>
      cel(path`M${230 + i * 112},${600 - i * 70}H1040V790H${230 + i * 112}z`, i % 2 ? '#7A6FA6' : '#8579B2', {
        line: 5,
      }),
    ),
    [4, 3, 2, 1, 0].map((i) => at(asks(i), 290 + i * 112, 604 - i * 70, { scale: 0.62 })),
    at(note(['9号'], { width: 130, height: 150, turn: 6, size: 54 }), 668, 566),
    at(ownHands({ holds: [at(bowl, 40, -40, { scale: 2.4 })] }), 440, 770),
  ),
  bgguests: fromThePot,
  bgapron: landing(
    flat(500, '402', '#8A5B4A'),
    at(asks(0), 250, 770, { scale: 1.1 }),
    at(asks(1, { holds: [undefined, undefined] }), 620, 700, { scale: 1.2 }),
    at(person({ ...me, outfit: 'apron', wears: ['chef'], mood: 'scared', pose: 'up' }), 500, 760, { scale: 1.15 }),
    at(asks(2), 800, 770, { scale: 1.1, flip: true }),
  ),
  bgdawn: morning,
  sated1: sated(1, -12),
  sated2: sated(2, 14),
  bag: prop('handbag', 84),
  cook: guest('402', {
    ...me,
    mood: 'shy',
    look: -1,
    wears: ['flour'],
    gloves: '#FFFFFF',
    bears: { chest: fill(ellipse(0, 0, 24, 18), '#FFFFFF'), belly: fill(ellipse(8, 0, 20, 26), '#FFFFFF') },
    armsDo: [{ to: [-62, 138] }, { to: [62, 300] }],
    holds: [at(full, 0, -16, { scale: 1.15 }), undefined],
  }),
  granny: guest('404', {
    age: 'old',
    sex: 'f',
    hair: 'bun',
    outfit: 'granny',
    mood: 'shock',
    look: 1,
    armsDo: [{ to: [-96, 180] }, { to: [96, 180] }],
    holds: [at(worn, 96, 0, { scale: 0.6 }), undefined],
  }),
  rice: stack(
    cel('M-44,40Q-52,0 -34,-34Q-42,-52 -26,-56H26Q42,-52 34,-34Q52,0 44,40z', '#FFF6E3'),
    line('M-34,-34H34', C.red, 6),
    at(words('米', 40, { colour: C.red }), 0, 6),
  ),
  chain: stack(
    line('M-60,0Q0,50 60,4', INK, 15, { dash: '3 15' }),
    line('M-60,0Q0,50 60,4', '#E9C25A', 8, { dash: '3 15' }),
  ),
  peephole: ownScene(glass()),
  bar: stack(cel(roundRect(0, -18, 500, 36, 18), '#F0553A'), fill(roundRect(14, -11, 472, 7, 3), '#FF9A7A')),
  sleeper: guest('梦游的', sleeper),
  /** Held right before the peephole, so that one sees how it is. */
  nearBowl: stack(
    cel(ellipse(0, 0, 270, 262), '#3F9BEA', { inside: fill(ellipse(-30, -30, 250, 240), '#6DB8F5') }),
    cel(ellipse(0, 0, 216, 208), '#D9ECFA', { inside: fill(ellipse(26, 30, 200, 190), '#F4FAFF') }),
    line('M-120,-70Q-30,-150 80,-120M-140,10Q-20,-70 120,-40M-110,90Q0,20 130,50', '#BFDDF2', 16),
    prop('spoon', 250, { x: 40, y: 40, turn: 10 }),
    prop('sparkles', 90, { x: -90, y: -90 }),
    [-1, 1].map((side) =>
      cel(roundRect(side * 246 - 34, 40, 68, 104, 34), '#FFD3B0', {
        inside: line(path`M${side * 246 - 14},60h28`, '#F2B08A', 6),
      }),
    ),
  ),
  guardian: repaired('保安', guard, {}, {}),
  badge,
  cupboard,
  pin: rollingPin(),
  /** From the sink to the cupboard, and no further. */
  flour: stack(
    [0, 1, 2, 3].map((i) =>
      at(
        fill(`${ellipse(-10, 0, 18, 10)}M14,-7H22Q31,-7 31,0Q31,7 22,7H14z`, '#FFFFFF'),
        116 - i * 62,
        i % 2 ? 13 : -13,
      ),
    ),
  ),
  lid: potLid(),
  spoon: prop('spoon', 90, { turn: 128 }),
  vinegar: bottle('醋', { height: 100, colour: '#6A3A2A' }),
  torch: prop('eggplant', 90, { turn: 120 }),
  hat: potLid(),
  /** Pulled down over his eyes. */
  hatLow: stack(
    cel('M-74,44Q-78,-52 0,-56Q78,-52 74,44z', '#C9D3E2', { shift: [-8, -8] }),
    cel(roundRect(-84, 36, 168, 18, 9), '#E4EAF2'),
    cel(ellipse(0, -64, 13), '#3D2436'),
  ),
  slip: stack(slipper(70, C.red)),
  a303: face({ sex: 'f', hair: 'bun', mood: 'scared' }),
  a201: face({ hair: 'short', wears: ['glasses'], mood: 'scared' }),
  a504: face({ sex: 'f', hair: 'twin', mood: 'scared' }),
  aguard: face({ as: 'guard', mood: 'sleep' }),
  a402: face({ sex: 'f', hair: 'bob', mood: 'doubt' }),
  all: several(C.orange, { sex: 'f', hair: 'bun' }, { hair: 'short', wears: ['glasses'] }, { as: 'guard' }),
  small: several(
    C.purple,
    { sex: 'f', hair: 'bun' },
    { hair: 'short', wears: ['glasses'] },
    { sex: 'f', hair: 'twin' },
  ),
  phone,
  rim: line(roundRect(-313, -433, 626, 866, 40), '#241C3A', 22),
  entry,
  back: line('M10,-20L-12,0L10,20', '#3D2436', 9),
  send: button('#5CC96F'),
  idle: button('#B9BED0'),
  1: potLid(),
  2: prop('spoon', 80),
  3: bottle('醋', { height: 90, colour: '#6A3A2A' }),
  5: face({ mood: 'sleep' }),
  6: slipper(80, C.red),
  7: prop('bowl-with-spoon', 80),
  9: badge,
  10: prop('eggplant', 80),
  11: potLid(),
  12: prop('zzz', 70),
  banner: card.plain(
    '#5A4A86',
    [fill(ellipse(0, 0, 88), '#B8D8C4'), 150, 90],
    [head(sleeper), 150, 76, { scale: 0.98 }],
    [prop('bowl-with-spoon', 92), 150, 146],
    [stack(line(ellipse(0, 0, 190), '#241C3A', 204), line(ellipse(0, 0, 88), '#C9A24A', 12)), 150, 90],
  ),
});
