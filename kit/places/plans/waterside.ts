/** Water with something to stand on: a river with steps for washing, a lotus pond, a lake with a pier, the sea at a quay, a stone bridge. Whoever is put behind 'water' stands in it to the waist. */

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
  shade,
  stack,
} from '../../draw/index.ts';
import { cottage, fence, signpost } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { hill, skyline, tree } from '../outdoors.ts';
import { meadow } from '../paving.ts';
import { lampsBurn, setting, snowLies } from '../setting.ts';
import { type Frame, floor, WIDTH } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { type Plan, strewn } from './plan.ts';
import { sky } from './shared.ts';

/** Where the far shore lies, where one stands in the water, where the near bank begins. */
const SHORE = { far: -96, wade: 26, near: 118 };

/** Open water from the far shore to below the bank, with the light of sun or moon on it. */
function openWater(colour = F.waterNow(), from = SHORE.far): Drawing {
  // Hour and weather are read afresh on each call, so one plan gives different water at dawn, at
  // night or under cloud.
  const { time, weather } = setting();
  // The water ends at 118 + 60 = 178, well below the line of the bank. The bank's upper edge is
  // wavy, and this overlap keeps gaps from opening beneath its dips.
  const deep = SHORE.near + 60;
  // The streak of light needs a clear sky and an hour other than 'day'. Dawn, evening, night and
  // dark all qualify, and line() below gets its colour by the same hours.
  const low = weather === 'clear' && time !== 'day';
  const glitter = Array.from({ length: 9 }, (_, i) => {
    // Rows lie 16 apart and tend to widen towards the viewer. From -96 the first is at y -84 and
    // 40 wide, the second at -68 and 40 + 37 + 5 = 82 wide, the last at 44 and 136 wide.
    const [y, wide] = [from + 12 + i * 16, 40 + ((i * 37) % 60) + i * 5];
    // Half the width is taken off so that each stroke lies around the column of light, then up to
    // 29 is added to fray it. At dawn the second row starts at 200 - 41 + 23 = 182. The offsets
    // come from the index and not from chance, so a redraw gives the same picture.
    const x = (time === 'dawn' ? 200 : time === 'evening' ? 760 : 790) - wide / 2 + ((i * 53) % 30);
    return path`M${x},${y}h${wide}`;
  }).join('');
  const waves = Array.from({ length: 14 }, (_, i) => {
    // Steps of 0.618, with the whole part cut off, spread the waves over the width without visible
    // columns: 0.1, 0.718, 0.336 and so on. The remainder holds y below from + 16 + (deep - from -
    // 40), which is deep - 24 = 154 whatever the start, so no wave falls off the lower edge.
    const [x, y] = [((i * 0.618 + 0.1) % 1) * WIDTH, from + 16 + ((i * 41) % (deep - from - 40))];
    // The bare t mirrors the curve before it: a crest 20 wide is followed by a trough 20 wide.
    return path`M${x},${y}q10,-8 20,0t20,0`;
  }).join('');
  // The surface comes first, because it would hide the waves and the glitter. Its far end is mixed
  // with the low colour of the sky, so that water and horizon agree at any hour. Without low
  // light, false goes into the stack in place of a drawing.
  return stack(
    fill(
      path`M0,${from}h${WIDTH}V${deep}H0z`,
      gradient([light(mix(colour, skyNow().low, 0.4), 0.1), colour, shade(colour, 0.16)]),
    ),
    line(waves, '#E6F8FF', 4, { opacity: 0.7 }),
    low && line(glitter, time === 'night' || time === 'dark' ? '#FFF1B8' : '#FFE9B8', 6, { opacity: 0.7 }),
  );
}

