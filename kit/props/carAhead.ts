/** A car that looks at us, its headlamps like eyes; for people who sit on it, or are packed in behind the glass. */
import {
  at,
  C,
  cel,
  cutOut,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  INK,
  light,
  line,
  path,
  roundRect,
  shade,
  stack,
  withTops,
  words,
} from '../draw/index.ts';

export interface CarAheadOptions {
  colour?: string;
  /** Words on the sign on its roof. */
  sign?: string;
  /** Words on its number plate. */
  plate?: string;
  /** Height of the windscreen; 100 is that of a small car. */
  glass?: number;
  /** The windscreen is a hole: people stand behind the picture. */
  clear?: boolean;
  /** How it feels, by the brows over its headlamps. */
  mood?: 'calm' | 'worried';
}

/** `carAhead({ plate: '学009', mood: 'worried' })`: 600 wide, its bonnet 215 above the ground, its roof 266 and the glass. */
export function carAhead({
  colour = C.yellow,
  sign = '',
  plate = '',
  glass = 100,
  clear,
  mood = 'calm',
}: CarAheadOptions = {}): Drawing {
  const top = -244 - glass;
  const pane = path`M-204,-250L-178,${top + 8}Q-176,${top} -166,${top}H166Q176,${top} 178,${top + 8}L204,-250z`;
  const cabin = cel(
    path`M-232,-240L-202,${top - 8}Q-196,${top - 24} -172,${top - 24}H172Q196,${top - 24} 202,${top - 8}L232,-240z`,
    colour,
  );
  const roof = words(sign, 32);
  const number = words(plate, 27);
  return withTops(
    [
      [-170, top - 24, 340],
      [-220, -218, 440],
    ],
    groundShadow(610, 30),
    [-1, 1].map((side) => cel(roundRect(side * 222 - 38, -84, 76, 86, 20), '#4A3F5C', { shade: '#352B47' })),
    clear ? cutOut(cabin, pane) : stack(cabin, fill(pane, '#BFEBFF')),
    !clear &&
      fill(path`M-150,-250L-110,${top}h40L-110,-250zM-90,-250L-50,${top}h14L-76,-250z`, '#FFFFFF', { opacity: 0.5 }),
    line(pane, INK, 5),
    [-1, 1].map((side) =>
      stack(
        line(path`M${side * 230},-256L${side * 256},-262`, INK, 12),
        cel(ellipse(side * 272, -268, 27, 21), colour),
      ),
    ),
    cel('M-262,-196L-232,-244H232L262,-196z', light(colour, 0.25), {
      inside: line('M-120,-196L-104,-244M120,-196L104,-244', shade(colour, 0.2), 5),
    }),
    cel(
      'M-292,-78C-306,-150 -300,-190 -258,-204H258C300,-190 306,-150 292,-78Q290,-42 262,-42H-262Q-290,-42 -292,-78z',
      colour,
    ),
    [-1, 1].map((side) =>
      stack(
        cel(ellipse(side * 200, -138, 48), '#FFFDF0'),
        fill(ellipse(side * 192, -140, 22), INK),
        fill(ellipse(side * 192 + 7, -149, 8), '#FFFFFF'),
        mood === 'worried' && line(path`M${side * 240},-184L${side * 158},-206`, INK, 10),
      ),
    ),
    line(mood === 'worried' ? 'M-74,-112q18,-18 37,0t37,0t37,0t37,0' : 'M-74,-122Q0,-92 74,-122', INK, 9),
    cel(roundRect(-276, -72, 552, 34, 15), '#DDE5EF'),
    plate &&
      stack(cel(roundRect(-number.width / 2 - 16, -78, number.width + 32, 44, 7), '#FFFDF4'), at(number, 0, -56)),
    sign &&
      at(
        stack(cel(roundRect(-roof.width / 2 - 18, -46, roof.width + 36, 48, 9), '#FFF3D0'), at(roof, 0, -22)),
        0,
        top - 24,
      ),
  );
}
