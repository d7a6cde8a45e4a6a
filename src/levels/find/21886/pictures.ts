/** Out of the wardrobe one sees a room full of riches, and two people who want them in here. */
import {
  at,
  C,
  carton,
  cel,
  clothes,
  dyed,
  ellipse,
  fill,
  groundShadow,
  head,
  INK,
  LOOKS,
  line,
  live,
  note,
  oldTelevision,
  ownScene,
  ownScreen,
  path,
  person,
  pictures,
  poster,
  prop,
  rod,
  roundRect,
  shelf,
  stack,
  vapour,
  words,
} from '../../../../kit/index.ts';

/** Three strings, three pegs: the others are pawned. */
const guitar = stack(
  rod('M0,0V-112', '#C98A4E', 16, { line: 4 }),
  cel(roundRect(-16, -144, 32, 40, 8), '#E5573F'),
  [0, 1, 2].map((i) => cel(ellipse(-22, -136 + i * 12, 5), '#F4F1FA', { line: 3 })),
  cel(
    'M-30,16Q-54,-8 -38,-28Q-22,-44 -12,-14H12Q20,-48 40,-32Q54,-12 32,18Q62,52 34,78Q0,98 -34,78Q-62,52 -30,16z',
    '#E5573F',
    { inside: fill('M-30,16Q-10,30 0,96H-80V16z', '#F27A5E') },
  ),
  cel(roundRect(-18, 44, 36, 12, 4), '#F4F1FA', { line: 3 }),
  line('M-6,-116V48M0,-116V48M6,-116V48', '#FFFFFF', 2.5),
);
/**
 * Shifted up by 34 so that it rises from whatever is stacked at the origin. The shift adds to that
 * of the caller: placed at -50 on the dumplings, it starts from -84.
 */
const steam = at(vapour(20, 2, 16), 0, -34);
/** What they eat from is the box that their last table came in. */
const table = (...over: Parameters<typeof stack>) =>
  stack(at(groundShadow(200, 22), 0, 58), at(carton({ width: 190, height: 96 }), 0, 58), ...over);
/**
 * Goes over the box as the extra layer of `table(cloth)`, while `table()` leaves it out. Both
 * share one base, so swapping `img_1` for `img_2` takes away just the cloth. At 212 it is wider
 * than the 190 of the box and hangs over.
 */
const cloth = cel(
  path`M-106,-50H106V34q-15,14 -35,0q-18,14 -35,0q-18,14 -36,0q-18,14 -36,0q-17,14 -35,0q-18,14 -29,0z`,
  C.pink,
  { inside: line('M-106,-22H106', '#FFFFFF', 6, { opacity: 0.6 }) },
);
/**
 * The heap that can be picked up once the table is bare; the scene uses it as the picture of the
 * thing `cloth`. Its curves are relative and add up to zero (16 + 46 + 56 + 22 - 46 - 46 - 48
 * across), so the outline ends where it began, at (-70, 38). Change one step and another has to
 * make up for it, or `z` draws a straight edge.
 */
const fallen = cel(
  path`M-70,38q-10,-34 16,-42q8,-38 46,-34q42,-12 56,22q34,12 22,54q-26,14 -46,2q-22,14 -46,0q-24,14 -48,-2z`,
  C.pink,
  {
    inside: line('M-44,22Q-40,-6 -12,-18M-8,28Q0,-4 30,-12M34,24q2,-16 16,-22', '#FFFFFF', 6, { opacity: 0.6 }),
  },
);
/** The same cloth before the window. Whoever cannot look in any more puts an ear to it. */
const blind = stack(
  cel(path`M-104,-112H104V78q-17,16 -34,0q-18,16 -35,0q-18,16 -35,0q-17,16 -35,0q-18,16 -35,0q-17,16 -34,0z`, C.pink, {
    inside: line('M-104,50H104M-52,-112V70M0,-112V70M52,-112V70', '#FFFFFF', 6, { opacity: 0.5 }),
  }),
  at(dyed(head({ ...LOOKS.landlady, mood: 'smug', look: 1, turns: 'right' }), '#D9628C'), -21, 25, { scale: 0.74 }),
  line('M56,-8q14,14 0,30M72,-20q24,26 0,54', '#B83C68', 7),
);
/**
 * `open` runs from 0 to 2, one picture for each stage of unwrapping. The gift shrinks by 20 a
 * stage and sinks by 10, half as much, so a centred picture keeps its lower edge: 48 + 0, 38 + 10
 * and 28 + 20 all give 48. At 0 the condition yields `false` and there is no loose lid; at 2 the
 * lid sits at -50, turned by -16.
 */
