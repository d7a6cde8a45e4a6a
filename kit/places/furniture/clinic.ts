/** What makes patients nervous: charts, scales, a skeleton, the dentist's chair. The origin is the middle of the feet. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  INK,
  light,
  line,
  path,
  rod,
  roundRect,
  shade,
  stack,
  withTops,
} from '../../draw/index.ts';
import { lampsBurn } from '../setting.ts';
import { BRASS, block, front, glint, knob, STEEL, WHITE_WARE } from './parts.ts';

/** Letters E that turn their backs on you, smaller and smaller. Origin in its middle. */
export function eyeChart({ width: w = 130, height: h = 190 } = {}): Drawing {
  // Number of letters and their size, row by row. The sizes are fixed and do not follow the height
  // of the chart.
  const rows = [
    [1, 44],
    [2, 32],
    [3, 24],
    [4, 18],
  ];
  // Upper edge of the next row, moved on inside the `map`, so the rows must be handled in order.
  // At height 190 it starts at -73; the first row has its middle at -51 and the second begins at
  // -16.
  let y = -h / 2 + 22;
  const letters = rows.map(([count = 1, size = 20], row) => {
    const middle = y + size / 2;
    y += size + 13;
    return Array.from({ length: count }, (_, i) => {
      const s = size / 2;
      // An E around 0,0, turned in quarters below. The `i * 2` there makes neighbours in a row
      // face opposite ways: the second row gets 270 and 90 degrees.
      const shape = path`M${s},${-s * 0.8}H${-s * 0.8}V${s * 0.8}H${s}M${-s * 0.8},0H${s}`;
      return at(line(shape, INK, size * 0.17), (i - (count - 1) / 2) * (size + 11), middle, {
        turn: ((row * 3 + i * 2) % 4) * 90,
      });
    });
  });
  return stack(
    cel(roundRect(-w / 2, -h / 2, w, h, 7), WHITE_WARE),
    line(path`M${-w / 2 + 12},${h / 2 - 14}h${w - 24}`, C.red, 4),
    letters.flat(),
  );
}

/** A skeleton on its stand, in good spirits. 300 high. */
export function skeleton(): Drawing {
  const bone = '#FFF9EA';
  // A bone is the same path twice, first in ink and 8 wider, which leaves an outline of 4 on both
  // sides. All the ink lies under all the bone, so joints within one path show no line across.
  const thick = (shape: string, width: number) => stack(line(shape, INK, width + 8), line(shape, bone, width));
  const ribs = [0, 1, 2, 3].map(
    (i) => path`M${-30 + i * 3},${-196 + i * 15}Q0,${-180 + i * 15} ${30 - i * 3},${-196 + i * 15}`,
  );
  // Pelvis and skull come after the limbs, spine and stand, and hide their ends; the skull reaches
  // 294 and so covers the top of the pole at 290.
  return stack(
    groundShadow(100, 14),
    rod('M0,-4V-290M-38,-4h76', STEEL, 6, { line: 4 }),
    thick('M-14,-120L-20,-68L-16,-22M14,-120L20,-68L16,-22', 9),
    thick('M-34,-204L-46,-156L-32,-112M34,-204L58,-170L44,-222', 8),
    thick('M0,-206V-128', 9),
    thick(ribs.join(''), 7),
    cel('M-26,-138Q0,-126 26,-138Q30,-112 12,-112H-12Q-30,-112 -26,-138z', bone, { line: 4 }),
    cel('M-34,-258Q-34,-294 0,-294T34,-258Q34,-240 22,-234V-220H-22V-234Q-34,-240 -34,-258z', bone, { line: 4 }),
    fill(ellipse(-13, -257, 8, 9) + ellipse(13, -257, 8, 9), INK),
    line('M-14,-229Q0,-219 14,-229', INK, 4),
  );
}

/** Scales with a measuring rod; the hand points at `weight` of the whole turn. */
export function scales({ weight = 0.62 } = {}): Drawing {
  // Sine for x and minus cosine for y let 0 point straight up and larger values turn clockwise.
  // The default 0.62 is about 223 degrees, so the hand points down to the left; 1 looks the same
  // as 0.
  const a = weight * 2 * Math.PI;
  return stack(
    groundShadow(110, 14),
    cel(roundRect(-54, -24, 108, 24, 8), '#8E9BD0'),
    rod('M0,-24V-200', STEEL, 11),
    cel(ellipse(0, -216, 40), WHITE_WARE),
    line(path`M0,-216L${Math.sin(a) * 26},${-216 - Math.cos(a) * 26}`, C.red, 6),
    fill(ellipse(0, -216, 5), INK),
  );
}

