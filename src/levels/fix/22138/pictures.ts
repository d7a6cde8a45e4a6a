/** Three spirits pose on the steps of a house to let; only the front of them has to be human. */
import {
  at,
  basin,
  bottle,
  C,
  card,
  cel,
  centred,
  type Drawing,
  effect,
  ellipse,
  fill,
  gradient,
  headwear,
  INK,
  lantern,
  line,
  live,
  note,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  prop,
  rod,
  roundRect,
  shopSign,
  stack,
  stillCat,
  stoneLion,
} from '../../../../kit/index.ts';

/**
 * Spread into her front view, her back view and the banner. The orange of the hair is written out
 * again in ear and tail, so the three have to change together.
 */
const FOX: PersonOptions = { sex: 'f', hair: 'wavy', hairColour: '#E8743B', outfit: 'dress', colour: '#FFB54A' };
/**
 * The robe's green returns in snakeTail, coil, catTail and the scales, and the skin in fingers.
 * Those are written by hand and must follow any change here.
 */
const SNAKE: PersonOptions = {
  hair: 'long',
  hairColour: '#3E7D5A',
  outfit: 'robe',
  colour: '#4FAE7B',
  skin: '#E6F2DA',
};
/**
 * Also handed to headwear, so the cap is made from the same options as the girl who wears it. The
 * back view overrides the hair with 'short'.
 */
const RABBIT: PersonOptions = {
  sex: 'f',
  age: 'child',
  hair: 'tail',
  hairColour: 'white',
  outfit: 'dress',
  colour: '#FFB7CB',
};

/**
 * Origin midway between both ears. Side mirrors the x values: 1 puts the tip at 58, -1 at -58, and
 * stacking the two gives the pair.
 */
const ear = (side: number) =>
  stack(
    cel(path`M${side * 16},6L${side * 58},-52L${side * 66},14z`, '#E8743B', { line: 5 }),
    fill(path`M${side * 30},2L${side * 54},-34L${side * 58},10z`, '#FFF3E0'),
  );
const whiskers = stack(
  cel(path`M-12,0Q0,-8 12,0Q6,14 0,14Q-6,14 -12,0z`, '#3D2436', { line: 2 }),
  line('M-24,8L-62,0M-24,16L-60,20M24,8L62,0M24,16L60,20', '#3D2436', 4),
);
const bow = prop('ribbon', 78);
/**
 * Stands upright, root at y 58 and tip at -74, so that users can give it its direction: the fan
 * behind the fox's back turns it by -52, 0 and 52.
 */
const tail = stack(
  cel(path`M-8,58C-60,30 -54,-50 0,-74C54,-50 60,30 8,58z`, '#E8743B'),
  fill(path`M0,-70C-32,-52 -40,-22 -34,-6L-14,-20L0,-4L14,-20L34,-6C40,-22 32,-52 0,-70z`, '#FFF3E0'),
);
/**
 * The 132 long tail shrinks to about 95 and lies on its side.
 */
const stole = at(tail, 0, 0, { scale: 0.72, turn: 90 });
/**
 * In the figure's own coordinates, since snake stacks it straight onto the person without moving
 * it.
 */
const pattern = line('M-18,-256l12,10l12,-10l12,10M-20,-240l12,10l12,-10l12,10', '#2F7A4E', 5);
/**
 * One curve stroked twice: the light line of 24 over the dark one of 34 leaves an outline of 5 on
 * either side. Both copies of the path have to stay identical.
 */
const snakeTail = stack(
  line('M0,-30C40,0 -50,14 -10,34C40,50 70,24 60,0', '#2F7A4E', 34),
  line('M0,-30C40,0 -50,14 -10,34C40,50 70,24 60,0', '#4FAE7B', 24),
  line('M6,-18l10,6M-14,12l-6,12M18,38l6,-10', '#BFE6A8', 6),
);
/** What the tenants get rid of, as the cat wears it. */
const catScale = at(
  stack(cel('M0,-24L22,0L0,24L-22,0z', '#4FAE7B', { line: 4 }), line('M-9,0h18', '#BFE6A8', 4)),
  6,
  -150,
);
/**
 * Like catScale and catTail, it has its place on the cat built in, so follows can stack it on the
 * sitting cat unmoved.
 */
