/** Places with much sky: fields, a bare hill, a country yard, clouds to stand on, a terrace above them. */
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
  roundRect,
  shade,
  stack,
} from '../../draw/index.ts';
import { cottage, fence, lantern, well } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { cloud, hill, skyline, tree } from '../outdoors.ts';
import { earth, meadow, sunshine } from '../paving.ts';
import { setting } from '../setting.ts';
import { WIDTH, wall } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { underSnow } from '../weather.ts';
import { sky } from './nature.ts';
import type { Plan } from './plan.ts';
import { strewn } from './strewn.ts';

/**
 * Base that the plans below spread first and then override where they differ. `as const` keeps
 * 'ground' a literal type; without it the value would widen to a plain string.
 */
const LAND = { wall: '#9ADB7A', floor: '#E3C79A', accent: C.red, outdoors: 'ground' } as const;

/** Rows of plants that run to the horizon, in a colour of their own; water stands between them when `wet`. */
function rows(colour: string, soil: string, down: number, wet = false): Drawing {
  // Spreads x away from the middle as y comes nearer. The factor is (y + 70) / 70, which is 1 at y
  // 0 and about 3.14 at y 150, so x 546 lands near 645 there while 500 stays where it is.
  const far = (x: number, y: number) => 500 + (x - 500) * ((y + 70) / 70);
  // Twenty-five strips around the middle one, which starts at 500. Their far ends start from -52
  // to 1052, enough to cover the whole width.
  const lines = Array.from({ length: 25 }, (_, i) => {
    const x = 500 + (i - 12) * 46;
    // A strip is 25 wide at the far end with a gap of 21 to the next. At `down` 150 both have
    // grown by the same factor, to about 79 and 66, which gives the depth. The gaps let the soil
    // or water show through.
    return path`M${x},-20L${far(x, down)},${down}L${far(x + 25, down)},${down}L${x + 25},-20z`;
  }).join('');
  // Soil goes first, then the strips, then a tinted band over their far ends from -20 to 50. When
  // `wet`, 70 percent of the ground colour comes from the low sky, so the water changes with the
  // hour and the weather. Snow is applied to the plants and not to the ground.
  return stack(
    fill(path`M0,-20h1000V${down}H0z`, wet ? mix(soil, skyNow().low, 0.7) : soil),
    fill(lines, underSnow(colour, 0.7)),
    fill(
      path`M0,-20h1000v70H0z`,
      gradient([
        [shade(colour, 0.3), 0.5],
        [colour, 0],
      ]),
    ),
  );
}

/**
 * What tells one field from another; the rest of the scene is shared by the four.
 */
interface Crop {
  /**
   * Colour of the strips, and in a darker tone of the band over their far ends.
   */
  colour: string;
  /**
   * Ground between the strips; for a wet field it is the water's own colour before the sky is
   * mixed in.
   */
  soil: string;
  /** What stands in the first rows, by icon. */
  plant: string;
  /**
   * May be left out: undefined falls to the default `false` in `rows`.
   */
  wet?: boolean;
}

/**
 * The key type makes the compiler ask for an entry per crop. A new crop needs its name in that
 * type, an entry here and a line in the exported object.
 */
const CROPS: Record<'rice' | 'wheat' | 'rape' | 'melons', Crop> = {
  rice: { colour: '#7CCB5E', soil: '#8FBFD9', plant: 'seedling', wet: true },
  wheat: { colour: '#F0C24E', soil: '#C99A5A', plant: 'sheaf-of-rice' },
  rape: { colour: '#FFDB4A', soil: '#7CB85A', plant: 'blossom' },
  melons: { colour: '#6CB95A', soil: '#B98A5E', plant: 'watermelon' },
};

