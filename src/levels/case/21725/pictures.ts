/** One bus stop from eight to seventy-five; it rains, and the umbrella gets older too. */
import {
  arm,
  at,
  awaited,
  bench,
  bust,
  cel,
  cutOut,
  drop,
  ellipse,
  fill,
  gradient,
  guest,
  halfHidden,
  hotWaterBottle,
  line,
  note,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  polygon,
  poster,
  prop,
  put,
  rod,
  roundRect,
  scene,
  silhouette,
  stack,
  tree,
  washingLine,
  words,
} from '../../../../kit/index.ts';

/**
 * The umbrella's cloth, the folded umbrella, the enlarged patch and the character added in handle4
 * share this red, so they read as one thing. The stripe on sock repeats the value as a literal and
 * will not follow a change made here.
 */
const RED = '#E8455E';
/** So many of its five panels are left; the rest are bare ribs. */
const umbrella = (panels: readonly (string | undefined)[], handle = true) => {
  // The x of rib i at the hem. Six ribs run from -130 for i = 0 to 130 for i = 5, 52 apart, which
  // makes exactly five panels centred on 0. A sixth colour in the list would reach past the last
  // rib, to 182.
  const edge = (i: number) => -130 + i * 52;
  return stack(
    handle && rod('M0,-100V96q0,24 -20,24t-20,-20', '#B5713F', 8),
    line([0, 1, 2, 3, 4, 5].map((i) => path`M0,-110Q${edge(i) * 0.95},-92 ${edge(i)},0`).join(''), '#3D2436', 5),
    panels.map((colour, i) => {
      // Panel i hangs between ribs i and i + 1: panel 1 runs from -78 to -26, with its hem drawn
      // up towards (-52, -22). Its sides use the same 0.95 and -92 control point as the ribs, so
      // cloth and rib follow one curve; change both together. An undefined colour ends the
      // expression before cel is called, and the rib drawn earlier stays bare.
      const [a, b] = [edge(i), edge(i + 1)];
      return (
        colour &&
        cel(path`M0,-110Q${a * 0.95},-92 ${a},0Q${(a + b) / 2},-22 ${b},0Q${b * 0.95},-92 0,-110z`, colour, {
          shift: [0, 0],
        })
      );
    }),
    cel(roundRect(-5, -126, 10, 20, 4), '#B5713F', { line: 3 }),
  );
};
/**
 * The text sits in the middle of a wooden bar on a pale card. handle4 relies on this: it passes a
 * text with a wide gap and sets one red character into it at x = 0, so a change to the size of 88
 * or to the centring has to be checked there too.
 */
const carved = (text: string) =>
  stack(
    cel(roundRect(-300, -130, 600, 260, 40), '#FFF6E3'),
    cel(roundRect(-270, -64, 540, 128, 60), '#B5713F', { inside: line('M-250,-34H250M-250,34H250', '#96592E', 6) }),
    at(words(text, 88, { colour: '#5E331E' }), 0, 0),
  );
/**
 * The coloured plate is 460 by 300 and the white field 400 by 240, both centred, so a rim of 30
 * shows on every side. The text is not fitted to the field: at size 84 it has to be short.
 */
const board = (text: string, colour: string) =>
  stack(
    cel(roundRect(-230, -150, 460, 300, 26), colour),
    cel(roundRect(-200, -120, 400, 240, 14), '#FFFFFF'),
    at(words(text, 84), 0, 0),
  );
/**
 * Only the body takes the colour; the pocket stays cream. The shape is drawn around its own
 * middle, so two of them can be leaned towards one another with opposite turns, as bags does with
 * 8 and -8.
 */
const bag = (colour: string) =>
  stack(
    cel('M-34,40V-14Q-34,-46 0,-46Q34,-46 34,-14V40z', colour),
    cel(roundRect(-22, 2, 44, 30, 8), '#FFF6E3', { line: 3 }),
  );
/**
 * The note says that the box holds one person's portion. dinners sets two of these side by side,
 * at -54 and 54, so the picture shows two single meals and not one for two.
 */
const dinner = stack(prop('lunch-box', 88), at(note(['一人份'], { width: 76, height: 36 }), 0, 40));
/**
 * The tickets point opposite ways, the left one east and the right one west. The eastern one has
 * the same yellow, #FFE08A, as the plate in fromTheBus that says this bus goes east, so the colour
 * ties that ticket to the bus; keep the two values equal.
 */
