/** A pirate ship at high tide that turns into a bathtub, for the son's wedding. */
import {
  at,
  bathtub,
  C,
  card,
  cel,
  changing,
  coin,
  ellipse,
  fill,
  gift,
  guest,
  head,
  INK,
  line,
  ownScreen,
  path,
  person,
  pictures,
  polygon,
  prop,
  rod,
  roundRect,
  stack,
  WOOD,
} from '../../../../kit/index.ts';

/**
 * Y grows downwards here: the rail is near -170 and the keel at 20. The tub takes the hull's place
 * as thing 1, so both share this origin and nearly the same width.
 */
const hull = stack(
  cel('M-330,-150Q-300,-130 -250,-130H230Q300,-130 340,-170Q330,-30 250,20H-240Q-310,-40 -330,-150z', '#9A5F3C', {
    inside: line('M-320,-96H330M-300,-50H310M-270,-10H280', '#7A4630', 6),
  }),
  [-170, -60, 50, 160].map((x) => cel(ellipse(x, -72, 20), '#3D2436')),
);
/**
 * Lowered by 20, the y of the hull's bottom edge, and 620 wide against its 670.
 */
const tub = stack(at(bathtub({ width: 620, foam: true }), 0, 20, { scale: 1 }));
/**
 * One drawing for two uses, the second picture of thing 3 and the wedding, which each set their
 * own scale.
 */
const theDuck = stack(
  cel('M-34,-12C-40,-38 -8,-30 2,-34C26,-44 40,-22 28,-4Q0,8 -34,-12z', C.yellow),
  cel(ellipse(12, -46, 17), C.yellow),
  cel(ellipse(33, -42, 9, 5.5), C.orange, { line: 3 }),
  fill(ellipse(16, -50, 3, 4), INK),
);
/**
 * False is the cannon, true the blower of bubbles, together the pair of thing 7. The wheel comes
 * after the barrel to lie over its rear end.
 */
const gun = (blows: boolean) =>
  blows
    ? stack(
        cel(roundRect(-40, -52, 80, 30, 10), C.pink),
        cel(polygon([-30, -26], [-4, -26], [-12, 6], [-34, 6]), C.blue),
        prop('bubbles', 74, { x: 70, y: -74 }),
      )
    : stack(
        at(cel(roundRect(-24, -26, 108, 52, 20), '#4A4F6E', { inside: line('M58,-30v60', C.yellow, 7) }), -10, -34, {
          turn: -16,
        }),
        cel(ellipse(-14, -6, 24), '#A8673A', { inside: line('M-38,-6h48M-14,-30v48', '#7A4632', 5) }),
      );
/**
 * Both flags share one outline and hang from x 0, so the cloth stays put when they are swapped.
 * Stripes of half opacity make the checks, and they run to x 150, past the cloth's 140, so cel has
 * to clip them.
 */
const flag = (skull: boolean) =>
  cel('M0,-4Q40,-24 74,-8T140,-10V66Q104,82 74,64T0,70z', skull ? '#3A3550' : '#FFFFFF', {
    inside: skull
      ? prop('skull-and-crossbones', 56, { x: 68, y: 30, line: 0 })
      : stack(
          [0, 1, 2, 3, 4].map((i) => fill(roundRect(i * 30, -30, 15, 120, 0), C.red, { opacity: 0.5 })),
          [0, 1, 2, 3].map((i) => fill(roundRect(0, -20 + i * 28, 150, 13, 0), C.red, { opacity: 0.5 })),
        ),
  });
/**
 * The torn edge goes back in five steps of 9 and one of 7, together 52, the width from 26 to -26;
 * a new width needs new teeth.
 */
const receipt = stack(
  cel('M-26,-52H26V44l-9,8l-9,-8l-9,8l-9,-8l-9,8l-7,-8z', '#FFFFFF', {
    inside: line('M-16,-36h32M-16,-22h22M-16,-8h32M-16,6h18M-16,20h32', '#9A93A8', 5),
  }),
);

/**
 * Drawn round its own middle, then moved to x,y. The layers run from frame to bore, so their order
 * counts.
 */
const gunport = (x: number, y: number) =>
  at(
    stack(
      cel(roundRect(-46, -42, 92, 84, 8), '#E9B23C'),
      fill(roundRect(-34, -30, 68, 60, 4), '#2B1B30'),
      cel(ellipse(0, 2, 27), '#5A5F7C'),
      fill(ellipse(0, 2, 15), '#1E1426'),
    ),
    x,
    y,
  );
/**
 * Eleven ripples of 100 lead from -20 to 1080, past both sides of the screen. The path stays open
 * at height y: callers close it with V1760H-20z for water, or join two as lines.
 */
const wave = (y: number) => path`M-20,${y}${'q25,-22 50,0t50,0'.repeat(11)}`;

