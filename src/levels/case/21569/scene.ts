import {
  actor,
  bubbleOf,
  choice,
  label,
  type Prefab,
  spot,
  sprite,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const MUM = spot(385, 150);
const BOY = spot(615, 150);
const family = (shown = true): Prefab[] => [
  actor('clayMum', spot(330, 690), { scale: 0.96, active: shown }),
  actor('clayDad', spot(580, 690), { scale: 0.96, active: shown }),
];
/** What is drawn in the whole picture's own measures. */
const laid = (name: string, z: number, active = false): Prefab =>
  sprite(`${name}=${name}`, { at: spot(0, 0), ownOrigin: true, z, active });
/** Lines that appear one below the other while they are read out. */
const written = (...lines: readonly (readonly string[])[]): Prefab[] =>
  lines.map(([, text = ''], i) =>
    label(`lbl${i}`, text, {
      at: spot(500, 112 + i * 56),
      size: [660, 54],
      fontSize: 36,
      weight: 900,
      colour: '#FFFFFF',
      outline: { colour: '#3D2436', width: 8 },
      z: 5,
      active: false,
    }),
  );
const { lines } = texts;

const reddens = sprite('red', { picture: 'common/ink', tint: 0xe0303f, size: [1000, 780], opacity: 0 });

export default storyScene({
  id: -21569,
  level,
  texts,
  scenes: {
    scene0: [
      laid('diggers', 1),
      sprite('caller=caller', { at: spot(592, 744), ownOrigin: true, z: 1, active: false }),
      laid('rim', 2, true),
      laid('meal', 3),
      laid('dusk', 4),
      sprite('pot=pot', { at: spot(505, 640), z: 3, active: false }),
      ...written(lines.told0, lines.told1, lines.told2, lines.told3, lines.told4),
    ],
    scene1: [
      actor('mum', spot(250, 690), { scale: 0.84 }),
      actor('dad', spot(430, 680), { scale: 0.84 }),
      actor('friend', spot(720, 690), { scale: 0.84 }),
      bubbleOf('妈:woman', spot(385, 190), { size: [420, 92] }),
      bubbleOf('男友:youngMan', spot(615, 190), { size: [420, 92] }),
      choice('touch_stay', spot(330, 640), '留下'),
      choice('touch_depart', spot(670, 640), '出发'),
    ],
    scene2: [
      thing('touch_case', spot(330, 640), '3'),
      thing('touch_picture', spot(360, 300), 'goodPicture'),
      thing('touch_badPicture', spot(360, 300), '4', { active: false }),
      thing('touch_glasses', spot(540, 670), '7'),
      thing('touch_flower', spot(225, 500), '8'),
      thing('touch_interphone', spot(760, 580), '11', { active: false }),
      thing('touch_cabinet', spot(760, 590), 'cabinet'),
      sprite('radio=radio', { at: spot(620, 380), active: false }),
      choice('touch_check', spot(500, 640), '查看'),
    ],
    scene3: [
      ...family(),
      thing('touch_foot', spot(330, 676), '2'),
      thing('touch_leg', spot(580, 610), '6'),
      thing('touch_brokenHand', spot(680, 540), '10'),
      thing('touch_dye', spot(775, 640), '13'),
      thing('touch_clothes', spot(330, 500), '14'),
      bubbleOf('妈:woman', MUM, { size: [430, 96] }),
      bubbleOf('爸:man', BOY, { size: [430, 96] }),
    ],
    scene3b: [
      actor('clayBoy', spot(590, 690), { scale: 1.04 }),
      actor('clayMum', spot(270, 690), { scale: 0.84 }),
      thing('touch_glasses2', spot(590, 392), [150, 70]),
      thing('touch_whiteSkin', spot(590, 460), '5'),
      thing('touch_head', spot(730, 300), '9'),
      thing('touch_hurtHand', spot(700, 560), '12'),
      bubbleOf('妈:woman', spot(375, 150), { size: [400, 96] }),
      bubbleOf('男友:youngMan', spot(600, 150), { size: [450, 96] }),
      choice('touch_trustBoyfriend', spot(300, 560), '相信男友', [300, 88]),
      choice('touch_parents', spot(690, 560), '相信父母', [300, 88]),
      choice('touch_useInterphone', spot(500, 660), '使用对讲机', [340, 88]),
    ],
    news1: written(lines.storm0, lines.storm1, lines.storm2),
    goast1: [reddens],
    goast2: [reddens],
    news2: written(lines.clay0, lines.clay1, lines.clay2),
    news3: [
      ...written(lines.found0, lines.found1, lines.found2, lines.found3),
      actor('clayMum', spot(250, 700), { scale: 0.84 }),
      actor('clayDad', spot(760, 700), { scale: 0.84 }),
      bubbleOf('陶俑:woman', spot(500, 170), { size: [520, 96] }),
    ],
  },
});
