/** Things that open and hold something: bags, boxes, bins, drawers. The origin is the middle. */
import {
  at,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  INK,
  light,
  line,
  path,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
  words,
} from '../draw/index.ts';

export interface HoldingOptions {
  width?: number;
  colour?: string;
  /** Shut when left out; open, it shows what it holds. */
  open?: boolean;
  holding?: Drawing;
}

/** What looks out of an opening at `y`, the rest of it hidden by the front. */
const inOpening = (holding: Drawing | undefined, y: number, width: number): Drawing | false =>
  holding !== undefined &&
  clipTo(
    at(holding, -holding.x - holding.width / 2, y - holding.y - holding.height * 0.62),
    path`M${-width},-600h${2 * width}V${y + 14}H${-width}z`,
  );

/** A bag opened towards us, with room for one thing: `bag({ open: true, holding: prop('teddy-bear', 70) })`. */
export function bag({ width: w = 130, colour = '#B5713F', open, holding }: HoldingOptions = {}): Drawing {
  const h = w * 0.72;
  const handle = path`M${-w * 0.2},${-h * 0.42}C${-w * 0.2},${-h * 0.92} ${w * 0.2},${-h * 0.92} ${w * 0.2},${-h * 0.42}`;
  const front = path`M${-w * 0.46},${-h * 0.3}H${w * 0.46}L${w * 0.5},${h * 0.38}Q${w * 0.5},${h * 0.5} ${w * 0.4},${h * 0.5}H${-w * 0.4}Q${-w * 0.5},${h * 0.5} ${-w * 0.5},${h * 0.38}z`;
  return stack(
    rod(handle, shade(colour, 0.3), 8),
    open && cel(ellipse(0, -h * 0.3, w * 0.46, h * 0.2), shade(colour, 0.6), { shift: [0, 0] }),
    open && inOpening(holding, -h * 0.2, w),
    cel(front, colour, { inside: line(path`M${-w * 0.6},${h * 0.1}H${w * 0.6}`, shade(colour, 0.35), 4) }),
    !open &&
      cel(
        path`M${-w * 0.46},${-h * 0.32}H${w * 0.46}L${w * 0.4},${h * 0.06}Q0,${h * 0.2} ${-w * 0.4},${h * 0.06}z`,
        light(colour, 0.18),
      ),
    cel(roundRect(-9, h * 0.02, 18, 16, 4), '#FFD25A', { line: 3 }),
  );
}

/** A box with two flaps: `box({ open: true, holding: prop('cat', 80) })`. */
export function box({ width: w = 130, colour = '#D9A066', open, holding }: HoldingOptions = {}): Drawing {
  const h = w * 0.62;
  const front = path`M${-w / 2},${-h * 0.4}H${w / 2}V${h / 2}H${-w / 2}z`;
  return stack(
    open &&
      cel(
        path`M${-w / 2},${-h * 0.4}L${-w * 0.42},${-h * 0.66}H${w * 0.42}L${w / 2},${-h * 0.4}z`,
        shade(colour, 0.55),
        { shift: [0, 0] },
      ),
    open && inOpening(holding, -h * 0.42, w),
    cel(front, colour, { inside: line(path`M0,${-h}v${h * 2}`, light(colour, 0.45), 14) }),
    open
      ? stack(
          cel(
            path`M${-w / 2},${-h * 0.4}l${-w * 0.2},${h * 0.26} ${w * 0.16},${h * 0.08} ${w * 0.1},${-h * 0.34}z`,
            light(colour, 0.15),
          ),
          cel(
            path`M${w / 2},${-h * 0.4}l${w * 0.2},${h * 0.26} ${-w * 0.16},${h * 0.08} ${-w * 0.1},${-h * 0.34}z`,
            light(colour, 0.15),
          ),
        )
      : cel(
          path`M${-w / 2},${-h * 0.4}l${w * 0.08},${-h * 0.24}h${w * 0.84}l${w * 0.08},${h * 0.24}z`,
          light(colour, 0.2),
        ),
  );
}