const catWhiskers = at(whiskers, 6, -116, { scale: 1.25 });
/**
 * In follows it is flipped and comes before the cat, which therefore covers its root.
 */
const catTail = rod('M-20,-16C-120,10 -150,-70 -100,-104S-36,-150 -76,-184', '#4FAE7B', 24);
/**
 * The ear runs from y -102 to 10, so its foot sits at the origin and x says where on the head it
 * grows.
 */
const long = (x: number, turn: number) =>
  at(stack(cel(ellipse(0, -46, 18, 56), '#FFFFFF', { line: 5 }), fill(ellipse(0, -42, 8, 38), '#FFB7CB')), x, 0, {
    turn,
  });

/** The gate of the old house. Origin in the middle of its threshold, so high and wide it is from there. */
const gate = (width: number, height: number): Drawing => {
  // Everything is measured from the middle outwards. With a width of 500 this is 250: the eaves
  // end at 440 either side, the open leaves reach in to 158, and the 16 roof lines run from -400
  // to 400 in steps of 800 / 15, about 53.
  const half = width / 2;
  return stack(
    cel(
      path`M${-half - 190},${-height - 40}L${-half - 120},${-height - 150}H${half + 120}L${half + 190},${-height - 40}z`,
      '#5A6488',
      {
        line: 7,
        inside: line(
          Array.from(
            { length: 16 },
            (_, k) => path`M${-half - 150 + (k * (width + 300)) / 15},${-height - 150}v112`,
          ).join(''),
          '#46506F',
          6,
        ),
      },
    ),
    fill(roundRect(-half, -height, width, height, 0), '#3A2432'),
    // The yard behind, plain: a gold pin is to be seen before it.
    fill(path`M${-half + 40},0L${-half + 110},${-height + 60}H${half - 110}L${half - 40},0z`, '#F2B76A'),
    fill(path`M${-half + 40},0L${-half + 66},-130H${half - 66}L${half - 40},0z`, '#D9925A'),
    at(onFeet(prop('potted-plant', 96)), -half + 150, -70),
    at(onFeet(prop('potted-plant', 96)), half - 150, -70),
    [-1, 1].map((side) =>
      stack(
        // The leaves stand open, into the house.
        cel(path`M${side * half},${-height}L${side * (half - 92)},${-height + 46}V-14L${side * half},0z`, '#A8352F', {
          line: 6,
          inside: fill(
            [0.3, 0.5, 0.7].flatMap((k) => [28, 62].map((dx) => ellipse(side * (half - dx), -height * k, 7))).join(''),
            C.yellow,
          ),
        }),
        cel(roundRect(side * (half + 22) - 22, -height - 8, 44, height + 8, 4), '#D9433A', { line: 6 }),
      ),
    ),
    cel(roundRect(-half - 50, -height - 46, width + 100, 44, 6), '#3F8F86', { line: 6 }),
    at(shopSign('吉房出租', { width: 280 }), 0, -height - 20),
    cel(roundRect(-half - 46, -16, width + 92, 26, 5), '#8A4E3A', { line: 6 }),
  );
};
/** Three steps that widen towards us, from this height on. */
const steps = (top: number, tread: number): Drawing =>
  stack(
    [0, 1, 2].map((k) => {
      // With top 1000 and tread 110 the steps begin at 1000, 1110 and 1220.
      const y = top + k * tread;
      // Half widths of 330, 400 and 470. The front edge adds 34, so the lowest step spans -4 to
      // 1004 and fills the screen's width of 1000.
      const half = 330 + k * 70;
      // The riser starts 2 above the end of the tread and runs 2 past the next step's beginning,
      // so no gap shows; the next step is painted over it. A tread of 26 or less would leave the
      // upper face no depth.
      return stack(
        cel(
          path`M${500 - half},${y}H${500 + half}L${500 + half + 34},${y + tread - 26}H${500 - half - 34}z`,
          '#D5CEDF',
          { line: 5 },
        ),
        cel(roundRect(500 - half - 34, y + tread - 28, half * 2 + 68, 30, 4), '#B3A9C4', { line: 5 }),
      );
    }),
  );
/**
 * The ground is painted after the wall because the wall's lines run on to y 1092, below the edge
 * at top + 10. The steps come last, and the gate is put on top by bg.
 */
