/** Things that grandmothers still have: cradle, rocking chair, sewing machine, iron, mosquito net, sedan chair. Origins as the eye takes them: feet for furniture, the middle for what is held. */
import {
  at,
  C,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  INK,
  line,
  path,
  rod,
  roundRect,
  stack,
  WOOD,
} from '../draw/index.ts';

const rocker = (width: number, y: number): Drawing => {
  const way = path`M${-width},${y}Q0,${y + 20} ${width},${y}`;
  return rod(way, '#A8673A', 6, { line: 3.5 });
};

/** Whoever sleeps in it looks over its edge. */
export const cradle = (sleeper?: Drawing): Drawing =>
  stack(
    sleeper,
    cel('M-64,-40H64Q54,10 0,10T-64,-40z', '#E8B07A', {
      inside: line('M-40,-40Q-36,-4 -20,6M0,-40V10M40,-40Q36,-4 20,6', '#C08A4E', 4),
    }),
    rocker(56, 20),
  );

/** Seen from the side; the seat lies at -62. */
export const rockingChair = (colour: string = WOOD.table): Drawing =>
  stack(
    [-34, 34].map((x) => rod(path`M${x},-60L${x * 1.2},-4`, colour, 7, { line: 3.5 })),
    cel('M-44,-70L-66,-176Q-62,-186 -50,-182L-26,-72z', colour, {
      inside: line('M-56,-160L-36,-84', '#00000033', 5),
    }),
    cel(roundRect(-50, -74, 100, 16, 7), colour),
    rod('M-52,-108H30V-70', colour, 6, { line: 3.5 }),
    rocker(72, -6),
  );

export const sewingMachine = (): Drawing =>
  stack(
    line('M-40,10V60M40,10V60M-40,40H40', INK, 11),
    cel(roundRect(-60, -4, 120, 16, 5), WOOD.table),
    cel('M-40,-6V-50H30V-38H-20V-6zM18,-50H38V-10H26V-34H18z', '#3A3550'),
    cel(ellipse(46, -40, 11), C.yellow, { line: 3 }),
  );

export const flatIron = (colour = '#7A8FD6'): Drawing =>
  stack(
    cel('M-42,22Q-44,-10 0,-14L34,-16Q44,-10 42,22z', colour),
    line('M-22,-16Q-20,-40 10,-38L34,-30L30,-16', INK, 10),
    cel(roundRect(-46, 18, 92, 12, 4), '#C9CEDF', { line: 3.5 }),
  );

/** Hangs from its ring at the origin and covers what lies below it. */
export const mosquitoNet = (width = 420, height = 360): Drawing => {
  const [w, h] = [width / 2, height];
  const folds = [-0.6, -0.2, 0.2, 0.6].map(
    (side) => path`M${side * 20},0Q${side * w * 0.6},${h * 0.4} ${side * w},${h}`,
  );
  return stack(
    fill(path`M-20,0H20Q${w * 0.5},${h * 0.3} ${w},${h}H${-w}Q${-w * 0.5},${h * 0.3} -20,0z`, '#FFFFFF', {
      opacity: 0.42,
    }),
    line(folds.join(''), '#FFFFFF', 4, { opacity: 0.8 }),
    cel(ellipse(0, 0, 26, 8), '#FFFFFF', { line: 4 }),
  );
};

/** Red, with poles to both sides; whoever rides in it looks out of the curtain. */
export const sedanChair = (rider?: Drawing): Drawing =>
  stack(
    rod('M-190,-92H190', '#A8673A', 10, { line: 4 }),
    cel(roundRect(-72, -190, 144, 186, 8), C.red),
    fill(roundRect(-44, -164, 88, 84, 8), '#5A1F2C'),
    rider && at(centred(rider), 0, -120, { scale: 0.46 }),
    cel('M-50,-170H-6Q-30,-120 -50,-80zM50,-170H6Q30,-120 50,-80z', '#F5B93A', { line: 4 }),
    cel('M-92,-184L0,-236L92,-184Q0,-204 -92,-184z', '#D9352A'),
    cel(ellipse(0, -240, 10), C.yellow, { line: 3.5 }),
  );