/** A dustbin; open, its lid leans and what was thrown away looks out. */
export function bin({ width: w = 96, colour = '#7A8FB5', open, holding }: HoldingOptions = {}): Drawing {
  const h = w * 1.2;
  const lid = stack(
    cel(roundRect(-w * 0.56, -h * 0.06, w * 1.12, h * 0.13, 8), light(colour, 0.15)),
    cel(roundRect(-12, -h * 0.13, 24, 10, 5), colour, { line: 4 }),
  );
  return stack(
    open && cel(ellipse(0, -h * 0.36, w * 0.46, h * 0.09), shade(colour, 0.6), { shift: [0, 0] }),
    open && inOpening(holding, -h * 0.34, w),
    cel(path`M${-w * 0.48},${-h * 0.36}H${w * 0.48}L${w * 0.38},${h / 2}H${-w * 0.38}z`, colour, {
      inside: line(
        path`M${-w * 0.2},${-h * 0.2}L${-w * 0.16},${h * 0.4}M0,${-h * 0.2}V${h * 0.4}M${w * 0.2},${-h * 0.2}L${w * 0.16},${h * 0.4}`,
        shade(colour, 0.3),
        5,
      ),
    }),
    at(lid, open ? w * 0.62 : 0, open ? h * 0.1 : -h * 0.4, { turn: open ? 76 : 0 }),
  );
}

/** A tool box; open, its lid stands up behind it: `toolbox({ colour: C.teal, sign: '别扔' })`. */
export function toolbox({
  width: w = 176,
  colour = C.red,
  open,
  sign,
}: Omit<HoldingOptions, 'holding'> & { sign?: string } = {}): Drawing {
  const h = w * 0.52;
  const grip = path`M${-w * 0.19},${-h / 2}v${-w * 0.13}H${w * 0.19}v${w * 0.13}`;
  return stack(
    open
      ? cel(path`M${-w * 0.48},${-h / 2}H${w * 0.48}L${w * 0.42},${-h * 0.96}H${-w * 0.42}z`, shade(colour, 0.15))
      : rod(grip, '#8A80A0', 7),
    cel(roundRect(-w / 2, -h / 2, w, h, 12), colour, {
      inside: open
        ? fill(path`M${-w * 0.43},${-h / 2}H${w * 0.43}v${h * 0.24}H${-w * 0.43}z`, INK)
        : line(path`M${-w / 2},${-h * 0.17}H${w / 2}`, shade(colour, 0.3), 6),
    }),
    sign
      ? at(words(sign, 28, { colour: '#FFFFFF' }), 0, h * 0.13)
      : !open && cel(roundRect(-14, -h * 0.3, 28, 26, 5), C.yellow),
  );
}

/** A drawer; open, it comes toward us with things in it. */
export function drawer({ width: w = 160, colour = WOOD.cabinet, open, holding }: HoldingOptions = {}): Drawing {
  const h = w * 0.34;
  const face = stack(
    cel(roundRect(-w / 2, 0, w, h, 6), colour),
    cel(roundRect(-w * 0.12, h * 0.4, w * 0.24, 10, 5), '#FFD25A', { line: 3.5 }),
  );
  if (!open) return at(face, 0, -h / 2);
  return stack(
    cel(path`M${-w * 0.42},${-h * 0.95}H${w * 0.42}L${w / 2},0H${-w / 2}z`, shade(colour, 0.5), { shift: [0, 0] }),
    holding && at(holding, -holding.x - holding.width / 2, -h * 0.1 - holding.y - holding.height),
    face,
  );
}

/** A gift with a ribbon; open, the lid floats above what it holds. */
export function gift({ width: w = 100, colour = C.red, open, holding }: HoldingOptions = {}): Drawing {
  const h = w * 0.7;
  const ribbon = fill(path`M-8,-400h16v800h-16z`, '#FFE07A');
  const bow = cel(
    path`M0,${-h * 0.5}C-14,${-h * 0.9} -40,${-h * 0.8} 0,${-h * 0.5}C14,${-h * 0.9} 40,${-h * 0.8} 0,${-h * 0.5}z`,
    '#FFE07A',
    { line: 4 },
  );
  const lid = stack(
    cel(roundRect(-w * 0.55, -h * 0.5, w * 1.1, h * 0.26, 6), light(colour, 0.12), { inside: ribbon }),
    bow,
  );
  return stack(
    open && inOpening(holding, -h * 0.2, w),
    cel(roundRect(-w / 2, -h * 0.26, w, h * 0.76, 6), colour, { inside: ribbon }),
    at(lid, open ? w * 0.3 : 0, open ? -h * 0.9 : 0, { turn: open ? 16 : 0 }),
  );
}
