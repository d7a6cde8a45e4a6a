/** A cave with an opening to the valley. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  groundShadow,
  INK,
  light,
  line,
  path,
  shade,
  stack,
  WOOD,
} from '../../draw/index.ts';
import { heavens, hill, tree } from '../outdoors.ts';
import { setting } from '../setting.ts';
import { WIDTH } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';

/** Dripstone hanging from the ceiling; each by its middle, width and length. */
function dripstone(teeth: [x: number, width: number, length: number][], colour: string): Drawing {
  // The root sits 60 above the origin and the tip `l` below it. `[180, 90, 120]` is 90 wide around
  // x 180; with the whole row placed at y -500, it starts at -560 and its tip is at -380. The
  // control points lie close to the middle, which pulls the sides in to a thin point.
  return stack(
    teeth.map(([x, w, l]) =>
      cel(
        path`M${x - w / 2},-60Q${x - w * 0.14},${l * 0.4} ${x},${l}Q${x + w * 0.14},${l * 0.4} ${x + w / 2},-60z`,
        colour,
        { shift: [-7, 0] },
      ),
    ),
  );
}

/** A heap of round boulders; origin at its foot. */
function boulders(size: number, colour: string): Drawing {
  // `r` is half the width at the foot, which stays on y 0, so stones of different size share one
  // ground line.
  const stone = (x: number, r: number, tone: string) =>
    cel(
      path`M${x - r},0Q${x - r * 1.1},${-r * 0.9} ${x - r * 0.4},${-r * 1.16}Q${x + r * 0.5},${-r * 1.3} ${x + r * 0.9},${-r * 0.6}Q${x + r * 1.1},${-r * 0.2} ${x + r},0z`,
      tone,
      { shift: [-7, -6] },
    );
  // The biggest stone is painted first and the smallest last and lightest, so that it seems to lie
  // in front. For size 190 the radii are 76, 57 and 38, and the heap reaches from about x -118 to
  // 114.
  return stack(
    groundShadow(size * 1.3),
    stone(-size * 0.22, size * 0.4, colour),
    stone(size * 0.3, size * 0.3, light(colour, 0.14)),
    stone(size * 0.02, size * 0.2, light(colour, 0.24)),
  );
}

/** Dark rock at the left edge, between the viewer and the cave. */
function nearRock(up: number, down: number, colour: string): Drawing {
  // The last bend ends at y 300 at the latest and a straight edge leads on to `down`, so a tall
  // frame does not stretch the curve. With `down` 260 the bend ends at 260 and the straight part
  // has no length.
  return fill(
    path`M0,${-up}H150Q110,${-up + 90} 92,-340Q110,-260 62,-200Q28,-120 40,-30Q10,60 34,140Q70,220 60,${Math.min(down, 300)}V${down}H0z`,
    colour,
  );
}

