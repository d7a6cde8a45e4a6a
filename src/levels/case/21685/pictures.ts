/** A country road at night after the village opera, as its driver sees it; everybody still wears the face of the part. */
import {
  at,
  C,
  cel,
  centred,
  clipTo,
  clothes,
  creature,
  type Drawing,
  ellipse,
  fill,
  framed,
  gradient,
  grip,
  guest,
  hand,
  headwear,
  LOOKS,
  lantern,
  line,
  luckySign,
  ownHands,
  ownScene,
  type PersonOptions,
  person,
  pictures,
  plaque,
  prop,
  rigOf,
  roundRect,
  shade,
  shine,
  silhouette,
  small,
  stack,
  steeringWheel,
  toCard,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

/**
 * VAN colours the bonnet, the open door and the van from outside, so all three views belong to one
 * car.
 */
const [INK, VAN, DASH] = ['#3D2436', '#9B78F0', '#5B4383'];
/**
 * The sky of the road and of the second scene. The mirror's view uses the middle colour of this
 * gradient, flat, so a new sky needs a new value there too.
 */
const dark = gradient(['#1B1C48', '#3A3C78', '#6A6FA8'], { end: 0.5 });

/**
 * The small runner in the mirror uses this as it is, with one skin; the two-coloured face comes
 * only from painted.
 */
const GENERAL: PersonOptions = { outfit: 'opera', colour: C.red, wears: ['opera'], mood: 'angry', shadow: false };
/** Lips that went on where the mouth had stopped. */
const lips = stack(fill('M-44,26Q-10,12 0,20Q14,10 50,18Q60,30 44,44Q10,58 -20,50Q-44,44 -44,26z', '#E0304A'));
/**
 * Kept apart from the lips because it has to lie on top of them, in the face as in clue 19.
 */
const lipline = line('M-34,34Q0,46 40,30', '#7A1530', 5);
/**
 * The same person is drawn twice, with white and with dark skin, and each copy is clipped to its
 * side of x 0; a short line covers the seam on the face. Both copies take one look, or the halves
 * would not meet. A stance overrides GENERAL, except for bears, which is set last so the lips are
 * kept. Whatever reaches past 300 to a side or above -640 is cut off.
 */
const painted = (stance: PersonOptions) => {
  const look = { ...GENERAL, ...stance, bears: { face: at(stack(lips, lipline), 0, 12) } };
  return stack(
    clipTo(person({ ...look, skin: '#FFFFFF' }), 'M-300,-640H0V100H-300z'),
    clipTo(person({ ...look, skin: '#5E5878' }), 'M0,-640H300V100H0z'),
    line('M0,-340V-262', INK, 4),
  );
};
/**
 * One finished figure serves the first background, the general, the banner and clues 21 and 22.
 * Those clues cut out the strips 80 wide on either side of the seam, between -420 and -250, so
 * another pose or height changes what they show.
 */
const half = painted({ pose: 'hips', armsDo: ['wave', 'hips'] });
/**
 * The hook for the ear comes first, so the beard covers its lower end. As clue 20 it is to be
 * dropped on the painted mouth.
 */
const beard = stack(
  line('M-4,-72Q-22,-62 -18,-40', INK, 5),
  cel('M-40,-40Q0,-56 40,-40Q44,40 0,84Q-44,40 -40,-40z', INK, {
    inside: line('M-20,-30Q-18,20 -6,60M0,-36V70M20,-30Q18,20 6,60', '#6B5A7A', 4),
  }),
);
/**
 * Drawn for one side and mirrored by flip for the other; the call of at is there only to carry the
 * flip. The judge and clue 26 each set a pair to the left and right of the middle.
 */
const brow = (flip: boolean) => at(cel('M-30,10Q-16,-20 46,-46Q22,-8 -26,24z', INK), 0, 0, { flip });
/**
 * One long stroke crossed by two short ones. The smear has the same yellow, so what the sponge
 * wipes off looks like this paint.
 */
const scar = line('M-16,-18L14,22M-16,4L0,-12M-4,18L12,4', '#FFE066', 7);
/**
 * The red of this skin is written out again for the hands at the van door, the rouge pot and clue
 * 23. A new shade has to go into all of them, or the hands no longer look like his.
 */
const JUDGE: PersonOptions = { as: 'courtier', skin: '#F0604C', mood: 'shock', shadow: false };
/** The opera's clown is known by the white patch round his nose. */
const patch = stack(
  cel('M-36,-20Q0,-32 36,-20Q44,4 22,16Q0,26 -22,16Q-44,4 -36,-20z', '#FFFFFF', { line: 3.5 }),
  line('M-28,-2Q-18,-15 -8,-2M8,-2Q18,-15 28,-2', INK, 6),
  line('M-18,-24V-14M18,-24V-14', INK, 4),
);
/**
 * Five petals stand 8 from the middle, 1.257 radians apart, a fifth of a full turn. The first is
 * straight above, and i = 1 lands about 7.6 to the right and 2.5 above. The petals are joined into
 * one path, and the white centre goes on last.
 */
const flowers = (...places: [x: number, y: number][]) =>
  stack(
    places.map(([x, y]) =>
      stack(
        fill(
          [0, 1, 2, 3, 4].map((i) => ellipse(x + Math.sin(i * 1.257) * 8, y - Math.cos(i * 1.257) * 8, 6)).join(''),
          '#E0304A',
        ),
        fill(ellipse(x, y, 5), '#FFFFFF'),
      ),
    ),
  );
/**
 * A picture that sets its own bears replaces the whole object, which is why the clown with the
 * number names the patch again. The sitting and the singing clown leave bears alone and get it
 * from here.
 */
const CLOWN: PersonOptions = {
  hair: 'topknot',
  outfit: 'flowered',
  colour: C.yellow,
  mood: 'laugh',
  shadow: false,
  bears: { face: patch },
};
/**
 * Shared by the runner in the mirror, the man on the road and the one who carries, so that he is
 * known again each time. The mood is left to each use: shock for the first two, happy for the
 * last.
 */
const MENDER: PersonOptions = {
  age: 'old',
  hair: 'crew',
  outfit: 'worker',
  boots: '#FFCB3D',
  wears: ['bambooHat'],
  shadow: false,
};
/**
 * The lower bulb reaches up to -10 and the upper one down to 4, so they overlap, and the red cord
 * at 4 covers the joint.
 */
const gourd = stack(
  cel(ellipse(0, 34, 46, 44), '#D9A34A'),
  cel(ellipse(0, -24, 29, 28), '#E8B85E'),
  line('M0,-50q4,-20 18,-22', '#5C8A3A', 8),
  line('M-30,4H30', '#E8455E', 9),
);
/**
 * The hand is halved and moved 30 to the right, but the three spots are in plain coordinates.
 * Resize or shift the hand and they have to be set anew.
 */
const calluses = stack(
  at(hand('open', { size: 0.5, skin: 'tan' }), 30, 0),
  fill([ellipse(4, -8, 6), ellipse(18, -10, 6), ellipse(2, 10, 6)].join(''), '#C98A4E'),
);

/** Somebody small who runs after the van. */
const runner = (look: PersonOptions, scale: number, holds?: Drawing) =>
  at(small(person({ ...look, side: 'right', pose: 'run', holds: [undefined, holds] }), scale), 0, 0);
/**
 * The glow is painted first and shares the lantern's centre, 30 below the point where the hand
 * holds it.
 */
const lamp = stack(fill(ellipse(0, 30, 90), '#FFE9A0', { opacity: 0.5 }), at(lantern({ size: 90 }), 0, 30));
/**
 * The lamp goes into the second hand, whose arm is up. The mirror draws him only for a scale above
 * 0, so cab(0) leaves the road behind empty, while the larger mirror at the door takes 0.34.
 */
const chaser = (scale: number) => runner({ ...MENDER, mood: 'shock', armsDo: ['wave', 'up'] }, scale, lamp);
/** What is behind the van, seen in a mirror. */
const behind = (w: number, h: number, x: number, scale: number) =>
  cel(roundRect(-w / 2, -h / 2, w, h, 26), '#3A3C78', {
    line: 9,
    shade: '#3A3C78',
    inside: stack(
      fill(ellipse(-w * 0.2, h * 0.2, w * 0.5, h * 0.4), '#2B2C60'),
      fill(`M${-w},${h * 0.12}H${w}V${h}H${-w}z`, '#55577F'),
      line(`M${-w * 0.5},${h * 0.34}H${w}`, '#A9ABCB', 5, { dash: '26 22' }),
      scale > 0 && at(chaser(scale), x, h * 0.42),
    ),
  });

/** Somebody on the back seat, in the mirror. */
const inCar = (who: Drawing) =>
  stack(
    cel(roundRect(-32, -58, 64, 74, 14), '#8467B5', { line: 4 }),
    at(clipTo(small(who, 0.3), 'M-90,-200H90V-58H-90z'), 0, 58),
  );

/** The road in the lamps of the van. */
const road = (...things: Drawing[]) =>
  ownScene(
    dark,
    fill('M0,330Q150,230 330,318Q520,220 700,312Q860,240 1000,320V420H0z', '#2A2C60'),
    at(silhouette(prop('evergreen-tree', 230), '#23244F'), 200, 300),
    at(silhouette(prop('evergreen-tree', 190), '#23244F'), 836, 310),
    fill('M0,372H1000V780H0z', '#34406E'),
    fill('M440,372H560L960,780H40z', '#4D4F7C'),
    fill('M450,372H550L840,780H160z', '#FFE9A0', { opacity: 0.55 }),
    line('M500,390V420M500,450V500M500,540V620', '#FFFFFF', 9),
    fill([ellipse(260, 396, 250, 26), ellipse(720, 410, 280, 30), ellipse(480, 352, 200, 18)].join(''), '#DDE2FF', {
      opacity: 0.28,
    }),
    ...things,
  );
/** Roof, bonnet, dashboard, own hands; the mirror shows who has been running behind all the time. */
const cab = (scale: number) =>
  framed(
    stack(
      cel('M-20,640V596Q500,520 1020,596V640z', VAN, { inside: line('M0,606Q500,534 1000,606', '#C9B4FA', 8) }),
      cel('M-20,-20H1020V92Q500,62 -20,92z', '#43305F'),
      cel('M-20,0H150L196,92L110,640H-20zM1020,0H850L804,92L890,640H1020z', '#4F3A70'),
      cel('M-20,640Q500,574 1020,640V800H-20z', DASH, { inside: line('M0,668Q500,602 1000,668', '#8467B5', 8) }),
      at(steeringWheel('#2F2745'), 300, 800, { scale: 1.1 }),
      at(ownHands({ apart: 250, colour: C.purple, skin: 'tan' }), 300, 790),
      line('M690,50V90', INK, 14),
      at(behind(290, 112, 60, scale), 690, 138),
    ),
    0,
    0,
    1000,
    780,
  );
/**
 * The hands come after the door panel so that they lie over its edge at 560. The mirror is 176
 * wide around 742, from 654 to 830, and so hides the inner end of its arm, which runs from 846 to
 * 776. Shapes overshoot the picture by 20, and the frame of 1000 by 780 cuts their outer outlines
 * away.
 */
const door = framed(
  stack(
    cel('M-20,-20H1020V96H-20z', '#43305F'),
    cel('M-20,0H170V660H-20zM1020,0H846V660H1020z', '#4F3A70'),
    cel('M-20,560H1020V800H-20z', VAN, {
      inside: stack(fill('M-20,560H1020V588H-20z', '#C9B4FA'), fill(roundRect(200, 640, 600, 90, 26), shade(VAN, 0.2))),
    }),
    at(grip({ skin: '#F0604C' }, 1.7), 262, 566),
    at(grip({ skin: '#F0604C' }, 1.7), 588, 566),
    line('M846,470H776', INK, 16),
    at(behind(176, 210, 4, 0.34), 742, 430),
  ),
  0,
  0,
  1000,
  780,
);

/** He has a hand behind his ear. */
const listener = at(
  small(person({ ...LOOKS.rider, mood: 'happy', shadow: false, armsDo: [undefined, { to: [76, 312] }] }), 0.36),
  60,
  66,
);
/**
 * The listener is clipped to the width of the front window, 26 to 100, and down to its lower edge
 * at -20, or his body would show on the door. The wheels come later to cover the bottom edge at
 * 60. The flooded van draws this same picture and lays water and fish over the rear window, so
 * moving that window means moving them too.
 */
const van = stack(
  cel('M-190,60V-76Q-190,-120 -150,-120H66Q96,-120 110,-70L120,-40H180Q196,-38 196,-14V60z', VAN, {
    inside: stack(fill(roundRect(-164, -96, 176, 62, 10), '#C9B4FA'), fill(roundRect(26, -100, 74, 80, 12), '#FFE9A0')),
  }),
  clipTo(listener, 'M26,-160H100V-20H26z'),
  at(words('马上到', 34, { colour: '#FFFFFF' }), -92, -6),
  [-110, 110].map((x) => cel(ellipse(x, 62, 36), '#43365C', { inside: fill(ellipse(x, 62, 14), '#C9D3E2') })),
  cel(ellipse(180, 6, 12), '#FFE066'),
);
/**
 * A list and not one drawing, as both morning scenes spread it before their own parts. The hills
 * run down to 460 and the water starts at 420, so no strip of sky is left between them.
 */
const dawn = [
  fill('M0,0H1000V780H0z', gradient(['#FFB59A', '#FFD9A8', '#FFF0C8'], { end: 0.55 })),
  fill(ellipse(810, 300, 92), '#FFF6D0'),
  fill('M0,380Q180,270 380,350Q620,250 1000,360V460H0z', '#D98FA0'),
  fill('M0,420H1000V780H0z', '#5FB0C8'),
  line('M80,450h80M420,470h90M760,450h110M600,500h60', '#BFE6F0', 6),
];
/** It ends in the air, with the planks hanging down. */
const stump = stack(
  cel('M-20,0H330L316,20L340,34L318,52H-20z', '#B08A62', {
    inside: line('M60,0V60M140,0V60M220,0V60M290,0V60', '#7A5A3C', 5),
  }),
  cel('M40,52H84V400H40zM220,52H264V400H220z', '#8A6A4C'),
  line('M-20,-70H270M20,0V-76M120,0V-76M220,0V-76', '#7A5A3C', 12),
  cel('M318,40L352,50L330,130L304,122z', '#B08A62'),
);
/**
 * One repeat is 72 long, half a wave up and its mirrored half down. The count is rounded down, so
 * the line never runs past w: ripple(500) makes 13 waves, 936 long. Below a w of 36 there is no
 * wave at all.
 */
const ripple = (w: number) => line(`M${-w},0${'q18,-14 36,0t36,0'.repeat(Math.floor((w * 2) / 72))}`, '#FFFFFF', 9);

/**
 * The balloon has room for one character at this size. The three shouts together spell the start
 * of the sentence that the wide balloons shouted and heard show, the second with the missing last
 * word.
 */
const shout = (word: string) =>
  stack(
    cel('M-40,-30Q0,-52 40,-30Q58,0 40,28L52,52L14,38Q-20,44 -40,28Q-58,0 -40,-30z', '#FFFFFF', { line: 5 }),
    at(words(word, 50, { colour: '#E0304A' }), 0, 0),
  );

/**
 * Numbers are the clue ids of index.ts, as 21 for touch_white, and a background is bg plus the
 * scene's id. The story shows run1 to run3 for those left behind and ride1 to ride3 for those
 * taken, so these names must count along with its scenes. An ellipse yields a path as text, so
 * several can be added up into one fill; in the smear this keeps the overlap from turning darker
 * than the rest. The grains of sand fall on three heights, 10, 19 and 28, by i % 3.
 */
export default pictures('f21685', {
  bg1: road(at(shine(330, '#FFF0B0'), 420, 400), at(half, 420, 800, { scale: 1.42 })),
  bgfirst: road(),
  bgsecond: ownScene(
    dark,
    fill('M0,360Q200,240 460,350Q720,250 1000,340V780H0z', '#2A2C60'),
    fill('M0,470H1000V780H0z', '#34406E'),
    fill(ellipse(420, 400, 330, 250), '#FFE9A0', { opacity: 0.3 }),
    at(silhouette(prop('evergreen-tree', 300), '#23244F'), 220, 340),
  ),
  bgthird: road(),
  bgold: road(),
  bgriver: ownScene(
    ...dawn,
    // What is missing between the two is under the van.
    at(stump, -20, 250),
    at(stump, 1006, 250, { flip: true }),
    at(plaque('断桥', 34, { colour: '#E8455E' }), 246, 540, { turn: -5 }),
  ),
  bgbridge: ownScene(
    ...dawn,
    at(stump, 270, 560, { scale: 1.3 }),
    fill('M-20,560H300V628H-20z', '#B08A62'),
    line('M-20,469H300', '#7A5A3C', 15),
  ),
  cab: cab(0.2),
  cab3: cab(0.22),
  cab4: cab(0),
  door,
  general: rigOf(half, { idle: 'breathe' }),
  judge: guest('判官', {
    ...JUDGE,
    pose: 'stand',
    bears: { face: stack(at(brow(false), 40, -36), at(brow(true), -40, -36), at(scar, 46, 26)) },
  }),
  clown: guest('丑角', {
    ...CLOWN,
    pose: 'floor',
    bears: {
      face: patch,
      // The label of a collar belongs behind.
      chest: stack(
        flowers([-40, 2], [40, 2], [-36, 40], [36, 40], [-14, 56], [14, 56]),
        at(plaque('7', 36, { width: 52, height: 42, ink: '#E0304A' }), 0, 18),
        at(cel(roundRect(-14, -9, 28, 20, 3), '#FFFFFF', { line: 3 }), 0, -14),
        at(words('背', 15, { colour: INK }), 0, -13),
      ),
    },
    holds: [undefined, prop('teddy-bear', 110)],
  }),
  mender: guest('老人', { ...MENDER, mood: 'shock', pose: 'up' }),
  run1: runner(GENERAL, 0.18),
  run2: runner(JUDGE, 0.18),
  run3: runner(CLOWN, 0.18),
  ride1: inCar(painted({})),
  ride2: inCar(person(JUDGE)),
  ride3: inCar(person(CLOWN)),
  van: stack(van, at(luckySign(40, '顺'), 150, 24)),
  /** Somebody has got in on the way. */
  flooded: stack(
    van,
    fill('M-162,-64q15,-8 29,0t29,0t29,0t29,0t29,0t27,0V-44Q10,-36 2,-36H-154Q-162,-36 -162,-44z', '#5FB0C8'),
    prop('tropical-fish', 40, { x: -112, y: -62, line: 3 }),
    prop('tropical-fish', 30, { x: -36, y: -56, line: 3, flip: true }),
  ),
  wet: framed(
    stack(
      prop('duck', 80, { x: 546, y: 640 }),
      fill('M0,652H1000V780H0z', '#5FB0C8'),
      at(ripple(500), 500, 652),
      line('M260,700h90M640,720h110', '#BFE6F0', 6),
    ),
    0,
    0,
    1000,
    780,
  ),
  sitting1: rigOf(at(painted({ pose: 'sit', armsDo: ['up', undefined] }), 0, 120), { idle: 'breathe' }),
  sitting2: guest('判官', { ...JUDGE, mood: 'talk', pose: 'sit', armsDo: ['up', undefined] }),
  sitting3: guest('丑角', { ...CLOWN, pose: 'sit', holds: [undefined, prop('teddy-bear', 110)] }),
  singer1: creature('将军', painted({ armsDo: ['wave', undefined] })),
  singer2: guest('判官', { ...JUDGE, mood: 'talk', armsDo: ['give', 'up'] }),
  singer3: guest('丑角', { ...CLOWN, holds: [undefined, prop('teddy-bear', 110)], armsDo: [undefined, 'hold'] }),
  /** Where there is no bridge, he is one. */
  carrier: guest('老人', { ...MENDER, mood: 'happy', pose: 'up' }),
  21: at(clipTo(half, 'M-80,-420H0V-250H-80z'), 0, 0),
  22: at(clipTo(half, 'M0,-420H80V-250H0z'), 0, 0),
  19: stack(lips, lipline),
  20: beard,
  /** A pot of rouge, and nearly all of it is on him. */
  25: stack(
    cel(ellipse(0, 8, 46, 40), '#FFCB3D'),
    cel(ellipse(0, 2, 36, 30), '#FFF6E6', { line: 4, inside: fill(ellipse(-14, 16, 30, 16), '#F0604C') }),
  ),
  24: headwear('officialHat'),
  23: stack(cel(ellipse(0, 0, 44), '#F0604C'), scar),
  26: stack(at(brow(false), 42, 0), at(brow(true), -42, 0)),
  35: plaque('7', 54, { width: 88, height: 68, ink: '#E0304A' }),
  33: stack(
    cel(ellipse(0, 0, 40, 38), '#FBCBA6'),
    at(patch, 0, -4, { scale: 0.9 }),
    line('M-16,20Q0,34 16,20', '#C9303F', 6),
  ),
  wipe: prop('sponge', 84),
  smear: fill(ellipse(0, 0, 34, 16) + ellipse(24, 14, 22, 10), '#FFE066', { opacity: 0.75 }),
  /** What comes off an honest face. */
  sand: fill(
    [-58, -46, -30, 28, 44, 60].map((x, i) => ellipse(x, 10 + (i % 3) * 9, 5)).join('') +
      ellipse(-44, 4, 20, 8) +
      ellipse(46, 4, 20, 8),
    '#D9B26A',
  ),
  32: prop('teddy-bear', 110),
  34: stack(
    centred(clothes({ outfit: 'flowered', colour: C.yellow })),
    flowers([-22, -74], [20, -60], [-20, -36], [22, -18]),
  ),
  30: prop('eye', 76),
  31: stack(
    cel(ellipse(0, 0, 27, 25), '#E8AE80', { line: 4 }),
    fill('M-18,-4Q-12,-18 2,-13Q18,-15 17,0Q20,12 6,14Q-4,20 -11,11Q-21,8 -18,-4z', '#7F86CC'),
    fill('M-8,-2Q0,-9 9,-3Q12,7 2,8Q-9,8 -8,-2z', '#5F5FB0'),
  ),
  29: calluses,
  28: wellingtons(80),
  27: gourd,
  /** The wind leaves one character of what he shouts. */
  shout1: shout('前'),
  shout2: shout('面'),
  shout3: shout('没'),
  /** So far. */
  shouted: stack(
    cel(roundRect(-128, -38, 256, 76, 24), '#FFFFFF', { line: 5 }),
    at(words('前面没?', 54, { colour: '#E0304A' }), 0, 0),
  ),
  /** The last word was his trade. */
  heard: stack(
    cel(roundRect(-128, -38, 256, 76, 24), '#FFF0B0', { line: 5 }),
    at(words('前面没桥', 54, { colour: '#E0304A' }), 0, 0),
  ),
  nav: stack(
    line('M0,60V96', INK, 14),
    cel(roundRect(-74, -56, 148, 118, 16), INK),
    fill(roundRect(-62, -44, 124, 94, 8), '#BFE6A8'),
    line('M0,50V-20M-22,2L0,-24L22,2', C.blue, 13),
  ),
  food: prop('steaming-bowl', 120),
  banner: toCard(
    framed(
      stack(
        fill('M0,0H300V175H0z', '#3A3C78'),
        fill(ellipse(150, 110, 130, 90), '#575CA0'),
        at(half, 150, 372, { scale: 0.92 }),
      ),
      0,
      0,
      300,
      175,
    ),
  ),
});
