/** A broken window in a school corridor, sheets of paper all over the floor, and who was inside over the weekend. */

import {
  at,
  cast,
  cel,
  clipTo,
  type Drawing,
  effect,
  ellipse,
  fill,
  gradient,
  groundShadow,
  halfHidden,
  INK,
  line,
  live,
  note,
  path,
  pictures,
  place,
  poster,
  prop,
  put,
  rod,
  roundRect,
  scene,
  stack,
  tapeRoll,
  words,
} from '../../../../kit/index.ts';
import { SPELLING } from '../../../../src/levels/machine/22705/confession.ts';
import { WANTED, WRONG } from '../../../../src/levels/machine/22705/drawings.ts';
import { partsOf } from '../22703/pictures.ts';

/**
 * The swallow in flight, facing right: the forked tail ends on the left, eye and red throat sit
 * near the beak at x 46. Both are stacked after the body, which would otherwise cover them.
 */
const bird = stack(
  cel('M-34,6Q-60,-10 -74,-30Q-40,-34 -10,-18Q10,-26 30,-14L46,-8L30,0Q20,18 -8,20L-54,34L-40,18L-62,14z', '#34406E', {
    inside: fill('M-16,8Q6,22 26,0L34,24H-20z', '#FFF6E3'),
  }),
  fill(ellipse(26, -10, 3.5), '#FFFFFF'),
  fill(ellipse(34, -2, 7, 5), '#E8605A'),
);
/**
 * Twelve corners around the origin, tips and notches by turns, so the star can be scaled on the
 * spot. The outline is given thinner where the star is drawn larger: 2.6 at scale 2.9 and 2 at
 * scale 3.7 both come to about 7.5.
 */
const HOLE = 'M0,-46L14,-20L40,-30L26,-4L48,14L20,18L12,46L-8,22L-38,34L-26,8L-50,-8L-20,-16z';
/** Through it the same morning, only brighter. */
const hole = (width: number) =>
  cel(HOLE, '#D6F2FF', { line: width, shift: [0, 0], inside: fill('M-60,24Q0,12 60,28V60H-60z', '#C4F0A4') });
/**
 * Paper and lettering grow with the width: 60 gives a slip of 60 by 24 with words of size 15.
 * Outline and corners stay at 3 whatever the width.
 */
const sorry = (width = 60) =>
  stack(
    cel(roundRect(-width / 2, -width * 0.2, width, width * 0.4, 3), '#FFFFFF', { line: 3 }),
    at(words('对不起', width * 0.25), 0, 0),
  );
/**
 * Most cracks start at a tip of HOLE and share its origin, so both must be placed at the same
 * point. They are scaled a little less than the star and drawn before it, which hides their inner
 * ends: the tip at x 48 reaches 139 at scale 2.9, its crack begins at 120 with 2.5.
 */
const cracks = line(
  'M-50,-8L-96,-20L-120,-6M-26,-30L-44,-70M40,-30L74,-66L70,-92M48,14L104,26L126,60M12,46L20,88M-38,34L-76,70',
  '#FFFFFF',
  4,
);
/**
 * The quill is drawn over the vane and runs on to y 36, 6 beyond its lower end.
 */
