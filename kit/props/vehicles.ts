/** Cars, buses, vans, prams and planes with people in them, on their way to the right. The origin is the middle of the ground below; things stand on their roofs. */
import {
  at,
  C,
  cel,
  clipTo,
  cutOut,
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
  small,
  stack,
  withTops,
  words,
} from '../draw/index.ts';
import type { PersonOptions } from '../people/options.ts';
import { bust } from '../people/portrait.ts';

/** Somebody by looks, or any drawing that stands on its origin; nobody where it is left out. */
export type Rider = PersonOptions | Drawing | undefined | false;

export interface VehicleOptions {
  colour?: string;
  /** From the back to the front. */
  riders?: readonly Rider[];
  /** Words on the roof, or where it goes. */
  sign?: string;
  /** The windows are holes: living people stand behind the picture. */
  clear?: boolean;
}

const GLASS = '#BFEBFF';
const CHROME = '#DDE5EF';

/** Cut above the elbows, as large as windows need it. */
function seated(rider: Rider, scale: number): Drawing | false {
  if (!rider) return false;
  return 'svg' in rider ? rider : small(bust({ look: 1, ...rider }, 46), scale);
}

function wheel(x: number, r: number): Drawing {
  const spokes = [0, 60, 120].map((turn) => at(line(path`M${-r * 0.4},0H${r * 0.4}`, '#8C9BB0', 5), 0, 0, { turn }));
  return at(
    stack(
      cel(ellipse(0, 0, r), '#4A3F5C', { shade: '#352B47' }),
      cel(ellipse(0, 0, r * 0.56), CHROME, { line: 3.5 }),
      spokes,
      cel(ellipse(0, 0, r * 0.16), '#F4F7FB', { line: 3 }),
    ),
    x,
    -r + 2,
  );
}

/** Glass with somebody behind it, between its frame and its glints. */
function pane(shape: string, rider: Rider, x: number, y: number, scale: number, clear?: boolean): Drawing {
  if (clear) return line(shape, INK, 5);
  const { x: left, width, y: top, height } = fill(shape, GLASS);
  const glints = fill(
    path`M${left + width * 0.1},${top + height}l${height * 0.5},${-height}h14l${-height * 0.5},${height}z`,
    '#FFFFFF',
    { opacity: 0.4 },
  );
  const who = seated(rider, scale);
  return stack(
    fill(shape, rider ? '#8FC4DE' : GLASS),
    clipTo(stack(who && at(who, x, y), glints), shape),
    line(shape, INK, 5),
  );
}

function roofSign(text: string, x: number, y: number): Drawing {
  const label = words(text, 30, { width: 150 });
  const w = label.width + 34;
  return at(stack(cel(roundRect(-w / 2, -44, w, 46, 9), '#FFF3D0'), at(label, 0, -21)), x, y);
}

/** `motorcar({ colour: C.red, riders: [{ mood: 'shock' }, LOOKS.boss], sign: '教练' })`: 460 wide, 285 high; who drives is the last. */
export function motorcar({ colour = C.red, riders = [], sign = '', clear }: VehicleOptions = {}): Drawing {
  const [rear, front] = riders;
  const body =
    'M-226,-66C-232,-128 -214,-146 -166,-152L-134,-262Q-126,-284 -100,-286H44Q74,-286 92,-262L150,-154C206,-148 230,-132 230,-92V-62Q230,-42 210,-42H-206Q-224,-42 -226,-66z';
  const [back, ahead] = [
    'M-136,-156L-112,-246Q-108,-258 -96,-258H-22V-156z',
    'M2,-156V-258H40Q56,-258 66,-242L116,-156z',
  ];
  const shell = stack(
    cel(body, colour, {
      shift: [-5, -11],
      inside: stack(
        fill('M-240,-92H240V-80H-240z', light(colour, 0.35)),
        fill('M-206,-42a62,62 0 0 1 124,0zM84,-42a62,62 0 0 1 124,0z', shade(colour, 0.5)),
      ),
    }),
  );
  return withTops(
    [[-104, -284, 150]],
    groundShadow(470, 26),
    sign && roofSign(sign, -28, -291),
    clear ? cutOut(shell, back + ahead) : shell,
    pane(back, rear, -70, -150, 0.62, clear),
    pane(ahead, front, 44, -150, 0.62, clear),
    line('M-10,-160V-50M128,-150Q126,-90 96,-74', shade(colour, 0.4), 4),
    rod('M-40,-132h20M46,-132h20', CHROME, 5, { line: 2.5 }),
    cel('M104,-164q-2,-24 18,-24q14,2 10,24z', light(colour, 0.2), { line: 4 }),
    cel('M204,-128Q228,-122 228,-98Q206,-98 200,-112z', '#FFF0A8', { line: 4 }),
    cel('M-226,-122h14v28h-17z', C.orange, { line: 4 }),
    cel(roundRect(184, -66, 58, 20, 9), CHROME),
    cel(roundRect(-238, -66, 58, 20, 9), CHROME),
    wheel(-144, 46),
    wheel(146, 46),
  );
}