const box = (open: number) =>
  stack(
    prop('wrapped-gift', 96 - open * 20, { y: open * 10 }),
    open > 0 && at(cel(roundRect(-50, -10, 100, 16, 5), C.red), 0, -34 - open * 8, { turn: -8 * open }),
  );
/**
 * Only the mood and the second arm depend on `shows`, so the swap on the first tap reads as one
 * movement of the same man. The watch is not drawn here but is a sprite of the scene. At the
 * actor's scale of 0.72 the hand at (84, 300) comes to about (60, 216) from his feet, which from
 * (412, 670) is close to the watch at (474, 448). A change to the arm, the scale or the spot needs
 * the watch moved too.
 */
const man = (shows: boolean) =>
  live('chengNuo', {
    mood: shows ? 'shock' : 'shy',
    armsDo: [{ to: [-150, 250] }, { to: shows ? [84, 300] : [76, 292] }],
    look: 1,
  });
/**
 * The cord comes first so that the frame covers its ends: they stop at y -50, and the frame begins
 * at -52. The same stack serves as find 11 and, enlarged, inside `crammed`.
 */
const painting = stack(
  line('M-30,-50L0,-82L30,-50', INK, 4),
  cel(roundRect(-56, -52, 112, 104, 8), '#E0A23C'),
  fill(roundRect(-44, -40, 88, 80, 4), '#FFF6E3'),
  prop('cat-face', 52, { y: -10 }),
  at(words('100万', 21, { colour: '#E0445A' }), 0, 27),
);
/**
 * The origin is the head, so it is placed by the point where the cord hangs. It belongs to the
 * background and not to `painting`, and therefore stays in the wall when the picture is taken;
 * `bareRoom` shows it again.
 */
const nail = stack(line('M0,0V10', INK, 9), cel(ellipse(0, 0, 8, 6), '#C9D3E2', { line: 4 }));

/** In the shade of the wardrobe. */
const hanger = rod('M0,0v-12q0,-12 10,-14M-46,32L0,0L46,32z', '#A8725A', 4, { line: 2.5 });
/** One leaf of its door, open: it gets smaller towards the room, and a tie hangs on it. */
const side = stack(
  fill('M-20,-20H166V800H-20z', '#4A2826'),
  cel('M146,60L210,122V682L146,740z', '#C98258', {
    inside: line('M162,122L197,152V372L162,384zM162,430L197,420V632L162,658z', '#9A5E40', 6),
  }),
  cel(ellipse(200, 396, 7, 10), C.yellow, { line: 4 }),
);
/** The sides, the rail and the floor of the wardrobe that we sit in. */
const wardrobe = stack(
  cel('M-20,-20H1020V92H-20z', '#6E4036'),
  side,
  at(side, 1000, 0, { flip: true }),
  cel('M-20,712H1020V800H-20z', '#A8684C', { inside: line('M-20,742H1020', '#8A5444', 6) }),
  rod('M-20,100H1020', '#D9DFEC', 14, { line: 5 }),
  at(clothes({ outfit: 'qipao', colour: '#E8555E' }, 'hanger'), 806, 108, { scale: 0.74 }),
  Array.from({ length: 12 }, (_, i) => at(hanger, 214 + i * 52, 122, { turn: (i % 3) * 5 - 5, scale: 0.8 })),
);
/**
 * Kept apart from the sock so that 8 and `8b` can clip it in the same place. Between these two
 * only the money changes: at size 34 it lies behind the sock, then at 56 it is stacked last, in
 * front of everything.
 */
const pegs = stack(
  cel(roundRect(-16, -48, 11, 24, 3), C.red, { line: 4 }),
  cel(roundRect(18, -36, 11, 24, 3), C.red, { line: 4 }),
);
/**
 * One drawing for find 12 and for `gagged`, so the radio on the shelf and the one that is taken
 * along have the same size and shape.
 */
const radio = prop('radio', 84);
/** It would have sung. */
const gagged = stack(radio, prop('socks', 46, { x: -14, y: 16, turn: 30 }));
/**
 * A heap of nine in rows of four, three and two, at y 0, -24 and -46. Each row roughly fills the
 * gaps of the one below and is drawn after it, so it overlaps the lower one. Steam comes last, or
 * the dumplings would cover it.
 */
