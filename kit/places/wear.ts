/** What money and years do to a room: its colours, its walls, the dust on its things. */
import {
  at,
  type Box,
  capped,
  type Drawing,
  ellipse,
  fill,
  light,
  line,
  mix,
  NOTHING,
  path,
  polygon,
  prop,
  roundRect,
  shade,
  stack,
} from '../draw/index.ts';
import { type Setting, setting, snowLies } from './setting.ts';
import { type Frame, WIDTH } from './surfaces.ts';

const GOLD = '#E9B84A';

/** A colour of the room after all that has happened to it. */
export function worn(colour: string): string {
  const { state, age } = setting();
  const lived =
    state === 'poor' ? mix(colour, '#BFA98C', 0.42) : state === 'rich' ? mix(colour, '#F3CF8E', 0.3) : colour;
  if (age === 'old') return mix(lived, '#A8997F', 0.42);
  return age === 'new' ? light(lived, 0.3) : lived;
}

/** Cracks, stains and bare bricks, as one finds them where nobody can pay a painter. */
function misery({ up }: Frame, colour: string): Drawing {
  const high = Math.min(up, 500);
  const cracks = path`M${40},${-high * 0.9}l26,40l-14,34l30,46l-10,30M${930},${-high * 0.66}l-30,34l18,40l-26,40M620,${-high}l-16,36l20,30l-10,26`;
  const stain = path`M700,${-up}H900Q896,${-high + 70} 850,${-high + 62}T786,${-high + 96}T724,${-high + 44}Q700,${-high + 40} 700,${-up}z`;
  const hole = polygon([34, -196], [70, -226], [132, -216], [150, -170], [116, -132], [58, -140]);
  const bricks = path`M30,-190h130M30,-160h130M74,-220v30M118,-190v30M84,-160v30`;
  return stack(
    fill(stain, shade(colour, 0.2), { opacity: 0.55 }),
    fill(hole, '#B9705C'),
    line(bricks, '#8E4F4A', 4),
    line(hole, shade(colour, 0.4), 5),
    line(cracks, shade(colour, 0.45), 5),
  );
}

/** A cornice and frames of gold. */
function splendour({ up }: Frame): Drawing {
  const top = -Math.min(up, 500);
  const frames = [22, 268, 514, 760].map((x) => roundRect(x, top + 54, 218, -top - 54 - 50, 10)).join('');
  const teeth = Array.from({ length: 25 }, (_, i) => roundRect(i * 41 + 4, top + 24, 26, 14, 4)).join('');
  return stack(
    line(frames, GOLD, 6, { opacity: 0.75 }),
    fill(path`M0,${-up}h${WIDTH}V${top + 24}H0z`, '#FFF3D6'),
    fill(teeth, '#FFF3D6'),
    line(path`M0,${top + 22}h${WIDTH}`, GOLD, 7),
  );
}

/** Cobwebs, and pale places where pictures hung. */
function neglect({ up }: Frame, colour: string): Drawing {
  const top = -Math.min(up, 500);
  const pale = roundRect(560, top + 90, 110, 90, 4) + roundRect(700, top + 130, 74, 84, 4);
  return stack(
    fill(pale, light(colour, 0.45), { opacity: 0.75 }),
    line(path`M180,${top}l18,40l-12,30l20,34M820,-120l-22,30l14,34`, shade(colour, 0.35), 4),
    at(prop('spider-web', 130, { line: 0 }), 52, top + 46),
    at(prop('spider-web', 96, { line: 0 }), 950, top + 36),
  );
}

/** What shows on the walls of a room, behind its windows. */
export function onWalls(frame: Frame, colour: string): Drawing {
  const { state, age } = setting();
  return stack(
    state === 'poor' && misery(frame, colour),
    state === 'rich' && splendour(frame),
    age === 'old' && neglect(frame, colour),
    age === 'new' && fill(glints(frame), '#FFFFFF', { opacity: 0.85 }),
  );
}

/** Small stars on a floor that was polished this morning. */
function glints({ down }: Frame): string {
  const star = (x: number, y: number, r: number) =>
    path`M${x},${y - r}Q${x},${y} ${x + r},${y}Q${x},${y} ${x},${y + r}Q${x},${y} ${x - r},${y}Q${x},${y} ${x},${y - r}z`;
  return (
    star(140, 120, 22) +
    star(820, 90, 18) +
    star(610, Math.min(240, down - 30), 22) +
    star(300, 210, 14) +
    ellipse(170, 96, 4)
  );
}

/** What lies on all upper edges here: snow under the open sky, dust after many years. */
export function cover(outdoors: boolean): Cover | undefined {
  if (outdoors) return snowLies() ? { colour: '#FFFFFF', thick: 15, ink: '#7A76A8' } : undefined;
  return setting().age === 'old' ? { colour: '#E3DCE2', thick: 9, ink: '#9A8FA6' } : undefined;
}

export interface Cover {
  colour: string;
  thick: number;
  ink: string;
}

const NARROW = 30;

function touch(a: Box, b: Box): boolean {
  const by = 16;
  const apart = (p: number, length: number, q: number, other: number) => p + length - by < q || q + other - by < p;
  return !apart(a.x, a.width, b.x, b.width) && !apart(a.y, a.height, b.y, b.height);
}

/** Drawings with a cover on each but the `bare` ones. Neighbours that do not touch get it in one go: it is the slowest thing to draw in a scene. */
export function covered(drawings: Drawing[], lying?: Cover, bare?: ReadonlySet<Drawing>): Drawing {
  if (!lying) return stack(drawings);
  const fits = (drawing: Drawing) => {
    const { width, height } = drawing;
    return !bare?.has(drawing) && width > 70 && height > NARROW && (width < 900 || height < 220);
  };
  const done: Drawing[] = [];
  let together: Drawing[] = [];
  const finish = () => {
    if (together.length) done.push(capped(stack(together), lying.colour, lying.thick, lying.ink));
    together = [];
  };
  for (const drawing of drawings) {
    if (!fits(drawing)) {
      if (together.some((other) => touch(other, drawing))) finish();
      done.push(drawing);
      continue;
    }
    if (together.some((other) => touch(other, drawing))) finish();
    together.push(drawing);
  }
  finish();
  return stack(done);
}

/** Everything a poor or forgotten house owns has lost some of its colour. */
export function faded(area: string, { state, age }: Setting): Drawing {
  const tint = age === 'old' ? '#E9DDCB' : state === 'poor' ? '#F0E3CC' : undefined;
  return tint ? fill(area, tint, { blend: 'multiply' }) : NOTHING;
}