const slips = stack(
  at(note(['往东'], { width: 92, height: 50, colour: '#FFE08A', turn: -8 }), -46, 0),
  at(note(['往西'], { width: 92, height: 50, colour: '#A8E0F2', turn: 7 }), 46, 4),
);
/**
 * The outline is lopsided, from -22 at one end to about 40 at the other, so a flipped shoe can be
 * told from an unflipped one. shoes uses that: it flips the first and third of four, and gives the
 * first two one colour and the last two another, which makes two pairs.
 */
const old = (colour: string) => cel('M-22,8Q-20,-14 0,-12Q10,4 30,4Q42,8 40,18H-22z', colour);
/**
 * Everything is laid out upright and then turned by 180 as a whole, so the route number drawn at y
 * = -66 ends up near the bottom, upside down. The sheet is centred on the origin, so the turn
 * leaves its outline where it was.
 */
const timetable = at(
  stack(
    cel(roundRect(-90, -110, 180, 220, 10), '#FFFFFF'),
    at(words('9路', 54, { colour: '#2B9F95' }), 0, -66),
    line('M-60,-10H60M-60,24H60M-60,58H20', '#8A7A9C', 9),
  ),
  0,
  0,
  { turn: 180 },
);
/**
 * The foot is at y = 0 and the post rises to -330, so whoever places it gives the point on the
 * ground. The plate shares its top edge with the post and hides the upper 84 of it. The same
 * drawing serves upright as pole2 and leaning by -9 as sign1.
 */
const pole = stack(
  cel(roundRect(-9, -330, 18, 330, 4), '#96592E'),
  cel(roundRect(-46, -330, 92, 84, 8), '#D9A066'),
  at(words('站', 54, { colour: '#5E331E' }), 0, -288),
);
/**
 * What stays the same about him is kept here and spread first into his later looks; whatever
 * follows the spread wins. him4, for instance, ends up with grey hair because its hairColour comes
 * after ...him. Spread last, this would turn him brown-haired again.
 */
const him: PersonOptions = { hair: 'short', hairColour: 'brown' };
/**
 * Works like him. Her hair changes more often: twin as a child, this tail in the second and third
 * scenes, then bob and bun. The sex is set only here, so a look of hers built without this spread
 * would lack it.
 */
const her: PersonOptions = { sex: 'f', hair: 'tail', hairColour: 'black' };
/**
 * Paints the full 1000 by 780 of a scene with the colours in the order given. It covers whatever
 * lies beneath, so it has to be the first layer. dry is taller and therefore paints a sky of its
 * own, 960 high.
 */
const sky = (...colours: string[]) => fill(path`M0,0H1000V780H0z`, gradient(colours));
/**
 * Each place is the top of a streak that falls down and to the left. Length and slant come from
 * the index: drop 0 goes 8 left and 30 down, drop 5 goes 16 left and 40 down. The cycles of 3 and
 * 4 meet again only after 12 drops, so in the lists of ten and eight below no two streaks have the
 * same shape.
 */
const drops = (...places: [x: number, y: number][]) =>
  places.map(([x, y], i) =>
    line(path`M${x},${y}l-${8 + (i % 3) * 4},${30 + (i % 4) * 10}`, '#FFFFFF', 5, { opacity: 0.6 }),
  );
