/** A fun fair, and a circus by its caravans. */

import { at, C, cel, type Drawing, ellipse, fill, line, mix, path, rod, roundRect, stack } from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { hill, skyline, tree } from '../outdoors.ts';
import { earth, meadow, sunshine } from '../paving.ts';
import { lampsBurn } from '../setting.ts';
import { WIDTH } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { on, type Plan, strewn } from './plan.ts';
import { LAND, sky } from './shared.ts';

/** A fun fair: the big wheel (`goods` sit in its cabins), a slide, a roundabout, balloons. */
const funfair: Plan = {
  ...LAND,
  floor: '#F2D9A8',
  // `goods` ride in the wheel and do not lie about as things. `strewn` returns a record, so the
  // slide is put in under a passing key and taken out again to become one piece of furniture. The
  // keys in `lit` repeat 'wheel' and 'carousel' from `furniture`, which ties each glow to its
  // piece; a renamed or moved piece needs the same change there.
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
  // The horses use the same four places as the poles, alternately: two of size 92 at -20, two of
  // size 82 at -46, so the ride seems caught in motion. The poles reach up to -170 and the roof,
  // drawn after them from -160, hides their ends. Seven scallops of 50 run from -175 to 175, just
  // inside the roof edge at 176, and cover that edge; an odd number makes both outer ones white.
  // Another roof width needs another count.
  const poles = [-110, -40, 40, 110];
  return stack(
    cel(ellipse(0, 0, 160, 24), '#C9744A'),
    rod(poles.map((x) => path`M${x},4V-170`).join(''), C.yellow, 5, { line: 3.5 }),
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
  ...LAND,
  floor: '#9BD07A',
  // The tent stands ajar unless told otherwise. The cat sits on the wagon roof: that curve is
  // highest at -203, and with the wagon's foot at 76 this comes to -127, so the cat is at -128.
  // The ball at 106 goes with the drum below it at 640. As at the fun fair, `lit` uses the
  // furniture keys, and its glows must follow wagon and tent when these move.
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
  // The wheels come first, so that the body covers their upper 6: they reach up to -40 and the
  // body ends at -34. They also reach 8 below the origin. The window runs from -120 to -50 and is
  // yellow while lamps burn, otherwise pale blue, as decided at the moment of drawing. The roof
  // overlaps the body by 14 on each side and by 4 in height. The name board is a door mat at half
  // size.
  return stack(
    cel(ellipse(-70, -16, 24), '#8A5A3C'),
    cel(ellipse(70, -16, 24), '#8A5A3C'),
    cel('M-120,-34V-170H120V-34z', '#5CB8B0', { inside: line('M-120,-60H120', C.yellow, 8) }),
    cel(roundRect(-48, -196 + 76, 88, 70, 8), lampsBurn() ? '#FFE28A' : '#BFEBFF', { line: 4 }),
    cel('M-134,-166Q0,-240 134,-166z', C.red),
    at(F.mat(text, C.purple), 76, -20, { scale: 0.5 }),
  );
}

/**
 * The keys join the fair's name to that of the plan, so 'fair.circus' and 'fair.funfair' are what
 * importers look up, whatever the constants are called.
 */
export default { 'fair.funfair': funfair, 'fair.circus': circus };
