/** The deck at ten in the evening: a game of hide and seek for a whole crew. */
import {
  at,
  barrel,
  bust,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  head,
  line,
  note,
  type PersonOptions,
  path,
  prop,
  rail,
  rod,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

/**
 * Spread first wherever a crew member is drawn, here and in pictures.ts, so keys written after it
 * win: the fourth bearer adds a tail of hair and the smallest sailor an age.
 */
export const CREW: PersonOptions = { as: 'sailor' };
/**
 * The index is taken modulo 4 below, so a fifth look needs a new divisor too.
 */
const LOOK = [{ hair: 'crew' }, { hair: 'spiky' }, { sex: 'f', hair: 'bob' }, { hair: 'fringe' }] as const;
/**
 * It stays at its own origin and only takes the scale here, so the caller places it with a second
 * call of at.
 */
const face = (i: number, mood: PersonOptions['mood'], scale: number): Drawing =>
  at(head({ ...CREW, ...LOOK[i % 4], mood, look: 1 }), 0, 0, { scale });

/**
 * It shares the look table with face, so a number means the same hair in both files: 2 is the girl
 * with the bob, 3 the fringe.
 */
export const sailor = (i: number, mood: PersonOptions['mood']): Drawing =>
  bust({ ...CREW, ...LOOK[i % 4], mood, look: 1 }, 20);

/** A hand with a baton over the boat's rim, and the score hung over the side. */
export const baton = stack(
  rod('M58,-106L96,-196', '#FFFFFF', 7, { line: 4 }),
  cel('M37,-66L40,-92H76L79,-66z', '#FFFFFF', { inside: line('M30,-80H84', '#3F6FD8', 6) }),
  cel(ellipse(58, -104, 21), '#FBCBA6'),
  at(stack(note([], { width: 104, height: 96, turn: -4 }), prop('musical-notes', 76)), -26, 42),
);

/** River, far bank and planks, `tall` for a whole screen. */
export const night = (floor: number, foot: number) =>
  stack(
    fill(path`M0,0H1000V${foot}H0z`, '#2F3F92'),
    cel(ellipse(250, floor - 410, 56), '#FFF0B8', { line: 4 }),
    [120, 380, 520, 640, 760, 900].map((x, i) => fill(ellipse(x, floor - 480 + ((i * 71) % 150), 4), '#FFFFFF')),
    fill(
      path`M0,${floor - 220}Q160,${floor - 290} 330,${floor - 236}T660,${floor - 250}T1000,${floor - 226}V${floor}H0z`,
      '#243274',
    ),
    [60, 150, 300, 420, 610, 700, 880].map((x, i) =>
      fill(roundRect(x, floor - 232 - (i % 3) * 12, 12, 14, 2), '#FFD873'),
    ),
    fill(path`M0,${floor - 210}H1000V${floor}H0z`, '#3F5FB8'),
    line(path`M80,${floor - 170}h90M300,${floor - 130}h120M560,${floor - 176}h80M760,${floor - 140}h110`, '#7F9BE0', 6),
    fill(path`M0,${floor}H1000V${foot}H0z`, '#B87A4C'),
    line(
      [0, 1, 2, 3, 4, 5, 6].map((i) => path`M${500 + (i - 3) * 120},${floor}L${500 + (i - 3) * 270},${foot}`).join(''),
      '#9A6238',
      6,
    ),
    line(path`M0,${floor}H1000`, '#3D2436', 8),
    at(rail({ width: 1100 }), 500, floor + 4),
  );

/**
 * Painted from back to front: ropes, three sailors, hull, rim. The hull has to come after the
 * sailors, or their cut-off lower ends would show in front of it. The red stripe is drawn wider
 * than the hull so that it reaches both sides.
 */
const boat = stack(
  line('M-130,-250V-20M130,-250V-20', '#3D2436', 9),
  [-116, 0, 116].map((x, i) => at(sailor(i, 'talk'), x, -8, { scale: 0.62 })),
  cel('M-210,-12H210Q186,90 120,98H-120Q-186,90 -210,-12z', '#FFFFFF', {
    inside: fill('M-220,24H220V50H-220z', C.red),
  }),
  cel(roundRect(-222, -22, 444, 22, 10), '#F2A33A'),
);
/**
 * The sailor comes before the barrel, which hides the lower part of the bust, and the lid comes
 * last, above the head. The colour goes to barrel and lid alike, so they match.
 */
export const cask = (i: number, colour: string) =>
  stack(
    at(sailor(i, 'scared'), 0, -110, { scale: 0.56 }),
    at(barrel({ colour }), 0, 0),
    cel(ellipse(4, -214, 64, 15), colour),
  );
/** The chimney for air: somebody keeps it warm. */
const vent = stack(
  cel('M-44,0V-170Q-44,-250 30,-256H60V-150H44V0z', '#E8EDF8'),
  cel(ellipse(62, -204, 34, 58), '#3D4468'),
  at(face(3, 'shock', 0.36), 62, -200),
);
/**
 * The face lies under the ring and looks out through its hole. At scale 0.8 and y 376 the rope's
 * upper end at -420 lands at 376 - 336 = 40.
 */
const ring = stack(line('M0,-70V-420', '#3D2436', 7), at(face(2, 'shy', 0.46), 0, 8), prop('ring-buoy', 150));

/**
 * Places are those of the 1000 by 780 scene, as bg1 lays this straight over the night with its
 * floor at 560. The casks come last because they stand nearest, at 716 and 728 on the planks.
 */
export const hidden = stack(
  at(vent, 236, 548),
  at(boat, 400, 330),
  at(ring, 772, 376, { scale: 0.8 }),
  at(cask(1, '#4F9BC4'), 206, 716),
  at(cask(0, '#C9703A'), 806, 728),
);

/**
 * Shared by the headboard and the footboard, so the two halves of the bed stay one piece of
 * furniture.
 */
const WOOD = '#A8683F';
/** The bed that she is carried in, from its foot: what stands behind her, and what lies before her. */
export const bedBack = stack(
  rod('M-300,40V-470M300,40V-470', '#D9A34A', 15, { line: 5.5 }),
  [-300, 300].map((x) => cel(ellipse(x, -480, 21), C.yellow)),
  cel('M-262,30V-120Q-250,-190 -170,-190Q0,-290 170,-190Q250,-190 262,-120V30z', WOOD, {
    inside: line('M-214,30V-110Q-200,-144 -150,-146Q0,-236 150,-146Q200,-144 214,-110V30', '#8A5236', 8),
  }),
  [-1, 1].map((side) => at(cel(roundRect(-100, -50, 200, 100, 40), '#FFFFFF'), side * 112, -64, { turn: side * 4 })),
);
/**
 * It has the same origin as bedBack, and the last scene puts both at one spot with the passenger
 * between them. The footboard starts at 34 and so covers the blanket's lower edge at 56. The
 * export of pictures.ts adds hands and a plaque to it under the same name.
 */
export const bedFront = stack(
  cel(roundRect(-292, -22, 584, 80, 26), '#FFFFFF'),
  cel('M-304,56V-6Q-290,-52 -190,-50Q0,-74 190,-50Q290,-52 304,-6V56z', '#E8557D', {
    inside: stack(
      fill('M-320,-80H320V-12Q0,-40 -320,-12z', '#FFD9E4'),
      line('M-150,-20V60M0,-30V60M150,-20V60', '#C93F68', 5),
    ),
  }),
  cel(roundRect(-318, 34, 636, 52, 14), WOOD, { inside: line('M-300,74H300', '#8A5236', 6) }),
);
/** As many toes as a class has, under one door. */
export const toes = stack(
  fill('M-250,-34H250V16H-250z', '#3D2436'),
  Array.from({ length: 13 }, (_, i) =>
    cel(path`M${-244 + i * 38},14q-2,-34 17,-34t17,34z`, i % 2 ? '#5B5A78' : '#7A4632', { line: 4 }),
  ),
);
