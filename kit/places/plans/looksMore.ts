/** More ways to look: over a shoulder into a mirror, into a hall with one guest, along four gates of the year. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  gradient,
  INK,
  light,
  line,
  mix,
  path,
  roundRect,
  shade,
  stack,
} from '../../draw/index.ts';
import { tiledRoof } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { hill, tree } from '../outdoors.ts';
import { lampsBurn } from '../setting.ts';
import { WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import type { Plan } from './plan.ts';
import { strewn } from './strewn.ts';

/** A large mirror over a counter. Who is seen in it is put behind 'frame' (scale 0.6, feet at y 560); who sits before it, large and from behind, comes last (scale 1.4, feet at y 1100). */
const mirror: Plan = {
  wall: '#8FC9C4',
  pattern: 'stripe',
  floor: '#4FA39A',
  accent: '#F2C24E',
  // The colour is renamed because the imported wall function is called below; a local called wall
  // would hide it.
  draw: ({ frame, wall: colour, pattern, floor: cabinet, accent }) => {
    // Spans x 206 to 794 and y -430 to 60. The fill in the backdrop and the strokes of the rim
    // share this one shape, so they cannot drift apart.
    const glass = roundRect(206, -430, 588, 490, 30);
    // Three strokes on the same outline, widest first: the ink at 39 shows 5 units on either side
    // of the accent at 29, and the thin light line runs along the middle.
    const rim = stack(line(glass, INK, 39), line(glass, accent, 29), line(glass, light(accent, 0.5), 6));
    // The pane is in the backdrop and its rim is a separate piece of furniture, which lets a
    // figure go between them. The rim's box allows for half the ink stroke: 206 - 19.5 is 186.5,
    // so it starts at 186, and its top at -454 leaves room for the bulbs. lampsBurn() changes only
    // the bulb colour; the glow is there either way. The spread comes after pole and price, so a
    // strewn thing with either name would replace it.
    return {
      back: [
        wall({ up: frame.up, down: 0 }, colour, pattern),
        fill(path`M0,0h1000V${frame.down}H0z`, colour),
        fill(glass, '#FCE6D2'),
        fill([250, 340, 430, 520, 610, 700].map((x) => path`M${x},-430h44v360h-44z`).join(''), '#FFF3E4'),
        fill('M206,-70H794V60H206z', '#D9C3D9'),
        at(F.clock({ size: 64 }), 600, -350),
        at(F.bench({ width: 200 }), 340, -24),
        line('M260,-330l90,-90M300,-310l110,-110', '#FFFFFF', 10, { opacity: 0.7 }),
      ],
      furniture: {
        frame: framed(
          stack(
            rim,
            [250, 375, 500, 625, 750].map((x) =>
              cel(ellipse(x, -434, 16), lampsBurn() ? '#FFF0A8' : '#FFFBE8', { line: 4 }),
            ),
          ),
          186,
          -454,
          628,
          534,
        ),
        counter: framed(
          stack(
            cel(path`M-20,84H1020V${frame.down + 20}H-20z`, cabinet, { shift: [0, 0] }),
            cel('M-20,70h1040v26H-20z', '#FFF6E3', { shift: [0, -8] }),
          ),
          0,
          66,
          WIDTH,
          frame.down - 66,
        ),
      },
      things: {
        pole: strewn({ p: ['barber-pole', 110, 96, -220] }).p as Drawing,
        price: at(F.poster('1厘米', { width: 120, height: 80, colour: C.orange }), 900, -260),
        ...strewn({
          soap: ['lotion-bottle', 84, 850, 66],
          coffee: ['hot-beverage', 60, 930, 68],
          scissors: ['scissors', 70, 130, 66, 30],
          razor: ['razor', 60, 60, 66],
          comb: ['hair-pick', 64, 190, 68],
          flower: ['tulip', 84, 770, 66],
          brush: ['paintbrush', 60, 700, 68, 60],
          phone: ['mobile-phone', 50, 260, 68],
          wig: ['yarn', 60, 90, 200],
          towel: ['roll-of-paper', 66, 170, 206],
          cat: ['cat', 84, 880, 214],
          magazine: ['newspaper', 64, 770, 222],
          dryer: ['water-pistol', 62, 250, 212],
          photo: ['framed-picture', 70, 900, -150],
          spider: ['spider', 46, 60, -380],
          sweets: ['candy', 44, 640, 70],
          hat: ['top-hat', 66, 660, 226],
          ball: ['mirror-ball', 64, 930, -400],
          bow: ['ribbon', 56, 340, 226],
          crown: ['crown', 56, 560, 228],
          fish: ['tropical-fish', 48, 450, 230],
          snail: ['snail', 42, 980, 236],
        }),
      },
      lights: [at(glow(430), 500, -300)],
    };
  },
};