/** The nearer part of the water, with a wavy edge: it covers the legs of those who are put behind it. */
function wading(colour = F.waterNow(), y = SHORE.wade): Drawing {
  // One piece is a crest and a trough, 50 wide together. Twenty-one of them make 1050, so the edge
  // runs from x -20 to 1030 and overshoots the picture on both sides.
  const edge = Array.from({ length: 21 }, () => 'q12.5,-11 25,0t25,0').join('');
  // The same edge serves twice, closed into a body here and as an open line for the foam below.
  // Both must start at the same point, or the foam leaves the rim of the water.
  const body = path`M-20,${y}${edge}V${SHORE.near + 60}H-20z`;
  // The colour starts at 0.78 and thickens to 0.96, so legs shimmer through near the surface and
  // fade further down. The box begins 10 above y because the crests rise about 5.5 over it and the
  // foam adds half its stroke.
  return framed(
    stack(
      fill(
        body,
        gradient(
          [
            [colour, 0.78],
            [shade(colour, 0.1), 0.96],
          ],
          { end: 0.5 },
        ),
      ),
      line(path`M-20,${y}${edge}`, '#E6F8FF', 4, { opacity: 0.5, dash: '70 46' }),
    ),
    0,
    y - 10,
    WIDTH,
    SHORE.near + 60 - y,
  );
}

/** The bank on which one stands: grass over stones, with a soft edge to the water. */
function bank({ down }: Frame, colour: string): Drawing {
  // Edge, shadow, grass and box are all measured from this one line, so the bank moves as a whole
  // when SHORE.near changes.
  const y = SHORE.near;
  // The edge swings gently between 128 at the left, 122, 116 and 124 at the right. Each T takes
  // its bend from the curve before it, so changing the first control point reshapes the whole
  // edge. Sides and bottom overshoot by 20, which takes the outline there out of the picture.
  const edge = path`M-20,${y + 10}Q130,${y - 16} 300,${y + 4}T640,${y - 2}T1020,${y + 6}V${down + 20}H-20z`;
  // The faint blue shape goes first and rises above the grass, so a strip of it stays visible as a
  // shadow on the water. Snow replaces the colour of the bank and of the meadow alike; changing
  // one alone would leave green patches. The meadow starts 24 below the bank line and gets a depth
  // of at least 40: with a down of 250 it is 250 - 118 - 30 = 102, while a down of 150 would give
  // 2 and is raised to 40.
  return framed(
    stack(
      fill(path`M0,${y - 6}Q130,${y - 26} 300,${y - 8}T640,${y - 12}T1000,${y - 8}v50H0z`, '#2B5FA0', {
        opacity: 0.25,
      }),
      cel(edge, snowLies() ? '#F4F7FF' : colour, {
        shift: [0, 9],
        shade: snowLies() ? '#DCE3F8' : light(colour, 0.3),
        inside: at(meadow({ down: Math.max(40, down - y - 30) }, snowLies() ? '#F4F7FF' : colour), 0, y + 24),
      }),
    ),
    0,
    y - 20,
    WIDTH,
    down - y + 20,
  );
}

/**
 * Each plan here spreads these values first, so that a key written after them wins, as floor does
 * for the lake and the sea. The as const keeps 'air' a literal type instead of widening it to
 * string.
 */
const GREEN = { wall: '#9ADB7A', floor: '#7CCB5E', accent: C.red, outdoors: 'air' } as const;

