/** In front of cameras: a photographer's backdrop, the desk of the news. The camera stands at the lower edge, before everybody. */

import { at, C, cel, type Drawing, fill, light, path, prop, roundRect, stack, words } from '../../draw/index.ts';
import { note } from '../../props/paper.ts';
import * as F from '../furniture/index.ts';
import { floor, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { backdrop } from '../walls.ts';
import { hung, nearest, onFloor, onTop, type Plan } from './plan.ts';

/** A cloth in the `accent`'s colour (`goods[0]` is painted on it), two lamps, a stool, the 'camera'. */
const photo: Plan = {
  wall: '#CFC6DE',
  pattern: 'brick',
  floor: '#A99BB5',
  accent: '#9ADBE8',
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, goods }) => {
    // With no goods the motif is undefined and is handed to `backdrop` like that; goods after the
    // first are ignored.
    const [motif] = goods;
    // The camera goes under `front` and takes its y from `nearest(frame)`, so it moves with the
    // frame's lower edge while the rest keeps fixed places. The lamps mirror each other about x
    // 500, 130 against 870, with the right one flipped. The three rolls start 30 apart and each
    // stands 14 lower than the last, with their feet at 0, 14 and 28. Their fallback to pink only
    // satisfies the type of an indexed read, because the list has a colour for each index from 0
    // to 2.
    return {
      back: [wall(frame, colour, pattern), floor(frame, boards)],
      fixed: { backdrop: at(backdrop(470, 430, accent, motif), 500, 0) },
      furniture: {
        lampLeft: at(F.softbox(), 130, 120),
        lampRight: at(F.softbox(), 870, 120, { flip: true }),
        stool: at(F.stool({ colour: C.yellow }), 500, 110),
      },
      things: {
        rolls: stack(
          [0, 1, 2].map((i) =>
            cel(roundRect(892 + i * 30, -300 + i * 14, 24, 300, 8), [C.pink, C.yellow, C.green][i] ?? C.pink),
          ),
        ),
        smile: at(note(['别笑', '太多'], { width: 76, height: 78, turn: -6 }), 200, -350),
        wedding: at(F.picture('couple-with-heart', { width: 92, height: 92 }), 70, -380),
        cat: at(F.picture('cat-face', { width: 84, height: 84, frame: C.purple, turn: 4 }), 70, -280),
        clown: onFloor('clown-face', 54, 330, 96),
        duck: onFloor('duck', 54, 640, 104),
        balloon: hung('balloon', 78, 690, -300),
        hats: onFloor('top-hat', 58, 250, 176),
        crown: onTop('crown', 46, 500, -6),
        glasses: onFloor('sunglasses', 48, 360, 180),
        moustache: onFloor('disguised-face', 50, 660, 170),
        dress: hung('dress', 84, 826, -360),
        bear: onFloor('teddy-bear', 68, 760, 176),
        rocking: onFloor('carousel-horse', 92, 66, 176),
        cable: onFloor('electric-plug', 46, 930, 180),
        flowers: onFloor('bouquet', 72, 180, 236),
        banana: onFloor('banana', 42, 740, 236),
        film: onFloor('film-frames', 50, 850, 236),
        umbrella: onFloor('umbrella', 74, 936, 246),
        mouse: onFloor('mouse', 42, 640, 226),
        cheese: onFloor('cheese-wedge', 40, 350, 236),
        bird: hung('bird', 48, 320, -330),
        star: hung('star', 42, 600, -380),
      },
      front: { camera: at(F.filmCamera(), 500, nearest(frame) + 92) },
      lights: [at(glow(330, '#FFF6DC'), 500, -150)],
    };
  },
};

