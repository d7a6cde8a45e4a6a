/** A flying saucer has come down on a hardware shop in the maize, and the shop is open: a pot lid, a clothes fork, three folding stools. */
import {
  at,
  banknote,
  bulb,
  C,
  card,
  cel,
  changing,
  cracked,
  creature,
  type Drawing,
  dyed,
  ellipse,
  fill,
  fit,
  gong,
  gradient,
  guest,
  INK,
  lightCone,
  line,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  plaque,
  polygon,
  prop,
  rod,
  roundRect,
  shattered,
  specks,
  stack,
  tapeRoll,
  upright,
  vapour,
  WOOD,
  words,
} from '../../../../kit/index.ts';
import { TILT } from './hull.ts';

const METAL = '#A9B7E0';
/** The hull from rim to rim, with its lights. */
const ship = stack(
  cel(ellipse(0, 34, 180, 44), '#6F7FB8'),
  cel(ellipse(0, 0, 300, 62), METAL, {
    inside: stack(
      fill(ellipse(-60, -30, 190, 16), '#D3DCF6'),
      [-220, -110, 0, 110, 220].map((x) => cel(ellipse(x, 30 - Math.abs(x) * 0.06, 12), '#FFE66B', { line: 3 })),
    ),
  }),
);
/** Aboard everything leans as the ship does. */
const leaning = (thing: Drawing) => at(thing, 0, 0, { turn: TILT });
/**
 * The handles lie at y -150, but a curve like this peaks at three quarters of that, about -112.
 * The foot is 216 wide and the lid's is 224, so the lid fills the same place when it takes over in
 * pair 15.
 */
const dome = (colour: string) =>
  cel('M-108,0C-108,-150 108,-150 108,0Q0,26 -108,0z', colour, {
    inside: line('M-74,-30Q-70,-84 -24,-102', '#FFFFFF', 9),
  });
/**
 * The look is spread last, so a caller can override outfit, pose or shadow. An empty look gives
 * the plain seated figure, and the kid adds only its age.
 */
const alien = (look: PersonOptions) =>
  upright('alien', { outfit: 'astronaut', pose: 'sit', shadow: false, ...look }, 150);

/**
 * The outline stays 3 whatever the size, so that large and small flowers on one pot match.
 */
const peony = (x: number, y: number, size: number) => prop('hibiscus', size, { x, y, line: 3 });
/** Enamel with peonies: the pot, and the lid that belongs to it. */
const lid = stack(
  cel(ellipse(0, -104, 20, 14), C.red),
  cel('M-112,0C-106,-120 106,-120 112,0Q0,22 -112,0z', '#FFFFFF', {
    inside: stack(peony(-44, -40, 56), peony(40, -46, 62)),
  }),
  line('M-110,0Q0,22 110,0', '#2F5FB8', 11),
);
/**
 * The handles are drawn twice, ink 13 wide and then blue 6, which leaves 3.5 of outline on either
 * side. The soup comes after the body to cover its top edge, and the blue rim last. That rim is 80
 * from middle to edge, and the lid at 0.72 comes to about 81, so it closes the pot.
 */
const pot = stack(
  line('M-76,-74h-22v24h22M76,-74h22v24h-22', INK, 13),
  line('M-76,-74h-22v24h22M76,-74h22v24h-22', '#2F5FB8', 6),
  cel('M-78,-104H78V-14Q78,0 62,0H-62Q-78,0 -78,-14z', '#FFFFFF', { inside: peony(0, -48, 66) }),
  cel(ellipse(0, -104, 80, 17), '#F2C98A', { inside: fill(ellipse(14, -104, 26, 6), '#FF9A2E') }),
  line(ellipse(0, -104, 80, 17), '#2F5FB8', 6),
);
/**
 * Its top is at y -84 and the pot is set down at -80, so the pot's base sinks 4 into the stove and
 * no gap shows.
 */
const stove = cel('M-62,0L-70,-84H70L62,0z', '#8A4A3C', {
  inside: stack(fill('M-80,-84H80V-68H-80z', '#6B3A34'), fill(roundRect(-26, -48, 52, 30, 8), '#FFB42E')),
});
/**
 * The origin is at the foot of the cob, where a stalk or a background takes hold of it. Nine rows
 * run from y -20 up to -164 in steps of 18, crossed by four upright lines. The two husks are
 * mirror images and are drawn last, to cover the lower rows.
 */
