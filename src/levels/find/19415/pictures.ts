/** A brass band rehearses between the shelves of the library, at full power and without a sound, behind a deaf back. */
import {
  anchors,
  at,
  books,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  guest,
  INK,
  light,
  line,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  polygon,
  poster,
  prop,
  rod,
  roundRect,
  stack,
  suona,
  words,
} from '../../../../kit/index.ts';

/**
 * The room, the hall and the desk all start from this colour; the shelves lighten it by 0.08 to
 * 0.2 so that uprights, boards and top stay apart. Changing it retints both scenes.
 */
const WOOD = '#A8664A';
const DARK = '#5E3547';
const BRASS = '#F7BE3E';

/** Whoever holds his breath: crimson, with cheeks like apples. */
const bursting = (look: PersonOptions): PersonOptions => ({
  skin: '#FFA08E',
  shadow: false,
  ...look,
  face: { eyes: 'wide', brow: 14, mouth: 'small', ...look.face },
});
/**
 * Anchor heights count upwards from the feet while drawings count downwards, hence the minus
 * before y. The centres lie 36 to either side of the mouth and 4 above it. Light skin gets a paler
 * pink, because the crimson face needs a stronger red to show.
 */
const cheeks = (look: PersonOptions): Drawing => {
  const [x, y] = anchors(look).mouth;
  return stack(
    [-1, 1].map((side) =>
      cel(ellipse(x + side * 36, -y - 4, 23, 20), look.skin === 'light' ? '#FFA596' : '#FF6F66', { line: 4 }),
    ),
  );
};

/**
 * Kept apart from the tuba, because the last picture shows the same instrument without them.
 */
const socks = stack(
  cel('M-20,-34H14V4L44,22Q50,44 26,44L-14,26Q-22,20 -20,4z', C.red, {
    inside: line('M-24,-18H20M-24,0H20', '#FFF6E3', 8),
  }),
);
/**
 * The instrument without its stuffing, for the hall. The bell's opening is drawn last so that it
 * covers the top edge of the body.
 */
const bareTuba = stack(
  rod('M-8,70C-70,70 -70,-20 -30,-34', BRASS, 20, { line: 5 }),
  cel('M-70,-96H70Q30,-66 30,10Q30,84 -16,86Q-40,84 -38,56Q-10,60 -8,20Q-8,-64 -70,-96z', BRASS, {
    inside: line('M40,-86Q12,-60 14,20', '#FFE9A8', 8),
  }),
  cel(ellipse(0, -98, 74, 18), '#D9962E'),
);
/**
 * The socks come after the bell and sit at about -111, a little above its centre at -98, so they
 * seem to stick out of it.
 */
const tuba = stack(bareTuba, at(socks, -16, -112, { scale: 0.9 }), at(socks, 30, -110, { scale: 0.9 }));
/**
 * Its lower edge is y 0 (88 high, starting at -88), so it can be put on the same floor point as
 * the drummer in the hall.
 */
const bareDrum = stack(
  cel(roundRect(-74, -88, 148, 88, 14), C.red, { inside: line('M-70,-80L-36,-8L0,-80L36,-8L70,-80', '#FFE08A', 7) }),
  cel(ellipse(0, -88, 76, 20), '#FFF6E3'),
);
/**
 * The origin is where the hand grips: 10 of the rod lie below it and 70 above. Turning therefore
 * swings the head and leaves the grip in the hand.
 */
const stick = (turn: number) =>
  at(stack(rod('M0,10V-70', '#F3D49A', 7, { line: 3 }), cel(ellipse(0, -76, 14), '#FFFFFF', { line: 4 })), 0, 0, {
    turn,
  });
/**
 * The cover is laid over the bare drum and its hem ends around y -30, so a strip of red stays
 * visible below and tells what is underneath. Each pair of dots has both numbers, so the defaults
 * of 0 are not used.
 */
const drum = stack(
  bareDrum,
  cel(
    'M-92,-30C-96,-104 -70,-138 0,-138C70,-138 96,-104 92,-30Q76,-16 62,-32Q46,-12 30,-32Q14,-14 0,-32Q-16,-12 -32,-32Q-48,-14 -62,-32Q-78,-16 -92,-30z',
    '#9FC7F2',
    {
      inside: stack(
        [
          [-54, -70],
          [-20, -108],
          [14, -64],
          [48, -100],
        ].map(([x = 0, y = 0]) => fill(ellipse(x, y, 9), '#FFFFFF')),
      ),
    },
  ),
);
/**
 * The container is drawn after the thing, so it hides the lower end of whatever is put in;
 * anything meant to be seen must reach above -96.
 */
