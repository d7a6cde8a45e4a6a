/** From a child's stool: the new one in class is "a little big for five", and ends somewhere above the ceiling. */
import {
  at,
  C,
  cel,
  creature,
  ellipse,
  fill,
  guest,
  INK,
  line,
  live,
  note,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  polygon,
  poster,
  prop,
  rod,
  roundRect,
  stack,
  stool,
  words,
} from '../../../../kit/index.ts';

/**
 * Legs, arms, both tails, trunk, head and the bent neck share this green. In `bent` a patch of it
 * hides the outline where neck and trunk meet, so a change of shade in one place alone would make
 * the patch show.
 */
const GREEN = '#6CBF5A';
/**
 * Used for the belly, the lower face and the stripe down the bent neck. In `bent` these lie over
 * one another at the chest, so they have to be the same tone.
 */
const BELLY = '#CDEBA0';
/**
 * `mother` and find 12 spread this first and then add their own mood and arms, so both are plainly
 * the same hen. Keys written after the spread win over those in here.
 */
const HEN: PersonOptions = { animal: 'hen', sex: 'f', outfit: 'flowered', weight: 0.5 };
/**
 * The riders on the neck in `bent` are taken from here by index, one for each of the three places
 * there. The first is also `kid1` and the child on the banner, so a new order changes who they
 * are.
 */
const KIDS: readonly PersonOptions[] = [
  { age: 'child', hair: 'twin', sex: 'f', outfit: 'kid', colour: C.pink },
  { age: 'child', hair: 'spiky', outfit: 'kid', colour: C.blue },
  { age: 'child', hair: 'bob', sex: 'f', outfit: 'kid', colour: C.orange },
];

/**
 * Both states keep the same frame, from -94 to 94 across, and the scene sets them on one spot, so
 * swapping them moves nothing but the leaves. Closed, each leaf is 76 wide with a gap of 4 in the
 * middle. Open, the leaves hinge at 78 on either side and lean out to 112, past the frame, with
 * the outer edge lower than the hinge so that they seem to swing towards the viewer.
 */
const doors = (open: boolean) =>
  stack(
    cel(roundRect(-94, -180, 188, 350, 6), '#FFF6E3'),
    open
      ? [
          fill(roundRect(-78, -164, 156, 334, 3), '#FFE9BC'),
          cel(polygon([-78, -164], [-112, -146], [-112, 184], [-78, 170]), '#F2A65A'),
          cel(polygon([78, -164], [112, -146], [112, 184], [78, 170]), '#F2A65A'),
        ]
      : [
          cel(roundRect(-78, -164, 76, 334, 3), '#F2A65A'),
          cel(roundRect(2, -164, 76, 334, 3), '#F2A65A'),
          cel(ellipse(-14, 10, 8), C.yellow),
          cel(ellipse(16, 10, 8), C.yellow),
          prop('sun', 44, { x: -40, y: -90, line: 3 }),
          prop('rainbow', 44, { x: 40, y: -90, line: 3 }),
        ],
  );
/**
 * One blade is written once and mirrored by `side`, which multiplies the x values alone. The
 * blades begin 16 from the middle and the hub, 24 wide to each side, is drawn last to cover their
 * inner ends. Hung at y 96, the rod of 90 begins at y 6, just under the top edge.
 */
const fan = stack(
  rod('M0,-90V0', '#C9D3E2', 7, { line: 3.5 }),
  [-1, 1].map((side) =>
    cel(
      path`M${side * 16},-4Q${side * 70},-26 ${side * 140},-8Q${side * 146},6 ${side * 130},12Q${side * 70},16 ${side * 16},10z`,
      '#F2D3A4',
    ),
  ),
  cel(ellipse(0, 2, 24, 18), '#C9D3E2'),
);
/**
 * Painted from back to front: the lower wall goes over the full one, and the white skirting over
 * both. That strip is 16 thick around y 518, so it covers 510 to 526 and closes the gap between
 * the wall, which ends at 520, and the floor, which starts at 526. The board lines spread as they
 * come forward, which gives the floor its depth.
 */
