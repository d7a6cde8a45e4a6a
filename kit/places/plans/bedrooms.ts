/** Other bedrooms: a child's, and one with a bed fit for a princess. */
import { at, C, cel, type Drawing, fill, INK, light, line, roundRect, shade, stack, WOOD } from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { floor, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/** A child's room: a low bed, a tent of sheets that opens ('tent'), a town on the rug. */
const child: Plan = {
  wall: '#CFE6F7',
  pattern: 'dots',
  floor: '#E9C08F',
  accent: '#FF9F6B',
  // The palette entries arrive as `wall` and `floor` and are renamed to `colour` and `boards`,
  // because the plain names are needed here for the imported drawing functions. The tent is open
  // for any leaf value except 'shut'. Positions are plain numbers that do not follow the
  // furniture: the glow at y -60 sits at the peak of the tent's opening (90 - 150), and the cat
  // and globe at y -128 stand on the shelf, so moving either piece means moving these too. The six
  // goods fill the shelf's 3 by 2 cells, so a new row or column needs more names.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, leaf }) => ({
    back: [wall(frame, colour, pattern), floor(frame, boards)],
    fixed: { window: at(F.window({ width: 176, height: 170, curtain: accent }), 470, -300) },
    furniture: {
      bed: at(F.bed({ width: 340, colour: '#8FCFA0' }), 196, 70),
      shelf: at(
        F.pigeonholes({
          columns: 3,
          rows: 2,
          cell: [80, 76],
          colour: '#F0B25C',
          goods: ['teddy-bear', 'robot', 'drum', 'locomotive', 'unicorn', 'yo-yo'].map((name) => on(name, 52)),
        }),
        500,
        36,
      ),
      tent: at(sheetTent(accent, leaf('tent') !== 'shut'), 812, 90),
      rug: at(townRug(), 480, 186),
    },
    things: {
      planets: at(F.bunting(380, 30), 470, -466),
      rocket: at(F.picture('rocket', { width: 92, height: 96, frame: C.purple, turn: -5 }), 190, -330),
      height: at(F.poster('我 98 厘米', { width: 130, height: 42, colour: C.teal }), 680, -330),
      moon: hung('crescent-moon', 70, 860, -400),
      star: hung('star', 40, 780, -430),
      cat: onTop('cat', 70, 430, -128),
      globe: onTop('globe-showing-americas', 60, 560, -128),
      bear: onTop('bear', 70, 290, -30),
      monster: onFloor('alien-monster', 56, 120, 60),
      car: onFloor('automobile', 66, 400, 190),
      police: onFloor('oncoming-police-car', 50, 540, 196),
      ball: onFloor('basketball', 56, 660, 150),
      trex: onFloor('t-rex', 96, 80, 206),
      crayons: onFloor('crayon', 44, 300, 236, { turn: 30 }),
      crown: onFloor('crown', 46, 220, 150),
      duck: onFloor('duck', 50, 640, 236),
      kite: onFloor('kite', 70, 940, 236),
      sock: onFloor('socks', 44, 160, 246),
      sandwich: onFloor('sandwich', 42, 730, 226),
      skates: onFloor('roller-skate', 52, 360, 130),
      horse: onFloor('carousel-horse', 96, 944, 100),
      snail: onFloor('snail', 42, 820, 246),
      flag: hung('triangular-flag', 60, 812, -220),
    },
    lights: [at(glow(200), 812, -60)],
  }),
};

/** Two chairs, a broom and a sheet: a tent. */
function sheetTent(colour: string, open: boolean): Drawing {
  // The bands run past the cloth: the left one starts at -100,-96, where the sheet's edge is only
  // near y -55. That is why they go in as `inside` of the sheet and are not stacked over it. The
  // origin is the ground below the middle. The sticks come first in the stack and reach y -220, so
  // just 14 units show above the sheet's top at -206. Open or shut, the doorway runs from y -150
  // to 6, so the seam lies where the opening would be.
  const stripes = fill('M-100,-96L-126,10H-90L-74,-150zM40,-180L70,10H108L74,-130z', light(colour, 0.5));
  return stack(
    line('M-6,-220L-20,0M6,-220L20,0', INK, 16),
    cel('M0,-206Q70,-110 136,4Q70,18 0,6T-136,4Q-70,-110 0,-206z', colour, { inside: stripes }),
    open
      ? cel('M0,-150Q34,-80 56,6H-56Q-34,-80 0,-150z', '#4A3A78', { line: 4, shift: [0, 12] })
      : line('M0,-150V6', shade(colour, 0.4), 6, { dash: '3 12' }),
  );
}

