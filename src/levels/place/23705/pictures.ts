/** A country market on a frosty morning: every stall has mislaid the one thing it cannot open without. */

import {
  anchors,
  at,
  barrel,
  bench,
  C,
  card,
  cel,
  clothBanner,
  cloud,
  coin,
  cottage,
  type Drawing,
  ellipse,
  feet,
  fill,
  graded,
  gradient,
  groundShadow,
  guest,
  INK,
  line,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  prop,
  rigOf,
  rod,
  roundRect,
  shine,
  silhouette,
  stack,
  stool,
  vapour,
  words,
} from '../../../../kit/index.ts';
import { STAGE } from './staging.ts';

/**
 * Taken by position: stall 27 has entry 0, and so on to stall 35 with entry 8. An index without an
 * entry raises no error; it spreads nothing and leaves a plain person.
 */
const keepers: readonly PersonOptions[] = [
  { age: 'old', hair: 'bald', outfit: 'winter', wears: [['furHat', '#8A5A3C']] },
  { strong: true, outfit: 'winter', colour: '#6E8F5A', wears: [['beanie', '#43304A']] },
  { sex: 'f', hair: 'tail', outfit: 'flowered' },
  { age: 'old', outfit: 'tang', wears: ['goatee'], hair: 'topknot' },
  { outfit: 'apron', colour: '#8A9AB8', wears: ['moustache'] },
  { sex: 'f', age: 'old', hair: 'bun', outfit: 'flowered', colour: '#5FA8C8' },
  { sex: 'f', hair: 'curly', outfit: 'apron', colour: '#E86A5C' },
  { hair: 'crew', outfit: 'chef' },
  { outfit: 'scholar', hair: 'topknot' },
  { sex: 'f', hair: 'twin', outfit: 'hanfu' },
];
/** Whoever keeps a stall, at their work; blue with cold until there is some. */
const keeper = (i: number, isOpen: boolean, x: number, y: number, does: PersonOptions = {}) => {
  // What a stall passes in does comes last and wins, even over the mood and the shadow set here.
  const who = person({ ...keepers[i], shadow: false, mood: isOpen ? 'laugh' : 'sad', ...does });
  return at(isOpen ? who : graded(who, '#C3CCF6', '#AEB4E4', 0.3), x, y, { scale: 0.44 });
};
const icon = (name: string, size: number, x = 0, y = 0) => at(onFeet(prop(name, size)), x, y);
const ring_ = (x: number, y = -6) => rod(ellipse(x, y, 17, 7), '#7FC45A', 5, { line: 3 });
/**
 * x is the middle and y 0 the lower edge, so whatever stands on the lid needs the height with a
 * minus. The band lies 10 below the lid: chest(56, 56, 42) reaches from 28 to 84, with its lid at
 * -42 and the band at -32.
 */
const chest = (x: number, width: number, height: number, colour: string) =>
  cel(roundRect(x - width / 2, -height, width, height, 6), colour, {
    inside: line(path`M${x - width / 2},${10 - height}h${width}`, '#FFF1D0', 5),
  });
const dough = (x: number, y: number, colour: string) => cel(ellipse(x, y, 11, 9), colour, { line: 3 });
/**
 * The stick ends 24 above its foot and the figure sits 38 above it, so half of the figure's 36 has
 * to bridge the 14 between them.
 */
const stick = (name: string, x: number, y: number) =>
  stack(rod(path`M${x},${y}v-24`, '#C98A4E', 4, { line: 3 }), prop(name, 36, { x, y: y - 38 }));
/**
 * The line starts at x and moves by x again, so the arrow at -8 ends at -16, under the ball at x *
 * 2, and the bundle fans out. The lower ends at -80 are 4 below the mouth of the jar, which stall
 * 35 paints over them.
 */
const arrows = stack(
  [-8, 0, 9].map((x) =>
    stack(rod(path`M${x},-80l${x},-40`, '#D9974A', 4, { line: 3 }), cel(ellipse(x * 2, -122, 6), C.red, { line: 2 })),
  ),
);

/** A figure of leather behind the screen, with the rod that moves it. */
const puppet = (x: number, isLit: boolean, flip = false) => {
  const colour = isLit ? '#43304A' : '#A596BD';
  const who = person({ outfit: 'scholar', hair: 'topknot', shadow: false, pose: 'run', side: 'right' });
  // At -35 the feet stand just inside the screen, whose lower edge is at -34. The second figure is
  // flipped, so the two face each other.
  return at(silhouette(who, colour), x, -35, { scale: 0.115, flip });
};

