import { cutTo, effect, FollowersLevel, hit, type PlaceListOptions } from '../../../common/place/index.ts';

/** As their names say: the great one only sleeps when the little one does. */
const AFTER: Readonly<Record<string, string[]>> = { 12: ['11'], 21: ['20'], 24: ['23'] };

/** Everybody has a palace of their own; whoever stands before the wrong one goes back. One more month comes when all doors are taken. */
const options: PlaceListOptions = {
  hit: hit.within(50),
  items: Object.fromEntries(
    Array.from({ length: 24 }, (_, i) => [String(i + 1), { ...(AFTER[i + 1] && { needs: AFTER[i + 1] }) }]),
  ),
  closing: [effect('steps'), cutTo('full')],
};

/** Whoever is brought home leaves the door open: the next days of the year find theirs by themselves. */
export default class Level22955 extends FollowersLevel {
  override options = options;
  protected override readonly followers = { 1: [2, 3], 4: [5, 6], 7: [8, 9], 13: [14, 15], 16: [17, 18] };
  protected override readonly followsAfter = 1.5;
  protected override readonly followersTalk = true;
}