const classroom = ownScene(
  fill(path`M0,0H1000V520H0z`, '#FFF1CC'),
  fill(path`M0,330H1000V520H0z`, '#A9DDD0'),
  line('M0,330H1000', '#FFFFFF', 13),
  line('M0,518H1000', '#FFFFFF', 16),
  fill(path`M0,526H1000V780H0z`, '#F2B98C'),
  line(
    'M0,596H1000M0,676H1000M300,528L210,780M470,528L450,780M640,528L690,780M820,528L920,780M150,528L0,780',
    '#E0A274',
    5,
  ),
  cel(ellipse(400, 690, 330, 62), '#FF9AB0', { inside: line(ellipse(400, 690, 300, 48), '#FFD3DD', 7) }),
  at(fan, 630, 96),
);

/** Tail, legs and arms: the arms come out from behind the belly. */
const limbs = [
  [-1, 1].map((side) =>
    stack(
      cel(
        path`M${side * 44},-330H${side * 160}V-40Q${side * 172},0 ${side * 104},0Q${side * 30},0 ${side * 44},-40z`,
        GREEN,
      ),
      [-34, 0, 34].map((x) => cel(path`M${side * 104 + x - 13},2q0,-24 13,-24q13,0 13,24z`, '#FFF6E3', { line: 4 })),
    ),
  ),
  [-1, 1].map((side) =>
    stack(
      [-14, 0, 14].map((x) => cel(path`M${side * 238 + x - 6},-362l6,26l6,-26z`, '#FFF6E3', { line: 4 })),
      rod(path`M${side * 150},-470Q${side * 250},-460 ${side * 238},-376`, GREEN, 38, { line: 5.5 }),
    ),
  ),
];
/**
 * Lies flat on the floor and belongs to `bent`; `body` has `wagging` in its place. Its root,
 * around x 70 to 110, sits inside the right leg, so it has to be stacked before `limbs` to be
 * covered there.
 */
const tail = cel('M110,-170C210,-190 240,-90 330,-44C250,10 130,0 70,-50z', GREEN);
/** Behind the wall of bricks its end stands up. */
const wagging = cel('M100,-190C190,-200 262,-150 240,-262Q262,-300 292,-268C344,-110 260,10 70,-40z', GREEN, {
  inside: line('M262,-250C290,-150 250,-80 190,-60', '#4E9A44', 7),
});
/** Belly and neck, which begins so high. */
const trunk = (top: number) =>
  cel(
    path`M-86,${top}V-620C-190,-590 -216,-500 -206,-400C-196,-270 -110,-214 0,-214C110,-214 196,-270 206,-400C216,-500 190,-590 86,-620V${top}z`,
    GREEN,
    {
      inside: fill(
        path`M-50,${top - 20}V-600C-130,-560 -150,-480 -140,-400C-130,-300 -70,-240 0,-240C70,-240 130,-300 140,-400C150,-480 130,-560 50,-600V${top - 20}z`,
        BELLY,
      ),
    },
  );
/** All that fits into the room. */
const body = stack(wagging, limbs, trunk(-1100));
/**
 * Kept apart from the body because the head is above the ceiling at first. The scene sets it at
 * (612, 598), over the end of the bent neck: 402 across and 250 up at scale 0.72 from (322, 700)
 * comes to about (611, 520). Move one and the other must follow. The pupils sit 6 left and 8 below
 * the middle of the eyes, so it looks down to the left. The cheeks are two outlines joined into
 * one path, so a single fill paints both.
 */
