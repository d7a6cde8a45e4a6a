/** Where people wait, meet and go by: a bus stop, a square, the gates of schools and works. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  INK,
  light,
  line,
  mix,
  path,
  roundRect,
  stack,
  words,
} from '../../draw/index.ts';
import { signpost, streetLamp } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { bush, tree } from '../outdoors.ts';
import { dusk, flagstones, sunshine } from '../paving.ts';
import { lampsBurn } from '../setting.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow, lamplight, skyNow } from '../time.ts';
import { on, type Plan } from './plan.ts';
import { road } from './road.ts';
import { schoolYard } from './schoolYard.ts';
import { platform, stationGate, stationHall } from './station.ts';
import { strewn } from './strewn.ts';
import { TOWN, townBehind } from './townBehind.ts';

/** A bus stop seen from the road: shelter, timetable, bench, lamp; 'shelter', 'sign' and the rest can go, as in older times. */
const busStop: Plan = {
  ...TOWN,
  accent: C.teal,
  // The pavement ends at 150, or earlier in a low frame, and the road begins there. With
  // frame.down 400 the slabs fill 0 to 150, the road 150 to 400, and the kerb, painted after both
  // from 140 to 162, covers the seam. The bin is furniture but is built through strewn, under a
  // throwaway key b that is read back at once; the cast is there because a lookup in a record may
  // be typed as undefined. The keys of lit repeat those of the furniture, so a shelter or lamp
  // that is left out takes its light along.
  draw: ({ frame, floor: slabs, accent, signs }) => ({
    back: [
      ...townBehind(frame),
      floor({ up: 0, down: Math.min(frame.down, 150) }, slabs, 'tile', false),
      framed(
        stack(
          fill(path`M0,150h1000v${frame.down}H0z`, '#8A86A8'),
          cel('M-20,140h1040v22H-20z', '#D5C6DA', { line: 3.5, shift: [0, -6] }),
          fill('M60,236h160l-20,16H40zM400,236h160l-20,16H380zM740,236h160l-20,16H720z', '#FFFFFF', { opacity: 0.9 }),
        ),
        0,
        136,
        WIDTH,
        frame.down,
      ),
      sunshine({ up: 0, down: 140 }, { from: 240, to: 760, lean: 100 }),
    ],
    furniture: {
      lamp: at(streetLamp({ on: lampsBurn() }), 110, 90),
      shelter: at(F.busShelter({ colour: accent, text: signs[0] ?? '9路' }), 500, 92),
      sign: at(signpost(signs[1] ?? '柿子巷', C.blue), 850, 110),
      bin: strewn({ b: ['wastebasket', 76, 780, 112] }).b as Drawing,
      bush: at(bush({ width: 150 }), 930, 60),
    },
    things: strewn({
      puddleDuck: ['duck', 60, 640, 206],
      cat: ['cat', 70, 440, 8],
      newspaper: ['rolled-up-newspaper', 48, 540, 8],
      umbrella: ['closed-umbrella', 90, 300, 116, 8],
      pigeon: ['dove', 44, 360, 126],
      snack: ['french-fries', 44, 400, 132],
      hydrant: ['fire-extinguisher', 70, 210, 116],
      bicycle: ['bicycle', 130, 940, 126],
      roofCat: ['black-cat', 66, 620, -220],
      bird: ['bird', 40, 420, -224],
      shoe: ['running-shoe', 46, 260, 228],
      suitcase: ['luggage', 80, 580, 120],
      ball: ['basketball', 50, 460, 224],
      cone: ['construction', 70, 860, 222],
      snail: ['snail', 40, 180, 206],
      coin: ['coin', 36, 540, 230],
      thermos: ['lotion-bottle', 44, 700, 124],
      phone: ['mobile-phone', 40, 350, 224],
      leaf: ['maple-leaf', 42, 100, 220],
      turtle: ['turtle', 58, 760, 230],
      plane: ['airplane', 60, 800, -400],
    }),
    lit: { shelter: lamplight('M290,-190H710V72H290z', 0.8), lamp: at(glow(150), 166, -220) },
  }),
};

