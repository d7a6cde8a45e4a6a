/** Grandma's small kitchen from the height of the cat, in the coldest days: whatever wears her flowers is not dressed in its own. */
import {
  at,
  banknote,
  basin,
  C,
  cage,
  card,
  cat,
  cel,
  changing,
  dressUp,
  ellipse,
  fill,
  glow,
  head,
  INK,
  LOOKS,
  line,
  live,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  polygon,
  potted,
  prop,
  rod,
  roundRect,
  stack,
  steaming,
  thermos,
  WOOD,
  woodenTub,
} from '../../../../kit/index.ts';
import {
  bareStool,
  blanket,
  coat,
  doll,
  flowers,
  hat,
  mitten,
  neckScarf,
  RED,
  scarf,
  sewn,
  shawl,
  sock,
  vest,
} from './lentPictures.ts';

/**
 * Both pictures of thing 1 and the banner share this pot, so it keeps its size and place when the
 * coat gives way to the blue cosy.
 */
const teapot = prop('teapot', 124);
/**
 * The pipe rises from y 0 to -690, with a clamp at -30 and one at -376. The scarf hangs on it at
 * -296; the straw that follows winds from -196 up to about -427 and so covers the upper clamp.
 */
const pipe = stack(
  rod('M0,0V-690', '#A9B4CF', 32),
  [-30, -376].map((y) => cel(roundRect(-26, y, 52, 20, 4), '#8390B0')),
);
/**
 * Hot or cold changes the handle's colour and adds water and steam. For the cold tap the last
 * entry is false, which puts nothing in the stack. The stream is 18 wide from x 31, so its middle
 * is at 40, right below the end of the spout.
 */
const tap = (hot: boolean) =>
  stack(
    rod('M-40,0H14Q40,0 40,34', '#C9D3E2', 23),
    rod('M-8,-8V-34M-30,-34h44', hot ? C.red : C.blue, 8),
    hot && [
      fill(roundRect(31, 40, 18, 62, 8), '#8FD8F5'),
      line('M62,50q12,-14 0,-28M80,62q12,-14 0,-28', '#FFFFFF', 6),
    ],
  );
/**
 * The basin is drawn second so that its rim hides the flat underside of the dough. The second
 * picture of thing 4 puts the same group into the box at 0.76.
 */
const dough = stack(cel('M-46,-30C-46,-76 46,-76 46,-30z', '#FFF3DC'), basin(120));
/**
 * The legs end either in socks or in teal feet, and all else is the same, so the table does not
 * jump when thing 5 changes. It stands on y 0 with its top at -402; scene.ts sets the teapot, the
 * dough and the onion at that height.
 */
const table = (dressed: boolean) =>
  stack(
    [-104, 108].map((x) =>
      stack(
        cel(roundRect(x - 15, -390, 30, 390, 4), WOOD.dark),
        dressed ? at(sock(1.1), x, 4) : cel(roundRect(x - 28, -26, 56, 30, 12), C.teal),
      ),
    ),
    cel(roundRect(-160, -372, 320, 34, 4), WOOD.dark),
    cel(roundRect(-178, -402, 356, 34, 8), WOOD.table),
  );
/**
 * The cage with its parrot is shared by both pictures of thing 7 and by the closing screen, where
 * it hangs without shawl or lamp.
 */
const bird = cage(130, prop('parrot', 70));
/**
 * It begins at y -62 and runs up, and is stacked before the cage, which covers its lower end.
 */
const cord = line('M0,-62V-300', INK, 5);
/**
 * This is what she has on before anything comes back. The spread of LOOKS.grandma stands first, so
 * the pyjamas, colours and bare feet after it win. The blue skin and the scared mood are added at
 * dressUp, not here.
 */
const nai: PersonOptions = { ...LOOKS.grandma, outfit: 'pyjamas', colour: '#F4F1FF', legs: '#C9D3EE', shoes: 'bare' };
/** Her own cloth, on whatever she puts on. */
const printed: PersonOptions = {
  bears: { chest: flowers, belly: flowers, leftArm: flowers, rightArm: flowers },
};
/**
 * Joints are 80 apart each way, and the level ones start at y 30. The upright ones run on to 1110,
 * which is 6 below the floor's edge at 1104, so floor has to be stacked after tiles to cover their
 * ends.
 */
