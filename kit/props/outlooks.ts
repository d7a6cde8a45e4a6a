/** Looking out of something at a place: what frames the picture on all sides. For 1000 × 780, from its upper left corner; stands last in a scene. */
import {
  at,
  C,
  cel,
  type Drawing,
  fill,
  gradient,
  light,
  line,
  onFeet,
  path,
  prop,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
} from '../draw/index.ts';

const FRAME = path`M-20,-20H1020V800H-20z`;

export interface OutlookOptions {
  colour?: string;
  /** Things that lie in there with us, from the left, each on its own foot. */
  things?: readonly Drawing[];
}

/** Everything but a hole, with a rim. */
function around(hole: string, colour: string, rim: string): Drawing {
  return stack(
    {
      ...fill(FRAME + hole, colour),
      svg: `<path d="${FRAME}${hole}" fill="${colour}" fill-rule="evenodd"/>`,
    },
    rod(hole, rim, 16),
  );
}

/** Side by side on a board, in what is seen at the start. */
const spread = (things: readonly Drawing[], y: number, from = 190, to = 810): Drawing[] =>
  things.map((thing, i) =>
    at(
      thing,
      from + ((to - from) * (i + 0.5)) / things.length - thing.x - thing.width / 2,
      y - thing.y - thing.height + 5,
    ),
  );

/** From inside a refrigerator: its boards, the light, what is kept there. */
function fridge({ colour = '#E8F6FB', things }: OutlookOptions): Drawing {
  const kept = things ?? ['cucumber', 'egg', 'glass-of-milk', 'cheese-wedge'].map((name) => onFeet(prop(name, 84)));
  const board = (y: number) =>
    stack(
      cel(roundRect(110, y, 780, 20, 8), '#BFE6F5', { shade: '#8FC4DE' }),
      fill(path`M130,${y + 5}h300v5h-300z`, '#FFFFFF'),
    );
  return stack(
    around(roundRect(186, 96, 628, 580, 34), colour, '#FFFFFF'),
    line('M150,110V690M850,110V690', shade(colour, 0.2), 6),
    cel(roundRect(420, 76, 160, 30, 12), '#FFF3B0', { line: 4 }),
    fill(
      'M420,106H580L760,330H240z',
      gradient([
        ['#FFF9D0', 0.5],
        ['#FFF9D0', 0],
      ]),
    ),
    board(612),
    spread(kept, 614),
  );
}

/** From inside a wardrobe, between coats, through doors that stand ajar. */
function wardrobe({ colour = '#8A5A48', things }: OutlookOptions): Drawing {
  const coat = (x: number, tint: string, long = 560) =>
    at(
      stack(
        rod('M0,-34q-2,-22 12,-20q14,4 2,18L0,-8', '#C9D3E2', 4, { line: 2.5 }),
        cel(
          path`M-62,34Q-98,60 -100,150L-106,${long * 0.72}h46L-52,120zM62,34Q98,60 100,150L106,${long * 0.72}h-46L52,120z`,
          shade(tint, 0.1),
          { shift: [-5, 0] },
        ),
        cel(path`M-22,-6Q-74,12 -74,60L-80,${long}Q0,${long + 22} 80,${long}L74,60Q74,12 22,-6L0,30z`, tint, {
          shift: [-9, 0],
          inside: stack(
            line(path`M0,30V${long + 20}M-48,${long * 0.56}h30M18,${long * 0.56}h30`, shade(tint, 0.36), 5),
            fill([0.2, 0.34, 0.48, 0.62].map((y) => roundRect(10, long * y, 13, 13, 6)).join(''), '#FFE9A8'),
          ),
        }),
        cel('M-22,-6L-44,12L-20,74L0,30L20,74L44,12L22,-6L0,16z', light(tint, 0.24), { line: 4 }),
      ),
      x,
      106,
    );
  return stack(
    {
      ...fill(FRAME, colour),
      svg: `<path d="${FRAME}M300,-30H700V810H300z" fill="${shade(colour, 0.4)}" fill-rule="evenodd"/>`,
    },
    cel('M150,-20H318L300,800H150z', colour, {
      shift: [-12, 0],
      inside: line('M190,-20V800M240,-20V800', shade(colour, 0.3), 5),
    }),
    cel('M850,-20H682L700,800H850z', colour, {
      shift: [-12, 0],
      inside: line('M810,-20V800M760,-20V800', shade(colour, 0.3), 5),
    }),
    rod('M-20,56H1020', '#C9D3E2', 16, { line: 5 }),
    coat(292, '#5B7FD0', 500),
    coat(178, C.red),
    coat(708, '#7CCB8E', 500),
    coat(822, C.yellow),
    spread(things ?? [], 716),
  );
}

/** From the hold of a van, through its open back. */
function van({ colour = '#6E6486', things }: OutlookOptions): Drawing {
  return stack(
    around(roundRect(212, 96, 576, 508, 26), colour, '#8E86A8'),
    line('M140,60V640M860,60V640M212,60H788', shade(colour, 0.3), 6),
    cel('M-20,604H1020V800H-20z', light(colour, 0.14), {
      inside: line('M300,604L180,800M500,604V800M700,604L820,800', shade(colour, 0.25), 5),
    }),
    spread(things ?? [onFeet(prop('package', 130)), onFeet(prop('package', 96))], 700),
  );
}

/** From inside a letter box, through its slot. */
function letterBox({ colour = '#3F3560', things }: OutlookOptions): Drawing {
  return stack(
    around(roundRect(176, 190, 648, 250, 26), colour, '#5CB88A'),
    fill(
      'M176,440H824L900,800H100z',
      gradient([
        ['#FFF3C4', 0.28],
        ['#FFF3C4', 0],
      ]),
    ),
    spread(
      things ?? [onFeet(prop('love-letter', 130)), onFeet(prop('newspaper', 140)), onFeet(prop('envelope', 120))],
      704,
    ),
  );
}

/** From under a bed: its slats above, a carpet of dust below. */
function bed({ colour = WOOD.rail as string, things }: OutlookOptions): Drawing {
  return stack(
    cel('M-20,-20H1020V230H-20z', shade(colour, 0.3), {
      inside: line('M90,-20V230M250,-20V230M410,-20V230M570,-20V230M730,-20V230M890,-20V230', shade(colour, 0.55), 30),
    }),
    cel('M-20,190H1020V262Q500,292 -20,262z', '#F58FA8', {
      inside: fill([60, 180, 300, 420, 540, 660, 780, 900].map((x) => path`M${x},190h50v90h-50z`).join(''), '#FFC3D0'),
    }),
    cel(path`M150,240H206V800H150z`, colour),
    cel(path`M794,240H850V800H794z`, colour),
    spread(things ?? [onFeet(prop('socks', 70)), onFeet(prop('mouse', 60))], 704, 230, 770),
  );
}

const OUTLOOKS = { fridge, wardrobe, van, letterBox, bed };
export type Outlook = keyof typeof OUTLOOKS;

/** `scene(place('kitchen'), put(cast('boss'), on('floor')), outOf('fridge'))`: the picture as seen from in there; also 'wardrobe', 'van', 'letterBox', 'bed'. */
export const outOf = (what: Outlook, options: OutlookOptions = {}): Drawing => OUTLOOKS[what](options);