/** Crops in rows to the horizon, with a path before them; the first plants are named 'crop1' to 'crop6'. */
const field = ({ colour, soil, plant, wet }: Crop): Plan => ({
  ...LAND,
  // The strips end at 150 and the path begins at 140, so they overlap and the dark line along the
  // seam hides the join. The path's depth is `frame.down` - 136, which ends 4 below the frame. The
  // front plants alternate between y 126 and 138 and leave a gap between 560 and 820 for the
  // scarecrow at 700. `strewn` takes and returns an object of named pieces, so a single piece is
  // wrapped under a throwaway key and read back out; the cast tells the compiler that it is there.
  draw: ({ frame, floor: way, accent }) => ({
    back: [
      sky(frame),
      hill(
        [
          [-20, -70],
          [240, -130],
          [520, -60],
          [780, -140],
          [1020, -70],
        ],
        0,
        mix('#8FC0B0', skyNow().low, 0.4),
      ),
      hill(
        [
          [-20, -30],
          [320, -60],
          [680, -26],
          [1020, -56],
        ],
        0,
        '#9ADB7A',
      ),
      at(cottage({ width: 150, height: 90 }), 770, -30, { scale: 0.8 }),
      at(tree({ size: 0.44 }), 860, -26),
      rows(colour, soil, 150, wet),
      at(earth({ down: frame.down - 136 }, way), 0, 140),
      line('M-10,142Q260,130 520,144T1010,138', shade(way, 0.3), 6),
      sunshine({ up: 0, down: frame.down }, { from: 340, to: 860 }),
    ],
    furniture: {
      tree: at(tree({ size: 1.2, colour: '#58B85C' }), 90, 156),
      scarecrow: at(scarecrow(accent), 700, 96),
      ...Object.fromEntries(
        [230, 330, 440, 560, 820, 930].map((x, i) => [
          `crop${i + 1}`,
          strewn({ p: [plant, 74, x, 126 + (i % 2) * 12] }).p as Drawing,
        ]),
      ),
      cart: strewn({ c: ['tractor', 150, 880, 226] }).c as Drawing,
    },
    things: strewn({
      kite: ['kite', 80, 330, -320, 14],
      crow: ['black-bird', 48, 752, -72],
      crow2: ['black-bird', -44, 600, -180],
      heron: ['flamingo', 90, 500, 70],
      frog: ['frog', 46, 390, 172],
      ox: ['water-buffalo', 140, 180, 236],
      hat: ['womans-hat', 56, 300, 200],
      thermos: ['teapot', 52, 470, 206],
      basket: ['basket', 76, 560, 222],
      sickle: ['axe', 62, 660, 226, 30],
      mouse: ['mouse', 44, 380, 236],
      snake: ['snake', 66, 740, 196],
      boots: ['womans-boot', 54, 40, 232],
      ladybird: ['lady-beetle', 38, 620, 176],
      snail: ['snail', 42, 460, 240],
      butterfly: ['butterfly', 46, 420, -60],
      plane: ['small-airplane', 64, 150, -380],
      radio: ['radio', 48, 130, 164],
    }),
  }),
});

/** A scarecrow with somebody's old shirt; origin at its foot. */
function scarecrow(colour: string): Drawing {
  // The pole is stroked twice on the same path, 17 wide in dark and 8 wide in wood, which leaves
  // an outline of 4.5 on both sides. The shirt then covers the crossing, the straw sticks out
  // beyond its sleeves at 70, and the hat comes last to cover the top of the head. The eyes are
  // two outlines added into one path string.
  return stack(
    line('M0,0V-190M-78,-136H78', '#3D2436', 17),
    line('M0,0V-190M-78,-136H78', '#C98A4E', 8),
    cel('M-70,-154H70V-122H36L30,-54H-30L-36,-122H-70z', colour, {
      inside: line('M0,-150V-60', shade(colour, 0.3), 4),
    }),
    line('M-72,-150l-12,-8M-74,-138h-14M-72,-128l-12,8M72,-150l12,-8M74,-138h14M72,-128l12,8', '#E9C35A', 6),
    cel(ellipse(0, -190, 31, 29), '#F6E3C4'),
    fill(ellipse(-10, -194, 4, 5) + ellipse(10, -194, 4, 5), '#3D2436'),
    line('M-12,-178l5,4l5,-4l5,4l5,-4', '#3D2436', 3.5),
    cel('M-54,-206Q0,-222 54,-206L26,-214L14,-250H-14L-26,-214z', '#E9BE5A'),
  );
}