const feather = stack(
  cel('M0,-26Q16,-8 8,20L2,30L-6,20Q-14,-6 0,-26z', '#34406E', { line: 3 }),
  line('M1,-16V36', '#7F8FC8', 2.5),
);
/** All of the wall is window, and all of the window is one star. */
const broken = stack(
  cel(roundRect(-350, -150, 700, 320, 8), '#FFF6E3'),
  clipTo(
    stack(
      fill('M-340,-140H340V160H-340z', '#9CCBEA'),
      fill('M-340,90Q-200,40 -60,84T180,70T350,90V170H-340z', '#9CD08A'),
      line('M-310,120L-170,-120M-270,130L-130,-110M210,120L320,-90', '#FFFFFF', 12, { opacity: 0.7 }),
      at(cracks, -176, 0, { scale: 2.5 }),
    ),
    roundRect(-330, -132, 660, 290, 4),
  ),
  at(hole(2.6), -176, 0, { scale: 2.9 }),
);
/** What is on the sill: splinters, and what made them. */
const sill = stack(
  cel(roundRect(-370, 0, 740, 34, 8), '#E9A567', { inside: line('M-350,8H350', '#FFD9A0', 5) }),
  prop('soccer-ball', 62, { x: -148, y: -26 }),
  [
    [-104, -2, 0],
    [92, -4, 40],
    [196, -2, 160],
  ].map(([x = 0, y = 0, turn = 0]) => at(cel('M-16,0L0,-20L14,2z', '#DDF3FF', { line: 3.5 }), x, y, { turn })),
  at(feather, -110, -22, { turn: 60 }),
);
/** Two days old, hungry, and its parents' child: dark down, a rusty throat, and above all a beak. */
const chick = (x: number, y: number, turn: number) =>
  at(
    stack(
      line('M-6,-34Q-12,-50 -22,-50M2,-36Q2,-54 10,-58M10,-34Q20,-46 28,-44', '#6A78B4', 5),
      cel(ellipse(0, 0, 40, 37), '#4A588F', { inside: fill(ellipse(0, 36, 30, 18), '#C8603F') }),
      [-1, 1].map((side) =>
        stack(cel(ellipse(side * 24, -13, 8), '#FFFFFF', { line: 3 }), fill(ellipse(side * 22, -15, 4), INK)),
      ),
      cel('M-34,2Q-16,-16 0,-20Q16,-16 34,2Q20,34 0,38Q-20,34 -34,2z', '#FFC93C', {
        inside: stack(
          fill('M-22,3Q0,-18 22,3Q12,28 0,30Q-12,28 -22,3z', '#D8324A'),
          fill(ellipse(0, 22, 9, 7), '#FF9DB5'),
        ),
      }),
    ),
    x,
    y,
    { turn },
  );
/** A strip of regret that runs round the nest: so far down, and as wide. */
const round = (text: string, y: number, width: number) => {
  // Here `width` is half the span, as the strip runs from -width to width. A width of 128 sags by
  // 30.72.
  const sag = width * 0.24;
  // A quadratic curve comes down only half as far as its control point, hence twice the sag in the
  // path. The strip goes first, so that the letters lie on it.
  return stack(
    rod(path`M${-width},${y}Q0,${y + sag * 2} ${width},${y}`, '#FFFFFF', 30),
    [...text].map((letter, i) => {
      // Dividing by one more than the number of letters keeps them off both ends: nine letters sit
      // at 0.1, 0.2 and so on up to 0.9.
      const t = (i + 1) / (text.length + 1);
      // The same curve worked out at t, so each letter sits on the strip. With y 24 and width 128
      // the first of nine is at x -102.4 and y about 35. The turn is the slope there in degrees,
      // taken without the arc tangent: 22 instead of 21, close enough for so flat a curve. If the
      // path changes, both formulas have to follow.
      return at(words(letter, 25), width * (2 * t - 1), y + sag * 4 * t * (1 - t), {
        turn: ((1 - 2 * t) * 180 * 2 * sag) / (width * Math.PI),
      });
    }),
  );
};
/** What all the regret was good for. */
const nest = stack(
  chick(-74, -6, -16),
  chick(76, -4, 16),
  chick(0, -22, 3),
  cel('M-138,10Q0,70 138,10Q132,110 60,140H-60Q-132,110 -138,10z', '#B98A5C', {
    inside: line('M-110,40L-70,140M-50,50L-30,140M10,50L0,140M70,50L44,140M110,40L84,130', '#8E6238', 7),
  }),
  line('M-138,16l-34,-12M138,16l30,-16M-120,66l-32,10M122,60l34,8', '#8E6238', 6),
  round('对不起对不起对不起', 24, 128),
  round('对不起对不起', 72, 104),
);
/** She has flown a hundred times today, and sits down. */
const tired = stack(
  cel('M40,-26L112,-8L74,-2L104,20L34,2z', '#34406E'),
  cel('M-44,-40Q-50,-84 -10,-88Q26,-88 40,-56Q60,-30 44,-6Q10,10 -20,2Q-46,-8 -44,-40z', '#34406E', {
    inside: stack(fill(ellipse(-22, -10, 34, 30), '#FFF6E3'), fill(ellipse(-32, -46, 20, 13), '#C8603F')),
  }),
  cel('M-40,-64L-66,-56L-40,-50z', '#FFC93C', { line: 4 }),
  line('M-26,-66q7,6 14,0', '#FFFFFF', 5),
  cel('M-2,-46Q40,-46 52,-12Q20,0 4,-16Q-8,-30 -2,-46z', '#4A588F'),
  at(words('Z z', 34, { colour: '#5F8FE0' }), 62, -84, { turn: -10 }),
);
/**
 * Drawn around its own middle, so x and y give the centre and the strip turns on the spot. The
 * page has a smaller piece of its own, which a change here does not reach.
 */
