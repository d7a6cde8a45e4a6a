/** Water seen from below: light comes from above, and whoever swims up there ends at the belly. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  gradient,
  light,
  line,
  mix,
  path,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
} from '../../draw/index.ts';
import { type Frame, WIDTH } from '../surfaces.ts';
import { skyNow } from '../time.ts';
import { type Plan, strewn } from './plan.ts';

/** Height of the surface over the ground; whoever hangs in from above is put there, behind the 'surface'. */
const SURFACE = -410;

/**
 * Shared by the bather's legs and the swimmer that the plan places, so that both change together;
 * `swimmer` takes it as an argument and derives the darker tone of its belly line from it.
 */
const SKIN = '#FFD2AE';

/** A long leaf that sways in the current; origin at its root. */
function ribbon(height: number, colour: string, way = 1): Drawing {
  // `w` is half the width of the root, which runs from -15 to 15 whatever the height, so a taller
  // leaf looks more slender.
  const [h, w] = [height, 15];
  // Draws the left edge upwards as an S: the first control point pulls 34 to one side, the second
  // 34 to the other. With height 100, way 1 and x -15 it goes by (19,-26) and (-49,-50) to
  // (-9,-72). `way` of 1 or -1 changes the sign of the sway alone, not that of the root.
  const bend = (x: number) =>
    path`C${x + 34 * way},${-h * 0.26} ${x - 34 * way},${-h * 0.5} ${x + 6 * way},${-h * 0.72}`;
  // The right edge is the same S written out backwards, since the outline has to come down again
  // to close at the root; a change to the offsets in `bend` must be repeated here or the leaf gets
  // uneven in width.
  return cel(
    path`M${-w},4${bend(-w)}Q${8 * way},${-h * 0.9} ${26 * way},${-h}Q${38 * way},${-h * 0.8} ${w + 6 * way},${-h * 0.7}C${w - 34 * way},${-h * 0.5} ${w + 34 * way},${-h * 0.26} ${w},4z`,
    colour,
    { line: 4, shift: [-5, 0] },
  );
}

/**
 * The tallest leaf is in the middle, between a darker one painted before it and a lighter one
 * painted after it, and both of those bend the other way. A height of 250 gives leaves of 175, 250
 * and 140.
 */
const weeds = (colour: string, height: number) =>
  stack(
    at(ribbon(height * 0.7, shade(colour, 0.16), -1), -34, 0),
    at(ribbon(height, colour), 0, 4),
    at(ribbon(height * 0.56, light(colour, 0.2), -1), 36, 6),
  );

/** A rowing boat from below, with its keel and two blades; origin in the middle of the surface. */
function keel(colour: string): Drawing {
  // `side` is -1 or 1 and flips the x of shaft and blade as well as the blade's turn. The shaft
  // goes 64 sideways for 106 down, about 31 degrees, so the turn of 30 keeps the blade in line
  // with it.
  const oar = (side: number) =>
    stack(
      rod(path`M${side * 150},-40L${side * 214},66`, WOOD.rail, 9, { line: 4 }),
      at(cel(roundRect(-17, -6, 34, 74, 15), light(WOOD.rail, 0.2), { line: 4 }), side * 214, 60, { turn: side * -30 }),
    );
  // The hull comes last because it has to cover the inner ends of the oars and the top of the keel
  // board, which starts at y 70 while the hull reaches down to 84. Everything between -40 and 0
  // lies above the water and is left for the surface to hide.
  return stack(
    oar(-1),
    oar(1),
    cel('M-30,70H40L26,108H-12z', shade(colour, 0.3)),
    cel('M-196,-40C-180,46 -110,84 0,84C110,84 180,46 196,-40z', colour, {
      shift: [0, -12],
      inside: line('M-186,-2Q0,70 186,-2M-160,34Q0,100 160,34', shade(colour, 0.3), 5),
    }),
  );
}

/** Belly and treading legs of somebody in trunks; origin at the surface. */
function swimmer(trunks: string, skin: string): Drawing {
  // The leg is painted twice: first with its outline, then, after the foot, once more as plain
  // skin 2 narrower, which wipes out the foot's outline at the ankle and leaves the leg's own edge
  // standing. `x` and `y` place the foot and have to follow the end of `way` by hand.
  const leg = (way: string, x: number, y: number, turn: number) =>
    stack(
      rod(way, skin, 35, { line: 5 }),
      at(cel(ellipse(12, 2, 27, 15), skin, { line: 4.5 }), x, y, { turn }),
      line(way, skin, 33),
    );
  // Legs, belly, trunks, in that order: the legs begin at y 70 and the belly ends at 60, and the
  // trunks from about 40 to 112 cover both joints.
  return stack(
    leg('M24,70Q74,96 52,150', 50, 160, 24),
    leg('M-24,70Q-44,120 -34,186', -32, 198, 38),
    cel('M-50,-40C-62,10 -58,40 -46,60H46C58,40 62,10 50,-40z', skin, {
      inside: stack(line('M-4,20q4,7 8,0', shade(skin, 0.4), 5)),
    }),
    cel('M-56,40Q0,58 56,40L62,98Q30,112 4,92Q-28,116 -62,98z', trunks, {
      inside: line('M-54,56Q0,74 54,56', light(trunks, 0.5), 7),
    }),
  );
}