/** Rain at night, and the only light for miles: a shelter from the front. */
const shelterAtNight = ownScene(
  sky('#1F2550', '#3A4580'),
  fill(path`M0,560H1000V780H0z`, '#2B3062'),
  [40, 130, 880, 950].map((x, i) => fill(path`M${x - 40},${330 + i * 30}h80V560h-80z`, '#2A3163')),
  drops(
    [60, 90],
    [120, 240],
    [90, 400],
    [900, 120],
    [960, 260],
    [890, 390],
    [150, 60],
    [860, 60],
    [40, 300],
    [970, 440],
  ),
  fill(polygon([200, 170], [800, 170], [900, 780], [100, 780]), '#FFE9A8', { opacity: 0.2 }),
  cel(roundRect(196, 150, 608, 430, 8), '#FFE7AE'),
  line('M398,160V570M602,160V570', '#D9B97A', 9),
  fill(polygon([230, 170], [300, 170], [250, 560], [230, 560]), '#FFFFFF', { opacity: 0.4 }),
  cel(roundRect(164, 112, 672, 52, 12), '#4F8F9A'),
  at(words('9路 · 停开', 32, { colour: '#FFFFFF' }), 500, 138),
  cel(roundRect(176, 160, 22, 470, 4), '#4F8F9A'),
  cel(roundRect(802, 160, 22, 470, 4), '#4F8F9A'),
  at(bench({ width: 580, colour: '#B5713F' }), 500, 660),
  onFeet(prop('black-cat', 84, { x: 250, y: 112 })),
);
/** From a seat in the bus that waits for one of them. */
const fromTheBus = stack(
  cutOut(fill(path`M0,0H1000V780H0z`, '#3F7F8A'), roundRect(186, 104, 628, 492, 44)),
  rod(roundRect(186, 104, 628, 492, 44), '#DDE2F0', 15, { line: 5.5 }),
  // Only one of the two tickets is for this one.
  at(note(['本车往东'], { width: 190, height: 64, colour: '#FFE08A' }), 292, 138),
  drops([230, 160], [310, 420], [392, 140], [620, 130], [770, 200], [740, 470], [240, 300], [560, 470]),
  rod('M0,640H1000', '#FFD468', 14, { line: 5 }),
);
/** What became of one bus stop: a bench in the fields, a street at dawn, a rush hour, a line that no longer runs. */
const STOPS = {
  bg1: scene(
    place('field.rice', { weather: 'rain', things: 'none' }),
    put(cel('M-20,0Q260,-34 520,-8T1040,-20V260H-20z', '#C9A06A'), 0, 592),
    put(tree({ size: 2.1, colour: '#4FA35A' }), 860, 620),
    put(bench({ width: 240 }), 730, 650),
  ),
  bg2: scene(
    place('street', { weather: 'rain', time: 'dawn', things: 'none', signs: ['早点', '书店', '照相', '邮局'] }),
    put(onFeet(prop('bus', 560)), 500, 640),
  ),
  bg3: scene(
    place('busStop', { weather: 'rain', time: 'evening', accent: '#D9604C', without: ['shelter', 'bin'] }),
    put(onFeet(prop('trolleybus', 860)), 500, 640),
  ),
  bg4: shelterAtNight,
  bg5: scene(
    place('busStop', { weather: 'rain', accent: '#5CB85C', without: ['shelter', 'bin'] }),
    put(bench({ width: 560 }), 500, 670),
  ),
};
/**
 * Shared by the seated him5 and by himBack on the last screen, so that he is recognised from
 * behind. A change of hair or clothes belongs here, not in one of the two.
 */
const HIM5: PersonOptions = { ...him, age: 'old', hairColour: 'white', outfit: 'checked' };
/**
 * Does for her5 and herBack what HIM5 does for him. The shadows in asTheyWere are built on him and
 * her instead, which is why nothing of this old look shows in them.
 */
const HER5: PersonOptions = { ...her, age: 'old', hair: 'bun', hairColour: 'grey', outfit: 'granny' };
/** What the evening sun throws onto the wall before them: nobody there has grown old, and the umbrella is whole. */
const asTheyWere = silhouette(
  stack(
    at(person({ ...him, age: 'child', outfit: 'school', armsDo: ['hips', { to: [70, 190] }], shadow: false }), -78, 0),
    at(
      person({
        ...her,
        age: 'child',
        hair: 'twin',
        outfit: 'school',
        armsDo: [{ to: [-66, 186] }, undefined],
        shadow: false,
      }),
      74,
      0,
    ),
    at(umbrella([RED, RED, RED, RED, RED]), 4, -318, { scale: 1.34, turn: 5 }),
  ),
  '#B08FC0',
);
/** From behind: it has long been summer again around the bench. */
const dry = ownScreen(
  fill(path`M0,0H1000V960H0z`, gradient(['#7FD3F7', '#FFE9C2'])),
  cel(path`M-20,470H1020V960H-20z`, '#FFF1CF', {
    inside: line('M160,700h60M220,560h70M560,540h60M180,880h70M470,900h50', '#EBD3A4', 9),
  }),
  cel(path`M-20,430H1020V478H-20z`, '#D9704F', { inside: line('M-20,454H1020', '#B8553A', 6) }),
  cel(path`M-20,960H1020V1750H-20z`, '#A5D878'),
  fill('M140,1176L560,966H820L560,1176z', '#7FB85C'),
  at(asTheyWere, 690, 966, { scale: 0.94 }),
  at(washingLine(240, ['#F58FB4', '#7CC7E8', '#FFD468']), 200, 500),
);
/**
 * Here y = 0 is the top of the backrest, not the ground: the slats start at 0, 44 and 88, each 38
 * high with gaps of 6, and the legs end at 200. Placed at 1010 with scale 0.78, the legs reach
 * down to 1166. They are drawn first, so the lowest slat covers their upper ends.
 */