/** A white cupboard with glass doors, full of bottles. */
export function medicineCabinet({ width: w = 150, height: h = 300 } = {}): Drawing {
  const tints = [C.green, C.orange, C.blue, C.pink, C.yellow, C.purple, C.teal, C.red];
  // Shelf heights as shares of the height, from the top: at 300 they lie at -192, -138 and -84,
  // all within the glass.
  const boards = [0.36, 0.54, 0.72].map((t, row) => {
    const y = -h + h * t;
    const bottles = Array.from({ length: 4 }, (_, i) => {
      const x = -w / 2 + 22 + i * ((w - 36) / 4);
      // Steps of 3 through eight tints give four different colours on a shelf, and the row shifts
      // the start: 0, 3, 6, 1, then 2, 5, 0, 3. The index stays in range, so the fallback is not
      // reached.
      const colour = tints[(i * 3 + row * 2) % tints.length] ?? C.green;
      return stack(
        cel(roundRect(x, y - 30 - (i % 2) * 6, 19, 30 + (i % 2) * 6, 4), colour, { line: 3 }),
        fill(roundRect(x + 4, y - 20, 11, 9, 1), '#FFFFFF'),
      );
    });
    return stack(bottles, line(path`M${-w / 2 + 14},${y + 3}H${w / 2 - 14}`, INK, 5));
  });
  // The glass starts a fixed 46 below the top while the drawer is a share of the height, so a
  // cabinet under about 256 has its drawer front over the glass.
  return stack(
    groundShadow(w * 1.04, 18),
    block(-w / 2, 0, w, h, WHITE_WARE, 10),
    cel(roundRect(-w / 2 + 12, -h + 46, w - 24, h * 0.62, 5), '#CFEFFB', { line: 3.5 }),
    boards,
    glint(-w / 2 + 12, -h + 46, w - 24, h * 0.62),
    fill(path`M-6,${-h + 12}h12v9h9v12h-9v9h-12v-9h-9v-12h9z`, C.red),
    front(-w / 2 + 12, -h * 0.2, w - 24, h * 0.15, '#E3E6F4'),
    knob(0, -h * 0.125),
  );
}

/** The chair nobody likes, leaned back, with its lamp and a tray. It is 330 wide; the head lies at the left. */
export function dentistChair({ colour = '#5FBFB4' } = {}): Drawing {
  const arm = 'M96,-150V-330H-64V-300';
  // Chair, lamp and tray have fixed coordinates that depend on each other. The headrest is turned
  // by 41 degrees, the slope of the back from -140,-212 to -30,-116. Both the beam and the bulb
  // ask `lampsBurn`, so they light up together, and the beam comes before the lampshade, which
  // covers its upper end.
  return withTops(
    [[-30, -110, 118]],
    groundShadow(300, 28),
    cel(roundRect(-70, -20, 150, 20, 9), STEEL),
    rod('M6,-20V-92', STEEL, 32),
    cel(
      'M-176,-196Q-166,-222 -140,-212L-30,-116H92Q116,-116 128,-98L170,-38Q176,-20 156,-18Q142,-18 134,-30L100,-72H-44Q-62,-72 -74,-84L-172,-172Q-182,-182 -176,-196z',
      colour,
      {
        shift: [-4, -9],
        inside: line('M-120,-196L-150,-160M-30,-116L-58,-78M92,-116L88,-74', shade(colour, 0.3), 4),
      },
    ),
    at(cel(roundRect(-36, -17, 72, 34, 15), light(colour, 0.25)), -158, -214, { turn: 41 }),
    rod(arm, '#F4F7FB'),
    lampsBurn() && fill('M-104,-282L-210,-120H40L-24,-282z', '#FFF3B0', { opacity: 0.35 }),
    cel('M-112,-286Q-106,-314 -64,-314T-16,-286z', '#F4F7FB'),
    cel(ellipse(-64, -284, 34, 9), lampsBurn() ? '#FFF3B0' : '#E6F6FF', { line: 3.5 }),
    cel(roundRect(70, -166, 120, 18, 8), '#F4F7FB'),
    rod('M96,-178v-22M120,-178l8,-26M144,-178v-18', BRASS, 4, { line: 4 }),
  );
}

/** A narrow couch to be examined on; one lies at 112, head at the left. */
export function couch({ width: w = 330, colour = '#7CC7E8' } = {}): Drawing {
  const legs = path`M${-w * 0.4},-6V-84M${w * 0.4},-6V-84M${-w * 0.4},-30H${w * 0.4}`;
  // The surface for lying starts just right of the pillow: at 330 the pillow ends at -78 and the
  // surface begins at -73.
  return withTops(
    [[-w * 0.22, -108, w * 0.7]],
    groundShadow(w, 22),
    rod(legs, STEEL, 8),
    cel(roundRect(-w / 2, -112, w, 36, 14), colour),
    cel(roundRect(-w / 2 + 8, -136, w * 0.24, 30, 14), '#FFFDF8'),
    fill(path`M${-w * 0.1},-110h${w * 0.12}v32h${-w * 0.12}z`, '#FFFFFF', { opacity: 0.6 }),
  );
}

/** A folding screen of cloth in three parts: somebody undresses behind it. */
export function foldingScreen({ width: w = 210, height: h = 270, colour = '#8FD0C8' } = {}): Drawing {
  const part = w / 3;
  return stack(
    groundShadow(w, 16),
    [0, 1, 2].map((i) => {
      const x = -w / 2 + i * part;
      // The middle part hangs 10 lower and is a little darker, which makes the flat row look
      // folded.
      const dip = i % 2 ? 10 : 0;
      return stack(
        rod(path`M${x + 8},-4V${-h + dip}H${x + part - 8}V-4`, STEEL, 8),
        cel(
          path`M${x + 10},${-h + 18 + dip}h${part - 20}v${h - 56}h${-part + 20}z`,
          i % 2 ? shade(colour, 0.08) : colour,
          {
            line: 4,
            inside: line(path`M${x + part / 2},${-h + 20}v${h}`, shade(colour, 0.22), 4),
          },
        ),
      );
    }),
  );
}
