/** The open-air stage by the reservoir, the night before the show; six dancers in white, all of them swans, they say. */
import {
  at,
  bottle,
  C,
  card,
  cel,
  fill,
  glow,
  lantern,
  line,
  type PersonOptions,
  person,
  pictures,
  place,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  stack,
  tree,
  words,
} from '../../../../kit/index.ts';

const bird = (name: string, size = 150) =>
  stack(
    prop('feather', 40, { x: -70, y: -20, turn: -30 }),
    prop('feather', 34, { x: 66, y: -130, turn: 40 }),
    prop(name, size, { y: -size / 2 }),
  );
const button = (text: string, colour: string, width: number) =>
  stack(
    cel(roundRect(-width / 2, -46, width, 92, 26), colour, { line: 6 }),
    at(words(text, 36, { colour: '#FFFFFF', width: width - 30 }), 0, 2),
  );
const lamp = (on: boolean) =>
  stack(
    line('M0,-120V-60', '#3D2436', 6),
    on && at(glow(70), 0, -20),
    at(lantern({ size: 66, colour: on ? '#FFC13B' : '#6A6F8A' }), 0, -66),
  );
const swan: PersonOptions = { sex: 'f', animal: 'swan', outfit: 'dress', colour: '#FFFFFF', pose: 'up' };
/** The stage with another cloth behind the dancers. */
const openAir = (accent: string, ...scenery: Parameters<typeof scene>[1][]) =>
  scene(
    place('stage.openAir', {
      time: 'night',
      things: 'furniture',
      accent,
      signs: ['天鹅队　　　外人'],
      without: ['microphone', 'speaker', 'speakerRight'],
    }),
    ...scenery,
  );

export default pictures('f22784', {
  bg: openAir(C.red),
  // Painted scenery for each dance: a lake, a night sky, an orchard, and at last none.
  bg2: openAir(
    '#4F9BD9',
    put(fill('M212,430q36,-26 72,0t72,0t72,0t72,0t72,0t72,0t72,0t72,0V506H212z', '#BFE6F8'), 0, 0),
    put(prop('lotus', 70), 280, 420),
    put(prop('lotus', 70), 720, 420),
  ),
  bg3: openAir(
    '#5B4FC9',
    put(prop('crescent-moon', 130), 690, 290),
    ...[280, 400, 590, 330].map((x, i) => put(prop('star', 44), x, [260, 330, 350, 400][i] ?? 300)),
  ),
  bg4: openAir(
    '#4FA35A',
    ...[250, 420, 590, 750].map((x) => put(tree({ size: 0.9 }), x, 500)),
    ...[230, 280, 410, 450, 580, 620, 740].map((x, i) => put(prop('lemon', 34), x, 300 + ((i * 29) % 60))),
  ),
  bg5: openAir('#F0963C', put(prop('mirror-ball', 120), 330, 260), put(prop('mirror-ball', 120), 670, 260)),
  swan: repaired('天鹅', swan, {
    head: ['calm', 'happy', 'laugh', 'sleep', 'shock', 'cry', 'doubt'],
    leftArm: ['up', 'hips', 'cheer', 'stand'],
    rightArm: ['up', 'cheer', 'hips', 'stand'],
  }),
  b1: bird('goose'),
  b2: bird('rooster', 130),
  b3: bird('dodo'),
  b4: bird('flamingo', 170),
  b5: bird('duck', 120),
  b6: bird('turkey', 160),
  lampOn: lamp(true),
  lampOff: lamp(false),
  lemon: bottle('柠檬水', { height: 110, colour: C.yellow }),
  word: words('没有', 50, { colour: '#FFE08A' }),
  arrow: stack(cel('M-26,-30H26L0,14z', C.yellow)),
  swanSong: button('天鹅歌', '#5B9BD0', 206),
  duckSong: button('鸭子歌', '#F0963C', 206),
  vote: button('', '#E0455E', 236),
  banner: card.plain(
    '#5B6FC9',
    [person(swan), 60, 186, { scale: 0.44 }],
    [person({ ...swan, mood: 'happy' }), 150, 186, { scale: 0.44 }],
    [person({ ...swan, animal: 'duck', mood: 'laugh' }), 244, 186, { scale: 0.44 }],
  ),
});
