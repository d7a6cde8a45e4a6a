/** The pawnbroker's wall on a snowy morning, where a youth has been kept in thirteen pieces. */
import {
  at,
  banknote,
  C,
  card,
  cel,
  centred,
  changing,
  type Drawing,
  dyed,
  ellipse,
  erhu,
  fill,
  fit,
  gradient,
  guest,
  head,
  headOf,
  INK,
  line,
  ownScreen,
  type PersonOptions,
  path,
  photo,
  pictures,
  polygon,
  prop,
  rod,
  roundRect,
  stack,
  WOOD,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

/**
 * The tin stands on y 0 and its lid reaches up to -96. The lid is 4 wider than the body on each
 * side and overlaps its top by 4, so no gap shows between them. The banner uses the same drawing,
 * so a change here shows there too.
 */
const tin = stack(
  cel(roundRect(-34, -84, 68, 84, 8), '#FFE9C4', { inside: line('M-36,-20H36', C.blue, 10) }),
  cel(roundRect(-38, -96, 76, 16, 6), C.blue),
  prop('baby', 44, { y: -48, line: 3 }),
);
/**
 * The hanger is drawn first so that the cloth covers its lower bar and leaves the hook in view.
 * The tie comes last, over the blue seam that runs down the middle from y 2 to 74.
 */
const uniform = stack(
  line('M0,-14q-10,-14 4,-18M-36,8L0,-14L36,8', INK, 5),
  cel('M-26,2H26L46,16L36,40L28,34V74H-28V34L-36,40L-46,16z', '#FFFFFF', { inside: line('M0,2V74', '#3F5FA8', 8) }),
  cel(polygon([-8, 6], [8, 6], [4, 30], [-4, 30]), C.red, { line: 3 }),
);
/**
 * This has the same hanger path as the uniform, so both hang from the same point when one takes
 * the place of the other. The coat is longer: its hem lies at y 92, against 74 there.
 */
const leather = stack(
  line('M0,-14q-10,-14 4,-18M-36,8L0,-14L36,8', INK, 5),
  cel('M-34,0H34L62,20L50,58L38,50V92H-38V50L-50,58L-62,20z', '#5A3A2E', {
    inside: line('M0,0V92M-24,30h16M8,30h16', '#C9A07A', 5),
  }),
  prop('star', 24, { x: -20, y: 60, line: 2 }),
);
/**
 * This is the treasure of thing 9. LEFT has no entry for 9, so the same drawing also appears in
 * his thought.
 */
const theErhu = erhu(130);
/**
 * The callers in PAWNED pass their own sizes, 46 for a running shoe and 78 for a skate, and place
 * two of them side by side to make a pair.
 */
const smallOf = (name: string, size = 80) => prop(name, size);
/**
 * The wheels are centred at y 14 with radius 12, so the pram touches the ground at about y 26 and
 * not at its origin. The hood fills the left half alone, which leaves the side towards the handle
 * open.
 */
const pram = stack(
  cel('M-44,-34H40Q36,4 0,4T-44,-34z', '#FF9FB2'),
  cel('M-44,-34Q-44,-78 0,-78V-34z', '#FFC3D6'),
  line('M40,-34L66,-62', INK, 8),
  [-24, 22].map((x) => stack(cel(ellipse(x, 14, 12), '#5A5470'), cel(ellipse(x, 14, 4), '#FFFFFF', { line: 2 }))),
);
/**
 * The cover reaches from y -30 to 34, so its middle is at 2; that is why the lettering is set 2
 * lower than the origin.
 */
const album = stack(cel(roundRect(-42, -30, 84, 64, 5), '#3F8F86'), at(words('毕业', 22, { colour: '#FFE9A8' }), 0, 2));
/**
 * The sheet is centred on the origin, from -46 to 46 across and -56 to 56 down. The last written
 * line stops at x 6 to leave room for the red seal, which begins at x 13 and is drawn last, so it
 * lies over whatever it meets.
 */
const slip = stack(
  cel(roundRect(-46, -56, 92, 112, 4), '#FFF0D0'),
  at(words('当', 40, { colour: '#B8324A' }), 0, -20),
  line('M-28,12h56M-28,26h56M-28,40h34', '#B9A08E', 4),
  cel(ellipse(26, 38, 13), '#E8455E', { line: 2.5 }),
);
/**
 * The stickers come after the suitcase so that they lie on it, and their outline of 2.5 keeps such
 * small pictures from clogging. In his thought this drawing is replaced by LEFT[11], the luggage
 * label.
 */
const world = stack(
  prop('luggage', 112),
  prop('globe-showing-asia-australia', 38, { x: -10, y: 10, line: 2.5 }),
  prop('sailboat', 28, { x: 16, y: 34, line: 2.5 }),
  prop('airplane', 28, { x: 12, y: -14, line: 2.5 }),
);
/**
 * The colour goes to the man's shoe alone; the high heel keeps its own. The man's shoe is drawn
 * second and overlaps the other where they meet.
 */
const shoe2 = (colour: string) =>
  stack(at(prop('high-heeled-shoe', 62), -30, 0), at(dyed(prop('mans-shoe', 70), colour), 34, 4));

/**
 * Both ye and reaches spread this first and add their mood and pose after it, so he stays the same
 * man on both screens. The banner's head repeats the hair and the beard by hand, and a change here
 * does not reach it.
 */
const HE: PersonOptions = {
  age: 'old',
  hair: 'curly',
  hairColour: 'white',
  outfit: 'winter',
  colour: '#5C7F9A',
  wears: ['beard'],
};
/**
 * This is shared by wife and hushes. The spread is shallow: a wears list added here would be
 * replaced whole by the one hushes sets, not joined to it.
 */
const SHE: PersonOptions = { sex: 'f', age: 'old', hair: 'bun', outfit: 'winter', colour: '#C9657F' };
/**
 * This is shared by boss and polishes. Neither sets wears of its own, so the glasses and goatee
 * stay on in both.
 */
const BROKER: PersonOptions = { age: 'old', hair: 'bald', outfit: 'tang', wears: ['glasses', 'goatee'] };
/** What the whole street has in its ears. */
const lockedUp = stack(prop('trumpet', 230), prop('locked', 100, { x: 10 }));
/**
 * The "as const" keeps this a fixed pair of thing and colour, where a plain array would widen to a
 * list of strings. It serves as one entry in a wears list, and the wife and both neighbours have
 * it on.
 */
const COTTON = ['earmuffs', '#FFFFFF'] as const;
/**
 * The given floor is the y at which wall meets boards: 1130 in the shop and 1110 on the closing
 * screen. Eight joints follow at 56 apart, the first 36 below the edge, so with 1130 they run from
 * 1166 to 1558. The dark edge is drawn last, to cover the seam between the two fills. Whatever
 * should stand on the floor has to be placed to suit the number passed in.
 */
const shop = (floor: number) =>
  stack(
    fill(path`M0,0H1000V${floor}H0z`, gradient(['#8FC4BC', '#D8EBD6'])),
    fill(path`M0,${floor}H1000V1750H0z`, '#A9765A'),
    Array.from({ length: 8 }, (_, i) => line(path`M0,${floor + 36 + i * 56}H1000`, '#94654C', 4)),
    line(path`M0,${floor}H1000`, INK, 7),
  );

/** What his child needed, and what he gave for it. */
const PAWNED: Readonly<Record<number, readonly [Drawing, Drawing]>> = {
  1: [tin, prop('accordion', 124)],
  2: [uniform, leather],
  3: [
    stack(at(smallOf('running-shoe', 46), -20, 0), at(smallOf('running-shoe', 46), 24, 4)),
    stack(at(smallOf('roller-skate', 78), -20, -6), at(smallOf('roller-skate', 78), 34, 6)),
  ],
  4: [pram, prop('motorcycle', 150)],
  5: [
    stack(cel(roundRect(-42, -16, 84, 34, 8), C.pink), prop('pencil', 50, { y: -22, turn: 40, line: 3 })),
    prop('fountain-pen', 92),
  ],
  6: [wellingtons(74), prop('fishing-pole', 130)],
  7: [
    prop('books', 78),
    stack(
      cel(roundRect(-56, -40, 112, 80, 5), '#8A3A2E'),
      fill(roundRect(-46, -30, 92, 60, 2), '#E9B878'),
      line('M-46,-10h92M-46,10h92M-22,-30v60M0,-30v60M22,-30v60', '#8A5A3C', 3),
      cel(ellipse(-22, -10, 11), '#FFF3D6', { line: 2.5 }),
      cel(ellipse(22, 10, 11), '#E8455E', { line: 2.5 }),
    ),
  ],
  8: [
    photo(at(centred(headOf({ age: 'baby', mood: 'laugh' })), 0, 0, { scale: 0.4 }), { width: 92, height: 100 }),
    prop('camera', 108),
  ],
  9: [
    stack(
      line('M0,10V64', INK, 13),
      line('M0,10V64', WOOD.rail, 6),
      cel(ellipse(0, -14, 34), C.red),
      cel(ellipse(0, -14, 24), '#FFF3D6', { line: 3 }),
      cel(ellipse(-44, -2, 8), C.yellow, { line: 3 }),
      cel(ellipse(44, -2, 8), C.yellow, { line: 3 }),
    ),
    theErhu,
  ],
  10: [
    album,
    stack(
      line('M0,-46Q40,-90 70,-56', C.yellow, 6),
      cel(ellipse(0, 0, 42), C.yellow),
      cel(ellipse(0, 0, 31), '#FFFFFF', { line: 3 }),
      line('M0,0V-20M0,0h14', INK, 4),
      cel(roundRect(-7, -58, 14, 14, 4), C.yellow),
    ),
  ],
  11: [prop('ticket', 76), world],
  12: [
    stack(
      cel('M0,34C-60,-4 -50,-50 -20,-46Q-4,-44 0,-28Q4,-44 20,-46C50,-50 60,-4 0,34z', C.red),
      at(words('囍', 28, { colour: '#FFE08A' }), 0, -8),
    ),
    shoe2('#5A4A72'),
  ],
  13: [slip, stack(prop('trumpet', 124), prop('ribbon', 44, { x: 20, y: 20, line: 3 }))],
};
/** Of his later treasures he has only kept what the broker did not want: hanger, float, ink, label, one piece, a chain. */
const LEFT: Readonly<Record<number, Drawing>> = {
  2: stack(
    line('M0,-14V-26Q0,-36 10,-36T18,-46T4,-56', INK, 5),
    rod('M0,-14L-52,18H52z', '#B5824A', 8),
    prop('snowflake', 26, { x: 46, y: -34, line: 2.5 }),
    prop('snowflake', 20, { x: -44, y: -30, line: 2.5 }),
  ),
  5: stack(
    cel('M-34,40V-4Q-34,-16 -18,-18H18Q34,-16 34,-4V40z', '#3E5FB0'),
    cel(roundRect(-22, -36, 44, 20, 5), '#2A2F5E'),
    cel(roundRect(-22, 2, 44, 28, 3), '#FFF6E3', { line: 3 }),
    at(words('墨', 22), 0, 17),
  ),
  6: stack(
    line('M0,-56V-24M0,22V34Q0,52 -14,50Q-24,48 -22,38', INK, 5),
    cel(ellipse(0, 0, 20, 25), '#FFFFFF', { inside: fill('M-40,-40H40V0H-40z', C.red) }),
  ),
  7: stack(
    cel(ellipse(0, 0, 40), '#E9B878'),
    line(ellipse(0, 0, 31), C.red, 4),
    at(words('炮', 40, { colour: C.red }), 0, 1),
  ),
  10: stack(
    line('M-60,-30Q-40,40 0,20T60,-10', INK, 15),
    line('M-60,-30Q-40,40 0,20T60,-10', C.yellow, 8, { dash: '11 5' }),
    cel(ellipse(-60, -32, 10), C.yellow, { line: 4 }),
    line(ellipse(64, -14, 10), INK, 5),
  ),
  11: stack(
    line('M-30,-22Q-70,-50 -62,-8', INK, 5),
    at(
      stack(
        cel('M-44,0L-24,-26H52V26H-24z', '#FFF0D0'),
        cel(ellipse(-24, 0, 6), '#FFFFFF', { line: 3 }),
        prop('airplane', 40, { x: 18, line: 2.5 }),
      ),
      4,
      4,
      { turn: 10 },
    ),
  ),
};
/**
 * The two small bubbles lead down to the left, towards the thinker, and the cloud follows them.
 * The treasures differ much in size, the motorcycle being drawn at 150 and the fountain pen at 92,
 * so fit gets one box of 104 by 84 for whichever comes. It is last in the stack because the white
 * cloud would otherwise cover it.
 */
const thought = (treasure: Drawing) =>
  stack(
    cel(ellipse(-78, 44, 11), '#FFFFFF'),
    cel(ellipse(-96, 56, 7), '#FFFFFF', { line: 4 }),
    cel(
      'M-52,50a30,30 0 0 1 -16,-52a32,32 0 0 1 30,-44a40,40 0 0 1 70,-4a32,32 0 0 1 38,46a30,30 0 0 1 -14,54z',
      '#FFFFFF',
    ),
    fit(treasure, 104, 84),
  );

/**
 * The keys are the names by which scene.ts and index.ts find a picture, so renaming one means
 * changing it there too. The last spread makes ask1 to ask13, one for each entry of PAWNED: ask2
 * shows the bare hanger from LEFT, while ask1 finds nothing there and falls back to the accordion.
 * Object.entries yields text keys, hence Number(thing). In the backdrop the holes begin at y 540,
 * 664 and 788 and are 108 high, so each ends 5 above its board at 653, 777 or 901; move both
 * together.
 */
export default pictures('f24146', {
  bg: ownScreen(
    shop(1130),
    // His youth has lain here, in pigeonholes.
    cel(roundRect(130, 480, 352, 450, 8), '#8A5A3C', {
      inside: stack(
        [0, 1, 2].map((i) =>
          [0, 1, 2].map((n) => fill(roundRect(146 + n * 114, 540 + i * 124, 96, 108, 4), '#5A3A46')),
        ),
      ),
    }),
    [653, 777, 901].map((y) => cel(roundRect(126, y, 360, 14, 4), '#B5763F', { line: 4 })),
    at(
      stack(cel(roundRect(-62, -40, 124, 80, 6), '#6A2F3A'), at(words('当', 56, { colour: '#FFE9A8' }), 0, 0)),
      306,
      498,
      { scale: 0.8 },
    ),
  ),
  token: banknote('100', { width: 76 }),
  banner: card.plain(
    card.ground('boards', '#A8673A'),
    [prop('accordion', 150), 190, 104, { turn: 8 }],
    [
      head({ age: 'old', hair: 'curly', hairColour: 'white', mood: 'happy', wears: ['beard'] }),
      74,
      112,
      { scale: 0.78 },
    ],
    [at(tin, 0, 0), 262, 174],
  ),
  /** So high that one has to look up to whoever takes one's things. */
  counter: stack(
    cel('M40,-30H420V480H40z', '#8A4A3C', {
      inside: line('M64,20H420M64,260H420M160,20V480M290,20V480', '#6A3430', 7),
    }),
    cel(roundRect(20, -42, 400, 26, 6), '#C98A4E'),
    [66, 126, 186, 246, 306, 366].map((x) => rod(path`M${x},-40V-360`, '#6B6480', 9)),
    cel(roundRect(40, -372, 400, 24, 6), '#8A4A3C'),
  ),
  ye: guest('赎东西的', {
    ...HE,
    mood: 'happy',
    look: 1,
    holds: [undefined, prop('money-bag', 80)],
  }),
  wife: guest('媳妇', { ...SHE, mood: 'scared', look: 1, armsDo: ['cheeks', { to: [60, 170] }] }),
  boss: guest('掌柜', { ...BROKER, mood: 'calm', look: -1 }),
  wedding: photo(
    stack(
      at(centred(headOf({ hair: 'curly', mood: 'happy' })), -18, 4, { scale: 0.26 }),
      at(centred(headOf({ sex: 'f', hair: 'bun', mood: 'happy' })), 18, 4, { scale: 0.26 }),
    ),
    { width: 92, height: 92 },
  ),
  abacus: stack(
    cel(roundRect(-46, -26, 92, 52, 5), '#B5763F'),
    fill(roundRect(-38, -18, 76, 36, 2), '#FFF3D6'),
    [-26, -9, 9, 26].map((x, i) => cel(ellipse(x, i % 2 ? -6 : 6, 8, 6), '#6A3430', { line: 3 })),
  ),
  /** He thinks that it costs money to have it; she pays so that he has it not. */
  trumpet: ownScreen(
    shop(1110),
    cel(roundRect(130, 640, 210, 474, 8), '#5A3A2E', { inside: fill('M150,660H320V1110H150z', '#CFE6F7') }),
    Array.from({ length: 14 }, (_, i) => fill(ellipse(160 + ((i * 61) % 150), 680 + ((i * 97) % 260), 6), '#FFFFFF')),
  ),
  polishes: guest('掌柜', {
    ...BROKER,
    mood: 'smug',
    look: -1,
    armsDo: [{ to: [-40, 190] }, undefined],
    holds: [at(lockedUp, 46, -16), undefined],
  }),
  bars: stack(
    cel('M400,860H1000V1750H400z', '#8A4A3C', {
      inside: line('M430,930H1000M430,1180H1000M560,930V1750M740,930V1750', '#6A3430', 9),
    }),
    cel(roundRect(376, 846, 640, 34, 8), '#C98A4E'),
    [430, 540, 760, 870].map((x) => rod(path`M${x},850V440`, '#6B6480', 13)),
    cel(roundRect(390, 420, 640, 34, 8), '#8A4A3C'),
  ),
  reaches: guest('赎东西的', {
    ...HE,
    mood: 'laugh',
    look: -1,
    pose: 'hug',
    // Both straps are over his shoulders.
    hugs: stack(
      line('M-52,-64Q-70,-120 -44,-150M52,-64Q70,-120 44,-150', '#5A3A2E', 13),
      prop('accordion', 230, { turn: -8 }),
    ),
  }),
  /** Behind his back. */
  hushes: guest('媳妇', {
    ...SHE,
    mood: 'wink',
    look: -1,
    wears: [COTTON],
    armsDo: [{ to: 'mouth' }, { to: [128, 300] }],
    holds: [
      undefined,
      at(stack(at(banknote('100', { width: 120 }), 8, -30, { turn: -14 }), banknote('100', { width: 120 })), 0, -26),
    ],
  }),
  neighbour1: guest('街坊甲', {
    outfit: 'winter',
    hair: 'crew',
    mood: 'scared',
    look: 1,
    wears: [COTTON],
    armsDo: ['ears', 'ears'],
  }),
  neighbour2: guest('街坊乙', {
    sex: 'f',
    outfit: 'winter',
    colour: '#5CC94C',
    hair: 'bob',
    mood: 'laugh',
    look: 1,
    wears: [COTTON],
  }),
  ...changing(PAWNED),
  ...Object.fromEntries(
    Object.entries(PAWNED).map(([thing, [, treasure]]) => [`ask${thing}`, thought(LEFT[Number(thing)] ?? treasure)]),
  ),
});