const CUSTOMER: PersonOptions = { age: 'child', outfit: 'winter', colour: '#5FA8C8', pose: 'sit', shadow: false };
/** Where the customer's feet and neck are when he sits on the stool. */
const SEAT = anchors(CUSTOMER).lap[1] * 0.44 - 42;
/**
 * SEAT puts his lap 42 above the ground: a lap 100 high gives 44 - 42 = 2 for the feet, and 2 - 44
 * = -42. A neck 200 high then lies at 2 - 88 = -86. The factor 0.44 is the scale at which stall 34
 * draws him, so they have to change together.
 */
const NECK = SEAT - anchors(CUSTOMER).neck[1] * 0.44;

/** What each stall looks like while it cannot open, and then: no two are built alike. */
const STALLS: Readonly<Record<number, (isOpen: boolean) => Drawing>> = {
  // Sugar drips off the slab, and nobody can draw with it.
  27: (isOpen) =>
    stack(
      rod('M-58,0V-176', '#8A5A3C', 7, { line: 4 }),
      cel('M-122,-168Q-58,-232 6,-168z', '#E8455E', { inside: fill('M-80,-160L-58,-214L-36,-160z', '#FFF6E3') }),
      keeper(0, isOpen, -14, 0),
      chest(14, 112, 54, '#B5603C'),
      cel(roundRect(-34, -64, 98, 12, 4), '#FFFFFF', { line: 3.5 }),
      isOpen
        ? at(stick('dragon-face', 0, 0), 44, -62, { scale: 1.4 })
        : cel('M26,-58H56V-40Q54,-22 48,-40Q44,-28 38,-42Q30,-30 26,-44z', '#F0A030', { line: 3 }),
    ),
  // A fire without its pot.
  28: (isOpen) =>
    stack(
      keeper(1, isOpen, -32, 0, { armsDo: [undefined, isOpen ? 'give' : 'shrug'] }),
      isOpen && icon('popcorn', 66, 56, -62),
      cel(roundRect(8, -22, 70, 22, 4), '#A85A44'),
      icon('fire', 50, 43, -18),
      isOpen && at(crank, 38, -58, { scale: 0.8 }),
    ),
  // Painted from back to front: keeper, cloth, prizes, then the rings around the duck and the
  // amphora. While the stall is closed the last entry is false, and stack has to take that as
  // nothing to draw.
  29: (isOpen) =>
    stack(
      keeper(2, isOpen, 0, -26),
      cel('M-66,-30H66L84,2H-84z', '#3FA7D6', { inside: line('M-70,-16H70', '#FFFFFF', 4) }),
      icon('duck', 36, -46, -6),
      icon('teddy-bear', 44, 0, -4),
      icon('amphora', 40, 46, -6),
      isOpen && [ring_(-46), ring_(46)],
    ),
  // A suitcase is the whole theatre.
  30: (isOpen) =>
    stack(
      keeper(3, isOpen, 0, 0, { pose: isOpen ? 'up' : 'shrug' }),
      cel(roundRect(-58, -92, 116, 66, 8), '#8A5A3C', {
        inside: fill(roundRect(-48, -84, 96, 50, 4), isOpen ? '#FFF0A8' : '#6A5A78'),
      }),
      // The figures are there, only nobody sees them in the dark.
      puppet(-24, isOpen),
      puppet(24, isOpen, true),
      cel(roundRect(-62, -30, 124, 30, 7), '#A8703F', { inside: line('M-12,-16H12', '#F2C14E', 8) }),
    ),
  31: (isOpen) =>
    stack(
      keeper(4, isOpen, -8, -8, {
        armsDo: [undefined, 'give'],
        holds: [undefined, prop('kitchen-knife', 90, { x: 14 })],
      }),
      icon('bicycle', 132, 0),
      isOpen && [at(stone, 48, -62, { scale: 0.5 }), icon('sparkles', 46, 62, -74)],
    ),
  // Two boxes on a pole: the workshop hangs from his shoulders.
  32: (isOpen) =>
    stack(
      keeper(5, isOpen, 0, 0),
      rod('M-74,-92Q0,-116 74,-92', '#C98A4E', 7, { line: 4 }),
      line('M-66,-92L-82,-46M-66,-92L-42,-46M66,-92L82,-46M66,-92L42,-46', '#3D2436', 3.5),
      [-62, 62].map((x) => cel(roundRect(x - 24, -48, 48, 40, 5), '#E0873C')),
      isOpen
        ? [stick('monkey-face', -70, -44), stick('pig-face', -48, -46), stick('rabbit-face', 62, -44)]
        : [dough(-70, -52, C.red), dough(-50, -52, C.yellow), dough(62, -52, C.green)],
    ),
  // The chest is 42 high, so the bowl goes to -42, onto its lid: upright when open, upside down
  // through turned when closed.
  33: (isOpen) =>
    stack(
      keeper(6, isOpen, -20, 0),
      at(barrel({ colour: '#B5713F' }), -14, 0, { scale: 0.74 }),
      cel('M-48,-86Q-40,-112 -14,-112T20,-86Q-14,-74 -48,-86z', '#FFFFFF', { line: 4 }),
      isOpen && at(vapour(46, 2, 18), -14, -96),
      chest(56, 56, 42, '#7FB8A0'),
      at(words('甜 咸', 20), 56, -14),
      isOpen ? icon('bowl-with-spoon', 44, 56, -42) : at(turned(icon('bowl-with-spoon', 40)), 56, -42),
    ),
  // The customer is shaved on one side.
  34: (isOpen) =>
    stack(
      keeper(7, isOpen, -34, -8, { armsDo: [undefined, 'give'], holds: [undefined, prop('razor', 60)] }),
      at(stool(), 28, 0, { scale: 0.5 }),
      at(person({ ...CUSTOMER, hair: isOpen ? 'crew' : 'mohawk', mood: isOpen ? 'smug' : 'scared' }), 28, SEAT, {
        scale: 0.44,
      }),
      isOpen && cel(path`M28,${NECK}Q54,${NECK} 60,-24Q28,-12 -4,-24Q2,${NECK} 28,${NECK}z`, '#FFFFFF'),
    ),
  35: (isOpen) =>
    stack(
      keeper(8, isOpen, -30, 0, { armsDo: [undefined, isOpen ? 'up' : 'shrug'] }),
      isOpen && at(arrows, 42, 0),
      cel('M22,0Q8,-36 30,-58L24,-84H60L54,-58Q76,-36 62,0z', '#3F7FB8', { inside: line('M16,-30H70', '#FFFFFF', 5) }),
    ),
  // Whoever plays stands in the curtain.
  36: (isOpen) =>
    stack(
      at(feet({ shoes: '#D8303F', legs: '#4B5FA8' }, 80), 0, 0, { scale: 0.5 }),
      cel('M-44,-24L-38,-112H38L44,-24z', '#8E4BA8', {
        inside: line('M-18,-106L-22,-24M18,-106L22,-24', '#6E3488', 5),
      }),
      cel(roundRect(-52, -176, 104, 68, 6), '#F2C14E', {
        inside: fill(roundRect(-40, -166, 80, 50, 3), isOpen ? '#FFE9A8' : '#5A2A6E'),
      }),
      isOpen && [icon('monkey-face', 38, -18, -120), icon('tiger-face', 38, 20, -120)],
      cel('M-62,-170L0,-206L62,-170z', C.red),
    ),
};

