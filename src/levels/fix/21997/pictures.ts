/** An old propeller plane, cut open along its side, and the hill that it does not get over. */
import {
  at,
  card,
  carton,
  cel,
  clipTo,
  cloud,
  coin,
  type Drawing,
  ellipse,
  fill,
  gradient,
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
  pictures,
  planeSeat,
  plaque,
  prop,
  repaired,
  rod,
  roundRect,
  shade,
  small,
  stack,
  wig,
  words,
} from '../../../../kit/index.ts';

const seat = planeSeat({ colour: '#5B7FC8' });
/**
 * Drawn three times in `plane`. The ink line is 60 wide and the red one 48, so outside the edge
 * they reach 30 and 24, which leaves a red band with an ink rim of 6. The fill then covers the
 * inner halves of both.
 */
const HULL = 'M-460,-322H60Q214,-300 238,-96Q240,40 150,116H-460z';
/** Only what lies in the lockers and the bag has a tag; what is worn or hidden the neighbours tell. */
const just = (thing: Drawing, x = 0, y = 0): Drawing =>
  stack(thing, at(plaque('万一', 26, { colour: '#FFE08A', line: 4, turn: -8 }), x, y));
/**
 * The peg comes first, so that the hat hides its lower end.
 */
const hat = stack(rod('M6,-52V-28', '#8A5A3C', 8, { line: 4 }), prop('womans-hat', 84));
/**
 * The straps and the sign lie over the body in this order; the seam is `inside` it and stays
 * beneath them.
 */
const parachute = stack(
  cel(roundRect(-34, -44, 68, 84, 16), '#F2A33A', { inside: line('M-34,-10H34', '#C97A1E', 6) }),
  line('M-22,-44Q-34,-10 -26,40M22,-44Q34,-10 26,40', INK, 5),
  at(words('伞', 32, { colour: '#FFFFFF', line: 3 }), 0, 12),
);
/** Two blades on the nose. */
const propeller = stack(
  fill(ellipse(6, 0, 22, 142), '#FFFFFF', { opacity: 0.5 }),
  cel('M-6,0Q-22,-80 4,-136Q28,-80 10,0Q28,80 4,136Q-22,80 -6,0z', '#FFC93D', { line: 5 }),
  cel('M-14,-24Q12,-20 14,0Q12,20 -14,24z', '#D9433A', { line: 5 }),
);
/** Both hang on the plane, and come home to it. */
const gear = stack(cel(ellipse(0, 0, 30), '#4A4763'), cel(ellipse(0, 0, 11), '#C9C2DA', { line: 4 }));
/** The side has been left out, so that one sees who sits there. */
const plane = stack(
  line(HULL, INK, 60),
  line(HULL, '#E0524A', 48),
  cel(HULL, '#F6EBD8', {
    line: 5,
    inside: stack(fill('M-460,84H300V130H-460z', '#B98A66'), line('M-460,84H300', '#8E6446', 5)),
  }),
  // Round panes, and the captain's
  [-263, -153, -43].map((x) => cel(ellipse(x, -150, 28, 34), '#BFE8F7', { line: 5 })),
  cel('M104,-246Q190,-226 206,-92H112z', '#BFE8F7', { line: 6 }),
  // Struts, engine, propeller
  [-250, 60].map((x) => line(path`M${x},140V172`, INK, 14)),
  cel('M250,-140Q286,-132 290,-96Q286,-60 250,-52z', '#8E96AE'),
  at(propeller, 296, -96),
);
/**
 * The heights count from `top`, except the foot at 1400, which is fixed. With `top` 0 the crest
 * lies about 2.5 higher still, just right of x 330. The `T` pieces mirror the control point before
 * them, so moving one point bends the next stretch as well. The four furrows follow the slope 60
 * apart.
 */
const hill = (top: number, colour: string) =>
  stack(
    cel(
      path`M-700,${top + 256}Q-200,${top + 256} 70,${top + 206}T330,${top}Q420,${top - 20} 520,${top + 120}T800,${top + 300}V1400H-700z`,
      colour,
      { line: 7 },
    ),
    [0, 1, 2, 3].map((k) =>
      line(
        path`M-600,${top + 372 + k * 60}Q-100,${top + 372 + k * 60} 160,${top + 300 + k * 60}T620,${top + 230 + k * 60}`,
        '#5FA85A',
        6,
      ),
    ),
  );
