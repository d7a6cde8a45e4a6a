/** Boats from the side, cut by the water: a ferry, a dragon boat, a pirate ship. */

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
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
} from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { hill } from '../outdoors.ts';
import { lampsBurn } from '../setting.ts';
import { type Frame, WIDTH } from '../surfaces.ts';
import { skyNow } from '../time.ts';
import { on, type Plan, strewn } from './plan.ts';
import { LAND, sky } from './shared.ts';

/** Water over the lower part, before hulls and swimmers, to the picture's end. */
function waterFront(frame: Frame, y: number, colour: string): Drawing {
  // One wave is 76 wide: `q` makes a crest about 7.5 high and `t` mirrors it into a trough, ending
  // at the starting height. Fourteen of them cover 1064, from x -20 to 1044, so both ends lie
  // outside the picture. The steps are relative, so the string fits any `y`.
  const edge = Array.from({ length: 14 }, () => 'q19,-15 38,0t38,0').join('');
  // Scatters 16 ripples without chance, so the same frame gives the same water. The fraction of i
  // * 0.618 sets x: 0, 618, 236, 854 and so on. For y 196 and a frame at least 400 deep the
  // divisor is 400 - 196 - 50 = 154, so ripple 4 lands at 226 + 188 % 154 = 260. The floor of 60
  // keeps the divisor above zero in a shallow frame, where a remainder by zero would put NaN in
  // the path. The cap of 400 keeps ripples near the surface in a deep one.
  const swell = Array.from(
    { length: 16 },
    (_, i) =>
      path`M${((i * 0.618) % 1) * 1000},${y + 30 + ((i * 47) % Math.max(60, Math.min(frame.down, 400) - y - 50))}q12,-9 24,0t24,0`,
  ).join('');
  // The fill and the foam line use the same `edge`, so the foam sits exactly on the water's rim.
  // The box starts 16 above `y` to leave room for crests and line width, and its height adds the
  // 16 back so that it ends at `frame.down`.
  return framed(
    stack(
      fill(
        path`M-20,${y}${edge}V${frame.down + 10}H-20z`,
        gradient([light(colour, 0.1), shade(colour, 0.3)], { end: 0.8 }),
      ),
      line(path`M-20,${y}${edge}`, '#E6F8FF', 5),
      line(swell, '#E6F8FF', 4, { opacity: 0.5 }),
    ),
    0,
    y - 16,
    WIDTH,
    frame.down - y + 16,
  );
}

/**
 * What a boat function hands to `boatOf`. Coordinates are those of the whole picture, not relative
 * to the boat, so moving a boat means shifting its shape, pieces and things alike.
 */
interface Hull {
  /** Outline of the hull; people stand on its deck, feet at y 100 (600 of a picture), behind the piece 'hull'. */
  shape: string;
  /**
   * Also gives the stripe along the hull, lightened by half. The stripe lies at y 156, 40 above
   * the water line at 196, so it stays dry.
   */
  colour: string;
  /**
   * Becomes the plan's `furniture` unchanged, keys included. Pieces may reach below the deck edge,
   * since the hull hides their feet: the ferry's cabin ends at y 100 while its deck starts at 84.
   */
  above: Record<string, Drawing>;
  /**
   * Borrows the argument type of `strewn`, so entries follow its form: name, size, x, y and an
   * optional turn. They are spread after the shared gulls and kite, so a boat that reuses the key
   * `gull` replaces that bird.
   */
  things: Parameters<typeof strewn>[0];
}