/**
 * Stands below STALLS, which uses it, as do stone and turned. That works because a stall is a
 * function, first called while the pictures are put together at the end; a call above these lines
 * would fail on a constant not yet set. The handle starts at 30, inside the drum of 36, which is
 * painted over its end.
 */
const crank = stack(
  line('M30,0H54V-18', '#3D2436', 12),
  line('M30,0H54V-18', '#C9C3D6', 6),
  cel(ellipse(0, 0, 36, 25), '#57537A'),
  line('M-10,-26V26M12,-26V26', '#7A759C', 4),
);
/**
 * The upper edge dips from -14 at the ends to -6 in the middle. Stall 31 shows this drawing at
 * half size, so a change reaches both the card and the stall.
 */
const stone = cel('M-44,-14Q0,2 44,-14V16H-44z', '#A9A3B8');
const lamp = stack(
  cel('M16,-6Q-2,-22 14,-44Q34,-22 24,-6z', '#FFB02E', {
    line: 4,
    inside: fill('M16,-4Q10,-14 16,-24Q24,-14 22,-4z', '#FFF0A8'),
  }),
  cel('M-40,-8H34Q28,26 0,26Q-34,26 -40,-8z', '#C97A3A'),
  cel(roundRect(-18, 24, 36, 10, 4), '#A85A2E', { line: 4 }),
);
/**
 * Five sticks, 8 apart at the foot and 14.4 at the tip, since the upper x is 1.8 times the lower:
 * 16 leads to 28.8. Each is drawn dark and then light before the next, so the rims stay visible.
 */
