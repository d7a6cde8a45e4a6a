/** A small car on the first day of the holidays, from its dashboard: he behind the wheel, over each shoulder somebody who does not say it directly. */
import {
  at,
  C,
  cel,
  type Drawing,
  durian,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  live,
  type Mood,
  ownScene,
  ownScreen,
  path,
  pictures,
  pillow,
  polygon,
  poster,
  prop,
  rival,
  rod,
  roundRect,
  stack,
  stillCat,
  sunflowerSeeds,
  words,
} from '../../../../kit/index.ts';

/** From the first kilometre to the last. */
const THAW: readonly Mood[] = ['doubt', 'angry', 'smug', 'happy', 'laugh'];
/**
 * The bench's base colour. The seams in cabin are a darker brown and the two seats and headrests
 * lighter ones, all written as literals, so a new colour here needs those adjusted by hand.
 */
const SEAT = '#D98F58';

/** Whoever has taken the blame wears one: 背锅. */
const blamed = (size = 1): Drawing =>
  at(
    stack(
      rod('M48,0L78,5', '#3F4468', 9),
      rod('M78,5L108,10', '#C98A4E', 13),
      cel('M-64,4Q-56,-54 0,-54Q56,-54 64,4z', '#5A5F86', { inside: line('M-38,-14Q-32,-36 -6,-38', '#AEB4D6', 7) }),
      cel(roundRect(-70, -4, 140, 13, 6), '#3F4468'),
    ),
    0,
    0,
    { scale: size },
  );
/**
 * Sky, grass and road inside a box given by its top left corner, with the horizon at half height.
 * For road(190, 40, 620, 300) the horizon lies at 190, and the road widens from 438–562 there to
 * 252–748 at 340. The grass is as tall as the whole box but starts halfway, so it runs on to 490;
 * use it only where that overhang stays out of sight.
 */
const road = (x: number, y: number, width: number, height: number) =>
  stack(
    fill(path`M${x},${y}h${width}v${height}h${-width}z`, '#AEE6FA'),
    fill(path`M${x},${y + height * 0.5}h${width}v${height}h${-width}z`, '#9CCB7A'),
    fill(
      polygon(
        [x + width * 0.4, y + height * 0.5],
        [x + width * 0.6, y + height * 0.5],
        [x + width * 0.9, y + height],
        [x + width * 0.1, y + height],
      ),
      '#9794B0',
    ),
  );
/** The inside of the car, seen from the front, with the land behind it. */
const cabin = stack(
  fill('M-100,0H1100V900H-100z', '#F4EADB'),
  cel('M262,50H738Q760,50 766,76L800,330H200L234,76Q240,50 262,50z', '#FFFFFF', {
    inside: stack(
      road(190, 40, 620, 300),
      [430, 545].map((x, i) => prop(i ? 'oncoming-taxi' : 'oncoming-automobile', 96, { x, y: 288 })),
    ),
  }),
  line('M262,50H738Q760,50 766,76L800,330H200L234,76Q240,50 262,50z', '#4A4F78', 13),
  [-1, 1].map((side) =>
    cel(path`M${500 + side * 520},190L${500 + side * 318},216V470L${500 + side * 520},500z`, '#AEE6FA', {
      line: 5,
      shift: [0, 0],
    }),
  ),
  cel('M110,372Q500,330 890,372V900H110z', SEAT, {
    inside: line('M360,370V900M640,370V900M120,520Q500,480 880,520', '#BF7843', 7),
  }),
  // A seat each, its headrest behind the head.
  [272, 728].map((x) =>
    stack(cel(roundRect(x - 122, 470, 244, 420, 54), '#E6A873'), cel(roundRect(x - 98, 376, 196, 112, 40), '#EDB785')),
  ),
);
/**
 * Centred on x = 0 and 1120 wide, so that it overlaps both edges of a scene 1000 wide. Only the
 * upper half of the steering wheel is drawn, an arc of radius 132 whose top at -68 rises just
 * above the curved edge of the board, which peaks at -61.
 */