const tape = (x: number, y: number, turn: number) =>
  at(fill(roundRect(-44, -13, 88, 26, 2), '#F2D59A', { opacity: 0.95 }), x, y, { turn });

/** Six hundred characters want paper, and this was the longest in the house. */
const roll = stack(
  cel('M-52,-40V34Q-52,58 0,58Q52,58 52,34V-40z', '#FFFFFF', { inside: line('M30,-8V34M-30,26V42', '#DDE3F2', 5) }),
  cel(ellipse(0, -40, 52, 21), '#FFFFFF', { inside: line(ellipse(0, -40, 34, 13), '#DDE3F2', 4) }),
  cel(ellipse(0, -40, 18, 8), '#C98A4E', { line: 4 }),
);
/**
 * A bare white strip along a path; the words on it are laid over separately.
 */
const band = (way: string, width: number) => rod(way, '#FFFFFF', width);
/**
 * Has to be placed by hand at the middle of its band. For the second wrap that is a quarter of
 * -38, half of -68 and a quarter of -36, or -52.5, hence y -53. Whoever bends a band has to move
 * its words.
 */
const regret = (x: number, y: number, turn: number, size = 34) =>
  at(words('对不起', size, { colour: '#7F8BB4' }), x, y, { turn });
/** It runs over the sill, straight to whoever has to read it. */
const endless = band('M66,-50Q76,8 124,-2Q158,-12 182,-26', 36);
/** Round and round whoever has to read it: chest, bun, mouth, and again. */
const WRAPS: readonly Drawing[] = [
  stack(band('M-78,88Q0,114 80,82', 34), regret(0, 101, -2, 24)),
  stack(band('M-80,-38Q0,-68 80,-36', 32), regret(0, -53, 1, 24)),
  stack(band('M-78,38Q0,72 80,34', 34), regret(0, 55, -2, 24)),
  stack(band('M-66,-72Q0,-98 64,-68', 30), band('M-34,-122Q0,-104 34,-120', 24), regret(0, -84, 2, 22)),
  stack(band('M-84,-34Q-50,10 12,62', 30), regret(-40, 14, 42, 20)),
];

/**
 * Scene and level both go by these keys. The scene expects five wraps: two are on from the start,
 * and the swallow's second, fourth and sixth scrap bring wrap3, wrap4 and wrap5. Each word in
 * WANTED and WRONG gets a picture named `drawn` plus the word, which is what the level compares
 * when it picks one; a word in both would take its drawing from WRONG. In `home`, cracks and hole
 * share the centre (586, 690) and have to move together, with the nest stacked after them so that
 * it stands in front.
 */
