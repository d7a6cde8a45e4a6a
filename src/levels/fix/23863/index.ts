import { cutTo, type FixSceneOptions, hide, mend } from '../../../common/fix/index.ts';

/** She hands out the food, so her face, her hands and her menu come first; the bowl comes last, when the hatch is nearly shut. */
export default {
  total: 120,
  fixes: [
    { on: 'g1_mask_move', do: 'drop', onto: 'g1_mask', id: '1' },
    // As long as all of it trembles, nobody can tie a bow, and the tray needs a weight.
    { on: 'g1_cloth_move', do: 'drop', onto: 'g1_cloth_box', needs: ['4'], id: '2' },
    { on: 'key', id: '3' },
    // What trembles is the key, she says.
    { on: 'spoon_box', needs: ['3'], id: '4', runs: [mend('spoon_box'), hide('flying')] },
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
    { on: 'm1_red', do: 'left', id: '9' },
    { on: 'food_bad', needs: ['3'], id: '10' },
    { on: 'm1_body_box', do: 'down', needs: ['7'], id: '11' },
    { on: 'bag_open_box', id: '12' },
    // An apron covers stains, too, and so does a coat.
  ],
  closing: [cutTo('closed')],
} satisfies FixSceneOptions;
