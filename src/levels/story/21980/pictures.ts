/** Midnight, a guest house with a flickering lamp, and somebody very bright under the blanket. */
import {
  armchair,
  at,
  bust,
  C,
  card,
  cast,
  cel,
  centred,
  clipTo,
  clock,
  clothes,
  crowd,
  door,
  fill,
  glow,
  glowing,
  head,
  headwear,
  LOOKS,
  line,
  live,
  note,
  ownScene,
  type PersonOptions,
  person,
  pictures,
  pillow,
  place,
  prop,
  put,
  roundRect,
  scene,
  slipper,
  stack,
  throng,
  whistle,
  words,
} from '../../../../kit/index.ts';

const TEAM = '#E0453A';
const player: PersonOptions = {
  ...LOOKS.grandma,
  outfit: 'sport',
  colour: TEAM,
  mood: 'laugh',
  wears: ['glasses', ['cap', TEAM]],
};
const cup = prop('trophy', 150);
const snap = stack(
  cel(roundRect(-330, -250, 660, 470, 14), '#FFFFFF'),
  fill(roundRect(-306, -226, 612, 390, 6), '#8FCB5E'),
  fill('M-306,-226H306V-60H-306z', '#9FDCF2'),
  clipTo(
    stack(
      at(person({ ...player, pose: 'up', holds: [undefined, at(cup, 0, -30)] }), -40, 260, { scale: 1.02 }),
      at(
        person({
          age: 'old',
          hair: 'crew',
          outfit: 'sport',
          colour: TEAM,
          mood: 'happy',
          armsDo: ['point', undefined],
        }),
        180,
        260,
        { scale: 1.02 },
      ),
    ),
    roundRect(-306, -226, 612, 390, 6),
  ),
);
const corridor = (...more: Parameters<typeof scene>[1][]) =>
  scene(place('corridor', { time: 'night', things: 'furniture' }), ...more);
const room = (time: 'night' | 'day' = 'night') =>
  scene(place('hotelRoom.room', { time, things: 'furniture', without: ['fridge'] }));
const bump = (stir = 0) =>
  stack(
    cel(`M-230,60Q-220,-60 -120,-70Q-70,${-190 - stir} 10,-${190 + stir}Q90,-190 130,-70Q220,-50 230,60z`, '#7FA3D9', {
      inside: stack(line('M-150,-30Q-100,20 -120,56M-20,-150Q10,-60 -10,56M100,-60Q130,10 110,56', '#5E82BA', 6)),
    }),
  );
