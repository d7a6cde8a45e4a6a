/** The second day of the New Year: a hall with nobody in it, and every gap has eyes. */
import {
  armchair,
  at,
  bust,
  cabinet,
  card,
  cel,
  centred,
  clipTo,
  clothes,
  ellipse,
  fill,
  foldingScreen,
  head,
  INK,
  line,
  live,
  luckySign,
  type PersonOptions,
  pendant,
  person,
  pictures,
  pile,
  place,
  polygon,
  prop,
  put,
  roundRect,
  scene,
  stack,
  sunflowerSeeds,
  toilet,
  tooling,
  woodenTub,
  words,
} from '../../../../kit/index.ts';

/**
 * Eight colours against seven entries in each of the three lists below, and that difference
 * matters. Hair, dye and mood all repeat together after seven aunts, whereas the clothes repeat
 * after eight, so the combination returns only after 56. With seven colours here, aunts 0 and 7
 * would agree in all four.
 */
const COLOURS = ['#FF86AE', '#5CC94C', '#FFCB3D', '#9B78F0', '#35BDB2', '#FF9A3D', '#E8555F', '#4FB3F0'];
/**
 * Taken in order by `i % 7`: aunts 1 and 8 both get the bun, and both brown hair, but one wears
 * '#FF9A3D' and the other '#FF86AE'.
 */
const HAIR = ['curly', 'bun', 'bob', 'wavy', 'tail', 'long', 'twin'] as const;
/**
 * Read in steps of three from the second entry: aunt 0 is chestnut, aunt 1 brown, aunt 2 black.
 * Three and seven share no factor, so all seven dyes turn up before one repeats; keep that in mind
 * when adding an entry.
 */
const DYES = ['black', 'chestnut', 'red', 'grey', 'brown', 'white', 'blonde'] as const;
/**
 * A list of this file's own, not the kit's table of the same name. It is read in steps of two, so
 * aunts 0 to 4 are happy, smug, shy, calm and laughing. Whatever a caller passes in `more` goes
 * over it, as with the shocked ones.
 */
const MOODS = ['happy', 'laugh', 'smug', 'wink', 'shy', 'love', 'calm'] as const;
/** No two of the twenty-five are alike. */
const aunt = (i: number, more: PersonOptions = {}): PersonOptions => ({
  sex: 'f',
  age: i % 3 === 1 ? 'old' : 'adult',
  hair: HAIR[i % HAIR.length],
  hairColour: DYES[(i * 3 + 1) % DYES.length],
  outfit: i % 2 ? 'flowered' : 'granny',
  colour: COLOURS[(i * 5) % COLOURS.length],
  mood: MOODS[(i * 2) % MOODS.length],
  wears: i % 4 === 2 ? ['glasses'] : i % 5 === 1 ? ['curlers'] : [],
  ...more,
});
/**
 * The shift down is multiplied by the scale, so it stays in proportion to the figure: 18 at 0.36,
 * 30 at 0.6. Callers can then place a bust of any size by the same point. `more` is handed on to
 * `aunt`, where it overrides what the number would give.
 */
const half = (i: number, scale: number, more: PersonOptions = {}) =>
  at(bust(aunt(i, more), 70), 0, 50 * scale, { scale });
/**
 * One ball for all who knit in the wall: the odd numbers 1, 3, 5 and 7 hold it.
 */
const needles = prop('yarn', 60);
/** Plaster or tiles have come off: a light edge, and runs in all directions. */
const crack = stack(
  line('M-96,-30L-60,-10L-70,14L-40,6M44,-8L72,-34L104,-26M36,18L62,44M-30,26L-52,50M0,-24L12,-56', '#3D2436', 5),
  cel(
    polygon([-74, -8], [-50, -34], [-14, -28], [6, -42], [40, -30], [72, -14], [60, 14], [30, 34], [-4, 26], [-40, 36]),
    '#F7E9D0',
    { line: 4 },
  ),
);
/**
 * A ragged dark hole around the origin. Both arguments are half sizes, so `gap(160, 130)` is 320
 * wide and 260 high, and since every corner is a fraction of them the outline keeps its shape at
 * any size. It has to come before whoever looks out of it, or it would cover them.
 */
