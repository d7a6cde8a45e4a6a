/** A pumpkin as high as the houses has burst like a laughing mouth: one looks into it first, and out of it at the end. */
import {
  at,
  awaited,
  C,
  cel,
  clipTo,
  clothBanner,
  type Drawing,
  drop,
  ellipse,
  fill,
  groundShadow,
  guest,
  hand,
  head,
  INK,
  LOOKS,
  line,
  NOTHING,
  note,
  onFeet,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  plaque,
  poster,
  potted,
  prop,
  put,
  rod,
  roundRect,
  scarecrowBody,
  scene,
  silhouette,
  stack,
  steaming,
  tapeMeasure,
  vapour,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

/**
 * No mood, pose or hat is set here, because the pictures add their own: lastNight puts the straw
 * hat on her, while happyAuntie uses this look as it stands and shows her bareheaded.
 */
const AUNTIE: PersonOptions = { sex: 'f', hair: 'bun', hairColour: 'grey', outfit: 'flowered', colour: '#E8709A' };
/**
 * He owns a straw hat already. lastNight therefore filters it out before adding one, which turns
 * his list into moustache, strawHat with a single hat. real1, caught and happyRival take the list
 * unchanged.
 */
const RIVAL: PersonOptions = {
  age: 'old',
  hair: 'crew',
  outfit: 'vest',
  wears: ['strawHat', 'moustache'],
  legs: '#5A6A8C',
};
/**
 * A piece to wear is either a name or a pair of name and colour, like the sash. The filter in
 * lastNight compares each piece with the plain string strawHat, so the pair passes through
 * untouched and the hat is added as his third piece.
 */
const JUDGE: PersonOptions = {
  hair: 'receding',
  outfit: 'suit',
  colour: '#5B4AA8',
  wears: ['glasses', ['sash', '#E8455E']],
};
/**
 * wears is left out, as it is for AUNTIE; lastNight replaces the missing list with an empty one
 * before filtering, so his card ends up with the hat alone. real3 and the supper in bgsoup show
 * him without it.
 */
const LAD: PersonOptions = { hair: 'spiky', outfit: 'dungarees', skin: 'tan' };
/**
 * rx and ry are half the width and half the height, and every lobe is centred on y = 0. lobe(-80,
 * 78, 112, ...) thus spans -158 to -2 across and -112 to 112 down.
 */
const lobe = (x: number, rx: number, ry: number, colour: string) => cel(ellipse(x, 0, rx, ry), colour);
/**
 * Its lower end lies at about -110, a little below the top of the middle lobe at -118, so it seems
 * to grow out of the fruit. That works only while it is drawn after the lobes.
 */
const stem = cel('M-20,-112Q-28,-160 18,-172L40,-152Q14,-140 22,-108z', '#5C8A3A');
/**
 * The upper edge zigzags between about -34 and -12, which leaves the teeth standing, and the lower
 * edge is one round sweep down to 74. The broth inside begins near y = 22, so a dark hollow
 * remains above it. pampered does not use this; it has a small round mouth of its own.
 */
const MOUTH = 'M-84,-30L-62,-14L-40,-34L-14,-12L12,-32L38,-12L62,-34L84,-30Q78,70 0,74Q-78,70 -84,-30z';
/**
 * The order is from the outside in: each inner lobe overlaps its outer neighbour and the middle
 * one lies over both sides, which gives the ribbed look. Together they span -210 to 210. pumpkin
 * and pampered both start from this and add only a face and trimmings, so a change of size here
 * shifts what they have drawn at fixed points.
 */
const lobes = stack(
  at(groundShadow(430, 40), 0, 112),
  lobe(-140, 70, 96, '#E8792B'),
  lobe(140, 70, 96, '#E8792B'),
  lobe(-80, 78, 112, '#F58B33'),
  lobe(80, 78, 112, '#F58B33'),
  lobe(0, 76, 118, '#FF9F45'),
  stem,
);
/** Knocked out; what it was fed with runs down its chin. */
const pumpkin = stack(
  lobes,
  line('M-54,-78l24,22M-30,-78l-24,22M30,-78l24,22M54,-78l-24,22', INK, 8),
  cel(MOUTH, '#8A3F14', { inside: fill('M-100,22Q0,2 100,22V90H-100z', '#FFD66B') }),
  // A drumstick floats in it, and it steams.
  at(vapour(44, 3, 26), 0, 4),
  prop('poultry-leg', 50, { x: -34, y: 14, turn: -24, line: 3 }),
  prop('carrot', 30, { x: 34, y: 22, turn: 40, line: 3 }),
  cel(
    'M-44,50Q0,66 44,48C34,74 50,86 44,100C58,112 100,106 122,120Q70,140 0,137Q-76,140 -124,119C-98,106 -58,114 -48,100C-56,84 -34,74 -44,50z',
    '#FFD66B',
    {
      line: 4,
      inside: fill([ellipse(-70, 124, 16, 5), ellipse(64, 122, 20, 5), ellipse(-8, 88, 8, 14)].join(''), '#FFF0B0'),
    },
  ),
);
/** The next one, and how it is looked after. */
const pampered = stack(
  lobes,
  line('M-66,-42q18,-24 36,0M30,-42q18,-24 36,0', INK, 8),
  fill([ellipse(-82, -14, 18, 11), ellipse(82, -14, 18, 11)].join(''), '#FF6A4A', { opacity: 0.55 }),
  cel(ellipse(0, -4, 30, 25), '#8A3F14', { inside: fill(ellipse(0, 18, 22, 14), '#F58FA0') }),
  line('M-62,42Q-120,20 -150,-10M62,42Q120,20 150,-10', '#FFFFFF', 8),
  cel('M-66,38Q0,58 66,38L76,104Q0,130 -76,104z', '#FFFFFF', {
    inside: stack(at(words('冠军', 40, { colour: '#E8455E' }), 0, 80), line('M-80,96Q0,122 80,96', '#F59AB5', 7)),
  }),
);
/** Half of one is a pot for everybody. */
const bowl = stack(
  cel('M-330,-190H330Q330,40 190,40H-190Q-330,40 -330,-190z', '#F58B33', {
    inside: line('M-200,-190Q-190,-40 -110,40M0,-190V40M200,-190Q190,-40 110,40', '#D9702A', 9),
  }),
  cel(ellipse(0, -190, 330, 44), '#FFE0A0', { inside: fill(ellipse(0, -184, 296, 32), '#FFC24A') }),
);
/** The wall of the pumpkin, with the hole that it burst. */
const HOLE =
  'M150,250L214,150L300,196L372,92L470,150L566,84L650,170L742,120L800,230L870,330L826,430L880,540L800,640H200L116,560L168,440L104,350z';
/**
 * lower is the height of the broth's surface at the sides and in the middle; the chunks in it are
 * placed relative to it, so at 640 the drumstick lies at 686. The wall is one path made of a
 * rectangle and the points of HOLE in reverse order. Running against the rectangle is what keeps
 * the opening unfilled under the usual nonzero rule. The points are written out a second time
 * here, so a corner moved in HOLE has to be moved in the wall as well, or the pale rim leaves its
 * edge.
 */
const around = (lower: number) =>
  stack(
    fill(
      path`M-20,-20H1020V800H-20zM200,640H800L880,540L826,430L870,330L800,230L742,120L650,170L566,84L470,150L372,92L300,196L214,150L150,250L104,350L168,440L116,560z`,
      '#F08A2E',
    ),
    line('M60,-10Q10,380 60,790M940,-10Q990,380 940,790M300,-10Q270,40 280,100M700,-10Q730,40 720,90', '#D9702A', 12),
    line(HOLE, '#FFD08A', 26),
    line(HOLE, INK, 6),
    [
      [50, 200],
      [76, 300],
      [40, 470],
      [930, 160],
      [960, 330],
      [930, 480],
      [500, 36],
      [200, 60],
      [836, 60],
    ].map(([x = 0, y = 0], i) =>
      at(cel('M0,-20Q16,0 0,18Q-16,0 0,-20z', '#FFF6E3', { line: 3.5 }), x, y, { turn: i * 50 }),
    ),
    cel(path`M-20,${lower}Q250,${lower - 26} 500,${lower}T1020,${lower}V800H-20z`, '#FFD66B', {
      inside: stack(
        prop('poultry-leg', 70, { x: 110, y: lower + 46, turn: 40 }),
        prop('carrot', 56, { x: 880, y: lower + 44, turn: 70 }),
        fill([300, 420, 640, 760].map((x, i) => ellipse(x, lower + 34 + (i % 2) * 26, 22, 7)).join(''), '#FFE9A8'),
      ),
    }),
  );
/**
 * Two copies of one shoe, 60 apart, are stacked before they steam, so the steam belongs to the
 * pair. bg2 has the men's shoes painted into the background, while others is a picture of its own.
 */
const pair = (shoe: string) => steaming(stack(prop(shoe, 76, { x: -30 }), prop(shoe, 76, { x: 30 })));
/**
 * Kept apart from the drumstick because it is needed both ways: alone as the picture broth, where
 * the puddle does not give itself away, and as the bottom layer of soup.
 */
const broth = stack(
  cel('M-44,-34Q0,-50 46,-32Q40,0 60,30Q0,56 -62,32Q-40,0 -44,-34z', '#FFD66B'),
  line('M-22,-14q12,-8 24,0M2,12q14,-8 28,0M-30,20q10,-6 20,0', '#FFF3B8', 6),
);
/**
 * This is the picture of clue 37, the card that the verdict accepts as the cause of death. The
 * drumstick on the puddle shows at once what the liquid was.
 */
const soup = stack(broth, prop('poultry-leg', 56, { x: 4, y: -8 }));
/**
 * The slats are drawn upright and then turned by 62, 71, 80 and 89 degrees, so they lie nearly
 * flat, every second one 8 lower. The rail comes last, across them, with a tilt of 6. Together
 * they read as a fence that has been run over; it is the card of clue 36.
 */
const fence = stack(
  [-58, -20, 20, 58].map((x, i) =>
    at(cel(roundRect(-11, -40, 22, 84, 6), '#C98A4E'), x, i % 2 ? 8 : 0, { turn: 62 + i * 9 }),
  ),
  at(cel(roundRect(-80, -8, 160, 16, 5), '#A86A34'), 0, 10, { turn: 6 }),
);
/**
 * Height and lettering follow from the one size, so the small card and the enlarged sheet look
 * alike: 110 gives a height of 88 and letters of 26.4, 420 gives 336 and 100.8.
 */
const scoreCard = (size: number) =>
  note(['她 零', '我 二十'], { width: size, height: size * 0.8, turn: -5, size: size * 0.24 });
/**
 * Spout and handle are open strokes, so their outline is made by hand: a dark line of 19 under a
 * grey one of 10 leaves 4.5 on either side, and 17 under 8 does the same for the handle. The body
 * is drawn afterwards and hides their inner ends. The spout points to the right, which is why
 * happyRival flips the whole thing to pour to the left.
 */
const kettle = stack(
  line('M36,20L104,-44', '#3D2436', 19),
  line('M36,20L104,-44', '#9AA6B8', 10),
  line('M-40,-30Q-92,-30 -84,24Q-78,44 -42,40', '#3D2436', 17),
  line('M-40,-30Q-92,-30 -84,24Q-78,44 -42,40', '#7A4632', 8),
  cel('M-46,-40H46L56,50Q0,64 -56,50z', '#9AA6B8'),
  cel(ellipse(0, -44, 44, 12), '#C9D3E2'),
);
/**
 * The origin lies near the free end of the handle, where the hand of happyAuntie takes hold, and
 * the bowl hangs out at x = 94. The broth's ellipse covers the upper edge of the bowl, and the
 * drumstick comes last so that it rises out of it.
 */
const ladle = stack(
  rod('M-30,8Q30,-16 76,-4', '#C9D3E2', 9, { line: 4 }),
  cel('M64,-6H124Q120,34 94,34Q68,34 64,-6z', '#C9D3E2'),
  cel(ellipse(94, -6, 30, 8), '#FFD66B', { line: 4 }),
  prop('poultry-leg', 44, { x: 98, y: -20 }),
);
/**
 * Used as the card of clue 1 and again in the hand of caught, so the print and the hand that fits
 * it have the same colour and shape. Any change to one shows in the other, which the match depends
 * on.
 */
const greasy = stack(
  fill(ellipse(0, 0, 62, 66), '#FFE9A0', { opacity: 0.7 }),
  at(hand('open', { size: 0.8, skin: '#F2C14E' }), 0, 0, { turn: -90 }),
);
/**
 * One entry of lines is one line on the sheet. The letters are 82 high whatever the text, so the
 * lines have to stay short: the longest used here has five characters on a width of 470. Of the
 * three sheets only marks gives an ink of its own.
 */
const open_ = (lines: string[], colour: string, ink?: string) =>
  note(lines, { width: 470, height: 330, colour, ink, turn: -3, size: 82 });
/**
 * The dark ellipse is drawn over the top edge of the body and makes the opening. The basket is
 * empty here, as on the card of clue 9; the lad's picture draws carrot and greens before it, so
 * that it covers their lower parts, and adds the handle last.
 */
const basket = stack(
  cel('M-66,-16H66L50,50H-50z', '#D9A066', {
    inside: line('M-60,6H60M-56,28H56M-30,-16L-24,50M0,-16V50M30,-16L24,50', '#A8764A', 5),
  }),
  cel(ellipse(0, -16, 66, 16), '#8A5A3C'),
);
/** Its teeth can be made out against the light. */
const ruler = cel(
  path`M16,-210V150H-10${Array.from({ length: 9 }, (_, i) => path`V${130 - i * 40}H-28V${116 - i * 40}H-10`).join('')}V-210z`,
  C.yellow,
);
/** All wear the hat of the contest, on their cards too; only what somebody came with tells one outline from the other. */
const lastNight = (name: string, who: string, look: PersonOptions, did: PersonOptions) => ({
  ...awaited(name, who, {
    ...look,
    ...did,
    wears: [...(look.wears ?? []).filter((piece) => piece !== 'strawHat'), 'strawHat'],
  }),
  [`${name}Shadow`]: silhouette(
    person({
      ...look,
      ...did,
      wears: [...(look.wears ?? []).filter((piece) => piece !== 'strawHat'), 'strawHat'],
      shadow: false,
    }),
    '#7A69AC',
  ),
  [`${name}Icon`]: awaited(name, who, {
    ...look,
    mood: did.mood,
    wears: [...(look.wears ?? []).filter((piece) => piece !== 'strawHat'), 'strawHat'],
  })[`${name}Icon`] as Drawing,
});
/**
 * The head is set on by hand, 440 above the origin, so it has to move if the body changes its
 * height. The exported picture shrinks the whole to 0.4, which brings the head to 176.
 */
const scarecrow = stack(scarecrowBody(), at(head({ hair: 'short', wears: ['strawHat'], mood: 'calm' }), 0, -440));

/**
 * The numbered keys, 1 to 12 and 36 to 39, are the clue ids of index.ts, so the two must agree.
 * JavaScript lists such keys first and in rising order, whatever their place here. lastNight gives
 * several entries for each person; its Shadow and Icon are written after the spread of awaited, so
 * its Icon replaces the one made there. That Icon has the mood but neither the pose nor what is
 * held. In bg2 the yard is cut to HOLE before around is laid on top, and both need the same
 * outline to meet without a gap.
 */
export default pictures('f21726', {
  bg1: scene(
    place('village', { time: 'dawn' }),
    put(at(clothBanner('南瓜大赛', { width: 230 }), 0, 0, { scale: 0.86 }), 500, 206),
    put(at(pumpkin, 0, 0, { scale: 1.66 }), 500, 516),
  ),
  bg2: ownScene(
    clipTo(at(scene(place('countryYard', { time: 'dawn' })), 500, 390), HOLE),
    around(640),
    at(pair('mans-shoe'), 360, 660),
  ),
  /** Two got soup on their shoes, one in them. */
  boots: steaming(
    stack(
      wellingtons(130, '#3FA07A'),
      cel(ellipse(-35, -66, 19, 8), '#FFD66B', { line: 4 }),
      cel(ellipse(19, -58, 19, 8), '#FFD66B', { line: 4 }),
      fill('M-50,-64h12v34q-6,12 -12,0zM24,-56h10v24q-5,10 -10,0z', '#FFD66B'),
      prop('poultry-leg', 50, { x: 22, y: -82, turn: -20 }),
    ),
  ),
  others: pair('running-shoe'),
  bgsoup: scene(
    place('village', { time: 'evening' }),
    ...[JUDGE, RIVAL, LAD, LOOKS.duanAn].map((look, i) =>
      put(
        person({
          ...look,
          mood: i === 3 ? 'shy' : 'love',
          armsDo: [undefined, 'eat'],
          holds: [undefined, prop('bowl-with-spoon', 70)],
        }),
        250 + i * 168,
        690 + (i % 2) * 30,
        { scale: 1.04 },
      ),
    ),
    put(bowl, 500, 740),
    put(vapour(90, 3, 60), 500, 540),
  ),
  bg2a: scene(place('countryHall.warm', { time: 'dawn' })),
  bg2b: scene(place('stage.openAir', { signs: ['谁都别尝'], without: ['microphone'] })),
  bg2c: scene(place('stalls.market', { time: 'dawn' })),
  bg3: scene(place('village', { time: 'evening' }), put(at(pampered, 0, 0, { scale: 1.5 }), 512, 560)),
  ...lastNight('auntie', '大妈', AUNTIE, { mood: 'cry', pose: 'cheeks' }),
  ...lastNight('rival', '老对手', RIVAL, {
    mood: 'scared',
    armsDo: ['hips', { to: [96, 196] }],
    holds: [undefined, stack(at(kettle, 18, 40, { scale: 0.9, turn: 20 }), at(vapour(50, 2, 40), 10, -20))],
  }),
  ...lastNight('judge', '评委', JUDGE, {
    mood: 'doubt',
    armsDo: [{ to: [-92, 190] }, 'hips'],
    holds: [ruler, undefined],
  }),
  ...lastNight('lad', '小伙', LAD, {
    mood: 'sad',
    armsDo: ['hips', { to: [92, 150] }],
    holds: [
      undefined,
      stack(
        prop('carrot', 74, { x: -26, y: 2 }),
        prop('leafy-green', 84, { x: 22, y: -6 }),
        at(basket, 0, 60, { scale: 0.9 }),
        line('M-50,46Q0,-50 50,46', INK, 9),
      ),
    ],
  }),
  real1: guest('老对手', { ...RIVAL, mood: 'doubt', pose: 'crossed' }),
  caught: guest('老对手', {
    ...RIVAL,
    mood: 'shock',
    armsDo: ['hips', { to: [150, 236] }],
    holds: [undefined, at(greasy, 10, -20)],
  }),
  real2: guest('评委', { ...JUDGE, mood: 'smug', pose: 'hips' }),
  real3: guest('小伙', { ...LAD, mood: 'shy', pose: 'wave' }),
  happyRival: guest('老对手', {
    ...RIVAL,
    mood: 'happy',
    look: -1,
    pose: 'sit',
    armsDo: [{ to: [-78, 226] }, undefined],
    holds: [
      stack(
        at(kettle, -18, 30, { scale: 0.8, flip: true, turn: -24 }),
        [0, 1, 2].map((i) => at(drop(22), -124 - i * 5, 40 + i * 34)),
      ),
      undefined,
    ],
    shadow: false,
  }),
  happyAuntie: guest('大妈', {
    ...AUNTIE,
    mood: 'laugh',
    look: 1,
    armsDo: ['hips', { to: [122, 200] }],
    holds: [undefined, ladle],
    bears: { chest: prop('1st-place-medal', 74) },
  }),
  /** Whoever wants to know what it is has to taste it. */
  broth,
  taste: prop('spoon', 84, { turn: 40 }),
  pot: prop('pot-of-food', 130),
  /** It may be any of the three. */
  someone: stack(
    silhouette(person({ hair: 'short', pose: 'crossed', shadow: false }), '#4A3A6B'),
    at(words('？', 120, { colour: '#FFE7A6' }), 0, -300),
  ),
  scarecrow: at(scarecrow, 0, 0, { scale: 0.4 }),
  bigCan: at(kettle, 0, -126, { scale: 2.5 }),
  bigSpoon: prop('spoon', 430, { turn: 45 }),
  measured: stack(
    cel(roundRect(-110, -20, 220, 40, 6), C.yellow, {
      inside: line('M-80,-20V0M-50,-20V0M-20,-20V0M10,-20V0M40,-20V0M70,-20V0', INK, 4),
    }),
    at(plaque('一尺', 34, { colour: '#FFFFFF' }), 0, 44),
  ),
  bigScale: prop('balance-scale', 400),
  score: scoreCard(420),
  flower: potted(onFeet(prop('rose', 96))),
  wilted: stack(
    potted(NOTHING),
    line('M0,-20Q-4,-70 -34,-66T-56,-30', INK, 14),
    line('M0,-20Q-4,-70 -34,-66T-56,-30', '#8A9A4A', 7),
    prop('wilted-flower', 50, { x: -56, y: -14, turn: 150 }),
    at(vapour(40, 2, 30), 0, -70),
  ),
  diary: prop('notebook-with-decorative-cover', 96),
  page: open_(['她又第二', '我吃不下饭'], '#FFF1C9'),
  cloth: cel('M-76,-80Q0,-100 76,-80L84,74Q40,92 0,74Q-40,92 -84,74z', '#E8455E', {
    inside: line('M-30,-84V80M30,-84V80', '#B82E46', 6),
  }),
  marks: open_(['南瓜：十分', '怕手抖'], '#FFFFFF', '#C23A3A'),
  apron: cel('M-46,-44H46L58,52Q0,70 -58,52z', '#FFFFFF', { inside: line('M-34,-6H34V30H-34z', '#C9B4A0', 5) }),
  love: open_(['亲爱的瓜', '你又圆了'], '#FFD9E6'),
  36: fence,
  37: soup,
  38: scoreCard(110),
  39: prop('1st-place-medal', 84, { turn: 24 }),
  1: greasy,
  2: kettle,
  3: stack(cel(ellipse(-44, 0, 26, 18), '#8A5A3A', { line: 3 }), cel(ellipse(44, 4, 26, 18), '#8A5A3A', { line: 3 })),
  4: prop('notebook-with-decorative-cover', 90),
  5: tapeMeasure(110),
  6: prop('spoon', 92, { turn: -20 }),
  7: stack(
    cel('M0,-18Q16,0 0,18Q-16,0 0,-18z', '#FFF6E3', { line: 3 }),
    cel('M24,-8Q36,6 22,20Q12,6 24,-8z', '#FFF6E3', { line: 3 }),
  ),
  8: note(['十分'], { width: 100, height: 110, ink: '#C23A3A' }),
  9: basket,
  10: prop('balance-scale', 100),
  11: note(['南瓜饼', '划了'], { width: 110, height: 100, ink: '#C23A3A' }),
  12: prop('love-letter', 76),
  banner: poster(
    '#8FC7E8',
    'floor',
    [pumpkin, 151, 112, { scale: 0.72 }],
    [prop('collision', 60), 258, 40],
    [prop('poultry-leg', 64), 44, 56, { turn: -30 }],
  ),
});
