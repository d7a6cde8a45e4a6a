/** Twenty past seven: three sisters before one curtain with flowers, and behind it the school bus. */
import {
  anchors,
  at,
  bust,
  C,
  card,
  cel,
  clipTo,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  head,
  line,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  plaque,
  prop,
  rod,
  roundRect,
  row,
  skippingRope,
  stack,
  thermos,
  tooling,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by bus, caps, boots and rope handles. The rope in the tray and the laces take the same
 * green and yellow, so one can see where the rope has gone.
 */
const YELLOW = '#FFC62E';
/**
 * Painted onto the kit's figures as forehead and fists, so a shade other than their skin would
 * show as a patch.
 */
const SKIN = '#FBCBA6';
/** Cut at midnight, with the left hand: slanting, with a gap, and one corner bald. */
const cutFringe = (hair: string) =>
  stack(
    rod('M26,-60Q34,-84 50,-84M14,-62Q14,-90 24,-98', hair, 6, { line: 3.5 }),
    fill('M-58,21Q-60,-44 0,-60Q64,-58 58,21z', SKIN),
    cel(
      'M-68,20Q-74,-64 0,-68Q34,-67 50,-50L40,-42L32,-50L22,-36L14,-46L6,-58L-4,-14L-14,-24L-22,4L-32,-8L-40,26L-50,10L-58,38z',
      hair,
      { line: 5 },
    ),
    cel('M70,20Q72,-20 62,-34L54,-20L58,8z', hair, { line: 5 }),
    line('M28,-34l4,-7M40,-28l4,-7M46,-40l4,-6M36,-18l4,-6M50,-14l4,-6', hair, 4),
  );
/** The third has no cap on, and looks like somebody's sister. */
const KIDS: readonly PersonOptions[] = [
  { hair: 'short', mood: 'doubt', wears: [['cap', YELLOW]] },
  { sex: 'f', hair: 'twin', mood: 'doubt', wears: [['cap', YELLOW]] },
  { sex: 'f', hair: 'curly', hairColour: 'red', mood: 'laugh', look: -1 },
];
/**
 * One outline for sky, clip and frame, so that they cannot come apart.
 */
const WINDOW = 'M196,56H804V440H196z';
/** The school bus, as close as it gets; a child at every pane. */
const bus = stack(
  fill(WINDOW, '#BFE8F8'),
  clipTo(
    stack(
      cel('M90,76H910V470H90z', YELLOW),
      KIDS.map((kid, i) => {
        // Panes at 302, 500 and 698, each 176 wide, which leaves 22 between them and keeps all
        // three inside the window.
        const x = 302 + i * 198;
        const look: PersonOptions = { age: 'child', outfit: 'school', ...kid };
        return stack(
          cel(roundRect(x - 88, 100, 176, 206, 16), '#7FB8D8', { shift: [0, 8] }),
          clipTo(at(bust(look), x, 326, { scale: 0.88 }), roundRect(x - 86, 102, 172, 202, 15)),
        );
      }),
      fill('M90,338H910V352H90zM90,368H910V376H90z', '#3D2436'),
      at(plaque('校车', 40, { colour: C.red }), 302, 404),
    ),
    WINDOW,
  ),
);
const windowFrame = stack(rod(WINDOW, '#FFF6E3', 24, { line: 5 }), cel(roundRect(166, 436, 668, 30, 8), '#FFF6E3'));
/**
 * Five petals of radius 12 sit 15 from the middle, so neighbours overlap and the flower reaches 27
 * out. Joined into one path they take a single fill. Of i only odd or even matters: white or
 * yellow.
 */
const flower = (x: number, y: number, i: number) =>
  stack(
    fill(
      [0, 72, 144, 216, 288]
        .map((turn) =>
          ellipse(x + Math.cos((turn * Math.PI) / 180) * 15, y + Math.sin((turn * Math.PI) / 180) * 15, 12),
        )
        .join(''),
      i % 2 ? '#FFFFFF' : '#FFE07A',
    ),
    fill(ellipse(x, y, 9), '#F2724E'),
  );
/**
 * The flag only leaves out flowers round the hole; the hole itself is part of the shape, so the
 * two have to be given together.
 */
const flowered = (shape: string, holed = false) =>
  cel(shape, '#E8557D', {
    inside: stack(
      line('M160,40V436M440,40V436M520,40V436M600,40V436M680,40V436M760,40V436M840,40V436', '#C23A62', 6),
      Array.from({ length: 27 }, (_, i) => {
        // Three rows of nine, with every odd i 50 lower. As nine is odd, the stagger turns over
        // from row to row: i = 1 is at (240, 160), and i = 10 below it at (240, 236).
        const [x, y] = [160 + (i % 9) * 80, 110 + Math.floor(i / 9) * 126 + (i % 2) * 50];
        // The box is wider than the hole, as a flower reaches beyond its middle. It empties the
        // columns 640, 720 and 800 down to y 360, so i = 24 at (640, 362) stays.
        return !(holed && x > 570 && x < 830 && y > 100 && y < 360) && flower(x, y, i);
      }),
    ),
  });
/**
 * Goes on last: from y 26 to 42, it hides the upper edge of the curtains at 40.
 */
const pole = rod('M90,34H910', '#8A5A3C', 16);
/** Drawn back on the left, where the bus waits. */
const tiedBack = stack(
  flowered('M110,40H250Q244,210 172,300Q196,380 190,436H110z'),
  rod('M108,300Q140,316 176,298', C.yellow, 12, { line: 4 }),
);
/** On the right it hangs across the window; then a head scarf is missing. */
const flowers = (holed: boolean) => {
  // Each T mirrors the control point before it, so the hem swings down and up by turns until x
  // 400, where the z closes the shape.
  const foot = 'Q800,452 760,436T680,436T600,436T520,436T440,436T400,436';
  // Runs the other way round than the curtain, down its left side first, and so the fill leaves it
  // open; turned round, it could fill up with cloth. It spans x 590 to 818 and the third pane 610
  // to 786, so the child without a cap is the one to be seen.
  const hole = 'M590,140L612,240L596,344L700,322L818,340L790,250L806,150L690,120z';
  return stack(flowered(`M400,40H880V436${foot}z${holed ? hole : ''}`, holed), tiedBack, pole);
};
/** Each a little less than was meant. */
const bad = (look: PersonOptions): PersonOptions => ({ sex: 'f', hair: 'bob', hairColour: 'brown', ...look });
const jagged = cutFringe('#8A5238');
/** What all of them had on their heads last night. */
const bowl = cel('M-58,14Q-60,-50 -20,-56V-66H20V-56Q60,-50 58,14z', '#58B4F0', {
  inside: stack(line('M-60,0H60', '#FFFFFF', 7), line('M-24,-54H24', '#2F7FC0', 5)),
});
/** In a hand, and the fist round it. */
const held = (thing: Drawing, size = 13) => stack(thing, cel(ellipse(0, 0, size), SKIN, { line: 4.5 }));
/** One for each foot of somebody who looks so. */
const shod = (look: PersonOptions, shoe: Drawing) => {
  // Only x is taken from the anchors. The look has to be the one the figure is dressed in, or the
  // shoes may miss the feet.
  const { leftFoot, rightFoot } = anchors(look);
  return stack(at(shoe, leftFoot[0], 6, { flip: true }), at(shoe, rightFoot[0], 6));
};
/**
 * A whole shoe with its toe to the right, which is why shod() flips the left one.
 */
const SOLE = 'M-22,10C-26,-20 10,-20 16,-6C34,-5 34,10 30,10z';
const runner = cel(SOLE, '#3D8FE0', {
  line: 5,
  inside: stack(line('M-30,7H40', '#FFFFFF', 6), line('M-4,-12l10,8', '#FFFFFF', 4)),
});
/** Its lace has gone to somebody's hair: the tongue hangs out. */
const gaping = stack(cel('M-8,-10Q-6,-40 12,-36Q26,-30 14,-6z', '#FF7A8A', { line: 4 }), runner);
const plimsoll = cel(SOLE, '#FFFFFF', { line: 5, inside: line('M-30,7H40', '#D9CFE6', 5) });
/** From the side, with laces and a rubber toe. */
const canvasShoe = stack(
  cel('M-50,20V-30Q-34,-22 -18,-32L4,-10Q46,-8 48,20z', '#FFFFFF', {
    inside: stack(fill('M26,-20H60V30H26z', '#E4DDF0'), line('M-14,-16l12,-10M-4,-8l12,-10', '#5C8FC4', 5)),
  }),
  cel(roundRect(-53, 14, 106, 13, 6), '#8FC4F0', { line: 4 }),
);
const boot = cel('M-18,10V-34H12V-8C32,-7 32,10 27,10z', YELLOW, {
  line: 5,
  inside: line('M-24,-26H20', '#E0962A', 5),
});
const badge = (text: string) =>
  stack(cel(roundRect(-26, -13, 52, 26, 5), '#FFFFFF', { line: 3.5 }), at(words(text, 20), 0, 1));
const cards = stack(
  cel(roundRect(-18, -24, 36, 48, 4), '#FFFFFF'),
  at(words('cut', 20), 0, 0),
  line('M0,-24q8,-12 16,-4', '#C9C3D6', 5),
);
/** Of cardboard, a drawing rolled up in it. */
const tube = at(
  stack(
    line('M-18,-46Q-56,0 -18,50', '#8A5A3C', 6),
    cel('M-13,-60V-88Q0,-98 13,-88V-60z', '#FFFFFF', { line: 4, inside: line('M-4,-92V-60', '#E8557D', 5) }),
    cel(roundRect(-19, -62, 38, 126, 5), '#D9A066', { line: 5, inside: line('M-10,-70V70', '#F2C994', 6) }),
    cel(roundRect(-23, -68, 46, 18, 6), '#8A5A3C', { line: 4 }),
    cel(roundRect(-23, 52, 46, 18, 6), '#8A5A3C', { line: 4 }),
    at(words('画', 26), 0, 2),
  ),
  0,
  0,
  { turn: 14 },
);
/** Eight times round, with a bow, and a handle at each end. */
const laces = (look: PersonOptions) => {
  // The bow is the same on both feet; i only turns the loose end outwards, to -52 on the left and
  // 52 on the right, where the handle begins.
  const { leftFoot, rightFoot } = anchors(look);
  return stack(
    [leftFoot, rightFoot].map(([x], i) =>
      at(
        stack(
          rod('M-16,-8Q0,2 16,-8M-16,2Q0,12 16,2M0,-8Q-30,-34 -22,-10T0,-8Q30,-34 22,-10T0,-8', C.green, 6, {
            line: 3,
          }),
          rod(i ? 'M4,0Q34,24 52,8' : 'M-4,0Q-34,24 -52,8', C.green, 6, { line: 3 }),
          rod(i ? 'M52,8L76,-2' : 'M-52,8L-76,-2', YELLOW, 11, { line: 4 }),
        ),
        x,
        -2,
      ),
    ),
  );
};
/**
 * Placed on both sides without a flip, since the word in it would be mirrored; only the turn
 * changes sign.
 */
const honk = stack(
  cel('M-34,0L-20,-9L-22,-26L-5,-18L8,-30L15,-16L32,-16L24,0L34,13L16,14L8,28L-5,18L-22,25L-20,9z', '#FFFFFF', {
    line: 4,
  }),
  at(words('嘀', 28, { colour: C.red }), 0, 1),
);
const pad = cel(roundRect(-16, -18, 32, 36, 12), C.purple, { line: 5 });
/**
 * Has the pink and the flowers of the curtain it is cut from, so a new pattern there needs one
 * here.
 */
const scarf_ = cel('M-76,12C-84,-60 -40,-96 0,-96C40,-96 84,-60 76,12L60,44Q58,-22 0,-26T-60,44z', '#E8557D', {
  inside: stack(flower(-44, -36, 1), flower(6, -64, 0), flower(54, -34, 1), flower(-70, 20, 0), flower(72, 22, 0)),
});
/**
 * Handed to dressUp and to shod() alike, so figure and shoes are reckoned from one stance.
 */
const SMALL = bad({ age: 'toddler', hair: 'twin', outfit: 'kid', mood: 'happy', armsDo: ['give', 'wave'] });
const MIDDLE = bad({
  age: 'teen',
  hair: 'tail',
  outfit: 'vest',
  mood: 'smug',
  look: 1,
  armsDo: [{ to: [-74, 176] }, { to: [76, 176] }],
});
/** She holds on to the curtain. */
const BIG = bad({ hair: 'long', outfit: 'vest', mood: 'cry', armsDo: ['hips', { to: [112, 300] }] });
const flask = thermos(44, { kind: 'cup' });
/**
 * A dark line of 10 under a pink one of 5 leaves 2.5 of dark on either side as its outline.
 */
const ring = stack(line(ellipse(0, 0, 16, 12), '#3D2436', 10), line(ellipse(0, 0, 16, 12), C.pink, 5));

/** Seen from so near, the corner has a longer one. */
const lock = (hair: string) => cel('M71,34Q76,-12 62,-34L50,-16L46,16L52,30L60,44z', hair, { line: 5 });
/** What the photographer made of them: one fringe, four times. */
const photo = (x: number, y: number, colour: string, look: PersonOptions, hair: string, ...more: Drawing[]) => {
  // Anchors count height upwards and drawings count downwards, hence the minus signs. The shift by
  // 1.72 times the face's height puts the face at y + 24 whatever the age: one 200 up is drawn 344
  // higher and moved 344 down. With something on the head it goes to y + 70, to leave room above.
  const places = anchors(look);
  // Centred on x, y. With the photos 364 apart across and 456 down, 28 stay free between them
  // either way.
  const frame = roundRect(x - 168, y - 214, 336, 428, 8);
  return stack(
    fill(frame, colour),
    clipTo(
      at(
        stack(
          person({ ...look, shadow: false }),
          at(stack(cutFringe(hair), lock(hair)), places.hair[0], 35 - places.hair[1]),
          more.map((drawing) => at(drawing, places.hair[0], -places.hair[1])),
        ),
        x,
        y + (more.length ? 70 : 24) + 1.72 * places.face[1],
        { scale: 1.72 },
      ),
      frame,
    ),
    line(frame, '#3D2436', 6),
  );
};

/**
 * The curtain is not in the background but comes as whole and holed, drawn to one measure, so that
 * one can take the other's place. In each dressUp the last list is what a slot shows until its
 * thing is given: 20 is the cut fringe first, then the scarf. Numbers after the spreads replace
 * what these gave under the same key, so they have to stay below.
 */
export default pictures('f24266', {
  bg: ownScene(
    '#BFC6F2',
    fill(
      Array.from({ length: 40 }, (_, i) =>
        ellipse((i % 10) * 110 + (i > 9 && i < 20 ? 55 : 0), 40 + Math.floor(i / 10) * 140, 7),
      ).join(''),
      '#D6DBFA',
    ),
    bus,
    windowFrame,
    cel('M-20,560H1020V800H-20z', '#D9A877', {
      inside: line('M0,630H1000M0,706H1000M240,560V630M620,560V630M420,630V706M820,630V706', '#BD8A5A', 5),
    }),
    cel('M-20,540H1020V566H-20z', '#FFF6E3'),
  ),
  photos: ownScreen(
    '#FFF6E3',
    photo(318, 656, '#5FA8E8', bad({ age: 'toddler', hair: 'twin', outfit: 'kid', mood: 'laugh' }), '#8A5238'),
    photo(682, 656, '#E8606A', bad({ age: 'teen', hair: 'tail', outfit: 'school', mood: 'smug' }), '#8A5238'),
    photo(318, 1112, '#FFD45C', bad({ hair: 'long', outfit: 'dress', colour: '#8FB8E8', mood: 'shock' }), '#8A5238'),
    photo(
      682,
      1112,
      '#7CCB8A',
      { hair: 'short', outfit: 'shirt', mood: 'love' },
      '#3F3350',
      at(bowl, 34, -50, { turn: 20, scale: 0.86 }),
    ),
  ),
  whole: flowers(false),
  holed: flowers(true),
  /** It does not stop. */
  horn: stack(
    cel(
      'M-96,4L-62,-8L-78,-36L-40,-28L-26,-52L0,-30L30,-52L42,-28L80,-38L66,-8L98,2L66,14L80,40L42,30L28,52L0,32L-28,52L-42,30L-80,40L-64,14z',
      '#FFFFFF',
    ),
    at(words('嘀嘀！', 36, { colour: C.red }), 4, 2),
  ),
  stool: stack(rod('M-44,0L-34,-50M44,0L34,-50', '#B8763A', 10), cel(roundRect(-62, -66, 124, 20, 8), '#F2A24E')),
  dog: onFeet(prop('poodle', 104)),
  bowl: at(bowl, 0, 0, { scale: 0.62, turn: -8 }),
  cutting: tooling('scissors'),
  // What each has in her hand so far tells what she has in mind.
  ...dressUp(
    'nv1',
    '小妹',
    SMALL,
    {
      nightcap: 'nightcap',
      1: ['cap', '#FFD23F'],
      2: ['backpack', C.red],
      3: ['leftHand', held(at(flask, 0, -18), 11)],
      4: ['feet', at(shod(SMALL, boot), 0, 0)],
      5: ['chest', at(badge('三妹'), 0, 12)],
      11: ['face', stack([-1, 1].map((d) => at(pad, d * 68, 2, { scale: 1.25 })))],
      fringe: ['hair', at(jagged, 0, 36)],
    },
    {
      3: ['leftHand', held(prop('water-pistol', 66, { y: -14 }), 11)],
      // The horn goes right into her ears.
      11: ['face', stack([-1, 1].map((d) => at(honk, d * 96, 2, { turn: d * 10 })))],
    },
  ),
  ...dressUp(
    'nv2',
    '二妹',
    MIDDLE,
    {
      turban: ['towel', C.teal],
      7: { outfit: 'school' },
      8: ['feet', shod(MIDDLE, gaping)],
      9: ['hair', prop('glowing-star', 66, { y: 42 })],
      10: ['leftHand', held(at(cards, 0, 30))],
      6: ['feet', laces(MIDDLE)],
      12: ['rightHand', held(prop('lunch-box', 56, { y: 30 }))],
      13: ['pocket', prop('key', 34)],
      fringe: ['hair', at(jagged, 0, 44)],
    },
    { 10: ['leftHand', held(prop('alarm-clock', 74, { y: 30 }))] },
  ),
  ...dressUp(
    'nv3',
    '大姐',
    { ...BIG, beams: 'shy' },
    {
      14: { outfit: 'dress', colour: '#8FB8E8' },
      15: ['feet', shod(BIG, plimsoll)],
      17: ['chest', at(prop('rosette', 34), 22, 0)],
      18: ['rightHand', held(at(ring, 0, -13, { scale: 0.9 }))],
      19: ['leftHand', held(prop('lipstick', 50, { y: -18 }))],
      20: ['hair', at(scarf_, 0, 56)],
      fringe: ['hair', at(jagged, 0, 44)],
      calm: { mood: 'doubt' },
    },
    { 20: ['hair', at(jagged, 0, 44)] },
  ),
  // In the tray nobody holds them.
  3: flask,
  4: wellingtons(54),
  8: row([prop('running-shoe', 46), prop('running-shoe', 46)], 4),
  10: cards,
  11: row([pad, pad], 6),
  12: prop('lunch-box', 52),
  15: stack(at(canvasShoe, 10, -24, { scale: 0.92 }), at(canvasShoe, -8, 18)),
  18: ring,
  19: prop('lipstick', 46),
  6: at(skippingRope(C.green, YELLOW), 0, 0, { scale: 0.66 }),
  16: tube,
  21: prop('scissors', 84),
  banner: card.whole(
    '#8FC8E8',
    stack(head({ sex: 'f', hair: 'long', hairColour: 'brown', mood: 'cry' }), at(jagged, 0, -28)),
    { scale: 1.25, y: 106 },
    [prop('scissors', 80), 262, 60, { turn: -20 }],
  ),
});
