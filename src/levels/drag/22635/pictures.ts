/** An attic seen from its hatch: a torch has rolled over the boards, and every household thing throws a monster. */
import {
  at,
  box,
  C,
  card,
  cast,
  cat,
  cel,
  centred,
  type Drawing,
  electricFan,
  ellipse,
  fill,
  framed,
  gradient,
  halfHidden,
  line,
  live,
  onFeet,
  ownScreen,
  path,
  pictures,
  polygon,
  prop,
  rod,
  roundRect,
  silhouette,
  slipper,
  stack,
} from '../../../../kit/index.ts';
import { HEIGHTS } from './shadows.ts';

const dryer = stack(
  cel('M-20,-4H12V60Q44,62 48,84H-20z', C.yellow),
  cel('M-54,-54H20Q46,-50 46,-26Q46,-2 20,0H-54z', '#E0608C', { inside: line('M-40,-60V10', '#FFFFFF', 7) }),
  line('M-70,-46l-14,-8M-72,-27h-18M-70,-8l-14,8', '#FFB74A', 7),
);
/**
 * The teeth reach 4 into the back, so no gap shows. They point down here, things turns them up,
 * and LYING turns them down again for the hand.
 */
const comb = stack(
  cel(roundRect(-62, -34, 124, 26, 12), '#35BDB2'),
  Array.from({ length: 9 }, (_, i) => cel(path`M${-58 + i * 13.4},-12h9l-3,46h-3z`, '#35BDB2', { line: 3 })),
);
const hanger = stack(
  rod('M0,-16V-34Q0,-56 18,-52Q30,-46 22,-34', '#D9D3E6', 6),
  rod('M0,-16L-66,30H66z', '#C98A4E', 8),
);
const lamp = stack(
  cel(ellipse(0, 62, 42, 12), '#7A5CC9'),
  rod('M0,56L-26,0L16,-40', '#D9D3E6', 7),
  cel('M4,-62L44,-24L64,-58Q50,-86 22,-80z', '#7A5CC9'),
);
/**
 * A single arc cannot end where it began, so each coil is made of two half arcs. The lowest coil
 * is painted first and the higher ones lie on it.
 */
const hose = stack(
  [34, 10, -14].map((y) => rod(path`M-46,${y}A46,18 0 1 1 46,${y}A46,18 0 1 1 -46,${y}`, C.green, 10)),
  rod('M40,-22Q70,-50 44,-74', C.green, 10),
  cel(roundRect(26, -92, 30, 24, 5), C.yellow, { line: 4 }),
);
/**
 * Five clips, 27 apart; the index picks the colour, so positions and colours must stay equally
 * many.
 */
const clips = stack(
  rod('M0,-70V-34M0,-34L-54,-14M0,-34L54,-14M0,-34V-14', '#D9D3E6', 5),
  cel(ellipse(0, -8, 62, 14), '#5FB8E8'),
  [-54, -27, 0, 27, 54].map((x, i) =>
    at(cel('M-6,0H6V52H-6z', [C.red, C.yellow, C.pink, C.purple, C.orange][i] ?? C.red, { line: 3 }), x, 2),
  ),
);
/** On its stick, with the strings up: whoever sees only its shadow sees long hair and a gown. */
const mop = stack(
  rod('M0,60V112', '#C98A4E', 8),
  cel(
    'M-22,-74Q-36,-92 -20,-106Q0,-120 20,-106Q36,-92 22,-74Q46,-50 50,-10Q54,40 66,78Q48,72 40,84Q26,72 14,86Q0,74 -14,86Q-26,72 -40,84Q-48,72 -66,78Q-54,40 -50,-10Q-46,-50 -22,-74z',
    '#F4F0FF',
    { inside: line('M-12,-66Q-32,0 -36,84M0,-70V88M12,-66Q32,0 36,84M-8,-112V-78M8,-112V-78', '#CFC6E6', 5) },
  ),
  cel(roundRect(-26, -82, 52, 14, 6), C.blue, { line: 4 }),
);
/**
 * The colour of the shadows and also of the pupils, which therefore look like holes through which
 * the shadow shows.
 */
const NIGHT = '#2B2357';
const GLOW = '#FFE27A';
/**
 * The keys decide which pieces exist. Those with an entry in MONSTERS, namely 1, 6 and 13, are a
 * whole shadow by themselves; the others are drawn as halves. Most drawings are centred here,
 * because they were made around an arbitrary origin.
 */
