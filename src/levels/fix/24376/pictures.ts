/** A living room on the third day of the winter holidays, and a small guest who has it all at home. */
import {
  armchair,
  at,
  bearSlippers,
  C,
  card,
  cel,
  centred,
  clipTo,
  coffeeTable,
  dyed,
  ellipse,
  fill,
  guest,
  headOf,
  INK,
  line,
  live,
  luckySign,
  note,
  ownScreen,
  type PersonOptions,
  path,
  phone,
  pictures,
  prop,
  repaired,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * `open` changes nothing but the opacity of the pane, 0.5 instead of 0.66. The frame line is drawn
 * twice, ink at width 20 and then pale at 10, which leaves 5 of ink on either side as an outline.
 */
const glass = (open: boolean) =>
  stack(
    fill(roundRect(-54, -138, 108, 276, 4), '#BFE8F7', { opacity: open ? 0.5 : 0.66 }),
    line(roundRect(-60, -144, 120, 288, 6), INK, 20),
    line(roundRect(-60, -144, 120, 288, 6), '#C9DCE8', 10),
    line('M-30,-80L10,-130M-34,-40L30,-116', '#FFFFFF', 7),
    cel(roundRect(42, -20, 12, 40, 5), '#8A8099', { line: 3 }),
  );
/**
 * Measures 152 by 320, a little more than the glass with its thick edge at 140 by 308, so the
 * frame still shows around the pane and remains a full window without it.
 */
const frame = stack(
  cel(roundRect(-76, -160, 152, 320, 8), '#8FB8CC'),
  fill(roundRect(-64, -148, 128, 296, 4), '#DDF3FA'),
);
/**
 * Has the same 128 by 300 outline as `shelf`, so at the same position it covers the inside
 * completely.
 */
const closet = stack(
  cel(roundRect(-64, -150, 128, 300, 8), '#C98A4E', { inside: line('M-50,-134H50V134H-50z', '#9A6234', 5) }),
  cel(ellipse(-40, 0, 8), C.yellow, { line: 3 }),
);
/**
 * The empty inside with its rail. Keep its size equal to that of `closet`, or an edge would peep
 * out from behind the door.
 */
const shelf = stack(cel(roundRect(-64, -150, 128, 300, 8), '#5A3A34'), line('M-60,-112H60', '#C9CEDF', 9));
/**
 * The hood's curve peaks at y -70, halfway between its ends at -56 and its control point at -84,
 * so the yellow spike with its base at -74 sits right on top of it.
 */
const suit = stack(
  cel('M-38,-56Q0,-84 38,-56L56,-4L40,10L36,-10V66H10V36H-10V66H-36V-10L-40,10L-56,-4z', '#5CC96A', {
    inside: fill(ellipse(0, 0, 20, 28), '#BFF0B8'),
  }),
  cel('M-12,-74L0,-96L12,-74z', '#FFCB3D', { line: 4 }),
);
/**
 * With `named` false the second entry is simply `false` and no name is written. Both versions are
 * exported, as `homework` and `homework2`, and they share one sheet size.
 */
const homework = (named: boolean) =>
  stack(note([], { width: 92, height: 110 }), named && at(words('程果', 24, { colour: '#E0445A' }), 0, -34));
/**
 * Only the colours of the waves and the lamp depend on `on`. The shape is identical, so swapping
 * the two pictures looks like the device itself going off.
 */
const wifi = (on: boolean) =>
  stack(
    cel(roundRect(-46, 6, 92, 30, 8), '#F4F1FA'),
    line('M-26,-10Q0,-34 26,-10M-42,-26Q0,-62 42,-26', on ? '#3DB45A' : '#B9B0C6', 9),
    cel(ellipse(-28, 21, 5), on ? '#5CC94C' : '#FF5C6A', { line: 2.5 }),
  );
/**
 * Exported as a piece of its own and also drawn three times in `home`, at -30, 0 and 30, where `x
 * / 4` fans the cards out by -7.5, 0 and 7.5 degrees.
 */
const cardboard = stack(cel(roundRect(-34, -46, 68, 92, 8), '#FFCB3D'), prop('rocket', 46, { line: 3 }));
/**
 * Both states keep the same opening of 120 by 240, so a swap leaves the doorway where it is. Open,
 * the leaf swings out to x -96 on the left; shut, two paws show at the foot of the door.
 */
const doorPic = (open: boolean) =>
  open
    ? stack(cel(roundRect(-60, -120, 120, 240, 6), '#5A3A4E'), cel('M-60,-120L-96,-100V110L-60,120z', '#5FA8C9'))
    : stack(
        cel(roundRect(-60, -120, 120, 240, 6), '#5FA8C9', {
          inside: line('M-44,-100H44V-20H-44zM-44,10H44V100H-44z', '#3F7A9A', 5),
        }),
        cel(ellipse(-42, 0, 8), C.yellow, { line: 3 }),
        // Somebody would like to come in.
        [-8, 26].map((x) =>
          cel(ellipse(x, 116, 15, 10), '#FFF3E0', {
            line: 4,
            inside: line(path`M${x - 4},112v10M${x + 5},112v10`, INK, 3),
          }),
        ),
      );

/** Straight up, without the stars around it. */
const rocket = (size: number) =>
  clipTo(prop('rocket', size, { turn: -45 }), roundRect(-size * 0.25, -size, size * 0.5, size * 2, 0));
/**
 * The look shared by the seated `kid` and the `runner`, so that he is recognisably the same child.
 * `runner` spreads it first and then sets `pose: 'run'`, because later keys win over the 'sit'
 * given here.
 */
const KID = { age: 'child', hair: 'fringe', outfit: 'hoodie', colour: '#4F7FC4', pose: 'sit' } satisfies PersonOptions;
/** His own door from inside. */
const DOOR = 'M262,1150V500H682V1150';
/**
 * The `whole` list of `kid` is indexed from 0: the level's `wear` picks 1 for the dinosaur suit
 * and 2 for the same suit with a shocked face. `DOOR` is left open at the bottom: `home` closes it
 * with `z` to fill the lit doorway, while `jambs` strokes it as it is, so no line crosses the
 * threshold. Keeping `jambs` apart from the background allows a figure to stand between the two.
 * Their strokes of 40 and 26 leave 7 of ink on each side.
 */
export default pictures('f24376', {
  bg: ownScreen(
    '#FBE6C8',
    line('M130,0V967M250,0V967M370,0V967M490,0V967M610,0V967M730,0V967M850,0V967', '#F5D9B2', 16),
    // All light is on him, and nobody is beside him.
    fill(ellipse(500, 960, 300, 380), '#FFFBEA', { opacity: 0.8 }),
    fill('M0,967H1000V1750H0z', '#D9A06C'),
    cel('M-20,940H1020V972H-20z', '#FFF6E6', { line: 6 }),
    line('M0,1070H1000M0,1190H1000M0,1310H1000M220,972V1070M640,972V1070M420,1070V1190M800,1070V1190', '#C48A58', 6),
    cel(ellipse(500, 1296, 330, 92), '#D8453F', { inside: line(ellipse(500, 1296, 290, 72), C.yellow, 9) }),
    at(luckySign(104), 480, 570),
  ),
  chair: armchair({ width: 350, colour: '#7A5BC4' }),
  kid: repaired(
    '小客人',
    { ...KID, mood: 'shock' },
    {
      whole: [
        { mood: 'smug', armsDo: ['crossed', 'crossed'] },
        { inside: 'dinosaur', mood: 'smug', armsDo: ['crossed', 'crossed'] },
        { inside: 'dinosaur', mood: 'shock' },
      ],
    },
  ),
  key: stack(line('M-34,-66Q-20,-20 0,-14Q20,-20 34,-66', '#E0445A', 6), prop('key', 74, { y: 18, turn: 45 })),
  slippers: bearSlippers(),
  table: coffeeTable({ width: 250 }),
  // His own flat: all that he boasted of is there, and until now nobody with it.
  home: ownScreen(
    '#4C5488',
    fill('M0,1150H1000V1750H0z', '#3C4270'),
    fill(path`${DOOR}z`, '#FFEFB8'),
    fill('M262,1150H682L860,1750H84z', '#FFE9A0', { opacity: 0.85 }),
    cel(roundRect(96, 846, 150, 18, 5), '#7C74A8', { line: 5 }),
    // It has not flown yet, so there is no fire under it.
    at(clipTo(dyed(rocket(180), '#5FA8FF'), roundRect(-90, -180, 180, 256, 0)), 190, 770),
    cel(roundRect(716, 846, 200, 18, 5), '#7C74A8', { line: 5 }),
    [-30, 0, 30].map((x) => at(cardboard, 796 + x, 766, { turn: x / 4 })),
    cel(roundRect(734, 778, 124, 68, 8), '#E8705A', { line: 5 }),
    at(armchair({ width: 200, colour: '#8F86C4' }), 790, 1210),
  ),
  jambs: stack(line(DOOR, INK, 40), line(DOOR, '#B9784A', 26)),
  runner: guest('小客人', {
    ...KID,
    inside: 'dinosaur',
    mood: 'laugh',
    pose: 'run',
    armsDo: ['cheer', { to: [104, 200] }],
    holds: [undefined, prop('key', 84, { x: 20, y: -14 })],
  }),
  keYou: live('xuKe', {
    mood: 'happy',
    look: 1,
    leans: -6,
    armsDo: [undefined, { to: [56, 250] }],
    holds: [undefined, stack(line('M0,0Q-16,-50 -4,-110', INK, 5), prop('balloon', 110, { x: -4, y: -158 }))],
  }),
  yanYou: live('yanLi', {
    mood: 'happy',
    look: 1,
    leans: 4,
    armsDo: [{ to: [-84, 210] }, { to: [96, 240] }],
    holds: [at(rocket(110), 0, -34), undefined],
    wears: ['hat'],
  }),
  jiaYou: live('jiaHao', {
    mood: 'laugh',
    look: 1,
    leans: 8,
    armsDo: ['cheer', 'cheer'],
    holds: [prop('wrapped-gift', 96, { y: -30 }), undefined],
  }),
  jia: live('jiaHao', { mood: 'laugh', look: -1, leans: -8, armsDo: [{ to: [-96, 150] }, 'hips'] }),
  yan: live('yanLi', { mood: 'smug', pose: 'hold' }),
  ke: live('xuKe', { mood: 'happy', pose: 'wave' }),
  frame,
  glass: glass(false),
  closet,
  shelf,
  suit,
  schoolbag: prop('backpack', 104),
  homework: homework(true),
  homework2: homework(false),
  eraser: prop('eraser', 74),
  pad: phone(stack(prop('video-game', 56)), { height: 120 }),
  wifiOn: wifi(true),
  wifiOff: wifi(false),
  rocket: rocket(124),
  paper: prop('rolled-up-newspaper', 96),
  scissors: prop('scissors', 84),
  cardboard,
  doorShut: doorPic(false),
  doorOpen: doorPic(true),
  dog: prop('dog', 110),
  balloon: stack(line('M2,44Q16,110 0,176', INK, 5), prop('balloon', 110)),
  banner: card.plain(
    card.ground('dots', '#FFB45C'),
    [prop('rocket', 150), 206, 92],
    [centred(headOf({ age: 'child', hair: 'fringe', mood: 'doubt', look: 1 })), 84, 104, { scale: 1.1 }],
  ),
});