const dumplings = stack(
  cel(ellipse(0, 14, 92, 24), '#FFFFFF', { shade: '#D9D3EC' }),
  [-50, -17, 17, 50].map((x) => prop('dumpling', 50, { x, y: 0 })),
  [-32, 0, 32].map((x) => prop('dumpling', 50, { x, y: -24 })),
  [-15, 15].map((x) => prop('dumpling', 50, { x, y: -46 })),
  at(steam, -20, -50),
  at(steam, 24, -54),
);

/** From outside: it does not quite shut any more. Origin on the floor. */
const crammed = stack(
  groundShadow(560, 34),
  at(guitar, 40, -588, { scale: 1.2, turn: 9 }),
  cel(roundRect(-250, -700, 500, 700, 12), '#A8684C'),
  fill(roundRect(-230, -680, 460, 656, 4), '#4A2826'),
  prop('wrapped-gift', 170, { x: 0, y: -90 }),
  at(oldTelevision({ width: 200, showing: prop('snowflake', 70) }), 6, -150),
  at(gagged, 4, -336, { scale: 1.6, turn: -12 }),
  at(painting, 8, -460, { scale: 1.4, turn: 10 }),
  prop('trophy', 140, { x: 4, y: -600, turn: -8 }),
  // The doors bulge, and stand a hand's breadth apart.
  cel('M-236,-684L-74,-694Q-34,-350 -60,-16H-236Q-262,-350 -236,-684z', '#C98258', {
    inside: line(
      'M-206,-640L-112,-646Q-92,-500 -88,-384L-214,-380zM-214,-330L-88,-332Q-88,-160 -100,-56H-206z',
      '#9A5E40',
      7,
    ),
  }),
  cel('M236,-684L86,-694Q46,-350 70,-16H236Q262,-350 236,-684z', '#C98258', {
    inside: line('M206,-640L122,-646Q102,-500 98,-384L214,-380zM214,-330L98,-332Q98,-160 110,-56H206z', '#9A5E40', 7),
  }),
);
/**
 * The closing view fills a screen 1750 high, while the playing scene is 780. Stripes and colours
 * repeat those of `bg`, so it reads as the same room: nine stripes 120 apart, the last from 960 to
 * 1016, which runs past the right edge and leaves no gap. The pale patch is 112 wide like the
 * painting's frame and centred on x 200 beneath the nail. `crammed` has its origin on the floor,
 * so y 1190 sets it down 110 below the wall's edge; the two who lean on it are placed around x 580
 * in the scene.
 */
const bareRoom = stack(
  fill('M0,0H1000V1130H0z', '#D5EEDF'),
  fill([0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => path`M${i * 120},0h56v1130h-56z`).join(''), '#C6E5D3'),
  // Where painting, shelf and television were.
  fill(roundRect(144, 560, 112, 116, 6), '#F4FFF7'),
  at(nail, 200, 532),
  fill('M0,1080H1000V1750H0z', '#E9B98C'),
  line('M0,1080H1000', '#FFFFFF', 18),
  line('M0,1170H1000M0,1280H1000M320,1090L180,1750M500,1090V1750M680,1090L820,1750M130,1090L-180,1750', '#D9A070', 6),
  at(crammed, 580, 1190),
);

/**
 * The keys are the picture names that the scene writes before the `=`, so renaming one means
 * changing it there too. States of one object have to share origin and size, because the rules
 * swap them on the spot: `table1` and `table2`, `man1` and `man2`, `7a` to `7c`, 8 and `8b`.
 * Numbers are mostly the finds themselves, and many are used again, smaller, as what hangs on the
 * rail. The sum on the phone belongs with the ellipse around (0, 20) that the scene draws as
 * `findNode`; move the two together.
 */
