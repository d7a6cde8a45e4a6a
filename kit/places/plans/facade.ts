/** A house front full of windows, and the same house cut open. */

import { at, C, cel, type Drawing, fill, light, line, path } from '../../draw/index.ts';
import { tiledRoof } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { skyline, tree } from '../outdoors.ts';
import { flagstones, sunshine } from '../paving.ts';
import { setting } from '../setting.ts';
import { WIDTH, wall } from '../surfaces.ts';
import { lamplight, skyNow } from '../time.ts';
import { type Plan, strewn } from './plan.ts';
import { HOUSE, sky } from './shared.ts';

/**
 * Taken by index modulo 4. As there are also four windows in a row, every window of a column gets
 * the same curtain.
 */
const CURTAINS = ['#FFB9CC', '#FFE08A', '#BFE0F5', '#C9B3E6'];

/** A front with up to sixteen windows, four in a row (`count`, 12 when left out): 'window1' at the lower left opens, is ajar (lit) or shut (dark). People look out when put behind 'sill1' and on with cut: true, at a scale of 0.5 and feet 90 below the sill. */
const front: Plan = {
  ...HOUSE,
  draw: ({ frame, wall: colour, floor: stones, accent, count = 12, leaf, signs }) => {
    // A row that is only begun counts in full, so that the front is tall enough for it: 12 windows
    // need three rows, 13 need four.
    const rows = Math.ceil(count / 4);
    // The point at the sill of a window, counted from the lower left, to the right and then
    // upwards. Index 0 is at 140, 40; index 5 is second in the second row, at 380, -174. Windows,
    // sills and lamplight all take their place from here.
    const spot = (i: number): [number, number] => [140 + (i % 4) * 240, 40 - Math.floor(i / 4) * 214];
    // The upper edge of the front, 214 for each row: three rows give -592, a single one -164. With
    // three rows the top sill is at -388 and its lamplight reaches up to -524, which leaves 68
    // below the roof.
    const top = 40 - rows * 214 + 10;
    // How a window stands when nobody has said. Steps of 5 through six entries visit each one once
    // before they repeat: ajar, ajar, shut, shut, open, shut. The result depends on the index
    // alone, so drawing and lamplight agree on the same window.
    const usual = (i: number) => (['ajar', 'shut', 'open', 'shut', 'shut', 'ajar'] as const)[(i * 5) % 6];
    // Makes a record with names counted from 1, while `draw` receives the index from 0: the first
    // window is 'window1' but is drawn with 0.
    const each = <T>(name: string, draw: (i: number) => T) =>
      Object.fromEntries(Array.from({ length: count }, (_, i) => [`${name}${i + 1}`, draw(i)]));
    // All windows come before all sills, so that a person put behind 'sill1' still stands in front
    // of the window. The brick wall is set at y 160, hence the 160 in its height: for three rows
    // it needs 752 to reach `top`, or less when the frame ends sooner. `lit` asks `leaf` with the
    // same default as the drawing and skips shut windows; its shape, 130 by 136, stands on the
    // sill point.
    return {
      back: [
        sky(frame),
        at(skyline(WIDTH, skyNow().town, 3, 1), 0, top + 60),
        cel(path`M-20,170V${top}H1020V170z`, colour, { shift: [0, 0] }),
        at(wall({ up: Math.min(frame.up + 160, 160 - top), down: 0 }, colour, 'brick'), 0, 160),
        line(Array.from({ length: rows }, (_, i) => path`M0,${76 - i * 214}H1000`).join(''), light(colour, 0.45), 10),
        at(tiledRoof(1090, 56, '#6E7FA8'), 500, top),
        at(flagstones({ down: frame.down - 160 }, stones), 0, 160),
        sunshine({ up: Math.min(-top, 500), down: 160 }, { from: 200, to: 560 }),
      ],
      furniture: {
        ...each('window', (i) =>
          at(
            F.frontWindow({ colour: accent, leaf: leaf(`window${i + 1}`, usual(i)), curtain: CURTAINS[i % 4] }),
            ...spot(i),
          ),
        ),
        ...each('sill', (i) => at(F.sill(), ...spot(i))),
      },
      things: {
        plate: at(F.shopSign(signs[0] ?? '9号楼', { width: 150 }), 500, 108),
        ...strewn({
          geranium: ['hibiscus', 48, 110, 40],
          cat: ['cat', 62, 640, 40],
          cactus: ['cactus', 44, 830, -174],
          radio: ['radio', 46, 390, -174],
          pie: ['pie', 50, 140, -174],
          parrot: ['parrot', 56, 620, -388],
          bicycle: ['bicycle', 130, 120, 220],
          scooter: ['motor-scooter', 120, 860, 224],
          dog: ['dog', 70, 330, 226],
          bench: ['chair', 90, 680, 214],
          ball: ['soccer-ball', 46, 450, 240],
        }),
      },
      lit: Object.fromEntries(
        Array.from({ length: count }, (_, i) => i)
          .filter((i) => leaf(`window${i + 1}`, usual(i)) !== 'shut')
          .map((i) => [`window${i + 1}`, lamplight(path`M${spot(i)[0] - 65},${spot(i)[1] - 136}h130v136h-130z`)]),
      ),
    };
  },
};