const cob = (size: number, turn: number) =>
  at(
    stack(
      cel('M0,0C-40,-20 -44,-150 0,-190C44,-150 40,-20 0,0z', '#FFCB3D', {
        inside: line(
          [-20, -7, 7, 20].map((x) => path`M${x},-10V-170`).join('') +
            Array.from({ length: 9 }, (_, i) => path`M-44,${-20 - i * 18}h88`).join(''),
          '#E09A2A',
          3.5,
        ),
      }),
      cel('M0,14C-60,0 -70,-70 -52,-120C-34,-90 -16,-50 0,14z', '#4FA35A'),
      cel('M0,14C60,0 70,-70 52,-120C34,-90 16,-50 0,14z', '#3F8F4E'),
    ),
    0,
    0,
    { scale: size, turn },
  );
/**
 * Everything is measured from the foot at y 0 upwards. With a height of 200 the leaves sit at -60,
 * -100, -140 and -180, and the cob at -100, drawn last so that it lies over the leaves.
 */
const stalk = (height: number, colour: string) =>
  stack(
    line(path`M0,0V${-height}`, INK, 15),
    line(path`M0,0V${-height}`, colour, 8),
    [0.3, 0.5, 0.7, 0.9].map((part, i) => {
      // Even leaves go left and odd ones right, so they alternate up the stem.
      const side = i % 2 ? 1 : -1;
      // Up is negative here, unlike in hull.ts, hence the minus sign.
      const y = -height * part;
      return cel(
        path`M0,${y}Q${side * 40},${y - 60} ${side * 86},${y - 10}Q${side * 40},${y - 30} 0,${y + 16}z`,
        colour,
        { line: 4 },
      );
    }),
    at(cob(0.36, 14), 12, -height * 0.5),
  );
/** What nobody looks at is only a shape against the night. */
const shade = (height: number) =>
  fill(
    path`M-5,0V${-height}h10V0z` +
      [0.3, 0.5, 0.7, 0.9]
        .map((part, i) => {
          // The same rule for side and height as in stalk, with the same leaf curve below. Change
          // one and the other must follow, or the dark plants no longer have the shape of the lit
          // ones. All leaves are joined into one path, so a single fill colours the plant.
          const [side, y] = [i % 2 ? 1 : -1, -height * part];
          return path`M0,${y}Q${side * 40},${y - 60} ${side * 86},${y - 10}Q${side * 40},${y - 30} 0,${y + 16}z`;
        })
        .join(''),
    '#2C2B66',
  );
/**
 * Fourteen plants, 74 apart, stand from x 20 to x 982 and so span the 1000 of the screen. The
 * result is a plain array, which stack takes as one of its layers.
 */
const maize = (y: number, lit: boolean) =>
  Array.from({ length: 14 }, (_, i) => {
    // A remainder stands in for chance, so the field looks uneven but is the same on each drawing:
    // the first three plants are 170, 207 and 194 high.
    const height = 170 + ((i * 37) % 50);
    // The feet are set 0 to 19 below y. The field's soil starts 14 above y and is painted
    // afterwards, so it hides them all.
    return at(lit ? stalk(height, i % 2 ? '#3F7F5A' : '#2F6B55') : shade(height), 20 + i * 74, y + ((i * 23) % 20));
  });
/**
 * Painted from back to front: sky, stars, moon, maize, soil, furrows. The soil has to follow the
 * maize to bury its feet. The furrows start 60 apart at the horizon and end 210 apart at the
 * bottom; the fifth runs straight down at x 500 and the others fan out from it.
 */
const field = (ground: number, moon: readonly [number, number], lit = false) =>
  stack(
    fill('M0,0H1000V1750H0z', gradient(['#1E2160', '#3A3A8A', '#5B4A9A'])),
    specks(40, 1000, ground - 100, { colour: '#FFF6D0' }),
    fill(ellipse(moon[0], moon[1], 62), '#FFF0BE'),
    fill(ellipse(moon[0] + 18, moon[1] + 14, 12), '#F2DB9A'),
    maize(ground, lit),
    fill(path`M0,${ground - 14}H1000V1750H0z`, '#6B4F5E'),
    line(
      Array.from({ length: 9 }, (_, i) => path`M${i * 60 + 260},${ground}L${i * 210 - 340},1750`).join(''),
      '#59414F',
      14,
    ),
  );