const dash = stack(
  cel(path`M-560,-34Q0,-88 560,-34V190H-560z`, '#5A5F86', { inside: line('M-560,-2Q0,-58 560,-2', '#7A80A8', 8) }),
  rod('M-132,64A132,132 0 0 1 132,64', '#9AA0C6', 26, { line: 7 }),
);
/**
 * A display on a short foot, with the origin at the foot. The thing is centred at -46, the middle
 * of a pane 86 by 60, so it has to be smaller than that; the snail at 56 fits.
 */
const screen = (thing: Drawing) =>
  stack(
    cel(roundRect(-52, -84, 104, 78, 12), '#2F3358'),
    cel(roundRect(-43, -75, 86, 60, 7), '#CFEFD9', { line: 3.5 }),
    at(thing, 0, -46),
    rod('M0,-6V8', '#2F3358', 10),
  );
/**
 * The load comes first so that the red bed, from 0 to 36, covers its lower edge. Loads therefore
 * build upwards from 0 with negative y, as the pillows do at -12, -30 and -48. Both lorries share
 * this body, and only the load tells them apart.
 */
const lorry = (load: Drawing) =>
  stack(
    load,
    cel(roundRect(-62, 0, 124, 36, 5), C.red),
    [-36, 36].map((x) => cel(ellipse(x, 40, 16), '#3F4468')),
  );
/** Black with soot, and room for two: its far side, and the near one. */
const wokBack = cel(ellipse(0, 0, 340, 54), '#23263A', { line: 7 });
/**
 * The near half of the pot. Its rim sags to 54 in the middle, exactly the half height of the
 * ellipse in wokBack, and both are 340 to either side, so the halves close into one opening when
 * they stand at the same spot. Change the width or the sag in both. The handles come first, and
 * the body hides where they join.
 */
const wok = stack(
  [-1, 1].map((side) => rod(path`M${side * 334},22q${side * 54},-6 ${side * 50},34t${side * -62},30`, '#3A3E58', 18)),
  cel('M-340,0Q0,108 340,0C330,190 180,300 0,300C-180,300 -330,190 -340,0z', '#34384F', {
    line: 7,
    inside: line('M-286,84Q-240,190 -130,240M-300,40L-296,56', '#7A80A8', 13),
  }),
);
/**
 * The bag alone, its flap ending at -92. The exported entry of the same name still reads this
 * constant, because an object key is no variable, and adds the loose kernels at that upper edge.
 */
const seeds = stack(
  cel('M-62,-70Q0,-90 62,-70L70,70H-70z', C.red),
  cel('M-62,-70L-50,-92H50L62,-70z', '#FFD95E'),
  at(words('瓜子', 48, { colour: '#FFF3B0' }), 0, 4),
);

/** Both are strapped in, from the window's side. */
const belted = (side: -1 | 1) => ({ chest: rod(path`M${side * 46},-60L${side * -50},74`, '#3F4468', 13, { line: 4 }) });

/**
 * The scene finds these drawings by key, so a renamed key has to be renamed there too. The two
 * passengers share the five faces of THAW and wear mirrored belts; their look values swap sign
 * between the drive and the last picture, xuKe from -1 to 1 and yanLi from 1 to -1. One hat and
 * its mirror image serve all eight suspects, while the cook carries a larger one of his own.
 */