/** One bare slope under a huge sky, for kites, shooting stars and sheep. People stand anywhere below y 480. */
const bareHill: Plan = {
  ...LAND,
  floor: '#8CD06A',
  // The base's `wall` colour serves as the far hill here, since there is no wall. The town is
  // drawn after that hill and before the near slope, which hides its foot. The near slope runs 20
  // below the frame so that its bottom outline stays out of sight. A band of the low sky colour
  // from 30 to 270 backs the far hill, so no gap opens between it and the slope.
  draw: ({ frame, wall: far, floor: lawn }) => ({
    back: [
      sky(frame),
      fill('M0,30h1000v240H0z', skyNow().low),
      hill(
        [
          [-20, 60],
          [220, 20],
          [520, 70],
          [1020, 10],
        ],
        140,
        mix(far, skyNow().low, 0.4),
      ),
      at(skyline(240, skyNow().town, 3, 0.34), 720, 40),
      cel(path`M-20,190Q300,-20 620,20T1020,130V${frame.down + 20}H-20z`, underSnow(lawn, 0.85), {
        line: 4,
        ink: '#5A8A5E',
        shift: [0, 12],
        shade: light(underSnow(lawn), 0.3),
      }),
      line(
        'M250,100q10,-10 20,0M420,160q10,-10 20,0M700,120q10,-10 20,0M560,230q10,-10 20,0M860,200q10,-10 20,0M130,230q10,-10 20,0',
        shade(lawn, 0.25),
        5,
      ),
    ],
    furniture: {
      tree: at(tree({ size: 0.9 }), 560, 44),
      sapling: strewn({ s: ['seedling', 64, 300, 130] }).s as Drawing,
      fence: at(fence({ width: 190 }), 890, 136),
    },
    things: strewn({
      kite: ['kite', 110, 250, -280, -10],
      kite2: ['carp-streamer', 96, 700, -330],
      star: ['comet', 84, 480, -390],
      balloon: ['balloon', 76, 860, -260],
      ufo: ['flying-saucer', 70, 120, -390],
      sheep: ['ewe', 92, 410, 110],
      sheep2: ['ewe', -80, 730, 120],
      ram: ['ram', 90, 170, 190],
      lamb: ['goat', 60, 490, 150],
      tent: ['tent', 120, 860, 220],
      telescope: ['telescope', 90, 640, 190],
      blanket: ['basket', 70, 320, 222],
      melon: ['watermelon', 52, 400, 226],
      guitar: ['guitar', 96, 720, 232, 20],
      dog: ['dog', 74, 560, 224],
      hedgehog: ['hedgehog', 50, 90, 232],
      mushroom: ['mushroom', 44, 40, 218],
      bird: ['bird', 42, 560, -188],
      ladybird: ['lady-beetle', 38, 470, 236],
      butterfly: ['butterfly', 44, 200, 60],
      shovel: ['shovel', 90, 240, 150, 20],
      snail: ['snail', 40, 790, 238],
    }),
  }),
};