/**
 * Drawn from the top left corner of a 1000 by 1750 screen, but placed by its middle, which is why
 * `wearers` puts it at (500, 875). Wet weather changes only the colours; the rain is a drawing of
 * its own. The defaults for `x` and `y` never come into play, since each row has all three
 * numbers.
 */
const sky = (isWet: boolean) =>
  ownScreen(
    fill('M0,0H1000V1750H0z', gradient(isWet ? ['#7E8FB0', '#A9B8CE'] : ['#8FD3F2', '#D9F2FB'])),
    [
      [210, 520, 1.5],
      [720, 470, 1.2],
      [480, 620, 1],
    ].map(([x = 0, y = 0, scale]) => at(cloud(), x, y, { scale })),
  );
/**
 * Ninety drops scattered by remainders instead of chance, so the picture is the same each time.
 * Drop 8 has 8 * 137 = 1096, which leaves 96 and gives x 106; 8 * 211 = 1688 leaves 768 and gives
 * y 1198. As 137 and 1000 have no common factor, no two drops share an x. They are joined into one
 * path and so drawn as a single line.
 */
const rain = line(
  Array.from({ length: 90 }, (_, i) => path`M${((i * 137) % 1000) + 10},${430 + ((i * 211) % 920)}l-12,44`).join(''),
  '#E6FAFF',
  6,
);
/** Whoever is small in the fields. */
const local = (options: PersonOptions, ...more: Drawing[]) => stack(at(small(person(options), 0.3), 0, 62), more);
/**
 * The dark ring is 19 wide and the yellow one over it 10, which leaves a dark edge of 4.5 on both
 * sides. The loose rim, the tagged wheel, the child in the fields and the ending all use this
 * drawing.
 */
const steering = stack(
  line(ellipse(0, 0, 38), '#3D2436', 19),
  line(ellipse(0, 0, 38), '#FFC93D', 10),
  line('M-36,0H36M0,0V36', '#3D2436', 9),
);

/** Everything finds somebody below who has waited for it. */
const finders = (): Record<string, Drawing> => ({
  luggage1_down: local(
    { as: 'farmer', mood: 'laugh', pose: 'cheer' },
    prop('luggage', 62, { x: 44, y: 30 }),
    prop('sunglasses', 40, { y: -28 }),
  ),
  luggage2_down: stack(prop('cow', 132), prop('handbag', 56, { x: 20, y: 14 })),
  luggage3_down: stack(prop('turtle', 116, { y: 16 }), prop('backpack', 74, { x: 4, y: -20 })),
  box_down: stack(
    [-70, -10, 50].map((x) => at(carton({ width: 58, height: 48 }), x, 36)),
    [-40, 20].map((x) => at(carton({ width: 58, height: 48 }), x, -10)),
    prop('rooster', 58, { x: -8, y: -38 }),
    prop('hatching-chick', 40, { x: 74, y: -2 }),
  ),
  clothing1_down: local({ as: 'farmer', mood: 'love' }, at(padded('#E8505A'), 0, 22, { scale: 0.5 })),
  clothing2_down: stack(at(padded('#5CB86A'), 0, 26, { scale: 0.6 }), prop('pig-face', 74, { y: -26 })),
  clothing3_down: stack(
    line('M0,-50V64M-54,4H54', '#8A5A3C', 9),
    at(padded('#FFB347'), 0, 20, { scale: 0.6 }),
    prop('pumpkin', 58, { y: -36 }),
    prop('bird', 42, { x: 58, y: -26 }),
  ),
  hair_down: stack(prop('horse-face', 108, { y: 10 }), at(wig(96, '#8E4A2E'), 10, -30)),
  leg_down: stack(prop('dog', 120), prop('meat-on-bone', 62, { x: -56, y: -4 })),
  leghair_down: stack(
    prop('ewe', 128, { y: -6 }),
    [-24, 24].map((x) => at(woollens, x, 40, { scale: 0.5 })),
  ),
  money_down: stack(
    prop('frog', 92, { y: 12 }),
    [-62, -40, 46, 66, 0].map((x, i) => at(coin('', 28), x, i === 4 ? -46 : 44 - (i % 2) * 22)),
  ),
  laptop_down: stack(prop('cat', 104, { x: 26 }), prop('laptop', 74, { x: -36, y: 26 })),
  cola_down: stack(
    prop('cup-with-straw', 62, { y: 48 }),
    cel(
      'M-13,26Q-20,-4 -44,6Q-66,8 -62,-14Q-44,-34 -20,-26Q0,-38 20,-26Q44,-34 62,-14Q66,8 44,6Q20,-4 13,26z',
      '#8A4A2E',
      {
        inside: line('M-4,24Q-8,0 -26,-8M4,24Q8,0 26,-8', '#C98A5E', 6),
      },
    ),
    [-30, 0, 30].map((x) => cel(ellipse(x, -24, 19, 12), '#FFF3DC', { line: 4 })),
    [-66, 68, -48, 52].map((x, k) => cel(ellipse(x, [30, 24, 52, 48][k] ?? 0, 8), '#8A4A2E', { line: 3 })),
    prop('duck', 74, { y: -56 }),
  ),
  book_down: local({ age: 'child', outfit: 'school', mood: 'cry' }, prop('books', 66, { x: 50, y: 34 })),
  wheel_down: local(
    { age: 'child', outfit: 'kid', mood: 'laugh', pose: 'run' },
    at(steering, 40, 12, { scale: 0.7 }),
    prop('dashing-away', 46, { x: -58, y: 34 }),
  ),
});
/**
 * Open and closed have the same outline, so a locker does not jump when it is swapped. `words_` is
 * shown only on a closed lid; an open one gets a dark hollow in place of handle and words.
 */
