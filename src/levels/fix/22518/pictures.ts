/** A village pond on a morning in May: a boat made of a water tank, its crew, and several ducks. */
import {
  at,
  C,
  cel,
  clipTo,
  cottage,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  line,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  stack,
  willow,
  words,
} from '../../../../kit/index.ts';

/** A water tank on end, as high as the picture, with room for depths that no pond has. */
const DEPTHS = ['100米', '50米', '10米', '30厘米'];
/**
 * Stands on y 0 and grows upwards. The rivets are two rows of six, each row 18 above its seam.
 * DEPTHS is paired by index with the list of heights, from '100米' at -366 down to '30厘米' at -34; a
 * fifth depth without a height of its own would fall to 0, the ground line. The portholes are not
 * part of it: the pictures tank and dived both add them, at 46,-286 and 46,-106, so these places
 * must be changed in both.
 */
const tank = stack(
  rod('M70,-470V-530H126', '#C9CEDF', 14),
  cel(roundRect(-76, -478, 152, 40, 12), '#E8505A'),
  cel('M-160,-20V-370Q-160,-444 0,-444T160,-370V-20Q160,0 140,0H-140Q-160,0 -160,-20z', '#8FA9BE', {
    inside: stack(
      line('M-170,-310H170M-170,-150H170', '#6A7F96', 6),
      fill([-328, -168].flatMap((y) => [-130, -78, -26, 26, 78, 130].map((x) => ellipse(x, y, 5))).join(''), '#5A6E84'),
    ),
  }),
  // What the kitchen and the pigsty could spare.
  at(
    stack(
      cel(roundRect(-54, -34, 108, 68, 6), '#F2C14E', { line: 4 }),
      at(words('猪饲料', 30, { colour: '#8A4F2A' }), 0, 0),
      fill([-46, 46].flatMap((x) => [-26, 26].map((y) => ellipse(x, y, 4))).join(''), '#8A4F2A'),
    ),
    -74,
    -196,
    { turn: -8 },
  ),
  at(stack(cel(ellipse(0, 0, 46), '#E8505A', { line: 4 }), cel(ellipse(0, 0, 11), '#3D3550', { line: 4 })), 122, -196),
  rod('M160,-76H206V-50', '#C9CEDF', 13),
  rod('M182,-76V-98M164,-100H200', '#E8505A', 9),
  DEPTHS.map((depth, i) =>
    at(
      stack(line('M0,0H34', '#FFFFFF', 7), at(words(depth, 26, { colour: '#FFFFFF', line: 5 }), 74, -2)),
      -152,
      [-366, -262, -120, -34][i] ?? 0,
    ),
  ),
  at(words('一号', 30, { colour: '#FFF3A8', line: 5 }), 0, -458),
);
/**
 * One path is both the pane and the clip for whatever looks out, so a face cannot spill over the
 * brass ring, which is 14 wide. Without an argument the pane stays empty. The glint comes last, to
 * lie over the face. At scale 1.24 the ring's radius is about 79, so two portholes 180 apart keep
 * some 21 between them.
 */
const porthole = (inside?: Drawing) => {
  const glass = ellipse(0, 0, 50);
  return stack(
    cel(ellipse(0, 0, 64), '#C9A227'),
    cel(glass, '#BFE8F7', { line: 4 }),
    inside && clipTo(inside, glass),
    line('M-30,-14q8,-18 24,-22', '#FFFFFF', 6),
  );
};
/** Whoever holds his breath, and for how long now: cheeks like balloons, lips tight. */
const breathless = (look: PersonOptions) =>
  stack(
    at(head({ mood: 'shock', ...look, face: { mouth: 'flat' } }), 0, -12, { scale: 0.66 }),
    [-27, 27].map((x) => cel(ellipse(x, 22, 21, 18), '#FFC3A6', { line: 3.5 })),
    [-30, 30].map((x) => fill(ellipse(x, 22, 11, 9), '#FF8E86', { opacity: 0.8 })),
    cel(ellipse(0, 26, 9, 7), '#D9505A', { line: 3 }),
    line('M-5,26h10', '#8A2A38', 3),
  );
/**
 * Shared by the standing mate and the face in the upper porthole, so that both are recognisably
 * one person.
 */
const MATE: PersonOptions = { hair: 'crew', outfit: 'sailor', legs: '#5A6FA8' };
/**
 * Has no mood of its own: breathless spreads the look after its 'shock', so a mood set here would
 * also replace the expression in the porthole and on the banner. The standing cook adds 'happy'
 * himself.
 */