/** A river with willows and steps for washing; small white houses on the other side. */
const river: Plan = {
  ...GREEN,
  // The colour of the wall becomes the far bank and that of the floor the near one. Houses and
  // tree stand at -94 and -92, a little below the water's start at -96, and openWater comes after
  // them, so it covers their feet and the lower rim of the hill. Drawn earlier, it would leave
  // them standing on top of the river.
  draw: ({ frame, wall: far, floor: grass }) => ({
    back: [
      sky(frame),
      hill(
        [
          [-20, -170],
          [240, -270],
          [520, -180],
          [800, -290],
          [1020, -200],
        ],
        -60,
        mix('#7CB8A8', skyNow().low, 0.4),
      ),
      hill(
        [
          [-20, -120],
          [300, -142],
          [700, -118],
          [1020, -140],
        ],
        SHORE.far + 10,
        far,
      ),
      at(cottage({ width: 190, height: 130, roof: '#6E7FA8' }), 420, SHORE.far + 2, { scale: 0.8 }),
      at(cottage({ width: 230, height: 150, colour: '#FFF9F0', roof: '#5F6E98' }), 610, SHORE.far + 4, { scale: 0.8 }),
      at(tree({ size: 0.6 }), 780, SHORE.far + 2),
      openWater(),
    ],
    fixed: { water: wading(), bank: bank(frame, grass) },
    furniture: {
      willow: at(F.willow(), 150, 156),
      boat: at(F.rowingBoat({ roof: true }), 700, 30),
      reeds: at(F.reeds(6), 930, 142),
      steps: at(washingSteps(), 470, 176),
      rock: at(rocks(), 836, 190),
    },
    things: strewn({
      kingfisher: ['bird', 46, 912, 22],
      duck: ['duck', 62, 470, 44],
      duckling: ['baby-chick', 40, 410, 48],
      fish: ['fish', 56, 560, -10, -40],
      bottle: ['love-letter', 44, 330, 50, 14],
      tub: ['basket', 74, 400, 178],
      soap: ['soap', 42, 540, 170],
      rod: ['fishing-pole', 130, 700, 176],
      bucket: ['bucket', 62, 766, 214],
      cat: ['cat', -76, 850, 152],
      crab: ['crab', 52, 610, 236],
      shoes: ['running-shoe', 50, 300, 206],
      hat: ['womans-hat', 58, 238, 226],
      frog: ['frog', 46, 926, 232],
      kite: ['kite', 74, 860, -350, 20],
      heron: ['swan', 92, 300, 34],
      turtle: ['turtle', 62, 80, 232],
      snail: ['snail', 42, 436, 240],
      flower: ['tulip', 56, 40, 196],
      umbrella: ['closed-umbrella', 90, 196, 176, 10],
    }),
    lights: [at(glow(100), 420, -140), at(glow(110), 610, -140)],
  }),
};

/** Stone steps that lead into the water. */
function washingSteps(): Drawing {
  // Each step is 18 wider on either side, 22 lower and a little lighter than the one before. The
  // first goes from -90 to 90 at y -66, the third from -126 to 126 at y -22. A step is 24 high, so
  // neighbours overlap by 2 and no gap shows. Set at y 176 in the river, the flight reaches from
  // 110, above the bank line, down to 178.
  return stack(
    [0, 1, 2].map((i) =>
      cel(path`M${-90 - i * 18},${-66 + i * 22}h${180 + i * 36}l8,24h${-196 - i * 36}z`, light('#B9BFD2', 0.1 * i), {
        line: 4,
        shift: [0, -7],
      }),
    ),
  );
}

function rocks(): Drawing {
  // Both stones rest on y 0, so the point given to at() is where they touch the ground. The paler
  // one starts at x 0 and overlaps the foot of the darker one, which ends at 26, and so seems to
  // lie in front.
  return stack(
    cel('M-70,0Q-82,-40 -30,-52Q20,-60 30,-20L26,0z', '#A9AFC8'),
    cel('M0,0Q0,-34 36,-38Q74,-34 70,0z', '#BFC5DA'),
  );
}