/** A duck from below: a round belly and two busy feet. */
function paddler(): Drawing {
  // The leg hangs from y 24, inside the belly that is painted over it later, so its upper end
  // never shows. The turn is around that hidden end, and different turns for the two feet make
  // them paddle.
  const foot = (x: number, turn: number) =>
    at(
      stack(rod('M0,0V26', C.orange, 7, { line: 3.5 }), cel('M0,20L-17,46Q0,38 17,46z', C.orange, { line: 4 })),
      x,
      24,
      { turn },
    );
  return stack(
    foot(-20, 34),
    foot(20, -16),
    cel('M-62,-26C-56,24 -26,36 0,36C30,36 58,20 64,-26z', '#FFF6E3', { shade: '#E4D3C4' }),
  );
}

/** A ring to swim in, and what hangs through it. */
function bather(): Drawing {
  // Each leg starts at y 10, behind the ring that reaches down to 40, and its foot is set 12 to
  // the right of `x`, so both feet point the same way.
  const toes = (x: number) =>
    stack(rod(path`M${x},10Q${x - 6},50 ${x + 4},84`, SKIN, 22), cel(ellipse(x + 12, 90, 19, 11), SKIN, { line: 4 }));
  return stack(
    toes(-20),
    toes(18),
    cel('M-84,-30C-84,30 -40,40 0,40C40,40 84,30 84,-30z', '#FFFFFF', {
      inside: fill('M-84,-30H-50L-38,44H-70zM-16,-30H16V44H-16zM50,-30H84L70,44H38z', C.red),
    }),
  );
}

/** The surface from below: bright, with the net of light that waves make. It hides what is above. */
function surface({ up }: Frame, colour: string): Drawing {
  // The colour of the sky at the present time goes into the surface, so the water's ceiling
  // changes with the hour as the rest of the scene does.
  const { low } = skyNow();
  const shine = light(mix(colour, low, 0.6), 0.35);
  const edge = Array.from({ length: 11 }, (_, i) => (i % 2 ? 'q25,20 50,0t50,0' : 'q25,30 50,4t50,-4')).join('');
  const net = Array.from({ length: 16 }, (_, i) => {
    // Spreads the glints without chance, so every drawing comes out alike. The share of the width
    // for i = 0, 1, 2 is 0.08, 0.698, 0.316, far apart for neighbours; y goes -422, -451, -480 and
    // stays between -422 and -485, above the edge.
    const [x, y] = [((i * 0.618 + 0.08) % 1) * WIDTH - 40, SURFACE - 12 - ((i * 29) % 64)];
    return path`M${x},${y}q22,13 44,0t44,0`;
  }).join('');
  // The box runs from the top of the frame to SURFACE + 24 = -386, with the 24 as room for the
  // waves that dip below the line. With `up` 600 its height is 214; `up` has to be more than 386
  // for any height to remain.
  return framed(
    stack(
      fill(path`M-20,${-up - 20}H1040V${SURFACE}H-20z`, gradient([light(shine, 0.6), shine], { at: [0.3, 1] })),
      fill(path`M-20,${SURFACE - 3}${edge}V${SURFACE - 6}H-20z`, shine),
      line(path`M-20,${SURFACE}${edge}`, '#FFFFFF', 7, { opacity: 0.85 }),
      line(net, '#FFFFFF', 6, { opacity: 0.75 }),
    ),
    0,
    -up,
    WIDTH,
    up + SURFACE + 24,
  );
}