const things: Record<number, Drawing> = {
  1: centred(dryer),
  2: prop('gloves', 112),
  3: centred(hose),
  4: at(centred(comb), 0, 0, { turn: 180 }),
  5: prop('umbrella', 128),
  6: centred(electricFan(132)),
  7: centred(hanger),
  8: prop('garlic', 96),
  9: prop('broom', 126, { turn: -45 }),
  10: centred(slipper(112, '#A8734A')),
  11: centred(lamp),
  12: centred(clips),
  13: centred(mop),
};
/** As large as its shadow, its middle at 0. */
const sized = (id: number): Drawing => {
  // Centred before it is measured and scaled, so that it grows evenly around 0.
  const thing = centred(things[id] ?? stack());
  // Without an entry in HEIGHTS the division gives 1 and the thing keeps its size. A thing 100
  // high with an entry of 150 would be scaled by 1.5.
  return at(thing, 0, 0, { scale: (HEIGHTS[id] ?? thing.height) / thing.height });
};
/** In the hand a thing is a trifle: how large its shadow is says nothing. */
const trifle = (id: number): Drawing => {
  // Starts from the unscaled thing, not from sized, so HEIGHTS has no influence on the piece in
  // the hand.
  const thing = centred(things[id] ?? stack());
  // The longer side becomes 122: something 100 by 200 is scaled by 0.61 to 61 by 122. It is
  // centred again because the turn changes its bounds. LYING is declared further down, which works
  // because trifle first runs in the export at the end; a call above that declaration would throw.
  return centred(at(thing, 0, 0, { scale: 122 / Math.max(thing.width, thing.height), turn: LYING[id] ?? 0 }));
};
/**
 * The pupils sit 0.3 of the size nearer to each other than the eyes, and 3 lower, which gives a
 * slight squint. With size 9 and apart 1.6 the eyes are 14.4 from the middle and the pupils 11.7.
 */
const eyes = (x: number, y: number, size = 9, apart = 1.6) =>
  stack(
    fill(ellipse(x - size * apart, y, size, size * 1.25) + ellipse(x + size * apart, y, size, size * 1.25), GLOW),
    fill(
      ellipse(x - size * (apart - 0.3), y + 3, size * 0.42) + ellipse(x + size * (apart - 0.3), y + 3, size * 0.42),
      NIGHT,
    ),
  );
/** Teeth along a mouth. */
const fangs = (x: number, y: number, width: number, count: number, deep = 12) =>
  fill(
    Array.from({ length: count }, (_, i) => {
      // The teeth share the width without gaps: 50 for 5 teeth makes each 10 wide.
      const w = width / count;
      // Along the gum, then back by half a width and down to the tip; z closes the triangle.
      return path`M${x + i * w},${y}h${w}l${-w / 2},${deep}z`;
    }).join(''),
    GLOW,
  );
/**
 * In the shadow's own colour, so that an arm melts into the body where they meet.
 */
const limbs = (ways: string, width = 11) => line(ways, NIGHT, width);
/**
 * Three strokes from one point. The sign of side chooses the direction and its size the reach,
 * while the height stays at 12: with -0.7 the middle stroke goes 11.9 to the left.
 */
const claw = (x: number, y: number, side: number) =>
  limbs(path`M${x},${y}l${side * 13},-12M${x},${y}l${side * 17},0M${x},${y}l${side * 12},12`, 6);
/** The thing's shadow, larger than life, on its foot. */
const dark = (id: number, scale: number) => onFeet(silhouette(at(things[id] ?? stack(), 0, 0, { scale }), NIGHT));
/**
 * Each begins with the thing's shadow standing on 0, and the rest is placed by hand for that
 * scale. If the scale changes, eyes, limbs and claws have to move too. An entry here also switches
 * the piece from half to cell in the export.
 */