/** A round pond full of lotus; ducks and frogs live in it. */
const pond: Plan = {
  ...GREEN,
  // The pond's colour is given to openWater and to wading; the two values must stay equal, or a
  // seam appears where the nearer water begins. The index alternates size and green of the trees:
  // 0.7, 0.9, 0.7, 0.9. Bread and book lie at y 136, which is 50 above the foot of the bench, so
  // they have to move along with it.
  draw: ({ frame, wall: far, floor: grass }) => ({
    back: [
      sky(frame),
      at(skyline(WIDTH, mix(skyNow().town, skyNow().low, 0.35), 2, 0.9), 0, -130),
      hill(
        [
          [-20, -150],
          [260, -178],
          [620, -150],
          [1020, -180],
        ],
        SHORE.far + 10,
        far,
      ),
      [70, 250, 760, 930].map((x, i) =>
        at(tree({ size: 0.7 + (i % 2) * 0.2, colour: i % 2 ? '#58B85C' : '#6CC95A' }), x, SHORE.far - 6),
      ),
      at(fence({ width: 340 }), 500, SHORE.far + 2),
      openWater('#4DBBC4'),
    ],
    fixed: { water: wading('#4DBBC4'), bank: bank(frame, grass) },
    furniture: {
      lotus1: at(F.lotusLeaf({ flower: true, width: 130 }), 190, -10),
      lotus2: at(F.lotusLeaf({ width: 150 }), 330, 34),
      lotus3: at(F.lotusLeaf({ flower: true }), 640, -26),
      lotus4: at(F.lotusLeaf({ width: 140, flower: true }), 800, 40),
      lotus5: at(F.lotusLeaf({ width: 90 }), 500, -50),
      willow: at(F.willow({ height: 400 }), 896, 166),
      bench: at(F.bench({ width: 220 }), 230, 186),
      stones: at(rocks(), 560, 166),
    },
    things: strewn({
      frog: ['frog', 50, 330, 18],
      mandarin: ['duck', 66, 440, 22],
      mandarin2: ['duck', -66, 520, 30],
      dragonfly: ['butterfly', 48, 680, -130],
      carp: ['tropical-fish', 50, 720, 56],
      swan: ['swan', 96, 90, 54],
      turtle: ['turtle', 58, 560, 118],
      bread: ['baguette-bread', 56, 200, 136],
      book: ['open-book', 50, 284, 136],
      camera: ['camera', 52, 400, 200],
      umbrella: ['umbrella', 90, 690, 206],
      cat: ['black-cat', 74, 760, 220],
      paper: ['sailboat', 56, 610, 50],
      ball: ['soccer-ball', 50, 470, 226],
      hedgehog: ['hedgehog', 56, 90, 226],
      mushroom: ['mushroom', 46, 36, 180],
      snail: ['snail', 42, 340, 234],
      bag: ['school-backpack', 62, 130, 190],
    }),
  }),
};

/** A lake among hills: a wooden pier to stand on, a pavilion in the distance. */
const lake: Plan = {
  ...GREEN,
  floor: '#8CCB6A',
  // Pavilion and island follow openWater, unlike the hills, because they stand at -88 and -84,
  // inside the water, which would otherwise cover them. The island comes last and hides the foot
  // of the pavilion. Some things rest on others by their numbers alone: the fish is 54 above the
  // bucket at the same x, and hat and newspaper are some 50 above the foot of the bench.
  draw: ({ frame, wall: far, floor: grass }) => ({
    back: [
      sky(frame),
      hill(
        [
          [-20, -210],
          [180, -330],
          [420, -200],
          [640, -350],
          [1020, -190],
        ],
        -60,
        mix('#7FA8D0', skyNow().low, 0.45),
      ),
      hill(
        [
          [-20, -130],
          [300, -200],
          [600, -120],
          [860, -190],
          [1020, -140],
        ],
        SHORE.far + 10,
        mix(far, '#5FB89A', 0.5),
      ),
      openWater('#4AA9DE'),
      at(F.pavilion({ width: 190 }), 250, SHORE.far + 8),
      at(skylineIsland(), 250, SHORE.far + 12),
    ],
    fixed: { water: wading('#4AA9DE'), bank: bank(frame, grass) },
    furniture: {
      pier: at(F.pier({ width: 400, length: 150 }), 560, 176),
      boat: at(F.rowingBoat({ colour: C.blue }), 836, 34),
      tree: at(tree({ size: 1.35, colour: '#F2A25A' }), 90, 176),
      bench: at(F.bench({ width: 210 }), 236, 212),
      reeds: at(F.reeds(5), 330, 138),
      sign: at(signpost('水深', C.blue), 940, 206),
    },
    things: strewn({
      pedalo: ['duck', 90, 400, 8],
      gull: ['dove', 46, 520, -250],
      balloon: ['balloon', 80, 760, -280],
      rod: ['fishing-pole', 130, 640, 110],
      bucket: ['bucket', 58, 500, 120],
      fishInBucket: ['fish', 44, 500, 66, -70],
      thermos: ['lotion-bottle', 48, 440, 150],
      cat: ['cat', 74, 590, 166],
      hat: ['top-hat', 54, 236, 160],
      newspaper: ['rolled-up-newspaper', 46, 290, 162],
      leaf: ['maple-leaf', 44, 150, 224],
      leaf2: ['maple-leaf', 40, 50, 232, 40],
      acorn: ['chestnut', 38, 366, 226],
      boot: ['hiking-boot', 52, 400, 70, -60],
      bottle: ['bottle-with-popping-cork', 52, 800, 220, 70],
      anchor: ['anchor', 66, 700, 226],
      otter: ['otter', 66, 316, 40],
      ladybird: ['lady-beetle', 38, 440, 240],
      swan: ['swan', -84, 690, 40],
    }),
    lights: [at(glow(120), 250, -150)],
  }),
};