const stand = (thing: Drawing) =>
  stack(thing, cel('M-48,-96H48L38,0H-38z', '#4F7FA8', { inside: line('M-48,-72H48M-44,-22H44', '#8FB9D9', 7) }));
/**
 * Used only for the stand in the scene. Picture 1 is the same stand without it, so the trombone
 * must keep the same place and turn in both.
 */
const umbrella = at(prop('closed-umbrella', 120), -14, -116, { turn: -12 });
/**
 * Drawn to be read two ways: a waisted body with two strings up a long neck, and straw tied with a
 * red band at the far end. The strings come after the body, or it would cover them; the band comes
 * last to cover the joint of neck and straw. The foot is at y 0.
 */
const bassBroom = stack(
  rod('M0,-300V-120', '#C98A4E', 15),
  cel(
    'M-30,-176Q0,-190 30,-176C46,-150 26,-118 36,-96C66,-70 66,0 0,0C-66,0 -66,-70 -36,-96C-26,-118 -46,-150 -30,-176z',
    '#C7753F',
    {
      inside: line('M-24,-100q-10,20 0,40M24,-100q10,20 0,40', DARK, 6),
    },
  ),
  line('M-8,-290V-30M8,-290V-30', '#FFF6E3', 3),
  cel('M-18,-300H18L34,-360Q0,-376 -34,-360z', '#F2CE6B', {
    inside: line('M-14,-304L-20,-370M0,-304V-372M14,-304L20,-370', '#C99A3A', 4),
  }),
  cel(roundRect(-20, -308, 40, 14, 5), C.red, { line: 4 }),
);
/**
 * The flowers come first, so that the bowl and the earth in it cover the ends of their stems.
 */
const potted = stack(
  prop('tulip', 96, { x: -16, y: -104 }),
  prop('tulip', 84, { x: 24, y: -98, flip: true }),
  cel('M-72,-60H72Q64,0 0,0Q-64,0 -72,-60z', BRASS, { inside: stack(fill(ellipse(0, -30, 24, 18), '#FFE9A8')) }),
  cel(ellipse(0, -60, 74, 13), '#8A5A3C'),
  line('M74,-52Q96,-50 92,-20', INK, 7),
  cel(ellipse(92, -14, 11), C.red, { line: 4 }),
);
/**
 * The origin is the right end, at the player's lips, and everything reaches left from there, as
 * far as -222. That suits a player who faces left. The beam is drawn first and is translucent, so
 * the brass lies over it.
 */
const lampHorn = stack(
  fill(polygon([-196, -10], [-116, -10], [-90, 84], [-222, 84]), '#FFF2A8', { opacity: 0.6 }),
  rod('M-6,0H-96', BRASS),
  cel(roundRect(-84, -2, 50, 30, 12), BRASS, { inside: line('M-70,-2V30M-58,-2V30M-46,-2V30', '#B9772A', 4) }),
  cel('M-96,-10Q-128,-14 -140,-38H-172Q-170,-8 -156,0Q-170,8 -172,38H-140Q-128,14 -96,10z', BRASS),
  cel('M-176,-44H-136L-112,4H-200z', '#3F9A78', { inside: line('M-190,-8H-118', '#BFE8C9', 5) }),
);
/**
 * The side, -1 or 1, moves the red parts outwards and leaves the plates facing each other. With
 * side 1 and the shift of 62 in the pair, the larger red part is centred at x 82, next to the hand
 * at 84.
 */
const cymbal = (side: number) =>
  stack(
    cel(ellipse(0, 0, 20, 58), BRASS, { inside: line(ellipse(0, 0, 10, 36), '#FFE9A8', 4) }),
    cel(ellipse(side * 20, 4, 25, 27), C.red),
    cel(ellipse(side * 8, 24, 12, 14), C.red, { line: 4 }),
  );
/**
 * It is centred on the origin, and its end boards span 66 to 100 on either side. The
 * accordionist's hands at 88 therefore lie on the boards and not on the bellows; widen one and the
 * other has to follow.
 */