/** A cave with an opening to the valley: treasure, bats, a camp fire. */
const cave: Plan = {
  wall: '#8C7FA8',
  floor: '#A793B0',
  accent: C.yellow,
  draw: ({ frame, wall: rock, floor: ground }) => {
    // The opening reaches y 6, a little below the floor line at 0, so the ground painted later
    // closes its lower edge without a gap.
    const hole =
      'M336,6C322,-60 352,-96 330,-160C344,-240 420,-250 452,-306C520,-330 600,-312 626,-262C690,-232 664,-160 684,-110C672,-60 690,-30 668,6z';
    const cracks = path`M210,-330l30,44l-14,40M800,-300l-26,50l20,34M250,-120l34,30M770,-110l-30,24l8,30`;
    // The near rock takes the strongest shade, 0.52 against 0.16 for the dripstones, which sets it
    // in front of the cave.
    const near = shade(rock, 0.52);
    const valley = stack(
      at(heavens(300, 200, 0.5), 350, -300),
      hill(
        [
          [300, -60],
          [430, -120],
          [560, -50],
          [700, -100],
        ],
        40,
        '#9ADB7A',
      ),
      at(tree({ size: 0.34 }), 420, -60),
      at(tree({ size: 0.26, colour: '#4FB88A' }), 452, -58),
    );
    // One drawing is used twice, as `fire` in the furniture and beside its glow in `lights`, so a
    // move here moves both. The glow at 250, 60 and the `soup` at 250, 30 have their own
    // coordinates and must follow by hand.
    const campfire = onFloor('ph:campfire', 104, 250, 112, { tint: C.orange, second: WOOD.rail });
    // Two entries are conditions: outside 'day', or with `frame.up` at 600 or less, they put
    // `false` in the list instead of a drawing. The opening is outlined twice on one path, 9 wide
    // in light rock and then 4 wide in ink, which leaves a pale rim on both sides of the ink. The
    // ground follows, and the beam of daylight has to come after it to lie on the floor.
    return {
      back: [
        fill(path`M0,${-frame.up}h${WIDTH}v${frame.up}h${-WIDTH}z`, rock),
        fill(ellipse(210, -230, 110, 80) + ellipse(830, -320, 120, 84) + ellipse(790, -90, 96, 60), light(rock, 0.14)),
        line(cracks, shade(rock, 0.34), 6),
        cel(hole, skyNow().low, { shade: light(skyNow().high, 0.2), shift: [0, 0], inside: valley }),
        line(hole, light(rock, 0.3), 9),
        line(hole, INK, 4),
        fill(path`M0,0h${WIDTH}v${frame.down}h${-WIDTH}z`, ground),
        line(path`M0,2C120,-10 230,8 336,4M668,4C780,-8 900,8 1000,2`, INK, 5),
        setting().time === 'day' && fill(path`M340,2H668L770,236H210z`, '#FFF6C9', { opacity: 0.26 }),
        fill(
          path`M0,2h${WIDTH}v140h${-WIDTH}z`,
          gradient([
            ['#5A2A78', 0.26],
            ['#5A2A78', 0],
          ]),
        ),
        fill(
          [
            [150, 90],
            [420, 60],
            [640, 150],
            [850, 70],
            [300, 200],
            [820, 220],
            [520, 240],
          ]
            .map(([x = 0, y = 0]) => ellipse(x, y, 34, 9))
            .join(''),
          shade(ground, 0.12),
        ),
        frame.up > 600 && fill(path`M0,${-frame.up}h${WIDTH}V-500h${-WIDTH}z`, shade(rock, 0.2)),
        at(
          dripstone(
            [
              [180, 90, 120],
              [262, 60, 60],
              [350, 80, 110],
              [470, 56, 40],
              [640, 64, 62],
              [740, 84, 130],
              [826, 60, 70],
            ],
            shade(rock, 0.16),
          ),
          0,
          -500,
        ),
        nearRock(frame.up, frame.down, near),
        at(nearRock(frame.up, frame.down, near), WIDTH, 0, { flip: true }),
      ],
      furniture: {
        bear: onTop('bear', 84, 880, -26),
        boulders: at(boulders(190, light(rock, 0.1)), 150, 52),
        bouldersRight: at(boulders(170, light(rock, 0.1)), 850, 44),
        chest: onFloor('treasure-chest', 136, 742, 92),
        fire: campfire,
      },
      things: {
        soup: onTop('pot-of-food', 66, 250, 30),
        bat: hung('bat', 84, 240, -316),
        batSmall: hung('bat', 58, 742, -240, { flip: true }),
        web: hung('spider-web', 120, 880, -410, { line: 0 }),
        spider: hung('spider', 54, 838, -330),
        crown: onTop('crown', 54, 748, -42),
        gem: onFloor('gem-stone', 50, 656, 108),
        coin: onFloor('coin', 40, 822, 122),
        ring: onFloor('ring', 40, 690, 134),
        scroll: onFloor('scroll', 64, 400, 226, { turn: -8 }),
        compass: onFloor('compass', 42, 464, 238),
        backpack: onFloor('backpack', 84, 168, 176),
        torch: onFloor('flashlight', 58, 246, 212, { turn: 70 }),
        boot: onFloor('hiking-boot', 56, 322, 168),
        snake: onFloor('snake', 72, 776, 206),
        mushroom: onFloor('brown-mushroom', 50, 130, 90),
        bone: onFloor('bone', 60, 600, 226, { turn: 20 }),
        skull: onFloor('skull', 52, 896, 176),
        pickaxe: onFloor('pick', 96, 930, 88),
        snail: onFloor('snail', 48, 690, 240),
        trex: onFloor('t-rex', 74, 560, 4),
        lamp: onTop('diya-lamp', 54, 104, -42),
        crystal: onFloor('crystal-ball', 56, 86, 240),
      },
      lights: [at(glow(210, '#FFB35C'), 250, 60), campfire],
    };
  },
};

export default { cave };
