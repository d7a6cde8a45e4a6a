import { cutTo, hide, type Step, sequence, shake, show, swap, WritingLevel } from '../../../common/machine/index.ts';

/** The next pig comes out of the fog, and does what the loudspeaker has just swallowed. */
const comes = (pig: number): Step[] => [
  sequence(hide([`fog${pig - 1}`, `seen${pig - 1}`], 0.2), show(`fog${pig}`, 0.3)),
];

/** He calls by himself, until a word is lost in the fog; at last he finds his glasses, and takes a proper look. */
export default class Level22706 extends WritingLevel {
  protected override readonly asking = { 躺: comes(2), 鸭: comes(3), 鼓: comes(4), 饿: comes(5), 镜: comes(6) };
  protected override readonly comesTrue = Object.fromEntries(
    [6, 13, 16, 19, 24, 29].map((clause, i) => [clause, [swap(`fog${i + 1}`, `seen${i + 1}`)]]),
  );
  protected override readonly mistakes = {
    绿: [shake('fog1')],
    站: [shake('fog2')],
    鸡: [shake('fog3')],
    锣: [shake('fog4')],
    饱: [shake('fog5')],
    睛: [shake('fog6')],
  };
  protected override readonly closing = [cutTo('found')];
  /** The loudspeaker's text begins right below the task: whoever speaks takes the task's place. */
  protected override readonly wordsBelow = 0;

  /** What flies home is as large as a tile, and hides none. */
  override update(dt: number): void {
    super.update(dt);
    for (const flying of this.dict.Panel?.children ?? []) flying.scale = Math.min(flying.scale, 1.8);
  }
}
