/** A noodle shop deep at night, one table left: the end of a great love, told for the fourth time. */
import {
  at,
  bag,
  cel,
  clipTo,
  ellipse,
  fill,
  framed,
  guest,
  head,
  INK,
  LOOKS,
  line,
  live,
  ownScreen,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  plaque,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Six tiles in two columns and three rows. Their centres are 38 apart and the tiles 30 wide, so 8
 * stays free between them. `y + 1` turns the rows -1, 0 and 1 into colour indexes 0 to 2, so the
 * white fallback is not reached.
 */
const photos = phone(
  stack(
    [-1, 1].flatMap((x) =>
      [-1, 0, 1].map((y) =>
        stack(
          cel(roundRect(x * 19 - 15, y * 38 - 15, 30, 30, 4), ['#FFD66B', '#FF9AB8', '#8FD0F2'][y + 1] ?? '#FFFFFF', {
            line: 2.5,
          }),
          prop('pancakes', 22, { x: x * 19, y: y * 38, line: 2 }),
        ),
      ),
    ),
  ),
  { height: 150 },
);
/**
 * As tall as `photos`, from -75 to 75, so the phone keeps its size whichever side is seen.
 */
const back = stack(
  cel(roundRect(-38, -75, 76, 150, 12), '#43365C'),
  cel(ellipse(-18, -52, 11), '#8A8099', { line: 3 }),
);
const song = stack(
  cel(roundRect(-46, -56, 92, 112, 10), '#5A4668'),
  cel(ellipse(0, -20, 18), '#B9B0C6', { line: 4 }),
  cel(ellipse(0, 24, 26), '#B9B0C6', { line: 4 }),
);
/**
 * Kept apart from `song`, so the music can vanish while the box stays.
 */
const notes = stack(prop('musical-notes', 50, { x: -16 }), prop('broken-heart', 40, { x: 36, y: -18 }));
/**
 * The round top is laid over the body and hides its upper edge. Both are centred on x 0 and nearly
 * equally wide, 398 against 400 to a side.
 */
const table = stack(
  cel('M-400,50Q-400,-70 0,-70Q400,-70 400,50V260H-400z', '#C98A5A'),
  cel(ellipse(0, 60, 398, 128), '#E8B87A', {
    inside: line('M-330,40H-160M60,0H260M-240,130H-60M90,160H240', '#D09A5A', 6),
  }),
);
/** She weeps like a garden hose with two ends. */
const weeps = (to: number, y: number) =>
  stack(
    [-1, 1].map((side) =>
      stack(
        line(path`M${side * 34},-2Q${side * (to - 22)},-96 ${side * to},${y}`, INK, 27),
        line(path`M${side * 34},-2Q${side * (to - 22)},-96 ${side * to},${y}`, '#7FD0F6', 18),
        line(path`M${side * 56},-24Q${side * (to - 28)},-46 ${side * (to - 14)},40`, '#E6F7FF', 5),
      ),
    ),
  );
/**
 * Here the streams leave the eyes at x 34 on either side, bend past 104 and land at 126, 112.
 * `flood` uses the same shape with 70 and 122, which is narrower and falls a little lower. The
 * dark line of 27 under the blue one of 18 gives the outline.
 */
const tears = weeps(126, 112);
/** Soup, for the greater part. */
const puddle = cel(
  'M-190,6Q-170,-34 -90,-26Q-20,-56 60,-30Q160,-40 186,0Q210,34 120,36Q40,62 -40,40Q-180,48 -190,6z',
  '#7FD0F6',
  { inside: fill(ellipse(-70, -4, 50, 8) + ellipse(90, 6, 34, 6), '#E6F7FF') },
);
/**
 * The steam comes first, so the bowl covers its lower ends.
 */
const bowl = stack(
  line('M-20,-46q-10,-14 0,-28M0,-50q-10,-14 0,-28M20,-46q-10,-14 0,-28', '#FFFFFF', 6),
  prop('steaming-bowl', 110),
);
/**
 * The origin lies on the bottom edge, so it can be set down by its foot. The closing pictures, the
 * litter, the seller's hand and the banner reuse it.
 */
const paper = cel('M-26,-74L-16,-68L-4,-76L8,-68L20,-76L30,-70L24,0H-24z', '#E9D3A8', {
  inside: line('M-14,-46H16M-14,-30H6', '#C9A870', 4),
});
/**
 * The white wrapper comes last and covers the lower half. In the seller's hand it is raised by 50
 * and drawn before `paper`, so its foot ends at -10, inside the bag, while its top sticks out.
 */
const pancake = stack(
  cel('M-34,-30Q0,-52 34,-30L24,34H-24z', '#F2C879', { inside: line('M-20,-24Q0,-36 20,-22', '#C98F3F', 5) }),
  line('M-12,-28l6,10M6,-30l-4,12M18,-24l-6,8', '#4FA85A', 5),
  cel('M-28,-4H28L22,40H-22z', '#FFF6E3'),
);

/** The only warm light in the street, until he has gone. */
const cart = stack(
  [200, 165, 130].map((wide) => fill(ellipse(0, -110, wide, wide * 0.8), '#FFD27A', { opacity: 0.14 })),
  rod('M-78,-190V-60M78,-190V-60', '#C9C3D6', 8),
  cel(roundRect(-92, -84, 184, 66, 8), '#E8503F', {
    inside: line('M-92,-66H92', '#FFD95E', 6),
  }),
  [-54, 54].map((x) => cel(ellipse(x, -14, 20), '#3A3550', { inside: fill(ellipse(x, -14, 8), '#8A84A6') })),
  cel(roundRect(-46, -98, 92, 15, 6), '#4A4655'),
  cel('M-104,-190L-88,-226H88L104,-190z', '#FFD95E'),
  at(words('煎饼', 34, { colour: '#C8362A' }), 0, -207),
);
/** What she has behind her back, as large as a cinema screen. */
const GLASS = 'M150,560H850V930H150z';
/**
 * The houses, the road and the rain are the same lit or unlit; only the cart and its light depend
 * on `isLit`. Roofs and streaks are worked out from the index and not at random, so both versions
 * match. Streak 7 starts at 170 + 679 % 670 = 179 across and 580 + 427 % 320 = 687 down. The last
 * house reaches x 880 and is cut at 850 by the clip, and the road from 830 down hides the feet of
 * the houses.
 */
const street = (isLit: boolean) =>
  clipTo(
    stack(
      fill(GLASS, '#2B3268'),
      [150, 300, 430, 600, 740].map((x, i) =>
        stack(
          cel(path`M${x - 10},${600 + ((i * 37) % 60)}h150v260h-150z`, ['#3A3F7C', '#343A74'][i % 2] ?? ''),
          fill(path`M${x + 16},${690 + (i % 3) * 20}h34v40h-34zM${x + 76},${690 + (i % 3) * 20}h34v40h-34z`, '#262C5C'),
        ),
      ),
      fill('M150,830H850V940H150z', '#4A4C80'),
      isLit && fill(ellipse(290, 890, 130, 26), '#FFC878', { opacity: 0.5 }),
      [400, 470, 540, 610, 680].map((x) => fill(path`M${x},850h40l22,80h-50z`, '#C9CDEB', { opacity: 0.8 })),
      isLit && at(cart, 262, 868),
      line(
        Array.from({ length: 30 }, (_, i) => path`M${170 + ((i * 97) % 670)},${580 + ((i * 61) % 320)}l-8,28`).join(''),
        '#9FB0E8',
        4,
      ),
    ),
    GLASS,
  );
/**
 * Wall, floor and the street in the window, without the window's frame, which has to be laid over
 * it separately. The wall goes on to 1100, so the floor from 1000 overlaps it without a gap.
 */
const room = (isLit: boolean) =>
  stack(
    fill('M0,0H1000V1100H0z', '#9A5A64'),
    fill('M0,1000H1000V1750H0z', '#5E3F56'),
    line('M0,1000H1000', INK, 5),
    street(isLit),
  );
/**
 * Follows the same rectangle as `GLASS`, written out again, so the two must change together. The
 * wood of 16 over ink of 26 leaves a rim of 5 on either side. Being a picture of its own, it can
 * lie in front of whatever is placed before the street.
 */
const frame = stack(
  line('M150,560H850V930H150z', INK, 26),
  line('M150,560H850V930H150z', '#C98F5A', 16),
  line('M560,560V930', INK, 18),
  line('M560,560V930', '#C98F5A', 9),
  cel(roundRect(128, 922, 744, 26, 6), '#D9A066'),
);

/**
 * The origin is on the handle, near its lower end, where a hand would hold it. In `holds`, as in
 * `armsDo`, the places stand for the two arms, and `undefined` leaves one as it is.
 */
const spatula = stack(rod('M0,10V-50', '#8A5A3C', 8), cel(roundRect(-20, -92, 40, 46, 8), '#C9C3D6'));
/**
 * Small enough to be held twice, once in each hand, in two of the tries below.
 */
const egg = cel('M-15,4Q-15,-28 0,-30T15,4Q12,18 0,18T-15,4z', '#FFF6E3');
/**
 * The man at the window, the face in her mirror and the one at the stall are all built from this,
 * so he stays the same person. The level moves his `whole` look on by one at each comfort and
 * stops at 6, the last index of the seven tries below. From look 0, six comforts reach it and the
 * seventh leaves it there; a list of another length needs that 6 changed too.
 */
const SELLER: PersonOptions = { hair: 'crew', outfit: 'apron', colour: '#3F7AB8', wears: [['cap', '#FFFFFF']] };
/** What he tries, one comfort after the other. */
const TRIES: readonly PersonOptions[] = [
  { mood: 'happy', armsDo: [undefined, 'wave'], holds: [undefined, spatula] },
  { mood: 'laugh', pose: 'up', holds: [egg, egg] },
  { mood: 'talk', pose: 'cheer', holds: [undefined, prop('alarm-clock', 80)] },
  { mood: 'shy', armsDo: [undefined, 'wave'], holds: [undefined, at(prop('umbrella', 190), 0, -70)] },
  { mood: 'love', armsDo: ['wave', 'give'], holds: [spatula, pancake] },
  { mood: 'scared', pose: 'up', holds: [egg, at(prop('umbrella', 150), 0, -50)] },
  { mood: 'happy', pose: 'cheeks' },
];

/** Her friend has heard it five times, and sleeps on the table. */
const atLast = stack(
  at(person({ ...LOOKS.xuKe, pose: 'slump', mood: 'sleep', shadow: false }), -166, 196, { scale: 1.06 }),
  at(
    person({
      ...LOOKS.zhongLi,
      mood: 'happy',
      look: 1,
      armsDo: ['cheeks', { to: [100, 322], goes: 'over' }],
      bears: { face: line('M-34,-2v30M36,-2v30', '#6FC3F2', 9) },
      shadow: false,
    }),
    32,
    290,
    { scale: 1.2 },
  ),
  at(table, -190, 90, { scale: 0.9 }),
  at(photos, -70, 66, { turn: 78, scale: 0.8 }),
  at(paper, -300, 84, { turn: 70 }),
);
/** His whole stall, as wide as the door was not. */
const stallBack = stack(
  rod('M-150,-440V-120M150,-440V-120', '#C9C3D6', 13),
  [-1, 1].map((side) => fill(ellipse(side * 150, 4, 70, 14), '#7FA8D8', { opacity: 0.8 })),
);
/**
 * The stall is split so that a figure can stand between its posts and its counter. Both halves
 * count from the same origin and need the same place and scale. The counter box runs from -170 to
 * -30 and so hides the feet of the posts at -120; the awning's lower edge at -440 meets their
 * tops.
 */
const stallFront = stack(
  cel(roundRect(-182, -170, 364, 140, 14), '#E8503F', { inside: line('M-182,-44H182', '#FFD95E', 11) }),
  [-108, 108].map((x) => cel(ellipse(x, -22, 40), '#3A3550', { inside: fill(ellipse(x, -22, 15), '#8A84A6') })),
  cel(roundRect(-196, -190, 392, 28, 10), '#4A4655'),
  at(plaque('搬对面了', 52, { colour: '#FFF3A8' }), 0, -110),
  cel('M-206,-440L-176,-516H176L206,-440z', '#FFD95E', {
    inside: line('M-120,-520L-140,-436M-40,-520L-46,-436M40,-520L46,-436M120,-520L140,-436', '#FFF3D0', 18),
  }),
  at(words('煎饼', 60, { colour: '#C8362A' }), 0, -478),
  line('M-190,-436v26M-96,-436v18M24,-436v30M112,-436v16M186,-436v28', '#9FD4F6', 8),
);

/**
 * Her head moves on one look per comfort, from crying to happy, in any order of comforts. `tears`
 * goes from a drawing to nothing, and the mirror from nothing to a drawing with a small seller's
 * head in it. In `moved` the torn wall uses one zigzag three times: the pale edge and the ink line
 * lie 16 to the left, the dark hole at its own place, so all three must change together. The hole
 * comes after the frame because it covers its right part. The dry patch at x 262 marks where
 * `street` puts the cart.
 */
export default pictures('f24400', {
  bg: ownScreen(room(true)),
  frame: framed(frame, 0, 0, 1000, 1750),
  seller: repaired('煎饼大叔', { ...SELLER, shadow: false }, { whole: TRIES }),
  zhong: repaired(
    'zhongLi',
    { mood: 'sad', pose: 'slump' },
    { head: ['cry', 'cry', 'sad', 'sad', 'doubt', 'shy', 'happy'], leftArm: ['slump', { to: [-98, 206] }] },
    {
      mirror: [
        'leftHand',
        false,
        at(stack(prop('mirror', 92), at(head({ ...SELLER, mood: 'happy' }), 8, -14, { scale: 0.24 })), -6, -36, {
          turn: -6,
        }),
      ],
      tears: ['eyes', at(tears, 0, 8), false],
    },
  ),
  ke: live('xuKe', { mood: 'doubt', look: -1, armsDo: [{ to: [-104, 168] }, 'cheeks'] }),
  tissue: stack(cel('M-18,-6L-28,-42L0,-28L24,-44L18,-6z', '#FFFFFF'), cel(roundRect(-44, -10, 88, 44, 6), '#7FC7E8')),
  photos,
  back,
  song,
  notes,
  table,
  flood: weeps(70, 122),
  bowl,
  puddle,
  paper,
  /** One for each morning that he did not come. */
  litter: stack(at(paper, 0, 0, { turn: -74 }), at(paper, 150, -60, { turn: 66 })),
  bag: bag({ width: 96, colour: '#FFCB3D' }),
  mirror: prop('mirror', 76),
  moved: ownScreen(
    room(false),
    frame,
    // Where it stood all these years the street is dry.
    fill(ellipse(262, 880, 92, 16), '#8A8CB8'),
    // The door was narrower than his stall.
    at(
      fill(
        'M520,500L486,560L512,610L452,650L500,720L440,770L492,830L448,900L486,960L460,1030L500,1090L470,1250H1020V500z',
        '#D98A8A',
      ),
      -16,
      0,
    ),
    line('M504,500L470,560L496,610L436,650L484,720L424,770L476,830L432,900L470,960L444,1030L484,1090L454,1250', INK, 7),
    cel(
      'M520,500L486,560L512,610L452,650L500,720L440,770L492,830L448,900L486,960L460,1030L500,1090L470,1250H1020V500z',
      '#2B3268',
    ),
    line('M560,580l-8,34M640,640l-8,34M720,560l-8,34M790,620l-8,34M850,560l-8,34', '#9FB0E8', 5),
    line('M486,560l-50,-26l-24,14M452,650l-54,-4l-16,-22M440,770l-50,18l-10,30M448,900l-46,10', INK, 6),
    // What is left of its frame.
    at(cel('M-20,-90H20V60L8,92L-2,64L-12,84L-20,50z', '#C98F5A'), 520, 590, { turn: 24 }),
    at(cel('M-20,110H20V-30L10,-64L0,-36L-12,-70L-20,-30z', '#C98F5A'), 478, 1140, { turn: -14 }),
    cel('M530,470H1020V512H600L580,494L560,516L548,490L530,506z', '#C98F5A'),
    // The door lies under his wheels.
    cel('M470,1232L880,1212L930,1262L500,1290z', '#D9A066', {
      inside: line('M520,1240L640,1234L660,1268L546,1276zM690,1232L820,1226L850,1256L712,1264z', '#A8673A', 6),
    }),
    at(cel('M-34,-8L20,-16L36,4L-20,14z', '#C98F5A', { line: 4 }), 440, 1300, { turn: 20 }),
  ),
  uncle: guest('煎饼大叔', {
    ...SELLER,
    mood: 'laugh',
    look: -1,
    shadow: false,
    armsDo: [{ to: [-128, 158], goes: 'over' }, 'wave'],
    holds: [at(stack(at(pancake, 0, -50), paper), 0, 24, { scale: 1.1 }), spatula],
  }),
  stallBack,
  stallFront,
  atLast,
  banner: poster(
    '#5A6FB8',
    'rays',
    [head({ ...LOOKS.zhongLi, mood: 'cry' }), 108, 104, { scale: 0.92 }],
    [paper, 240, 176, { scale: 1.7, turn: 8 }],
  ),
});
