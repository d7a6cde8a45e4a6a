/** New Year's dress of a place: lanterns on a string, red paper; doors and windows put on their own. */
import { at, C, type Drawing, INK, line, path, rod, stack } from '../draw/index.ts';
import { lantern } from './buildings.ts';
import { type Frame, WIDTH } from './surfaces.ts';

/** Lanterns under the ceiling or across the sky, higher in the middle so that heads stay free. */
export function newYear({ up }: Frame, outdoors: boolean): Drawing {
  const top = -Math.min(up, 520);
  const places = outdoors ? [70, 215, 360, 640, 785, 930] : [64, 936];
  const hang = (x: number) => {
    const t = (x % 500) / 500;
    return top + 14 + (outdoors ? 130 * t * (1 - t) : 0);
  };
  const string = outdoors
    ? path`M-10,${top + 10}Q250,${top + 80} 500,${top + 10}T1010,${top + 10}`.replace('T', `Q750,${top + 80} `)
    : path`M-10,${top + 12}h${WIDTH + 20}`;
  const knots = outdoors ? [] : [150, 850];
  return stack(
    rod(string, C.red, 3.5, { line: 2.25 }),
    places.map((x, i) => at(lantern({ size: 58, label: outdoors ? '' : ['福', '春'][i] }), x, hang(x) + 12)),
    knots.map((x) => at(firecrackers(), x, top + 12)),
  );
}

/** A string of firecrackers; origin where it hangs. */
function firecrackers(): Drawing {
  const cracker = (x: number, y: number) => path`M${x},${y}l${x > 0 ? 9 : -9},9`;
  const all = Array.from({ length: 7 }, (_, i) => cracker(i % 2 ? 7 : -7, 16 + i * 13)).join('');
  return stack(line('M0,0v112', INK, 5), rod(all, C.red, 11, { line: 4 }), line(all, '#FFD95E', 3));
}