const tiles = (wall: string, joint: string) =>
  stack(
    fill('M0,0H1000V1750H0z', wall),
    line(Array.from({ length: 14 }, (_, i) => path`M${i * 80},0V1110M0,${i * 80 + 30}H1000`).join(''), joint, 4),
  );
/**
 * It paints from y 1104 down and leaves the wall above it alone. The slanting joints spread
 * outwards to give depth, so they suit a view from the middle of the screen.
 */
const floor = (colour: string, joint: string) =>
  stack(
    fill('M0,1104H1000V1750H0z', colour),
    line(
      'M0,1104H1000M0,1160H1000M0,1240H1000M240,1104L140,1350M420,1104L390,1350M600,1104L640,1350M780,1104L890,1350',
      joint,
      4,
    ),
  );
/**
 * The frame is stroked again after the glass, so that snow and the middle bar end neatly beneath
 * it. The flakes get their height from the remainder: index 2 gives 134, which leaves 4 of 130,
 * hence y 474. Both screens use this pane, so the window stays in its place.
 */
const pane = stack(
  cel(roundRect(440, 440, 260, 250, 6), '#BFE0FA', {
    inside: stack(
      fill('M440,640Q520,600 600,640T720,630V700H440z', '#FFFFFF'),
      fill([480, 540, 610, 660].map((x, i) => ellipse(x, 470 + ((i * 67) % 130), 7)).join(''), '#FFFFFF'),
      line('M570,440V690', '#8A6A6A', 12),
    ),
  }),
  line('M440,440h260v250h-260z', '#A8673A', 12),
  cel(roundRect(414, 684, 312, 24, 6), WOOD.table),
);

/**
 * In each pair given to changing, the thing comes first in her cloth and then in what it gets
 * instead. The keys handed to dressUp, such as coat, vest and gloves, are the names that index.ts
 * passes to wear, and must stay the same in both. An object there alters her look, while a pair
 * such as lap and blanket pins a drawing to that part of her. Number 2 has no pair, since index.ts
 * completes it by the basin dropped at her feet.
 */