const MONSTERS: Record<number, Drawing> = {
  1: stack(
    dark(1, 1.08),
    fill('M24,-176l16,-22l6,26l20,-12l-2,26l20,-2l-14,22zM26,-64q44,8 46,40t-34,18q20,-24 -16,-26z', NIGHT),
    fill('M-52,-142l-20,-14l4,14l-16,3l15,9l-12,11l29,-4z', '#E8743B'),
    eyes(-8, -136, 9),
    fangs(-50, -110, 50, 5, 11),
  ),
  6: stack(
    dark(6, 1.38),
    limbs('M-14,-70Q-50,-70 -56,-106M14,-70Q50,-70 56,-106'),
    claw(-56, -108, -0.7),
    claw(56, -108, 0.7),
    fill(ellipse(0, -136, 34), GLOW),
    fill(ellipse(6, -130, 15), NIGHT),
  ),
  13: stack(
    dark(13, 0.88),
    limbs('M-34,-116Q-66,-128 -66,-162M34,-116Q66,-128 66,-162'),
    claw(-66, -164, -0.6),
    claw(66, -164, 0.6),
    eyes(0, -167, 7, 1.4),
  ),
};
/** So they come out of the chest: the comb has its teeth down like the spider's legs, the clips stand up like spikes. */
const LYING: Readonly<Record<number, number>> = { 2: 180, 4: 180, 5: 160, 7: 180, 9: 90, 10: -90, 11: 90, 12: 180 };
/** What the dark adds to one half of a monster. */
const HALVES: Readonly<Record<number, Drawing>> = {
  8: stack(eyes(0, 10, 13), fangs(-18, 30, 36, 3, 15)),
  12: limbs('M-70,10Q-96,-20 -84,-54M70,10Q96,-20 84,-54', 9),
  5: stack(eyes(0, -14, 12), fangs(-24, 10, 48, 4, 13)),
  9: stack(limbs('M-6,-30Q-60,-40 -62,6M6,-30Q60,-40 62,6', 10), claw(-62, 8, -0.8), claw(62, 8, 0.8)),
  2: stack(eyes(-30, 8, 8), eyes(32, 12, 8)),
  11: stack(eyes(36, -54, 10), limbs('M-22,0Q-66,-10 -62,-46'), claw(-62, -48, -0.6)),
  7: limbs('M-66,30V-4M66,30V-4M-36,10V-16M36,10V-16', 8),
  10: stack(eyes(26, -10, 9), fangs(-62, 10, 70, 6, 13)),
  4: stack(),
};
/**
 * For whole monsters: the foot is at 0, with 196 to 200 of height above it and 4 below as a
 * margin.
 */
const cell = (shown: Drawing) => framed(shown, -94, -200, 188, 204);
const real = (id: number): Drawing => {
  const thing = onFeet(things[id] ?? stack());
  // A warm shadow first, 12 to the right and 5 up, then the thing over it. The thing keeps its
  // natural size here, unlike its monster.
  return stack(at(silhouette(thing, '#D9975A'), 12, -5), thing);
};
/**
 * For halves, whose middle is at 0: the box reaches equally far to both sides, so two halves at
 * the same position fit onto each other.
 */
const half = (shown: Drawing) => framed(shown, -125, -110, 250, 220);

/**
 * Upper edge of the shelf; the board is 20 thick and its underside is shaded from 24 down.
 */
const SHELF = 885;
/**
 * Thirteen lines fan out from 104 apart at the top to 240 apart at the bottom, which makes the
 * floor come nearer. The seventh stays upright at 500; the eighth runs from 604 to 740.
 */
const boards = (top: number) =>
  line(
    Array.from({ length: 13 }, (_, i) => path`M${500 + (i - 6) * 104},${top}L${500 + (i - 6) * 240},1750`).join(''),
    '#3B2A4A',
    6,
  );
/**
 * Full strength out to 0.7 of the radius, then fading to nothing at the rim, so the patch has no
 * hard edge.
 */
const lightOn = (x: number, y: number, w: number, h: number) =>
  fill(
    ellipse(x, y, w, h),
    gradient(
      [
        ['#FFF0B8', 1],
        ['#FFD98A', 1],
        ['#FFC470', 0],
      ],
      { way: 'out', at: [0, 0.7, 1] },
    ),
  );
/**
 * One side is the mirror image of the other around 500. The beams start 20 outside the screen, so
 * their ends stay out of sight.
 */
const rafters = stack(
  [-1, 1].map((side) =>
    stack(
      fill(path`M${500 + side * 500},420V800L${500 + side * 200},420z`, '#33264A'),
      rod(path`M${500 + side * 520},830L${500 + side * 190},400`, '#6B4A5A', 26),
    ),
  ),
);
/**
 * The light is painted after the wall and before the rafters and the floor. So it falls only on
 * the wall: a patch reaching down to 1270 is cut off at 1086, where the floor begins. The last rod
 * covers that seam.
 */