function skylineIsland(): Drawing {
  // The white ellipse lies 10 lower and lets the green show through, which gives a pale rim of
  // water along the near shore. It reaches down to 19, the green one to 13.
  return stack(fill(ellipse(0, 0, 150, 13), '#6CAF6A'), fill(ellipse(0, 10, 150, 9), '#FFFFFF', { opacity: 0.35 }));
}

/** A quay at the sea: lighthouse, bollards, ships on the horizon. */
const sea: Plan = {
  ...GREEN,
  floor: '#C9BFD6',
  // The horizon is at -140 here instead of -96, as there is no far bank. Headland and lighthouse
  // come after the water because the headland's base, at -124, lies within it. The quay's floor
  // has no up part and starts at SHORE.near; its kerb, from 104 to 130, covers the seam. The gull
  // sits 64 above the foot of the first bollard. The glow at -380 belongs to the lantern, 30 below
  // the top of a tower 250 high with its foot at -160, and is there only while lamps burn.
  draw: ({ frame, floor: stone }) => ({
    back: [
      sky(frame),
      openWater('#2FA6D6', -140),
      at(headland(), 850, -134),
      at(F.lighthouse({ height: 250 }), 880, -160),
    ],
    fixed: {
      water: wading('#2FA6D6'),
      quay: framed(
        stack(
          at(floor({ up: 0, down: frame.down - SHORE.near + 10 }, stone, 'tile', false), 0, SHORE.near),
          cel(path`M-20,${SHORE.near - 14}h1040v26h-1040z`, light(stone, 0.4), { shift: [0, -8] }),
        ),
        0,
        SHORE.near - 18,
        WIDTH,
        frame.down - SHORE.near + 18,
      ),
    },
    furniture: {
      bollard1: at(F.bollard(), 250, 168),
      bollard2: at(F.bollard(), 750, 168),
      boat: at(F.rowingBoat({ colour: C.yellow, width: 280 }), 190, 44),
      crates: at(F.carton({ width: 130, height: 84 }), 920, 186),
      bench: at(F.bench({ width: 220 }), 90, 214),
      sign: at(signpost('轮渡', C.teal), 580, 226),
    },
    things: strewn({
      ferry: ['ferry', 120, 420, -96],
      sailboat: ['sailboat', 70, 640, -112],
      whale: ['spouting-whale', 90, 720, 20],
      gull: ['dove', 48, 300, -280],
      gull2: ['dove', -48, 520, -330],
      gullOnPost: ['dove', 50, 250, 104],
      octopus: ['octopus', 60, 500, 62],
      buoy: ['ring-buoy', 64, 680, 176],
      crab: ['crab', 52, 430, 200],
      lobster: ['lobster', 62, 920, 104],
      anchor: ['anchor', 84, 830, 230],
      rod: ['fishing-pole', 130, 360, 156],
      cat: ['cat', -76, 470, 160],
      fish: ['fish', 50, 650, 236, -12],
      shell: ['spiral-shell', 46, 520, 236],
      suitcase: ['luggage', 84, 196, 232],
      hat: ['top-hat', 52, 90, 164],
      message: ['love-letter', 42, 380, 64, 20],
      telescope: ['telescope', 92, 760, 236],
      chips: ['french-fries', 50, 290, 236],
    }),
    lights: [lampsBurn() && at(glow(130), 880, -380)],
  }),
};