/** The yard of a farm house behind its wall: house, one tree (persimmon, apricot or snow by its colour `accent`), well, hen house, a table that can be laid. */
const countryYard: Plan = {
  ...LAND,
  wall: '#FFF0DC',
  accent: '#F2A25A',
  // The wall gets a frame of its own, 170 high and ending at 0, so that sky and hills stay visible
  // above it; the coping from -176 to -162 covers its upper edge. The doors come after the house
  // and sit on its front, so they have to move with it. The table's top is at 206 - 104 = 102, and
  // the teapot and melon are placed at 98. The corn and the lantern share one object with the
  // strewn things: a key used twice would let the strewn piece replace the earlier one.
  draw: ({ frame, wall: plaster, floor: soil, accent, leaf }) => ({
    back: [
      sky(frame),
      hill(
        [
          [-20, -260],
          [240, -350],
          [560, -270],
          [820, -360],
          [1020, -280],
        ],
        -100,
        mix('#8FC0B0', skyNow().low, 0.4),
      ),
      wall({ up: 170, down: 0 }, mix(plaster, '#E0B48A', 0.5), 'stone'),
      fill('M0,-176h1000v14h-1000z', '#8A6E8E'),
      earth(frame, soil),
      sunshine({ up: 0, down: frame.down }, { from: 220, to: 700 }),
    ],
    furniture: {
      house: at(cottage({ width: 320, height: 236, colour: plaster }), 500, 10),
      door: at(F.houseDoors({ width: 100, height: 150, leaf: leaf('door'), colour: '#B5563F' }), 506, 12),
      tree: at(tree({ size: 1.3, colour: accent }), 170, 60),
      well: at(well(), 830, 84),
      henHouse: at(henHouse(), 930, 190),
      table: at(F.squareTable({ width: 230, height: 104 }), 470, 206),
      stoolLeft: at(F.stool({ colour: '#C98A4E' }), 296, 208),
      stoolRight: at(F.stool({ colour: '#C98A4E' }), 640, 208),
    },
    things: {
      corn: at(cornString(), 330, -150),
      corn2: at(cornString('#E5453A'), 668, -150),
      lantern: at(lantern({ size: 44 }), 500, -196),
      ...strewn({
        rooster: ['rooster', 84, 930, 84],
        hen: ['chicken', 62, 780, 210],
        chick: ['baby-chick', 38, 728, 222],
        chick2: ['baby-chick', 36, 700, 232],
        egg: ['egg', 34, 850, 224],
        cat: ['cat', 72, 500, -300],
        dog: ['dog', 80, 100, 190],
        pig: ['pig', 110, 60, 110],
        tea: ['fluent:teapot', 52, 440, 98],
        melon: ['watermelon', 52, 530, 98],
        broom: ['broom', 140, 390, 50, -8],
        pumpkin: ['jack-o-lantern', 62, 250, 90],
        basket: ['basket', 74, 200, 226],
        persimmon: ['tangerine', 40, 140, 236],
        goose: ['goose', -84, 710, 90],
        bucket: ['bucket', 58, 890, 96],
        mouse: ['mouse', 42, 560, 236],
        sheaf: ['sheaf-of-rice', 78, 610, 30],
        snail: ['snail', 40, 380, 238],
      }),
    },
    lights: [at(glow(170, '#FFC470'), 500, -90), at(glow(90, '#FF9B5C'), 500, -170)],
  }),
};

/**
 * Origin at the middle of the foot. The roof is drawn last: it starts at -70, 4 below the top of
 * the walls, which closes the joint, and it overhangs them by 18 on both sides.
 */
function henHouse(): Drawing {
  return stack(
    cel('M-74,0V-74H74V0z', '#C98A4E', { inside: line('M-74,-36H74M-30,-74V0M30,-74V0', '#9A6540', 4) }),
    cel(ellipse(0, -34, 24, 27), '#4A3040', { line: 4 }),
    cel('M-92,-70L0,-124L92,-70z', '#E5674F'),
  );
}

/** Cobs or chillies on a string; origin where it hangs. */
function cornString(colour = '#FFC93A'): Drawing {
  // Four pairs, 22 apart, leaning in opposite directions. The right cob hangs 8 lower than the
  // left, so the pairs interlock; the last one is centred at 30 + 3 * 22 = 96, where the string
  // ends. A fifth pair would need a longer string.
  return stack(
    line('M0,0V96', '#8A5A3C', 5),
    [0, 1, 2, 3].map((i) =>
      stack(
        at(cel(ellipse(0, 0, 8, 20), colour, { line: 3.5 }), -13, 22 + i * 22, { turn: 24 }),
        at(cel(ellipse(0, 0, 8, 20), colour, { line: 3.5 }), 13, 30 + i * 22, { turn: -24 }),
      ),
    ),
  );
}