const gap = (width: number, height: number) =>
  cel(
    polygon(
      [-width, -height * 0.6],
      [-width * 0.6, -height],
      [0, -height * 0.84],
      [width * 0.7, -height],
      [width, -height * 0.3],
      [width * 0.86, height * 0.8],
      [0, height],
      [-width * 0.8, height * 0.84],
    ),
    '#3D2F55',
    { line: 4 },
  );
/**
 * Aunts 0 to 8 in three rows of three. Steps of 88 and 74 keep the whole pile within the hole
 * behind it; the size of the hole has to grow with them.
 */
const nine = stack(
  gap(160, 130),
  pile((i) => half(i, 0.36, i % 2 ? { pose: 'hold', holds: [needles, undefined] } : {}), [3, 3, 3], 88, 74),
);
/**
 * Both states share the rim and the dark opening and stand on the same spot in the scene, so only
 * the inside seems to change. Open, the head is clipped to the opening of radius 43 and cannot
 * stick out over the rim. Shut, the wool is drawn twice along one path, dark at 9 and pink at 4.5
 * over it, which leaves an outline of 2.25 on either side.
 */
const vent = (open: boolean) =>
  stack(
    cel(ellipse(0, 0, 56), '#9FB3D1'),
    fill(ellipse(0, 0, 43), '#3D2F55'),
    open
      ? clipTo(at(head(aunt(12, { mood: 'shock' })), 0, 4, { scale: 0.5 }), ellipse(0, 0, 43))
      : [
          // Somebody knits in there.
          prop('yarn', 50, { x: -6, y: 4 }),
          line('M-36,-24H36M-36,24H36', '#DDE3F0', 9),
          line('M12,18Q30,44 14,66T24,104', INK, 9),
          line('M12,18Q30,44 14,66T24,104', '#F0708A', 4.5),
        ],
  );
/**
 * What stands behind the body goes in before it and what lies in front goes in after. Open, that
 * is the raised lid and aunts 13 and 14, whose lower halves the body hides; shut, it is a dark
 * slit and the tilted lid. The branch that does not apply yields `false`, which adds nothing to
 * the stack.
 */
const freezer = (open: boolean) =>
  stack(
    open && cel(polygon([-96, -60], [-110, -150], [82, -160], [96, -60]), '#DDF0FA'),
    open && [at(half(13, 0.56, { mood: 'laugh' }), -42, -66), at(half(14, 0.56), 42, -62)],
    cel(roundRect(-98, -62, 196, 124, 10), '#FFFFFF', {
      shade: '#D9D3EC',
      inside: at(words('等来电', 34, { colour: '#E8555F' }), 0, -28),
    }),
    !open && [
      fill('M-92,-62L92,-62L92,-104z', '#3D2F55'),
      at(cel(roundRect(-104, -26, 208, 26, 8), '#BFE3F2'), 0, -74, { turn: -12 }),
    ],
    line('M98,40q22,4 24,18', '#3D2436', 5),
  );
/**
 * Whole in both states: the patch and the hole with the aunt are separate pictures laid over it,
 * so cutting it open does not touch the chair.
 */
const cushions = stack(armchair({ width: 220, colour: '#E8909C' }));
/**
 * Lit and unlit are complete sets of the same size. The scene hangs the lit one in the dark one as
 * a child, so showing it covers the other exactly and the television seems to switch on. The two
 * callers, aunts 20 and 21, stand 34 to the left and right of the middle.
 */
const abroad = (lit: boolean) =>
  stack(
    cel(roundRect(-86, -62, 172, 118, 10), '#43365C'),
    fill(roundRect(-74, -50, 148, 92, 5), lit ? '#BFE8F5' : '#2F2A45'),
    lit &&
      [half(20, 0.42, { wears: ['sunglasses'] }), half(21, 0.42, { wears: [['sunhat', '#FFCB3D']] })].map((one, i) =>
        at(one, i ? 34 : -34, 16),
      ),
    cel('M-14,56H14L24,74H-24z', '#6B5A8C', { line: 4 }),
  );
/**
 * Shared by `straw` and picture 2, so the tub itself stays the same when the diver comes up. In
 * picture 2 the aunt is put in before it, and the tub hides her from the waist down.
 */