const squeeze = stack(
  cel(roundRect(-100, -42, 34, 84, 5), C.blue, { inside: line('M-96,-22h26M-96,22h26', '#FFE08A', 6) }),
  cel(roundRect(66, -42, 34, 84, 5), C.blue, { inside: line('M70,-22h26M70,22h26', '#FFE08A', 6) }),
  cel(
    'M-66,-36L-52,-30L-38,-38L-24,-30L-10,-38L4,-30L18,-38L32,-30L46,-38L66,-32V32L46,38L32,30L18,38L4,30L-10,38L-24,30L-38,38L-52,30L-66,36z',
    '#FFF6E3',
    {
      inside: line('M-52,-34V34M-38,-38V38M-24,-34V34M-10,-38V38M4,-34V34M18,-38V38M32,-34V34M46,-38V38', '#D9694F', 4),
    },
  ),
);
/** A novel that has another row of teeth. */
const reader = stack(
  cel('M-78,-40L0,-28L78,-40V40L0,52L-78,40z', C.purple),
  cel(roundRect(-46, -52, 92, 24, 6), '#D9E4F0', {
    inside: line('M-34,-40h1M-22,-40h1M-10,-40h1M2,-40h1M14,-40h1M26,-40h1M38,-40h1', INK, 9),
  }),
  at(words('悲惨', 24, { colour: '#FFFFFF' }), -38, 4),
  at(words('口琴', 24, { colour: '#FFE08A' }), 38, 4),
);
/**
 * The paper is laid over the instrument. In the hall the plain suona is drawn instead, so the seal
 * belongs to the rehearsal alone.
 */
const sealed = stack(suona(150), at(note(['封'], { width: 44, height: 62, turn: 12 }), 8, 10));
/**
 * Placed at x -58 and height 130, it meets the striker's hand at -60 and 130. The hall moves the
 * hand and the triangle together.
 */
const triangle = stack(line('M0,-70V-36', INK, 5), rod('M-38,30H38L0,-36z', '#D9E4F0', 9));
/** Eight books which, drawn out one after the other, make a scale. */
const scaleOfBooks = stack(
  [C.red, C.orange, C.yellow, '#6DB35A', '#3FB9B0', C.blue, C.purple].map((colour, i) =>
    cel(roundRect(i * 25 - 88, -132 + i * 11, 23, 132 - i * 11, 4), colour, {
      line: 4,
      inside: stack(
        fill(ellipse(i * 25 - 76, -112 + i * 11, 4.5), '#FFFFFF'),
        fill(ellipse(i * 25 - 76, -14, 4.5), '#FFFFFF'),
      ),
    }),
  ),
  [
    [-70, -160, 14],
    [10, -118, 28],
  ].map(([x = 0, y = 0, turn = 0]) =>
    at(stack(rod('M0,0H76', '#F3D49A', 6, { line: 3 }), cel(ellipse(0, 0, 13), '#FFFFFF', { line: 4 })), x, y, {
      turn,
    }),
  ),
);

/**
 * The uniform comes before the look in the spread, so a player can still override suit or colour.
 */
const band = (look: PersonOptions): PersonOptions => ({ outfit: 'suit', colour: C.red, ...look });
/**
 * Mirrors one hand to the other side at the same height: both(84, 186) gives -84, 186 and 84, 186.
 */
const both = (x: number, y: number): PersonOptions['armsDo'] => [{ to: [-x, y] }, { to: [x, y] }];
/**
 * This and the looks below name neither skin nor face. That lets the same person be drawn red and
 * wide-eyed in the room and relaxed in the hall; a face set here would win over the one for
 * holding breath.
 */
const cymbalist = band({ sex: 'f', hair: 'bob', armsDo: both(84, 186) });
const accordionist = band({ hair: 'receding', wears: ['moustache'], armsDo: both(88, 176) });
/**
 * Both hands go to the left at about 264, near the height of 276 at which the horn is held,
 * because this player is seen from the side.
 */
const leader = band({ hair: 'short', side: 'left', armsDo: [{ to: [-70, 262] }, { to: [-84, 266] }] });
const novelist = band({ sex: 'f', hair: 'twin', armsDo: both(74, 196), look: 1 });
const piper = band({ hair: 'spiky', armsDo: [{ to: [-14, 216] }, { to: [16, 186] }] });
/**
 * In the hall her arms are replaced after the spread, to lift the triangle from 130 to about 196.
 */