/** A paved square: fountain or statue in the middle, lamps, benches, pigeons. The piece 'statue' can be anything on a plinth. */
const square: Plan = {
  ...TOWN,
  floor: '#E3D3C4',
  // The pale ring is a flattened ellipse, from x 140 to 860 and y 42 to 218, so that it seems to
  // lie on the ground; it must follow the flagstones or they would cover it. Several belongings
  // depend on furniture by their numbers alone: dove1 shares x 320 with the statue, ice cream and
  // camera at y 8 go with the bench at 520, 64, and duck and goldfish at y 56 with the fountain at
  // 720, 120. The lamps' glows sit 56 to the right of their feet, 60 to 116 and 900 to 956. The
  // shop's door is fixed as shut and does not ask leaf.
  draw: ({ frame, floor: stones, signs }) => ({
    back: [
      ...townBehind(frame),
      at(F.oldShop({ width: 230, sign: '照相', leaf: 'shut', colour: '#C9744A' }), 120, 6, { scale: 0.8 }),
      flagstones(frame, stones),
      line(ellipse(500, 130, 360, 88), light(stones, 0.5), 16, { opacity: 0.8 }),
      sunshine({ up: 0, down: frame.down }, { from: 200, to: 700 }),
    ],
    furniture: {
      fountain: at(F.fountain(), 720, 120),
      statue: at(F.monument(on('ox', 150), { text: signs[0] ?? '加班者' }), 320, 120),
      lampLeft: at(streetLamp({ on: lampsBurn() }), 60, 80),
      lampRight: at(streetLamp({ on: lampsBurn() }), 900, 80),
      bench: at(F.bench({ width: 220 }), 520, 64),
      tree: at(tree({ size: 0.8 }), 936, 40),
    },
    things: strewn({
      dove1: ['dove', 46, 320, -190],
      dove2: ['dove', -44, 420, 176],
      dove3: ['dove', 44, 480, 200],
      dove4: ['dove', -42, 560, 190],
      bread: ['baguette-bread', 52, 520, 226],
      balloons: ['balloon', 84, 180, 60],
      icecream: ['soft-ice-cream', 46, 470, 8],
      hat: ['top-hat', 54, 240, 206],
      violin: ['violin', 76, 170, 196],
      coin: ['coin', 38, 300, 222],
      duck: ['duck', 50, 720, 56],
      goldfish: ['tropical-fish', 40, 790, 56],
      skate: ['skateboard', 76, 640, 226],
      camera: ['camera', 50, 560, 8],
      stroller: ['shopping-cart', 96, 850, 200],
      ball: ['soccer-ball', 50, 100, 226],
      kite: ['kite', 76, 480, -340, 10],
      cat: ['black-cat', 70, 760, 222],
      chess: ['chess-pawn', 42, 380, 236],
      snail: ['snail', 40, 930, 236],
    }),
    lights: [at(glow(170), 116, -230), at(glow(170), 956, -230)],
  }),
};