/** `bus({ riders: [LOOKS.grandma, undefined, LOOKS.rider], sign: '9路' })`: 720 wide, 330 high, a window for each rider, the driver's last. */
export function bus({ colour = C.teal as string, riders = [], sign = '9路', clear }: VehicleOptions = {}): Drawing {
  const body = roundRect(-360, -330, 720, 290, 34);
  const [width, step] = [112, 124];
  const frames = [0, 1, 2, 3].map((i) => roundRect(-338 + i * step, -286, width, 112, 14));
  const door = roundRect(166, -286, 70, 238, 10);
  const ahead = 'M252,-286H338Q352,-286 353,-270L358,-174H252z';
  const holes = [...frames, ahead];
  const shell = cel(body, colour, {
    shift: [-5, -12],
    inside: stack(
      fill('M-370,-150H370V-126H-370z', '#FFF6E3'),
      fill('M-284,-38a60,60 0 0 1 120,0zM196,-38a60,60 0 0 1 120,0z', shade(colour, 0.5)),
    ),
  });
  const label = words(sign, 30, { colour: '#FFD95E', width: 220 });
  return withTops(
    [[-330, -328, 640]],
    groundShadow(730, 30),
    clear ? cutOut(shell, holes.join('')) : shell,
    frames.map((frame, i) => pane(frame, riders[i], -338 + i * step + width / 2, -168, 0.7, clear)),
    cel(door, '#D6F1FB', { line: 5, inside: line('M201,-290V-40', INK, 5) }),
    pane(ahead, riders[4], 298, -168, 0.66, clear),
    cel(roundRect(-label.width / 2 - 16, -322, label.width + 32, 36, 8), '#3D2F5C', { line: 4 }),
    at(label, 0, -304),
    cel(roundRect(338, -120, 24, 34, 9), '#FFF0A8', { line: 4 }),
    cel(roundRect(-364, -120, 16, 34, 6), C.orange, { line: 4 }),
    cel(roundRect(-368, -62, 736, 22, 9), CHROME),
    wheel(-224, 48),
    wheel(256, 48),
  );
}

export interface VanOptions extends VehicleOptions {
  /** What its open side shows, standing on the floor of the load: 230 wide and 190 high. Shut when left out. */
  holding?: Drawing;
}

/** `van({ sign: '搬家', riders: [LOOKS.rider], holding: sofa({ width: 200 }) })`: 520 wide, 310 high. */
export function van({ colour = '#F4F7FB', riders = [], sign = '', holding, clear }: VanOptions = {}): Drawing {
  const body =
    'M-250,-62V-286Q-250,-310 -226,-310H92Q116,-310 128,-290L186,-178C240,-170 256,-150 256,-112V-62Q256,-42 236,-42H-230Q-250,-42 -250,-62z';
  const hold = roundRect(-226, -282, 240, 214, 10);
  const ahead = 'M58,-178V-282H92Q102,-282 108,-272L158,-178z';
  const shell = cel(body, colour, {
    shade: shade(colour, 0.24),
    shift: [-5, -11],
    inside: fill('M-204,-42a60,60 0 0 1 120,0zM98,-42a60,60 0 0 1 120,0z', shade(colour, 0.55)),
  });
  return withTops(
    [[-230, -308, 320]],
    groundShadow(520, 28),
    clear ? cutOut(shell, ahead) : shell,
    holding
      ? stack(
          cel(hold, '#6E5F86', { shift: [0, 14], shade: '#4F4268', inside: line('M-230,-180H20', '#85769E', 5) }),
          clipTo(at(holding, -106, -72), hold),
          line(hold, INK, 5),
          cel(roundRect(18, -288, 30, 226, 6), light(colour, 0.3), { line: 4.5, shade: shade(colour, 0.3) }),
        )
      : line('M30,-290V-60M-226,-250H14', shade(colour, 0.35), 4),
    sign && !holding && at(words(sign, 62, { width: 210 }), -106, -172),
    sign && holding && roofSign(sign, -90, -306),
    pane(ahead, riders.at(-1), 98, -172, 0.6, clear),
    rod('M52,-150h22', CHROME, 5, { line: 2.5 }),
    cel('M228,-150Q254,-142 254,-114Q232,-112 226,-128z', '#FFF0A8', { line: 4 }),
    cel(roundRect(206, -66, 62, 20, 9), CHROME),
    cel(roundRect(-262, -66, 60, 20, 9), CHROME),
    wheel(-144, 46),
    wheel(158, 46),
  );
}