const room = (beam: Drawing) =>
  stack(
    fill('M0,0H1000V1750H0z', '#54406E'),
    line(Array.from({ length: 14 }, (_, i) => path`M${20 + i * 76},0V1090`).join(''), '#46345F', 6),
    beam,
    rafters,
    fill('M0,1086H1000V1750H0z', '#4C3658'),
    boards(1086),
    rod('M-20,1086H1020', '#6B4A5A', 10),
  );
/**
 * The glass overlaps the head, and the switch comes last so that it lies on the grip.
 */
const torch = stack(
  cel(roundRect(-21, -40, 42, 104, 10), C.red, { inside: line('M-24,-6H24M-24,8H24M-24,22H24', '#B23A4A', 5) }),
  cel('M-36,-78H36L22,-36H-22z', '#D9E2F0'),
  fill('M-34,-82H34L30,-72H-30z', '#FFF6C9'),
  cel(roundRect(-8, -24, 16, 22, 6), '#FFFFFF', { line: 3 }),
);

/**
 * The background and the last picture share the room but not the light, which is moved and smaller
 * in the latter. There the mop's shadow is painted over the finished room at 2.75.
 */
export default pictures('f22635', {
  bg: ownScreen(
    room(lightOn(500, 800, 540, 470)),
    fill('M194,1150L70,1086H430L266,1150z', '#FFD98A', { opacity: 0.5 }),
    cel(path`M100,${SHELF}H900v20H100z`, '#8A5E52'),
    fill(path`M104,${SHELF + 24}H896v10H104z`, '#B5723F', { opacity: 0.5 }),
  ),
  hatch: stack(cel(polygon([-104, -40], [104, -40], [124, 60], [-124, 60]), '#1D1433', { line: 6 })),
  rim: stack(cel(roundRect(-134, 40, 268, 34, 8), '#8A5E52')),
  ghost: halfHidden(live('ghost', { mood: 'scared', pose: 'eyes', look: -1, shadow: false }), 190),
  torch,
  spider: stack(line('M0,-60V0', '#FFFFFF', 3), prop('spider', 44, { line: 3 })),
  ...Object.fromEntries(
    Object.keys(things).flatMap((key): [string, Drawing][] => {
      // Object.keys gives strings, while the tables are read by number.
      const id = Number(key);
      const thing = sized(id);
      const monster = MONSTERS[id];
      // Both ways give three pictures: the piece for the hand, the dark shadow under place, and
      // the thing in the light under new. The last two share a frame, so one replaces the other
      // without a jump. Number 3 has no entry in HALVES, so its shadow gets nothing added.
      return monster
        ? [
            [key, trifle(id)],
            [`${key}place`, cell(monster)],
            [`${key}new`, cell(real(id))],
          ]
        : [
            [key, trifle(id)],
            [`${key}place`, half(stack(silhouette(thing, NIGHT), HALVES[id]))],
            [`${key}new`, half(stack(at(silhouette(thing, '#D9975A'), 12, -5), thing))],
          ];
    }),
  ),
  pile: box({ width: 170, colour: '#9A6A4A' }),
  pileOpen: box({ width: 170, colour: '#9A6A4A', open: true }),
  self: ownScreen(
    room(lightOn(450, 790, 470, 420)),
    fill('M404,1210L120,1086H760L476,1210z', '#FFD98A', { opacity: 0.5 }),
    silhouette(at(mop, 420, 800, { scale: 2.75 }), NIGHT),
  ),
  mopCat: cat('reach', { mood: 'smug', holds: at(mop, 0, -70) }),
  proud: live('ghost', { mood: 'smug', armsDo: ['wave', 'hips'], look: -1, shadow: false }),
  banner: card.plain(
    card.ground('plain', '#FFD98A'),
    [MONSTERS[6] ?? stack(), 52, 128, { scale: 0.62 }],
    [stack(silhouette(at(mop, 0, 0, { scale: 1.5 }), NIGHT), eyes(0, -134, 13, 1.4)), 214, 172],
    [cast('ghost', { mood: 'scared', pose: 'cheeks', look: 1 }), 92, 318, { scale: 0.74 }],
  ),
});