const sticks = stack(
  [-16, -8, 0, 8, 16].map((x) =>
    stack(line(path`M${x},40L${x * 1.8},-40`, '#3D2436', 8), line(path`M${x},40L${x * 1.8},-40`, '#E8C08A', 4)),
  ),
);
/**
 * For the card only. The cloth on the shaved customer is drawn in stall 34 itself, because it has
 * to start at NECK.
 */
const apron_ = cel('M-34,-40Q0,-22 34,-40L42,38Q0,50 -42,38z', '#FFFFFF', {
  inside: line('M-20,-20L-26,40M20,-20L26,40', '#D9D3EC', 4),
});
const arrow = stack(
  line('M-40,30L34,-26', '#3D2436', 10),
  line('M-40,30L34,-26', '#D9974A', 5),
  cel(ellipse(38, -30, 9), C.red, { line: 3 }),
  line('M-44,22l4,16M-34,14l4,16', C.teal, 6),
);

/**
 * A half turn about the point it stands on would leave the bowl hanging below that point, so it is
 * raised by 24.
 */
const turned = (bowl: Drawing) => at(bowl, 0, -24, { turn: 180 });
const GRANDPA: PersonOptions = {
  age: 'old',
  hair: 'bald',
  outfit: 'tang',
  colour: '#7A6A9C',
  legs: '#4F5578',
  wears: [['beanie', '#E8A24C']],
  shoes: '#8A5A3C',
  mood: 'sleep',
  pose: 'sit',
  tilt: 10,
};
/**
 * The figure on the bench and the gifts that land on him are both made from this. Give him other
 * arms in one place only, and the sweets would miss his hands.
 */
const SEATED: PersonOptions = { ...GRANDPA, armsDo: ['sit', 'sit'] };
/** The same from the side, as he sat. */
const ALOFT: PersonOptions = {
  ...GRANDPA,
  side: 'right',
  armsDo: ['sit', 'sit'],
};
/**
 * Moves his lap to 0,0 in the sleeper: with a lap at [20, 90] the figure goes 20 to the left and
 * 90 down. The hoard is measured from that same point.
 */
const { lap: LAP } = anchors(ALOFT);
/** A place on him, measured from where he sits. */
const onHim = (who: PersonOptions, where: 'hair' | 'mouth' | 'leftHand' | 'rightHand' | 'lap', drawing: Drawing) => {
  const places = anchors(who);
  // Anchors count upwards and drawings downwards, so y is the lap minus the place. With the lap at
  // [0, 90] and the hair at [10, 300] the result is 10, -210, which is 210 above the lap.
  return at(drawing, places[where][0] - places.lap[0], places.lap[1] - places[where][1]);
};
const treat = (name: string) => stack(rod('M0,16V-54', '#E8C08A', 5, { line: 3 }), prop(name, 84, { y: -84 }));
/**
 * Drawn around 0,0, so that it can be laid on the mouth; gifts then lowers it by 12 and makes it
 * smaller from the side, 0.6 against 0.74.
 */
const foam = cel(
  'M-50,-6Q-56,-26 -34,-22Q-24,-34 -8,-22Q0,-30 10,-22Q26,-34 36,-22Q56,-26 50,-4Q54,22 28,24Q16,42 0,34Q-18,42 -28,24Q-54,22 -50,-6z',
  '#FFFFFF',
  { line: 4 },
);
/** What the market gives him in his sleep. */
const gifts = (who: PersonOptions): Readonly<Record<number, Drawing>> => ({
  27: onHim(who, 'leftHand', treat('dragon-face')),
  28: onHim(who, 'lap', prop('popcorn', 96, { y: -46 })),
  29: onHim(who, 'hair', rod(ellipse(0, 10, 92, 20), '#7FC45A', 9, { line: 4 })),
  32: onHim(who, 'rightHand', treat('monkey-face')),
  34: onHim(who, 'mouth', at(foam, 0, 12, { scale: who.side ? 0.6 : 0.74 })),
  35: onHim(who, 'hair', at(arrow, 34, -34, { scale: 1.3, turn: 90 })),
});