const board = (text: string[], width: number, height: number) => note(text, { width, height, turn: -2 });
/** The blanket, drawn up to everybody's chest. */
const cover = cel('M-470,0Q-260,-70 0,-66Q260,-70 470,0V240H-470z', '#7FA3D9', {
  inside: line('M-470,34Q-260,-36 0,-32Q260,-36 470,34', '#FFFFFF', 26),
});
export default pictures('f21980', {
  bgchair: scene(
    place('livingRoom', { time: 'night', things: 'furniture', without: ['cabinet', 'television'] }),
    put(armchair({ width: 250 }), 500, 690),
    put(clock({ size: 120, hour: 0 }), 720, 170),
  ),
  bgphoto: ownScene(fill('M0,0H1000V780H0z', '#2F2A45'), at(snap, 500, 350)),
  bgmatch: scene(
    place('park', { time: 'evening' }),
    put(person({ ...player, mood: 'angry', pose: 'scold', holds: [undefined, prop('field-hockey', 110)] }), 430, 716, {
      scale: 0.96,
    }),
    put(prop('mobile-phone', 60), 590, 690),
    put(throng(crowd(5, 8, { wears: [['cap', TEAM]] }), { width: 420, rows: 1, scale: 0.5 }), 640, 600),
  ),
  bgdoors: corridor(),
  bgwrong: scene(
    place('hotelRoom.room', { time: 'night' }),
    put(
      person({ hair: 'curly', outfit: 'pyjamas', mood: 'laugh', pose: 'give', holds: [prop('joker', 60), undefined] }),
      640,
      716,
      { scale: 0.9 },
    ),
    put(cast('grandpa', { mood: 'dizzy', pose: 'sit' }), 360, 716, { scale: 0.9 }),
  ),
  bgroom: room(),
  bglong: scene(place('corridor', { time: 'dark', things: 'none', lamp: [500, 420] })),
  bgbed: scene(place('bedroom.bed', { time: 'night' })),
  bgswing: scene(
    place('bedroom.bed', { time: 'night' }),
    put(bust({ ...LOOKS.grandpa, mood: 'shock', pose: 'ears' }, 130), 270, 590, { scale: 1.15, lit: true }),
    put(
      bust({ ...player, mood: 'angry', pose: 'up', look: -1, holds: [prop('field-hockey', 150), undefined] }, 130),
      690,
      590,
      { scale: 1.15, lit: true },
    ),
    put(prop('collision', 130), 470, 300, { lit: true }),
    put(cover, 500, 590, { lit: true }),
  ),
  bggoal: scene(
    place('park', { time: 'dawn' }),
    put(cast('grandpa', { mood: 'sad', pose: 'bar', gloves: '#F2C14E' }), 500, 700, { scale: 0.9 }),
    put(stack(line('M-190,0V-300H190V0', '#3D2436', 20), line('M-190,0V-300H190V0', '#FFFFFF', 12)), 500, 700),
    put(person({ ...player, pose: 'cheer' }), 760, 716, { scale: 0.8 }),
  ),
  bgcup: scene(
    place('bedroom.bed', { time: 'night' }),
    put(glow(330), 500, 380, { lit: true }),
    put(bust({ ...LOOKS.grandpa, mood: 'shock', pose: 'cheeks', look: 1 }, 130), 262, 590, { scale: 1.15, lit: true }),
    put(bust({ ...player, mood: 'shy', pose: 'eat', look: -1, wears: ['glasses', 'curlers'] }, 130), 742, 590, {
      scale: 1.15,
      lit: true,
    }),
    put(stack(prop('trophy', 270), at(centred(headwear('nightcap')), 6, -132, { scale: 1.1 })), 500, 440, {
      lit: true,
    }),
    put(cover, 500, 590, { lit: true }),
  ),
  grandpa: live('grandpa', { pose: 'sit', mood: 'sad', holds: [prop('magnifying-glass-tilted-left', 70), undefined] }),
  walker: live('grandpa', { pose: 'think', mood: 'doubt', look: 1, outfit: 'coat', colour: '#7A8FB5' }),
  glowing: glowing(prop('mobile-phone', 80)),
  leaf1: door({ width: 140, height: 320, colour: '#8A6A5A' }),
  shoes: stack(slipper(60, C.pink), at(prop('running-shoe', 62), 70, 0)),
  blanket: bump(),
  whistle: stack(line('M0,-70Q-16,-30 0,-14', '#E0453A', 6), whistle(84)),
  1: prop('raised-hand', 76),
  2: at(clothes({ outfit: 'sport', colour: TEAM }), 0, 120, { scale: 0.5 }),
  3: at(head({ ...player, mood: 'shy' }), 0, 0, { scale: 0.5 }),
  4: prop('trophy', 80),
  5: stack(at(pillow(90), -30, 0), at(pillow(90), 30, 8)),
  6: stack(
    cel(roundRect(-40, -22, 80, 44, 6), C.yellow, { line: 4 }),
    at(words('208', 28, { colour: '#3D2436' }), 0, 0),
  ),
  7: stack(
    cel('M-56,-40L-20,-54Q0,-40 20,-54L56,-40L66,6L42,14V56H-42V14L-66,6z', '#FFFFFF', { shade: '#D9D3EC' }),
    at(words('守门', 26, { colour: TEAM }), 0, 10),
  ),
  8: stack(prop('teacup-without-handle', 60, { x: -28 }), prop('fluent:glass-of-milk', 56, { x: 32 })),
  9: board(['招待所规矩', '夺冠免单'], 170, 90),
  banner: card.plain(
    '#3D3A6E',
    [head({ ...LOOKS.grandpa, mood: 'sad', look: 1 }), 84, 104, { scale: 1.25 }],
    [prop('magnifying-glass-tilted-left', 150), 196, 96],
    [at(snap, 0, 0, { scale: 0.13 }), 184, 82],
  ),
});