export default pictures('f21886', {
  bare: ownScreen(bareRoom),
  bg: ownScene(
    fill(path`M0,0H1000V500H0z`, '#D5EEDF'),
    fill([0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => path`M${i * 120},0h56v500h-56z`).join(''), '#C6E5D3'),
    line('M0,500H1000', '#FFFFFF', 16),
    fill(path`M0,508H1000V780H0z`, '#E9B98C'),
    line(
      'M0,560H1000M0,632H1000M330,508L250,780M500,508V780M670,508L750,780M170,508L30,780M830,508L970,780',
      '#D9A070',
      5,
    ),
    at(shelf([], { width: 190 }), 690, 392),
    at(nail, 296, 204),
  ),
  wardrobe,
  window: stack(
    cel(roundRect(-88, -104, 176, 200, 8), '#FFFFFF'),
    cel(roundRect(-74, -90, 148, 172, 4), '#8FD8F2', { line: 4 }),
  ),
  /** She passes the window, and only her hair is as high as the sill. */
  curls: at(head({ ...LOOKS.landlady, mood: 'smug', look: 1, turns: 'right' }), 0, 0, { scale: 0.72 }),
  sill: stack(cel(roundRect(-104, -8, 208, 22, 6), '#FFFFFF')),
  crack: line('M-6,-60l14,28l-20,20l22,26l-14,20l12,30', '#7FA593', 7),
  bill: note(['房租单', '欠3月'], { width: 92, height: 86, turn: -4 }),
  xuKe: live('xuKe', { mood: 'scared', look: 1, armsDo: [{ to: [-24, 182] }, { to: [108, 236] }] }),
  man1: man(false),
  man2: man(true),
  table1: table(cloth),
  table2: table(),
  fallen,
  blind,
  sock: prop('socks', 80),
  money: prop('flying-money', 80),
  phone: stack(
    cel(roundRect(-170, -300, 340, 600, 44), '#4A3A5C'),
    fill(roundRect(-146, -262, 292, 520, 20), '#FFF6E3'),
    at(words('余额', 52, { colour: '#3D2436' }), 0, -90),
    at(words('0.60', 92, { colour: '#E0445A' }), 0, 10),
    at(words('元', 44, { colour: '#3D2436' }), 0, 90),
    cel(roundRect(-112, 150, 224, 78, 24), C.yellow),
    at(words('把我藏好', 42, { colour: '#3D2436' }), 0, 190),
  ),
  1: prop('money-pouch', 84),
  2: prop('mobile-phone', 56, { turn: 60 }),
  3: prop('ring', 60),
  4: stack(steam, prop('trophy', 66)),
  5: at(guitar, 0, 34, { scale: 1.02 }),
  6: prop('gem-stone', 50),
  '7a': box(0),
  '7b': box(1),
  '7c': box(2),
  7: prop('wrapped-gift', 80),
  // Something peeps out.
  8: stack(prop('flying-money', 34, { x: -14, y: -32, line: 3 }), prop('socks', 80), pegs),
  '8b': stack(prop('socks', 80), pegs, prop('flying-money', 56, { y: -26 })),
  9: prop('watch', 70),
  10: oldTelevision({ width: 130, showing: prop('snowflake', 44) }),
  11: painting,
  12: radio,
  gagged,
  notes: prop('musical-notes', 56),
  line: stack(line('M0,0Q150,26 300,0', INK, 6)),
  plant: prop('potted-plant', 130, { shadow: true }),
  // Two people who just happen to lean there.
  nuoLast: live('chengNuo', {
    mood: 'shy',
    face: { signs: ['sweat'] },
    look: -1,
    armsDo: [{ to: [-116, 216] }, { to: [116, 262] }],
    legsDo: [{ to: [-60, 0] }, undefined],
  }),
  keLast: live('xuKe', {
    mood: 'scared',
    look: -1,
    armsDo: [{ to: [-112, 262] }, 'hips'],
    legsDo: [undefined, { to: [56, 0] }],
  }),
  fang: live('landlady', {
    mood: 'happy',
    look: 1,
    tilt: 8,
    turns: 'right',
    armsDo: [{ to: [74, 188] }, undefined],
    holds: [at(dumplings, 62, -34, { scale: 0.9 }), undefined],
  }),
  banner: poster(
    '#6E4036',
    'plain',
    [at(person({ ...LOOKS.landlady, mood: 'doubt' }), 0, 0, { scale: 0.8 }), 151, 300],
    [at(side, 0, 0, { scale: 0.45 }), -26, -4],
    [at(side, 0, 0, { scale: 0.45, flip: true }), 328, -4],
    [at(guitar, 0, 16, { scale: 0.8 }), 64, 90],
    [prop('radio', 80), 62, 164],
    [prop('trophy', 76), 246, 62],
    [oldTelevision({ width: 104, showing: prop('snowflake', 34) }), 244, 160],
  ),
});