/** The shop as one looks into it, and what stands before whoever serves. */
const shopBack = stack(
  cel('M-136,0V-284H136V0z', '#FFE1A0', {
    inside: stack(
      fill('M-136,-196H136v10H-136z', '#C98A54'),
      fill(ellipse(0, -240, 130, 60), '#FFF6D0', { opacity: 0.7 }),
    ),
  }),
  [
    ['hammer', -104],
    ['wrench', -58],
    ['bucket', -8],
    ['light-bulb', 40],
    ['screwdriver', 88],
  ].map(([name, x]) => prop(String(name), 42, { x: Number(x) + 6, y: -220, line: 3 })),
  cel(roundRect(-152, -304, 304, 30, 8), '#C8442F'),
  at(plaque('五金', 58, { colour: C.yellow }), -44, -342),
);
/**
 * Kept apart from shopBack so that somebody can be drawn between the two. Both stand on y 0 around
 * the same middle and must be placed at the same spot, as the scene and the away picture do. The
 * board's top is at -108, which leaves the wall above it open to view.
 */
const shopFront = stack(
  cel('M-142,0V-98H142V0z', '#4F8FB0', { inside: line('M-70,-98V0M0,-98V0M70,-98V0', '#3A7390', 6) }),
  cel(roundRect(-154, -108, 308, 20, 7), '#E8B878'),
);
/**
 * Both forms rise from the same foot, so one can replace the other on the hull. The straight one
 * is also the ware: a change to it shows on the board, in the maize and in the away picture.
 */
const mast = (bent: boolean) =>
  stack(
    line(bent ? 'M0,0V-60L48,-84L20,-120' : 'M0,0V-150', INK, 15),
    line(bent ? 'M0,0V-60L48,-84L20,-120' : 'M0,0V-150', '#C9D3E2', 7),
    bent
      ? cel(ellipse(20, -122, 12), C.red)
      : [
          line('M-22,-178Q-24,-146 0,-146Q24,-146 22,-178', INK, 13),
          line('M-22,-178Q-24,-146 0,-146Q24,-146 22,-178', C.red, 6),
        ],
  );
/**
 * The head reaches from y -158 to -58 and so overlaps the end of the handle at -60. The rim is
 * drawn again after the mesh to cover the ends of its wires.
 */
const swatter = stack(
  line('M0,0V-60', INK, 20),
  line('M0,0V-60', C.yellow, 11),
  cel(ellipse(0, -108, 40, 50), '#E8F4FF', {
    inside: line('M-40,-130h80M-40,-110h80M-40,-90h80M-20,-160v110M0,-160v110M20,-160v110', '#8E9BBE', 3),
  }),
  line(ellipse(0, -108, 40, 50), C.yellow, 6),
  prop('high-voltage', 40, { y: -108, line: 3 }),
);
/**
 * The two red strokes cross close to the middle of the tilted bowl and come last, so that they
 * stay on top. It shares the swatter's foot at y 0, because the two trade places in pair 18.
 */
const dish = stack(
  line('M0,0V-50', INK, 14),
  line('M0,0V-50', '#C9D3E2', 7),
  at(cel('M-54,-6Q0,62 54,-6Q0,12 -54,-6z', '#8A8FA8'), 0, -84, { turn: 24 }),
  line('M-20,-100l34,30M14,-100l-34,30', C.red, 7),
);
/**
 * The air leaves on the left. On the right rim of the ship it is therefore flipped, in pair 19 as
 * in the away picture, so that it blows away from the hull.
 */
const dryer = stack(
  cel('M-64,-40H30Q64,-40 64,-6T30,28H-64Q-76,-6 -64,-40z', C.pink),
  cel(roundRect(6, 22, 28, 60, 8), '#C94F78'),
  cel(ellipse(34, -6, 16), '#FFD3E2', { line: 3 }),
  prop('dashing-away', 56, { x: -104, y: -6 }),
);
/**
 * The wide end is on the left, towards the hull, and the cone narrows to the right. The crack is
 * drawn last to lie over the ribs.
 */