const striker = band({ age: 'child', sex: 'f', hair: 'tail', armsDo: [{ to: [-60, 130] }, { to: [60, 120] }] });

/** A player with something where it belongs, counted from between the feet. */
const playing = (look: PersonOptions, thing: Drawing | undefined, x: number, y: number, scale = 0.62): Drawing => {
  // Kept in a constant because the cheeks must be measured on exactly the look that is drawn.
  const who = bursting(look);
  // Person, cheeks and thing are placed at full size and scaled as one, so hand positions hold at
  // any scale. The accordion at 176 ends up about 109 above the feet at scale 0.62. Someone seen
  // from the side gets no cheeks, since the pair is laid out for a frontal face.
  return at(stack(person(who), !look.side && cheeks(who), thing && at(thing, x, -y)), 0, 0, { scale });
};
/** Full cheeks, and not of air. */
const eater: PersonOptions = {
  hair: 'fringe',
  outfit: 'hoodie',
  colour: C.blue,
  skin: 'light',
  armsDo: both(40, 176),
};
/**
 * Held at height 176, between hands that meet it 40 to either side.
 */
const bun = stack(
  cel('M-34,16C-40,-16 -20,-32 0,-34C20,-32 40,-16 34,16Q0,28 -34,16z', '#FFF6E3', {
    inside: line('M0,-30q-10,14 -22,20M0,-30q10,14 22,20M0,-30v22', '#E3C9A0', 5),
  }),
  line('M-10,-46q-8,-10 0,-18M12,-46q-8,-10 0,-18', '#FFFFFF', 6),
);
/**
 * The shift of 62 to either side leaves a gap between the plates; each half brings its own red
 * part on the outside.
 */
const clash = stack(at(cymbal(-1), -62, 0), at(cymbal(1), 62, 0));

/**
 * Six edges make five columns, 230 wide but for the middle one with 210. The first and last edges
 * lie outside the picture's 0 to 1000, so the shelves seem to go on beyond it.
 */
const COLUMNS = [-65, 165, 395, 605, 835, 1065] as const;
/** A box of the shelves, lit like those of an opera house: somebody squeezed in between the books, cut by the board. */
const box = (x: number, y: number, width: number, who: Drawing | undefined, seed: number, below = 84): Drawing =>
  clipTo(
    stack(
      fill(path`M${x},${y}v-210h${width}v210z`, '#F5CF98'),
      fill(path`M${x},${y - 210}h${width}v42h${-width}z`, '#D99E70'),
      who
        ? [
            at(books(34, 128, seed), x + 2, y),
            at(books(34, 118, seed + 3), x + width - 34, y),
            at(who, x + width / 2, y + below),
          ]
        : at(books(width - 6, 130, seed), x + 3, y),
    ),
    path`M${x},${y}v-210h${width}v210z`,
  );
/**
 * Row is an index into the boards. Without a person the compartment is filled with books; without
 * the last number the person stands 84 below the board, so the legs are cut off.
 */
type Seats = readonly (readonly [column: number, row: number, who: Drawing | undefined, below?: number])[];
/**
 * The order hides the seams: compartments first, then the boards over their lower edges, then the
 * uprights over the sides, and the top last. A compartment is 210 high, so boards further apart
 * than 230, which is 210 and a board of 20, would leave a gap.
 */
const shelves = (seats: Seats, boards: readonly [number, number], foot: number): Drawing =>
  stack(
    seats.map(([column, row, who, below]) => {
      // The next edge gives the width: column 3 runs from 605 to 835, so 230. Its seed in row 1 is
      // 3 * 3 + 1 = 10; with fewer than four rows no two seats share a seed, and the books differ.
      const x = COLUMNS[column] ?? 0;
      return box(x, boards[row] ?? 0, (COLUMNS[column + 1] ?? 0) - x, who, column * 3 + row, below);
    }),
    boards.map((y) => cel(roundRect(-10, y, 1020, 20, 3), light(WOOD, 0.15))),
    COLUMNS.map((x) => cel(path`M${x - 10},${boards[0] - 210}h20V${foot}h-20z`, light(WOOD, 0.08))),
    cel(roundRect(-10, boards[0] - 232, 1020, 28, 3), light(WOOD, 0.2)),
  );

/**
 * Drawn with the thin end to the left and the thick one to the right, as it sits in the right ear;
 * the left one is flipped.
 */