const benchFromBehind = stack(
  rod('M-230,110V200M230,110V200', '#8A5A34', 19, { line: 5.5 }),
  [0, 44, 88].map((y) => cel(roundRect(-270, y, 540, 38, 8), '#C98A4F')),
);

/**
 * The legs come first so that the belly overlaps them, and the eyes after the body so that they
 * sit on top of it. Both pupils are moved 2 to the right, which gives a slight sideways glance.
 * The drawing is used alone and, through frogs, twice under one leaf, the second at 0.88.
 */
const frog = stack(
  cel(ellipse(-32, 26, 24, 16), '#6FA832'),
  cel(ellipse(32, 26, 24, 16), '#6FA832'),
  cel(ellipse(0, 6, 40, 34), '#9BCB3C', { inside: fill(ellipse(0, 22, 24, 22), '#E3F2A0') }),
  [-20, 20].map((x) =>
    stack(
      cel(ellipse(x, -30, 15), '#9BCB3C'),
      fill(ellipse(x, -31, 9), '#FFFFFF'),
      fill(ellipse(x + 2, -30, 5), '#3D2436'),
    ),
  ),
  line('M-20,-6Q0,8 20,-6', '#3D2436', 5),
);
/**
 * Seen from the back, since the view in the bus looks past the passengers to the window. scene.ts
 * places it as the sleeper of scene 2.
 */
const asleepInBus = bust({ age: 'old', hair: 'receding', outfit: 'tang', mood: 'sleep', back: true }, 150);

/**
 * The keys are the names by which scene.ts asks for a picture, so a rename has to be made in both.
 * awaited returns an object with several entries for one person and is therefore spread, while
 * guest gives a single drawing for its key. The umbrella's panels keep count from scene to scene:
 * umbrella1 lacks the second, umbrella2 has all five red, umbrella3 has a yellow patch for the
 * third, oldUmbrella lacks the second and the fifth, and umbrella5 has only the patch left.
 */