/** An empty hall seen from the stage: 'row1' is the farthest of five rows, put people behind one; 'beam' falls on seat three, 'door' at the back is open. */
const hall: Plan = {
  wall: '#2F2560',
  floor: '#3A2A66',
  accent: '#A8344E',
  draw: ({ frame, wall: dark, floor: boards, accent, leaf }) => {
    // Builds one row across the whole width. Row 0 is the farthest and 4 the nearest, and all
    // measures follow from that number.
    const seats = (row: number) => {
      // Runs from 0 to 1, so row must stay within 0 to 4. Row 0 has size 76 at y -70, row 2 has
      // 111 at 74, and row 4 has 146 at 218.
      const near = row / 4;
      const size = 76 + near * 70;
      const y = -70 + row * 62 + near * 40;
      // The weight of the dark wall colour falls from 0.5 at the back to 0.18 in front, so far
      // rows sink into the gloom.
      const tone = mix(accent, dark, 0.5 - near * 0.32);
      // Rounds up and adds one seat so that a shifted row still reaches the right edge. Row 0 gets
      // 14 seats, the last at x 1066; row 1 gets 12, the last at about 1048 after its shift.
      const count = Math.ceil(1060 / (size + 6)) + 1;
      // Odd rows move left by half a seat, so their seats fall between those of the rows before
      // and behind.
      const shift = (row % 2) * (size / 2);
      // The box starts 0.66 of the size above y and ends 0.84 below it, a little more than the
      // drawing, which reaches from -0.62 to 0.8. Change the seat shape and the box must follow.
      // The dark strip runs across the gaps between the seats and ties them into one row.
      return framed(
        stack(
          Array.from({ length: count }, (_, i) => {
            const x = i * (size + 6) - shift;
            return cel(
              path`M${x - size * 0.46},${y + size * 0.7}V${y - size * 0.2}Q${x - size * 0.44},${y - size * 0.62} ${x},${y - size * 0.62}Q${x + size * 0.44},${y - size * 0.62} ${x + size * 0.46},${y - size * 0.2}V${y + size * 0.7}z`,
              tone,
              { line: 4 },
            );
          }),
          fill(path`M0,${y + size * 0.5}h1000v${size * 0.3}H0z`, shade(tone, 0.4)),
        ),
        0,
        y - size * 0.66,
        WIDTH,
        size * 1.5,
      );
    };
    // Any state but 'shut' counts as open. The same flag colours the doorway and switches its
    // glow, so the two agree.
    const open = leaf('door', 'open') !== 'shut';
    // Rows are keyed from 1 while seats counts from 0, so 'row1' is seats(0). The beam widens from
    // 80 units at the top to 220 at the bottom. The stage box needs frame.down above 238 to have
    // height. With the door shut the lights list holds false in place of a glow, centred otherwise
    // on the doorway at x 820.
    return {
      back: [
        fill(path`M0,${-frame.up}h1000v${frame.up + frame.down}H0z`, gradient([dark, mix(dark, accent, 0.22)])),
        fill([120, 330, 540, 940].map((x) => path`M${x},-420h60v300h-60z`).join(''), light(dark, 0.06)),
        fill(path`M0,-120H1000V${frame.down}H0z`, shade(dark, 0.2)),
      ],
      furniture: {
        door: cel('M760,-130V-300H880V-130z', open ? '#FFE7A0' : '#5B3F70', { line: 5, shift: [0, 0] }),
        ...Object.fromEntries([0, 1, 2, 3, 4].map((row) => [`row${row + 1}`, seats(row)])),
      },
      things: Object.fromEntries(
        Object.entries(
          strewn({
            exit: ['bat', 60, 200, -300],
            ghost: ['ghost', 66, 90, -90],
            popcorn: ['popcorn', 60, 300, -20],
            teddy: ['teddy-bear', 66, 640, 40],
            hat: ['top-hat', 70, 170, 100],
            coat: ['coat', 76, 860, 60],
            sleeper: ['cat', 70, 480, -34],
            umbrella: ['umbrella', 76, 760, -30],
            ticket: ['ticket', 50, 420, 246],
            drink: ['cup-with-straw', 54, 560, 120],
            glasses: ['glasses', 50, 700, 130],
            shoe: ['high-heeled-shoe', 50, 320, 246],
            phone: ['mobile-phone', 46, 250, 20],
            owl: ['owl', 56, 930, -40],
            mouse: ['mouse', 46, 620, 248],
            moth: ['butterfly', 44, 380, -200],
            bouquet: ['bouquet', 66, 80, 236],
            rabbit: ['rabbit', 66, 930, 236],
            snail: ['snail', 42, 780, 248],
          }),
        ),
      ),
      front: {
        beam: framed(fill('M560,-500H640L470,250H250z', '#FFF3C4', { opacity: 0.3 }), 250, -500, 390, 750),
        stage: framed(
          cel(path`M-20,244H1020V${frame.down + 30}H-20z`, boards, { shift: [0, 9], shade: light(boards, 0.3) }),
          0,
          238,
          WIDTH,
          frame.down - 238,
        ),
      },
      lights: [open && at(glow(150), 820, -210)],
    };
  },
};

/**
 * Order matters: the index sets a season's place from left to right and its key, so the first is
 * 'gate1'. Backdrop, gates, rims and roofs all walk this list, but the three pillars between the
 * bays have x values written by hand and would not follow a fifth entry.
 */