/**
 * Read by both warship and aim, so that the muzzles come out where the ports are.
 */
const ROWS = [470, 664, 858];
/**
 * Ports are 180 apart and the middle row is moved 90 to the left, half a gap: 90 becomes 0, 990
 * becomes 900. Warship and aim each write this shift, so change both together.
 */
const PORTS = [90, 270, 450, 630, 810, 990];
/** What stands in the fog has no upper edge. */
const warship = stack(
  line(Array.from({ length: 16 }, (_, i) => path`M0,${i * 70}H1000`).join(''), '#8C2640', 7),
  ROWS.map((y, row) => [
    fill(path`M0,${y + 72}H1000v14H0z`, '#E9B23C'),
    PORTS.map((x) => gunport(x - (row % 2) * 90, y)),
  ]),
);
/** All of them come out, and look down on us. */
const muzzle = stack(
  cel(ellipse(0, 16, 50), '#4A4F6E'),
  cel(ellipse(0, 22, 42), '#6B7196'),
  fill(ellipse(0, 24, 27), '#1E1426'),
);
/**
 * Shared by the guest on deck and the man at the wedding. Without as const the strings would widen
 * to plain string.
 */
const captain = { outfit: 'prisoner', hair: 'short', wears: ['beard', 'eyepatch'] } as const;
/**
 * Spread into the son on deck and the man in the tub, who add their own pose.
 */
const groom = { age: 'teen', hair: 'spiky', as: 'redGroom' } as const;
/**
 * The brim comes second to cover the foot of the triangle. At the wedding the hat is placed apart
 * from the captain, 438 above his spot, so whoever moves him has to move it too.
 */
const paperHat = stack(
  cel(polygon([-96, 16], [0, -84], [96, 16]), '#FFFFFF', {
    inside: line('M-50,0h100M-36,-16h72M-20,-34h40', '#B9AFC6', 5),
  }),
  cel(polygon([-100, 18], [100, 18], [84, -6], [-84, -6]), '#F0EDF6'),
);
const heart = (x: number, y: number, size: number) => prop('red-heart', size, { x, y });

/**
 * The keys are the names by which the scene asks for pictures. Whole screens count from the top
 * left corner, 1000 by 1750; aim is built on that grid and moved by -500,-875 to have the middle
 * as its origin. In the wedding the order matters: a dark veil over the ship, then the people, the
 * tub in front of them, and the sea last, from y 1290 down. Each number in changing has two
 * pictures, before and after.
 */