const nozzle = stack(
  cel(polygon([-60, -34], [30, -22], [30, 22], [-60, 34]), '#7F8AB0'),
  line('M-40,-28v56M-10,-24v48', '#5F6A90', 6),
  prop('dashing-away', 44, { x: 40, y: -40, flip: true }),
  line('M-30,-10l18,12l-10,14', INK, 4),
);
/**
 * The pan ends at y -4, exactly where the body begins, and the needle starts from the middle of
 * the dial. It is not wrapped in leaning, because part 21 sits at the shop's counter and not
 * aboard.
 */
const scaleDial = stack(
  cel(roundRect(-56, -4, 112, 60, 10), '#E8705A'),
  cel(ellipse(0, 26, 24), '#FFFFFF', { line: 3 }),
  line('M0,26l12,-14', C.red, 5),
  cel('M-62,-34H62L46,-4H-46z', '#DCE6F2'),
);
/**
 * About as large as the scale that replaces it and centred alike, 132 wide against 124, so the
 * swap in pair 21 stays in place.
 */
const panel = stack(
  cel(roundRect(-66, -38, 132, 84, 12), '#4A4F7A'),
  [-38, 0, 38].map((x) => cel(ellipse(x, -8, 15), '#241E48', { line: 3 })),
  line('M-44,26h88', '#241E48', 10),
  line('M20,-38l-14,24l20,10l-12,26', '#C9D3E2', 4),
);
/**
 * Both forms have the same base plate, so only what stands on it seems to change. In the broken
 * one the upper half is a piece of its own, moved to 30, 14 and turned by 64 degrees. In the whole
 * one, stem and handlebar are a single path, so no ink line cuts through the joint.
 */
const stick = (broken: boolean) =>
  broken
    ? stack(
        cel(roundRect(-34, 20, 68, 24, 8), '#4A4F7A'),
        line('M0,22V-14', INK, 18),
        line('M0,22V-14', '#8E9BBE', 9),
        at(stack(line('M0,0V-34', INK, 18), line('M0,0V-34', '#8E9BBE', 9), cel(ellipse(0, -42, 16), C.red)), 30, 14, {
          turn: 64,
        }),
      )
    : stack(
        cel(roundRect(-34, 20, 68, 24, 8), '#4A4F7A'),
        line('M0,22V-40M-62,-20Q-70,-50 -30,-46H30Q70,-50 62,-20', INK, 17),
        line('M0,22V-40M-62,-20Q-70,-50 -30,-46H30Q70,-50 62,-20', '#C9D3E2', 8),
        cel(roundRect(-72, -26, 20, 32, 8), C.red),
        cel(roundRect(52, -26, 20, 32, 8), C.red),
        prop('bell', 34, { x: 26, y: -60, line: 3 }),
      );
/**
 * The dots repeat points of the lines by hand: the first four are the corners and ends of the red
 * line, the last two lie on the blue one. Move a line and its dots have to move too. Every pair
 * listed is complete, so the zero defaults never come into play.
 */
const map = (stars: boolean) =>
  stack(
    cel(roundRect(-62, -44, 124, 88, 5), stars ? '#3A3468' : '#FFFFFF'),
    stars
      ? [
          fill('M10,-46h54v60q-20,-6 -28,-24t-26,-36z', '#8A5A3A'),
          [
            [-40, -20],
            [-16, 10],
            [10, 24],
            [-44, 26],
            [-10, -26],
          ].map(([x = 0, y = 0]) => prop('star', 15, { x, y, line: 2 })),
        ]
      : [
          line('M-48,-22H20V24H48', C.red, 7),
          line('M-48,22H-14V-22', C.blue, 7),
          [
            [-48, -22],
            [20, -22],
            [20, 24],
            [48, 24],
            [-48, 22],
            [-14, 2],
          ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 7), '#FFFFFF', { line: 3 })),
        ],
  );

/**
 * One drawing serves the find, the scarecrow, the repaired mast and the away picture.
 */
const fork = mast(false);
/**
 * Each leg bends out by 24, back by 44 and then drops, ending 20 to the left of its start at y -6.
 * The feet are centred at x - 22 to catch those ends.
 */
