/*
 * Lays out each scene of the level: which pictures stand where, what can be touched, and what
 * stays hidden until a rule shows it. In a pair such as asleep=phone1 the picture comes first and
 * the node second; the rules in index.ts speak to the nodes, so those names have to agree. Order
 * in a list is order in depth, later entries lying in front. The three visits share one pattern:
 * the visitor is put behind the window's frame, and what belongs to the car's side follows after
 * it.
 */
import {
  actor,
  areaOn,
  bubbleOf,
  choice,
  closeUp,
  clue,
  clueOn,
  highlight,
  node,
  type Prefab,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Whoever knocks at the window is out there in the pond. */
const window = (...seen: Prefab[]) => [...seen, sprite('frame=frame')];
/**
 * An area without a picture, because the handle is painted in the frame. There its middle lies at
 * (-15, 278), and with the frame centred on (500, 390) that makes (485, 668). It is added after
 * the frame so as to lie in front of it, and the three visits use the same one.
 */
const handle = thing('handle', spot(485, 668), [230, 80]);
/**
 * Last of what is seen in the first visit, so the husband stands in it and not before it. The
 * third visit has its own, shallow3, at the same spot.
 */
const shallow = standing('shallow', spot(500, 560));

/**
 * The later visits and the decision borrow the background of pond1. What is listed as innocent is
 * asked for by no clue or rule in index.ts. In the decision each person stands over a button, at x
 * = 300, 500 and 700, in the order of the choices: 1 leads to collar, 2 to up, 3 to hole. collar
 * and hole are empty because their backgrounds are whole pictures.
 */
export default storyScene({
  id: -21813,
  level,
  texts,
  mark: [270, 300],
  backs: { pond2: 'pond1', pond3: 'pond1', decision: 'pond1' },
  innocent: {
    pond3: [thing('leaf3', spot(270, 672), 'leaf', { z: 3 })],
    scene0: [thing('learner', spot(738, 190)), standing('perfume', spot(520, 626))],
  },
  scenes: {
    scene0: [
      sprite('truck=smallTrucks', { at: spot(500, 226), scale: 0.12, active: false }),
      thing('touch_lipPrint', spot(560, 126), 'mirror', {}, highlight(240, 100)),
      node('seat', { at: spot(364, 400), size: [216, 380] }),
      actor('wife', spot(364, 500), { scale: 1.1, by: 'lap' }),
      thing('touch_chair', spot(364, 600), [170, 110], {}, highlight(200, 150)),
      thing('touch_hair', spot(456, 290), 'curl', {}, highlight(100)),
      standing('locks', spot(610, 128), { active: false }),
      actor('husband', spot(680, 740), { scale: 1.14 }),
      standing('bonnet', spot(500, 390)),
      sprite('asleep=phone1', { at: spot(254, 600) }),
      sprite('calling=phone2', { at: spot(254, 600), active: false }),
      thing('touch_smallPaper', spot(420, 640), 'slip'),
      bubbleOf('太太:woman', spot(296, 140), { tail: 50, size: [264, 112] }),
      sprite('plunge=plunge', { active: false }),
    ],
    pond1: window(
      actor(
        'outside',
        spot(500, 690),
        { scale: 0.95 },
        areaOn('heart', 'chest'),
        clueOn('touch_tension', 'face', 130),
        areaOn('touch_lightPhone', 'leftHand'),
        thing('drops', [-86, 314], '7', { scale: [-0.62, 0.62] }),
      ),
      clue('touch_outSide', 500, 336, 'hat', 190),
      shallow,
    ).concat(handle, standing('leaf', spot(485, 668), { active: false })),
    pond2: window(
      actor(
        'seller',
        spot(470, 560),
        { scale: 0.86 },
        clueOn('touch_rope', 'chest', 110),
        clueOn('touch_bottle', 'leftHand', 120),
      ),
      thing('flat', spot(584, 364), 'popped'),
      clue('touch_hole', 590, 330, 'patched', 120, { active: false }),
    ).concat(handle, standing('tied', spot(484, 656), { active: false })),
    pond3: window(
      standing('sunk', spot(500, 690)),
      actor(
        'cook',
        spot(470, 392),
        { scale: 0.86, by: 'lap' },
        areaOn('grip', 'rightHand', thing('touch_hammer', [0, 30], 'mallet', {}, highlight(130))),
        clueOn('touch_scar', 'face', 120),
      ),
      thing('touch_whiteClothes', spot(464, 350), 'apron', { scale: 0.8 }, highlight(120)),
      standing('shallow=shallow3', spot(500, 560)),
    ).concat(
      handle,
      thing('leak', spot(600, 606), { active: false }),
      standing('plug', spot(600, 606), { active: false }),
    ),
    decision: [
      standing('sunk=sunk4', spot(730, 690), { scale: 0.74 }),
      actor('keyed=a', spot(300, 680), { scale: 0.74 }),
      actor('seller=b', spot(500, 580), { scale: 0.74 }),
      actor('armed=c', spot(700, 470), { scale: 0.74, by: 'lap' }),
      sprite('frame=frame4'),
      // What each of them has done to the door.
      standing('tied=tied4', spot(590, 664), { scale: 0.9 }),
      standing('plug=plug4', spot(800, 600), { scale: 0.8 }),
      sprite('water=movingWater', { at: [0, -840] }),
      choice('touch_button1', spot(300, 640), '相信ta', [170, 92]),
      choice('touch_button2', spot(500, 640), '相信ta', [170, 92]),
      choice('touch_button3', spot(700, 640), '相信ta', [170, 92]),
    ],
    collar: [],
    hole: [],
    up: [
      node(
        'air',
        { at: spot(370, 420) },
        standing('bunch', [0, 200]),
        actor('flying', [32, 36], { scale: 0.47 }),
        sprite('family=family', { scale: 0.78, ownOrigin: true }),
      ),
      node(
        'coach',
        { at: spot(668, 800), angle: 4, scale: 1.16 },
        sprite('coachBack=coachBack', { ownOrigin: true, scale: 0.88 }),
        actor('mother', [-14, 44], { scale: 0.95 }),
        sprite('coachFront=coachFront', { ownOrigin: true, scale: 0.88 }),
        // What her daughter has found in the other car lies on every seat of hers.
        sprite('1=lips', { at: [-168, 172], scale: 0.5 }),
        sprite('curl=lock', { at: [-124, 174], scale: 0.5 }),
      ),
      actor('link', spot(270, 800), { scale: 0.7 }, sprite('hat=hat2', { at: [0, 372] })),
      standing('bay', spot(300, 706)),
    ],
  },
  above: [closeUp('touch_bigPaper', sprite('policy=policy')), closeUp('touch_messagePhone', sprite('chat=chat'))],
});
