/** A shop window on the night before the season changes; nobody in it can walk away. */
import {
  at,
  C,
  calendar,
  card,
  cel,
  ellipse,
  featherDuster,
  fill,
  guest,
  line,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  priceTag,
  prop,
  repaired,
  rod,
  roundRect,
  rug,
  shelf,
  stack,
  wig,
  words,
} from '../../../../kit/index.ts';

/**
 * Skin of both dummies, and of the hands and the bare arm in swapped, so that an arm that changed
 * owners still matches its body.
 */
const PLASTIC = '#F5E4D4';
/**
 * What he keeps in each picture; mood, pose and look are added where he is drawn. The sleeve in
 * swapped takes its colour from here, so a new suit goes along.
 */
const HIM: PersonOptions = { skin: PLASTIC, hair: 'short', hairColour: '#B8A08C', outfit: 'suit', colour: '#3F4A7D' };
/**
 * She has no hair of her own. Only the banner gives her some, and it does so after the spread, so
 * that it wins over none.
 */
const HER: PersonOptions = { skin: PLASTIC, sex: 'f', hair: 'none', outfit: 'dress', colour: '#E0557A' };
/**
 * The white top is smaller and lifted by 12. Its front edge comes to -12 + 38 = 26 against 46
 * below, and the 20 between them show as the thickness of the stand.
 */
const platform = stack(cel(ellipse(0, 0, 330, 46), '#C9B8E8'), cel(ellipse(0, -12, 316, 38), '#FFFFFF', { line: 3 }));
/** Breath on the shop window, and what somebody wrote into it. */
/** The pane, steamed up from edge to edge. */
const breath = stack(
  rod(roundRect(-92, -122, 184, 246, 8), '#C9B8E8', 9, { line: 4 }),
  at(fill(roundRect(-88, -118, 176, 238, 6), '#FFFFFF'), 0, 0, { opacity: 0.62 }),
  line('M-52,60V112M38,72V104M62,40V96M-70,-100V-60', '#FFFFFF', 6, { opacity: 0.7 }),
  line('M0,44Q-58,-6 -32,-36Q-8,-50 0,-22Q10,-50 34,-36Q58,-6 0,44z', '#6B5AA8', 9),
);
/**
 * The origin is the middle of the top, and the box hangs down from it by its height, so a plinth
 * is placed by the level on which things stand. The slab juts out 8 to each side. For a width of
 * 104 the shade starts at 52 - 22 = 30 and runs on to 60, past the edge at 52.
 */
const plinth = (width: number, height: number) =>
  stack(
    cel(roundRect(-width / 2, 0, width, height, 5), '#E8DFF6', {
      inside: fill(path`M${width / 2 - 22},0h30v${height}h-30z`, '#C9B8E8'),
    }),
    cel(roundRect(-width / 2 - 8, -8, width + 16, 20, 6), '#FFFFFF'),
  );
/** The window from the pavement: a curtain behind, a sill in front. */
const shopWindow = (isDay: boolean) =>
  stack(
    fill('M-20,-700H1020V1500H-20z', isDay ? '#FFD9E2' : '#6B4FA0'),
    Array.from({ length: 13 }, (_, i) => fill(path`M${i * 84 - 30},-700h36V1500h-36z`, isDay ? '#FFC3D2' : '#5E4392')),
    fill('M-20,560H1020V1500H-20z', isDay ? '#E8B58A' : '#4B3580'),
    line('M-20,560H1020', '#3D2436', 6),
  );
/**
 * The bulbs follow the sag of the cable: the middle one hangs at 30, the outer ones at 30 - 260 /
 * 9, about 1. Lit and unlit share cable and places, and only the lit ones get a glow, painted
 * before the bulb so that it stays behind. The colours repeat after three bulbs; i % 3 stays
 * within the list, so the yellow after it is not reached.
 */