const COOK: PersonOptions = { hair: 'bald', outfit: 'trunks', shoes: 'bare', weight: 0.5 };
/**
 * A spread replaces the list wears as a whole, which is why the saluting captain names the
 * moustache again beside his peaked cap.
 */
const CAPTAIN: PersonOptions = {
  age: 'old',
  hair: 'crew',
  hairColour: 'white',
  outfit: 'shirt',
  colour: '#FFFFFF',
  legs: '#3F4A7D',
  wears: ['moustache'],
};

/** Cattails, on their foot. */
const reeds = stack(
  [-34, -8, 20, 44].map((x, i) => {
    // Uneven, yet the same each time: the remainders 0, 37, 14 and 51 give heights of 120, 157,
    // 134 and 171. The test on i % 3 below leaves the second stalk without a head; the other heads
    // start 8 above the tip and so cover it.
    const height = 120 + ((i * 37) % 60);
    return stack(
      line(path`M${x},0Q${x - 4},${-height / 2} ${x + 6},${-height}`, '#4F8F4A', 7),
      i % 3 !== 1 && cel(roundRect(x - 3, -height - 8, 17, 46, 8), '#8A5638', { line: 4 }),
    );
  }),
  cel('M-56,4Q-70,-60 -86,-84Q-46,-60 -34,4zM28,4Q60,-70 92,-92Q72,-40 56,4z', '#63AE5A', { line: 4 }),
);
/**
 * Here width is the radius, so a leaf is about twice as broad. The path goes from the middle to
 * the upper lip of the notch, takes the long way round and closes at the lower lip. The notch is
 * 20 high at whatever size: for width 40 it opens from y - 12 to y + 8 on radii of 40 and 13.6.
 * Below a width of about 30 the arc could no longer span it, and SVG would enlarge the radii.
 */
const pad = (x: number, y: number, width: number) =>
  cel(
    path`M${x},${y}L${x + width * 0.9},${y - 12}A${width},${width * 0.34} 0 1 0 ${x + width * 0.96},${y + 8}z`,
    '#57A85C',
    {
      line: 4,
    },
  );

/** Morning at the pond; everybody in it stands, the ducks too. */
const village = (shore: number) =>
  stack(
    fill('M0,0H1000V1000H0z', gradient(['#8FDCF7', '#FFF6DC'])),
    cel(path`M-20,${shore - 150}Q200,${shore - 230} 420,${shore - 170}T1020,${shore - 190}V${shore}H-20z`, '#9AD07A'),
    at(cottage({ width: 280, height: 170 }), 306, shore - 156, { scale: 0.42 }),
    at(cottage({ width: 240, height: 160, roof: '#C9705A' }), 690, shore - 160, { scale: 0.36 }),
    at(willow({ height: 330 }), 164, shore - 122),
    at(willow({ height: 300, colour: '#7DBB52' }), 848, shore - 122),
    // The far bank is far.
    fill(path`M0,0H1000V${shore - 130}H0z`, '#DDF3F2', { opacity: 0.5 }),
    cel(path`M-20,${shore - 130}H1020V${shore + 60}H-20z`, '#6FC6D6'),
    line(
      path`M130,${shore - 90}q20,-10 40,0t40,0M640,${shore - 70}q20,-10 40,0t40,0M330,${shore - 40}q20,-10 40,0t40,0M760,${shore - 20}q20,-10 40,0t40,0`,
      '#FFFFFF',
      6,
    ),
    pad(420, shore - 64, 40),
    pad(700, shore - 30, 34),
  );
/** It leaks before it has seen the pond: they have filled it, so that nothing more can come in. */
const leak = stack(
  cel('M-6,-8C-70,-34 -96,30 -92,134H-58C-62,60 -48,14 -4,12z', '#9FE3F5', {
    line: 4,
    inside: line('M-16,2C-62,-8 -78,50 -75,130', '#FFFFFF', 6),
  }),
  cel(ellipse(-75, 136, 46, 12), '#9FE3F5', { line: 4 }),
);
/** A duck that could swim, and need not: it stands on the ground, up to its ankles. */
const wader = stack(
  prop('duck', 96, { y: -50 }),
  fill('M-48,-15q24,-10 48,0t48,0V6H-48z', '#6FC6D6', { opacity: 0.72 }),
  line('M-48,-15q24,-10 48,0t48,0', '#FFFFFF', 5),
);

/**
 * Four stalks that end by turns at y 48 and 70, since i % 2 adds 22 to every second one. The
 * strands of stuffed have the same green, so the weed can be recognised in the leak.
 */
