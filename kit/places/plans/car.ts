/** Inside a car, seen through the windscreen. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  INK,
  light,
  line,
  path,
  rod,
  roundRect,
  shade,
  stack,
} from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { glint, knob, STEEL } from '../furniture/parts.ts';
import { tree } from '../outdoors.ts';
import { WIDTH } from '../surfaces.ts';
import { skyNow } from '../time.ts';
import { hung, onTop, type Plan } from './plan.ts';
import { passing } from './shared.ts';

/** A car's front seat from ahead; its top lies 250 above the origin. */
function carSeat(colour: string): Drawing {
  // The upright seams stop at y -40, six units below the top of the cushion, which is painted last
  // and hides their ends.
  const seam = line('M-44,-196V-40M44,-196V-40M-84,-110H84', shade(colour, 0.3), 4);
  // The two steel posts must come first: the headrest covers them down to y -248 and the backrest
  // from -240 on, so they show in the gap of 8 units between.
  return stack(
    cel(roundRect(-10, -262, 8, 40, 3), STEEL, { line: 4 }),
    cel(roundRect(12, -262, 8, 40, 3), STEEL, { line: 4 }),
    cel(roundRect(-46, -310, 92, 62, 26), colour),
    cel('M-84,0C-104,-90 -96,-180 -70,-224Q-60,-240 -36,-240H36Q60,-240 70,-224C96,-180 104,-90 84,0z', colour, {
      inside: seam,
    }),
    cel(roundRect(-104, -46, 208, 110, 30), light(colour, 0.14)),
  );
}

/** Inside a car, seen from the windscreen: people sit in it facing the player. */
const car: Plan = {
  wall: '#6E86B8',
  floor: '#59607E',
  accent: '#D9965A',
  // The view is towards the rear, so left and right are swapped against the car's own: the
  // steering wheel at x 770 is on the car's left, in front of `seatRight`.
  draw: ({ frame, wall: paint, floor: mats, accent }) => {
    const rear =
      'M300,-340H700Q724,-340 730,-316L756,-196Q760,-172 736,-172H264Q240,-172 244,-196L270,-316Q276,-340 300,-340z';
    // The pane starts at x -20, outside the picture, so its outer edge stays out of sight. Flipped
    // about `WIDTH`, the same shape and the same view serve the other side.
    const side = 'M-20,-344H176Q200,-344 196,-320L160,-150Q156,-130 136,-130H-20z';
    // The road widens from 160 at y -190 to 340 at y -150. Its near edge lies below the bottom of
    // the rear pane at -172, so it has no visible end inside the window.
    const road = stack(
      at(passing(620, 190), 190, -172),
      fill('M420,-190h160l90,40h-340z', '#8A86A8'),
      line('M500,-190v30', '#FFFFFF', 6),
    );
    const outside = stack(at(passing(240, 230), -30, -120), at(tree({ size: 0.7 }), 70, -120));
    // The rod goes under the pane, which covers the inner half of its width and leaves the outer
    // half as a frame. The sky colour is read at each drawing, so the glass follows the time of
    // day.
    const window = (shape: string, view: Drawing) =>
      stack(rod(shape, '#4A5070', 17, { line: 5 }), cel(shape, skyNow().low, { line: 3, shift: [0, 0], inside: view }));
    // The roof lining's edge bends from y -440 at the sides to -410 in the middle, which is just
    // where the string of the dice begins, so a new curve needs a new string. The lower panel is
    // painted after the windows and the mats after the panel, since each fill covers what lies
    // below its upper edge.
    return {
      back: [
        fill(path`M0,${-frame.up}h${WIDTH}v${frame.up + frame.down}h${-WIDTH}z`, light(paint, 0.3)),
        fill(path`M0,${-frame.up}H${WIDTH}V-440Q500,-380 0,-440z`, '#F3EBDD'),
        line(path`M0,-440Q500,-380 ${WIDTH},-440`, shade(paint, 0.3), 4),
        window(side, outside),
        at(window(side, outside), WIDTH, 0, { flip: true }),
        window(rear, stack(road, glint(300, -340, 300, 170))),
        fill(path`M0,-104H${WIDTH}V${frame.down}H0z`, paint),
        line(path`M0,-104H${WIDTH}`, INK, 5),
        fill(path`M0,120h${WIDTH}v${frame.down}h${-WIDTH}z`, mats),
      ],
      furniture: {
        backSeat: stack(
          cel(roundRect(214, -196, 572, 230, 44), accent, {
            inside: line('M404,-190V30M596,-190V30', shade(accent, 0.3), 5),
          }),
          cel(roundRect(216, -40, 568, 104, 30), light(accent, 0.2)),
        ),
        seatLeft: at(carSeat(light(accent, 0.2)), 226, 126),
        seatRight: at(carSeat(light(accent, 0.2)), 774, 126),
        gear: stack(
          rod('M500,120V40', STEEL, 9, { line: 5 }),
          cel(ellipse(500, 30, 22), C.red),
          cel(roundRect(440, 96, 120, 60, 18), '#4A5070'),
        ),
      },
      things: {
        police: onTop('oncoming-police-car', 74, 470, -178),
        baby: at(F.poster('车上有宝宝', { width: 108, height: 42, colour: C.orange }), 672, -300),
        freshener: stack(line('M392,-420V-372', INK, 5), hung('evergreen-tree', 56, 392, -346)),
        dice: stack(
          line('M500,-410V-352', INK, 5),
          hung('game-die', 46, 480, -330, { turn: -12 }),
          hung('game-die', 46, 524, -322, { turn: 14 }),
        ),
        bear: onTop('teddy-bear', 82, 500, -14),
        melon: onTop('watermelon', 62, 414, -12),
        cactus: onTop('cactus', 74, 592, -12),
        squirrel: onTop('chipmunk', 72, 226, 84),
        burger: onTop('hamburger', 52, 726, 78),
        drink: onTop('cup-with-straw', 56, 800, 78),
        duck: onTop('duck', 54, 600, -178),
        parking: hung('ticket', 50, 330, -300, { turn: -10 }),
        glove: onTop('boxing-glove', 54, 300, 80),
        cat: onTop('cat', 78, 360, -178),
        shoe: hung('high-heeled-shoe', 52, 620, 160, { turn: 20 }),
        sock: hung('socks', 50, 360, 170),
        hat: onTop('top-hat', 56, 774, -184),
        phone: hung('mobile-phone', 44, 440, 190, { turn: 60 }),
        dog: onTop('poodle', 84, 668, -8),
        handbag: onTop('handbag', 58, 346, -10),
        sunglasses: hung('sunglasses', 58, 226, -152),
        penguin: hung('penguin', 60, 60, -182),
      },
      front: {
        dashboard: stack(
          cel(path`M-20,${frame.down + 30}V236Q220,196 500,200T1020,236V${frame.down + 30}z`, '#3F4664', {
            shift: [0, 10],
          }),
          cel(roundRect(420, 222, 160, 58, 12), '#59607E', { line: 4 }),
          knob(446, 250, C.orange),
          knob(554, 250, C.orange),
          fill(roundRect(468, 234, 64, 32, 5), '#8FDCFF'),
          rod(ellipse(770, 300, 130, 88), '#6E7694', 24, { line: 5.5 }),
        ),
      },
    };
  },
};

export default { car };