const cork = stack(
  cel('M-14,-15L22,-21Q30,0 22,21L-14,15z', '#E3B27A', { line: 4.5 }),
  cel(ellipse(23, 0, 8, 21), '#F5D3A0', { line: 4 }),
);
/**
 * The foot is at y 0, and the ball is drawn over the frame, which shows only around it.
 */
const globe = stack(
  rod('M0,-30V0M-50,0H50', '#C98A4E', 11),
  rod('M-72,-150Q-96,-60 0,-26Q96,-60 72,-150', '#C98A4E', 9, { line: 4 }),
  prop('globe-showing-asia-australia', 164, { y: -122 }),
);
/**
 * The shift to the right runs 0, 7, 14, 21, 0, 7, 14 and makes the pile untidy without chance.
 * Each book is 27 high but only 25 above the last, so that no gap shows. The title line repeats
 * the shift and must change with it.
 */
const heap = stack(
  [C.red, C.blue, C.yellow, '#6DB35A', C.purple, C.red, C.blue].map((colour, i) =>
    stack(
      cel(roundRect(-94 + ((i * 5) % 4) * 7, -26 - i * 25, 168, 27, 5), colour),
      line(`M${-76 + ((i * 5) % 4) * 7},${-13 - i * 25}h30`, '#FFF6E3', 6),
    ),
  ),
);
/**
 * Ribs 28 wide every 32 run from -78 to 78, so the whole is centred over its foot.
 */
const radiator = stack(
  [0, 1, 2, 3, 4].map((i) =>
    cel(roundRect(-78 + i * 32, -116, 28, 112, 12), '#F3EDE6', {
      inside: line(path`M${-70 + i * 32},-100v80`, '#FFFFFF', 5),
    }),
  ),
);
const abacus = prop('abacus', 112, { y: -54 });
/**
 * Shared by both scenes: the hall spreads it and changes only mood, tilt and pose, so it stays
 * recognisably the same person.
 */
const SNORER: PersonOptions = {
  hair: 'crew',
  outfit: 'hoodie',
  colour: C.teal,
  mood: 'sleep',
  tilt: 14,
  shadow: false,
};
const snorer = person(SNORER);

/**
 * She appears from behind at her desk and again as the conductor; both spread this look, so a
 * change here keeps them alike.
 */
const LIBRARIAN: PersonOptions = { sex: 'f', age: 'old', hair: 'bun', outfit: 'shirt', colour: '#5FA88C' };
/**
 * Eye height serves for the ears. The figure is lowered by it, which brings the head to y 0, where
 * headphone band and corks are given in small numbers; the whole group is then raised by the same
 * amount.
 */
const [, ears] = anchors(LIBRARIAN).eyes;
/** She sits at her desk, which faces the shelves as she does. */
const deaf = at(
  stack(
    cel('M-184,62H184V240H-184z', light(WOOD, 0.1), { inside: line('M-184,96H184', DARK, 5) }),
    cel('M-170,40H170L190,70H-190z', '#E0AA6C'),
    cel(roundRect(-146, 34, 58, 72, 8), '#FFF6E3'),
    at(words('静', 46, { colour: C.red }), -117, 70),
    at(person({ ...LIBRARIAN, back: true, shadow: false }), 0, ears),
    line('M-30,-40Q-44,0 -26,44M0,-46V50M30,-40Q44,0 26,44', '#9A90AC', 5),
    [-1, 1].map((side) => [cel(ellipse(side * 66, 4, 15, 20), '#FBCBA6'), at(cork, side * 74, 4, { flip: side < 0 })]),
    cel('M-26,64Q0,78 26,64L34,86Q0,102 -34,86z', '#FFFFFF', { line: 5 }),
    cel('M-74,116Q0,96 74,116V240H50V144Q0,128 -50,144V240H-74z', '#F2C14E'),
  ),
  0,
  -ears,
);

/**
 * Most of the band is part of this background, and the scene lays areas over it by number. Column
 * 1 has its middle at (165 + 395) / 2 = 280, where finds 5 and 2 are. Moving a seat, an edge or a
 * board means moving those areas too. The boards at 276 and 494 also carry the separate scale of
 * books and the abacus, beside or in front of compartments that hold only books.
 */
