/** A terrace under an awning, on the last night of the holidays: everything has to grow up before morning, round somebody who sleeps. */
import {
  aquarium,
  at,
  basin,
  C,
  card,
  cel,
  centred,
  changing,
  creature,
  type Drawing,
  dyed,
  ellipse,
  fill,
  headOf,
  INK,
  LOOKS,
  line,
  live,
  lying,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  potLid,
  potted,
  prop,
  puddle,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * An umbrella's canopy with its origin in the middle of the scalloped lower edge. The colour fills
 * the cloth alone; the ribs keep their own pink. Both pictures of 4 use it at the same size, so it
 * is plainly the same umbrella before and after.
 */
const open = (colour: string) =>
  cel('M-74,0Q-70,-66 0,-70Q70,-66 74,0Q52,-16 37,0Q18,-16 0,0Q-18,-16 -37,0Q-52,-16 -74,0z', colour, {
    inside: line('M0,-68V0M-37,0Q-30,-44 0,-68M37,0Q30,-44 0,-68', '#C94F6E', 3),
  });
/**
 * Six joints of 44 stand on y 0, so the cane is 264 high. In the second picture of 4 it is drawn
 * over a canopy whose top lies at -130 - 70 * 1.1 = -207, which leaves 57 of cane sticking out
 * above.
 */
const bamboo = stack(
  [0, 1, 2, 3, 4, 5].map((i) => cel(roundRect(-12, -44 - i * 44, 24, 44, 5), i % 2 ? '#7FCB5A' : '#6FBF4A')),
  [-1, 1].map((side) =>
    cel(path`M${side * 10},-150q${side * 40},-30 ${side * 62},-4q${-side * 30},8 ${-side * 62},4z`, '#5CB04A'),
  ),
);
/**
 * The water comes first and the inhabitant after it, so whatever is put in lies in front of the
 * bowl and is not hidden by it.
 */
const bowl = (thing: Drawing) => stack(aquarium(104, []), thing);
/**
 * Each tail starts 6 right of the middle of its head and is drawn first, so the head covers the
 * root. The zeros in the destructuring never take effect here, since each pair has both numbers;
 * they only satisfy the type checker.
 */
const tadpoles = stack(
  [
    [-22, 0],
    [10, -12],
    [24, 14],
    [-6, 20],
  ].map(([x = 0, y = 0]) => stack(line(path`M${x + 6},${y}q10,-8 20,2`, INK, 5), fill(ellipse(x, y, 9, 7), INK))),
);
/** Of a bean: three leaflets and, at every other one, a pod. */
const beanLeaf = (turn: number, pod: boolean) =>
  stack(
    pod &&
      cel('M-5,0Q-18,26 -2,54Q12,28 6,0z', '#B9E07A', {
        line: 3,
        inside: fill(ellipse(-3, 14, 4) + ellipse(-3, 26, 4) + ellipse(-2, 38, 4), '#7FB84A'),
      }),
    at(
      stack(
        [-62, 62, 0].map((way) =>
          at(cel('M0,2C-17,-8 -13,-26 0,-34C13,-26 17,-8 0,2z', '#5CB04A', { line: 3 }), 0, 0, { turn: way }),
        ),
      ),
      0,
      0,
      { turn },
    ),
  );
/**
 * Leaves turn by 40 degrees from one to the next, from 0 to 200, and numbers 0, 2 and 4 carry a
 * pod. The turn reaches the leaflets but not the pod, so pods hang straight down on every leaf. In
 * the picture of 5 the pot is drawn after the vine and covers its foot.
 */
const vine = stack(
  rod('M0,0C-30,-60 34,-100 0,-160C-30,-210 26,-240 0,-290', '#5CB04A', 6),
  [
    [-24, -60],
    [26, -104],
    [-24, -196],
    [24, -236],
    [-6, -290],
    [22, -40],
  ].map(([x = 0, y = 0], i) => at(beanLeaf(i * 40, i % 2 === 0), x, y)),
);
/**
 * Risen dough has to come before the basin, whose rim then hides its lower edge at -30. Its curve
 * peaks at about -98, so the lid rides at -106 instead of -48. Exactly one of the two lids is
 * drawn, depending on `high`.
 */
const dough = (high: boolean) =>
  stack(
    high && [cel('M-56,-30C-110,-120 110,-120 56,-30z', '#FFF3DC'), at(potLid(124), 0, -106)],
    basin(140),
    !high && at(potLid(130), 0, -48),
  );
/**
 * The longer hand points up and the shorter one to the right, so it reads three o'clock. The bells
 * are drawn last and overlap the rim of the face.
 */
const clock4 = stack(
  cel(ellipse(0, 0, 27), '#FFFFFF'),
  line('M0,0V-15M0,0h11', INK, 4),
  cel(ellipse(-18, -24, 8), C.red, { line: 3 }),
  cel(ellipse(18, -24, 8), C.red, { line: 3 }),
);
/**
 * Fourteen rays at steps of 0.449 radians close one full circle, as 2π / 14 is about 0.449;
 * another number of rays needs another step, or a gap or an overlap appears. They start from (0,
 * -36), where the seed head sits. Once blown, a small bare knob remains on the same stalk and four
 * parachutes drift off to the right.
 */
const dandelion = (blown: boolean) =>
  stack(
    rod('M0,60V-30', '#7FCB5A', 6),
    blown
      ? [
          cel(ellipse(0, -34, 8), '#C9A86A', { line: 3 }),
          [
            [40, -70],
            [76, -100],
            [100, -50],
            [60, -20],
          ].map(([x = 0, y = 0]) =>
            stack(
              line(path`M${x},${y}v16`, '#FFFFFF', 4),
              line(path`M${x - 9},${y - 6}L${x},${y}L${x + 9},${y - 6}M${x},${y}v-10`, '#FFFFFF', 4),
            ),
          ),
        ]
      : stack(
          Array.from({ length: 14 }, (_, i) =>
            line(path`M0,-36L${Math.cos(i * 0.449) * 36},${-36 + Math.sin(i * 0.449) * 36}`, '#FFFFFF', 5),
          ),
          cel(ellipse(0, -36, 9), '#E8D7B0', { line: 3 }),
        ),
  );
/**
 * Shared by the lounger pictures and the banner, so that the sleeper looks the same in all of
 * them; the mood is the one thing changed from his usual look.
 */
const nuo: PersonOptions = { ...LOOKS.chengNuo, mood: 'sleep' };
/**
 * The legs come first and vanish behind the cushion. Its top edge is at -56, and whoever lies on
 * it is placed at -64 in each of the pictures, so a change of height here has to be carried over
 * to those.
 */
const lounger = stack(
  rod('M-150,-30L-166,4M150,-30L166,4', '#C98A4E', 8),
  cel(roundRect(-222, -56, 444, 34, 14), '#FFF3DC', {
    inside: fill([-180, -110, -40, 30, 100, 170].map((x) => path`M${x},-54h34v42h-34z`).join(''), '#4FB6C4'),
  }),
);
/**
 * Every third leaf, starting with number 0, is the fallen one and the others are maple. Kind and
 * turn follow from the index instead of chance, so the picture comes out alike each time. On the
 * banner, leaf 5 lands in column 1 and row 1, at (30, 62), as a maple leaf turned by 335 degrees.
 */
const leaf = (x: number, y: number, i: number, size = 58) =>
  prop(i % 3 ? 'maple-leaf' : 'fallen-leaf', size, { x, y, turn: i * 67, line: 3 });
/**
 * Its place is counted in the sleeper's own drawing, where it comes last and so lies over tree and
 * blanket of moss. The closing picture enlarges that drawing by 1.42 round (466, 1300), which
 * brings the stamp to about (653, 1132) on the screen.
 */
const stamped = at(
  stack(
    cel(ellipse(0, 0, 42), '#FFF6E3', { line: 4 }),
    line(ellipse(0, 0, 32), '#E0453A', 5),
    words('满分', 28, { colour: '#E0453A' }),
  ),
  132,
  -118,
  { turn: -12, scale: 0.86 },
);
/** A summer has gone over him. */
const mouldy = stack(
  lounger,
  at(lying(nuo), 0, -64),
  prop('mushroom', 54, { x: -204, y: -196, turn: -28 }),
  prop('mushroom', 40, { x: -168, y: -214, turn: -8 }),
);
/** In the morning a whole tree stands on him, with somebody living in it, and he has not grown. */
const overgrown = stack(
  lounger,
  at(lying(nuo), 0, -64),
  prop('mushroom', 50, { x: -204, y: -192, turn: -28 }),
  prop('mushroom', 38, { x: -170, y: -210, turn: -8 }),
  cel('M-72,-158q10,-16 26,-8q16,-14 30,0q18,-4 20,12q-8,16 -22,8q-12,12 -26,2q-22,4 -28,-14z', '#7FB85A', {
    line: 4,
  }),
  at(onFeet(prop('deciduous-tree', 290)), -32, -156),
  prop('hibiscus', 44, { x: -106, y: -330, line: 3 }),
  prop('hibiscus', 36, { x: 34, y: -390, line: 3 }),
  prop('empty-nest', 84, { x: -26, y: -298 }),
  prop('bird', 62, { x: -26, y: -332 }),
  prop('snail', 50, { x: 92, y: -170, flip: true }),
  stamped,
);
/**
 * The type of this object is also the parameter type of `box`, so a key added here is demanded of
 * every other palette passed to it.
 */
const NIGHT = { sky: '#34389A', wall: '#7468B0', floor: '#8F86C8', seam: '#7C73B8', glass: '#FFE3A0' };
/**
 * Used for the closing picture, where `box` also gets a higher awning (500 against 622) and a
 * slightly lower floor line (1060 against 1040).
 */
const DAWN = { sky: '#FFC9A8', wall: '#F6DDB4', floor: '#E5BE92', seam: '#D3A878', glass: '#CFEFF8' };
/** A terrace: bricks, an awning and boards; `floor` is where the wall ends, `roof` where the awning hangs. */
const box = ({ sky, wall, floor, seam }: typeof NIGHT, roof: number, end: number, ...onWall: (Drawing | false)[]) =>
  stack(
    fill('M0,0H1000V1750H0z', sky),
    fill(path`M0,${roof}H1000V1750H0z`, wall),
    line(
      Array.from({ length: 16 }, (_, i) => {
        // Scatters the bricks by remainders, so they look random but never move between drawings.
        // At night the height left over is 1040 - 622 - 110 = 308, so brick 4 gets x = 140 + 692 =
        // 832 and y = 692 + 388 % 308 = 772. The 110 keeps bricks clear of awning and floor; `end`
        // must exceed `roof` by more than that, since a remainder by zero gives NaN.
        const [x, y] = [140 + ((i * 173) % 720), roof + 70 + ((i * 97) % (end - roof - 110))];
        // One brick of 44 by 20, with a piece of seam running on for 30 from its upper right
        // corner. The strings are joined, so all sixteen are stroked as a single path.
        return path`M${x},${y}h44v20h-44zM${x + 44},${y}h30`;
      }).join(''),
      seam,
      4,
      { opacity: 0.6 },
    ),
    onWall,
    fill(path`M0,${end}H1000V1750H0z`, floor),
    line(
      [0, 1, 2, 3, 4, 5, 6].map((i) => path`M${500 + (i - 3) * 130},${end}L${500 + (i - 3) * 190},1400`).join(''),
      seam,
      4,
    ),
    Array.from({ length: 10 }, (_, i) =>
      cel(path`M${90 + i * 82},${roof - 44}h82v66q-41,36 -82,0z`, i % 2 ? '#FFF3DC' : '#E0455F', { line: 5 }),
    ),
    cel(path`M80,${roof - 58}h840v20h-840z`, '#F3C04E', { line: 5 }),
  );
/**
 * The beam is half transparent and lies beneath the lamp. The origin is in the handle, so that the
 * whole thing, light included, turns round the hand that holds it.
 */
const torch = stack(
  fill('M-8,14L-120,150H60L8,14z', '#FFF3A0', { opacity: 0.4 }),
  cel('M-9,-26h18v28l6,14h-30l6,-14z', '#5B6B8C', { line: 4 }),
);
/**
 * The handle is centred on the origin, where the hand grips it, and the foot has the same red as
 * the ring it leaves on the sleeper.
 */
const stampTool = stack(
  cel(roundRect(-9, -18, 18, 36, 7), '#C98A4E', { line: 4 }),
  cel(roundRect(-24, 14, 48, 20, 5), '#E0453A', { line: 4 }),
);

/**
 * The numbers under `changing` have to agree with those in the level's runs and in the scene's
 * things; there is no 13 in any of them. Each pair holds the picture before and the picture after.
 * What stays in both, such as the pot of 5 and 12 or the snail of 11, is built with the same
 * arguments, so that it does not jump when the pictures are swapped. In the excursion the sleeper
 * is drawn last, in front of the boy with the notebook.
 */
export default pictures('f23682', {
  bg: stack(
    ownScreen(
      box(
        NIGHT,
        622,
        1040,
        cel(roundRect(640, 690, 190, 176, 6), '#FFF6E6', { line: 5, inside: fill('M654,704H816V866H654z', '#FFE3A0') }),
        cel(roundRect(622, 860, 226, 18, 6), '#FFF6E6', { line: 5 }),
        cel(roundRect(164, 790, 150, 84, 8), '#DDE6F2', {
          line: 5,
          inside: line('M180,814h70M180,830h70M180,846h70', '#9FB0CC', 5),
        }),
        rod('M130,716Q500,742 870,716', '#FFF6E6', 3, { line: 2 }),
      ),
    ),
  ),
  token: clock4,
  banner: card.plain(
    stack(fill('M0,0H400V300H0z', '#FFC9A8')),
    [centred(headOf(nuo)), 128, 92, { scale: 0.92, turn: -90 }],
    [prop('snail', 66, { flip: true }), 130, 24],
    [stack(Array.from({ length: 12 }, (_, i) => leaf((i % 4) * 30, Math.floor(i / 4) * 62, i, 84))), 232, 40],
  ),
  guo: live('chengGuo', {
    mood: 'doubt',
    holds: [at(torch, 0, 0, { turn: 30 }), undefined],
    armsDo: [{ to: [-104, 168] }, undefined],
  }),
  diary: stack(
    cel(roundRect(-46, -32, 92, 64, 6), '#3FA7D6', { inside: line('M-34,-32V32', '#2B7FA8', 5) }),
    cel(roundRect(-26, -20, 62, 38, 5), '#FFFDF4', { line: 3 }),
    at(words('日记', 25), 5, -1),
    at(prop('pencil', 44), 44, -24),
  ),
  stone: prop('rock', 74),
  excursion: ownScreen(
    stack(
      box(DAWN, 500, 1060),
      // One who has it in writing.
      at(
        person({
          ...LOOKS.chengGuo,
          mood: 'smug',
          look: -1,
          armsDo: ['hips', 'hold'],
          holds: [undefined, prop('notebook', 92)],
        }),
        650,
        1130,
        { scale: 0.98 },
      ),
      at(overgrown, 466, 1300, { scale: 1.42 }),
    ),
  ),
  teacher: live('teacher', {
    mood: 'happy',
    look: -1,
    holds: [stampTool, undefined],
    armsDo: [{ to: [-130, 170] }, 'hips'],
  }),
  ...changing({
    1: [bowl(tadpoles), stack(aquarium(104, []), prop('frog', 88, { y: -66 }))],
    2: [prop('nest-with-eggs', 96), stack(prop('empty-nest', 96, { y: 16 }), prop('bird', 78, { y: -20 }))],
    3: [prop('bug', 80), prop('butterfly', 108)],
    4: [
      stack(
        line('M0,-190L-34,-10q-4,12 -14,4', INK, 9),
        at(open('#E8557A'), 0, -150, { scale: 1.1 }),
        cel('M4,0Q12,-46 28,-70Q44,-46 52,0z', '#C9A86A', {
          inside: stack(
            fill('M16,-46L28,-74L40,-46Q28,-38 16,-46z', '#7FCB5A'),
            line('M8,-14q20,12 40,0M14,-34q14,10 28,0', '#8A6A3A', 4),
          ),
        }),
      ),
      stack(at(open('#E8557A'), 0, -130, { scale: 1.1 }), bamboo),
    ],
    5: [
      potted(onFeet(prop('seedling', 36)), { width: 80 }),
      stack(at(vine, 0, -50), potted(onFeet(prop('seedling', 36)), { width: 80 })),
    ],
    6: [prop('grapes', 90), at(dyed(prop('grapes', 58), '#9A5A6E'), 0, 0)],
    7: [dough(false), dough(true)],
    8: [stack(fill(ellipse(0, 0, 52), '#34389A'), prop('crescent-moon', 92)), prop('full-moon', 122)],
    9: [
      prop('ph:popsicle', 96, { tint: '#FF86AE', second: '#FFC3D6' }),
      stack(puddle(120, '#FF9FC0'), at(cel(roundRect(-7, -32, 14, 64, 6), '#E9C98A'), 0, -10, { turn: 64 })),
    ],
    10: [dandelion(false), dandelion(true)],
    11: [
      prop('snail', 76, { flip: true }),
      stack(prop('chequered-flag', 66, { x: 50, y: -20 }), prop('snail', 76, { flip: true })),
    ],
    12: [
      potted(
        onFeet(
          stack(
            prop('deciduous-tree', 120),
            prop('hibiscus', 40, { x: -10, y: -20, line: 3 }),
            prop('hibiscus', 34, { x: 26, y: 4, line: 3 }),
          ),
        ),
        { width: 74 },
      ),
      potted(
        onFeet(
          stack(
            prop('deciduous-tree', 120),
            stack(
              cel(ellipse(0, 0, 42), '#E0453A'),
              cel('M-26,2Q0,-14 26,2Q0,34 -26,2z', '#FFF3DC', {
                inside: fill([-16, -5, 6, 16].map((x) => ellipse(x, 5, 5)).join(''), '#C8203A'),
              }),
              cel('M-12,-40l4,-14l8,8l8,-8l4,14z', '#E0453A'),
            ),
          ),
        ),
        { width: 74 },
      ),
    ],
    14: [creature('程诺', stack(lounger, at(lying(nuo), 0, -64))), mouldy],
  }),
});