const face = stack(
  cel('M-130,0C-134,-90 -60,-124 10,-120C96,-116 136,-66 128,4C120,66 50,96 -30,88C-100,82 -126,50 -130,0z', GREEN, {
    inside: fill(ellipse(-6, 62, 120, 48), BELLY),
  }),
  [-46, 50].map((x) =>
    stack(
      cel(ellipse(x, -34, 27, 31), '#FFFFFF', { line: 5 }),
      fill(ellipse(x - 6, -26, 15), INK),
      fill(ellipse(x - 1, -34, 5), '#FFFFFF'),
    ),
  ),
  cel('M-64,24Q0,40 66,20Q50,74 0,74Q-48,74 -64,24z', '#8C2F4A', { inside: fill(ellipse(0, 72, 34, 18), '#FF8FA8') }),
  fill(ellipse(-92, 14, 19, 12) + ellipse(96, 10, 19, 12), '#FF7E79', { opacity: 0.6 }),
  cel('M-96,-96C-90,-168 84,-172 92,-100Q0,-132 -96,-96z', C.yellow),
);
/** Three toes with claws. */
const print = (colour: string) =>
  stack(
    fill(ellipse(0, 10, 19, 14), colour),
    [-34, 0, 34].map((turn) => at(fill('M-8,-4Q-10,-30 0,-44Q10,-30 8,-4z', colour), 0, 6, { turn })),
  );
/**
 * The same `print` is in the register in green, so the two finds tell of one foot. In the scene
 * the towel lies over this. The slab is 86 wide to each side and the towel 100, so nothing peeps
 * out; a wider slab would.
 */
const clay = stack(
  cel('M-86,18Q-70,-38 0,-36Q76,-38 86,18Q0,50 -86,18z', '#5FB8E8'),
  at(print('#2F7FA8'), 0, 8, { scale: 1.15 }),
);
/**
 * The strap comes first, since its ends at 14 to each side disappear under the cap, which reaches
 * 15.
 */
const bottle = stack(
  line('M-14,-34Q0,-76 14,-34', INK, 5),
  cel(roundRect(-24, -22, 48, 70, 12), C.blue, { inside: fill(ellipse(0, 12, 13), '#FFFFFF') }),
  cel(roundRect(-15, -36, 30, 18, 5), C.red),
);
/**
 * Five bricks across and four up, at steps of 36 and 28. With `whole` false four are left out: the
 * middle one of the second row and the three inner ones of the third, that is (r 1, c 2) and (r 2,
 * c 1 to 3). The others keep place and colour, so the scene can put `wall` and find 6 on one spot
 * and only the hole appears. Colours run in diagonals because they go by r + c; the fallback to
 * red is there for the type, as the index stays within 0 to 3.
 */
const bricks = (whole: boolean) =>
  stack(
    [0, 1, 2, 3].map((r) =>
      [0, 1, 2, 3, 4].map((c) =>
        !whole && r > 0 && r < 3 && c > 0 && c < 4 && !(r === 1 && c !== 2)
          ? false
          : cel(
              roundRect(c * 36 - 90, r * 28 - 56, 34, 26, 4),
              [C.red, C.blue, C.yellow, C.green][(r + c) % 4] ?? C.red,
              { line: 4 },
            ),
      ),
    ),
  );
/**
 * The teacher holds this very picture, and the scene marks find 5 as a painted area of 80 by 100
 * over it. If her arm, place or scale changes, that area has to move too.
 */
const register = stack(
  note([], { width: 104, height: 120 }),
  at(words('签到', 30), 0, -36),
  at(print('#3D8A4A'), 0, 24, { scale: 0.9 }),
);

/**
 * Drawn around its own middle, so that it can be a find of its own and also be worn in `bent`. The
 * zigzag hem and the dark line down the front are the burst seams; the line is given as `inside`,
 * part of the cloth and not a layer above it.
 */
const smock = stack(
  line('M-70,-44Q0,-96 70,-44', INK, 7),
  cel('M-84,-46L-30,-56Q0,-36 30,-56L84,-46L96,44L60,34L44,58L14,30L-10,60L-38,34L-66,54L-98,42z', '#7FC4F0', {
    inside: line('M0,-44L-16,-14L12,8L-6,40', INK, 6),
  }),
  cel(ellipse(58, -14, 9), C.yellow, { line: 4 }),
);
/**
 * Like the smock it serves twice, as find 9 and on the chest in `bent`. The red band stops at -14
 * to leave room for the words.
 */