const weeds = stack(
  [-36, -12, 14, 38].map((x, i) =>
    line(path`M${x},-20Q${x - 24},${20 + i * 6} ${x + 4},${48 + (i % 2) * 22}`, '#4F9A4E', 13),
  ),
);
/**
 * Drawn once for two uses: on the captain's head as the faulty state, and alone as the picture
 * spare after it has been taken off.
 */
const pot = stack(
  cel('M-66,22Q-70,-56 0,-60Q70,-56 66,22z', '#4A4655'),
  line('M-66,14H66', '#2F2B3A', 10),
  cel(roundRect(60, -12, 40, 18, 7), '#4A4655'),
);
/**
 * Also drawn once for two uses, loose and worn. On the captain it sits at the same offset of 8 as
 * the pot, whose place it takes.
 */
const cap = stack(
  cel('M-60,4Q-66,-48 0,-52Q66,-48 60,4z', '#FFFFFF'),
  cel('M-62,2Q0,-18 62,2L56,26Q0,8 -56,26z', '#2F3F77'),
  cel(ellipse(0, -16, 11), C.yellow, { line: 3.5 }),
);
/**
 * The turn is around the cap's own middle, before it is put on the head. The cook's first state
 * uses -26 and is pushed 16 aside; the mended one uses 0 and sits centred at the same height.
 */
const swimCap = (turn: number) =>
  at(
    cel('M-60,20Q-66,-52 0,-56Q66,-52 60,20Q0,2 -60,20z', '#FFCB3D', {
      inside: line('M-40,12Q-44,-30 -10,-52M20,4Q22,-30 0,-54', '#D99A1E', 5),
    }),
    0,
    0,
    { turn },
  );
/**
 * Three strands begin at x 0 with y -8, -1 and 6, all within the radius of 15 of the plug, which
 * is drawn last and hides their beginnings. They end ever lower, at y 26, 34 and 42.
 */
const stuffed = stack(
  [-20, -4, 12].map((x, i) => line(path`M0,${i * 7 - 8}Q${-22 + x},${i * 6} ${-34 + x},${26 + i * 8}`, '#4F9A4E', 11)),
  cel(ellipse(0, 0, 15), '#63AE5A', { line: 4 }),
);
/**
 * Centred on its own middle, so that the same cut can lie loose or be put on a chest. Only the
 * colours differ: orange for the vest that is given away, yellow for the one that the cook keeps.
 */
const lifeVest = (colour: string, seams: string) =>
  cel('M-46,-44H-14L0,-20L14,-44H46V44H-46z', colour, {
    inside: line('M-44,-6H44M-44,20H44M0,-18V44', seams, 6),
  });
/**
 * The loose picture and the mate's mended state use this one drawing, so what he wears is what was
 * carried to him. His first state is false, no vest at all.
 */
const vest = lifeVest('#FF8A3D', '#C85A1E');
/** Sun cream, put on in a hurry: thick here, thin there, and everywhere but where it should be. */
const cream = stack(
  rod('M-38,-38q9,-14 18,0t18,0t18,0t18,0', '#FFFFFF', 13, { line: 3.5 }),
  [-1, 1].map((side) =>
    rod(path`M${side * 54},6q${side * -12},-6 ${side * -22},2t${side * 20},14t${side * -18},12`, '#FFFFFF', 11, {
      line: 3.5,
    }),
  ),
  cel(ellipse(0, 8, 8, 10), '#FFFFFF', { line: 3.5 }),
);
/**
 * The captain's right foot has it in the first state and nothing in the second. The picture
 * navigator is a separate, smaller fish of size 64, so changes here do not reach it.
 */
const fish = prop('fish', 74, { turn: 8 });
/**
 * Loose it is 116 wide; the captain wears it at 0.7, about 81, in place of the thin wavy line of
 * his first state. The strap around the boat is drawn separately and repeats the colours.
 */
const buckle = stack(cel(roundRect(-58, -12, 116, 24, 8), '#8A5A3C'), cel(roundRect(-18, -18, 36, 36, 6), C.yellow));
/**
 * The loose pair has size 88; on the cook's left foot, where it replaces the duck, it is scaled by
 * 0.7 to about 62.
 */
const goggles = prop('diving-mask', 88);

/**
 * Both full views call village, with the shore at 960 for bg and 980 for sunk. In bg the meadow
 * covers the lower edge of the pond. In sunk the added water starts at 960, inside the pond, which
 * ends at 1040; both use '#6FC6D6', so no seam shows, and the two colours have to stay equal. The
 * ladder's rungs are 58 apart, from y 10 up to -280. The strip surface is partly transparent, so
 * what stands behind it remains visible.
 */