/** All of it flies with him: the sweets stand in the popcorn on his knees. */
const aloft = gifts(ALOFT);
/**
 * The hoop and the foam come from the measured gifts, while the sweets and the popcorn have fixed
 * places counted from his lap. The popcorn is last, to hide the lower ends of the sticks. An empty
 * list takes the place of a gift that is not found.
 */
const hoard = stack(
  aloft[29] ?? [],
  aloft[34] ?? [],
  onHim(ALOFT, 'hair', at(arrow, 62, -22, { scale: 1.3, turn: 180 })),
  at(treat('monkey-face'), 104, -66, { turn: 66 }),
  at(treat('dragon-face'), 92, -74, { turn: 24 }),
  prop('popcorn', 104, { x: 84, y: -44 }),
);

/** Our own hand, from its cuff at the lower edge. */
const mitten = stack(
  cel('M-64,-60Q-132,-84 -128,-136Q-118,-168 -88,-150L-62,-116z', C.red),
  cel('M-78,-40Q-100,-190 -58,-218Q0,-240 58,-218Q100,-190 78,-40z', C.red, {
    inside: line('M-40,-206Q-52,-190 -54,-160', '#FF9AA8', 9),
  }),
  cel(roundRect(-92, -64, 184, 76, 26), '#FFF6E3'),
);

/**
 * The coins come after the mitten, so they lie on it. Two of 1 make up the 2元 on the balloon.
 */
const handful = stack(mitten, at(coin('1', 78), -34, -150, { turn: -12 }), at(coin('1', 78), 36, -140, { turn: 10 }));

/** Of copper, its bowl so wide to each side. */
const scoop = (half: number) =>
  stack(
    rod('M0,-46V10', '#C97A3A', 9),
    cel(path`M${-half},6H${half}Q${half},${12 + half} 0,${12 + half}Q${-half},${12 + half} ${-half},6z`, '#E0924A'),
  );

/** Lying on its side it is a saucepan, to her. */
const saucepan = stack(
  rod('M20,-8L56,-24', '#C97A3A', 10),
  cel(ellipse(58, -25, 6), '#C97A3A', { line: 4 }),
  cel('M-44,-14H26Q26,30 -9,30Q-44,30 -44,-14z', '#E0924A', { inside: line('M-32,-2Q-32,10 -24,16', '#FFD9A8', 5) }),
  cel(ellipse(-9, -14, 35, 8), '#B5713F', { line: 4 }),
);
/** Flat like a plate; but who hangs a plate on a cord, and hits it? */
const plate = stack(
  line('M-22,-22Q0,-66 22,-22', INK, 8),
  line('M-22,-22Q0,-66 22,-22', C.red, 4),
  cel(ellipse(0, 6, 42, 34), '#E8A83C'),
  line(ellipse(0, 6, 29, 23), '#B5713F', 4),
  cel(ellipse(0, 6, 10, 8), '#FFD97A', { line: 3 }),
);

/**
 * The level shows a gift picture for each id in GIFTS, so an id added there needs an entry in
 * gifts. The bare numbers 27 to 36 are the cards. Each band of snow fills down to 800 and the next
 * covers its lower part, so their order from 190 to 578 has to stay.
 */
