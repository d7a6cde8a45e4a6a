/** Colours a two-tone line icon: the soft part in the main colour with the cel rule, the rest in a second colour. */
import svgpath from 'svgpath';
import { INK, PAPER, shade } from '../colour.ts';
import { idOf } from '../shape.ts';

function subPaths(path: string): string[] {
  const found: string[] = [];
  svgpath(path)
    .abs()
    .iterate((segment) => {
      const text = segment[0] + segment.slice(1).join(' ');
      if (segment[0] === 'M') found.push(text);
      else found.push((found.pop() ?? '') + text);
    });
  return found;
}

function paths(body: string): { soft: string[]; lines: string[] } {
  const soft: string[] = [];
  const lines: string[] = [];
  for (const [tag, d = ''] of body.matchAll(/<path[^>]*? d="([^"]+)"[^>]*>/g)) {
    (/opacity="/.test(tag) ? soft : lines).push(d);
  }
  return { soft, lines };
}

const draw = (list: string[]) => list.map((d) => `<path d="${d}"/>`).join('');

/** The icon's body with colours; `silhouette` is the same silhouette in one piece, for the outline behind it. */
export function tinted(body: string, tint: string, second = PAPER): { body: string; silhouette: string } {
  const { soft, lines } = paths(body);
  const filled = draw(lines.flatMap(subPaths));
  const main = draw(soft);
  const id = idOf(main);
  return {
    silhouette: filled + main,
    body: `<g fill="${second}">${filled}</g><clipPath id="${id}">${main}</clipPath><g fill="${shade(tint)}">${main}</g><g clip-path="url(#${id})"><g fill="${tint}" transform="translate(-14 -10)">${main}</g></g><g fill="${INK}">${draw(lines)}</g>`,
  };
}