export default pictures('f24430', {
  bg: ownScene(cabin),
  ma: rival('yanLi', { pose: 'crossed', look: 1, shadow: false, bears: belted(1) }, { head: THAW }),
  nv: rival('xuKe', { pose: 'crossed', look: -1, shadow: false, bears: belted(-1) }, { head: THAW }),
  nan: rival(
    'chengNuo',
    { shadow: false, armsDo: [{ to: [-84, 150] }, { to: [84, 150] }] },
    { head: ['scared', 'dizzy', 'shock', 'happy'] },
  ),
  dash,
  backrest: stack(cel(roundRect(-150, -300, 300, 400, 70), '#4F7FA8'), line('M-90,-260V0M90,-260V0', '#3F6A90', 8)),
  cook: stack(
    blamed(1.15),
    rod('M-84,-20Q0,-2 84,-20', '#3F4468', 9),
    cel(roundRect(-13, -20, 26, 22, 5), '#AEB9D6', { line: 4 }),
  ),
  hat: blamed(0.72),
  leftHat: at(blamed(0.72), 0, 0, { flip: true }),
  // Who might be to blame, question by question.
  guilt1: screen(prop('snail', 56)),
  guilt2: lorry(stack([-30, 4, 34].map((x, i) => at(durian(50), x, -16 - (i % 2) * 14)))),
  other2: lorry(stack([0, 1, 2].map((i) => at(pillow(100), 0, -12 - i * 18)))),
  guilt3: prop('watermelon', 100),
  guilt4: at(stillCat('curl'), 0, 0, { scale: 0.8 }),
  guilt5: stack(prop('bird', 84), prop('tangerine', 40, { x: -46, y: 2, line: 3 })),
  guilt6: stack(prop('radio', 92, { y: -40 }), prop('musical-notes', 44, { x: 40, y: -100 })),
  guilt7: stack(
    at(prop('baby-bottle', 84, { turn: 100 }), 0, -28),
    prop('droplet', 30, { x: -50, y: -10 }),
    prop('droplet', 24, { x: -66, y: 8 }),
  ),
  guilt8: stack(
    rod('M0,0V-22', '#AEB9D6', 8),
    at(head({ age: 'child', hair: 'tuft', mood: 'laugh' }), 0, -62, { scale: 0.56 }),
  ),
  orange: prop('tangerine', 80),
  // Three kilometres past it.
  onward: ownScreen(
    fill('M0,0H1000V1750H0z', '#AEE6FA'),
    fill(ellipse(180, 1000, 300, 110) + ellipse(800, 1010, 360, 130), '#7DBB6A'),
    fill('M0,1000H1000V1750H0z', '#9CCB7A'),
    fill(polygon([430, 1000], [570, 1000], [1100, 1500], [-100, 1500]), '#9794B0'),
    line('M500,1010V1040M500,1070V1130', '#FFFFFF', 10),
    rod('M206,560V1040', '#AEB9D6', 12),
    cel(roundRect(140, 520, 150, 92, 10), '#3FA65A'),
    at(words('出口', 52, { colour: '#FFFFFF' }), 215, 566),
    prop('oncoming-automobile', 104, { x: 806, y: 1140 }),
  ),
  wokBack,
  wok,
  seeds: stack(seeds, at(sunflowerSeeds(), 0, -92)),
  left: live('xuKe', { mood: 'laugh', look: 1, tilt: 8, shadow: false, armsDo: ['cheeks', { to: [84, 196] }] }),
  right: live('yanLi', { mood: 'happy', look: -1, tilt: -8, shadow: false, armsDo: [{ to: [-84, 196] }, 'wave'] }),
  driver: live('chengNuo', {
    mood: 'scared',
    armsDo: ['up', 'up'],
    // It hangs on him like a rucksack.
    bears: { chest: rod('M-30,-70V80M30,-70V80', '#8A5A3C', 13, { line: 4 }) },
  }),
  /** It, too, has taken some blame, and is faster. */
  snail: stack(prop('snail', 110, { y: -50 }), at(blamed(0.7), 0, -104)),
  banner: poster(
    '#F2A65A',
    'stripes',
    [head({ ...LOOKS.xuKe, mood: 'doubt', look: -1 }), 84, 62, { scale: 0.66, turn: -6 }],
    [head({ ...LOOKS.yanLi, mood: 'doubt', look: 1 }), 218, 62, { scale: 0.66, turn: 6 }],
    [wok, 151, 96, { scale: 0.42 }],
    [head({ ...LOOKS.chengNuo, mood: 'scared' }), 151, 150, { scale: 0.66 }],
  ),
});
