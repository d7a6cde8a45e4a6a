/** Places for a day out: boats cut by the water, a fun fair, a circus, a zoo; and the great red gate. */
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
  WOOD,
} from '../../draw/index.ts';
import { lantern, streetLamp } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { hill, skyline, tree } from '../outdoors.ts';
import { earth, flagstones, meadow, sunshine } from '../paving.ts';
import { lampsBurn } from '../setting.ts';
import { type Frame, WIDTH, wall } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { sky } from './nature.ts';
import { on, type Plan } from './plan.ts';
import { strewn } from './strewn.ts';

const OUT = { wall: '#9ADB7A', floor: '#E3C79A', accent: C.red, outdoors: 'ground' } as const;

/** Water over the lower part, before hulls and swimmers, to the picture's end. */
function waterFront(frame: Frame, y: number, colour: string): Drawing {
  const edge = Array.from({ length: 14 }, () => 'q19,-15 38,0t38,0').join('');
  const swell = Array.from(
    { length: 16 },
    (_, i) =>
      path`M${((i * 0.618) % 1) * 1000},${y + 30 + ((i * 47) % Math.max(60, Math.min(frame.down, 400) - y - 50))}q12,-9 24,0t24,0`,
  ).join('');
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

interface Hull {
  /** Outline of the hull; people stand on its deck, feet at y 100 (600 of a picture), behind the piece 'hull'. */
  shape: string;
  colour: string;
  above: Record<string, Drawing>;
  things: Parameters<typeof strewn>[0];
}

/** A boat from the side, cut by the water; turn all pieces together by putting people on `hull` and tilting the finished drawing. */
const boatOf = (make: () => Hull): Plan => ({
  ...OUT,
  outdoors: 'air',
  draw: ({ frame }) => {
    const { shape, colour, above, things } = make();
    const water = F.waterNow('#2FA6D6');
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
    flag: stack(
      line('M110,90V-150', INK, 12),
      line('M110,90V-150', '#FFFFFF', 5),
      cel('M114,-146L190,-120L114,-94z', C.yellow),
    ),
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
    flag: stack(
      line('M850,90V-190', INK, 12),
      line('M850,90V-190', '#E9C08A', 5),
      cel('M854,-186L790,-160L854,-134z', C.yellow),
    ),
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

/** A fun fair: the big wheel (`goods` sit in its cabins), a slide, a roundabout, balloons. */
const funfair: Plan = {
  ...OUT,
  floor: '#F2D9A8',
  draw: ({ frame, floor: sand, accent, goods, signs }) => ({
    back: [
      sky(frame),
      fill('M0,0h1000v40H0z', skyNow().low),
      at(skyline(WIDTH, skyNow().town, 2, 1), 0, 0),
      [90, 940].map((x) => at(tree({ size: 0.9 }), x, 10)),
      earth(frame, sand),
      at(F.bulbs(1040, 60), 500, -370),
      sunshine({ up: 0, down: frame.down }, { from: 300, to: 760 }),
    ],
    furniture: {
      wheel: at(F.bigWheel({ size: 370, riders: goods }), 290, 60),
      carousel: at(carousel(accent), 730, 90),
      slide: strewn({ s: ['playground-slide', 170, 930, 130] }).s as Drawing,
      booth: at(
        F.marketStall({
          width: 190,
          colour: C.purple,
          sign: signs[0] ?? '不中也哭',
          goods: ['teddy-bear', 'rabbit', 'panda'].map((name) => on(name, 50)),
        }),
        110,
        190,
        { scale: 0.86 },
      ),
    },
    things: strewn({
      balloons: ['balloon', 84, 540, 60],
      candy: ['candy', 48, 420, 200],
      popcorn: ['popcorn', 54, 330, 210],
      clown: ['balloon', 60, 580, 80],
      ticket: ['ticket', 50, 480, 226, 12],
      coin: ['coin', 38, 560, 214],
      monkey: ['monkey', 72, 640, 200],
      duck: ['duck', 56, 250, 216],
      icecream: ['soft-ice-cream', 48, 600, 226],
      pistol: ['water-pistol', 52, 700, 222],
      shoe: ['running-shoe', 46, 760, 232],
      cat: ['cat', 70, 840, 212],
      dog: ['poodle', 70, 920, 226],
      kite: ['kite', 74, 620, -380, 12],
      rocket: ['rocket', 76, 860, -330],
      bird: ['bird', 42, 760, -250],
      hat: ['top-hat', 50, 380, 236],
      teddy: ['teddy-bear', 60, 500, 170],
      snail: ['snail', 40, 200, 238],
      mouse: ['mouse', 42, 660, 238],
      unicycle: ['wheel', 60, 440, 130],
      firework: ['sparkler', 64, 500, -400],
    }),
    lit: { wheel: at(glow(300, '#FFC470'), 290, -170), carousel: at(glow(230, '#FFB0C0'), 730, -60) },
  }),
};

/** A roundabout with wooden horses; origin at its foot. */
function carousel(colour: string): Drawing {
  const poles = [-110, -40, 40, 110];
  return stack(
    cel(ellipse(0, 0, 160, 24), '#C9744A'),
    line(poles.map((x) => path`M${x},4V-170`).join(''), INK, 12),
    line(poles.map((x) => path`M${x},4V-170`).join(''), C.yellow, 5),
    [-110, 40].map((x) => at(on('carousel-horse', 92), x, -20)),
    [-40, 110].map((x) => at(on('carousel-horse', 82), x, -46)),
    cel('M-176,-160Q-90,-210 0,-270Q90,-210 176,-160z', colour, {
      inside: fill('M-90,-150Q-50,-200 0,-270Q-10,-200 -20,-150zM50,-150Q40,-200 0,-270Q70,-200 110,-150z', '#FFF6E6'),
    }),
    Array.from({ length: 7 }, (_, i) =>
      cel(path`M${-175 + i * 50},-162h50q-25,34 -50,0z`, i % 2 ? C.yellow : '#FFFFFF', { line: 3.5 }),
    ),
  );
}

/** The circus by its caravans: the big tent ('tent' opens), a wagon with a lit window, a ring of sawdust. */
const circus: Plan = {
  ...OUT,
  floor: '#9BD07A',
  draw: ({ frame, floor: grass, accent, leaf, signs }) => ({
    back: [
      sky(frame),
      hill(
        [
          [-20, -60],
          [300, -120],
          [680, -50],
          [1020, -110],
        ],
        20,
        mix('#8FC0B0', skyNow().low, 0.4),
      ),
      meadow(frame, grass),
      at(F.bulbs(1040, 70, [C.yellow, C.red, '#FFFFFF']), 500, -400),
      sunshine({ up: 0, down: frame.down }, { from: 300, to: 760 }),
    ],
    furniture: {
      tent: at(F.circusTent({ width: 470, colour: accent, leaf: leaf('tent', 'ajar') }), 430, 50),
      wagon: at(wagon(signs[0] ?? '小丑'), 850, 76),
      drum: at(F.plinth({ width: 130, height: 56, colour: C.blue }), 640, 170),
      ring: at(F.rug({ width: 420, height: 66, colour: '#F2C24E' }), 360, 170),
    },
    things: strewn({
      elephant: ['elephant', 110, 90, 100],
      ball: ['volleyball', 56, 640, 106],
      lion: ['lion', 74, 210, 110],
      hoop: ['ring', 60, 290, 160],
      pins: ['bowling', 60, 440, 170],
      hat: ['top-hat', 56, 510, 196],
      rabbit: ['rabbit', 56, 560, 210],
      poodle: ['poodle', 70, 760, 190],
      unicycle: ['wheel', 66, 120, 206],
      trumpet: ['trumpet', 60, 240, 222],
      mask: ['performing-arts', 56, 320, 232],
      banana: ['banana', 44, 410, 236, 20],
      popcorn: ['popcorn', 50, 700, 232],
      ticket: ['ticket', 48, 860, 222, 10],
      cat: ['black-cat', 66, 850, -128],
      balloon: ['balloon', 80, 700, -60],
      bird: ['dove', 42, 300, -300],
      goose: ['goose', 70, 930, 206],
      shoe: ['mans-shoe', 56, 60, 236],
      snail: ['snail', 40, 480, 240],
      star: ['glowing-star', 54, 120, -330],
      nose: ['red-circle', 38, 600, 238],
    }),
    lit: { wagon: at(glow(170), 850, -60), tent: at(glow(230, '#FFC470'), 430, -40) },
  }),
};

/** A painted caravan; origin at its foot. */
function wagon(text: string): Drawing {
  return stack(
    cel(ellipse(-70, -16, 24), '#8A5A3C'),
    cel(ellipse(70, -16, 24), '#8A5A3C'),
    cel('M-120,-34V-170H120V-34z', '#5CB8B0', { inside: line('M-120,-60H120', C.yellow, 8) }),
    cel(roundRect(-48, -196 + 76, 88, 70, 8), lampsBurn() ? '#FFE28A' : '#BFEBFF', { line: 4 }),
    cel('M-134,-166Q0,-240 134,-166z', C.red),
    at(F.mat(text, C.purple), 76, -20, { scale: 0.5 }),
  );
}

/** A row of three enclosures, 'home1' to 'home3', each with a door of its own shape; `goods` live in them, `signs` name them. */
const zoo: Plan = {
  ...OUT,
  floor: '#E9D3A8',
  draw: ({ frame, wall: green, floor: way, goods, signs, leaf }) => {
    const live = goods.length ? goods : ['lion', 'panda', 'elephant'].map((name) => on(name, 130));
    const names = ['懒得吼', '刚吃完', '在想事'];
    return {
      back: [
        sky(frame),
        hill(
          [
            [-20, -180],
            [300, -240],
            [680, -170],
            [1020, -230],
          ],
          20,
          mix(green, skyNow().low, 0.3),
        ),
        [60, 340, 660, 940].map((x, i) =>
          at(tree({ size: 1 + (i % 2) * 0.2, colour: i % 2 ? '#58B85C' : '#6CC95A' }), x, 0),
        ),
        earth(frame, way),
        sunshine({ up: 0, down: frame.down }, { from: 300, to: 760 }),
      ],
      furniture: {
        ...Object.fromEntries(
          [170, 500, 830].map((x, i) => [
            `home${i + 1}`,
            at(
              F.enclosure(live[i], {
                shape: (['round', 'house', 'square'] as const)[i],
                colour: ['#F0CE7A', '#8FCB6E', '#9FCBD9'][i],
                text: signs[i] ?? names[i],
                leaf: leaf(`home${i + 1}`),
              }),
              x,
              60,
            ),
          ]),
        ),
        lampLeft: at(streetLamp({ on: lampsBurn() }), 318, 90),
        lampRight: at(streetLamp({ on: lampsBurn() }), 650, 90),
        bench: at(F.bench({ width: 200 }), 500, 180),
      },
      things: strewn({
        keeper: ['bucket', 62, 330, 150],
        fish: ['fish', 48, 330, 100, -60],
        peanuts: ['peanuts', 46, 250, 190],
        flamingo: ['flamingo', 96, 930, 190],
        penguin: ['penguin', 74, 60, 200],
        penguin2: ['penguin', 60, 120, 216],
        monkey: ['monkey', 66, 670, -256],
        parrot: ['parrot', 56, 500, -196],
        camera: ['camera', 48, 460, 128],
        banana: ['banana', 46, 560, 128],
        icecream: ['soft-ice-cream', 44, 640, 206],
        map: ['world-map', 54, 400, 222],
        balloon: ['balloon', 76, 760, 130],
        shoe: ['running-shoe', 44, 720, 226],
        tortoise: ['turtle', 70, 820, 222],
        hat: ['womans-hat', 52, 200, 232],
        key: ['old-key', 44, 580, 232, 30],
        hedgehog: ['hedgehog', 50, 300, 236],
        cat: ['cat', 66, 880, 140],
        snail: ['snail', 40, 490, 240],
      }),
      lights: [at(glow(160), 374, -220), at(glow(160), 706, -220)],
    };
  },
};

/** The great red gate (opens: 'gate'), straight from the front; `goods` are the two picture guards on its doors, stone lions sit beside it. */
const redGate: Plan = {
  ...OUT,
  wall: '#E9C9C0',
  floor: '#C3BBCF',
  accent: '#D0413C',
  draw: ({ frame, wall: colour, floor: stones, accent, leaf, goods, signs }) => ({
    back: [
      sky(frame),
      at(tree({ size: 1.3, colour: '#58B85C' }), 110, -230),
      at(tree({ size: 1.2 }), 900, -240),
      wall({ up: 320, down: 0 }, colour, 'brick'),
      framed(stack(cel('M-20,-318H1020V-286H-20z', '#5F8F7A', { shift: [0, -8] })), 0, -324, WIDTH, 44),
      flagstones(frame, stones),
      sunshine({ up: 300, down: frame.down }),
    ],
    furniture: {
      gate: at(F.redGate({ leaf: leaf('gate'), colour: accent, text: signs[0] ?? '平安', guards: goods }), 500, 40),
      lionLeft: at(F.stoneLion(), 176, 96),
      lionRight: at(F.stoneLion(), 824, 96, { flip: true }),
      lanternLeft: at(lantern({ size: 72, label: '福' }), 262, -270),
      lanternRight: at(lantern({ size: 72, label: '福' }), 738, -270),
    },
    things: strewn({
      cat: ['cat', 70, 330, -322],
      crow: ['black-bird', 44, 690, -322],
      sparrow: ['bird', 40, 176, -158],
      broom: ['broom', 150, 940, 84, 8],
      drum: ['long-drum', 84, 60, 96],
      cabbage: ['leafy-green', 54, 300, 110],
      scroll: ['scroll', 60, 380, 160, 10],
      firecracker: ['firecracker', 60, 620, 160],
      envelope: ['red-envelope', 46, 560, 196, -10],
      umbrella: ['closed-umbrella', 90, 680, 116, 8],
      shoe: ['mans-shoe', 48, 440, 206],
      dog: ['dog', 76, 280, 216],
      bone: ['bone', 44, 350, 232, 20],
      mooncake: ['moon-cake', 46, 490, 232],
      ball: ['yarn', 46, 760, 206],
      tangerine: ['tangerine', 40, 640, 234],
      rooster: ['rooster', -76, 880, 216],
      stool: ['chair', 96, 90, 220],
      tea: ['fluent:teapot', 48, 180, 226],
      mouse: ['mouse', 42, 720, 238],
      snail: ['snail', 40, 420, 240],
    }),
    lights: [at(glow(190, '#FF9B5C'), 262, -230), at(glow(190, '#FF9B5C'), 738, -230)],
  }),
};

/** 'boat.ferry', '.dragon', '.pirate'; 'fair.funfair', 'fair.circus'; 'zoo'; 'redGate'. */
export const outings = {
  'boat.ferry': boatOf(ferry),
  'boat.dragon': boatOf(dragon),
  'boat.pirate': boatOf(pirate),
  'fair.funfair': funfair,
  'fair.circus': circus,
  zoo,
  redGate,
};