/** A lake from its ground: weeds and stones, and above the 'keel', a swimmer, a duck and a bather, all cut by the 'surface'. */
const underWater: Plan = {
  wall: '#35A9CF',
  floor: '#E8D29A',
  accent: '#4FB86A',
  draw: ({ frame, wall: given, floor: sand, accent }) => {
    const { low } = skyNow();
    // Everything blue below is derived from this one tint, and `surface` receives it too, so the
    // water and its ceiling keep matching when the wall colour or the hour changes.
    const water = mix(given, low, 0.16);
    const rays = [90, 300, 480, 700, 890].map((x, i) => {
      // `wide` varies from ray to ray, 34, 57, 40, 63, 46, and `lean` grows with the distance from
      // the middle: x 90 leans -139 and x 890 leans 133, so the rays fan outwards. At the bottom a
      // ray is 3.4 times as wide as at the top. They end at y 60, below the edge of the sand,
      // which is painted later and hides their ends.
      const [wide, lean] = [34 + ((i * 23) % 40), (x - 500) * 0.34];
      return path`M${x - wide / 2},${SURFACE}h${wide}L${x + lean + wide * 1.7},60H${x + lean - wide * 1.7}z`;
    });
    const far = 'M-20,20V-60Q90,-130 200,-74T420,-64T640,-86T860,-70T1020,-96V20z';
    // Each entry is x, y and radius. `as const` keeps them tuples of three, so that taking them
    // apart below gives plain numbers for the type checker.
    const bubbles = [
      [180, -180, 13],
      [204, -220, 8],
      [186, -262, 17],
      [620, -120, 11],
      [604, -160, 16],
      [836, -250, 9],
      [856, -290, 14],
    ] as const;
    // The order in `back` is the depth: water, far ridge, pale weeds, rays, bubbles, and the sand
    // last, over the roots and the lower ends of the rays. The boat and the three who swim are all
    // placed at y SURFACE with their tops reaching above it, and count on `surface` in `front` to
    // cut them off there.
    return {
      back: [
        fill(
          path`M0,${-frame.up}h1000v${frame.up + frame.down}H0z`,
          gradient([light(water, 0.45), light(water, 0.2), shade(water, 0.24)], { at: [0, 0.4, 0.72] }),
        ),
        fill(far, shade(water, 0.2)),
        [60, 250, 400, 570, 760, 930].map((x, i) =>
          at(ribbon(120 + ((i * 47) % 90), mix(shade(water, 0.26), accent, 0.2), i % 2 ? 1 : -1), x, 0, {
            opacity: 0.55,
          }),
        ),
        fill(
          rays.join(''),
          gradient([
            ['#FFFFFF', 0.42],
            ['#FFFFFF', 0],
          ]),
        ),
        bubbles.map(([x, y, r]) =>
          stack(
            line(ellipse(x, y, r), '#E6FBFF', 4, { opacity: 0.9 }),
            fill(ellipse(x - r * 0.3, y - r * 0.3, r * 0.22), '#FFFFFF'),
          ),
        ),
        cel(path`M-20,6Q130,-26 290,2T600,-4T860,4T1020,-10V${frame.down + 20}H-20z`, sand, {
          shift: [0, 10],
          shade: light(sand, 0.4),
          inside: line(
            'M60,70q40,-14 80,0t80,0M420,60q40,-14 80,0t80,0M740,90q40,-14 80,0t80,0M200,160q40,-14 80,0t80,0M560,170q40,-14 80,0t80,0M40,230q40,-14 80,0t80,0M820,220q40,-14 80,0t80,0',
            shade(sand, 0.14),
            6,
          ),
        }),
      ],
      furniture: {
        keel: at(keel(C.red), 300, SURFACE),
        swimmer: at(swimmer(C.purple, SKIN), 620, SURFACE),
        duck: at(paddler(), 470 + 290, SURFACE),
        bather: at(bather(), 880, SURFACE),
        weedsLeft: at(weeds(accent, 250), 90, 40),
        weedsRight: at(weeds(mix(accent, '#C8D84F', 0.4), 210), 900, 50),
        weeds: at(weeds(mix(accent, '#2F8FA0', 0.35), 150), 560, 26),
        stones: at(
          stack(
            cel('M-96,6Q-110,-52 -44,-66Q24,-70 34,-20L30,6z', '#8E97B8'),
            cel('M6,8Q0,-40 46,-44Q94,-38 98,8z', '#A9B1CC'),
          ),
          740,
          60,
        ),
      },
      things: strewn({
        fish: ['tropical-fish', 66, 440, -210],
        shoal: ['fish', 54, 240, -130],
        shoal2: ['fish', 44, 320, -170],
        puffer: ['blowfish', 60, 800, -170],
        jellyfish: ['jellyfish', 66, 130, -250],
        octopus: ['octopus', 84, 330, 70],
        turtle: ['turtle', 78, 500, -110, -14],
        crab: ['crab', 60, 660, 130],
        shell: ['spiral-shell', 48, 200, 110],
        oyster: ['oyster', 58, 470, 120],
        coral: ['coral', 84, 410, 44],
        anchor: ['anchor', 84, 200, 40, 14],
        bottle: ['love-letter', 44, 840, 130, 12],
        boot: ['hiking-boot', 56, 90, 160],
        clock: ['alarm-clock', 50, 560, 190],
        key: ['old-key', 46, 360, 170, 60],
        phone: ['mobile-phone', 42, 930, 190, 30],
        crown: ['crown', 54, 260, 220],
        shrimp: ['shrimp', 50, 680, 220],
        coin: ['coin', 38, 450, 236],
      }),
      front: { surface: surface(frame, water) },
    };
  },
};

/**
 * The key here is the bare name, without a dot and variant, as there is one plan in the module.
 */
export default { underWater };
