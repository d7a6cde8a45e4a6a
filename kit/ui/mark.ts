/** Marks: right and wrong, rings around finds, stars, badges, hearts, medals, plus and film signs. */
import { C, INK, light } from '../draw/colour.ts';
import { at, stack } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { sign } from '../draw/icon.ts';
import { cel, ellipse, fill, line, roundRect } from '../draw/shape.ts';
import { deep, letterInk } from './frame.ts';
import { lettered } from './sign.ts';

/** Three strokes on each other: ink, white, colour. Readable on any picture. */
function threefold(path: string, colour: string, [ink, white, own]: [number, number, number]): Drawing {
  return stack(line(path, INK, ink), line(path, '#FFFFFF', white), line(path, colour, own));
}

/** Right: a green tick, some `size` wide. */
export function rightMark(size: number): Drawing {
  const s = size / 100;
  const thick = (width: number) => width * Math.max(0.8, s);
  const tick = `M${-39 * s},${2 * s}L${-13 * s},${30 * s}L${39 * s},${-32 * s}`;
  return threefold(tick, C.green, [thick(34), thick(24), thick(15)]);
}

/** Wrong: a red cross, some `size` wide. */
export function wrongMark(size: number): Drawing {
  const s = size / 100;
  const thick = (width: number) => width * Math.max(0.8, s);
  const [d, e] = [30 * s, 60 * s];
  return threefold(`M${-d},${-d}l${e},${e}M${d},${-d}l${-e},${e}`, C.red, [thick(34), thick(24), thick(15)]);
}

/** The ring around something found: a coloured line on a white one. */
export function ring(rx: number, ry: number, colour: string, thick = 8): Drawing {
  const path = ellipse(0, 0, rx, ry);
  return stack(line(path, '#FFFFFF', thick + 7), line(path, colour, thick));
}

/** A disc with a white tick: done, already played. */
export function tickDisc(radius: number, colour: string = C.green): Drawing {
  const r = radius - 8;
  const tick = `M${-r * 0.44},${r * 0.04}l${r * 0.32},${r * 0.36}l${r * 0.56},${-r * 0.72}`;
  return stack(
    fill(ellipse(0, 0, radius), INK),
    fill(ellipse(0, 0, radius - 4), '#FFFFFF'),
    fill(ellipse(0, 0, r), colour),
    line(tick, '#FFFFFF', r * 0.28),
  );
}

const STAR =
  'M0,-50C6,-50 12,-26 18,-21C26,-17 50,-17 52,-9C53,-2 32,12 30,20C28,29 38,48 31,53C24,57 8,41 0,41C-8,41 -24,57 -31,53C-38,48 -28,29 -30,20C-32,12 -53,-2 -52,-9C-50,-17 -26,-17 -18,-21C-12,-26 -6,-50 0,-50z';

/** A path drawn around the origin in another size; only letters, numbers, commas and spaces. */
function scaled(path: string, factor: number): string {
  return path.replace(/-?\d+(\.\d+)?/g, (value) => String(Math.round(Number(value) * factor * 10) / 10));
}

/** A plump star, won or still grey. */
export function star(size: number, won = true): Drawing {
  const s = size / 108;
  const body = cel(scaled(STAR, s), won ? '#FFCE3A' : '#CFC4D8', {
    line: 5.5,
    shade: won ? '#F2952B' : '#A89BB8',
    shift: [-6 * s, -5 * s],
  });
  const glint = fill(ellipse(0, 0, 10 * s, 6 * s), '#FFFFFF', { opacity: 0.85 });
  return stack(body, won && at(glint, -17 * s, -12 * s, { turn: -24 }));
}

/** The outline of a round saw blade with `teeth` teeth. */
function burst(radius: number, depth: number, teeth: number): string {
  const points = Array.from({ length: teeth * 2 }, (_, i) => {
    const angle = (Math.PI * i) / teeth - Math.PI / 2;
    const r = i % 2 ? radius - depth : radius;
    return `${(Math.cos(angle) * r).toFixed(1)},${(Math.sin(angle) * r).toFixed(1)}`;
  });
  return `M${points.join('L')}z`;
}

