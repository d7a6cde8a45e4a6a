/** What stands around those who are filmed: lamps in boxes, cameras on legs, a desk for the news. The origin is the middle of the feet. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  light,
  path,
  polygon,
  rod,
  roundRect,
  shade,
  stack,
  words,
} from '../../draw/index.ts';
import { glint, knob, STEEL } from './parts.ts';

const tripod = (top: number) => {
  const legs = path`M0,${top}L-52,-4M0,${top}L52,-4M0,${top}V-6`;
  return stack(groundShadow(120, 16), rod(legs, '#8C86A4', 6));
};

/** A lamp behind cloth, 330 high; it looks to the right, flipped to the left. */
export function softbox({ on = true } = {}): Drawing {
  return stack(
    tripod(-250),
    on && fill(polygon([40, -356], [300, -250], [300, 40], [30, -226]), '#FFFBE0', { opacity: 0.22 }),
    cel(polygon([-44, -312], [34, -362], [52, -226], [-32, -262]), '#5B5470', { line: 4 }),
    cel(polygon([34, -362], [60, -352], [76, -232], [52, -226]), on ? '#FFFBE0' : '#F4F7FB'),
  );
}

/** A camera on three legs, seen from behind with its little screen; `showing` is in the picture. */
export function filmCamera(showing?: Drawing): Drawing {
  return stack(
    tripod(-170),
    cel(roundRect(-62, -256, 124, 92, 14), '#5B5470'),
    cel(roundRect(-48, -244, 76, 54, 6), '#9FE3FF', {
      line: 3.5,
      inside: stack(showing && at(showing, -10, -217), glint(-48, -244, 60, 54)),
    }),
    knob(44, -232, C.red),
    knob(44, -206, C.yellow),
    cel(roundRect(-34, -284, 68, 26, 8), '#6E6486', { line: 4 }),
    cel(ellipse(0, -162, 18, 9), STEEL, { line: 4 }),
  );
}

/** A rounded desk with a strip of light and the name of the programme; things stand on it at 136. */
export function newsDesk({ width: w = 480, text = '新闻', colour = '#3F6FC8' } = {}): Drawing {
  return stack(
    groundShadow(w * 1.02, 26),
    cel(path`M${-w / 2 + 10},-120H${w / 2 - 10}L${w / 2 - 56},-6Q0,14 ${-w / 2 + 56},-6z`, colour, {
      inside: fill(path`M${-w / 2},-104h${w}v14h${-w}z`, light(colour, 0.6)),
    }),
    at(words(text, 50, { colour: '#FFFFFF', width: w - 150, spacing: 0.14 }), 0, -48),
    cel(
      path`M${-w / 2},-140H${w / 2}Q${w / 2 + 10},-140 ${w / 2 + 6},-126L${w / 2 - 4},-114H${-w / 2 + 4}L${-w / 2 - 6},-126Q${-w / 2 - 10},-140 ${-w / 2},-140z`,
      '#F4F7FB',
      {
        shade: shade('#F4F7FB'),
      },
    ),
  );
}