/** A boat from the side, cut by the water; turn all pieces together by putting people on `hull` and tilting the finished drawing. */
const boatOf = (make: () => Hull): Plan => ({
  ...LAND,
  outdoors: 'air',
  // The water line at y 196 cuts the boats. The ferry's hull goes down to 250, the dragon boat's
  // to 220 and the pirate ship's to 240, so a new shape must also reach below 196 or it will hang
  // above the sea.
  draw: ({ frame }) => {
    // The hull is made at drawing time, not when the plan is built, because the ferry's cabin
    // windows ask `lampsBurn()` for their colour. Making it earlier would fix that answer at load.
    const { shape, colour, above, things } = make();
    // Asked once and used for both the far sea and the front water, so the two start from the same
    // colour.
    const water = F.waterNow('#2FA6D6');
    // The far sea starts at y 0 and is painted after the hill, covering its foot. In `front` the
    // hull is listed before the water, which has to lie over it. The swimmers in `near` sit at y
    // 246 to 258, well under the surface line.
    return {
      back: [
        sky(frame),
        hill(
          [
            [-20, -60],
            [260, -120],
            [560, -50],
            [820, -110],
            [1020, -60],
          ],
          20,
          mix('#7CB8A8', skyNow().low, 0.5),
        ),
        fill(path`M0,0h1000V${frame.down}H0z`, mix(water, skyNow().low, 0.3)),
        line(
          'M60,40q10,-8 20,0t20,0M300,70q10,-8 20,0t20,0M700,44q10,-8 20,0t20,0M900,80q10,-8 20,0t20,0',
          '#E6F8FF',
          4,
        ),
      ],
      furniture: above,
      things: strewn({
        gull: ['dove', 48, 120, -300],
        gull2: ['dove', -46, 860, -340],
        cloudKite: ['kite', 70, 300, -400, 10],
        ...things,
      }),
      front: {
        hull: cel(shape, colour, { shift: [0, -12], inside: line('M-20,156H1020', light(colour, 0.5), 12) }),
        water: waterFront(frame, 196, water),
      },
      near: strewn({
        dolphin: ['dolphin', 84, 90, 250],
        shark: ['shark', 70, 900, 252],
        buoy: ['ring-buoy', 60, 780, 246],
        octopus: ['octopus', 56, 320, 256],
        bottle: ['love-letter', 42, 480, 254, 16],
        fish: ['tropical-fish', 46, 620, 258],
      }),
    };
  },
});

/** A ferry's open deck with its cabin and funnel. */
const ferry = (): Hull => ({
  shape: 'M60,84H944Q930,210 850,250H150Q80,200 60,84z',
  colour: '#3D6FD0',
  above: {
    cabin: stack(
      cel(roundRect(560, -150, 300, 250, 12), '#FFFFFF'),
      [600, 692, 784].map((x) => cel(roundRect(x, -110, 62, 76, 10), lampsBurn() ? '#FFE28A' : '#BFEBFF', { line: 4 })),
      cel(roundRect(540, -170, 340, 26, 8), C.red),
    ),
    funnel: stack(cel('M660,-170V-290H760V-170z', C.red), fill('M662,-256h96v26h-96z', '#FFFFFF')),
    rail: at(F.rail({ width: 470, height: 84, colour: '#FFFFFF' }), 310, 96),
    bench: at(F.bench({ width: 200 }), 250, 96),
    flag: stack(rod('M110,90V-150', '#FFFFFF', 5, { line: 3.5 }), cel('M114,-146L190,-120L114,-94z', C.yellow)),
  },
  things: {
    luggage: ['luggage', 84, 420, 92],
    cat: ['cat', 70, 250, 40],
    ring: ['ring-buoy', 60, 480, 60],
    anchor: ['anchor', 70, 130, 170],
    bicycle: ['bicycle', 120, 520, 92],
    binoculars: ['telescope', 70, 360, 92],
    hat: ['top-hat', 50, 190, 40],
    noodles: ['steaming-bowl', 44, 310, 40],
    crow: ['black-bird', 42, 710, -290],
    smoke: ['cloud', 80, 780, -330],
    mop: ['broom', 110, 880, 92, 8],
    bucket: ['bucket', 50, 920, 92],
    parrot: ['parrot', 52, 590, -170],
    horn: ['megaphone', 52, 820, -170],
  },
});

