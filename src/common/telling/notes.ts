/** Notes that rise from whoever sings, one with each beat. */
import { Graphics } from '../../engine/parts/Graphics.ts';
import { Node } from '../../engine/scene/Node.ts';

const INK = '#3D2436';
const COLOURS = ['#FFCB3D', '#FF86AE', '#7BDB6C', '#5CC4F7'];
const SECONDS = 1.3;
/** From the middle of the mouth to the side; then on, below the bubble. */
const ASIDE = 84;
const WAY = { x: 120, y: 70 };
const SIZE = 1.25;

/** They rise toward the middle of the picture, where nobody's face is; from the middle to both sides. */
export function letNotesRise(singer: Node, beat: number, seconds: number): void {
  for (let i = 0; i * beat < seconds - SECONDS / 2; i++) singer.after(i * beat, () => rise(singer, i));
}

function rise(singer: Node, count: number): void {
  const { parent, box } = singer;
  if (!parent || !singer.activeInTree) return;
  const mouth = parent.toLocal(singer.toWorld(box.x + box.width / 2, box.y + box.height * 0.76));
  const side = Math.abs(singer.x) < ASIDE ? (count % 2) * 2 - 1 : -Math.sign(singer.x);
  const note = draw(COLOURS[count % COLOURS.length] ?? INK);
  parent.addChild(note);
  note.zIndex = 30;
  note.setPosition(mouth.x + side * ASIDE, mouth.y);
  note.scale = 0.4;
  note.angle = -14;
  note
    .tween()
    .to(0.2, { scale: SIZE }, { ease: 'backOut' })
    .delay(SECONDS - 0.5)
    .to(0.3, { opacity: 0 })
    .call(() => note.destroy())
    .start();
  note
    .tween()
    .by(SECONDS / 2, { x: (side * WAY.x) / 2, y: WAY.y * 0.8, angle: 26 }, { ease: 'sineInOut' })
    .by(SECONDS / 2, { x: (side * WAY.x) / 2, y: WAY.y * 0.2, angle: -22 }, { ease: 'sineInOut' })
    .start();
}

function draw(colour: string): Node {
  const note = new Node('risingNote');
  const pen = note.add(Graphics);
  const stem = (shade: string, width: number) =>
    pen.moveTo(11, 2).lineTo(11, 48).curveTo(15, 36, 30, 28).stroke(shade, width);
  pen.ellipse(0, 0, 18, 15).fill(INK);
  stem(INK, 15);
  pen.ellipse(0, 0, 13, 10).fill(colour);
  stem(colour, 6);
  return note;
}
