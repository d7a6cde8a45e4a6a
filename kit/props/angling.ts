/** For anglers who find no river: rods that reach from a hand to the water, and waters to sit in, on and over. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  INK,
  line,
  path,
  prop,
  rod,
  roundRect,
  stack,
  words,
} from '../draw/index.ts';
import { anchors } from '../people/anchors.ts';
import type { PersonOptions } from '../people/options.ts';

type XY = readonly [x: number, y: number];

/** Where somebody fishes: feet and size, the tip of the rod and the end of the line, all as the picture counts. */
export interface Angling {
  at: XY;
  scale: number;
  hand?: 'leftHand' | 'rightHand';
  tip: XY;
  end: XY;
  colour?: string;
  /** Something else than a float hangs at the end. */
  bare?: boolean;
  /** Colour of the line, where white would not be seen. */
  thread?: string;
  /** What hangs on it is heavy: the rod is drawn into a bow, so much of its height. */
  bends?: number;
}

/** A place of the picture, as seen from the hand of whoever stands there. */
export function fromHand(look: PersonOptions, { at: [x, y], scale, hand = 'leftHand' }: Angling, [px, py]: XY): XY {
  const [hx, hy] = anchors(look)[hand];
  return [(px - x) / scale - hx, (py - y) / scale + hy];
}

/** A rod in somebody's palm, its line down to a place of the picture: `holds: [fishingRod(look, { at: [690, 664], scale: 1.1, tip: [380, 380], end: [380, 640] })]`. Mirror it for who looks to the left. */
export function fishingRod(look: PersonOptions, cast: Angling): Drawing {
  const [tx, ty] = fromHand(look, cast, cast.tip);
  const [ex, ey] = fromHand(look, cast, cast.end);
  const pole = path`M${-tx * 0.16},${-ty * 0.1 + 10}Q${tx * 0.6},${ty * (0.5 + (cast.bends ?? 0))} ${tx},${ty}`;
  return stack(
    line(path`M${tx},${ty}Q${(tx + ex) / 2 + 6},${(ty + ey) / 2} ${ex},${ey}`, cast.thread ?? '#FFFFFF', 3.5),
    rod(pole, cast.colour ?? '#B5713F', 7, { line: 3.5 }),
    !cast.bare && at(fishingFloat(), ex, ey),
  );
}

/** Red and white; origin in its middle. */
export const fishingFloat = (): Drawing =>
  stack(
    cel(ellipse(0, 0, 11, 13), '#FFFFFF', { line: 4, inside: fill('M-20,-20h40v20h-40z', C.red) }),
    line('M0,-13v-10', INK, 4),
  );

const pole = (colour: string, knots = false) =>
  stack(rod('M-44,44L40,-44', colour, 8, { line: 3.5 }), knots && line('M-26,16l10,10M-4,-8l10,10M18,-30l8,8', INK, 4));
const hangs = (length: number) =>
  stack(line(path`M40,-44v${length}`, '#8F89A3', 4), at(fishingFloat(), 40, -44 + length));
const RODS = {
  bamboo: () => stack(hangs(60), pole('#8FBF5A', true)),
  long: () =>
    stack(
      line('M-58,58L58,-58', INK, 17),
      line('M-58,58L-20,20', '#8A2F45', 10),
      line('M-20,20L20,-20', '#E8455E', 7),
      line('M20,-20L58,-58', '#FFB3C0', 4),
    ),
  reel: () =>
    stack(
      hangs(40),
      pole('#3FA7D6'),
      cel(ellipse(-8, 26, 22), '#C9C3D6'),
      cel(ellipse(-8, 26, 8), C.yellow, { line: 3 }),
    ),
  ice: () =>
    stack(
      line('M-10,10Q20,-40 44,-30V30', '#8F89A3', 4),
      at(fishingFloat(), 44, 34),
      rod('M-30,34L-6,4', '#F2A93B', 13),
    ),
};

/** Rods that can be told apart on a card: bamboo, a long one in three pieces, one with a reel, one for ice. */
export const rodCard = (kind: keyof typeof RODS = 'bamboo'): Drawing => RODS[kind]();

/** A puddle as large as a pond: the whole sky lies in it. */
export const skyPuddle = (): Drawing =>
  stack(
    cel('M-300,6C-310,-40 -190,-62 -90,-60S90,-78 190,-52S310,-10 270,26S90,66 -20,60S-290,60 -300,6z', '#7FD0F5', {
      inside: stack(
        fill(ellipse(-150, 4, 60, 14) + ellipse(-110, -6, 44, 14), '#FFFFFF'),
        fill(ellipse(120, 24, 66, 13) + ellipse(90, 14, 36, 12), '#FFFFFF'),
        fill(ellipse(24, -34, 24, 11), '#FFD95E'),
      ),
    }),
    line('M-230,-22q30,-14 64,-16M180,44q40,-4 60,-18', '#FFFFFF', 5),
  );
