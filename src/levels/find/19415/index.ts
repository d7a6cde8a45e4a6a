import { cutTo, effect, type FindOptions, type FindRule } from '../../../common/find/index.ts';

/** Three of the band stay behind the furniture, which can be put anywhere: a heap of books, a ladder and a globe. */
const behind = (on: string, id: number): FindRule[] => [
  { on, do: 'drop', rests: true, bares: id, runs: [effect('creak')] },
  { on, do: 'drop', rests: true, again: true },
];

export default {
  rules: [...behind('shudui', 3), ...behind('tizi', 10), ...behind('diqiu', 11)],
  closing: [effect('tada'), cutTo('hall')],
} satisfies FindOptions;