const room = ownScene(
  fill(path`M0,0H1000V780H0z`, WOOD),
  shelves(
    [
      [0, 0, undefined],
      [1, 0, playing(accordionist, squeeze, 0, 176)],
      [2, 0, playing(eater, bun, 0, 176)],
      [3, 0, at(playing(leader, at(lampHorn, 0, 0, { scale: 0.84 }), -34, 276), 40, 0)],
      [4, 0, at(playing(cymbalist, clash, 0, 186), -34, 0)],
      [0, 1, at(snorer, 24, 0, { scale: 0.62 })],
      [1, 1, playing(novelist, reader, 0, 196)],
      [2, 1, playing(piper, sealed, 0, 196)],
      [3, 1, playing(striker, triangle, -58, 130, 0.8), 50],
      [4, 1, undefined],
    ],
    [276, 494],
    520,
  ),
  fill(path`M0,514H1000V780H0z`, '#C9566B'),
  fill(path`M0,514H1000V532H0z`, '#8F3350'),
  line('M0,514H1000', INK, 6),
  line('M0,560H1000', '#E88A94', 6),
);
/** A ladder on which more has been put than climbs it. */
const steps = stack(
  rod('M-84,0L-74,-330M84,0L74,-330', '#E0AA6C', 13, { line: 5 }),
  [0, 1, 2, 3].map((i) =>
    stack(at(books(136, 56, i * 5 + 2), -68, -34 - i * 78), cel(roundRect(-88, -36 - i * 78, 176, 17, 5), '#E0AA6C')),
  ),
);

/** What flies out of the shelves when they are allowed. */
const flying = (x: number, y: number, turn: number, colour: string) =>
  at(
    stack(
      cel('M0,8L-52,-18V34L0,54L52,34V-18z', colour),
      cel('M0,4Q-24,-26 -46,-22V26Q-24,24 0,44Q24,24 46,26V-22Q24,-26 0,4z', '#FFF6E3', {
        inside: line('M0,4V44', INK, 4),
      }),
    ),
    x,
    y,
    { turn },
  );
/**
 * The outline comes from drawing the strokes twice: dark at 17 and 24, then coloured at 8 and 14
 * on top, which leaves a rim of about 5. The heads lie between the two passes, so the coloured
 * stem joins them without a dark line.
 */
const tune = (x: number, y: number, size: number, colour: string, turn = 0) =>
  at(
    stack(
      line('M-14,26V-34L30,-44V16', INK, 17),
      line('M-14,-34L30,-44', INK, 24),
      cel(ellipse(-26, 28, 17, 13), colour),
      cel(ellipse(18, 18, 17, 13), colour),
      line('M-14,26V-34L30,-44V16', colour, 8),
      line('M-14,-32L30,-42', colour, 14),
    ),
    x,
    y,
    { scale: size, turn },
  );
/** Whoever may breathe again. */
const freed = (look: PersonOptions): PersonOptions => ({
  ...look,
  skin: 'light',
  face: { eyes: 'arc', brow: 0, mouth: 'small' },
});
/**
 * Takes the light skin from the look above and replaces the face as a whole. All three face values
 * are given, since playing() would fill a missing one with its wide eyes, raised brow or small
 * mouth.
 */
const loud = (look: PersonOptions): PersonOptions => ({ ...freed(look), face: { eyes: 'shut', mouth: 'o', brow: 0 } });
/**
 * The sticks are listed in the order of the arms, one leaning to each side. The drum is not in
 * this look: the hall draws it afterwards, so that it stands in front of him.
 */
const drummer = loud(
  band({
    hair: 'mohawk',
    armsDo: [{ to: [-118, 250] }, { to: [92, 160] }],
    holds: [stick(-24), stick(30)],
  }),
);
/**
 * Still without a relaxed face, which the hall adds; his hands are set around the tuba at height
 * 124.
 */
const tubist = band({ hair: 'crew', weight: 1, armsDo: [{ to: [-46, 132] }, { to: [36, 140] }], look: -1 });
/**
 * The same shelves with boards at 690 and 920, which is exactly a board and a compartment apart,
 * and players at 0.7 or more where the room mostly has 0.62. Drummer and tuba player have left the
 * shelves and stand on the floor, drawn later and thus in front. The corks fly off around x 500,
 * where the scene puts the conductor. The mixed lists hold numbers and strings, hence the
 * conversions before each call.
 */