/** A dragon boat with a drum and six seats. */
const dragon = (): Hull => ({
  shape: 'M40,60Q120,120 300,120H800Q900,110 960,40Q960,160 880,220H160Q60,180 40,60z',
  colour: '#E5453A',
  above: {
    head: stack(
      cel('M20,80Q-10,-40 70,-110Q130,-150 170,-100L230,-90Q240,-60 200,-50L150,-40Q120,0 130,80z', '#5CB85C'),
      cel('M70,-110L56,-176L104,-134zM116,-128L130,-186L152,-120z', C.yellow),
      cel(ellipse(126, -88, 17), '#FFFFFF', { line: 4 }),
      fill(ellipse(130, -86, 7), INK),
      line('M170,-56l10,14l12,-14l12,14l12,-16', '#FFFFFF', 6),
      line('M214,-88q40,-20 50,10', C.red, 7),
    ),
    tail: cel('M900,90Q940,20 920,-70Q960,-60 990,-100Q1000,20 960,90z', '#5CB85C'),
    drum: strewn({ d: ['long-drum', 90, 260, 110] }).d as Drawing,
    paddles: line('M400,20L350,200M520,20L470,200M640,20L590,200M760,20L710,200', '#C98A4E', 12),
    flag: stack(rod('M850,90V-190', '#E9C08A', 5, { line: 3.5 }), cel('M854,-186L790,-160L854,-134z', C.yellow)),
  },
  things: {
    zongzi: ['rice-ball', 50, 340, 110],
    cat: ['cat', 70, 820, 96],
    duck: ['duck', 56, 560, 110],
    whistle: ['megaphone', 52, 460, 110],
    hat: ['womans-hat', 52, 700, 110],
    fan: ['folding-hand-fan', 50, 620, 110],
    medal: ['sports-medal', 44, 400, 110],
    shoe: ['running-shoe', 46, 500, 110],
    bowl: ['steaming-bowl', 44, 760, 110],
    bird: ['bird', 42, 850, -190],
    sun: ['sun', 90, 680, -360],
    lantern: ['red-paper-lantern', 56, 60, -180],
    trophy: ['trophy', 50, 660, 110],
    balloon: ['balloon', 70, 480, -260],
  },
});

/** A pirate ship with mast, sail and wheel. */
const pirate = (): Hull => ({
  shape: 'M30,20H230V90H760V-10H960Q970,160 880,240H150Q60,170 30,20z',
  colour: '#9A6540',
  above: {
    mast: stack(
      cel('M470,90V-440h28V90z', WOOD.dark),
      cel('M300,-400H670Q640,-250 680,-110Q480,-60 290,-110Q330,-250 300,-400z', '#FFF6E6', {
        inside: line('M330,-330H640M316,-180H664', '#E3D3C4', 6),
      }),
      at(on('skull-and-crossbones', 110), 484, -190),
    ),
    flag: cel('M498,-440L590,-462L580,-424L600,-396L498,-410z', '#4A3468'),
    wheel: strewn({ w: ['wheel', 100, 860, -14] }).w as Drawing,
    cannon: stack(cel('M220,40L340,20V66L220,80z', '#5B5470'), cel(ellipse(246, 78, 22), WOOD.dark)),
    barrel: at(F.barrel({ width: 74, colour: '#C98A4E' }), 700, 92),
  },
  things: {
    chest: ['treasure-chest', 90, 600, 90],
    parrot: ['parrot', 56, 484, -446],
    cat: ['black-cat', 70, 130, 20],
    map: ['world-map', 60, 400, 90],
    bomb: ['bomb', 44, 200, 20],
    coins: ['coin', 38, 540, 90],
    rum: ['bottle-with-popping-cork', 54, 660, 90],
    ladder: ['ladder', 130, 340, 90],
    hook: ['hook', 44, 80, 20],
    monkey: ['monkey', 66, 350, -404],
    sword: ['dagger', 66, 800, -14, 30],
    crab: ['crab', 46, 450, 90],
    lamp: ['diya-lamp', 46, 930, -14],
    rat: ['rat', 50, 300, 16],
  },
});

/**
 * Things must be placed by the deck under them. The pirate ship has three levels: y 20 up to x
 * 230, 90 up to x 760 and -10 behind that, so the cat stands at 130,20, the map at 400,90 and the
 * sword at 800,-14.
 */
export default { 'boat.ferry': boatOf(ferry), 'boat.dragon': boatOf(dragon), 'boat.pirate': boatOf(pirate) };
