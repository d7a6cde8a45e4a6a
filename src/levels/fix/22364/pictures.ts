/** The last noodle stall of the night market: one prize, one customer, two sisters. */
import {
  at,
  banknote,
  bust,
  C,
  cel,
  creature,
  ellipse,
  feet,
  fill,
  guest,
  line,
  microphone,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  repaired,
  rod,
  roundRect,
  scene,
  shine,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Both sisters, the portrait, the close-ups and the banner spread this one look, so a change here
 * keeps them alike. Only wideHem repeats the pink '#FF9AB8' by hand and has to be changed along
 * with it.
 */
const S: PersonOptions = { sex: 'f', hair: 'tail', outfit: 'skirt', colour: '#FF9AB8', legs: '#4F7FC4' };
/** One painted customer, and one hole for one face; all of it counts from the ground below its middle. */
const HOLE = 'M-110,-342a110,94 0 1,0 220,0a110,94 0 1,0 -220,0z';
/**
 * Twelve of these sit on the red sign: six x positions, each at y -546 and y -458, which are the
 * sign's upper and lower edges.
 */
const bulb = (x: number, y: number) => cel(ellipse(x, y, 10), '#FFE98A', { line: 4 });
/**
 * Ground is y 0, and up is negative. HOLE is joined to the panel's own path and runs the other way
 * round, so that the fill leaves it open; an outline turned the same way would be filled in under
 * the nonzero rule. Its ellipse reaches from y -436 to y -248. The rays start at 0,-344, close to
 * its middle, and fan out by 2.4: x 150 gives a ray from 338 to 382 at the top. The rim is drawn
 * again after the inside, so rays and customer cannot cover it.
 */
const board = stack(
  [-142, 142].map((x) => cel(path`M${x - 10},-140h20V6h-20z`, '#A8673A')),
  cel(path`M-172,-128V-470Q-172,-492 -150,-492H150Q172,-492 172,-470V-128z${HOLE}`, '#FFC94F', {
    inside: stack(
      // Sun rays, and the customer whom they praise.
      [-150, -90, -30, 30, 90, 150].map((x) =>
        fill(path`M0,-344L${x * 2.4 - 22},-560L${x * 2.4 + 22},-560z`, '#FFDF8A'),
      ),
      cel('M-154,-110C-160,-220 -110,-262 -60,-262H60C110,-262 160,-220 154,-110z', '#E8455E'),
      fill('M-60,-262H60L34,-228H-34z', '#FFF6E6'),
      cel('M-88,-196H88Q84,-132 40,-118H-40Q-84,-132 -88,-196z', '#FFFFFF', {
        inside: line('M-84,-172H84', '#4F9FD6', 8),
      }),
      cel(ellipse(0, -196, 88, 17), '#F4B04A', {
        inside: line('M-70,-196q12,-12 24,0t24,0t24,0t24,0t24,0', '#FFE9A0', 6),
      }),
      cel(ellipse(-92, -166, 22, 18), '#FBCBA6'),
      cel(ellipse(92, -166, 22, 18), '#FBCBA6'),
    ),
  }),
  line(HOLE, '#3D2436', 7),
  cel(ellipse(-146, -438, 7), '#C9CEDF', { line: 4 }),
  cel('M-186,-546H186V-458H-186z', C.red, { inside: fill('M-176,-536H176V-468H-176z', '#B8283F') }),
  at(words('最忠实的顾客', 48, { colour: '#FFF3C8' }), 0, -501),
  [-186, -112, -37, 37, 112, 186].map((x) => stack(bulb(x, -546), bulb(x, -458))),
);
/** The lamp does not shine in there, but who counts eyes knows enough. */
const peeping = (look: number) =>
  [-21, 21].map((x) =>
    stack(
      cel(ellipse(x, 0, 19, 23), '#FFFFFF', { line: 4, shift: [0, 0] }),
      fill(ellipse(x + look * 7, 2, 9, 11), '#3D2436'),
      fill(ellipse(x + look * 7 + 3, -3, 3), '#FFFFFF'),
    ),
  );
/**
 * Two pairs of eyes look at each other: peeping(1) moves the pupils of the left pair 7 to the
 * right, peeping(-1) those of the right pair 7 to the left. As peeping returns an array, stack
 * makes one drawing of it before at turns it. This is the first state of the extra 'dark' on mei,
 * and the second is false, so nothing of it remains once the lamp is lit.
 */
const shade1 = stack(
  fill(ellipse(0, 4, 150, 126), '#221C4A'),
  at(stack(peeping(1)), -44, 2, { turn: -6 }),
  at(stack(peeping(-1)), 50, -36, { turn: 8 }),
);
/**
 * Both states share one outline, and the scene puts both on the same spot, so the swap changes
 * only the light. When off, the shine is false and stack leaves it out; when on, it comes first
 * and lies behind rod and shade.
 */
const lamp = (on: boolean) =>
  stack(
    on && at(shine(130), 0, 18),
    rod('M0,-30V-50Q0,-70 30,-70H70Q96,-70 96,-40V70', '#8A8FA8', 6, { line: 4 }),
    cel('M-56,10Q-50,-42 0,-44Q50,-42 56,10z', '#3FA6A0'),
    cel(ellipse(0, 14, 22, 14), on ? '#FFF3A8' : '#8A8099'),
  );
/**
 * This stays an array of four spots until the extra 'sauce' stacks it. Each pair holds both
 * numbers, so the defaults of 0 are not used.
 */
const blobs = [
  [-30, 4],
  [24, -16],
  [34, 24],
  [-6, 34],
].map(([x = 0, y = 0]) => fill(ellipse(x, y, 10, 8), '#8A3A1E'));
/**
 * Five strands in one path, each begun by its own M, so they share one stroke. The outer two hang
 * lowest, to about y 60, the inner ones to between 40 and 48. Only jie wears it, and its second
 * state is false, which removes this difference between the sisters.
 */
const fringe = line(
  'M-50,10Q-78,40 -60,60M-30,-8Q-40,30 -22,44M0,-12Q-6,30 10,40M30,-8Q44,24 30,48M50,8Q80,36 62,62',
  '#43304A',
  10,
);
/**
 * Belongs to the slot 'feet' and is therefore measured upwards from there: the waist at -170, the
 * wide edge at -92. The colour has to equal S.colour, or it would show as a separate piece on the
 * skirt.
 */
const wideHem = cel('M-84,-170H84L98,-92Q0,-70 -98,-92z', '#FF9AB8', {
  inside: line('M-40,-140L-46,-84M0,-140V-80M40,-140L46,-84', '#D86A90', 5),
});
/**
 * With s as -1 and 1 the socks cover x -34 to -6 and 6 to 34. Pulled up they reach from y -64 to
 * -22, slipped down from -26 to -6, and the red stripe moves along from -54 to -20. For mei both
 * states are the pulled-up one, so mending changes nothing on her; jie goes from down to up and
 * then matches her.
 */
const socks = (down: boolean) =>
  stack(
    [-1, 1].map((s) =>
      cel(roundRect(s * 20 - 14, down ? -26 : -64, 28, down ? 20 : 42, 7), '#FFFFFF', {
        inside: line(path`M${s * 20 - 12},${down ? -20 : -54}h24`, C.red, 5),
      }),
    ),
  );
/**
 * The loose garment that is dropped on the cook. It is as white as the outfit 'chef' in the second
 * state of his body, so what he puts on looks like what was carried.
 */
const gown = cel('M-46,-50L-12,-58H12L46,-50L66,20L46,28L40,0V70H-40V0L-46,28L-66,20z', '#FFFFFF', {
  shade: '#DAD4EC',
  inside: line('M0,-56V68', '#CFC6E0', 4),
});
/**
 * Drawn around its own middle, 74 to each side and 62 up and down. The two inner cones are path
 * strings joined with +, so a single fill paints both.
 */
const speaker = stack(
  cel(roundRect(-74, -62, 148, 124, 10), '#3D3550'),
  cel(ellipse(-34, 4, 30), '#9AA1B8', { line: 4 }),
  cel(ellipse(34, 4, 30), '#9AA1B8', { line: 4 }),
  fill(ellipse(-34, 4, 11) + ellipse(34, 4, 11), '#5B5F78'),
);
/** What there is to win: shoes. */
const prize = (open: boolean) =>
  stack(
    open &&
      stack(
        at(
          cel(roundRect(-74, -64, 148, 68, 6), '#3D86BA', { inside: fill(roundRect(-62, -52, 124, 44, 3), '#2F6C98') }),
          0,
          -44,
        ),
        at(words('奖', 38, { colour: '#FFF3C8' }), 0, -74),
        cel('M-62,-36L-70,-62L-40,-52L-24,-72L-4,-54L18,-74L34,-52L66,-64L62,-36z', '#FFFFFF', {
          line: 4,
          inside: line('M-24,-70L-18,-40M18,-72L22,-40', '#D5DDEC', 4),
        }),
      ),
    cel(roundRect(-68, -44, 136, 66, 6), '#4F9FD6'),
    open
      ? at(words('奖', 38, { colour: '#FFF3C8' }), 0, -8)
      : stack(cel(roundRect(-74, -58, 148, 24, 5), '#3D86BA'), at(words('奖', 38, { colour: '#FFF3C8' }), 0, -8)),
  );
/**
 * A bowl with as many pairs of chopsticks as asked for: bowls uses one pair for each bowl, chefEnd
 * two in one. There are only two positions, so a third pair would lie exactly on the second.
 */
const noodles = (sticks: number) =>
  stack(
    prop('steaming-bowl', 104),
    Array.from({ length: sticks }, (_, i) => {
      // The first pair leans left, later ones right. For i 0 the sticks run from x -40 to -74 and
      // from -28 to -58; for i 1 from 34 to 68 and from 46 to 84.
      const x = i ? 34 : -40;
      return rod(path`M${x},-14L${x + (i ? 34 : -34)},-84M${x + 12},-14L${x + (i ? 50 : -18)},-82`, '#E8A25E', 5, {
        line: 3,
      });
    }),
  );
/** What was in the box, on one foot. */
const newShoe = (s: 1 | -1) =>
  at(
    cel(path`M${s * 6},-20H${s * 32}Q${s * 46},4 ${s * 40},10H${s * 4}z`, '#3F8FE8', {
      inside: stack(
        fill(path`M${s * 2},2h${s * 44}v10h${s * -44}z`, '#FFFFFF'),
        line(path`M${s * 12},-10h${s * 14}`, '#FFFFFF', 4),
      ),
    }),
    0,
    0,
    { scale: 1.2 },
  );
/** The customer as he has seen her; whoever comes back has to look like this. */
const portrait = stack(
  cel(roundRect(-82, -104, 164, 208, 8), '#FFFFFF', { inside: fill(roundRect(-70, -92, 140, 164, 4), '#FFD98A') }),
  at(stack(person({ ...S, mood: 'happy', shadow: false }), socks(false)), 0, 68, { scale: 0.43 }),
  at(words('本人', 26, { colour: '#3D2436' }), 0, 88),
);
/** What stands under the board is seen against the light of the stall. */
const backlight = fill('M-150,-150H150L178,2H-178z', '#FFE7A6', { opacity: 0.85 });
/** The street is dark; what light there is comes from the bulbs and falls before the board. */
const dusk = stack(
  fill('M-500,-875H500V875H-500z', '#17123F', { opacity: 0.62 }),
  fill(ellipse(-40, 330, 250, 78), '#FFE9A0', { opacity: 0.3 }),
  fill(ellipse(-40, 330, 190, 54), '#FFF3C8', { opacity: 0.5 }),
);

/**
 * The keys are the picture names that scene.ts puts to the left of its equals signs. In repaired,
 * an extra lists its slot, then the faulty state, then the mended one, where false draws nothing:
 * the rose goes from mouth to nothing. mei and jie start from the same S and mood and differ only
 * in extras, so with all of these mended they look the same. The two final busts lean by 7 and -7,
 * towards opposite sides.
 */
export default pictures('f22364', {
  bg: scene(place('stalls.food', { size: 'full', time: 'night', signs: ['老陈面'] }), put(dusk, 500, 875)),
  board,
  chef: repaired(
    '面摊大叔',
    { hair: 'crew', outfit: 'vest', mood: 'happy', weight: 0.4, wears: ['moustache'] },
    { leftArm: ['cheer'], body: [{}, { outfit: 'chef', colour: '#FFFFFF' }] },
    {
      rose: ['mouth', prop('rose', 66, { turn: 74, y: 4 }), false],
    },
  ),
  mei: repaired(
    '妹妹',
    { ...S, mood: 'happy', shadow: false },
    {},
    {
      dark: ['face', shade1, false],
      socks: ['feet', socks(false), socks(false)],
    },
  ),
  jie: repaired(
    '姐姐',
    { ...S, mood: 'happy', shadow: false },
    {},
    {
      sauce: ['face', stack(blobs), false],
      fringe: ['hair', at(fringe, 0, 22), false],
      socks: ['feet', socks(true), socks(false)],
      hem: ['feet', wideHem, false],
      dark: ['face', fill(ellipse(0, 4, 150, 126), '#2B2357', { opacity: 0.55 }), false],
    },
  ),
  /** From near by: both in one hole, and a shoe for each. */
  both: scene(place('stalls.food', { size: 'full', time: 'night', signs: ['老陈面'] })),
  /** Cheek to cheek. */
  meiEnd: creature('妹妹', at(bust({ ...S, mood: 'laugh' }, 90), 0, 0, { turn: 7 })),
  jieEnd: creature('姐姐', at(bust({ ...S, mood: 'wink' }, 90), 0, 0, { turn: -7 })),
  oldPair: feet({ ...S, shadow: false }, 140),
  newPair: stack(feet({ ...S, shoes: 'bare', shadow: false }, 140), newShoe(-1), newShoe(1)),
  chefEnd: guest('面摊大叔', {
    hair: 'crew',
    outfit: 'chef',
    colour: '#FFFFFF',
    mood: 'shock',
    look: -1,
    weight: 0.4,
    wears: ['moustache'],
    armsDo: [{ to: [-66, 190] }, undefined],
    holds: [at(noodles(2), 0, -30), undefined],
  }),
  portrait,
  backlight,
  bare: feet({ ...S, shoes: 'bare', shadow: false }, 140),
  kid: guest('小孩', {
    age: 'child',
    hair: 'tuft',
    outfit: 'kid',
    mood: 'shock',
    look: 1,
    pose: 'squat',
    armsDo: [undefined, { to: [130, 60] }],
  }),
  singer: guest('歌手', { hair: 'curly', outfit: 'checked', mood: 'laugh', pose: 'phone' }),
  mike: microphone(180),
  woman: repaired(
    '隔壁摊主',
    { sex: 'f', hair: 'bun', outfit: 'apron', colour: '#5CB86A' },
    { whole: [{ mood: 'smug' }, { mood: 'shock', look: -1, pose: 'cheeks' }] },
  ),
  lampOff: lamp(false),
  lampOn: lamp(true),
  lollipop: prop('lollipop', 88),
  money: banknote('20', { width: 104 }),
  paper: stack(at(banknote('20', { width: 104 }), 26, 8, { turn: 8 }), prop('newspaper', 104, { x: -8 })),
  gown,
  speaker,
  notes: stack(prop('musical-note', 50, { x: -30, y: 10 }), prop('musical-notes', 56, { x: 34, y: -20 })),
  water: prop('glass-of-water', 74),
  tie: rod(ellipse(0, 0, 30, 26), '#9B78F0', 8, { line: 4 }),
  prize: prize(false),
  prize2: prize(true),
  stool: stack(
    rod('M-56,6L-66,90M56,6L66,90M-60,50H60', '#D9604C', 7),
    cel(roundRect(-80, -10, 160, 22, 8), '#E8705C'),
  ),
  bowls: stack(at(noodles(1), -30, 0, { scale: 0.58 }), at(noodles(1), 30, 2, { scale: 0.58 })),
  banner: poster(
    '#4A3A88',
    'plain',
    [at(person({ ...S, mood: 'happy' }), -52, 0, { scale: 1.05 }), 151, 268, { scale: 0.56 }],
    [at(person({ ...S, mood: 'shy', shoes: 'bare' }), 120, 0, { scale: 1.05 }), 151, 268, { scale: 0.56 }],
    [board, 122, 268, { scale: 0.56 }],
  ),
});