/** A bank of clouds over the whole width whose upper edge lies at `y`. */
function bank(y: number, colour: string, high: number, shift = 0): Drawing {
  // Eleven lobes 100 apart and 168 wide, so neighbours overlap. The remainders give uneven heights
  // that are the same on every draw, where random numbers would make the clouds jump: lobe 0 tops
  // out at `y` - 18, lobe 1 at `y` - 6 and the highest, lobe 6, at `y` - 28.
  const lobes = Array.from({ length: 11 }, (_, i) => {
    // `shift` moves the lobes sideways so that banks behind one another do not line up. Above 84
    // the first lobe would no longer reach the left edge.
    const x = i * 100 + shift;
    return ellipse(x, y + 30 + ((i * 37) % 20), 84, 48 + ((i * 23) % 18));
  }).join('');
  // The outline is stroked before the fill, so the fill covers its inner half and the lines where
  // lobes cross; what is left is one contour around the whole bank. The solid part starts at `y` +
  // 40, behind the lobes, and goes down to `y` + `high`, which is also the bottom of the framed
  // box. The box starts at `y` - 30, just above the highest lobe.
  return framed(
    stack(
      line(lobes, mix(colour, '#8E86C0', 0.4), 9),
      fill(lobes, colour),
      fill(path`M0,${y + 40}H1000V${y + high}H0z`, colour),
      fill(Array.from({ length: 8 }, (_, i) => ellipse(i * 140 + 60 + shift, y + 20, 40, 12)).join(''), '#FFFFFF', {
        opacity: 0.7,
      }),
    ),
    0,
    y - 30,
    WIDTH,
    high + 30,
  );
}

/** A floor of clouds that people stand in to the ankles: put them behind 'mist'. Doors, desks, a moon or a rainbow can stand on it. */
const clouds: Plan = {
  ...LAND,
  outdoors: 'air',
  floor: '#FFFFFF',
  draw: ({ frame, floor: white }) => {
    const { high, low } = skyNow();
    // Read at every draw, so the clouds follow the current hour; 'night' and 'dark' count alike.
    const night = setting().time === 'night' || setting().time === 'dark';
    // Tints white by `share`, with violet at night and otherwise with the low sky colour. The
    // banks use 0.4, 0.22 and 0.08 from far to near and the mist 0.04, so what is closer looks
    // whiter. Keep that order, or the depth is lost.
    const soft = (share: number) => mix(white, night ? '#8E86D6' : low, share);
    // The banks step down from -70 over -6 to 70, and the nearest, which is the floor, reaches
    // below the frame. Its lobes are shifted by 10 and those of the middle bank by 46. The mist is
    // a separate front layer: nine puffs 126 apart and 180 wide, so they join without gaps, with
    // tops at 224 and 236 in turn, inside a box that starts at 220. The plinths stand at 120 and
    // are 90 high, so harp and bell are placed at 26, just above their tops.
    return {
      back: [
        sky(frame),
        fill(
          'M0,-250h1000v300H0z',
          gradient([
            [mix(high, '#FFB9D6', 0.5), 0],
            [mix(low, '#FFD0E0', 0.6), 0.8],
          ]),
        ),
        at(cloud(soft(0.2)), 150, -190, { scale: 1.6 }),
        at(cloud(soft(0.3)), 880, -230, { scale: 1.3 }),
        bank(-70, soft(0.4), 120),
        bank(-6, soft(0.22), 300, 46),
      ],
      fixed: { floor: bank(70, soft(0.08), frame.down, 10) },
      furniture: {
        gate: at(heavenGate(), 500, 30),
        pillarLeft: at(F.plinth({ width: 90, height: 90 }), 170, 120),
        pillarRight: at(F.plinth({ width: 90, height: 90 }), 830, 120),
      },
      things: strewn({
        harp: ['harp', 96, 830, 26],
        bell: ['bellhop-bell', 54, 170, 26],
        star: ['glowing-star', 64, 300, -300],
        star2: ['star', 46, 700, -350],
        moon: ['crescent-moon', 90, 130, -330],
        rainbow: ['rainbow', 170, 830, -180],
        plane: ['airplane', 64, 540, -390],
        balloon: ['balloon', 70, 400, -330],
        dove: ['dove', 50, 640, -220],
        slippers: ['thong-sandal', 46, 420, 140],
        ladder: ['ladder', 120, 300, 130, 10],
        bed: ['couch-and-lamp', 120, 90, 216],
        kite: ['kite', 70, 930, -380, 20],
        umbrella: ['umbrella', 84, 720, 190],
        key: ['old-key', 54, 560, 170, 40],
        cat: ['cat', 76, 250, 216],
        peach: ['peach', 54, 640, 212],
        scroll: ['scroll', 60, 360, 222],
        phone: ['telephone', 60, 860, 222],
        sheep: ['ewe', 84, 480, 224],
        mail: ['envelope', 44, 780, 150, -10],
        broom: ['broom', 120, 940, 200, 14],
      }),
      front: {
        mist: framed(
          fill(Array.from({ length: 9 }, (_, i) => ellipse(i * 126, 268 + (i % 2) * 12, 90, 44)).join(''), soft(0.04), {
            opacity: 0.92,
          }),
          0,
          220,
          WIDTH,
          90,
        ),
      },
      lights: [at(glow(260, '#FFE0A0'), 500, -120)],
    };
  },
};