const BASIN = '#D8D2E4';
const FOUNTAIN = {
  back: () =>
    stack(
      cel(ellipse(0, 0, 350, 66), BASIN),
      fill(ellipse(0, 4, 322, 52), '#7FCBEF'),
      cel('M-34,10L-20,-170H20L34,10z', '#B9B2CC'),
      line('M0,-290Q-60,-320 -96,-190M0,-290Q60,-320 96,-190M0,-300V-200', '#8FD3F2', 17),
      line('M0,-290Q-60,-320 -96,-190M0,-290Q60,-320 96,-190M0,-300V-200', '#E6F8FF', 7),
      cel('M-130,-196Q0,-110 130,-196z', BASIN),
      line('M-112,-184Q-150,-150 -150,-10M112,-184Q150,-150 150,-10', '#8FD3F2', 15),
      line('M-112,-184Q-150,-150 -150,-10M112,-184Q150,-150 150,-10', '#E6F8FF', 6),
      line('M-190,2q20,-12 40,0t40,0M110,2q20,-12 40,0t40,0', '#FFFFFF', 5),
    ),
  front: () =>
    stack(
      fill('M-322,8Q-322,56 0,56T322,8Q200,22 0,22T-322,8z', '#7FCBEF'),
      line('M20,26q22,-12 44,0t44,0t44,0t44,0M-230,26q20,-8 40,0t40,0', '#E6FAFF', 6),
      cel('M-350,0Q-340,66 0,66T350,0L334,96Q300,152 0,152T-334,96z', '#C3BCD2', {
        inside: stack(
          line('M-344,60Q-250,112 0,112T344,60', '#A39BB8', 5),
          line('M-200,106v34M-70,112v40M70,112v40M200,106v34', '#A39BB8', 5),
        ),
      }),
      cel('M-350,0Q-340,66 0,66T350,0L322,4Q316,50 0,50T-322,4z', BASIN),
    ),
};

/** A fountain to stand in: what is behind whoever does, and what is before them. Origin in the middle of the water. */
export const wadingFountain = (part: 'back' | 'front' = 'back'): Drawing => FOUNTAIN[part]();

const WELL = {
  back: () => stack(cel(ellipse(0, 0, 220, 42), '#B9B2CC'), fill(ellipse(0, 4, 190, 31), '#1F2450')),
  front: () =>
    cel('M-220,0Q-216,42 0,42T220,0V170Q210,214 0,214T-220,170z', '#A9A3B8', {
      inside: stack(
        line('M-230,54Q-150,92 0,92T230,54M-230,108Q-150,148 0,148T230,108', '#857F99', 6),
        line(
          'M-120,36v48M20,44v46M140,34v50M-50,92v54M90,88v54M-160,78v50M-110,142v54M20,148v60M140,138v54',
          '#857F99',
          5,
        ),
        fill('M-230,-10Q-216,60 0,60T230,-10V-30H-230z', '#C9C3D6'),
        line('M-226,4Q-216,58 0,58T226,4', '#857F99', 5),
      ),
    }),
};
/** A well wide enough to lie over: what is behind whoever sits on its edge, and what is before them. Origin in the middle of its opening. */
export const wideWell = (part: 'back' | 'front' = 'front'): Drawing => WELL[part]();

/** A deck chair from the side, its back at the right; the seat is at the origin. */
export const deckChair = (): Drawing =>
  stack(
    rod('M-196,74L96,-14M196,74L-60,12', '#C98A4E', 10, { line: 4 }),
    cel('M-110,22Q20,50 70,-6L124,-170L150,-160L104,14Q40,84 -112,44z', C.teal, {
      inside: line('M-60,20l-6,40M0,24l6,44M60,0l40,30M84,-56l40,12M102,-112l40,12', '#FFFFFF', 10),
    }),
    rod('M66,-2L128,-180', '#C98A4E', 8, { line: 4 }),
  );

/** A chest freezer to fish in; origin in the middle of the ice on its top. */
export const iceFreezer = (): Drawing =>
  stack(
    cel('M-290,24L-240,-40H240L290,24z', '#DDF4FF', {
      inside: line('M-180,-20l40,20l-20,14M120,-26l30,18M180,6l-50,-6', '#9FD8F0', 5),
    }),
    cel(ellipse(-130, -6, 44, 14), '#2F6FA8', { line: 4 }),
    cel(roundRect(-300, 20, 600, 196, 16), '#F7F5FF', { shade: '#D3D3EE' }),
    cel(roundRect(-270, 48, 540, 108, 12), '#A9DDF5', {
      line: 4,
      inside: stack(
        [-200, -70, 70, 200].map((x, i) =>
          stack(
            cel(roundRect(x - 56, 60, 112, 84, 10), '#D6F2FF', { line: 3.5 }),
            prop(i === 2 ? 'shrimp' : i === 1 ? 'blowfish' : 'tropical-fish', 66, { x, y: 102 }),
          ),
        ),
        line('M-250,140L-180,56M-230,146L-176,82', '#FFFFFF', 7, { opacity: 0.8 }),
      ),
    }),
    at(words('冰鲜', 30, { colour: '#3F86D6' }), 0, 186),
  );
