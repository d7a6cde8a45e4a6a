/** A museum. */

import { at, onFeet } from '../../draw/index.ts';
import { vase } from '../../props/household.ts';
import * as F from '../furniture/index.ts';
import { floor, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/** Glass cases 'case1' to 'case4' (`count`) that open, filled with `goods` and named by `signs`; without goods the treasures are doubtful. */
const museum: Plan = {
  wall: '#C9B7DE',
  pattern: 'panel',
  floor: '#A98A9E',
  accent: '#8E6BA8',
  draw: ({ frame, wall: colour, pattern, floor: stone, accent, goods, signs, count = 3, leaf }) => {
    // The fallback treasures and the fallback names below hold four entries, enough for a `count`
    // of up to four. The vase is a ready drawing and goes through `onFeet`, while the others are
    // icons given by name and size.
    const usual = [onFeet(vase(96)), on('t-rex', 92), on('crown', 74), on('sponge', 60)];
    // One sign is enough to replace the whole list, and `goods` works the same way: with a single
    // sign and three cases, the second and third get an undefined label, not a fallback.
    const names = signs.length ? signs : ['很老', '更老', '老板的', '小偷'];
    const cases = Array.from({ length: count }, (_, i) => {
      // The same name becomes the key in `furniture` and the question put to `leaf`, so a case and
      // the state of its door stay matched.
      const name = `case${i + 1}`;
      const thing = goods.length ? goods[i] : usual[i];
      // The row is centred on x 500 with 226 between neighbours: three cases stand at 274, 500 and
      // 726, four at 161, 387, 613 and 839.
      return [
        name,
        at(
          F.glassCase({ label: names[i], colour: accent, thing, leaf: leaf(name) }),
          500 + (i - (count - 1) / 2) * 226,
          60,
        ),
      ];
    });
    // The cases are spread in after the plinths and before the rope, which stands nearer at y 176.
    // The cat sits on the chair by sharing its x of 836, and the three lights share the x of the
    // three pictures, so these move together.
    return {
      back: [wall(frame, colour, pattern), floor(frame, stone, 'check')],
      fixed: {
        picture: at(F.picture('cat-face', { width: 190, height: 150, frame: '#FFCB3D', paper: '#F3D9C0' }), 500, -350),
        pictureLeft: at(F.picture('snow-capped-mountain', { width: 130, height: 110, frame: '#FFCB3D' }), 250, -360),
        pictureRight: at(F.picture('red-apple', { width: 130, height: 110, frame: '#FFCB3D', turn: 5 }), 750, -360),
      },
      furniture: {
        plinthLeft: at(F.plinth({ thing: on('moai', 110), label: '不许笑' }), 92, 50),
        plinthRight: at(F.plinth({ label: '借走了' }), 908, 50),
        ...Object.fromEntries(cases),
        rope: at(F.ropeBarrier({ width: 440 }), 500, 176),
      },
      things: {
        camera: hung('video-camera', 54, 80, -430),
        spider: hung('spider-web', 80, 940, -440, { line: 0 }),
        thief: hung('mouse', 46, 640, -410),
        chair: at(F.chair({ colour: '#E0A25E' }), 836, 216),
        cat: onTop('cat', 72, 836, 118),
        torch: onFloor('flashlight', 50, 720, 200, { turn: 70 }),
        ticket: onFloor('ticket', 44, 370, 214, { turn: 12 }),
        icecream: onFloor('soft-ice-cream', 44, 460, 224),
        mummy: onFloor('coffin', 96, 60, 190),
        scroll: onFloor('scroll', 52, 180, 150),
        amphora: onFloor('amphora', 74, 216, 226),
        bone: onFloor('bone', 48, 300, 192),
        puzzle: onFloor('puzzle-piece', 42, 560, 236),
        guide: onFloor('triangular-flag', 70, 948, 190),
        shoe: onFloor('mans-shoe', 46, 650, 232),
        feather: onFloor('feather', 46, 130, 240),
        glue: onFloor('lotion-bottle', 44, 410, 130),
        shard: onFloor('gem-stone', 40, 610, 130),
        egg: onFloor('egg', 34, 500, 246),
        ghost: hung('ghost', 56, 380, -250),
        map: onFloor('world-map', 60, 770, 244),
      },
      lights: [250, 500, 750].map((x) => at(glow(150, '#FFE9B0'), x, -330)),
    };
  },
};

export default { museum };