const tag = stack(
  cel(roundRect(-66, -32, 132, 64, 12), '#FFFFFF'),
  fill(path`M-62,-28H62V-14H-62z`, C.red),
  at(words('我很小', 35), 0, 8),
);
/** He bends down, and everybody else has a slide. */
const NECK = 'M0,-600C0,-760 220,-780 320,-610C370,-510 402,-400 402,-250';
/** Five fingers: any child's. */
const hand = stack(
  fill(ellipse(0, 12, 20, 18), '#FF6FA8'),
  [-44, -16, 10, 34].map((turn) => at(fill(roundRect(-6, -42, 12, 34, 6), '#FF6FA8'), 0, 8, { turn })),
  at(fill(roundRect(-6, -34, 12, 28, 6), '#FF6FA8'), 4, 16, { turn: 78 }),
);
/**
 * Smock, tag and hand repeat where the scene has them on `dino`, who stands at y 690 with scale
 * 0.82: 512 × 0.82 is 420, and 690 - 420 gives the smock's 270. Their 1.22 is 1 / 0.82, which
 * keeps them in proportion to the body. The order matters at the chest: the neck's rod brings an
 * outline, the two patches wipe it away at the joint, and the pale stripe goes over them. The
 * children's turns grow from 18 to 44 as the neck gets steeper.
 */
const bent = stack(
  tail,
  limbs,
  trunk(-622),
  rod(NECK, GREEN, 164, { line: 6.5 }),
  fill('M-80,-632H80V-560H-80z', GREEN),
  fill('M-50,-612H50V-520H-50z', BELLY),
  line(NECK, BELLY, 100),
  at(smock, 0, -512, { scale: 1.22 }),
  at(tag, 0, -388, { scale: 1.22 }),
  at(hand, 59, -278, { scale: 1.22, turn: -12 }),
  (
    [
      [176, -796, 18],
      [292, -668, 28],
      [366, -542, 44],
    ] as const
  ).map(([x, y, turn], i) =>
    at(
      person({
        ...KIDS[i],
        side: 'right',
        mood: i === 1 ? 'shock' : 'laugh',
        pose: 'floor',
        armsDo: ['up', 'up'],
        shadow: false,
      }),
      x,
      y,
      { turn, scale: 0.62 },
    ),
  ),
);

/**
 * Names are the keys by which the scene places its pictures, and the numbers are the finds. `dino`
 * and `face` carry the same name, being two ends of one creature. Pictures that replace or cover
 * each other, such as `men1` and `men2` or `wall` and 6, are drawn to the same measure, so change
 * them in pairs.
 */
