/** Trains and buses under way: their picture with clear windows, and the land that glides by behind them. */
import { at, clipTo, type Drawing, fill, framed, gradient, INK, line, path, shade, stack } from '../draw/index.ts';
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

/** Poles with their wire along the line, and the ground they stand on. */
function roadside(): Drawing {
  const { view } = setting();
  if (view === 'tunnel' || view === 'sky') return stack();
  const wire = [-350, 0, 350, 700].map((x) => path`M${x + 175},-150q175,44 350,0`).join('');
  const poles = [175, 525, 875].map((x) => path`M${x},0V-166M${x - 16},-150h32`).join('');
  return stack(
    line(wire, INK, 3.5, { opacity: 0.7 }),
    line(poles, INK, 13),
    line(poles, '#B98A62', 6),
    view !== 'sea' && fill(path`M0,-16h${LAND}v30h${-LAND}z`, underSnow('#8FC97A')),
    view === 'sea' && line(path`M0,-5h${LAND}`, shade('#F2DFA8', 0.05), 12),
  );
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
