/*
 * Lays out the six scenes of level 22164, which share one backdrop: `backs` sends the other five
 * to that of `scene1`. Figures are placed through `sits`, `lies` and plain `actor` calls, so that
 * a pose keeps its place from scene to scene. In a name such as `man2=item_2_2` the left side is
 * the picture and the right side is the name the solution and the rules reach it by. `storyScene`
 * turns the lists into one tree, and `corrected` then goes over that tree before it is exported.
 */
import {
  actor,
  closeUp,
  clue,
  highlight,
  label,
  type Prefab,
  spot,
  sprite,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * One prefab put into both `scene1` and `scene2`, so he keeps the same spot and the same name in
 * each. The solution drops three finds on `item_2_1`, so renaming him here breaks those drags. The
 * husband in `verdict` is a separate actor that repeats the spot by hand.
 */
const lies = actor('husband=item_2_1', spot(480, 596));
/** Where her half of the song fits his. */
const MENDED = spot(538, 511);
/** On the steps of the sauna: the lowest is 1. */
const STEPS = [0, 596, 446, 372];
/**
 * `step` indexes `STEPS`, whose entry 0 is a filler so that counting can start at 1.
 * `sits('man3=b', 500, 3, 0.7)` gives `spot(500, 372)` at scale 0.7. A step outside the table,
 * such as 4, falls back to height 0 instead of failing.
 */
const sits = (name: string, x: number, step: number, scale = 0.78): Prefab =>
  actor(name, spot(x, STEPS[step] ?? 0), { scale, by: 'lap' });

/** Which of the two endings this is. */
const verdictNamed = (text: string, y = 130): Prefab =>
  label('titleName', text, {
    at: spot(500, y),
    fontSize: 46,
    weight: 900,
    colour: '#FFFFFF',
    outline: { colour: '#3D2436', width: 10 },
  });

/**
 * Things that share a spot belong together: `move_1_12` covers `touch_1_12`, `move_1_13` covers
 * `touch_1_13` and `move_1_110` covers `item_110`, so move both of a pair or the find shows up
 * away from its cover. `bubble` and `tint` must match in spot, scale and angle for the same
 * reason. The cards in `scene2` stand 125 apart in a mixed order: card_3 at 250, card_5 at 375,
 * card_1 at 500, card_2 at 625, card_4 at 750.
 */
const scene = storyScene({
  id: -22164,
  tall: true,
  level,
  texts,
  backs: { scene2: 'scene1', verdict: 'scene1', true: 'scene1', false: 'scene1', wrong: 'scene1' },
  scenes: {
    scene1: [
      thing('touch_1_1', spot(378, 214), '1'),
      sprite('opened=opened', { at: spot(846, 288), active: false }),
      clue('touch_1_11', 846, 294, '7', 110, { active: false }),
      thing('touch_1_111', spot(846, 288), 'fridge'),
      sits('man3=b', 500, 3, 0.7),
      clue('touch_1_5', 560, 300, '5', 90),
      sprite('grip=grip', { at: spot(540, 306) }),
      sits('man2=a', 288, 2),
      clue('touch_1_8', 374, 372, 'palm', 90),
      thing('swears2', spot(288, 270), [110, 110]),
      thing('swears3', spot(480, 226), [100, 110]),
      sits('man5=c', 700, 2),
      sprite('belly=belly', { at: spot(700, 406) }),
      clue('touch_1_9', 700, 274, [100, 70], 120),
      clue('touch_1_4', 700, 404, [70, 66], 100),
      clue('touch_1_2', 762, 414, '2', 100),
      lies,
      clue('touch_1_3', 410, 538, '3', 80),
      thing('asleep', spot(290, 529), [130, 130]),
      // Small and upright, so that neither print nor song is behind it.
      sprite('bubble=bubble', { at: spot(376, 515), ownOrigin: true, scale: 0.42, angle: 28 }),
      sprite('tint=tint', { at: spot(376, 515), ownOrigin: true, scale: 0.42, angle: 28, active: false }),
      thing('prick', spot(410, 448), [80, 80]),
      sprite('hums=hums', { at: spot(512, 423), active: false }),
      sprite('joined=joined', { at: MENDED, scale: 0.7, active: false }),
      sprite('splash=splash', { at: spot(512, 423), active: false }),
      actor('man4=22', spot(850, 742), { scale: 0.88, active: false }),
      thing('touch_1_12', spot(910, 634), '12', { active: false }, highlight(100)),
      thing('move_1_12', spot(910, 634), 'purse', { active: false }),
      thing('touch_1_13', spot(797, 614), '13', { active: false }),
      thing('move_1_13', spot(797, 614), 'fist', { active: false }),
      clue('touch_1_6', 280, 680, '6', 150),
      clue('touch_1_7', 560, 680, '9', 200),
      clue('touch_1_10', 736, 682, '10', 140),
      thing('item_110', spot(166, 290), 'mobile', { active: false }),
      thing('move_1_110', spot(166, 290), 'robes'),
    ],
    scene2: [
      sits('man3=item_2_3', 500, 3),
      sits('man2=item_2_2', 310, 2),
      sprite('palm=palm', { at: spot(396, 372) }),
      sits('man5=item_2_5', 690, 2),
      sprite('belly=belly', { at: spot(690, 406) }),
      lies,
      sprite('joined=joined', { at: MENDED, scale: 0.7 }),
      actor('man4=item_2_4', spot(770, 742), { scale: 0.88 }),
      ...[3, 5, 1, 2, 4].map((i, k) => thing(`card_${i}`, spot(250 + k * 125, 106), `tag${i}`, { z: 5 })),
    ],
    verdict: [
      sits('writes', 330, 2),
      actor('husband', spot(480, 596)),
      sprite('bubble=bubble', { at: spot(380, 519), ownOrigin: true, scale: 0.48, angle: 12 }),
      sprite('form=form', { at: spot(560, 330) }),
    ],
    true: [
      sprite('party=party', { at: spot(0, 16), ownOrigin: true }),
      verdictNamed('真结局', 40),
      sits('sings2', 280, 3, 0.6),
      sits('conducts', 500, 3, 0.6),
      sits('sings5', 720, 3, 0.6),
      actor('sings1', spot(402, 776)),
      actor('sings3', spot(598, 776)),
    ],
    false: [
      verdictNamed('假结局'),
      sits('man3', 660, 3),
      actor('kneads', spot(480, 492), { scale: 0.78, by: 'lap' }),
      sits('kneaded', 480, 1),
      sits('sings5', 330, 1),
    ],
    wrong: [
      sits('gasps3', 500, 3),
      sits('gasps2', 310, 2),
      sits('gasps5', 690, 2),
      actor('turned', spot(480, 596)),
      actor('gasps4', spot(760, 742), { scale: 0.88 }),
    ],
  },
  above: [closeUp('touch_1_1_big', sprite('month=month')), closeUp('touch_1_13_big', sprite('chart=chart'))],
});

/** Their only form is for the dead: two of its questions are corrected in red. */
const PENS: Readonly<Record<string, string>> = { answer_0: 'asleepPen', answer_2: 'coaxPen' };
/**
 * Walks the tree depth first and returns copies, leaving the prefabs it was given unchanged. A
 * leaf needs an empty `children` array, not a missing one, since `map` is called on it directly.
 */
const corrected = (one: Prefab): Prefab => {
  // The name must match exactly. For other nodes the lookup gives undefined, although the type
  // says string, and the test below relies on that.
  const pen = PENS[one.name];
  const children = one.children.map(corrected);
  // The pen goes last, after the node's own children, and its place is counted from the node it
  // corrects. `answer_0` gains a child `asleepPen` at 0, 88.
  return { ...one, children: pen ? [...children, sprite(`${pen}=pen`, { at: [0, 88], ownOrigin: true })] : children };
};

/**
 * The `answer_` nodes are not written in the lists above, so the pass has to run on what
 * `storyScene` returns and not on the lists.
 */
export default corrected(scene);