const street = (top: number, tread: number) =>
  stack(
    fill('M0,0H1000V1750H0z', '#E9C9A0'),
    line(Array.from({ length: 14 }, (_, k) => path`M${(k % 2) * 60},${k * 84}H1000`).join(''), '#DBB78A', 7),
    fill(path`M0,${top + 10}H1000V1750H0z`, '#A7A0B8'),
    line(path`M0,${top + 10}H1000`, INK, 6),
    steps(top, tread),
  );
/** Out of the gate, past their backs: what she counts, and what she does not see. */
const counted = ownScreen(
  gradient(['#9FD8F0', '#FFE9C4']),
  cel('M-20,700H430V1010H-20zM560,660H1020V1010H560z', '#E9C9A0', { line: 5 }),
  cel('M-20,712V640H440L470,712zM530,672L570,590H1020V672z', '#5A6488', { line: 5 }),
  // The neighbours across the street.
  at(onFeet(prop('deciduous-tree', 190)), 668, 1004),
  [
    [220, 800],
    [334, 800],
    [730, 770],
  ].map(([x = 0, y = 0]) =>
    cel(path`M${x},${y}h76v80h-76z`, '#8FD0E8', {
      inside: line(path`M${x + 38},${y}v80M${x},${y + 40}h76`, '#FFFFFF', 6),
    }),
  ),
  fill('M0,990H1000V1750H0z', '#A7A0B8'),
  line('M0,990H1000M0,1060H1000M0,1160H1000', '#958DAA', 6),
  // The gate from inside.
  cel('M-20,300H1020V500H-20z', '#3F8F86', { inside: line('M-20,480H1020', '#2F6F68', 10) }),
  [-1, 1].map((side) => cel(roundRect(500 + side * 372 - 34, 470, 68, 900, 4), '#D9433A')),
  at(lantern({ size: 76 }), 236, 504),
  at(lantern({ size: 76 }), 764, 504),
);
/**
 * Mirrored targets for the two arms, at the same height: dx 24 leaves 48 between the hands. The
 * const assertion keeps the pair a tuple and 'over' a literal, as the options' types may need.
 */
const behindBack = (dx: number, y: number) =>
  [
    { to: [-dx, y], goes: 'over' },
    { to: [dx, y], goes: 'over' },
  ] as const;
/**
 * The second hand of the snake's back view holds it. Colour and thickness match the light stroke
 * of snakeTail, so it reads as the same tail.
 */
const coil = rod('M-6,40C-76,-10 -70,-100 4,-100S74,-18 14,-10S-30,-58 8,-62', '#4FAE7B', 24);
/**
 * Placed in whole-screen coordinates, to go over counted. The bow is not part of the fox: it sits
 * at y 900, 580 above her origin, and has to be moved along with her. The rabbit is painted last,
 * between the other two. Within her, the ear comes before the person and the cap after, so the ear
 * sticks out from under the cap, and the white tuft goes on top of the dress.
 */
const hiders = stack(
  at(
    person({
      ...FOX,
      back: true,
      turns: 'right',
      mood: 'scared',
      shadow: false,
      armsDo: behindBack(24, 150),
      holds: [
        undefined,
        stack(
          at(tail, -70, 10, { turn: -52, scale: 1.15 }),
          at(tail, 36, 10, { turn: 52, scale: 1.15 }),
          at(tail, -18, -10, { scale: 1.15 }),
        ),
      ],
    }),
    236,
    1480,
    { scale: 1.5 },
  ),
  at(bow, 236, 900, { scale: 1.4 }),
  at(
    person({
      ...SNAKE,
      back: true,
      turns: 'left',
      mood: 'doubt',
      shadow: false,
      armsDo: behindBack(24, 160),
      holds: [undefined, at(coil, -22, 40)],
    }),
    776,
    1500,
    { scale: 1.5 },
  ),
  at(
    stack(
      at(long(0, 0), 26, -286, { turn: 34 }),
      person({ ...RABBIT, hair: 'short', back: true, shadow: false, armsDo: behindBack(34, 84) }),
      at(centred(headwear(['beanie', '#E0566B'], RABBIT)), 0, -270),
      cel(
        'M-30,-70Q-44,-92 -24,-104Q-8,-122 12,-110Q36,-108 34,-86Q42,-64 18,-58Q0,-46 -14,-56Q-30,-54 -30,-70z',
        '#FFFFFF',
        {
          line: 5,
        },
      ),
    ),
    530,
    1400,
    { scale: 1.3 },
  ),
);