/** Desk, weather map, a monitor that shows more than it should; `signs` are the programme and what is on the air. */
const news: Plan = {
  wall: '#4F6FC0',
  pattern: 'plain',
  floor: '#6F7FB8',
  accent: '#3F6FC8',
  // The first sign is the text on the desk and the second the red plate, so a single sign leaves
  // the plate with its own words. That plate is drawn in scene coordinates: its box starts at 424,
  // -470 and measures 152 by 56, which puts the middle, and the text, at 500, -442. Papers, water,
  // microphone, duck and cat share y -6, the height of the desk top, 136 above the desk's own 130.
  // Move the desk and those five have to follow. The pigeon and the screen share x 748 in the same
  // way.
  draw: ({ frame, wall: colour, floor: boards, accent, signs }) => ({
    back: [
      wall(frame, colour),
      fill(
        path`M0,-380Q500,-470 1000,-380V-350Q500,-440 0,-350zM0,-90Q500,-160 1000,-90V-70Q500,-140 0,-70z`,
        light(colour, 0.3),
        { opacity: 0.6 },
      ),
      floor(frame, boards, 'carpet'),
    ],
    fixed: { map: at(weatherMap(), 268, -260) },
    furniture: {
      screen: at(F.television({ width: 290, showing: 'cow-face' }), 748, -156),
      onAir: stack(
        cel(roundRect(424, -470, 152, 56, 12), C.red),
        at(words(signs[1] ?? '直播中', 34, { colour: '#FFFFFF', width: 130 }), 500, -442),
      ),
      chair: at(F.officeChair({ colour: '#8E9BD0' }), 500, 56),
      desk: at(F.newsDesk({ text: signs[0] ?? '晚间大事', colour: accent }), 500, 130),
      lampLeft: at(F.softbox(), 66, 150),
      lampRight: at(F.softbox(), 934, 150, { flip: true }),
    },
    things: {
      papers: onTop('page-with-curl', 46, 400, -6),
      water: onTop('glass-of-milk', 42, 620, -6),
      microphone: onTop('studio-microphone', 52, 560, -6),
      duck: onTop('duck', 42, 350, -6),
      shorts: onFloor('shorts', 50, 500, 170),
      slippers: onFloor('thong-sandal', 46, 440, 186),
      cat: onTop('cat', 66, 664, -6),
      teleprompter: at(note(['你好', '别慌'], { width: 84, height: 80, turn: 4 }), 504, -340),
      umbrella: onFloor('umbrella', 70, 206, 84),
      snowman: onFloor('snowman', 76, 290, 102),
      cable: onFloor('electric-plug', 44, 776, 152),
      donut: onFloor('doughnut', 42, 726, 190),
      clock: at(F.clock({ size: 70, hour: 7 }), 920, -400),
      globe: onFloor('globe-showing-asia-australia', 62, 832, 196),
      pigeon: onTop('dove', 48, 748, -346),
      spider: hung('spider', 42, 66, -360),
      clapper: onFloor('clapper-board', 58, 186, 190),
      coffee: onFloor('hot-beverage', 42, 280, 196),
      frog: onFloor('frog', 44, 350, 232),
      headphones: onFloor('headphone', 50, 660, 236),
      tie: onFloor('necktie', 46, 246, 246),
      ghost: hung('ghost', 48, 950, -240),
      mouse: onFloor('mouse', 42, 60, 246),
    },
    front: { camera: at(F.filmCamera(), 880, nearest(frame) + 70) },
    lights: [at(glow(330, '#E6F0FF'), 500, -130)],
  }),
};

/** The country on a map, with the weather that somebody hopes for. */
function weatherMap(): Drawing {
  // One closed outline about the map's middle. The points that steer its curves stay between -130
  // and 150 across and between -116 and 104 down, so the land cannot cross the edge of the board,
  // which lies at 190 and 130 from the middle.
  const land =
    'M-130,-40Q-120,-92 -60,-84Q-20,-116 30,-90Q90,-104 122,-60Q150,-20 116,10Q120,60 70,76Q40,104 0,80Q-50,96 -70,56Q-120,50 -130,-40z';
  // Board, land and weather are painted in that order, or the land would hide the signs on it.
  // Their places count from the middle of the map: with the map at 268, -260 in the studio, the
  // sun at -60, -26 ends up at 208, -286.
  return stack(
    cel(roundRect(-190, -130, 380, 260, 16), '#BFE8F5'),
    cel(land, '#9ADB7A', { line: 4 }),
    at(prop('sun', 58, { line: 3.5 }), -60, -26),
    at(prop('cloud-with-rain', 58, { line: 3.5 }), 42, -46),
    at(prop('cloud-with-snow', 54, { line: 3.5 }), 60, 36),
    at(prop('hot-pepper', 42, { line: 3.5 }), -30, 42),
  );
}

/**
 * These quoted names are what a plan is asked for by; the constants behind them are private to the
 * module.
 */
export default { 'studio.photo': photo, 'studio.news': news };