const lid = (open: boolean, words_: string) =>
  stack(
    cel(roundRect(-170, -48, 340, 96, 18), open ? '#8F9AB8' : '#E3E8F4'),
    open ? fill(roundRect(-158, -36, 316, 76, 12), '#4A5378') : line('M-30,26H30', '#3D2436', 8),
    !open && at(words(words_, 26, { colour: '#8F9AB8' }), 0, -8),
  );
/**
 * The seams are a darker shade of the given colour, so a coat needs no second one. `finders` above
 * already uses this constant and `woollens`; that works only because it is a function, first
 * called in the export at the end. As a plain object it would throw while the module loads.
 */
const padded = (colour: string) =>
  cel('M-34,-66Q0,-50 34,-66L78,-40L88,54L58,60L54,-4V70H-54V-4L-58,60L-88,54L-78,-40z', colour, {
    inside: line('M-54,-20H54M-54,14H54M-54,46H54M0,-60V70', shade(colour, 0.3), 5),
  });
/**
 * The same violet peeps out under the trousers in `stuffed`, which has the colour written out
 * again; change both, or what comes out is no longer what was seen.
 */
const woollens = cel('M-34,-44H34L42,44H10L0,-8L-10,44H-42z', '#9B78F0', {
  inside: line('M-40,-20H40M-40,6H40M-40,30H40', '#7A58CF', 5),
});
/**
 * Spread into all five who have a seat. `as const` keeps the pose a literal, where it would
 * otherwise widen to any string.
 */
const sitting = { pose: 'sit' } as const;
/**
 * Shared by his seat in the cabin and his pane in `flying`, so that he is the same man in both.
 * Mood and pose are added where he is used.
 */
const CODER: PersonOptions = { hair: 'crew', outfit: 'checked', wears: ['glasses'] };

/** Over the hill at last, with noses at the panes; down there everybody is glad of what has fallen. */
const peering = (look: PersonOptions, x: number) =>
  stack(
    cel(ellipse(x, 0, 52, 58), '#3D3A5C', { line: 6 }),
    clipTo(at(head({ ...look, mood: 'shock', look: -1 }), x, 12, { scale: 0.74 }), ellipse(x, 0, 48, 54)),
    line(ellipse(x, 0, 52, 58), '#FFFFFF', 7),
    line(ellipse(x, 0, 57, 63), INK, 5),
  );