/**
 * The gate's origin at y 1004 sets its threshold across the top edge of the steps at 1000. The
 * sill is painted at opacity 0.01, so it has a shape of 560 by 28 without being seen. In fingers
 * the outer two sit 3 higher than the middle one, since 15 / -5 is -3.
 */
export default pictures('f22138', {
  bg: ownScreen(street(1000, 110), at(gate(500, 410), 500, 1004)),
  counted,
  hiders,
  lion: at(stoneLion(), 0, 0, { scale: 0.8 }),
  sill: fill(roundRect(-280, -14, 560, 28, 4), '#8A4E3A', { opacity: 0.01 }),
  fox: person({ ...FOX, mood: 'smug' }),
  foxEars: stack(ear(-1), ear(1)),
  foxHead: prop('fox', 190),
  whiskers,
  tail,
  stole,
  bow,
  snake: stack(person({ ...SNAKE, mood: 'smug' }), pattern),
  cover: cel(path`M-50,-262Q0,-236 50,-262L46,-214Q0,-196 -46,-214z`, '#FFE9C4', {
    inside: line('M-30,-236Q0,-222 30,-236', '#E0B060', 4),
  }),
  snakeTail: at(snakeTail, 0, 0, { scale: 1.5 }),
  shoe: prop('mans-shoe', 58),
  scale: stack(cel(path`M0,-18L18,0L0,18L-18,0z`, '#4FAE7B', { line: 4 }), line('M-8,0h16', '#BFE6A8', 4)),
  tongue: line('M0,0v22M0,22l-10,14M0,22l10,14', C.red, 6),
  pin: centred(
    stack(
      line('M50,0H-40', '#3D2436', 16),
      line('M48,0H-40', C.yellow, 9),
      cel(ellipse(-46, 0, 16), C.red, { line: 4 }),
    ),
  ),
  bun: cel('M-38,22Q-46,-30 0,-34Q46,-30 38,22z', '#3F7F5C', { inside: line('M-24,8Q0,-18 26,4', '#2F5F46', 5) }),
  landlady: live('landlady', {
    mood: 'laugh',
    look: -1,
    bears: { chest: prop('camera', 66) },
    armsDo: [{ to: [-108, 176], points: true }, { to: [92, 186] }],
    holds: [undefined, at(note(['房租', '四位'], { width: 116, height: 130 }), 26, -60)],
  }),
  cat: stillCat('sit'),
  catScale,
  catWhiskers,
  catTail,
  follows: stack(at(catTail, 0, 0, { flip: true }), stillCat('sit', { mood: 'shock', look: 1 }), catScale, catWhiskers),
  fan: prop('folding-hand-fan', 100),
  fingers: stack(...[-15, 0, 15].map((x) => cel(ellipse(x, Math.abs(x) / -5, 8, 13), '#E6F2DA', { line: 4 }))),
  palm: prop('palm-up-hand', 62),
  rabbit: prop('rabbit', 112),
  lotus: stack(at(basin(150), 0, 62), prop('lotus', 150)),
  girl: person({ ...RABBIT, mood: 'happy', pose: 'hold' }),
  rabbitEars: at(stack(long(-30, -12), long(30, 12)), 0, -296),
  carrot: prop('carrot', 84, { turn: 20 }),
  flowers: prop('bouquet', 100),
  fur: stack(
    fill(ellipse(-10, 0, 14) + ellipse(8, -6, 14) + ellipse(4, 10, 12), '#FFFFFF'),
    line('M-18,6q6,8 14,4M6,-14q8,-2 12,6', '#CFC6E0', 4),
  ),
  cap: centred(headwear(['beanie', '#E0566B'], RABBIT)),
  remover: bottle('卸妆', { height: 104, colour: '#8FD0E8' }),
  anger: prop('anger-symbol', 74),
  faguang: effect('sparks'),
  banner: card.below(
    '#D9485A',
    84,
    '#F2C9A0',
    [person({ ...FOX, shadow: false }), 62, 150],
    [tail, 112, 128, { turn: 58 }],
    [snakeTail, 168, 126, { scale: 1.05 }],
    [prop('rabbit', 150), 252, 92],
  ),
});