function headland(): Drawing {
  // The base is flat at y 10 and the back rises to about -41. The lighthouse's foot comes to 30,
  // -26 in these measures, below the crest, so the tower looks planted in the land and not
  // balanced on it.
  return cel('M-170,10Q-120,-30 -40,-34Q60,-50 170,-30V10z', '#8FBF7A', { line: 3.5 });
}

/** A stone bridge over a canal: people stand on its back, boats pass below. Feet on the top of the arch: y 312 in a picture. */
const bridge: Plan = {
  ...GREEN,
  // The bridge has its foot at y 20, so the water in front is raised from 26 to 12: even its
  // troughs, at about 17.5, stay above that foot, and the piers seem to stand in the canal. The
  // top of the arch is 20 - 210 = -190, which is why the cat sits at -188; the bicycle, further
  // out at x 640, is lower at -172 because the back slopes. A change of the bridge's height or
  // place has to be carried into these numbers.
  draw: ({ frame, floor: grass }) => ({
    back: [
      sky(frame),
      at(skyline(WIDTH, mix(skyNow().town, skyNow().low, 0.3), 5, 0.9), 0, -150),
      [60, 190, 820, 950].map((x, i) =>
        at(
          cottage({ width: 170, height: 150 + (i % 2) * 40, colour: '#FFF9F0', roof: i % 2 ? '#6E7FA8' : '#5F6E98' }),
          x,
          SHORE.far,
        ),
      ),
      at(tree({ size: 0.8, colour: '#F58FB4' }), 330, SHORE.far + 4),
      at(tree({ size: 0.7, colour: '#F2A9C4' }), 690, SHORE.far + 4),
      openWater('#4DB4BE'),
    ],
    fixed: {
      bridge: at(F.stoneBridge({ width: 860, height: 210 }), 500, 20),
      water: wading('#4DB4BE', 12),
      bank: bank(frame, grass),
    },
    furniture: {
      boat: at(F.rowingBoat({ roof: true, width: 220, colour: '#8A5A3C' }), 500, 62),
      willow: at(F.willow({ height: 420 }), 70, 170),
      reeds: at(F.reeds(5), 300, 136),
      lamp: at(F.bollard(), 880, 176),
    },
    things: strewn({
      cat: ['cat', 70, 500, -188],
      bicycle: ['bicycle', 100, 640, -172],
      pigeon: ['dove', 44, 366, -208],
      lantern: ['red-paper-lantern', 60, 400, -60],
      duck: ['duck', 62, 730, 62],
      duck2: ['baby-chick', 40, 790, 66],
      swan: ['swan', 80, 250, 60],
      carp: ['tropical-fish', 48, 350, 92],
      umbrella: ['umbrella', 92, 660, 200],
      fan: ['folding-hand-fan', 52, 580, 226],
      basket: ['basket', 70, 420, 206],
      lotus: ['lotus', 54, 880, 70],
      flute: ['flute', 70, 770, 230, 20],
      frog: ['frog', 46, 220, 226],
      snail: ['snail', 42, 500, 238],
      blossom: ['cherry-blossom', 42, 330, 214],
      blossom2: ['cherry-blossom', 38, 700, 150],
      tea: ['fluent:teapot', 54, 930, 222],
      hat: ['womans-hat', 56, 140, 232],
      mouse: ['mouse', 46, 850, 234],
    }),
    lights: [at(glow(120), 820, -170), at(glow(110, '#FF9B5C'), 500, -20)],
  }),
};

/**
 * The plans are not exported by name, so these keys are the only way to reach them from outside. A
 * constant can be renamed freely; a key cannot without changing whoever looks it up.
 */
export default {
  'waterside.river': river,
  'waterside.pond': pond,
  'waterside.lake': lake,
  'waterside.sea': sea,
  'waterside.bridge': bridge,
};