const lightsOf = (on: boolean) =>
  stack(
    line('M-300,-14Q0,40 300,-14', '#3D2436', 6),
    [-260, -180, -90, 0, 90, 180, 260].map((x, i) => [
      on && fill(ellipse(x, 30 - Math.abs(x) / 9, 28), '#FFF2B0', { opacity: 0.6 }),
      cel(
        ellipse(x, 30 - Math.abs(x) / 9, 12, 15),
        on ? (['#FFE066', '#FF9AB5', '#7CC7E8'][i % 3] ?? C.yellow) : '#8A7A9C',
        { line: 3 },
      ),
    ]),
  );
/** The cable of the lights, and the socket it would like to be in. */
const plugs = (isIn: boolean) =>
  stack(
    line(isIn ? 'M206,96Q330,250 336,506' : 'M206,96Q318,170 326,296', '#3D2436', 5),
    cel(roundRect(314, 490, 44, 44, 8), '#FFFFFF', { line: 4 }),
    fill(ellipse(328, 512, 4, 6) + ellipse(344, 512, 4, 6), '#3D2436'),
    cel(roundRect(isIn ? 322 : 314, isIn ? 490 : 296, 28, 30, 6), '#FFE066', { line: 4 }),
    !isIn && [line('M322,328v12M334,328v12', '#3D2436', 5), cel(roundRect(322, 500, 28, 26, 6), C.teal, { line: 4 })],
  );
/**
 * One drawing for both the tie and find 10, so the two cannot come to differ.
 */
const bow = stack(cel('M0,0L-34,-22V22zM0,0L34,-22V22z', '#E0304A'), cel(ellipse(0, 0, 9), '#E0304A'));
/**
 * The nozzle comes last and reaches from -74 to -52, over the flat end of the body at -56, which
 * hides the seam.
 */
const dryer = stack(
  cel('M-56,-32H26Q56,-32 56,0Q56,32 26,32H-56z', C.teal),
  cel('M-10,28H26L20,84H-6z', C.teal),
  cel(roundRect(-74, -26, 22, 52, 6), '#5B4A72'),
);
/** An arm or its sleeve. */
const limb = (way: string, colour: string) => rod(way, colour, 43, { line: 6 });
/**
 * The scarf while it is still loose, about 250 wide. The one for two necks, tied, is a drawing of
 * its own, about 370 wide, and repeats both colours by hand, so a new colour has to be set in
 * both.
 */
const scarf_ = stack(
  cel('M-120,-16Q0,20 120,-16L126,14Q0,54 -126,14z', '#FFCB3D', {
    inside: line('M-80,-10L-84,24M-40,4L-42,36M0,8V42M40,4L42,36M80,-10L84,24', '#E88A2B', 9),
  }),
  line('M-124,12l-10,24M-112,18l-6,24M124,12l10,24M112,18l6,24', '#E88A2B', 6),
);

/**
 * Scene and rules ask for pictures by these keys, and the numbers belong to the finds. In role1
 * and role2 the list under whole counts from 0: at first they turn away from each other, and at 1,
 * which the rules set with hat, wig or scarf, they face each other. Both states repeat the crossed
 * arms, so only head and mood seem to change. Taken and free are the same cable and socket before
 * and after the dryer is found, and unlit is the dark twin of 11.
 */