export default pictures('f24147', {
  bg: ownScreen(
    tiles('#C3D6EE', '#B2C8E4'),
    floor('#93A9CC', '#8096BB'),
    pane,
    // A trough below the tap.
    cel('M664,900H856V940Q856,990 816,990H704Q664,990 664,940z', '#DDE5F2', {
      inside: line('M654,918H870', '#B9C6DC', 6),
    }),
  ),
  token: banknote('100', { width: 76 }),
  banner: card.whole(
    card.ground('dots', '#6FA8D6'),
    at(stack(teapot, at(coat(110, 70), 0, 52)), 0, 0, { scale: 1.2 }),
    { x: 116, y: 84 },
    [head({ ...LOOKS.grandma, skin: '#C9D6F5', mood: 'scared' }), 246, 112, { scale: 0.66 }],
  ),
  bench: stack(
    cel(roundRect(-96, -112, 192, 26, 8), WOOD.table),
    [-74, 74].map((x) => cel(roundRect(x - 9, -88, 18, 88, 3), WOOD.dark)),
  ),
  ...dressUp(
    'nai',
    'grandma',
    { ...nai, skin: '#C9D6F5', mood: 'scared', pose: 'sit', armsDo: ['crossed', 'crossed'], beams: 'happy' },
    {
      coat: { outfit: 'flowered', shoes: 'bare', ...printed },
      vest: { outfit: 'tee', colour: RED, only: 'top', ...printed },
      blanket: ['lap', blanket],
      shawl: ['neck', shawl],
      scarf: ['neck', neckScarf],
      hat: ['hair', hat],
      gloves: { gloves: RED },
    },
  ),
  pen1: steaming(basin(136, { water: true })),
  stove: stack(
    cel(roundRect(-70, -118, 140, 118, 12), '#5A5F7A'),
    cel(roundRect(-44, -76, 88, 52, 8), '#2F2A3E', { inside: prop('fire', 56, { y: -44, line: 3 }) }),
    cel(roundRect(-82, -132, 164, 20, 6), '#7A80A0'),
  ),
  stool: bareStool(false),
  onion: onFeet(prop('onion', 66)),
  thermos: onFeet(stack(thermos(116), prop('hibiscus', 38, { y: -36, line: 3 }))),
  doll,
  ...changing({
    1: [
      stack(teapot, at(coat(104, 70), 0, 52)),
      stack(
        teapot,
        at(
          cel('M-54,50C-72,-12 -34,-50 0,-50S72,-12 54,50z', '#8FC7E8', {
            inside: line('M-60,22q18,-16 36,0t36,0t36,0t36,0', '#FFFFFF', 8),
          }),
          0,
          4,
        ),
        cel(ellipse(0, -50, 13), '#FFFFFF'),
      ),
    ],
    3: [
      stack(pipe, at(scarf(84), 0, -296)),
      stack(pipe, rod(Array.from({ length: 14 }, (_, i) => path`M-25,${-196 - i * 17}l50,-10`).join(''), '#E0B45A', 9)),
    ],
    4: [
      stack(dough, at(hat, 0, -76)),
      stack(
        cel(roundRect(-74, -122, 148, 126, 12), '#F0A04A'),
        cel(roundRect(-60, -108, 120, 98, 8), '#FFF0B8', { line: 3 }),
        at(dough, 0, -24, { scale: 0.76 }),
      ),
    ],
    5: [table(true), table(false)],
    6: [stack(tap(false), mitten(-12, -44, -20), mitten(42, 40, 8)), tap(true)],
    7: [
      stack(cord, bird, sewn('M-60,-58Q0,-92 60,-58L82,34L58,20L40,44L20,24L0,48L-20,24L-40,44L-58,20L-82,34z')),
      stack(cord, at(glow(74, '#FFE08A'), 0, 0), bird, prop('light-bulb', 44, { x: 40, y: -50, line: 3 })),
    ],
    8: [
      stack(prop('leafy-green', 120), at(sewn('M-76,0Q-70,-34 -20,-30T74,-26L84,46Q0,58 -84,46z'), 0, 22)),
      stack(
        cel(polygon([-84, -30], [70, -30], [92, 24], [-104, 24]), '#4A3A44'),
        prop('leafy-green', 94, { x: -24, y: -36 }),
        prop('carrot', 56, { x: 44, y: -20 }),
        cel(polygon([-104, 22], [92, 22], [92, 36], [-104, 36]), WOOD.dark),
      ),
    ],
    9: [
      stack(potted(onFeet(prop('cactus', 96)), { width: 64 }), at(vest(70, 60), 0, -62)),
      stack(
        potted(onFeet(prop('cactus', 84)), { width: 64 }),
        fill('M-52,-4V-110C-52,-166 52,-166 52,-110V-4z', '#FFFFFF', { opacity: 0.4 }),
        line('M-52,-4V-110C-52,-166 52,-166 52,-110V-4z', '#6FA8D6', 6),
      ),
    ],
  }),

  /** Everything of hers is back, but for two socks. */
  warm: ownScreen(
    tiles('#FFE9C4', '#F7DDB0'),
    floor('#DDAE7C', '#CB9A68'),
    pane,
    at(stack(cord, bird), 250, 640, { scale: 1.2 }),
  ),
  seat: stack(
    cel(roundRect(-130, -330, 260, 330, 40), '#7FB7A8'),
    cel(roundRect(-160, -170, 60, 170, 20), '#6BA394'),
    cel(roundRect(100, -170, 60, 170, 20), '#6BA394'),
  ),
  snug: live('grandma', {
    outfit: 'flowered',
    ...printed,
    wears: ['glasses'],
    shoes: 'bare',
    pose: 'sit',
    mood: 'happy',
    look: 1,
    armsDo: [undefined, 'give'],
  }),
  ownHat: at(hat, 0, -66, { scale: 1.16 }),
  ownScarf: at(neckScarf, 0, 17),
  tub: steaming(woodenTub()),
  /** She has seen who has her second pair on. */
  nuo: live('chengNuo', {
    mood: 'laugh',
    look: 1,
    tilt: 6,
    outfit: 'winter',
    wears: ['neckTowel'],
    armsDo: ['hips', { to: [66, 104], points: true }],
  }),
  dressed: bareStool(true),
  cat: cat('sit', { mood: 'doubt' }),
});
