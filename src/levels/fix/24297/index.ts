import { aside, bump, effect, type FixSceneOptions, hide, show, swap, wear } from '../../../common/fix/index.ts';

/** Red faces look like the heat of the day. They are ashamed: somebody's hand is where it should not be, and its colour tells whose. */
export default {
  total: 120,
  riddle: true,
  fixes: [
    { on: 'p1_hand', do: 'left', id: '1', runs: [effect('cloth'), swap('p1_hand', 'sleeve1')] },
    { on: 'p1_hand_box_touch', id: '2', runs: [effect('cloth'), swap('p1_hand_box_touch', 'sleeve2')] },
    { on: 'p1_hand_box_love', id: '3' },
    { on: 'p2_lipPrint', do: 'up', needs: ['5', '6'], id: '4' },
    { on: 'p1_red_face', do: 'left', needs: ['3'], id: '5' },
    { on: 'p2_red_face', needs: ['1'], id: '6' },
    { on: 'p2_forehead', do: 'down', needs: ['6'], id: '7' },
    // It stands on end as long as somebody tickles him.
    { on: 'p3_hair', needs: ['2'], id: '8' },
    { on: 'p3_expression', do: 'down', needs: ['2'], id: '9' },
    { on: 'p3_belly', do: 'down', needs: ['12'], id: '10', runs: [hide('p3_belly'), swap('knit', 'knit2')] },
    { on: 'p2_scarf_box', do: 'up', needs: ['4'], id: '11' },
    { on: 'p2_p3_silk', do: 'down', id: '12' },
  ],
  // What gave them shade all the time unrolls.
  closing: [
    hide('needles'),
    show('granny', 0.2),
    effect('cloth'),
    swap('awning', 'trousers'),
    bump('trousers'),
    effect('splash'),
    swap('soaking', 'leaping'),
    aside(bump('leaping')),
    wear('p1', 'head', 2),
    wear('p2', 'head', 2),
    wear('p3', 'head', 2),
  ],
} satisfies FixSceneOptions;