export default pictures('f20825', {
  bg: classroom,
  dino: creature('插班生', body),
  here: stack(
    cel('M-62,-30Q0,-56 62,-30Q84,0 62,32Q0,54 -62,32Q-84,0 -62,-30zM-66,-26L-152,-90L-34,-42z', '#FFFFFF'),
    at(words('到！', 44), 4, 2),
  ),
  teacher: live('teacher', {
    mood: 'happy',
    look: -1,
    tilt: -8,
    armsDo: ['hips', { to: [30, 190] }],
    holds: [undefined, at(register, 0, -10, { scale: 0.9 })],
  }),
  kid1: guest('小朋友', { ...KIDS[0], mood: 'shock', back: false, look: 1, pose: 'cheeks' }),
  dinoMum: guest('恐龙阿姨', {
    animal: 'dinosaur',
    sex: 'f',
    outfit: 'flowered',
    mood: 'happy',
    look: -1,
    shadow: false,
  }),
  crocMum: guest('鳄鱼阿姨', {
    animal: 'crocodile',
    sex: 'f',
    outfit: 'dress',
    colour: C.purple,
    mood: 'smug',
    look: -1,
    shadow: false,
  }),
  bent,
  face: creature('插班生', face),
  mother: guest('母鸡妈妈', {
    ...HEN,
    mood: 'love',
    look: 1,
    armsDo: [undefined, { to: [120, 236] }],
    holds: [prop('handbag', 90, { y: 40 })],
  }),
  seat: stool({ width: 96 }),
  chart: stack(
    cel(roundRect(-26, -120, 52, 240, 6), '#FFFFFF', {
      inside: line([0, 1, 2, 3, 4, 5, 6, 7].map((i) => path`M-30,${i * 28 - 100}h${i % 2 ? 22 : 34}`).join(''), INK, 4),
    }),
    at(words('1米2', 21, { colour: C.red }), 0, -132),
  ),
  hand,
  bench: stack(cel(roundRect(-66, 0, 132, 18, 6), '#FFCB5A'), rod('M-50,18V62M50,18V62', '#E8A03A', 7, { line: 4 })),
  banner: poster(
    '#FFB54A',
    'dots',
    [at(face, 0, 0, { scale: 0.8 }), 190, 112],
    [person({ ...KIDS[0], mood: 'laugh', look: 1, pose: 'cheer', shadow: false }), 44, 236, { scale: 0.56 }],
  ),
  towel: cel(
    'M-100,30Q-92,-52 0,-50Q94,-52 100,30Q80,46 60,32Q40,48 20,34Q0,50 -20,34Q-40,48 -60,32Q-80,46 -100,30z',
    '#FFFFFF',
    {
      shade: '#D9D3EC',
      inside: line('M-100,8Q0,-14 100,8M-96,-6Q0,-28 96,-6', C.teal, 6),
    },
  ),
  men1: doors(false),
  men2: doors(true),
  // One bite, tooth by tooth, and the crumbs.
  1: stack(
    cel(
      'M-80,-34H80V14H52Q54,-2 38,-4Q38,-20 21,-18Q14,-30 0,-25Q-14,-30 -21,-18Q-38,-20 -38,-4Q-54,-2 -52,14H-80z',
      '#C98A4E',
      {
        inside: line('M-80,-22H80', '#E0AE72', 5),
      },
    ),
    [
      [-24, 12],
      [4, 20],
      [26, 8],
    ].map(([x = 0, y = 0]) => cel(path`M${x - 6},${y}l6,-6l7,5l-4,7z`, '#E8B77C', { line: 3 })),
  ),
  2: clay,
  3: bottle,
  4: stack(
    [0, 1, 2, 3].map((i) =>
      at(
        stack(
          cel(roundRect(-46, -14, 92, 34, 8), [C.pink, C.teal, C.yellow, C.purple][i] ?? C.pink),
          cel(roundRect(-42, -24, 28, 18, 6), '#FFFFFF'),
        ),
        (i % 2) * 98 - 48,
        Math.floor(i / 2) * 40 - 16,
      ),
    ),
  ),
  5: register,
  wall: bricks(true),
  6: bricks(false),
  7: stack(
    cel(polygon([-40, 10], [40, 10], [30, 66], [-30, 66]), '#C9654A'),
    rod('M0,10V-60M0,-16l24,-22M0,-34l-22,-18', '#A8683C', 8),
  ),
  8: smock,
  9: tag,
  10: stack(cel(ellipse(0, 18, 54, 15), '#FFFFFF', { shade: '#D9D3EC' }), prop('poultry-leg', 68, { y: -10 })),
  11: stack(
    cel(roundRect(-66, -56, 132, 112, 4), '#FFFFFF'),
    prop('house', 34, { x: -34, y: 30, line: 3 }),
    prop('sauropod', 86, { x: 16, y: 0, line: 3 }),
    [-58, 58].map((x) => cel(roundRect(x - 10, -64, 20, 12, 2), C.yellow, { line: 3 })),
  ),
  12: at(person({ ...HEN, mood: 'happy', holds: [prop('handbag', 90, { y: 40 })], shadow: false }), 0, 0, {
    scale: 0.46,
  }),
});
