/** The old photo studio: five generations in one picture, some long past, some not yet born. */
import {
  at,
  bundle,
  C,
  card,
  cat,
  cel,
  centred,
  changing,
  cracked,
  cradle,
  type Drawing,
  drop,
  dyed,
  ellipse,
  fill,
  glow,
  graded,
  guest,
  head,
  headOf,
  INK,
  LOOKS,
  line,
  live,
  type PersonOptions,
  person,
  pictures,
  place,
  polygon,
  prop,
  roundRect,
  scene,
  stack,
  stillCat,
  tree,
  turningClock,
  words,
} from '../../../../kit/index.ts';

const sitter = (look: PersonOptions, x: number, y = 0) =>
  at(person({ shadow: false, pose: 'sit', mood: 'happy', ...look }), x, y, { scale: 0.5 });
const wicker = stack(
  cel('M-50,-80C-50,-150 50,-150 50,-80V-40H-50z', '#E0B06A', {
    inside: line('M-30,-130V-40M0,-140V-40M30,-130V-40M-50,-100H50M-50,-70H50', '#B98A4A', 4),
  }),
  cel(roundRect(-60, -46, 120, 18, 8), '#C99A58'),
  line('M-46,-28V0M46,-28V0', INK, 12),
  line('M-46,-28V0M46,-28V0', '#C99A58', 6),
);
const canvas = (content: readonly Drawing[], colour: string) =>
  stack(cel(roundRect(-290, -400, 580, 400, 4), colour), content, cel(roundRect(-304, -414, 608, 20, 8), '#8A5A3C'));
const cameraOf = (state: number) =>
  state
    ? stack(
        line('M0,-60L-44,40M0,-60L44,40M0,-60V40', INK, 13),
        line('M0,-60L-44,40M0,-60L44,40M0,-60V40', '#A8673A', 6),
        cel(roundRect(-42, -130, 84, 74, 8), state === 1 ? '#C98A4E' : '#5A6A8C'),
        cel(ellipse(0, -92, 24), '#3A3550'),
        cel(ellipse(0, -92, 12), '#8FE0F2', { line: 2.5 }),
        prop('sparkles', 36, { x: 44, y: -132, line: 3 }),
      )
    : stack(
        at(cel(roundRect(-38, -34, 76, 64, 6), '#8F7A6A'), -20, 0, { turn: -16 }),
        cel(ellipse(46, 18, 20), '#3A3550'),
        line('M-70,34H70M-50,40L30,22', INK, 11),
        line('M-70,34H70M-50,40L30,22', '#A8673A', 5),
      );
const corsage = (fresh: boolean) =>
  stack(
    fresh ? prop('rosette', 78) : dyed(prop('wilted-flower', 62), '#C9A8A0'),
    fresh && [prop('rose', 44, { y: -12, line: 3 }), at(drop(16), 24, 16), at(drop(14), -22, 20)],
  );
const kennel = (tenant?: Drawing) =>
  stack(
    cel(roundRect(-52, -70, 104, 74, 4), '#C9604F', { inside: line('M-52,-40H52M-52,-14H52', '#A8483A', 4) }),
    cel(polygon([-66, -68], [0, -112], [66, -68]), '#5F7FA8'),
    cel('M-24,4V-30Q-24,-54 0,-54T24,-30V4z', '#3A2F44'),
    tenant,
  );
const tiger = (done: boolean) =>
  stack(
    done &&
      at(person({ age: 'toddler', outfit: 'onesie', pose: 'sit', mood: 'laugh', shadow: false }), 0, 92, {
        scale: 0.5,
      }),
    cel(
      done ? 'M-44,6C-50,-56 50,-56 44,6Q0,-18 -44,6z' : 'M-40,10C-46,-30 -10,-44 16,-38L10,-20L24,-8L12,12z',
      '#F08A2E',
    ),
    done && [
      cel(ellipse(-34, -42, 12), '#F08A2E'),
      cel(ellipse(34, -42, 12), '#F08A2E'),
      at(words('王', 20, {}), 0, -26),
    ],
    !done && [line('M20,-20C60,-10 20,30 60,34', '#F08A2E', 5), prop('yarn', 40, { x: 66, y: 30, line: 3 })],
  );
const benchOf = (full: boolean) =>
  stack(
    full && [sitter(LOOKS.grandpa, -92, -20), sitter(LOOKS.grandma, -10, -20), sitter(LOOKS.yanLi, 80, -20)],
    cel(roundRect(-140, -46, 280, 18, 6), full ? '#C98A4E' : '#E8455E'),
    line('M-110,-28V4M110,-28V4', INK, 14),
    line('M-110,-28V4M110,-28V4', full ? '#A8673A' : '#C9304A', 7),
    !full && [
      at(drop(20, '#E8455E'), -60, -14),
      at(drop(16, '#E8455E'), 40, -16),
      cel(roundRect(-26, -84, 52, 30, 4), '#FFFFFF', { line: 3 }),
      at(words('漆', 22, { colour: '#E8455E' }), 0, -69),
    ],
  );
