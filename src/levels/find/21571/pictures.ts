import {
  at,
  C,
  carton,
  cat,
  cel,
  line,
  live,
  path,
  prop,
  roundRect,
  stack,
  tower,
  words,
} from '../../../../kit/index.ts';
import { desk, door, place, put, scene, schoolDesk, table } from '../../../../kit/places/index.ts';
import { certificate, note } from '../../../../kit/props/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

const plane = cel('M-50,10L54,-26L10,34L-4,12z', '#FFFFFF', {
  shade: '#D9D3EC',
  inside: line('M4,-4l14,14M18,-4l-14,14', C.red, 5),
});
const glasses = line('M-40,-28a12,12 0 1 0 24,0a12,12 0 1 0 -24,0M-16,-28h6', '#3D2436', 5);

export default pictures('f21571', {
  bgscene1: scene(place('corridor', { things: 'furniture' })),
  bgscene2: scene(place('livingRoom', { things: 'furniture' })),
  bgscene3: scene(place('kitchen', { things: 'furniture' })),
  bgscene4: scene(place('bedroom', { things: 'furniture' })),
  bgscene5: scene(place('corridor', { things: 'furniture' }), put(door({ open: true }), 700, 548)),
  bgexam: scene(place('classroom', { things: 'none' })),
  marks: live('teacher', {
    mood: 'happy',
    pose: 'give',
    look: 1,
    holds: [undefined, at(note(['40'], { width: 74, height: 90 }), 0, -36)],
  }),
  pupil: cat('sit', { mood: 'smug', wears: ['glasses'] }),
  bench: schoolDesk({ width: 230, height: 112 }),
  beaten: live('chengGuo', { mood: 'shock', pose: 'cheeks', look: -1 }),
  bgnight: scene(place('bedroom', { time: 'night', things: 'furniture' })),
  writes: live('chengGuo', { mood: 'cry', pose: 'stand', look: -1 }),
  unwritten: stack(
    desk({ width: 470, height: 128 }),
    [-150, -62, 140].map((x, pile) =>
      Array.from({ length: [13, 5, 17][pile] ?? 0 }, (_, i) =>
        cel(roundRect(x - 42 + ((i * 7) % 9), -144 - i * 13, 84, 13, 2), '#FFFFFF', { line: 3.5 }),
      ),
    ),
    prop('pencil', 54, { x: 30, y: -150 }),
  ),
  feeds: live('teacher', { mood: 'happy', pose: 'give', look: 1, holds: [undefined, prop('steaming-bowl', 76)] }),
  carries: live('chengGuo', {
    mood: 'shock',
    pose: 'hug',
    hugs: tower([carton(), prop('potted-plant', 70)]),
    look: -1,
  }),
  scared: live('chengGuo', { mood: 'scared', pose: 'cover' }),
  shy: live('chengGuo', { mood: 'shy', pose: 'hold', look: 1 }),
  sweats: live('chengGuo', { mood: 'shock', pose: 'cheeks', look: 1 }),
  brave: live('chengGuo', { mood: 'wink', pose: 'hips' }),
  teacher: live('teacher', { mood: 'doubt', pose: 'crossed' }),
  cross: live('teacher', { mood: 'angry', pose: 'scold' }),
  dinner: scene(place('kitchen', { things: 'furniture', time: 'evening', without: ['table'] })),
  table: table({ width: 600, height: 150, cloth: C.red }),
  guest0: live('teacher', { mood: 'shy', pose: 'stand' }),
  guest1: live('yanLi', { mood: 'happy' }),
  guest2: live('grandma', { mood: 'happy', pose: 'give' }),
  guest3: live('chengGuo', { mood: 'laugh', pose: 'cheer' }),
  guest4: stack(
    prop('pot-of-food', 110),
    prop('dumpling', 60, { x: -90, y: 16 }),
    prop('dumpling', 60, { x: 90, y: 16 }),
  ),
  1: plane,
  2: prop('backpack', 84),
  3: stack(prop('cat', 110), glasses),
  4: note(['38'], { width: 64 }),
  5: prop('video-game', 80),
  6: prop('pot-of-food', 88),
  7: stack(
    cel(roundRect(-38, -46, 76, 92, 6), '#FFF6E3'),
    prop('face-with-monocle', 50, { y: -8 }),
    at(words('宋', 22, { colour: '#E0445A' }), 0, 34),
  ),
  8: prop('candied-haws', 76),
  9: stack(cel(path`M-70,40Q-70,-40 0,-44Q70,-40 70,40z`, '#8FB6F2'), prop('zzz', 54, { x: 40, y: -50 })),
  10: stack(prop('alarm-clock', 70), cel(roundRect(-22, 4, 44, 24, 8), '#BFE8F5', { line: 3 })),
  11: certificate('表姐', { width: 110, height: 82 }),
  12: prop('soccer-ball', 66),
  banner: card.plain(
    C.red,
    [note(['作业'], { width: 124, height: 130 }), 150, 46, { turn: -10 }],
    [prop('pot-of-food', 190), 151, 138],
  ),
});
