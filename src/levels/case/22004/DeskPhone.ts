/** The phone on the desk: finds parcels by the last four digits of a number, and calls who was found. */

import type { SceneLevel } from '../../../common/level/SceneLevel.ts';
import { Label } from '../../../engine/parts/Label.ts';
import type { Customer } from './customers.ts';

const DIGITS = 4;

/**
 * The digits in typed are the only state: press adds to them, search looks them up and shows the
 * result, and call looks them up again. Nodes are reached by name, and one that is not found is
 * passed over.
 */
export class DeskPhone {
  private typed = '';

  constructor(
    private readonly level: SceneLevel,
    private readonly customers: readonly Customer[],
    /** Somebody whose number was found is called. */
    private readonly onCall: (who: string) => void,
  ) {}

  open(): void {
    // Emptying typed also clears lab and brings labTip back.
    this.type('');
    this.show('phoneView', true);
    this.show('input', true);
    this.show('result', false);
  }

  close(): void {
    this.show('phoneView', false);
  }

  press(digit: string): void {
    // A fifth digit is dropped: after 0417, press('1') changes nothing.
    if (this.typed.length < DIGITS) this.type(this.typed + digit);
  }

  search(): void {
    const one = this.typedCustomer;
    this.show('input', false);
    this.show('result', true);
    this.show('infos', Boolean(one));
    this.show('noneNode', !one);
    if (!one) return;
    this.write('labName', `姓名：${one.receiver}`);
    this.write('labPos', `快递号：${one.code}`);
  }

  call(): void {
    // Closing hides the view but keeps typed, so the lookup below still works.
    this.close();
    const one = this.typedCustomer;
    if (one) this.onCall(one.who);
  }

  private get typedCustomer(): Customer | undefined {
    // Compared as text, so leading zeros count and a partly typed number finds nobody. The first
    // match wins, so tails have to stay unique.
    return this.customers.find(({ tail }) => tail === this.typed);
  }

  private type(digits: string): void {
    this.typed = digits;
    this.write('lab', digits);
    this.show('labTip', digits === '');
  }

  private write(name: string, text: string): void {
    const label = this.level.find(name)?.getBelow(Label);
    if (label) label.text = text;
  }

  private show(name: string, shown: boolean): void {
    const node = this.level.find(name);
    if (node) node.active = shown;
  }
}
