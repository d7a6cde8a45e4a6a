import { cutTo, effect, FollowersLevel, itemsOf, type PlaceListOptions, say } from '../../../common/place/index.ts';

/** The same two on the same sofa, with and without her. */
export const options: PlaceListOptions = {
  items: {
    ...itemsOf({ who: 'node_1', onto: 'left', hold: 2 }, 15, 17, 18, 24, 22, 20),
    ...itemsOf({ who: 'node_2', onto: 'left', hold: 2 }, 14, 16, 21, 23, 19),
    ...itemsOf({ who: 'node_3', onto: 'right', hold: 2 }, 2, 10, 12, 11, 5),
    ...itemsOf({ who: 'node_4', onto: 'right', hold: 2 }, 1, 7, 6, 8, 3, 4),
  },
  closing: [effect('phone'), say('call'), cutTo('call', 0.3)],
};

/** What he reports of both evenings in nearly the same words: once one photo has its side, the other one has the other. */
export const PAIRS = [
  [20, 8],
  [15, 2],
  [18, 1],
  [21, 12],
  [24, 4],
  [23, 3],
  [22, 5],
  [14, 7],
  [17, 6],
  [16, 11],
  [19, 10],
] as const;

export default class Level23709 extends FollowersLevel {
  override options = options;
  protected override readonly followers = Object.fromEntries(
    PAIRS.flatMap(([with_, without]) => [
      [with_, [without]],
      [without, [with_]],
    ]),
  );
  protected override readonly followersTalk = true;
}
