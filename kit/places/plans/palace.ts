/** The throne hall of a palace, and the hall of a magistrate. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  INK,
  line,
  onFeet,
  path,
  prop,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
} from '../../draw/index.ts';
import { vase } from '../../props/household.ts';
import { lantern } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';
import { runner } from './shared.ts';

/** A red column with golden rings. */
function column(height: number, colour: string): Drawing {
  // y is the upper edge of the ring. At 72 wide it stands out 9 units on both sides of the 54 wide
  // shaft.
  const ring = (y: number) => cel(roundRect(-36, y, 72, 18, 6), '#FFD95E', { line: 4 });
  // The shaft begins at -18 and the base, painted last, reaches up to -30, so the shaft's lower
  // end is hidden behind it. The rings keep their distance from the foot whatever the height,
  // which therefore has to exceed 216 for the upper one to lie on the shaft.
  return stack(
    cel(path`M-27,-18h54V${-height}h-54z`, colour, { shift: [-12, 0] }),
    ring(-180),
    ring(-216),
    cel(roundRect(-44, -30, 88, 30, 8), '#D9DDEA'),
  );
}

/** The throne hall of a palace. */
const palace: Plan = {
  wall: '#FFE3A8',
  pattern: 'diamond',
  floor: '#C98A6A',
  accent: '#E2503F',
  // The beam lies 40 below the top of the frame but not lower than 460 above the floor line:
  // frame.up 600 puts its upper edge at -560, frame.up 450 at -460. The same expression places the
  // golden diamonds, 23 further down in the middle of the 46 high beam, so both must change
  // together. At its lowest the beam ends at -414, the height where the lanterns are hung. The
  // columns are painted after the beam and cross it; their tops come to 2 - frame.up.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent }) => ({
    back: [
      wall(frame, colour, pattern),
      floor(frame, tiles, 'check', false),
      line(path`M0,0h${WIDTH}`, INK, 5),
      cel(path`M-10,${-Math.max(460, frame.up - 40)}h1020v46h-1020z`, '#3F9F8F', {
        inside: fill(
          Array.from(
            { length: 13 },
            (_, i) => path`M${i * 80},${-Math.max(460, frame.up - 40) + 23}l20,-13l20,13l-20,13z`,
          ).join(''),
          '#FFD95E',
        ),
      }),
      runner(190, frame.down, accent),
      [190, 810].map((x) => at(column(frame.up + 20, accent), x, 22)),
    ],
    furniture: {
      screen: at(
        F.picture(stack(at(prop('dragon', 108), -126, 0), at(prop('dragon', 108, { flip: true }), 126, 0)), {
          width: 400,
          height: 200,
          frame: WOOD.dark,
          paper: '#FFF3D0',
        }),
        500,
        -262,
      ),
      throne: at(F.throne(accent), 500, 26),
      lanternLeft: at(lantern({ size: 66, colour: accent }), 268, -414),
      lanternRight: at(lantern({ size: 66, colour: accent }), 732, -414),
      vaseLeft: at(stack(groundShadow(84), onFeet(vase(126))), 318, 62),
      vaseRight: at(stack(groundShadow(84), onFeet(vase(126))), 684, 62),
    },
    things: {
      fan: hung('folding-hand-fan', 70, 80, -330),
      scroll: hung('scroll', 82, 912, -330),
      crown: onTop('crown', 56, 500, -106),
      statue: onTop('moai', 84, 94, 40),
      chest: onFloor('treasure-chest', 116, 914, 76),
      incense: onFloor('funeral-urn', 86, 88, 130),
      trident: onFloor('trident-emblem', 120, 262, 40),
      cat: onFloor('black-cat', 82, 400, 112),
      mouse: onFloor('mouse', 50, 600, 106, { flip: true }),
      peach: onFloor('peach', 50, 760, 112),
      phone: onFloor('mobile-phone', 46, 716, 170, { turn: 30 }),
      peacock: onFloor('peacock', 108, 852, 196),
      lute: onFloor('violin', 104, 190, 180, { turn: 14 }),
      noodles: onFloor('takeout-box', 56, 290, 206),
      shuttle: onFloor('badminton', 66, 660, 236),
      scooter: onFloor('kick-scooter', 96, 946, 240),
      tea: onFloor('teacup-without-handle', 42, 254, 116),
      butterfly: hung('butterfly', 48, 640, -130),
      parrot: onTop('parrot', 72, 318, -60),
    },
    lights: [at(glow(130, '#FF9B5C'), 310, -370), at(glow(130, '#FF9B5C'), 690, -370)],
  }),
};

