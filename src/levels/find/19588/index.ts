import { bump, effect, type FindOptions, hide, hit, type Rule, show } from '../../../common/find/index.ts';

/** Six of the finds lie in the ground: the shovel brings each of them up. */
const dug = (id: string): Rule => ({
  on: 'shovel',
  do: 'drop',
  onto: `di${id}`,
  hit: hit.within(100),
  done: `hole${id}`,
  runs: [effect('crack'), hide(`di${id}`), show(`thing${id}`), bump(`thing${id}`)],
});
const HOLES = ['1', '2', '4', '6', '7', '12'];

export default {
  rules: HOLES.map(dug),
  needs: Object.fromEntries(HOLES.map((id) => [id, [`hole${id}`]])),
} satisfies FindOptions;