const SEASONS = [
  { sky: '#BFE9F7', ground: '#8FD07A', crown: '#F9B4CB', wall: '#E88FA6', land: '#8FD07A' },
  { sky: '#7FD3FF', ground: '#6CC95A', crown: '#4FB85C', wall: '#4FA98A', land: '#8FD07A' },
  { sky: '#FFE0A8', ground: '#E3A24E', crown: '#F28A3C', wall: '#D9744E', land: '#E9BE6A' },
  { sky: '#C9D6F5', ground: '#F4F7FF', crown: '#DDE6FA', wall: '#7F92CC', land: '#FFFFFF' },
] as const;

/** Four round gates, spring to winter, made to be panned: two are seen whole at first. 'gate1' to 'gate4'; things in a gate are put behind 'rims'. */
const gates: Plan = {
  wall: '#C9465A',
  floor: '#8FD07A',
  accent: '#FFF6E3',
  outdoors: 'air',
  // Only accent is taken from the plan's colours, for the rims; the bays get theirs from SEASONS.
  draw: ({ frame, accent }) => {
    // Centres fall at 70, 356, 642 and 928. Each bay reaches 143 to either side, half the step of
    // 286, so neighbours meet at 213, 499 and 785, where the pillars stand.
    const x = (i: number) => 70 + i * 286;
    // One outline for both the gate and its rim. With a radius of 122 the second gate spans 234 to
    // 478 and fits the picture, while the first starts at -52 and is cut by the left edge.
    const round = (i: number) => ellipse(x(i), -130, 122);
    // The sides of the ground strips bend by 30 with a sign that flips on odd bays, so the right
    // side of one is the same curve as the left side of the next; with equal signs there would be
    // gaps and overlaps. The hills reach 140 from each centre, beyond the radius of 122, so the
    // land does not stop short of the gate's sides. Roofs are given the step of 286 as their size,
    // to match the bays.
    return {
      back: [
        fill(path`M0,${-frame.up}h1000v${frame.up + 20}H0z`, '#31407E'),
        fill('M80,-470a5,5 0 1 0 .1,0zM420,-480a5,5 0 1 0 .1,0zM760,-470a5,5 0 1 0 .1,0z', '#FFFFFF'),
        SEASONS.map(({ wall: colour, ground }, i) =>
          stack(
            fill(path`M${x(i) - 143},-390h286V8h-286z`, colour),
            fill(
              path`M${x(i) - 143},0h286q${i % 2 ? 30 : -30},${frame.down / 2} 0,${frame.down}h-286q${i % 2 ? -30 : 30},${-frame.down / 2} 0,${-frame.down}z`,
              ground,
            ),
          ),
        ),
      ],
      fixed: Object.fromEntries(
        SEASONS.map(({ sky, land, crown }, i) => [
          `gate${i + 1}`,
          cel(round(i), sky, {
            shift: [0, 0],
            inside: stack(
              hill(
                [
                  [x(i) - 140, -60],
                  [x(i), -100],
                  [x(i) + 140, -50],
                ],
                20,
                land,
              ),
              at(tree({ size: 0.62, colour: crown }), x(i) - 36, -40),
            ),
          }),
        ]),
      ),
      furniture: {
        rims: framed(
          stack(
            SEASONS.map((_, i) => stack(line(round(i), INK, 29), line(round(i), accent, 20))),
            [213, 499, 785].map((px) => cel(path`M${px - 13},-390h26V6h-26z`, '#C9465A', { line: 4 })),
          ),
          0,
          -400,
          WIDTH,
          410,
        ),
        roofs: framed(
          stack(SEASONS.map(({ wall: colour }, i) => at(tiledRoof(286, 60, shade(colour, 0.16)), x(i), -386))),
          0,
          -470,
          WIDTH,
          96,
        ),
      },
      things: strewn({
        chick: ['baby-chick', 50, 110, -44],
        kite: ['kite', 66, 60, 130],
        blossom: ['cherry-blossom', 42, 130, 190],
        lotus: ['lotus', 56, 400, -40],
        frog: ['frog', 48, 330, 90],
        melon: ['watermelon', 56, 410, 150],
        fan: ['folding-hand-fan', 54, 290, 200],
        icecream: ['soft-ice-cream', 50, 460, 210],
        rice: ['sheaf-of-rice', 70, 690, -36],
        leaf: ['maple-leaf', 50, 610, 130],
        leaf2: ['fallen-leaf', 44, 700, 210],
        moonCake: ['moon-cake', 50, 560, 210],
        crab: ['crab', 50, 740, 110],
        snowman: ['snowman', 84, 960, -36],
        sled: ['sled', 84, 890, 130],
        mitten: ['gloves', 50, 960, 200],
        scarf: ['scarf', 56, 840, 216],
        suitcase: ['luggage', 80, 960, 110],
        cat: ['black-cat', 66, 500, -446],
        bird: ['bird', 42, 240, -446],
        butterfly: ['butterfly', 44, 200, 90],
        snail: ['snail', 40, 230, 236],
      }),
    };
  },
};

/** 'look.mirror', 'look.hall', 'look.gates'. */
export const looksMore = { 'look.mirror': mirror, 'look.hall': hall, 'look.gates': gates };