const hall = ownScreen(
  fill(path`M0,0H1000V1750H0z`, WOOD),
  shelves(
    [
      [0, 0, undefined],
      [1, 0, playing(loud(accordionist), at(squeeze, 0, 0, { scale: 1.1 }), 0, 176, 0.7)],
      [2, 0, playing(loud(cymbalist), clash, 0, 186, 0.7)],
      [3, 0, at(playing(freed(leader), at(prop('trumpet', 160, { turn: 20 }), -84, 0), -60, 246, 0.7), 40, 0)],
      [4, 0, undefined],
      [0, 1, undefined],
      [1, 1, playing(loud(novelist), reader, 0, 196, 0.7)],
      [2, 1, playing(freed(piper), at(suona(190), 0, 0), 0, 170, 0.7)],
      [
        3,
        1,
        playing({ ...loud(striker), armsDo: [{ to: [-74, 196] }, { to: [60, 120] }] }, triangle, -78, 128, 0.9),
        50,
      ],
      [4, 1, undefined],
    ],
    [690, 920],
    960,
  ),
  fill(path`M0,940H1000V1750H0z`, '#C9566B'),
  line('M0,940H1000', INK, 6),
  [
    [178, 1000, -24, C.blue],
    [392, 486, 18, C.yellow],
    [612, 760, -14, C.purple],
    [846, 720, 26, C.orange],
    [824, 1010, 22, '#6DB35A'],
  ].map(([x, y, turn, colour]) => flying(Number(x), Number(y), Number(turn), String(colour))),
  [
    [166, 500, 1.1, '#FFD23F', -10],
    [600, 500, 1, '#5FC4E8', 8],
    [396, 760, 1, '#FFFFFF', 10],
    [842, 510, 1.1, '#8FE08A', 12],
    [172, 740, 1, '#FFD23F', -12],
  ].map(([x, y, size, colour, turn]) => tune(Number(x), Number(y), Number(size), String(colour), Number(turn))),
  at(playing(drummer, undefined, 0, 0, 0.84), 250, 1350),
  at(bareDrum, 250, 1350, { scale: 1.06 }),
  at(person({ ...SNORER, mood: 'shock', tilt: 0, pose: 'ears' }), 634, 1346, { scale: 0.6 }),
  at(playing(freed(tubist), bareTuba, -14, 124, 0.84), 766, 1356),
  // What was in her ears.
  [-1, 1].map((side) =>
    stack(
      line(path`M${500 + side * 96},1000Q${500 + side * 130},950 ${500 + side * 176},960`, '#FFFFFF', 7, {
        dash: '16 14',
      }),
      at(cork, 500 + side * 204, 966, { flip: side < 0, turn: side * -24, scale: 1.2 }),
    ),
  ),
);

/**
 * The names are what rules and scene refer to, so renaming one breaks them; the plain numbers are
 * the finds. Drum and tuba appear under a number and once more for the scenery behind the
 * furniture, from one constant, so both look alike. The conductor holds nothing in the first hand,
 * and the undefined keeps the ruler in the second.
 */
export default pictures('f19415', {
  bg: room,
  librarian: deaf,
  drumBehind: drum,
  tubaBehind: tuba,
  stand: stand(stack(umbrella, at(prop('trombone', 150), 20, -130, { turn: -50 }))),
  potted,
  bassBroom,
  scaleOfBooks,
  radiator,
  abacus,
  shudui: heap,
  tizi: steps,
  diqiu: globe,
  cup: prop('hot-beverage', 58),
  hall,
  conductor: guest('管理员', {
    ...LIBRARIAN,
    back: true,
    turns: 'left',
    mood: 'laugh',
    armsDo: ['up', 'up'],
    holds: [
      undefined,
      at(
        cel(roundRect(-8, -110, 16, 130, 3), '#FFE08A', {
          inside: line('M0,-100h8M0,-80h8M0,-60h8M0,-40h8M0,-20h8', INK, 3),
        }),
        0,
        0,
        { turn: 24 },
      ),
    ],
  }),
  banner: poster(
    '#F5CF98',
    'plain',
    [books(50, 210, 1), 0, 252],
    [books(50, 190, 4), 250, 252],
    [playing(piper, sealed, 0, 196, 0.84), 150, 326],
  ),
  1: stand(at(prop('trombone', 150), 20, -130, { turn: -50 })),
  2: reader,
  3: drum,
  4: lampHorn,
  5: squeeze,
  6: scaleOfBooks,
  7: bassBroom,
  8: potted,
  9: clash,
  10: triangle,
  11: tuba,
  12: sealed,
});
