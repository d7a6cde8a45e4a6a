/** Trains and buses under way: their picture with clear windows, and the land that glides by behind them. */
import {
  at,
  clipTo,
  type Drawing,
  fill,
  framed,
  gradient,
  INK,
  line,
  path,
  rod,
  roundRect,
  stack,
} from '../draw/index.ts';
import { heavens } from './outdoors.ts';
import { FRAMES, type PlaceOptions, place } from './place.ts';
import type { PlaceName, Plan } from './plans/index.ts';
import { type Put, scene } from './scene.ts';
import { setting, within } from './setting.ts';
import { WIDTH } from './surfaces.ts';
import { inLight, skyNow } from './time.ts';
import { landscape } from './views.ts';
import { underSnow } from './weather.ts';

/** After this way the land begins anew: as long as the level's `ride` takes it to be. */
const LAND = 1050;

/** What stands along the way: lamps in a town, else poles with their wires. */
function roadside(): Drawing {
  const { view } = setting();
  if (view === 'tunnel' || view === 'sky') return stack();
  const all = (one: (x: number) => string) => [175, 525, 875].map(one).join('');
  const verge = fill(path`M0,-16h${LAND}v30h${-LAND}z`, view === 'sea' ? '#F2DFA8' : underSnow('#8FC97A'));
  if (view === 'town') {
    const posts = all((x) => path`M${x},0V-118Q${x},-142 ${x + 30},-142`);
    const lamps = all((x) => roundRect(x + 22, -146, 30, 13, 6));
    return stack(rod(posts, '#7E86A8', 5, { line: 3.5 }), verge, line(lamps, INK, 7), fill(lamps, '#FFE9A0'));
  }
  const wire = (y: number) => [-350, 0, 350, 700].map((x) => path`M${x + 175},${y}q175,40 350,0`).join('');
  const poles = all((x) => path`M${x},0V-164M${x - 24},-150h48M${x - 18},-128h36`);
  return stack(line(wire(-154) + wire(-132), INK, 3, { opacity: 0.6 }), rod(poles, '#B98A62', 5, { line: 3.5 }), verge);
}

/**
 * The pictures of a train or bus under way: `...underWay('bg', 'trainCar.train', { view: 'hills' })` in a level's pictures,
 * `ride('bg')` in its scene.
 */
export function underWay(
  name: string,
  where: PlaceName | Plan,
  options: PlaceOptions = {},
  ...things: (Put | false)[]
): Record<string, Drawing> {
  const car = place(where, { ...options, passes: true });
  const { panes = [], size } = car;
  const { up, height } = FRAMES[size];
  const top = Math.min(...panes.map(([, y]) => y)) - 4;
  const foot = Math.max(...panes.map(([, y, , tall]) => y + tall)) + 4;
  const tall = foot - top;
  const settled = (drawing: Drawing, width: number) => {
    const cut = framed(clipTo(drawing, path`M0,0h${width}v${tall}h${-width}z`), 0, 0, width, tall);
    return at(cut, -WIDTH / 2, up + top - height / 2);
  };
  return within(car.setting, () => ({
    [name]: scene(car, ...things),
    [`${name}Sky`]: settled(
      stack(
        fill(path`M0,0h${WIDTH}v${tall}h${-WIDTH}z`, gradient([skyNow().high, skyNow().low])),
        heavens(WIDTH, tall, 0.6),
      ),
      WIDTH,
    ),
    [`${name}Land`]: settled(
      inLight(at(stack(landscape(LAND), roadside()), 0, tall), car.setting.time, car.setting.weather),
      LAND,
    ),
  }));
}
