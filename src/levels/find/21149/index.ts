import {
  change,
  cutTo,
  type FindOptions,
  type FindRule,
  hide,
  moveBy,
  remark,
  show,
} from '../../../common/find/index.ts';

/** Everybody puts the blame on somebody else, in riddles; the last one has nobody left. */
const BLAMED = [5, 7, 8, 9, 6, 10, 2, 1, 4, 11, 3, 12];

/** While the clerk questions others, she takes a bite out of the evidence with every third of them. */
const bite = change('floss', (node) => {
  const bites = Number(node.data.bites ?? 0) + 1;
  node.data.bites = bites;
  node.children.forEach((piece, i) => {
    piece.active = i === Math.min(Math.floor(bites / 3), node.children.length - 1);
  });
});

/** A cloud, a bin and a window: whatever is white and soft hides as soon as the clerk comes down. */
export default {
  turns: BLAMED,
  rules: [
    // Whoever looks guilty has to be accused first.
    { on: '12_touchShowNode', needs: ['3'], find: '12' },
    { on: 'sweet', needs: ['3'], find: '12' },
    { on: 'sweet', again: true, unless: ['3'], runs: [remark('sweet')] },
    ...(['tap', 'pull'] as const).map(
      (way): FindRule => ({
        on: 'cloud',
        do: way,
        uses: true,
        bares: 1,
        runs: [moveBy('cloud', { x: -220 }, 0.3), hide('cloud')],
      }),
    ),
    // His moustache is white, too, and he sells what is soft.
    ...['3_touchShowNode', 'seller'].map((on): FindRule => ({ on, needs: ['11'], find: '3' })),
    { on: 'seller', again: true, unless: ['11'], runs: [remark('seller')] },
    { on: 'trash', uses: true, bares: 4, runs: [hide('trash'), show('trash2')] },
    { on: 'window', uses: true, bares: 2, runs: [hide('window'), show('window2')] },
  ],
  does: Object.fromEntries(BLAMED.map((id) => [id, [bite]])),
  closing: [cutTo('rain')],
} satisfies FindOptions;
