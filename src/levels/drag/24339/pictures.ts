/** A family photograph with holes: some of it are long past, some not yet born, and each has left a thing. */
import {
  anchors,
  at,
  bundle,
  C,
  card,
  cat,
  cel,
  changing,
  clipTo,
  cracked,
  cradle,
  creature,
  type Drawing,
  drop,
  dyed,
  ellipse,
  fill,
  glow,
  graded,
  guest,
  INK,
  LOOKS,
  line,
  live,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  polygon,
  prop,
  rod,
  roundRect,
  silhouette,
  stack,
  stillCat,
  tree,
  turningClock,
  words,
} from '../../../../kit/index.ts';

/** Nobody yet, or nobody any more: cut out of the print. What is left in the hole tells which. */
const cutOut = (drawing: Drawing) =>
  stack(
    [
      [-5, 0],
      [5, 0],
      [0, -5],
      [0, 5],
    ].map(([x = 0, y = 0]) => at(silhouette(drawing, '#7A5232'), x, y)),
    silhouette(drawing, '#FFFFFF'),
  );
/**
 * A web marks what has been left alone: it appears only in the first state of 4, 5 and 23. It gets
 * a line width of 0, so no outline thickens the threads.
 */
const web = (size: number, x: number, y: number) => prop('spider-web', size, { x, y, line: 0 });
/**
 * The look is spread last, so it can replace the pose or the mood given here. At half size three
 * sitters fit side by side on the bench, which is 280 wide.
 */
const sitter = (look: PersonOptions, x: number, y = 0) =>
  at(person({ shadow: false, pose: 'sit', mood: 'happy', ...look }), x, y, { scale: 0.5 });
/**
 * The legs end at y 0, so the chair stays on the ground when it is scaled up below.
 */
const wicker = stack(
  cel('M-50,-80C-50,-150 50,-150 50,-80V-40H-50z', '#E0B06A', {
    inside: line('M-30,-130V-40M0,-140V-40M30,-130V-40M-50,-100H50M-50,-70H50', '#B98A4A', 4),
  }),
  cel(roundRect(-60, -46, 120, 18, 8), '#C99A58'),
  rod('M-46,-28V0M46,-28V0', '#C99A58', 6),
);
/**
 * The content is not clipped, so it has to stay within x -290 to 290 and y -400 to 0; the painted
 * sea stops 4 short of the edges for that reason. The rail comes last and covers whatever reaches
 * the top.
 */
const canvas = (content: readonly Drawing[], colour: string) =>
  stack(cel(roundRect(-290, -400, 580, 400, 4), colour), content, cel(roundRect(-304, -414, 608, 20, 8), '#8A5A3C'));
/**
 * State 0 is the wreck, 1 the brown camera and 2 the blue-grey one. These numbers are not places
 * in the row of 21, which asks for 0, 2, 1 because the new picture comes before the old one there.
 */
const cameraOf = (state: number) =>
  state
    ? stack(
        rod('M0,-60L-44,40M0,-60L44,40M0,-60V40', '#A8673A', 6),
        cel(roundRect(-42, -130, 84, 74, 8), state === 1 ? '#C98A4E' : '#5A6A8C'),
        cel(ellipse(0, -92, 24), '#3A3550'),
        cel(ellipse(0, -92, 12), '#8FE0F2', { line: 2.5 }),
        prop('sparkles', 36, { x: 44, y: -132, line: 3 }),
      )
    : stack(
        at(cel(roundRect(-38, -34, 76, 64, 6), '#8F7A6A'), -20, 0, { turn: -16 }),
        cel(ellipse(46, 18, 20), '#3A3550'),
        rod('M-70,34H70M-50,40L30,22', '#A8673A', 5),
      );
/**
 * The rose and the drops lie over the rosette because they come later in the stack. When the
 * flower is wilted, the second entry is simply false and adds nothing.
 */
const corsage = (fresh: boolean) =>
  stack(
    fresh ? prop('rosette', 78) : prop('wilted-flower', 76),
    fresh && [prop('rose', 44, { y: -12, line: 3 }), at(drop(16), 24, 16), at(drop(14), -22, 20)],
  );
/**
 * One colour for the dog in the kennel and the dog in the family print, so that both read as the
 * same animal.
 */