const legs = stack(
  [-78, 0, 78].map((x) => rod(path`M${x},-244l24,104l-44,68v66`, '#8E9BBE', 9)),
  [-78, 0, 78].map((x) => cel(ellipse(x - 22, -6, 28, 9), '#5F6A90')),
);
/**
 * The crossed legs run from y -208 to 0, and each seat, from -228 to -204, is drawn over their
 * upper ends. Three stools stand 82 apart, close to the 78 of the legs they replace.
 */
const stools = stack(
  [-82, 0, 82].map((x) =>
    stack(
      rod(path`M${x - 34},-208L${x + 34},0M${x + 34},-208L${x - 34},0`, WOOD.rail, 9),
      cel(roundRect(x - 40, -228, 80, 24, 7), C.green),
    ),
  ),
);
/**
 * The two strips cross at 52 degrees, and the roll is drawn last, over their right ends.
 */
const tape = stack(
  cel(roundRect(-64, -16, 128, 30, 3), '#E8C48A'),
  at(cel(roundRect(-54, -14, 108, 28, 3), '#F3D7A6'), 4, 0, { turn: 52 }),
  at(tapeRoll(54), 74, 22),
);

/**
 * The cap reaches down to y -36, past the top of the bottle at -40, so no gap opens between them.
 */
const hotSauce = stack(
  cel(roundRect(-32, -40, 64, 84, 14), '#C8321F'),
  cel(roundRect(-28, -56, 56, 20, 6), '#FFCB3D'),
  cel(roundRect(-26, -20, 52, 42, 4), '#FFF6E3', { line: 3 }),
  prop('hot-pepper', 36, { y: 0, line: 2 }),
);
/** What the shop has, by the part that it can be: laid out before it, one after the other. */
const GOODS: Readonly<Record<number, Drawing>> = {
  15: lid,
  16: fork,
  17: stools,
  18: swatter,
  19: dryer,
  21: scaleDial,
  22: stick(false),
  23: map(false),
  24: hotSauce,
  25: prop('flashlight', 90),
  26: gong(104),
  27: tape,
};
/**
 * The goods are fitted into 128 by 76 whatever their own size, so a tall mast and a flat tape both
 * stay on the white panel of 160 by 88. The shift of -6 is the middle of that panel, which runs
 * from y -50 to 38. The feet come first, so that the board hides their upper ends.
 */
const onOffer = (goods: Drawing) =>
  stack(
    line('M-70,40L-82,62M70,40L82,62', '#6A3F2C', 9),
    cel(roundRect(-92, -60, 184, 108, 10), WOOD.rail),
    cel(roundRect(-80, -50, 160, 88, 6), '#FFF6E3', { line: 4 }),
    at(fit(goods, 128, 76), 0, -6),
  );

/**
 * The keys are the names by which the scene asks for pictures. Order matters: the spread makes one
 * board for each entry of GOODS, and the ask15 and ask16 after it replace two of them with a
 * dashed outline. Put the spread below them and the sold-out boards are lost. Each pair in
 * changing holds the broken part first and the ware second. Pictures for the hull are wrapped in
 * leaning, on both sides of a pair, or the part would straighten up at the swap. The pot and open
 * share stove and scale, so only lid and steam differ.
 */