/** A rug with roads for small cars. */
function townRug(): Drawing {
  // Three roads share one string that is stroked twice, 24 wide in grey and then 3 wide in white
  // dashes, so the centre marks follow a road when its path is edited. `T` mirrors the previous
  // control point: -120,-40 before 0,0 becomes 120,40 after it, which bends the main road into an
  // S. The mat is 480 wide at the back and 560 at the front, to look as if it lies flat.
  const roads = 'M-230,10Q-120,-40 0,0T230,-10M-60,-50Q-40,20 -90,56M110,-50Q90,0 130,50';
  return stack(
    cel('M-240,-56H240L280,56H-280z', '#9ADB7A', {
      line: 4,
      shift: [0, -5],
      inside: stack(line(roads, '#8A86A8', 24), line(roads, '#FFFFFF', 3, { dash: '12 12' })),
    }),
  );
}

/** A bed with four posts and 'curtains' (open unless `shut`), fit for a princess or a pea. */
const fourPoster: Plan = {
  wall: '#E3D0F0',
  pattern: 'diamond',
  floor: '#C98F7A',
  accent: '#C9568A',
  // `accent` colours both the bed cover and the curtains, so a new accent changes the two
  // together.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, leaf }) => {
    // Takes a picture x and draws in picture coordinates, so the finished posts need no `at`. The
    // shaft runs from y -346 to 110 (-346 + 456), and the gold cap from -356 to -336 overlaps its
    // top by 10, which hides the joint.
    const post = (x: number) =>
      stack(
        cel(roundRect(x - 13, -346, 26, 456, 9), WOOD.rail),
        cel(roundRect(x - 20, -356, 40, 20, 8), '#FFD95E', { line: 4 }),
      );
    // The bed group is built around x 500 and must move as one. The posts at 256 and 744 stand 244
    // to either side, just outside a bed 440 wide, and the 490 wide curtain spans the 488 between
    // them. The bed and its cover also share y 116. The glow hangs at the same x and does not
    // depend on whether the curtains are open.
    return {
      back: [wall(frame, colour, pattern), floor(frame, boards)],
      fixed: { window: at(F.window({ width: 130, height: 190, curtain: '#FFD27A' }), 120, -290) },
      furniture: {
        chest: onFloor('treasure-chest', 110, 130, 64),
        mirror: at(F.tallMirror({ height: 310 }), 900, 60),
        bed: at(F.doubleBed({ width: 440 }), 500, 116),
        cover: at(F.bedCover({ width: 440, colour: accent }), 500, 116),
        posts: stack(post(256), post(744)),
        curtains: at(
          F.stageCurtain({ width: 490, height: 390, colour: accent, leaf: leaf('curtains', 'open') }),
          500,
          96,
        ),
      },
      things: {
        crown: onTop('crown', 58, 500, -318),
        frog: onTop('frog', 54, 590, -66),
        pea: hung('pea-pod', 46, 420, 90),
        cat: onTop('cat', 74, 130, -30),
        portrait: at(F.picture('princess', { width: 100, height: 110, frame: '#FFCB3D' }), 890, -350),
        candle: onTop('candle', 56, 812, 20),
        slippers: onFloor('ballet-shoes', 52, 300, 156),
        rose: onFloor('rose', 52, 400, 168, { turn: 80 }),
        apple: onFloor('red-apple', 42, 620, 166),
        ring: onFloor('ring', 38, 690, 176),
        letter: onFloor('love-letter', 48, 560, 206, { turn: -8 }),
        harp: onFloor('violin', 100, 220, 196, { turn: 12 }),
        dragon: onFloor('dragon-face', 66, 70, 190),
        sword: onFloor('dagger', 70, 780, 190, { turn: 160 }),
        unicorn: onFloor('unicorn', 70, 944, 190),
        mouse: onFloor('mouse', 42, 470, 236),
        shoe: onFloor('high-heeled-shoe', 50, 850, 236),
        pumpkin: onFloor('jack-o-lantern', 62, 150, 244),
        book: onFloor('open-book', 54, 330, 240),
        cherry: onFloor('cherries', 40, 640, 240),
      },
      lights: [at(glow(300, '#FFC8A0'), 500, -220)],
    };
  },
};

/**
 * A named export, so importers must ask for `bedrooms`. The dotted keys are separate strings:
 * renaming a constant above does not change the key, and changing a key breaks whoever looks the
 * room up by it.
 */
export const bedrooms = {
  'bedroom.child': child,
  'bedroom.fourPoster': fourPoster,
};