export default pictures('f23705', {
  bg: ownScene(
    fill('M0,0H1000V300H0z', '#F7C9B8'),
    fill(ellipse(690, 124, 46), '#FFF0C8'),
    fill('M0,150Q160,84 330,140T640,128T1000,140V300H0z', '#C9C4EA'),
    [150, 400, 620, 850].map((x, i) => at(cottage(), x, 186, { scale: 0.3 + (i % 2) * 0.04 })),
    // Trodden snow, with a lane before each row of stalls.
    [190, 384, 578].map((y, i) =>
      stack(
        fill(path`M0,${y}Q250,${y - 16} 500,${y}T1000,${y}V800H0z`, ['#BFC3EA', '#C6CAEE', '#CED2F2'][i] ?? '#FFFFFF'),
        line(
          [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10]
            .map((k) => path`M${170 + k * 66 + i * 20},${y + 112 + (k % 2) * 9}h14`)
            .join(''),
          '#A9A6D2',
          6,
        ),
      ),
    ),
    // The first sun falls on him.
    at(shine(250, '#FFF6DC', 1), 500, 540),
    Object.values(STAGE).map(([x, y, scale]) => at(groundShadow(170, 22), x, y, { scale })),
    at(clothBanner('大集', { width: 220 }), 500, 102, { scale: 0.58 }),
  ),
  ...Object.fromEntries(
    Object.entries(STALLS).flatMap(([id, stall], i) => {
      // A stall without an entry in STAGE, or an entry without a third value, gets scale 1.
      const [, , scale = 1] = STAGE[id] ?? [];
      // Both states take the same scale, or the stall would change size on opening. Only the open
      // one gets an idle movement: the remainder is 0 for 27, 30, 33 and 36, which bounce, and the
      // others breathe.
      return [
        [`old${id}`, at(stall(false), 0, 0, { scale })],
        [`new${id}`, rigOf(at(stall(true), 0, 0, { scale }), { idle: i % 3 ? 'breathe' : 'bounce' })],
      ];
    }),
  ),
  bench: at(bench({ width: 190 }), 0, 0, { scale: 0.84 }),
  grandpa: guest('爷爷', SEATED),
  ...Object.fromEntries(Object.entries(gifts(SEATED)).map(([id, gift]) => [`gift${id}`, gift])),
  balloon: stack(
    line('M0,0V-110', INK, 4),
    prop('balloon', 84, { y: -146 }),
    cel(roundRect(-18, -22, 36, 22, 5), '#A8703F'),
    at(plaque('2元', 22, { colour: C.red }), 0, -58),
  ),
  mitten: handful,

  sky: ownScreen(
    gradient(['#8CC8F2', '#E4F4FF']),
    [180, 800, 620].map((x, i) => at(cloud(), x, 560 + i * 120, { scale: 1.5 })),
    fill('M0,1090Q250,1050 500,1080T1000,1070V1750H0z', '#F4F3FF'),
    [130, 350, 640, 880].map((x) => at(cottage(), x, 1100, { scale: 0.5 })),
    fill('M0,1104Q250,1084 500,1100T1000,1094V1750H0z', '#F4F3FF'),
  ),
  empty: bench({ width: 250 }),
  /** She has spent it all, and will not lose him. */
  holder: guest('小丫头', {
    age: 'child',
    sex: 'f',
    hair: 'twin',
    outfit: 'winter',
    colour: '#F2A93C',
    gloves: C.red,
    legs: '#4B5FA8',
    mood: 'happy',
    look: -1,
    armsDo: [{ to: [-104, 178] }, 'hips'],
    // His shoelace.
    holds: [rod('M0,0C-14,44 -72,26 -85,-53', '#FFE07A', 8, { line: 4 }), undefined],
  }),
  /** It is tied to his back, and large enough for a grandfather. */
  flight: stack(
    line('M-46,-74Q-150,-170 -92,-300', INK, 5),
    cel('M-92,-300L-108,-278H-74z', '#D8303F'),
    cel('M-92,-296C-150,-330 -214,-392 -214,-452A120,124 0 0 1 30,-452C30,-392 -34,-330 -92,-296z', '#F2404A', {
      inside: line('M-20,-520Q2,-500 4,-466', '#FFA9A9', 18),
    }),
    // It cost all that she had.
    at(plaque('2元', 46, { colour: C.red }), -166, -196, { turn: -12 }),
  ),
  sleeper: rigOf(
    stack(
      at(person({ ...ALOFT, shadow: false }), -LAP[0], LAP[1]),
      hoard,
      // A thin string round his belly, with a bow behind.
      line('M-46,-74Q0,-58 40,-70', INK, 5),
      line('M-46,-75q-24,-20 -26,0t26,0q-6,24 -20,30', INK, 5),
    ),
    { idle: 'sway' },
  ),
  27: stack(scoop(17), cel('M-6,36Q0,30 6,36Q8,54 0,56Q-8,54 -6,36z', '#FFB02E', { line: 3 })),
  28: crank,
  29: stack(ring_(-14, -16), ring_(12, 0), ring_(-8, 16)),
  30: lamp,
  31: stone,
  32: sticks,
  33: saucepan,

  34: apron_,
  35: arrow,
  36: plate,
  banner: card.plain('#8CC8F2', [prop('balloon', 84), 42, 58, { turn: -10 }], [handful, 168, 226, { scale: 0.88 }]),
});
