/** A dormitory on the night before an exam, suspiciously quiet. */
import {
  at,
  blackboard,
  bust,
  C,
  card,
  cel,
  curled,
  type Drawing,
  ellipse,
  fill,
  gaze,
  glow,
  guest,
  line,
  note,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  stack,
  stool,
  telescope,
  words,
} from '../../../../kit/index.ts';

const sums = (texts: string[], size: number, colour: string) =>
  stack(texts.map((text, i) => at(words(text, size, { colour }), 0, i * size * 1.25)));
const paper = (turn = 0) => note(['期末', '1+1='], { width: 84, height: 92, turn });
const plank = (colour: string, inside?: Drawing) => cel(roundRect(-92, -17, 184, 36, 5), colour, { inside });
const laptop = (open: boolean) =>
  open
    ? stack(
        cel(roundRect(-44, -62, 88, 60, 6), '#4A5478'),
        at(paper(4), 0, -34, { scale: 0.64 }),
        cel('M-50,0H50L58,14H-58z', '#C9D3E2'),
      )
    : stack(cel(roundRect(-50, -6, 100, 18, 6), '#C9D3E2'));
const reader = (mood: 'shock' | 'shy', hair: 'twin' | 'curly', colour: string) =>
  stack(
    at(
      bust(
        { sex: 'f', hair, outfit: 'pyjamas', colour, mood, pose: 'hold', holds: [prop('open-book', 84), undefined] },
        76,
      ),
      0,
      0,
      { scale: 0.56 },
    ),
    prop('flashlight', 38, { x: -52, y: -14, turn: 200 }),
  );
const board = stack(
  fill(ellipse(0, 0, 320, 320), '#1E2347'),
  line(ellipse(0, 0, 306, 306), '#8E6BD6', 26),
  at(blackboard(['明天考', '这几道'], { width: 400, height: 230 }), 0, 0),
  at(prop('crescent-moon', 70), 130, -190),
);
const umbrella = stack(prop('umbrella', 190), sums(['ABANDON', '放弃'], 18, '#3D2436'));
export default pictures('f22507', {
  bgscene1: scene(
    place('oneRoom.dorm', { time: 'night', without: ['locker', 'chairLeft', 'chairRight'] }),
    put(fill(roundRect(-116, -64, 232, 126, 8), '#463A66'), 500, 484),
    put(line(roundRect(-116, -64, 232, 126, 8), '#3D2436', 5), 500, 484),
    put(plank('#E8D5B5', at(sums(['E=mc²  sin²+cos²=1'], 15, '#B5413A'), 0, 2)), 850, 290),
    put(note(['老六', '住院中'], { width: 74, height: 62, turn: -5 }), 850, 222),
    put(stool({ width: 100, colour: '#5B7FD0' }), 670, 712),
    put(note(['今晚谁学', '谁是小狗'], { width: 108, height: 66, turn: 4 }), 700, 130),
  ),
  first: guest('老大', {
    sex: 'f',
    hair: 'bob',
    hairColour: 'chestnut',
    outfit: 'pyjamas',
    colour: '#7CC7E8',
    mood: 'smug',
    pose: 'stand',
    look: 1,
  }),
  second: guest('老二', {
    sex: 'f',
    hair: 'short',
    hairColour: 'brown',
    outfit: 'pyjamas',
    colour: '#FF9FB8',
    mood: 'happy',
    pose: 'sit',
    wears: ['headphones'],
  }),
  warden: guest('宿管', {
    sex: 'f',
    age: 'old',
    hair: 'curly',
    outfit: 'coat',
    colour: '#5B7FD0',
    mood: 'happy',
    pose: 'wave',
    holds: [undefined, prop('flashlight', 50)],
  }),
  curtains: cel(
    'M-118,-92H118Q112,0 120,96Q90,104 60,94Q30,104 0,94Q-30,104 -60,94Q-90,104 -120,96Q-112,0 -118,-92z',
    '#F2C14E',
    { inside: line('M-74,-92Q-66,0 -76,94M-24,-92Q-18,0 -26,94M24,-92Q30,0 22,94M72,-92Q80,0 70,94', '#C98F2E', 4) },
  ),
  scope: telescope(),
  zoomed: board,
  plank: plank('#C98A4E', line('M-80,-4H80M-80,8H80', '#8A5236', 3)),
  shutLaptop: laptop(false),
  sleeve: cel(roundRect(-19, -32, 38, 62, 14), '#5FB3DC', { line: 4, inside: line('M-19,20H19', '#3F8FBC', 4) }),
  lock: cel('M-18,-50Q24,-60 26,-10Q30,50 6,70Q-22,60 -26,10Q-28,-30 -18,-50z', '#7A4632', {
    inside: line('M-4,-40Q8,0 -2,54', '#5C3222', 4),
  }),
  cupboard: cel(roundRect(-116, -64, 232, 126, 8), '#7FA3D9', {
    inside: stack(
      line('M0,-60V60', '#3D2436', 4),
      fill(roundRect(-24, -10, 10, 24, 4) + roundRect(14, -10, 10, 24, 4), '#FFD95E'),
    ),
  }),
  bedCurtain: cel('M-100,-50H100Q96,0 102,48Q60,56 30,46Q0,56 -34,46Q-70,56 -102,48Q-96,0 -100,-50z', '#9B78F0', {
    inside: stack(
      fill(ellipse(10, 6, 46, 34), '#FFF2A8', { opacity: 0.6 }),
      line('M-50,-50Q-44,0 -52,46M0,-50V48M50,-50Q56,0 48,46', '#6F4FC0', 4),
    ),
  }),
  sleeper: stack(
    at(curled({ sex: 'f', hair: 'tail', outfit: 'pyjamas', colour: '#8FD07A', mood: 'wink' }), 0, 30, { scale: 0.72 }),
  ),
  shut: prop('closed-umbrella', 120),
  33: telescope(),
  34: plank('#E8D5B5', at(sums(['E=mc²  sin²+cos²=1'], 15, '#B5413A'), 0, 2)),
  35: laptop(true),
  36: stack(cel(roundRect(-15, -32, 30, 62, 12), '#FBCBA6', { line: 4 }), sums(['a²', 'b²', 'c²'], 14, '#3F6FC8')),
  37: stack(
    cel(roundRect(-24, -42, 48, 84, 6), '#E0453A', { line: 4 }),
    at(words('必', 32, { colour: '#FFE08A' }), 0, -20),
    at(words('过', 32, { colour: '#FFE08A' }), 0, 18),
  ),
  38: prop('headphone', 84),
  39: reader('shock', 'twin', '#F7C64A'),
  40: reader('shy', 'curly', '#FF8FB0'),
  41: stack(paper(-12), at(paper(9), 60, 8), at(paper(-3), 120, -2)),
  42: umbrella,
  banner: card.below(
    '#2F2F6F',
    62,
    '#3D3A86',
    ...[44, 116, 188, 260].map(
      (x, i) =>
        [
          stack(
            glow(70),
            cel('M-42,60V10Q-40,-34 0,-34Q40,-34 42,10V60z', [C.pink, C.teal, C.yellow, C.purple][i] ?? C.pink),
            at(gaze({ mood: i === 2 ? 'scared' : 'calm', look: i % 2 ? 1 : -1 }), 0, 10, { scale: 0.6 }),
          ),
          x,
          122,
        ] as const,
    ),
  ),
});