/** A magistrate's hall: the desk under a board (`signs[0]`), a drum, red staffs in their racks. */
const court: Plan = {
  wall: '#D9C3A0',
  pattern: 'plain',
  floor: '#9A8A92',
  accent: '#A8383C',
  // Furniture is listed from back to front: the dais is painted over the foot of the chair, and
  // the desk over the dais. Another order would let the chair or the dais cover what should stand
  // before it.
  draw: ({ frame, wall: colour, floor: slabs, accent, signs }) => {
    // x is the left edge of the first staff, not a middle, so the result is used without at. Four
    // staffs, 22 apart, reach from x to x + 79, and the bar painted across them from x - 12 to x +
    // 92. With 60 and 860 both racks end 48 units from the side of the picture.
    const staffs = (x: number) =>
      stack(
        [0, 1, 2, 3].map((i) => cel(roundRect(x + i * 22, -250, 13, 290, 5), i % 2 ? INK : accent, { line: 4 })),
        cel(roundRect(x - 12, -60, 104, 18, 6), WOOD.dark),
      );
    // Each T mirrors the control point before it, so crests and troughs alternate: the controls
    // lie at -196, -104, -196 and -104 around the line -150. The numbers are the painting's own,
    // before it is moved to 500, -180, and leave 10 units of the panel at both sides and below.
    const sea = 'M-190,-150Q-140,-196 -96,-150T0,-150T96,-150T190,-150V130H-190z';
    // The desk stands at y 66 and is 128 high, so its top comes to -62; gavel, sticks, tea and cat
    // are set at -60 to rest on it. Changing the desk's height or place means moving these four as
    // well.
    return {
      back: [wall(frame, colour), floor(frame, slabs, 'tile', false), line(path`M0,0H${WIDTH}`, INK, 5)],
      fixed: {
        painting: at(
          cel(roundRect(-200, -150, 400, 290, 8), '#8FC3D9', {
            inside: stack(
              fill(sea, '#4F8FB8'),
              at(prop('sun', 100), 0, -60),
              line('M-190,-60q48,-30 96,0t96,0t96,0t96,0M-190,0q48,-30 96,0t96,0t96,0t96,0', '#D6F4FF', 7),
            ),
          }),
          500,
          -180,
        ),
        board: at(F.shopSign(signs[0] ?? '明镜低悬', { width: 330, colour: '#3F3352' }), 500, -426),
      },
      furniture: {
        staffsLeft: staffs(60),
        staffsRight: staffs(860),
        chair: at(F.elderChair({ width: 150 }), 500, 34),
        dais: cel('M230,26H770L800,64H200z', shade(slabs, 0.16)),
        desk: at(F.squareTable({ width: 330, height: 128, colour: accent }), 500, 66),
        drum: at(bigDrum(), 246, 70),
      },
      things: {
        gavel: onTop('brick', 40, 560, -60),
        sticks: onTop('chopsticks', 50, 400, -60),
        tea: onTop('teacup-without-handle', 38, 470, -60),
        cat: onTop('cat', 74, 620, -60),
        tiger: onFloor('tiger', 92, 770, 120),
        goose: onFloor('goose', 84, 330, 156),
        scroll: onFloor('scroll', 54, 440, 130, { turn: 10 }),
        chains: onFloor('chains', 52, 620, 156),
        lanternLeft: at(lantern({ size: 60, colour: accent }), 150, -420),
        lanternRight: at(lantern({ size: 60, colour: accent }), 850, -420),
        umbrella: onFloor('umbrella', 80, 930, 130),
        melon: onFloor('watermelon', 58, 500, 206),
        knife: onFloor('kitchen-knife', 48, 570, 222, { turn: 40 }),
        shoe: onFloor('mans-shoe', 46, 400, 226),
        money: onFloor('money-bag', 62, 60, 130),
        fan: onFloor('folding-hand-fan', 50, 700, 226),
        bird: hung('bird', 48, 720, -300),
        mouse: onFloor('mouse', 42, 160, 206),
        cage: onFloor('rooster', 76, 880, 226),
        spider: hung('spider', 42, 330, -360),
        bun: onFloor('moon-cake', 40, 260, 236),
      },
      lights: [at(glow(170, '#FF9B5C'), 150, -370), at(glow(170, '#FF9B5C'), 850, -370)],
    };
  },
};

/** A drum on its stand: whoever beats it is heard. */
function bigDrum(): Drawing {
  // The stand comes first so that the drum hides the upper ends of its legs: they lie about 61
  // units from the drum's middle, inside its radius of 68. The origin is between the feet, and the
  // smaller skin of 54 leaves a rim of 14.
  return stack(
    rod('M-40,-70L-50,0M40,-70L50,0', WOOD.dark, 9),
    cel(ellipse(0, -116, 68), '#C23A3E'),
    cel(ellipse(0, -116, 54), '#F3E3C8', { line: 4 }),
    fill(ellipse(0, -116, 15), '#C23A3E'),
  );
}

/**
 * The constants are not exported by themselves, so these keys are the way to reach the plans. The
 * first key follows the constant's name; the dotted one is written out and stays when court is
 * renamed.
 */
export default { palace, 'palace.court': court };