/** Six rooms by their left edge, foot, width and paper; no wall stands above another. */
const ROOMS: [x: number, foot: number, width: number, colour: string][] = [
  [90, -264, 350, '#FBD5DD'],
  [462, -264, 448, '#CFEAF2'],
  [90, -28, 480, '#FFE9BC'],
  [592, -28, 318, '#DDD3F3'],
  [90, 208, 300, '#CDE9C9'],
  [412, 208, 498, '#FFD9B0'],
];

/** A house cut open like a doll's house: three floors, two rooms each. Feet stand at y 230, 466 and 702 of a picture; people at a scale of 0.46. */
const cut: Plan = {
  ...HOUSE,
  outdoors: 'air',
  // Reads no `leaf`, `signs` or `count`: rooms and contents are fixed, and only sky, ground and
  // roof answer to time and frame.
  draw: ({ frame, wall: colour }) => {
    // Needed only for the grass, which has one green for 'day' and a duller one for every other
    // time. The other outdoor colours come from `skyNow`.
    const { time } = setting();
    // Takes the upper left corner, then width and height, unlike the rooms, which are placed by
    // their foot.
    const beam = (x: number, y: number, w: number, h: number) =>
      cel(path`M${x},${y}h${w}v${h}h${-w}z`, '#EFE2D6', { line: 4 });
    // The numbers interlock. A room is 212 high and the next foot is 236 lower, which leaves 24
    // for the floor beam: the one at -264 ends at -240, where the room with its foot at -28
    // begins. Partitions fill the gap between neighbours, such as 440 to 462 upstairs. Furniture
    // stands 18 above the foot of its room. The roof is drawn only when the frame reaches more
    // than 600 up; otherwise the entry is false. The fourth room, with the bathtub, gets no
    // lamplight.
    return {
      back: [
        sky(frame),
        fill(path`M0,0h1000v220H0z`, skyNow().low),
        at(skyline(WIDTH, skyNow().town, 1, 1.4), 0, 210),
        fill(path`M0,205H1000V${frame.down + 10}H0z`, time === 'day' ? '#B9D9A0' : '#8FA890'),
        fill(path`M64,-500H936V232H64z`, colour),
        ROOMS.map(([x, foot, width, paper], i) =>
          at(F.cutRoom({ width, height: 212, colour: paper, dots: i % 2 === 1 }), x, foot),
        ),
        frame.up > 600 && at(tiledRoof(960, 90, '#B5634F'), 500, -480),
        beam(64, -500, 26, 732),
        beam(910, -500, 26, 732),
        [-264, -28, 208].map((y) => beam(64, y, 872, 24)),
        [
          [440, -476],
          [570, -240],
          [390, -4],
        ].map(([x = 0, y = 0]) => beam(x, y, 22, 212)),
      ],
      furniture: {
        bed: at(F.bed({ width: 190, colour: C.blue }), 214, -282),
        piano: strewn({ p: ['musical-keyboard', 96, 640, -282] }).p as Drawing,
        lamp: at(F.potted(tree({ size: 0.26 }), { width: 50 }), 850, -282),
        sofa: at(F.sofa({ width: 210, colour: C.teal }), 230, -46),
        shelf: at(F.cabinet({ width: 96, height: 110 }), 800, -46),
        stove: at(F.cabinet({ width: 110, height: 76, colour: '#6CBFA8' }), 200, 190),
        table: at(F.table({ width: 170, height: 70 }), 650, 190),
      },
      things: strewn({
        violin: ['violin', 62, 340, -282],
        cat: ['cat', 48, 540, -282],
        drum: ['drum', 58, 730, -282],
        picture: ['framed-picture', 50, 260, -380],
        television: ['television', 62, 470, -46],
        plant: ['potted-plant', 58, 380, -46],
        clock: ['mantelpiece-clock', 42, 800, -160],
        bathtub: ['bathtub', 90, 680, -46],
        duck: ['duck', 38, 690, -96],
        pot: ['pot-of-food', 52, 200, 108],
        broom: ['broom', 96, 330, 190, 10],
        soup: ['steaming-bowl', 42, 620, 114],
        tea: ['fluent:teapot', 40, 690, 114],
        dog: ['dog', 52, 500, 190],
        bicycle: ['bicycle', 96, 836, 190],
        fish: ['fish', 40, 562, 190, -20],
        mouse: ['mouse', 38, 260, 190],
        pigeon: ['dove', 42, 30, 228],
        crow: ['black-bird', 42, 970, 228],
      }),
      lights: ROOMS.filter((_, i) => i !== 3).map(([x, foot, width]) =>
        lamplight(path`M${x},${foot}v-212h${width}v212z`),
      ),
    };
  },
};

/**
 * Both plans share the prefix of the house front; the part after the dot tells the closed front
 * from the cut one.
 */
export default { 'facade.front': front, 'facade.cut': cut };
