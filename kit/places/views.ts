/** What lies outside: the land that windows of rooms, buses and trains look at. */
import {
  at,
  type Drawing,
  fill,
  gradient,
  light,
  line,
  mix,
  NOTHING,
  path,
  prop,
  shade,
  stack,
} from '../draw/index.ts';
import { bush, hill, skyline, tree } from './outdoors.ts';
import { setting, type View } from './setting.ts';
import { skyNow } from './time.ts';
import { underSnow } from './weather.ts';

/** The land of the place's view from x 0 to `width`, standing on y 0; for windows about 180 high. */
export function landscape(width: number, wanted: View = setting().view): Drawing {
  // The default view comes from the setting in force at the moment of the call, which is why
  // underWay calls this inside within.
  const { low, town } = skyNow();
  const hazy = (colour: string, share = 0.3) => mix(colour, low, share);
  // Points alternate between half and full height, and a shift of 1 swaps which come first. They
  // run from -10 to width + 10, so no slope ends inside the view: width 1050 gives 8 steps of
  // 133.75.
  const ridge = (height: number, colour: string, shift = 0) => {
    const steps = Math.max(2, Math.round(width / 130));
    const points = Array.from({ length: steps + 1 }, (_, i): [number, number] => [
      -10 + (i * (width + 20)) / steps,
      -height * ((i + shift) % 2 ? 1 : 0.5),
    ]);
    return hill(points, 10, colour);
  };
  // There is no default, so a new view needs its own case here.
  switch (wanted) {
    case 'town':
      return skyline(width, town);
    case 'hills':
      // Both ridges share their x positions; the shift puts the near peaks before the dips of the
      // far ridge, which takes more of the low sky's colour.
      return stack(
        ridge(110, hazy('#7CB8A8', 0.45)),
        ridge(58, hazy('#9ADB7A', 0.12), 1),
        at(tree({ size: 0.34 }), width * 0.74, -22),
        at(tree({ size: 0.26, colour: '#4FB88A' }), width * 0.26, -30),
      );
    case 'fields': {
      const rows = [10, 22, 36, 52].map((y) => path`M0,${-y}h${width}`).join('');
      return stack(
        ridge(96, hazy('#8FBFA8', 0.5)),
        fill(path`M0,-64h${width}v74h${-width}z`, underSnow('#E8C95A')),
        line(rows, shade(underSnow('#E8C95A'), 0.2), 4, { dash: '14 9' }),
      );
    }
    case 'sea': {
      // Rounding up fills the right edge, so the last wave may overrun it: at width 1050 the 18th
      // runs from 1028 to 1060.
      const waves = Array.from(
        { length: Math.ceil(width / 60) },
        (_, i) => path`M${i * 60 + 8},${-18 - (i % 3) * 16}q8,-7 16,0t16,0`,
      );
      return stack(
        fill(path`M0,-74h${width}v84h${-width}z`, gradient([mix('#37B7D8', low, 0.2), light('#37B7D8', 0.3)])),
        line(waves.join(''), '#D6F6FF', 4),
        at(prop('sailboat', 44, { line: 3 }), width * 0.68, -82),
      );
    }
    case 'garden':
      return stack(
        ridge(50, '#8FD07A'),
        [0.12, 0.5, 0.88].map((x, i) =>
          at(tree({ size: 0.42, colour: i % 2 ? '#4FB88A' : '#6CC95A' }), width * x, -14),
        ),
        [0.3, 0.7].map((x) => at(bush({ width: 70 }), width * x, 4)),
      );
    case 'tunnel': {
      // At width 1050 the seven lamps start from 30 to 930, so a repeat of the land keeps their
      // spacing of 150.
      const lamps = Array.from({ length: Math.ceil(width / 150) }, (_, i) => path`M${i * 150 + 30},-150h46`).join('');
      return stack(
        fill(path`M0,-260h${width}v270h${-width}z`, '#3A3560'),
        line(path`M0,-96h${width}M0,-84h${width}M0,-60h${width}`, '#5B5488', 5),
        line(lamps, '#FFE9A0', 10),
      );
    }
    case 'sky':
      return NOTHING;
  }
}