export default pictures('f24148', {
  aim: at(stack(ROWS.flatMap((y, row) => PORTS.map((x) => at(muzzle, x - (row % 2) * 90, y)))), -500, -875),
  /** So many guns for one bathtub, and what they fire is a salute. */
  wedding: ownScreen(
    '#A8324A',
    warship,
    fill('M0,0H1000V1750H0z', '#5A1430', { opacity: 0.35 }),
    heart(250, 640, 96),
    heart(452, 560, 120),
    heart(640, 660, 84),
    heart(790, 560, 104),
    at(person({ ...captain, mood: 'laugh', pose: 'cheer', shadow: false }), 280, 1300, { scale: 1.2 }),
    at(paperHat, 280, 862, { scale: 1.3 }),
    at(person({ ...groom, mood: 'love', pose: 'cheeks', shadow: false }), 510, 1330, { scale: 1.3 }),
    at(
      person({ sex: 'f', as: 'redBride', mood: 'laugh', armsDo: [{ to: [-120, 200] }, 'up'], shadow: false }),
      716,
      1330,
      { scale: 1.36 },
    ),
    at(bathtub({ width: 520, foam: true }), 500, 1326, { scale: 1.42 }),
    at(theDuck, 210, 1120, { scale: 1.3 }),
    cel(`${wave(1290)}V1760H-20z`, '#4C9CC6', { inside: line(wave(1330), '#7FBEDD', 6) }),
  ),
  bg: ownScreen(
    '#A8324A',
    warship,
    cel(`${wave(1044)}V1760H-20z`, '#4C9CC6'),
    line(wave(1110) + wave(1230), '#7FBEDD', 6),
  ),
  ladder: stack(
    [-34, 34].map((x) => rod(path`M${x},-600V0`, '#D9A45E', 7)),
    Array.from({ length: 9 }, (_, i) => rod(path`M-38,${-i * 66 - 20}H38`, '#B9784A', 9)),
  ),
  fog: stack(
    fill('M-520,-980H520V120H-520z', '#C9DDF0'),
    [-420, -240, -60, 130, 320, 480].map((x, i) => fill(ellipse(x, 110 + (i % 2) * 26, 150, 62), '#C9DDF0')),
    [-380, -40, 300].map((x, i) => fill(ellipse(x, -250 + i * 110, 190, 34), '#FFFFFF', { opacity: 0.5 })),
  ),
  surf: cel(`${wave(0)}V700H-20z`, '#4C9CC6', { inside: line(wave(40), '#7FBEDD', 6) }),
  rat: prop('rat', 74),
  token: coin('', 52),
  banner: card.plain(
    card.ground('floor', '#4FA8D0'),
    [head({ as: 'pirate', wears: ['eyepatch', 'beard', 'pirate'], mood: 'smug' }), 96, 66, { scale: 0.68 }],
    [
      head({ sex: 'f', hair: 'wavy', hairColour: 'red', wears: [['headband', '#E8455E']], mood: 'happy' }),
      206,
      66,
      { scale: 0.68 },
    ],
    [at(bathtub({ width: 270 }), 0, 0), 150, 236],
  ),
  cap: guest('船长', {
    ...captain,
    armsDo: [{ to: [-112, 270] }, 'hips'],
    mood: 'smug',
  }),
  ma: guest('船长太太', {
    sex: 'f',
    hair: 'wavy',
    hairColour: 'red',
    outfit: 'dress',
    colour: '#8E6BD6',
    wears: [['headband', '#FFCB3D']],
    pose: 'crossed',
    mood: 'doubt',
  }),
  son: guest('小海盗', { ...groom, pose: 'cover', mood: 'love', look: 1 }),
  bride: guest('新娘', { sex: 'f', as: 'redBride', mood: 'smug', armsDo: ['wave', 'up'], look: -1, shadow: false }),
  gift: gift({ width: 76 }),
  mast: stack(rod('M0,0V-560', WOOD.rail, 18), rod('M-130,-400H230', WOOD.rail, 12)),
  ...changing({
    1: [hull, tub],
    2: [
      prop('treasure-chest', 110),
      stack(
        cel(ellipse(0, 22, 50, 14), '#3F6FC8'),
        cel(roundRect(-50, -30, 100, 54, 4), '#5F8FE0'),
        cel(ellipse(0, -30, 50, 14), '#8FB8F0'),
        [-22, 4, 26].map((x) => prop('cookie', 34, { x, y: -38, line: 3 })),
      ),
    ],
    3: [prop('parrot', 100), at(theDuck, 0, 0, { scale: 1.4 })],
    4: [
      cel('M-92,16C-84,-50 -40,-66 0,-66S84,-50 92,16Q0,-22 -92,16z', '#3A3550', {
        inside: stack(prop('skull-and-crossbones', 42, { y: -30, line: 0 }), line('M-90,8Q0,-30 90,8', C.yellow, 6)),
      }),
      paperHat,
    ],
    5: [
      stack(
        cel('M-50,-36Q-20,-46 0,-36T50,-36V36Q20,46 0,36T-50,36z', '#E9C98A'),
        line('M-34,20Q-10,-20 10,4T32,-18', '#A8673A', 5, { dash: '8 7' }),
        line('M24,-26l14,14M38,-26l-14,14', C.red, 6),
      ),
      receipt,
    ],
    6: [
      stack(
        cel('M-16,0C-40,-60 -30,-130 22,-172C30,-110 26,-50 14,0z', '#DCE6F2'),
        cel(roundRect(-26, -6, 50, 13, 6), C.yellow),
        cel(roundRect(-9, 6, 18, 34, 8), '#A8673A'),
      ),
      stack(cel(roundRect(-11, -84, 22, 84, 11), '#DCE6F2'), cel(roundRect(-8, 0, 16, 40, 7), C.yellow)),
    ],
    7: [gun(false), gun(true)],
    8: [flag(true), flag(false)],
    9: [
      stack(cel(ellipse(0, 30, 62, 14), '#FFFFFF'), prop('lobster', 110)),
      stack(cel(ellipse(0, 30, 62, 14), '#FFFFFF'), cel(roundRect(-24, 8, 48, 22, 3), '#2F5A44')),
    ],
    10: [
      stack(
        line('M-84,-70L-70,-20M84,-70L70,-20', INK, 5),
        cel(roundRect(-84, -24, 168, 40, 16), '#FFFFFF'),
        cel(roundRect(-84, -34, 58, 26, 10), '#FFD3E2'),
        prop('feather', 44, { x: 40, y: -40, line: 3 }),
      ),
      stack(
        line('M-84,-70L-60,-10M84,-70L60,-10', INK, 5),
        cel('M-64,-14Q0,24 64,-14Q50,40 0,44Q-50,40 -64,-14z', '#BFE3E8', {
          inside: line('M-50,0L20,44M-20,10L44,34M50,0L-20,44M20,10L-44,34', '#6FA0A8', 4),
        }),
        prop('fish', 40, { x: 8, y: 16, line: 3 }),
      ),
    ],
  }),
});