/** `pram({ riders: [{ age: 'baby' }] })`: 210 wide, 220 high; whoever lies in it looks over the edge. */
export function pram({ colour = '#6FB9F2', riders = [{ age: 'baby' }] }: VehicleOptions = {}): Drawing {
  const [rider] = riders;
  const who = seated(rider, 0.66);
  const tub = 'M-92,-132H96Q92,-58 26,-54H-28Q-86,-58 -92,-132z';
  const frame = 'M-34,-58L-56,-26M36,-58L58,-26M92,-128L134,-186';
  return withTops(
    [[-80, -130, 170]],
    groundShadow(210, 18),
    rod(frame, CHROME, 7, { line: 4 }),
    rod('M122,-190h26', '#7A4632', 10, { line: 4 }),
    cel('M-92,-132C-104,-214 -52,-246 -6,-240L-10,-132z', shade(colour, 0.16), {
      inside: line('M-10,-132L-64,-226M-10,-132L-100,-182', shade(colour, 0.45), 4),
    }),
    who && at(who, 24, -118),
    cel(tub, colour, { inside: fill('M-96,-112H100V-98H-96z', light(colour, 0.5)) }),
    cel(roundRect(-100, -142, 204, 20, 10), light(colour, 0.3)),
    wheel(-58, 27),
    wheel(60, 27),
  );
}

/** A passenger plane in the air, to the right: `airliner({ riders: [LOOKS.grandma, undefined, LOOKS.boss], sign: '候鸟航空' })`. 800 wide, 360 high; a window for each of five riders, the captain is the sixth. Origin in its middle. */
export function airliner({ colour = C.blue as string, riders = [], sign = '', clear }: VehicleOptions = {}): Drawing {
  const body =
    'M-392,-60C-392,-120 -340,-178 -250,-182H180C300,-176 388,-96 392,30C394,110 330,152 210,156H-170C-280,150 -384,60 -392,-60z';
  const ahead = 'M256,-152Q320,-138 366,-4H256Q246,-4 246,-14V-142Q246,-152 256,-152z';
  const frames = [0, 1, 2, 3, 4].map((i) => roundRect(-296 + i * 104, -112, 84, 104, 30));
  const shell = cel(body, '#FFFFFF', {
    shift: [-5, -14],
    shade: '#C9D2EA',
    inside: stack(fill('M-400,66H400V82H-400z', colour), fill('M-400,96H400V170H-400z', '#E3E9F6')),
  });
  const letters = sign && words(sign, 30, { colour, width: 300 });
  return withTops(
    [[-240, -182, 420]],
    cel('M-262,-150L-318,-300H-384L-372,-50z', colour, { shift: [-4, -8] }),
    clear ? cutOut(shell, [...frames, ahead].join('')) : shell,
    frames.map((frame, i) => pane(frame, riders[i], -254 + i * 104, -4, 0.56, clear)),
    pane(ahead, riders[5], 298, 0, 0.58, clear),
    letters && at(letters, -40, -142),
    cel('M-170,104H80L6,214H-70z', '#D5DDF2', { shift: [-4, -8], inside: line('M-190,128H90', '#AFBEDF', 6) }),
    cel(roundRect(-40, 148, 92, 42, 20), colour),
  );
}