/**
 * Serves as glass, as clip for the captain's head and as outline. The outline has to be drawn
 * last, or the head would cover the inner half of it.
 */
const PANE = 'M206,-120Q326,-108 344,4H206z';
/**
 * The far fin is painted before the hull, the near wing and the propeller after it. The four panes
 * stand 122 apart; with its ink ring each is 119 wide, so only 3 remain between neighbours, and a
 * larger pane would touch the next. The ending and the banner both show this drawing.
 */
const flying = stack(
  cel('M-330,-30L-430,-170H-350L-250,-60z', '#D9433A', { line: 6 }),
  cel('M-380,-30Q-330,-120 -120,-124H190Q330,-116 352,0Q330,100 150,106H-120Q-320,90 -380,-30z', '#E0524A', {
    line: 7,
    inside: fill('M-420,34H400V66H-420z', '#FFF6E3'),
  }),
  peering(LOOKS.yanLi, -218),
  peering(LOOKS.duanAn, -96),
  peering(LOOKS.landlady, 26),
  peering(CODER, 148),
  cel(PANE, '#BFE8F7', { line: 6 }),
  clipTo(at(head({ wears: [['peaked', '#2F4B9B']], mood: 'shock', look: -1 }), 268, -40, { scale: 0.78 }), PANE),
  line(PANE, INK, 6),
  cel('M-96,62H66L-44,168Q-92,200 -150,176Q-156,160 -140,146z', '#C8403A', {
    line: 6,
    inside: line('M-124,158L-58,166', '#FFF6E3', 12),
  }),
  at(propeller, 358, -4),
);
/**
 * Takes both arms of the farmer out of sight. The three coats are laid over his body and would
 * cover them, so sleeves and hands are drawn anew on top of coats and wheel.
 */
const behind = { to: [0, 170], goes: 'behind' } as const;
/**
 * The order is the depth: rain behind the plane, hill before both, then whoever stands on it. The
 * hill reaches 800 to the right of its origin, so at x 200 it ends exactly at the screen's edge of
 * 1000; further left its cut side would show. The coats go on from large to small, so that a rim
 * of each stays visible. The captain's arm is placed by hand: the lower edge of his pane, (275,
 * 4), comes to about (752, 620) after the turn, and the arm starts at (756, 626). Move the plane
 * and the arm must follow.
 */
const wearers = ownScreen(
  at(sky(true), 500, 875),
  rain,
  at(flying, 478, 640, { turn: -5 }),
  at(hill(0, '#8CCB6E'), 200, 940),
  at(stack(prop('ox', 250), at(wig(150, '#8E4A2E'), -92, -66)), 304, 1172),
  at(
    stack(
      person({ as: 'farmer', mood: 'laugh', armsDo: [behind, behind] }),
      at(padded('#E8505A'), 0, -196, { scale: 1.16 }),
      at(padded('#5CB86A'), 0, -192, { scale: 1 }),
      at(padded('#FFB347'), 0, -188, { scale: 0.84 }),
      at(steering, 0, -166, { scale: 1.9 }),
      [-1, 1].map((side) =>
        stack(
          rod(path`M${side * 82},-222Q${side * 126},-186 ${side * 84},-166`, '#E8505A', 30),
          cel(ellipse(side * 74, -166, 19), '#FFD3B0'),
        ),
      ),
    ),
    506,
    1262,
    { scale: 0.86 },
  ),
  // What he was afraid of has happened: the wheel has come off, and the spare one is down there.
  rod('M756,626Q784,690 752,742', '#3A4C86', 32),
  at(stack(rod('M0,30V74', '#8E96AE', 14, { line: 5 }), at(steering, 0, 0, { scale: 1.9 })), 716, 800, { turn: -24 }),
  at(cel(ellipse(0, 0, 24, 21), '#FFD3B0', { line: 5, inside: line('M-9,2V20M1,2V20', INK, 4) }), 748, 752),
  line('M668,892l-18,26M700,906l-4,32M736,904l12,28', '#FFE08A', 8),
  at(stack(prop('goat', 220), prop('books', 92, { x: -96, y: 16, turn: -12 })), 740, 1096),
);