/** The star badge on the corner of a card, turned as it hangs there. */
export function badge(text: string, colour: string): Drawing {
  const edge = burst(37, 6.5, 12);
  return at(
    stack(
      cel(edge, colour, { shift: [-3, -4], shade: deep(colour) }),
      at(lettered(text, 32, letterInk(colour), 3), 0, 0),
    ),
    0,
    0,
    { turn: -8 },
  );
}

/** The yellow star between two opponents. */
export function versus(size: number): Drawing {
  return at(
    stack(
      cel(burst(size / 2, size * 0.11, 11), C.yellow, { line: 5, shift: [-3, -4], shade: deep(C.yellow) }),
      lettered('VS', size * 0.42, '#A8431F', 5),
    ),
    0,
    0,
    { turn: -8 },
  );
}

/** A life: full, or lost. */
export function heart(size: number, full = true): Drawing {
  const s = size / 100;
  const shape = scaled(
    'M0,42C-14,30 -48,10 -48,-16C-48,-36 -34,-44 -24,-44C-12,-44 -4,-36 0,-28C4,-36 12,-44 24,-44C34,-44 48,-36 48,-16C48,10 14,30 0,42z',
    s,
  );
  const colour = full ? C.red : '#BDB2CB';
  return stack(
    line(shape, '#FFFFFF', 20),
    cel(shape, colour, { shift: [-5 * s, -5 * s], shade: deep(full ? C.red : C.grey) }),
    full && at(fill(ellipse(0, 0, 9 * s, 6 * s), '#FFFFFF', { opacity: 0.8 }), -25 * s, -22 * s, { turn: -35 }),
  );
}

/** "More of this": a green disc with a plus. */
export function plus(radius: number): Drawing {
  const arm = radius * 0.5;
  return stack(
    fill(ellipse(0, 0, radius + 4), INK),
    fill(ellipse(0, 0, radius), deep(C.green)),
    fill(ellipse(0, -1.5, radius, radius - 1.5), C.green),
    line(`M${-arm},-0.5h${2 * arm}M0,${-arm - 0.5}v${2 * arm}`, '#FFFFFF', 6),
  );
}

/** "This costs a video": a red plate with a clapper, for the corner of a face. */
export function filmSign(width = 42): Drawing {
  const height = width * 0.86;
  const face = roundRect(-width / 2, -height / 2, width, height, 10);
  return stack(
    fill(roundRect(-width / 2 - 4, -height / 2 - 4, width + 8, height + 8, 14), INK),
    fill(face, deep(C.red)),
    fill(roundRect(-width / 2, -height / 2, width, height - 4, 10), C.red),
    at(sign('film-slate-fill', width * 0.74, { line: 0 }), 0, -1.5),
  );
}

/** A round frame for a head. */
export function medal(radius: number, colour: string): Drawing {
  return stack(
    fill(ellipse(0, 0, radius + 5), INK),
    fill(ellipse(0, 0, radius), colour),
    fill(ellipse(0, 4, radius - 4, radius - 6), light(colour, 0.45)),
  );
}

/** Strokes that burst out around something that was paid for or found: one of them, pointing up. */
export function spark(): Drawing {
  return stack(line('M0,0v-26', '#FFFFFF', 14), line('M0,0v-26', C.yellow, 8));
}

/** Turns a page to the right; mirrored, to the left. */
export function pageArrow(size: number): Drawing {
  const disc = size / 2 - 5;
  const [w, h] = [disc * 0.3, disc * 0.42];
  const arrow = `M${-w * 0.7},${-h - 2}L${w},-2L${-w * 0.7},${h - 2}`;
  return stack(
    fill(ellipse(0, 5, disc + 5), INK, { opacity: 0.25 }),
    cel(ellipse(0, 0, disc), '#FFFFFF', { line: 5, shade: '#CDBFDD', shift: [0, -6] }),
    line(arrow, C.orange, 13),
  );
}

/** The mark of a page: done, the present one, a later one. */
export function pageDot(state: 'done' | 'open' | 'later'): Drawing {
  if (state === 'later') return fill(ellipse(0, 0, 11), '#FFFFFF', { opacity: 0.55 });
  const colour = state === 'done' ? C.green : C.yellow;
  const dot = stack(fill(ellipse(0, 0, 18), '#FFFFFF'), fill(ellipse(0, 0, 14.5), colour));
  return state === 'done' ? stack(dot, line('M-7,1l5,6l9,-12', '#FFFFFF', 5)) : dot;
}