const tub = woodenTub({ width: 200, height: 110 });
/** The twenty-fifth is late. */
const everybody = [9, 8, 7].flatMap((count, row) =>
  Array.from({ length: count }, (_, i) =>
    at(
      person(aunt(row * 9 + i, i % 3 === row ? { armsDo: [undefined, 'wave'] } : {})),
      (i - (count - 1) / 2) * 92,
      row * 74 - 104 + (i % 2) * 14,
      { scale: 0.74 },
    ),
  ),
);
/** What has been slipped into a coat in passing: it closes over nothing any more. */
const barrel = stack(
  [-92, -58, -22, 18, 54, 90].map((x, i) =>
    prop('red-envelope', 78, { x, y: -226 + Math.abs(x) / 4, turn: x / 3 + (i % 2) * 8 }),
  ),
  cel('M-84,-214Q0,-196 84,-214Q150,-140 96,-50Q0,-26 -96,-50Q-150,-140 -84,-214z', '#E8555F', {
    inside: line('M-10,-202Q-34,-140 -16,-40M26,-202Q40,-140 26,-40', '#B9353F', 5),
  }),
  [-176, -128, -80].map((y, i) => prop('red-envelope', 66, { x: i % 2 ? 14 : 0, y, turn: i % 2 ? 24 : -18 })),
  [-1, 1].map((side) => [
    prop('red-envelope', 62, { x: side * 78, y: -104, turn: side * 14 }),
    cel(roundRect(side * 78 - 34, -100, 68, 44, 10), '#D8434E', { line: 4 }),
  ]),
  [-1, 1].map((side) => cel(ellipse(side * 128, -172, 17, 15), '#FFD2B0', { line: 4.5 })),
);
/**
 * Used twice on the banner, tilted 14 to either side, as the two hands of whoever hides behind the
 * armchair.
 */
const victory = prop('victory-hand', 58);
/** Eyes that gleam in the dark. */
const gleam = [-15, 15].map((x) => [
  cel(ellipse(x, 0, 13, 15), '#FFF3B0', { line: 3 }),
  fill(ellipse(x + 2, 2, 5, 7), '#3D2436'),
  fill(ellipse(x + 4, -1, 2), '#FFFFFF'),
]);
/** As many pairs as there are aunts in there. */
const many = (rows: number[]) => pile(() => stack(gleam), rows, 70, 40);

/**
 * The number of eyes has to agree with the number of aunts: `nine` goes with picture 1, `four`
 * with 5, `three` with 9 and `two` with 6 and 10. `night` covers the full 1000 by 780, and the
 * eyes are separate pictures so that they can gleam on top of it and go one by one. The furniture
 * named in `without` is left out because the level has its own there, or needs the wall free. The
 * tiles start at 712 and are 300 wide, so they run past the right edge.
 */