export default pictures('f21830', {
  bg: ownScene(
    shopWindow(false),
    fill('M330,-20L670,-20L860,620H140z', '#FFE8A8', { opacity: 0.16 }),
    at(platform, 500, 606),
    at(shelf([], { width: 156 }), 236, 356),
    at(shelf([], { width: 156 }), 236, 486),
    at(shelf([], { width: 140 }), 764, 262),
    at(plinth(104, 130), 764, 462),
    // What the cleaner and the sale have left behind.
    line('M912,268V290M912,396V420', '#3D2436', 5),
    cel(ellipse(912, 266, 7) + ellipse(912, 394, 7), '#C9B8E8', { line: 4 }),
  ),
  role1: repaired(
    '模特先生',
    { ...HIM, mood: 'angry', pose: 'crossed', turns: 'left' },
    {
      whole: [
        { mood: 'angry', pose: 'crossed', turns: 'left' },
        // A new head can turn.
        { mood: 'calm', pose: 'crossed', turns: 'right' },
      ],
    },
  ),
  role2: repaired(
    '模特太太',
    { ...HER, mood: 'angry', pose: 'crossed', turns: 'right' },
    {
      whole: [
        { mood: 'angry', pose: 'crossed', turns: 'right' },
        { mood: 'doubt', pose: 'crossed', turns: 'left' },
      ],
    },
  ),
  extinguisher: onFeet(prop('fire-extinguisher', 92)),

  /** Put together in a hurry, and seen from the pavement. */
  morning: ownScreen(
    at(shopWindow(true), 0, 520),
    at(platform, 500, 1262, { scale: 1.2 }),
    line('M370,-10V470M630,-10V470', '#3D2436', 5),
    at(plaque('换季了', 56, { width: 300, height: 80, colour: C.red, ink: '#FFF3D0' }), 500, 500),
    at(lightsOf(true), 500, 584, { scale: 1.15 }),
  ),
  he: guest('模特先生', {
    ...HIM,
    mood: 'shy',
    armsDo: [undefined, { to: [74, 332] }],
    look: 1,
    shadow: false,
  }),
  she: guest('模特太太', {
    ...HER,
    mood: 'love',
    armsDo: [{ to: [-70, 308] }, undefined],
    look: -1,
    shadow: false,
  }),
  assistant: guest('店员', {
    sex: 'f',
    hair: 'tail',
    outfit: 'apron',
    mood: 'happy',
    back: true,
    pose: 'up',
    shadow: false,
  }),
  steps: stack(
    rod('M-34,-300L-62,0M34,-300L62,0', '#E9A567', 9, { line: 4 }),
    [-270, -210, -150, -90, -30].map((y) =>
      rod(path`M${-37 + (y + 300) * -0.09},${y}H${37 + (y + 300) * 0.09}`, '#E9A567', 8, { line: 4 }),
    ),
  ),
  // One scarf for two necks.
  tied: cel(
    'M-180,-14Q-130,12 -74,-12Q0,62 74,-12Q130,12 180,-14Q192,4 184,22Q130,48 86,30Q0,108 -86,30Q-130,48 -184,22Q-192,4 -180,-14z',
    '#FFCB3D',
    {
      inside: line(
        'M-156,-10L-160,40M-118,-4L-116,46M-78,-20L-92,36M-50,6L-66,52M-18,20L-24,74M18,20L24,74M50,6L66,52M78,-20L92,36M118,-4L116,46M156,-10L160,40',
        '#E88A2B',
        10,
      ),
    },
  ),
  pane: stack(
    rod('M-420,-900V40M420,-900V40', '#35A79C', 42, { line: 6 }),
    cel(roundRect(-460, 20, 920, 120, 8), '#35A79C'),
  ),
  // He saw all of it, from outside.
  dog: stack(
    // It wags.
    rod('M30,-6Q94,-4 86,-62', '#C98A4E', 17),
    cel(ellipse(86, -64, 12), '#FFF3E0', { line: 4 }),
    cel('M-44,10Q-58,-96 0,-104Q58,-96 44,10z', '#C98A4E', { inside: line('M0,-84V-30', '#A86E3A', 6) }),
    [-1, 1].map((side) => [
      cel(ellipse(side * 42, -22, 30, 32), '#C98A4E'),
      cel(ellipse(side * 56, 2, 25, 12), '#E8B57A', { line: 4 }),
    ]),
    rod('M-34,-92Q0,-78 34,-92', '#E0453A', 9, { line: 4 }),
    cel(ellipse(0, -132, 54, 48), '#C98A4E'),
    cel('M-50,-160Q-92,-150 -84,-98Q-58,-92 -40,-136z', '#8A5A3C'),
    cel('M50,-160Q92,-150 84,-98Q58,-92 40,-136z', '#8A5A3C'),
  ),
  /** Each has one arm of the other's, and they hold them up: hers with red nails, his with a cuff. */
  swapped: stack(
    limb('M118,176Q92,104 30,14', HIM.colour ?? C.blue),
    line('M54,10L30,40', '#FFFFFF', 15),
    limb('M-118,176Q-92,104 -26,10', PLASTIC),
    limb('M-118,176Q-102,132 -74,82', HER.colour ?? C.pink),
    cel(ellipse(14, 0, 30, 29), PLASTIC),
    cel(ellipse(-16, 0, 24, 26), PLASTIC),
    [-20, -6, 8, 21].map((y, i) => [
      rod(path`M-16,${y}H${[16, 24, 23, 14][i] ?? 0}`, PLASTIC, 9, { line: 4 }),
      cel(ellipse([18, 26, 25, 16][i] ?? 0, y, 9, 6), '#F0203F', { line: 2.5 }),
    ]),
  ),
  fog: breath,
  // Sequins.
  pile: stack(
    Array.from({ length: 15 }, (_, i) => {
      // Lays the sequins in a spiral, without chance, so the pile looks the same each time. The
      // root keeps them evenly dense towards the rim: the first lies at 0, the last at 12 times
      // the root of 14, about 45 out. A turn of 2.4 radians, close to the golden angle, keeps them
      // from lining up in rays.
      const [far, turn] = [Math.sqrt(i) * 12, i * 2.4];
      // Height is pressed to 0.4, so a pile 45 wide to each side rises only about 18 and seems to
      // lie on the floor. The colours go 0, 2, 1 and round again, which stays within the list.
      return cel(
        ellipse(far * Math.cos(turn), far * Math.sin(turn) * 0.4, 7, 5.5),
        ['#FF8FB4', '#7CD8F2', '#FFE066'][(i * 2) % 3] ?? C.yellow,
        { line: 2.5 },
      );
    }),
  ),
  rug: rug({ width: 170, height: 60, colour: '#B84A74' }),
  tie: bow,
  silk: cel('M-36,-16Q0,6 36,-16L40,2Q0,28 -40,2z', '#7CC7E8', {
    inside: line('M-20,-4l6,14M10,0l4,14', '#4F8FD9', 4),
  }),
  unlit: lightsOf(false),
  // Who has the only socket: the dryer, or the lights.
  taken: stack(line('M292,496Q316,548 336,520', '#5B4A72', 6), plugs(false)),
  free: plugs(true),
  day: stack(
    cel(roundRect(-190, -230, 380, 460, 18), '#FFFFFF'),
    cel(roundRect(-190, -230, 380, 90, 18), '#E0453A'),
    at(words('今天', 84), 0, -50),
    line(ellipse(0, 80, 150, 76), '#E0304A', 11),
    at(words('上架十年', 58, { colour: '#E0304A' }), 0, 80),
  ),
  1: wig(150, '#F58FB4'),
  2: stack(prop('rose', 84), at(words('纸', 18, { colour: '#FFFFFF' }), 0, -20)),
  3: prop('ring', 64),
  4: stack(prop('cat', 88), line('M-14,2l14,12M-16,14l14,-12', '#E0304A', 4)),
  5: prop('top-hat', 96),
  6: dryer,
  7: scarf_,
  8: stack(calendar('18'), line(ellipse(2, 16, 31, 24), '#E0304A', 6)),
  9: prop('broom', 110),
  10: bow,
  11: lightsOf(true),
  12: cel('M-36,-16Q0,6 36,-16L40,2Q0,28 -40,2z', '#7CC7E8'),
  13: stack(wig(120, '#F58FB4'), prop('dashing-away', 60, { x: 50, y: -30 })),
  14: priceTag('三折', { width: 120 }),
  15: featherDuster(110),
  banner: card.halves(
    ['#5B4AA8', [person({ ...HIM, mood: 'angry', look: -1, shadow: false }), 70, 352, { scale: 0.9 }]],
    [
      '#B84A74',
      [
        person({ ...HER, hair: 'wavy', hairColour: 'pink', mood: 'angry', look: 1, shadow: false }),
        232,
        352,
        { scale: 0.9 },
      ],
    ],
  ),
});