const YELLOW_COAT = '#EDB552';
/**
 * Only the family print uses this one. The dog in the kennel is built separately in row 23,
 * smaller and moved to fit the doorway, so a change of breed or prop has to be made in both
 * places.
 */
const kennelDog = dyed(prop('dog', 110), YELLOW_COAT);
/**
 * The tenant is stacked last and so stands in front of the dark doorway. That opening is only 48
 * wide and 58 high, and bigger tenants overlap the wall around it.
 */
const kennel = (tenant?: Drawing) =>
  stack(
    cel(roundRect(-52, -70, 104, 74, 4), '#C9604F', { inside: line('M-52,-40H52M-52,-14H52', '#A8483A', 4) }),
    cel(polygon([-66, -68], [0, -112], [66, -68]), '#5F7FA8'),
    cel('M-24,4V-30Q-24,-54 0,-54T24,-30V4z', '#3A2F44'),
    tenant,
  );
/**
 * The ears come first so that the cap covers their lower halves. The cap's lower edge rises from y
 * 34 at the sides to 16 in the middle, which keeps the forehead free. The sign on it is the
 * character for king.
 */
const tigerHat = stack(
  cel(ellipse(-58, -40, 22), '#F08A2E'),
  cel(ellipse(58, -40, 22), '#F08A2E'),
  cel('M-76,34C-86,-74 86,-74 76,34Q0,-2 -76,34z', '#F08A2E', { inside: line('M-60,-10l24,6M60,-10l-24,6', INK, 5) }),
  at(words('王', 34), 0, -30),
);
/**
 * Both the figure and the place of the hat are worked out from this one look, so a change of age
 * moves the hat along with the head.
 */
const toddler: PersonOptions = { age: 'toddler', hair: 'short', outfit: 'onesie', colour: '#FFD36A', mood: 'laugh' };
/** The hat sits where his hair is. */
const tiger = (done: boolean) => {
  // The anchor's height counts upwards while drawings count downwards, hence -y; the 12 then pulls
  // the hat down over the hair. Unfinished, the hat is clipped along a ragged right edge, and a
  // thread starting at the same anchor runs from there to the ball of yarn.
  const [x, y] = anchors(toddler).hair;
  return stack(
    done ? person({ ...toddler, shadow: false }) : cutOut(person({ ...toddler, shadow: false })),
    done
      ? at(tigerHat, x, -y + 12)
      : [
          at(clipTo(tigerHat, 'M-110,-90H20L0,-50L24,-30L4,0L20,50H-110z'), x, -y + 12),
          line(path`M${x + 10},${-y}C${x + 60},${-y + 10} 40,-60 70,-30`, '#F08A2E', 6),
          prop('yarn', 56, { x: 78, y: -28, line: 3 }),
        ],
  );
};
/**
 * The sitters are stacked before the seat, so the plank passes in front of them. Without them the
 * bench is red and dripping, and its sign says that the paint is wet. Both versions share the
 * plank and the legs, so the bench does not jump when its state changes.
 */
const benchOf = (full: boolean) =>
  stack(
    full && [
      sitter(LOOKS.grandma, -92, -6),
      sitter({ hair: 'receding', outfit: 'checked' }, 0, -6),
      sitter({ sex: 'f', hair: 'curly', outfit: 'flowered' }, 92, -6),
    ],
    cel(roundRect(-140, -46, 280, 18, 6), full ? '#C98A4E' : '#E8455E'),
    rod('M-110,-28V4M110,-28V4', full ? '#A8673A' : '#C9304A', 7),
    !full && [
      at(drop(20, '#E8455E'), -60, -14),
      at(drop(16, '#E8455E'), 40, -16),
      cel(roundRect(-66, -104, 132, 46, 5), '#FFFFFF', { line: 4 }),
      at(words('漆未干', 34, { colour: '#E8455E' }), 0, -81),
    ],
  );
/**
 * A text of fewer than three characters moves 80 to the left. The half-written 五代 therefore leaves
 * room for the brush and the missing words, while the finished 五代同堂, with four characters, stands
 * in the middle.
 */
const bannerOf = (text: string) =>
  stack(
    cel(roundRect(-170, -32, 340, 64, 6), '#D8303F'),
    at(words(text, 42, { colour: '#FFE08A' }), text.length < 3 ? -80 : 0, 0),
  );

