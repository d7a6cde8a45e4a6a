/** The open-air stage by the reservoir, the night before the show; six dancers in white, all of them swans, they say. */
import {
  at,
  bottle,
  C,
  card,
  cel,
  glow,
  lantern,
  line,
  type PersonOptions,
  person,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  scene,
  stack,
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
export default pictures('f22784', {
  bg: scene(
    place('stage.openAir', {
      time: 'night',
      things: 'furniture',
      signs: ['天鹅队　　　外人'],
      without: ['microphone', 'speaker', 'speakerRight'],
    }),
  ),
  swan: repaired('天鹅', swan, { head: ['calm', 'happy', 'laugh', 'sleep', 'shock', 'cry', 'doubt'] }),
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
