import { hide, hit, type Placed, PlaceListLevel, type Rule } from '../../../common/place/index.ts';
import type { Point } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { options } from './steps.ts';

/** What is mixed in the pool. */
const MIXED = ['17', '19'];

/** The helmet comes before everything else, and cement without sand holds for as long as nobody opens the door. */
export default class Level24138 extends PlaceListLevel {
  override options = { ...options, rules: [this.takenOut()] };

  /** What lies on the pool is in the pool, also where that reaches into the site. */
  protected override drop(piece: Node, finger: Point): boolean {
    const { site, area_pool: pool } = this.dict;
    const id = String(piece.data.targetId);
    // The wall is there, and it is bare.
    if (id === '2' && site && hit.anchor(piece, site, finger) && this.isDone('32') && !this.isDone('30')) {
      this.say('bare');
      return false;
    }
    const isPoured = site && hit.anchor(piece, site, finger) && !(pool && hit.anchor(piece, pool, finger));
    if (!MIXED.includes(id) || !isPoured) return super.drop(piece, finger);
    if (id === '17' || this.isDone('12')) {
      this.say('dry');
      return false;
    }
    this.pour();
    return true;
  }

  /** Cement is taken out of the pool again, and poured without sand. */
  private takenOut(): Rule {
    const pour = (_performer: unknown, _scope: unknown, next: () => void) => {
      this.reach.rules.done.delete('19');
      this.pour();
      next();
    };
    const needs = { needs: ['19'], unless: ['17', '12'] };
    return { on: '19', do: 'drop', onto: 'site', hit: hit.anchor, ...needs, uses: true, runs: [hide('19'), pour] };
  }

  private pour(): void {
    const poured = this.find('imgNode')?.child('12');
    if (poured) this.settle('12', { ...options.items[12], line: 'poured' }, poured);
  }

  /** Mixing may come before the helmet. */
  protected override settle(id: string, item: Placed, place: Node): void {
    const { done } = this.reach.rules;
    if (id === '1' && [...done].every((step) => MIXED.includes(step))) done.add('capped');
    super.settle(id, item, place);
  }
}
