/*
 * Sets the stage for the rules in index.ts: each scene there finds its actors, things, bubbles and
 * choices here under the same key. The two meet only through names, so a name changed on one side
 * is lost on the other. Much starts inactive and waits for a step to show it, often on the very
 * spot of what it replaces. Lines that are read out come from the texts and are stacked in one
 * place, to be shown in turn.
 */
import {
  actor,
  areaOn,
  bubbleOf,
  choice,
  clueOn,
  either,
  highlight,
  label,
  type Prefab,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Only the bubbles of scene3 use this spot and the next. They are 230 apart and each bubble is 430
 * wide, so there is no room for both side by side.
 */
const MUM = spot(385, 150);
/**
 * In scene3 it is the father who speaks from here; the boyfriend's bubbles have spots of their
 * own.
 */
const BOY = spot(615, 150);
/** What is drawn in the whole picture's own measures. */
const laid = (name: string, z: number, active = false): Prefab => standing(name, spot(0, 0), { z, active });
/** Lines that are read out one after the other, all in one place. */
const written = (...lines: readonly (readonly string[])[]): Prefab[] =>
  lines.map(([, text = ''], i) =>
    sprite(
      `lbl${i}`,
      { picture: 'common/pill', at: spot(500, 56), size: [632, 86], tint: 0x3d2436, z: 5, active: false },
      sprite('paper', { picture: 'common/pill', size: [618, 72], tint: 0xffffff }),
      label('text', text, { at: [0, 0], size: [580, 54], fontSize: 34 }),
    ),
  );
/**
 * Each line is a list whose second entry is what gets written; without one the pill stays blank.
 * Written names the pills by position, lbl0 onwards, and index.ts counts along: five for told,
 * three for storm, three for clay, four for found. A line added or moved here needs the same
 * there.
 */
const { lines } = texts;

/**
 * It is active from the start but has no opacity, because the haunting only raises that to 120
 * over two seconds and never shows the sprite. Both goast scenes take this same prefab and reach
 * it through their own scene name.
 */
const reddens = sprite('red', { picture: 'common/ink', tint: 0xe0303f, size: [1000, 780], opacity: 0 });

/**
 * The tent of scene0 lies at z 6 over the whole dig until it is hidden, and the caller at 3 stays
 * clear of the dusk at 2. In scene2 holdBack covers touch_check, 260 by 100 over 250 by 92 and at
 * z 9, so it catches the tap first. In scene3 the broken hand and the leg belong to the sitting
 * father, out of reach until the cushion has been dropped on him. In news3 the bowls and those who
 * beg are both 160 apart: an arm reaching 104 at scale 0.8 spans 83, from 290 to the bowl at 374.
 */
export default storyScene({
  id: -21569,
  level,
  texts,
  innocent: {
    scene2: [thing('oldPot', spot(582, 560)), thing('ownPrint', spot(640, 300))],
    scene3: [thing('camel', spot(494, 392))],
  },
  scenes: {
    scene0: [
      laid('cook', 1, true),
      laid('diggers', 1, true),
      standing('caller', spot(800, 590), { z: 3, active: false }),
      laid('dusk', 2),
      sprite('bgscene3=home', { at: spot(500, 390), z: 6 }),
      laid('trail', 6, true),
      actor('clayMum', spot(312, 720), { scale: 1.16, z: 7 }),
      actor('greets=clayDad', spot(610, 728), { scale: 1.2, z: 7 }),
      ...written(lines.told0, lines.told1, lines.told2, lines.told3, lines.told4),
    ],
    scene1: [
      standing('ladder', spot(250, 640)),
      actor('mum', spot(380, 720), { scale: 0.84 }),
      actor('dad', spot(560, 730), { scale: 0.84 }),
      standing('rim', spot(0, 0)),
      actor('friend', spot(742, 710), { scale: 0.84 }),
      bubbleOf('妈:woman', spot(385, 190), { size: [420, 92] }),
      bubbleOf('男友:youngMan', spot(615, 190), { size: [420, 92] }),
      ...either(['touch_stay', '留下'], ['touch_depart', '出发']),
    ],
    scene2: [
      thing('touch_picture', spot(400, 280), 'goodPicture'),
      thing('touch_badPicture', spot(400, 280), '4', { active: false }),
      thing('touch_glasses', spot(346, 622), '7'),
      thing('touch_case', spot(384, 576), '3'),
      thing('touch_flower', spot(244, 588), '8'),
      sprite('inCupboard=frame', { at: spot(500, 390) }),
      standing('coats', spot(0, 0)),
      thing('touch_interphone', spot(690, 600), '11', { active: false }),
      thing('touch_cabinet', spot(700, 360), 'cabinet'),
      thing('radio', spot(560, 600), { active: false }),
      thing('crackle', spot(716, 452), { active: false }),
      choice('touch_check', spot(350, 640), '查看', [250, 92]),
      thing('holdBack', spot(350, 640), [260, 100], { active: false, z: 9 }),
    ],
    scene3: [
      standing('supper', spot(470, 560)),
      thing('touch_dye', spot(500, 660), '13', {}, highlight(150)),
      actor(
        'clayMum',
        spot(290, 690),
        { scale: 0.96 },
        areaOn('mumFace', 'face'),
        clueOn('touch_clothes', 'chest'),
        clueOn('touch_foot', 'feet', 170),
      ),
      actor('clayDad', spot(690, 690), { scale: 0.96 }, areaOn('dadFace', 'face'), areaOn('dadHand', 'leftHand')),
      standing('seat', spot(690, 690), { active: false }),
      actor(
        'sitting',
        spot(690, 690),
        { scale: 0.96, active: false },
        areaOn('satFace', 'face'),
        clueOn('touch_brokenHand', 'leftHand'),
        areaOn('touch_leg', 'rightKnee', highlight(110)),
      ),
      sprite('reversed=reversed', { at: spot(586, 546), active: false }),
      thing('served', spot(572, 580), { active: false }),
      thing('bowl', spot(410, 440)),
      sprite('2=plinth', { at: spot(290, 700), scale: 1.1 }),
      bubbleOf('妈:woman', MUM, { size: [430, 96] }),
      bubbleOf('爸:man', BOY, { size: [430, 96] }),
    ],
    scene3b: [
      standing('supper=supper2', spot(470, 560)),
      actor('clayBoy', spot(610, 700), { scale: 1.04 }),
      sprite('frays=frays', { at: spot(684, 566) }),
      actor('clayMum=clayMum2', spot(280, 690), { scale: 0.84 }),
      thing('touch_glasses2', spot(610, 388), [150, 76]),
      thing('touch_whiteSkin', spot(636, 420), '5'),
      sprite('washed=washed', { at: spot(634, 416), scale: 0.9, active: false }),
      sprite('7=through', { at: spot(612, 386), scale: 1.2, active: false }),
      thing('straw', spot(690, 556), { active: false }),
      thing('water', spot(420, 408), { scale: 1.3 }),
      thing('camel', spot(452, 640), 'pet'),
      thing('own', spot(480, 500), '7'),
      thing('touch_head', spot(610, 312), [160, 84]),
      thing('touch_hurtHand', spot(684, 552), [110, 90]),
      bubbleOf('妈:woman', spot(375, 150), { size: [400, 96] }),
      bubbleOf('男友:youngMan', spot(600, 150), { size: [450, 96] }),
      choice('touch_trustBoyfriend', spot(690, 538), '相信男友', [300, 88]),
      choice('touch_parents', spot(300, 538), '相信父母', [300, 88]),
      thing('talkie', spot(470, 640), { active: false }),
      thing('touch_useInterphone', spot(470, 640), 'talkie', { active: false }),
    ],
    news1: written(lines.storm0, lines.storm1, lines.storm2),
    goast1: [reddens],
    goast2: [reddens],
    news2: written(lines.clay0, lines.clay1, lines.clay2),
    news3: [
      ...written(lines.found0, lines.found1, lines.found2, lines.found3),
      actor('clayBoy', spot(598, 600), { scale: 0.94 }),
      actor('serves', spot(484, 636), { scale: 1.06 }),
      actor('girl', spot(254, 640), { scale: 0.96 }),
      actor('keeps', spot(708, 640), { scale: 1.06 }),
      // Whoever holds a bowl has his hand before it.
      thing('bowl3', spot(374, 666), 'full', { z: 1 }),
      thing('bowl2', spot(534, 666), 'full', { z: 1 }),
      thing('bowl1', spot(694, 666), 'full', { z: 1 }),
      actor('stuck3', spot(290, 940), { scale: 0.8, z: 1 }),
      actor('stuck1', spot(610, 940), { scale: 0.8, z: 1 }),
      actor('stuck2', spot(450, 940), { scale: 0.8, z: 1 }),
      laid('edge', 3, true),
      bubbleOf('陶俑:woman', spot(500, 60), { size: [520, 84] }),
    ],
  },
});
