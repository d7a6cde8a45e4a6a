import { change, cutTo, type FindOptions, hide, moveBy, show } from '../../../common/find/index.ts';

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
  rules: [
    { on: 'cloud', do: 'pull', uses: true, bares: 1, runs: [moveBy('cloud', { x: -220 }, 0.3), hide('cloud')] },
    { on: 'trash', uses: true, bares: 4, runs: [hide('trash'), show('trash2')] },
    { on: 'window', uses: true, bares: 2, runs: [hide('window'), show('window2')] },
  ],
  does: Object.fromEntries(Array.from({ length: 12 }, (_, i) => [i + 1, [bite]])),
  closing: [cutTo('rain')],
} satisfies FindOptions;