export default pictures('f22518', {
  bg: ownScreen(
    village(960),
    cel('M-20,1000Q260,960 520,990T1020,980V1760H-20z', '#7CC46A'),
    // Where the water ends, mud begins.
    line('M-20,1000Q260,960 520,990T1020,980', '#D9B27A', 22),
    line('M-20,990Q260,950 520,980T1020,970', '#FFFFFF', 6),
    at(reeds, 150, 1030),
    at(reeds, 872, 1016, { flip: true }),
    line('M170,1120l10,-22l10,22M820,1200l10,-22l10,22M600,1290l10,-22l10,22M240,1270l10,-22l10,22', '#5AA34E', 6),
  ),
  tank: stack(tank, at(porthole(), 46, -286, { scale: 1.24 }), at(porthole(), 46, -106, { scale: 1.24 })),
  ladder: stack(
    rod('M-34,40V-330M34,40V-330', '#E0A860', 11),
    [0, 1, 2, 3, 4, 5].map((i) => rod(path`M-34,${i * -58 + 10}H34`, '#E0A860', 9)),
  ),
  wader,
  leak,
  // Around the boat, as tight as it goes.
  strap: stack(
    cel('M-134,-16Q0,10 134,-16V14Q0,40 -134,14z', '#8A5A3C'),
    cel(roundRect(-116, -18, 46, 46, 7), C.yellow),
    cel(roundRect(-104, -6, 22, 22, 4), '#8A5A3C', { line: 4 }),
  ),
  stuffed,
  spare: pot,
  navigator: prop('fish', 64, { turn: -8 }),
  sunk: ownScreen(
    village(980),
    fill('M-20,960H1020V1760H-20z', '#6FC6D6'),
    // One sees the ground, and what lies on it.
    fill(
      ellipse(190, 1250, 34, 13) + ellipse(250, 1268, 20, 8) + ellipse(640, 1336, 30, 11) + ellipse(820, 1216, 26, 10),
      '#C9B98A',
      { opacity: 0.6 },
    ),
    pad(170, 1120, 52),
    pad(760, 1010, 44),
    at(reeds, 160, 1006),
    at(reeds, 880, 990, { flip: true }),
    line(
      'M130,1040q20,-10 40,0t40,0M760,1080q20,-10 40,0t40,0M150,1300q20,-10 40,0t40,0M700,1310q20,-10 40,0t40,0',
      '#FFFFFF',
      6,
    ),
  ),
  dived: stack(
    tank,
    at(porthole(breathless({ ...MATE, wears: [] })), 46, -286, { scale: 1.24 }),
    at(porthole(breathless(COOK)), 46, -106, { scale: 1.24 }),
  ),
  surface: stack(
    fill('M-200,-22Q-150,-36 -100,-22T0,-22T100,-22T200,-22V30H-200z', '#6FC6D6', { opacity: 0.86 }),
    line('M-210,-22Q-160,-36 -110,-22T-10,-22T90,-22T210,-22', '#FFFFFF', 7),
  ),
  salutes: guest('艇长', { ...CAPTAIN, mood: 'smug', pose: 'salute', wears: ['moustache', ['peaked', '#FFFFFF']] }),
  mate: repaired(
    '大副',
    { ...MATE, mood: 'happy' },
    { leftArm: ['cheer'], leftLeg: [{ rolled: true }], rightLeg: [{ rolled: true }] },
    { vest: ['chest', false, at(vest, 0, 20)] },
  ),
  captain: repaired(
    '艇长',
    { ...CAPTAIN, mood: 'smug' },
    {},
    {
      pot: ['hair', at(pot, 0, 8), at(cap, 0, 8)],
      weeds: ['hair', at(weeds, 0, 20), false],
      belt: ['lap', line('M-36,-10q18,14 36,0t36,0', '#8A5A3C', 6), at(buckle, 0, -8, { scale: 0.7 })],
      fish: ['rightFoot', at(fish, 8, 4), false],
    },
  ),
  cook: repaired(
    '厨子',
    // And wears another vest below the one that can be given away.
    { ...COOK, mood: 'happy', bears: { chest: at(lifeVest('#FFD23F', '#D99A1E'), -13, 36, { scale: 1.04 }) } },
    // He holds his nose.
    { rightArm: [{ to: [20, 290], goes: 'over' }] },
    {
      cap: ['hair', at(swimCap(-26), -16, 14), at(swimCap(0), 0, 14)],
      duck: ['leftFoot', stack(prop('duck', 66, { x: -40, y: -16 })), at(goggles, -2, -2, { scale: 0.7 })],
    },
  ),
  vest,
  cream,
  cap,
  belt: buckle,
  goggles,
  banner: poster('#7CC7E8', 'rays', [porthole(breathless(COOK)), 151, 96, { scale: 1.6 }]),
});