export default pictures('f23576', {
  bg: ownScreen(field(1010, [790, 520])),
  token: banknote('100', { width: 76 }),
  banner: card.plain(
    card.ground('night', '#2F2F7F'),
    [cob(0.9, -16), 40, 190],
    [cob(0.9, 16), 262, 190],
    [prop('alien', 56), 78, 92],
    [at(ship, 0, 0, { scale: 0.4 }), 151, 122],
    [lid, 151, 106, { scale: 0.56 }],
  ),
  ship: leaning(ship),
  shopBack,
  shopFront,
  cobs: stack(at(cob(1.1, -12), -350, 40), at(cob(1.2, 14), 352, 30)),
  pot: at(stack(stove, at(stack(pot, at(lid, 0, -104, { scale: 0.72 }), at(vapour(50, 2), 0, -190)), 0, -80)), 0, 0, {
    scale: 0.72,
  }),
  open: at(stack(stove, at(stack(pot, at(vapour(110, 3), 0, -110)), 0, -80)), 0, 0, { scale: 0.72 }),
  shop: guest('老板', {
    hair: 'crew',
    outfit: 'apron',
    colour: '#4F8FD8',
    wears: [['cap', '#E8455E']],
    pose: 'think',
    mood: 'calm',
    look: 1,
  }),
  dad: creature('外星爸爸', alien({})),
  kid: creature('外星小孩', alien({ age: 'child' })),
  away: ownScreen(
    field(1180, [810, 540], true),
    at(shopBack, 250, 1250, { scale: 0.9 }),
    at(shopFront, 250, 1250, { scale: 0.9 }),
    fill('M420,760L340,1300Q560,1380 780,1300L640,760z', '#FFDF5E', { opacity: 0.5 }),
    at(
      stack(
        at(stools, 0, 236, { scale: 0.9 }),
        at(fork, 216, -36),
        at(swatter, -216, -36),
        at(alien({ armsDo: [undefined, 'wave'] }), -150, 24, { scale: 0.5 }),
        ship,
        at(dryer, 344, 10, { flip: true }),
        at(lid, 0, -30, { scale: 1.05 }),
        at(tape, -110, 8),
        at(alien({ age: 'child', armsDo: ['wave', undefined] }), 166, 62, { scale: 0.52 }),
      ),
      478,
      680,
      { turn: -6, scale: 0.88 },
    ),
    at(cob(1.3, -14), 150, 1380),
    at(cob(1.4, 12), 870, 1390),
  ),
  wife: guest('老板娘', {
    sex: 'f',
    hair: 'bun',
    wears: ['curlers'],
    outfit: 'pyjamas',
    mood: 'shock',
    pose: 'hug',
    hugs: stack(at(pot, 0, 50), at(vapour(110, 3), 0, -60)),
  }),
  sorry: guest('老板', {
    hair: 'crew',
    outfit: 'apron',
    colour: '#4F8FD8',
    wears: [['cap', '#E8455E']],
    pose: 'stand',
    mood: 'shy',
    look: -1,
    tilt: -8,
  }),
  ...Object.fromEntries(Object.entries(GOODS).map(([part, goods]) => [`ask${part}`, onOffer(goods)])),
  // Sold out: only its outline is left on the board.
  ask15: onOffer(
    stack(
      line('M-60,26Q-56,-34 0,-34T60,26zM-12,-36Q0,-56 12,-36', '#B9AFC6', 6, { dash: '12 9' }),
      at(words('卖完了', 28, { colour: C.red }), 0, 2),
    ),
  ),
  found: onOffer(lid),
  ask16: onOffer(
    stack(
      line('M-74,0H30M30,0Q36,-26 70,-22M30,0Q36,26 70,22', '#B9AFC6', 6, { dash: '12 9' }),
      at(words('卖完了', 28, { colour: C.red }), 0, 2),
    ),
  ),
  found16: onOffer(fork),
  /** In the maize it has another job. */
  scarecrow: onFeet(stack(fit(fork, 60, 190), prop('jeans', 96, { y: 6 }))),
  ...changing({
    15: [leaning(cracked(dome('#9FE8F5'))), leaning(lid)],
    16: [leaning(mast(true)), leaning(fork)],
    17: [legs, stools],
    18: [leaning(dish), leaning(swatter)],
    19: [leaning(nozzle), leaning(at(dryer, 0, 0, { flip: true }))],
    21: [panel, scaleDial],
    22: [stick(true), stick(false)],
    23: [map(true), map(false)],
    24: [
      at(stack(cel(roundRect(-26, -44, 52, 88, 12), '#C9F5E0'), cel(roundRect(-20, -56, 40, 16, 5), '#5F6A90')), 0, 0, {
        turn: 78,
      }),
      hotSauce,
    ],
    25: [
      stack(rod('M0,-64V-30', '#4A4763', 5), shattered(bulb({ on: false }))),
      stack(
        rod('M0,-64V-30', '#4A4763', 5),
        at(lightCone(120, { width: 110 }), 0, 34, { turn: 90 }),
        prop('flashlight', 90, { turn: 135 }),
      ),
    ],
    26: [cracked(dyed(prop('police-car-light', 84), '#9A93B0')), gong(104)],
    27: [
      leaning(
        stack(
          line('M-50,0l22,-16l14,22l24,-26l20,20l22,-12', INK, 13),
          line('M-50,0l22,-16l14,22l24,-26l20,20l22,-12', '#3A3468', 7),
        ),
      ),
      leaning(tape),
    ],
  }),
});
