/** The courtyard of an old house. */

import { at, cel, fill, groundShadow, line, onFeet, path, rod, shade, stack } from '../../draw/index.ts';
import { puddle } from '../../props/elements.ts';
import { vase } from '../../props/household.ts';
import { lantern, tiledRoof } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { bush, hill, tree } from '../outdoors.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';
import { sky } from './shared.ts';

/** An old courtyard with a moon gate, lanterns and a stone table. */
const courtyard: Plan = {
  outdoors: 'ground',
  wall: '#FFF6E6',
  floor: '#CFC9D9',
  accent: '#F2503F',
  // No `leaf` is read here: the gate is a standing view and cannot be opened or shut. The accent
  // colours both lanterns and, a little darker, the rim of the gate.
  draw: ({ frame, wall: plaster, floor: slabs, accent }) => {
    // The outline of the moon gate, mirrored about x 500. It is kept in one string because it is
    // used twice, for the filled view and for the rim, which must match. The foot is 172 wide,
    // from 414 to 586. The sides bulge to about 381 and 619, and the top reaches -250, 40 below
    // the top of the wall. It ends at y 4, slightly under the floor line.
    const gate = 'M414,4V-40C370,-90 370,-170 414,-214C460,-262 540,-262 586,-214C630,-170 630,-90 586,-40V4z';
    // The two trees come before the wall, which is 290 high and hides their feet at -190 and -210.
    // The gate is no hole: it is painted over wall and brick base, with its own hill and bushes
    // inside. The brick joints leave out the stretch where it stands. The floor comes last to
    // cover the foot of gate and rim below 0. The counter is 86 high with its foot at 112, so
    // teapot, cup and chess piece stand at 26. Each lantern has its light 42 lower in `lights`.
    return {
      back: [
        sky(frame),
        at(tree({ size: 1.5, colour: '#7CC96B' }), 780, -190),
        at(tree({ size: 1.2, colour: '#5CB88A' }), 200, -210),
        wall({ up: 290, down: 0 }, plaster, 'plain'),
        fill(path`M0,-60h${WIDTH}v60h${-WIDTH}z`, '#BEC3D6'),
        line(
          path`M0,-60h${WIDTH}M0,-30h${WIDTH}M80,-60v30M230,-60v30M360,-60v30M680,-60v30M820,-60v30M940,-60v30M150,-30v30M300,-30v30M740,-30v30M880,-30v30`,
          '#9AA0BA',
          4,
        ),
        at(tiledRoof(1080, 62), 500, -290),
        cel(gate, '#BFE8F5', {
          shade: '#8CCBEC',
          inside: stack(
            hill(
              [
                [360, -90],
                [450, -150],
                [540, -80],
                [640, -140],
              ],
              10,
              '#9ADB7A',
            ),
            at(bush({ width: 90 }), 440, 6),
            at(bush({ width: 100, colour: '#6CC95A' }), 560, 8),
          ),
        }),
        rod(gate, shade(accent, 0.1), 14),
        floor(frame, slabs, 'tile', false),
      ],
      furniture: {
        lanternLeft: at(lantern({ size: 74, colour: accent, label: '福' }), 318, -272),
        lanternRight: at(lantern({ size: 74, colour: accent, label: '福' }), 682, -272),
        pot: at(F.potted(tree({ size: 0.46, colour: '#4FB88A' })), 78, 64),
        table: at(F.counter({ width: 170, height: 86, colour: '#B4BACE', cloth: '#D9DDEA' }), 224, 112),
        stool: at(F.stool({ colour: '#D9DDEA' }), 364, 128),
        vase: at(stack(groundShadow(90), onFeet(vase(140))), 898, 66),
      },
      things: {
        window: at(F.picture('lotus', { width: 118, height: 110, frame: '#6E7FA8', paper: '#D8F0E2' }), 840, -172),
        scroll: hung('scroll', 74, 148, -178),
        tea: onTop('fluent:teapot', 60, 200, 26),
        cup: onTop('teacup-without-handle', 36, 262, 26),
        chess: onTop('chess-pawn', 40, 158, 26),
        cat: onTop('black-cat', 76, 420, -344),
        bird: hung('bird', 54, 620, -376),
        fan: hung('folding-hand-fan', 58, 738, -96),
        sword: onFloor('dagger', 92, 796, 52, { turn: 160 }),
        broom: onFloor('broom', 130, 958, 130, { turn: -14 }),
        carp: onFloor('fish', 62, 660, 116, { turn: -16 }),
        puddle: at(puddle(140), 650, 140),
        drum: onFloor('long-drum', 96, 820, 146),
        crane: onFloor('flamingo', 120, 548, 84),
        rabbit: onFloor('rabbit', 84, 60, 200),
        turtle: onFloor('turtle', 78, 166, 228),
        firecracker: onFloor('firecracker', 66, 300, 216),
        money: onFloor('red-envelope', 50, 404, 226, { turn: 12 }),
        kite: hung('kite', 76, 934, -420),
        moonCake: onFloor('moon-cake', 52, 740, 234),
        lute: onFloor('banjo', 110, 932, 236, { turn: 24 }),
        dog: onFloor('dog', 78, 500, 226),
      },
      lights: [at(glow(120, '#FF9B5C'), 318, -230), at(glow(120, '#FF9B5C'), 682, -230)],
    };
  },
};

export default { courtyard };