export default pictures('f22074', {
  end: scene(
    place('countryHall.honour', { festive: true, time: 'day', things: 'none' }),
    put(stack(everybody), 500, 600),
  ),
  late: live('landlady', {
    hair: 'curly',
    hairColour: 'grey',
    outfit: 'flowered',
    colour: '#4FB3F0',
    mood: 'laugh',
    pose: 'run',
    side: 'left',
  }),
  fu: luckySign(96),
  lamp: pendant({ cord: 90, on: false }),
  lampOut: pendant({ cord: 90, on: false, colour: '#6B6496' }),
  night: fill('M0,0H1000V780H0z', '#1E1A3E', { opacity: 0.86 }),
  pair: at(stack(gleam), 0, 0, { scale: 1.3 }),
  two: many([2]),
  three: many([3]),
  four: many([4]),
  nine: many([3, 3, 3]),
  armchair: cushions,
  rich: live('xuKe', { mood: 'shock', outfit: 'coat', colour: '#E8555F' }),
  envelopes: barrel,
  bg: scene(
    place('countryHall.honour', {
      festive: true,
      time: 'day',
      things: 'furniture',
      without: ['scroll', 'clock', 'altar', 'table', 'chairLeft', 'chairRight', 'windowRight', 'windowLeft', 'lamp'],
    }),
    put(
      stack(
        fill('M0,0H300V500H0z', '#BFE6E2'),
        line('M0,80H300M0,160H300M0,240H300M0,320H300M0,400H300M75,0V500M150,0V500M225,0V500', '#9FD0CC', 3.5),
        line('M0,0V500H300', '#3D2436', 7),
      ),
      712,
      0,
    ),
    put(cabinet({ width: 190, height: 90, colour: '#A8624A' }), 466, 510),
    put(toilet(), 872, 580),
  ),
  nuo: live('chengNuo', { mood: 'shy', pose: 'shrug', look: 1 }),
  ke: live('xuKe', { mood: 'doubt', pose: 'crossed', look: -1, outfit: 'coat', colour: '#E8555F' }),
  // The other end of the wool from the air duct.
  crack: stack(
    crack,
    gap(52, 22),
    line('M18,8Q44,34 26,56T40,100', INK, 9),
    line('M18,8Q44,34 26,56T40,100', '#F0708A', 4.5),
  ),
  /** Looks like somebody who hides; only in the dark it has no eyes. */
  robe: stack(
    centred(clothes({ outfit: 'bathrobe', colour: '#FFB9CC' }, 'hanger')),
    prop('womans-hat', 84, { y: -92 }),
  ),
  /** Whoever lives below is all ears. */
  listens: stack(crack, gap(52, 22), prop('ear', 42)),
  tile: cel(polygon([-110, -20], [96, -24], [116, 18], [-124, 22]), '#F3E3C4', {
    inside: line('M-96,10H90', '#C9A878', 4),
  }),
  ventShut: vent(false),
  shutFreezer: freezer(false),
  patch: cel(roundRect(-50, -30, 100, 60, 20), '#F2A9B3', {
    line: 4,
    inside: line('M-38,-14q38,-12 76,0M-34,12q34,10 68,0', '#C96A78', 4),
  }),
  off: abroad(false),
  plug: stack(line('M-30,6H-6', INK, 7), prop('electric-plug', 50, { x: 14, turn: -40 })),
  screen: stack(
    at(foldingScreen({}), 0, 0),
    fill(ellipse(0, -196, 34, 38) + roundRect(-36, -160, 72, 90, 26), '#2F5A52', { opacity: 0.5 }),
  ),
  cistern: stack(
    cel(roundRect(-56, -30, 112, 62, 8), '#FFFFFF', { shade: '#D9D3EC' }),
    line('M-76,-30q-10,14 0,30M76,-30q10,14 0,30', '#5FB6E8', 6),
  ),
  straw: stack(tub, line('M-20,-112V-150H-44', '#E8555F', 12)),
  scissors: prop('scissors', 78),
  scissorsWorks: tooling('scissors'),
  hammer: prop('hammer', 88),
  hammerWorks: tooling('hammer'),
  1: nine,
  2: stack(at(half(22, 0.6, { wears: [['goggles', '#4FB3F0']], mood: 'shock' }), 0, -116), tub),
  3: at(half(23, 0.6, { wears: [['cap', '#4FB3F0']], pose: 'hold', holds: [prop('wrench', 70), undefined] }), 0, 0),
  4: at(person(aunt(24, { pose: 'eat', holds: [sunflowerSeeds(50), undefined] })), 0, 120, { scale: 0.66 }),
  5: stack(
    cel(polygon([-130, -40], [110, -44], [136, 10], [-146, 14]), '#3D2F55'),
    [-84, -28, 28, 84].map((x, i) => at(half(9 + i, 0.46), x, 6, { turn: 180 })),
  ),
  6: freezer(true),
  7: stack(gap(58, 44), at(half(15, 0.5, { mood: 'shy' }), 0, 4)),
  8: vent(true),
  9: stack(
    gap(128, 50),
    [-68, 0, 68].map((x, i) => at(half(16 + i, 0.5), x, -8)),
  ),
  10: abroad(true),
  banner: card.plain(
    '#D8433F',
    [victory, 34, 70, { turn: -14 }],
    [victory, 268, 66, { turn: 14 }],
    ...[3, 12, 5].map(
      (i, x) =>
        [
          at(head(aunt(i, { mood: 'shock', look: x - 1 })), 0, 0, { scale: 0.6 }),
          92 + x * 60,
          x === 1 ? 48 : 66,
        ] as const,
    ),
    [armchair({ width: 270, colour: '#F2A9B3' }), 151, 364],
  ),
});