const bannerOf = (text: string) =>
  stack(
    cel(roundRect(-170, -32, 340, 64, 6), '#D8303F'),
    at(words(text, 42, { colour: '#FFE08A' }), text.length < 3 ? -80 : 0, 0),
  );

export default pictures('f24339', {
  bg: scene(place('studio.photo', { size: 'full', time: 'day', things: 'none' })),
  banner: card.plain(
    card.ground('plain', '#D9A05A'),
    [cel(roundRect(-130, -78, 260, 156, 6), '#FFF6E3'), 150, 90],
    [head({ hair: 'fringe', mood: 'happy' }), 106, 100, { scale: 0.66 }],
    [at(bundle({ mood: 'laugh' }), 0, 0), 198, 110, { scale: 0.8 }],
    [prop('cat-face', 50), 150, 150],
  ),
  man: guest('照相师傅', {
    age: 'old',
    hair: 'receding',
    outfit: 'shirt',
    wears: ['glasses', ['beret', '#5A4A72']],
    pose: 'wave',
    mood: 'happy',
    look: 1,
  }),
  cat: cat('sit', { mood: 'smug' }),
  old: turningClock('old'),
  new: turningClock('new'),
  oldest: stack(
    cel(roundRect(-104, -84, 208, 168, 8), '#8A5A3C', { line: 6 }),
    fill(roundRect(-88, -68, 176, 136, 3), '#E9D3A8'),
    graded(
      stack(
        [-54, 54].map((x) =>
          at(
            centred(headOf({ age: 'old', sex: x < 0 ? 'm' : 'f', hair: x < 0 ? 'crew' : 'bun', mood: 'calm' })),
            x,
            -6,
            { scale: 0.5 },
          ),
        ),
        at(stillCat('sit', { mood: 'smug' }), 0, 62, { scale: 0.5 }),
      ),
      '#F2DDB0',
      '#7A5232',
      0.6,
    ),
  ),
  ...changing({
    4: [
      at(wicker, 0, 0, { scale: 1.4 }),
      at(cracked(wicker), 0, 0, { scale: 1.4 }),
      guest('太爷爷', { outfit: 'tang', colour: '#3F5F8A', hair: 'fringe', mood: 'smug', pose: 'hips' }),
    ],
    5: [
      at(
        cel('M-90,14Q0,-110 90,14Q0,40 -90,14z', '#E9C98A', {
          inside: line('M-76,12L0,-52L76,12M-34,24L0,-52L34,24', '#B98A4E', 5),
        }),
        0,
        0,
      ),
      stack(
        glow(130, '#FFE08A'),
        cel('M-90,14Q0,-110 90,14Q0,40 -90,14z', '#E9C98A'),
        cel(ellipse(0, 30, 18), '#FFF3A8'),
      ),
      guest('太奶奶', {
        sex: 'f',
        hair: 'tail',
        outfit: 'flowered',
        wears: ['bambooHat'],
        mood: 'happy',
        pose: 'hold',
        holds: [undefined, prop('sheaf-of-rice', 100)],
      }),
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
      kennel(),
      kennel(prop('black-cat', 50, { y: -18, line: 3 })),
      kennel(prop('guide-dog', 92, { x: 10, y: -30 })),
    ],
    25: [cradle(), cradle(at(bundle({ mood: 'sleep' }), 0, -54, { scale: 0.62 })), at(tree({ size: 0.5 }), 0, 0)],
    26: [tiger(false), tiger(true), prop('yarn', 72)],
    27: [
      stack(at(prop('mans-shoe', 110), -50, 0), at(prop('mans-shoe', 110), 60, 6)),
      live('chengGuo', { age: 'adult', outfit: 'suit', pose: 'hips', mood: 'smug' }),
      live('chengGuo', { age: 'baby', outfit: 'onesie', pose: 'floor', mood: 'laugh' }),
    ],
    28: [
      at(prop('love-letter', 130), 0, 0),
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
    30: [bannerOf('五代'), bannerOf('五代同堂'), stack(line('M-170,0Q0,40 170,0', INK, 6))],
    31: [
      at(stack(prop('telephone', 120), line('M-80,-50q-20,20 0,40M80,-50q20,20 0,40', C.red, 8)), 0, 0),
      live('chengNuo', { pose: 'wave', mood: 'laugh', wears: ['backpack'], holds: [prop('luggage', 120), undefined] }),
      live('chengNuo', { age: 'toddler', pose: 'phone', mood: 'happy' }),
    ],
  }),
});