export default pictures('f21725', {
  ...STOPS,
  ...awaited('him1', '他', {
    ...him,
    age: 'child',
    outfit: 'school',
    mood: 'shy',
    look: 1,
    armsDo: ['hips', { to: [80, 198] }],
  }),
  ...awaited('her1', '她', {
    ...her,
    age: 'child',
    hair: 'twin',
    outfit: 'school',
    mood: 'doubt',
    pose: 'crossed',
    look: 1,
  }),
  ...awaited('him2', '他', {
    ...him,
    age: 'teen',
    outfit: 'sport',
    mood: 'shy',
    look: -1,
    armsDo: [{ to: [-108, 214] }, { to: [74, 170] }],
  }),
  ...awaited('her2', '她', {
    ...her,
    age: 'teen',
    outfit: 'shirt',
    look: 1,
    armsDo: [{ to: [-74, 170] }, { to: [108, 214] }],
  }),
  ...awaited('him3', '他', {
    ...him,
    outfit: 'checked',
    colour: '#F2B45A',
    mood: 'shock',
    look: 1,
    armsDo: ['hips', { to: [66, 150] }],
  }),
  ...awaited('her3', '她', {
    ...her,
    outfit: 'coat',
    colour: '#6FB3C8',
    mood: 'smug',
    look: -1,
    armsDo: [{ to: [-66, 150] }, 'hips'],
  }),
  ...awaited('him4', '他', {
    ...him,
    hairColour: 'grey',
    outfit: 'coat',
    look: 1,
    wears: ['glasses'],
    pose: 'sit',
    armsDo: [{ to: [-70, 120] }, 'think'],
  }),
  ...awaited('her4', '她', {
    ...her,
    hair: 'bob',
    hairColour: 'grey',
    outfit: 'winter',
    look: -1,
    pose: 'sit',
    armsDo: ['crossed', { to: [70, 120] }],
  }),
  ...awaited('him5', '他', { ...HIM5, mood: 'happy', pose: 'sit', look: -1, armsDo: [{ to: [-72, 196] }, undefined] }),
  ...awaited('her5', '她', { ...HER5, mood: 'happy', pose: 'sit', look: 1, armsDo: [undefined, { to: [72, 180] }] }),
  frame2: fromTheBus,
  sleeper: asleepInBus,
  pole2: stack(pole),
  dry,
  benchBack: benchFromBehind,
  himBack: halfHidden(guest('他', { ...HIM5, back: true, tilt: 6 }), 120),
  herBack: halfHidden(guest('她', { ...HER5, back: true, tilt: -6 }), 120),
  frog,
  /** It has found somebody, too. */
  frogs: stack(
    at(frog, -44, 0),
    at(frog, 48, 4, { scale: 0.88 }),
    rod('M2,30Q-8,-50 4,-112', '#5C8A3A', 8, { line: 4 }),
    cel('M-108,-78Q-70,-150 10,-146Q92,-142 112,-84Q60,-100 4,-92Q-50,-96 -108,-78z', '#6FB84C', {
      inside: line('M4,-150V-90M4,-120L-60,-92M4,-120L70,-96', '#4F9438', 5),
    }),
  ),
  sign1: at(pole, 0, 0, { turn: -9 }),
  snail: prop('snail', 70),
  nephew: guest('外甥', { age: 'child', hair: 'spiky', outfit: 'raincoat', mood: 'happy' }),
  niece: guest('侄女', { age: 'child', sex: 'f', hair: 'twin', outfit: 'raincoat', colour: '#FF9AB5', mood: 'doubt' }),
  umbrella1: umbrella([RED, undefined, RED, RED, RED]),
  handle1: carved('我 的'),
  wet: stack(
    [
      [-20, -40],
      [6, -10],
      [-24, 16],
      [2, 44],
    ].map(([x = 0, y = 0]) => at(drop(26), x, y)),
  ),
  bags: stack(at(bag('#4D7BD6'), -30, 0, { turn: 8 }), at(bag('#F58FB4'), 32, 2, { turn: -8 })),
  umbrella2: stack(umbrella([RED, RED, RED, RED, RED], false), line('M0,-110Q28,-90 26,-14', '#FFCB3D', 9)),
  tickets: at(slips, 0, 0, { scale: 1.2 }),
  letter: prop('love-letter', 76),
  letterBig: note(['你好'], { width: 420, height: 460, turn: -3, size: 120 }),
  pen: prop('fountain-pen', 76),
  cap: stack(cel(roundRect(-10, -28, 20, 52, 9), '#3D4A6B', { line: 4 }), line('M0,-18V8', '#FFCB3D', 6)),
  folded: stack(
    rod('M0,-56V-84q0,-14 14,-14t12,14', '#B5713F', 7, { line: 4 }),
    cel('M-12,-62H12Q26,0 5,74H-5Q-26,0 -12,-62z', RED, { inside: line('M-30,-14Q0,2 30,-18', '#F2B45A', 12) }),
  ),
  umbrella3: umbrella([RED, RED, '#F2B45A', RED, RED]),
  patchBig: stack(
    cel(roundRect(-290, -220, 580, 440, 40), RED),
    cel(roundRect(-130, -120, 260, 240, 8), '#F2B45A', {
      inside: line('M-130,-60H130M-130,0H130M-130,60H130M-66,-120V120M0,-120V120M66,-120V120', '#B5713F', 11),
    }),
    line(roundRect(-146, -136, 292, 272, 10), '#FFFFFF', 7, { dash: '20 14' }),
  ),
  shoe: prop('mans-shoe', 84, { turn: 20 }),
  sock: cel('M-24,-26H10Q10,-8 34,-4Q46,4 40,20H-24z', '#FFFFFF', {
    inside: stack(line('M-24,-16H12', '#E8455E', 7), fill(ellipse(34, 10, 10, 9), '#FFC9A3')),
  }),
  badge: note(['接'], { width: 50, height: 50 }),
  badgeBig: board('姑姑接', '#FF86AE'),
  timetable,
  dinners: stack(at(dinner, -54, 0), at(dinner, 54, 0)),
  newUmbrella: prop('closed-umbrella', 150),
  oldUmbrella: at(umbrella([RED, undefined, '#F2B45A', RED, undefined]), 0, 0, { scale: 0.7, turn: -14 }),
  handle4: stack(carved('我   的'), at(words('们', 76, { colour: RED }), 0, -8)),
  umbrella5: umbrella([undefined, undefined, '#F2B45A', undefined, undefined]),
  warm: hotWaterBottle(84),
  shoes: stack([-120, -56, 56, 120].map((x, i) => at(old(i < 2 ? '#7A4632' : '#9B5A8C'), x, 0, { flip: i % 2 === 0 }))),
  banner: poster(
    '#7FA8D6',
    'stripes',
    [umbrella([RED, undefined, RED, RED, RED]), 151, 92, { scale: 0.84 }],
    [arm('point', { sleeve: '#4D7BD6', size: 0.62 }), 132, 146],
    [at(arm('point', { sleeve: '#F58FB4', size: 0.62 }), 0, 0, { flip: true }), 172, 150],
  ),
});
