import {
  change,
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  remark,
  type Step,
} from '../../../common/fix/index.ts';

/** What stands on the van, and how high. */
const ABOARD = { g1: -196, tray: 14, food_bad: 16, counter: 0 };
const eachAboard = (act: (name: keyof typeof ABOARD) => Step): Step[] =>
  (Object.keys(ABOARD) as (keyof typeof ABOARD)[]).map(act);
const shakes = eachAboard((name) =>
  change(name, (node) => {
    node
      .tween()
      .repeat(node.tween().by(0.05, { y: 4 }).by(0.05, { y: -4 }))
      .start();
  }),
);
const rests = eachAboard((name) =>
  change(name, (node) => {
    node.stopTweens();
    node.y = ABOARD[name];
  }),
);

/** She hands out the food, so her face, her hands and her menu come first; the bowl comes last, when the hatch is nearly shut. */
export default {
  total: 120,
  riddle: true,
  opening: shakes,
  fixes: [
    { on: 'g1_mask_move', do: 'drop', onto: 'g1_mask', id: '1' },
    // As long as all of it trembles, nobody can tie a bow, and the tray needs a weight.
    { on: 'g1_cloth_move', do: 'drop', onto: 'g1_cloth_box', needs: ['4'], id: '2' },
    // It is not her hand that trembles: the engine is on.
    ...(['tap', 'pull', 'down', 'up'] as const).map(
      (how): Fix => ({ on: 'key', do: how, id: '3', runs: [effect('brake'), hide(['key', 'fumes']), ...rests] }),
    ),
    { on: 'spoon_box', needs: ['3'], id: '4', runs: [mend('spoon_box'), hide(['flying', 'clang'])] },
    {
      on: 'g2_cloth_move',
      do: 'drop',
      onto: 'g2_cloth',
      // As long as meat flies about, a clean coat will not stay one.
      needs: ['4'],
      id: '5',
      runs: [hide('g2_cloth_move'), mend('g2_cloth', 'g2_stain')],
    },
    { on: 'food_veg', do: 'drop', onto: 'plate_box', id: '6' },
    // She counts meat as long as there is nothing else on her plate; and the sign promises what the ladle can keep.
    { on: 'g2_face_box', needs: ['6'], id: '7' },
    { on: 'price', needs: ['4'], id: '8' },
    // He is angry as long as it rains meat on him.
    { on: 'm1_red', do: 'left', needs: ['4'], id: '9' },
    { on: 'food_bad', needs: ['3'], id: '10' },
    // His lunch has to go into the bag, unseen, and the bag is full.
    { on: 'm1_body_box', do: 'down', needs: ['7', '12'], id: '11' },
    { on: 'bag_open_box', id: '12' },
    // A finger that only taps is told what is in the way, or which way it goes.
    { on: 'm1_red', again: true, unless: ['4'], runs: [remark('9?')] },
    { on: 'm1_red', again: true, unless: ['9'], runs: [remark('red')] },
    { on: 'm1_body_box', again: true, unless: ['7'], runs: [remark('11?')] },
    { on: 'm1_body_box', again: true, unless: ['12'], runs: [remark('11?')] },
    { on: 'm1_body_box', again: true, unless: ['11'], runs: [remark('lunch')] },
  ],
  closing: [cutTo('closed')],
} satisfies FixSceneOptions;