/** Two pillars and an arch of stars. */
function heavenGate(): Drawing {
  // The shaft runs from -220 to 6, and the two wider blocks are drawn over its ends to hide them.
  const pillar = (x: number) =>
    stack(
      cel(roundRect(x - 20, -220, 40, 226, 8), '#FFF0C9'),
      cel(roundRect(x - 30, -240, 60, 24, 8), '#FFD95E'),
      cel(roundRect(x - 30, -14, 60, 22, 8), '#FFD95E'),
    );
  // The arch starts and ends at -240, the top of the pillars' upper blocks, and at the same x, 150
  // to either side. Moving a pillar means changing both arch paths, which must stay equal: the
  // wide dark one shows 5 beyond the light one as an outline.
  return stack(
    pillar(-150),
    pillar(150),
    line('M-150,-240Q0,-380 150,-240', '#3D2436', 27),
    line('M-150,-240Q0,-380 150,-240', '#FFD95E', 17),
  );
}

/** A terrace above the clouds with a rail, steps and a training hall whose front is open. */
const mountainTop: Plan = {
  ...LAND,
  floor: '#CFC9DC',
  draw: ({ frame, floor: stone }) => {
    // `x` is the middle, `y` the height of the shoulders and `w` half the width at the foot, which
    // lies at 40. For 180, -330 and 190 the foot spans -10 to 370 and the shoulders sit at 149.6
    // and 210.4. The summit curve is pulled towards -360 and so peaks at -345. The two flanks use
    // different factors, which keeps the mountain from looking symmetrical.
    const peak = (x: number, y: number, w: number, tone: string) =>
      cel(
        path`M${x - w},40Q${x - w * 0.5},${y * 0.5} ${x - w * 0.16},${y}Q${x},${y - 30} ${x + w * 0.16},${y}Q${x + w * 0.4},${y * 0.4} ${x + w},40z`,
        tone,
        { line: 3.5, ink: mix(tone, '#4A5A6E', 0.5) },
      );
    // Peaks and cloud banks alternate from far to near, and a bank has to follow the peaks it
    // belongs to: the first reaches from -150 to 50 and the second from -60 to 60, so both hide
    // feet that end at 40. The rail stands before the clouds, and the terrace is laid over its
    // lower end. Hall, bell and glow share x 760 and should be moved together.
    return {
      back: [
        sky(frame),
        peak(180, -330, 190, mix('#7FA8C9', skyNow().low, 0.4)),
        peak(640, -290, 170, mix('#8FB8C9', skyNow().low, 0.5)),
        bank(-150, mix('#FFFFFF', skyNow().low, 0.24), 200),
        peak(400, -170, 130, mix('#6FA89A', skyNow().low, 0.2)),
        bank(-60, mix('#FFFFFF', skyNow().low, 0.1), 120, 50),
        at(F.rail({ height: 70, colour: '#C9544A', step: 62 }), 500, 14),
        at(meadow({ down: 20 }, '#8CB87A'), 0, 0),
        at(earth({ down: frame.down }, stone), 0, 10),
        sunshine({ up: 0, down: frame.down }, { from: 300, to: 700 }),
      ],
      furniture: {
        hall: at(F.pavilion({ width: 430 }), 760, 66),
        pine: at(pine(), 110, 60),
        bell: strewn({ b: ['bell', 110, 760, -70] }).b as Drawing,
        mat: at(F.rug({ width: 330, height: 70, colour: '#C9544A' }), 420, 150),
        stone: at(F.stoneStool(), 250, 110),
      },
      things: strewn({
        crane: ['swan', 90, 560, -40],
        eagle: ['eagle', 74, 330, -300],
        monkey: ['monkey', 76, 120, -160],
        swords: ['crossed-swords', 76, 640, 40],
        drum: ['long-drum', 84, 890, 44],
        tea: ['fluent:teapot', 50, 250, 48],
        scroll: ['scroll', 60, 520, 206],
        brush: ['paintbrush', 56, 590, 216, 40],
        gourd: ['amphora', 64, 190, 196],
        hat: ['womans-hat', 56, 90, 200],
        broom: ['broom', 140, 950, 140, 10],
        bamboo: ['pine-decoration', 92, 40, 130],
        peach: ['peach', 46, 330, 206],
        cat: ['black-cat', 72, 700, 200],
        mushroom: ['mushroom', 44, 400, 232],
        boots: ['hiking-boot', 52, 800, 196],
        flag: ['triangular-flag', 70, 320, 70],
        turtle: ['turtle', 62, 880, 226],
        snail: ['snail', 40, 480, 240],
        bun: ['dumpling', 42, 640, 236],
      }),
      lights: [at(glow(230, '#FFC470'), 760, -60)],
    };
  },
};