export default pictures('f22705', {
  bg: scene(
    place('schoolCorridor', { size: 'full', things: 'none', without: ['window', 'windowRight', 'hooks', 'shoes'] }),
  ),
  pane: broken,
  scrap: sorry(),
  sill,
  /** He looks in through his own hole. */
  guo: halfHidden(
    live('chengGuo', {
      mood: 'sad',
      look: 1,
      armsDo: [{ to: [-52, 118] }, { to: [66, 128] }],
      holds: [prop('pencil', 64, { x: -6, y: -20 }), at(roll, 12, -14)],
    }),
    84,
  ),
  teacher: halfHidden(live('teacher', { mood: 'doubt', look: -1, pose: 'crossed' }), 164),
  swallow: bird,
  endless,
  ...Object.fromEntries(WRAPS.map((wrap, i) => [`wrap${i + 1}`, wrap])),
  /** Who cannot think of the word gets a drawing of it. */
  page: stack(
    cel(roundRect(-104, -98, 208, 196, 6), '#FFFFFF', { inside: line('M-86,76H86M-86,88H40', '#D5DCEE', 4) }),
    at(fill(roundRect(-34, -11, 68, 22, 2), '#F2D59A', { opacity: 0.95 }), 0, -98, { turn: -4 }),
  ),
  ...Object.fromEntries(
    Object.entries({ ...WANTED, ...WRONG }).map(([word, name]) => [`drawn${word}`, prop(name, 146)]),
  ),
  home: scene(
    place('schoolCorridor', {
      size: 'full',
      things: 'none',
      without: ['window', 'windowRight', 'hooks', 'shoes', 'door2'],
    }),
    put(
      stack(
        cel(roundRect(140, 420, 720, 630, 12), '#FFF6E3'),
        clipTo(
          stack(
            fill('M160,440H840V1010H160z', gradient(['#7FBDE6', '#A9D6EF'])),
            fill('M160,900Q300,830 480,890T840,860V1010H160z', '#9CD08A'),
            line('M210,980L400,460M262,990L450,470M700,1000L820,640', '#FFFFFF', 16, { opacity: 0.6 }),
            at(cracks, 586, 690, { scale: 3.3 }),
          ),
          roundRect(160, 440, 680, 580, 6),
        ),
        at(hole(2), 586, 690, { scale: 3.7 }),
        [tape(764, 760, 36), tape(740, 596, -50), tape(396, 596, 62)],
        at(nest, 594, 744, { scale: 1.06 }),
        cel(roundRect(116, 1030, 768, 38, 8), '#E9A567'),
      ),
      0,
      0,
    ),
  ),
  tired,
  mender: live('teacher', {
    mood: 'happy',
    wears: ['glasses', ['scarf', '#FFFFFF']],
    look: -1,
    armsDo: [{ to: [-58, 172] }, { to: [74, 330] }],
    holds: [prop('soccer-ball', 92), tapeRoll(70)],
  }),
  /** The swallows are his: he has climbed up with their supper. */
  feeder: live('chengGuo', {
    mood: 'laugh',
    look: 1,
    armsDo: [undefined, { to: [84, 170] }],
    holds: [
      undefined,
      at(
        stack(
          line('M-20,6L84,-34M-20,14L86,-24', INK, 9),
          line('M-20,6L84,-34M-20,14L86,-24', '#C98A4E', 4),
          prop('worm', 62, { x: 98, y: -28, turn: 40 }),
        ),
        0,
        0,
        { turn: -24 },
      ),
    ],
    shadow: false,
  }),
  ladder: stack(
    at(groundShadow(190), 0, 0),
    [-1, 1].map((side) => rod(path`M${side * 74},0L${side * 46},-330`, '#E9A567', 12)),
    [50, 120, 190, 260].map((y) => rod(path`M${-70 + y * 0.08},${-y}H${70 - y * 0.08}`, '#E9A567', 9)),
    cel(roundRect(-64, -304, 128, 18, 5), '#C98A4E'),
  ),
  ...partsOf(SPELLING.radicals),
  effect: effect('sparks'),
  banner: poster(
    '#8FC7E8',
    'plain',
    [cast('chengGuo', { mood: 'shock', pose: 'run' }), 124, 176, { scale: 0.64 }],
    [note(['对不起'], { width: 90, height: 62, turn: -12 }), 236, 44],
    [note(['对不起'], { width: 90, height: 62, turn: 16 }), 222, 122],
    [note(['对不起'], { width: 80, height: 56, turn: -24 }), 40, 36],
  ),
});