/** The gate of a school, works, zoo or estate, with its guard's box: `signs[0]` names it, 'gate' opens, people wait before it. */
export const gate: Plan = {
  ...TOWN,
  // The wall has no hole: the view through the gate is a green field from x 300 to 700 with two
  // trees, painted over the bricks, so it must come after the wall. The coping from -200 to -184
  // hides the wall's upper edge at -190, and pigeon and crow stand on its top. The barrier gets
  // its outline from wider ink strokes beneath: 24 under 15 leaves 4.5 on both sides of the post,
  // 20 under 12 leaves 4 on the arm. Red dashes of 26 with gaps of 34 let the white show as
  // stripes.
  draw: ({ frame, wall: colour, floor: slabs, accent, signs, leaf }) => ({
    back: [
      ...townBehind(frame, -120),
      wall({ up: 190, down: 0 }, colour, 'brick'),
      fill('M0,-200h1000v16H0z', '#A8594A'),
      fill('M300,-190H700V0H300z', mix('#9ADB7A', skyNow().low, 0.3)),
      at(tree({ size: 0.7 }), 420, 0),
      at(tree({ size: 0.6, colour: '#58B85C' }), 590, 0),
      floor(frame, slabs, 'tile', false),
      dusk(60, 0.16),
      sunshine({ up: 180, down: frame.down }),
    ],
    furniture: {
      gate: at(F.barGate({ colour: accent, text: signs[0] ?? '柿子花园', leaf: leaf('gate') }), 500, 20),
      box: at(guardBox(accent), 850, 60),
      lockers: at(
        F.pigeonholes({
          columns: 3,
          rows: 3,
          cell: [62, 56],
          goods: ['package', 'wrapped-gift', 'envelope', 'package'].map((name) => on(name, 38)),
        }),
        130,
        40,
      ),
      barrier: at(
        stack(
          line('M0,0V-90', INK, 24),
          line('M0,0V-90', '#5B5488', 15),
          line('M0,-84H220', INK, 20),
          line('M0,-84H220', '#FFFFFF', 12),
          line('M0,-84H220', C.red, 12, { dash: '26 34' }),
        ),
        700,
        120,
      ),
    },
    things: strewn({
      van: ['delivery-truck', 170, 130, 190],
      parcel: ['package', 62, 270, 120],
      parcel2: ['package', 50, 320, 132],
      cat: ['cat', 70, 850, -190],
      tea: ['hot-beverage', 42, 700, 206],
      dog: ['dog', 78, 930, 196],
      scooter: ['motor-scooter', 130, 360, 206],
      plant: ['potted-plant', 90, 320, 40],
      plant2: ['potted-plant', 90, 680, 30],
      bag: ['school-backpack', 70, 480, 190],
      balloon: ['balloon', 74, 600, 130],
      bouquet: ['bouquet', 66, 560, 216],
      umbrella: ['umbrella', 84, 780, 226],
      cone: ['construction', 66, 240, 222],
      pigeon: ['dove', 44, 230, -200],
      crow: ['black-bird', 44, 780, -200],
      key: ['key', 42, 430, 232, 20],
      ball: ['tennis', 38, 640, 232],
      shoe: ['high-heeled-shoe', 44, 860, 236],
      newspaper: ['rolled-up-newspaper', 46, 520, 238],
      snail: ['snail', 40, 60, 236],
    }),
    lit: { box: stack(lamplight('M798,-130H902V-38H798z'), at(glow(160), 850, -90)), gate: at(glow(180), 500, -200) },
  }),
};

/** A guard's box with a window; who watches is put behind it. Origin at its foot. */
function guardBox(colour: string): Drawing {
  // The light for this window is drawn in the gate's lit entry, in coordinates of the whole place:
  // the pane from -52 to 52 and -190 to -98, with the box set at 850, 60, becomes 798 to 902 and
  // -130 to -38. Moving the box or resizing the pane means working out that shape again. The
  // pane's colour asks lampsBurn at the moment of drawing. The roof comes after the walls and
  // reaches down to -206, covering their upper edge at -210, and juts out 18 on both sides. The
  // sill starts at -98, just where the pane ends.
  return stack(
    cel('M-74,0V-210H74V0z', light(colour, 0.35)),
    cel(roundRect(-52, -190, 104, 92, 6), lampsBurn() ? '#FFE28A' : '#BFEBFF', { line: 4 }),
    cel(roundRect(-64, -98, 128, 14, 5), '#FFF6E6', { line: 4 }),
    cel('M-92,-206L-70,-240H70L92,-206z', colour),
    at(words('值班', 28, { colour: '#FFFFFF', line: 4 }), 0, -46),
  );
}

/** 'station.platform', '.hall', '.gate'; 'busStop', 'square', 'schoolYard', 'gate'; 'road.sea', '.hills', '.fields'. */
export const publicPlaces = {
  'station.platform': platform,
  'station.hall': stationHall,
  'station.gate': stationGate,
  busStop,
  square,
  schoolYard,
  gate,
  'road.sea': road({ far: '#E9D9A0', land: 'sea' }),
  'road.hills': road({ far: '#9ADB7A', land: 'hills' }),
  'road.fields': road({ far: '#F0CE5E', land: 'fields' }),
};