/** A crooked pine of the mountains; origin at its foot. */
function pine(): Drawing {
  // A cushion of needles: `w` is half its width and `y` its lower edge, which sags a little in the
  // middle. For `w` 84 it is 168 wide and its top point lies about 39 above `y`.
  const pad = (x: number, y: number, w: number) =>
    cel(
      path`M${x - w},${y}Q${x - w * 0.7},${y - w * 0.5} ${x},${y - w * 0.46}Q${x + w * 0.8},${y - w * 0.5} ${x + w},${y}Q${x},${y + w * 0.2} ${x - w},${y}z`,
      '#4F9A7A',
      { shift: [-6, -8] },
    );
  // Three strokes in one path: the bent trunk up to -20, -270, and two branches that leave it at
  // 8, -140 and -4, -200. The pads below are set by hand near the three tips, so a changed tip
  // needs its pad moved too.
  const trunk = 'M0,0Q-26,-80 10,-140T-20,-270M8,-140Q50,-160 90,-170M-4,-200Q-50,-210 -80,-224';
  // Because trunk and branches share one path, the whole dark outline lies under the whole wood
  // colour; stroked one by one, a branch would show a dark line across the joint. The pads come
  // last to cover the tips.
  return stack(
    line(trunk, '#3D2436', 31),
    line(trunk, '#9A6A50', 22),
    pad(96, -172, 66),
    pad(-76, -226, 60),
    pad(-12, -286, 84),
  );
}

/** 'field.rice', '.wheat', '.rape', '.melons', 'hill', 'countryYard', 'clouds', 'mountainTop'. */
export const openLand = {
  'field.rice': field(CROPS.rice),
  'field.wheat': field(CROPS.wheat),
  'field.rape': field(CROPS.rape),
  'field.melons': field(CROPS.melons),
  hill: bareHill,
  countryYard,
  clouds,
  mountainTop,
};