/**
 * Only the person is cut out. The things are stacked afterwards in full colour, so the hole shows
 * who is missing by its outline and pose, and what they left by the things in it.
 */
const gap = (look: PersonOptions, ...things: readonly Drawing[]) =>
  stack(cutOut(person({ shadow: false, ...look })), things);
/**
 * The old state of 4, the banner and the family print all start from this look and add only mood
 * or pose, so he stays recognisable from one to the next.
 */
const father: PersonOptions = { outfit: 'tang', colour: '#3F5F8A', hair: 'fringe' };
/**
 * The hole in 5 takes off the hat and shortens the hair, because there the hat is drawn
 * separately, with a patch missing from it.
 */
const mother: PersonOptions = { sex: 'f', hair: 'tail', outfit: 'flowered', wears: ['bambooHat'] };
/**
 * Whatever is passed as more is painted inside the hat's outline, over the ribs, so it cannot
 * spill past the brim. Row 5 uses this for the missing patch, and hangs the plain hat from a cord
 * as a lampshade in its new state.
 */
const straw = (more?: Drawing) =>
  cel('M-90,14Q0,-110 90,14Q0,40 -90,14z', '#E9C98A', {
    inside: stack(line('M-76,12L0,-52L76,12M-34,24L0,-52L34,24', '#B98A4E', 5), more),
  });
/**
 * All three states of 4 start from this chair, so only the webs, the cracks or the sitter change.
 */
const chair = at(wicker, 0, 0, { scale: 1.5 });
/**
 * A positive y lowers the sitter into the seat: 6 in the old state of 4, 10 in the family print.
 */
const seated = (look: PersonOptions, y = 0) => at(person({ shadow: false, pose: 'sit', ...look }), 0, y);
/** A print with a white edge, its middle at the origin. */
const print = (width: number, height: number, inside: Drawing) =>
  stack(
    cel(roundRect(-width / 2 - 22, -height / 2 - 22, width + 44, height + 44, 4), '#FFFFFF'),
    clipTo(inside, roundRect(-width / 2, -height / 2, width, height, 2)),
    line(roundRect(-width / 2, -height / 2, width, height, 2), '#C9B79A', 4),
  );
/** Two in front, somebody behind, and in the middle always the same. */
const ancient = stack(
  fill('M-200,-150H200V150H-200z', '#F6E6C4'),
  fill('M-200,40H200V150H-200z', '#D9BE94'),
  [
    [-116, 'scholar'],
    [116, 'hanfu'],
    [0, 'official'],
  ].map(([x, outfit]) =>
    at(
      person({
        shadow: false,
        outfit: outfit as 'scholar',
        hair: x === 116 ? 'bun' : 'topknot',
        sex: x === 116 ? 'f' : 'm',
        age: x ? 'adult' : 'old',
        wears: x ? [] : ['longBeard'],
        pose: 'hold',
        mood: 'calm',
      }),
      Number(x),
      x ? 120 : 84,
      { scale: x ? 0.56 : 0.54 },
    ),
  ),
  at(stillCat('sit', { mood: 'smug' }), 0, 140, { scale: 0.62 }),
);
/**
 * The sand starts at 120 although the water reaches 130, so no gap can show between them. The
 * whole is 600 by 600, larger than the 500 by 450 print that crops it, which leaves no bare edge.
 */
const sea = stack(
  fill('M-300,-300H300V300H-300z', '#BFEBFF'),
  fill('M-300,-40H300V130H-300z', '#3FA8E0'),
  line('M-260,0q20,-14 40,0t40,0M-40,30q20,-14 40,0t40,0M160,-10q20,-14 40,0t40,0', '#FFFFFF', 6),
  fill('M-300,120H300V300H-300z', '#E0B98A'),
);
/**
 * Painted from back to front: the standing row, then the chair with Father, then Grandpa, who must
 * follow him to end up on his knee. The print cuts at y 225, so whoever is placed at 226 or 238
 * loses a little at the bottom. Clothes and ages repeat the solved states of 26, 27, 28 and 31,
 * and a change in one of those rows has to be made here too.
 */