/**
 * Goats, ox, sign and sheaves are part of the `hill` picture, so they travel with the land when
 * `rises` shifts it. The pictures from `finders` are spread in under the `_down` names that
 * `finds` in `index.ts` builds from a thing's name; the five boxes share `box_down`. A new thing
 * to throw out needs its entry there too. The three coats shrink from 1 to 0.94 to 0.88, and
 * `just` adds a tag to things from the lockers, while the coats go without one.
 */
export default pictures('f21997', {
  bg: sky(false),
  plane,
  hill: stack(
    hill(0, '#8CCB6E'),
    prop('goat', 120, { x: 262, y: 226 }),
    rod('M-250,320V400', '#8A5A3C', 12),
    at(plaque('本山不让', 42, { colour: '#FFE08A', line: 5, turn: -3 }), -250, 312),
    prop('ox', 110, { x: -50, y: 340 }),
    prop('sheaf-of-rice', 84, { x: 80, y: 336 }),
    prop('sheaf-of-rice', 96, { x: 134, y: 346 }),
  ),
  wearers,
  hat,
  parachute,
  gear,
  seat,
  left: lid(false, '万一'),
  right: lid(false, '万一的万一'),
  open: lid(true, ''),
  case1: just(prop('luggage', 84), 10, 22),
  case2: just(prop('handbag', 80), 10, 22),
  case3: just(prop('backpack', 80), 10, 22),
  box: stack(
    line('M20,10q24,18 50,2', '#3D2436', 11),
    line('M20,10q24,18 50,2', '#F2C98E', 5),
    carton({ width: 60, height: 56 }),
  ),
  yan: repaired('yanLi', { ...sitting, mood: 'sick' }, { head: ['sick', 'calm'] }),
  duan: live('duanAn', { ...sitting, mood: 'smug' }),
  fang: live('landlady', { ...sitting, mood: 'smug' }),
  coder: repaired(
    '程序员',
    { ...CODER, ...sitting, mood: 'doubt' },
    {},
    { cotton: ['eyes', false, stack(cel(ellipse(-66, 0, 16), '#FFFFFF'), cel(ellipse(66, 0, 16), '#FFFFFF'))] },
  ),
  captain: guest('机长', { ...sitting, as: 'pilot', mood: 'scared', look: 1 }),
  coat1: padded('#E8505A'),
  coat2: at(padded('#5CB86A'), 0, 0, { scale: 0.94 }),
  coat3: at(padded('#FFB347'), 0, 0, { scale: 0.88 }),
  wig: wig(150, '#8E4A2E'),
  /** She has something up her trouser leg. */
  knob: prop('bone', 64, { turn: 50 }),
  ham: just(prop('meat-on-bone', 90), 16, 20),
  /** Her legs are twice as thick as yesterday, and something woollen looks out below. */
  stuffed: stack(
    [-18, 18].map((x) =>
      stack(rod(path`M${x},-14V-6`, '#9B78F0', 28, { line: 4 }), rod(path`M${x},-52V-18`, '#4A4763', 33, { line: 4 })),
    ),
  ),
  wool: just(woollens, 8, 20),
  coins: stack(prop('jar', 84), at(coin('', 30), -4, 8), at(coin('', 30), 12, 16)),
  laptop: prop('laptop', 92),
  cola: prop('cup-with-straw', 76),
  bag: prop('fluent:backpack', 80),
  books: just(prop('books', 84), 16, 22),
  rim: steering,
  wheel: just(steering, 10, 26),
  ...finders(),
  pill: prop('pill', 66),
  cotton: stack(
    cel('M-30,6Q-36,-20 -10,-20Q4,-36 20,-20Q40,-16 30,6Q30,26 4,22Q-26,28 -30,6z', '#FFFFFF', { line: 4 }),
  ),
  banner: card.plain(
    card.ground('plain', '#BFE8F7'),
    [flying, 156, 116, { scale: 0.36, turn: 9 }],
    [prop('luggage', 66), 92, 52, { turn: -8 }],
    [prop('package', 66), 146, 44],
    [padded('#E8505A'), 204, 50, { scale: 0.5 }],
    [prop('goat', 74), 52, 164],
  ),
});
