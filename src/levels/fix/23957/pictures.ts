/** The lawn of a driving school: six gowns on the car that has borne them for nine years, and then in it. */
import {
  at,
  bust,
  C,
  carAhead,
  card,
  cel,
  centred,
  clipTo,
  ellipse,
  fill,
  guest,
  hand,
  headwear,
  LOOKS,
  line,
  type PersonOptions,
  path,
  pictures,
  place,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

/**
 * Takes colour out of the look and gives it to the graduate gown instead, with #3B3558 where none
 * is named, as for shut. An as inside the look would be overwritten, since it is set last.
 */
const gown = ({ colour = '#3B3558', ...look }: PersonOptions): PersonOptions => ({ ...look, as: ['graduate', colour] });
/**
 * Drawn around a point just above the foot: the tip is at y -62, the foot spans 6 to 20. So a turn
 * near 90 lays the cone on its side, and -9 leaves it almost upright.
 */
const cone = (x: number, turn: number) =>
  at(
    stack(
      cel('M-11,-62H11L30,10H-30z', '#FF8A3D', { inside: line('M-24,-12H24M-16,-36H16', '#FFFFFF', 9) }),
      cel(roundRect(-40, 6, 80, 14, 5), '#FF8A3D'),
    ),
    x,
    0,
    { turn },
  );
/**
 * Drawn from the mouth, where the beard is hung. The false beside it in the export leaves nothing
 * there once razor_box is mended.
 */
const beard = cel('M-50,-14Q-46,14 -24,2Q0,-10 24,2Q46,14 50,-14Q56,50 0,66Q-56,50 -50,-14z', '#7A4632', {
  inside: line('M-16,18q16,10 32,0', '#4A2A20', 5),
});
/**
 * The same line twice, 25 wide in dark and 16 in grey, leaves an outline of 4.5 on either side.
 * The buckle comes last and covers the lower end at 56,78.
 */
const strap = stack(
  line('M-52,-70L56,78', '#3D2436', 25),
  line('M-52,-70L56,78', '#7A8099', 16),
  cel(roundRect(30, 56, 38, 30, 6), '#E8304A'),
);
/**
 * The origin is the hub, so the wheel can be set down by its middle. It serves twice: as the loose
 * wheel of the photo and, at 1.25, in front of the driver in learners.
 */
const steering = stack(
  line(ellipse(0, 0, 46, 42), '#3D2436', 17),
  line(ellipse(0, 0, 46, 42), '#7A8099', 8),
  line('M-42,0H42M0,0V38', '#3D2436', 12),
  cel(ellipse(0, 0, 14), '#7A8099', { line: 4 }),
);

/** It has been green all the time. */
const greenLight = stack(
  line('M0,0V150', '#3D2436', 14),
  fill(ellipse(0, 0, 56), '#8CFFB0', { opacity: 0.5 }),
  cel(roundRect(-33, -128, 66, 166, 26), '#4A4160'),
  ['#7A3440', '#7A6434', '#3DF07A'].map((colour, i) => cel(ellipse(0, i * 48 - 94, 20), colour, { line: 4 })),
);

/**
 * Goes to beard, specs, shut and belt, the four that the scene places by the lap. Whoever gains or
 * loses it here needs the matching change there.
 */
const SEAT: PersonOptions = { pose: 'sit' };
/**
 * One look for each of the six, used for the whole figure in the photo and for the bust behind the
 * windscreen, so a change shows in both. The keys are also the names that seated accepts.
 */
const LOOK = {
  beard: gown({ colour: '#6A5BB8', mood: 'happy', hairColour: 'brown', hair: 'short' }),
  back: gown({ colour: '#8C4A78', sex: 'f', hair: 'wavy', hairColour: 'chestnut', mood: 'happy' }),
  specs: gown({ colour: '#6A5BB8', hair: 'curly', hairColour: 'black', mood: 'laugh' }),
  red: gown({ colour: '#2F7D78', sex: 'f', hair: 'long', hairColour: 'red', mood: 'doubt' }),
  shut: gown({ sex: 'f', hair: 'bob', hairColour: 'black', mood: 'happy' }),
  belt: {
    outfit: 'graduate',
    hair: 'crew',
    skin: 'tan',
    mood: 'smug',
    weight: 0.4,
    legs: '#4F8FD6',
    shoes: '#E8455E',
  } satisfies PersonOptions,
};
/**
 * Plate and colour shared by car, front and the banner, so that it stays one car while the height
 * of the glass and the mood differ.
 */
const CAR = { plate: '学009', colour: '#6FB7E8' } as const;

/** What is seen through the windscreen, in its own measure: the origin is the middle of its lower edge. */
const PANE = 'M-206,6L-178,-366H178L206,6z';
/**
 * Here y is the top of the pads. For x -142 and y -316 the pad spans -176 to -108 and ends at
 * -274, while its posts run on to -262 and so just reach the back seat, whose top is at -264.
 */
const headrests = (places: readonly number[], y: number, colour: string) =>
  places.map((x) =>
    stack(
      line(path`M${x - 12},${y + 30}v24M${x + 12},${y + 30}v24`, '#3D2436', 6),
      cel(roundRect(x - 34, y, 68, 42, 16), colour),
    ),
  );
/**
 * Kept apart from learners so that the scene can put the rider and his belts between the two. Both
 * are clipped to PANE and have to be placed at the same point and scale.
 */
const inside = clipTo(
  stack(
    fill(PANE, '#4F6A9A'),
    headrests([-142, 0, 142], -316, '#8E7FB8'),
    cel(roundRect(-210, -264, 420, 160, 40), '#8E7FB8', { inside: line('M-72,-264V-100M72,-264V-100', '#74659E', 5) }),
  ),
  PANE,
);
/**
 * The mood laugh replaces the one in LOOK, such as belt's smug, and more comes after it and can
 * replace both. The driver is not made here, as she needs a larger scale and her own face.
 */
const seated = (who: keyof typeof LOOK, x: number, y: number, more: PersonOptions = {}) =>
  at(bust({ ...LOOK[who], wears: ['mortarboard'], mood: 'laugh', ...more }, 60), x, y, { scale: 0.58 });
/** Six hats and one wheel: she drives as she passed, with her eyes shut. */
const learners = clipTo(
  stack(
    seated('specs', -142, -170),
    seated('back', 142, -170),
    headrests([-150, -62, 56, 156], -186, '#A99BD0'),
    [-150, -62, 56, 156].map((x) => cel(roundRect(x - 54, -138, 108, 170, 30), '#A99BD0')),
    seated('beard', -150, -8),
    seated('red', -62, 0),
    seated('belt', 156, -8),
    at(bust({ ...LOOK.shut, wears: ['mortarboard'], face: { eyes: 'shut', mouth: 'grit' } }, 60), 56, 0, {
      scale: 0.72,
    }),
    at(steering, 56, 2, { scale: 1.25 }),
    [-1, 1].map((side) =>
      stack(
        line(path`M${56 + side * 72},26L${56 + side * 56},0`, '#3D2436', 34),
        line(path`M${56 + side * 72},26L${56 + side * 56},0`, '#5A4FA0', 25),
        at(hand('fist', { size: 0.42 }), 56 + side * 52, -12, { flip: side > 0 }),
      ),
    ),
  ),
  PANE,
);
/**
 * The two diagonals cross near 0,5, under the buckle of belts, which reaches from y -12 to 18.
 * Moving an end shifts the crossing, and the buckle has to follow.
 */
const straps = 'M-46,-52L44,60M46,-52L-44,60';
const belts = stack(
  line(straps, '#3D2436', 27),
  line(straps, '#FFCB3D', 18),
  cel(roundRect(-17, -12, 34, 30, 6), '#E8304A'),
);

/**
 * The keys are what the scene writes left of the equals sign. In repaired the third argument holds
 * other states of head or limbs, and the fourth holds extras as place, picture before and picture
 * after the repair. Charms fill three columns and three rows: number 5 is at x 22, y 8, and yellow
 * because it is odd. The banner clips inside and learners again, at y -162 instead of -366,
 * because its car has glass of 158 and not 356.
 */
export default pictures('f23957', {
  bg: scene(place('park', { size: 'full', things: 'none' }), put(greenLight, 172, 870)),
  beard: repaired(
    '胡子',
    { ...LOOK.beard, ...SEAT, armsDo: [{ to: [-118, 206] }, { to: [66, 176] }] },
    {},
    {
      beard: ['mouth', at(beard, 0, -6), false],
      love: ['leftHand', prop('red-heart', 70, { x: 6, y: -34, turn: 44 }), prop('red-heart', 70, { y: -38 })],
    },
  ),
  back: repaired('回头的', LOOK.back, { head: ['away'], rightArm: [{ to: [90, 226] }] }),
  specs: repaired('戴眼镜的', { ...LOOK.specs, ...SEAT }, { leftArm: [{ to: [-98, 236] }] }),
  red: repaired('红头发', LOOK.red, {
    rightArm: ['think'],
    head: [
      { face: { eyes: 'half' } },
      { mood: 'shock', wears: ['mortarboard', 'glasses'] },
      { mood: 'laugh', wears: ['mortarboard', 'glasses'] },
    ],
  }),
  shut: repaired(
    '闭眼的',
    { ...LOOK.shut, ...SEAT, armsDo: [{ to: [-42, 140] }, { to: [42, 140] }] },
    { head: [{ face: { eyes: 'shut', mouth: 'grit' } }] },
  ),
  belt: repaired(
    '安全带',
    { ...LOOK.belt, ...SEAT },
    { rightLeg: [{ to: [104, 34] }] },
    { strap: ['chest', at(strap, 0, 20), false] },
  ),
  car: carAhead({ ...CAR, glass: 154, mood: 'worried' }),
  coach: guest('教练', { ...LOOKS.boss, outfit: 'sport', wears: ['backpack'], back: true, pose: 'run' }),
  charms: stack(
    line('M0,-60V60', '#3D2436', 5),
    Array.from({ length: 9 }, (_, i) =>
      at(
        cel(roundRect(-10, -12, 20, 24, 5), i % 2 ? C.yellow : '#E8304A', { line: 3.5 }),
        (i % 3) * 22 - 22,
        Math.floor(i / 3) * 30 - 22,
      ),
    ),
  ),
  cones: stack(cone(-130, 78), cone(-20, -84), cone(90, 96)),
  glasses: prop('glasses', 92),
  razor: prop('razor', 88, { turn: -30 }),
  steering,
  square: centred(headwear('mortarboard')),
  ride: scene(place('park', { size: 'full', things: 'none' })),
  inside,
  learners,
  front: carAhead({ ...CAR, glass: 356, clear: true }),
  rider: guest('教练', {
    ...LOOKS.boss,
    outfit: 'sport',
    mood: 'scared',
    pose: 'hug',
    hugs: at(cone(0, 0), 0, 20),
  }),
  belts,
  over: cone(0, 82),
  hat: cone(0, -9),
  banner: card.plain(card.ground('plain', '#8ED16F'), [
    stack(
      at(clipTo(stack(inside, learners), 'M-206,6L-194,-162H194L206,6z'), 0, -250),
      carAhead({ ...CAR, glass: 158, clear: true, mood: 'worried' }),
    ),
    151,
    214,
    { scale: 0.45 },
  ]),
});