const everybody = stack(
  sea,
  at(person({ ...mother, shadow: false, mood: 'happy', pose: 'hold' }), -196, 130, { scale: 0.66 }),
  at(person({ ...LOOKS.chengGuo, age: 'adult', outfit: 'suit', shadow: false, mood: 'smug', pose: 'hips' }), -92, 110, {
    scale: 0.7,
  }),
  at(person({ ...LOOKS.yanLi, shadow: false, mood: 'happy', pose: 'hold' }), 8, 96, { scale: 0.62 }),
  at(person({ ...LOOKS.chengNuo, shadow: false, mood: 'laugh', pose: 'wave', wears: ['backpack'] }), 92, 110, {
    scale: 0.66,
  }),
  at(
    person({
      ...LOOKS.xuKe,
      outfit: 'qipao',
      wears: ['flower'],
      shadow: false,
      mood: 'happy',
      pose: 'hug',
      hugs: at(bundle({ face: { eyes: 'down', mouth: 'o' } }), 0, -20, { scale: 0.8 }),
    }),
    196,
    140,
    { scale: 0.68 },
  ),
  // Father is twenty, and his son sits on his knee as he always has.
  at(stack(chair, seated({ ...father, mood: 'smug' }, 10)), -74, 226, { scale: 0.8 }),
  at(seated({ ...LOOKS.grandpa, mood: 'laugh', armsDo: ['up', 'up'] }), -16, 206, { scale: 0.5 }),
  at(kennelDog, -196, 206),
  at(tiger(true), 162, 238, { scale: 0.74 }),
  at(stillCat('sit', { mood: 'smug' }), 66, 238, { scale: 0.74 }),
);

/**
 * Each row in changing holds three pictures: untouched, after the new token, after the old one.
 * For 4 these are the webbed chair, the cracked chair and the man sitting in it, and since
 * index.ts wants 4 old, the third is the solved one; for 27, which wants new, it is the second.
 * Swapping two entries would show the wrong outcome. The background's white border is 22 wide on
 * each side, like that of print. On the wall the stripes run to 11 × 90 + 44 = 1034, past the
 * right edge, and the pins come last so that they lie on the paper.
 */
