/** Visitors with their noses flat on the pane. */
import { at, cel, type Drawing, ellipse, fill, line, path, prop, roundRect, stack } from '../../../../kit/index.ts';

/**
 * Used for pupils and nostrils in these drawings, and for the horns, mouth line and pupils of the
 * giraffe.
 */
const INK = '#3D2436';
/**
 * `look` shifts pupil and highlight sideways while the white stays put. The orangutan's left eye
 * (-20, -34, 12, 3) has its pupil at (-17, -32) with radius 6.24, and the right one mirrors it
 * with -3, so the two squint inwards. Giving both eyes 3, as the hippo does, turns the gaze to one
 * side. Keep `look` plus 0.52 r below r, or the pupil leaves the white.
 */
const eye = (x: number, y: number, r = 13, look = 0): Drawing =>
  stack(
    cel(ellipse(x, y, r, r * 1.15), '#FFFFFF', { line: 4 }),
    fill(ellipse(x + look, y + 2, r * 0.52), INK),
    fill(ellipse(x + look + 2, y - 1, r * 0.2), '#FFFFFF'),
  );

/** A palm flat on the glass. */
const palm = (colour: string): Drawing =>
  stack(
    [-27, -9, 9, 27].map((x, i) =>
      at(cel(roundRect(-9, -52, 18, 50, 9), colour), x, i % 3 ? -2 : 6, { turn: x * 0.7 }),
    ),
    at(cel(roundRect(-9, -38, 18, 42, 9), colour), 30, 22, { turn: 66 }),
    cel(ellipse(0, 10, 35, 30), colour, { inside: line('M-20,4Q0,16 22,2M-14,20Q2,28 16,18', '#C07A5C', 4) }),
  );

/**
 * Painted from back to front. The palms come last so that they lie over body and face, as hands
 * pressed on the glass must. The right palm is the left one flipped, with its turn negated to keep
 * the pair symmetrical.
 */
export const orangutan = stack(
  cel('M-130,150C-140,40 -90,10 0,10C90,10 140,40 130,150z', '#D9703A'),
  cel('M-84,10C-100,-90 -50,-118 0,-118C50,-118 100,-90 84,10C70,76 -70,76 -84,10z', '#E8834A', {
    inside: line('M-20,-112Q-10,-96 -16,-84M4,-114Q8,-98 2,-84', '#C96432', 6),
  }),
  // Broad cheek pads, and a muzzle that fills the face.
  cel('M0,-70C40,-96 98,-70 96,-8C94,44 50,62 0,66C-50,62 -94,44 -96,-8C-98,-70 -40,-96 0,-70z', '#8A5A50', {
    line: 5,
  }),
  fill('M0,-62C30,-80 56,-60 50,-26Q40,0 0,0T-50,-26C-56,-60 -30,-80 0,-62z', '#C9927C'),
  eye(-20, -34, 12, 3),
  eye(20, -34, 12, -3),
  cel(ellipse(0, 26, 62, 42), '#E6B496', { line: 4 }),
  fill(ellipse(-9, 0, 5) + ellipse(9, 0, 5), INK),
  cel('M-42,20Q0,34 42,20Q34,56 0,56Q-34,56 -42,20z', '#8C3A46', { inside: fill('M-50,12H50V34H-50z', '#FFFFFF') }),
  at(palm('#F3C3A0'), -104, 84, { turn: -10 }),
  at(palm('#F3C3A0'), 104, 84, { flip: true, turn: 10 }),
);

/**
 * The ears come before the head, which covers their inner edges, and the snout comes after the
 * eyes. Its top edge reaches about y -20, and the eyes end near -42, so they stay clear of it.
 */
export const hippo = stack(
  cel('M-100,110C-110,0 -60,-40 0,-40C60,-40 110,0 100,110z', '#8E7FA8'),
  [-1, 1].map((side) => cel(ellipse(side * 54, -84, 16, 18), '#B59AC6')),
  cel('M-66,-40C-64,-100 64,-100 66,-40L84,30H-84z', '#A890BE'),
  eye(-30, -58, 14, 3),
  eye(30, -58, 14, 3),
  cel('M-100,20C-104,-34 104,-34 100,20C104,86 60,94 0,94C-60,94 -104,86 -100,20z', '#C6A8D2'),
  fill(ellipse(-34, 2, 10, 8) + ellipse(34, 2, 10, 8), '#7A5F92'),
  cel('M-70,38Q0,62 70,38Q56,82 0,82Q-56,82 -70,38z', '#A8435A', {
    line: 5,
    inside: fill(path`${roundRect(-44, 38, 22, 24, 5)}${roundRect(22, 38, 22, 24, 5)}`, '#FFFFFF'),
  }),
);

/** Its neck comes in through the skylight, so it sees everything upside down. Origin at the upper edge. */
const upright = stack(
  cel('M-34,10L-42,260H42L34,10z', '#FFC74F', {
    inside: fill(
      'M-40,60l26,-10l8,30l-30,14zM10,40l30,6v34l-26,-8zM-16,110l30,-6l8,32l-34,6zM-44,160l24,4l-4,34h-24zM14,170l30,-8v36l-26,2zM-20,220l30,-4l4,40h-34z',
      '#C97A35',
    ),
  }),
  [-1, 1].map((side) =>
    stack(
      line(path`M${side * 18},-96V-136`, INK, 17),
      line(path`M${side * 18},-96V-132`, '#FFC74F', 8),
      cel(ellipse(side * 18, -138, 11), '#8A4B2C', { line: 4 }),
      cel(path`M${side * 40},-84Q${side * 76},-116 ${side * 96},-88Q${side * 76},-60 ${side * 42},-64z`, '#FFC74F'),
    ),
  ),
  cel('M-50,-60C-50,-120 50,-120 50,-60C50,-30 46,40 0,44C-46,40 -50,-30 -50,-60z', '#FFC74F', {
    inside: fill('M-16,-104l30,0l-4,26l-22,2z', '#C97A35'),
  }),
  cel('M-46,0C-50,-38 50,-38 46,0C48,40 24,50 0,50C-24,50 -48,40 -46,0z', '#FFE9C4'),
  fill(ellipse(-16, -6, 5, 7) + ellipse(16, -6, 5, 7), '#8A4B2C'),
  line('M-22,22Q0,34 22,22', INK, 5),
  eye(-36, -58, 15, 4),
  eye(36, -58, 15, -4),
);
/**
 * The half turn sends (x, y) to (-x, 230 - y). The cut end of the neck at y 260 lands at -30, just
 * beyond the upper edge, and the horn tips hang down at about 368. A shorter neck or a larger
 * offset would bring the cut end into view.
 */
export const giraffe = at(upright, 0, 230, { turn: 180 });

/** Somebody patient. */
export const bearAlone = stack(cel('M-92,130C-98,30 -60,10 0,10C60,10 98,30 92,130z', '#7A4A42'), prop('bear', 138));
/**
 * The penguin is painted first, so the bear covers whatever they share. It reuses `bearAlone`
 * whole, so a change to the bear shows in both pictures.
 */
export const bearWithChild = stack(prop('penguin', 96, { x: 0, y: -106 }), bearAlone);