export default pictures('f24339', {
  bg: ownScreen(
    '#8E7A9C',
    cel(roundRect(134, 418, 732, 900, 6), '#FFFFFF'),
    fill(roundRect(156, 440, 688, 856, 3), '#E9DCC6'),
    fill(roundRect(156, 944, 688, 352, 3), '#D9BE98'),
    line('M156,944H844M156,1000H844M156,1064H844M156,1140H844', '#C9AB82', 4),
  ),
  banner: card.plain(
    card.ground('plain', '#D9A05A'),
    [cel(roundRect(-130, -78, 260, 156, 6), '#FFF6E3'), 150, 90],
    [at(person({ ...father, mood: 'smug' }), 0, 0, { scale: 0.7 }), 112, 318],
    [at(person({ ...LOOKS.grandpa, mood: 'laugh' }), 0, 0, { scale: 0.52 }), 210, 268],
    [prop('cat-face', 50), 150, 150],
  ),
  cat: cat('sit', { mood: 'smug' }),
  ye: live('grandpa', { pose: 'sit', mood: 'calm' }),
  mum: live('yanLi', { pose: 'hold', mood: 'doubt' }),
  old: turningClock('old'),
  new: turningClock('new'),
  ...changing({
    4: [
      stack(chair, web(120, 36, -60), web(84, -74, -170)),
      cracked(chair),
      creature('太爷爷', stack(chair, seated({ ...father, mood: 'smug' }, 6))),
    ],
    5: [
      stack(
        cutOut(person({ ...mother, wears: [], hair: 'short', shadow: false })),
        at(straw(fill('M20,-30H48V0H20z', '#9A7CC0')), 0, -336),
        web(80, -52, -322),
      ),
      stack(glow(130, '#FFE08A'), line('M0,-40V-160', INK, 6), straw(), cel(ellipse(0, 30, 18), '#FFF3A8')),
      guest('太奶奶', { ...mother, mood: 'happy', pose: 'hold', holds: [undefined, prop('sheaf-of-rice', 100)] }),
    ],
    10: [
      canvas([line('M-250,-120q40,-20 80,0t80,0t80,0t80,0t80,0', '#B9B4AE', 6)], '#CFC8C0'),
      canvas([cel(ellipse(160, -280, 60, 52), '#8FB0D9'), at(prop('barber-pole', 70), 160, -280)], '#BFB6AC'),
      canvas(
        [
          fill(roundRect(-286, -190, 572, 186, 0), '#3FA8E0'),
          line('M-250,-130q20,-14 40,0t40,0M-40,-90q20,-14 40,0t40,0M140,-140q20,-14 40,0t40,0', '#FFFFFF', 7),
          prop('sailboat', 90, { x: 190, y: -230 }),
          prop('sun', 80, { x: -200, y: -320 }),
        ],
        '#BFEBFF',
      ),
    ],
    21: [cameraOf(0), cameraOf(2), cameraOf(1)],
    22: [corsage(false), dyed(prop('rosette', 70), '#D8D8E8'), corsage(true)],
    23: [
      stack(kennel(cutOut(prop('dog', 62, { y: -24 }))), web(60, 40, -66)),
      kennel(prop('black-cat', 50, { y: -18, line: 3 })),
      kennel(dyed(prop('dog', 84, { x: 10, y: -30 }), YELLOW_COAT)),
    ],
    25: [
      // Nobody has lain in it so far: the bow is still on it.
      stack(at(cutOut(bundle({ mood: 'sleep' })), 0, -54, { scale: 0.62 }), cradle(), prop('ribbon', 56, { y: -18 })),
      cradle(at(bundle({ mood: 'sleep' }), 0, -54, { scale: 0.62 })),
      at(tree({ size: 0.5 }), 0, 0),
    ],
    26: [tiger(false), tiger(true), prop('yarn', 72)],
    27: [
      // His feet will grow into them.
      stack(
        person({ ...LOOKS.chengGuo, mood: 'smug', pose: 'hips', shadow: false }),
        prop('mans-shoe', 130, { x: -62, y: -26, flip: true }),
        prop('mans-shoe', 130, { x: 62, y: -26 }),
      ),
      live('chengGuo', { age: 'adult', outfit: 'suit', pose: 'hips', mood: 'smug' }),
      live('chengGuo', { age: 'baby', outfit: 'onesie', pose: 'floor', mood: 'laugh' }),
    ],
    28: [
      gap({ ...LOOKS.xuKe, outfit: 'qipao', pose: 'hold' }, prop('love-letter', 130, { y: -190 })),
      live('xuKe', {
        outfit: 'qipao',
        wears: ['flower'],
        pose: 'hold',
        mood: 'happy',
        holds: [undefined, prop('bouquet', 90)],
      }),
      live('xuKe', { age: 'child', outfit: 'school', pose: 'crossed', mood: 'doubt' }),
    ],
    29: [benchOf(false), benchOf(true), prop('seedling', 80)],
    30: [
      stack(bannerOf('五代'), prop('paintbrush', 56, { x: 8 })),
      bannerOf('五代同堂'),
      stack(line('M-170,0Q0,40 170,0', INK, 6)),
    ],
    31: [
      gap(
        { ...LOOKS.chengNuo, pose: 'wave' },
        prop('telephone', 130, { y: -180 }),
        line('M-86,-220q-20,24 0,48M86,-220q20,24 0,48', C.red, 8),
      ),
      live('chengNuo', { pose: 'wave', mood: 'laugh', wears: ['backpack'], holds: [prop('luggage', 120), undefined] }),
      live('chengNuo', { age: 'toddler', pose: 'phone', mood: 'happy' }),
    ],
  }),

  wall: ownScreen(
    '#A9C2B4',
    Array.from({ length: 12 }, (_, i) => fill(path`M${i * 90},0h44V1750h-44z`, '#A1BBAC')),
    at(
      stack(
        line('M-120,-170L0,-210L120,-170', INK, 5),
        cel(roundRect(-232, -178, 464, 356, 10), '#8A5A3C'),
        graded(print(400, 300, ancient), '#F2DDB0', '#7A5232', 0.25),
      ),
      360,
      640,
      { scale: 0.86 },
    ),
    at(print(500, 450, everybody), 410, 1090, { turn: -2 }),
    [
      [190, 862],
      [630, 850],
    ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 11), C.red)),
  ),
  man: guest('照相师傅', {
    age: 'old',
    hair: 'receding',
    outfit: 'shirt',
    wears: ['glasses', ['beret', '#5A4A72']],
    armsDo: ['wave', 'cheeks'],
    mood: 'shock',
    look: -1,
  }),
});
